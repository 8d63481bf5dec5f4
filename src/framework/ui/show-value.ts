import { PageController, UIButton, UIList, UILoader, UIText } from '@uikit';

/** Shows a value in a child or page controller; the page is turned without an announcement. */
export function showValue(target: unknown, value: unknown) {
  if (target instanceof UIText) target.text = String(value ?? '');
  else if (target instanceof PageController) target.showQuietly(Number(value));
  else if (target instanceof UIButton) target.title = String(value ?? '');
  else if (target instanceof UILoader) target.url = String(value ?? '');
  else if (target instanceof UIList && Array.isArray(value)) target.items = value;
}

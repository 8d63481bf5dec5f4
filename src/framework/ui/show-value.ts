import { PageController, UIButton, UIList, UILoader, UIText } from '@uikit';

/** Shows a value in a child or page controller; the page is turned without an announcement. False for anything else. */
export function showValue(target: unknown, value: unknown): boolean {
  if (target instanceof UIText) target.text = String(value ?? '');
  else if (target instanceof PageController) target.showQuietly(Number(value));
  else if (target instanceof UIButton) target.title = String(value ?? '');
  else if (target instanceof UILoader) target.url = String(value ?? '');
  else if (!(target instanceof UIList)) return false;
  else if (Array.isArray(value)) target.items = value;
  return true;
}

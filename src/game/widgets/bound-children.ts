import type { PageController, UIText } from '@uikit';

// For `bindable`: what a child of a window does with the value that it is bound to.

export function turnPage(controller: PageController, page: number) {
  controller.page = page;
}

export function writeText(field: UIText, text: string) {
  field.text = text;
}

import type { PageController, UIObject } from '@uikit';
import { turnButton } from './turn-button';

/** Turns to the page that says what the next use costs. On the paid one, whoever has used the button for less has to pause first. */
export function showPrice(pages: PageController, page: number, paidPage: number, button: UIObject) {
  turnButton(pages, page, button, page === paidPage ? 'dearer' : 'replaced');
}

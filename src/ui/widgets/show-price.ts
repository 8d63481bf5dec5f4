import { game } from '@engine/game';
import { type PageController, type UIObject, UIRoot } from '@uikit';

/**
 * Turns to the page that says what the next use costs. Whoever has just tapped the button for nothing, and taps on, does not pay
 * unawares where that page is the paid one.
 */
export function showPrice(pages: PageController, page: number, paidPage: number, button: UIObject) {
  const isNew = page === paidPage && pages.page !== page;
  pages.page = page;
  const touch = game.lastTouch;
  if (isNew && touch && button.covers(UIRoot.current!.fromStage(touch))) Zorv.Utility.awaitPause();
}

import { game } from '@engine/game';
import { type PageController, type UIObject, UIRoot } from '@uikit';
import { guardTaps } from '@/framework/tap-guard';

/** Turns to a page where another button may lie: whoever has just tapped there, and taps on, does not use that one unawares. */
export function turnButton(pages: PageController, page: number, button: UIObject, guard = () => guardTaps('replaced')) {
  const isNew = pages.page !== page;
  pages.page = page;
  const touch = game.lastTap;
  if (isNew && touch && button.covers(UIRoot.current!.fromStage(touch))) guard();
}

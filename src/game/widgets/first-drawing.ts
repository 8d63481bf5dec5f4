import { scheduler, type Timer } from '@engine/scheduler';
import { stopTweens, tween } from '@engine/tween';
import type { UIObject, UIPanel } from '@uikit';

/** Seconds between one cell of a list and the next. */
export const CELL_DELAY = 0.05;

type Cell = UIPanel & { show(item: unknown, delay: number): void };

/** Renders cells that appear one after another when their list opens. What scrolling brings into view is there at once. */
export const oneByOne =
  <View>(listOf: (view: View) => { scrolled: number }) =>
  (view: View) =>
  (item: unknown, cell: Cell, index: number) =>
    cell.show(item, listOf(view).scrolled ? 0 : CELL_DELAY * (index + 1));

/** Lets the cells of a list that opens appear one after another. A cell that is used again shows its new item at once. */
export class FirstDrawing {
  private isUsed = false;
  private waiting: Timer | undefined;

  constructor(private readonly cell: UIObject) {}

  /** Takes the place of a drawing that still waits. */
  draw(delay: number, drawing: () => void) {
    this.waiting?.cancel();
    stopTweens(this);
    if (this.isUsed || !delay) {
      this.isUsed = true;
      this.cell.alpha = 1;
      drawing();
      return;
    }
    this.isUsed = true;
    this.cell.alpha = 0;
    const appear = () => {
      drawing();
      tween(this.cell).to(0.15, { alpha: 1 });
    };
    this.waiting = scheduler.after(delay, appear, this.cell);
  }
}

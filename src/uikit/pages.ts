import { Emitter } from '@engine/emitter';

/** Which page of its looks a component shows. */
export class PageController extends Emitter<{ change: [page: number] }> {
  private shown = 0;
  private readonly looks: ((page: number) => void)[] = [];

  constructor(readonly name: string) {
    super();
  }

  /**
   * From 0. Writing another page changes the looks, then announces it with `change`; writing the page that shows does
   * nothing. Half pages count as the next one, so that quality ÷ 2 − 1 finds its frame. A page outside the description is
   * kept and read back: what belongs to single pages is hidden then, everything else takes the nearest page's value. What is
   * no number changes nothing.
   */
  get page(): number {
    return this.shown;
  }
  set page(value: number) {
    if (this.turnTo(value)) this.emit('change', this.shown);
  }

  /** Shows a page without an event. */
  showQuietly(page: number): void {
    this.turnTo(page);
  }

  /** For the kit: shows the look for this page, and for each one that is turned to. */
  addLook(look: (page: number) => void): void {
    this.looks.push(look);
    look(this.shown);
  }

  private turnTo(value: number): boolean {
    if (!Number.isFinite(value)) return false;
    const page = Math.ceil(value) + 0;
    if (page === this.shown) return false;
    this.shown = page;
    for (const look of this.looks) look(page);
    return true;
  }
}

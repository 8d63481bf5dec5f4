import { UIJarItem } from '@/ui/widgets/ui-jar-item';

const FULL = 100;

/** A jar of the merge game. */
export class UIMixGameElemItem extends UIJarItem {
  protected override get contents() {
    return { item: this.elemInfo!.id, full: FULL };
  }

  /** A chest may have held some. */
  playUpdateElemAnim() {
    if (!this.elemInfo || !this.hasGained()) return;
    this.raiseTip(0);
    this.refresh();
  }
}

import type { NodeTouch } from '@engine/touch';
import { hideEffect, showEffect } from '@/world/effects/part-effect';
import type { Table } from './table';
import { TeamTable } from './team-table';

/** A side table. */
export class BarbecueTable extends TeamTable {
  protected readonly fadeSeconds = 0.1;

  constructor(...piece: ConstructorParameters<typeof Table>) {
    super(...piece);
    this.openOrAsk();
  }

  /** Without a cook for this table, the tap leads to the hiring screen instead. */
  protected override onCleanBubbleTap(touch: NodeTouch) {
    if (this.hasCook()) super.onCleanBubbleTap(touch);
    else this.hire();
  }

  protected startSmoke() {
    showEffect(this.node.find('CleanEffect'), 'yanwu');
    Zorv.audioManager.playOneShot('dasao');
  }

  protected stopSmoke() {
    hideEffect(this.node.find('CleanEffect'));
  }
}

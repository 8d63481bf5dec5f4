/*
 * Shows one capsule of the pool: its quality, whether it has been drawn, and a light that the
 * window lets run over it during a draw.
 */
import type { PageController, UISkeleton } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import type { PoolEntry } from './ui-game-console-controller';

export class UICapsuleItem extends UIBaseSubView {
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('n5') private light!: UISkeleton;

  override onShow({ lotteryInfo, config }: PoolEntry) {
    // Quality starts at 1 and pages at 0, so 3 shows page 2.
    this.qualityCtrl.page = config.Quality - 1;
    this.stateCtrl.page = lotteryInfo.status;
    this.light.visible = false;
    this.transition('t0').play();
  }

  open(status: number) {
    this.stateCtrl.page = status;
  }

  /** `qd`: the light runs past. `xz`: it stays here. */
  shine(animation: 'qd' | 'xz') {
    this.light.visible = true;
    // The light hides itself when the animation has ended.
    this.light.setAnimation(animation, false, () => {
      this.light.visible = false;
    });
  }
}

import type { UIProgressBar } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';

const SECONDS = 0.8;

/** A bar with a chest, which jumps and shakes once the bar is full. */
export class UIMixGameTreasureChestItem extends UIBaseSubView {
  @uiChild('BarMixBox') private bar!: UIProgressBar;
  private progress = 0;

  override onShow(progress: number, max: number) {
    this.progress = progress;
    this.bar.max = max;
    this.bar.moveTo(progress, SECONDS);
    if (progress >= max) this.transition('t0').play({ onEnd: () => this.transition('t1').loop() });
    else this.rest();
  }

  /** Shows at once what it showed last. */
  shopBreathe() {
    this.bar.value = this.progress;
    this.rest();
  }

  private rest() {
    this.transition('t0').stop();
    this.transition('t1').stop();
  }
}

import { stopTweens, tween } from '@engine/tween';
import type { PageController, UILoader, UIPanel, UIProgressBar, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import type { Progress } from '@/game/common/records';
import type { ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';

const TIP_HEIGHT = 150;

/** Fills with what a game of the kitchen finds. A full jar is one ingredient. */
export abstract class UIJarItem extends UIBaseSubView {
  elemInfo: Progress | undefined;

  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('barCollect') private barCollect!: UIProgressBar;
  @uiChild('itemGetNumsTips') private tip!: UIPanel;
  @uiChild('itemGetNumsTips.StateCtrl') private tipCtrl!: PageController;
  @uiChild('itemGetNumsTips.icon') private tipIcon!: UILoader;
  @uiChild('itemGetNumsTips.lbNums') private tipNums!: UIText;
  private currentNums = 0;

  /** The ingredient of the jar, and the progress that makes one. */
  protected abstract get contents(): { item: ItemId; full: number };

  /** What comes after the first time is seen when the next find arrives. */
  override onShow(info: Progress) {
    const isFirst = !this.elemInfo;
    this.elemInfo = info;
    if (isFirst) this.refresh();
  }

  /** Something has arrived: an ingredient if the jar was full, else a part of one. */
  playGetAnim(percent: number) {
    this.transition('t0').play();
    this.raiseTip(this.hasGained() ? 0 : percent);
    void Zorv.audioManager.playOneShot('mine@fly2');
    this.refresh();
  }

  protected hasGained() {
    return Utils.getItemNums(this.contents.item) > this.currentNums;
  }

  /** Shows what was added; without a percentage, a whole ingredient. */
  protected raiseTip(percent: number) {
    const { tip } = this;
    this.tipCtrl.page = percent > 0 ? 1 : 0;
    this.tipNums.text = percent > 0 ? `+${percent}%` : '+1';
    if (!percent) this.tipIcon.url = Utils.getItemIconById(this.contents.item);
    stopTweens(tip);
    Object.assign(tip, { y: 0, alpha: 0, visible: true });
    tween(tip).to(0.5, { alpha: 1 });
    tween(tip)
      .to(0.8, { y: -TIP_HEIGHT })
      .call(() => {
        tip.visible = false;
      });
  }

  protected refresh() {
    const { item, full } = this.contents;
    const progress = this.elemInfo?.progress ?? 0;
    this.currentNums = Utils.getItemNums(item);
    this.lbNums.text = String(this.currentNums);
    this.barCollect.max = full;
    if (progress > 0) this.barCollect.moveTo(progress, 0.7);
    else this.barCollect.value = 0;
  }
}

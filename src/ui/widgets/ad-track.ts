import type { PageController, UIList, UILoader, UIProgressBar, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import { Utils } from '@/game/items/utils';
import { AdsTaskStatus, type ShopAdsTaskInfo } from '@/models/shop/shop-ads-task-info';

/** A step with the gap after it. */
const STEP = 144;
const START = 3;

/** A number of watched videos and what it brings; without one, the beginning of the track. */
export class UIAdStepItem extends UIBaseButtonView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('lbNum') private lbNum!: UIText;
  @uiChild('icon') private picture!: UILoader;

  override onShow(step?: ShopAdsTaskInfo) {
    this.stateCtrl.page = step ? step.status : START;
    if (!step) return;
    this.lbNums.text = `x${step.getRewardAmount()}`;
    this.lbNum.text = String(step.config.Num);
    this.picture.url = Utils.getItemMiniIconById(step.rewards.id);
  }
}

/** The steps along a bar, which is filled up to the last one that is reached. */
export function showAdTrack(
  list: UIList<ShopAdsTaskInfo | null>,
  bar: UIProgressBar,
  steps: readonly ShopAdsTaskInfo[],
) {
  list.items = [null, ...steps];
  bar.visible = steps.length > 0;
  bar.width = steps.length * STEP;
  bar.max = steps.length;
  bar.value = steps.findLastIndex(({ status }) => status !== AdsTaskStatus.RUNNING) + 1;
  placeBar(list, bar);
}

/** The bar moves along while the steps scroll. */
export function tieBar(list: UIList<ShopAdsTaskInfo | null>, bar: UIProgressBar) {
  list.on('scroll', () => placeBar(list, bar));
}

/** Few steps stand in the middle of the list. */
function placeBar(list: UIList<ShopAdsTaskInfo | null>, bar: UIProgressBar) {
  const spare = Math.max(0, list.width - list.items.length * STEP);
  bar.x = spare / 2 - list.scrolled;
}

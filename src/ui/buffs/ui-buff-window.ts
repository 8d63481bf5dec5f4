/*
 * Draws what UIBuffController holds. The buffs and the number of videos are bound straight to
 * their widgets, while the steps go through showSteps(), because list and bar are drawn together.
 * Taps travel back as events: 'buy_buff' from the cells and 'today_ads_rewards' from the track.
 */
import type { UIList, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { ShopAdsTaskInfo } from '@/models/shop/shop-ads-task-info';
import type { BuffData } from '@/models/skills/buff-data';
import { showAdTrack, tieBar, UIAdStepItem } from '@/ui/widgets/ad-track';
import { UIBuffController } from './ui-buff-controller';
import { UIBuffItem } from './ui-buff-item';

export class UIBuffWindow extends UIBaseWindow {
  @bindable(UIBuffController, 'buffs')
  @uiChild({ name: 'list', classType: UIBuffItem })
  readonly list!: UIList<BuffData>;
  @bindable(UIBuffController, 'todayNumberOfAds')
  @uiChild('lbTotalNumberOfAds')
  protected lbTotalNumberOfAds!: UIText;
  /**
   * A null entry is the beginning of the track; the controller ignores a tap on it.
   */
  @uiChild({ name: 'adsList', classType: UIAdStepItem, tells: 'today_ads_rewards' })
  private adsList!: UIList<ShopAdsTaskInfo | null>;
  @uiChild('adsBar') private adsBar!: UIProgressBar;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'Buff' };

  override onShow() {
    super.onShow();
    tieBar(this.adsList, this.adsBar);
  }

  @bindable(UIBuffController, 'adsTaskList')
  protected showSteps({ adsTaskList }: UIBuffController) {
    showAdTrack(this.adsList, this.adsBar, adsTaskList);
  }
}

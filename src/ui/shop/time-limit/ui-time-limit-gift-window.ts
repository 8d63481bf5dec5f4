/*
 * Names the children that UITimedOfferWindow needs for the plain timed gift window and writes the
 * bonus into a text of its own; the base class does the rest.
 */
import type { UIButton, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UITimedOfferWindow } from './ui-timed-offer-window';

export class UITimeLimitGiftWindow extends UITimedOfferWindow {
  @uiChild('name') protected lbName!: UIText;
  @uiChild('bonusNum') private bonusNum!: UIText;
  @uiChild('rewardIcon') protected rewardIcon!: UILoader;
  @uiChild({ name: 'btnBuy', tells: 'time_limit_buy_clicked' }) protected btnBuy!: UIButton;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'TimeLimit' };

  protected showBonus(num: number) {
    this.bonusNum.fill({ num });
  }
}

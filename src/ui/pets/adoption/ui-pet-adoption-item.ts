/*
 * Draws one pet offer: name, description, first bonus gift and the button that fits how the pet is
 * sold. Both buy buttons tell 'purchase', which the adoption controller handles, so the item
 * itself never decides on a payment.
 */
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { ShopBuyType } from '@/game/common/vocabulary';
import { plainRewardOf } from '@/game/items/reward-record';
import { rewardIcon } from '@/game/items/reward-view';
import { PaymentUtility } from '@/services/payment-utility';
import type { PetOffer } from './ui-pet-adoption-controller';

export class UIPetAdoptionItem extends UIBaseSubView {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('Purchased') private purchased!: PageController;
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild({ name: 'btnGemBuy', tells: 'purchase' }) private btnGemBuy!: UIButton;
  @uiChild({ name: 'btnMoneyBuy', tells: 'purchase' }) private btnMoneyBuy!: UIButton;

  override onShow({ config, shopCfg, isPurchased }: PetOffer) {
    this.lbName.text = I18n.t(config.Name);
    this.lbDesc.text = I18n.t(config.Illustrate);
    this.purchased.page = isPurchased ? 1 : 0;
    // Pages count from 0 and pet IDs from 1: the pet with ID 3 gets page 2.
    this.typeCtrl.page = config.ID - 1;
    const [bonus] = config.BonusGift.map(plainRewardOf);
    if (bonus) {
      this.icon.url = rewardIcon(bonus);
      this.lbNums.text = `x${bonus.nums}`;
    }
    // Without a shop row this is false, and the check for null below then hides the gem button
    // too, so a pet that nobody sells shows neither.
    const isForMoney = shopCfg?.BuyType === ShopBuyType.PAYMENT;
    this.btnMoneyBuy.visible = isForMoney;
    this.btnGemBuy.visible = shopCfg !== null && !isForMoney;
    // For money, Price leads to a Recharge row that holds the real price; for gems it is shown as
    // it stands.
    if (isForMoney) this.btnMoneyBuy.title = PaymentUtility.toPriceString(Configs.get('Recharge', shopCfg.Price));
    else this.btnGemBuy.title = String(shopCfg?.Price ?? '');
  }
}

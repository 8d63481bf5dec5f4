/*
 * Shows one article of the pet shop: food with its count, or clothes with the name of the pet that
 * wears them. `onShow` keeps the goods, since the price and the later tap on the icon are read
 * from them. The buy button sends `buy`, which the shop's controller answers.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { RewardsTypeItem, ShopBuyType } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { PetModel } from '@/models/pets/pet-model';
import type { PetShopGoodsInfo } from '@/models/pets/pet-shop-goods-info';
import { PaymentUtility } from '@/services/payment-utility';
import { nameOf } from '@/ui/pets/pet-name';
import { buyLookOf, currencies } from '@/ui/widgets/buy-look';

export class UIPetShopGoodsItem extends UIBaseSubView {
  @uiChild({ name: 'icon', onClick: (item: UIPetShopGoodsItem) => item.tellMore }) private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('lbLimitNum') private lbWearer!: UIText;
  @uiChild('discount') private discount!: UIPanel;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('LimitCtrl') private limitCtrl!: PageController;
  @uiChild('BuyCtrl') private buyCtrl!: PageController;
  @uiChild({ name: 'btnBuy', tells: 'buy' }) private btnBuy!: UIButton;
  private goods!: PetShopGoodsInfo;

  override onShow(goods: PetShopGoodsInfo) {
    this.goods = goods;
    const { reward } = goods;
    // The layout has a discount badge and quality pages; here the badge is hidden and the first
    // page is used for all goods.
    this.discount.visible = false;
    this.qualityCtrl.page = 0;
    this.icon.url = rewardIcon(reward);
    this.lbName.text = Utils.getItemNameByType(reward.id, reward.rewardType, reward.nums);
    const wearer = wearerOf(reward);
    // Clothes show whom they fit in place of a count, and the second page of `LimitCtrl` goes with
    // that.
    this.lbNums.text = wearer ? '' : `x${reward.nums}`;
    this.limitCtrl.page = wearer ? 1 : 0;
    if (wearer) this.lbWearer.text = I18n.t('KEY_PET_CLOTHES_FOR', nameOf(wearer));
    this.showPrice();
  }

  /**
   * The way of paying decides the look of the button, its icon and its title.
   */
  private showPrice() {
    const { config, isPurchasable, buyNum, rechargeCfg } = this.goods;
    const type: ShopBuyType = config.BuyType;
    this.buyCtrl.page = buyLookOf(type, isPurchasable);
    this.btnBuy.icon = Utils.getItemMiniIconById(currencies[type] ?? 0);
    // Goods paid with a video show how many were taken, such as 1/3, even when none are left.
    // Others show the price, or a text in its place once they cannot be bought.
    if (type === ShopBuyType.Ad) this.btnBuy.title = `（${buyNum}/${config.NumMax}）`;
    else this.btnBuy.title = isPurchasable ? String(config.Price) : I18n.t('KEY_UI_013');
    // The price in real money has a text of its own, which the button need not have.
    const payment = this.btnBuy.child<UIText>('paymentTitle');
    if (payment) payment.text = PaymentUtility.toPriceString(rechargeCfg);
  }

  private tellMore(_icon: UIObject, touch: NodeTouch) {
    // Keeps the tap on the icon from going on to whatever lies beneath it.
    touch.stop();
    tellAboutReward(this.goods.reward);
  }
}

/** Clothes are shown on the pet that they are for. */
function wearerOf({ id, rewardType }: RewardRecord) {
  // For anything but clothes this is false, which equals no pet's id, so nothing is found. The
  // same goes for clothes of a pet that the player does not have; they are then shown with a count
  // like food.
  const petId = rewardType === RewardsTypeItem.PET_SKIN && Configs.get('PetSkin', id)?.PetID;
  return Zorv.modelManager.getModel(PetModel)!.pets.find((pet) => pet.id === petId);
}

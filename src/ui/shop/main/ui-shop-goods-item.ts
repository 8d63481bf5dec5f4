/*
 * Draws one thing on sale and answers taps on its icon and its price button. `onShow` keeps the
 * entry it is given, and both tap handlers work on that entry. The look picked by `buyLookOf` is
 * stored as the page of `BuyCtrl`, and the buy handler reads it back from there. The cell does not
 * buy anything itself: it sends `buy_goods` upwards and leaves the purchase to whoever listens.
 */
import type { NodeTouch } from '@engine/touch';
import {
  type PageController,
  setClass,
  type UIButton,
  type UILoader,
  type UIObject,
  type UIPanel,
  type UIText,
} from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { ShopBuyType } from '@/game/common/vocabulary';
import { rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import type { ShopGoodsEntry } from '@/models/shop/shop-goods-entry';
import { ShopGoodsInfo } from '@/models/shop/shop-goods-info';
import { BuyLook, buyLookOf, currencies } from '@/ui/widgets/buy-look';
import { showGoodsTag } from '@/ui/widgets/goods-tag';

/** Text keys by `BuyLimitType`. */
const limitTexts: Readonly<Record<number, string>> = { 1: 'KEY_UI_006', 2: 'KEY_UI_029', 3: 'KEY_UI_008' };

/** Something on sale, in the shop's own goods and in those for a coin of their own. */
export class UIShopGoodsItem extends UIBaseSubView {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('lbLimitNum') private lbLimitNum!: UIText;
  @uiChild({ name: 'icon', onClick: (item: UIShopGoodsItem) => item.tellMore }) private icon!: UILoader;
  @uiChild({ name: 'btnBuy', onClick: (item: UIShopGoodsItem) => item.onBuyClicked }) private btnBuy!: UIButton;
  @uiChild('BuyCtrl') private buyCtrl!: PageController;
  @uiChild('LimitCtrl') private limitCtrl!: PageController;
  @uiChild('discount') private discount!: UIPanel;
  @uiChild('redDot') private redDot!: UIPanel;

  private goods!: ShopGoodsEntry;

  /** `isOpening`: the page has just been opened, and its goods hop in. */
  override onShow(goods: ShopGoodsEntry, isOpening = false) {
    this.goods = goods;
    const { rewards, isPurchaselimit } = goods;
    this.icon.url = rewardIcon(rewards);
    this.lbName.text = Utils.getItemNameByType(rewards.id, rewards.rewardType, rewards.nums);
    this.lbNums.text = `x${rewards.nums}`;
    this.limitCtrl.page = isPurchaselimit ? 1 : 0;
    const limitText = limitTexts[goods.getBuyLimitType()];
    // A limit type outside 1 to 3 has no text key. The label is then emptied, so a cell that is
    // used again does not keep the text of earlier goods.
    this.lbLimitNum.text = limitText ? I18n.t(limitText, goods.getBuyNum(), isPurchaselimit) : '';
    this.redDot.visible = goods.getRedDot();
    this.showPrice();
    showGoodsTag(this.discount, goods);
    if (isOpening) this.transition('show').play();
  }

  private showPrice() {
    const { goods, btnBuy } = this;
    const type: ShopBuyType = goods.getBuyType();
    this.buyCtrl.page = buyLookOf(type, goods.isPurchasable, !goods.getUnlocked());
    btnBuy.title = this.priceText;
    // Buy types that have no entry in `currencies` ask for the icon of item 0.
    btnBuy.icon = Utils.getItemMiniIconById(currencies[type] ?? 0);
  }

  /**
   * The order of the checks matters. A lock hides everything else; goods for a video tell their
   * count even when it is used up, so 2 bought of 5 gives `(2/5)`; only then comes the price, or
   * the text for goods that can't be bought.
   */
  private get priceText() {
    const { goods } = this;
    if (!goods.getUnlocked()) return I18n.t('KEY_UI_SHOP_002');
    if (goods.getBuyType() === ShopBuyType.Ad) return `(${goods.getBoughtNumToday()}/${goods.getLimitNum()})`;
    if (goods.isPurchasable) return String(goods.getPrice());
    return I18n.t(goods.isPurchaselimit ? 'KEY_UI_SHOP_001' : 'KEY_UI_013');
  }

  // Taps

  private tellMore(_icon: UIObject, touch: NodeTouch) {
    touch.stop();
    playClick();
    const { config, rewards } = this.goods;
    // The last number is a count, or the level or quality of what comes alone.
    void Utils.showItemDetails({ ...rewards, nums: config.Rewards[0]!.at(-1)! });
  }

  private onBuyClicked(_button: UIObject, touch: NodeTouch) {
    touch.stop();
    playClick();
    const { goods } = this;
    // Read from the page that the last `showPrice` set, so the answer fits what the player sees on
    // the button.
    const isGone = this.buyCtrl.page === BuyLook.GONE || this.buyCtrl.page === BuyLook.WATCHED;
    // Being gone is told only for `ShopGoodsInfo`; other entries go on to the next checks. Goods
    // that pass none of the three get the click sound and nothing more.
    if (goods instanceof ShopGoodsInfo && isGone) messages.toast(I18n.t('KEY_UI_SHOP_005'));
    else if (!goods.getUnlocked()) messages.toast(I18n.t('KEY_UI_SHOP_006', I18n.t(goods.starLvName)));
    else if (goods.isPurchasable) this.notify('buy_goods');
  }
}

setClass('ui://UIShop/GoodsCell', UIShopGoodsItem);

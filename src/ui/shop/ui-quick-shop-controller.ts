/*
 * Keeps the offers of one kind and the gift above them, and starts the purchases. onShow sets the
 * kind, watches ShopQuickModel and asks the server for a sync; the model's quickList then fills
 * items. Taps arrive as the events video, gems and money, each with the offer that was tapped.
 */
import { GameSystem } from '@/framework/game-system';
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, QuickShopType, ShopType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { ShopGiftData } from '@/models/shop/shop-gift-data';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
import type { ShopQuickInfo } from '@/models/shop/shop-quick-info';
import { ShopQuickModel } from '@/models/shop/shop-quick-model';
import { PaymentUtility } from '@/services/payment-utility';
import { endPurchase } from '@/services/purchase';

/**
 * A kind without an entry is reported with an empty name.
 */
const reportNames: Partial<Record<QuickShopType, string>> = {
  [QuickShopType.COIN]: 'ADGold',
  [QuickShopType.GEM]: 'ADDiamond',
  [QuickShopType.STAMINA]: 'ADMineGameEnergy',
  [QuickShopType.MIX_GAME_STAMINA]: 'ADMixGameEnergy',
  [QuickShopType.INSPIRATION]: 'ADInspiration',
  [QuickShopType.CLOVER]: 'ADClover',
};

/** Sells one thing that the player has run out of. */
export class UIQuickShopController extends UIViewModel {
  quickShopType = QuickShopType.NONE;
  items: readonly ShopQuickInfo[] = [];
  /** Stands above the offers. */
  gift: ShopGiftData | null = null;
  /** 0: there is a gift; 1: there is none. The window shows the gift when it hears of this. */
  stateCtrl = 1;

  override listNotificationInterests() {
    return [
      { eventType: 'video', handler: this.onBtnVideoClicked },
      { eventType: 'gems', handler: this.onBtnGemClicked },
      { eventType: 'money', handler: this.onBtnPayClicked },
    ];
  }

  override onShow(type: QuickShopType) {
    // Must come before watch, as the offers are picked from quickList by this kind.
    this.quickShopType = type;
    this.watch(Zorv.modelManager.getModel(ShopQuickModel));
    this.on(EventType.SHOP_GIFT_UPDATE, this.chooseGift, this);
    // Comes after watch because it reads the gift group from items. It runs again whenever the
    // shop's gifts change.
    this.chooseGift();
    void NetRequest.getInstance().reqShopSync(ShopType.QUICK);
  }

  override onClose() {
    // The kind and stateCtrl keep their values; the next onShow sets both anew.
    this.unwatchAll();
    this.items = [];
    this.gift = null;
  }

  @bridgeable(ShopQuickModel, 'quickList')
  protected onBridgeableQuickList({ quickList }: ShopQuickModel) {
    // A kind that the model does not list gives an empty shop.
    this.items = quickList.get(this.quickShopType) ?? [];
  }

  private chooseGift() {
    // Only the first offer names the gift group. With no offers, slice gives an empty list and no
    // group is asked for.
    const groups = this.items.slice(0, 1).map(({ config }) => config.ShopGiftGroupID);
    this.gift = GameSystem.get(ShopGiftModel).getPaiLianGiftListByGroupId(groups);
    // Set after gift, since the window reads gift at the moment it hears of this.
    this.stateCtrl = this.gift ? 0 : 1;
  }

  private onBtnVideoClicked({ id }: ShopQuickInfo) {
    void PaymentUtility.requestRewardedVideo(ShopType.QUICK, id, reportNames[this.quickShopType] ?? '', id);
  }

  private async onBtnGemClicked({ id }: ShopQuickInfo) {
    // endPurchase is called only after a purchase that went through; a refused one ends here.
    if (await PaymentUtility.requestPurchase(ShopType.QUICK, id)) endPurchase();
  }

  private onBtnPayClicked({ id, rechargeCfg }: ShopQuickInfo) {
    void PaymentUtility.requestGamePayment(ShopType.QUICK, id, rechargeCfg);
  }
}

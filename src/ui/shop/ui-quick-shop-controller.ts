import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { QuickShopType, ShopType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { ShopQuickInfo } from '@/models/shop/shop-quick-info';
import { ShopQuickModel } from '@/models/shop/shop-quick-model';
import { PaymentUtility } from '@/services/payment-utility';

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
  /** 0: a gift stands above the offers; 1: none does. */
  stateCtrl = 1;

  override listNotificationInterests() {
    return [
      { eventType: 'video', handler: this.onBtnVideoClicked },
      { eventType: 'gems', handler: this.onBtnGemClicked },
      { eventType: 'money', handler: this.onBtnPayClicked },
    ];
  }

  override onShow(type: QuickShopType) {
    this.quickShopType = type;
    this.watch(Zorv.modelManager.getModel(ShopQuickModel));
    void NetRequest.getInstance().reqShopSync(ShopType.QUICK);
  }

  override onClose() {
    this.unwatchAll();
    this.items = [];
  }

  @bridgeable(ShopQuickModel, 'quickList')
  protected onBridgeableQuickList({ quickList }: ShopQuickModel) {
    this.items = quickList.get(this.quickShopType) ?? [];
  }

  private onBtnVideoClicked({ id }: ShopQuickInfo) {
    void PaymentUtility.requestRewardedVideo(ShopType.QUICK, id, reportNames[this.quickShopType] ?? '', id);
  }

  private onBtnGemClicked({ id }: ShopQuickInfo) {
    void PaymentUtility.requestPurchase(ShopType.QUICK, id);
  }

  private onBtnPayClicked({ id, rechargeCfg }: ShopQuickInfo) {
    void PaymentUtility.requestGamePayment(ShopType.QUICK, id, rechargeCfg);
  }
}

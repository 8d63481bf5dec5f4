import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ReportLogger } from '@/game/channel/report-logger';
import { ShopBuyType, ShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { PetShopGoodsInfo } from '@/models/pets/pet-shop-goods-info';
import { ShopModel } from '@/models/shop/shop-model';
import { PaymentUtility } from '@/services/payment-utility';
import { tellLackOf } from '@/services/show-more-of';
import { currencies } from '@/ui/widgets/buy-look';

const REPORT = 'PetShopBuy';
/** How far what is sold out moves back. */
const SOLD_OUT = 100;

/** Food and clothes for pets. */
export class UIPetShopController extends UIViewModel {
  goodsList: readonly PetShopGoodsInfo[] = [];

  override listNotificationInterests() {
    return [{ eventType: 'buy', handler: this.onBtnBuyClicked }];
  }

  override onShow() {
    this.watch(Zorv.modelManager.getModel(ShopModel));
  }

  override onClose() {
    this.unwatchAll();
    this.goodsList = [];
  }

  @bridgeable(ShopModel, 'petGoodsList')
  protected onBridgeablePetGoodsList({ petGoodsList }: ShopModel) {
    const place = ({ config, isPurchasable }: PetShopGoodsInfo) => config.Sort + (isPurchasable ? 0 : SOLD_OUT);
    if (petGoodsList.size) this.goodsList = [...petGoodsList.values()].sort((a, b) => place(a) - place(b));
  }

  private async onBtnBuyClicked({ id, config, isPurchasable, rechargeCfg }: PetShopGoodsInfo) {
    if (!isPurchasable) return;
    const { BuyType, Price } = config;
    const currency = currencies[BuyType as ShopBuyType];
    if (BuyType === ShopBuyType.Ad) await PaymentUtility.requestRewardedVideo(ShopType.PET_GOODS, id, REPORT);
    else if (BuyType === ShopBuyType.PAYMENT) {
      await PaymentUtility.requestGamePayment(ShopType.PET_GOODS, id, rechargeCfg);
    } else if (BuyType === ShopBuyType.Free) await PaymentUtility.requestPurchase(ShopType.PET_GOODS, id);
    else if (currency && Utils.checkItemEnough(currency, Price)) {
      const reply = await PaymentUtility.requestPurchase(ShopType.PET_GOODS, id);
      if (reply?.shop) ReportLogger.count(REPORT);
    } else if (currency) tellLackOf(currency);
  }
}

/*
 * Lists every pet of the config table together with its shop row and whether the player owns it,
 * and buys the one that is tapped. The list is built on opening and emptied on closing. A purchase
 * runs through a guard held by the controller, then goes by real payment or by gems, depending on
 * the shop row.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { PetRow, PetShopRow } from '@/game/common/rows';
import { ShopBuyType } from '@/game/common/vocabulary';
import { PetModel } from '@/models/pets/pet-model';
import { canPayGems } from '@/services/can-pay-gems';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';

export interface PetOffer {
  config: PetRow;
  /** Null: nobody sells it. */
  shopCfg: PetShopRow | null;
  isPurchased: boolean;
}

/** Pets that look for a home. */
export class UIPetAdoptionController extends UIViewModel {
  pets: readonly PetOffer[] = [];
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'purchase', handler: this.onBtnPurchaseClicked }];
  }

  override onShow() {
    const owned = Zorv.modelManager.getModel(PetModel)!;
    this.pets = (Configs.get('Pet') ?? []).map((config) => ({
      config,
      shopCfg: Configs.get('PetShop', config.LinkShopId),
      isPurchased: owned.isPetExist(config.ID),
    }));
  }

  override onClose() {
    this.pets = [];
  }

  private async onBtnPurchaseClicked({ shopCfg, isPurchased }: PetOffer) {
    if (shopCfg && !isPurchased) await this.once(() => purchase(shopCfg));
  }
}

/**
 * Price has two meanings: for a payment it is the key of a Recharge row, for gems it is the amount
 * itself. Any other BuyType buys nothing.
 */
async function purchase({ ID, ShopType, BuyType, Price }: PetShopRow) {
  if (BuyType === ShopBuyType.PAYMENT) {
    await PaymentUtility.requestGamePayment(ShopType, ID, Configs.get('Recharge', Price));
  } else if (BuyType === ShopBuyType.Gem) {
    if (canPayGems(Price)) await PaymentUtility.requestPurchase(ShopType, ID);
  }
}

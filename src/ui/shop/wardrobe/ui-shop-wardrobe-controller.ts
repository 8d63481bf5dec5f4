/*
 * Sorts the wardrobe packs into furniture and clothes and opens the details or the payment for the
 * pack that was tapped. The model's wardrobeList goes through onBridgeableWardrobeList, which
 * drops packs that are still locked and puts the sought ones first.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { RewardsTypeItem, ShopType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { ShopWardrobeInfo } from '@/models/shop/shop-wardrobe-info';
import { ShopWardrobeModel } from '@/models/shop/shop-wardrobe-model';
import { StaffModel } from '@/models/staff/staff-model';
import { PaymentUtility } from '@/services/payment-utility';
import { isSought, soughtFirst } from '@/ui/shop/sought-goods';
import { WardrobePack } from './ui-shop-wardrobe-details-controller';

/** Furniture and clothes, each pack to be bought once. */
export class UIShopWardrobeController extends UIViewModel {
  furnitures: readonly ShopWardrobeInfo[] = [];
  clothes: readonly ShopWardrobeInfo[] = [];
  tab = WardrobePack.CLOTHES;
  private sought = 0;

  override listNotificationInterests() {
    return [
      { eventType: 'buy', handler: this.onBtnBuyClicked },
      { eventType: 'details', handler: this.onBtnDetailsClicked },
    ];
  }

  /** `sought`: the outfit or piece of furniture for which the player has come. Its pack stands first. */
  override onShow(sought = 0) {
    // Must be set before watch, because the lists are put in order by it.
    this.sought = sought;
    this.watch(Zorv.modelManager.getModel(ShopWardrobeModel));
    // Looks through the furniture as the model has filled it, hence after watch. If no furniture
    // pack brings the sought thing, the tab for clothes opens, also when nothing is sought.
    const isFurniture = this.furnitures.some((pack) => isSought(pack, sought));
    this.tab = isFurniture ? WardrobePack.FURNITURE : WardrobePack.CLOTHES;
  }

  override onClose() {
    this.unwatchAll();
  }

  @bridgeable(ShopWardrobeModel, 'wardrobeList')
  protected onBridgeableWardrobeList({ wardrobeList }: ShopWardrobeModel) {
    // Spread and filter make a new array, so sorting it in place leaves the model alone. Low
    // numbers stand first: Priority 1 before 5.
    const packs = [...wardrobeList.values()]
      .filter(({ config }) => Utils.checkTargetUnlock(config.UnlockLv))
      .sort((a, b) => a.config.Priority - b.config.Priority);
    const furnitures = packs.filter(({ config }) => config.RewardsType === RewardsTypeItem.FURNITURE);
    // The order by priority holds within both groups: of A, B and C with C sought, the list
    // becomes C, A, B.
    this.furnitures = soughtFirst(furnitures, this.sought);
    const clothes = packs.filter((pack) => pack.config.RewardsType === RewardsTypeItem.SKIN && this.hasWearers(pack));
    this.clothes = soughtFirst(clothes, this.sought);
  }

  /** Nobody buys clothes for people who are not there. */
  private hasWearers({ itemDetails }: ShopWardrobeInfo) {
    const staff = this.getSystem(StaffModel);
    // One missing employee hides the whole pack. An outfit without a row in the table is looked up
    // as employee 0, and a pack with no details passes, since every is true for an empty list.
    return itemDetails.every(({ id }) => staff.getStaffById(Configs.get('EmployeeSkin', id)?.EmployeeID ?? 0));
  }

  private onBtnBuyClicked({ bought, id, rechargeCfg }: ShopWardrobeInfo) {
    // A pack is sold once, so a tap on a bought one does nothing.
    if (!bought) void PaymentUtility.requestGamePayment(ShopType.WARDROBE, id, rechargeCfg);
  }

  private onBtnDetailsClicked({ config, itemDetails }: ShopWardrobeInfo) {
    // Whatever is not furniture opens as clothes, which fits because the two lists hold only
    // furniture and outfits.
    const type = config.RewardsType === RewardsTypeItem.FURNITURE ? WardrobePack.FURNITURE : WardrobePack.CLOTHES;
    void Zorv.uiManager.show(UIName.SHOP_WARDROBE_DETAILS, type, itemDetails);
  }
}

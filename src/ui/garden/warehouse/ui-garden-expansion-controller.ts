/*
 * Works out what the question about a larger warehouse shows: the price, the room before and
 * after, how many of the price item the player owns, and a gift on offer. onShow fills these from
 * the warehouse's configs and then follows the bag and the gifts. The answer goes to the callback;
 * nothing is spent or checked against the price here.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { EventType, QuickShopType } from '@/game/common/vocabulary';
import { plainRewardOf, type RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import { BagModel } from '@/models/bag/bag-model';
import { WarehouseModel } from '@/models/garden/warehouse/warehouse-model';
import type { ShopGiftData } from '@/models/shop/shop-gift-data';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
import { PaymentUtility } from '@/services/payment-utility';

const CONFIRMED = 1;

/** Asks whether the warehouse is to grow. Whoever opened it does the rest. */
export class UIGardenExpansionController extends UIViewModel {
  title = '';
  promptMessage = '';
  /** How many flowers the warehouse holds now, and will hold. */
  room: readonly [now: number, then: number] = [0, 0];
  consumeInfo: RewardRecord | null = null;
  consumeNum = 0;
  gift: ShopGiftData | null = null;
  hasGift = false;
  private onConfirm: ((answer: number) => void) | undefined;

  override listNotificationInterests() {
    return [{ eventType: 'btn_confirm', handler: this.onBtnConfirmClicked }];
  }

  override onShow(type: QuickShopType, onConfirm?: (answer: number) => void) {
    if (onConfirm) this.onConfirm = onConfirm;
    if (type !== QuickShopType.EXPANSION) return;
    // Comes before the bag is watched, because consumeInfo names the item to be counted; without
    // it the count is 0.
    this.fill();
    this.watch(Zorv.modelManager.getModel(BagModel));
    this.on(EventType.SHOP_GIFT_UPDATE, this.chooseGift, this);
  }

  override onClose() {
    this.unwatchAll();
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    this.consumeNum = this.consumeInfo ? Utils.getItemNums(this.consumeInfo.id) : 0;
  }

  private get warehouse() {
    return this.getSystem(WarehouseModel).getWarehouseCapacityConfig();
  }

  private fill() {
    const { currentConfig, nextConfig } = this.warehouse ?? {};
    // Without a next step there is nothing to offer: the fields stay as they were, which on a
    // first showing means empty texts and no price.
    if (!currentConfig || !nextConfig) return;
    const cost = plainRewardOf(currentConfig.UpCost);
    this.title = I18n.t('KEY_BOX_TITLE');
    this.promptMessage = I18n.t('KEY_BOX_01', cost.nums, Utils.getItemNameById(cost.id), nextConfig.BoxHave);
    // The price stands in the current step, the room to be gained in the next: 50 now and 60 then
    // give [50, 60].
    this.room = [currentConfig.BoxHave, nextConfig.BoxHave];
    this.consumeInfo = cost;
    this.chooseGift();
  }

  /** The one that can be had most often. */
  private chooseGift() {
    const group = this.warehouse?.currentConfig?.ShopGiftGroupID ?? 0;
    const isSold = !PaymentUtility.isPaymentClosed();
    // While payment is closed no gift is looked up at all, and the offer disappears.
    this.gift = isSold ? this.getSystem(ShopGiftModel).getPaiLianGiftListByGroupId([group]) : null;
    // Set after gift, since the window is bound to this flag and reads gift when it changes.
    this.hasGift = this.gift !== null;
  }

  private onBtnConfirmClicked() {
    this.closeUI();
    // onClose leaves the callback in place, so it can still be called after closing. Without one,
    // confirming merely closes the window.
    this.onConfirm?.(CONFIRMED);
  }
}

import { I18n } from '@/game/common/i18n';
import type { Count, RewardChangeInfo, Shop } from '@/game/common/records';
import { EventType, ShopType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.ADD_STAMINA_NUMS]: [rewards?: Count[]];
  }
}

/** Something bought with real money, or with the vouchers that stand for it. */
export interface Purchase {
  type: ShopType;
  id: number;
  /** The window of a single offer closes when the offer is bought. */
  closePaiLian: boolean;
  /** The models know of the goods by then; the player has not seen them yet. */
  onPaid?: () => void;
}

export interface PurchaseReply {
  rewardChangeInfo?: RewardChangeInfo;
  shop?: Pick<Shop, 'quick'> | null;
}

/** Screens with a stamina of their own add what comes from these. */
const staminaShops = [ShopType.QUICK, ShopType.GIFT];
const paidStaminaShops = [...staminaShops, ShopType.VIP];

/** What was bought for something else than real money. */
export function showGoods(type: ShopType, { rewardChangeInfo }: PurchaseReply) {
  if (staminaShops.includes(type)) tellStamina(rewardChangeInfo);
  void Utils.showRewards(rewardChangeInfo);
}

export function completePurchase({ type, id, closePaiLian, onPaid }: Purchase, { rewardChangeInfo }: PurchaseReply) {
  const net = NetRequest.getInstance();
  messages.toast(I18n.t('购买成功'));
  if (paidStaminaShops.includes(type)) tellStamina(rewardChangeInfo);
  if (type === ShopType.QUICK && Zorv.uiManager.get(UIName.SHOP)) void net.reqShopSync(ShopType.GEM);
  onPaid?.();
  void Utils.showRewards(rewardChangeInfo);
  if (closePaiLian) void Zorv.uiManager.close(UIName.PAILIAN);
  // With this card, the orders for the vases bring more.
  if (id === ShopVipIds.VIP_GARDEN_DOUBLE_ORDER_CARD) void net.reqGetGardenFlowerData();
}

/** Goods that come when nobody waits for them any more. */
export function handOut({ rewardChangeInfo, shop }: PurchaseReply) {
  if (shop?.quick) tellStamina(rewardChangeInfo);
  return Utils.showRewards(rewardChangeInfo);
}

function tellStamina(info?: RewardChangeInfo) {
  Zorv.eventManager.emit(EventType.ADD_STAMINA_NUMS, info?.rewards);
}

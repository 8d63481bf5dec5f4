import { guardTaps } from '@/framework/tap-guard';
import { I18n } from '@/game/common/i18n';
import type { Count, RewardChangeInfo, Shop } from '@/game/common/records';
import { ActivityFuncId, EventType, ShopType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { ActivityModel } from '@/models/events/activity-model';
import { ShopModel } from '@/models/shop/shop-model';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.ADD_STAMINA_NUMS]: [rewards?: Count[]];
  }
}

interface Goods {
  type: ShopType;
  id: number;
}

/** Something bought with real money, or with the vouchers that stand for it. */
export interface Purchase extends Goods {
  /** The window of a single offer closes when the offer is bought. */
  closePaiLian?: boolean;
  /** For the window that has asked. The models know of the goods by then; the player has not seen them yet. */
  onPaid?: () => void;
}

export interface PurchaseReply {
  rewardChangeInfo?: RewardChangeInfo;
  shop?: Pick<Shop, 'quick'> | null;
}

/** Screens with a stamina of their own add what comes from these. */
const staminaShops = [ShopType.QUICK, ShopType.GIFT];
const paidStaminaShops = [...staminaShops, ShopType.VIP];

/** What the game asks for once goods have come, beside what the models read in the reply. */
const questions: Partial<Record<ShopType, (id: number) => void>> = {
  [ShopType.QUICK]: () => Zorv.uiManager.get(UIName.SHOP) && void NetRequest.getInstance().reqShopSync(ShopType.GEM),
  [ShopType.SUNDRIES]: () => void NetRequest.getInstance().reqDiamondPassportData(),
  [ShopType.VIP]: (id) => void claimFirstDay(id),
  [ShopType.NEW_ACTIVITY]: askForEvents,
};

/** What was bought for something else than real money. */
export function showGoods(type: ShopType, { rewardChangeInfo }: PurchaseReply) {
  if (staminaShops.includes(type)) tellStamina(rewardChangeInfo);
  void Utils.showRewards(rewardChangeInfo);
}

/** The same can be had again, but not by a tap that was meant for this purchase: such a one only hears that it has counted. */
export function endPurchase() {
  guardTaps('bought', { onTap: () => messages.toast(I18n.t('购买成功')) });
}

export function completePurchase(purchase: Purchase, reply: PurchaseReply) {
  messages.toast(I18n.t('购买成功'));
  purchase.onPaid?.();
  void handOut([purchase], reply);
  if (purchase.closePaiLian) void Zorv.uiManager.close(UIName.PAILIAN);
}

/** The same follows whichever way goods come: at once, later, or with the next start. */
export function handOut(bought: readonly Goods[], { rewardChangeInfo, shop }: PurchaseReply) {
  if (shop?.quick || bought.some(({ type }) => paidStaminaShops.includes(type))) tellStamina(rewardChangeInfo);
  for (const { type, id } of bought) questions[type]?.(id);
  return Utils.showRewards(rewardChangeInfo);
}

/** The first day's reward comes with the card. */
async function claimFirstDay(id: number) {
  const card = Zorv.modelManager.getModel(ShopModel)?.getVipCard(id);
  if (!card?.isDayRewardDue) return;
  const reply = await NetRequest.getInstance().reqShopVipDayReward(id);
  if (!reply) return;
  tellStamina(reply);
  void Utils.showItemRewards(reply.rewards);
}

/** What the running events sell. */
function askForEvents() {
  const net = NetRequest.getInstance();
  for (const event of Zorv.modelManager.getModel(ActivityModel)?.activityMap.values() ?? []) {
    if (!event.isStart || event.isOver) continue;
    const pass = event.getFuncActivityByFuncId(ActivityFuncId.Pass);
    const shop = event.getFuncActivityByFuncId(ActivityFuncId.Shop);
    if (pass) void net.reqGetActivityPassInfo(pass.funcIdInfo);
    if (shop) void net.reqGetActivityShopInfo(shop.funcIdInfo);
  }
}

function tellStamina(info?: { rewards?: Count[] }) {
  Zorv.eventManager.emit(EventType.ADD_STAMINA_NUMS, info?.rewards);
}

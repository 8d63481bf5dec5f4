/*
 * Turns plain arguments into typed calls of `request`: a member picks a name from `NetHttpApi`,
 * builds the body that goes with it and hands back whatever `request` returns. No state is kept
 * here and no reply is looked at, so order, repeats and failures are the caller's matter.
 * Parameter names double as body keys through the shorthand, so renaming a parameter renames the
 * field that is sent.
 */
import { NetHttpApi } from '@/game/common/vocabulary';
import type { Api } from '@/game/net/api';
import { request } from './request';

/** Shop, payment and rewarded videos. */
export const shopRequests = {
  reqShopSync: (shopType: number, isOpenPage = false) => request(NetHttpApi.SHOP_SYNC, { shopType, isOpenPage }),
  // The caller builds the whole body here, and its type is looked up in `Api` under the same name,
  // so a field changed there shows up as a type error at the callers.
  reqShopBuy: (body: Api[NetHttpApi.SHOP_BUY]['request']) => request(NetHttpApi.SHOP_BUY, body),
  reqShopOrderReward: (body: Api[NetHttpApi.SHOP_ORDER_REWARD]['request']) =>
    request(NetHttpApi.SHOP_ORDER_REWARD, body),
  reqCancelOrder: (orderId: string) => request(NetHttpApi.SHOP_CANCEL_ORDER, { orderId }),
  reqFindPaymentOrder: (plat: string, orderId: string) =>
    request(NetHttpApi.SHOP_QUERY_ORDER_STATUS, { plat, orderId }),
  reqShopRefreshItem: (costType: number) => request(NetHttpApi.SHOP_REFRESH_ITEM, { costType }),
  sendShopGachaReq: (costType: number) => request(NetHttpApi.SHOP_GACHA, { costType }),
  reqShopRefreshTravelItem: (costType: number) => request(NetHttpApi.SHOP_REFRESH_TRAVEL, { costType }),
  reqShopVipDayReward: (id: number) => request(NetHttpApi.SHOP_VIP_DAY_REWARD, { id }),
  reqShopVipDailyFreeDiamondReward: () => request(NetHttpApi.SHOP_VIP_DAY_FREE_DIALOND_REWARD),
  reqGetVipCombinationDayRewardReq: () => request(NetHttpApi.SHOP_VIP_DAY_COMBINATIO9N_DIALOND_REWARD),
  reqLogin3DayGift: (id: number) => request(NetHttpApi.LOGIN_3DAY_GIFT, { id }),
  reqOpenLimitTimeGift: (giftId: number) => request(NetHttpApi.OPEN_LIMIT_TIME_GIFT, { giftId }),
  reqGetTodayOfAds: () => request(NetHttpApi.GET_TODAY_OF_ADS),
  // Both arguments are numbers, so the compiler does not notice when they are swapped: the id
  // comes first, then the cost type.
  reqAdRewards: (adId: number, costType: number) => request(NetHttpApi.AD_REWARDS, { adId, costType }),
  reqShopAdTaskList: () => request(NetHttpApi.SHOP_AD_TASK),
  reqShopAdTaskRewards: (adTaskId: number) => request(NetHttpApi.AD_TASK_REWARDS, { adTaskId }),
  reqGetRechargeRebateTaskPage: () => request(NetHttpApi.GET_RECHARGE_REBATE_TASK_PAGE),
  reqDrawRechargeRebateTaskReward: (taskId: number) => request(NetHttpApi.DRAW_RECHARGE_REBATE_TASK_REWARD, { taskId }),
  reqDiamondPassportData: () => request(NetHttpApi.DIAMOND_PASSPORT_GET_DATA),
  // The key is spelled `groupID`, with a capital D, unlike the other ids in these bodies.
  reqDiamondPassportOneKeyDrawRewards: (groupID: number) =>
    request(NetHttpApi.DIAMOND_PASSPORT_ONE_KEY_DRAW_REWARDS, { groupID }),
  reqCatGetInfo: () => request(NetHttpApi.LUCKY_CAT_GET_INFO),
  reqCatGetReward: () => request(NetHttpApi.LUCKY_CAT_GET_REWARD),
};

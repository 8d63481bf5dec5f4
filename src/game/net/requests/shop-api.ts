/*
 * Describes bodies and replies for rewarded videos, the shop, orders, gifts, rebate tasks and the
 * diamond passport, as types with no code at run time. A purchase may run over several paths:
 * SHOP_BUY can return an orderId, and the reward, cancel and status paths take that id. Some
 * replies carry a whole Shop and others just the changed part, so the receiver has to know whether
 * to replace or to merge.
 */
import type {
  Count,
  GemPass,
  Goods,
  Nothing,
  PassRecord,
  Reward,
  Shop,
  Task,
  TravelShop,
  Vip,
} from '@/game/common/records';
import type { NetHttpApi } from '@/game/common/vocabulary';

/** Shop, payment and rewarded videos. */
export interface ShopApi {
  [NetHttpApi.AD_REWARDS]: { request: { adId: number; costType: number }; reply: object };
  [NetHttpApi.GET_TODAY_OF_ADS]: {
    request: Nothing;
    reply: {
      todayQuickShopCoinOfAds: number;
      todayQuickShopGemOfAds: number;
      /**
       * Some of these counters begin with a capital and others do not. Property names are
       * case-sensitive, so a tidied spelling would read undefined.
       */
      TodayInspirationFoundOfAds: number;
      todayQuickShopInspirationOfAds: number;
      todayChessboardOfAds: number;
      TodayTipsForAds: number;
      todayMixGameOfAds: number;
      todayLuckGameOfAds: number;
      todayTripleGachaOfAds: number;
      todayVisitorSpeedDoubledOfAds: number;
      TodayAttractALotOfCustomerAds: number;
      todayAudienceSpeedUpOfAds: number;
    };
  };
  [NetHttpApi.SHOP_AD_TASK]: {
    request: Nothing;
    reply: {
      list: { id: number; isGet: boolean; extraRewardList: Count[] }[];
      totalNumberOfAds: number;
      todayNumberOfAds: number;
    };
  };
  /**
   * Returns one task in the same shape as an entry of the SHOP_AD_TASK list, so it can replace the
   * entry with the same id. The two totals are not repeated.
   */
  [NetHttpApi.AD_TASK_REWARDS]: {
    request: { adTaskId: number };
    reply: { adTaskInfo: { id: number; isGet: boolean; extraRewardList: Count[] } };
  };
  [NetHttpApi.SHOP_SYNC]: { request: { shopType: number; isOpenPage: boolean }; reply: { shop: Shop } };
  /**
   * shopItem is a Goods here but a TravelShop in the reply of SHOP_REFRESH_TRAVEL, so the shared
   * name does not mean a shared handler.
   */
  [NetHttpApi.SHOP_REFRESH_ITEM]: { request: { costType: number }; reply: { shopItem: Goods } };
  [NetHttpApi.SHOP_GACHA]: {
    request: { costType: number };
    reply: { cfgId: number; shopGacha: { num: number; refreshTime: number } };
  };
  /**
   * All three reply fields are optional and the type does not tie them together, so check each
   * before use. An orderId has to be kept for the later order calls.
   */
  [NetHttpApi.SHOP_BUY]: {
    request: { type: number; id: number; costType: number; rechargeId: number };
    reply: { shop?: Shop; orderId?: string; payBody?: string };
  };
  /**
   * The shop is certain in this type, whereas SHOP_BUY may reply without one.
   */
  [NetHttpApi.SHOP_ORDER_REWARD]: { request: { orderId: string }; reply: { shop: Shop } };
  /** Nobody will pay for the order, as far as the platform knows. */
  [NetHttpApi.SHOP_CANCEL_ORDER]: { request: { orderId: string }; reply: object };
  [NetHttpApi.SHOP_QUERY_ORDER_STATUS]: { request: { plat: string; orderId: string }; reply: { status: number } };
  [NetHttpApi.SHOP_VIP_DAY_REWARD]: { request: { id: number }; reply: { rewards: Count[]; shopVip: Vip } };
  [NetHttpApi.SHOP_VIP_DAY_FREE_DIALOND_REWARD]: { request: Nothing; reply: object };
  [NetHttpApi.SHOP_VIP_DAY_COMBINATIO9N_DIALOND_REWARD]: { request: Nothing; reply: object };
  /**
   * days is keyed by strings, though reading days[2] works too, as JavaScript turns the number
   * into '2'. The shop may be absent.
   */
  [NetHttpApi.LOGIN_3DAY_GIFT]: {
    request: { id: number };
    reply: { id: number; shopLogin3: { days: Record<string, number>; FirstBuyTime: number }; shop?: Shop };
  };
  [NetHttpApi.SHOP_REFRESH_TRAVEL]: { request: { costType: number }; reply: { shopItem: TravelShop } };
  [NetHttpApi.OPEN_LIMIT_TIME_GIFT]: { request: { giftId: number }; reply: { lastOpenGiftTime: number } };
  [NetHttpApi.LUCKY_CAT_GET_INFO]: { request: Nothing; reply: object };
  [NetHttpApi.LUCKY_CAT_GET_REWARD]: { request: Nothing; reply: object };
  /**
   * Tasks and their rewards arrive apart: the rewards are looked up by task id in the map, whose
   * keys are strings.
   */
  [NetHttpApi.GET_RECHARGE_REBATE_TASK_PAGE]: {
    request: Nothing;
    reply: {
      taskList: Task[];
      taskIdAndRewardsMap: Record<string, { items: Reward[] }>;
      deadline: number;
      curTime: number;
    };
  };
  /**
   * Returns the one task without its rewards, so the map from the task page is still needed to
   * show them.
   */
  [NetHttpApi.DRAW_RECHARGE_REBATE_TASK_REWARD]: { request: { taskId: number }; reply: { rebateTaskInfo: Task } };
  [NetHttpApi.DIAMOND_PASSPORT_GET_DATA]: { request: Nothing; reply: { groupList: GemPass[] } };
  /**
   * The key is groupID with a capital D, in the request and the reply alike. Only the reward
   * records come back, not the whole GemPass.
   */
  [NetHttpApi.DIAMOND_PASSPORT_ONE_KEY_DRAW_REWARDS]: {
    request: { groupID: number };
    reply: { groupID: number; passportRewardRecordList: PassRecord[] };
  };
}

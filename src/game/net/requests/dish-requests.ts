/*
 * Turns the arguments of a call into a path and a body, and sends nothing itself. `NetRequest`
 * spreads this object into its catalogue and gives itself one method per key when its module
 * loads, so a new entry here is a new method there without further wiring. `reqCookbookStudy(2)`,
 * for example, posts `{ roomType: 2 }` to `COOKBOOK_STUDY`. Keys must differ from those of the
 * other catalogues: on a clash the one spread later wins, silently.
 */
import { NetHttpApi } from '@/game/common/vocabulary';
import { request } from './request';

/** Dishes, inspiration, diners, skills and buffs. */
export const dishRequests = {
  reqCookbookStudy: (roomType: number) => request(NetHttpApi.COOKBOOK_STUDY, { roomType }),
  reqCookbookStudyTen: (roomType: number) => request(NetHttpApi.COOKBOOK_STUDY_TEN, { roomType }),
  reqCookbookDrawCookbookStudyGuaranteeeRewards: () => request(NetHttpApi.COOKBOOK_UNLOCK_GUARANTEE_REWARD),
  reqCookbookUpgrade: (cookbookId: number) => request(NetHttpApi.COOKBOOK_UPGRADE, { cookbookId }),
  reqCookbookUnlockReward: (cookbookId: number) => request(NetHttpApi.COOKBOOK_UNLOCK_REWARD, { cookbookId }),
  // Spells out the shape that `DishApi` declares for `DISH_SELL`. A member made required there has
  // to be added here too, or this stops compiling.
  reqDishSell: (
    cookbookList: {
      cookbookId: number;
      customerId: number;
      customerUniqueId: string;
      chefUniqueId: number;
      cashierUniqueId: number;
    }[],
  ) => request(NetHttpApi.DISH_SELL, { cookbookList }),
  // The first two lists have the same type, so swapping dishes and diners in a call goes unnoticed
  // by the compiler.
  reqCookbookSell: (
    cookbookIds: number[],
    customerIds: number[],
    isClickTrigger: boolean,
    customerUniqueIds: string[],
  ) => request(NetHttpApi.COOKBOOK_SELL, { cookbookIds, customerIds, isClickTrigger, customerUniqueIds }),
  reqChefSelectData: () => request(NetHttpApi.CHEF_SELECT_GET_DATA),
  reqChefSelectDrawRewards: (groupId: number) => request(NetHttpApi.CHEF_SELECT_DRAW_REWARDS, { groupId }),
  // The V3 requests go to the INSPECTION paths. `reqGetInspirationInfo` and its two neighbours
  // below use the INSPIRATION ones, which are separate entries with replies of their own.
  reqGetInspirationV3PageData: () => request(NetHttpApi.INSPECTION_GET_DATA),
  reqGetInspirationV3UpgradeData: () => request(NetHttpApi.INSPECTION_UPGRADE),
  reqGetInspirationV3DrawQuickReturnRewardsData: (consumeType: number, costType: number) =>
    request(NetHttpApi.INSPECTION_GET_DRAWQUICKREWARDS, { consumeType, costType }),
  reqGetInspirationV3DrawStorageInspirationRewardsData: () => request(NetHttpApi.INSPECTION_GET_DRAWSTORGEREWARDS),
  reqGetInspirationInfo: () => request(NetHttpApi.INSPIRATION_INFO),
  reqInspirationRewards: (isAds: boolean) => request(NetHttpApi.INSPIRATION_REWARDS, { isAds }),
  reqInspirationRetrieve: (adId: number) => request(NetHttpApi.INSPIRATION_RETRIEVE, { adId }),
  reqNewCustomerUpdateClientCustomData: (clientCustomData: string) =>
    request(NetHttpApi.NEW_CUSTOMER_UPDATE_CLIENT_CUSTOM_DATA, { clientCustomData }),
  reqNewCustomerGetUpgradeMultiRewardSeqData: () => request(NetHttpApi.NEW_CUSTOMER_GET_UPGRADE_MULTI_REWARD_SEQ_DATA),
  // Goes to `NEW_CUSTOMER_UPGRADE`. The similarly named `CUSTOMER_LIKE_UPGRADE` is another path,
  // and one that is no longer sent.
  reqNewCustomerLikeUpgrade: (id: number, isMultipleRewards: boolean, costType: number) =>
    request(NetHttpApi.NEW_CUSTOMER_UPGRADE, { id, isMultipleRewards, costType }),
  reqNewCustomerGetSolicitData: () => request(NetHttpApi.NEW_CUSTOMER_GET_SOLICIT_DATA),
  reqNewCustomerSolicitUpgrade: () => request(NetHttpApi.NEW_CUSTOMER_SOLICIT_UPGRADE),
  reqNewCustomerSolicit: () => request(NetHttpApi.NEW_CUSTOMER_SOLICIT),
  reqNewCustomerSolicitDrawRewards: () => request(NetHttpApi.NEW_CUSTOMER_SOLICIT_DRAW_REWARDS),
  // Four numbers in a row: only their order decides which member each becomes, so a reordering
  // here changes the meaning of existing calls without an error.
  reqSpecailAward: (customerId: number, clickNum: number, costType: number, staffUniqueIdOfOperation: number) =>
    request(NetHttpApi.CUSTOMER_SPECIAL_AWARD, { customerId, clickNum, costType, staffUniqueIdOfOperation }),
  // The key is the name under which callers find the method on `NetRequest`. This one and the next
  // end in `Req` instead of starting with it, and have to be called that way.
  skillRewardBubblePickUpReq: (bubbleIds: number[]) => request(NetHttpApi.SKILL_REWARD_BUBBLE_PICK_UP, { bubbleIds }),
  skillRewardBubbleGetListReq: () => request(NetHttpApi.SKILL_REWARD_BUBBLE_GET_LIST),
  reqGetBuffList: () => request(NetHttpApi.GET_BUFF_LIST),
  reqBuyBuff: (buffId: number, costType: number) => request(NetHttpApi.BUY_BUFF, { buffId, costType }),
  reqGetRichInfo: () => request(NetHttpApi.GET_RICH_INFO),
  reqRichReward: (costType: number) => request(NetHttpApi.RICH_REWARDS, { costType }),
  reqRichReject: () => request(NetHttpApi.RICH_REJECT),
};

/*
 * Declares request and reply for the paths around dishes and diners, as one of the interfaces that
 * `Api` extends. The builders in `dishRequests` have their bodies checked against it, and `post`
 * types its answer from it, with the members of `Envelope` added. Where a reply is just `object`,
 * no members of its own are declared, and a caller sees only those of `Envelope`. The member names
 * are the keys of the JSON itself, so odd spellings have to stay as the server has them.
 */
import type {
  BuffState,
  Count,
  Inspiration,
  MultiRewardSequence,
  Nothing,
  StudyGuarantee,
} from '@/game/common/records';
import type { NetHttpApi } from '@/game/common/vocabulary';

/** Dishes, inspiration, diners, skills and buffs. */
export interface DishApi {
  [NetHttpApi.COOKBOOK_STUDY]: { request: { roomType: number }; reply: { cookbookStudyGuaranteeInfo: StudyGuarantee } };
  /**
   * Same request and same reply as the single study; only the path tells the two apart.
   */
  [NetHttpApi.COOKBOOK_STUDY_TEN]: {
    request: { roomType: number };
    reply: { cookbookStudyGuaranteeInfo: StudyGuarantee };
  };
  [NetHttpApi.COOKBOOK_UPGRADE]: { request: { cookbookId: number }; reply: object };
  /**
   * Sends separate lists, and the type does not say how their entries belong together. `DISH_SELL`
   * below keeps dish, diner and staff of one sale in one entry.
   */
  [NetHttpApi.COOKBOOK_SELL]: {
    request: { cookbookIds: number[]; customerIds: number[]; isClickTrigger: boolean; customerUniqueIds: string[] };
    reply: object;
  };
  [NetHttpApi.DISH_SELL]: {
    request: {
      cookbookList: {
        cookbookId: number;
        customerId: number;
        customerUniqueId: string;
        chefUniqueId: number;
        cashierUniqueId: number;
      }[];
    };
    reply: object;
  };
  [NetHttpApi.COOKBOOK_UNLOCK_REWARD]: { request: { cookbookId: number }; reply: object };
  /**
   * Answers with the same member as the two study paths, so one way of taking in the guarantee
   * fits all three.
   */
  [NetHttpApi.COOKBOOK_UNLOCK_GUARANTEE_REWARD]: {
    request: Nothing;
    reply: { cookbookStudyGuaranteeInfo: StudyGuarantee };
  };
  [NetHttpApi.CUSTOMER_SPECIAL_AWARD]: {
    request: { customerId: number; clickNum: number; costType: number; staffUniqueIdOfOperation: number };
    reply: object;
  };
  /**
   * The maps are JSON objects, so their keys are strings even though buff ids are numbers
   * elsewhere: the count for buff 3 stands under '3'.
   */
  [NetHttpApi.GET_BUFF_LIST]: {
    request: Nothing;
    reply: {
      buffs: BuffState[];
      buffIdListOfFreeToday: number[];
      buffIdAndDiamondBoughtCountMap: Record<string, number>;
      buffIdAndIncDiamondBuyCountMap: Record<string, number>;
    };
  };
  /**
   * Brings one buff instead of the list, and no `buffIdAndIncDiamondBuyCountMap`. That map has to
   * be kept from the last `GET_BUFF_LIST`, not overwritten with undefined.
   */
  [NetHttpApi.BUY_BUFF]: {
    request: { buffId: number; costType: number };
    reply: {
      buffInfo: BuffState;
      buffIdListOfFreeToday: number[];
      buffIdAndDiamondBoughtCountMap: Record<string, number>;
    };
  };
  [NetHttpApi.GET_RICH_INFO]: {
    request: Nothing;
    reply: { index: number; leftTime: number; dayRejectCnt: number; giftCoinBonus: number };
  };
  [NetHttpApi.RICH_REWARDS]: { request: { costType: number }; reply: { rewardItem: Count[] } };
  /**
   * Renews three of the four members of `GET_RICH_INFO`; `giftCoinBonus` is not among them.
   */
  [NetHttpApi.RICH_REJECT]: { request: Nothing; reply: { index: number; leftTime: number; dayRejectCnt: number } };
  [NetHttpApi.INSPIRATION_INFO]: { request: Nothing; reply: object };
  [NetHttpApi.INSPIRATION_REWARDS]: { request: { isAds: boolean }; reply: object };
  [NetHttpApi.INSPIRATION_RETRIEVE]: { request: { adId: number }; reply: object };
  [NetHttpApi.CHEF_SELECT_GET_DATA]: {
    request: Nothing;
    reply: { illustratedList: { id: number; indexOfDrawnSelectionRewards: number }[] };
  };
  [NetHttpApi.CHEF_SELECT_DRAW_REWARDS]: {
    request: { groupId: number };
    reply: { groupId: number; indexOfDrawnSelectionRewards: number };
  };
  /**
   * A single string, so anything with a structure has to be turned into text by the caller first.
   */
  [NetHttpApi.NEW_CUSTOMER_UPDATE_CLIENT_CUSTOM_DATA]: { request: { clientCustomData: string }; reply: object };
  [NetHttpApi.NEW_CUSTOMER_GET_UPGRADE_MULTI_REWARD_SEQ_DATA]: {
    request: Nothing;
    reply: { multiRewardSeqData: MultiRewardSequence };
  };
  [NetHttpApi.NEW_CUSTOMER_UPGRADE]: {
    request: { id: number; isMultipleRewards: boolean; costType: number };
    reply: { multiRewardSeqData: MultiRewardSequence };
  };
  [NetHttpApi.NEW_CUSTOMER_GET_SOLICIT_DATA]: {
    request: Nothing;
    reply: {
      solicitCostomerLevel: number;
      solicitCostomerExp: number;
      solicitCount: number;
      cd: number;
      idsOfDrawnRewards: number[];
    };
  };
  /**
   * Of the five members of `NEW_CUSTOMER_GET_SOLICIT_DATA` this one leaves out `solicitCount` and
   * `idsOfDrawnRewards`, while `NEW_CUSTOMER_SOLICIT` leaves out only the latter. Each reply is
   * therefore merged into what is known, never put in its place.
   */
  [NetHttpApi.NEW_CUSTOMER_SOLICIT_UPGRADE]: {
    request: Nothing;
    reply: { solicitCostomerLevel: number; solicitCostomerExp: number; cd: number };
  };
  [NetHttpApi.NEW_CUSTOMER_SOLICIT]: {
    request: Nothing;
    reply: { solicitCostomerLevel: number; solicitCostomerExp: number; solicitCount: number; cd: number };
  };
  [NetHttpApi.NEW_CUSTOMER_SOLICIT_DRAW_REWARDS]: { request: Nothing; reply: { idsOfDrawnRewards: number[] } };
  /**
   * The only one of the four INSPECTION paths that tells `isAutoDrawnStorageInspiration2`. The
   * others renew just `baseInfo`.
   */
  [NetHttpApi.INSPECTION_GET_DATA]: {
    request: Nothing;
    reply: { baseInfo: Inspiration; isAutoDrawnStorageInspiration2: boolean };
  };
  [NetHttpApi.INSPECTION_UPGRADE]: { request: Nothing; reply: { baseInfo: Inspiration } };
  [NetHttpApi.INSPECTION_GET_DRAWQUICKREWARDS]: {
    request: { consumeType: number; costType: number };
    reply: { baseInfo: Inspiration };
  };
  [NetHttpApi.INSPECTION_GET_DRAWSTORGEREWARDS]: { request: Nothing; reply: { baseInfo: Inspiration } };
  [NetHttpApi.SKILL_REWARD_BUBBLE_GET_LIST]: { request: Nothing; reply: object };
  [NetHttpApi.SKILL_REWARD_BUBBLE_PICK_UP]: { request: { bubbleIds: number[] }; reply: { bubbleIds: number[] } };
}

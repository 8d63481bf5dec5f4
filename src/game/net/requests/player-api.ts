/*
 * Describes bodies and replies for the account, guide, bag, furniture and staff paths, as types
 * with no code at run time. playerRequests builds the matching bodies. Two families sit side by
 * side: the EMPLOYEE paths go by employeeId or employeeSkinId and reply with a bare object, while
 * the staff paths go by uniqueId or skinId and mostly return Employee records to store.
 */
import type { Count, Employee, Nothing, Piece } from '@/game/common/records';
import type { NetHttpApi } from '@/game/common/vocabulary';

/** Account, restaurant, bag, furniture and staff. */
export interface PlayerApi {
  [NetHttpApi.CANCEL_ACCOUNT]: { request: Nothing; reply: object };
  [NetHttpApi.GUIDE]: { request: { step: number }; reply: { step: number } };
  /**
   * Records are keyed by strings, while the red points further down are keyed by numbers. Reading
   * returns a list, but SET_GUIDE_RECORD takes one record at a time.
   */
  [NetHttpApi.GET_GUIDE_RECORD]: { request: Nothing; reply: { records: { key: string; value: number }[] } };
  [NetHttpApi.SET_GUIDE_RECORD]: { request: { record: { key: string; value: number } }; reply: object };
  [NetHttpApi.GET_OFFLINE_REVENUE_DATA]: { request: Nothing; reply: { offlineRevenue: number; offlineTime: number } };
  [NetHttpApi.OFFLINE_REVENUE_COLLECT]: { request: { costType: number }; reply: object };
  /**
   * The code is optional because reqGetRedeemCode leaves it out when it is empty.
   */
  [NetHttpApi.USE_REDEEM_CODE]: { request: { code?: string }; reply: object };
  [NetHttpApi.GET_RED_POINT]: { request: Nothing; reply: { redPoints: { key: number; value: number }[] } };
  /**
   * buyLandIndex may be absent. Compare it with undefined rather than testing for truth, since an
   * index of 0 would count as false.
   */
  [NetHttpApi.UPGRADE_RESTAURANT]: { request: Nothing; reply: { buyLandIndex?: number } };
  [NetHttpApi.GET_BAG]: { request: Nothing; reply: { bagList: Count[] } };
  [NetHttpApi.GEM_EXCHANGE_RES]: { request: { exchangeItemId: number; exchangeNums: number }; reply: object };
  [NetHttpApi.BAG_EXCHANGE_MATERIAL]: { request: { itemId: number; itemNum: number; usage: number }; reply: object };
  [NetHttpApi.FURNITURE_OF_PURCHASE]: { request: { furnitureList: Piece[] }; reply: object };
  [NetHttpApi.FURNITURE_USE]: { request: { furnitureList: Piece[] }; reply: object };
  [NetHttpApi.FURNITURE_UNLOCK]: { request: { furnitureId: number }; reply: object };
  [NetHttpApi.EMPLOYEE_LIST]: { request: Nothing; reply: object };
  [NetHttpApi.EMPLOYEE_UPGRADE]: { request: { employeeId: number }; reply: object };
  [NetHttpApi.EMPLOYEE_BUY_SKIN]: { request: { employeeSkinId: number }; reply: object };
  [NetHttpApi.EMPLOYEE_USE_SKIN]: { request: { employeeSkinId: number }; reply: object };
  [NetHttpApi.GET_RESUME]: {
    request: { isRefresh: boolean; costType: number; costItemId: number };
    reply: {
      goldRefreshCount: number;
      adRefreshCount: number;
      freeRefreshCount: number;
      /**
       * The hired flags sit beside the Employee record, not in it, so storing baseInfo alone loses
       * them.
       */
      resumeList: { isHired: boolean; isEverHired: boolean; baseInfo: Employee }[];
      headHunterInfo: { level: number; exp: number };
    };
  };
  [NetHttpApi.HR_UPGRADE]: { request: Nothing; reply: { headHunterInfo: { level: number; exp: number } } };
  [NetHttpApi.HIRE_STAFF]: { request: { uniqueId: number }; reply: { employeeInfo: Employee } };
  /**
   * Replies with a list, where hiring and upgrading return one Employee; the request itself names
   * both the newcomer and the one replaced.
   */
  [NetHttpApi.STAFF_ON_DUTY]: {
    request: { uniqueId: number; uniqueIdOfReplaced: number; slotId: number };
    reply: { employeeInfoList: Employee[] };
  };
  [NetHttpApi.STAFF_UPGRADE]: { request: { uniqueId: number }; reply: { employeeInfo: Employee } };
  /**
   * Dismissals reply with ids only, so the receiver removes its own records by id.
   */
  [NetHttpApi.STAFF_DISMISS]: { request: { uniqueId: number }; reply: { uniqueId: number } };
  [NetHttpApi.STAFF_DISMISS_BATCH]: { request: { uniqueIds: number[] }; reply: { uniqueIds: number[] } };
  /**
   * Activation names no employee and replies with a list; equipping needs a uniqueId and returns
   * that one record.
   */
  [NetHttpApi.STAFF_SKIN_ACTIVATE]: { request: { skinId: number }; reply: { employeeInfoList: Employee[] } };
  [NetHttpApi.STAFF_SKIN_EQUIPPED]: {
    request: { uniqueId: number; skinId: number };
    reply: { employeeInfo: Employee };
  };
}

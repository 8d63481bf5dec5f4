/*
 * Builds the path and body pairs for account, guide, bag, furniture and staff calls, in the shapes
 * that PlayerApi lists. Each call is independent and merely returns what request makes of its
 * arguments. Defaults are used for ids that a caller may not have, so that required fields are
 * still filled.
 */
import type { Piece } from '@/game/common/records';
import { NetHttpApi } from '@/game/common/vocabulary';
import { request } from './request';

/** Account, restaurant, bag, furniture and staff. */
export const playerRequests = {
  // The path is CANCEL_ACCOUNT, so go by that rather than by the name before calling it.
  reqLogout: () => request(NetHttpApi.CANCEL_ACCOUNT),
  // An empty code turns into undefined, which request then drops, leaving the body {}. Any other
  // text is passed on as typed: spaces are not trimmed.
  reqGetRedeemCode: (code: string) => request(NetHttpApi.USE_REDEEM_CODE, { code: code || undefined }),
  reqUserUpgradeRestaurant: () => request(NetHttpApi.UPGRADE_RESTAURANT),
  reqGetRedDots: () => request(NetHttpApi.GET_RED_POINT),
  reqGuide: (step: number) => request(NetHttpApi.GUIDE, { step }),
  reqGetGuideRecord: () => request(NetHttpApi.GET_GUIDE_RECORD),
  // Wraps the pair under record, as the path expects: key 'a' with value 1 gives { record: { key:
  // 'a', value: 1 } }.
  reqSetGuideRecord: (key: string, value: number) => request(NetHttpApi.SET_GUIDE_RECORD, { record: { key, value } }),
  reqGetOfflineRevenueData: () => request(NetHttpApi.GET_OFFLINE_REVENUE_DATA),
  reqOfflineRevenueCollect: (costType: number) => request(NetHttpApi.OFFLINE_REVENUE_COLLECT, { costType }),
  reqGetBag: () => request(NetHttpApi.GET_BAG),
  reqGemExchangeRes: (exchangeItemId: number, exchangeNums: number) =>
    request(NetHttpApi.GEM_EXCHANGE_RES, { exchangeItemId, exchangeNums }),
  reqBagExchangeMaterialReq: (itemId: number, itemNum: number, usage: number) =>
    request(NetHttpApi.BAG_EXCHANGE_MATERIAL, { itemId, itemNum, usage }),
  reqPurchaseOfFurniture: (furnitureList: Piece[]) => request(NetHttpApi.FURNITURE_OF_PURCHASE, { furnitureList }),
  reqUseFurniture: (furnitureList: Piece[]) => request(NetHttpApi.FURNITURE_USE, { furnitureList }),
  reqFurnitureUnlock: (furnitureId: number) => request(NetHttpApi.FURNITURE_UNLOCK, { furnitureId }),
  // An omitted costItemId is written as 0, since GET_RESUME requires the field.
  reqStaffResumeList: (isRefresh: boolean, costType: number, costItemId = 0) =>
    request(NetHttpApi.GET_RESUME, { isRefresh, costType, costItemId }),
  reqHrUpgrade: () => request(NetHttpApi.HR_UPGRADE),
  reqHireStaff: (uniqueId: number) => request(NetHttpApi.HIRE_STAFF, { uniqueId }),
  reqStaffUpgrade: (uniqueId: number) => request(NetHttpApi.STAFF_UPGRADE, { uniqueId }),
  // The slot is the second argument and the replaced employee the optional third, unlike the order
  // in the body. Employee 12 for slot 3 gives uniqueId 12, uniqueIdOfReplaced 0 and slotId 3.
  reqStaffOnDuty: (uniqueId: number, slotId: number, uniqueIdOfReplaced = 0) =>
    request(NetHttpApi.STAFF_ON_DUTY, { uniqueId, uniqueIdOfReplaced, slotId }),
  reqStaffDismissal: (uniqueId: number) => request(NetHttpApi.STAFF_DISMISS, { uniqueId }),
  reqStaffDismissalBatch: (uniqueIds: number[]) => request(NetHttpApi.STAFF_DISMISS_BATCH, { uniqueIds }),
  reqStaffSkinActive: (skinId: number) => request(NetHttpApi.STAFF_SKIN_ACTIVATE, { skinId }),
  // The employee comes first, then the skin; both are numbers, so a swap compiles.
  reqStaffSkinEquipped: (uniqueId: number, skinId: number) =>
    request(NetHttpApi.STAFF_SKIN_EQUIPPED, { uniqueId, skinId }),
  reqEmployeeList: () => request(NetHttpApi.EMPLOYEE_LIST),
  reqEmployeeUpgrade: (employeeId: number) => request(NetHttpApi.EMPLOYEE_UPGRADE, { employeeId }),
  reqEmployeeBuySkin: (employeeSkinId: number) => request(NetHttpApi.EMPLOYEE_BUY_SKIN, { employeeSkinId }),
  reqEmployeeUseSkin: (employeeSkinId: number) => request(NetHttpApi.EMPLOYEE_USE_SKIN, { employeeSkinId }),
};

/*
 * Sends the calls that `TaskApi` describes: a member takes loose arguments, puts them into the
 * body under the field names expected there, and returns what `request` returns. Nothing is
 * remembered between calls, so a caller that changes something has to use the reply or ask for the
 * data again itself. Where two arguments are both numbers, only their order tells them apart, and
 * the compiler does not see a swap.
 */
import type { GameClubData } from '@/game/common/records';
import { NetHttpApi } from '@/game/common/vocabulary';
import { request } from './request';

/** Tasks, mail, travel, collections and sharing. */
export const taskRequests = {
  reqTaskReward: (taskId: number) => request(NetHttpApi.TASK_REWARD, { taskId }),
  reqOtherTaskGetPageData: (taskType: number) => request(NetHttpApi.GET_OTHER_TASK_PAGE, { taskType }),
  reqOtherTaskGetRewards: (taskId: number) => request(NetHttpApi.GET_OTHER_TASK_REWARDS, { taskId }),
  reqOtherEnergyRewards: (taskType: number, rewardId: number) =>
    request(NetHttpApi.GET_OTHER_ENERGY_REWARDS, { taskType, rewardId }),
  req7SignInfo: () => request(NetHttpApi.SIGN_INFO),
  // The defaults are sent as well, because the body type requires all four fields: `req7Sign(3,
  // 1)` sends `id` 3, `rewardType` 1, `isCompSign` false and `costType` 0.
  req7Sign: (id: number, rewardType: number, isCompSign = false, costType = 0) =>
    request(NetHttpApi.SIGN, { id, rewardType, isCompSign, costType }),
  reqGetMailList: (language: string) => request(NetHttpApi.MAIL, { language }),
  // Wraps the single id in a list, since the body takes several, and fills the required
  // `expire_time` with -1 instead of the mail's own time. `reqRewardMail` does the same.
  reqReadMail: (mailId: number) => request(NetHttpApi.READ_MAIL, { mails: [mailId], expire_time: -1 }),
  reqRewardMail: (mailId: number) => request(NetHttpApi.READ_REWARD_MAIL, { mails: [mailId], expire_time: -1 }),
  reqNoticeList: (language: string) => request(NetHttpApi.GET_NOTICE, { language }),
  lookAtNotice: (type: number) => request(NetHttpApi.LOOK_AT_NOTICE, { type }),
  reqGetTravelInfo: () => request(NetHttpApi.TRAVEL_GET_INFO),
  // An empty list becomes `undefined`, which the optional field allows: `[]` gives no list, `[5,
  // 7]` goes out as it is. The test on `length` is needed because an empty array is truthy.
  reqStartTravel: (itemList: number[]) =>
    request(NetHttpApi.TRAVEL_START, { itemList: itemList.length ? itemList : undefined }),
  reqTravelReward: () => request(NetHttpApi.TRAVEL_REWARD),
  reqTravelSpeed: (itemId: number) => request(NetHttpApi.TRAVEL_SPEED_UP, { itemId }),
  reqIllustrationGetInfo: () => request(NetHttpApi.GET_ILLUSTRATION_INFO),
  // The index comes before the type here, and the reply gives both back.
  reqIllustrationReward: (idx: number, type: number) => request(NetHttpApi.ILLUSTRATION_REWARD, { idx, type }),
  reqIllustrationOpenReq: (id: number) => request(NetHttpApi.OPEN_ILLUSTRATION, { id }),
  getCollectionInfos: () => request(NetHttpApi.GET_COLLECTION_INFOS),
  collectionActivate: (collectionId: number) => request(NetHttpApi.COLLECTION_ACTIVATE, { collectionId }),
  collectionUpgrade: (collectionId: number) => request(NetHttpApi.COLLECTION_UPGRADE, { collectionId }),
  reqGetPlotInfo: (id: number, type: number) => request(NetHttpApi.PLOT_GET_INFO, { id, type }),
  /** `costType`: of the video that has opened the box early. */
  reqGetPlotReward: (id: number, type: number, storyId: number, boxReward = false, costType?: number) =>
    request(NetHttpApi.PLOT_GET_REWARD, { id, type, storyId, boxReward, costType }),
  reqGetShareInfo: (type: number) => request(NetHttpApi.SHARE_GET_INFO, { type }),
  reqGetShareReward: (id: number) => request(NetHttpApi.SHARE_GET_REWARD, { id }),
  reqShareFinished: (tag: string) => request(NetHttpApi.SHARE_FINISHED, { tag }),
  reqGetLetterInfo: () => request(NetHttpApi.LETTER_GET_INFO),
  // Marks several letters in one call, whereas `reqGetLetterReward` takes one letter at a time.
  reqLetterRead: (ids: number[]) => request(NetHttpApi.LETTER_READ, { ids }),
  reqGetLetterReward: (id: number, costType: number) => request(NetHttpApi.LETTER_GET_REWARD, { id, costType }),
  reqGetWechatGameClubPageData: (tag = 0) => request(NetHttpApi.WECHAT_GAME_CLUB_GET_PAGE_DATA, { tag }),
  reqWechatGameClubDrawRookieReward: () => request(NetHttpApi.WECHAT_GAME_CLUB_DRAW_ROOKIE_REWARD),
  reqWechatGameClubDrawSignReward: () => request(NetHttpApi.WECHAT_GAME_CLUB_DRAW_SIGN_REWARD),
  reqWechatGameClubDrawTaskReward: () => request(NetHttpApi.WECHAT_GAME_CLUB_DRAW_TASK_REWARD),
  // Picks the three fields by name, so anything else the object may carry stays out of the body.
  reqWechatGameClubCommitUpdateGameClubData: ({ signature, encryptedData, iv }: GameClubData) =>
    request(NetHttpApi.WECHAT_GAME_CLUB_COMMIT_UPDATE_GAME_CLUB_DATA, { signature, encryptedData, iv }),
};

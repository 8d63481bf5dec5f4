/*
 * Builds path and body pairs for seasonal activities, the stage show, the chessboard, the mixing
 * game and the lotteries. A member puts its arguments under the body's field names and passes them
 * with a path to request, which drops undefined fields and returns the pair; nothing is sent from
 * here and no state is kept between calls. Where a field is written in shorthand, the parameter's
 * name is also the key in the body, so renaming one renames the other.
 */
import type { BoardCell, Func, MixProp, StageSlotOrder } from '@/game/common/records';
import { NetHttpApi } from '@/game/common/vocabulary';
import { request } from './request';

/** Seasonal events, stage and mini-games. */
export const eventRequests = {
  // Takes no Func, unlike the other NEW_ACTIVITY calls, so the body is empty and the request is
  // not tied to one activity.
  reqGetActivityBaseInfo: () => request(NetHttpApi.NEW_ACTIVITY_GET_BASE_INFO),
  // The Func goes in whole under funcIdInfo and is not spread. request filters the top level of
  // the body only, so an undefined member inside funcIdInfo would stay.
  reqGetActivityMingame: (funcIdInfo: Func) => request(NetHttpApi.NEW_ACTIVITY_GET_MINI_GAME_INFO, { funcIdInfo }),
  reqActivityStartGame: (funcIdInfo: Func, costType: number) =>
    request(NetHttpApi.NEW_ACTIVITY_MINI_GAME_START, { funcIdInfo, costType }),
  // Zeros are kept, because request drops undefined and nothing else: a game that ends with wave 0
  // and shell 0 still has both fields in its body.
  reqActivityEndGame: (funcIdInfo: Func, wave: number, shell: number) =>
    request(NetHttpApi.NEW_ACTIVITY_MINI_GAME_END, { funcIdInfo, wave, shell }),
  reqActivityExtraRewards: (funcIdInfo: Func, costType: number) =>
    request(NetHttpApi.NEW_ACTIVITY_MINI_EXTRA_REWARD, { funcIdInfo, costType }),
  // Only an omitted or undefined listLen becomes 50. With rankId 3 and rankInstanceId 7 the body
  // holds 3, 7 and listLen 50, while an explicit 0 stays 0.
  reqGetActivityMingameRankList: (funcIdInfo: Func, rankId: number, rankInstanceId: number, listLen = 50) =>
    request(NetHttpApi.NEW_ACTIVITY_GET_RANK_INFO, { funcIdInfo, rankId, rankInstanceId, listLen }),
  reqGetActivityPassInfo: (funcIdInfo: Func) => request(NetHttpApi.NEW_ACTIVITY_GET_PASS_INFO, { funcIdInfo }),
  reqGetActivityPassRewards: (funcIdInfo: Func) => request(NetHttpApi.NEW_ACTIVITY_PASS_REWARDS, { funcIdInfo }),
  reqBuyActivityPassExp: (funcIdInfo: Func, buyNum: number) =>
    request(NetHttpApi.NEW_ACTIVITY_BUY_PASS_EXP, { funcIdInfo, buyNum }),
  reqGetActivityTaskInfo: (funcIdInfo: Func) => request(NetHttpApi.NEW_ACTIVITY_GET_TASK_INFO, { funcIdInfo }),
  // The task id comes first here, whereas the other activity calls start with funcIdInfo. The
  // order matters to callers only, since the body goes by field names.
  reqGetActivityTaskRewards: (taskId: number, funcIdInfo: Func) =>
    request(NetHttpApi.NEW_ACTIVITY_TASK_REWARDS, { taskId, funcIdInfo }),
  reqGetActivityShopInfo: (funcIdInfo: Func) => request(NetHttpApi.NEW_ACTIVITY_GET_SHOP_INFO, { funcIdInfo }),
  // commodityId and costType are both plain numbers, so the compiler does not notice if a caller
  // swaps them. The same goes for day and costType in the sign rewards.
  reqGetActivityShopRewards: (funcIdInfo: Func, commodityId: number, costType: number) =>
    request(NetHttpApi.NEW_ACTIVITY_SHOP_REWARDS, { funcIdInfo, commodityId, costType }),
  reqGetActivitySignInfo: (funcIdInfo: Func) => request(NetHttpApi.NEW_ACTIVITY_GET_SIGN_INFO, { funcIdInfo }),
  reqGetActivitySignRewards: (funcIdInfo: Func, day: number, costType: number) =>
    request(NetHttpApi.NEW_ACTIVITY_SIGN_REWARDS, { funcIdInfo, day, costType }),
  reqGetActivityGachaInfo: (funcIdInfo: Func) => request(NetHttpApi.NEW_ACTIVITY_GET_GACHA_INFO, { funcIdInfo }),
  reqGetActivityGachaRewards: (funcIdInfo: Func, costType: number) =>
    request(NetHttpApi.NEW_ACTIVITY_GACHA_REWARDS, { funcIdInfo, costType }),
  reqGetActivityPicInfo: (funcIdInfo: Func) => request(NetHttpApi.NEW_ACTIVITY_GET_PIC_INFO, { funcIdInfo }),
  reqGetActivityPicRewards: (funcIdInfo: Func, picId: number) =>
    request(NetHttpApi.NEW_ACTIVITY_PIC_REWARDS, { funcIdInfo, picId }),
  reqEnterBBQV3: () => request(NetHttpApi.ENTER_BBQ_V3),
  // Without an argument the body is { tag: 0 }, not an empty one. The default differs from
  // reqGetGardenInfo, which uses 1.
  reqPerformListV3: (tag = 0) => request(NetHttpApi.PERFORM_V3_PLAY_BASE_INFO, { tag }),
  reqPerformShowTimeV3: (slotList: StageSlotOrder[]) => request(NetHttpApi.PERFORM_V3_START_PERFORMANCE, { slotList }),
  // Has the same body as reqPerformShowTimeV3, so the path alone tells the two apart. The slot
  // list is not copied: the body holds the caller's own array, and later changes to that array
  // show in it.
  reqPerformAddWaitingActorsMidwayV3: (slotList: StageSlotOrder[]) =>
    request(NetHttpApi.PERFORM_V3_ADD_WAITING_ACTORS_MIDWAY, { slotList }),
  reqPerformCollectV3: (costType: number) => request(NetHttpApi.PERFORM_V3_COLLECT, { costType }),
  reqPerformProgramUpgradeV3: (programId: number) => request(NetHttpApi.PERFORM_V3_PROGRAM_UPGRADE, { programId }),
  reqGachaDraw: (id: number, drawCount: number) => request(NetHttpApi.GACHA_DRAW, { id, drawCount }),
  // The stamina stays in the body even when isUseClientStamina is false, as neither false nor a
  // number is filtered out.
  reqGetChessboard: (refresh: boolean, isUseClientStamina: boolean, stamina: number) =>
    request(NetHttpApi.CHESSBOARD, { refresh, isUseClientStamina, stamina }),
  reqChessboardSubmitChess: (chessboard: BoardCell[], stamina: number, openCnt: number) =>
    request(NetHttpApi.CHESSBOARD_SUBMIT_CHESS, { chessboard, stamina, openCnt }),
  // The board is the last argument here but the first in reqChessboardSubmitChess.
  reqChessboardUseChessPiece: (useChessPieceIdList: number[], stamina: number, chessboard: BoardCell[]) =>
    request(NetHttpApi.CHESSBOARD_USE_CHESSPIECE, { chessboard, useChessPieceIdList, stamina }),
  // Accepts one id or a list and always puts a flat list in the body: 5 becomes [5], [5, 6] stays
  // [5, 6], and an empty list stays empty. Wrapping first and then flattening one level handles
  // both cases without a type test. An omitted isOpen is written as false, not left out.
  reqChessboardUpgrade: (useChessPieceIdList: number | number[], chessboard: BoardCell[], isOpen = false) =>
    request(NetHttpApi.CHESSBOARD_UPGRADE, { useChessPieceIdList: [useChessPieceIdList].flat(), chessboard, isOpen }),
  // Goes with the chessboard calls in spite of its name, as the path shows.
  reqCookbookAdRecoverStamina: () => request(NetHttpApi.CHESSBOARD_AD_RECOVER_STAMINA),
  reqMixGameGetProps: () => request(NetHttpApi.MIX_GAME_GET_PROPS),
  // The four mix game calls that change something or claim a reward carry the caller's props and
  // stamina along; only reqMixGameGetProps has an empty body.
  reqMixGameGenProp: (propType: number, submitProps: MixProp[], stamina: number) =>
    request(NetHttpApi.MIX_GAME_GEN_PROP, { propType, submitProps, stamina }),
  // Leaving out costType makes it undefined, and request then removes the key, so an ordinary
  // operation has five fields in its body and one with a video has six. A costType of 0 would be
  // kept, so pass nothing when there was no video.
  reqMixGameOperate: (
    operateType: number,
    oldIndex: number,
    newIndex: number,
    submitProps: MixProp[],
    stamina: number,
    /** Of the video that has opened a chest early. */
    costType?: number,
  ) => request(NetHttpApi.MIX_GAME_OPERATE, { operateType, oldIndex, newIndex, submitProps, stamina, costType }),
  reqMixGameGetTaskRewards: (taskId: number, submitProps: MixProp[], stamina: number) =>
    request(NetHttpApi.MIX_GAME_GET_TASK_REWARDS, { taskId, submitProps, stamina }),
  reqMixGameSubmitProps: (submitProps: MixProp[], stamina: number, clickCnt: number) =>
    request(NetHttpApi.MIX_GAME_SUBMIT_PROPS, { submitProps, stamina, clickCnt }),
  reqGameConsoleLotteryPools: (refresh: boolean, costType: number) =>
    request(NetHttpApi.LUCKY_GAME_LOTTERY_POOLS, { refresh, costType }),
  reqGameConsoleLottery: (lotteryCount: number) => request(NetHttpApi.LUCKY_GAME_LOTTERY, { lotteryCount }),
  reqGetDouyinMiniGameData: () => request(NetHttpApi.DOUYIN_GET_MINI_GAME_DATA),
  reqDouyinMiniGameStart: () => request(NetHttpApi.DOUYIN_MINI_GAME_START),
  reqDouyinMiniGameDrawReward: () => request(NetHttpApi.DOUYIN_MINI_GAME_DRAW_REWARD),
};

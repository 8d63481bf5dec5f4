/*
 * Declares request and reply for the paths of the stage, the mini-games and the seasonal
 * activities, and becomes part of `Api`. In the first two groups the client often sends its own
 * state along, such as board, props or stamina. The NEW_ACTIVITY paths work by reference instead:
 * apart from the one that lists the activities, each is sent a `funcIdInfo` and gets one back. A
 * handler in `ReplyHandlers` receives the answer but not the request, so that returned
 * `funcIdInfo` is how it knows which activity the answer belongs to.
 */
import type {
  BoardCell,
  Count,
  Func,
  MixProp,
  Nothing,
  PassRecord,
  Program,
  Progress,
  RankEntry,
  StagePlan,
  StageSlotOrder,
  Task,
} from '@/game/common/records';
import type { NetHttpApi } from '@/game/common/vocabulary';

/** What a surf run brings: for its shells, and for the seconds that it lasted. */
export interface SurfResult {
  /**
   * Used in two places: lying flat in the reply that ends a run, and nested under `unclaimed` in
   * the reply that describes the game.
   */
  itemsOfBase: Count[];
  itemsOfExtra: Count[];
  wave: number;
}

/** Seasonal events, stage and mini-games. */
export interface EventApi {
  [NetHttpApi.CHESSBOARD]: {
    request: { refresh: boolean; isUseClientStamina: boolean; stamina: number };
    reply: { chessboard: BoardCell[]; elemMineList: Progress[]; stamina: number; staminaRecoverTimer: number };
  };
  /**
   * Takes a list even for a single piece: `reqChessboardUpgrade(1, [])` sends `[1]`, with `isOpen`
   * false unless told otherwise.
   */
  [NetHttpApi.CHESSBOARD_UPGRADE]: {
    request: { useChessPieceIdList: number[]; chessboard: BoardCell[]; isOpen: boolean };
    reply: object;
  };
  [NetHttpApi.CHESSBOARD_AD_RECOVER_STAMINA]: { request: Nothing; reply: object };
  [NetHttpApi.CHESSBOARD_SUBMIT_CHESS]: {
    request: { chessboard: BoardCell[]; stamina: number; openCnt: number };
    reply: object;
  };
  /**
   * Renews mines and stamina as `CHESSBOARD` does, but returns no board. The board is the one that
   * the client has sent.
   */
  [NetHttpApi.CHESSBOARD_USE_CHESSPIECE]: {
    request: { useChessPieceIdList: number[]; stamina: number; chessboard: BoardCell[] };
    reply: { elemMineList: Progress[]; stamina: number; staminaRecoverTimer: number };
  };
  /**
   * Answers with a whole `StagePlan`, as do entering, asking for the plan, starting and
   * collecting, so one handler can serve these five. Upgrading a program is different and returns
   * just that program.
   */
  [NetHttpApi.PERFORM_V3_ADD_WAITING_ACTORS_MIDWAY]: {
    request: { slotList: StageSlotOrder[] };
    reply: { performPlayBaseInfo: StagePlan };
  };
  [NetHttpApi.ENTER_BBQ_V3]: { request: Nothing; reply: { performPlayBaseInfo: StagePlan } };
  [NetHttpApi.PERFORM_V3_PLAY_BASE_INFO]: { request: { tag: number }; reply: { performPlayBaseInfo: StagePlan } };
  [NetHttpApi.PERFORM_V3_START_PERFORMANCE]: {
    request: { slotList: StageSlotOrder[] };
    reply: { performPlayBaseInfo: StagePlan };
  };
  [NetHttpApi.PERFORM_V3_COLLECT]: { request: { costType: number }; reply: { performPlayBaseInfo: StagePlan } };
  [NetHttpApi.PERFORM_V3_PROGRAM_UPGRADE]: { request: { programId: number }; reply: { programItem: Program } };
  [NetHttpApi.GACHA_DRAW]: { request: { id: number; drawCount: number }; reply: { programId: number } };
  /**
   * `props` may hold null. Such an entry still takes up an index, so filtering the list shifts the
   * props behind it, and the paths below speak of props by index.
   */
  [NetHttpApi.MIX_GAME_GET_PROPS]: {
    request: Nothing;
    reply: {
      stamina: number;
      staminaCap: number;
      staminaRefreshTime: number;
      staminaRecoveryRate: number;
      tasks: { id: number; isGet: boolean }[];
      props: (MixProp | null)[];
      elemList: Progress[];
      treasureChestProgress: number;
    };
  };
  /**
   * `submitProps` goes along with each change to the mix game, and unlike `props` above its type
   * allows no null. Empty entries have to be left out before sending.
   */
  [NetHttpApi.MIX_GAME_GEN_PROP]: {
    request: { propType: number; submitProps: MixProp[]; stamina: number };
    reply: { treasureChestProgress: number; propInfo: MixProp };
  };
  /**
   * `propInfo` may be missing from the reply, so its absence has to be handled apart from the new
   * stamina, which is always declared.
   */
  [NetHttpApi.MIX_GAME_OPERATE]: {
    request: {
      operateType: number;
      oldIndex: number;
      newIndex: number;
      submitProps: MixProp[];
      stamina: number;
      costType?: number;
    };
    reply: { stamina: number; propInfo?: MixProp };
  };
  /**
   * Names each prop to delete by both index and id. Removing them from an array one at a time
   * moves the later indexes, so clear the places first or go from the back.
   */
  [NetHttpApi.MIX_GAME_GET_TASK_REWARDS]: {
    request: { taskId: number; submitProps: MixProp[]; stamina: number };
    reply: {
      newTaskId: number;
      deleteProps: { index: number; id: number }[];
      elemList: Progress[];
      treasureChestProgress: number;
    };
  };
  [NetHttpApi.MIX_GAME_SUBMIT_PROPS]: {
    request: { submitProps: MixProp[]; stamina: number; clickCnt: number };
    reply: object;
  };
  [NetHttpApi.LUCKY_GAME_LOTTERY_POOLS]: {
    request: { refresh: boolean; costType: number };
    reply: {
      lotteryPools: { id: number; status: number }[];
      freeLotteryTimers: number;
      totalTimesForGetNextLuckyCoin: number;
      timesForGetNextLuckyCoin: number;
      luckyCoin: number;
    };
  };
  /**
   * Repeats the four counters of `LUCKY_GAME_LOTTERY_POOLS` but not the pools. What was drawn
   * comes as `rewards` with index and status.
   */
  [NetHttpApi.LUCKY_GAME_LOTTERY]: {
    request: { lotteryCount: number };
    reply: {
      freeLotteryTimers: number;
      totalTimesForGetNextLuckyCoin: number;
      timesForGetNextLuckyCoin: number;
      luckyCoin: number;
      rewards: { index: number; status: number; id: number }[];
      incLuckyCoin: number;
    };
  };
  /**
   * Lists only the inner `funcIdPureInfo` of each function. The `Func` that the other paths ask
   * for also needs the `activityId` from the level above, as in `{ activityId: 1, funcIdPureInfo:
   * { activityFuncId: 1, activityInstanceId: 2 } }`. Functions have a start and an end of their
   * own beside those of the activity.
   */
  [NetHttpApi.NEW_ACTIVITY_GET_BASE_INFO]: {
    request: Nothing;
    reply: {
      activityBaseInfoList: {
        activityId: number;
        startTime: number;
        endTime: number;
        funcBaseInfoList: { funcIdPureInfo: Func['funcIdPureInfo']; startTime: number; endTime: number }[];
      }[];
    };
  };
  /**
   * `rankOfSelf` stands apart from the list, so the player's own entry is there whatever `listLen`
   * cuts off. `reqGetActivityMingameRankList` asks for 50 when given no length.
   */
  [NetHttpApi.NEW_ACTIVITY_GET_RANK_INFO]: {
    request: { funcIdInfo: Func; rankId: number; rankInstanceId: number; listLen: number };
    reply: { funcIdInfo: Func; rankList: RankEntry[]; rankOfSelf: RankEntry };
  };
  [NetHttpApi.NEW_ACTIVITY_GET_MINI_GAME_INFO]: {
    request: { funcIdInfo: Func };
    reply: {
      funcIdInfo: Func;
      isUnderWay: boolean;
      freeCount: number;
      adCount: number;
      maxShell: number;
      maxWave: number;
      /** What the last run brought, until it is taken. */
      unclaimed?: SurfResult;
      commodityIdAndBoughtNumMap: Record<string, number>;
    };
  };
  /**
   * Renews only the state of the run and the two counts. `maxShell`, `maxWave` and the rest stay
   * as `NEW_ACTIVITY_GET_MINI_GAME_INFO` gave them.
   */
  [NetHttpApi.NEW_ACTIVITY_MINI_GAME_START]: {
    request: { funcIdInfo: Func; costType: number };
    reply: { funcIdInfo: Func; isUnderWay: boolean; freeCount: number; adCount: number };
  };
  [NetHttpApi.NEW_ACTIVITY_MINI_GAME_END]: {
    request: { funcIdInfo: Func; wave: number; shell: number };
    reply: { funcIdInfo: Func } & SurfResult;
  };
  [NetHttpApi.NEW_ACTIVITY_MINI_EXTRA_REWARD]: {
    request: { funcIdInfo: Func; costType: number };
    reply: { funcIdInfo: Func };
  };
  [NetHttpApi.NEW_ACTIVITY_GET_TASK_INFO]: {
    request: { funcIdInfo: Func };
    reply: { funcIdInfo: Func; taskList: Task[] };
  };
  /**
   * `replacedTaskId` is there only in some replies; compare it with undefined before looking for a
   * task to replace.
   */
  [NetHttpApi.NEW_ACTIVITY_TASK_REWARDS]: {
    request: { taskId: number; funcIdInfo: Func };
    reply: { funcIdInfo: Func; newActivityTaskInfo: Task; replacedTaskId?: number };
  };
  [NetHttpApi.NEW_ACTIVITY_GET_PASS_INFO]: {
    request: { funcIdInfo: Func };
    reply: {
      funcIdInfo: Func;
      level: number;
      exp: number;
      isBoughtSetOfPassportItem: boolean;
      passportIdList: number[];
      passportRewardRecordList: PassRecord[];
    };
  };
  /**
   * The request names no level or reward, only the pass. What has been taken is to be read from
   * the records in the reply.
   */
  [NetHttpApi.NEW_ACTIVITY_PASS_REWARDS]: {
    request: { funcIdInfo: Func };
    reply: { funcIdInfo: Func; passportRewardRecordList: PassRecord[] };
  };
  [NetHttpApi.NEW_ACTIVITY_BUY_PASS_EXP]: {
    request: { funcIdInfo: Func; buyNum: number };
    reply: { funcIdInfo: Func; level: number; exp: number };
  };
  [NetHttpApi.NEW_ACTIVITY_GET_SHOP_INFO]: {
    request: { funcIdInfo: Func };
    reply: { funcIdInfo: Func; commodityList: { commodityId: number; boughtCount: number }[] };
  };
  /**
   * Answers with one commodity where the path above gives the list, so the entry with the same
   * `commodityId` is replaced and the others are kept. Signing in and pictures follow the same
   * pattern: first everything, then the one day or picture that changed.
   */
  [NetHttpApi.NEW_ACTIVITY_SHOP_REWARDS]: {
    request: { funcIdInfo: Func; commodityId: number; costType: number };
    reply: { funcIdInfo: Func; commodityInfo: { commodityId: number; boughtCount: number } };
  };
  [NetHttpApi.NEW_ACTIVITY_GET_SIGN_INFO]: {
    request: { funcIdInfo: Func };
    reply: { funcIdInfo: Func; signDataMap: Record<string, number>; whichDay: number };
  };
  [NetHttpApi.NEW_ACTIVITY_SIGN_REWARDS]: {
    request: { funcIdInfo: Func; day: number; costType: number };
    reply: { funcIdInfo: Func; day: number; signStatus: number };
  };
  [NetHttpApi.NEW_ACTIVITY_GET_PIC_INFO]: {
    request: { funcIdInfo: Func };
    reply: { funcIdInfo: Func; picIdsOfDrawn: number[] };
  };
  [NetHttpApi.NEW_ACTIVITY_PIC_REWARDS]: {
    request: { funcIdInfo: Func; picId: number };
    reply: { funcIdInfo: Func; picId: number };
  };
  [NetHttpApi.NEW_ACTIVITY_GET_GACHA_INFO]: {
    request: { funcIdInfo: Func };
    reply: { funcIdInfo: Func; lotteryRecordMap: Record<string, number>; luckyWheel: number };
  };
  /**
   * Returns the new `luckyWheel` but no `lotteryRecordMap`, so that map remains as last fetched.
   */
  [NetHttpApi.NEW_ACTIVITY_GACHA_REWARDS]: {
    request: { funcIdInfo: Func; costType: number };
    reply: { funcIdInfo: Func; luckyWheel: number; index: number; hitedCount: number };
  };
  [NetHttpApi.DOUYIN_GET_MINI_GAME_DATA]: { request: Nothing; reply: object };
  [NetHttpApi.DOUYIN_MINI_GAME_START]: { request: Nothing; reply: object };
  [NetHttpApi.DOUYIN_MINI_GAME_DRAW_REWARD]: { request: Nothing; reply: object };
}

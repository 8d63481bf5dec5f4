import type {
  BoardCell,
  BuffState,
  Collectible,
  Count,
  Court,
  CourtOrder,
  Employee,
  EnterReply,
  Func,
  Garden,
  GemPass,
  Goods,
  GrowingRoom,
  Inspiration,
  Land,
  MixProp,
  MultiRewardSequence,
  Nothing,
  PassRecord,
  Pet,
  PhoneOrders,
  Piece,
  PlotAddress,
  Program,
  Progress,
  RankEntry,
  Reward,
  Shop,
  StaffSkillReward,
  StagePlan,
  StageSlotOrder,
  StoryShelf,
  StudyGuarantee,
  Task,
  TravelShop,
  Vase,
  Vip,
} from '@/game/common/records';
import type { NetHttpApi } from '@/game/common/vocabulary';

/** Every path of the game server: what it is sent, and the members of its reply beside those of `Envelope`. */
export interface Api {
  [NetHttpApi.LOGIN]: {
    request: {
      third_plat: 'visitor';
      third_token: string;
      sub_plat: string;
      client: Nothing;
      game: { channel: string };
      logicServerGroupId: number;
    };
    reply: { token: string };
  };
  [NetHttpApi.LOGIN2]: {
    request: {
      third_plat: 'douyin' | 'wechat' | 'taptap' | 'ios' | 'wxandroid';
      third_uid?: string | null;
      third_code?: string | null;
      extend?: string;
      app_version: string;
      logicServerGroupId: number;
      third_plat_checkHotUpdate?: string;
    };
    reply: { token: string; verify_mark: number; openId: string; client_version: string };
  };
  [NetHttpApi.ENTER_GAME]: {
    request: {
      token: string;
      client: { session_id: string };
      game: {
        bundle_id: string;
        platform: string;
        channel: string;
        language: string;
        avatarUrl3rd: string;
        nick3rd: string;
      };
    };
    reply: EnterReply;
  };
  [NetHttpApi.HEARTBEAT]: { request: Nothing; reply: { serverTime: number } };
  [NetHttpApi.CANCEL_ACCOUNT]: { request: Nothing; reply: object };
  [NetHttpApi.GUIDE]: { request: { step: number }; reply: { step: number } };
  [NetHttpApi.GET_GUIDE_RECORD]: { request: Nothing; reply: { records: { key: string; value: number }[] } };
  [NetHttpApi.SET_GUIDE_RECORD]: { request: { record: { key: string; value: number } }; reply: object };
  [NetHttpApi.GET_OFFLINE_REVENUE_DATA]: { request: Nothing; reply: { offlineRevenue: number; offlineTime: number } };
  [NetHttpApi.OFFLINE_REVENUE_COLLECT]: { request: { costType: number }; reply: object };
  [NetHttpApi.GET_NOTICE]: {
    request: { language: string };
    reply: { notices: { id: number; type: number; send_time: number; content: { title: string; text: string } }[] };
  };
  [NetHttpApi.LOOK_AT_NOTICE]: { request: { type: number }; reply: object };
  [NetHttpApi.USE_REDEEM_CODE]: { request: { code?: string }; reply: object };
  [NetHttpApi.GET_RED_POINT]: { request: Nothing; reply: { redPoints: { key: number; value: number }[] } };
  [NetHttpApi.UPGRADE_RESTAURANT]: { request: Nothing; reply: { buyLandIndex?: number } };
  [NetHttpApi.GET_BAG]: { request: Nothing; reply: { bagList: Count[] } };
  [NetHttpApi.GEM_EXCHANGE_RES]: { request: { exchangeItemId: number; exchangeNums: number }; reply: object };
  [NetHttpApi.BAG_EXCHANGE_MATERIAL]: { request: { itemId: number; itemNum: number; usage: number }; reply: object };
  [NetHttpApi.AD_REWARDS]: { request: { adId: number; costType: number }; reply: object };
  [NetHttpApi.GET_TODAY_OF_ADS]: {
    request: Nothing;
    reply: {
      todayQuickShopCoinOfAds: number;
      todayQuickShopGemOfAds: number;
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
  [NetHttpApi.AD_TASK_REWARDS]: {
    request: { adTaskId: number };
    reply: { adTaskInfo: { id: number; isGet: boolean; extraRewardList: Count[] } };
  };
  [NetHttpApi.FURNITURE_OF_PURCHASE]: { request: { furnitureList: Piece[] }; reply: object };
  [NetHttpApi.FURNITURE_USE]: { request: { furnitureList: Piece[] }; reply: object };
  [NetHttpApi.FURNITURE_UNLOCK]: { request: { furnitureId: number }; reply: object };
  [NetHttpApi.COOKBOOK_STUDY]: { request: { roomType: number }; reply: { cookbookStudyGuaranteeInfo: StudyGuarantee } };
  [NetHttpApi.COOKBOOK_STUDY_TEN]: {
    request: { roomType: number };
    reply: { cookbookStudyGuaranteeInfo: StudyGuarantee };
  };
  [NetHttpApi.COOKBOOK_UPGRADE]: { request: { cookbookId: number }; reply: object };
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
  [NetHttpApi.COOKBOOK_STUDY_INFO]: { request: Nothing; reply: object };
  [NetHttpApi.COOKBOOK_LUCKY_STUDY]: { request: Nothing; reply: object };
  [NetHttpApi.COOKBOOK_UNLOCK_REWARD]: { request: { cookbookId: number }; reply: object };
  [NetHttpApi.COOKBOOK_UNLOCK_GUARANTEE_REWARD]: {
    request: Nothing;
    reply: { cookbookStudyGuaranteeInfo: StudyGuarantee };
  };
  [NetHttpApi.CHESSBOARD]: {
    request: { refresh: boolean; isUseClientStamina: boolean; stamina: number };
    reply: { chessboard: BoardCell[]; elemMineList: Progress[]; stamina: number; staminaRecoverTimer: number };
  };
  [NetHttpApi.CHESSBOARD_UPGRADE]: {
    request: { useChessPieceIdList: number[]; chessboard: BoardCell[]; isOpen: boolean };
    reply: object;
  };
  [NetHttpApi.CHESSBOARD_AD_RECOVER_STAMINA]: { request: Nothing; reply: object };
  [NetHttpApi.CHESSBOARD_SUBMIT_CHESS]: {
    request: { chessboard: BoardCell[]; stamina: number; openCnt: number };
    reply: object;
  };
  [NetHttpApi.CHESSBOARD_USE_CHESSPIECE]: {
    request: { useChessPieceIdList: number[]; stamina: number; chessboard: BoardCell[] };
    reply: { elemMineList: Progress[]; stamina: number; staminaRecoverTimer: number };
  };
  [NetHttpApi.ENTER_BBQ]: { request: Nothing; reply: object };
  [NetHttpApi.PERFORM_LIST]: { request: Nothing; reply: object };
  [NetHttpApi.PERFORM_SHOW_TIME]: { request: Nothing; reply: object };
  [NetHttpApi.PERFORM_GET_REWARDS]: { request: Nothing; reply: object };
  [NetHttpApi.PERFORM_COLLECT]: { request: Nothing; reply: object };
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
  [NetHttpApi.EMPLOYEE_LIST]: { request: Nothing; reply: object };
  [NetHttpApi.EMPLOYEE_UPGRADE]: { request: { employeeId: number }; reply: object };
  [NetHttpApi.EMPLOYEE_BUY_SKIN]: { request: { employeeSkinId: number }; reply: object };
  [NetHttpApi.EMPLOYEE_USE_SKIN]: { request: { employeeSkinId: number }; reply: object };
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
  [NetHttpApi.MIX_GAME_GEN_PROP]: {
    request: { propType: number; submitProps: MixProp[]; stamina: number };
    reply: { treasureChestProgress: number; propInfo: MixProp };
  };
  [NetHttpApi.MIX_GAME_OPERATE]: {
    request: { operateType: number; oldIndex: number; newIndex: number; submitProps: MixProp[]; stamina: number };
    reply: { stamina: number; propInfo?: MixProp };
  };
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
  [NetHttpApi.SIGN_INFO]: { request: Nothing; reply: { day: number; signList: { id: number; reward: number }[] } };
  [NetHttpApi.SIGN]: {
    request: { id: number; rewardType: number; isCompSign: boolean; costType: number };
    reply: { signInfo: { id: number; reward: number }; isClosedFunc: boolean };
  };
  [NetHttpApi.TASK_REWARD]: { request: { taskId: number }; reply: object };
  [NetHttpApi.CUSTOMER_LIKE_UPGRADE]: { request: Nothing; reply: object };
  [NetHttpApi.CUSTOMER_SPECIAL_AWARD]: {
    request: { customerId: number; clickNum: number; costType: number; staffUniqueIdOfOperation: number };
    reply: object;
  };
  [NetHttpApi.MAIL]: {
    request: { language: string };
    reply: {
      mails: {
        id: number;
        read_flag: number;
        reward_flag: number;
        affix?: Reward[];
        content: { title: string; text: string };
        send_time: number;
        expire_time: number;
      }[];
    };
  };
  [NetHttpApi.READ_MAIL]: { request: { mails: number[]; expire_time: number }; reply: object };
  [NetHttpApi.READ_REWARD_MAIL]: { request: { mails: number[]; expire_time: number }; reply: object };
  [NetHttpApi.GET_BUFF_LIST]: {
    request: Nothing;
    reply: {
      buffs: BuffState[];
      buffIdListOfFreeToday: number[];
      buffIdAndDiamondBoughtCountMap: Record<string, number>;
      buffIdAndIncDiamondBuyCountMap: Record<string, number>;
    };
  };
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
  [NetHttpApi.RICH_REJECT]: { request: Nothing; reply: { index: number; leftTime: number; dayRejectCnt: number } };
  [NetHttpApi.TRAVEL_GET_INFO]: {
    request: Nothing;
    reply: {
      status: number;
      leftTime: number;
      destination: number;
      rewardItems: Count[];
      rewardItemsWithType: Reward[];
    };
  };
  [NetHttpApi.TRAVEL_START]: { request: { itemList?: number[] }; reply: { leftTime: number; destination: number } };
  [NetHttpApi.TRAVEL_REWARD]: { request: Nothing; reply: { status: number } };
  [NetHttpApi.TRAVEL_SPEED_UP]: {
    request: { itemId: number };
    reply: { status: number; leftTime: number; rewardItems: Count[]; rewardItemsWithType: Reward[] };
  };
  [NetHttpApi.GET_ILLUSTRATION_INFO]: {
    request: Nothing;
    reply: {
      souvenirRewardIdx: number;
      cardRewardIdx: number;
      cookRewardIdx: number;
      treasureRewardIdx: number;
      flowerRewardIdx: number;
      programRewardIdx: number;
      souvenirList: { id: number; status: number; getTime: number }[];
      cardList: { id: number; status: number; getTime: number }[];
    };
  };
  [NetHttpApi.OPEN_ILLUSTRATION]: { request: { id: number }; reply: { info: { id: number; status: number } } };
  [NetHttpApi.ILLUSTRATION_REWARD]: {
    request: { idx: number; type: number };
    reply: { type: number; idx: number; rewardItems: Count[] };
  };
  [NetHttpApi.SHOP_SYNC]: { request: { shopType: number; isOpenPage: boolean }; reply: { shop: Shop } };
  [NetHttpApi.SHOP_REFRESH_ITEM]: { request: { costType: number }; reply: { shopItem: Goods } };
  [NetHttpApi.SHOP_GACHA]: {
    request: { costType: number };
    reply: { cfgId: number; shopGacha: { num: number; refreshTime: number } };
  };
  [NetHttpApi.SHOP_BUY]: {
    request: { type: number; id: number; costType: number; rechargeId: number };
    reply: { shop?: Shop; orderId?: string; payBody?: string };
  };
  [NetHttpApi.SHOP_ORDER_REWARD]: { request: { orderId: string }; reply: { shop: Shop } };
  [NetHttpApi.SHOP_QUERY_ORDER_STATUS]: { request: { plat: string; orderId: string }; reply: { status: number } };
  [NetHttpApi.SHOP_VIP_DAY_REWARD]: { request: { id: number }; reply: { rewards: Count[]; shopVip: Vip } };
  [NetHttpApi.SHOP_VIP_DAY_FREE_DIALOND_REWARD]: { request: Nothing; reply: object };
  [NetHttpApi.SHOP_VIP_DAY_COMBINATIO9N_DIALOND_REWARD]: { request: Nothing; reply: object };
  [NetHttpApi.LOGIN_3DAY_GIFT]: {
    request: { id: number };
    reply: { id: number; shopLogin3: { days: Record<string, number>; FirstBuyTime: number } };
  };
  [NetHttpApi.SHOP_REFRESH_TRAVEL]: { request: { costType: number }; reply: { shopItem: TravelShop } };
  [NetHttpApi.OPEN_LIMIT_TIME_GIFT]: { request: { giftId: number }; reply: { lastOpenGiftTime: number } };
  [NetHttpApi.LUCKY_CAT_GET_INFO]: { request: Nothing; reply: object };
  [NetHttpApi.LUCKY_CAT_GET_REWARD]: { request: Nothing; reply: object };
  [NetHttpApi.INSPIRATION_INFO]: { request: Nothing; reply: object };
  [NetHttpApi.INSPIRATION_REWARDS]: { request: { isAds: boolean }; reply: object };
  [NetHttpApi.INSPIRATION_UPGRADE]: { request: Nothing; reply: object };
  [NetHttpApi.INSPIRATION_RETRIEVE]: { request: { adId: number }; reply: object };
  [NetHttpApi.GARDENGET_UNLOCK_INFO]: {
    request: Nothing;
    reply: { status: number; watchAdCnt: number; leftTime: number };
  };
  [NetHttpApi.GARDEN_ENTER]: { request: Nothing; reply: object };
  [NetHttpApi.GARDEN_UNLOCK]: { request: Nothing; reply: { status: number; watchAdCnt: number; leftTime: number } };
  [NetHttpApi.GARDEN_SHOP_INFO]: {
    request: Nothing;
    reply: { dayWatchAdGetCnt: number; shopList: { id: number; DayPayCnt: number }[] };
  };
  [NetHttpApi.GARDEN_SHOP_BUY]: { request: { id: number }; reply: { shopList: { id: number; DayPayCnt: number }[] } };
  [NetHttpApi.GARDEN_SHOP_GET_GIFT]: { request: { costType: number }; reply: { dayWatchAdGetCnt: number } };
  [NetHttpApi.GARDEN_WISH_POOL]: { request: Nothing; reply: object };
  [NetHttpApi.GARDEN_WISH_REWARD]: { request: { cfgId: number }; reply: object };
  [NetHttpApi.PLOT_GET_INFO]: { request: { id: number; type: number }; reply: { storyList: StoryShelf[] } };
  [NetHttpApi.PLOT_GET_REWARD]: {
    request: { id: number; type: number; storyId: number; boxReward: boolean };
    reply: { storyList: StoryShelf[]; rewardList: Count[] };
  };
  [NetHttpApi.PLOT_GET_BOX_REWARD]: { request: Nothing; reply: object };
  [NetHttpApi.SHARE_GET_INFO]: { request: { type: number }; reply: { list: { id: number; status: number }[] } };
  [NetHttpApi.SHARE_GET_REWARD]: {
    request: { id: number };
    reply: { rewardList: Count[]; share: { id: number; status: number } };
  };
  [NetHttpApi.SHARE_FINISHED]: { request: { tag: string }; reply: object };
  [NetHttpApi.LETTER_GET_INFO]: {
    request: Nothing;
    reply: { list: { id: number; readStatus: number; getTime: number }[] };
  };
  [NetHttpApi.LETTER_READ]: { request: { ids: number[] }; reply: object };
  [NetHttpApi.LETTER_GET_REWARD]: { request: { id: number; costType: number }; reply: object };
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
  [NetHttpApi.NEW_ACTIVITY_GET_RANK_INFO]: {
    request: { funcIdInfo: Func; rankId: number; rankInstanceId: number; listLen: number };
    reply: { funcIdInfo: Func; rankList: RankEntry[]; rankOfSelf: RankEntry };
  };
  [NetHttpApi.NEW_ACTIVITY_GET_MINI_GAME_INFO]: {
    request: { funcIdInfo: Func };
    reply: {
      funcIdInfo: Func;
      freeCount: number;
      adCount: number;
      maxShell: number;
      maxWave: number;
      commodityIdAndBoughtNumMap: Record<string, number>;
    };
  };
  [NetHttpApi.NEW_ACTIVITY_MINI_GAME_START]: {
    request: { funcIdInfo: Func; costType: number };
    reply: { funcIdInfo: Func; freeCount: number; adCount: number };
  };
  [NetHttpApi.NEW_ACTIVITY_MINI_GAME_END]: {
    request: { funcIdInfo: Func; wave: number; shell: number };
    reply: { funcIdInfo: Func; itemsOfBase: Count[]; itemsOfExtra: Count[]; wave: number };
  };
  [NetHttpApi.NEW_ACTIVITY_MINI_EXTRA_REWARD]: {
    request: { funcIdInfo: Func; costType: number };
    reply: { funcIdInfo: Func };
  };
  [NetHttpApi.NEW_ACTIVITY_GET_TASK_INFO]: {
    request: { funcIdInfo: Func };
    reply: { funcIdInfo: Func; taskList: Task[] };
  };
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
  [NetHttpApi.NEW_ACTIVITY_GACHA_REWARDS]: {
    request: { funcIdInfo: Func; costType: number };
    reply: { funcIdInfo: Func; luckyWheel: number; index: number; hitedCount: number };
  };
  [NetHttpApi.GET_RECHARGE_REBATE_TASK_PAGE]: {
    request: Nothing;
    reply: {
      taskList: Task[];
      taskIdAndRewardsMap: Record<string, { items: Reward[] }>;
      deadline: number;
      curTime: number;
    };
  };
  [NetHttpApi.DRAW_RECHARGE_REBATE_TASK_REWARD]: { request: { taskId: number }; reply: { rebateTaskInfo: Task } };
  [NetHttpApi.GET_OTHER_TASK_PAGE]: {
    request: { taskType: number };
    reply: {
      taskList: Task[];
      incDiamondRewardForDiamondDailyTask: number;
      incLoveCoinRewardForLoveCoinDailyTask: number;
    };
  };
  [NetHttpApi.GET_OTHER_TASK_REWARDS]: {
    request: { taskId: number };
    reply: { otherTaskInfo: Task; nextOtherTaskInfo?: Task; isFullExpOfDiamondPassport: boolean };
  };
  [NetHttpApi.GET_OTHER_ENERGY_REWARDS]: { request: { taskType: number; rewardId: number }; reply: object };
  [NetHttpApi.GET_PETS]: { request: Nothing; reply: object };
  [NetHttpApi.USE_PET_SKIN]: { request: { petId: number; skinId: number }; reply: object };
  [NetHttpApi.ALERT_PET_NAME]: { request: { petId: number; name: string; isFree: boolean }; reply: { petInfo: Pet } };
  [NetHttpApi.FEEDING_PET]: {
    request: { petId: number; food: { id: number; nums: number; type: number } };
    reply: { petInfo: Pet; incExp: number };
  };
  [NetHttpApi.FIND_PET]: { request: { petId: number; costType: number }; reply: { petInfo: Pet; incExp: number } };
  [NetHttpApi.STROKE_PET]: { request: { petId: number; costType: number }; reply: { petInfo: Pet; incExp: number } };
  [NetHttpApi.GET_PET_FURNITURE]: { request: Nothing; reply: object };
  [NetHttpApi.DOUYIN_GET_MINI_GAME_DATA]: { request: Nothing; reply: object };
  [NetHttpApi.DOUYIN_MINI_GAME_START]: { request: Nothing; reply: object };
  [NetHttpApi.DOUYIN_MINI_GAME_DRAW_REWARD]: { request: Nothing; reply: object };
  [NetHttpApi.DIAMOND_PASSPORT_GET_DATA]: { request: Nothing; reply: { groupList: GemPass[] } };
  [NetHttpApi.DIAMOND_PASSPORT_ONE_KEY_DRAW_REWARDS]: {
    request: { groupID: number };
    reply: { groupID: number; passportRewardRecordList: PassRecord[] };
  };
  [NetHttpApi.CHEF_SELECT_GET_DATA]: {
    request: Nothing;
    reply: { illustratedList: { id: number; indexOfDrawnSelectionRewards: number }[] };
  };
  [NetHttpApi.CHEF_SELECT_DRAW_REWARDS]: {
    request: { groupId: number };
    reply: { groupId: number; indexOfDrawnSelectionRewards: number };
  };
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
  [NetHttpApi.NEW_CUSTOMER_SOLICIT_UPGRADE]: {
    request: Nothing;
    reply: { solicitCostomerLevel: number; solicitCostomerExp: number; cd: number };
  };
  [NetHttpApi.NEW_CUSTOMER_SOLICIT]: {
    request: Nothing;
    reply: { solicitCostomerLevel: number; solicitCostomerExp: number; solicitCount: number; cd: number };
  };
  [NetHttpApi.NEW_CUSTOMER_SOLICIT_DRAW_REWARDS]: { request: Nothing; reply: { idsOfDrawnRewards: number[] } };
  [NetHttpApi.GET_RESUME]: {
    request: { isRefresh: boolean; costType: number; costItemId: number };
    reply: {
      goldRefreshCount: number;
      adRefreshCount: number;
      freeRefreshCount: number;
      resumeList: { isHired: boolean; isEverHired: boolean; baseInfo: Employee }[];
      headHunterInfo: { level: number; exp: number };
    };
  };
  [NetHttpApi.HR_UPGRADE]: { request: Nothing; reply: { headHunterInfo: { level: number; exp: number } } };
  [NetHttpApi.HIRE_STAFF]: { request: { uniqueId: number }; reply: { employeeInfo: Employee } };
  [NetHttpApi.STAFF_ON_DUTY]: {
    request: { uniqueId: number; uniqueIdOfReplaced: number; slotId: number };
    reply: { employeeInfoList: Employee[] };
  };
  [NetHttpApi.STAFF_UPGRADE]: { request: { uniqueId: number }; reply: { employeeInfo: Employee } };
  [NetHttpApi.STAFF_DISMISS]: { request: { uniqueId: number }; reply: { uniqueId: number } };
  [NetHttpApi.STAFF_DISMISS_BATCH]: { request: { uniqueIds: number[] }; reply: { uniqueIds: number[] } };
  [NetHttpApi.STAFF_SKIN_ACTIVATE]: { request: { skinId: number }; reply: { employeeInfoList: Employee[] } };
  [NetHttpApi.STAFF_SKIN_EQUIPPED]: {
    request: { uniqueId: number; skinId: number };
    reply: { employeeInfo: Employee };
  };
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
  [NetHttpApi.GET_GARDEN_INFO]: { request: { tag: number }; reply: { baseInfo: Garden } };
  [NetHttpApi.GARDEN_PLANT]: {
    request: { flowerId: number; landPlotIdInfos: PlotAddress[]; operatorUniqueId: number };
    reply: { landInfos: Land[] };
  };
  [NetHttpApi.GARDEN_HARVEST]: {
    request: { landPlotIdInfos: PlotAddress[]; operatorUniqueId: number };
    reply: { landInfos: Land[] };
  };
  [NetHttpApi.GARDEN_WATERING]: {
    request: { itemId: number; accelerateList: { landPlotIdInfo: PlotAddress; costItemNum: number }[] };
    reply: { landInfos: Land[]; staffSkillRewardList?: StaffSkillReward[] };
  };
  [NetHttpApi.GARDEN_GET_LAND]: { request: { landIds: number[] }; reply: { landInfos: Land[] } };
  [NetHttpApi.GARDEN_UNLOCK_LAND]: {
    request: { buyLandIndex: number };
    reply: { buyLandIndex: number; landInfo: Land };
  };
  [NetHttpApi.GARDEN_V2_GET_PHONE_ORDER_LIST]: { request: Nothing; reply: PhoneOrders };
  [NetHttpApi.GARDEN_V2_SUBMIT_PHONE_ORDER]: { request: { orderUniqueId: number }; reply: PhoneOrders };
  [NetHttpApi.GARDEN_V2_REFRESH_PHONE_ORDER]: { request: { costType: number }; reply: PhoneOrders };
  [NetHttpApi.GARDEN_V2_UPGRADE_GARDEN]: { request: Nothing; reply: { horticultureLevel: number } };
  [NetHttpApi.GARDEN_V2_UPGRADE_GARDEN_HOUSE]: { request: Nothing; reply: { gardenHouseLevel: number } };
  [NetHttpApi.GARDEN_V2_SELL_FLOWER]: {
    request: { sellFlowers: { flowerId: number; sellNum: number }[] };
    reply: object;
  };
  [NetHttpApi.GARDEN_V2_GET_STICK_FLOWER_DATA]: {
    request: Nothing;
    reply: { stickFlowers: Vase[]; itemAttr47StickFlowerOrderBonus: number };
  };
  [NetHttpApi.GARDEN_V2_STICK_FLOWER]: {
    request: { ordorderUniqueId: number; furnitureId: number; furnitureLv: number };
    reply: { stickFlower: Vase; staffSkillRewardList?: StaffSkillReward[] };
  };
  [NetHttpApi.GARDEN_V2_STICK_FLOWER_REWARD]: { request: { ordorderUniqueId: number }; reply: { stickFlower: Vase } };
  [NetHttpApi.GARDEN_V2_REFRESH_STICK_FLOWER_ORDER]: {
    request: { ordorderUniqueId: number; costType: number };
    reply: { stickFlower: Vase };
  };
  [NetHttpApi.GARDEN_V2_GET_CULTIVATION_ROOM_INFO]: {
    request: { tag: number };
    reply: { tag: number; cultivationRoomInfo: GrowingRoom };
  };
  [NetHttpApi.GARDEN_V2_CULTIVATION_FLOWER_SEED]: {
    request: { flowerSeedId: number };
    reply: { cultivationRoomInfo: GrowingRoom };
  };
  [NetHttpApi.GARDEN_V2_SPEED_UP_CULTIVATION_FLOWER]: {
    request: { costType: number };
    reply: { cultivationRoomInfo: GrowingRoom };
  };
  [NetHttpApi.GARDEN_V2_COLLECT_FLOWER_SEED]: { request: Nothing; reply: { cultivationRoomInfo: GrowingRoom } };
  [NetHttpApi.GARDEN_V2_PREORDER_STICK_FLOWER_VASE]: { request: { index: number }; reply: { stickFlower: Vase } };
  [NetHttpApi.GARDEN_V2_GET_COURT_ORDERDATA]: { request: Nothing; reply: { courtOrderBaseInfo: Court } };
  [NetHttpApi.GARDEN_V2_COMMIT_COURT_ORDER]: {
    request: { orderUniqueId: number };
    reply: { curFavorability: number; order: CourtOrder };
  };
  [NetHttpApi.GARDEN_V2_DRAW_FAVORABILITY_REWARD]: { request: Nothing; reply: { rewardStageListOfDrawn: number[] } };
  [NetHttpApi.GET_COLLECTION_INFOS]: { request: Nothing; reply: { collectionList: Collectible[] } };
  [NetHttpApi.COLLECTION_ACTIVATE]: { request: { collectionId: number }; reply: { collectionItem: Collectible } };
  [NetHttpApi.COLLECTION_UPGRADE]: { request: { collectionId: number }; reply: { collectionItem: Collectible } };
  [NetHttpApi.SKILL_REWARD_BUBBLE_GET_LIST]: { request: Nothing; reply: object };
  [NetHttpApi.SKILL_REWARD_BUBBLE_PICK_UP]: { request: { bubbleIds: number[] }; reply: { bubbleIds: number[] } };
  [NetHttpApi.WECHAT_GAME_CLUB_GET_PAGE_DATA]: {
    request: { tag: number };
    reply: {
      rookieRewardInfo: { rewardStatus: number };
      signInfo: { accumulatedCheckInDays: number; rewardIdsOfDrawn: number[] };
      taskDatas: { gameClubTasks: { id: number; status: number; progress: number }[] };
    };
  };
  [NetHttpApi.WECHAT_GAME_CLUB_DRAW_ROOKIE_REWARD]: {
    request: Nothing;
    reply: { rookieRewardInfo: { rewardStatus: number } };
  };
  [NetHttpApi.WECHAT_GAME_CLUB_DRAW_SIGN_REWARD]: {
    request: Nothing;
    reply: { signInfo: { accumulatedCheckInDays: number; rewardIdsOfDrawn: number[] } };
  };
  [NetHttpApi.WECHAT_GAME_CLUB_DRAW_TASK_REWARD]: {
    request: Nothing;
    reply: { taskDatas: { gameClubTasks: { id: number; status: number; progress: number }[] } };
  };
  [NetHttpApi.WECHAT_GAME_CLUB_COMMIT_UPDATE_GAME_CLUB_DATA]: {
    request: { signature: string; encryptedData: string; iv: string };
    reply: object;
  };
}

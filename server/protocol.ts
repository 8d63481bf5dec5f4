/** The records that requests and replies are made of. Spellings and capitals are those of the wire. */

/** Item and count. */
export type Count = { id: number; nums: number };

/** `type` is the kind of reward. */
export type Reward = { type: number; id: number; nums: number };

/** Status: running, to be claimed, claimed. */
export type Task = { id: number; progress: number; status: 0 | 1 | 2 };

/** Furniture: one record for each id and level ever owned. */
export type Piece = { id: number; level: number; inUse: boolean; unlock: boolean };

export type Dish = { id: number; level: number; exp: number; sales: number; unlockReward: boolean };

/** Favour, from level 0. */
export type Diner = { id: number; level: number; exp: number };

/**
 * Staff that came with a purchase are noted by unique id in `Delivery`, so `uniqueId` is the key
 * to look an employee up by, not `staffId`. As `SlotId` 0 means idle, no real slot may have the
 * number 0.
 */
export type Employee = {
  staffId: number;
  uniqueId: number;
  level: number;
  quality: number;
  skinId: number;
  nameId: number;
  /** 0 when idle. */
  SlotId: number;
  /** On the stage now. */
  isAtWork: boolean;
  employeeScore: number;
  baseEmployeeScore: number;
  initialEmployeeScore: number;
  skins: number[];
  skinsPendingActivation: number[];
  attributes: { id: number; value: number }[];
};

/**
 * The stored `OwnPet` has one `skin` and no counts of strokes or finds, and the player's pet skins
 * lie in one list beside the pets. A `Pet` therefore can't be had by copying an `OwnPet`; the
 * counts, their limits and `skinIdList` must come from elsewhere.
 */
export type Pet = {
  petId: number;
  name: string;
  level: number;
  exp: number;
  alterNameCountByFree: number;
  alterNameCountByCost: number;
  skinIdInUsed: number;
  skinIdList: number[];
  cdNextFeeding: number;
  cdNextStroke: number;
  cdNextFind: number;
  strokeCount: number;
  maxStrokeCount: number;
  findCount: number;
  maxFindCount: number;
  doubleStrokeCount: number;
  doubleFindCount: number;
};

export type Program = { programId: number; level: number };

/**
 * Serves both `Shop` and `RewardChangeInfo`, so a new member reaches both. The player keeps the
 * same entries as an array, while here they lie in a map. Its keys are strings, so a key must be
 * turned into a number before it is compared with an `id`.
 */
export type TimedGifts = {
  itemMap: Record<
    string,
    { id: number; buyNum: number; endTime: number; lastOpenGiftTime: number; triggerTime: number }
  >;
};

/**
 * `Buffs` has a capital on the wire, as `SlotId` and `FirstBuyTime` have. Written in small letters
 * it would be another member, and a reader of `Buffs` would find undefined.
 */
export type Skill = { skillId: number; Buffs: { buffId: number; duration: number }[] };

export type Drop = { bubbleId: number; expireTime: number; staffSlotId: number; rewards: Count[] };

/**
 * Only the two lists are required, so a change that brings nothing still needs both, empty. Test
 * the optional numbers against undefined and not for truth: a score of 0 is a value, a missing one
 * says nothing about the score.
 */
export type RewardChangeInfo = {
  rewards: Count[];
  bagList: Count[];
  level?: number;
  environmentScore?: number;
  serviceScore?: number;
  tasteScore?: number;
  taskInfo?: Task;
  furnitureList?: Piece[];
  cookbookInfos?: Dish[];
  employeeInfoList?: Employee[];
  rewardSkins?: number[];
  otherRewardChangeInfo?: {
    customerList?: Diner[];
    pets?: Pet[];
    rewardPetSkins?: number[];
    gardenFlowerIds?: number[];
    gardenFlowerIdsOfCultivable?: number[];
    skillListOfEffective?: Skill[];
    incSkillRewardBubbleList?: Drop[];
    showProgramList?: Program[];
    limitTimeGift?: TimedGifts;
  };
};

/** Six lands, plots 1 to 4. */
export type Land = {
  id: number;
  furnitureId: number;
  level: number;
  status: 0 | 1;
  plots: { id: number; flowerId: number; leftTime: number; outputQuantity: number }[];
};

/**
 * The stored `OwnVase` has the order, its customer, `status` and `isUnlock`; `index`, the time
 * left and the day's counts exist only in this record and must be added. `status` skips 1, so it
 * can't be treated as a boolean.
 */
export type Vase = {
  /** The piece of furniture, 58 to 60. */
  index: number;
  cfgId: number;
  orderUniqueId: number;
  customerId: number;
  status: 0 | 2;
  isUnlock: boolean;
  leftTime: number;
  dayMaxCnt: number;
  dayFinishCnt: number;
  dayRefreshCnt: number;
  dayMaxFreeRefreshCnt: number;
};

export type CourtOrder = { orderId: number; orderUniqueId: number; status: 0 | 1 };

export type Court = {
  curFavorability: number;
  favorabilityRewardLevel: number;
  rewardStageListOfDrawn: number[];
  orderList: CourtOrder[];
};

/**
 * Both times are spans by their names, whereas the player's `growing` holds the moments `readyAt`
 * and `videoAt`. A moment must not be passed on as it is: with `readyAt` 1000 and the clock at
 * 940, 60 seconds remain.
 */
export type GrowingRoom = { flowerSeedId: number; remainCultivateTime: number; adCultivateCooldown: number };

/**
 * Phone orders and the counter `nextOrder` are part of the stored `OwnGarden` but have no member
 * here, so an `OwnGarden` can't stand in for this record.
 */
export type Garden = {
  buyLandIndex: number;
  landInfos: Land[];
  flowerIds: number[];
  flowerIdsOfCultivable: number[];
  cultivationRoomInfo: GrowingRoom;
  courtOrderBaseInfo: Court;
  stickFlowers: Vase[];
  gardenHouseLevel: number;
  horticultureLevel: number;
  horticultureExpCountToday: number;
};

/** Passport 0 is the free row. */
export type PassRecord = { passportId: number; levelListOfDrawn: number[] };

export type GemPass = {
  groupID: number;
  level: number;
  exp: number;
  passportIdList: number[];
  isEnded: boolean;
  isUnlocked: boolean;
  passportRewardRecordList: PassRecord[];
};

export type Inspiration = {
  level: number;
  exp: number;
  inspirationStorage: number;
  inspirationStorageWithoutVip: number;
  historyOverflowCollect: number;
  inspirationFullStorageTotalTime: number;
  inspirationFullStorageRemainTime: number;
  nextLevelInspirationFullStorageTotalTime: number;
  /**
   * The values have a gap, so compare with single numbers: a test such as `>= 2` would take 99
   * along with 2.
   */
  statusOfInspirationQuickReturn: 0 | 1 | 2 | 99;
  inspirationQuickReturn: number;
  maxCountOfQuickReturn: number;
  drawnCountOfQuickReturn: number;
};

export type StagePlan = {
  isPopupThemePage: boolean;
  themeId: number;
  /**
   * Left out when there is nothing to settle; if it is there, both lists must be, even when empty.
   */
  settlementRewardsInfo?: { normalRewards: Count[]; extraRewards: Count[] };
  programList: Program[];
  startPerformTime: number;
  /**
   * Stored shows carry an `extra` mark that this record lacks.
   */
  slotList: { id: number; actorUniqueId: number; programId: number; showTime: number }[];
};

/** Address of one function of an event. */
export type Func = { activityId: number; funcIdPureInfo: { activityFuncId: number; activityInstanceId: number } };

export type Vip = {
  isDrawnFreeDiamond: boolean;
  isDrawnMonthCardCombinationDayReward: boolean;
  vipIdListOfSell: number[];
  vipIdAndIncRewardMap: Record<string, { items: Count[] }>;
  /**
   * `nextDayRewardTime` has no counterpart in the player's cards, which hold `dueSince`, the
   * number of a day and not a time.
   */
  items: Record<string, { id: number; expireTime: number; nextDayRewardTime: number }>;
};

export type Goods = {
  remainTimeOfObtainFree: number;
  remainFreeRefreshCountToday: number;
  adRefreshCountToday: number;
  itemRefreshCountToday: number;
  obtainedFreeRefreshCountToday: number;
  items: Record<string, { id: number; buyNum: number; boughtNumToday: number }>;
};

export type TravelShop = {
  refreshItemNum: number;
  nextRefreshItemTime: number;
  items: Record<string, { id: number; buyNum: number }>;
};

/**
 * Unlike those of `Goods` and `TravelShop`, these items have no `id` inside. The key of the map is
 * all that tells which item was bought, so it must survive any conversion to a list.
 */
export type TokenShop = { items: Record<string, { buyNum: number }>; NewUnlockItemIdList: number[] };

/**
 * Every section is optional, so a reader must expect any of them to be missing. An absent section
 * differs from one with empty `items`, which says that the section is there and holds nothing.
 */
export type Shop = {
  vip?: Vip;
  item?: Goods;
  gacha?: { num: number; refreshTime: number };
  purchase?: { nextRefreshTime: number; buyNum: Record<string, number> };
  gift?: { items: Record<string, { id: number; buyNum: number; refreshTime: number }> };
  quick?: { items: Record<string, { id: number; buyNum: number }>; nextRefreshAdNumTime: number };
  wardrobe?: { boughtList: number[] };
  shopPets?: { commodityIdAndBoughtMap: Record<string, number> };
  shopLoveCoin?: TokenShop;
  shopClover?: TokenShop;
  shopTokenCoin?: TokenShop;
  limitTimeGift?: TimedGifts;
  travelItem?: TravelShop;
  loginGift?: {
    /**
     * The player's `days` is an array, here it is a map by string, so each position has to be
     * turned into a key.
     */
    giftMap: Record<string, { days: Record<string, 0 | 1 | 2>; FirstBuyTime: number }>;
    staffRewardInfos: Employee[];
  };
};

/**
 * The three scores are spread over `furniture`, `newEmployeeFuncBaseData` and `cookbook`, while
 * `RewardChangeInfo` has them side by side. Likewise `Drop` records come in a map here and in a
 * list there. Whoever changes one of these records must look at both places.
 */
export type EnterReply = {
  session: string;
  roleId: number;
  data: {
    user: {
      level: number;
      registerTime: number;
      isRegister: boolean;
      guideStep: number;
      offlineRevenue: number;
      offlineTime: number;
    };
    bag: { bagList: Count[] };
    furniture: { environmentScore: number; furnitureList: Piece[] };
    newEmployeeFuncBaseData: {
      serviceScore: number;
      headHunterInfo: { level: number; exp: number };
      employeeInfoList: Employee[];
    };
    cookbook: { tasteScore: number; cookbookList: Dish[] };
    cookbookStudyGuaranteeInfo: { guaranteeScore: number; guaranteeTotalScore: number };
    inspirationV3BaseInfo: Inspiration;
    taskInfo?: Task;
    funcIdsClosed: number[];
    newCustomerFuncBaseData: { clientCustomData: string; customerList: Diner[] };
    specialCustomerList: { id: number; drawnRewardCountOfDay: number }[];
    allSkillListOfEffective: Skill[];
    skillRewardBubbleMap: Record<string, Drop>;
    collectionList: { collectionId: number; level: number; quality: number }[];
    pets: Pet[];
    gardenV2BaseInfo: Garden;
    diamondPassportGroupList: GemPass[];
    isFullExpOfDiamondPassport: boolean;
    shopOrderRewardResp?: { rewardChangeInfo: RewardChangeInfo; shop: Shop };
  };
};

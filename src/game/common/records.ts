/*
 * What the messages between game and server are made of. Ids are those of the tables; times are server seconds.
 */

export type Nothing = Record<string, never>;

/** An item and how many. */
export interface Count {
  id: number;
  nums: number;
}

/** `type` is a `RewardsTypeItem`. */
export interface Reward {
  type: number;
  id: number;
  nums: number;
}

/** `status` is a `TaskStatus`. */
export interface Task {
  id: number;
  progress: number;
  status: number;
}

export interface Progress {
  id: number;
  progress: number;
}

/** A piece of furniture: one record for each id and level ever owned. */
export interface Piece {
  id: number;
  level: number;
  inUse: boolean;
  unlock: boolean;
}

export interface Dish {
  id: number;
  level: number;
  exp: number;
  sales: number;
  unlockReward: boolean;
}

/** `level` is the diner's favour, from 0. */
export interface DinerRecord {
  id: number;
  level: number;
  exp: number;
}

export interface Employee {
  staffId: number;
  uniqueId: number;
  level: number;
  quality: number;
  skinId: number;
  nameId: number;
  /** 0: idle. */
  SlotId: number;
  /** Whether the actor is on stage now. */
  isAtWork: boolean;
  employeeScore: number;
  baseEmployeeScore: number;
  initialEmployeeScore: number;
  skins: number[];
  skinsPendingActivation: number[];
  attributes: { id: number; value: number }[];
}

export interface PetRecord {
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
}

export interface CollectibleRecord {
  collectionId: number;
  level: number;
  quality: number;
}

export interface Program {
  programId: number;
  level: number;
}

export interface BuffState {
  id: number;
  startTime: number;
  duration: number;
}

export interface SkillRecord {
  skillId: number;
  Buffs: { buffId: number; duration: number }[];
}

/** A bubble with rewards that a skill has left in the world. */
export interface Drop {
  bubbleId: number;
  expireTime: number;
  staffSlotId: number;
  rewards: Count[];
}

export interface TimedGifts {
  itemMap: Record<
    string,
    { id: number; buyNum: number; endTime: number; lastOpenGiftTime: number; triggerTime: number }
  >;
}

/** What a request has changed. Counts in `bagList` are new totals; `rewards` is only shown. */
export interface RewardChangeInfo {
  rewards?: Count[];
  bagList?: Count[];
  level?: number;
  environmentScore?: number;
  serviceScore?: number;
  tasteScore?: number;
  taskInfo?: Task;
  furnitureList?: Piece[];
  cookbookInfos?: Dish[];
  employeeInfoList?: Employee[];
  /** Staff skins. */
  rewardSkins?: number[];
  /** Vouchers in place of goods that the player has already, or can no longer use. */
  refunds?: number[];
  otherRewardChangeInfo?: {
    customerList?: DinerRecord[];
    pets?: PetRecord[];
    rewardPetSkins?: number[];
    /** Flowers that have finished growing. */
    gardenFlowerIds?: number[];
    gardenFlowerIdsOfCultivable?: number[];
    skillListOfEffective?: SkillRecord[];
    incSkillRewardBubbleList?: Drop[];
    showProgramList?: Program[];
    limitTimeGift?: TimedGifts;
  };
}

/** What any reply may carry. No `code` counts as 0, success. */
export interface Envelope {
  code?: number;
  statusText?: string;
  rewardChangeInfo?: RewardChangeInfo;
  bagItem?: Count;
  bagList?: Count[];
  level?: number;
  environmentScore?: number;
  serviceScore?: number;
  tasteScore?: number;
  furnitureInfo?: Piece;
  furnitureList?: Piece[];
  employeeInfoList?: Employee[];
  cookbookInfo?: Dish;
  cookbookInfos?: Dish[];
  customerInfo?: DinerRecord;
  skillListOfEffective?: SkillRecord[];
  taskInfo?: Task;
  limitTimeGift?: TimedGifts;
  /** Offers that follow from what the player has gained. */
  shop?: Shop | null;
}

export interface StudyGuarantee {
  guaranteeScore: number;
  guaranteeTotalScore: number;
}

export interface Inspiration {
  level: number;
  exp: number;
  inspirationStorage: number;
  inspirationStorageWithoutVip: number;
  historyOverflowCollect: number;
  inspirationFullStorageTotalTime: number;
  inspirationFullStorageRemainTime: number;
  nextLevelInspirationFullStorageTotalTime: number;
  /** 0 free, 1 video, 2 gems, 99 used up. */
  statusOfInspirationQuickReturn: number;
  inspirationQuickReturn: number;
  maxCountOfQuickReturn: number;
  drawnCountOfQuickReturn: number;
}

/** Whether the next favour rewards are single or multiplied. */
export interface MultiRewardSequence {
  curIndex: number;
  seqDatas: number[];
}

/** One plot of one land, both counted from 1. */
export interface PlotAddress {
  landId: number;
  plotId: number;
}

export interface Land {
  id: number;
  furnitureId: number;
  level: number;
  status: number;
  plots: { id: number; flowerId: number; leftTime: number; outputQuantity: number }[];
}

export interface VaseRecord {
  /** The vase's furniture id. */
  index: number;
  cfgId: number;
  orderUniqueId: number;
  customerId: number;
  /** 0 open, 2 delivered. */
  status: number;
  isUnlock: boolean;
  leftTime: number;
  dayMaxCnt: number;
  dayFinishCnt: number;
  dayRefreshCnt: number;
  dayMaxFreeRefreshCnt: number;
}

export interface PhoneOrders {
  dayRefreshCnt: number;
  itemAttr46PhoneOrderBonus: number;
  orderInfoList: { orderUniqueId: number; cfgId: number; customerId: number; leftTime: number }[];
}

export interface CourtOrderRecord {
  orderId: number;
  orderUniqueId: number;
  status: number;
}

export interface Court {
  curFavorability: number;
  favorabilityRewardLevel: number;
  rewardStageListOfDrawn: number[];
  orderList: CourtOrderRecord[];
}

export interface GrowingRoomRecord {
  flowerSeedId: number;
  remainCultivateTime: number;
  adCultivateCooldown: number;
}

export interface Garden {
  buyLandIndex: number;
  landInfos: Land[];
  flowerIds: number[];
  flowerIdsOfCultivable: number[];
  cultivationRoomInfo: GrowingRoomRecord;
  courtOrderBaseInfo: Court;
  stickFlowers: VaseRecord[];
  gardenHouseLevel: number;
  horticultureLevel: number;
  horticultureExpCountToday: number;
}

/** What the skills of the staff added to a reward. */
export interface StaffSkillReward {
  affectedList: { rewards: { id: number; value: number }[] }[];
}

/** Passport 0 is the free row. */
export interface PassRecord {
  passportId: number;
  levelListOfDrawn: number[];
}

export interface GemPass {
  groupID: number;
  level: number;
  exp: number;
  passportIdList: number[];
  isEnded: boolean;
  isUnlocked: boolean;
  passportRewardRecordList: PassRecord[];
}

export interface Vip {
  isDrawnFreeDiamond: boolean;
  isDrawnMonthCardCombinationDayReward: boolean;
  vipIdListOfSell: number[];
  vipIdAndIncRewardMap: Record<string, { items: Count[] }>;
  items: Record<string, { id: number; expireTime: number; nextDayRewardTime: number }>;
}

export interface Goods {
  remainTimeOfObtainFree: number;
  remainFreeRefreshCountToday: number;
  adRefreshCountToday: number;
  itemRefreshCountToday: number;
  obtainedFreeRefreshCountToday: number;
  items: Record<string, { id: number; buyNum: number; boughtNumToday: number }>;
}

export interface TravelShop {
  refreshItemNum: number;
  nextRefreshItemTime: number;
  items: Record<string, { id: number; buyNum: number }>;
}

export interface TokenShop {
  items: Record<string, { buyNum: number }>;
  NewUnlockItemIdList: number[];
}

export interface Shop {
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
    giftMap: Record<string, { days: Record<string, number>; FirstBuyTime: number }>;
    /** The employees among the rewards. */
    staffRewardInfos: Employee[];
  };
}

/** Chapters of one member of staff (`type` 1) or diner (2) and how far they are read. */
export interface StoryShelf {
  type: number;
  id: number;
  storyList: { storyId: number; storyStatus: number; boxStatus: number }[];
}

/** The address of one function of a seasonal event. */
export interface Func {
  activityId: number;
  funcIdPureInfo: { activityFuncId: number; activityInstanceId: number };
}

export interface RankEntry {
  rank: number;
  score: number;
  nick: string;
  roleId: number;
  avatarUrl: string;
}

/** The actor and the program planned for a slot of the stage. */
export interface StageSlotOrder {
  id: number;
  actorUniqueId: number;
  showTime: number;
  programId: number;
  estimatedRevenueList: never[];
}

export interface StagePlan {
  isPopupThemePage: boolean;
  themeId: number;
  settlementRewardsInfo?: { normalRewards: Count[]; extraRewards: Count[] };
  programList: Program[];
  startPerformTime: number;
  slotList: { id: number; actorUniqueId: number; programId: number; showTime: number }[];
}

/** A cell of the research chessboard. */
export interface BoardCell {
  id: number;
  index: number;
  status: number;
}

/** A thing on the board of the mix game. */
export interface MixProp {
  id: number;
  index: number;
  time: number;
}

/** What the WeChat runtime gives for the game club; passed on unread. */
export interface GameClubData {
  signature: string;
  encryptedData: string;
  iv: string;
}

export interface EnterReply {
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
      /** Outfits of people who are not on the team. */
      skinsWaiting?: number[];
    };
    cookbook: { tasteScore: number; cookbookList: Dish[] };
    cookbookStudyGuaranteeInfo: StudyGuarantee;
    inspirationV3BaseInfo: Inspiration;
    /** Absent once all main tasks are done. */
    taskInfo?: Task;
    /** `FuncId`s that the server has switched off. */
    funcIdsClosed: number[];
    newCustomerFuncBaseData: { clientCustomData: string; customerList: DinerRecord[] };
    specialCustomerList: { id: number; drawnRewardCountOfDay: number }[];
    allSkillListOfEffective: SkillRecord[];
    skillRewardBubbleMap: Record<string, Drop>;
    collectionList: CollectibleRecord[];
    pets: PetRecord[];
    gardenV2BaseInfo: Garden;
    diamondPassportGroupList: GemPass[];
    isFullExpOfDiamondPassport: boolean;
    /** Paid orders that were not fetched yet, delivered with this reply. */
    shopOrderRewardResp?: {
      /** `type` and `id` name the goods. */
      orders: { orderId: string; type: number; id: number; rechargeId: number }[];
      rewardChangeInfo: RewardChangeInfo;
      shop: Shop;
    };
    /** Orders that somebody may be about to pay. */
    unpaidOrders: string[];
    /** What was bought last without real money, for a player whom the answer has not reached. */
    lastPurchase?: { time: number; rewardChangeInfo: RewardChangeInfo };
  };
}

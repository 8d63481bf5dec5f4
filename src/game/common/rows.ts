// Generated from tools/data/tables.json by `npm run generate`.

/** One step of a reward ladder. */
export interface AccumulatedRewardsRow {
  ID: number;
  Type: number;
  Num: number;
  Reward: [item: number, n: number][];
}

/** One place where a rewarded video is offered, with its daily cap. */
export interface AdConfigRow {
  ID: number;
  AdLimite: number;
  Rewards: [item: number, n: number][];
}

/** One stat: how its values are shown and added. */
export interface AttributeRow {
  ID: number;
  Type: number;
  ModType: number;
  AttrWeight: number;
  IsShow: number;
  Name: string;
  IconName: string;
  SkillDesc: string;
  FurnitureDesc: string;
}

/** One business buff the player can switch on. */
export interface BuffRow {
  ID: number;
  Name: string;
  Description: string;
  FuncOpenId: number;
  SkillBuffId: number;
}

/** Nothing reads this table. */
export interface ChargeReturnRow {
  ID: number;
}

/** One collectible: a decoration that gives a bonus. */
export interface CollectionRow {
  ID: number;
  ItemId: number;
  Scen: number;
  LimitedTag: number;
  Nmae: string;
  Desc: string;
  GetMethod: number;
  GetText: string;
  OpenFurnit: number;
  CoordType: number;
  Coord: number[];
  ZOrder: number;
  BaseAssets: string;
  SkinAssets: string;
}

/** One star level of a collectible at one quality. */
export interface CollectionLevelRow {
  ID: number;
  Quali: number;
  Level: number;
  Desc: string;
  DescUp: string;
  UpgradeCost: [item: number, n: number][];
  Addition: [attribute: number, n: number][];
}

/** One dish. */
export interface CookbookRow {
  ID: number;
  Name: string;
  Illustrate: string;
  Pic: string;
  Room: number;
  Rank: number;
  Unlockrank: number;
  FurnitureUnlockType: number;
  Maxlevel: number;
  CookTimeParam: number;
  CustomerEatParam: number;
  UnlockReward: number;
  LimitedType: number;
  ShopID: number;
  Charge_ShopGift: number;
  LvupConversion: number;
  MaxlvConversion: number;
  PreViewCustomerId: number;
  PreViewCustomerReview: string;
}

/** Nothing reads this table. */
export interface CookbookGuaranteedDataRow {
  ID: number;
}

/** One level of a dish. */
export interface CookbookLevelRow {
  ID: number;
  Level: number;
  Star: number;
  Price: number;
  Taste: number;
  Cost: number;
  CostItems: [item: number, n: number][];
}

/** Nothing reads this table. */
export interface CookbookLimitRow {
  ID: number;
}

/** One kind of cell on the research board. */
export interface CookbookResearchRow {
  ID: number;
  Icon: string;
  Rewards: number[];
  MaxNums: number;
}

/** One set of dishes with rewards for its total stars. */
export interface CookbookSetRow {
  ID: number;
  SetName: string;
  SetDesc: string;
  RecipeSet: number[];
  TotalLevel: number[];
  Rank: [type: number, id: number, n: number][];
  UnlockLv: number;
}

/** Nothing reads this table. */
export interface CurrencycolumnRow {
  ID: number;
}

/** One kind of diner. */
export interface CustomerRow {
  ID: number;
  Type: number;
  Name: string;
  Desc: string;
  Icon: string;
  Model: string;
  BaseStats: [attribute: number, n: number][];
  BaseTime: [attribute: number, n: number][];
  Skill: number;
  FavoriteRecipe: number[];
  FavoriteRecipeWeight: number[];
  Plot: number[];
  Meet_Talk: number;
  AppearSpeak: string;
  FlowerTalk: string;
  BannerText: string;
  QueueUpTalk: string[];
  OrderTimeoutTalk: string[];
  EatFinishTalk: string[];
  GetMethod: number;
  ShopID: number;
  Charge_ShopGift: number;
}

/** One reward step for the invitations of a day. */
export interface CustomerDailyRow {
  SolicitnNum: number;
  Rewards: [type: number, id: number, n: number][];
}

/** Nothing reads this table. */
export interface CustomerLikeRow {
  ID: number;
}

/** One favour level of a type of diner. */
export interface CustomerLikeV2Row {
  Level: number;
  CustomerType: number;
  UnlockLv: number;
  NeedLike: number;
  Bonus: [type: number, id: number, n: number][];
  ExtraBonusCostV2: number[];
  ExtraBonusRateV2: number[];
}

/** One team of diners for the barbecue, its leader first. */
export interface CustomerPoolsRow {
  ID: number;
  CustomerId: number[];
}

/** One level of inviting advanced diners. */
export interface CustomerSolicitRow {
  Level: number;
  Exp: number;
  Num: number;
}

/** One daily task or achievement. */
export interface DailyTasksRow {
  ID: number;
  TaskType: number;
  Name: string;
  Progress: number;
  sort: number;
  Jump: string;
  Rewards: [type: number, id: number, n: number][];
  DiamondPassRewards: [type: number, id: number, n: number][];
}

/** One line of talk in a dialog or tutorial. */
export interface DialogueConfigRow {
  ID: number;
  Dialogue: string;
  RoleType: number;
  Owner: number[];
  NextId: number;
  GuideRoleIcon: string;
}

/** One level of a gem pass. */
export interface DiamondPassRow {
  PassID: number;
  Level: number;
  Exp: number;
  FreeRewards: [type: number, id: number, n: number][];
  Pass1Rewards: [type: number, id: number, n: number][];
}

/** One gem pass. */
export interface DiamondPassBoardRow {
  ItemId: number;
  PassID: number;
  GiftPayId: number;
  TaskTriggerId: number;
  Bubble1Icon: string;
  Bubble1Desc: string;
  Bubble2Icon: string;
  Bubble2Desc: string;
  Bubble3Icon: string;
  Bubble3Desc: string;
}

/** Nothing reads this table. */
export interface DiamondShopRow {
  ID: number;
}

/** Nothing reads this table. */
export interface DouyinMiniGameRow {
  ID: number;
}

/** Nothing reads this table. */
export interface EmployeeRow {
  ID: number;
}

/** Nothing reads this table. */
export interface EmployeeLevelRow {
  ID: number;
}

/** One outfit of a staff member. */
export interface EmployeeSkinRow {
  ID: number;
  EmployeeID: number;
  Name: string;
  Text: string;
  Quality: number;
  SkinIcon: string;
  Skinpicture: string;
  SkinMode: string;
  NormalSkinQuality: string;
  OriginTag: number;
  Skills: number[];
  Jump: string;
  GetWay: string;
}

/** Nothing reads this table. */
export interface EventPicRow {
  ID: number;
}

/** Nothing reads this table. */
export interface EventShopRow {
  ID: number;
}

/** Nothing reads this table. */
export interface EventSignRow {
  ID: number;
}

/** Nothing reads this table. */
export interface EventTaskRow {
  ID: number;
}

/** Nothing reads this table. */
export interface EventsRow {
  ID: number;
}

/** One flower of the older garden. */
export interface FlowerRow {
  ID: number;
  Seed: number;
  FlowerRipe: number;
  PlantingTime: number;
  Bouquet: string;
}

/** One thing the garden shop sells. */
export interface FlowerShopRow {
  ID: number;
  BuyType: number;
  Sort: number;
  Price: number;
  Rewards: [item: number, n: number][];
}

/** Nothing reads this table. */
export interface FlowerTaskRow {
  ID: number;
}

/** Nothing reads this table. */
export interface FlowerWishRow {
  ID: number;
}

/** One function of the game and when it opens. */
export interface FuncConfigRow {
  ID: number;
  Icon: string;
  FunName: string;
  UnlockLevel: number;
  GardenLevel: number;
  UnlockTask: number;
  UnlockGuide: number;
  UnlockTips: string;
  EnterUnlock: number;
}

/** One piece of furniture: where it stands and when it can be bought. */
export interface FurnitureRow {
  ID: number;
  Room: number;
  Name: string;
  Icon: string;
  Sort: number;
  CanUpgrade: number;
  Unlockcondition: number;
  CoordType: number;
  Coord: number[];
  Size: number[];
  ZOrder: number;
  SeatPoints: [x: number, y: number][];
  WorkPoints: [x: number, y: number][];
  StaffSlotId: number;
  AddAttri: [attribute: number, n: number][];
  Pic: string;
  LongShotAsset: string;
  NearShotAsset: string;
  LeftVegetation: string;
  RightVegetation: string;
}

/** One level of a piece of furniture: its look, price and bonus. */
export interface FurnitureLevelRow {
  Level: number;
  ClassId: number;
  Name: string;
  Illustrate: string;
  Icon: string;
  Pic: string;
  Quality: number;
  Unlockrank: number;
  GetPlace: number;
  Resource: number;
  Cost: number;
  AddAttri: [attribute: number, n: number][];
  Sort: number;
  Skin: number;
  Jump: string;
  LongShotAsset: string;
  NearShotAsset: string;
  LeftVegetation: string;
  RightVegetation: string;
}

/** One set of furniture levels sold together. */
export interface FurnitureThemeRow {
  ID: number;
  Room: number;
  Name: string;
  IconName: string;
  Quality: number;
  LockLevel: number;
  Jump: string;
}

/** The welcome gift of the game club. */
export interface GameCircleConstRow {
  ID: number;
  Rewards: [type: number, id: number, n: number][];
  Pic01: string;
  Pic02: string;
  Pic03: string;
  Pic04: string;
}

/** One sign-in step of the game club. */
export interface GameCircleSignRow {
  ID: number;
  Days: number;
  Rewards: number[];
}

/** One task of the game club. */
export interface GameCircleTaskRow {
  ID: number;
  Name: string;
  Progress: number;
  Rewards: [type: number, id: number, n: number][];
}

/** One tuning value, found by its key. */
export interface GameConfigRow {
  Key: string;
  ParamNum: number;
  ParamNumArr: number[];
  ParamNumArrs: number[][];
}

/** One prize of the blind-box machine. */
export interface GameConsoleRow {
  ID: number;
  Nums: number;
  Weight: number;
  Quality: number;
  ItemUnlockLv: number;
  Rewards: number[];
}

/** Nothing reads this table. */
export interface GameConsoleLimitRow {
  ID: number;
}

/** Nothing reads this table. */
export interface GameMapRow {
  ID: number;
}

/** One ladder of court favour. */
export interface GardenV2CourtOrderGiftRow {
  Level: number;
  ExpA: number;
  ExpB: number;
  ExpC: number;
  ExpD: number;
  ExpMax: number;
  ExpAGift: [type: number, id: number, n: number][];
  ExpBGift: [type: number, id: number, n: number][];
  ExpCGift: [type: number, id: number, n: number][];
  ExpDGift: [type: number, id: number, n: number][];
}

/** Nothing reads this table. */
export interface GardenV2CourtOrderLEVELRow {
  ID: number;
}

/** One court order for flowers. */
export interface GardenV2CourtOrderTaskRow {
  ID: number;
  OrderID: number;
  OrderQuality: number;
  LeveL: number;
  Condition: [item: number, n: number][];
  Rewards: [type: number, id: number, n: number][];
  RewardsShow: number[];
  OdersOnly1: number;
  OdersOnly2: number;
  OdersOnly3: number;
  OdersOnly4: number;
  OdersOnly5: number;
  OdersOnly6: number;
  OdersOnly7: number;
}

/** Nothing reads this table. */
export interface GardenV2CourtOrderTaskLEVELRow {
  ID: number;
}

/** One kind of flower. */
export interface GardenV2FlowerRow {
  ID: number;
  FlowerSeed: number;
  FlowerRipe: number;
  AvailableLv: number;
  UnlockType: number;
  NeedItem: [item: number, n: number][];
  PrepareTime: number;
  SeedingAssets: string;
  BloomAssets: string;
  SprigAssets: string;
  BoxAssets: string;
  FlowerSale: number;
  shoptype: number;
  shopgift: number;
  ShopID: number;
  RelatedCollections: [type: number, id: number][];
}

/** Nothing reads this table. */
export interface GardenV2FlowerShopRow {
  ID: number;
}

/** One order for a vase. */
export interface GardenV2FlowerTaskRow {
  ID: number;
  OrderQuality: number;
  Condition: [item: number, n: number][];
  Rewards: [item: number, n: number][];
  BonusUnlock: number[];
}

/** One level of the flower warehouse. */
export interface GardenV2FlowerWHLevelRow {
  Level: number;
  BoxHave: number;
  UpCost: number[];
  ShopGiftGroupID: number;
}

/** The price of the n-th land bought early. */
export interface GardenV2LandOpenRow {
  ID: number;
  cost: number[];
}

/** One gardening level. */
export interface GardenV2LevelWeightRow {
  Level: number;
  GradenGrade: number;
  UnlockLv: number;
  GetItems_1: [type: number, id: number, n: number][];
  StarLvName: string;
}

/** One phone order for flowers. */
export interface GardenV2PhoneFlowerTaskRow {
  ID: number;
  OrderQuality: number;
  Condition: [item: number, n: number][];
  Rewards: [item: number, n: number][];
}

/** Nothing reads this table. */
export interface GardenV2PhoneFlowerTaskCustomRow {
  ID: number;
}

/** Nothing reads this table. */
export interface GardenV2PhoneFlowerTaskTotalRow {
  ID: number;
}

/** From which level a land may be bought early. */
export interface GardenV2UnlockLandRow {
  ID: number;
  CostLevel: number;
}

/** From which level a vase may be bought early, and its price. */
export interface GardenV2UnlockVaseRow {
  ID: number;
  Furniture: number;
  CostLevel: number;
  cost: number[];
}

/** The rich guest's offers. */
export interface GiftGivingRow {
  ID: number;
  Rewards: [item: number, n: number][];
  RejectBonus: number[];
}

/** The price of a gem pass. */
export interface GiftPayRow {
  ID: number;
  Recharge: number;
}

/** One table-driven guide. */
export interface GuideRow {
  ID: number;
  TriggerType: string;
  Steps: number[];
  Priority: number;
}

/** One step of a table-driven guide. */
export interface GuideStepRow {
  ID: number;
  GuideId: number;
  StepIndex: number;
  ActionType: string;
  ActionParam: string;
  Role: string;
  RoleOffset: number;
  RoleWalk: string;
}

/** A tutorial that starts when a main task becomes the current one. */
export interface GuideTaskRow {
  TaskId: number;
  GuideKey: string;
}

/** One postcard or souvenir of the collection book. */
export interface IllustratedRow {
  PicID: number;
  Page: number;
}

/** The price of a quick inspiration return. */
export interface InspirationRow {
  ID: number;
  Cost: [n: number, n2: number, item: number, n4: number][];
  QuickInterval: number;
}

/** One level of the inspiration storage. */
export interface InspirationLevelRow {
  Level: number;
  UpgradeCost: number[];
  UpgradeCost2: number;
  MaxStorage: number;
  Regeneration: number;
  Interval: number;
}

/** One kind of thing the bag can hold. */
export interface ItemRow {
  ID: number;
  Type: number;
  Name: string;
  Text: string;
  Detail: string;
  Story: string;
  Icon: string;
  miniicon: string;
  Quality: number;
  PackageTag: number;
  Package: [item: number, n: number][];
  ItemPackage: [n: number, gardenV2Flower: number][];
  ItemGift: [type: number, id: number, n: number][];
  SkinTag: number;
}

/** One answer to "where do I get this?": a title and a list of ways. */
export interface ItemGetWayRow {
  ID: number;
  Title: string;
  ItemName: string;
  ItemDescription: string;
  ItemIcon: string;
  GetWays: [language: string, link: string, n: number][];
}

/** One text in the five languages, found by its key. */
export interface LanguageRow {
  Name: string;
  EN: string;
  JP: string;
  KR: string;
  ZH_CN: string;
  ZH_TW: string;
}

/** One letter from a diner. */
export interface LetterRow {
  ID: number;
  LetterName: string;
  LetterTitle: string;
  LetterText: string;
  NpcIcon: string;
  GiftIcon: string;
  LetterRewards: [type: number, id: number, n: number][];
  IsAd: number;
}

/** One gift for money, paid out over three days. */
export interface LoginGiftRow {
  Id: number;
  Recharge: number;
  LoginGifts: [type: number, id: number, n: number][];
  Day2: [type: number, id: number, n: number][];
  Day3: [type: number, id: number, n: number][];
}

/** Nothing reads this table. */
export interface LuckyCatRow {
  ID: number;
}

/** One prop of the merge game. */
export interface MixGameRow {
  ID: number;
  Type: number;
  Level: number;
  MaxLevel: number;
  Name: string;
  Text: string;
  Icon: string;
  Reward: [item: number, n: number][];
  Countdown: number;
}

/** One task card of the merge game. */
export interface MixGameTaskRow {
  ID: number;
  Condition: number[];
  Rewards: number[];
}

/** One prize of an event wheel. */
export interface NewEventGachaRow {
  ID: number;
  GachaGroupID: number;
  Rewards: number[];
  Num: number;
}

/** The wheel of an event. */
export interface NewEventGachaBoardRow {
  EventInstanceID: number;
  GachaGroupID: number;
  GachaDailyTime: number[];
  GachaDiamondPrice: number;
}

/** The surf game of an event. */
export interface NewEventGameRow {
  EventInstanceID: number;
  FreeTimes: number;
  Ticket: number[];
  LevelStages: number[][];
  DistanceBonus: [type: number, id: number, n: number, n4: number][];
  RankId: number;
}

/** One thing an event shop sells. */
export interface NewEventGoodsRow {
  ID: number;
  Rewards: number[];
  BuyType: number;
  Price: number;
  NumMax: number;
  Priority: number;
  Tag: number;
  TagType: number;
  TagDiscount: number;
  TagKey: string;
}

/** One level of an event pass. */
export interface NewEventPassRow {
  EventInstanceID: number;
  Level: number;
  Exp: number;
  FreeRewards: [type: number, id: number, n: number][];
  Pass1Rewards: [n: number, type: number, id: number, n4: number][];
}

/** The pass of an event. */
export interface NewEventPassBoardRow {
  EventInstanceID: number;
  ItemId: number[];
  RechargeId: number[];
  SetItemId: number;
  SetRechargeId: number;
  BuyExp: number[];
  BuyEndTime: number;
}

/** One reward shown on the purchase window of an event pass. */
export interface NewEventPassShowRow {
  EventInstanceID: number;
  Rewards: number[];
}

/** One thing an event sells for money. */
export interface NewEventPayRow {
  ID: number;
  Recharge: number;
  NumMax: number;
  Rewards: [type: number, id: number, n: number][];
}

/** One jigsaw picture. */
export interface NewEventPicRow {
  ID: number;
  PicGroupID: number;
  Name: string;
  NameColor: string;
  Icon: string;
  Story: string;
  Fragment: number[];
  Rewards: number[];
}

/** The jigsaw pictures of an event. */
export interface NewEventPicBoardRow {
  EventInstanceID: number;
  PicGroupID: number;
}

/** The ranking lists of the surf game. */
export interface NewEventRankRow {
  RankId: number;
  RankGroup: number[];
  MaxRankShow: number;
}

/** The coin of an event's shop. */
export interface NewEventShopBoardRow {
  EventInstanceID: number;
  TokenId: number;
}

/** One day of an event calendar. */
export interface NewEventSignRow {
  ID: number;
  SignGroupID: number;
  Days: number;
  SignType: number;
  Rewards: number[];
}

/** The sign-in calendar of an event. */
export interface NewEventSignBoardRow {
  EventInstanceID: number;
  SignGroupID: number;
  SignConsume: number;
}

/** The tasks of an event. */
export interface NewEventTaskBoardRow {
  EventInstanceID: number;
  TaskGroup: number[];
}

/** One task of an event. */
export interface NewEventTasksRow {
  ID: number;
  Name: string;
  Progress: number;
  Jump: string;
  RefreshType: number;
  Rewards: [type: number, id: number, n: number][];
}

/** One seasonal event, used when the server lists none. */
export interface NewEventsRow {
  ID: number;
  StartTime: number;
  EndTime: number;
  PreShow: number;
}

/** One special visitor that pays a reward when tapped. */
export interface NpcRow {
  ID: number;
  Icon: string;
  Model: string;
  BaseStats: [attribute: number, n: number][];
  Rewards: [type: number, id: number, n: number][];
  LockLevel: number;
  Weight: number;
  DayMaxCount: number;
  ShowTime: number[];
  ClickNum: number;
  HitTime: number[];
  BornPoint: [x: number, y: number][];
  MainWalkPoint: [x: number, y: number][];
  BBQWalkPoint: [x: number, y: number][];
  EffectText: string[];
  ShowText: string;
  TipText: string;
  LeaveTipText: string;
  ChamberlainLeaveTipText: string;
}

/** Nothing reads this table. */
export interface Npc_GuideTaskRow {
  ID: number;
}

/** The name of a thing sold for money, as the payment platform shows it. */
export interface PaymentNameRow {
  ShopType: number;
  GoodsId: number;
  Name_cn: string;
}

/** One slot of the stage. */
export interface PerformRow {
  ID: number;
  UnlockSlots: number;
}

/** One pet. */
export interface PetRow {
  ID: number;
  Name: string;
  Illustrate: string;
  Icon: string;
  Room: number;
  BaseAssets: string;
  SkinMode: string;
  MovSpeed: number;
  BornPoints: number[];
  ScenePoints: [x: number, y: number][];
  HidePoints: [x: number, y: number][];
  LinkShopId: number;
  BonusGift: [type: number, id: number, n: number][];
  FeedExp: [item: number, n: number][];
  PetProgress: number;
  PetDialogue: string[];
  FeedDialogue: string[];
  GameDialogue: string[];
  PetDiary: string[];
  PetProfit: string;
  Species: string;
  Personality: string;
  PetFood: string;
}

/** Nothing reads this table. */
export interface PetFurnitureRow {
  ID: number;
}

/** One level of a piece of pet furniture, as a reward. */
export interface PetFurnitureLevelRow {
  Level: number;
  ClassId: number;
  Name: string;
  Icon: string;
}

/** One favour level of a pet. */
export interface PetLevelRow {
  ID: number;
  Level: number;
  UpgradeCost: number;
  PetCD: number;
  FeedCD: number;
  GameCD: number;
  PetReward: [type: number, id: number, n: number][];
  FeedReward: [type: number, id: number, n: number][];
  GameReward: [type: number, id: number, n: number][];
  ShowTime: [type: number, id: number, n: number][];
}

/** One thing sold for pets, or a pet itself. */
export interface PetShopRow {
  ID: number;
  ShopType: number;
  BuyType: number;
  Price: number;
  Rewards: [type: number, id: number, n: number][];
  NumMax: number;
  OnlyItem: number;
  Sort: number;
}

/** One look of a pet. */
export interface PetSkinRow {
  ID: number;
  PetID: number;
  Name: string;
  Text: string;
  SkillDesc: string;
  SkinName: string;
  SkinIcon: string;
  Quality: number;
  Jump: string;
}

/** One story of a diner or staff member. */
export interface PlotRow {
  ID: number;
  StoryTitle: string;
  DialogueType: number;
  UnlockPlot: number;
  LeftC: number[];
  RightC: number[];
  Weather: string;
  UnlockNum: number;
  BoxId: number;
}

/** One reward box that a story puts into a room. */
export interface PlotBoxRow {
  ID: number;
  BoxScene: number;
  BoxLocation: number[];
  BoxCd: number;
  BoxRewards: [item: number, n: number][];
}

/** One line of a story. */
export interface PlotDialogueRow {
  ID: number;
  DialogueText: string;
  DialogueLocation: number;
  NextDialogue: number;
  Mood: string;
}

/** The gem price of one cultivation material. */
export interface PropCompleteRow {
  ID: number;
  Cost: number[];
}

/** One step of the recharge rebate. */
export interface RebateRow {
  ID: number;
  Num: number;
  Rewards: [type: number, id: number, n: number][];
  LimitedItem: [type: number, id: number, n: number][];
}

/** One price in real money. */
export interface RechargeRow {
  ID: number;
  Price: number;
  PriceCn: number;
  DouyinPriceCn: number;
  CnCurrencySymbol: string;
  ThirdProductId: string;
}

/** Nothing reads this table. */
export interface RedDotMapRow {
  ID: number;
}

/** One restaurant level: its name, the three scores needed to leave it and what it gives. */
export interface RestaurantRow {
  Level: number;
  StarLvName: string;
  EnvironmentScore: number;
  ServiceScore: number;
  TasteScore: number;
  UnlockFunc: number[];
  AdvertisingCoins: number;
  OfflineProfitDuration: number;
  RefreshCostumerTimer: number;
  MaxStoreCoin: number;
}

/** One thing that can be shared, with its first-share reward. */
export interface ShareRow {
  ID: number;
  ShareTitle: string;
  ShareText: string[];
  ShareWebUrl: string;
  ShareImageUrl: string;
  DouyinTemplateId: string;
  ShareRewards: number[];
}

/** One thing sold for garden currency. */
export interface ShopCloverRow {
  ID: number;
  Type: number;
  Rewards: [type: number, id: number, n: number][];
  BuyType: number;
  Price: number;
  BuyLimitTime: number;
  BuyLimitType: number;
  UnlockLv: number;
  Priority: number;
  Tag: number;
  TagType: number;
  TagDiscount: number;
  TagKey: string;
}

/** One heading of the garden-currency shop. */
export interface ShopCloverKindRow {
  Type: number;
  Name: string;
}

/** One segment of the lucky wheel. */
export interface ShopGachaRow {
  ID: number;
  Rewards: [item: number, n: number][];
}

/** One gift for money. */
export interface ShopGiftRow {
  ID: number;
  GroupID: number;
  GroupType: number;
  BannerType: number;
  Name: string;
  Background: string;
  Icon: string;
  Rewards: [type: number, id: number, n: number][];
  recharge: number;
  NumMax: number;
  IsShow: number;
  Bonus: number;
  Priority: number;
}

/** How often a group of gifts can be bought again. */
export interface ShopGiftGroupRow {
  ID: number;
  CycleType: number;
}

/** One thing the goods page can offer. */
export interface ShopItemRow {
  ID: number;
  RewardsType: number;
  Rewards: [id: number, n: number][];
  BuyType: number;
  Price: number;
  UnlockLv: number;
  NumMax: number;
  DayNumMax: number;
  Priority: number;
  Tag: number;
  TagType: number;
  TagDiscount: number;
  TagKey: string;
}

/** One thing sold for love coins. */
export interface ShopItemLoveCoinRow {
  ID: number;
  Type: number;
  Rewards: [type: number, id: number, n: number][];
  BuyType: number;
  Price: number;
  BuyLimitTime: number;
  BuyLimitType: number;
  UnlockLv: number;
  Priority: number;
  Tag: number;
  TagType: number;
  TagDiscount: number;
  TagKey: string;
}

/** One refresh of the goods page a day. */
export interface ShopItemRePricRow {
  ID: number;
  RewardsType: number;
  Rewards: number[];
}

/** One thing sold for collectible coins. */
export interface ShopItemTokenCoinRow {
  ID: number;
  Rewards: [type: number, id: number, n: number][];
  BuyType: number;
  Price: number;
  BuyLimitTime: number;
  BuyLimitType: number;
  UnlockLv: number;
  Priority: number;
  Tag: number;
  TagType: number;
  TagDiscount: number;
  TagKey: string;
}

/** One heading of the love-coin shop. */
export interface ShopLovecoinKindRow {
  Type: number;
  Name: string;
}

/** One pack of gems. */
export interface ShopPurchaseRow {
  ID: number;
  Icon: string;
  recharge: number;
  Rewards: [item: number, n: number][];
  Extra: number[][];
}

/** One offer of the quick shop. */
export interface ShopQuickRow {
  ID: number;
  Type: number;
  Icon: string;
  RewardsType: number;
  Rewards: [id: number, n: number][];
  Recharge: number;
  Price: number;
  NumMax: number;
  Extra: number[][];
  ShopGiftGroupID: number;
}

/** One VIP card. */
export interface ShopVipRow {
  ID: number;
  Recharge: number;
  PrefaceID: number;
  UpgradeRechargeID: number;
  IsSold: number;
  UnlockLevel: number;
  priority: number;
  BuyLimit: number;
  LastTime: number;
  OfflineTime: number;
  TriggerTask: number;
  BgName: string;
  IconName: string;
  Rewards: [type: number, id: number, n: number][];
  RewardsIcon: string[];
  DayRewardsType: number;
  DayRewards: [id: number, n: number][];
  DayRewardsIcon: string[];
}

/** One bundle of furniture or staff clothes. */
export interface ShopWardrobeRow {
  ID: number;
  RewardsType: number;
  Name: string;
  Icon: string;
  Recharge: number;
  UnlockLv: number;
  Priority: number;
  Rewards: [type: number, id: number, n: number][];
  GainList: number[];
  Bonus: number[][];
}

/** The program lottery. */
export interface ShowGachaConstRow {
  ID: number;
  CostNum: number;
  PoolId: number;
}

/** One stage program. */
export interface ShowListRow {
  ID: number;
  Name: string;
  Desc: string;
  ShowPic: string;
  ShowMode: string;
  Quality: number;
  Title: number[];
  Staff: number;
  ItemId: number;
  Reward: number[];
  AddReward: number[];
  ClosingComments01: [language: string, n: number][];
  ClosingComments02: [language: string, n: number][];
}

/** One level of a stage program. */
export interface ShowListLevelRow {
  ID: number;
  Quality: number;
  ItemId: number;
}

/** One quality of stage programs. */
export interface ShowListQualityRow {
  ID: number;
  Text: string;
  Factor: number;
}

/** Nothing reads this table. */
export interface ShowPriceRow {
  ID: number;
}

/** One theme of the day for the stage. */
export interface ShowThemeRow {
  ID: number;
  ThemeName: string;
  Price: number[][];
}

/** One performing style. */
export interface ShowTitleRow {
  Id: number;
  TitleName: string;
}

/** One day of the seven-day sign-in. */
export interface SignRow {
  ID: number;
  Type: number;
  Rewards: number[];
  AdRewardsType: number;
  AdRewards: number[];
}

/** One skill of a staff member, skin or diner. */
export interface SkillRow {
  ID: number;
  Name: string;
  Desc: string;
  CastType: number;
  triggerPercent: number;
  CoolDown: number;
  CastEffect1: string;
  CastEffectSkinName1: string;
  CastEffect2: string;
  CastEffectSkinName2: string;
}

/** One change of stats for a time. */
export interface SkillBuffRow {
  ID: number;
  Target: number;
  Duration: number;
  Effect: [attribute: number, n: number][];
  ShowEffects1: string;
  ShowEffectZOrder1: string;
  ShowEffects2: string;
  ShowEffectZOrder2: string;
  ShowEffects3: string;
  ShowEffectZOrder3: number[];
}

/** One level of a skill. */
export interface SkillLevelRow {
  Id: number;
  SkillId: number;
  Level: number;
  Buffs: number[];
}

/** One kind of staff member. */
export interface StaffRow {
  ID: number;
  Room: number;
  Class: number;
  QualityType: number;
  ShowQuality: number;
  Unlock_Level: number;
  Name: string;
  ClassName: string;
  Illustrate: string;
  Personality: string;
  Icon: string;
  BaseStats: [attribute: number, n: number][];
  BaseTime: [attribute: number, n: number][];
  BaseAssets: string;
  Plot: number[];
  Meet_Talk: number;
  Jump_Get: string;
  Unlock_Text: string;
  ShowTitle: number[][];
  ShowListId: number[];
  IdleTalk: string[];
  MoveTalk: string[];
  ShowTalk: string[];
  PerformerTalk: string[];
}

/** One training level of a staff member at one quality. */
export interface StaffLevelRow {
  StaffId: number;
  Quality: number;
  Level: number;
  Star: number;
  Addition: [attribute: number, n: number][];
  UpgradeCost: [type: number, id: number, n: number][];
  FireReturn: [type: number, id: number, n: number][];
  Skills: number[];
  ShowTime: number;
}

/** One personal name for an employee. */
export interface StaffNameRow {
  ID: number;
  StaffName: string;
}

/** One level of the head hunter. */
export interface StaffPoolLevelRow {
  Id: number;
  Level: number;
  UpgradeResume: number;
  UpgradeTime: number;
  Resumes: number;
  DailyRefreshFree: number;
  DailyRefreshAd: number;
  HireDiscount: number;
  QualityFloor: number;
  HeadCountMax: number;
  RandomQuaId: number;
  RandomJobId: number;
  MaxQuality: number;
  MinAttr: number;
  MaxAttr: number;
  UpgradeCost: number[];
  RefreshItemCost: number[];
  DailyRefreshCost: number[];
  RefreshCostInc: number[][];
  QualityRange: number[][];
  StaffPool: [staff: number, n: number][];
}

/** One quality of a staff member: its skins, hire price and starting stats. */
export interface StaffQualityRow {
  StaffId: number;
  Quality: number;
  Quality2Service: number;
  HireCost: number[];
  Skin: number[];
  Attribute01: number;
  Attribute01Range: number[][];
  Attribute02: number;
  Attribute02Range: number[][];
  Attribute03: number;
  Attribute03Range: number[][];
  Attribute04: number;
  Attribute04Range: number[][];
  Attribute05: number;
  Attribute05Range: number[][];
}

/** One working place for a staff member. */
export interface StaffSlotsRow {
  ID: number;
  Room: number;
  Sort: number;
  Job: number;
  Staffs: number[];
  ChangeStaff: number;
  UnlockLv: number;
  UnlockBuildingId: number[];
  UnlockStaff: number[];
  CoordType: number;
  ZOrder: number;
  IdlePoints: number[];
  WorkPoints: [x: number, y: number][];
}

/** Nothing reads this table. */
export interface SystemMailRow {
  ID: number;
}

/** One tab of the community window. */
export interface TapJumpListRow {
  ID: number;
  Link: string;
  Banner: string;
  StartTime: number;
  EndTime: number;
}

/** One main task. */
export interface TaskRow {
  ID: number;
  ConditionType: number;
  Condition: number[];
  Desc: string;
  Rewards: [type: number, id: number, n: number][];
  NextTaskId: number;
  Jump: string;
}

/** One gift for money that is offered for a short time. */
export interface TimeLimitedGiftRow {
  ID: number;
  GiftType: number;
  Name: string;
  Icon: string;
  BtnIcon: string;
  SlogenIcon: string;
  SkillIcon: string;
  SkillText: string;
  SpineIcon: string;
  Bonus: number;
  Recharge: number;
  Rewards: [type: number, id: number, n: number][];
}

/** One destination of a trip. */
export interface TravelRow {
  ID: number;
  BackGround: string;
}

/** One thing the travel shop can offer. */
export interface TravelShopRow {
  ID: number;
  Rewards: [id: number, n: number][];
  RewardsType: number;
  BuyType: number;
  Price: number;
  NumMax: number;
  Priority: number;
}

/** Every table by name. */
export interface Tables {
  AccumulatedRewards: AccumulatedRewardsRow;
  AdConfig: AdConfigRow;
  Attribute: AttributeRow;
  Buff: BuffRow;
  ChargeReturn: ChargeReturnRow;
  Collection: CollectionRow;
  CollectionLevel: CollectionLevelRow;
  Cookbook: CookbookRow;
  CookbookGuaranteedData: CookbookGuaranteedDataRow;
  CookbookLevel: CookbookLevelRow;
  CookbookLimit: CookbookLimitRow;
  CookbookResearch: CookbookResearchRow;
  CookbookSet: CookbookSetRow;
  Currencycolumn: CurrencycolumnRow;
  Customer: CustomerRow;
  CustomerDaily: CustomerDailyRow;
  CustomerLike: CustomerLikeRow;
  CustomerLikeV2: CustomerLikeV2Row;
  CustomerPools: CustomerPoolsRow;
  CustomerSolicit: CustomerSolicitRow;
  DailyTasks: DailyTasksRow;
  DialogueConfig: DialogueConfigRow;
  DiamondPass: DiamondPassRow;
  DiamondPassBoard: DiamondPassBoardRow;
  DiamondShop: DiamondShopRow;
  DouyinMiniGame: DouyinMiniGameRow;
  Employee: EmployeeRow;
  EmployeeLevel: EmployeeLevelRow;
  EmployeeSkin: EmployeeSkinRow;
  EventPic: EventPicRow;
  EventShop: EventShopRow;
  EventSign: EventSignRow;
  EventTask: EventTaskRow;
  Events: EventsRow;
  Flower: FlowerRow;
  FlowerShop: FlowerShopRow;
  FlowerTask: FlowerTaskRow;
  FlowerWish: FlowerWishRow;
  FuncConfig: FuncConfigRow;
  Furniture: FurnitureRow;
  FurnitureLevel: FurnitureLevelRow;
  FurnitureTheme: FurnitureThemeRow;
  GameCircleConst: GameCircleConstRow;
  GameCircleSign: GameCircleSignRow;
  GameCircleTask: GameCircleTaskRow;
  GameConfig: GameConfigRow;
  GameConsole: GameConsoleRow;
  GameConsoleLimit: GameConsoleLimitRow;
  GameMap: GameMapRow;
  GardenV2CourtOrderGift: GardenV2CourtOrderGiftRow;
  GardenV2CourtOrderLEVEL: GardenV2CourtOrderLEVELRow;
  GardenV2CourtOrderTask: GardenV2CourtOrderTaskRow;
  GardenV2CourtOrderTaskLEVEL: GardenV2CourtOrderTaskLEVELRow;
  GardenV2Flower: GardenV2FlowerRow;
  GardenV2FlowerShop: GardenV2FlowerShopRow;
  GardenV2FlowerTask: GardenV2FlowerTaskRow;
  GardenV2FlowerWHLevel: GardenV2FlowerWHLevelRow;
  GardenV2LandOpen: GardenV2LandOpenRow;
  GardenV2LevelWeight: GardenV2LevelWeightRow;
  GardenV2PhoneFlowerTask: GardenV2PhoneFlowerTaskRow;
  GardenV2PhoneFlowerTaskCustom: GardenV2PhoneFlowerTaskCustomRow;
  GardenV2PhoneFlowerTaskTotal: GardenV2PhoneFlowerTaskTotalRow;
  GardenV2UnlockLand: GardenV2UnlockLandRow;
  GardenV2UnlockVase: GardenV2UnlockVaseRow;
  GiftGiving: GiftGivingRow;
  GiftPay: GiftPayRow;
  Guide: GuideRow;
  GuideStep: GuideStepRow;
  GuideTask: GuideTaskRow;
  Illustrated: IllustratedRow;
  Inspiration: InspirationRow;
  InspirationLevel: InspirationLevelRow;
  Item: ItemRow;
  ItemGetWay: ItemGetWayRow;
  Language: LanguageRow;
  Letter: LetterRow;
  LoginGift: LoginGiftRow;
  LuckyCat: LuckyCatRow;
  MixGame: MixGameRow;
  MixGameTask: MixGameTaskRow;
  NewEventGacha: NewEventGachaRow;
  NewEventGachaBoard: NewEventGachaBoardRow;
  NewEventGame: NewEventGameRow;
  NewEventGoods: NewEventGoodsRow;
  NewEventPass: NewEventPassRow;
  NewEventPassBoard: NewEventPassBoardRow;
  NewEventPassShow: NewEventPassShowRow;
  NewEventPay: NewEventPayRow;
  NewEventPic: NewEventPicRow;
  NewEventPicBoard: NewEventPicBoardRow;
  NewEventRank: NewEventRankRow;
  NewEventShopBoard: NewEventShopBoardRow;
  NewEventSign: NewEventSignRow;
  NewEventSignBoard: NewEventSignBoardRow;
  NewEventTaskBoard: NewEventTaskBoardRow;
  NewEventTasks: NewEventTasksRow;
  NewEvents: NewEventsRow;
  Npc: NpcRow;
  Npc_GuideTask: Npc_GuideTaskRow;
  PaymentName: PaymentNameRow;
  Perform: PerformRow;
  Pet: PetRow;
  PetFurniture: PetFurnitureRow;
  PetFurnitureLevel: PetFurnitureLevelRow;
  PetLevel: PetLevelRow;
  PetShop: PetShopRow;
  PetSkin: PetSkinRow;
  Plot: PlotRow;
  PlotBox: PlotBoxRow;
  PlotDialogue: PlotDialogueRow;
  PropComplete: PropCompleteRow;
  Rebate: RebateRow;
  Recharge: RechargeRow;
  RedDotMap: RedDotMapRow;
  Restaurant: RestaurantRow;
  Share: ShareRow;
  ShopClover: ShopCloverRow;
  ShopCloverKind: ShopCloverKindRow;
  ShopGacha: ShopGachaRow;
  ShopGift: ShopGiftRow;
  ShopGiftGroup: ShopGiftGroupRow;
  ShopItem: ShopItemRow;
  ShopItemLoveCoin: ShopItemLoveCoinRow;
  ShopItemRePric: ShopItemRePricRow;
  ShopItemTokenCoin: ShopItemTokenCoinRow;
  ShopLovecoinKind: ShopLovecoinKindRow;
  ShopPurchase: ShopPurchaseRow;
  ShopQuick: ShopQuickRow;
  ShopVip: ShopVipRow;
  ShopWardrobe: ShopWardrobeRow;
  ShowGachaConst: ShowGachaConstRow;
  ShowList: ShowListRow;
  ShowListLevel: ShowListLevelRow;
  ShowListQuality: ShowListQualityRow;
  ShowPrice: ShowPriceRow;
  ShowTheme: ShowThemeRow;
  ShowTitle: ShowTitleRow;
  Sign: SignRow;
  Skill: SkillRow;
  SkillBuff: SkillBuffRow;
  SkillLevel: SkillLevelRow;
  Staff: StaffRow;
  StaffLevel: StaffLevelRow;
  StaffName: StaffNameRow;
  StaffPoolLevel: StaffPoolLevelRow;
  StaffQuality: StaffQualityRow;
  StaffSlots: StaffSlotsRow;
  SystemMail: SystemMailRow;
  TapJumpList: TapJumpListRow;
  Task: TaskRow;
  TimeLimitedGift: TimeLimitedGiftRow;
  Travel: TravelRow;
  TravelShop: TravelShopRow;
}

export type TableName = keyof Tables;

import type { Point } from '@engine/geometry';
import { Configs } from './configs';
import type { GameConfigRow } from './rows';

/** Uses a day without cost and for a video, all uses of a day, and the gem price of one. */
export interface Allowance {
  free: number;
  ads: number;
  total: number;
  gems: number;
}

type Reader<T> = () => T;
type Pair = readonly number[];

/** One reader for each value; a missing row gives the last argument, or nothing. */
const tuning = {
  giftFurnitureLv1: pairs('GiftFurnitureLv1', ([id, level]) => ({
    id: id!,
    level: level!,
    inUse: true,
    unlock: true,
  })),
  queueupTimer: number('Line_up_time'),
  waitOrderTimer: number('Waiting_time'),
  waitEatTimer: number('Waiting_food_time'),
  /** Seconds before a spawner's first diner. */
  customerRefreshFirstTimer: number('Customer_refresh_firsttime'),
  /** The spawn interval at the base value of the spawn-speed stat. */
  customerRefreshTimer: values('Customer_refresh', ([baseTime, baseSpeed]) => ({
    baseTime: baseTime!,
    baseSpeed: baseSpeed!,
  })),
  cutomerBornPoints: points('CutomerBornPoints'),
  cutomerBBQBornPoints: points('BBQBornPoints'),
  /** Cumulative percent and diners per spawn, the smallest rate first. */
  cutomerRefreshNumsRate: () =>
    pairs('CutomerRefreshNumsRate', ([rate, nums]) => ({ rate: rate!, nums: nums! }))().sort((a, b) => a.rate - b.rate),
  /** Per million; the second is added for each ordinary diner since the last advanced one. */
  advancedDinerBaseRate: number('AdvancedDinerBaseRate'),
  advancedDinerUpRate: number('AdvancedDinerUpRate'),
  clientCustomDataByteSize: number('ClientCustomData'),
  eatTimer: number('Meal_time'),
  bbqTimer: number('BBQ_Time'),
  customerQueueUpPoints: points('Line_up_point'),
  bbqCustomerQueueUpPoints: points('BBQLine_up_point'),
  researchCostItems: pairs('Element_cost', ([id, nums]) => ({ id: id!, nums: nums! })),
  adInspirationReward: number('AdInspirationReward'),
  /** Stamina cap on the research board. */
  maxStamina: number('Research_energy_max'),
  staminaRecoverInterval: number('Stamina_Time'),
  ShopRefreshTime: number('StoreRefreshTime'),
  shopRefreshPrice: allowance('StoreRefreshPrice', { free: 1, ads: 3, total: 20, gems: 10 }),
  shopFreeNumLimit: number('ShopFreeNumLimit'),
  turntableMaxTimes: optionalAllowance('TurntableMaxTimes'),
  stickFlowerRefreshTimes: optionalAllowance('StickFlowerRefreshTimes'),
  rewordPoint: values('Reword_Point', ([id, nums, times]) => ({ id: id!, nums: nums!, times: times! })),
  mianCustomerStayPoints: points('Stay_Point'),
  tipJarIncome: values('TippingPoster', ([openRate, coinRate]) => ({
    openRate: openRate! / 100,
    coinRate: coinRate!,
  })),
  mixGameMaxStamina: number('OrderMax'),
  mixGameStaminaRecoverInterval: number('OrderRestoreTime'),
  mixGameTreasureChest: number('OrderBoxNum'),
  inspirationFoundTime: number('Linggan_CD'),
  gemSignConsume: number('SignConsume', 20),
  giftGivingTime: values('GiftGivingTime', ([cd, maxCd]) => ({ cd: cd!, maxCd: maxCd! })),
  giftGivingVanish: number('GiftGivingVanish'),
  /** Percent. */
  genGemPropRate: number('OrderDiamondsOdds'),
  diaInsWeights: pairs('DiaInsWeight', ([id, weight]) => ({ id: id!, weight: weight! })),
  customerMoveSpeed: number('Customer_SPD'),
  gardenShopRefresh: values('FlowerRefreshPrice', ([free, total]) => ({ free: free!, total: total! })),
  gardenRefreshDiamond: values('GardenRefreshDiamond', ([cost, add]) => ({ cost: cost!, add: add! })),
  gardenShopRefreshTime: number('GardenShopRefreshTime'),
  dailyFlowerTask: number('DailyFlowerTask'),
  dailyPhoneTask: allowance('DailyPhoneTask', { free: 1, ads: 3, total: 20, gems: 10 }),
  gardenShopGiftNums: element('GardenGiftNum', 0, 0),
  /** Videos to watch before the garden opens. */
  gardenUnlockAds: element('FlowerUnlock', 1, 3),
  travelShopRefresh: allowance('ShopRefreshTravelGem', { free: 1, ads: 3, total: 20, gems: 10 }),
  oneKeyMineStamina: number('OneKeyMineStamina', 20),
  /** Server seconds. */
  rebateEndTime: number('RebateEndTime'),
  /** `gems` holds the price of each further paid renaming. */
  petChangeName: record('PetChangeNameCost', ({ ParamNum, ParamNumArr, ParamNumArrs }) =>
    ParamNumArr.length && ParamNumArrs.length
      ? { freeTimes: ParamNum, nicknameLenth: ParamNumArr[1]!, gems: ParamNumArrs[0]! }
      : null,
  ),
  douyinMiniGameConfig: number('MiniGameConfig', 10),
  offlineIncomeDiamond: element('OfflineIncomeDiamond', 0, 50),
  /** Gem price of a buff, and how many a day can be bought. */
  manageCost: () =>
    record('ManageCost', ({ ParamNum, ParamNumArr }) =>
      ParamNumArr.length ? { gems: ParamNum, total: ParamNumArr[0]! } : null,
    )() ?? { gems: 10, total: 5 },
  pet01GameCost: allowance('Pet01GameCost', { free: 0, ads: 3, total: 99, gems: 5 }),
  pet02GameCost: allowance('Pet02GameCost', { free: 0, ads: 3, total: 99, gems: 10 }),
  pet03GameCost: allowance('Pet03GameCost', { free: 0, ads: 3, total: 99, gems: 15 }),
  pet01StrokeCost: allowance('Pet01StrokeCost', { free: 0, ads: 3, total: 99, gems: 5 }),
  pet02StrokeCost: allowance('Pet02StrokeCost', { free: 0, ads: 3, total: 99, gems: 10 }),
  pet03StrokeCost: allowance('Pet03StrokeCost', { free: 0, ads: 3, total: 99, gems: 15 }),
  staffDismissalRate: number('StaffDismissalRate'),
  monthCardMixReward: record('MonthCardMixReward', ({ ParamNumArr, ParamNumArrs }) =>
    ParamNumArr.length && ParamNumArrs.length ? { paramNumArr: ParamNumArr, paramNumArrs: ParamNumArrs } : null,
  ),
  playerCleanDuration: number('PlayerCleanDuration'),
  timelimitedGift: values('TimelimitedGift_1', (paramNumArr) => ({ paramNumArr })),
  /** Gardening experience a day. */
  gardenLevelLimit: number('GardenLevelLimit'),
  offlineMoneyTime: number('Offline_Money_time'),
  growingSpeedup: pairs('GrowingSpeedup', ([num, time]) => ({ num: num!, time: time! })),
  gameMapRedDotCheckInterval: () => 600,
  coinDropList: points('CoinDropList'),
  /** Idle seconds before the game goes to sleep, and before it shows the player what to do next. */
  sleepTime: number('SleepTime'),
  guideTime: number('GuideTime'),
  performProgramMatchAdditional: number('PerformProgramMatchAdditionl'),
  performActorMatchAdditional: number('PerformActorMatchAdditional'),
};

/**
 * The values of the table `GameConfig`. Each is read once and then kept, also when the tables are loaded again; one that is 0,
 * empty or missing is looked up again each time.
 */
export const GameConfigUtil = remembered(tuning);

type Remembered<Readers extends Record<string, Reader<unknown>>> = {
  readonly [Name in keyof Readers]: ReturnType<Readers[Name]>;
};

function remembered<Readers extends Record<string, Reader<unknown>>>(readers: Readers): Remembered<Readers> {
  const known = new Map<string, unknown>();
  const getters = Object.entries(readers).map(([name, read]) => {
    const get = () => {
      if (known.has(name)) return known.get(name);
      const value = read();
      const isSet = Array.isArray(value) ? value.length > 0 : Boolean(value);
      if (isSet) known.set(name, value);
      return value;
    };
    return [name, { get, enumerable: true }];
  });
  return Object.defineProperties({} as Remembered<Readers>, Object.fromEntries(getters));
}

function record<T>(key: string, read: (row: GameConfigRow) => T | null): Reader<T | null> {
  return () => {
    const row = Configs.get('GameConfig', 'Key', key);
    return row && read(row);
  };
}

function number(key: string, missing = 0): Reader<number> {
  return () => record(key, (row) => row.ParamNum)() ?? missing;
}

function element(key: string, index: number, missing: number): Reader<number> {
  return () => record(key, (row) => row.ParamNumArr[index] ?? null)() ?? missing;
}

function values<T>(key: string, read: (values: number[]) => T): Reader<T | null> {
  return record(key, ({ ParamNumArr }) => (ParamNumArr.length ? read(ParamNumArr) : null));
}

function pairs<T>(key: string, read: (pair: Pair) => T): Reader<T[]> {
  return () => record(key, (row) => row.ParamNumArrs.map(read))() ?? [];
}

function points(key: string): Reader<Point[]> {
  return pairs(key, ([x, y]) => ({ x: x!, y: y! }));
}

function allowance(key: string, missing: Allowance): Reader<Allowance> {
  return () =>
    record(key, ({ ParamNum: gems, ParamNumArr: [free, ads, total] }) =>
      gems && free !== undefined ? { free, ads: ads!, total: total!, gems } : null,
    )() ?? missing;
}

function optionalAllowance(key: string) {
  return record(key, ({ ParamNum: gems, ParamNumArr: [free, ads, total] }) =>
    free === undefined ? null : { free, ads: ads!, total: total!, gems },
  );
}

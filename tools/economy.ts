import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Tables as Rows, TableName } from '@/game/common/rows';
import {
  AttributeId,
  FurnitureGetPlace,
  FurnitureId,
  ItemId,
  ItemType,
  RewardsTypeItem,
  RoomType,
  TaskConditionType,
} from '@/game/common/vocabulary';

/*
 * The economy as one curve. From the named constants below it computes every price, score and income of the tables, and the way
 * of a player who always buys the next sensible thing. `node tools/balance.js` writes the former into the tables and prints the latter.
 */

export type Tables = { [Name in TableName]: Rows[Name][] };
type FurnitureLevel = Rows['FurnitureLevel'];
type Dish = Rows['Cookbook'];

/** Seconds that one meal takes a seat, a chef and a waiter, at the base speed of everybody (README.md adds them up). */
export const SEAT_SECONDS = 32;
export const CHEF_SECONDS = 7;
export const WAITER_SECONDS = 6.5;
/**
 * Tables and staff at each restaurant level; the last number holds for all later levels. Waiters are just enough to keep the tables
 * clean. A tapping player counts as one and a half of them at first, later as one. The fractions are his help to the first chefs: they
 * make the 13.2 and 15.6 dishes a minute for which the first prices were made.
 */
const TABLES = [2, 3, 4, 5, 5, 6];
const CHEFS = [1.426, 1.685, 2, 2, 2, 2, 2, 3];
const WAITERS = [2.4, 2.8, 3.4, 3.4, 3.6, 3.8];
/** Dishes a minute that the barbecue sells from its opening on, and from its second side table on. */
const GRILL = { opens: 7, first: 7, second: 9, full: 12 };

/**
 * Minutes of income that a plain piece costs, at some restaurant levels; in between they grow evenly. From level 6 on most
 * of the income is what the restaurant earned while the player was away.
 */
const PIECE_MINUTES: readonly [level: number, minutes: number][] = [
  [1, 0.83],
  [2, 0.75],
  [3, 0.68],
  [5, 1],
  [6, 4],
  [8, 15],
  [10, 25],
  [14, 52],
  [18, 105],
  [22, 185],
  [30, 720],
];
/** A better level of a piece is always dearer than the one before. */
const DEARER = 1.08;
/** Share of the income that goes into furniture; the rest hires and trains staff and pays for favours. Earlier helpers are gifts. */
const FURNITURE_SHARE = 0.75;
const FIRST_HIRING_LEVEL = 4;
const START_COINS = 1200;

/** Coins for a plain dish of restaurant level 1, and how prices rise with the level that opens a dish, its rank and its own level. */
const FIRST_PRICE = 40;
const PRICE_PER_RESTAURANT_LEVEL = 1.11;
const PRICE_PER_RANK = [0, 1, 1.25, 1.6, 2.1];
const PRICE_PER_DISH_LEVEL = 1.13;

/** Inspiration for the first step of a plain dish. */
const IDEAS = 12;
/** Up to this level a dish improves quickly; perfection takes more. */
const PERFECTED = 5;

/** Minutes of income that one advert pays; every coin reward is a percentage of it. */
const ADVERT_MINUTES = 4;
/** What a closed restaurant earns: percent of an advert an hour, and for how many minutes; both grow with each level. */
const CLOSED_PERCENT = { first: 75, more: 1 };
const CLOSED_MINUTES = { first: 240, more: 40 };
/** Share of all scores on sale that a level asks for before the next one opens. */
const ENVIRONMENT_ASKED = 0.85;
const SERVICE_ASKED = 0.65;
const TASTE_ASKED = 0.45;
/**
 * Every third level asks for more taste than comes by itself, so that it waits for ideas and research; `less` of it each level, because dishes
 * improve more slowly then. The levels between ask for no less than the one before.
 */
const TASTE_HURDLE = { first: 9, every: 3, share: 1.415, less: 0.005 };
/** Every third level after the `first` asks for better staff, by `more` for each level since then: teams get better than usual. */
const SERVICE_HURDLE = { first: 8, every: 3, more: 0.02 };
/** Restaurant level at which a quality of staff is common. */
const QUALITY_LEVEL = [1, 7, 10, 13, 16, 19, 22, 25, 28, 30];
/** Service of the first chef, of each of the friends who join on the way, and what training adds. */
const FIRST_SERVICE = 20;
const FRIEND_SERVICE = 40;
const TRAINING = 1.25;

/** Minutes of income for a new employee of the common quality. */
const HIRING_MINUTES = 0.7;
/** Training manuals for the first step at the lowest quality; each step and each quality takes more. Who leaves gives them back. */
const MANUALS = 0.1;
const MANUALS_PER_QUALITY = 1.6;

/**
 * From this restaurant level on, main tasks pay a share of what the pieces cost that they ask for, other errands less; but never fewer
 * per cent of an advert than in the first hour.
 */
const FIRST_LEVEL_BY_PRICE = 6;
const TASK_SHARE = { piece: 0.1, errand: 0.035 };
const LEAST_SHARE = { level: 8, other: 4 };
/**
 * What main tasks ask for at the first restaurant levels of dear pieces costs this share, or the first hour would end with saving, and the
 * barbecue, which earns nothing before it has a table, would begin with it.
 */
const EASED: Partial<Record<number, number>> = { 6: 0.5, 7: 0.15, 8: 0.3 };

const GEM_LEVEL = 20;
const CLOVER_LEVEL = 60;
/** How much dearer than its neighbours a piece is. */
const WEIGHTS: Partial<Record<number, number>> = {
  [FurnitureId.KITCHEN_CAR]: 1.4,
  [FurnitureId.DINING_TABLE_BEGIN]: 0.7,
  // Tables in the sun, under the trees, by the meadow and by the fence
  14: 1.1,
  15: 1.1,
  16: 1.2,
  17: 1.2,
  [FurnitureId.DINING_TABLE_END]: 1.2,
  [FurnitureId.BBQ_MAIN_TABLE]: 1.5,
  [FurnitureId.BARBECUE_TABLE_BEGIN]: 1.2,
  [FurnitureId.BARBECUE_TABLE_END]: 1.2,
  [FurnitureId.STAGE]: 1.5,
  [FurnitureId.GARDEN_HOUSE]: 1.3,
  [FurnitureId.PLANTS]: 0.7,
  // Menu board and garden fence
  12: 0.8,
  22: 0.8,
};

/** Changes the tables themselves. */
export function balance(tables: Tables) {
  priceDishes(tables);
  priceFurniture(tables);
  priceStaff(tables);
  setLevels(tables);
  payTasks(tables);
  easeFirstEvening(tables);
}

/** Coins a minute that a restaurant of this level earns. */
function incomeOf(level: number, tables: Tables) {
  return dishesAMinute(level, tables) * meanPrice(level, tables);
}

/** Dishes that are sold in a minute while the player taps along. */
export function dishesAMinute(level: number, { GameConfig }: Pick<Tables, 'GameConfig'>) {
  const tuning = (key: string) => GameConfig.find((row) => row.Key === key)!;
  const [seconds, speed] = tuning('Customer_refresh').ParamNumArr as [number, number];
  const batches = tuning('CutomerRefreshNumsRate').ParamNumArrs as [number, number][];
  const batch = batches.reduce((sum, [rate, count], i) => sum + ((rate - (batches[i - 1]?.[0] ?? 0)) / 100) * count, 0);
  const guests = (60 / (seconds / speed)) * batch;
  const seats = (4 * at(TABLES, level) * 60) / SEAT_SECONDS;
  const skill = 1 + 0.08 * qualityAt(level);
  const kitchen = (at(CHEFS, level) * 60 * skill) / CHEF_SECONDS;
  const service = (at(WAITERS, level) * 60 * skill) / WAITER_SECONDS;
  const grill = level < GRILL.opens ? 0 : level < GRILL.second ? GRILL.first : GRILL.full;
  return Math.min(guests, seats, kitchen, service) + grill;
}

function meanPrice(level: number, { Cookbook, CookbookLevel }: Tables) {
  const price = new Map(CookbookLevel.map((row) => [`${row.ID}.${row.Level}`, row.Price]));
  const known = Cookbook.filter((dish) => dish.Unlockrank <= level && !dish.LimitedType);
  return known.reduce((sum, dish) => sum + price.get(`${dish.ID}.${dishLevelAt(level, dish)}`)!, 0) / known.length;
}

const at = (list: readonly number[], level: number) => list[Math.min(level, list.length) - 1]!;
const qualityAt = (level: number) => QUALITY_LEVEL.filter((from) => from <= level).length;
const dishLevelAt = (level: number, dish: Dish) =>
  Math.min(dish.Maxlevel, 1 + Math.floor((level - dish.Unlockrank) * 0.4));

/** Prices end in zeros, as people like them. */
function round(value: number, coarsest = Number.POSITIVE_INFINITY) {
  const step = Math.min(coarsest, 10 ** Math.max(0, Math.floor(Math.log10(Math.max(1, value))) - 1));
  return Math.max(1, Math.round(value / step) * step);
}

function priceDishes({ Cookbook, CookbookLevel }: Tables) {
  const dishes = new Map(Cookbook.map((dish) => [dish.ID, dish]));
  for (const row of CookbookLevel) {
    const { Rank, Unlockrank, Maxlevel } = dishes.get(row.ID)!;
    const first = FIRST_PRICE * PRICE_PER_RESTAURANT_LEVEL ** (Unlockrank - 1) * PRICE_PER_RANK[Rank]!;
    row.Price = Math.round(first * PRICE_PER_DISH_LEVEL ** (row.Level - 1));
    row.Taste = Math.round((5 + 0.5 * (Unlockrank - 1)) * PRICE_PER_RANK[Rank]! * (1 + 0.5 * (row.Level - 1)));
    const ideas = IDEAS * row.Level ** 1.7 * Math.max(1, row.Level / PERFECTED) ** 2;
    row.Cost = row.Level < Maxlevel ? round(ideas * PRICE_PER_RANK[Rank]! * (1 + 0.1 * (Unlockrank - 1))) : 0;
  }
}

function priceFurniture(tables: Tables) {
  const scores = new Map<number, number>();
  const formerPrices = new Map<number, number>();
  for (const { Level } of tables.Restaurant) {
    const coins = incomeOf(Level, tables) * pieceMinutes(Level);
    for (const row of tables.FurnitureLevel.filter((row) => row.Level > 0 && row.Unlockrank === Level)) {
      const weight = (WEIGHTS[row.ClassId] ?? 1) * (1 + 0.04 * (row.Level - 1));
      const prices: Partial<Record<number, number>> = {
        [ItemId.COIN]: coins * weight,
        [ItemId.GEM]: GEM_LEVEL * row.Level ** 1.5,
        [ItemId.GARDEN_CURRENCY]: CLOVER_LEVEL * row.Level ** 1.6,
      };
      const least = (formerPrices.get(row.ClassId) ?? 0) * DEARER;
      row.Cost = isOnSale(row) && !isGiven(row) ? round(Math.max(prices[row.Resource]!, least)) : 0;
      if (row.Cost) formerPrices.set(row.ClassId, row.Cost);
      setScore(row, 10 * weight * (1 + 0.15 * (Level - 1)), scores);
    }
  }
}

function pieceMinutes(level: number) {
  const next = PIECE_MINUTES.findIndex(([at]) => at >= level);
  const [to, high] = PIECE_MINUTES[next]!;
  const [from, low] = PIECE_MINUTES[Math.max(0, next - 1)]!;
  return to === from ? high : low * (high / low) ** ((level - from) / (to - from));
}

/** What a new player owns from the start: the first level of these costs nothing. */
const GIVEN: readonly number[] = [
  FurnitureId.MAIN_STOVE,
  FurnitureId.WORKSPACE,
  FurnitureId.KITCHEN_CAR,
  FurnitureId.TIP_JAR,
  FurnitureId.WISH_POOL,
  FurnitureId.GAME_CONSOLE,
  FurnitureId.WAREHOUSE,
  FurnitureId.WORKBENCH,
  FurnitureId.FARMLAND_BEGIN,
  FurnitureId.WISHING_BOTTLE,
  FurnitureId.GROWING_ROOM,
  FurnitureId.VASE_BEGIN,
  FurnitureId.GARDEN_HOUSE,
  FurnitureId.PARCEL,
  FurnitureId.DINING_CAR_MAP,
  FurnitureId.GARDEN_MAP,
  FurnitureId.BARBECUE_MAP,
  FurnitureId.PET_BOX,
  FurnitureId.DAILY_SALE,
  FurnitureId.COURT_ORDER,
];
/** Those of them that have a score. */
const GIFTS: readonly number[] = [FurnitureId.MAIN_STOVE, FurnitureId.WORKSPACE, FurnitureId.KITCHEN_CAR];

const isGiven = (row: FurnitureLevel) => row.Level === 1 && GIVEN.includes(row.ClassId);
const isOnSale = (row: FurnitureLevel) => row.GetPlace === FurnitureGetPlace.RES;
const isForCoins = (row: FurnitureLevel) => isOnSale(row) && row.Resource === ItemId.COIN;

/** A level's score counts in place of the level before; grounds raise the score of everything else instead. */
function setScore(row: FurnitureLevel, gain: number, scores: Map<number, number>) {
  const [stat] = row.AddAttri[0]!;
  const before = scores.get(row.ClassId) ?? 0;
  const added =
    isGiven(row) && !GIFTS.includes(row.ClassId) ? 0 : stat === AttributeId.ENVIRONMENT_BONUS ? 300 : Math.round(gain);
  scores.set(row.ClassId, before + added);
  row.AddAttri = [[stat, before + added]];
}

function priceStaff(tables: Tables) {
  const income = (quality: number) => incomeOf(Math.max(2, QUALITY_LEVEL[quality - 1]!), tables);
  for (const row of tables.StaffQuality) {
    row.HireCost = [ItemType.ITEM, ItemId.COIN, round(income(row.Quality) * HIRING_MINUTES)];
    if (row.Attribute04) row.Attribute04Range = [[round(income(row.Quality) * 2), round(income(row.Quality) * 3)]];
  }
  let returned = 0;
  for (const row of tables.StaffLevel) {
    const { Quality, Level, UpgradeCost, FireReturn } = row;
    if (Level === 1) returned = 0;
    row.FireReturn = [FireReturn[0]!, ...manuals(returned)];
    if (!UpgradeCost.length) continue;
    const needed = Math.round(MANUALS * Level * Quality ** MANUALS_PER_QUALITY);
    row.UpgradeCost = [[ItemType.ITEM, ItemId.COIN, round(income(Quality) * (0.3 + 0.3 * Level))], ...manuals(needed)];
    returned += needed;
  }
}

const manuals = (nums: number): [number, number, number][] =>
  nums ? [[ItemType.ITEM, ItemId.TRAINING_MANUAL, nums]] : [];

function setLevels(tables: Tables) {
  let service = 0;
  let taste = 0;
  for (const row of tables.Restaurant) {
    const income = incomeOf(row.Level, tables);
    row.AdvertisingCoins = round(income * ADVERT_MINUTES);
    row.MaxStoreCoin = round(row.AdvertisingCoins * 24);
    row.RefreshCostumerTimer = CLOSED_PERCENT.first + CLOSED_PERCENT.more * (row.Level - 1);
    row.OfflineProfitDuration = CLOSED_MINUTES.first + CLOSED_MINUTES.more * (row.Level - 1);
    row.EnvironmentScore = round(environmentAt(row.Level, tables) * ENVIRONMENT_ASKED, 100);
    service = Math.max(service, serviceAt(row.Level, tables));
    row.ServiceScore = service;
    taste = Math.max(taste, tasteAt(row.Level, tables));
    row.TasteScore = taste;
  }
}

/** The score of a player who owns every level that coins buy. */
function environmentAt(level: number, { FurnitureLevel }: Tables) {
  const rows = FurnitureLevel.filter((row) => row.Level > 0 && row.Unlockrank <= level && isForCoins(row));
  return scoreOf(new Map(rows.map((row) => [row.ClassId, row])).values());
}

/** Environment score of these furniture levels in use. */
function scoreOf(rows: Iterable<FurnitureLevel>) {
  const score = { plain: 0, bonus: 0 };
  for (const { AddAttri } of rows) {
    const [stat, gain] = AddAttri[0]!;
    score[stat === AttributeId.ENVIRONMENT_BONUS ? 'bonus' : 'plain'] += gain;
  }
  return score.plain * (1 + score.bonus / 10_000);
}

/** What the places at work bring with staff of the usual quality, half trained. A new place is filled well over a few levels. */
function serviceAt(level: number, { Furniture, StaffPoolLevel, StaffSlots }: Tables) {
  if (level === 1) return FIRST_SERVICE;
  const opens = ({ UnlockLv, UnlockBuildingId: [piece], Room }: Rows['StaffSlots']) =>
    Math.max(
      UnlockLv,
      Furniture.find((row) => row.ID === piece)?.Unlockcondition ?? 1,
      Room === RoomType.BBQ ? GRILL.opens : 1,
    );
  const places = StaffSlots.filter(
    (slot) => slot.Room < RoomType.GARDEN && !slot.UnlockStaff.length && opens(slot) <= level,
  );
  const filled = places.reduce((sum, slot) => sum + Math.min(1, (level - opens(slot) + 1) / 4), 0);
  const friends = Math.min(level - 1, 3) * FRIEND_SERVICE;
  const { first, every, more } = SERVICE_HURDLE;
  const isHurdle = level >= first && (level - first) % every === 0;
  const asked = SERVICE_ASKED * (isHurdle ? 1 + more * (level - first) : 1);
  return round((filled * memberScoreAt(level, StaffPoolLevel) * TRAINING + friends) * asked);
}

/** Rises evenly from one common quality to the next. */
function memberScoreAt(level: number, pools: readonly Rows['StaffPoolLevel'][]) {
  const quality = qualityAt(level);
  const [from, to] = [QUALITY_LEVEL[quality - 1]!, QUALITY_LEVEL[quality] ?? Infinity];
  const score = (step: number) => (pools[step - 1]!.MinAttr + pools[step - 1]!.MaxAttr) / 2;
  return (
    score(quality) + (to === Infinity ? 0 : ((level - from) / (to - from)) * (score(quality + 1) - score(quality)))
  );
}

/** Part of the dishes that research can bring by then, at their usual level. */
function tasteAt(level: number, { Cookbook, CookbookLevel }: Tables) {
  const taste = new Map(CookbookLevel.map((row) => [`${row.ID}.${row.Level}`, row.Taste]));
  const known = Cookbook.filter((dish) => dish.Unlockrank <= level && !dish.LimitedType);
  const all = known.reduce((sum, dish) => sum + taste.get(`${dish.ID}.${dishLevelAt(level, dish)}`)!, 0);
  const { first, every, share, less } = TASTE_HURDLE;
  const isHurdle = level >= first && (level - first) % every === 0;
  const asked = isHurdle ? share - less * (level - first) : Math.min(TASTE_ASKED, 0.2 + 0.1 * level);
  return level === 1 ? 10 : round(all * asked);
}

/** Pieces that the tasks ask for pay a share of their price; a new level pays as much as the last of them, other errands less. */
function payTasks({ Task, Restaurant, FurnitureLevel }: Tables) {
  let level = 1;
  let price = 0;
  for (const { ConditionType, Condition, Rewards } of Task) {
    const [goal = 0, step] = Condition;
    const isPiece = ConditionType === TaskConditionType.UNLOCK_FURNITURE;
    const isLevel = ConditionType === TaskConditionType.RESTAURANT_UPGRADE;
    if (isPiece) price = FurnitureLevel.find((row) => row.ClassId === goal && row.Level === step)!.Cost;
    const share = isPiece || isLevel ? TASK_SHARE.piece : TASK_SHARE.errand;
    const least = isLevel ? LEAST_SHARE.level : LEAST_SHARE.other;
    const coins = Rewards.find(([kind]) => kind === RewardsTypeItem.COIN);
    if (level >= FIRST_LEVEL_BY_PRICE && coins)
      coins[2] = Math.max(least, round((100 * price * share) / Restaurant[level - 1]!.AdvertisingCoins));
    if (isLevel) level = goal;
  }
}

function easeFirstEvening({ Task, FurnitureLevel }: Tables) {
  for (const row of FurnitureLevel) {
    const isAsked = Task.some(
      ({ ConditionType, Condition: [piece, level] }) =>
        ConditionType === TaskConditionType.UNLOCK_FURNITURE && piece === row.ClassId && level === row.Level,
    );
    if (isAsked) row.Cost = round(row.Cost * (EASED[row.Unlockrank] ?? 1));
  }
}

/** A player who always buys the cheapest piece and levels up as soon as the environment allows, second by second. */
export function timeline(tables: Tables) {
  const owned = new Map(
    GIFTS.map((id) => [id, tables.FurnitureLevel.find((row) => row.ClassId === id && row.Level === 1)!]),
  );
  const had = new Set<FurnitureLevel>();
  let coins = START_COINS;
  let seconds = 0;
  return tables.Restaurant.map((level) => {
    const income = incomeOf(level.Level, tables);
    const onSale = tables.FurnitureLevel.filter(
      (row) => isForCoins(row) && row.Cost && row.Unlockrank <= level.Level && !had.has(row),
    ).sort((a, b) => a.Cost - b.Cost);
    const reward = (taskAdverts(level.Level, tables) * level.AdvertisingCoins) / onSale.length;
    const saved = (income / 60) * (level.Level < FIRST_HIRING_LEVEL ? 1 : FURNITURE_SHARE);
    const start = seconds;
    const waits = [0];
    while (scoreOf(owned.values()) < level.EnvironmentScore) {
      const next = onSale.shift()!;
      const wait = Math.max(0, Math.ceil((next.Cost - coins) / saved));
      seconds += wait;
      coins += wait * saved + reward - next.Cost;
      waits.push(wait);
      had.add(next);
      if ((owned.get(next.ClassId)?.Level ?? 0) < next.Level) owned.set(next.ClassId, next);
    }
    return {
      level: level.Level,
      start,
      seconds: seconds - start,
      income,
      bought: waits.length - 1,
      longestWait: Math.max(...waits),
    };
  });
}

/** Coins that the main tasks of a level pay, in adverts. */
function taskAdverts(level: number, { Task }: Tables) {
  const asks = ({ ConditionType, Condition: [goal = 0] }: Rows['Task'], to: number) =>
    ConditionType === TaskConditionType.RESTAURANT_UPGRADE && goal >= to;
  const goal = (to: number) => Task.findIndex((task) => asks(task, to)) + 1;
  const tasks = Task.slice(level === 1 ? 0 : goal(level), Math.max(goal(level), goal(level + 1)));
  return (
    tasks.reduce((sum, task) => sum + (task.Rewards.find(([type]) => type === RewardsTypeItem.COIN)?.[2] ?? 0), 0) / 100
  );
}

/** What a player experiences: hours of active play, buying the cheapest piece first. */
function timelineText(tables: Tables) {
  const two = (value: number) => String(value).padStart(2, '0');
  const clock = (seconds: number) =>
    `${Math.floor(seconds / 3600)}:${two(Math.floor(seconds / 60) % 60)}:${two(Math.round(seconds) % 60)}`;
  const head = ['level', 'reached at', 'lasts', 'coins a minute', 'pieces bought', 'longest wait for a piece'];
  const rows = timeline(tables).map((line) => [
    line.level,
    clock(line.start),
    clock(line.seconds),
    Math.round(line.income),
    line.bought,
    clock(line.longestWait),
  ]);
  const widths = head.map((_, column) => Math.max(...[head, ...rows].map((cells) => String(cells[column]).length)));
  const print = (cells: readonly (string | number)[]) =>
    `| ${cells.map((cell, column) => String(cell).padEnd(widths[column]!)).join(' | ')} |\n`;
  return [head, widths.map((width) => '-'.repeat(width)), ...rows].map(print).join('');
}

const folder = fileURLToPath(new URL('../assets/configs_bundle/', import.meta.url));

export function readTables(): Tables {
  const files = readdirSync(folder).filter((file) => file.endsWith('.json'));
  return Object.fromEntries(
    files.map((file) => [file.slice(0, -5), JSON.parse(readFileSync(folder + file, 'utf8'))]),
  ) as Tables;
}

/** Brings the files up to date. Returns the player's way. */
export function writeTables() {
  const tables = readTables();
  balance(tables);
  for (const name of ['Restaurant', 'FurnitureLevel', 'CookbookLevel', 'StaffQuality', 'StaffLevel', 'Task'] as const) {
    writeFileSync(`${folder}${name}.json`, `[\n${tables[name].map((row) => JSON.stringify(row)).join(',\n')}\n]\n`);
  }
  return timelineText(tables);
}

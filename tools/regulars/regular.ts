import { seededRandom } from '@engine/testing';
import { routeOf } from '@server/all-routes';
import { GameServer } from '@server/game-server';
import type { Player } from '@server/player';
import { Code, demand, Refusal } from '@server/refusal';
import { seasonOf } from '@server/rules/event-state';
import { isWithinReach } from '@server/rules/functions';
import { wantedJobs } from '@server/rules/main-task';
import { keepTime } from '@server/rules/opening-hours';
import { loadTables, type TableStore } from '@server/tables';
import { Turn } from '@server/turn';
import { bringUpToNow } from '@server/upkeep';
import { Guest, type Reply } from '@test/fixtures/guest';
import { CostType } from '@/game/common/cost-type';
import { AdConfigId, FuncId, ItemId, TaskConditionType as Kind } from '@/game/common/vocabulary';
import { dishesAMinute } from '../economy';
import { AlbumErrands } from './album-errands';
import { belongingsOf, type News, named } from './belongings';
import { heldBy, isOpenFor, type Someone } from './errands';
import { GardenErrands } from './garden-errands';
import { KitchenErrands } from './kitchen-errands';
import { LeisureErrands } from './leisure-errands';
import { SeasonErrands } from './season-errands';
import { ShopErrands } from './shop-errands';
import { StaffErrands } from './staff-errands';

/** How somebody plays: when in the day, for how many minutes, and whether with videos or bought cards. */
export interface Habit {
  name: string;
  hours: readonly number[];
  minutes: number;
  /** Videos watched in a visit. */
  videos: number;
  /** `ShopVip` rows that run all the time. */
  cards: readonly number[];
}

export const HABITS: readonly Habit[] = [
  { name: 'ten minutes a day, pays nothing', hours: [20], minutes: 10, videos: 0, cards: [] },
  { name: 'three visits a day, a few videos', hours: [8, 13, 20], minutes: 12, videos: 2, cards: [] },
  {
    name: 'two hours a day, with member cards',
    hours: [7, 10, 13, 17, 21],
    minutes: 24,
    videos: 4,
    cards: [4003, 4014],
  },
];

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const START = new Date(2027, 5, 1).getTime();
/** The first visit lasts for as long as there is something new. */
const FIRST_VISIT = 30;
/** Part of a visit that is spent among the guests; the rest goes into windows. */
const AT_WORK = 0.8;
/** Number of steps in a visit after the first day. */
const STEPS = 3;
/** What somebody finds and buys in the furniture shop in a minute, and the minutes for a round through the other windows. */
const PURCHASES = 4;
const MINUTES_FOR_CHORES = 1.5;
const MEALS_A_REQUEST = 100;
/** Gems that a player keeps when a new pet moves in. */
const GEMS_KEPT = 50;

const ITEMS: readonly [ItemId, string][] = [
  [ItemId.COIN, 'coins'],
  [ItemId.GEM, 'gems'],
  [ItemId.INSPIRATION, 'inspiration'],
  [ItemId.INSPIRATION_BOTTLE, 'idea bottles'],
  [ItemId.MEAT, 'ingredients'],
  [ItemId.SEAFOOD, 'ingredients'],
  [ItemId.VEGETABLE, 'ingredients'],
  [ItemId.FRUITS, 'ingredients'],
  [ItemId.JIN_CHA_ZI, 'golden forks'],
  [ItemId.JIN_FAN_WANG, 'golden bowls'],
  [ItemId.TRAINING_MANUAL, 'training manuals'],
  [ItemId.LUCKY_COIN, 'lucky coins'],
  [ItemId.GARDEN_CURRENCY, 'clovers'],
  [ItemId.SOIL_FOR_CULTIVATION, 'soil'],
  [ItemId.ROOTING_POWDER, 'powder'],
  [ItemId.FLOWERS_BLOOM_ROOTS_GROW_DEEPLY, 'tonic'],
  [ItemId.WAREHOUSE_EXPAND, 'planks'],
  [ItemId.GROWING_UP, 'watering cans'],
  [ItemId.LOVE_COIN, 'love coins'],
  [ItemId.COLLECTIBLE_COIN, 'antique coins'],
  [ItemId.PERFORM_TICKET, 'stage tickets'],
  [ItemId.ACTIVITY_COIN, 'shells'],
  [ItemId.SAKURA_ACTIVITY_COIN, 'petals'],
  [ItemId.NEW_YEAR_SCORE, 'firecrackers'],
];

export type Flow = Record<string, number>;
interface Evening {
  day: number;
  level: number;
  task: number;
  coins: number;
  lacks: string;
  purse: Flow;
  /** Of each currency, since the first day. */
  spent: Flow;
}

/** Somebody who plays by the real rules with the real tables, day after day. */
export class Regular implements Someone {
  /** Day → what was new: [kind, name]. */
  readonly news = new Map<number, [string, string][]>();
  readonly evenings: Evening[] = [];
  /** Currency → path → how much. */
  readonly income: Record<string, Flow> = {};
  readonly spending: Record<string, Flow> = {};
  /** Restaurant level → what had been done by then; the goals of the main tasks follow from it. */
  readonly deedsAt = new Map<number, Readonly<Flow>>();
  /** Restaurant level → the score that was the last to suffice for the next one, and what the three were then, in per cent of it. */
  readonly hurdles = new Map<number, string>();
  private hurdle = '';
  /** Visits in which no dish could be invented, because there was nothing to cook. */
  hungryVisits = 0;
  /** Visits in which nothing was new, as day and hour. */
  readonly dullVisits: [day: number, hour: number][] = [];
  /** Minutes of play without anything bought, improved or claimed. */
  longestWait = 0;
  private waiting = 0;
  private deeds = 0;
  private studies = 0;
  private meals = 0;
  /** Milliseconds since 1970. */
  private clock: number;
  private guest!: Guest;
  private readonly known = new Set<string>();
  private readonly server: GameServer;
  private readonly kitchen = new KitchenErrands(this);
  private readonly staff = new StaffErrands(this);
  private readonly garden = new GardenErrands(this);
  private readonly leisure = new LeisureErrands(this);
  private readonly shops = new ShopErrands(this);
  private readonly albums = new AlbumErrands(this);
  private readonly season = new SeasonErrands(this, (seconds) => this.stay(seconds / 60));

  constructor(
    private readonly habit: Habit,
    readonly tables: TableStore = loadTables(),
    /** The midnight before the first day. */
    private readonly start = START,
  ) {
    this.clock = start;
    this.server = new GameServer({ tables, clock: () => this.clock, random: seededRandom(5) });
  }

  get player(): Player {
    return this.guest.player;
  }

  get now() {
    return this.server.now;
  }

  private get day() {
    return Math.floor((this.clock - this.start) / DAY) + 1;
  }

  private held(item: number) {
    return heldBy(this, item);
  }

  async live(days: number) {
    for (let day = 1; day <= days; day++) {
      for (const hour of this.habit.hours) {
        this.clock = this.start + (day - 1) * DAY + hour * 60 * MINUTE;
        const known = this.known.size;
        await this.visit(this.guest ? this.habit.minutes : FIRST_VISIT);
        if (this.known.size === known) this.dullVisits.push([day, hour]);
      }
      const { level, mainTask } = this.player;
      const coins = this.held(ItemId.COIN);
      this.evenings.push({
        day,
        level,
        task: mainTask.id,
        coins,
        lacks: this.lacking()
          .map(({ name, score, goal }) => `${name} ${score} of ${goal}`)
          .join(', '),
        purse: this.purse(),
        spent: this.spent(),
      });
    }
    return this;
  }

  /** What the player has of each currency. */
  private purse() {
    const purse: Flow = {};
    for (const [item, name] of ITEMS) purse[name] = (purse[name] ?? 0) + this.held(item);
    return purse;
  }

  private spent() {
    const sum = (flow: Flow) => Object.values(flow).reduce((total, nums) => total + nums, 0);
    return Object.fromEntries(Object.entries(this.spending).map(([name, flow]) => [name, sum(flow)]));
  }

  private async visit(minutes: number) {
    this.guest = await Guest.enter(this.server);
    const studies = this.player.ever.study;
    if (this.known.size === 0) this.look();
    await this.comeIn();
    const step = this.day === 1 ? 1 : minutes / STEPS;
    const tuning = { GameConfig: this.tables.list('GameConfig') };
    for (let minute = 0; minute < minutes; minute += step) {
      this.deeds = 0;
      await this.serve(Math.round(dishesAMinute(this.player.level, tuning) * AT_WORK * step));
      await this.spend(step);
      this.stay(step);
      bringUpToNow(this.turn());
      this.waiting = this.deeds > 0 ? 0 : this.waiting + step;
      this.longestWait = Math.max(this.longestWait, this.waiting);
    }
    if (isOpenFor(this, FuncId.STUDY) && this.player.ever.study === studies) this.hungryVisits++;
  }

  /** Like the game, the open restaurant gives a sign of life every minute. */
  private stay(minutes: number) {
    const end = this.clock + minutes * MINUTE;
    while (this.clock < end) {
      this.clock = Math.min(end, this.clock + MINUTE);
      keepTime(this.turn());
    }
  }

  private turn() {
    return new Turn(this.player, this.tables, this.now, this.server.random);
  }

  /**
   * The rule behind the path, without the copy and the report that a real request needs: rules refuse before they change anything
   * that would count here. Notes what comes in and goes out.
   */
  readonly ask = async (path: string, body = {}): Promise<Reply> => {
    const turn = this.turn();
    const before = ITEMS.map(([item]) => turn.held(item));
    try {
      const route = routeOf(path)!;
      demand(!route.reports || isWithinReach(turn, path), Code.NOT_OPEN);
      const reply = route.answer(turn, body);
      this.server.settle(turn);
      for (const [index, [item, name]] of ITEMS.entries()) this.count(name, path, turn.held(item) - before[index]!);
      return { code: 0, ...reply };
    } catch (error) {
      if (error instanceof Refusal) return { code: error.code };
      throw error;
    }
  };

  private count(name: string, path: string, change: number) {
    if (change === 0) return;
    const flows = change > 0 ? this.income : this.spending;
    flows[name] ??= {};
    flows[name][path] = (flows[name][path] ?? 0) + Math.abs(change);
  }

  /** Does it, and counts it as something that the player achieved. */
  private async achieve(path: string, body = {}) {
    const { code } = await this.ask(path, body);
    if (code === 0) this.deeds++;
    return code === 0;
  }

  /** What waits for somebody who comes back. */
  private async comeIn() {
    const { player, habit } = this;
    if (player.offline.revenue > 0)
      await this.achieve('/user/offlineRevenueCollect', {
        costType: habit.videos > 0 ? CostType.VIDEO : CostType.FREE,
      });
    if (isOpenFor(this, FuncId.PARCEL)) {
      for (const { id, readStatus } of player.letters) {
        if (readStatus < 2) await this.achieve('/share/getLetterReward', { id, costType: CostType.FREE });
      }
    }
    if (isOpenFor(this, FuncId.MIX_GAME)) await this.kitchen.openChests();
    const { week, days, states } = player.sign;
    if (isOpenFor(this, FuncId.SIGN) && states[days - 1] === 0) {
      await this.achieve('/sign/reward', { id: week * 7 + days, rewardType: 0, isCompSign: false });
    }
    if (isOpenFor(this, FuncId.SHOP) && !player.today.dailyGems) await this.ask('/shop/getVipDailyFreeDiamondReward');
    for (const id of habit.cards) {
      const expireTime = this.now + DAY / 1000;
      player.shop.cards[id] = { dueSince: player.day, ...player.shop.cards[id], expireTime };
      await this.ask('/shop/getVipDayReward', { id });
    }
    for (let video = 0; video < habit.videos; video++) {
      const { code } = await this.ask('/adTask/adRewards', {
        adId: AdConfigId.QUICK_SHOP_COIN,
        costType: CostType.VIDEO,
      });
      if (code !== 0) break;
    }
  }

  /** Guests order whatever the truck knows, in turn. */
  private async serve(meals: number) {
    const { dishes, diners, level, ever } = this.player;
    for (let left = meals; left > 0; left -= MEALS_A_REQUEST) {
      const cookbookList = Array.from({ length: Math.min(left, MEALS_A_REQUEST) }, () => ({
        cookbookId: dishes[++this.meals % dishes.length]!.id,
        customerId: diners[this.meals % diners.length]!.id,
        customerUniqueId: String(this.meals),
        chefUniqueId: 1,
        cashierUniqueId: -1,
      }));
      await this.ask('/cookbook/sellV2', { cookbookList });
    }
    const bubbleIds = this.player.drops.map(({ bubbleId }) => bubbleId);
    if (bubbleIds.length) await this.ask('/skill_reward_bubble/pickUp', { bubbleIds });
    if (!this.deedsAt.has(level)) this.deedsAt.set(level, { day: this.day, ...ever });
  }

  /** Claims, then does what the main task and the windows offer. */
  private async spend(minutes: number) {
    const { kitchen, staff, garden, leisure, shops } = this;
    const can = (func: FuncId) => isOpenFor(this, func);
    for (let claims = 0; claims < 3 * minutes && this.player.mainTask.status === 1; claims++) {
      if (!(await this.achieve('/task/reward', { taskId: this.player.mainTask.id }))) break;
      this.look();
    }
    if (can(FuncId.STAFF)) await staff.lookAfterPosts();
    const { ConditionType, Condition } = this.tables.get('Task', this.player.mainTask.id)!;
    if (ConditionType === Kind.UNLOCK_FURNITURE) await this.buy(Condition[0]!, Condition[1]!);
    for (let bought = 0; bought < PURCHASES * minutes; bought++) {
      if (!(await this.grow()) && !(await this.decorate())) break;
    }

    await staff.dress();
    const wanted = wantedJobs(this.turn());
    for (let spent = 0; spent < minutes; spent += MINUTES_FOR_CHORES) {
      const done = [
        can(FuncId.INSPIRATION) && (await kitchen.scoopIdeas()),
        can(FuncId.DISH_UPGRADE) && (await kitchen.improveDish()),
        can(FuncId.PET_BOX) && (await kitchen.buyIngredients(GEMS_KEPT)),
        can(FuncId.STUDY) && (await kitchen.study(can(FuncId.BBQ) && ++this.studies % 2 ? 2 : 1)),
        can(FuncId.STAFF) && (await staff.hire(...wanted)),
        can(FuncId.STAFF) && (await staff.train(this.held(ItemId.COIN) * 0.4)),
        can(FuncId.CHESSBOARD) && (await kitchen.digBoard()),
        can(FuncId.MIX_GAME) && (await kitchen.harvest()),
        can(FuncId.LUCKY_GAME) && (await kitchen.drawToy()),
      ];
      this.deeds += done.filter(Boolean).length;
    }
    if (can(FuncId.GARDEN) && garden.firstLandIsOpen) {
      if (await garden.garden()) this.deeds++;
    }
    if (can(FuncId.SHOP)) {
      await shops.buyTreasures();
      await shops.buyGoods();
    }
    if (can(FuncId.PET_BOX)) {
      if (await leisure.adopt(GEMS_KEPT)) this.deeds++;
      await leisure.carePets();
    }
    if (can(FuncId.PERFORM)) await leisure.perform();
    if (can(FuncId.TOUR)) await leisure.travel();
    if (can(FuncId.TASK_DAILY)) await this.claimTasks();
    if (can(FuncId.CUSTOMER)) while (await kitchen.raiseGuest()) this.deeds++;
    if (can(FuncId.SUMMER_ACTIVITY)) await this.season.celebrate();
    if (can(FuncId.COLLECTION)) await this.albums.leafThrough();
    this.look();
  }

  private async buy(id: number, level: number): Promise<boolean> {
    const { Cost, Resource } = this.tables.get('FurnitureLevel', level, id)!;
    const isOwned = this.player.furniture.some((piece) => piece.id === id && piece.level === level);
    if (isOwned || this.held(Resource) < Cost) return false;
    return this.achieve('/furniture/OfPurchase', { furnitureList: [{ id, level }] });
  }

  private async grow() {
    const lacking = this.lacking();
    if (lacking.length) {
      this.hurdle = lacking.map(({ name }) => name).join(' and ');
      return false;
    }
    const shares = this.scores().map(({ score, goal }) => Math.round((100 * score) / goal));
    this.hurdles.set(this.player.level, `${this.hurdle || 'nothing'} (${shares.join(', ')} %)`);
    this.hurdle = '';
    return this.achieve('/user/upgradeRestaurant');
  }

  /** The scores that are too low for the next level. */
  private lacking() {
    return this.scores().filter(({ score, goal }) => score < goal);
  }

  private scores() {
    const { EnvironmentScore, ServiceScore, TasteScore } = this.tables.get('Restaurant', this.player.level)!;
    const { environmentScore, serviceScore, tasteScore } = this.player.scores;
    return [
      { name: 'environment', score: environmentScore, goal: EnvironmentScore },
      { name: 'service', score: serviceScore, goal: ServiceScore },
      { name: 'taste', score: tasteScore, goal: TasteScore },
    ];
  }

  /** The cheapest better piece. */
  private async decorate() {
    const { level, furniture } = this.player;
    const inUse = new Map(furniture.filter((piece) => piece.inUse).map((piece) => [piece.id, piece.level]));
    const better = this.tables.list('FurnitureLevel').filter((row) => {
      const isSold = row.GetPlace === 1 && row.Cost > 0 && row.Unlockrank <= level;
      return isSold && row.Cost <= this.held(row.Resource) && row.Level > (inUse.get(row.ClassId) ?? 0);
    });
    const open = better.filter(({ ClassId }) => this.tables.get('Furniture', ClassId)!.Unlockcondition <= level);
    const next = open.sort((a, b) => a.Cost - b.Cost)[0];
    return next !== undefined && this.buy(next.ClassId, next.Level);
  }

  private async claimTasks() {
    for (const taskType of [1, 2]) {
      const { taskList } = await this.ask('/other_task/otherTaskGetPageData', { taskType });
      for (const { id, status } of taskList) {
        if (status === 1) await this.achieve('/other_task/otherTaskDrawRewards', { taskId: id });
      }
    }
  }

  /** Notes what was not there at the last look. */
  private look() {
    const { player, tables } = this;
    const owned: News[] = [
      ...tables.list('FuncConfig').flatMap(({ ID }) => (isOpenFor(this, ID) ? [named('opens', FuncId[ID] ?? ID)] : [])),
      ...belongingsOf(player, tables),
    ];
    if (isOpenFor(this, FuncId.SUMMER_ACTIVITY)) {
      owned.push(['season', seasonOf(this.turn())]);
    }
    for (const [kind, id] of owned) {
      const key = `${kind} ${id}`;
      if (this.known.has(key)) continue;
      this.known.add(key);
      this.news.set(this.day, [...(this.news.get(this.day) ?? []), [kind, String(id)]]);
    }
  }
}

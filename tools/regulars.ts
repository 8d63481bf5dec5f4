/*
 * Simulates somebody who plays for many days, to show how fast the game gives something new.
 * `Regular.live` sets a clock for each visit, and a visit alternates between serving guests,
 * spending and moving that clock on. Every request goes through `ask`, which runs the server's own
 * rules in this process and books the currencies that come and go. `look` compares belongings with
 * those known before and so finds the news. When the days are over, `diaryOf` turns the collected
 * record into text.
 */
import { seededRandom } from '@engine/testing';
import {
  FuncId,
  ItemId,
  TaskConditionType as Kind,
  RewardsTypeItem,
  ShopBuyType,
  StaffType,
} from '@/game/common/vocabulary';
import { ROUTES } from '../server/all-routes';
import { dayNumber } from '../server/calendar';
import { GameServer } from '../server/game-server';
import type { Player } from '../server/player';
import { Refusal } from '../server/refusal';
import { Guest, type Reply } from '../server/rules/guest';
import { loadTables, type TableStore } from '../server/tables';
import { Turn } from '../server/turn';
import { bringUpToNow } from '../server/upkeep';
import { AlbumErrands } from './album-errands';
import { dishesAMinute } from './balance.js';
import { belongingsOf, type News, named } from './belongings';
import { Errands } from './errands';
import { SeasonErrands } from './season-errands';

/** How somebody plays: when in the day, for how many minutes, and whether with videos or bought cards. */
export interface Habit {
  name: string;
  /**
   * Hours of the day in rising order, since the clock is set to each in turn and should not run
   * backwards.
   */
  hours: readonly number[];
  /**
   * Length of a visit, except the very first, which takes `FIRST_VISIT`.
   */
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

/**
 * Milliseconds, like the clock of `Regular`. The server's `now` is in seconds, hence the factors
 * of 1000 further down.
 */
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/**
 * Months count from 0, so 5 is June: the first day begins at midnight, local time, on the first of
 * June.
 */
const START = new Date(2027, 5, 1).getTime();
/** The first visit lasts for as long as there is something new. */
const FIRST_VISIT = 30;
/** Part of a visit that is spent among the guests; the rest goes into windows. */
const AT_WORK = 0.8;
/** After the first day a visit passes in so many steps. */
const STEPS = 3;
/** What somebody finds and buys in the furniture shop in a minute, and the minutes for a round through the other windows. */
const PURCHASES = 4;
/**
 * A step of one minute has one round of chores; one of 10/3 minutes has three, begun at 0, 1.5 and
 * 3.
 */
const MINUTES_FOR_CHORES = 1.5;
/**
 * Larger numbers of meals are split: 250 go out as 100, 100 and 50.
 */
const MEALS_A_REQUEST = 100;
/** Gems that a player keeps when a new pet moves in. */
const GEMS_KEPT = 50;
/**
 * Days until the summer activity counts as a new season in the news.
 */
const SEASON = 14;

/**
 * Currencies that are watched. Items with the same name are added up: 100 meat and 50 seafood are
 * 150 ingredients in the purse.
 */
const ITEMS: readonly [ItemId, string][] = [
  [ItemId.COIN, 'coins'],
  [ItemId.GEM, 'gems'],
  [ItemId.INSPIRATION, 'inspiration'],
  [ItemId.MEAT, 'ingredients'],
  [ItemId.SEAFOOD, 'ingredients'],
  [ItemId.VEGETABLE, 'ingredients'],
  [ItemId.FRUITS, 'ingredients'],
  [ItemId.GARDEN_CURRENCY, 'clovers'],
  [ItemId.LOVE_COIN, 'love coins'],
  [ItemId.COLLECTIBLE_COIN, 'antique coins'],
  [ItemId.PERFORM_TICKET, 'stage tickets'],
  [ItemId.ACTIVITY_COIN, 'shells'],
  [ItemId.SAKURA_ACTIVITY_COIN, 'petals'],
  [ItemId.NEW_YEAR_SCORE, 'firecrackers'],
];

/** Whom a task wants on the team. */
const WANTED: Partial<Record<Kind, readonly StaffType[]>> = {
  [Kind.HIRE_WAITER]: [StaffType.KITCHEN_WAITER, StaffType.BBQ_WAITER],
  [Kind.HIRE_CHEF]: [StaffType.KITCHEN_CHEF, StaffType.KITCHEN_COOK, StaffType.BBQ_CHEF],
  [Kind.HIRE_CASHIER]: [StaffType.KITCHEN_CASHIER, StaffType.BBQ_CASHIER],
  [Kind.ACTOR_COUNT]: [StaffType.ACTOR],
};

/**
 * Amounts by name; the name is a currency, a path or a kind of deed, depending on where it is
 * used.
 */
type Flow = Record<string, number>;
type Evening = { day: number; level: number; task: number; coins: number; lacks: string; purse: Flow };

/** Somebody who plays by the real rules with the real tables, day after day. */
export class Regular {
  /** Day → what was new: [kind, name]. */
  readonly news = new Map<number, [string, string][]>();
  /**
   * The state at the end of each day, in order, so index 6 is day 7.
   */
  readonly evenings: Evening[] = [];
  /** Currency → path → how much. */
  readonly income: Record<string, Flow> = {};
  readonly spending: Record<string, Flow> = {};
  /** Restaurant level → what had been done by then; the goals of the main tasks follow from it. */
  readonly deedsAt = new Map<number, Readonly<Flow>>();
  /** Visits in which nothing was new, as day and hour. */
  readonly dullVisits: [day: number, hour: number][] = [];
  /** Minutes of play without anything bought, improved or claimed. */
  longestWait = 0;
  /**
   * Minutes since the last step with a deed. It is carried from visit to visit, so a wait can span
   * several days.
   */
  private waiting = 0;
  /**
   * Successes within the current step; `visit` sets it back to 0 before each.
   */
  private deeds = 0;
  /**
   * Counts only while the barbecue is open, to alternate between the two kinds of study.
   */
  private studies = 0;
  /**
   * Runs on through all visits, so dishes and guests take turns without starting over, and each
   * meal has its own number.
   */
  private meals = 0;
  private now = START;
  /**
   * Unset until the first visit; `live` recognises that visit by this. Everything that reads
   * `player` needs it.
   */
  private guest!: Guest;
  /**
   * Keys of all that was ever noticed, as kind and id. Nothing is taken out, so a thing is news
   * once.
   */
  private readonly known = new Set<string>();
  private readonly server: GameServer;
  private readonly errands: Errands;
  private readonly albums: AlbumErrands;
  private readonly season: SeasonErrands;

  constructor(
    private readonly habit: Habit,
    private readonly tables: TableStore = loadTables(),
  ) {
    // The clock is a function, so the server follows each change of `now`. The seed is fixed, so
    // the random numbers are the same in every run.
    this.server = new GameServer({ tables, clock: () => this.now, random: seededRandom(5) });
    // The helpers get functions instead of values, because each visit brings a new guest and the
    // time moves on.
    const getPlayer = () => this.player;
    const now = () => this.server.now;
    this.errands = new Errands(tables, getPlayer, this.ask, now);
    this.albums = new AlbumErrands(tables, getPlayer, this.ask);
    // The season's games take time of their own; the helper reports it in seconds and the clock
    // here counts milliseconds.
    this.season = new SeasonErrands(tables, getPlayer, this.ask, now, (seconds) => {
      this.now += seconds * 1000;
    });
  }

  private get player(): Player {
    return this.guest.player;
  }

  private get day() {
    // Counted from 1: 20:00 on the first day is 20/24 of a day after the start, rounded down to 0,
    // plus 1.
    return Math.floor((this.now - START) / DAY) + 1;
  }

  async live(days: number) {
    for (let day = 1; day <= days; day++) {
      for (const hour of this.habit.hours) {
        // The clock is set from the start and not moved on from the last visit. Day 3 at 8 o'clock
        // is two days and eight hours after the start, however long earlier visits took.
        this.now = START + (day - 1) * DAY + hour * 60 * MINUTE;
        const known = this.known.size;
        await this.visit(this.guest ? this.habit.minutes : FIRST_VISIT);
        // The set only grows, so an equal size means that nothing new was noticed.
        if (this.known.size === known) this.dullVisits.push([day, hour]);
      }
      const { level, mainTask } = this.player;
      const coins = this.errands.held(ItemId.COIN);
      this.evenings.push({
        day,
        level,
        task: mainTask.id,
        coins,
        lacks: this.lacking().join(', '),
        purse: this.purse(),
      });
    }
    return this;
  }

  /** What the player has of each currency. */
  private purse() {
    const purse: Flow = {};
    for (const [item, name] of ITEMS) purse[name] = (purse[name] ?? 0) + this.errands.held(item);
    return purse;
  }

  private async visit(minutes: number) {
    // Each visit enters anew on the same server, which keeps the player between visits.
    this.guest = await Guest.enter(this.server);
    // What a newcomer has from the beginning is noted before anything is done, as news of the
    // first day.
    if (this.known.size === 0) this.look();
    await this.comeIn();
    // The first day goes minute by minute, because much happens then. Later a visit of 10 minutes
    // has three steps of 3 minutes and 20 seconds.
    const step = this.day === 1 ? 1 : minutes / STEPS;
    for (let minute = 0; minute < minutes; minute += step) {
      this.deeds = 0;
      // If the curve gave 10 dishes a minute, a step of 10/3 minutes would serve 27: 10 × 0.8 ×
      // 10/3, rounded. The object passes itself because the curve reads `GameConfig` from it.
      await this.serve(Math.round(dishesAMinute(this.player.level, this) * AT_WORK * step));
      await this.spend(step);
      this.now += step * MINUTE;
      // Comes after the clock has moved, so that the upkeep covers the time of this step.
      bringUpToNow(this.turn());
      // One deed ends the wait for the whole step; without any, the step's minutes are added.
      this.waiting = this.deeds > 0 ? 0 : this.waiting + step;
      this.longestWait = Math.max(this.longestWait, this.waiting);
    }
    // Notes when the player was last here, at the end of the visit.
    this.player.seen = this.server.now;
  }

  /** For the curve of the economy, which reads tables by their names. */
  get GameConfig() {
    return this.tables.list('GameConfig');
  }

  private turn() {
    return new Turn(this.player, this.tables, this.server.now, this.server.random);
  }

  /**
   * The rule behind the path, without the copy and the report that a real request needs. Counts what comes in and goes out.
   * Errands ask only for what can be done, so hardly anything is refused.
   */
  private readonly ask = async (path: string, body = {}): Promise<Reply> => {
    const turn = this.turn();
    // What is held before the rule runs, in the order of `ITEMS`, so the same index finds it again
    // below.
    const before = ITEMS.map(([item]) => turn.held(item));
    try {
      const reply = ROUTES[path]!.answer(turn, body);
      this.server.settle(turn);
      // Counted after settling, so what that changes is included. Only the difference counts: a
      // request that takes 100 coins and gives 30 is booked as 70 spent.
      for (const [index, [item, name]] of ITEMS.entries()) this.count(name, path, turn.held(item) - before[index]!);
      return { code: 0, ...reply };
    } catch (error) {
      // A refusal becomes a code, as a client would get it, and books nothing. Any other error is
      // a real failure and stops the run.
      if (error instanceof Refusal) return { code: error.code };
      throw error;
    }
  };

  private count(name: string, path: string, change: number) {
    if (change === 0) return;
    // The sign chooses the side and the amount is stored without it: −300 coins add 300 to
    // `spending.coins` under that path.
    const flows = change > 0 ? this.income : this.spending;
    flows[name] ??= {};
    flows[name][path] = (flows[name][path] ?? 0) + Math.abs(change);
  }

  /** Does it, and counts it as something that the player achieved. */
  private async achieve(path: string, body = {}) {
    const { code } = await this.ask(path, body);
    // Only success counts, since `deeds` decides whether the wait is over.
    if (code === 0) this.deeds++;
    return code === 0;
  }

  /** What waits for somebody who comes back. */
  private async comeIn() {
    const { player, errands, habit } = this;
    const doubled = habit.videos > 0 ? 1 : 0;
    if (player.offline.revenue > 0) await this.achieve('/user/offlineRevenueCollect', { costType: doubled });
    if (errands.isOpen(FuncId.PARCEL)) {
      for (const { id, readStatus } of player.letters) {
        if (readStatus < 2) await this.achieve('/share/getLetterReward', { id, costType: 0 });
      }
    }
    const { week, days, states } = player.sign;
    // `days` counts from 1 and `states` from 0. The id runs on over the weeks: week 1 and day 3
    // give 10, and the state is at index 2.
    if (errands.isOpen(FuncId.SIGN) && states[days - 1] === 0) {
      await this.achieve('/sign/reward', { id: week * 7 + days, rewardType: 0, isCompSign: false });
    }
    // Sent with `ask`, like the cards and videos below, so these gifts do not end a wait.
    if (errands.isOpen(FuncId.SHOP) && !player.today.dailyGems) await this.ask('/shop/getVipDailyFreeDiamondReward');
    for (const id of habit.cards) {
      const expireTime = this.server.now + DAY / 1000;
      // Writes the card straight into the player, as no payment takes place here. An earlier
      // `nextDayRewardTime` survives the spread, while the end moves to one day from now; so the
      // card never runs out between daily visits.
      player.shop.cards[id] = { nextDayRewardTime: 0, ...player.shop.cards[id], expireTime };
      await this.ask('/shop/getVipDayReward', { id });
    }
    for (let video = 0; video < habit.videos; video++) await this.ask('/adTask/adRewards', { adId: 1, costType: 1 });
  }

  /** Guests order whatever the truck knows, in turn. */
  private async serve(meals: number) {
    const { dishes, diners, level, ever } = this.player;
    for (let left = meals; left > 0; left -= MEALS_A_REQUEST) {
      // The counter goes up in the first property and the others read the new value, so their
      // order matters. With 5 dishes and 3 guests, meal 7 is dish 2 for guest 1, both counted from
      // 0.
      const cookbookList = Array.from({ length: Math.min(left, MEALS_A_REQUEST) }, () => ({
        cookbookId: dishes[++this.meals % dishes.length]!.id,
        customerId: diners[this.meals % diners.length]!.id,
        customerUniqueId: String(this.meals),
        chefUniqueId: 1,
        cashierUniqueId: -1,
      }));
      await this.ask('/cookbook/sellV2', { cookbookList });
    }
    // Collected after the sales, so drops from the meals just served are included.
    const bubbleIds = this.player.drops.map(({ bubbleId }) => bubbleId);
    if (bubbleIds.length) await this.ask('/skill_reward_bubble/pickUp', { bubbleIds });
    // Kept from the first time that a level is seen here. The spread makes a copy, since the
    // totals in `ever` go on changing.
    if (!this.deedsAt.has(level)) this.deedsAt.set(level, { day: this.day, ...ever });
  }

  /** Claims, then does what the main task and the windows offer. */
  private async spend(minutes: number) {
    const { errands } = this;
    const can = (func: FuncId) => errands.isOpen(func);
    // At most three claims a minute, so 10 in a step of 10/3 minutes. The task is read anew each
    // time, because a claim moves on to the next one.
    for (let claims = 0; claims < 3 * minutes && this.player.mainTask.status === 1; claims++) {
      // After a refusal the status would still be 1, and trying again would only use up the
      // remaining claims.
      if (!(await this.achieve('/task/reward', { taskId: this.player.mainTask.id }))) break;
      this.look();
    }
    // Read after the claims, so it belongs to the task that is open now.
    const { ConditionType, Condition } = this.tables.get('Task', this.player.mainTask.id)!;
    // For this kind of task the condition holds the furniture's id and its level. It comes before
    // other purchases, which could use up the money.
    if (ConditionType === Kind.UNLOCK_FURNITURE) await this.buy(Condition[0]!, Condition[1]!);
    for (let bought = 0; bought < PURCHASES * minutes; bought++) {
      // Each round gives one new level or one piece, the level first. If neither is possible, more
      // rounds would change nothing.
      if (!(await this.grow()) && !(await this.decorate())) break;
    }

    // Tasks that ask for nobody in particular give an empty list, so `hire` is called without a
    // type.
    const wanted = WANTED[ConditionType as Kind] ?? [];
    for (let spent = 0; spent < minutes; spent += MINUTES_FOR_CHORES) {
      // These run one after another in this order, each with what the one before has left. A
      // closed window gives `false` and asks nothing. Study alternates between kinds 2 and 1 once
      // the barbecue is open, and training may use 40 percent of the coins held at that moment.
      const done = [
        can(FuncId.INSPIRATION) && (await errands.scoopIdeas()),
        can(FuncId.DISH_UPGRADE) && (await errands.improveDish()),
        can(FuncId.PET_BOX) && (await errands.buyIngredients(GEMS_KEPT)),
        can(FuncId.STUDY) && (await errands.study(can(FuncId.BBQ) && ++this.studies % 2 ? 2 : 1)),
        can(FuncId.STAFF) && (await errands.hire(...wanted)),
        can(FuncId.STAFF) && (await errands.train(errands.held(ItemId.COIN) * 0.4)),
        can(FuncId.CHESSBOARD) && (await errands.digBoard()),
        can(FuncId.MIX_GAME) && (await errands.harvest()),
        can(FuncId.LUCKY_GAME) && (await errands.drawToy()),
      ];
      this.deeds += done.filter(Boolean).length;
    }
    if (can(FuncId.GARDEN) && errands.firstLandIsOpen) {
      // Only `garden` counts as a deed; planting happens either way.
      if (await errands.garden()) this.deeds++;
      await errands.plant();
    }
    if (can(FuncId.SHOP)) {
      await errands.buyTreasures();
      await errands.buyGoods();
    }
    if (can(FuncId.PET_BOX)) await this.adopt();
    if (can(FuncId.PERFORM)) await errands.perform();
    if (can(FuncId.TOUR)) await errands.travel();
    if (can(FuncId.TASK_DAILY)) await this.claimTasks();
    // Goes on until no guest can be raised further; every success is a deed of its own.
    if (can(FuncId.CUSTOMER)) while (await errands.raiseGuest()) this.deeds++;
    if (can(FuncId.SUMMER_ACTIVITY)) await this.season.celebrate();
    if (can(FuncId.COLLECTION)) await this.albums.leafThrough();
    // One look at the end covers all that the step has brought since the last claim.
    this.look();
  }

  private async buy(id: number, level: number): Promise<boolean> {
    const { Cost, Resource } = this.tables.get('FurnitureLevel', level, id)!;
    const isOwned = this.player.furniture.some((piece) => piece.id === id && piece.level === level);
    // Returns before any request if exactly this level is owned or the money is short, so neither
    // shows up as a refusal.
    if (isOwned || this.errands.held(Resource) < Cost) return false;
    return this.achieve('/furniture/OfPurchase', { furnitureList: [{ id, level }] });
  }

  private async grow() {
    // With a score still too low the right side is not evaluated, so no request is sent.
    return this.lacking().length === 0 && this.achieve('/user/upgradeRestaurant');
  }

  /** The scores that are too low for the next level. */
  private lacking(): string[] {
    // The row of the current level holds what the next one demands.
    const { EnvironmentScore, ServiceScore, TasteScore } = this.tables.get('Restaurant', this.player.level)!;
    const { environmentScore, serviceScore, tasteScore } = this.player.scores;
    const scores: [string, number, number][] = [
      ['environment', environmentScore, EnvironmentScore],
      ['service', serviceScore, ServiceScore],
      ['taste', tasteScore, TasteScore],
    ];
    // A score equal to its goal is enough. Taste 120 with a goal of 150 gives "taste 120 of 150",
    // which also appears in the diary.
    return scores.flatMap(([name, score, goal]) => (score < goal ? [`${name} ${score} of ${goal}`] : []));
  }

  /** The cheapest better piece. */
  private async decorate() {
    const { level, furniture } = this.player;
    // Only pieces in use are compared; owning a better one that stands unused does not matter
    // here.
    const inUse = new Map(furniture.filter((piece) => piece.inUse).map((piece) => [piece.id, piece.level]));
    const better = this.tables.list('FurnitureLevel').filter((row) => {
      const isSold = row.GetPlace === 1 && row.Cost > 0 && row.Unlockrank <= level;
      // Affordable and of a higher level than the piece in use. Where none of that class is in
      // use, 0 stands in, so level 1 already counts as better.
      return isSold && row.Cost <= this.errands.held(row.Resource) && row.Level > (inUse.get(row.ClassId) ?? 0);
    });
    const open = better.filter(({ ClassId }) => this.tables.get('Furniture', ClassId)!.Unlockcondition <= level);
    // Sorting changes an array in place; this one comes from `filter`, so the table keeps its
    // order.
    const next = open.sort((a, b) => a.Cost - b.Cost)[0];
    return next !== undefined && this.buy(next.ClassId, next.Level);
  }

  /** First the pets themselves, then what they wear. */
  private async adopt() {
    const { pets, petSkins } = this.player;
    // The first reward of an offer decides: a pet is looked up among the pets by its id, anything
    // else among their outfits.
    const isAtHome = ([kind, id]: readonly number[]) =>
      kind === RewardsTypeItem.PET ? pets.some(({ petId }) => petId === id) : petSkins.includes(id!);
    const [next] = this.tables
      .list('PetShop')
      .filter(({ OnlyItem, BuyType, Rewards }) => OnlyItem && BuyType === ShopBuyType.Gem && !isAtHome(Rewards[0]!))
      .sort((a, b) => a.Sort - b.Sort);
    // The next offer waits until its price and the reserve are there: one for 300 gems needs 350.
    // Nothing cheaper further down is taken instead, so the gems add up for it.
    if (next && this.errands.held(ItemId.GEM) >= next.Price + GEMS_KEPT) {
      await this.achieve('/shop/buy', { type: next.ShopType, id: next.ID, costType: 0, rechargeId: 0 });
    }
    // Pets are cared for whether or not one has moved in.
    await this.errands.carePets();
  }

  private async claimTasks() {
    for (const taskType of [1, 2]) {
      const { taskList } = await this.ask('/other_task/otherTaskGetPageData', { taskType });
      for (const { id, status } of taskList) {
        // Status 1 is a task that is done but not yet claimed, as with the main task.
        if (status === 1) await this.achieve('/other_task/otherTaskDrawRewards', { taskId: id });
      }
    }
  }

  /** Notes what was not there at the last look. */
  private look() {
    const { player, tables, errands } = this;
    const owned: News[] = [
      ...tables.list('FuncConfig').flatMap(({ ID }) => (errands.isOpen(ID) ? [named('opens', FuncId[ID] ?? ID)] : [])),
      ...belongingsOf(player, tables),
    ];
    if (errands.isOpen(FuncId.SUMMER_ACTIVITY)) {
      // The number goes up every 14 days: day numbers 28 to 41 give 2 and 42 gives 3. So a new
      // round of the activity is news again.
      owned.push(['season', Math.floor(dayNumber(this.server.now) / SEASON)]);
    }
    for (const [kind, id] of owned) {
      const key = `${kind} ${id}`;
      // The first sighting alone counts, so a thing that is lost and comes back is not news.
      if (this.known.has(key)) continue;
      this.known.add(key);
      this.news.set(this.day, [...(this.news.get(this.day) ?? []), [kind, String(id)]]);
    }
  }
}

/**
 * Days on which the diary lists the whole purse; those beyond the end of a run do not appear.
 */
const PURSE_DAYS = [7, 30, 60, 100];
const pursesOf = (purse: Flow) =>
  Object.entries(purse)
    .map(([name, nums]) => `${nums} ${name}`)
    .join(', ');

/**
 * Kinds of news that come often. A day with nothing else counts as one with small news only.
 */
const IS_SMALL = ['piece', 'colleague', 'favour', 'star', 'applause', 'perfect dish'];
/**
 * Kinds that earn a day its line in the diary even after the first week.
 */
const IS_GREAT = ['level', 'opens', 'season'];

/** What somebody would tell afterwards. */
export function diaryOf(
  { name }: Habit,
  { news, evenings, dullVisits, deedsAt, longestWait, income, spending }: Regular,
): string {
  const days = evenings.map(({ day }) => day);
  const empty = days.filter((day) => !news.get(day)?.length);
  // Days without any news are counted here, too, since they have nothing bigger either.
  const plain = days.filter((day) => !news.get(day)?.some(([kind]) => !IS_SMALL.includes(kind)));
  const lines = evenings.flatMap(({ day, level, task, coins, lacks }) => {
    const all = news.get(day) ?? [];
    // Keeps the first week, every tenth day and days with great news. Day 20 stays in any case,
    // while day 23 with only furniture is left out.
    if (day > 7 && day % 10 && !all.some(([kind]) => IS_GREAT.includes(kind))) return [];
    const big = all.filter(([kind]) => !IS_SMALL.includes(kind)).map((thing) => thing.join(' '));
    // Furniture is given as a number; other small news is not mentioned in the line.
    const pieces = all.filter(([kind]) => kind === 'piece').length;
    const state = `level ${level}, task ${task}, ${coins} coins, needs ${lacks || 'nothing'}`;
    return `day ${String(day).padStart(3)}  ${state}\n         new: ${[...big, `${pieces} pieces`].join(', ')}`;
  });
  return [
    `\n=== ${name}`,
    ...lines,
    `days without anything new: ${empty.join(', ') || 'none'}`,
    `visits of the first week without anything new: ${dullVisits.filter(([day]) => day <= 7).length}`,
    `days with small news only: ${plain.length}`,
    `longest wait: ${Math.round(longestWait)} minutes of play`,
    ...evenings.flatMap(({ day, purse }) =>
      PURSE_DAYS.includes(day) ? [`has on day ${day}: ${pursesOf(purse)}`] : [],
    ),
    ...flowsOf('gets', income),
    ...flowsOf('spends', spending),
    `done when a level was reached: ${[...deedsAt].map(([level, deeds]) => `\n  ${level}: ${deedsOf(deeds)}`).join('')}`,
  ].join('\n');
}

const DEEDS = [
  'day',
  'served',
  'study',
  'dishUpgrade',
  'training',
  'mergeTask',
  'research',
  'inspiration',
  'blindBox',
  'furniture',
];
/**
 * Deeds that had not been done by then are missing from the record and appear as 0.
 */
const deedsOf = (deeds: Readonly<Flow>) => DEEDS.map((deed) => `${deed} ${deeds[deed] ?? 0}`).join(', ');

function flowsOf(verb: string, flows: Record<string, Flow>) {
  return Object.entries(flows).map(([item, flow]) => {
    const sum = Object.values(flow).reduce((a, b) => a + b, 0);
    // Largest first, so the six that are printed are the main sources or uses.
    const parts = Object.entries(flow).sort((a, b) => b[1] - a[1]);
    // Share of the whole sum: 300 of 1200 is 25 %. Since only six are shown, the shares need not
    // add up to 100. The sum is not 0, because `count` leaves out changes of 0.
    const text = parts.slice(0, 6).map(([path, nums]) => `${path.slice(1)} ${Math.round((100 * nums) / sum)} %`);
    return `${verb} ${sum} ${item}: ${text.join(', ')}`;
  });
}

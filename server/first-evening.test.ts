/*
 * Drives a game server from the first visit up to restaurant level 5, using only requests and a
 * clock the test moves itself. Each step reads the current main task from the player's state, then
 * either claims its reward or runs the chore for its condition type and serves one guest. Chores
 * may lead into each other: a purchase can turn into growing the restaurant, which picks
 * furniture, dishes or staff by the scores still short. Time passes only while serving, so the
 * minutes measured at the end count guests.
 */
import { seededRandom } from '@engine/testing';
import { Guest } from '@test/fixtures/guest';
import { expect, it } from 'vitest';
import { ItemId, TaskConditionType as Kind } from '@/game/common/vocabulary';
import { GameServer } from './game-server';
import { loadTables } from './tables';

const tables = loadTables();

/** Plays as the main tasks ask, by requests alone, and serves guests whenever something is too dear. */
class Evening {
  /**
   * Months count from zero, so 5 is June. The minutes getter repeats this date, and both must
   * change together.
   */
  private now = new Date(2027, 5, 1, 18).getTime();
  /**
   * The clock closure reads the field at each call, so adding to it moves the server's time. The
   * fixed seed makes the random draws repeatable.
   */
  private readonly server = new GameServer({
    tables,
    clock: () => this.now,
    random: seededRandom(3),
  });
  /**
   * Set by begin, which must finish before the player is read or a step is taken.
   */
  private anna!: Guest;
  private guests = 0;

  async begin() {
    this.anna = await Guest.enter(this.server);
  }

  get player() {
    return this.anna.player;
  }

  get minutes() {
    return (this.now - new Date(2027, 5, 1, 18).getTime()) / 60_000;
  }

  /** One step towards the next task. */
  async step() {
    const { id, status } = this.player.mainTask;
    // Claiming returns early: no guest is served and the clock stands still.
    if (status === 1) return this.must('/task/reward', { taskId: id });
    const { ConditionType, Condition } = tables.get('Task', id)!;
    // A condition type without a chore is skipped, leaving that step to serve a guest.
    await this.chores[ConditionType as Kind]?.(Condition);
    return this.serve();
  }

  private readonly chores: Partial<Record<Kind, (condition: number[]) => Promise<unknown>>> = {
    [Kind.UNLOCK_FURNITURE]: ([id, level]) => this.buy(id!, level!),
    [Kind.COLLECT_FURNITURE]: () => this.decorate(),
    [Kind.RESTAURANT_UPGRADE]: () => this.grow(),
    [Kind.COOKBOOK_STUDY]: () => this.study(),
    [Kind.COOKBOOK_UPGRADE]: () => this.improveDish(),
    [Kind.GAME_CONSOLE_LOTTERY]: async () => {
      await this.must('/luckyGame/lotteryPools', { refresh: false, costType: 0 });
      return this.ask('/luckyGame/lottery', { lotteryCount: 1 });
    },
    [Kind.HIRE_WAITER]: () => this.hire(),
    [Kind.HIRE_CHEF]: () => this.hire(),
    [Kind.HIRE_CASHIER]: () => this.hire(),
    [Kind.EMPLOYEE_UPGRADE]: () => this.train(),
    [Kind.COLLECT_INSPECTION]: () => this.ask('/inspirationV3/drawStorageInspirationRewards'),
    [Kind.COST_STAMINA]: async () => {
      const known = { refresh: false, isUseClientStamina: false, stamina: -1 };
      const { stamina, chessboard } = await this.must('/chessboard/new', known);
      const lid = chessboard.find(({ status }: { status: number }) => status === 0);
      // One lid is opened for one stamina: with 10 left, the request reports 9 and an open count
      // of 1.
      const opened = [{ ...lid, status: 3 }];
      return this.must('/chessboard/submitChess', { chessboard: opened, stamina: stamina - 1, openCnt: 1 });
    },
    [Kind.MIX_GAME_TASK]: () => this.harvest(),
  };

  private ask(path: string, body = {}) {
    return this.anna.ask(path, body);
  }

  /**
   * Unlike ask, which hands back refusals for the caller to handle, this ends the test on any code
   * but 0 and names the path and task.
   */
  private async must(path: string, body = {}) {
    const reply = await this.ask(path, body);
    expect(reply.code, `${path} at task ${this.player.mainTask.id}`).toBe(0);
    return reply;
  }

  private async serve() {
    this.now += 8000;
    // Dishes take turns: with three, guests 0, 1, 2 and 3 get dishes 0, 1, 2 and 0. The count
    // rises only afterwards, inside the order, where it also gives each guest a new id.
    const dish = this.player.dishes[this.guests % this.player.dishes.length]!;
    const order = {
      cookbookId: dish.id,
      customerId: 20,
      customerUniqueId: String(++this.guests),
      chefUniqueId: 1,
      cashierUniqueId: -1,
    };
    const { rewardChangeInfo } = await this.must('/cookbook/sellV2', { cookbookList: [order] });
    const drops = rewardChangeInfo.otherRewardChangeInfo.incSkillRewardBubbleList ?? [];
    for (const { bubbleId } of drops) await this.must('/skill_reward_bubble/pickUp', { bubbleIds: [bubbleId] });
  }

  private async buy(id: number, level: number): Promise<unknown> {
    // Id and level must both match, so owning level 1 of a piece does not stop the purchase of
    // level 2.
    const isOwned = this.player.furniture.some((piece) => piece.id === id && piece.level === level);
    if (isOwned) return;
    const { code } = await this.ask('/furniture/OfPurchase', { furnitureList: [{ id, level }] });
    if (code === 109) return this.grow();
    expect([0, 4, 5], `buying ${id} at level ${level}`).toContain(code);
  }

  /** Buys the cheapest piece that is open. */
  private decorate() {
    const isOpen = (id: number) => {
      const piece = tables.get('Furniture', id);
      return piece?.CanUpgrade === 1 && piece.Unlockcondition <= this.player.level;
    };
    const isOwned = (id: number, level: number) =>
      this.player.furniture.some((own) => own.id === id && own.level === level);
    // Filtering gives a new array, so the sort leaves the table's own order alone. With no row
    // left, next is undefined and nothing is bought.
    const [next] = tables
      .list('FurnitureLevel')
      .filter(
        (row) =>
          row.GetPlace === 1 && row.Resource === ItemId.COIN && row.Cost > 0 && row.Unlockrank <= this.player.level,
      )
      .filter((row) => isOpen(row.ClassId) && !isOwned(row.ClassId, row.Level))
      .sort((a, b) => a.Cost - b.Cost);
    return next ? this.buy(next.ClassId, next.Level) : Promise.resolve();
  }

  /** Does what the restaurant still lacks for its next level. */
  private async grow() {
    // The row of the current level holds the scores needed to leave it. Only the first shortfall
    // is worked on per call, in the order environment, taste, service; the upgrade is requested
    // once none remains.
    const goal = tables.get('Restaurant', this.player.level)!;
    const { environmentScore, serviceScore, tasteScore } = this.player.scores;
    if (environmentScore < goal.EnvironmentScore) return this.decorate();
    if (tasteScore < goal.TasteScore) {
      // Any code but 0 from studying, including 6 after a harvest, moves on to improving known
      // dishes.
      if ((await this.study()) !== 0) await this.improveDish();
      return;
    }
    if (serviceScore < goal.ServiceScore) {
      await this.hire();
      return this.train();
    }
    return this.must('/user/upgradeRestaurant');
  }

  /** Looks for a new dish, or for the ingredients that it takes. */
  private async study() {
    const { code } = await this.ask('/cookbook/Study', { roomType: 1 });
    if (code === 6) await this.harvest();
    return code;
  }

  private async harvest() {
    const { tasks, stamina } = await this.must('/mixGame/getProps');
    const { Condition } = tables.get('MixGameTask', tasks[0].id)!;
    // An item of level n costs 2^(n-1) taps, so levels 1 and 3 take 1 + 4 = 5. With stamina 20 the
    // requests report 15; below 5 nothing is submitted.
    const taps = Condition.reduce((sum, id) => sum + 2 ** (tables.get('MixGame', id)!.Level - 1), 0);
    if (stamina < taps) return;
    const submitProps = Condition.map((id, index) => ({ id, index, time: 0 }));
    await this.must('/mixGame/submitProps', { submitProps, stamina: stamina - taps, clickCnt: taps });
    await this.must('/mixGame/getTaskRewards', { taskId: tasks[0].id, submitProps: [], stamina: stamina - taps });
  }

  private async improveDish() {
    for (const { id } of this.player.dishes) await this.ask('/cookbook/Upgrade', { cookbookId: id });
    await this.ask('/inspirationV3/drawStorageInspirationRewards');
    await this.ask('/inspirationV3/drawQuickReturnRewards', { consumeType: 0, costType: 0 });
  }

  private async hire() {
    const open = await this.must('/new_employee/getOrRefreshResumeList', {
      isRefresh: false,
      costType: 0,
      costItemId: 0,
    });
    const waiting = open.resumeList.filter(({ isHired }: { isHired: boolean }) => !isHired);
    for (const { baseInfo } of waiting) await this.ask('/new_employee/recruit', { uniqueId: baseInfo.uniqueId });
    await this.ask('/new_employee/headHunterUpgrade');
    // Judged by the list as it was before recruiting, so new résumés are requested only on a call
    // that found nobody waiting.
    if (!waiting.length)
      await this.ask('/new_employee/getOrRefreshResumeList', { isRefresh: true, costType: 0, costItemId: 0 });
  }

  private async train() {
    for (const { uniqueId } of this.player.employees) await this.ask('/new_employee/upgrade', { uniqueId });
  }
}

it('can be played from the first table to a restaurant of level 5 by doing what the tasks ask', async () => {
  const evening = new Evening();
  await evening.begin();
  // Every step that claims nothing adds 8 seconds, so the limit of 150 minutes ends a stalled run
  // after 1125 guests.
  while (evening.player.level < 5 && evening.minutes < 150) await evening.step();
  // The loop stops as soon as level 5 is reached, so task 43 is still unclaimed, with status 1.
  expect(evening.player).toMatchObject({ level: 5, mainTask: { id: 43, status: 1 }, bag: { 75001: 1 } });
  expect(evening.player.shop.timedGifts, 'offers for money').toEqual([]);
  expect(evening.minutes, 'minutes of busy play').toBeGreaterThan(10);
});

/*
 * Plays the game from its first minute as a newcomer would, and measures how quickly she gets on.
 * Each `playOn` lets a second pass, closes the windows that have opened, taps once and takes a
 * step towards the current task; if the task cannot go on, she improves the yard or looks for
 * another chore. Whatever she achieves goes through `note`, which also restarts the clock for
 * boredom and for the longest wait. The tests play until a given minute or task and then judge the
 * times that were recorded.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { type SteppedClock, tapOn } from '@engine/testing';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test } from 'vitest';
import { AppDelegate } from '@/boot/app-delegate';
import { ProcedureStartGame } from '@/boot/procedures/procedure-start-game';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { FurnitureLevelRow } from '@/game/common/rows';
import {
  FuncId,
  ItemId,
  TaskConditionType as Kind,
  type NetHttpApi,
  StaffType,
  UIName,
} from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { DishModel } from '@/models/dishes/dish-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { TaskModel } from '@/models/tasks/task-model';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { GameMapManager } from '@/world/map/game-map-manager';
import { farewells } from '../tools/hints';
import { isOpenFor, type Someone } from '../tools/regulars/errands';
import { KitchenErrands } from '../tools/regulars/kitchen-errands';
import { StaffErrands } from '../tools/regulars/staff-errands';
import { openMainScreen, tap, viewOf } from './fixtures/main-screen';
import { Tapper } from './fixtures/tapper';

/** Seconds for which a player looks at what has been given, and for which a window of its own keeps them. */
const READING = 2;
const VISIT = 8;
/** Seconds after which a player who cannot go on with the task looks for something else. */
const PATIENCE = 15;
/**
 * Stands for a request without a reply, since `ask` has to answer with a code in either case.
 */
const REFUSED = -1;
const FIRST_DISH = 56;
/** The second main task about improving dishes. */
const MORE_IMPROVEMENTS = 27;

/** What tasks ask for beside the yard. It goes by requests. */
const ERRANDS: Partial<Record<Kind, (newcomer: Newcomer) => Promise<boolean>>> = {
  [Kind.COOKBOOK_UPGRADE]: ({ kitchen }) => kitchen.improveDish(),
  [Kind.COLLECT_INSPECTION]: ({ kitchen }) => kitchen.scoopIdeas(),
  [Kind.GAME_CONSOLE_LOTTERY]: ({ kitchen }) => kitchen.drawToy(),
  [Kind.HIRE_WAITER]: ({ staff }) => staff.hire(StaffType.KITCHEN_WAITER),
  // For a task she spends without limit; in `lookAround` training may use only half of the coins.
  [Kind.EMPLOYEE_UPGRADE]: ({ staff }) => staff.train(Number.POSITIVE_INFINITY),
  [Kind.COST_STAMINA]: ({ kitchen }) => kitchen.digBoard(),
  [Kind.MIX_GAME_TASK]: ({ kitchen }) => kitchen.harvest(),
};

async function goToTask() {
  await tap(UIName.RESTAURANT, 'btnTask');
  await tap(UIName.TASK, 'btnGo');
}

/** Follows the task bar, taps a bubble a second, and buys what the screens recommend. */
class Newcomer {
  readonly diary: string[] = [];
  /** Minutes until then. */
  readonly levelAt: Record<number, number> = {};
  /**
   * The minute at which the team first had that many members.
   */
  readonly teamAt: Record<number, number> = {};
  /** Seconds from one thing that a player can do, beside serving guests, to the next. */
  longestWait = 0;
  /** Main tasks that were done before she could read them. */
  readonly unread: number[] = [];
  /** The dish that gets all ideas, unless a task asks for improvements. */
  favourite?: number;
  private readonly start = host.clock.now();
  /**
   * In seconds since `start`, the same scale as `seconds`.
   */
  private actedAt = 0;
  /**
   * The task seen last. It begins at 0, so the first task is noted as new.
   */
  task = 0;
  private readonly hand = new Tapper();

  readonly kitchen: KitchenErrands;
  readonly staff: StaffErrands;

  private constructor(private readonly someone: Someone) {
    this.kitchen = new KitchenErrands(someone);
    this.staff = new StaffErrands(someone);
  }

  /**
   * The only way to make a newcomer, because the screen and the managers have to be set up
   * asynchronously before she can act.
   */
  static async enter() {
    const session = await openMainScreen();
    const { server, net } = session;
    AppDelegate.getInstance().onInitControllers();
    await GameSystem.get(BubbleManager).setup();
    GameSystem.get(GameMapManager).setup();
    return new Newcomer({
      tables: server.tables,
      // Getters, so that the errands see the present player and time on each access and not those
      // of the moment she entered.
      get player() {
        return session.player;
      },
      get now() {
        return server.now;
      },
      async ask(path, body = {}) {
        const reply = await net.post(path as NetHttpApi, body as never);
        // The reply is spread after the 0, so a code of its own would win.
        return reply ? { code: 0, ...reply } : { code: REFUSED };
      },
    });
  }

  get minutes() {
    return this.seconds / 60;
  }

  private get seconds() {
    return (host.clock.now() - this.start) / 1000;
  }

  get level() {
    return Zorv.modelManager.getModel(RestaurantModel)!.level;
  }

  private get coins() {
    return Zorv.modelManager.getModel(BagModel)!.getItemNumsById(ItemId.COIN);
  }

  /**
   * Windows are dealt with first, because the steps after that tap on the main screen beneath
   * them.
   */
  async playOn() {
    await game.run(1);
    await this.readNews();
    this.hand.tap();
    await this.followTask();
    // `??=` keeps the first time a size was reached; later turns with the same team change
    // nothing.
    this.teamAt[GameSystem.get(ActorManager).getActorsByType(ActorType.Staff).length] ??= this.minutes;
  }

  private note(event: string) {
    // After 425.6 seconds this gives 7:05, which is padded to five places so that the diary lines
    // up.
    const clock = `${Math.floor(this.minutes)}:${String(Math.floor(this.seconds % 60)).padStart(2, '0')}`;
    this.diary.push(`${clock.padStart(5)}  ${event}, ${Math.floor(this.coins)} coins`);
    // Has to come before `actedAt` is set, or the wait would always be 0.
    this.longestWait = Math.max(this.longestWait, this.seconds - this.actedAt);
    this.actedAt = this.seconds;
  }

  /** Gifts, new levels, and new friends who ask for a place. */
  private async readNews() {
    // Asks for the top window again after each one is closed, since another may lie beneath it or
    // follow it. It ends when there is none.
    for (let window = Zorv.uiManager.getTop(); window; window = Zorv.uiManager.getTop()) {
      const name = window.uiname as UIName;
      if (name === UIName.RESTAURANT_UPGRADE) {
        this.levelAt[this.level] = this.minutes;
        this.note(`LEVEL ${this.level}`);
      }
      await game.run(READING);
      await tap(name, farewells[name] ?? 'BtnClose');
    }
  }

  private async followTask() {
    const task = GameSystem.get(TaskModel).currentTaskInfo!;
    // Only a change of task is noted. One that is finished at first sight goes to `unread`.
    if (task.id !== this.task) {
      this.note(`task ${task.id}: ${task.getTaskDescription()}`);
      if (task.isFinished()) this.unread.push(task.id);
    }
    this.task = task.id;
    // The tap collects the finished task; its successor is looked at on the next turn.
    if (task.isFinished()) return tap(UIName.RESTAURANT, 'btnTask');
    const { ConditionType, Condition } = task.baseCfg!;
    // For furniture these are the piece and its level, while the table is asked for the level
    // first.
    const [piece, level] = Condition;
    if (ConditionType === Kind.UNLOCK_FURNITURE) {
      return this.buy(Configs.get('FurnitureLevel', level!, piece!)!, goToTask);
    }
    if (ConditionType === Kind.COOKBOOK_STUDY && this.kitchen.canStudy()) return this.inventDish();
    const errand = ERRANDS[ConditionType as Kind];
    // An errand that did nothing is not noted, so boredom keeps growing.
    if (errand && (await errand(this))) {
      await game.run(VISIT);
      return this.note(Kind[ConditionType]!);
    }
    // Guests come by themselves, so for such a task she just waits until she is bored. With other
    // tasks that are stuck she works on the yard at once.
    if (ConditionType !== Kind.SERVING_CUSTOMERS || this.isBored) return this.grow();
  }

  /**
   * Each step needs the window that the one before has opened, and the visit in between lets the
   * study finish.
   */
  private async inventDish() {
    await goToTask();
    await tap(UIName.RESEARCH, 'BtnUpgrade');
    await game.run(VISIT);
    await tap(UIName.RESEARCH_FINISH, 'BtnConfirm');
    await tap(UIName.RESEARCH, 'BtnClose1');
    this.note('invents a dish');
  }

  private get isBored() {
    return this.seconds - this.actedAt > PATIENCE;
  }

  /** Improves the yard until the restaurant can have its next level. */
  private async grow() {
    const restaurant = Zorv.modelManager.getModel(RestaurantModel)!;
    // An upgrade that is ready goes first, before any coins are spent on furniture.
    if (restaurant.getUpgradeShop()) {
      await tap(UIName.RESTAURANT, 'Lv');
      return tap(UIName.RESTAURANT_DETAILS, 'btnUpgrade');
    }
    const { level: former, environmentScore } = restaurant;
    const goal = Configs.get('Restaurant', former)!.EnvironmentScore;
    // The yard is good enough for the next level, so more furniture would not bring it closer.
    if (environmentScore >= goal) return this.lookAround();
    const [piece, level] = Zorv.modelManager.getModel(FurnitureModel)!.findCheapestFurnitureId();
    if (!piece) return this.lookAround();
    return this.buy(Configs.get('FurnitureLevel', level, piece.ID)!, () => tap(UIName.RESTAURANT, 'btnDecoration'));
  }

  /** What else there is to do: ideas, dishes, guests, and the team. */
  private async lookAround() {
    const { kitchen, staff } = this;
    // The order is the priority: the first chore that gets something done ends the turn, and the
    // others wait for another one.
    const chores: [FuncId, () => Promise<boolean>][] = [
      [FuncId.INSPIRATION, () => kitchen.scoopIdeas()],
      [FuncId.DISH_UPGRADE, () => kitchen.improveDish(this.favourite)],
      [FuncId.STUDY, () => kitchen.study()],
      [FuncId.CUSTOMER, () => kitchen.raiseGuest()],
      [FuncId.STAFF, () => staff.train(this.coins / 2)],
      [FuncId.MIX_GAME, () => kitchen.harvest()],
      [FuncId.CHESSBOARD, () => kitchen.digBoard()],
      [FuncId.LUCKY_GAME, () => kitchen.drawToy()],
    ];
    for (const [func, chore] of chores) {
      // The chore is tried only if its function is open, since `||` stops at the first true side.
      if (!isOpenFor(this.someone, func) || !(await chore())) continue;
      await game.run(VISIT);
      return this.note(FuncId[func]!);
    }
  }

  /** Buys a piece as soon as there are coins enough. `openShop` opens the window that shows the piece. */
  private async buy({ ClassId, Level, Cost, Name }: FurnitureLevelRow, openShop: () => Promise<void>) {
    // While the coins are short she waits, and turns to other chores only after 15 seconds without
    // an event.
    if (this.coins < Cost) return this.isBored ? this.lookAround() : undefined;
    await openShop();
    await game.run(1);
    // The shop has to mark the piece it was opened for. She buys what is marked, so a wrong mark
    // fails at the check below.
    tapOn(markedCell().node);
    await tap(UIName.BUILDING_DETAILS, 'BtnBuy');
    const isOwned = Zorv.modelManager.getModel(FurnitureModel)!.isPurchased(ClassId, Level);
    expect(isOwned, `${I18n.t(Name)} is the piece that the shop has marked`).toBe(true);
    this.note(`buys ${I18n.t(Name)}`);
  }
}

/** The level of a piece that the furniture shop was opened for. */
function markedCell(): UIPanel {
  // The shop is a list of rows, each with a list of its own; both levels are flattened into one
  // array of cells.
  const cells = cellsOf(viewOf(UIName.DECORATION).child<UIList>('buildingList')!).flatMap((row) =>
    cellsOf(row.child<UIList>('List')!),
  );
  return cells.find((cell) => cell.controller('ShowCtrl')!.page === 1)!;
}

/**
 * An index without a cell gives an empty array, which `flat` removes.
 */
const cellsOf = (list: UIList) => Array.from({ length: list.count }, (_, index) => list.cellAt(index) ?? []).flat();

/** Minutes between which each level is reached. */
const PACE: readonly (readonly [level: number, from: number, to: number])[] = [
  [2, 3, 6],
  [3, 7, 12],
  [4, 15, 22],
  [5, 21, 31],
];

test('who follows the task bar always has something to do, and reaches level 5 within half an hour', async () => {
  const anna = await Newcomer.enter();
  // Runs up to the latest time that `PACE` allows for level 5.
  while (anna.minutes < 31) await anna.playOn();
  process.stdout.write(`\n${anna.diary.join('\n')}\n`);

  // Both limits are exclusive. A level that was never reached is undefined and fails at the first
  // one.
  const within = (minutes: number | undefined, from: number, to: number) => {
    expect(minutes).toBeGreaterThan(from);
    expect(minutes).toBeLessThan(to);
  };
  within(anna.teamAt[2], 0.5, 3);
  within(anna.teamAt[3], 1.5, 5);
  for (const [level, from, to] of PACE) within(anna.levelAt[level], from, to);
  expect(GameSystem.get(DishModel).getDishs()[1]!.sales, 'of the first dish she has invented').toBeGreaterThan(5);
  expect(anna.unread.length, `tasks that ask for what is there already: ${anna.unread}`).toBeLessThan(4);
  expect(anna.longestWait, 'seconds').toBeLessThan(45);
}, 180_000);

test('who has put all ideas into one dish can soon do the task that asks for more improvements', async () => {
  const ben = await Newcomer.enter();
  ben.favourite = FIRST_DISH;
  // The limit of 20 minutes ends the run even if the task is never done; the check then fails, as
  // it asks for less than 15.
  while (ben.task <= MORE_IMPROVEMENTS && ben.minutes < 20) await ben.playOn();
  expect(ben.minutes).toBeLessThan(15);
}, 180_000);

test('the next day begins with the news, then with what the restaurant has earned', async () => {
  const { server } = await openMainScreen();
  (host.clock as SteppedClock).advance(20 * 3600_000);
  // The same server is handed on, so the second start finds the restaurant of the day before, 20
  // hours later.
  await openMainScreen({ server });
  new ProcedureStartGame(Zorv.procedureManager).onEnter();
  await game.run(3);
  // The revenue window follows only after the notice has been closed.
  await Zorv.uiManager.close(UIName.NOTICE);
  await game.run(1);
  expect(Number(viewOf(UIName.OFFLINE_REVENUE).child<UIText>('lbOfflineRevenue')!.text)).toBeGreaterThan(3000);
});

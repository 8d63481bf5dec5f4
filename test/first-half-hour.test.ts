import { game } from '@engine/game';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { middleOf, tapOn } from '@engine/testing';
import { takersAt } from '@engine/touch';
import type { UIList, UIPanel } from '@uikit';
import { expect, test } from 'vitest';
import { AppDelegate } from '@/boot/app-delegate';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { FurnitureLevelRow } from '@/game/common/rows';
import { ItemId, TaskConditionType as Kind, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { TaskModel } from '@/models/task/task-model';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { DiningTable } from '@/world/furniture/dining-table';
import { GameMapManager } from '@/world/map/game-map-manager';
import { openMainScreen, tap, viewOf } from './fixtures/main-screen';

/** What the yard, the furniture shop and the restaurant's level are enough for. */
const PLAYABLE = [Kind.UNLOCK_FURNITURE, Kind.SERVING_CUSTOMERS, Kind.RESTAURANT_UPGRADE, Kind.COLLECT_FURNITURE];
/** Seconds for which a player looks at what has been given. */
const READING = 2;

/** Follows the task bar, taps a bubble a second, and buys what the screens recommend. */
class Newcomer {
  readonly diary: string[] = [];
  /** Minutes until then. */
  readonly levelAt: Record<number, number> = {};
  readonly teamAt: Record<number, number> = {};
  /** Seconds for which something was too dear. */
  longestWait = 0;
  private readonly start = host.clock.now();
  private wantedSince: number | null = null;
  private task = 0;
  private readonly tapped = new Set<Node>();

  static async enter() {
    await openMainScreen();
    AppDelegate.getInstance().onInitControllers();
    await GameSystem.get(BubbleManager).setup();
    GameSystem.get(GameMapManager).setup();
    return new Newcomer();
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

  async playOn() {
    await game.run(1);
    await this.readNews();
    this.tapBubble();
    await this.followTask();
    this.teamAt[GameSystem.get(ActorManager).getActorsByType(ActorType.Staff).length] ??= this.minutes;
  }

  private note(event: string) {
    const clock = `${Math.floor(this.minutes)}:${String(Math.floor(this.seconds % 60)).padStart(2, '0')}`;
    this.diary.push(`${clock.padStart(5)}  ${event}, ${Math.floor(this.coins)} coins`);
  }

  /** Gifts, new levels, and new friends who ask for a place. */
  private async readNews() {
    for (let window = Zorv.uiManager.getTop(); window; window = Zorv.uiManager.getTop()) {
      const name = window.uiname as UIName;
      if (name === UIName.RESTAURANT_UPGRADE) {
        this.levelAt[this.level] = this.minutes;
        this.note(`LEVEL ${this.level}`);
      }
      await game.run(READING);
      await tap(name, name === UIName.PROMPT ? 'btnConfirm' : 'BtnClose');
    }
  }

  /** Goes round all that wait for a hand and are not hidden by a button. */
  private tapBubble() {
    const actors = GameSystem.get(ActorManager);
    const people = [ActorType.Diner, ActorType.Staff].flatMap((type) => actors.getActorsByType(type));
    const bubbles = [...people, ...Zorv.entityManager.getEntities(DiningTable)].flatMap(({ bubble }) => bubble ?? []);
    if (bubbles.every((bubble) => this.tapped.has(bubble))) this.tapped.clear();
    const next = bubbles.find((bubble) => !this.tapped.has(bubble));
    if (!next) return;
    this.tapped.add(next);
    const taker = takersAt(game.stage, middleOf(next)).next().value;
    if (taker && isWithin(taker, next)) tapOn(next);
  }

  private async followTask() {
    const task = GameSystem.get(TaskModel).currentTaskInfo!;
    if (task.id !== this.task) this.note(`task ${task.id}: ${task.getTaskDescription()}`);
    this.task = task.id;
    if (task.isFinished()) return tap(UIName.RESTAURANT, 'btnTask');
    const { ConditionType, Condition } = task.baseCfg!;
    expect(PLAYABLE, `what task ${task.id} asks for`).toContain(ConditionType);
    const [piece, level] = Condition;
    if (ConditionType === Kind.UNLOCK_FURNITURE) {
      return this.buy(Configs.get('FurnitureLevel', level!, piece!)!, () => tap(UIName.RESTAURANT, 'btnTask'));
    }
    if (ConditionType !== Kind.SERVING_CUSTOMERS) return this.grow();
  }

  /** Improves the yard until the restaurant can have its next level. */
  private async grow() {
    const restaurant = Zorv.modelManager.getModel(RestaurantModel)!;
    if (restaurant.getUpgradeShop()) {
      await tap(UIName.RESTAURANT, 'Lv');
      return tap(UIName.RESTAURANT_DETAILS, 'btnUpgrade');
    }
    const { level: former, environmentScore } = restaurant;
    const goal = Configs.get('Restaurant', former)!.EnvironmentScore;
    expect(environmentScore, `only the yard is missing at level ${former}`).toBeLessThan(goal);
    const [piece, level] = Zorv.modelManager.getModel(FurnitureModel)!.findCheapestFurnitureId();
    return this.buy(Configs.get('FurnitureLevel', level, piece!.ID)!, () => tap(UIName.RESTAURANT, 'btnDecoration'));
  }

  /** As soon as it is no longer too dear. `openShop`: which then marks the piece. */
  private async buy({ ClassId, Level, Cost, Name }: FurnitureLevelRow, openShop: () => Promise<void>) {
    this.wantedSince ??= this.seconds;
    if (this.coins < Cost) return;
    this.longestWait = Math.max(this.longestWait, this.seconds - this.wantedSince);
    this.wantedSince = null;
    await openShop();
    await game.run(1);
    tapOn(markedCell().node);
    await tap(UIName.BUILDING_DETAILS, 'BtnBuy');
    const isOwned = Zorv.modelManager.getModel(FurnitureModel)!.isPurchased(ClassId, Level);
    expect(isOwned, `${I18n.t(Name)} is the piece that the shop has marked`).toBe(true);
    this.note(`buys ${I18n.t(Name)}`);
  }
}

/** The level of a piece that the furniture shop was opened for. */
function markedCell(): UIPanel {
  const cells = cellsOf(viewOf(UIName.DECORATION).child<UIList>('buildingList')!).flatMap((row) =>
    cellsOf(row.child<UIList>('List')!),
  );
  return cells.find((cell) => cell.controller('ShowCtrl')!.page === 1)!;
}

const cellsOf = (list: UIList) => Array.from({ length: list.count }, (_, index) => list.cellAt(index) ?? []).flat();

function isWithin(node: Node, around: Node): boolean {
  return node === around || (node.parent !== null && isWithin(node.parent, around));
}

test('who follows the task bar has helpers after minutes, and a restaurant of level 4 within half an hour', async () => {
  const anna = await Newcomer.enter();
  while (!anna.levelAt[4] && anna.minutes < 40) await anna.playOn();
  process.stdout.write(`\n${anna.diary.join('\n')}\n`);

  const within = (minutes: number | undefined, from: number, to: number) => {
    expect(minutes).toBeGreaterThan(from);
    expect(minutes).toBeLessThan(to);
  };
  within(anna.teamAt[2], 1, 3);
  within(anna.teamAt[3], 2, 5);
  within(anna.levelAt[2], 3, 6);
  within(anna.levelAt[3], 10, 15);
  within(anna.levelAt[4], 15, 30);
  expect(anna.longestWait).toBeLessThan(120);
}, 180_000);

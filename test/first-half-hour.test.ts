import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { tapOn } from '@engine/testing';
import { expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { FurnitureLevelRow } from '@/game/common/rows';
import { Utils } from '@/game/common/utils';
import { FurnitureGetPlace, ItemId, TaskConditionType as Kind } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { TaskModel } from '@/models/task/task-model';
import '@/ui/common/introductions';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { DiningTable } from '@/world/furniture/dining-table';
import { GameMapManager } from '@/world/map/game-map-manager';
import { openWorld } from '@/world/testing';
import { logIn } from './fixtures/logged-in';

/** What the yard, the furniture shop and the restaurant's level are enough for. */
const PLAYABLE = [Kind.UNLOCK_FURNITURE, Kind.SERVING_CUSTOMERS, Kind.RESTAURANT_UPGRADE, Kind.COLLECT_FURNITURE];
/** Seconds that a player takes to buy something, and to look at gifts. */
const SHOPPING = 5;
const READING = 3;

/** Follows the task bar, taps a bubble a second, and buys whatever brings the next task or level nearer. */
class Newcomer {
  readonly diary: string[] = [];
  /** Minutes until then. */
  readonly levelAt: Record<number, number> = {};
  readonly teamAt: Record<number, number> = {};
  /** Seconds for which something was too dear. */
  longestWait = 0;
  private wantedSince: number | null = null;
  private seconds = 0;
  private task = 0;
  private readonly tapped = new Set<Node>();

  private constructor(private readonly guest: Awaited<ReturnType<typeof logIn>>) {}

  static async enter() {
    const guest = await logIn({ start: freshGame });
    vi.spyOn(Zorv.audioManager, 'playOneShot').mockResolvedValue();
    scheduler.every(0, (seconds) => GameSystem.update(seconds));
    openWorld();
    await GameSystem.get(BubbleManager).setup();
    GameSystem.get(GameMapManager).setup();
    return new Newcomer(guest);
  }

  get minutes() {
    return this.seconds / 60;
  }

  get level() {
    return Zorv.modelManager.getModel(RestaurantModel)!.level;
  }

  private get coins() {
    return Zorv.modelManager.getModel(BagModel)!.getItemNumsById(ItemId.COIN);
  }

  async playOn() {
    await this.wait(1);
    this.tapBubble();
    await this.followTask();
    this.teamAt[GameSystem.get(ActorManager).getActorsByType(ActorType.Staff).length] ??= this.minutes;
  }

  private async wait(seconds: number) {
    await game.run(seconds);
    this.seconds += seconds;
  }

  private note(event: string) {
    const clock = `${Math.floor(this.minutes)}:${String(Math.floor(this.seconds % 60)).padStart(2, '0')}`;
    this.diary.push(`${clock.padStart(5)}  ${event}, ${Math.floor(this.coins)} coins`);
  }

  /** Goes round all that wait for a hand. */
  private tapBubble() {
    const actors = GameSystem.get(ActorManager);
    const people = [ActorType.Diner, ActorType.Staff].flatMap((type) => actors.getActorsByType(type));
    const bubbles = [...people, ...Zorv.entityManager.getEntities(DiningTable)].flatMap(({ bubble }) => bubble ?? []);
    if (bubbles.every((bubble) => this.tapped.has(bubble))) this.tapped.clear();
    const next = bubbles.find((bubble) => !this.tapped.has(bubble));
    if (!next) return;
    this.tapped.add(next);
    tapOn(next);
  }

  private async followTask() {
    const task = GameSystem.get(TaskModel).currentTaskInfo!;
    if (task.id !== this.task) this.note(`task ${task.id}: ${task.getTaskDescription()}`);
    this.task = task.id;
    if (task.isFinished()) {
      const reply = await this.guest.net.reqTaskReward(task.id);
      void Utils.showRewards(reply?.rewardChangeInfo);
      return this.wait(READING);
    }
    const { ConditionType, Condition } = task.baseCfg!;
    expect(PLAYABLE, `what task ${task.id} asks for`).toContain(ConditionType);
    const [piece, level] = Condition;
    if (ConditionType === Kind.UNLOCK_FURNITURE) return this.buy(Configs.get('FurnitureLevel', level!, piece!)!);
    if (ConditionType !== Kind.SERVING_CUSTOMERS) return this.grow();
  }

  /** Improves the yard until the restaurant can have its next level. */
  private async grow() {
    const { level, environmentScore, serviceScore, tasteScore } = Zorv.modelManager.getModel(RestaurantModel)!;
    const goal = Configs.get('Restaurant', level)!;
    if (environmentScore < goal.EnvironmentScore) return this.buy(this.cheapest());
    expect(serviceScore, `service at level ${level}`).toBeGreaterThanOrEqual(goal.ServiceScore);
    expect(tasteScore, `taste at level ${level}`).toBeGreaterThanOrEqual(goal.TasteScore);
    await this.guest.net.reqUserUpgradeRestaurant();
    this.levelAt[this.level] = this.minutes;
    this.note(`LEVEL ${this.level}`);
  }

  private cheapest() {
    const furniture = Zorv.modelManager.getModel(FurnitureModel)!;
    return Configs.get('FurnitureLevel')!
      .filter((row) => row.GetPlace === FurnitureGetPlace.RES && row.Resource === ItemId.COIN && row.Cost > 0)
      .filter((row) => Math.max(row.Unlockrank, Configs.get('Furniture', row.ClassId)!.Unlockcondition) <= this.level)
      .filter((row) => !furniture.isPurchased(row.ClassId, row.Level))
      .reduce((best, row) => (row.Cost < best.Cost ? row : best));
  }

  private async buy({ ClassId: id, Level: level, Cost, Name }: FurnitureLevelRow) {
    this.wantedSince ??= this.seconds;
    if (this.coins < Cost) return;
    this.longestWait = Math.max(this.longestWait, this.seconds - this.wantedSince);
    this.wantedSince = null;
    await this.wait(SHOPPING);
    await this.guest.net.reqPurchaseOfFurniture([{ id, level, inUse: true, unlock: true }]);
    this.note(`buys ${I18n.t(Name)}`);
  }
}

test('who follows the task bar has helpers after minutes, and a restaurant of level 4 within half an hour', async () => {
  const anna = await Newcomer.enter();
  while (anna.level < 4 && anna.minutes < 40) await anna.playOn();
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

/*
 * Decides who comes to the dining car once the base class finds that guests are due: it draws a
 * number of guests, gives each a cell and a diner, and then sends the count of misses to the
 * server. That count is kept in the diner model and raises the rate of special guests until one
 * comes. An invited guest arrives by event and is created directly, without touching the count.
 */
import { host } from '@engine/host';
import type { IEventHandler } from '@/framework/event-manager';
import type { Cell } from '@/framework/world/pathfinding';
import { GameConfigUtil } from '@/game/common/game-config';
import { DinerType, EventType, FurnitureId, RoomType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { DinerData } from '@/models/diners/diner-data';
import { StatType } from '@/models/skills/stat-type';
import { ActorManager } from '@/world/actors/actor-manager';
import { announceNextVisit } from '@/world/diners/diner';
import { StatManager } from '@/world/stats/stat-manager';
import { Spawn } from './spawn';

/**
 * Tells the type checker which arguments go with this event; it has no effect at run time.
 */
declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.DAILY_SOLICIT_ADVANCED_DINER]: [diner: DinerData];
  }
}

/**
 * Rates are in millionths, so a rate of 1000 is a chance of 0.1 percent.
 */
const CERTAIN = 1_000_000;

/** Diners come alone here, some at a time. Every one without a special guest makes the next special guest likelier. */
export class DiningCarSpawn extends Spawn {
  protected readonly table = FurnitureId.DINING_TABLE_BEGIN;
  protected readonly roomSpeed = StatType.DinerCarSpawnSpeed;

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.DAILY_SOLICIT_ADVANCED_DINER, callback: this.onSolicitedDiner }];
  }

  protected onSpawnDinersPeriodically() {
    const count = drawCount();
    if (count <= 0) return;
    for (const cell of drawBornCells(count)) {
      const diner = this.drawDiner();
      if (diner) this.createDiner(diner, cell);
    }
    // Sent after the loop, so that one request carries the count as the whole group has left it.
    const data = JSON.stringify(this.dinerModel.clientDinerCustomData);
    void NetRequest.getInstance().reqNewCustomerUpdateClientCustomData(data);
  }

  protected onSpawnNpcsPeriodically() {
    void this.getSystem(ActorManager).createNpc(RoomType.KITCHEN, 'customers_bundle://Npc/Npc');
  }

  private onSolicitedDiner(diner: DinerData) {
    announceNextVisit(diner);
    for (const cell of drawBornCells(1)) this.createDiner(diner, cell);
  }

  private createDiner(diner: DinerData, cell: Cell) {
    void this.getSystem(ActorManager).createDiner(RoomType.KITCHEN, diner, 'customers_bundle://Diner/Diner', cell);
  }

  /** Undefined while the player knows nobody. */
  private drawDiner(): DinerData | undefined {
    // This is the model's own object, so changes to the count made here are the ones sent
    // afterwards.
    const custom = this.dinerModel.clientDinerCustomData;
    const { advancedDinerBaseRate, advancedDinerUpRate } = GameConfigUtil;
    // With a base of 1000, a step of 500 and 10 misses the rate is 6000, before modifiers for this
    // stat are applied.
    const rate = this.getSystem(StatManager).getStatValue(
      StatType.DinerCarAce,
      advancedDinerBaseRate + advancedDinerUpRate * custom.notGenerateCount,
    );
    const advanced = this.dinerModel.getDinersByType(DinerType.ADVANCED);
    if (advanced.length > 0 && Zorv.Utility.getRandomInt(1, CERTAIN) <= rate) {
      custom.notGenerateCount = 0;
      return Zorv.Utility.oneOf(advanced);
    }
    // Also reached when the player knows no special guest. The count stops once the rate is
    // certain, otherwise it would grow without end in that case.
    if (rate < CERTAIN) custom.notGenerateCount++;
    return Zorv.Utility.oneOf(this.dinerModel.getDinersByType(DinerType.GENERAL));
  }
}

/**
 * Takes the first row whose limit reaches the draw, so the limits have to rise from row to row.
 * With limits 50 and 100, a draw of 40 takes the first row and 90 the second; a draw above the
 * last limit gives 1.
 */
function drawCount(): number {
  const draw = 100 * host.random();
  return GameConfigUtil.cutomerRefreshNumsRate.find(({ rate }) => rate >= draw)?.nums ?? 1;
}

/** Neighbours in the list, so that those who come together do not stand on one cell. */
function drawBornCells(count: number): Cell[] {
  // Wraps round at the end: of three cells, two guests starting at index 2 get 2 and 0. Cells
  // repeat only when there are more guests than cells.
  const cells = GameConfigUtil.cutomerBornPoints;
  const first = Zorv.Utility.getRandomInt(0, cells.length - 1);
  return Array.from({ length: count }, (_, index) => cells[(first + index) % cells.length]!);
}

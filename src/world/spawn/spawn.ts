import { GameObject } from '@/framework/world/game-object';
import { GameConfigUtil } from '@/game/common/game-config';
import { EntityType, type FurnitureId } from '@/game/common/vocabulary';
import { DinerModel } from '@/models/diners/diner-model';
import { StatType } from '@/models/skills/stat-type';
import { StatManager } from '@/world/stats/stat-manager';
import { StatsComponent } from '@/world/stats/stats-component';

const SHORTEST_INTERVAL = 2;
/** Seconds between two looks at whether somebody is due. */
const LOOK_INTERVAL = 0.1;

/** Lets diners, and the special visitors that are due, into one room. */
export abstract class Spawn extends GameObject {
  /** Table without which no guests come. */
  protected abstract readonly table: FurnitureId;
  /** Changes how fast diners come to this room only. */
  protected abstract readonly roomSpeed: StatType;
  /** Seconds since diners came last. */
  private elapsed = 0;
  private sinceLook = 0;
  private isFirst = true;
  protected dinerModel!: DinerModel;
  private stat!: StatsComponent;
  private statManager!: StatManager;

  protected abstract onSpawnDinersPeriodically(): void;
  protected abstract onSpawnNpcsPeriodically(): void;

  override start() {
    this.dinerModel = this.getSystem(DinerModel);
    this.statManager = this.getSystem(StatManager);
    this.stat = this.node.get(StatsComponent)!;
    this.stat.addStat(StatType.SpawnSpeed, GameConfigUtil.customerRefreshTimer!.baseSpeed);
  }

  override update(seconds: number) {
    this.sinceLook += seconds;
    if (this.sinceLook >= LOOK_INTERVAL) this.look();
  }

  /** Counts time only while the restaurant is open. */
  private look() {
    const seconds = this.sinceLook;
    this.sinceLook = 0;
    if (!this.isOpen()) return;
    this.elapsed += seconds;
    if (this.elapsed < this.getStatValue(StatType.SpawnSpeed)) {
      this.onSpawnNpcsPeriodically();
      return;
    }
    this.elapsed = 0;
    this.isFirst = false;
    this.onSpawnDinersPeriodically();
  }

  /** Seconds until the next diners come. */
  getStatValue(stat: StatType): number {
    if (this.isFirst) return GameConfigUtil.customerRefreshFirstTimer;
    const speed = this.statManager.getStatValue(this.roomSpeed, this.stat.getStatValue(stat));
    const seconds = GameConfigUtil.customerRefreshTimer!.baseTime / speed;
    return Math.max(SHORTEST_INTERVAL, this.statManager.getStatValue(StatType.DinerSpawnSpeed, seconds));
  }

  private isOpen(): boolean {
    return this.dinerModel.isUnlockSpawn() && Zorv.entityManager.hasEnitiyExist(EntityType.FURNITURE, this.table);
  }
}

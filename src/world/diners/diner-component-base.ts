import { FSMFunc } from '@/framework/fsm-func';
import { GameObject } from '@/framework/world/game-object';
import { RoomType } from '@/game/common/vocabulary';
import { StatType } from '@/models/skill/stat-type';
import { secondsFor } from '@/world/stats/duration';
import { StatManager } from '@/world/stats/stat-manager';
import { StatsComponent } from '@/world/stats/stats-component';
import { Diner } from './diner';

/** In base times. However patient a diner is, it does not wait longer for somebody to take its order. */
const LONGEST_ORDER_WAIT = 5;

/** Base of what diners do: a state machine on the diner's node. */
export class DinerComponentBase extends GameObject {
  /** Seconds between two looks at the order board. */
  protected readonly interval = 0.2;
  /** Seconds counted in the present state. */
  protected elapsed = 0;
  readonly fsm = new FSMFunc();
  private _owner: Diner | undefined;
  private _stat: StatsComponent | undefined;

  get owner(): Diner {
    this._owner ??= this.node.get(Diner)!;
    return this._owner;
  }

  get stat(): StatsComponent {
    this._stat ??= this.node.get(StatsComponent)!;
    return this._stat;
  }

  get statManager(): StatManager {
    return this.getSystem(StatManager);
  }

  get gameMapType(): RoomType {
    return this.owner.gameMapType;
  }

  /**
   * The functions that leave the old state and enter the new one both get the arguments. A state that only waits for events is
   * spared its frames.
   */
  changeState(state: number, ...args: unknown[]) {
    this.node.state = state;
    this.fsm.changeState(state, ...args);
    this.elapsed = 0;
    this.enabled = this.fsm.isBusy;
  }

  override update(_seconds: number) {
    this.fsm.update();
  }

  /** Seconds for which the diner does what the stat times. */
  getStatValue(stat: StatType): number {
    const base = this.owner.dinerData.getBaseStatValue(stat);
    const seconds = secondsFor(stat, base, this.stat.getStatValue(stat));
    if (stat === StatType.WaitingQueueTime) return this.queueSeconds(seconds);
    if (stat === StatType.WaitingTime) return this.orderSeconds(Math.min(LONGEST_ORDER_WAIT * base, seconds));
    return seconds;
  }

  /** The general and the room's own modifiers each bring a full waiting time. */
  private queueSeconds(seconds: number): number {
    const inRoom = this.isInDiningCar ? StatType.DinerCarQueuingTime : StatType.BBQQueuingTime;
    const { statManager } = this;
    return orSecond(
      statManager.getStatValue(StatType.DinerQueuingTime, seconds) + statManager.getStatValue(inRoom, seconds),
    );
  }

  private orderSeconds(seconds: number): number {
    return orSecond(
      this.statManager.getStatValue(this.isInDiningCar ? StatType.DinerCarOrderTime : StatType.BBQOrderTime, seconds),
    );
  }

  private get isInDiningCar(): boolean {
    return this.gameMapType === RoomType.KITCHEN;
  }
}

const orSecond = (seconds: number) => (seconds > 0 ? seconds : 1);

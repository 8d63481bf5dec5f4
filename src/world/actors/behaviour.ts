import { FSMFunc } from '@/framework/fsm-func';
import { GameObject } from '@/framework/world/game-object';
import type { RoomType } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { PoductionManager } from '@/world/orders/poduction-manager';
import { Stat } from '@/world/stats/stat';
import { StatsComponent } from '@/world/stats/stats-component';
import { Actor } from './actor';

/** Base of what staff and diners do: a state machine on the character's node. */
export abstract class Behaviour<A extends Actor> extends GameObject {
  /** Seconds counted in the present state. */
  protected _elapsed = 0;
  /** Seconds after which the present state does something; by default it looks at the order board. */
  protected _interval = 0.2;
  readonly fsm = new FSMFunc();
  private _owner: A | undefined;
  private _stat: StatsComponent | undefined;
  private _board: PoductionManager | undefined;
  /** The last answer of `getStatValue`. */
  private readonly _timed = { stat: StatType.None, seconds: 0, changes: 0 };

  /** A lazy getter, like the next one: looked for once, when somebody first asks. */
  get owner(): A {
    this._owner ??= this.node.get(Actor) as A;
    return this._owner;
  }

  get stat(): StatsComponent {
    this._stat ??= this.node.get(StatsComponent)!;
    return this._stat;
  }

  get gameMapType(): RoomType {
    return this.owner.gameMapType;
  }

  protected get board(): PoductionManager {
    this._board ??= this.getSystem(PoductionManager);
    return this._board;
  }

  /** Seconds that what the stat times takes now. Many ask in every frame, but it is reckoned only after a stat has changed. */
  getStatValue(stat: StatType): number {
    const { _timed } = this;
    if (_timed.stat !== stat || _timed.changes !== Stat.changes) {
      _timed.seconds = this.reckonSeconds(stat);
      _timed.stat = stat;
      _timed.changes = Stat.changes;
    }
    return _timed.seconds;
  }

  protected abstract reckonSeconds(stat: StatType): number;

  /**
   * The functions that leave the old state and enter the new one both get the arguments. A state that only waits for events is
   * spared its frames.
   */
  changeState(state: number, ...args: unknown[]) {
    this.node.state = state;
    this.fsm.changeState(state, ...args);
    this._elapsed = 0;
    this.enabled = this.fsm.isBusy;
  }

  /** Counts on, until the time is up; then it counts anew. */
  protected isDue(seconds: number, time = this._interval): boolean {
    this._elapsed += seconds;
    if (this._elapsed < time) return false;
    this._elapsed = 0;
    return true;
  }

  override update(seconds: number) {
    this.fsm.update(seconds);
  }
}

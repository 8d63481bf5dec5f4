import { FSMFunc } from '@/framework/fsm-func';
import { GameObject } from '@/framework/world/game-object';
import { StatsComponent } from '@/world/stats/stats-component';
import { Npc } from './npc';

/** Base of what special visitors do: a state machine on the visitor's node. */
export class NpcComponentBase extends GameObject {
  readonly fsm = new FSMFunc();
  /** Seconds that the present state waits, and has waited. */
  protected _interval = 0;
  protected _elapsed = 0;
  private _owner: Npc | undefined;
  private _stat: StatsComponent | undefined;

  get owner(): Npc {
    this._owner ??= this.node.get(Npc)!;
    return this._owner;
  }

  get stat(): StatsComponent {
    this._stat ??= this.node.get(StatsComponent)!;
    return this._stat;
  }

  override update(_seconds: number) {
    this.fsm.update();
  }
}

import { FSMFunc } from '@/framework/fsm-func';
import { GameObject } from '@/framework/world/game-object';
import { Npc } from './npc';

/** Base of what special visitors do: a state machine on the visitor's node. */
export class NpcComponentBase extends GameObject {
  readonly fsm = new FSMFunc();
  private _owner: Npc | undefined;

  get owner(): Npc {
    this._owner ??= this.node.get(Npc)!;
    return this._owner;
  }

  override update(_seconds: number) {
    this.fsm.update();
  }
}

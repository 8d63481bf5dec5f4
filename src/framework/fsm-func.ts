import { game } from '@engine/game';
import type { Callback } from './callback';

interface StateFunctions {
  onEnter?: Callback | null;
  onUpdate?: ((seconds: number) => void) | null;
  onExit?: Callback | null;
}

/** A state machine whose states are functions. */
export class FSMFunc {
  private _states = new Map<number, StateFunctions>();
  private _currState: StateFunctions | undefined;
  private _currentState = 0;

  /** The type last asked for, 0 at first; already the new one while the old state exits. */
  get currentState() {
    return this._currentState;
  }

  /** The first functions of a type stay. */
  add(
    type: number,
    onEnter?: StateFunctions['onEnter'],
    onUpdate?: StateFunctions['onUpdate'],
    onExit?: StateFunctions['onExit'],
  ) {
    if (this._states.has(type)) {
      console.error(`FSMFunc add error, type: ${type}`);
      return;
    }
    this._states.set(type, { onEnter, onUpdate, onExit });
  }

  /** The function that leaves the old state gets the arguments too. */
  changeState(type: number, ...args: unknown[]) {
    this._currentState = type;
    this._currState?.onExit?.(...args);
    this._currState = this._states.get(type);
    this._currState?.onEnter?.(...args);
  }

  /** Whether the active state has something to do each frame. */
  get isBusy(): boolean {
    return Boolean(this._currState?.onUpdate);
  }

  /** `seconds`: those of the frame, from whoever has them at hand. */
  update(seconds = game.frameTime) {
    this._currState?.onUpdate?.(seconds);
  }

  /** The active state stays active. */
  clear() {
    this._states.clear();
  }
}

/**
 * Switches between numbered states, of which at most one is current, and passes update time to
 * that one. The machine builds each state with itself as the argument, so a state can read the
 * shared context and request the next state from its own handlers.
 */
export interface IStateMachineState {
  onEnter(...args: unknown[]): void;
  onUpdate(seconds: number): void;
  onExit(): void;
}

/** A state of a `StateMachine` that can switch it. */
export class StateMachineState<Context = unknown> implements IStateMachineState {
  constructor(protected readonly _fsm: StateMachine<Context>) {}

  onEnter(..._args: unknown[]) {}

  onUpdate(_seconds: number) {}

  onExit() {}

  changeState(type: number, ...args: unknown[]) {
    this._fsm.changeState(type, ...args);
  }
}

export class StateMachine<Context = unknown> {
  private _states = new Map<number, StateMachineState<Context>>();
  private _currState: StateMachineState<Context> | undefined;

  constructor(private readonly _context: Context) {}

  get context() {
    return this._context;
  }

  addState(type: number, stateClass: new (fsm: StateMachine<Context>) => StateMachineState<Context>) {
    this._states.set(type, new stateClass(this));
  }

  changeState(type: number, ...args: unknown[]) {
    this._currState?.onExit();
    // A number that was never added leaves no current state, after the old one has already exited.
    this._currState = this._states.get(type);
    this._currState?.onEnter(...args);
  }

  update(seconds: number) {
    this._currState?.onUpdate(seconds);
  }

  get(type: number) {
    return this._states.get(type);
  }

  clear() {
    this._states.clear();
    // The current state is dropped without a call to its onExit.
    this._currState = undefined;
  }
}

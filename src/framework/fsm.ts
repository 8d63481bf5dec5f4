/** A state of an `FSM`: an object that knows whose state it is. */
export class FSMState<Owner = unknown> {
  constructor(protected readonly _fsm: FSM<Owner>) {}

  get owner(): Owner {
    return this._fsm.getOwner();
  }

  onEnter(..._args: unknown[]) {}

  onUpdate(_seconds: number) {}

  onExit() {}
}

/** A state machine of an owner. A change asked for while entering or leaving a state runs at once, inside the first. */
export class FSM<Owner = unknown> {
  private _states = new Map<number, FSMState<Owner>>();
  private _currState: FSMState<Owner> | undefined;
  private _currentStateType: number | undefined;

  constructor(private readonly _owner: Owner) {}

  getOwner() {
    return this._owner;
  }

  /** The type last asked for; already the new one while the old state exits. */
  get currentStateType() {
    return this._currentStateType;
  }

  add(type: number, stateClass: new (fsm: FSM<Owner>) => FSMState<Owner>) {
    this._states.set(type, new stateClass(this));
  }

  changeState(type: number, ...args: unknown[]) {
    this._currentStateType = type;
    this._currState?.onExit();
    this._currState = this._states.get(type);
    this._currState?.onEnter(...args);
  }

  update(seconds: number) {
    this._currState?.onUpdate(seconds);
  }

  get(type: number) {
    return this._states.get(type);
  }

  /** The active state stays active. */
  clear() {
    this._states.clear();
  }
}

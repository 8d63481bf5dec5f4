/*
 * Keeps the start-up procedures by number, with at most one of them current. Each is built with
 * this manager as its context, through which it can enter the next.
 */
import type { ProcedureBase } from './procedure-base';
import { singleton } from './singleton';

export class ProcedureManager {
  static getInstance() {
    return singleton(ProcedureManager);
  }

  private _procedureMap = new Map<number, ProcedureBase>();
  private _current: ProcedureBase | undefined;

  /** The first procedure of a type stays. */
  add(type: number, procedureClass: new (context: ProcedureManager) => ProcedureBase) {
    if (this._procedureMap.has(type)) {
      console.error(`ProcedureManager.add() - 重复添加流程:${type}`);
      return;
    }
    this._procedureMap.set(type, new procedureClass(this));
  }

  changeProcedure(type: number) {
    this._current?.onLeave();
    // Set before `onEnter`, so a procedure that moves on at once is itself left first. An unknown
    // type leaves none current.
    this._current = this._procedureMap.get(type);
    void this._current?.onEnter();
  }

  /** The current procedure is not told. */
  clear() {
    this._procedureMap.clear();
    this._current = undefined;
  }
}

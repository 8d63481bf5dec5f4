/*
 * Records calls in one log, emptied before each test, and compares the whole log, so a missing,
 * extra or misplaced call fails. Class states, function states and procedures are each driven
 * through changes that leave the old state and then enter the new one. Some changes are asked for
 * from inside a running one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FSM, FSMState } from './fsm';
import { FSMFunc } from './fsm-func';
import { ProcedureBase } from './procedure-base';
import { ProcedureManager } from './procedure-manager';

let log: unknown[];
beforeEach(() => {
  log = [];
});

test('states know their owner, and an inner change is over before the outer one returns', () => {
  class Walk extends FSMState<string> {
    override onEnter(...args: unknown[]) {
      log.push(`${this.owner} walks`, args);
      // Runs inside the outer changeState(1), so Walk is left and Sit is entered before that call
      // returns.
      this._fsm.changeState(2);
    }
    override onExit(...args: unknown[]) {
      // The type is already 2, because changeState stores it before the exit. `args` is empty,
      // because FSM passes its arguments to onEnter alone.
      log.push('walk ends', this._fsm.currentStateType, args);
    }
  }
  class Sit extends FSMState<string> {
    override onEnter() {
      log.push('sits');
    }
  }
  const fsm = new FSM('diner');
  fsm.add(1, Walk);
  fsm.add(2, Sit);
  fsm.changeState(1, 'door');
  expect(log).toEqual(['diner walks', ['door'], 'walk ends', 2, [], 'sits']);
});

test('a function that leaves a state gets the arguments of the next one', () => {
  const fsm = new FSMFunc();
  fsm.add(1, null, null, (...args) => log.push(args));
  fsm.add(2, (...args) => log.push(args));
  fsm.changeState(1);
  fsm.changeState(2, 'table', 4);
  // No state has type 9 and state 2 has no exit function, so nothing is logged and the update
  // below finds no active state.
  fsm.changeState(9);
  fsm.update();
  expect(log).toEqual([
    ['table', 4],
    ['table', 4],
  ]);
});

test('a procedure moves the chain on; the first one of a type stays', () => {
  const procedure = (name: string, next?: number) =>
    class extends ProcedureBase {
      override onEnter() {
        log.push(`enter ${name}`);
        if (next !== undefined) this._context.changeProcedure(next);
      }
      override onLeave() {
        log.push(`leave ${name}`);
      }
    };
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const procedures = new ProcedureManager();
  procedures.add(0, procedure('init', 1));
  procedures.add(1, procedure('login'));
  procedures.add(1, procedure('other'));
  expect(error).toHaveBeenCalledWith('ProcedureManager.add() - 重复添加流程:1');
  procedures.changeProcedure(0);
  // The first change has already ended in login by way of init. Asking for login again leaves it
  // and enters it anew.
  procedures.changeProcedure(1);
  expect(log).toEqual(['enter init', 'leave init', 'enter login', 'leave login', 'enter login']);
});

import type { ProcedureManager } from './procedure-manager';

/** One step of the game's start-up. It enters the next one through its context when it is done. */
export abstract class ProcedureBase {
  constructor(protected readonly _context: ProcedureManager) {}

  /** Nobody waits for it. */
  abstract onEnter(): void | Promise<void>;

  abstract onLeave(): void;
}

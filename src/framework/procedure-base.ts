import type { ProcedureManager } from './procedure-manager';

/** One step of the game's start-up. It enters the next one through its context when it is done. */
export abstract class ProcedureBase {
  constructor(protected readonly _context: ProcedureManager) {}

  /** Runs without anybody waiting for its promise. */
  abstract onEnter(): void | Promise<void>;

  abstract onLeave(): void;
}

import type { Stamina } from '../player';

/**
 * Takes over what the client has left. It plays on alone and reports later, so its number already lacks what was
 * spent, and may only be lower than ours. `moves` are the moves it now accounts for.
 */
export function settleStamina(pool: Stamina, left: number, moves = 0): void {
  const due = Math.max(0, moves - pool.prepaid);
  const before = pool.stamina;
  pool.stamina = Math.max(0, Math.min(pool.stamina - due, Math.max(0, left)));
  pool.prepaid = moves ? 0 : pool.prepaid + before - pool.stamina;
}

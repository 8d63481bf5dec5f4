import { host } from '@engine/host';

const MILLISECONDS_BETWEEN_TRIES = 3000;

/** For files without which the game can neither begin nor say what is missing: it tries again as soon as there is a network. */
export async function startAnew() {
  do await host.clock.wait(MILLISECONDS_BETWEEN_TRIES);
  while (!(await host.canRestart()));
  host.restart();
}

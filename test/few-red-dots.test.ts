/*
 * Lets a simulated regular live for thirty days, loads the resulting player into the main screen,
 * and counts the buttons that wear a red dot.
 */
import { game } from '@engine/game';
import { copyOf } from '@server/json';
import { type UIObject, UIPanel } from '@uikit';
import { expect, test } from 'vitest';
import { UIName } from '@/game/common/vocabulary';
import { HABITS, Regular } from '../tools/regulars/regular';
import { openMainScreen, viewOf } from './fixtures/main-screen';

const DAYS = 30;
const TODAY = new Date(2027, 5, 2).getTime();

/** Names of the buttons that wear a red dot. */
function callingIn(object: UIObject): string[] {
  if (!(object instanceof UIPanel)) return [];
  const wearsDot = ['redDot', 'redDot2'].some((dot) => object.child(dot)?.node.running);
  // The search stops at a named panel with a dot, so dots further inside it are not counted again.
  return wearsDot && object.name ? [object.name] : object.children.flatMap(callingIn);
}

test.each(HABITS)(
  'after a month of $name, a day begins with at most five red dots',
  async (habit) => {
    const { player } = await new Regular(habit, undefined, TODAY - DAYS * 24 * 3600 * 1000).live(DAYS);
    player.travel = { arrival: 0, destination: 1, rewards: [] };
    const session = await openMainScreen({
      change: (visitor) => {
        const { account, roleId, session } = visitor;
        // The saved player replaces everything but the identity of the visitor, which the login
        // still needs.
        Object.assign(visitor, copyOf(player), { account, roleId, session });
      },
    });
    await game.run(5);
    const calling = () => callingIn(viewOf(UIName.RESTAURANT));
    expect(calling()).toContain('btnSignIn');
    expect(calling().length, calling().join()).toBeLessThanOrEqual(5);
    // Once the player has checked in, the trip that is over calls.
    const { sign } = session.player;
    // Days count from one and the array from zero: on day 3, entry 2 is marked.
    sign.states[sign.days - 1] = 1;
    await game.run(30);
    expect(calling()).toContain('btnTravel');
  },
  180_000,
);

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
  return wearsDot && object.name ? [object.name] : object.children.flatMap(callingIn);
}

test('who did his round yesterday finds at most five buttons with a red dot', async () => {
  const { player } = await new Regular(HABITS[1]!, undefined, TODAY - DAYS * 24 * 3600 * 1000).live(DAYS);
  // These call only now and then: somebody better without a post, an agency that can grow, a trip that is over.
  player.employees = player.employees.filter(({ SlotId }) => SlotId > 0);
  player.headHunter.exp = 0;
  player.travel = null;
  await openMainScreen({
    change: (visitor) => {
      const { account, roleId, session } = visitor;
      Object.assign(visitor, copyOf(player), { account, roleId, session });
    },
  });
  await game.run(5);
  const calling = callingIn(viewOf(UIName.RESTAURANT));
  expect(calling).toContain('btnSignIn');
  expect(calling.length, calling.join()).toBeLessThanOrEqual(5);
}, 180_000);

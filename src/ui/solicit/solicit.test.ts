/*
 * Plays the inviting of a special guest once through: the invitation closes the window, and when
 * it is opened again, the wait, the row of steps and the reward of the first step are checked.
 */
import { game } from '@engine/game';
import { heard, openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList } from '@uikit';
import { expect, test } from 'vitest';
import { EventType, UIName } from '@/game/common/vocabulary';

const { DAILY_SALE, REWARDS } = UIName;
const page = (name: string) => viewOf(DAILY_SALE).controller(name)!.page;

test('an invited guest walks in, the next one has to wait, and the first step pays', async () => {
  const session = await openMainScreen({
    change: ({ diners }) => {
      // Without a guest of this kind the button would bring a toast and no request.
      diners.push({ id: 14, level: 0, exp: 0 });
    },
  });
  openFunctions(session.player);
  const invited = heard(EventType.DAILY_SOLICIT_ADVANCED_DINER);
  await Zorv.uiManager.show(DAILY_SALE);
  await tap(DAILY_SALE, 'btnRecruit');
  await game.run(0.5);
  expect(invited).toMatchObject([[{ id: 14 }]]);
  expect(viewOf(DAILY_SALE)).toBeUndefined();

  await Zorv.uiManager.show(DAILY_SALE);
  await game.run(0.5);
  // No invitation is possible right now and no upgrade, but some invitations are left for today.
  expect([page('StateCtrl'), page('UpgradeCtrl'), page('SpentCtrl')]).toEqual([1, 1, 0]);
  const steps = viewOf(DAILY_SALE).child<UIList>('TaskProgressReward.taskList')!;
  const stepPages = () => steps.items.map((_, index) => steps.cellAt(index)!.controller('TypeCtrl')!.page);
  // The start has page 5. Then come a reached step with a reward and four steps not reached, of
  // which the second and the fourth have one.
  expect(stepPages()).toEqual([5, 3, 0, 2, 0, 2]);
  steps.emit('celltap', steps.items[1], steps.cellAt(1), { stop() {} } as never);
  await game.run(0.5);
  // Page 4 is that of a step whose reward is taken.
  expect([viewOf(REWARDS)?.node.running, stepPages()[1]]).toEqual([true, 4]);
  expect(session.player.solicit.exp).toBe(1);
});

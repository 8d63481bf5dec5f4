/*
 * Follows real dots through a window that is built from its package, so the name comes from the
 * component's description. The bare import is needed for its effect: it registers `UIRedDot` as
 * the class of the dot.
 */
import { createObject, UIPackage } from '@uikit';
import { expect, test } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { RedDotNames } from '@/game/common/vocabulary';
import { RedDotManager } from './red-dot-manager';
import type { UIRedDot } from './ui-red-dot';
import './ui-red-dot';

test('a dot follows the name in its description, beside others, until it is gone or gets another one', async () => {
  freshGame();
  for (const name of ['Common', 'Icons', 'UIEmployee']) await UIPackage.load('ui_bundle', name);
  const dots = RedDotManager.getInstance();
  dots.init();
  dots.setStatus(RedDotNames.STAFF_HR_UPGRADE, true);
  const [roster, second] = [0, 1].map(() => createObject('ui://UIEmployee/Roster')!);
  const dotIn = (window = roster!) => window.child<UIRedDot>('BtnRecruitment.redDot')!;
  expect([dotIn().visible, dotIn(second).visible]).toEqual([true, true]);

  // Destroying a window must take its dot off the watchers, which leaves the one of `roster`.
  second!.destroy();
  expect(dots.getNode(RedDotNames.STAFF_HR)!.watchers.size).toBe(1);
  dots.setStatus(RedDotNames.STAFF_HR_UPGRADE, false);
  expect(dotIn().visible).toBe(false);

  dots.setStatus(RedDotNames.TASK_DAILY, true);
  dotIn().follow(RedDotNames.TASK_DAILY);
  // This changes no status, yet a write is always announced: a dot that still watched its old name
  // would be hidden here.
  dots.setStatus(RedDotNames.STAFF_HR_UPGRADE, false);
  expect(dotIn().visible).toBe(true);
});

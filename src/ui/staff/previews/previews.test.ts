/*
 * Opens the two preview windows on a running main screen and checks what they display. The first
 * test walks through promotion and the arrows for an employee not yet owned; the second opens a
 * person and an outfit as rewards.
 */
import { game } from '@engine/game';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import { UIName } from '@/game/common/vocabulary';
import type { RosterCell } from '@/models/staff/staff-utility';

const { STAFF_ROSTER, STAFF_PREVIEW, STAFF_SIMPLE_PREWIEW } = UIName;

test('whoever is still to be found shows each promotion, and again the first look when one comes back', async () => {
  await openMainScreen({ change: (player) => Object.assign(player, { level: 9 }) });
  await Zorv.uiManager.show(STAFF_ROSTER);
  const rows = viewOf(STAFF_ROSTER).child<UIList<RosterCell[]>>('list')!.items.flat();
  // The rows also hold entries that are not objects, so those are dropped before the unlocked
  // people are.
  const missing = rows
    .filter((cell) => typeof cell === 'object' && !cell.isUnlock)
    .map((cell) => (cell as { id: number }).id);
  await Zorv.uiManager.show(STAFF_PREVIEW, missing[0]!);
  await game.run(0.6);
  const view = viewOf(STAFF_PREVIEW);
  // A function, because name and quality must be read anew after every tap.
  const look = () => [
    view.child<UIText>('lbName')!.text,
    view.child<UIList<{ quality?: number }>>('AttrList')!.items[0]!.quality,
  ];
  const [name, quality] = look();
  expect(quality).toBe(Configs.get('Staff', missing[0]!)!.ShowQuality);
  await tap(STAFF_PREVIEW, 'BtnPromotion');
  expect(look()).toEqual([name, 7]);
  await tap(STAFF_PREVIEW, 'BtnLeftArrorw');
  // Needs at least two missing people, or the arrow would have nobody else to show.
  expect(look()[0]).not.toBe(name);
  await tap(STAFF_PREVIEW, 'BtnRightArrorw');
  // Coming back starts from the configured quality again; the promotion seen before is not
  // remembered.
  expect(look()).toEqual([name, quality]);
});

// The employee's row leaves out `isSkin`, which then defaults to false. Pages 0 and 1 stand for
// person and outfit, and an outfit leaves the stats list at 0.
test.each([
  ['an employee', [1001, 3], ['KEY_STAFF_NAME_1001', 0, 3]],
  ['an outfit with a skill', [702, 1, true], ['KEY_SKIN_NAME_702', 1, 0]],
] as const)('a reward is explained: %s', async (_what, [id, quality, isSkin], [name, page, stats]) => {
  await openMainScreen();
  await Zorv.uiManager.show(STAFF_SIMPLE_PREWIEW, id, quality, isSkin);
  const view = viewOf(STAFF_SIMPLE_PREWIEW);
  expect(view.controller('PreCtrl')!.page).toBe(page);
  expect(view.child<UIList>('Stats')!.count).toBe(stats);
  // The label must hold something other than the bare text key.
  expect(view.child<UIText>('lbName')!.text).not.toBe(name);
});

/*
 * Each test prepares a player, opens the main screen and the pop-up, taps the go button of a row
 * and checks where it leads. The first lets the real window open, while the others put a spy in
 * place of `show` once the pop-up is up, and compare the arguments it was called with.
 */
import { game } from '@engine/game';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import { expect, test, vi } from 'vitest';
import { UIName } from '@/game/common/vocabulary';
import { TravelModel, TravelStatus } from '@/models/travel/travel-model';

const top = () => Zorv.uiManager.getTop()?.uiname;
const locks = () =>
  ['n7', 'n8', 'n14', 'n36'].map((row) => viewOf(UIName.TASTE_NOT_ENOUGH).controller(`${row}.UnlockCtrl`)!.page);

test('each row leads on and closes the pop-up, and what is closed says so', async () => {
  await openMainScreen({
    change: (player) => Object.assign(player, { level: 2, mainTask: { id: 20, progress: 0, status: 0 } }),
  });
  await Zorv.uiManager.show(UIName.TASTE_NOT_ENOUGH);
  // At level 2 the first two rows are on page 0, open, and the last two on page 1, locked.
  expect(locks()).toEqual([0, 0, 1, 1]);
  await tap(UIName.TASTE_NOT_ENOUGH, 'n7.btnGo');
  expect([top(), viewOf(UIName.TASTE_NOT_ENOUGH)]).toEqual([UIName.RESEARCH, undefined]);
});

test('six ways lead on, each from its page', async () => {
  await openMainScreen({ change: openFunctions });
  const ways: [page: number, row: string, ...window: unknown[]][] = [
    [0, 'n7', UIName.RESEARCH],
    [0, 'n8', UIName.DISH],
    [1, 'n14', UIName.STAFF, 0],
    [1, 'n35', UIName.SHOP_WARDROBE, 1],
    [2, 'n26', UIName.TRAVEL_SHOP],
    [1, 'n36', UIName.TRAVEL],
  ];
  for (const [page, row, ...window] of ways) {
    await Zorv.uiManager.show(UIName.TASTE_NOT_ENOUGH, page);
    // Put in place only now, since the pop-up itself needs the real `show`; restored at the end of
    // each round for the same reason.
    const show = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
    await game.run(0.5);
    await tap(UIName.TASTE_NOT_ENOUGH, `${row}.btnGo`);
    // Compares the whole list of calls, so a second call or a missing page fails too: row n14 must
    // give exactly `show(UIName.STAFF, 0)`.
    expect([show.mock.calls, viewOf(UIName.TASTE_NOT_ENOUGH)]).toEqual([[window], undefined]);
    show.mockRestore();
  }
});

test('who is on a trip is shown the trip', async () => {
  await openMainScreen({
    change: (player) => Object.assign(player, { level: 16, mainTask: { id: 120, progress: 0, status: 0 } }),
  });
  await Zorv.uiManager.show(UIName.TASTE_NOT_ENOUGH, 1);
  // The same row leads to `UIName.TRAVEL` in the test above; this status alone is set by hand to
  // turn it to the trip.
  Zorv.modelManager.getModel(TravelModel)!.status = TravelStatus.TRAVELING;
  const show = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  await tap(UIName.TASTE_NOT_ENOUGH, 'n36.btnGo');
  expect(show.mock.calls).toEqual([[UIName.BE_TRAVELING]]);
});

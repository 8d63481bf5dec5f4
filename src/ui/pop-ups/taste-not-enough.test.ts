import { expect, test, vi } from 'vitest';
import { UIName } from '@/game/common/vocabulary';
import { TravelModel, TravelStatus } from '@/models/travel/travel-model';
import { openMainScreen, tap, viewOf } from '../../../test/fixtures/main-screen';

const top = () => Zorv.uiManager.getTop()?.uiname;
const locks = () =>
  ['n7', 'n8', 'n14', 'n36'].map((row) => viewOf(UIName.TASTE_NOT_ENOUGH).controller(`${row}.UnlockCtrl`)!.page);

test('each row leads on and closes the pop-up, and what is closed says so', async () => {
  await openMainScreen({
    change: (player) => Object.assign(player, { level: 2, mainTask: { id: 20, progress: 0, status: 0 } }),
  });
  await Zorv.uiManager.show(UIName.TASTE_NOT_ENOUGH);
  expect(locks()).toEqual([0, 0, 1, 1]);
  await tap(UIName.TASTE_NOT_ENOUGH, 'n7.btnGo');
  expect([top(), viewOf(UIName.TASTE_NOT_ENOUGH)]).toEqual([UIName.RESEARCH, undefined]);
});

test('who is on a trip is shown the trip', async () => {
  await openMainScreen({
    change: (player) => Object.assign(player, { level: 16, mainTask: { id: 120, progress: 0, status: 0 } }),
  });
  await Zorv.uiManager.show(UIName.TASTE_NOT_ENOUGH, 2);
  Zorv.modelManager.getModel(TravelModel)!.status = TravelStatus.TRAVELING;
  vi.spyOn(Zorv.uiManager, 'has').mockReturnValue(true);
  const show = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  await tap(UIName.TASTE_NOT_ENOUGH, 'n36.btnGo');
  expect(show.mock.calls).toEqual([[UIName.BE_TRAVELING]]);
});

/*
 * Plays the rich guest's visit through the real window, controller and models on top of the main
 * screen fixture. The first tests follow a guest who is accepted, whose answer is lost, or who is
 * turned away, and check both the window and the model afterwards. The table at the end sets the
 * models directly and checks only the offer on display.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { loseNextAnswer } from '@test/fixtures/lose-answer';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { player } from '@/game/common/player';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { RichRewardsModel } from '@/models/rich-guest/rich-rewards-model';

const GUEST = UIName.RICH_REWARD;
const coins = () => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(ItemId.COIN);
const guest = () => Zorv.modelManager.getModel(RichRewardsModel)!;
const text = (name: string) => viewOf(GUEST).child<UIText>(name)!.text;

async function open() {
  const session = await openMainScreen({
    change: (player) => Object.assign(player, { level: 2, mainTask: { id: 32, progress: 0, status: 0 } }),
  });
  player.rewardedVideos.isCardOnSale = () => false;
  // The controller computes the offer once, in onShow, so the guest's data is requested before the
  // window opens.
  await session.net.reqGetRichInfo();
  await Zorv.uiManager.show(GUEST);
  await game.run(0.6);
  return session;
}

test('the guest pays what he offers, once', async () => {
  const { net } = await open();
  const ask = vi.spyOn(net, 'reqRichReward');
  // Both are read before the tap, as the window is gone afterwards. Number accepts the leading
  // plus of the label.
  const [before, offered] = [coins(), Number(text('lbNums'))];
  const { node } = viewOf(GUEST).child('btnGetRewards')!;
  tapOn(node);
  // The second tap falls while the first is still being handled; the controller's guard must keep
  // it from sending another request.
  tapOn(node);
  await game.run(0.6);
  expect([ask.mock.calls, coins() - before, viewOf(GUEST)]).toEqual([[[1]], offered, undefined]);
  expect([offered > 0, guest().canShowRich, Zorv.uiManager.isOpen(UIName.REWARDS)]).toEqual([true, false, true]);
});

test('a gift whose answer is lost costs no second video', async () => {
  await open();
  // The controller closes the window before it sends the request and asks for the guest's state
  // when no answer comes, which is how the model learns that he has gone.
  loseNextAnswer();
  await tap(GUEST, 'btnGetRewards');
  await game.run(0.6);
  expect([viewOf(GUEST), guest().canShowRich]).toEqual([undefined, false]);
});

test('turned away, he goes even if nobody hears of it', async () => {
  const { net } = await open();
  // Only the first refusal is lost: the window closes all the same, but the model keeps the guest.
  // The second one gets through and is counted.
  vi.spyOn(net, 'reqRichReject').mockResolvedValueOnce(null);
  await tap(GUEST, 'btnReject');
  expect([viewOf(GUEST), guest().canShowRich]).toEqual([undefined, true]);
  await Zorv.uiManager.show(GUEST);
  await game.run(0.5);
  await tap(GUEST, 'btnReject');
  expect([guest().canShowRich, guest().numberOfDays]).toEqual([false, 1]);
});

// The second row shows why rounding happens twice: at a rate of 150, 777 coins give 1165.5, cut to
// 1165, and 10 percent on top gives 1281.5, cut to 1281. Rounding only at the end would give 1282.
test.each([
  ['the first step', 0, 0, 0, 777, '+777', '388'],
  ['a bonus on top', 1, 0, 10, 777, '+1281', '388'],
  ['turned away five times', 0, 5, 0, 1000, '+2000', '500'],
  ['the last step', 3, 0, 0, 1000, '+3000', ''],
])('%s', async (_, rewardsIndex, numberOfDays, giftCoinBonus, adCoins, offer, more) => {
  await openMainScreen();
  // The values go in after the main screen has loaded and before the window opens, because onShow
  // reads them just once.
  Object.assign(guest(), { rewardsIndex, numberOfDays, giftCoinBonus });
  Zorv.modelManager.getModel(RestaurantModel)!.adCoins = adCoins;
  await Zorv.uiManager.show(GUEST);
  expect([text('lbNums'), viewOf(GUEST).controller('StateCtrl')!.page]).toEqual([offer, more ? 0 : 1]);
  if (more) expect(text('lbNextBonus')).toContain(more);
});

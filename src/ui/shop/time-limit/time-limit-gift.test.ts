/*
 * Takes timed gifts from the server's state to the purchase. A test puts a gift into the player's
 * state, fetches the list with reqGiftList, shows the gift in its window and taps the buy button.
 * The order matters, as the gift passed to the window is taken from the model after that request.
 */
import { game } from '@engine/game';
import type { Player } from '@server/player';
import { triggerTimedGift } from '@server/rules/time-limit-gift';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { TimeLimitGiftModel } from '@/models/time-limit-gift/time-limit-gift-model';

const WINDOW = UIName.SPECIAL_TIME_LIMIT_GIFT;
const gifts = () => GameSystem.get(TimeLimitGiftModel);

test('a new gift opens by itself once, shows what it brings, and goes when it is bought', async () => {
  const { net, server, player } = await openMainScreen({ change: (player) => Object.assign(player, { level: 6 }) });
  server.change(player, triggerTimedGift);
  const note = vi.spyOn(net, 'reqOpenLimitTimeGift');
  await gifts().reqGiftList();
  const [gift] = gifts().getGiftList();
  await Zorv.uiManager.show(WINDOW, gift!);
  await game.run(1);
  // One report was sent, for gift 1, and the time in its reply has turned isOpen off.
  expect([note.mock.calls, gift!.isOpen]).toEqual([[[1]], false]);
  // The countdown has already run for a moment, so anything from 23:59:50 to 23:59:59 will do.
  expect(viewOf(WINDOW).child<UIText>('time')!.text).toMatch(/^23:59:5\d$/);
  expect(viewOf(WINDOW).child<UIList>('rewardList')!.count).toBe(gift!.rewards.length);

  await tap(WINDOW, 'skillIcon');
  expect(viewOf(UIName.SKILL_DETAILS)).toBeDefined();
  await Zorv.uiManager.close(UIName.SKILL_DETAILS);
  await tap(WINDOW, 'btnBuy');
  await game.run(1);
  // The purchase takes the gift off the list, and the controller closes a window whose gift is
  // gone.
  expect([viewOf(WINDOW), gifts().getGiftList()]).toEqual([undefined, []]);
});

test('furniture says before it is paid for what the restaurant gains by it', async () => {
  // With no cash vouchers in the bag, the gift cannot be paid for with them.
  const payWithMoney = ({ bag }: Player) => Object.assign(bag, { [ItemId.CASH_VOUCHER]: 0 });
  const { server, player } = await openMainScreen({ level: 6, change: payWithMoney });
  server.change(player, ({ now, player }) => {
    player.shop.timedGifts = [{ id: 4, buyNum: 0, endTime: now + 60, lastOpenGiftTime: 1, triggerTime: now }];
  });
  await gifts().reqGiftList();
  await Zorv.uiManager.show(WINDOW, gifts().getGiftById(4)!);
  await tap(WINDOW, 'busicon');
  await game.run(0.6);
  const pieces = viewOf(UIName.FURNITURE_PREVIEW).child<UIList>('list')!;
  // The texts are read while the preview is open, since it is closed before the purchase.
  const gains = [0, 1, 2].map((index) => pieces.cellAt(index)!.child<UIText>('attribute.skilldetails')!.text);
  await Zorv.uiManager.close(UIName.FURNITURE_PREVIEW);
  const environment = () => Zorv.modelManager.getModel(RestaurantModel)!.environmentScore;
  // Taken right before the purchase, so that the difference later is due to the furniture alone.
  const before = environment();
  await tap(WINDOW, 'btnBuy');
  await game.run(1);
  // Each gain is text, of which the first run of digits counts: texts with 12, 8 and 10 would
  // promise 30.
  const promised = gains.reduce((sum, gain) => sum + Number(gain.match(/\d+/)![0]), 0);
  // Without this, three gains of 0 and an unchanged score would pass as well.
  expect(promised).toBeGreaterThan(0);
  expect(environment() - before).toBe(promised);
});

test('a flower is offered with its price and all that comes with it', async () => {
  const { server, player } = await openMainScreen({ change: (player) => Object.assign(player, { level: 6 }) });
  server.change(player, ({ now, player }) => {
    player.shop.timedGifts = [{ id: 5, buyNum: 0, endTime: now + 60, lastOpenGiftTime: 1, triggerTime: now }];
  });
  await gifts().reqGiftList();
  const offer = UIName.FLOWER_TIME_LIMIT_GIFT;
  await Zorv.uiManager.show(offer, gifts().getGiftById(5)!);
  await game.run(0.5);
  const text = (path: string) => viewOf(offer).child<UIText>(path)!.text;
  // The discount text is filled with the gift's bonus, and the button's title is the price string.
  expect([text('lbDiscount'), text('BtnPayment.title')]).toEqual([expect.stringContaining('300%'), '¥12']);
  const rewards = viewOf(offer).child<UIList>('rewardList')!;
  // Each cell shows the reward's count with an x in front, in the order of the gift's rewards.
  expect([0, 1, 2].map((index) => rewards.cellAt(index)!.child<UIText>('nums')!.text)).toEqual(['x1', 'x50', 'x200']);
  await tap(offer, 'BtnPayment');
  await game.run(1);
  expect([viewOf(offer), gifts().getGiftList()]).toEqual([undefined, []]);
});

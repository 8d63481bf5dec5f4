/*
 * Plays the return of a player after some time away and checks the tip jar: what it pays, what it
 * costs, and when it offers gems or the card. `comeBack` prepares each test and leaves the window
 * open. The tests then tap its buttons and compare texts, the bag and the calls to mocked
 * services.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { type SteppedClock, tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIText } from '@uikit';
import { afterEach, expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { EventType, ItemId, NetHttpApi, QuickShopType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { FuncModel } from '@/models/functions/func-model';
import { PromptUtil } from '@/services/prompt-util';
import { RestaurantSystem } from '@/ui/restaurant/restaurant-system';

const { OFFLINE_REVENUE } = UIName;
const HOUR = 3600;

/** Comes back after so many seconds, with that many gems, and looks into the tip jar. */
async function comeBack({ after = 2 * HOUR, gems = 50 } = {}) {
  const { server } = await openMainScreen();
  // The clock takes milliseconds: two hours are 7200 seconds, so 7,200,000 here. It has to move
  // between the two visits to the same server, or no time away would pass.
  (host.clock as SteppedClock).advance(after * 1000);
  const session = await openMainScreen({ server });
  server.change(session.player, ({ player }) => {
    player.bag[ItemId.GEM] = gems;
  });
  // The gems were put in on the server, so the bag is requested again for the client to learn of
  // them.
  await Zorv.netManager.request(NetHttpApi.GET_BAG, {});
  Zorv.controllerManager.addController(RestaurantSystem);
  await Zorv.uiManager.show(OFFLINE_REVENUE);
  await game.run(0.5);
  return session;
}

// The spies sit on objects that the tests share, and would otherwise reach into the tests that
// follow.
afterEach(() => vi.restoreAllMocks());

/**
 * Reads the bag as the client knows it, not the one on the server.
 */
const held = (item: ItemId) => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(item);
const text = (name: string) => viewOf(OFFLINE_REVENUE).child<UIText>(name)!.text;

// Button, how often the jar is paid out, and its price in gems. Of 50 gems `btnGemGet` leaves 0,
// the other two leave 50.
test.each([
  ['btnGet', 1, 0],
  ['btnAdGet', 2, 0],
  ['btnGemGet', 2, 50],
])('%s pays the coins of the jar %i times and takes %i gems, once', async (button, times, gems) => {
  await comeBack();
  // Read before the tap, because the payout is checked as a difference and the window is gone
  // afterwards.
  const [coins, revenue] = [held(ItemId.COIN), Number(text('lbOfflineRevenue'))];
  expect(revenue).toBeGreaterThan(1000);
  expect([text('lbOfflineTime'), text('lbMaxRevenue')]).toEqual(['攒了120分钟的小费', '最多累计240分钟']);
  await tap(OFFLINE_REVENUE, button);
  await game.run(0.5);
  expect([held(ItemId.COIN) - coins, held(ItemId.GEM)]).toEqual([times * revenue, 50 - gems]);
  expect(viewOf(OFFLINE_REVENUE)).toBeUndefined();

  // The jar is empty now, so the same button brings only a message. The spy is set this late to
  // hear nothing but the second tap.
  await Zorv.uiManager.show(OFFLINE_REVENUE);
  await game.run(0.5);
  const say = vi.spyOn(messages, 'toast');
  expect([text('lbTitle'), text('lbOfflineRevenue'), text('lbDesc')]).toEqual([
    '小费罐',
    '0',
    I18n.t('KEY_TIP_JAR_EMPTY'),
  ]);
  await tap(OFFLINE_REVENUE, button);
  expect(say.mock.calls).toEqual([[I18n.t('KEY_ERRORCODE_2216')]]);
});

test('a tap for what was there before does not close the window unseen', async () => {
  await comeBack();
  const tapCross = () => tapOn(viewOf(OFFLINE_REVENUE).child('BtnClose')!.node);
  // `comeBack` ends half a second after the window is shown, when the cross does not react yet.
  // Another 0.4 seconds later the same tap closes the window.
  tapCross();
  expect(viewOf(OFFLINE_REVENUE)).toBeDefined();
  await game.run(0.4);
  tapCross();
  expect(viewOf(OFFLINE_REVENUE)).toBeUndefined();
});

test('who lacks a gem is shown where there are more, and the jar stays full', async () => {
  // One gem short of the 50 that `btnGemGet` takes.
  await comeBack({ gems: 49 });
  const offer = vi.spyOn(PromptUtil, 'showQuickShop').mockResolvedValue();
  const collect = vi.fn();
  // The offer alone would not prove that the jar was left untouched, so the event is watched too.
  Zorv.eventManager.on(EventType.OFFLINE_REVENUE_COLLECT, collect);
  await tap(OFFLINE_REVENUE, 'btnGemGet');
  expect([offer.mock.calls, collect.mock.calls]).toEqual([[[QuickShopType.GEM]], []]);
  expect(Number(text('lbOfflineRevenue'))).toBeGreaterThan(0);
});

test('gems are not asked for what the card that spares videos does for free', async () => {
  await comeBack();
  const isAsked = () => viewOf(OFFLINE_REVENUE).child('btnGemGet')!.node.running;
  expect(isAsked()).toBe(true);
  // Closed and shown again, so that the window is drawn with the card in hand.
  await Zorv.uiManager.close(OFFLINE_REVENUE);
  vi.spyOn(player.rewardedVideos, 'hasCard').mockReturnValue(true);
  await Zorv.uiManager.show(OFFLINE_REVENUE);
  await game.run(0.5);
  expect(isAsked()).toBe(false);
});

test('who only looked away for a moment finds no tips', async () => {
  // One minute brings nothing, while the two hours of the first test bring more than 1000.
  await comeBack({ after: 60 });
  expect(text('lbOfflineRevenue')).toBe('0');
});

test('the card that makes the jar larger is offered until it is owned', async () => {
  const { server, player } = await comeBack();
  const card = () => viewOf(OFFLINE_REVENUE).child('card')!;
  expect(card().visible).toBe(false);
  await Zorv.uiManager.close(OFFLINE_REVENUE);

  // The card was hidden until here; with its function reported as unlocked it appears at the next
  // opening.
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFunc').mockReturnValue(true);
  const offer = vi.spyOn(PromptUtil, 'showPaiLianVip').mockResolvedValue(true);
  await Zorv.uiManager.show(OFFLINE_REVENUE);
  await tap(OFFLINE_REVENUE, 'card');
  expect([card().visible, offer.mock.calls]).toEqual([true, [[ShopVipIds.VIP_NEW_MONTHLY_CARD]]]);

  // The mocked offer buys nothing, so the server is given the card directly and `/shop/sync`
  // brings it to the client.
  server.change(player, (turn) => {
    turn.player.shop.cards[ShopVipIds.VIP_NEW_MONTHLY_CARD] = { expireTime: turn.now + 9999, dueSince: 0 };
  });
  await Zorv.netManager.request('/shop/sync', { shopType: 0, isOpenPage: false });
  await game.run(0.1);
  await tap(OFFLINE_REVENUE, 'card');
  // The second tap adds no offer, and the limit has grown from 240 to 300 minutes while the window
  // stayed open.
  expect([offer.mock.calls.length, text('lbMaxRevenue')]).toEqual([1, '最多累计300分钟']);
});

/*
 * Plays the buff window on a logged-in session and checks what is asked of the server and what the
 * player sees. open() starts the session, openBuffs() shows the window, and buy() shows it and
 * taps, since a successful purchase closes it. Cells are looked up anew at each call, so they
 * follow a reopened window. A test that changes the server's record then requests the data
 * concerned, to bring the client up to date.
 */
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { tapOn } from '@engine/testing';
import { openFunctions, whileAway } from '@test/fixtures/logged-in';
import { loseNextAnswer } from '@test/fixtures/lose-answer';
import { openMainScreen, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { EventType, ItemId, QuickShopType, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { StatType } from '@/models/skills/stat-type';
import { PromptUtil } from '@/services/prompt-util';
import { BuffComponent } from '@/world/skills/buff-component';
import { StatsComponent } from '@/world/stats/stats-component';

const BUFF = UIName.BUFF;
const NO_CARD_OFFERED_UNTIL = 'ADS_TISP';
/** Seconds; it is noon. */
const UNTIL_THREE = 15 * 3600;
const held = (item: ItemId) => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(item);
const buff = (index = 0) => viewOf(BUFF).child<UIList>('list')!.cellAt(index)!;
const steps = () => viewOf(BUFF).child<UIList>('adsList')!;
const stateOf = (index: number) => steps().cellAt(index)!.controller('StateCtrl')!.page;

async function open(gems = 50) {
  const session = await openMainScreen({
    change: (player) => {
      openFunctions(player);
      player.bag[ItemId.GEM] = gems;
    },
  });
  await session.net.reqGetBuffList();
  Zorv.storage.set(NO_CARD_OFFERED_UNTIL, Number.MAX_SAFE_INTEGER);
  return session;
}

async function openBuffs() {
  await Zorv.uiManager.show(BUFF);
  await game.run(1);
}

/** Twice, as a hasty player does. */
async function buy(button: string) {
  // Shown again before each purchase, as the last one may have closed it. No frame passes between
  // the two taps, so a single request per call proves that the controller lets one through.
  await openBuffs();
  const { node } = buff().child(button)!;
  tapOn(node);
  tapOn(node);
  await game.run(0.6);
}

test('free, then for videos, then for gems, then no more today', async () => {
  const { net } = await open();
  const request = vi.spyOn(net, 'reqBuyBuff');
  const shop = vi.spyOn(PromptUtil, 'showQuickShop').mockResolvedValue();
  for (const button of ['btnFree', 'btnBuy', 'btnBuy', 'btnBuy']) await buy(button);
  // Buff id, then cost type: one free start and three for videos. Eight taps leave four requests.
  expect(request.mock.calls).toEqual([0, 1, 1, 1].map((costType) => [1, costType]));

  await openBuffs();
  expect([0, 1, 2, 3].map(stateOf)).toEqual([3, 1, 1, 0]);
  // Four starts add up: just under forty minutes are left.
  expect(buff().child<UIText>('lbTime')!.text.slice(0, 5)).toBe('00:39');
  const before = held(ItemId.GEM);
  const gain = buff().child<UIButton>('btnBuy')!.title;
  tapOn(steps().cellAt(2)!.node);
  await game.run(0.6);
  expect([held(ItemId.GEM) - before, stateOf(2), buff().child<UIButton>('btnBuy')!.title]).toEqual([10, 2, gain]);
  tapOn(steps().cellAt(2)!.node);
  await game.run(0.6);
  expect(Zorv.uiManager.getTop()?.uiname, 'after a second tap').toBe(BUFF);
  await Zorv.uiManager.close(BUFF);

  for (let time = 0; time < 3; time++) await buy('btnGem');
  expect(held(ItemId.GEM)).toBe(before + 10 - 30);
  await openBuffs();
  expect(buff().controller('btnGem.EnoughCtrl')!.page).toBe(2);
  await buy('btnGem');
  // One free, three for videos and three for gems make seven; the fourth try for gems sends
  // nothing, offers no shop and leaves the window open.
  expect([request.mock.calls.length, shop.mock.calls.length, viewOf(BUFF) !== undefined]).toEqual([7, 0, true]);
});

test('at three in the morning a new day begins, also for who plays on', async () => {
  const { net, server, player } = await open();
  server.change(player, ({ today }) => {
    for (const buffId of [1, 2]) today.set(1, 'freeBuff', buffId);
    today.set(3, 'gemBuff', 1);
    for (const place of [20, 21]) today.set(3, 'video', place);
  });
  await Promise.all([net.reqGetBuffList(), net.reqGetTodayOfAds()]);
  const request = vi.spyOn(net, 'reqBuyBuff');
  await buy('btnGem');
  expect([request.mock.calls.length, buff().controller('btnGem.EnoughCtrl')!.page]).toEqual([0, 2]);

  // Noon plus 15 hours is 27, three o'clock the next day. The refused purchase has left the window
  // open, so the new day must reach it there.
  whileAway(UNTIL_THREE);
  await game.run(4);
  expect(buff().child('btnFree')!.node.running).toBe(true);
  await Zorv.uiManager.close(BUFF);
  for (const button of ['btnFree', 'btnBuy', 'btnBuy', 'btnBuy', 'btnGem', 'btnGem', 'btnGem', 'btnGem'])
    await buy(button);
  // Eight purchases are tried and seven sent: 99 is the cost type for gems, and the fourth of
  // these is refused.
  expect(request.mock.calls).toEqual([0, 1, 1, 1, 99, 99, 99].map((costType) => [1, costType]));
});

test('a buff is celebrated when it begins, not whenever somebody looks at it', async () => {
  await open();
  await buy('btnFree');
  await game.run(3);
  const celebrated = vi.fn();
  // Listens after the purchase and its three seconds, so that a call could come only from
  // reopening the window.
  Zorv.eventManager.on(EventType.BUFF_EFFECT, celebrated);
  await openBuffs();
  expect([buff().controller('StateCtrl')!.page, celebrated.mock.calls]).toEqual([1, []]);
});

test('it acts while its time runs down, and no longer', async () => {
  const session = await open();
  const yard = new Node();
  const stats = yard.attach(StatsComponent);
  stats.addStat(StatType.SpawnSpeed, 100);
  yard.attach(BuffComponent);
  game.stage.add(yard);
  const guests = () => stats.getStatValue(StatType.SpawnSpeed);
  await buy('btnFree');
  expect(guests()).toBe(200);
  session.server.change(session.player, ({ player }) => {
    player.buffs[0]!.duration = 10;
  });
  // Brings the shortened duration to the client; opening the window would not, as it skips this
  // request while a buff runs.
  await session.net.reqGetBuffList();
  await openBuffs();
  expect(buff().controller('StateCtrl')!.page).toBe(1);
  const clock = () => buff().child<UIText>('lbTime')!.text;
  const before = clock();
  await game.run(3);
  // The clock has a fixed width with leading zeros, so comparing the strings compares the times.
  expect([before > clock(), clock().slice(0, 7)]).toEqual([true, '00:00:0']);
  // Three and nine seconds exceed the ten that were left.
  await game.run(9);
  expect([buff().controller('StateCtrl')!.page, guests()]).toEqual([0, 100]);
});

test('who has too few gems is led to more', async () => {
  const { net, server, player } = await open(0);
  const shop = vi.spyOn(PromptUtil, 'showQuickShop').mockResolvedValue();
  server.change(player, ({ today }) => today.set(3, 'video', 20));
  await net.reqGetTodayOfAds();
  await buy('btnFree');
  await buy('btnGem');
  expect([shop.mock.calls, viewOf(BUFF)]).toEqual([[[QuickShopType.GEM]], undefined]);
});

test('a buff whose answer is lost runs, and shows before it is paid again', async () => {
  await open();
  await openBuffs();
  loseNextAnswer();
  tapOn(buff().child('btnFree')!.node);
  await game.run(0.6);
  // The buff runs, and its next price is a video, as the free start counts as spent.
  expect([buff().controller('StateCtrl')!.page, buff().controller('LookCtrl')!.page]).toEqual([1, 1]);
});

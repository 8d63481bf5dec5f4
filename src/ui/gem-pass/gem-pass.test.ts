/*
 * Tests the gem pass and its pop-up through their screens, with points, prizes and purchases set
 * on the test server. openPass gives a new player points before the pass is shown, and the small
 * helpers read pages and cells from the view as it is at that moment. Points changed on the server
 * while the pass is open reach the client only after a request, and tests that need a changed
 * player from the start log in again on the same server.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { addPassPoints } from '@server/rules/gem-pass';
import { grant } from '@server/rules/rewards';
import { openFunctions, redDot } from '@test/fixtures/logged-in';
import { loseNextAnswer } from '@test/fixtures/lose-answer';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { I18n } from '@/game/common/i18n';
import { ItemId, RedDotNames, RewardsTypeItem, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import type { GemPassData } from '@/models/gem-pass/gem-pass-data';
import { StaffUtility } from '@/models/staff/staff-utility';
import { paidPrizes } from './paid-prizes';

const PASS = UIName.GEM_PASS;
const POP = UIName.GEM_PASS_POP;
/**
 * Reaches the levels at index 0 to 2 and leaves index 3 closed, as the first test checks.
 */
const THREE_LEVELS = 150;

const gems = () => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(ItemId.GEM);
const page = (name: string) => viewOf(PASS).controller(name)!.page;
const cell = (index: number) => viewOf(PASS).child<UIList>('list')!.cellAt(index)!;
/**
 * Gives the state of the free slot and of the first paid slot: 1 while the reward waits, 2 once it
 * is taken, 0 before it can be had.
 */
const states = (index: number) =>
  ['freePass', 'moneyPass1'].map((slot) => cell(index).controller(`${slot}.StateCtrl`)!.page);

async function openPass(points = THREE_LEVELS) {
  const session = await openMainScreen();
  openFunctions(session.player);
  session.server.change(session.player, (turn) => addPassPoints(turn, points));
  await Zorv.uiManager.show(PASS);
  await game.run(0.6);
  return session;
}

test('one tap takes everything that waits, the paid row once the pass is bought', async () => {
  const { net } = await openPass();
  const order = vi.spyOn(net, 'reqShopBuy');
  const claim = vi.spyOn(net, 'reqDiamondPassportOneKeyDrawRewards');
  expect([page('RewardCtrl'), states(0), states(2), states(3)]).toEqual([0, [1, 0], [1, 0], [0, 0]]);
  const before = gems();
  const button = cell(1).child<UIPanel>('freePass.btnReward')!.node;
  // Two taps in a row must lead to one claim. The tapped cell is the second, yet the first level
  // is taken as well, since a claim covers the whole pass.
  tapOn(button);
  tapOn(button);
  await game.run(0.6);
  expect([claim.mock.calls.length, gems() - before, page('RewardCtrl')]).toEqual([1, 15, 1]);
  expect([states(0), redDot(RedDotNames.GEM_PASS_ONE)]).toEqual([[2, 0], false]);
  await Zorv.uiManager.close(UIName.REWARDS);

  await game.run(0.6);
  const buy = viewOf(PASS).child('btnBuy')!.node;
  tapOn(buy);
  tapOn(buy);
  await game.run(1);
  await Zorv.uiManager.close(UIName.REWARDS);
  // Once the pass is bought, the paid reward of the first level waits, while its free one stays
  // taken.
  expect([order.mock.calls.length, page('BuyCtrl'), states(0)]).toEqual([1, 1, [2, 1]]);
  await tap(PASS, 'btnOneKey');
  await game.run(0.6);
  // The 65 gems include the 15 from the first claim, so the purchase and the paid row bring the
  // other 50.
  expect([gems() - before, Zorv.uiManager.isOpen(UIName.STAFF_NEW)]).toEqual([65, true]);
});

test('who has some of its prizes is shown gems in their place before paying, and gets them', async () => {
  const { server, player } = await openMainScreen();
  openFunctions(player);
  server.change(player, (turn) => {
    grant(turn, [[RewardsTypeItem.SKIN, 202, 1]]);
    grant(turn, [[RewardsTypeItem.STAFF, 2, 5]]);
    addPassPoints(turn, 10_000);
  });
  // Logs in anew on the same server, so that the client starts with the prizes and points granted
  // above.
  await openMainScreen({ server });
  await Zorv.uiManager.show(POP);
  await game.run(0.6);
  expect(viewOf(POP).child<UIText>('lbAttribute')!.text).toBe(I18n.t('KEY_GEM_PASS_OWNED', 300));
  await tap(POP, 'btnGo');
  await game.run(0.6);
  const star = (name: string) => viewOf(PASS).controller(`compGemPass.${name}.PrizeCtrl`)!.page;
  expect([star('staff'), star('employeeSkin')]).toEqual([1, 0]);
  const list = viewOf(PASS).child<UIList<GemPassData>>('list')!;
  // Read before paying: paidPrizes puts gems in place of prizes the player has only until the
  // level is claimed, so a later reading would give another sum.
  const shown = [...(list.items as GemPassData[])].flatMap((level) => [...level.freeRewards, ...paidPrizes(level)]);
  // The type is compared along with the id, so that only gems given as an item are added up.
  const promised = shown.reduce((sum, { id, nums, rewardType }) => {
    return id === ItemId.GEM && rewardType === RewardsTypeItem.ITEM ? sum + nums : sum;
  }, 0);

  await tap(PASS, 'btnBuy');
  await game.run(1);
  await Zorv.uiManager.closeAll();
  await Zorv.uiManager.show(PASS);
  // Counted after the purchase, so that gems which buying itself may bring do not mix with those
  // of the claim.
  const before = gems();
  await tap(PASS, 'btnOneKey');
  await game.run(0.6);
  expect(gems() - before).toBe(promised);
});

test('its button leads to the pass whose rewards wait, and is gone for good once all are taken', async () => {
  const first = await openMainScreen();
  first.server.change(first.player, (turn) => {
    openFunctions(turn.player);
    // All three passes are bought and full, so every reward in them can be claimed.
    turn.player.shop.gemPasses = [ItemId.GEM_PASS, ItemId.GEM_PASS_TWO, ItemId.GEM_PASS_THREE];
    for (const groupID of [1, 2, 3]) turn.ever.set(1e5, 'passPoints', groupID);
  });
  const { net, server } = await openMainScreen({ server: first.server });
  // Empties the first two passes without the screen. Only the third has rewards left, so the
  // button must open tab 2.
  for (const groupID of [1, 2]) await net.reqDiamondPassportOneKeyDrawRewards(groupID);
  await tap(UIName.RESTAURANT, 'btnGemPass');
  await game.run(0.6);
  expect(page('TabCtrl')).toBe(2);
  await tap(PASS, 'btnOneKey');
  await game.run(0.6);
  const isOffered = () => viewOf(UIName.RESTAURANT).child('btnGemPass')!.visible;
  expect(isOffered()).toBe(false);
  // A new login must not bring the button back.
  await openMainScreen({ server });
  expect(isOffered()).toBe(false);
});

test('rewards whose answer is lost are taken all the same', async () => {
  await openPass();
  loseNextAnswer();
  await tap(PASS, 'btnOneKey');
  await game.run(0.6);
  // A lost answer makes the controller ask for the passes again, and that shows the rewards as
  // taken.
  expect([states(0), page('RewardCtrl')]).toEqual([[2, 0], 1]);
});

test('a pass opens when the one before it is full', async () => {
  const { net, server, player } = await openPass(0);
  const toast = vi.spyOn(messages, 'toast');
  // If the method is already a mock, spyOn hands back the same one with its earlier calls, so
  // these are cleared first.
  const sound = vi.spyOn(Zorv.audioManager, 'playOneShot').mockClear();
  await tap(PASS, 'BtnPass2');
  // The closed pass leaves the first tab chosen, with one message. The sound is heard once:
  // turning the tab back must not play it again.
  expect([page('TabCtrl'), toast.mock.calls.length, sound.mock.calls]).toEqual([0, 1, [['Page@Turning']]]);
  server.change(player, (turn) => addPassPoints(turn, 10_000));
  await net.reqDiamondPassportData();
  expect(viewOf(PASS).child<UIButton>('expBar')!.title).toBe('max');
  await tap(PASS, 'BtnPass2');
  // The count of messages is still 1, so opening the second pass brought no new one.
  expect([page('TabCtrl'), page('compGemPass.TypeCtrl'), toast.mock.calls.length]).toEqual([1, 1, 1]);
});

test('the pop-up leads to its pass, and keeps quiet for the day if it is told to', async () => {
  await openMainScreen();
  await Zorv.uiManager.show(POP, ItemId.GEM_PASS_TWO);
  const score = StaffUtility.getInitServiceScore(106, 6);
  expect(viewOf(POP).child<UIText>('lbAttribute')!.text).toContain(String(score));
  await tap(POP, 'compTodayNoTip.btnNoTip');
  await tap(POP, 'btnGo');
  await game.run(0.6);
  const until = () => Zorv.storage.get('GemPassTomorrow3AMTimestamp');
  // The pop-up has closed itself, the second pass is shown, and the quiet lasts until three the
  // next morning.
  expect([until(), viewOf(POP), page('TabCtrl')]).toEqual([Zorv.Utility.getTomorrow3AM().getTime(), undefined, 1]);
  await Zorv.uiManager.show(POP);
  await Zorv.uiManager.close(POP);
  // Showing and closing the pop-up without the tick removes the stored time again.
  expect(until()).toBeUndefined();
});

/*
 * Plays the two books through the whole game: a session is prepared with the cards, levels or
 * functions a case needs, the window is opened, cells and tabs are tapped, and controller pages,
 * texts and server calls are compared. `game.run` moves the game's time on, so what is checked
 * straight after a tap differs from what is checked after a run. `openBook` does the common
 * preparation and hands back the session, whose `net` the tests spy on.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { AccumulativeRewardType, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { type IllustrationInfo, IllustrationStatus } from '@/models/collection-book/illustration-info';

const { ILLUSTRATION, ILLUSTRATION_DETAILS, REWARDS } = UIName;
const POSTCARD_PAGE = 2;
const postcards = () => Configs.list('Illustrated', 'Page', POSTCARD_PAGE);

const book = () => viewOf(ILLUSTRATION);
const list = <Item = number>(name: string) => book().child<UIList<Item>>(name)!;
const track = () => list('listRewards.List');
/**
 * The pages of the steps as drawn, with the flag of the start at index 0; undefined where the list
 * gives no cell.
 */
const states = () => track().items.map((_, index) => track().cellAt(index)?.controller('StateCtrl')?.page);

/**
 * `cards` and `firstCard` are functions, so the tables are read inside the preparation of the
 * session and not when the test calls this.
 */
async function openBook(tab: number, page?: number, cards = () => 0, firstCard = () => 0) {
  const session = await openMainScreen({
    change: (player) => {
      openFunctions(player);
      player.cards = postcards()
        .slice(firstCard(), firstCard() + cards())
        .map(({ PicID }) => ({ id: PicID, getTime: 1_700_000_000 }));
    },
  });
  await Zorv.uiManager.show(ILLUSTRATION, tab, page);
  await game.run(0.6);
  return session;
}

async function tapCell<Item>(of: UIList<Item>, index: number) {
  tapOn(of.cellAt(index)!.node);
  await game.run(0.5);
}

// The player gets just as many postcards as the second step takes, so two steps are due and the
// third is not: 3 is the flag, 1 a due step, 0 one out of reach.
test('the rewards of the journal are claimed one after the other, each once', async () => {
  const ladder = () => Configs.list('AccumulatedRewards', 'Type', AccumulativeRewardType.POSTCARD);
  const { net } = await openBook(1, 0, () => ladder()[1]!.Num);
  const steps = ladder();
  const claim = vi.spyOn(net, 'reqIllustrationReward');
  const say = vi.spyOn(messages, 'toast');
  expect([states().slice(0, 4), book().child<UIText>('lbNums')!.text]).toEqual([
    [3, 1, 1, 0],
    `${steps[1]!.Num}/${steps.at(-1)!.Num}`,
  ]);
  // Index 2 is the second step, because the flag takes index 0. The first step is still unclaimed,
  // so there is a message and no request.
  await tapCell(track(), 2);
  expect([claim.mock.calls, say.mock.lastCall]).toEqual([[], [I18n.t('KEY_ERRORCODE_84')]]);
  // No time runs between these two taps, so the second one falls into the claim of the first. One
  // call is expected; its 1 is the server's code for postcards.
  tapOn(track().cellAt(1)!.node);
  await tapCell(track(), 1);
  expect([claim.mock.calls, viewOf(REWARDS) !== undefined]).toEqual([[[steps[0]!.ID, 1]], true]);
  expect(states().slice(0, 4)).toEqual([3, 2, 1, 0]);
});

test('a postcard writes itself; one tap beside it ends that, another closes it', async () => {
  await openBook(1, 0, () => 1);
  const cards = list<IllustrationInfo | null>('listPostcard');
  expect(cards.items.length % 3).toBe(0);
  const say = vi.spyOn(messages, 'toast');
  // The player owns one postcard, the first, so index 1 is still missing and no sheet opens.
  await tapCell(cards, 1);
  expect([say.mock.lastCall, viewOf(ILLUSTRATION_DETAILS)]).toEqual([[I18n.t('KEY_TIPS_16')], undefined]);
  await tapCell(cards, 0);
  await game.run(1);
  const text = () => viewOf(ILLUSTRATION_DETAILS).child<UIText>('lbDesc')!.text;
  const whole = I18n.t(cards.items[0]!.conf!.Text);
  // After 1.5 seconds at a tenth of a second per letter the text is a true beginning of the whole.
  expect([whole.startsWith(text()), text() === whole]).toEqual([true, false]);
  // 1_700_000_000 seconds is the evening of 14 November 2023 in UTC and already the 15th further
  // east, so the last digit of the day is left out.
  expect(viewOf(ILLUSTRATION_DETAILS).child<UIText>('lbTime')!.text).toContain('2023.11.1');

  tapOn(viewOf(ILLUSTRATION_DETAILS).child('Mask')!.node);
  // Checked before any time runs: the tap itself must complete the text.
  expect(text()).toBe(whole);
  await game.run(0.4);
  tapOn(viewOf(ILLUSTRATION_DETAILS).child('Mask')!.node);
  await game.run(0.4);
  expect(viewOf(ILLUSTRATION_DETAILS)).toBeUndefined();
});

test('the journal opens where the latest postcard hangs', async () => {
  const last = () => postcards().length - 1;
  await openBook(1, 0, () => 1, last);
  expect(list('listPostcard').cellAt(last())?.controller('StateCtrl')?.page).toBe(IllustrationStatus.Collected);
});

test.each([
  ['listCookbook', 0, 'btnCookbook'],
  ['listTreasure', 1, 'btnTreasure'],
  ['listFlower', 2, 'btnFlower'],
  ['listProgram', 3, 'btnProgram'],
])('the album opens on %s when asked, and turns there by its tab', async (name, page, tab) => {
  await openBook(0, page);
  expect([list(name).node.running, list(name).count > 0]).toEqual([true, true]);
  // The first tap has to leave the page under test, so the cookbook starts with a different tab
  // than the others.
  const other = page === 0 ? 'btnProgram' : 'btnCookbook';
  for (const button of [other, tab]) {
    tapOn(book().child<UIPanel>(button)!.node);
    await game.run(0.4);
  }
  expect(list(name).node.running).toBe(true);
});

test('the album counts the levels of a program beyond its last star, too', async () => {
  const { net } = await openMainScreen({
    change: (player) => {
      openFunctions(player);
      player.stage.programs = [{ programId: 3, level: 8 }];
    },
  });
  await net.reqEnterBBQV3();
  await Zorv.uiManager.show(ILLUSTRATION, 0, 3);
  await game.run(0.6);
  // Program 3 is looked for in the first cell, since unlocked programs are sorted before locked
  // ones.
  const stars = list('listProgram').cellAt(0)! as UIPanel;
  expect(stars.child<UIText>('ItemStarLv.lbMore')!.text).toBe('+2');
});

test('the journal is no album while the server has not answered', async () => {
  const { net } = await openBook(0);
  await Zorv.uiManager.close(ILLUSTRATION);
  // A promise that never settles holds `onShow` at its request, so the page seen below can come
  // from nothing but what is set before it. The earlier visit to the album makes a leftover page 0
  // show up as a failure.
  vi.spyOn(net, 'reqIllustrationGetInfo').mockReturnValueOnce(new Promise(() => {}));
  await Zorv.uiManager.show(ILLUSTRATION, 1);
  expect(book().controller('TabCtrl')!.page).toBe(1);
});

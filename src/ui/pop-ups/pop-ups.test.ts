/*
 * Tries out prompts, shortages, reward cards, multiplied rewards and videos in a game that is
 * built anew for each test, with four windows registered by hand. Callbacks made by hears append
 * their name and arguments to heard, so one array tells what was called, how often and in what
 * order. Tests replace members of player to set the scene, and beforeEach puts them back. Time is
 * advanced with game.run, and the length of a wait is often the very thing under test.
 */
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { fingerOn, tapOn } from '@engine/testing';
import { type UIList, type UILoader, type UIPanel, UIRoot, type UIText } from '@uikit';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { EventType, ItemId, RewardsTypeItem, UIName } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import { AdsUtility } from '@/services/ads-utility';
import { PromptUtil } from '@/services/prompt-util';
import { PromptType, type UIPromptOptions } from '@/services/ui-prompt-options';
import { UIMultipleRewardsController, type UIMultipleRewardsInfo } from './ui-multiple-rewards-controller';
import { UIMultipleRewardsWindow } from './ui-multiple-rewards-window';
import { UIPromptController } from './ui-prompt-controller';
import { UIPromptWindow } from './ui-prompt-window';
import { UIResNotEnoughController } from './ui-res-not-enough-controller';
import { UIResNotEnoughWindow } from './ui-res-not-enough-window';
import { UIRewardsController } from './ui-rewards-controller';
import { UIRewardsWindow } from './ui-rewards-window';

/**
 * Taken before any test replaces them, so that beforeEach can restore them.
 */
const { rewardedVideos, tasteGain, showScore } = player;
let heard: unknown[][];
/**
 * hears('confirm') makes a callback; called with 0, it appends ['confirm', 0]. The array is looked
 * up at the call, so it writes to the one that belongs to the current test.
 */
const hears =
  (name: string) =>
  (...args: unknown[]) =>
    void heard.push([name, ...args]);

/**
 * Makes an item function that knows one id: owned(ItemId.GEM, 5) answers five gems, and undefined
 * for everything else.
 */
const owned = (itemId: ItemId, nums: number) => (id: number) => (id === itemId ? { id, nums } : undefined);

beforeEach(async () => {
  freshGame();
  vi.spyOn(Zorv.audioManager, 'playOneShot').mockResolvedValue();
  game.scene.add(new Node('Canvas'));
  // Built on the Canvas node, which therefore has to be in the scene first.
  new UIRoot(game.scene.find('Canvas')!);
  ChannelManager.instance.initialize();
  I18n.setLanguage('zh');
  await I18n.initialize();
  await Configs.initialize();
  for (const name of ['Common', 'Icons']) await Zorv.resourceManager.loadUIPackageSync(`ui_bundle://${name}`);
  Zorv.uiManager.add(UIName.PROMPT, UIPromptController, async () => UIPromptWindow);
  Zorv.uiManager.add(UIName.RES_NOT_ENOUGH, UIResNotEnoughController, async () => UIResNotEnoughWindow);
  Zorv.uiManager.add(UIName.REWARDS, UIRewardsController, async () => UIRewardsWindow);
  Zorv.uiManager.add(UIName.MULTIPLE_REWARDS, UIMultipleRewardsController, async () => UIMultipleRewardsWindow);
  // rewardedVideos is copied for each test, because tests overwrite its methods and would
  // otherwise change the original for those that follow. Nobody owns anything until a test
  // replaces item.
  Object.assign(player, { rewardedVideos: { ...rewardedVideos }, tasteGain, showScore, item: () => undefined });
  heard = [];
});

/**
 * Gives undefined for a window that is not open, which is how the tests see that one has closed.
 */
const view = (name: UIName) => Zorv.uiManager.get(name)?.view as UIPanel;
const text = (name: UIName, path: string) => view(name).child<UIText>(path)!.text;

/** Taps as soon as a player could. */
async function tap(name: UIName, path: string) {
  // Every tap through here comes half a second after the step before it; the tests that count time
  // have to add this.
  await game.run(0.5);
  const object = view(name).child(path)!;
  // A button that is there but not shown fails here with its path, before it is tapped.
  expect(object.node.running, `${path} is shown`).toBe(true);
  tapOn(object.node);
  await game.run(0.1);
}

async function prompt(options: Partial<UIPromptOptions>, offersNoTip?: boolean, onNoTip?: () => void) {
  // The options are spread after these callbacks and the default text and type, so a test can
  // replace any of them.
  const callbacks = { onConfirm: hears('confirm'), onCancel: hears('cancel') };
  await Zorv.uiManager.show(
    UIName.PROMPT,
    { content: '确定吗？', promptType: PromptType.QUESTION, ...callbacks, ...options },
    offersNoTip,
    onNoTip,
  );
}

// The number tells which button confirmed: 0 the plain one or the price, 1 the video, 2 the card.
// Buying the card calls cancel after confirm, while closing a CARD prompt calls neither.
test.each([
  [PromptType.QUESTION, 'btnConfirm', [['confirm', 0]]],
  [PromptType.QUESTION, 'BtnCancel1', [['cancel']]],
  [PromptType.VIDEO, 'btnConfirmAd', [['confirm', 1]]],
  [PromptType.VIDEO, 'BtnCancel2', [['cancel']]],
  [PromptType.PRICE, 'BtnBuy', [['confirm', 0]]],
  [PromptType.NOTICE, 'btnConfirm', []],
  [PromptType.CARD, 'btnConfirmAd', [['confirm', 1]]],
  [PromptType.CARD, 'btnBuyCard', [['confirm', 2], ['cancel']]],
  [PromptType.CARD, 'BtnClose', []],
])('a prompt of type %i, %s', async (promptType, button, expected) => {
  await prompt({ promptType });
  expect(text(UIName.PROMPT, 'lbContent')).toBe('确定吗？');
  await tap(UIName.PROMPT, button);
  expect(heard).toEqual(expected);
  expect(view(UIName.PROMPT)).toBeUndefined();
});

test('the box for today starts empty and is heard once, by its own prompt', async () => {
  await prompt({ promptType: PromptType.QUESTION }, true, hears('no tip'));
  await tap(UIName.PROMPT, 'compTodayNoTip.btnNoTip');
  await tap(UIName.PROMPT, 'btnConfirm');
  await prompt({ promptType: PromptType.QUESTION }, true, hears('no tip'));
  await tap(UIName.PROMPT, 'BtnCancel2');
  await prompt({ promptType: PromptType.NOTICE });
  await tap(UIName.PROMPT, 'btnConfirm');
  // The second prompt reports false although the first was ticked, so the tick does not carry
  // over. The notice was opened without the box and adds nothing.
  expect(heard).toEqual([['confirm', 0], ['no tip', true], ['cancel'], ['no tip', false]]);
});

test('a shortage names what is missing, and its confirmation may cost a video', async () => {
  PromptUtil.showAdResNotEnough('体力不足', ItemId.GEM, 'x5', undefined, null, hears('confirm'), hears('cancel'));
  await game.run(0.1);
  const shown = ['lbTitle', 'lbContent', 'lbNums'].map((path) => text(UIName.RES_NOT_ENOUGH, path));
  // The title is the window's own; the text and the count are those passed in.
  expect(shown).toEqual(['数量不足', '体力不足', 'x5']);
  await tap(UIName.RES_NOT_ENOUGH, 'btnConfirmAd');
  // The argument is 1, as with the video button of a prompt.
  expect(heard).toEqual([['confirm', 1]]);
  expect(view(UIName.RES_NOT_ENOUGH)).toBeUndefined();
});

test('who turns down a shortage is asked again, although the box is ticked', async () => {
  PromptUtil.showResNotEnough('不足', ItemId.COIN, '', true, hears('confirm'), hears('cancel'), hears('no tip'));
  await game.run(0.1);
  await tap(UIName.RES_NOT_ENOUGH, 'BtnClose');
  // Closing counts as cancelling, and the box is then reported as not ticked.
  expect(heard).toEqual([['cancel'], ['no tip', false]]);
});

/**
 * showScore is replaced in the test below, so no gain really moves; the distance is added to its
 * starting height instead.
 */
const HOW_FAR_GAINS_RISE = 300;

test('rewards show names and counts, and the taste of new dishes rises', async () => {
  // Only dish 56 brings a gain, so a single score is expected among six rewards.
  player.tasteGain = (id) => (id === 56 ? 5 : 0);
  let start = 0;
  player.showScore = (label, { y }, score) => {
    heard.push([label, score]);
    start = y;
  };
  // The pet skin is followed through this event; the names read from the list below are those of
  // the other five rewards.
  Zorv.eventManager.on(EventType.PET_REWARDS_SKIN, (rows) => heard.push(rows.map(({ ID }: { ID: number }) => ID)));
  const petSkin = Configs.get('PetSkin')![0]!.ID;
  await Utils.showItemRewards([
    { id: ItemId.GEM, nums: 10 },
    { id: 56, nums: 1, rewardType: RewardsTypeItem.DISH },
    { id: 13, nums: 1, rewardType: RewardsTypeItem.FURNITURE },
    { id: 20, nums: 1, rewardType: RewardsTypeItem.DINER },
    { id: 7, nums: 1, rewardType: RewardsTypeItem.STAFF },
    { id: petSkin, nums: 1, rewardType: RewardsTypeItem.PET_SKIN },
  ]);
  const list = view(UIName.REWARDS).child<UIList>('list')!;
  const names = [0, 1, 2, 3, 4].map((index) => list.cellAt(index)!.child<UIText>('lbNums')!.text);
  // Only the gems show a count. Dish and furniture show their bare names, and a diner or a member
  // of staff gets a prefix.
  expect(names).toEqual([
    `${Utils.getItemNameById(ItemId.GEM)} x10`,
    Utils.getCookbookNameById(56),
    Utils.getFurnitureName(13, 1),
    `新顾客：${Utils.getItemNameByType(20, RewardsTypeItem.DINER)}`,
    `新伙伴：${Utils.getItemNameByType(7, RewardsTypeItem.STAFF)}`,
  ]);
  const button = view(UIName.REWARDS).child('BtnClose')!;
  // Takes half the button's height off its world position. A gain that starts at y = 100 would end
  // at 400 and must still be below this.
  const top = Utils.toWorldPosition(button).y - button.height / 2;
  expect(start + HOW_FAR_GAINS_RISE, 'a gain stays below what was received').toBeLessThan(top);
  // The event for the skin comes before the gain of the dish.
  expect(heard).toEqual([[petSkin], ['美味', 5]]);
  await tap(UIName.REWARDS, 'BtnClose');
  expect(view(UIName.REWARDS)).toBeUndefined();
});

test.each<[RewardRecord, string, number]>([
  [{ id: 2020, nums: 1 }, 'hero.icon', 5],
  [{ id: 804, nums: 1, rewardType: RewardsTypeItem.SKIN }, 'hero.face', 3],
])('a reward that comes alone is the hero, in the colours of its quality: %o', async (reward, picture, quality) => {
  await Utils.showItemRewards(reward);
  const name = Utils.getItemNameByType(reward.id, reward.rewardType);
  expect(text(UIName.REWARDS, 'hero.lbNums')).toBe(`${name} x${reward.nums}`);
  // Both pictures exist in the layout, so it is running that tells which one is shown.
  const shown = ['hero.icon', 'hero.face'].filter((path) => view(UIName.REWARDS).child(path)!.node.running);
  expect(shown).toEqual([picture]);
  expect(view(UIName.REWARDS).child<UILoader>(picture)!.url).toBe(
    Utils.getItemIconByType(reward.id, reward.rewardType),
  );
  // Pages count from 0: quality 5 is page 4.
  expect(view(UIName.REWARDS).child<UIPanel>('hero')!.controller('QualityCtrl')!.page).toBe(quality - 1);
});

test.each([
  [
    'what is new or rare',
    [
      { id: ItemId.GEM, nums: 5 },
      { id: 804, nums: 1, rewardType: RewardsTypeItem.SKIN },
    ],
    true,
  ],
  ['what comes every day', [{ id: ItemId.GEM, nums: 5 }], false],
  ['a postcard the player has already', [{ id: 72001, nums: 1 }], false],
  ['the first postcard of its kind', [{ id: 72002, nums: 1 }], true],
])('%s', async (_, rewards, isGreat) => {
  // Separates the two postcards: 72001 is already in the bag, while 72002 is not.
  player.item = (id) => (id === 72001 ? { id, nums: 2 } : undefined);
  await Utils.showItemRewards(rewards);
  expect(view(UIName.REWARDS).child('Mask')!.node.running).toBe(isGreat);
});

test('the tap that ends a card also does what it was meant for, unless something else lies there by now', async () => {
  const isDone = () => [heard.length, Zorv.uiManager.isOpen(UIName.REWARDS)];
  const gems = { id: ItemId.GEM, nums: 5 };
  // The prompt has stood for half a second when the card covers it, and tap waits as long again.
  // One tap then both ends the card and confirms. The second round shows that the first left
  // nothing behind.
  for (const times of [1, 2]) {
    await prompt({});
    await game.run(0.5);
    await Utils.showItemRewards(gems);
    await tap(UIName.PROMPT, 'btnConfirm');
    expect(isDone()).toEqual([times, false]);
  }
  // Prompt and card come up together this time. The tap after 0.5 seconds neither confirms nor
  // ends the card; the next one, 1.1 seconds after the card, does both.
  await prompt({ promptType: PromptType.VIDEO });
  await Utils.showItemRewards(gems);
  await tap(UIName.PROMPT, 'btnConfirmAd');
  expect(isDone(), 'nobody has read it yet').toEqual([2, true]);
  await tap(UIName.PROMPT, 'btnConfirmAd');
  expect(isDone()).toEqual([3, false]);

  await prompt({});
  await Utils.showItemRewards(gems);
  // Together with the wait inside tap this makes 1.5 seconds, after which a single tap is enough.
  await game.run(1);
  await tap(UIName.PROMPT, 'btnConfirm');
  expect(isDone(), 'later the player has seen what lies there').toEqual([4, false]);
});

test('whoever has tapped twice can still read what he got', async () => {
  await prompt({});
  // Keeps the place of the button for later taps, since the prompt closes with the first one.
  const tapThere = fingerOn(view(UIName.PROMPT).child('btnConfirm')!.node);
  await game.run(1.5);
  tapThere();
  await Utils.showItemRewards({ id: ItemId.GEM, nums: 5 });
  // The second tap falls 0.2 seconds after the card and must not end it. The third, a second
  // later, does.
  await game.run(0.2);
  tapThere();
  await game.run(1);
  expect(Zorv.uiManager.isOpen(UIName.REWARDS)).toBe(true);
  tapThere();
  await game.run(0.1);
  expect(Zorv.uiManager.isOpen(UIName.REWARDS)).toBe(false);
});

test('a card that has been read covers nothing any more; it ends with the next tap', async () => {
  await prompt({});
  await Utils.showItemRewards({ id: ItemId.GEM, nums: 5 });
  expect(view(UIName.REWARDS).node.running).toBe(true);
  await game.run(5);
  // The card is no longer shown, yet its window still counts as open until the tap below, which
  // also confirms the prompt.
  expect(view(UIName.REWARDS).node.running).toBe(false);
  await tap(UIName.PROMPT, 'btnConfirm');
  expect([heard.length, Zorv.uiManager.isOpen(UIName.REWARDS)]).toEqual([1, false]);
});

test('once a card has been read, the main screen shows again what comes in, and the player gets where he wanted to go', async () => {
  await Utils.showItemRewards({ id: ItemId.GEM, nums: 5 });
  const go = vi.fn();
  // The card covers the main screen, so go is held back instead of being called at once.
  Zorv.uiManager.onceClear(go);
  expect([Zorv.uiManager.isMainCovered(), go.mock.calls.length]).toEqual([true, 0]);
  await game.run(5);
  // The window is still open but no longer counts as a cover, and that is enough to let go run.
  expect([Zorv.uiManager.isMainCovered(), Zorv.uiManager.isOpen(UIName.REWARDS)]).toEqual([false, true]);
  expect(go).toHaveBeenCalledOnce();
});

/**
 * Offers 50 coins unless told otherwise; info is spread last and may replace the reward or the
 * callback.
 */
const multiplied = (info: Partial<UIMultipleRewardsInfo>) => {
  const itemInfo = { id: ItemId.COIN, nums: 50 };
  return Zorv.uiManager.show(UIName.MULTIPLE_REWARDS, { itemInfo, callback: hears('claim'), ...info });
};

// The number passed to the callback depends on the button: 0 for the plain claim, 1 for a video,
// 99 for doubling and 100 for tripling with gems.
test.each<[Partial<UIMultipleRewardsInfo>, string, number]>([
  [{ adsId: null, gems: 0, multiple: 2 }, 'btnGet', 0],
  [{ adsId: 0, multiple: 2 }, 'btnAdDouble', 1],
  [{ gems: 5, multiple: 2 }, 'btnGemDouble', 99],
  [{ gems: 5, multiple: 3 }, 'btnGemThree', 100],
])('a reward offered with %j is claimed by %s', async (info, button, costType) => {
  // Exactly what the gem offers cost, so having just enough has to do.
  player.item = owned(ItemId.GEM, 5);
  await multiplied(info);
  await tap(UIName.MULTIPLE_REWARDS, button);
  expect(heard).toEqual([['claim', costType]]);
  expect(view(UIName.MULTIPLE_REWARDS)).toBeUndefined();
});

test('a video pays for the reward that it was watched for, though another one is on the screen', async () => {
  let finish = () => {};
  // Holds the video open. Its end is kept in finish, so the test can bring it about after the
  // offers have changed.
  vi.spyOn(ChannelManager.instance.channel!, 'showRewardedVideoAd').mockImplementation((onOk) => {
    finish = () => onOk(1);
  });
  await multiplied({ adsId: 0, multiple: 2, callback: hears('first') });
  await tap(UIName.MULTIPLE_REWARDS, 'btnAdDouble');
  await Zorv.uiManager.close(UIName.MULTIPLE_REWARDS);
  await multiplied({ callback: hears('second') });
  finish();
  expect(heard).toEqual([['first', 1]]);
  // The end of the first video neither claims nor closes the second offer.
  expect(view(UIName.MULTIPLE_REWARDS)).toBeDefined();
});

test('too few gems lead to the shop, and the offer stays', async () => {
  await multiplied({ gems: 5, multiple: 2 });
  // Mocked once the offer is open, so that the shop is asked for but does not cover it. The player
  // owns no gems yet.
  const open = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  await tap(UIName.MULTIPLE_REWARDS, 'btnGemDouble');
  expect(open).toHaveBeenCalledExactlyOnceWith(UIName.QUICK_SHOP, 1);
  expect(heard).toEqual([]);
  open.mockRestore();

  await game.run(0.5);
  player.item = owned(ItemId.GEM, 5);
  // Tells the open offer that the bag has changed; the same button now pays with the five gems
  // instead of leading to the shop.
  Zorv.eventManager.emit(EventType.BAG_UPDATE, []);
  await tap(UIName.MULTIPLE_REWARDS, 'btnGemDouble');
  expect(heard).toEqual([['claim', 99]]);
});

test('a card or a ticket stands in for a video; the limit of the day comes first', () => {
  const watch = () =>
    AdsUtility.showRewardedVideoAd({ adsId: 3, reportName: 'ADGold', success: hears('ok'), fail: hears('no') });
  watch();
  player.item = owned(ItemId.AD_FREE, 1);
  watch();
  player.rewardedVideos.hasCard = () => true;
  watch();
  player.rewardedVideos.isLimitReached = () => true;
  watch();
  // In order: a video gives 1, the ticket 2. With the card it is 1 again although the ticket is
  // still there, so the card goes before the ticket. The limit refuses in spite of both, and fail
  // gets no argument.
  expect(heard).toEqual([['ok', 1], ['ok', 2], ['ok', 1], ['no']]);
});

test('the card is offered before a video until the player asks for peace', async () => {
  player.rewardedVideos.isCardOnSale = () => true;
  const watch = () => AdsUtility.showRewardedVideoAd({ reportName: 'ADGold', success: hears('ok'), fail: hears('no') });
  watch();
  await game.run(0.1);
  await tap(UIName.PROMPT, 'compTodayNoTip.btnNoTip');
  await tap(UIName.PROMPT, 'btnBuyCard');
  // Choosing the card answers the request for a video with a failure and true.
  expect(heard).toEqual([['no', true]]);
  watch();
  // The ticked box holds: no prompt comes between, and success is heard as soon as watch returns.
  expect(heard.at(-1)).toEqual(['ok', 1]);
});

test('whoever wants a video gets an answer, though nobody answers the offer of the card', async () => {
  player.rewardedVideos.isCardOnSale = () => true;
  const watch = () => AdsUtility.showRewardedVideoAd({ reportName: 'ADGold', success: hears('ok'), fail: hears('no') });
  watch();
  await game.run(0.5);
  watch();
  await game.run(0.5);
  // The second request has ended the first one, whose offer nobody had answered.
  expect(heard).toEqual([['no', true]]);
  // Closing everything counts as an answer to the second offer, so no request is left waiting.
  Zorv.uiManager.closeAll();
  expect(heard).toEqual([
    ['no', true],
    ['no', true],
  ]);
});

test('rewards that come while others are on the screen follow them', async () => {
  const reply = (id: ItemId) => ({ rewards: [{ id, nums: 1 }] });
  // The text of the first cell, name and count, is enough to tell the three cards apart.
  const icon = () => view(UIName.REWARDS).child<UIList>('list')!.cellAt(0)!.child<UIText>('lbNums')!.text;
  const names = [ItemId.COIN, ItemId.GEM, ItemId.INSPIRATION].map((id) => `${Utils.getItemNameById(id)} x1`);
  // Neither call is awaited, so the second reply comes in while the first is still being dealt
  // with.
  void Utils.showRewards(reply(ItemId.COIN));
  void Utils.showRewards(reply(ItemId.GEM));
  await game.run(0.5);
  await Utils.showItemRewards({ id: ItemId.INSPIRATION, nums: 1 });
  await prompt({});
  const seen = new Set<string>();
  // Forty steps of a tenth make four seconds. Looking this often catches each card while it is up,
  // and the set keeps the texts in the order in which they first appeared.
  for (let tenths = 0; tenths < 40; tenths++) {
    seen.add(icon());
    await game.run(0.1);
  }
  expect([...seen]).toEqual(names);
  // The last card has had its time by now, so one tap confirms the prompt and ends it as well.
  await tap(UIName.PROMPT, 'btnConfirm');
  expect(view(UIName.REWARDS)).toBeUndefined();
});

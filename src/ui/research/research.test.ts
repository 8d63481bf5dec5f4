/*
 * Plays through the research screens by tapping buttons and letting game time run, then compares
 * the top window, the shown texts, the player's record and the requests. openResearch prepares a
 * player and enters the screen; the small helpers read whatever window is open at that moment.
 * Animations need game.run before their result can be seen.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { middleOf, tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { ItemId, RoomType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { DishModel } from '@/models/dishes/dish-model';
import { EffectManager } from '@/services/effect-manager';
import { PaymentUtility } from '@/services/payment-utility';

type Player = Awaited<ReturnType<typeof openMainScreen>>['player'];

/** The main task that leads to research. */
const TASK = 10;
const FOODS = [ItemId.MEAT, ItemId.SEAFOOD, ItemId.VEGETABLE, ItemId.FRUITS];
const text = (name: UIName, path: string) => viewOf(name).child<UIText>(path)!.text;
const page = (name: UIName, path: string) => viewOf(name).controller(path)!.page;
const top = () => Zorv.uiManager.getTop()?.uiname;

/**
 * Foods are given in the order of FOODS, and missing ones count as 0: 2 and 1 mean two MEAT, one
 * SEAFOOD and none of the rest. The change runs last, so it can override the task and the bag.
 */
async function openResearch(foods: readonly number[], change?: (player: Player) => void) {
  const session = await openMainScreen({
    change: (player) => {
      player.mainTask = { id: TASK, progress: 0, status: 0 };
      for (const [index, item] of FOODS.entries()) player.bag[item] = foods[index] ?? 0;
      change?.(player);
    },
  });
  await tap(UIName.RESTAURANT, 'btnResearch');
  // The spy is set after the tap, so the counted requests are those made from the research screen
  // on.
  return { session, post: vi.spyOn(session.net, 'post') };
}

test('a newcomer finds his second dish, which arrives as a moment', async () => {
  const { session, post } = await openResearch([2, 1]);
  const flown = vi.spyOn(EffectManager.getInstance(), 'scoreFly');
  expect(FOODS.map((_, index) => text(UIName.RESEARCH, `KitchenFood${index}.Nums`))).toEqual(['2', '1', '0', '0']);

  // The second tap and the attempt to close fall into the running request: one post is sent and
  // the screen stays.
  await tap(UIName.RESEARCH, 'BtnUpgrade');
  await tap(UIName.RESEARCH, 'BtnUpgrade');
  await tap(UIName.RESEARCH, 'BtnClose1');
  expect([post.mock.calls.length, top()]).toEqual([1, UIName.RESEARCH]);
  await game.run(2);
  const dish = GameSystem.get(DishModel).getDishs()[1]!;
  expect(top()).toBe(UIName.RESEARCH_FINISH);
  expect([page(UIName.RESEARCH_FINISH, 'StateCtrl'), text(UIName.RESEARCH_FINISH, 'lbPrice')]).toEqual([
    1,
    String(dish.levelCfg.Price),
  ]);
  expect(flown).not.toHaveBeenCalled();

  await tap(UIName.RESEARCH_FINISH, 'BtnConfirm');
  await game.run(1);
  // Nothing flies before the result is confirmed; then taste comes first and price second.
  expect(flown.mock.calls.map(([, , , gain]) => gain)).toEqual([dish.levelCfg.Taste, dish.levelCfg.Price]);
  await tap(UIName.RESEARCH, 'BtnClose1');
  expect([top(), session.player.mainTask]).toEqual([undefined, { id: TASK, progress: 1, status: 1 }]);
});

test('food of one kind only, or too little of it, leads to where there is more', async () => {
  const { post } = await openResearch([3]);
  await tap(UIName.RESEARCH, 'BtnUpgrade');
  // Three of a single kind don't suffice, and no request is sent to find that out.
  expect([top(), post.mock.calls]).toEqual([UIName.ITEM_GET_WAY, []]);
  await tap(UIName.ITEM_GET_WAY, 'BtnClose');
  await tap(UIName.RESEARCH, 'KitchenFood0');
  expect(top()).toBe(UIName.ELEM_DETAILS);
});

test.each([
  [false, UIName.TIME_LIMIT_GIFT],
  [true, UIName.ITEM_GET_WAY],
])('who lacks food sees the gift for cooks, unless payments are closed (%s)', async (isClosed, shown) => {
  await openResearch([], ({ shop }) => {
    // The clock gives milliseconds and the gift wants seconds; 600 keeps it open for ten more
    // minutes.
    const endTime = Math.floor(host.clock.now() / 1000) + 600;
    shop.timedGifts = [{ id: 6, buyNum: 0, endTime, lastOpenGiftTime: 1, triggerTime: 1 }];
  });
  const payments = vi.spyOn(PaymentUtility, 'isPaymentClosed').mockReturnValue(isClosed);
  await tap(UIName.RESEARCH, 'BtnUpgrade');
  await game.run(1);
  // Restored before the check, so that a failing expectation doesn't leave the mock to later
  // tests.
  payments.mockRestore();
  expect(top()).toBe(shown);
});

test('a request that fails gives the buttons back', async () => {
  const { post, session } = await openResearch([2, 2]);
  // Just the first post fails. The second tap can reach the server only if the failure unlocked
  // the button.
  post.mockResolvedValueOnce(null);
  const study = vi.spyOn(session.net, 'reqCookbookStudy');
  await tap(UIName.RESEARCH, 'BtnUpgrade');
  await tap(UIName.RESEARCH, 'BtnUpgrade');
  expect(study.mock.calls).toEqual([[RoomType.KITCHEN], [RoomType.KITCHEN]]);
});

test('owners of the card study ten times at once, and each dish is shown once', async () => {
  const { session } = await openResearch([15], ({ shop, mainTask }) => {
    shop.cards[ShopVipIds.VIP_MIX_AND_STUDY_CARD] = { expireTime: -1, dueSince: 0 };
    mainTask.id = 50;
  });
  await tap(UIName.RESEARCH, 'BtnTenUpgrade');
  await game.run(3);
  const shown: string[] = [];
  // Confirms one result after another until another window, or none, is on top.
  while (top() === UIName.RESEARCH_FINISH) {
    shown.push(text(UIName.RESEARCH_FINISH, 'lbName'));
    await tap(UIName.RESEARCH_FINISH, 'BtnConfirm');
    await game.run(0.5);
  }
  // A set drops repeated names, so equal sizes mean that no dish came twice.
  expect(shown.length).toBe(new Set(shown).size);
  expect([shown.length > 1, session.player.bag[ItemId.MEAT], session.player.studyScore]).toEqual([true, 0, 10]);
});

test('a full chest gives a dish, an empty one tells what it waits for', async () => {
  const { session } = await openResearch([], (former) =>
    Object.assign(former, { level: 3, studyScore: 50, mainTask: { id: 50, progress: 0, status: 0 } }),
  );
  await game.run(1);
  const chest = viewOf(UIName.RESEARCH).child('researchGuaranteed.BarMixBox')!;
  tapOn(chest.node);
  await game.run(0.5);
  // Opening the chest adds the second dish and takes the score from 50 to 0, so the next tap
  // brings the prompt.
  expect([top(), session.player.dishes.length, session.player.studyScore]).toEqual([UIName.RESEARCH_FINISH, 2, 0]);
  await tap(UIName.RESEARCH_FINISH, 'BtnConfirm');
  await game.run(0.3);
  tapOn(chest.node);
  await game.run(0.5);
  expect(top()).toBe(UIName.PROMPT);
});

test('the research board is a tap away once it is open', async () => {
  await openResearch([]);
  expect(viewOf(UIName.RESEARCH).child('BtnBoard')!.visible).toBe(false);
  // The same screen with a higher level and a later task; the first session had left the button
  // hidden.
  await openResearch([], (player) => Object.assign(player, { level: 8, mainTask: { id: 72, progress: 0, status: 0 } }));
  await tap(UIName.RESEARCH, 'BtnBoard');
  await game.run(1);
  expect(top()).toBe(UIName.RESEARCH_CHESSBOARD);
});

test('ten results make way for whoever taps on and on, but a double tap skips none', async () => {
  await openMainScreen({
    // Fills up to ten dishes with copies of the first one under ids from 57 on.
    change: ({ dishes }) => {
      for (let id = 57; dishes.length < 10; id++) dishes.push({ ...dishes[0]!, id });
    },
  });
  const cookbookInfos = GameSystem.get(DishModel).getDishs().slice(0, 10);
  await Utils.showRewards({ cookbookInfos } as never);
  await game.run(1);
  const dishes = new Set<string>();
  // Measured once, so every later tap lands on the same spot, whatever is shown there.
  const place = middleOf(viewOf(UIName.RESEARCH_FINISH).child('BtnConfirm')!.node);
  const tapOnce = async (pause: number) => {
    // Noted before the press, so the set holds each dish that was on show when a tap came.
    dishes.add(text(UIName.RESEARCH_FINISH, 'lbName'));
    game.press(0, place);
    game.release(0, place);
    await game.run(pause);
  };
  await tapOnce(0.2);
  await tapOnce(1);
  // Had both quick taps moved on, a third dish that is not yet in the set would be showing.
  expect(dishes).toContain(text(UIName.RESEARCH_FINISH, 'lbName'));
  let taps = 0;
  for (; top(); taps++) await tapOnce(0.2);
  // All ten dishes were seen, and closing the last took 13 taps after the first two: some taps
  // don't move on.
  expect([dishes.size, taps]).toEqual([10, 13]);
});

/*
 * Plays through upgrades and the wishing pool from the main screen with simulated time and taps,
 * and checks texts, pages, the bag and the requests sent. Each test shapes the player through
 * enter or openDetails, opens a window and lets game.run pass the seconds that answers and
 * animations need. Expected prices and tastes of a dish come from the configs, whereas waits,
 * counts and the windows that follow are fixed by the tests.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { whileAway } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, type MockInstance, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { ItemId, NetHttpApi, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { DishModel } from '@/models/dishes/dish-model';
import { InspirationModel } from '@/models/dishes/inspiration-model';

type Player = Awaited<ReturnType<typeof openMainScreen>>['player'];

/**
 * Has to be the first dish of the player, since the tests change dishes[0] and then open this id.
 */
const DISH = 56;
const text = (name: UIName, path: string) => viewOf(name).child<UIText>(path)!.text;
const page = (name: UIName, path: string) => viewOf(name).controller(path)!.page;
const top = () => Zorv.uiManager.getTop()?.uiname;
const held = (item: ItemId) => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(item);

/** Everything about dishes is open by then. */
async function enter(change: (player: Player) => void = () => {}) {
  const session = await openMainScreen({
    change: (player) => {
      // Set before the caller's change, which can therefore still override level and task.
      Object.assign(player, { level: 4, mainTask: { id: 50, progress: 0, status: 0 } });
      change(player);
    },
  });
  // The spies start after the main screen is open, so requests made on the way there are not
  // counted.
  return { session, post: vi.spyOn(session.net, 'post'), toast: vi.spyOn(messages, 'toast') };
}

async function openDetails(change?: (player: Player) => void) {
  const opened = await enter(change);
  await Zorv.uiManager.show(UIName.DISH_DETAILS, GameSystem.get(DishModel).getDishById(DISH)!);
  return opened;
}

const upgrades = (post: MockInstance) => post.mock.calls.filter(([path]) => path === NetHttpApi.COOKBOOK_UPGRADE);

const costs = () => {
  const list = viewOf(UIName.DISH_DETAILS).child<UIList>('CostList')!;
  return list.items.map((_, index) => list.cellAt(index)!.child<UIText>('NeedNums')!.text);
};

test('a dish is improved once for two taps, its practice counts, and the gain is shown', async () => {
  const { post } = await openDetails(({ bag, dishes }) => {
    Object.assign(dishes[0]!, { level: 2, exp: 9 });
    bag[ItemId.INSPIRATION] = 100;
  });
  const [before, after] = [2, 3].map((level) => Configs.get('CookbookLevel', DISH, level)!);
  // One entry means no extra at this level; the 9 points of practice are already off the price.
  expect(costs()).toEqual([`/${before!.Cost - 9}`]);
  await game.run(0.6);
  const { node } = viewOf(UIName.DISH_DETAILS).child('BtnUpgrade')!;
  tapOn(node);
  // No time passes between the taps, so the second arrives while the first request is unanswered.
  tapOn(node);
  await game.run(0.5);
  // With a cost of 30, 21 would be paid and 79 remain: 100 - 30 + 9.
  expect([upgrades(post).length, top(), held(ItemId.INSPIRATION)]).toEqual([
    1,
    UIName.DISH_UPGRADE_FINISH,
    100 - before!.Cost + 9,
  ]);
  const values = ['Taste.lbCurr', 'Taste.lbNext', 'Price.lbCurr', 'Price.lbNext'];
  expect(values.map((path) => text(UIName.DISH_UPGRADE_FINISH, path))).toEqual(
    [before!.Taste, after!.Taste, before!.Price, after!.Price].map(String),
  );
  await tap(UIName.DISH_UPGRADE_FINISH, 'BtnClose');
  // Back in the details, the practice is used up: level 3 asks for its full cost.
  expect([costs(), page(UIName.DISH_DETAILS, 'StarLv')]).toEqual([[`/${after!.Cost}`], after!.Star]);
});

// Columns are title, level, bag and the window expected on top. Inspiration starts at 0 unless the
// row gives some; in no case may an upgrade be sent.
test.each([
  ['inspiration is sold at once', 2, {}, UIName.QUICK_SHOP],
  [
    'idea bottles are somewhere else',
    8,
    { [ItemId.INSPIRATION]: 9999, [ItemId.INSPIRATION_BOTTLE]: 0 },
    UIName.ITEM_GET_WAY,
  ],
  ['golden forks are somewhere else', 9, { [ItemId.INSPIRATION]: 9999 }, UIName.ITEM_GET_WAY],
  ['a perfect dish says so', 10, { [ItemId.INSPIRATION]: 9999 }, UIName.DISH_DETAILS],
])('%s', async (_, level, bag, leadsTo) => {
  const { post } = await openDetails((player) => {
    player.dishes[0]!.level = level;
    Object.assign(player.bag, { [ItemId.INSPIRATION]: 0 }, bag);
  });
  await tap(UIName.DISH_DETAILS, 'BtnUpgrade');
  await game.run(0.3);
  expect([top(), upgrades(post)]).toEqual([leadsTo, []]);
});

test('whoever lacks ideas learns that some wait in the wishing pool, before he pays for more', async () => {
  const { toast } = await openDetails(({ inspiration, dishes, bag }) => {
    inspiration.fillingSince -= 11 * 60;
    dishes[0]!.level = 2;
    bag[ItemId.INSPIRATION] = 0;
  });
  await game.run(4);
  expect(viewOf(UIName.DISH_DETAILS).child('BtnInspiration.redDot')!.visible).toBe(true);
  await tap(UIName.DISH_DETAILS, 'BtnUpgrade');
  expect(toast.mock.lastCall).toEqual([I18n.t('KEY_IDEAS_WAIT')]);
});

test('the wishing pool counts between two answers, pays once, and becomes deeper', async () => {
  const { session, toast } = await enter((player) => {
    // Eleven minutes cover one step of ten, which is worth 10 ideas; the odd minute is lost on
    // collecting, as the wait of about 10:00 further down shows.
    player.inspiration.fillingSince -= 11 * 60;
    player.inspiration.exp = 40;
    player.bag[ItemId.INSPIRATION_BOTTLE] = 1;
  });
  // 2 is DrawType.NORMAL, which makes the hand point at the button for collecting; a few seconds
  // later it is gone.
  await Zorv.uiManager.show(UIName.DISH_INSPIRATION, 2);
  await game.run(2);
  const hand = viewOf(UIName.DISH_INSPIRATION).child('hand1')!;
  expect([text(UIName.DISH_INSPIRATION, 'lbNum'), page(UIName.DISH_INSPIRATION, 'StateCtrl'), hand.visible]).toEqual([
    'x10',
    1,
    true,
  ]);
  const time = text(UIName.DISH_INSPIRATION, 'lbTime');
  await game.run(2);
  expect([text(UIName.DISH_INSPIRATION, 'lbTime') > time, hand.visible]).toEqual([true, false]);
  await tap(UIName.DISH_INSPIRATION, 'BtnFast');
  // BtnFast refreshes the pool from the model, which resets the clock's start; the shown time must
  // survive that.
  expect(text(UIName.DISH_INSPIRATION, 'lbTime') > time, 'the clock never goes back').toBe(true);
  await Zorv.uiManager.close(UIName.DISH_INSPIRATION_QUICKRETURNS);

  const inspiration = held(ItemId.INSPIRATION);
  await tap(UIName.DISH_INSPIRATION, 'BtnGet');
  await game.run(0.5);
  expect([top(), held(ItemId.INSPIRATION) - inspiration]).toEqual([UIName.REWARDS, 10]);
  await tap(UIName.REWARDS, 'BtnClose');
  await tap(UIName.DISH_INSPIRATION, 'BtnGet');
  expect(toast.mock.lastCall![0]).toMatch(/09:5\d|10:00/);
  whileAway(21 * 60);
  // Long enough for the one-second timer to tick, see that more steps have passed and ask the
  // server; 21 minutes give 2 x 10.
  await game.run(1.5);
  expect(text(UIName.DISH_INSPIRATION, 'lbNum')).toBe('x20');

  await tap(UIName.DISH_INSPIRATION, 'BtnUpgrade');
  await tap(UIName.DISH_INSPIRATION_UPGRADE, 'btnUse');
  expect([session.player.inspiration.level, text(UIName.DISH_INSPIRATION, 'level')]).toEqual([2, '2级灵感池']);
  expect(text(UIName.DISH_INSPIRATION_UPGRADE, 'levelTisp1.lbNextValue')).toBe('96/小时');
  // A tap that follows the upgrade at once must not count as a second purchase; the later one does
  // and leads to where the missing item is found.
  tapOn(viewOf(UIName.DISH_INSPIRATION_UPGRADE).child('btnUse')!.node);
  await game.run(0.1);
  expect(top(), 'after a double tap').toBe(UIName.DISH_INSPIRATION_UPGRADE);
  await tap(UIName.DISH_INSPIRATION_UPGRADE, 'btnUse');
  expect(top()).toBe(UIName.ITEM_GET_WAY);
});

test('ideas that arrive after the pool has closed start no clock', async () => {
  await enter((player) => {
    player.inspiration.fillingSince -= 11 * 60;
  });
  await Zorv.uiManager.show(UIName.DISH_INSPIRATION);
  await game.run(0.6);
  const inspiration = held(ItemId.INSPIRATION);
  tapOn(viewOf(UIName.DISH_INSPIRATION).child('BtnGet')!.node);
  // Closing before any time passes leaves the reply to arrive at a closed window; its reward still
  // counts, but refresh must not schedule.
  await Zorv.uiManager.close(UIName.DISH_INSPIRATION);
  const schedule = vi.spyOn(Zorv.timerManager, 'schedule');
  await game.run(0.5);
  expect([held(ItemId.INSPIRATION) - inspiration, schedule.mock.calls.length]).toEqual([10, 0]);
});

test('quick returns are free, then for a video or its ticket, then for gems, until none are left', async () => {
  const { session, toast } = await enter(({ bag }) => {
    bag[ItemId.GEM] = 1000;
    bag[ItemId.AD_FREE] = 1;
  });
  await Zorv.uiManager.show(UIName.DISH_INSPIRATION);
  const buttons: number[] = [];
  for (let left = 5; left > 0; left--) {
    await tap(UIName.DISH_INSPIRATION, 'BtnFast');
    // The page is also the index of the button to press: 0 free, 1 video or ticket, 2 gems.
    const way = page(UIName.DISH_INSPIRATION_QUICKRETURNS, 'TypeCtrl');
    buttons.push(way);
    await tap(UIName.DISH_INSPIRATION_QUICKRETURNS, ['btnDraw', 'btnAdGet', 'btnGemGet'][way]!);
    await game.run(0.5);
    expect([top(), text(UIName.DISH_INSPIRATION, 'Remaining')]).toEqual([UIName.REWARDS, `今日剩余${left - 1}/5`]);
    await tap(UIName.REWARDS, 'BtnClose');
  }
  const { bag } = session.player;
  // Five returns: one free, one for the single ticket, three for gems. The sixth try opens nothing
  // and gives a toast with the time until midnight.
  expect([buttons, bag[ItemId.AD_FREE], bag[ItemId.GEM]! < 1000]).toEqual([[0, 1, 2, 2, 2], 0, true]);
  await tap(UIName.DISH_INSPIRATION, 'BtnFast');
  expect([top(), toast.mock.lastCall![0]]).toEqual([UIName.DISH_INSPIRATION, expect.stringContaining(':')]);

  // The last price stays for what this version does not know.
  const UNKNOWN = 3;
  Object.assign(GameSystem.get(InspirationModel).baseInfo!, { statusOfInspirationQuickReturn: UNKNOWN });
  await Zorv.uiManager.show(UIName.DISH_INSPIRATION_QUICKRETURNS, () => {});
  expect(page(UIName.DISH_INSPIRATION_QUICKRETURNS, 'TypeCtrl')).toBe(2);
});

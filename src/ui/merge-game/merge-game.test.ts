/*
 * Plays the merge game through the main screen, with taps, drags and a clock that the tests move
 * on themselves. openGame prepares a player and opens the window; the helpers below it then read
 * the props and cards on screen, while stored reads what the player's data hold. Comparing the two
 * shows whether a move was both displayed and saved. Steps that take time need a game.run before
 * the result is read.
 */
import { game } from '@engine/game';
import { fingerOn, tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIPanel } from '@uikit';
import { expect, test, vi } from 'vitest';
import { HttpUtility } from '@/framework/net/http-utility';
import { CostType } from '@/game/common/cost-type';
import { I18n } from '@/game/common/i18n';
import { ItemId, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { AdsUtility } from '@/services/ads-utility';
import { JumpUtil } from '@/ui/jump-util';
import type { UIMixGamePropItem } from './ui-mix-game-prop-item';
import type { UIMixGameTaskItem } from './ui-mix-game-task-item';

type Player = Awaited<ReturnType<typeof openMainScreen>>['player'];

const { MIX_GAME } = UIName;
/**
 * FARM, FARM_2 and FARM_3 are successive levels of one kind: two FARM merge into a FARM_2.
 */
const [FARM, FARM_2, FARM_3, FISH, GEM, CHEST] = [101, 102, 103, 201, 501, 601];
/** A prop has flown to its place. */
const ARRIVAL = 1.2;
const top = () => Zorv.uiManager.getTop()?.uiname;

/** `ids`: of the props in the first cells, 0 for none. */
async function openGame(ids: readonly number[] = [], change?: (player: Player) => void) {
  const session = await openMainScreen({
    change: (player) => {
      // Every test starts from this level and task, and from the 20 stamina below, on which the
      // later figures rest.
      Object.assign(player, { level: 4, mainTask: { id: 39, progress: 0, status: 0 } });
      for (const [index, id] of ids.entries()) if (id) player.merge.props[index] = { id, index, time: 0 };
      player.merge.stamina = 20;
      // Runs last, so that a test can override anything set above, such as the stamina.
      change?.(player);
    },
  });
  await show();
  return session;
}

async function show() {
  JumpUtil.jump('MixGame');
  await game.run(2);
}

/**
 * The props lie among other children of the window, and their propInfo tells them apart.
 */
const props = () =>
  (viewOf(MIX_GAME).children as UIPanel[]).filter((child): child is UIMixGamePropItem => 'propInfo' in child);
/**
 * Gives undefined for an empty cell, which the tests use to show that a prop is gone.
 */
const propAt = (cell: number) => props().find(({ propInfo }) => propInfo.index === cell);
/**
 * Pairs of cell and id, sorted by cell, because the order of the children need not follow the
 * grid.
 */
const grid = () =>
  props()
    .map(({ propInfo: { id, index } }) => [index, id])
    .sort(([a], [b]) => a! - b!);
const cards = () => viewOf(MIX_GAME).child<UIPanel>('TaskList')!.children as readonly UIMixGameTaskItem[];
/**
 * Has the same pairs as grid, so that the two can be held against the same expectation.
 */
const stored = ({ merge }: Player) => merge.props.flatMap((prop) => (prop ? [[prop.index, prop.id]] : []));

async function drag(from: number, to: number) {
  // The target is the middle of a slot, so an empty cell can be dropped on as well.
  const slot = viewOf(MIX_GAME).child<UIPanel>('PropList')!.children[to]!;
  const { x, y, width, height } = slot.area;
  const point = { x: x + width / 2, y: y + height / 2 };
  const prop = propAt(from)!;
  prop.emit('dragstart', point);
  prop.emit('dragmove', point);
  prop.emit('dragend', point);
  await game.run(0.5);
}

// The drags in turn: two FARM become a FARM_2 in cell 1, it moves to the empty cell 9, it trades
// places with the FISH in cell 2, and the FISH is dropped on its own cell, which changes nothing.
test('equal props merge, others change places, and the grid is the same after a reload', async () => {
  const session = await openGame([FARM, FARM, FISH]);
  await drag(0, 1);
  await drag(1, 9);
  await drag(9, 2);
  await drag(9, 9);
  const result = [
    [2, FARM_2],
    [9, FISH],
  ];
  expect(grid()).toEqual(result);
  const { x, y } = propAt(2)!;
  await tap(MIX_GAME, 'BtnClose');
  // Stamina is still 20, as moving and merging cost none.
  expect([top(), stored(session.player), session.player.merge.stamina]).toEqual([undefined, result, 20]);
  // A second session on the same server has to build the grid from what was saved.
  await openMainScreen({ server: session.server });
  await show();
  expect(grid()).toEqual(result);
  expect(propAt(2)).toMatchObject({ x, y });
});

test('a newcomer makes two things, merges them for the first card, and has his first ingredient', async () => {
  const session = await openGame();
  const held = session.player.bag[ItemId.MEAT] ?? 0;
  await tap(MIX_GAME, 'BtnFarm');
  await tap(MIX_GAME, 'BtnFarm');
  await game.run(ARRIVAL);
  // Two props of the first level do not satisfy the card; only the merged one does.
  expect(cards()[0]!.controller('StateCtrl')!.page).toBe(0);
  await drag(0, 1);
  const [first] = cards();
  expect([first!.controller('StateCtrl')!.page, propAt(1)!.controller('StateCtrl')!.page]).toEqual([1, 2]);
  tapOn(first!.btnFinish.node);
  // The second tap follows at once and must not pay out again: the bag grows by one.
  tapOn(first!.btnFinish.node);
  await game.run(3);
  expect([grid(), session.player.bag[ItemId.MEAT], session.player.merge.stamina]).toEqual([[], held + 1, 18]);
  // The order of the cards may differ from the stored one, so both sides are sorted.
  expect(
    cards()
      .map(({ taskInfo }) => taskInfo.id)
      .sort(),
  ).toEqual([...session.player.merge.tasks].sort());
  expect(cards().map(({ x }) => x)).toEqual([0, 340, 680]);
  expect(session.player.mainTask.status).toBe(1);
});

test('gems open with two taps, chests take their time or a video', async () => {
  const session = await openGame([GEM, CHEST], ({ merge, bag }) => {
    // A time this far off keeps the chest closed, so that tapping it leads to the offer of a
    // video.
    merge.props[1]!.time = 1e10;
    // Starting from none, the opened prop must bring the count to exactly 1.
    bag[ItemId.GEM] = 0;
  });
  const open = async (cell: number) => {
    for (let taps = 0; taps < 2; taps++) {
      tapOn(propAt(cell)!.node);
      await game.run(0.5);
    }
  };
  await open(0);
  expect([propAt(0), session.player.bag[ItemId.GEM], top()]).toEqual([undefined, 1, UIName.REWARDS]);
  await tap(UIName.REWARDS, 'BtnClose');
  await game.run(0.3);
  await open(1);
  expect([propAt(1)?.propInfo.id, top()]).toEqual([CHEST, UIName.RES_NOT_ENOUGH]);
  vi.spyOn(AdsUtility, 'showRewardedVideoAd').mockImplementation(({ success }) => success(CostType.VIDEO));
  await tap(UIName.RES_NOT_ENOUGH, 'btnConfirmAd');
  await game.run(1);
  expect([propAt(1), session.player.ever.videos]).toEqual([undefined, 1]);
});

test('whoever waits for what a finished card brings hears why', async () => {
  await openGame([FARM_2]);
  const toast = vi.spyOn(messages, 'toast');
  // One request never gets its answer, which leaves the window waiting for as long as the test
  // runs.
  vi.spyOn(HttpUtility, 'post').mockReturnValueOnce(new Promise(() => {}));
  tapOn(cards()[0]!.btnFinish.node);
  await game.run(2);
  expect(toast.mock.calls).toEqual([[I18n.t('KEY_WINDOW_AWAITED'), true]]);
});

test.each([
  [16, 0.25],
  [5, 0.6],
])(
  'whoever taps %s times, every %s s, on a finished card is not offered anything by the next one',
  async (taps, pause) => {
    await openGame([FARM_2]);
    // The finger is set once, before the loop, so the taps go on while other cards follow the
    // finished one.
    const tapThere = fingerOn(cards()[0]!.btnFinish.node);
    for (let tap = 0; tap < taps; tap++) {
      tapThere();
      await game.run(pause);
    }
    // The finished card has taken the FARM_2, and no other window has opened over the game.
    expect([grid(), top()]).toEqual([[], MIX_GAME]);
  },
);

test('the tenth finished card puts a chest on the grid at once', async () => {
  const session = await openGame([FARM_2], ({ merge }) => {
    // Nine are counted already, so the one finished here is the tenth, and the count starts again
    // at 0.
    merge.chest = 9;
  });
  tapOn(cards()[0]!.btnFinish.node);
  await game.run(3);
  expect([grid(), session.player.merge.chest]).toEqual([[[0, CHEST]], 0]);
  await tap(MIX_GAME, 'BtnClose');
  expect(stored(session.player)).toEqual([[0, CHEST]]);
});

test('owners of the card get what a card still lacks, for the taps that it would take', async () => {
  const session = await openGame([], ({ merge, shop }) => {
    merge.tasks = [6, 15, 25];
    shop.cards[ShopVipIds.VIP_MIX_AND_STUDY_CARD] = { expireTime: -1, dueSince: 0 };
  });
  tapOn(cards()[0]!.child<UIButton>('btnComponse')!.node);
  await game.run(ARRIVAL);
  expect(grid().slice(0, 2)).toEqual([
    [0, FARM_3],
    [1, 202],
  ]);
  await tap(MIX_GAME, 'BtnClose');
  // FARM_3 is of the third level and costs 4 taps, the prop 202 costs 2: 20 - 6 = 14.
  expect(session.player.merge.stamina).toBe(14);
});

test('a lost answer loses no move', async () => {
  const session = await openGame([FARM, FARM]);
  // One answer comes back as null. The stored grid still holds both props ten seconds later, and
  // the next move brings the merge along with it.
  vi.spyOn(session.net, 'post').mockResolvedValueOnce(null);
  await drag(0, 1);
  await game.run(10);
  expect(stored(session.player)).toHaveLength(2);
  await drag(1, 5);
  await game.run(10);
  expect(stored(session.player)).toEqual([[5, FARM_2]]);
});

test('two equal props breathe after five idle seconds; without stamina the shop opens', async () => {
  await openGame([FARM, FISH, FARM], ({ merge }) => Object.assign(merge, { stamina: 0, since: 1e10 }));
  // Opening the window has already run two seconds, so these 4.4 go past the five.
  await game.run(4.4);
  const scales = props().map((prop) => prop.child('icon')!.scaleX > 1);
  expect(scales).toEqual([true, false, true]);
  await tap(MIX_GAME, 'BtnFarm');
  // Still three props: the tap without stamina made nothing.
  expect([top(), props().length]).toEqual([UIName.QUICK_SHOP, 3]);
});

test('on a full grid, a generator shows what can be merged, and costs nothing', async () => {
  // 2 and 33 props fill all 35 cells, so there is no room for a new one.
  await openGame([FARM, FARM, ...Array<number>(33).fill(FISH)]);
  await tap(MIX_GAME, 'BtnFarm');
  await game.run(0.5);
  const breathing = props().filter((prop) => prop.child('icon')!.scaleX > 1);
  // The FISH could be merged too, but just one pair is pointed out.
  expect(breathing.map(({ propInfo }) => propInfo.index)).toEqual([0, 1]);
  expect(viewOf(MIX_GAME).child<UIButton>('BtnStamina.lbStamina')).toMatchObject({ text: '20' });
});

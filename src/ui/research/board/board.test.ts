/*
 * Plays the research board through the main screen: each test lays out 36 cells, taps pieces and
 * compares what is on screen with the player's record. openBoard writes the layout into the player
 * before the board opens, and dig taps and lets game time pass. Indices run along rows of six, so
 * 1 and 6 are beside 0 while 7 lies diagonally. Opening a lid costs a point of stamina; collecting
 * an open find is free.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIProgressBar } from '@uikit';
import { expect, test, vi } from 'vitest';
import { HttpUtility } from '@/framework/net/http-utility';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { ItemId, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { AdsUtility } from '@/services/ads-utility';
import { JumpUtil } from '@/ui/jump-util';
import { ChessPieceId as Id, ChessPieceType as Type } from './board';
import type { UIChessPieceItem } from './ui-chess-piece-item';

type Session = Awaited<ReturnType<typeof openMainScreen>>;
type Player = Session['player'];

const BOARD = UIName.RESEARCH_CHESSBOARD;
const top = () => Zorv.uiManager.getTop()?.uiname;

/** Cells not named are empty; a new board always has a reset piece. */
function boardOf(kinds: Record<number, Id>, states: Record<number, Type> = {}) {
  // kinds is spread last, so a test may put something else at 35.
  const all: Record<number, Id> = { 35: Id.RESET, ...kinds };
  return Array.from({ length: 36 }, (_, index) => ({ id: all[index] ?? Id.EMPTY, status: states[index] ?? Type.NONE }));
}

async function openBoard(board: ReturnType<typeof boardOf>, change?: (player: Player) => void) {
  const session = await openMainScreen({
    change: (player) => {
      Object.assign(player, { level: 4, mainTask: { id: 36, progress: 0, status: 0 } });
      Object.assign(player.research, { board, stamina: 30 });
      change?.(player);
    },
  });
  await show();
  return session;
}

async function show() {
  JumpUtil.jump('ResearchChessboard');
  // Lids drop in 0.015 seconds apart, so the last starts after 35 × 0.015 = 0.525 seconds; two
  // seconds let it finish.
  await game.run(2);
}

const pieces = () =>
  (viewOf(BOARD).children as UIPanel[]).filter((child): child is UIChessPieceItem => 'chessPieceInfo' in child);
const pieceAt = (index: number) => pieces().find(({ chessPieceInfo }) => chessPieceInfo.index === index);
/**
 * Gives undefined for a cleared cell, whose piece has destroyed itself.
 */
const stateOf = (index: number) => pieceAt(index)?.controller('StateCtrl')?.page;

/**
 * Each index needs a piece that is still there when its turn comes; for a cleared cell the tap
 * would throw.
 */
async function dig(...indices: number[]) {
  for (const index of indices) {
    tapOn(pieceAt(index)!.node);
    await game.run(0.4);
  }
}

test('numbers tell of finds, finds fill the jars, and the board is the same after a reload', async () => {
  const session = await openBoard(boardOf({ 0: Id.HINT, 1: Id.MINE_2, 6: Id.MINE_1 }), ({ research }) => {
    // One short of full, so the next MINE_2 fills the jar: its count returns to 0 and the bag
    // gains one seafood.
    research.collected[Id.MINE_2] = Configs.get('CookbookResearch', Id.MINE_2)!.MaxNums - 1;
  });
  const held = session.player.bag[ItemId.SEAFOOD] ?? 0;
  await dig(0);
  // The hint at 0 has two covered finds beside it, so its page is HTNT_0 + 2 = 6, which is HTNT_2.
  expect([0, 1, 6, 7].map(stateOf)).toEqual([Type.HTNT_2, Type.HIGHLIGHT, Type.HIGHLIGHT, Type.NONE]);
  await dig(1);
  expect([0, 1].map(stateOf)).toEqual([Type.HTNT_1, Type.PROP]);
  await dig(1);
  await game.run(1);
  expect([pieceAt(1), session.player.bag[ItemId.SEAFOOD], session.player.research.collected[Id.MINE_2]]).toEqual([
    undefined,
    held + 1,
    0,
  ]);
  await dig(6, 12);
  // With 6 opened the hint has nothing left to count and goes; 12 was empty from the start.
  expect([pieceAt(0), pieceAt(12)]).toEqual([undefined, undefined]);

  await tap(BOARD, 'BtnClose');
  // Lids 0, 1, 6 and 12 cost four points, 30 - 4 = 26, and count four times for the task; the
  // second tap on 1 was free.
  expect([top(), session.player.research.stamina, session.player.mainTask.progress]).toEqual([undefined, 26, 4]);
  // A new session on the same server: find 6, opened but not collected, must come back as PROP.
  await openMainScreen({ server: session.server });
  await show();
  expect([0, 1, 6, 12, 7].map(stateOf)).toEqual([undefined, undefined, Type.PROP, undefined, Type.NONE]);
});

test('a rocket opens its row and collects what lies open there, for one point of stamina', async () => {
  const session = await openBoard(
    boardOf({ 6: Id.H_BOOM, 7: Id.MINE_1, 9: Id.MINE_3, 10: Id.STAMINA, 13: Id.MINE_4 }, { 7: Type.PROP }),
  );
  // The first tap opens the rocket's lid for one point, the second sets it off.
  await dig(6, 6);
  await game.run(1.5);
  // The rocket's row runs from 6 to 11. The find already open at 7 is collected, 9 and 10 only
  // lose their lids, and 12 and 13 belong to the next row.
  expect([6, 7, 8, 9, 10, 11, 12, 13].map(stateOf)).toEqual([
    ...[undefined, undefined, undefined, Type.PROP, Type.PROP, undefined],
    ...[Type.NONE, Type.NONE],
  ]);
  expect([session.player.research.collected, session.player.research.stamina]).toEqual([{ [Id.MINE_1]: 1 }, 29]);
  await dig(10);
  // The stamina piece brings five points: 29 + 5 = 34.
  expect(session.player.research.stamina).toBe(34);
});

test('a bomb opens what is around it, an eye shows what is farther away', async () => {
  const session = await openBoard(boardOf({ 0: Id.EYE, 7: Id.BOOM, 8: Id.MINE_1, 14: Id.MINE_2 }));
  await dig(0, 0);
  await game.run(1);
  // The eye reaches two cells each way: 14, at row 2 and column 2, is just within, while 3 and 18
  // are three away.
  expect([7, 8, 14, 3, 18].map(stateOf)).toEqual([Type.OPACITY, Type.OPACITY, Type.OPACITY, Type.NONE, Type.NONE]);
  await dig(7, 7);
  await game.run(1);
  // The bomb reaches one cell each way: 8 and 14 touch 7, but 3 is two columns off.
  expect([1, 8, 14, 3].map(stateOf)).toEqual([undefined, Type.PROP, Type.PROP, Type.NONE]);
  expect(session.player.research.stamina).toBe(28);
});

test('what a lost answer left open comes with the next find', async () => {
  const session = await openBoard(boardOf({ 0: Id.MINE_1, 1: Id.MINE_2 }, { 0: Type.PROP, 1: Type.PROP }));
  // Only the first post goes unanswered; the answer to the second tap then settles both finds.
  vi.spyOn(session.net, 'post').mockResolvedValueOnce(null);
  await dig(0);
  expect(session.player.research.collected).toEqual({});
  await dig(1);
  expect(session.player.research.collected).toEqual({ [Id.MINE_1]: 1, [Id.MINE_2]: 1 });
});

test('while the server decides what a find is worth nothing else can be tapped, and the player hears why', async () => {
  await openBoard(boardOf({ 0: Id.MINE_1, 1: Id.MINE_2 }, { 0: Type.PROP, 1: Type.PROP }));
  const toast = vi.spyOn(messages, 'toast');
  // This promise never settles, so the wait lasts for the rest of the test and the tap on 1 must
  // not cause a second post.
  const post = vi.spyOn(HttpUtility, 'post').mockReturnValueOnce(new Promise(() => {}));
  await dig(0, 1);
  await game.run(1);
  expect([post.mock.calls.length, toast.mock.calls]).toEqual([1, [[I18n.t('KEY_WINDOW_AWAITED'), true]]]);
});

test('a find that waits until the server has heard of earlier moves says so, too', async () => {
  await openBoard(boardOf({ 0: Id.MINE_1 }, { 0: Type.PROP }));
  await dig(12);
  const toast = vi.spyOn(messages, 'toast').mockReset();
  vi.spyOn(HttpUtility, 'post').mockReturnValueOnce(new Promise(() => {}));
  // Time for the move at cell 12 to be sent and hang; the player is not waiting for it yet, so no
  // toast may come.
  await game.run(10);
  expect(toast).not.toHaveBeenCalled();
  await dig(0);
  await game.run(1);
  expect(toast.mock.calls).toEqual([[I18n.t('KEY_WINDOW_AWAITED'), true]]);
});

test('the hourglass asks first, and brings a new board or comes back', async () => {
  const session = await openBoard(boardOf({}, { 35: Type.PROP }));
  const confirm = async () => {
    await dig(35);
    expect(top()).toBe(UIName.PROMPT);
    await tap(UIName.PROMPT, 'btnConfirm');
    await game.run(2);
  };
  // The first answer is lost, so the old board must return with its hourglass still open for a
  // second try.
  vi.spyOn(session.net, 'post').mockResolvedValueOnce(null);
  await confirm();
  expect([stateOf(35), pieces().length]).toEqual([Type.PROP, 36]);
  await confirm();
  // The old board had the reset piece as its one find, so more than twelve can only mean a new
  // board.
  expect(session.player.research.board.filter(({ id }) => id >= Id.MINE_1).length).toBeGreaterThan(12);
  expect(pieces()).toHaveLength(36);
});

test('without stamina a lid stays closed and the shop opens', async () => {
  const session = await openBoard(boardOf({}), ({ research }) => Object.assign(research, { stamina: 1, since: 1e10 }));
  await dig(0, 1);
  expect([top(), stateOf(1), session.player.research.stamina]).toEqual([UIName.QUICK_SHOP, Type.NONE, 1]);
});

test('the card bought at the board takes the padlock away and brings the stamina of its first day at once', async () => {
  const session = await openBoard(boardOf({}));
  // Held from before the purchase, so the last check shows that the open board updates itself.
  const padlock = viewOf(BOARD).child('btnOneKeyClear.lock')!;
  expect(padlock.visible).toBe(true);
  await tap(BOARD, 'btnOneKeyClear');
  await game.run(1);
  await tap(UIName.PAILIAN, 'vip.btnBuy');
  await game.run(3);
  const shown = viewOf(BOARD).child<UIProgressBar>('n17')!.value;
  expect([shown, session.player.research.stamina, padlock.visible]).toEqual([120, 120, false]);
});

test('owners of the card open all lids at once, for twenty points at most', async () => {
  const session = await openBoard(boardOf({ 20: Id.MINE_1 }), ({ shop }) => {
    shop.cards[ShopVipIds.VIP_CHESSBOARD_CARD] = { expireTime: -1, dueSince: 0 };
  });
  await tap(BOARD, 'btnOneKeyClear');
  await game.run(1);
  // The 34 empty cells are gone; the ingredient and the reset piece are uncovered but not used.
  expect(pieces().map(({ chessPieceInfo }) => chessPieceInfo)).toEqual([
    { id: Id.MINE_1, index: 20, status: Type.PROP },
    { id: Id.RESET, index: 35, status: Type.PROP },
  ]);
  await tap(BOARD, 'BtnClose');
  // 36 lids at a point each would cost more than the 30 at hand; with the limit of twenty, 30 - 20
  // = 10 remain.
  expect(session.player.research.stamina).toBe(10);
});

test('the rules can be read, and closed after three seconds', async () => {
  await openBoard(boardOf({}));
  await tap(BOARD, 'btnHelp');
  await tap(UIName.RESEARCH_GUIDE, 'btnClose');
  expect(top()).toBe(UIName.RESEARCH_GUIDE);
  await game.run(3);
  await tap(UIName.RESEARCH_GUIDE, 'btnClose');
  expect(top()).toBe(BOARD);
});

test('who digs on when the stamina is used up opens nothing in the shop that comes before he can have seen it', async () => {
  await openBoard(boardOf({}), ({ research }) => Object.assign(research, { stamina: 0, since: 1e10 }));
  const watch = vi.spyOn(AdsUtility, 'watch').mockResolvedValue(undefined);
  const tapOffer = () => tapOn(viewOf(UIName.QUICK_SHOP).child<UIList>('list')!.cellAt(0)!.child('btnVideo')!.node);
  await dig(0);
  tapOffer();
  expect(watch).not.toHaveBeenCalled();
  // dig has already let 0.4 seconds pass, so the offer must take taps one second after the lid was
  // tapped.
  await game.run(0.6);
  tapOffer();
  expect(watch).toHaveBeenCalledOnce();
});

/*
 * Plays through the guest book on a running main screen: raising favour, inviting special guests
 * and greeting new ones. Each test enters with a prepared player, opens windows, taps cells and
 * lets game time run before it looks at the windows or the player's data. Time has to be advanced
 * by hand between a tap and its check, because replies and drawings need it.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { receive } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIList, UIText } from '@uikit';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { AdvancedDinerGetMethod, DinerType, ItemId, NetHttpApi, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { DinerData } from '@/models/diners/diner-data';
import { DinerModel } from '@/models/diners/diner-model';
import type { UIDinerWindow } from './ui-diner-window';

const { RESTAURANT, DINER, DINER_AND_STAFF_DETAILS, NEW_DINER, MULTIPLE_REWARDS, REWARDS, PROMPT, ITEM_GET_WAY } =
  UIName;
const { DIALOG, THREE_DAY_GIFT } = UIName;
/**
 * A window whose view exists but whose node is not running counts as closed, so a covered window
 * can be told from the one in front.
 */
const isOpen = (window: UIName) => viewOf(window)?.node.running === true;
const list = (name: 'ListGeneral' | 'ListAdvanced') => viewOf(DINER).child<UIList<DinerData>>(name)!;
const ids = (name: 'ListGeneral' | 'ListAdvanced') => list(name).items.map(({ id }) => id);

/** Pip and the farmer, who has come to like the place, among everybody else. */
const PIP = 20;
const FARMER = 22;

type Player = Awaited<ReturnType<typeof openMainScreen>>['player'];

/**
 * The test's own change runs last and can override the defaults. The farmer stands first in the
 * saved diners, and the tests rely on that when they read diners[0].
 */
function enter(change: (player: Player) => void = () => {}) {
  return openMainScreen({
    change: (player) => {
      player.level = 5;
      player.mainTask.id = 60;
      player.diners = [
        { id: FARMER, level: 0, exp: 7 },
        { id: PIP, level: 0, exp: 2 },
      ];
      change(player);
    },
  });
}

async function tapCell(name: 'ListGeneral' | 'ListAdvanced', id: number, path?: string) {
  // Cells are drawn one after another, so the list gets time to fill before one is looked up. With
  // a path the tap goes to a child of the cell, such as its button.
  await game.run(1.5);
  const cell = list(name).cellAt(ids(name).indexOf(id))!;
  tapOn((path ? cell.child(path)! : cell).node);
  await game.run(0.8);
}

test('the book begins with those who have been here; who likes the place is raised by a tap, once', async () => {
  const session = await enter();
  await tap(RESTAURANT, 'btnCustomer');
  await game.run(1.5);
  // Both guests who have been here come before 21, although that id lies between theirs.
  expect(ids('ListGeneral').slice(0, 3)).toEqual([PIP, FARMER, 21]);
  const cell = (viewOf(DINER).data as UIDinerWindow).getDinerItemById(FARMER)!;
  expect([cell.child('likeUpgrade')!.visible, cell.child<UIText>('LikeLevel')!.text]).toEqual([true, '0']);

  const gems = session.player.bag[ItemId.GEM] ?? 0;
  // Two taps with no game time between them, so the second comes while the first request is still
  // under way.
  tapOn(cell.node);
  tapOn(cell.node);
  await game.run(0.8);
  // Experience falls from 7 to 2 and the level rises by one only, so the second tap took nothing.
  // The gems below grow by a single reward of 5.
  expect(session.player.diners[0]).toEqual({ id: FARMER, level: 1, exp: 2 });
  expect(session.player.bag[ItemId.GEM]).toBe(gems + 5);
  expect([isOpen(REWARDS), cell.child<UIText>('LikeLevel')!.text]).toEqual([true, '1']);
  await Zorv.uiManager.close(REWARDS);

  await tapCell('ListGeneral', 21);
  // Guest 21 has never been here, and a general guest of that kind gets a message instead of a
  // profile. Pip has been here but has too little experience for a level, so his tap opens the
  // profile.
  expect(isOpen(DINER_AND_STAFF_DETAILS)).toBe(false);
  await tapCell('ListGeneral', PIP);
  expect(isOpen(DINER_AND_STAFF_DETAILS)).toBe(true);
});

test('the book opens where somebody can be raised', async () => {
  const general = () => Configs.list('Customer', 'Type', DinerType.GENERAL);
  const last = () => general().at(-1)!.ID;
  await enter((player) => {
    // Only the last general guest has enough experience, so the list must find a cell at its far
    // end.
    player.diners = general().map(({ ID }) => ({ id: ID, level: 0, exp: ID === last() ? 100 : 0 }));
  });
  await Zorv.uiManager.show(DINER);
  expect(list('ListGeneral').cellAt(ids('ListGeneral').indexOf(last()))).not.toBeNull();
});

test('a bonus is offered before the level is taken, and a video or gems can be left alone', async () => {
  const session = await enter((player) => {
    player.favourOffer = 3;
    player.bag[ItemId.GEM] = 100;
  });
  await Zorv.uiManager.show(DINER);
  await tapCell('ListGeneral', FARMER);
  // The choice is open while the level is still 0: nothing is taken until a button is pressed.
  expect([isOpen(MULTIPLE_REWARDS), session.player.diners[0]!.level]).toEqual([true, 0]);
  await tap(MULTIPLE_REWARDS, 'btnGemThree');
  await game.run(0.8);
  // The triple reward costs 10 gems and brings three times 5, so 100 becomes 105.
  expect([session.player.diners[0]!.level, session.player.bag[ItemId.GEM]]).toEqual([1, 100 - 10 + 3 * 5]);
});

test('favour waits for the restaurant, and the button says so', async () => {
  const session = await enter(({ diners }) => {
    // Experience is plentiful here, which leaves the restaurant's level as the thing that holds
    // the guest back.
    diners[0] = { id: FARMER, level: 6, exp: 500 };
  });
  await Zorv.uiManager.show(DINER);
  await tapCell('ListGeneral', FARMER);
  expect(viewOf(DINER_AND_STAFF_DETAILS).controller('likeUpgrade.LockCtrl')!.page).toBe(1);
  await tap(DINER_AND_STAFF_DETAILS, 'likeUpgrade');
  await game.run(0.5);
  expect(session.player.diners[0]!.level).toBe(6);
});

test('a special guest is invited for exactly what he costs, and greets', async () => {
  const nibbles = Configs.get('Customer', 'GetMethod', AdvancedDinerGetMethod.LOVE_COIN)!;
  const price = Configs.get('ShopItemLoveCoin', nibbles.ShopID)!.Price;
  const session = await enter(({ bag }) => {
    // One coin short of the price, to try the refusal first and the purchase at the exact sum
    // afterwards.
    bag[ItemId.LOVE_COIN] = price - 1;
  });
  await Zorv.uiManager.show(DINER, DinerType.ADVANCED);
  // The book was opened on the special guests, and the list of the other tab must be empty.
  expect(list('ListGeneral').count).toBe(0);
  await game.run(1.5);
  expect(
    list('ListAdvanced').cellAt(ids('ListAdvanced').indexOf(nibbles.ID))!.child<UIButton>('BtnUnlock')!.title,
  ).toBe(`${price}`);
  await tapCell('ListAdvanced', nibbles.ID, 'BtnUnlock');
  // With too few coins the player is shown where to get them and is not asked to confirm.
  expect([isOpen(ITEM_GET_WAY), isOpen(PROMPT), isOpen(DINER_AND_STAFF_DETAILS)]).toEqual([true, false, false]);
  await Zorv.uiManager.close(ITEM_GET_WAY);

  // The coin is given on the server's side, so the bag is requested next to let the client know of
  // it.
  session.server.change(session.player, (turn) => turn.give(ItemId.LOVE_COIN, 1));
  await session.net.reqGetBag();
  await tapCell('ListAdvanced', nibbles.ID, 'BtnUnlock');
  await tap(PROMPT, 'btnConfirm');
  await game.run(1);
  // The coins go down to exactly 0, and the book is no longer running while the new guest is
  // presented.
  expect([isOpen(NEW_DINER), isOpen(DINER), session.player.bag[ItemId.LOVE_COIN]]).toEqual([true, false, 0]);
  expect(GameSystem.get(DinerModel).getDinerById(nibbles.ID)).toBeDefined();
});

test('an offer that waits leaves a new guest the screen until he has said hello', async () => {
  await enter();
  await Zorv.uiManager.show(DINER);
  await Zorv.uiManager.push(THREE_DAY_GIFT);
  // The guest must be new to this player and have something to say on meeting, or there would be
  // no dialog to wait for.
  const customer = Configs.get('Customer')!.find(({ ID, Meet_Talk }) => Meet_Talk && ID !== PIP && ID !== FARMER)!;
  const otherRewardChangeInfo = { customerList: [{ id: customer.ID, level: 0, exp: 0 }] };
  await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: { otherRewardChangeInfo } });
  await Utils.showRewards({ otherRewardChangeInfo });
  const seen = [];
  for (const window of [NEW_DINER, DIALOG, THREE_DAY_GIFT]) {
    await game.run(1);
    // All three windows are recorded in each round before the expected one is closed, so two open
    // at once or a wrong order would show.
    seen.push([NEW_DINER, DIALOG, THREE_DAY_GIFT].filter(isOpen));
    await Zorv.uiManager.close(window);
  }
  expect(seen).toEqual([[NEW_DINER], [DIALOG], [THREE_DAY_GIFT]]);
});

test('no hasty tap sends a new guest away before he has come', async () => {
  await enter();
  await Zorv.uiManager.show(NEW_DINER, GameSystem.get(DinerModel).getDinerById(PIP)!);
  const { node } = viewOf(NEW_DINER).child('BtnDetails')!;
  const isStillThere = [];
  // The taps fall about 0.5 and 1.1 seconds after opening; the first must be ignored and the
  // second must close the window.
  for (const _ of [1, 2]) {
    await game.run(0.5);
    tapOn(node);
    await game.run(0.1);
    isStillThere.push(isOpen(NEW_DINER));
  }
  expect(isStillThere).toEqual([true, false]);
});

/*
 * Checks the diner model against a game server played by the fixtures. Two tests edit the server's
 * player and log in again with `server: game.server`, so that the edit reaches the client as a
 * real reply. Events are compared as lists of their arguments, red dots by name.
 */
import { heard, logIn, openFunctions, pass, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { DinerType, EventType, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import { DinerModel } from './diner-model';

const diners = () => GameSystem.get(DinerModel);

test('a diner that likes the restaurant enough can be raised, and the bonuses take turns', async () => {
  const game = await logIn();
  openFunctions(game.player);
  const own = game.player.diners[0]!;
  own.exp = 5;
  const { net } = await logIn({ server: game.server });
  // Right after entering, the dot is still off. The model works it out again 0.8 seconds later,
  // once the restaurant's level is known, and `pass(1)` covers that delay.
  expect(redDot(RedDotNames.DINER_GENERAL_FAVOR)).toBe(false);
  await pass(1);
  expect([redDot(RedDotNames.DINER_GENERAL_FAVOR), redDot(RedDotNames.DINER_ADVANCED_FAVOR)]).toEqual([true, false]);

  const diner = diners().getDinerById(own.id)!;
  const updates = heard(EventType.DINER_UPDATE);
  const { NeedLike } = diner.favorCfg!;
  expect([diner.isFavorLevelUpgrade(), diners().getFavorUpgradeMultipleIndex()]).toEqual([true, 0]);
  await net.reqNewCustomerLikeUpgrade(diner.id, false, 0);
  // The price of the level comes off the 5 points, so the new `exp` is lower than the old one and
  // `isUpFavorExp` is false.
  expect(diner).toMatchObject({ favorLevel: 1, favorExp: 5 - NeedLike, isUpFavorExp: false, isNew: false });
  expect([updates, redDot(RedDotNames.DINER)]).toEqual([[[diner.id]], false]);
  const kind = diners().getFavorUpgradeMultipleIndex();
  // Kind 1 reads the first rate of the row. Kind 9 would be index 8, where there is none, so the
  // factor falls back to 1.
  expect([kind, diner.getUpgradeFavorMultiple(kind), diner.getUpgradeFavorMultiple(9)]).toEqual([
    1,
    diner.favorCfg!.ExtraBonusRateV2[0],
    1,
  ]);
});

test('favour ends with the last level', async () => {
  await logIn();
  const type = DinerType.GENERAL;
  const { ID } = Configs.get('Customer', 'Type', type)!;
  // Rows are keyed by the level already reached, from 0 on, so a level equal to their number finds
  // no row and `favorCfg` is null.
  const level = Configs.list('CustomerLikeV2', 'CustomerType', type).length;
  await receive(NetHttpApi.GET_BAG, {
    rewardChangeInfo: { otherRewardChangeInfo: { customerList: [{ id: ID, level, exp: 999 }] } },
  });
  const diner = diners().getDinerById(ID)!;
  expect([diner.isFullFavorLevel(), diner.getUpgradeFavorExp(), diner.isFavorLevelUpgrade()]).toEqual([true, 0, false]);
  expect([diner.isFavorLevelUnlock(99), diner.getUpgradeFavorRewards()]).toEqual([false, []]);
});

test('what the game keeps for itself survives a damaged text', async () => {
  const game = await logIn();
  // The text that breaks off makes the parser throw, while `[]` parses but holds no finite count;
  // both end at 0.
  const cases = { '{"notGenerateCount":3}': 3, '{"notGen': 0, '[]': 0, '': 0 };
  for (const [text, notGenerateCount] of Object.entries(cases)) {
    game.player.clientCustomData = text;
    await logIn({ server: game.server });
    expect(diners().clientDinerCustomData, text).toEqual({ notGenerateCount });
  }
});

test('tells met diners from others', async () => {
  const game = await logIn();
  const met = game.player.diners.map(({ id }) => id);
  const all = diners().getAllDiners();
  expect(all).toHaveLength(Configs.getLength('Customer'));
  expect(all.filter((diner) => diner.isUnlock()).map(({ id }) => id)).toEqual(met);
  const dishes = game.player.dishes.map(({ id }) => id);
  const favourites = Configs.get('Customer', met[0]!)!.FavoriteRecipe.filter((id) => dishes.includes(id));
  expect(diners().getDishCountById(met[0]!)).toBe(favourites.length);
});

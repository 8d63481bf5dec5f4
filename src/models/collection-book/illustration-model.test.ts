/*
 * Checks how the reward ladders and red dots of the book follow the server. Most of the setup
 * changes the player on the server's side and logs in again, so that the client learns of it as it
 * would in the game. The tests cover claiming step by step, the time before the book is opened,
 * and ladders whose feature is still locked.
 */
import { logIn, openFunctions, pass, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import { AccumulativeRewardType, ItemId, ItemType, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import { IllustrationModel } from './illustration-model';

/** Codes of ladders. */
const SOUVENIRS = 0;
/**
 * These are positions in the model's list of ladders, not the page numbers, which are 1 and 2.
 */
const POSTCARDS = 1;

const book = () => Zorv.modelManager.getModel(IllustrationModel)!;

test('what was collected climbs the ladders, step by step', async () => {
  const game = await logIn();
  game.player.level = 8;
  const steps = Configs.list('AccumulatedRewards', 'Type', AccumulativeRewardType.POSTCARD);
  // Just enough cards for the second step, so two rewards can be claimed one after the other.
  const postcards = Configs.list('Illustrated', 'Page', 2).slice(0, steps[1]!.Num);
  game.player.cards = postcards.map(({ PicID }) => ({ id: PicID, getTime: 7 }));
  game.player.bag[Configs.get('Item', 'Type', ItemType.TREASURE)!.ID] = 1;
  const { net } = await logIn({ server: game.server });
  await net.reqIllustrationGetInfo();

  expect(book().postcardMap.get(postcards[0]!.PicID)).toMatchObject({ status: 0, getTime: 7 });
  const ladder = book().getLadder(POSTCARDS);
  expect([ladder.count(), ladder.maxNums]).toEqual([postcards.length, steps.at(-1)!.Num]);
  expect([ladder, book().getLadder(SOUVENIRS)].map(({ isDue }) => isDue)).toEqual([true, false]);
  expect([redDot(RedDotNames.TRAVEL), redDot(RedDotNames.ILLSUT_TREASURE)]).toEqual([true, true]);

  await net.reqIllustrationReward(steps[0]!.ID, 1);
  // The claimed step has status 2, the one reached but not claimed 1, and those beyond it 0.
  expect(ladder.rewards.map(({ status }) => status)).toEqual(steps.map((_, step) => [2, 1][step] ?? 0));
  expect(redDot(RedDotNames.TRAVEL_ILLSUT_POSTCARD)).toBe(true);
  await net.reqIllustrationReward(steps[1]!.ID, 1);
  expect([book().postcardIsRedDot, redDot(RedDotNames.TRAVEL)]).toEqual([false, false]);
  // An index of 0 must not wipe out the reward claimed last, and a card that the tables do not
  // know is passed over.
  await receive(NetHttpApi.GET_ILLUSTRATION_INFO, { cardRewardIdx: 0, cardList: [{ id: 404, status: 0 }] });
  expect(ladder.drawnId).toBe(steps[1]!.ID);
});

test('before it is opened, the server alone says whether the book calls', async () => {
  const game = await logIn();
  openFunctions(game.player);
  game.player.garden.flowers = Configs.get('GardenV2Flower')!.map(({ ID }) => ID);
  // Asking for the bag makes the model check its program dot, which must leave the server's word
  // on the book as it is.
  const callsAfterAPurchase = async () => {
    const { net } = await logIn({ server: game.server });
    await pass(1);
    await net.reqGetBag();
    return redDot(RedDotNames.ILLSUT);
  };
  expect(await callsAfterAPurchase()).toBe(true);
  const ladders = [AccumulativeRewardType.COOKBOOK, AccumulativeRewardType.FLOWER];
  // With the last reward of a ladder marked as claimed, nothing in it is left to call for.
  for (const type of ladders) game.player.ladders[type] = Configs.list('AccumulatedRewards', 'Type', type).at(-1)!.ID;
  expect(await callsAfterAPurchase()).toBe(false);
});

test('the ladder of flowers waits for the garden', async () => {
  await logIn();
  // Even an empty reply updates all the ladders, but garden and stage are still locked for a new
  // player.
  await receive(NetHttpApi.GET_ILLUSTRATION_INFO, {});
  expect([redDot(RedDotNames.ILLSUT_FLOWER), redDot(RedDotNames.ILLSUT_PROGRAM)]).toEqual([false, false]);
});

test('what the server knows to wait in the closed book keeps calling while coins come in', async () => {
  await logIn();
  await receive(NetHttpApi.GET_RED_POINT, { redPoints: [{ key: 3, value: 1 }] });
  // Coins reach the model as `BAG_UPDATE`; its own program dot stays false, so it sets nothing.
  await receive(NetHttpApi.GET_BAG, { bagList: [{ id: ItemId.COIN, nums: 5 }] });
  expect(redDot(RedDotNames.ILLSUT)).toBe(true);
});

/*
 * Plays through the sign-in week, partly with real requests to the test server and partly with
 * hand-made replies. The tests check which days are listed, when the red dot is on and when the
 * week counts as finished.
 */
import { heard, logIn, openFunctions, pass, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, FuncId, ItemId, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import { SignInModel } from './sign-in-model';

const sign = () => GameSystem.get(SignInModel);
const day = (id: number, reward: number) => ({ id, reward });

test('the days on which the player came have rewards until all are taken', async () => {
  const game = await logIn();
  openFunctions(game.player);
  const { net } = await logIn({ server: game.server });
  // The list is still empty here, because the model asks for it 0.7 seconds after login.
  expect([sign().getSignInfoList(), redDot(RedDotNames.SIGN_IN)]).toEqual([[], false]);
  await pass(1);
  expect([sign().getSignDays(), sign().getSignInfoList().length, redDot(RedDotNames.SIGN_IN)]).toEqual([1, 7, true]);
  await net.req7Sign(1, 0);
  // The video reward of day 1 is still open, so the dot stays.
  expect(redDot(RedDotNames.SIGN_IN)).toBe(true);
  await net.req7Sign(1, 1, false, 1);
  // Day 1 is now claimed in full, and days 2 to 7 do not count yet because only one day is signed.
  expect([sign().getSignInfoList()[0]!.rewardState, redDot(RedDotNames.SIGN_IN)]).toEqual([2, false]);
});

test('a day that pays coins says how many', async () => {
  const { server, player } = await logIn();
  openFunctions(player);
  player.sign.days = 4;
  const { net } = await logIn({ server });
  await pass(1);
  // Index 3 is the fourth day, the latest one reached.
  const day = sign().getSignInfoList()[3]!;
  const reply = await net.req7Sign(day.id, 0);
  expect(reply!.rewardChangeInfo!.rewards).toEqual([{ id: ItemId.COIN, nums: day.rewards.nums }]);
});

test('every week begins with its first day', async () => {
  const game = await logIn();
  openFunctions(game.player);
  await logIn({ server: game.server });
  // The days come unsorted. 8 % 7 is 1, while 14 % 7 is 0 and therefore counts as 7.
  await receive(NetHttpApi.SIGN_INFO, { day: 6, signList: [day(14, 0), day(8, 2)] });
  expect(
    sign()
      .getSignInfoList()
      .map(({ dayOfWeek }) => dayOfWeek),
  ).toEqual([1, 7]);
  // Day 7 is unclaimed but lies beyond the six days signed: no dot, yet the week is not finished.
  expect([redDot(RedDotNames.SIGN_IN), sign().isFinished()]).toEqual([false, false]);
  const closed = heard(EventType.FUNCIDS_CLOSED);
  await receive(NetHttpApi.SIGN, { signInfo: day(14, 2), isClosedFunc: true });
  expect([sign().isFinished(), closed]).toEqual([true, [[FuncId.SIGN]]]);
});

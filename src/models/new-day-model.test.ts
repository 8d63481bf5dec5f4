import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { player } from '@/game/common/player';
import { AdConfigId, RedDotNames } from '@/game/common/vocabulary';
import { logIn, openFunctions, pass, redDot, whileAway } from '../../test/fixtures/logged-in';
import { BuffModel } from './skills/buff-model';

const DAY = 24 * 3600;

test('a game left open over night knows the new day', async () => {
  const game = await logIn();
  openFunctions(game.player);
  const { net } = await logIn({ server: game.server });
  await pass(2);
  const [buff] = GameSystem.get(BuffModel).getBuffs();
  const { ATTRACT_ALOT_OF_CUSTOMER } = AdConfigId;
  const today = () => [
    buff!.isFree,
    player.rewardedVideos.isLimitReached(ATTRACT_ALOT_OF_CUSTOMER),
    redDot(RedDotNames.SIGN_IN),
  ];
  await net.reqBuyBuff(buff!.id, 0);
  for (let videos = 0; videos < buff!.adLimite; videos++) player.rewardedVideos.count(ATTRACT_ALOT_OF_CUSTOMER);
  for (const reward of [1, 2]) await net.req7Sign(1, reward, false, reward - 1);
  expect(today()).toEqual([false, true, false]);

  await pass(60);
  expect(today()).toEqual([false, true, false]);
  whileAway(DAY);
  await pass(61);
  expect(today()).toEqual([true, false, true]);
});

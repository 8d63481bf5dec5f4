/*
 * Follows the rich guest through its visits by letting time pass and sending the player's answers.
 * `giftGivingVanish` is the wait before each visit; a rejection raises the bonus, and a claimed
 * reward moves the offer to the next step. The second test covers a failed request at the end of
 * the wait.
 */
import { logIn, openFunctions, pass } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import { RichRewardsModel } from './rich-rewards-model';

const guest = () => Zorv.modelManager.getModel(RichRewardsModel)!;

test('the rich guest comes, offers more whenever it is turned away, and leaves with thanks', async () => {
  const game = await logIn();
  openFunctions(game.player);
  const { net } = game;
  const vanish = GameConfigUtil.giftGivingVanish;
  // Stops one second short of the guest's coming; the two seconds that follow take the clock past
  // it.
  await pass(vanish - 1);
  expect(guest().canShowRich).toBe(false);
  await pass(2);
  const { Rewards, RejectBonus } = Configs.get('GiftGiving', 1)!;
  expect([guest().canShowRich, guest().getRejectBonus()]).toEqual([true, 1]);
  expect(guest().getCurrentRewardsById()).toEqual({ itemId: Rewards[0]![0], rate: Rewards[0]![1] });

  // Goes one rejection beyond the list, where the last percentage stays in force: with two
  // entries, the third rejection gives the second one again.
  for (let rejects = 1; rejects <= RejectBonus.length + 1; rejects++) {
    game.player.richGuestAt = 0;
    await net.reqRichReject();
    expect([guest().canShowRich, guest().getRejectBonus()]).toEqual([
      false,
      (RejectBonus[rejects - 1] ?? RejectBonus.at(-1)!) / 100,
    ]);
  }
  await pass(vanish + 1);
  expect(guest().canShowRich).toBe(true);
  await net.reqRichReward(1);
  expect(guest().canShowRich).toBe(false);
  await pass(vanish + 1);
  expect([guest().canShowRich, guest().getCurrentRewardsById()!.rate]).toEqual([true, Rewards[1]![1]]);
});

test('a question without an answer is asked again', async () => {
  const { server } = await logIn();
  await pass(GameConfigUtil.giftGivingVanish - 1);
  const { answer } = server;
  // Only the request at the end of the wait gets this code. The usual answer is back before the 60
  // seconds in which the model has to ask again.
  server.answer = async () => ({ status: 200, text: '{"code":2200}' });
  await pass(2);
  server.answer = answer;
  expect(guest().canShowRich).toBe(false);
  await pass(60);
  expect(guest().canShowRich).toBe(true);
});

/*
 * Sends invitation requests for a logged-in player and checks what the model makes of the replies:
 * whether one may invite, claim or upgrade, when the wait ends, and how a level turns into stars.
 * Values set on `player` belong to the server's side and reach the model with the next reply.
 */
import { heard, logIn, openFunctions, pass, receive, whileAway } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, NetHttpApi } from '@/game/common/vocabulary';
import { AdvancedDinerSolicitModel } from './advanced-diner-solicit-model';

const solicit = () => GameSystem.get(AdvancedDinerSolicitModel);

test('an invitation earns a reward, and the next one has to wait', async () => {
  const game = await logIn();
  openFunctions(game.player);
  const { net } = game;
  const changes = heard(EventType.DALY_SCALE_UPDATE);
  expect(solicit().isSolicit()).toBe(false);
  await net.reqNewCustomerGetSolicitData();
  expect([solicit().isSolicit(), solicit().isDrawSolicitDailyTaskRewards(), changes.length]).toEqual([true, false, 1]);

  await net.reqNewCustomerSolicit();
  expect(solicit().data).toMatchObject({ solicitCount: 1, solicitCostomerExp: 1, idsOfDrawnRewards: [] });
  expect([solicit().isSolicit(), solicit().isDrawSolicitDailyTaskRewards()]).toEqual([false, true]);
  await net.reqNewCustomerSolicitDrawRewards();
  expect(solicit().getSolicitDailyTaskList()[0]!.status).toBe(2);

  // The model knows nothing of this value until the request below fetches it.
  game.player.solicit.exp = 99;
  await net.reqNewCustomerGetSolicitData();
  expect(solicit().isUpgradeSolicitLevel()).toBe(true);
  await net.reqNewCustomerSolicitUpgrade();
  expect(solicit().data).toMatchObject({ solicitCostomerLevel: 2, cd: 0 });
});

test('the wait ends by itself, also while the phone shows something else', async () => {
  const { net, player } = await logIn();
  openFunctions(player);
  await net.reqNewCustomerSolicit();
  // Five seconds are left, so inviting must still be refused; the 5.5 seconds that follow cross
  // the end.
  whileAway(solicit().data!.cd - 5);
  expect(solicit().isSolicit()).toBe(false);
  const ask = vi.spyOn(net, 'reqNewCustomerGetSolicitData');
  await pass(5.5);
  expect(solicit().isSolicit()).toBe(true);
  // Another minute shows that a reply without a wait does not start the timer again: one question
  // in all.
  await pass(60);
  expect(ask).toHaveBeenCalledOnce();
});

test('five stars make a colour', async () => {
  await logIn();
  const stars = [];
  // Level 6 is 6 % 5 = 1 star in colour 1. Level 15 would be colour 3 but stays at 2, the last.
  for (const solicitCostomerLevel of [0, 1, 5, 6, 10, 15]) {
    await receive(NetHttpApi.NEW_CUSTOMER_SOLICIT_UPGRADE, { solicitCostomerLevel });
    stars.push([solicit().getSolicitStar(), solicit().getSolicitStarColor()]);
  }
  expect(stars).toEqual([
    [0, 0],
    [1, 0],
    [5, 1],
    [1, 1],
    [5, 2],
    [5, 2],
  ]);
});

/*
 * Plays eight days against the test server and checks each time that the orders found by
 * tomorrowsOrder are the ones the court posts a day later.
 */
import { host } from '@engine/host';
import type { SteppedClock } from '@engine/testing';
import { logIn, openFunctions } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { GardenCourtOrderModel } from '@/models/garden/orders/garden-court-order-model';
import { tomorrowsOrder } from './tomorrows-order';

const DAY = 24 * 3600 * 1000;

test('the court asks for what it has announced the day before, also when its next level begins', async () => {
  const { net, player, server } = await logIn();
  server.change(player, (turn) => openFunctions(turn.player));
  const court = GameSystem.get(GardenCourtOrderModel);
  await net.reqGardenV2GetCourtOrderDataReq();
  for (let day = 0; day < 8; day++) {
    if (day === 3) {
      server.change(server.players.get(player.roleId)!, (turn) => {
        // With all four stages drawn the next level is due; the data is requested again so that
        // the model knows this before the announcement is worked out.
        turn.player.garden.court.drawn = [1, 2, 3, 4];
      });
      await net.reqGardenV2GetCourtOrderDataReq();
    }
    // Worked out before the clock advances, because tomorrowsOrder counts from the current server
    // time.
    const announced = court
      .getCourtOrderInfo()
      .map(({ levelConf }) => tomorrowsOrder(levelConf!, court.gardeningValueTomorrow)!.ID);
    (host.clock as SteppedClock).advance(DAY);
    await net.reqGardenV2GetCourtOrderDataReq();
    expect(court.getCourtOrderInfo().map(({ id }) => id)).toEqual(announced);
  }
  // Proves that the eight days did include a change of level.
  expect(court.gardeningValue).toBe(2);
});

import { host } from '@engine/host';
import { seededRandom } from '@engine/testing';
import { furnishPlayer } from '@server/furnished-player';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { NetHttpApi } from '@/game/common/vocabulary';
import type { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { DishModel } from '@/models/dishes/dish-model';
import { StaffModel } from '@/models/staff/staff-model';
import { TaskModel } from '@/models/tasks/task-model';
import { held, heldByServer } from './fixtures/held';
import { logIn, type Network, pass, whileAway } from './fixtures/logged-in';

const SECOND = 1000;
const HALF_HOUR = 1800;
const LEVEL = 10;
/** Guests are to be served. */
const FIRST_TASK = 5;
/** Everything is done once in so many seconds. The guests to serve are as many as leave time for what has to be done again. */
const PACE = 5;
const GUESTS = HALF_HOUR / PACE - 15;
/** In seconds of the game. The phone sleeps at other times than those at which something is lost. */
const [BETWEEN_NAPS, NAP, BETWEEN_LOSSES] = [250, 40, 210];

test('half an hour on a weak network ends with what a perfect one would have brought', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const perfect = await play();
  const weak = new WeakNetwork();
  expect(await play(weak)).toEqual(perfect);
  // What an answer that came before has brought along can be lost without harm.
  expect(weak.starts).toBeGreaterThan(weak.losses / 2);
  expect(weak.starts).toBeLessThanOrEqual(1 + weak.losses);
});

/** Answers come up to three seconds late, in any order. So does the network itself when the phone wakes up. */
class WeakNetwork {
  starts = 0;
  losses = 0;
  private isBackAt = 0;
  private isLossDue = false;
  private readonly chance = seededRandom(5);

  /** Nothing that was under way reaches the game once it has started anew. */
  start(): Network {
    const start = ++this.starts;
    return async (send, path) => {
      if (path === NetHttpApi.LOGIN || path === NetHttpApi.ENTER_GAME) return send();
      if (host.clock.now() < this.isBackAt) throw new Error('There is no network yet');
      const isLost = this.isLossDue;
      this.isLossDue = false;
      if (isLost) this.losses++;
      if (isLost && this.losses % 2) throw new Error('The request is lost');
      const answer = await send();
      await host.clock.wait(3 * SECOND * this.chance());
      if (start !== this.starts) return new Promise<never>(() => {});
      if (isLost) throw new Error('The answer is lost');
      return answer;
    };
  }

  loseNext() {
    this.isLossDue = true;
  }

  sleep() {
    this.isBackAt = host.clock.now() + (NAP + 3) * SECOND;
  }
}

/** Somebody who does all there is to do, several things at a time, and after a lost connection goes on with what is not done. */
async function play(weak?: WeakNetwork) {
  const { server, player } = await logIn({ rules: { random: () => 0.5 } });
  server.change(player, (turn) => {
    furnishPlayer(turn, LEVEL);
    for (const dish of turn.player.dishes) dish.sales = 0;
    turn.player.mainTask = { id: FIRST_TASK, progress: 0, status: 0 };
  });
  let isCutOff = true;
  let underWay = new Set<Deed>();
  let net!: NetRequest;
  for (let second = 1; second <= HALF_HOUR; second++) {
    if (isCutOff) {
      ({ net } = await logIn({ server, network: weak?.start() }));
      vi.spyOn(messages, 'networkError').mockImplementation(() => {
        isCutOff = true;
      });
      isCutOff = false;
      underWay = new Set();
    }
    if (second % BETWEEN_LOSSES === 0) weak?.loseNext();
    if (second % BETWEEN_NAPS === 0) {
      weak?.sleep();
      whileAway(NAP);
    }
    const own = underWay;
    for (const [index, deed] of deeds.entries()) {
      const isItsTurn = second % PACE === index % 3 && !own.has(deed);
      const request = isItsTurn && deed(net);
      if (!request) continue;
      own.add(deed);
      void request.then(() => own.delete(deed));
    }
    await pass(1, 1);
  }
  expect(held()).toEqual(heldByServer(server.players.get(player.roleId)!));
  return held();
}

type Deed = (net: NetRequest) => Promise<unknown> | undefined;

const dish = (index: number) => GameSystem.get(DishModel).getDishs()[index]!;
const serve =
  (index: number): Deed =>
  (net) => {
    const { id, sales } = dish(index);
    const sale = { cookbookId: id, customerId: 20, customerUniqueId: '7', chefUniqueId: 1, cashierUniqueId: -1 };
    return sales < GUESTS ? net.reqDishSell([sale]) : undefined;
  };

const deeds: Deed[] = [
  serve(0),
  serve(1),
  serve(2),
  (net) => (dish(0).level < 5 ? net.reqCookbookUpgrade(dish(0).id) : undefined),
  (net) => {
    const [chef] = GameSystem.get(StaffModel).getStaffs();
    return chef!.level < 12 ? net.reqStaffUpgrade(chef!.objectId) : undefined;
  },
  (net) => {
    const task = GameSystem.get(TaskModel).currentTaskInfo!;
    return task.isFinished() ? net.reqTaskReward(task.id) : undefined;
  },
];

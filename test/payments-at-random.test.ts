/*
 * Plays random stories of a player, a platform and a bank, and checks after each move that goods
 * and money agree. `open` holds the state of one story: `move` draws and plays an event, `worth`
 * values what the player has, and `close` books whatever was paid and restarts the game. Payments
 * are noted in `sales`, apart from the server, so that the two can be compared. Goods may lag
 * behind money during a story but never exceed it; after `close` both must be equal.
 */
import { host } from '@engine/host';
import { seededRandom } from '@engine/testing';
import { ownsSkin } from '@server/rules/employees';
import { grant } from '@server/rules/rewards';
import type { Turn } from '@server/turn';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import type { PaymentOrder } from '@/game/channel/channel';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import { Configs } from '@/game/common/configs';
import { ItemId, RewardsTypeItem, ShopType, UIName } from '@/game/common/vocabulary';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import { PaymentUtility } from '@/services/payment-utility';
import { atTheTill } from './fixtures/at-the-till';
import { openFunctions, pass, settled, whileAway } from './fixtures/logged-in';

vi.mock('@/game/widgets/waiting-for-next', () => ({ WaitingForNext: { show: () => {}, close: () => {} } }));

/**
 * Each story takes its number as its seed, so RUNS=100 plays the seeds 1 to 100, and the number in
 * a failure message tells which seed to look at.
 */
const RUNS = Number(process.env.RUNS ?? 25);
const MOVES = 60;
const MINUTE = 60;
/**
 * In seconds, like the other times here: 24 * 60 * 60 = 86,400.
 */
const DAY = 24 * 60 * MINUTE;

interface Ware {
  type: ShopType;
  id: number;
  recharge: number;
  /** Whether the player has it. Gems can be bought again and again. */
  isThere?: (turn: Turn) => boolean;
}

const gems: Ware = { type: ShopType.GEM, id: 2, recharge: 3 };
const GEMS = 60;
const [wearer, outfit] = [7, 702];
const wares: Ware[] = [
  gems,
  { type: ShopType.SUNDRIES, id: 1, recharge: 4, isThere: ({ player }) => player.shop.gemPasses.length > 0 },
  { type: ShopType.LOGIN_GIFT, id: 1, recharge: 5, isThere: ({ player }) => 1 in player.shop.loginGifts },
  { type: ShopType.WARDROBE, id: 5, recharge: 5, isThere: (turn) => ownsSkin(turn, outfit) },
];
/**
 * Both sides of the comparison, money paid and goods owned, are valued with this one price, so
 * they can be equal to the yuan.
 */
const priceOf = ({ recharge }: Ware) => Configs.get('Recharge', recharge)!.PriceCn;

interface Sale {
  ware: Ware;
  order: PaymentOrder;
  time: number;
  isPaid: boolean;
  isRefused: boolean;
}

/** A player, a platform and a bank, each of which does as it likes. */
async function open(random: () => number) {
  // An empty list gives undefined in spite of the `!`, since index 0 is not there. `withSale`
  // relies on this to skip a move that has nothing to act on.
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  const sales: Sale[] = [];
  /** What can be had once, and was to be paid for again while it was on its way. */
  const askedTwice: Ware[] = [];
  // An order is booked by the platform's side, which has to know the ware; `buy` leaves it here
  // just before it asks for payment.
  let wanted = gems;
  /** Those whose platform can still answer. */
  let current: Sale[] = [];
  let game = await atTheTill();

  async function start() {
    // The server is handed on, so orders and goods outlive a restart while the game begins anew.
    // Emptying `current` means that the platform no longer answers for earlier orders, though the
    // bank still can.
    game = await atTheTill(game.server);
    current = [];
    ChannelManager.instance.channel!.requestGamePayment = (order) => {
      // The order starts as unpaid at the server and waits for the bank's move to mark it
      // otherwise.
      book(order, false);
      const sale = { ware: wanted, order, time: host.clock.now() / 1000, isPaid: false, isRefused: false };
      // An earlier sale counts as still on its way for 30 minutes unless it was refused: asking
      // again after 29 minutes is an error, after 31 it is not. Gems have no `isThere` and are
      // left out.
      const isOpen = ({ ware, time, isRefused }: Sale) =>
        ware === wanted && !isRefused && sale.time - time < 30 * MINUTE;
      if (wanted.isThere && sales.some(isOpen)) askedTwice.push(wanted);
      sales.push(sale);
      current.push(sale);
    };
    await pass(0.2);
    // Not awaited, because time stands still until `pass` moves it, and the work begun here may
    // need that time.
    void PaymentUtility.initialize();
    await pass(1);
  }

  /** What the bank tells the game server, which forgets orders long after their goods have come. */
  const book = ({ orderId }: PaymentOrder, isPaid: boolean) => {
    for (const order of game.player.shop.orders) if (order.orderId === orderId) order.isPaid = isPaid;
  };

  async function buy(ware = pick(wares)) {
    wanted = ware;
    // Counting the windows beforehand lets the search below see only those that this purchase
    // opened. If the voucher window is among them, its fourth entry is called to pay that way;
    // otherwise nothing happens.
    const { length } = game.windows;
    await PaymentUtility.requestGamePayment(ware.type, ware.id, Configs.get('Recharge', ware.recharge));
    const [, , , payWithVouchers] = game.windows.slice(length).find(([, name]) => name === UIName.CASH_VOUCHER) ?? [];
    (payWithVouchers as (() => void) | undefined)?.();
    await settled();
  }

  // Takes a function instead of a list, so that the list is made when the move is played. `start`
  // replaces `current`, and a list taken earlier would be out of date.
  const withSale = (list: () => Sale[], move: (sale: Sale) => void) => () => {
    const sale = pick(list());
    if (sale) move(sale);
  };
  const refuse = (sale: Sale) => {
    // Marked before the game hears of it, so that a new order made in answer to `onFail` does not
    // count as asked for twice.
    sale.isRefused = true;
    sale.order.onFail();
  };
  const pay = (sale: Sale) => {
    // Only notes that money has left the player. The server learns of it through `book`, perhaps
    // much later, and until then goods may be missing.
    sale.isPaid = true;
  };

  /** How often each happens, beside the others. */
  const moves: readonly [name: string, weight: number, move: () => unknown][] = [
    ['buys', 8, () => buy()],
    ['pays', 3, withSale(() => current.slice(-1), pay)],
    ['pays late', 3, withSale(() => sales.filter(({ isRefused }) => !isRefused), pay)],
    ['pays after all', 1, withSale(() => sales, pay)],
    [
      'the bank tells',
      3,
      withSale(
        () => sales.filter(({ isPaid }) => isPaid),
        ({ order }) => book(order, true),
      ),
    ],
    [
      'the platform confirms',
      2,
      withSale(
        () => current.filter(({ isPaid }) => isPaid),
        ({ order }) => order.onSuccess(''),
      ),
    ],
    ['the platform refuses', 2, withSale(() => current.filter(({ isPaid }) => !isPaid), refuse)],
    [
      'the platform does not know',
      5,
      withSale(
        () => current,
        ({ order }) => order.onUnclear(),
      ),
    ],
    ['changes his mind again and again', 1, changeMind],
    ['waits', 3, () => pass(random() * 4 * MINUTE)],
    ['does something else', 3, () => whileAway(random() * 60 * MINUTE)],
    [
      'comes back another day',
      1,
      () => {
        whileAway(random() * 5 * DAY);
        return start();
      },
    ],
    ['restarts', 1, start],
  ];
  // Repeats each move as often as its weight says, so that an even draw respects the weights: they
  // add up to 36, and 'buys' comes up 8 times in 36.
  const draw = moves.flatMap((move) => Array<typeof move>(move[1]).fill(move));

  // Piles up as many as 21 gem orders that come to nothing, so that older orders have to survive
  // among many dead ones.
  async function changeMind() {
    for (let times = 0; times < 21; times++) {
      await buy(gems);
      if (current.length) refuse(current.at(-1)!);
      await settled();
    }
  }

  game.server.change(game.player, (turn) => {
    openFunctions(turn.player);
    grant(turn, [[RewardsTypeItem.STAFF, wearer, 3]]);
  });
  await start();
  // Taken before the first sale, so that `worth` counts only gems gained in the story.
  const gemsBefore = game.player.bag[ItemId.GEM]!;

  return {
    sales,
    askedTwice,
    /** Everything that was ever paid reaches the game server in the end. */
    async close() {
      // The restart has to follow the booking, since the new game is what fetches goods still
      // owed.
      for (const { order, isPaid } of sales) if (isPaid) book(order, true);
      await start();
    },
    async move() {
      const [name, , move] = pick(draw);
      await move();
      await settled();
      return name;
    },
    /** What the player has, in yuan. Vouchers are worth one each. */
    worth: () =>
      game.server.change(game.player, (turn) => {
        // One purchase brings 120 gems, which is 2 packs, less 1 for the doubling: one price. Two
        // purchases bring 180, so 3 - 1 = 2 prices. With none, `Math.max` keeps -1 from counting.
        const packs = (turn.held(ItemId.GEM) - gemsBefore) / GEMS;
        // The first one counts double.
        const things = wares.filter(({ isThere }) => isThere?.(turn)).reduce((sum, ware) => sum + priceOf(ware), 0);
        // Vouchers are part of the sum, so paying with them changes nothing: they go, and goods of
        // the same price come.
        return Math.max(0, packs - 1) * priceOf(gems) + things + turn.held(ItemId.CASH_VOUCHER);
      }),
    knowsPass: () => GameSystem.get(GemPassModel).getGemPassData(ItemId.GEM_PASS)!.isPurchase,
    hasPass: () => game.player.shop.gemPasses.length > 0,
  };
}

test(`whatever player, platform and bank do, money becomes goods, once, in ${RUNS} stories`, async () => {
  const report = vi.spyOn(ReportLogger, 'pay');
  for (let seed = 1; seed <= RUNS; seed++) {
    report.mockClear();
    const shop = await open(seededRandom(seed));
    const paid = () => shop.sales.filter(({ isPaid }) => isPaid);
    const money = () => paid().reduce((sum, { ware }) => sum + priceOf(ware), 0);
    const story: string[] = [];
    for (let left = MOVES; left > 0; left--) {
      story.push(await shop.move());
      const told = `story ${seed}: ${story.join(', ')}`;
      // Only the upper bound holds in the middle of a story, because paid orders may still be
      // unknown to the server.
      expect(shop.worth(), `goods without money, ${told}`).toBeLessThanOrEqual(money());
      expect(shop.askedTwice, `asked to pay twice, ${told}`).toEqual([]);
      expect(shop.knowsPass(), `what is bought is open, ${told}`).toBe(shop.hasPass());
    }
    await shop.close();
    expect(shop.worth(), `money without goods, story ${seed}`).toBe(money());
    // The third argument is the order's id. Sorted lists are compared, not sets, so a payment
    // reported twice fails as surely as one left out.
    const reported = report.mock.calls.map(([, , orderId]) => orderId);
    expect(reported.toSorted(), `revenue, story ${seed}`).toEqual(
      paid()
        .map(({ order }) => order.orderId)
        .toSorted(),
    );
  }
});

/*
 * Plays a guest who asks for more than honest play could bring and checks what the server grants.
 * Each test starts with a new server and guest, sharing only the loaded tables, and moves time by
 * changing `now`, which the server's clock reads at each call. A successful request replaces the
 * stored player by a changed copy, so results are read through `anna.player` afterwards rather
 * than from an object taken earlier.
 */
import { seededRandom } from '@engine/testing';
import { Guest } from '@test/fixtures/guest';
import { beforeEach, expect, it } from 'vitest';
import { CostType } from '@/game/common/cost-type';
import { AdConfigId, ItemId, NpcId, ShareId, ShopType } from '@/game/common/vocabulary';
import { ROUTES } from './all-routes';
import { GameServer } from './game-server';
import { loadTables } from './tables';

/**
 * Milliseconds, as the clock given to the server counts them.
 */
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const RESUMES = '/new_employee/getOrRefreshResumeList';
const tables = loadTables();
let now: number;
let anna: Guest;

beforeEach(async () => {
  // Months count from 0, so this is noon on the first of June, local time. Setting it anew undoes
  // the time moved by the test before.
  now = new Date(2027, 5, 1, 12).getTime();
  // The clock is a function over the variable, not a copy of its value; the fixed seed makes each
  // run draw the same numbers.
  anna = await Guest.enter(new GameServer({ tables, clock: () => now, random: seededRandom(5) }));
});

/**
 * Keeps only the code of the answer, where 0 means success.
 */
const ask = async (path: string, body = {}) => (await anna.ask(path, body)).code;
const dishes = (count: number) =>
  Array.from({ length: count }, (_, guest) => ({
    cookbookId: 56,
    customerId: 20,
    customerUniqueId: String(guest),
    chefUniqueId: 1,
    cashierUniqueId: -1,
  }));

/** Reports so many dishes and tells how many of them were paid. */
async function sell(count: number) {
  // The request succeeds even when not all dishes are paid, so the growth of `sales` is what
  // tells.
  const before = anna.player.dishes[0]!.sales;
  // Splits the reports into lots of at most 100: 250 dishes go out as 100, 100 and 50.
  for (let left = count; left > 0; left -= 100) {
    expect(await ask('/cookbook/sellV2', { cookbookList: dishes(Math.min(100, left)) })).toBe(0);
  }
  return anna.player.dishes[0]!.sales - before;
}

async function play(minutes: number) {
  for (let minute = 0; minute < minutes; minute++) {
    // Time moves before the heartbeat, so each one reports a minute that has passed.
    now += MINUTE;
    await ask('/game/heartbeat');
  }
}

it('pays for as many dishes as a full house can have served, however late they are reported', async () => {
  expect(await ask('/furniture/OfPurchase', { furnitureList: [{ id: 13, level: 1 }] })).toBe(0);
  // Hardly any time has passed, so almost none of the 5000 may be paid. This also uses up what was
  // open, leaving the next check to the four minutes that follow.
  expect(await sell(5000)).toBeLessThanOrEqual(20);
  await play(4);
  // 16 dishes a minute have to be paid in full: 64 for four minutes.
  expect(await sell(4 * 16), 'with a tap for every bubble').toBe(4 * 16);

  await play(30);
  // Four minutes without a heartbeat, after which dishes reported late must still be paid.
  now += 4 * MINUTE;
  expect(await sell(150), 'after a tunnel').toBe(150);
  // The clock now stands before times the server has already seen; the minutes played from there
  // must count all the same.
  now -= 25 * MINUTE;
  await play(4);
  expect(await sell(4 * 16), 'after the clock was put back').toBe(4 * 16);

  // Uses up what is still open, so that the 0 below speaks of the eight hours alone.
  await sell(5000);
  now += 8 * HOUR;
  expect(await sell(5000), 'of hours in which the closed restaurant has earned').toBe(0);
  // Those hours are paid as offline revenue instead of dishes.
  expect(anna.player.offline.revenue).toBeGreaterThan(0);
});

it('believes in no guest, video or platform that cannot have been', async () => {
  const { player } = anna;
  const visit = { clickNum: 99, costType: CostType.FREE, staffUniqueIdOfOperation: 0 };
  const frog = { ...visit, customerId: NpcId.HAPPY_FROG };
  expect(await ask('/customer/specialAward', frog)).toBe(109);
  // The refused request kept no copy, so `player` is still the stored object and can be changed
  // directly.
  Object.assign(player, { level: 16, mainTask: { id: 120, progress: 0, status: 0 } });
  const favourites = tables.list('Cookbook').map(({ ID }) => ID);
  player.dishes = favourites.map((id) => ({ id, level: 5, exp: 0, sales: 0, unlockReward: true }));
  const guests = tables.list('Customer').filter(({ Plot }) => Plot.length);
  // Picks a guest with a story whom the player has or has not met. Both kinds must exist, or
  // taking the guest apart throws.
  const read = (isKnown: boolean) => {
    const { ID, Plot } = guests.find(({ ID }) => player.diners.some(({ id }) => id === ID) === isKnown)!;
    return { id: ID, type: 1, storyId: Plot[0], boxReward: false };
  };
  now += HOUR;

  // The cases run in this order on one player. The frog is refused for free and then granted for a
  // video, which shows that only the way of paying made the difference.
  const cases: [path: string, body: object, code: number][] = [
    ['/plot/getReward', read(false), 109],
    ['/plot/getReward', read(true), 0],
    ['/customer/specialAward', frog, 3],
    ['/customer/specialAward', { ...frog, costType: CostType.VIDEO }, 0],
    ['/adTask/adRewards', { adId: AdConfigId.RICH_REWARD, costType: CostType.VIDEO }, 3],
    ['/adTask/adRewards', { adId: AdConfigId.QUICK_SHOP_COIN, costType: CostType.VIDEO }, 0],
    ['/share/getReward', { id: ShareId.DOUYIN_SIDEBAR }, 2105],
    ['/share/getReward', { id: ShareId.CUSTOMER }, 0],
    ['/chefs_selection/drawSelectionRewards', { groupId: 1 }, 0],
    ['/chefs_selection/drawSelectionRewards', { groupId: 10 }, 109],
  ];
  for (const [path, body, code] of cases) expect(await ask(path, body), `${path} ${JSON.stringify(body)}`).toBe(code);

  const held = { ...player.bag };
  expect(await ask('/customer/specialAward', { ...visit, customerId: NpcId.SKUNK })).toBe(0);
  const coins = anna.player.bag[ItemId.COIN]!;
  expect(coins).toBeGreaterThan(held[ItemId.COIN]!);
  // The repeated request is answered with success but must pay nothing, so the coins are compared
  // below.
  expect(await ask('/customer/specialAward', { ...visit, customerId: NpcId.SKUNK }), 'whose answer was lost').toBe(0);
  expect(anna.player.bag[ItemId.COIN]).toBe(coins);

  await play(10);
  // Ten minutes on, eight back and five on leave the clock 7 minutes after the first award, which
  // must be enough for another.
  now -= 8 * MINUTE;
  await play(5);
  expect(await ask('/customer/specialAward', { ...visit, customerId: NpcId.SKUNK }), 'with a clock put back').toBe(0);
  expect(anna.player.bag[ItemId.COIN]).toBeGreaterThan(coins);

  // Nine requests may count only as far as the 3 that the garden needs.
  for (let video = 0; video < 9; video++) await ask('/garden/unlockGarden', { costType: CostType.VIDEO });
  expect(anna.player.ever.gardenVideo).toBe(3);
});

it('keeps the records of the latest tutorials, whoever writes others', async () => {
  const write = (key: string) => ask('/user/setGuideRec', { record: { key, value: 1 } });
  for (let record = 0; record < 600; record++) expect(await write(`Guide${record}`)).toBe(0);
  const { records } = await anna.ask('/user/getGuideRec');
  // Of 600 records 500 remain, and the newest stands last.
  expect([records.length, records.at(-1).key]).toEqual([500, 'Guide599']);
  expect(await write('G'.repeat(10_000)), 'which would make every request slow').toBe(3);
});

it('takes no more orders from whoever has left hundreds unpaid or unfetched', async () => {
  // A pack that costs real money, so that the order stays unpaid.
  const { ID, recharge } = tables.list('ShopPurchase').find((pack) => pack.recharge > 0)!;
  const order = { type: ShopType.GEM, id: ID, costType: CostType.FREE, rechargeId: recharge };
  // 500 open orders are accepted; the next one is refused.
  for (let orders = 0; orders < 500; orders++) expect(await ask('/shop/buy', order)).toBe(0);
  expect(await ask('/shop/buy', order)).toBe(214);
});

it('starts no buff and renews no résumés before the windows let the player do so', async () => {
  const { player } = anna;
  const buff = (buffId: number) => ask('/buff/buy', { buffId });
  // Sent one after another, so the three codes always stand in this order.
  const offers = async () => [await buff(1), await buff(2), await ask(RESUMES, { isRefresh: true })];
  Object.assign(player, { level: 2, mainTask: { id: 31, progress: 0, status: 0 } });
  // Getting the first list is allowed at level 2; only renewing it is refused below.
  expect(await ask(RESUMES, { isRefresh: false })).toBe(0);
  expect(await offers()).toEqual([109, 109, 109]);
  // The successful request above stored a new copy, so the level must be set on `anna.player`;
  // `player` may be out of date.
  anna.player.level = 3;
  expect(await offers()).toEqual([0, 0, 0]);
});

/** What waits for every new player, or can be had for coins or a video, on the first evening. */
const HAD_BY_TAPS = [
  ...['/adTask/adRewards', '/adTask/reward', '/cookbook/sellV2', '/cookbook/UnlockReward', '/mail/reward'],
  ...['/share/getLetterReward', '/share/getReward', '/shop/buy', '/shop/getVipDailyFreeDiamondReward'],
  ...['/skill_reward_bubble/pickUp', '/task/reward', '/user/useRedeemCode'],
];
/**
 * Shop types 1 to 17 are tried, one in each of the first 17 seconds.
 */
const SHOPS = 17;

it('gives a script that sends everything every second nothing that a player by taps could not have', async () => {
  const tasks = tables.list('AccumulatedRewards').map(({ ID }) => ID);
  const goods = [...tables.list('ShopQuick'), ...tables.list('ShopItem')].map(({ ID }) => ID);
  const others = [...tables.list('Npc'), ...tables.list('Share'), ...tables.list('Letter').slice(0, 5)];
  // The tables share some numbers, and the set keeps each from being sent twice in a round.
  const ids = [...new Set([...tasks, ...goods, ...others.map(({ ID }) => ID)])];
  const paths = Object.entries(ROUTES).flatMap(([path, { reports }]) => (reports ? [path] : []));
  const gains = new Set<string>();
  const send = async (path: string, body: object) => {
    // Needs no copy: the request changes a copy of the player, so this bag keeps the old amounts
    // to compare with.
    const before = anna.player.bag;
    await ask(path, body);
    // An item that was not in the bag before counts as 0. Losses are ignored.
    const gained = Object.entries(anna.player.bag).filter(([item, nums]) => nums > (before[Number(item)] ?? 0));
    if (gained.length) gains.add(path);
  };
  for (let second = 0; second < 60; second++, now += 1000) {
    // Each path is sent every second with the next id, starting over when the list ends.
    for (const path of paths) await send(path, greedy(ids[second % ids.length]!, second));
    // All ids go to one shop type a second; after the last type the list is empty and only the
    // paths above are sent.
    for (const id of second < SHOPS ? ids : []) {
      await send('/shop/buy', { ...greedy(id, 0), type: second + 1 });
      await send('/adTask/reward', greedy(id, 0));
    }
  }
  // Compares the paths left over with an empty list, so that a failure names them.
  expect([...gains].filter((path) => !HAD_BY_TAPS.includes(path))).toEqual([]);
  // Shows that the script earned something at all; if each request were refused, the check above
  // would pass without proving anything.
  expect(gains).toContain('/cookbook/sellV2');
  expect(anna.player.bag[ItemId.GEM]).toBeLessThan(350);
  // At 100 dishes a second the script reports about 6000 in its minute, yet fewer than 70 may be
  // paid.
  expect(anna.player.dishes[0]!.sales).toBeLessThan(70);
});

/**
 * Fields that name the thing asked for. All of them get the same id, so one body fits many paths.
 */
const NAMED =
  'id type buffId petId skinId uniqueId slotId roomType giftId groupId groupID collectionId idx lotteryCount';

/** The best values for whatever the request is about. */
function greedy(id: number, second: number) {
  // Read anew for each body, since the open bubbles and the main task change as the script goes
  // on.
  const { drops, mainTask } = anna.player;
  return {
    ...Object.fromEntries(NAMED.split(' ').map((name) => [name, id])),
    ...{
      costType: second % 2,
      consumeType: 0,
      rechargeId: 0,
      rewardType: 0,
      taskId: mainTask.id,
      adId: 1,
      adTaskId: id,
    },
    ...{ clickNum: 999, stamina: 999, wave: 999, shell: 999, customerId: id, staffUniqueIdOfOperation: 1 },
    ...{ isMultipleRewards: true, isCompSign: false, boxReward: false, isRefresh: true, refresh: true },
    ...{ cookbookId: 56, cookbookList: dishes(100), bubbleIds: drops.map(({ bubbleId }) => bubbleId) },
    ...{ mails: [1 + second], expire_time: -1, ids: [id], furnitureList: [{ id: 13, level: 1 }], code: 'CAMPFIRE' },
    ...{ signature: '', encryptedData: '', iv: '', tag: '' },
  };
}

/*
 * Drives a GameServer within the test process: a Guest enters, asks by path, and the reply or the
 * stored player is compared with what the tables say. Time moves only when a test changes the
 * shared now, which the server reads through its clock, and the random source is seeded, so runs
 * repeat. Some tests write straight into the player to reach a state without playing up to it. The
 * last test sends random requests built from the name and value lists below it and checks the
 * player's numbers after each.
 */
import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { seededRandom } from '@engine/testing';
import { Guest } from '@test/fixtures/guest';
import { afterEach, expect, it, vi } from 'vitest';
import { FuncId, RewardsTypeItem, ShopVipIds } from '@/game/common/vocabulary';
import { ROUTES } from './all-routes';
import { GameServer, type Options } from './game-server';
import { loadTables } from './tables';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const tables = loadTables();
const folder = mkdtempSync(join(tmpdir(), 'players-'));
/**
 * Milliseconds, shared by all tests. Opening a server sets it anew, so a test must move it after
 * open, not before.
 */
let now: number;

/**
 * Starts at noon on 1 June 2027, local time, since months count from 0. The clock is a closure
 * over now, so a later change reaches a server that is already running. The options are spread
 * last and can replace each of the defaults.
 */
function open(options: Options = {}) {
  now = new Date(2027, 5, 1, 12).getTime();
  return new GameServer({ tables, clock: () => now, random: seededRandom(7), ...options });
}

/**
 * Lifts the level and the main task directly, so that functions which answer 109 to a beginner can
 * be asked.
 */
function openFunctions({ player }: Guest) {
  player.level = 16;
  player.mainTask.id = 120;
}

// The folder is made once for all tests, so only its files go, and the next server that opens it
// finds no players or lock. The spies on console.error are undone here too, even after a failed
// test.
afterEach(() => {
  vi.restoreAllMocks();
  for (const file of readdirSync(folder)) rmSync(join(folder, file));
});

const table13 = { furnitureList: [{ id: 13, level: 1, inUse: true, unlock: true }] };

it('lets a new player buy a table, claim the task and earn the first coins', async () => {
  const anna = await Guest.enter(open());
  expect(anna.entered.data).toMatchObject({
    user: { level: 1, isRegister: true, guideStep: 3 },
    taskInfo: { id: 1, progress: 0, status: 0 },
    newEmployeeFuncBaseData: { employeeInfoList: [{ staffId: 1001, SlotId: 1 }] },
  });
  // Nothing has been bought yet, so progress is 0 and the claim is refused. The same claim passes
  // after the purchase and moves the player on to task 2.
  expect(await anna.ask('/task/reward', { taskId: 1 })).toEqual({ code: 2102 });

  const bought = await anna.ask('/furniture/OfPurchase', table13);
  expect(bought.rewardChangeInfo).toMatchObject({
    furnitureList: [{ id: 13, level: 1, inUse: true, unlock: true }],
    taskInfo: { id: 1, progress: 1, status: 1 },
  });
  expect(bought.rewardChangeInfo.environmentScore).toBeGreaterThan(anna.entered.data.furniture.environmentScore);
  expect((await anna.ask('/task/reward', { taskId: 1 })).rewardChangeInfo.taskInfo).toMatchObject({ id: 2, status: 0 });

  // Read after the reward has been claimed, so that the price of the dish is the only difference
  // to the balance in the reply.
  const coins = anna.player.bag[1]!;
  const sale = { cookbookId: 56, customerId: 20, customerUniqueId: '7', chefUniqueId: 1, cashierUniqueId: -1 };
  const sold = await anna.ask('/cookbook/sellV2', { cookbookList: [sale] });
  const price = tables.get('CookbookLevel', 56, 1)!.Price;
  expect(sold.rewardChangeInfo).toMatchObject({
    rewards: [{ id: 1, nums: price }],
    bagList: [{ id: 1, nums: coins + price }],
    taskInfo: { id: 2, status: 1 },
    otherRewardChangeInfo: { customerList: [{ id: 20, exp: 1 }] },
  });
});

it('brings guests whom tasks have gained since the player did them, one with each reward', async () => {
  const anna = await Guest.enter(open());
  // The first three guests that tasks give, in the order of the table. A reward is a list that
  // begins with its kind and the id.
  const [first, second, third] = tables
    .list('Task')
    .flatMap(({ ID, Rewards }) =>
      Rewards.filter(([kind]) => kind === RewardsTypeItem.DINER).map(([, guest]) => ({ task: ID, guest })),
    );
  // Puts the player on a finished task, claims it and returns who is new. The slice relies on new
  // diners being added at the end of the list.
  const comeWith = async (id: number) => {
    const known = anna.player.diners.length;
    anna.player.mainTask = { id, progress: 1, status: 1 };
    await anna.ask('/task/reward', { taskId: id });
    return anna.player.diners.slice(known).map((diner) => diner.id);
  };
  const { task } = third!;
  // The player jumps to the third of these tasks and so has missed two guests. The claim brings
  // the task's own guest first; the next two claims make up for the first and the second, one
  // each, and then nobody is owed.
  expect(await comeWith(task)).toEqual([third!.guest]);
  expect(await comeWith(task + 1)).toEqual([first!.guest]);
  expect(await comeWith(task + 2)).toEqual([second!.guest]);
  expect(await comeWith(task + 3)).toEqual([]);
});

it('gives the first pieces away while the opening tutorial has not begun', async () => {
  const anna = await Guest.enter(open({ hasOpening: true }));
  const gifts = tables.get('GameConfig', 'GiftFurnitureLv1')!.ParamNumArrs;
  const furnitureList = gifts.map(([id, level]) => ({ id, level, inUse: true, unlock: true }));
  // An empty bagList means that the purchase left the bag as it was: the pieces cost no coins.
  expect((await anna.ask('/furniture/OfPurchase', { furnitureList })).rewardChangeInfo).toMatchObject({ bagList: [] });
  expect(await anna.ask('/user/guide', { step: 2 })).toEqual({ code: 0, step: 2, rewardChangeInfo: expect.anything() });
  // An earlier step does not take the guide back; the reply repeats the step already reached.
  expect(await anna.ask('/user/guide', { step: 1 })).toMatchObject({ step: 2 });
});

it('leads a player of Apple into his restaurant with a fresh token and, the next day, without one', async () => {
  const anna = await Guest.enter(open());
  const enter = async (third_uid: string | null, credential: object) => {
    const login = { third_plat: 'ios', third_uid, extend: JSON.stringify(credential), app_version: '1.0.0' };
    const { token } = await anna.ask('/game/login2', login);
    return (await anna.ask('/game/enter', { token })).roleId;
  };
  const roleId = await enter(null, {});
  // The first identity takes over the restaurant that was entered without one, and its identifier
  // then leads there without a token. A second identity finds that restaurant taken and gets
  // another role.
  expect(await enter(null, { userIdentifier: 'apple-1', identityToken: 'fresh' })).toBe(roleId);
  expect(await enter('apple-1', { userIdentifier: 'apple-1' })).toBe(roleId);
  expect(await enter(null, { userIdentifier: 'apple-2', identityToken: 'fresh' })).not.toBe(roleId);
});

it('answers every request that the game sends by itself after the enter reply', async () => {
  const anna = await Guest.enter(open());
  const requests: [string, object?][] = [
    ['/user/getGuideRec'],
    ['/shop/sync', { shopType: 0, isOpenPage: false }],
    ['/travel/getInfo'],
    ['/adTask/getToday'],
    ['/sign/info'],
    ['/new_customer/getUpgradeMultiRewardSeqData'],
    ['/share/getInfo', { type: 2 }],
    ['/newactivity/newActivityGetBaseInfo'],
    ['/performV3/playBaseInfo', { tag: 0 }],
    ['/chefs_selection/getPageData'],
    ['/new_customer/getSolicitCustomersPage'],
    ['/plot/getInfo', { id: 0, type: 0 }],
    ['/user/getNotice', { language: 'ja' }],
    ['/buff/list'],
    ['/new_customer/updateClientCustomData', { clientCustomData: '{"notGenerateCount":3}' }],
    ['/game/heartbeat'],
  ];
  // The path is passed as the message, so a failure tells which request was refused.
  for (const [path, body] of requests) expect(await anna.ask(path, body), path).toMatchObject({ code: 0 });

  const { redPoints } = await anna.ask('/user/getRedPoint');
  expect(redPoints).toHaveLength(39);
  const places = redPoints.map(({ key }: { key: number }) => key);
  // The order of the points matters here. As indexOf gives -1 for an absent key, the check also
  // fails if 1000 is not in the list at all.
  expect(places.indexOf(1000)).toBeGreaterThan(places.indexOf(1100));
  expect(places.indexOf(1200)).toBeGreaterThan(places.indexOf(14));
});

it('opens a function to requests when the player reaches it', async () => {
  const anna = await Guest.enter(open());
  const draw = () => anna.ask('/luckyGame/lotteryPools', { refresh: false });
  expect(await draw()).toEqual({ code: 109 });
  const { UnlockLevel, UnlockTask } = tables.get('FuncConfig', FuncId.LUCKY_GAME)!;
  anna.player.level = UnlockLevel;
  anna.player.mainTask.id = UnlockTask;
  // Being on the unlocking task is not enough, even with the level reached. The function opens
  // once the task's id has gone past UnlockTask.
  expect(await draw()).toEqual({ code: 109 });
  anna.player.mainTask.id++;
  expect(await draw()).toMatchObject({ code: 0 });
});

it('keeps a player over a restart, whatever a crash left behind', async () => {
  const first = open({ folder });
  const anna = await Guest.enter(first);
  await anna.ask('/furniture/OfPurchase', table13);
  // As a name in a plain object this key would set the prototype and be lost on saving. It has to
  // come back after the restart as ordinary data.
  await anna.ask('/user/setGuideRec', { record: { key: '__proto__', value: 5 } });
  // The first server must let go of the folder before the second opens it: FolderLock also refuses
  // a mark that this same process still holds.
  first.players.close();
  // A copy, so that nothing done later to the live player can change what the restart is measured
  // against.
  const saved = structuredClone(anna.player);
  // Two kinds of remains: a half-written new version beside a good file, and a player file that is
  // broken itself. The first must vanish without harm to the good file, the second is kept under
  // another name.
  writeFileSync(join(folder, `${saved.roleId}.json.new`), '{"roleId":');
  writeFileSync(join(folder, '5.json'), '{"half');

  // Swallows a single message; a second one would show in the test output.
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  const second = open({ folder });
  expect(second.players.get(saved.roleId)).toEqual(saved);
  // Compared as sets because the order of a directory listing is of no interest. The lock is that
  // of the second server, which is still open.
  expect(new Set(readdirSync(folder))).toEqual(new Set(['5.json.damaged', `${saved.roleId}.json`, 'lock']));

  const again = await Guest.enter(second);
  expect(again.entered).toMatchObject({ roleId: saved.roleId, data: { user: { isRegister: false } } });
  expect(again.player.furniture).toEqual(saved.furniture);
  expect((await again.ask('/user/getGuideRec')).records).toContainEqual({ key: '__proto__', value: 5 });
});

it('refuses what is not a request of this player and changes nothing', async () => {
  const server = open();
  const anna = await Guest.enter(server);
  const before = JSON.stringify(anna.player);
  // Path, raw body and expected code. The bodies are text because some cannot be made from an
  // object: JSON that breaks off, for one. Others have a list at the top, a string as id, the same
  // piece twice or more than 1 MiB. The path 'constructor' is a name that every plain object
  // inherits, so a careless lookup among the routes would find something.
  const refused: [string, string, number][] = [
    ['/furniture/OfPurchase', '{"furnitureList":', 3],
    ['/furniture/OfPurchase', '[]', 3],
    ['/furniture/OfPurchase', '{"furnitureList":[{"id":"13","level":1}]}', 3],
    ['/furniture/OfPurchase', '{"furnitureList":[{"id":13,"level":1},{"id":13,"level":1}]}', 2105],
    ['/furniture/OfPurchase', `{"a":"${'x'.repeat(1024 * 1024)}"}`, 3],
    ['/furniture/NoSuchPath', '{}', 3],
    ['constructor', '{}', 3],
    ['/user/upgradeRestaurant', '{}', 2102],
    ['/new_employee/dismiss', '{"uniqueId":1}', 3],
    ['/new_customer/solicitCustomerDrawRewards', '{}', 109],
    ['/travel/reward', '{}', 109],
    ['/mail/reward', '{"mails":[99],"expire_time":-1}', 2105],
  ];
  for (const [path, body, code] of refused)
    expect(await anna.send(path, body), `${path} ${body.slice(0, 60)}`).toEqual({ code });
  // Comparing the whole player also catches a request that was refused only after it had changed
  // something.
  expect(JSON.stringify(anna.player)).toBe(before);

  // The role is right and only the session is wrong. The text 'undefined' in the next list would
  // match if a missing value were ever turned into a string before comparing.
  const stranger = { 'Game-RoleId': String(anna.player.roleId), 'Game-Session': 'guessed' };
  for (const headers of [{}, stranger, { 'Game-RoleId': 'undefined', 'Game-Session': 'undefined' }]) {
    expect(await server.answer({ path: '/bag/getBag', headers, body: '{}' })).toEqual({
      status: 200,
      text: '{"code":1003}',
    });
  }
  expect(await anna.ask('/game/enter', { token: 'guessed' })).toEqual({ code: 1003 });
});

it('lets somebody in who has logged in twice before the first game has entered', async () => {
  const anna = await Guest.enter(open());
  const login = () => anna.ask('/game/login', { third_plat: 'visitor', third_token: '2Anna' });
  // Both logins are over before the first token is used. Neither the second login nor the first
  // entry may make the other token void.
  for (const { token } of [await login(), await login()]) {
    expect(await anna.ask('/game/enter', { token })).toMatchObject({ code: 0, roleId: anna.player.roleId });
  }
});

it('ends the old session when the player enters elsewhere, and the account on request', async () => {
  const server = open();
  const phone = await Guest.enter(server);
  const tablet = await Guest.enter(server);
  // Code 2 tells a device that its session was replaced, while 1003, further down, is the answer
  // once the account is gone.
  expect(await phone.ask('/bag/getBag')).toEqual({ code: 2 });
  expect(await tablet.ask('/bag/getBag')).toMatchObject({ code: 0 });

  expect(await tablet.ask('/user/cancelAccount')).toEqual({ code: 0 });
  expect(await tablet.ask('/bag/getBag')).toEqual({ code: 1003 });
  const fresh = await Guest.enter(server);
  expect(fresh.entered.roleId).not.toBe(tablet.entered.roleId);
});

it('starts the counts of the day anew at three in the morning, those of the date at midnight', async () => {
  const anna = await Guest.enter(open());
  openFunctions(anna);
  const freeBuff = () => anna.ask('/buff/buy', { buffId: 1, costType: 0 });
  const quickReturn = async () => (await anna.ask('/inspirationV3/getPageData')).baseInfo.drawnCountOfQuickReturn;
  expect(await freeBuff()).toMatchObject({ code: 0, buffIdListOfFreeToday: [2] });
  expect(await freeBuff()).toEqual({ code: 48 });
  const { exp } = anna.player.inspiration;
  expect(await anna.ask('/inspirationV3/drawQuickReturnRewards', { consumeType: 0, costType: 0 })).toMatchObject({
    code: 0,
    // What comes at once does not count towards a deeper pool.
    baseInfo: { exp },
  });
  expect(await quickReturn()).toBe(1);

  // One minute before three the free buff is still used up, but the quick return, counted by date,
  // is back at 0 since midnight. Two minutes later, at 3:01, the buff is free again.
  now = new Date(2027, 5, 2, 2, 59).getTime();
  expect(await freeBuff()).toEqual({ code: 48 });
  expect(await quickReturn()).toBe(0);
  now += 2 * MINUTE;
  expect(await freeBuff()).toMatchObject({ code: 0 });
  expect(await anna.ask('/sign/info')).toMatchObject({ day: 2 });
});

it('opens a new week of the sign-in calendar after the seventh day, whatever was left over', async () => {
  const anna = await Guest.enter(open());
  const days: number[][] = [];
  for (let day = 0; day < 9; day++, now += 24 * HOUR) {
    const info = await anna.ask('/sign/info');
    // The day within the week and the id that its list begins with. Nothing is claimed in the
    // loop, and still the eighth day starts a new list at id 8.
    days.push([info.day, info.signList[0].id]);
  }
  expect(days.slice(-3)).toEqual([
    [7, 1],
    [1, 8],
    [2, 8],
  ]);
});

it('pays for the time away, up to a limit, once', async () => {
  const server = open();
  await Guest.enter(server);
  now += HOUR;
  const anna = await Guest.enter(server);
  const { AdvertisingCoins, RefreshCostumerTimer, OfflineProfitDuration } = tables.get('Restaurant', 1)!;
  // What one hour away earns, so the first absence of 3600 seconds must yield exactly this.
  const perHour = (AdvertisingCoins * RefreshCostumerTimer) / 100;
  expect(anna.entered.data.user).toMatchObject({ offlineTime: 3600, offlineRevenue: perHour });

  now += 100 * HOUR;
  const later = await Guest.enter(server);
  // The limit is in minutes and offlineTime in seconds, hence the factor 60. Of the 100 hours only
  // the limit counts.
  expect(later.entered.data.user).toMatchObject({ offlineTime: OfflineProfitDuration * 60 });
  const coins = later.player.bag[1]!;
  expect(await later.ask('/user/offlineRevenueCollect', { costType: 1 })).toMatchObject({ code: 0 });
  // Cost type 1 pays double. The limit divided by 60 gives hours, and rounding down comes before
  // doubling, so the sum is always even.
  expect(later.player.bag[1]).toBe(coins + 2 * Math.floor((perHour * OfflineProfitDuration) / 60));
  expect(await later.ask('/user/offlineRevenueCollect', { costType: 0 })).toEqual({ code: 2216 });

  const butler = ShopVipIds.VIP_XIAOGUANJIA_CARD;
  later.player.shop.cards[butler] = { expireTime: -1, dueSince: 0 };
  now += 100 * HOUR;
  const owner = await Guest.enter(server);
  // The card lengthens the limit by its OfflineTime, which is already in seconds. With -1 as its
  // end it still counts after 100 hours.
  const seconds = OfflineProfitDuration * 60 + tables.get('ShopVip', butler)!.OfflineTime;
  expect(owner.entered.data.user).toMatchObject({ offlineTime: seconds });
});

it('keeps nobody waiting whose clock was a day ahead for a while', async () => {
  const server = open();
  await Guest.enter(server);
  // From here the clock is a day ahead: the player enters and asks for a guest on 2 June before it
  // is set right.
  now += 24 * HOUR;
  const anna = await Guest.enter(server);
  openFunctions(anna);
  // Ends of cards are in seconds, the clock in milliseconds.
  const expireTime = now / 1000 + 3600;
  anna.player.shop.cards[ShopVipIds.VIP_MONTHLY_CARD] = { expireTime, dueSince: 0 };
  anna.player.research.stamina = 0;
  const { cd } = await anna.ask('/new_customer/solicitCustomer');
  expect(cd).toBeGreaterThan(0);

  now -= 24 * HOUR;
  const page = await anna.ask('/new_customer/getSolicitCustomersPage');
  // Back on 1 June the wait is as long as it was when it began, not a day longer.
  expect(page).toMatchObject({ solicitCount: 1, cd });
  now += HOUR;
  expect(await anna.ask('/new_customer/getSolicitCustomersPage')).toMatchObject({ cd: 0 });
  // Stamina has grown within the hour after the correction, without waiting for the wrong time to
  // be reached again.
  expect(anna.player.research.stamina).toBe(20);
  expect(anna.player.shop.cards[ShopVipIds.VIP_MONTHLY_CARD]!.expireTime).toBe(expireTime);
  now += 24 * HOUR;
  // It is now 13:00 on 2 June, the same date on which the guest was asked for under the wrong
  // clock, and yet the count has started anew.
  expect(await anna.ask('/new_customer/getSolicitCustomersPage')).toMatchObject({ solicitCount: 0 });
});

it('stays sound whatever is sent', async () => {
  const complaints = vi.spyOn(console, 'error').mockImplementation(() => {});
  const random = seededRandom(11);
  const anna = await Guest.enter(open());
  openFunctions(anna);
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  // One value for each name in PARTS: from the name's own choice in ANY if it has one, else from
  // IDS.
  const record = () => Object.fromEntries(PARTS.map((name) => [name, name in ANY ? pick(ANY[name]!) : pick(IDS)]));
  // None to two entries, about half of them bare ids and half records, because some requests list
  // ids and others objects.
  const list = () => Array.from({ length: Math.floor(random() * 3) }, () => (random() < 0.5 ? pick(IDS) : record()));
  const paths = Object.keys(ROUTES);
  let accepted = 0;

  for (let count = 0; count < 3000; count++) {
    // Half an hour on average, so 3000 requests span about two months and cross many daily resets.
    // The steps leave fractions of a millisecond, which must not end up in the player.
    now += random() * HOUR;
    const fields = { ...record(), ...Object.fromEntries(WHOLE.map((name) => [name, pick(IDS)])) };
    const lists = Object.fromEntries(LISTS.map((name) => [name, list()]));
    // Spoils one field or list of each request. It is spread after the proper values, as otherwise
    // they would overwrite it.
    const odd = { [pick([...WHOLE, ...LISTS])]: pick(ODD) };
    const path = pick(paths);
    const { code } = await anna.ask(path, { ...fields, ...lists, ...odd, food: record(), funcIdInfo: record() });
    if (code === 0) accepted++;
    checkCounts(anna.player, path);
  }
  expect(complaints.mock.calls).toEqual([]);
  // Guards the test itself: if nearly everything were refused, the checks on the player would
  // prove little. One request in five has to get through.
  expect(accepted).toBeGreaterThan(600);
  expect(JSON.stringify(anna.player).length, 'a player stays a small document').toBeLessThan(50_000);
});

/**
 * The 1 stands twice to be picked twice as often. 1e15 is still an exact integer, but ten times as
 * much is beyond the safe range, so a price multiplied by it without a check shows up in
 * checkCounts.
 */
const IDS = [0, 1, 1, 2, 3, 5, 7, 13, 20, 50, 56, 58, 82, 99, 1001, 2101, 30101, 63000, 1e15];
const ODD = [-1, 1.5, 1e300, '', '1', '__proto__', true, null, {}, [], [[]], [null]];
const FLAGS = [true, false];
/**
 * Fields for which a mere id would hardly do. The keys are also appended to PARTS, so a name added
 * here is sent without further change.
 */
const ANY: Record<string, readonly unknown[]> = {
  customerUniqueId: ['1', '2'],
  landPlotIdInfo: [1, 2, 3, 4].map((plotId) => ({ landId: 1, plotId })),
  landPlotIdInfos: [1, 2, 3, 4].map((plotId) => [{ landId: 1, plotId }]),
  funcIdPureInfo: [1, 2, 4, 5].map((activityFuncId) => ({ activityFuncId, activityInstanceId: 1 })),
  record: [{ key: '__proto__', value: 1 }],
  ...Object.fromEntries(['refresh', 'isRefresh', 'isOpenPage', 'boxReward', 'isCompSign'].map((name) => [name, FLAGS])),
  ...Object.fromEntries(['isMultipleRewards', 'isUseClientStamina'].map((name) => [name, FLAGS])),
  ...Object.fromEntries(
    ['name', 'language', 'code', 'orderId', 'clientCustomData'].map((name) => [name, ['a', 'en', 'CAMPFIRE']]),
  ),
};
/** Names of the fields of requests, and of the records and lists in them. */
const PARTS = [
  ...['id', 'nums', 'level', 'index', 'time', 'status', 'cookbookId', 'customerId', 'chefUniqueId', 'cashierUniqueId'],
  ...['landId', 'plotId', 'flowerId', 'sellNum', 'actorUniqueId', 'programId', 'activityId', ...Object.keys(ANY)],
];
/**
 * These stand only at the top of a request, never in the records within its lists.
 */
const WHOLE = [
  ...[
    'type',
    'costType',
    'consumeType',
    'taskId',
    'taskType',
    'buffId',
    'petId',
    'skinId',
    'uniqueId',
    'uniqueIdOfReplaced',
  ],
  ...['slotId', 'roomType', 'clickNum', 'buyLandIndex', 'orderUniqueId', 'ordorderUniqueId', 'flowerSeedId', 'itemId'],
  ...[
    'itemNum',
    'shopType',
    'rechargeId',
    'giftId',
    'groupId',
    'groupID',
    'collectionId',
    'idx',
    'lotteryCount',
    'stamina',
  ],
  ...[
    'openCnt',
    'oldIndex',
    'operateType',
    'propType',
    'drawCount',
    'tag',
    'rewardType',
    'storyId',
    'adId',
    'adTaskId',
  ],
  ...['day', 'picId', 'commodityId', 'buyNum', 'wave', 'shell', 'exchangeItemId', 'exchangeNums', 'step', 'clickCnt'],
  ...['staffUniqueIdOfOperation'],
];
const LISTS = [
  ...['ids', 'uniqueIds', 'furnitureList', 'cookbookList', 'bubbleIds', 'sellFlowers', 'landIds', 'mails', 'itemList'],
  ...['useChessPieceIdList', 'chessboard', 'submitProps', 'slotList', 'accelerateList'],
];

/** No number of a player is ever negative, broken or too large to be exact. */
function checkCounts(value: unknown, place: string): void {
  // NaN, infinity and fractions fail isSafeInteger as well.
  if (typeof value === 'number') {
    if (!Number.isSafeInteger(value) || value < 0) throw new Error(`${place}: ${value}`);
  } else if (value && typeof value === 'object') {
    // Runs through arrays too, by index. Each level adds its name to the place, so the error gives
    // the request and the way to the bad number.
    for (const name in value) checkCounts(value[name as keyof typeof value], `${place} ${name}`);
  }
}

/*
 * Plays the game through its server, mostly one feature to a test, and checks both the replies and
 * the player's state behind them. Before each test a new development server gets the shared
 * tables, a clock that reads `now` and a seeded source of chance, and `anna` enters it. Tests let
 * time pass by assigning `now`, and prepare a situation by writing straight into `anna.player` or
 * by asking `/development/player` for rewards. Requests that have to succeed go through `must`;
 * expected refusals go through `anna.ask`, so that their code can be compared. `orderLate` and
 * `seasonOf` set up the two longer situations, a payment that comes late and the season of a
 * certain event.
 */
import { seededRandom } from '@engine/testing';
import { Guest, type Reply } from '@test/fixtures/guest';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { Count, Dish, Func, Task } from '@/game/common/records';
import type { Tables } from '@/game/common/rows';
import {
  ActivityFuncId,
  ActivityId,
  FurnitureId,
  ItemId,
  ItemType,
  NetHttpApi,
  RewardsTypeItem,
  RoomType,
  ShopBuyType,
  ShopType,
  ShopVipIds,
  StaffType,
  TaskConditionType,
} from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { ROUTES } from './all-routes';
import { DevelopmentServer } from './development-server';
import type { Deed } from './rules/deeds';
import { EVENT_COINS } from './rules/event-state';
import { OFFERS } from './rules/offers';
import { scoresOf } from './rules/scores';
import { isCounted } from './rules/task-list';
import { loadTables } from './tables';
import { Turn } from './turn';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
/**
 * Loaded once and shared by the tests, so a test that changed a row would change it for the tests
 * after it as well.
 */
const tables = loadTables();
/**
 * Milliseconds, while the game's records and tables count in seconds; hence the factors of 1000
 * further down. The server's clock reads this variable at each call, so an assignment takes effect
 * with the next request.
 */
let now: number;
let anna: Guest;

/** Anna has come far: level 16, every main task done, and plenty of everything. */
beforeEach(async () => {
  // Months count from 0, so this is noon on the first of June, in local time. Noon leaves twelve
  // hours on both sides: tests that wait an hour or two stay within the day, and those that need a
  // new day add 24 hours.
  now = new Date(2027, 5, 1, 12).getTime();
  // The fixed seed makes each run draw the same, which expectations of a certain result rely on,
  // such as staff 1003 from the first résumé. Drawing more often or in another order can change
  // such results.
  const server = new DevelopmentServer({ tables, clock: () => now, random: seededRandom(5) });
  // Flowers are left out, as are items with a `PackageTag`. Tests that need flowers in the bag
  // grow them or put them there.
  const plenty = tables.list('Item').filter(({ PackageTag, Type }) => !PackageTag && Type !== ItemType.FLOWER);
  // A reward is a triple of kind, id and amount; kind 1 stands for items here. Further down, 2
  // brings a skin, 5 furniture, 6 a dish, 7 staff and 8 a pet, and for staff the third number is
  // the quality.
  const settings = { user: 'Anna', level: 16, task: 120, rewards: plenty.map(({ ID }) => [1, ID, 100_000]) };
  // Sent to the server itself, since there is no guest yet who could ask. It has to come before
  // `Guest.enter`, so that the player who enters is already well off.
  await server.answer({ path: '/development/player', headers: {}, body: JSON.stringify(settings) });
  anna = await Guest.enter(server);
});

/**
 * Asks as whoever `anna` is at the time of the call, which matters after `anna = await
 * anna.again()`. The path and the body go into the message, so that a failure in a long test shows
 * which request was refused.
 */
async function must(path: string, body = {}) {
  const reply = await anna.ask(path, body);
  expect(reply.code, `${path} ${JSON.stringify(body)}`).toBe(0);
  return reply;
}
/**
 * Only for replies that carry `rewardChangeInfo`; on others it throws.
 */
const gained = (reply: Reply): Count[] => reply.rewardChangeInfo.rewards;

it('has a rule for every path of the game, and counts every task', () => {
  // The four paths added by hand do not come from `ROUTES`. A new path in `NetHttpApi` fails here
  // until it gets a route or is added to this list.
  const known = [...Object.keys(ROUTES), '/game/login', '/game/login2', '/game/enter', '/user/cancelAccount'];
  expect(Object.values(NetHttpApi).filter((path) => !known.includes(path))).toEqual([]);
  const tasks = [...tables.list('DailyTasks'), ...tables.list('NewEventTasks')];
  // Comparing names with an empty list, instead of checking a number, makes a failure print the
  // tasks that nobody counts.
  expect(tasks.filter((task) => !isCounted(task)).map(({ Name }) => Name)).toEqual([]);
});

it('grows flowers and sells them to diners, the court and the market', async () => {
  const plots = [1, 2, 3, 4].map((plotId) => ({ landId: 1, plotId }));
  const [flower, other] = anna.player.garden.flowers;
  // A flower has two ids: the one that is planted, and `FlowerRipe`, under which the harvest lies
  // in the bag and is sold.
  const ripe = tables.get('GardenV2Flower', flower!)!.FlowerRipe;
  const planted = await must('/gardenV2/plantFlower', {
    flowerId: flower,
    landPlotIdInfos: plots,
    operatorUniqueId: 0,
  });
  // 600 seconds, the ten minutes that the clock is moved on below. Until then reaping is refused
  // with code 3.
  expect(planted.landInfos[0].plots[0]).toMatchObject({ flowerId: flower, leftTime: 600 });
  expect(await anna.ask('/gardenV2/reapFlower', { landPlotIdInfos: plots })).toEqual({ code: 3 });

  // One piece of the item ripens the first plot at once and leaves the other three growing. So the
  // harvest comes in two parts: 2 flowers from one plot now, and 3 times 2, which is 6, after ten
  // minutes.
  await must('/gardenV2/accelerateFlowerGrow', {
    itemId: 63000,
    accelerateList: [{ landPlotIdInfo: plots[0], costItemNum: 1 }],
  });
  expect(gained(await must('/gardenV2/reapFlower', { landPlotIdInfos: plots.slice(0, 1) }))).toEqual([
    { id: ripe, nums: 2 },
  ]);
  now += 10 * MINUTE;
  expect(gained(await must('/gardenV2/reapFlower', { landPlotIdInfos: plots.slice(1) }))).toEqual([
    { id: ripe, nums: 6 },
  ]);
  expect(gained(await must('/gardenV2/sellFlower', { sellFlowers: [{ flowerId: ripe, sellNum: 3 }] }))).toMatchObject([
    { id: ItemId.COIN },
  ]);

  // Stocks two kinds of flowers, so that the orders below can be filled without growing more.
  anna.player.bag[ripe] = 40;
  anna.player.bag[tables.get('GardenV2Flower', other!)!.FlowerRipe] = 40;
  const { orderInfoList } = await must('/gardenV2/getPhoneOrderList');
  expect(orderInfoList).toHaveLength(4);
  // A set drops duplicates, so a size of 4 for four orders means that no guest rings twice at the
  // same time.
  expect(new Set(orderInfoList.map(({ customerId }: { customerId: number }) => customerId)).size).toBe(4);
  const { Condition } = tables.get('GardenV2PhoneFlowerTask', orderInfoList[0].cfgId)!;
  // The first order asks for 2 of the first flower, just what one plot has brought above.
  expect(Condition, 'enough after the first bed').toEqual([[ripe, 2]]);
  // The reply to a filled order already holds the next list, and it has four orders again: the
  // free place is taken at once.
  const next = await must('/gardenV2/submitPhoneOrder', { orderUniqueId: orderInfoList[0].orderUniqueId });
  expect(next.orderInfoList).toHaveLength(4);
  await must('/gardenV2/refreshPhoneOrderV2', { costType: 0 });

  const { stickFlowers } = await must('/gardenV2/getStickFlowerData');
  // The request field is really spelled `ordorderUniqueId`, unlike the `orderUniqueId` in the
  // reply, so the value is renamed here to be passed on under that key.
  const { orderUniqueId: ordorderUniqueId } = stickFlowers[0];
  // The vase goes to status 2 when its flowers are in, and back to 0 when the reward is fetched;
  // only then does the count of the day rise to 1.
  expect(await must('/gardenV2/stickFlower', { ordorderUniqueId })).toMatchObject({
    stickFlower: { index: 58, status: 2 },
  });
  expect(await must('/gardenV2/stickFlowerRewards', { ordorderUniqueId })).toMatchObject({
    stickFlower: { status: 0, dayFinishCnt: 1 },
  });

  expect(await must('/gardenV2/horticultureUpgrade')).toMatchObject({ horticultureLevel: 2 });
  const [seed] = anna.player.garden.cultivable;
  await must('/gardenV2/cultivateFlowerSeed', { flowerSeedId: seed });
  // Ends the wait for the seed, so that it can be collected without moving the clock. The new
  // flower is told among `otherRewardChangeInfo` and not among the plain rewards.
  await must('/gardenV2/speedUpCultivateFlower', { costType: 99 });
  const collected = await must('/gardenV2/collectFlowerSeed');
  expect(collected.rewardChangeInfo.otherRewardChangeInfo.gardenFlowerIds).toEqual([seed]);

  // The reply names the land that can be bought next: after buying number 1 it says 2.
  expect(await must('/gardenV2/unlockLand', { buyLandIndex: 1 })).toMatchObject({
    buyLandIndex: 2,
    landInfo: { status: 1 },
  });
  expect(await must('/gardenV2/upgradeGardenHouse')).toMatchObject({ gardenHouseLevel: 2 });
  // Vase 58 was the one in use above, so this opens the next before its time.
  await must('/gardenV2/preorderStickFlowerVase', { index: 59 });
  const { courtOrderBaseInfo } = await must('/gardenV2/getCourtOrderData');
  expect(courtOrderBaseInfo.orderList.length).toBeGreaterThan(0);
  const goods = tables.list('FlowerShop')[0]!.ID;
  expect(await must('/garden/newBuyGoods', { id: goods })).toMatchObject({ shopList: [{ id: goods, DayPayCnt: 1 }] });
});

it('counts what the court thinks beyond the end of a ladder for the next one', async () => {
  anna.player.garden.level = 3;
  const [{ orderId, orderUniqueId }] = (await must('/gardenV2/getCourtOrderData')).courtOrderBaseInfo.orderList;
  const { Condition, OrderQuality } = tables.get('GardenV2CourtOrderTask', orderId)!;
  const { bag, garden } = anna.player;
  // Puts exactly what the order asks for into the bag, so it can be committed whatever order was
  // drawn.
  for (const [flower, nums] of Condition) bag[flower!] = nums!;
  // Leaves 4 points to the end of the ladder. The order brings 10 times its quality, so a quality
  // of 2 would give 20 points: 4 end this ladder, and 16 have to appear on the next one.
  garden.court.favour = tables.get('GardenV2CourtOrderGift', garden.court.level)!.ExpMax - 4;
  await must('/gardenV2/commitCourtOrder', { orderUniqueId });
  await must('/gardenV2/drawFavorabilityReward');

  // The new ladder shows on the next day, with the surplus as its start and no stage drawn yet.
  // The reward of the old ladder was fetched before the clock moved.
  now += 24 * HOUR;
  const { courtOrderBaseInfo } = await must('/gardenV2/getCourtOrderData');
  expect(courtOrderBaseInfo).toMatchObject({
    curFavorability: 10 * OrderQuality - 4,
    rewardStageListOfDrawn: [],
  });
});

it('hires, places, trains, dresses and dismisses staff', async () => {
  const { resumeList } = await must('/new_employee/getOrRefreshResumeList', {
    isRefresh: false,
    costType: 0,
    costItemId: 0,
  });
  const { uniqueId } = resumeList[0].baseInfo;
  const { employeeInfo } = await must('/new_employee/recruit', { uniqueId });
  // Whoever is hired while a place is free starts there at once, here in slot 3. Slot 0 means off
  // duty, and staff on duty cannot be dismissed, which is why the next request gets code 3.
  expect(employeeInfo).toMatchObject({ staffId: 1003, SlotId: 3 });
  expect(await anna.ask('/new_employee/dismiss', { uniqueId })).toEqual({ code: 3 });

  // A refresh of this cost type is counted in `goldRefreshCount` and gives the head hunter 1 point
  // of experience, which the upgrade after it builds on.
  const refreshed = await must('/new_employee/getOrRefreshResumeList', {
    isRefresh: true,
    costType: 66,
    costItemId: 0,
  });
  expect(refreshed).toMatchObject({ goldRefreshCount: 1, headHunterInfo: { exp: 1 } });
  await must('/new_employee/headHunterUpgrade');

  const trained = await must('/new_employee/upgrade', { uniqueId });
  expect(trained.employeeInfo.level).toBe(2);
  expect(trained.employeeInfo.employeeScore).toBeGreaterThan(employeeInfo.employeeScore);
  // The score in the reply has to be the one the player now holds, or the client would show a
  // service score that the next entry contradicts.
  expect(trained.rewardChangeInfo.serviceScore).toBe(anna.player.scores.serviceScore);

  // A colleague of the same kind without a place, made by hand because the next test step needs
  // two who fit slot 3. `structuredClone` keeps the two from sharing nested objects, so that a
  // change to one does not show in the other.
  const idle = { ...structuredClone(employeeInfo), uniqueId: 500, SlotId: 0 };
  anna.player.employees.push(idle);
  const swapped = await must('/new_employee/onDuty', { uniqueId: 500, uniqueIdOfReplaced: uniqueId, slotId: 3 });
  // The list holds just the two whose place has changed, first the one who comes and then the one
  // who goes. It stands in the reply itself and is not repeated in `rewardChangeInfo`.
  expect(swapped.employeeInfoList).toMatchObject([
    { uniqueId: 500, SlotId: 3 },
    { uniqueId, SlotId: 0 },
  ]);
  expect(swapped.rewardChangeInfo).not.toHaveProperty('employeeInfoList');
  // Allowed now, since the swap has put this one into slot 0; the same dismissal was refused
  // above.
  await must('/new_employee/batchDismiss', { uniqueIds: [uniqueId] });
});

it('asks the head hunter again for requests in the bag, once the day has no free résumés left', async () => {
  // The cost is a row of cells whose second one is the item's id, as in the reward triples. One
  // such request is put into the bag, enough for one refresh.
  const [, request] = tables.get('StaffPoolLevel', anna.player.headHunter.level)!.RefreshItemCost;
  const free = tables.get('StaffPoolLevel', anna.player.headHunter.level)!.DailyRefreshFree;
  anna.player.bag[request!] = 1;
  const refresh = () =>
    anna.ask('/new_employee/getOrRefreshResumeList', { isRefresh: true, costType: 0, costItemId: 0 });
  // Refreshes once more than the day has for free. With `free` at 2 there are three rounds, and
  // the counts expected are 0, 1 and 2.
  for (let left = free; left >= 0; left--) expect((await refresh()).freeRefreshCount).toBe(free - left || 0);
  // The parts of the array are worked out from left to right: first the bag is read, which shows
  // that the request was spent in the loop, and then another refresh is tried and refused with 48.
  expect([anna.player.bag[request!], (await refresh()).code]).toEqual([0, 48]);
});

describe('guests who ring the garden', () => {
  const { SOIL_FOR_CULTIVATION, ROOTING_POWDER, FLOWERS_BLOOM_ROOTS_GROW_DEEPLY, JIN_CHA_ZI } = ItemId;
  // Gives the orders that ask for one of `items`, from the first list that has such an order, or
  // an empty array after `calls` lists without one. What a list asks for is drawn, so a caller who
  // expects nothing needs several calls to mean something by it.
  const askedFor = async (items: number[], calls: number) => {
    const asked: { orderUniqueId: number }[] = [];
    for (let call = 0; call < calls && !asked.length; call++) {
      // Without orders waiting, the next request draws a whole new list; otherwise the same four
      // would come back each time.
      anna.player.garden.phoneOrders = [];
      const { orderInfoList } = await must('/gardenV2/getPhoneOrderList');
      const isMeant = ({ cfgId }: { cfgId: number }) =>
        tables.get('GardenV2PhoneFlowerTask', cfgId)!.Condition.some(([item]) => items.includes(item));
      asked.push(...orderInfoList.filter(isMeant));
    }
    return asked;
  };

  it('take what gardeners have left over, but not what they still need', async () => {
    const materials: number[] = [SOIL_FOR_CULTIVATION, ROOTING_POWDER, FLOWERS_BLOOM_ROOTS_GROW_DEEPLY];
    for (const item of materials) anna.player.bag[item] = 20;
    anna.player.garden.level = 9;
    // There are 20 of each material, but flowers are still missing from the garden, so the
    // material counts as needed and five lists must not ask for it.
    expect(await askedFor(materials, 5)).toEqual([]);
    // With each flower known, nothing is left to cultivate and the same stock becomes spare. Now a
    // single list has to ask for some of it.
    anna.player.garden.flowers = tables.list('GardenV2Flower').map(({ ID }) => ID);
    const [spare] = await askedFor(materials, 1);
    await must('/gardenV2/submitPhoneOrder', { orderUniqueId: spare!.orderUniqueId });
    expect(materials.some((item) => anna.player.bag[item]! < 20)).toBe(true);
  });

  it('take golden forks that the next levels of dishes do not need', async () => {
    const [dish] = anna.player.dishes;
    // Finds a level of the dish at which the next step is paid with golden forks, so that the test
    // does not depend on a fixed level in the tables.
    const needsForks = ({ ID, CostItems }: Tables['CookbookLevel']) =>
      ID === dish!.id && CostItems[0]?.[0] === JIN_CHA_ZI;
    const { Level } = tables.list('CookbookLevel').find(needsForks)!;
    anna.player.bag[JIN_CHA_ZI] = 5;
    // The dish stands right before a step that costs forks, so the 5 in the bag are reserved. At
    // level 1 that step is far off, and the forks may be asked for.
    anna.player.dishes = [{ ...dish!, level: Level }];
    expect(await askedFor([JIN_CHA_ZI], 20)).toEqual([]);
    anna.player.dishes = [{ ...dish!, level: 1 }];
    // 100 lists against the 20 above: here an order has to turn up by chance, and the loop ends as
    // soon as one does.
    expect(await askedFor([JIN_CHA_ZI], 100)).not.toEqual([]);
  });
});

it('brings another résumé as soon as the head hunter has room for it', async () => {
  // Enough experience for the next level, so that the upgrade is accepted without refreshing
  // first.
  anna.player.headHunter = { level: 3, exp: 30 };
  const [waiting] = anna.player.resumes;
  await must('/new_employee/headHunterUpgrade');
  // The résumé that was waiting stays in front, and the new level adds one behind it at once,
  // without a refresh.
  expect(anna.player.resumes).toEqual([waiting, expect.objectContaining({ isHired: false })]);
});

it('brings a waiter to whoever has a task that waits for one', async () => {
  const asksForWaiters = tables
    .list('Task')
    .find(({ ConditionType }) => ConditionType === TaskConditionType.HIRE_WAITER)!;
  // Nobody is employed and the main task asks for a waiter, so the head hunter has a reason to
  // prefer one.
  Object.assign(anna.player, { employees: [], mainTask: { id: asksForWaiters.ID, progress: 0, status: 0 } });
  // Three refreshes, as one waiter alone could also be luck.
  for (let refresh = 0; refresh < 3; refresh++) {
    await must('/new_employee/getOrRefreshResumeList', { isRefresh: true, costType: 0, costItemId: 0 });
    const { staffId } = anna.player.resumes[0]!.baseInfo;
    expect(tables.get('Staff', staffId)!.Class).toBe(StaffType.KITCHEN_WAITER);
  }
});

it('brings a chef for the grill that has none, when a task waits for any chef', async () => {
  const asksForChefs = tables.list('Task').find(({ ConditionType }) => ConditionType === TaskConditionType.HIRE_CHEF)!;
  // Each slot of the kitchen gets a waiter, so that no chef works anywhere. Together with the
  // grill as the only furniture, a grill chef is then the one the player lacks.
  const inKitchen = tables.list('StaffSlots').filter(({ Room }) => Room === RoomType.KITCHEN);
  const waiter = tables.list('Staff').find(({ Class }) => Class === StaffType.KITCHEN_WAITER)!.ID;
  const [somebody] = anna.player.employees;
  Object.assign(anna.player, {
    level: 7,
    furniture: [{ id: FurnitureId.BBQ_MAIN_TABLE, level: 1, inUse: true, unlock: true }],
    headHunter: { level: 2, exp: 0 },
    employees: inKitchen.map(({ ID }) => ({ ...somebody, staffId: waiter, SlotId: ID })),
    mainTask: { id: asksForChefs.ID, progress: 0, status: 0 },
  });
  for (let refresh = 0; refresh < 3; refresh++) {
    await must('/new_employee/getOrRefreshResumeList', { isRefresh: true, costType: 0, costItemId: 0 });
    const { staffId } = anna.player.resumes[0]!.baseInfo;
    // The task would accept any chef; the class checked is narrower, because only a grill chef has
    // something to cook on.
    expect(tables.get('Staff', staffId)!.Class).toBe(StaffType.BBQ_CHEF);
  }
});

it('keeps the clothes of dismissed staff for the next who can wear them', async () => {
  const give = (rewards: number[][]) => anna.ask('/development/player', { user: 'Anna', rewards });
  await give([
    [7, 7, 3],
    [2, 702, 1],
    [2, 703, 1],
  ]);
  // One of the two skins is put on and the other is left waiting, so that both cases go through
  // the dismissal.
  await must('/new_employee/activateSkin', { skinId: 702 });
  const first = anna.player.employees.find(({ staffId }) => staffId === 7)!;
  // Takes her off duty by hand, since staff in a slot cannot be dismissed.
  first.SlotId = 0;
  await must('/new_employee/dismiss', { uniqueId: first.uniqueId });
  await give([[7, 7, 3]]);
  // What was worn and what was never put on are both waiting for the next one of the same kind.
  // The order is not part of the rule, hence the sort; it compares as text, which is right for ids
  // of equal length.
  expect(anna.player.employees.at(-1)!.skinsPendingActivation.sort()).toEqual([702, 703]);
});

it('promotes special staff with a skin', async () => {
  const skins = tables.list('EmployeeSkin').filter(({ Skills, OriginTag }) => Skills.length && !OriginTag);
  const skin = skins.find(({ EmployeeID }) => tables.get('Staff', EmployeeID)!.QualityType === 2)!;
  const quality = tables.get('Staff', skin.EmployeeID)!.ShowQuality;
  // The skin comes before the employee, so it has to wait for somebody to wear it, and still be
  // pending when that somebody arrives.
  const rewards = [
    [2, skin.ID, 1],
    [7, skin.EmployeeID, quality],
  ];
  await anna.ask('/development/player', { user: 'Anna', rewards });
  expect(anna.player.employees.at(-1)).toMatchObject({ staffId: skin.EmployeeID, skinsPendingActivation: [skin.ID] });
  const { employeeInfoList } = await must('/new_employee/activateSkin', { skinId: skin.ID });
  // The quality becomes the higher of the two: staff of 3 with a skin of 4 go to 4, while staff of
  // 5 keep their 5.
  expect(employeeInfoList[0]).toMatchObject({ skinId: skin.ID, level: 1, quality: Math.max(quality, skin.Quality) });
  // The skin list still holds the earlier look, so it can be put on again after the promotion.
  const first = employeeInfoList[0].skins[0];
  expect(await must('/new_employee/useSkin', { uniqueId: employeeInfoList[0].uniqueId, skinId: first })).toMatchObject({
    employeeInfo: { skinId: first },
  });
});

it('sells goods for every currency, videos, vouchers and money', async () => {
  const { shop } = await must('/shop/sync', { shopType: 0, isOpenPage: false });
  expect(Object.keys(shop)).toHaveLength(14);
  // Buys with money unless `more` names another way. The price is asked from the offer as it
  // stands now, because it can depend on what the player owns, and the request has to name the
  // recharge that belongs to it. Offers without one send 0.
  const buy = (type: ShopType, id: number, more = {}) => {
    const { price } = OFFERS[type]!(new Turn(anna.player, tables, now / 1000, Math.random), id);
    const rechargeId = 'recharge' in price ? price.recharge : 0;
    return must('/shop/buy', { type, id, costType: 0, rechargeId, ...more });
  };

  const paid = tables.list('ShopPurchase').find(({ recharge }) => recharge > 0)!;
  // Money needs two requests: buying gives only an order, and `/shop/reward` delivers it.
  const { orderId } = await buy(1, paid.ID);
  const delivered = await must('/shop/reward', { orderId });
  expect(gained(delivered)).toMatchObject([{ id: ItemId.GEM }]);
  const gems = anna.player.bag[ItemId.GEM];
  // A client that missed the reply may ask again. It gets the same news, but the bag stays as it
  // is, so an order cannot be turned into gems twice.
  expect(gained(await must('/shop/reward', { orderId }))).toEqual(gained(delivered));
  expect(anna.player.bag[ItemId.GEM]).toBe(gems);

  // Cost type 3 pays with vouchers from the bag, so there is no order to fetch afterwards.
  await buy(2, tables.list('ShopGift')[0]!.ID, { costType: 3 });
  // Clothes are sold to those who have somebody to wear them.
  await anna.ask('/development/player', {
    user: 'Anna',
    rewards: [7, 8, 9, 102, 107, 109, 201].map((id) => [7, id, 5]),
  });
  for (const id of [405, 407]) await buy(2, id, { costType: 3 });
  await buy(5, 4006, { costType: 3 });
  // The gift of the day can be taken once; the second request gets 2105, the code for what has
  // already been claimed.
  await must('/shop/getVipDayReward', { id: 4006 });
  expect(await anna.ask('/shop/getVipDayReward', { id: 4006 })).toEqual({ code: 2105 });
  await must('/shop/refreshItem', { costType: 0 });
  // The goods lie in an object by id, and object keys are strings, so they are turned into numbers
  // for the table.
  const goods = Object.keys(anna.player.shop.goods).map((id) => tables.get('ShopItem', Number(id))!);
  // Goods of buy type 3 are paid with a video, which is cost type 1; the others are paid with cost
  // type 0.
  for (const { ID, BuyType } of goods) await buy(3, ID, { costType: BuyType === 3 ? 1 : 0 });
  for (const table of ['ShopItemLoveCoin', 'ShopItemTokenCoin', 'ShopClover'] as const) {
    const type = { ShopItemLoveCoin: 15, ShopItemTokenCoin: 16, ShopClover: 17 }[table];
    // Goods that unlock after level 16, Anna's own, are skipped, since she could not buy them.
    for (const { ID, UnlockLv } of tables.list(table)) if (UnlockLv <= 16) await buy(type, ID);
  }
  // The columns tell how a row is paid: a recharge means vouchers, a price means gems, and neither
  // means a video.
  for (const { ID, Recharge, Price } of tables.list('ShopQuick'))
    await buy(7, ID, { costType: Recharge ? 3 : Price ? 0 : 1 });
  for (const { ID, BuyType } of tables.list('PetShop'))
    await buy(12, ID, { costType: BuyType === 8 ? 3 : BuyType === 3 ? 1 : 0 });
  for (const { ID, RewardsType } of tables.list('ShopWardrobe')) if (RewardsType) await buy(6, ID, { costType: 3 });
  await buy(14, tables.get('DiamondPassBoard', 2101)!.GiftPayId, { costType: 3 });
  expect(await must('/shop/gacha', { costType: 0 })).toMatchObject({ shopGacha: { num: 1 } });

  await buy(8, 1, { costType: 3 });
  await must('/shop/getLogin3DayReward', { id: 1 });
  // The second day's part is not due yet, so asking again on the first day gets 2216. A day later
  // it works, and `days` reads 2 for the two that are fetched and 0 for the third.
  expect(await anna.ask('/shop/getLogin3DayReward', { id: 1 })).toEqual({ code: 2216 });
  now += 24 * HOUR;
  expect((await must('/shop/getLogin3DayReward', { id: 1 })).shopLogin3.days).toEqual({ 1: 2, 2: 2, 3: 0 });
});

const gems = tables.list('ShopPurchase').find(({ recharge }) => recharge > 0)!;
/**
 * An order for gems paid with money, shared by the tests below. Gems can be bought again and
 * again, so it can be placed several times in one test.
 */
const gemOrder = { type: ShopType.GEM, id: gems.ID, costType: 0, rechargeId: gems.recharge };

it('keeps the gems of every day that a card has run, however late they are collected', async () => {
  const { ID, Recharge, LastTime, DayRewards } = tables.get('ShopVip', 4003)!;
  const daily = DayRewards[0]![1];
  const gems = (nums: number) => [{ id: ItemId.GEM, nums }];
  const vip = async () => (await must('/shop/sync', { shopType: 5, isOpenPage: false })).shop.vip;
  await must('/shop/buy', { type: 5, id: ID, costType: 3, rechargeId: Recharge });
  await must('/shop/getVipDayReward', { id: ID });
  now += 24 * HOUR;
  // The page lists only the days that were missed. On the second day nothing has been missed yet,
  // and the gems of today are not among the items.
  expect((await vip()).vipIdAndIncRewardMap[ID].items).toEqual([]);
  now += 48 * HOUR;
  // Day 1 was fetched and it is now day 4, so days 2 and 3 are listed. Fetching pays these two and
  // today, three days in all.
  expect((await vip()).vipIdAndIncRewardMap[ID].items).toEqual(gems(2 * daily));
  expect((await must('/shop/getVipDayReward', { id: ID })).rewards).toEqual(gems(3 * daily));
  expect(await anna.ask('/shop/getVipDayReward', { id: ID })).toEqual({ code: 2105 });

  // With the last day, on which it ends, and nothing for the time after it.
  now += LastTime * 1000;
  const mails = async () => (await must('/mail/list', { language: 'en' })).mails;
  const isAboutCard = ({ content }: { content: { title: string } }) => content.title.includes('card');
  // What was not fetched by the end of the card comes by mail. English is asked for because the
  // mail is recognised by a word in its title.
  const [mail] = (await mails()).filter(isAboutCard);
  // A card of 30 days that is bought at noon touches 31 dates. Days 1 to 4 have been paid, so 27
  // are left, which is 30 - 3.
  const days = LastTime / 86_400 - 3;
  expect(gained(await must('/mail/reward', { mails: [mail.id] }))).toEqual(gems(days * daily));
  now += 48 * HOUR;
  // Later visits must not send the mail again.
  expect((await mails()).filter(isAboutCard)).toHaveLength(1);

  await must('/shop/buy', { type: 5, id: ID, costType: 3, rechargeId: Recharge });
  now += LastTime * 1000 + 24 * HOUR;
  // The card before this one ran out with days unpaid. They must not slip into the first gift of
  // the new card, which is worth one day.
  await must('/shop/buy', { type: 5, id: ID, costType: 3, rechargeId: Recharge });
  expect((await must('/shop/getVipDayReward', { id: ID })).rewards, 'the first day of the next card').toEqual(
    gems(daily),
  );
});

it('pays no day of a card twice after the clock was ahead for a while', async () => {
  const { ID, Recharge, LastTime } = tables.get('ShopVip', 4003)!;
  const claim = async () => (await anna.ask('/shop/getVipDayReward', { id: ID })).code;
  await must('/shop/buy', { type: 5, id: ID, costType: 3, rechargeId: Recharge });
  const start = now;
  now += 3 * 24 * HOUR;
  expect(await claim()).toBe(0);
  // Goes past the end of the card and enters, so that the days left are settled by mail while the
  // clock is ahead.
  now += LastTime * 1000;
  anna = await anna.again();

  now = start;
  anna = await anna.again();
  // The loop moves the server's clock itself, day by day through the whole run of the card. Each
  // of these days was paid while the clock was ahead, by hand or by mail, so each claim gets 2105.
  for (now = start; now < start + LastTime * 1000; now += 24 * HOUR) expect(await claim()).toBe(2105);
  now += 24 * HOUR;
  await must('/mail/list', { language: 'en' });
  // The end of the card has now been passed twice, and there is still only one mail.
  expect(anna.player.mails.filter(({ from }) => from === 'card')).toHaveLength(1);
});

it('thanks for what was ordered before the rebate ended', async () => {
  const tasks = async () => (await must('/recharge_rebate/getRechargeRebateTaskPage')).taskList as Task[];
  const pay = async () => must('/shop/reward', { orderId: (await must('/shop/buy', gemOrder)).orderId });
  // The table holds seconds and `now` is in milliseconds.
  const end = tables.get('GameConfig', 'RebateEndTime')!.ParamNum * 1000;
  now = end - MINUTE;
  const payLate = await orderLate(ShopType.GEM, gems.ID, gems.recharge);
  // The order is from the minute before the end, and the payment arrives at the end. The time of
  // the order decides, so it still counts for the tasks.
  now = end;
  await payLate();
  const earned = await tasks();
  expect(earned[0]!.status).toBe(1);
  anna = await anna.again();
  // Ordered and paid after the end: the tasks must stay as they were. What was earned in time can
  // still be drawn below.
  await pay();
  expect(await tasks()).toEqual(earned);
  await must('/recharge_rebate/drawRechargeRebateTaskReward', { taskId: earned[0]!.id });
});

it('delivers a paid order with the next enter reply when nobody fetched it', async () => {
  // An order counts as paid here as soon as it is placed, which is why `orderLate` has to take
  // that back. It is left without a `/shop/reward`, as if the client had closed.
  await must('/shop/buy', gemOrder);
  const { shopOrderRewardResp } = (await anna.again()).entered.data;
  expect(gained(shopOrderRewardResp)).toMatchObject([{ id: ItemId.GEM }]);
  // Delivered once only: the next entry has nothing to tell, and the key is missing altogether.
  expect((await anna.again()).entered.data).not.toHaveProperty('shopOrderRewardResp');
});

it('lets a player in whose paid order cannot be delivered, and keeps the order', async () => {
  // The server is expected to complain, so the output is held back and the calls are kept for the
  // check at the end.
  const complaints = vi.spyOn(console, 'error').mockImplementation(() => {});
  await must('/shop/buy', gemOrder);
  const [waiting] = anna.player.shop.orders;
  // Put in front of the good order, so that the failure comes first. If it stopped the delivery,
  // the gems behind it would be missing too.
  anna.player.shop.orders.unshift({ ...waiting!, orderId: 'of goods that are gone', goods: 9999 });
  anna = await anna.again();
  expect(anna.entered.code).toBe(0);
  expect(gained(anna.entered.data.shopOrderRewardResp)).toMatchObject([{ id: ItemId.GEM }]);
  // The failed order stays without `brought` and so remains waiting, while the good one is marked
  // as delivered.
  expect(anna.player.shop.orders.map(({ brought }) => brought !== undefined)).toEqual([false, true]);
  expect(complaints.mock.calls).toEqual([[expect.stringContaining('of goods that are gone'), expect.anything()]]);
  vi.restoreAllMocks();
});

it('tells of paid clothes and furniture, also at the next start and when it is asked again', async () => {
  await anna.ask('/development/player', { user: 'Anna', rewards: [[7, 7, 3]] });
  const order = (id: number) => {
    return { type: ShopType.WARDROBE, id, costType: 0, rechargeId: tables.get('ShopWardrobe', id)!.Recharge };
  };
  const { orderId } = await must('/shop/buy', order(5));
  // The bag is taken out of the news, so that the comparison with the second reply is about what
  // was bought.
  const { bagList: _, ...told } = (await must('/shop/reward', { orderId })).rewardChangeInfo;
  const skins = [702];
  expect(told).toMatchObject({ rewardSkins: skins, employeeInfoList: [{ skinsPendingActivation: [702] }] });
  expect((await must('/shop/reward', { orderId })).rewardChangeInfo).toMatchObject(told);

  await must('/new_employee/activateSkin', { skinId: 702 });
  // The skin is still told as part of the purchase, but it is no longer pending for anybody, so no
  // staff are listed with it.
  const { rewardSkins, employeeInfoList } = (await must('/shop/reward', { orderId })).rewardChangeInfo;
  expect([rewardSkins, employeeInfoList], 'she has put hers on since').toEqual([skins, []]);

  await anna.ask('/development/player', { user: 'Anna', rewards: [[5, 28, 7]] });
  // Worked out afresh from what the player owns at this moment, as the starting point for the
  // difference below.
  const { environmentScore } = scoresOf(anna.player, tables);
  await must('/shop/buy', order(2));
  const { rewardChangeInfo } = (await anna.again()).entered.data.shopOrderRewardResp;
  // Piece 28 was given at level 7 and the purchase brings it to 8. The environment score must rise
  // by just the amount that the shop promises, neither more nor less.
  expect(rewardChangeInfo.furnitureList).toContainEqual({ id: 28, level: 8, inUse: true, unlock: true });
  const promised = tables.get('ShopWardrobe', 2)!.GainList[0]!;
  expect(anna.player.scores.environmentScore - environmentScore, 'hers were the finest').toBe(promised);
});

it('sells what can be bought once only once, even before it is fetched', async () => {
  const card = { type: ShopType.LOGIN_GIFT, id: 1, costType: 0, rechargeId: tables.get('LoginGift', 1)!.Recharge };
  // The order is neither fetched nor delivered, so only the waiting order itself can tell the shop
  // to refuse the second one.
  await must('/shop/buy', card);
  expect(await anna.ask('/shop/buy', card)).toEqual({ code: 214 });
});

/** Orders something, and pays as late as the platform tells of it. */
async function orderLate(type: ShopType, id: number, rechargeId: number) {
  const { orderId } = await must('/shop/buy', { type, id, costType: 0, rechargeId });
  const { orders } = anna.player.shop;
  // Marks the order as not paid yet, so that it is on its way and cannot be delivered.
  orders.find((order) => order.orderId === orderId)!.isPaid = false;
  return async () => {
    // Looks the order up again, since the player may have entered anew or the list may have
    // changed in between. An order that has been dropped from the list makes this throw, which
    // also fails the test.
    anna.player.shop.orders.find((order) => order.orderId === orderId)!.isPaid = true;
    return must('/shop/reward', { orderId });
  };
}

it.each([
  ['a gem pass', ShopType.SUNDRIES, 1, 4],
  ['an event pass', ShopType.NEW_ACTIVITY, 30101, 5],
  ['furniture', ShopType.WARDROBE, 2, 5],
  ['clothes', ShopType.WARDROBE, 5, 5],
  ['somebody', ShopType.GIFT, 405, 8],
  ['a card for ever', ShopType.VIP, 4016, 9],
  ['a gift of three days', ShopType.LOGIN_GIFT, 1, 5],
  ['clothes for a pet', ShopType.PET_GOODS, 301, 4],
] as const)(
  'does not sell %s while it is on its way, and turns a second one into vouchers',
  async (_, type, id, price) => {
    // Staff member 7 and pet 1 are there to wear the clothes among the cases. Summer has to be
    // running for the event pass.
    const rewards = [
      [7, 7, 3],
      [8, 1, 1],
    ];
    await anna.ask('/development/player', { user: 'Anna', rewards });
    await seasonOf(ActivityId.Summer);
    const pay = await orderLate(type, id, price);
    const again = { type, id, costType: 0, rechargeId: price };
    anna.player.bag[ItemId.CASH_VOUCHER] = 100;
    // Neither money nor vouchers buy it again while the first order is on its way.
    for (const costType of [0, 3]) expect(await anna.ask('/shop/buy', { ...again, costType })).toEqual({ code: 214 });
    // After an hour without payment the order no longer blocks the goods, so a second one can be
    // placed. The first can still be paid, and that is how both arrive.
    now += HOUR;
    const payAgain = await orderLate(type, id, price);
    const first = (await pay()).rewardChangeInfo;
    // Read between the two deliveries: still 100, so the refused purchases took no vouchers and
    // the first delivery gave none.
    const held = anna.player.bag[ItemId.CASH_VOUCHER]!;
    const second = (await payAgain()).rewardChangeInfo;
    const worth = tables.get('Recharge', price)!.PriceCn;
    // The first order brings the goods and no refund. The second finds them there and pays its
    // whole price in vouchers: one worth 34 would take the bag from 100 to 134.
    expect([first.refunds, second.refunds]).toEqual([undefined, [worth]]);
    expect(second.rewards).toEqual([{ id: ItemId.CASH_VOUCHER, nums: worth }]);
    expect([held, anna.player.bag[ItemId.CASH_VOUCHER]]).toEqual([100, 100 + worth]);
  },
);

it.each([
  ['a card', ShopType.VIP, 4016, 9, 4015],
  ['an event pass', ShopType.NEW_ACTIVITY, 30102, 7, 30101],
] as const)(
  'does not sell %s while something is on its way that holds it, or once that is there',
  async (_, type, whole, price, part) => {
    await seasonOf(ActivityId.Summer);
    const pay = await orderLate(type, whole, price);
    const order = { type, id: part, costType: 0, rechargeId: 5 };
    // The larger goods already hold the smaller ones, so the part is refused while the whole is
    // only ordered.
    expect(await anna.ask('/shop/buy', order)).toEqual({ code: 214 });
    await pay();
    // Checks only that no order comes about, as the code for the refusal can differ between the
    // two kinds of goods.
    expect((await anna.ask('/shop/buy', order)).orderId).toBeUndefined();
  },
);

it('takes no more vouchers than the window has shown: the lower price ends with the card that brings it', async () => {
  // Card 4015 still runs for a minute. With it, 4016 costs recharge 8, instead of the 9 that it
  // costs without.
  anna.player.shop.cards[4015] = { expireTime: now / 1000 + 60, dueSince: 0 };
  const upgrade = { type: ShopType.VIP, id: 4016, costType: 3, rechargeId: 8 };
  now += 2 * MINUTE;
  // Two minutes later the card is over and the full price applies. The request still names the
  // lower recharge, so it is refused instead of taking more than was shown.
  expect(await anna.ask('/shop/buy', upgrade)).toEqual({ code: 3 });
  now -= 2 * MINUTE;
  await must('/shop/buy', upgrade);
});

it('adds half to what the idea pool and a quick scoop bring while the card for it runs', async () => {
  // Sets when the card for the idea pool ends: 0 has long passed, and -1 means that it does not
  // end.
  const hold = async (card: number) => {
    anna.player.shop.cards[ShopVipIds.VIP_NEW_INSPIRATION_CARD] = { expireTime: card, dueSince: 0 };
    return (await must('/inspirationV3/getPageData')).baseInfo;
  };
  // Gives the pool a day to fill. The clock then stands still between the two readings, so the
  // card is their only difference and the other fields can be compared as they are.
  now += 24 * HOUR;
  const plain = await hold(0);
  expect(await hold(-1)).toEqual({
    ...plain,
    inspirationStorage: plain.inspirationStorage * 1.5,
    inspirationQuickReturn: plain.inspirationQuickReturn * 1.5,
  });
});

it('sells again at once what the platform has refused, and gives vouchers for the part of a pack that is there', async () => {
  const pay = await orderLate(ShopType.WARDROBE, 1, 8);
  await must('/shop/cancelOrder', { orderId: anna.player.shop.orders.at(-1)!.orderId });
  // Possible at once, without the hour that an order left open would block the goods, because the
  // first one was cancelled.
  await orderLate(ShopType.WARDROBE, 1, 8);
  await anna.ask('/development/player', { user: 'Anna', rewards: [[5, 14, 8]] });
  // This pays the first order, the cancelled one: money that arrives after all still gets its
  // goods. Piece 14 is there at level 8 already, so its share comes as vouchers and only piece 19
  // is delivered.
  const { rewardChangeInfo } = await pay();
  expect(rewardChangeInfo).toMatchObject({ refunds: [34], furnitureList: [{ id: 19, level: 8 }] });
});

it('knows an order for weeks, whatever was ordered since', async () => {
  const pay = await orderLate(ShopType.GEM, gems.ID, gems.recharge);
  for (let times = 0; times < 60; times++) await orderLate(ShopType.GEM, gems.ID, gems.recharge);
  now += 50 * 24 * HOUR;
  // Placed after 50 days, so that the list has an occasion to drop old orders before the first one
  // is paid.
  await orderLate(ShopType.GEM, gems.ID, gems.recharge);
  expect(gained(await pay())).toMatchObject([{ id: ItemId.GEM }]);
  now += 20 * 24 * HOUR;
  await orderLate(ShopType.GEM, gems.ID, gems.recharge);
  // 63 orders have been placed by now, most of them 70 days ago, so fewer than 30 can only be left
  // if old ones are dropped.
  expect(anna.player.shop.orders.length, 'but not for ever').toBeLessThan(30);
});

it('delivers what is no longer sold to whoever has paid for it, and offers it to nobody', async () => {
  const rewards = [1, 6, 9, 106, 201, 202].map((id) => [7, id, 5]);
  const former = [
    [ShopType.GIFT, 412, 9],
    [ShopType.GIFT, 415, 8],
    [ShopType.WARDROBE, 4, 6],
    [ShopType.WARDROBE, 6, 7],
  ] as const;
  const { shop } = await must('/shop/sync', { shopType: 0, isOpenPage: false });
  expect(former.filter(([, id]) => id in shop.gift.items)).toEqual([]);
  await anna.ask('/development/player', { user: 'Anna', rewards });
  for (const [type, goods, rechargeId] of former) {
    expect((await anna.ask('/shop/buy', { type, id: goods, costType: 0, rechargeId })).code).not.toBe(0);
    const orderId = `${type} ${goods}`;
    // The shop refuses these goods, so the paid order is written straight into the player's list,
    // as one from the time when they were on sale.
    anna.player.shop.orders.push({ orderId, type, goods, rechargeId, time: 0, isPaid: true });
    expect(gained(await must('/shop/reward', { orderId })).length).toBeGreaterThan(0);
  }
});

it('sells gem packs and refreshes phone orders as often as the game offers it', async () => {
  const pack = tables.list('ShopQuick').find(({ Recharge }) => Recharge > 0)!;
  // Pretends that the pack has been bought up to its maximum before. It must be on sale all the
  // same, and the number shown after the purchase has to be below the maximum.
  anna.player.ever[`bought ${ShopType.QUICK} ${pack.ID}`] = pack.NumMax;
  const { orderId } = await must('/shop/buy', { type: 7, id: pack.ID, costType: 0, rechargeId: pack.Recharge });
  const { shop } = await must('/shop/reward', { orderId });
  expect(shop.quick.items[pack.ID].buyNum).toBeLessThan(pack.NumMax);

  const [free = 0, videos = 0, paid = 0] = tables.get('GameConfig', 'DailyPhoneTask')!.ParamNumArr;
  // Uses up the three allowances in their order. With 1 free, 2 by video and 3 paid, the cost
  // types are 0, 1, 1, 99, 99 and 99, and the seventh request gets 48.
  for (let used = 0; used < free + videos + paid; used++)
    await must('/gardenV2/refreshPhoneOrderV2', { costType: used < free ? 0 : used < free + videos ? 1 : 99 });
  expect(await anna.ask('/gardenV2/refreshPhoneOrderV2', { costType: 99 })).toEqual({ code: 48 });
});

it('sells material for gems', async () => {
  const { ID, Cost } = tables.list('PropComplete')[0]!;
  const counts = () => [anna.player.bag[ID]!, anna.player.bag[ItemId.GEM]!];
  // Two paths with differently named fields do the same exchange, so both are held to the same
  // sums: 4 pieces more, and 4 times the price in gems less.
  for (const [path, body] of [
    ['/bag/exchangeMaterial', { itemId: ID, itemNum: 4, usage: 0 }],
    ['/bag/gemExchangeRes', { exchangeItemId: ID, exchangeNums: 4 }],
  ] as const) {
    const [material, gems] = counts() as [number, number];
    expect(gained(await must(path, body))).toEqual([{ id: ID, nums: 4 }]);
    expect(counts()).toEqual([material + 4, gems - 4 * Cost[1]!]);
  }
  anna.player.bag[ItemId.GEM] = 0;
  // Without gems the exchange is refused with code 4, though only one piece is asked for.
  expect(await anna.ask('/bag/exchangeMaterial', { itemId: ID, itemNum: 1, usage: 0 })).toEqual({ code: 4 });
});

it('keeps pets fed, stroked and found', async () => {
  await anna.ask('/development/player', { user: 'Anna', rewards: [[8, 1, 1]] });
  const food = tables.get('Pet', 1)!.FeedExp[0]![0];
  const [portions, favour] = [anna.player.bag[food]!, tables.get('Pet', 1)!.FeedExp[0]![1]];
  // Each portion brings the same favour, so three bring three times the table's number. After that
  // the pet takes no more for now, and feeding again gets 109.
  expect(await must('/pets/feedingPet', { petId: 1, food: { id: food, nums: 3, type: 1 } })).toMatchObject({
    incExp: 3 * favour,
  });
  expect(anna.player.bag[food]).toBe(portions - 3);
  expect(await anna.ask('/pets/feedingPet', { petId: 1, food: { id: food, nums: 1, type: 1 } })).toEqual({ code: 109 });
  expect(await must('/pets/strokePet', { petId: 1, costType: 1 })).toMatchObject({
    incExp: 2,
    petInfo: { doubleStrokeCount: 1 },
  });
  expect(await must('/pets/findPet', { petId: 1, costType: 99 })).toMatchObject({ petInfo: { findCount: 1 } });
  expect(await must('/pets/alterPetName', { petId: 1, name: 'Miso', isFree: true })).toMatchObject({
    petInfo: { name: 'Miso' },
  });
});

it('sells no pet and no clothes that came as a present', async () => {
  const unique = tables.list('PetShop').filter(({ OnlyItem, BuyType }) => OnlyItem && BuyType === ShopBuyType.Gem);
  // The column `ShopType` is renamed, because the enum of that name is in use in this file.
  for (const { ID, ShopType: shop, Rewards } of unique) {
    await anna.ask('/development/player', { user: 'Anna', rewards: Rewards });
    const gems = anna.player.bag[ItemId.GEM];
    expect(await anna.ask('/shop/buy', { type: shop, id: ID, costType: 0, rechargeId: 0 })).toEqual({ code: 48 });
    // The refusal comes before anything is paid.
    expect(anna.player.bag[ItemId.GEM]).toBe(gems);
  }
});

it('travels, collects cards and claims the ladders of the book', async () => {
  const ofType = (type: number) => tables.list('Item').find(({ Type }) => Type === type)!.ID;
  await must('/travel/start', { itemList: [ofType(ItemType.FOOD), ofType(ItemType.LUCKY_CHARM)] });
  // 5400 seconds are an hour and a half, so the traveller is still away for the claim below and
  // home after two hours.
  expect(await must('/travel/speedUp', { itemId: 71000 })).toMatchObject({ status: 1, leftTime: 5400 });
  expect(await anna.ask('/travel/reward')).toEqual({ code: 2216 });
  now += 2 * HOUR;
  expect(await must('/travel/getInfo')).toMatchObject({ status: 2 });
  expect(gained(await must('/travel/reward')).length).toBeGreaterThan(0);

  const [first, second] = tables.list('AccumulatedRewards').filter(({ Type }) => Type === 5);
  // Gives enough dishes for the second step, and so for the first as well. The refusal with 84 can
  // then only come from the order: steps have to be claimed one after the other.
  for (const { ID } of tables.list('Cookbook').slice(0, second!.Num))
    await anna.ask('/development/player', { user: 'Anna', rewards: [[6, ID, 1]] });
  expect(await anna.ask('/illustration/reward', { idx: second!.ID, type: 2 })).toEqual({ code: 84 });
  await must('/illustration/reward', { idx: first!.ID, type: 2 });
  expect(await must('/illustration/getInfo')).toMatchObject({ cookRewardIdx: first!.ID });

  const { ID } = tables.list('Collection')[0]!;
  expect(await must('/collection/activate', { collectionId: ID })).toMatchObject({ collectionItem: { level: 1 } });
  expect(await must('/collection/upgrade', { collectionId: ID })).toMatchObject({
    collectionItem: { collectionId: ID },
  });
});

it('pays more for dishes and for absence to whoever has put up the collectibles for it', async () => {
  const firstFor = (stat: StatType) =>
    tables.list('CollectionLevel').find(({ Addition: [gain] }) => gain![0] === stat)!;
  // Puts up the collectible that raises `stat` and gives what `base` becomes with it. The gain is
  // in percent: 5 turns 200 into 210.
  const putUp = async (stat: StatType, base: number) => {
    const { ID, Addition } = firstFor(stat);
    await must('/collection/activate', { collectionId: ID });
    return base * (1 + Addition[0]![1] / 100);
  };
  const [{ id, level }] = anna.player.dishes as [Dish];
  const price = await putUp(StatType.CookbookPrice, tables.get('CookbookLevel', id, level)!.Price);
  const sale = { cookbookId: id, customerId: 20, customerUniqueId: '7', chefUniqueId: 1, cashierUniqueId: -1 };
  // The price of a sale is rounded up to whole coins, while the revenue for absence below is
  // rounded down.
  expect(gained(await must('/cookbook/sellV2', { cookbookList: [sale] }))).toEqual([
    { id: ItemId.COIN, nums: Math.ceil(price) },
  ]);

  const { AdvertisingCoins, RefreshCostumerTimer } = tables.get('Restaurant', anna.player.level)!;
  // What one hour of absence brings, raised by the collectible; the clock then moves on by exactly
  // that hour.
  const perHour = await putUp(StatType.OfflineRevenue, (AdvertisingCoins * RefreshCostumerTimer) / 100);
  now += HOUR;
  expect((await anna.again()).entered.data.user.offlineRevenue).toBe(Math.floor(perHour));
});

it('brings a card home from the place that it shows', async () => {
  const bento = tables.list('Item').find(({ Type }) => Type === ItemType.FOOD)!.ID;
  const trips: [number, number][] = [];
  for (let trip = 0; trip < 20; trip++) {
    const { destination } = await must('/travel/start', { itemList: [bento] });
    // A trip may bring no card at all. Only rewards with a row in `Illustrated` are cards, and
    // other trips are left out of the comparison.
    const card = anna.player.travel!.rewards.find(({ id }) => tables.get('Illustrated', id));
    // The last two digits of a card's id name its place, so a card whose id ends in 12 has to come
    // from destination 12.
    if (card) trips.push([Number(destination), card.id % 100]);
    now += 2 * HOUR;
    await must('/travel/reward');
  }
  // Without this the next check would also pass if no trip had brought a card.
  expect(trips.length).toBeGreaterThan(0);
  expect(trips.filter(([to, from]) => to !== from)).toEqual([]);
});

it.each([
  ['camera', 70102, ItemType.POSTCARD],
  ['magnifying glass', 70105, ItemType.SOUVENIR],
])('finds with the %s what it is for', async (_, charm, wanted) => {
  const bento = tables.list('Item').findLast(({ Type }) => Type === ItemType.FOOD)!.ID;
  for (let trip = 0; trip < 8; trip++) {
    await must('/travel/start', { itemList: [bento, charm] });
    now += 2 * HOUR;
    await must('/travel/reward');
  }
  const found = anna.player.cards.map(({ id }) => tables.get('Item', id)!.Type);
  // Both halves are needed: something was found, and nothing among it is of another type than the
  // charm is for.
  expect([found.length > 0, found.filter((type) => type !== wanted)]).toEqual([true, []]);
});

it('brings home the recipe that only trips have', async () => {
  const recipe = tables.list('Cookbook').find(({ LimitedType }) => LimitedType === 1)!.ID;
  const bento = tables.list('Item').find(({ Type }) => Type === ItemType.FOOD)!.ID;
  // The book of cards is filled first, so that no card is still missing when the trips are made.
  anna.player.cards = tables.list('Illustrated').map(({ PicID }) => ({ id: PicID, getTime: 0 }));
  for (let trip = 0; trip < 20; trip++) {
    await must('/travel/start', { itemList: [bento, 0, 0] });
    now += 2 * HOUR;
    await must('/travel/reward');
  }
  // Twenty trips bring the recipe, and bring it once, not again each time.
  expect(anna.player.dishes.filter(({ id }) => id === recipe)).toHaveLength(1);
});

it('puts performers on the stage and pays when the show is over', async () => {
  const [program] = tables.list('ShowList');
  await must('/gacha/gachaDraw', { id: 1, drawCount: 1 });
  const programId = anna.player.stage.programs[0]!.programId;
  expect(program).toBeDefined();
  await anna.ask('/development/player', {
    user: 'Anna',
    rewards: [
      [5, 34, 1],
      [7, 1013, 3],
    ],
  });
  const actor = anna.player.employees.at(-1)!;
  // `showTime` is sent as 0 and the server fills it in. The revenue list is left empty as well,
  // since the client has no say in what a show earns.
  const slot = {
    id: tables.list('Perform')[0]!.ID,
    actorUniqueId: actor.uniqueId,
    showTime: 0,
    programId,
    estimatedRevenueList: [],
  };
  // Somebody who has a place in the restaurant, and who therefore cannot go on stage at the same
  // time.
  const cook = anna.player.employees.find(({ staffId, SlotId }) => SlotId > 0 && staffId !== actor.staffId)!;
  const withCook = { slotList: [{ ...slot, actorUniqueId: cook.uniqueId }] };
  expect(await anna.ask('/performV3/startPerformance', withCook)).not.toMatchObject({ code: 0 });
  const { performPlayBaseInfo } = await must('/performV3/startPerformance', { slotList: [slot] });
  expect(performPlayBaseInfo.slotList[0].showTime).toBeGreaterThan(0);
  expect(await anna.ask('/performV3/collect', { costType: 0 })).toEqual({ code: 2216 });
  now += 24 * HOUR;
  // The theme that it began with counts until it is paid.
  expect((await must('/performV3/playBaseInfo', { tag: 0 })).performPlayBaseInfo).toMatchObject({
    settlementRewardsInfo: expect.anything(),
    themeId: performPlayBaseInfo.themeId,
  });
  expect(gained(await must('/performV3/collect', { costType: 1 }))).toContainEqual(
    expect.objectContaining({ id: ItemId.COIN }),
  );
  await must('/performV3/programUpgrade', { programId });
});

/** Waits for the season of an event and gives the addresses of its functions. */
async function seasonOf(activityId: ActivityId) {
  // Goes from season to season until the wanted one is running. Thirty are plenty, and the limit
  // turns an event that does not come back into an error instead of an endless loop.
  for (let season = 0; season < 30; season++) {
    const { activityBaseInfoList } = await must('/newactivity/newActivityGetBaseInfo');
    // Holds as long as this is not called on the last day of a season, when the next event is
    // announced as well.
    expect(activityBaseInfoList, 'one event has its season').toHaveLength(1);
    const [event] = activityBaseInfoList;
    if (event.activityId === activityId) {
      const infos: Func['funcIdPureInfo'][] = event.funcBaseInfoList.map(({ funcIdPureInfo }: Func) => funcIdPureInfo);
      // The requests to an event carry the address of one of its functions. It is looked up in the
      // reply, since it belongs to this season: kept until a later one, it is refused.
      return (id: ActivityFuncId) => {
        const funcIdPureInfo = infos.find(({ activityFuncId }) => activityFuncId === id);
        return { funcIdInfo: { activityId, funcIdPureInfo } };
      };
    }
    // The end of one season is the first moment of the next. The reply gives seconds.
    now = event.endTime * 1000;
  }
  throw new Error(`Event ${activityId} never comes`);
}

it('runs the events, each in a season of its own', async () => {
  const summer = await seasonOf(ActivityId.Summer);
  const run = summer(ActivityFuncId.MiniGame);
  await must('/newactivity/newActivityExtremeSufingStartGame', { ...run, costType: 0 });
  now += 100_000;
  // The run lasted 100 seconds, so the 500 waves that are reported count as 100. The leaderboard
  // below shows the same corrected number.
  expect(await must('/newactivity/newActivityExtremeSufingEndGame', { ...run, wave: 500, shell: 20 })).toMatchObject({
    wave: 100,
  });
  const { length } = gained(
    await must('/newactivity/newActivityExtremeSufingDrawExtraReward', { ...run, costType: 0 }),
  );
  expect(length).toBeGreaterThan(0);
  expect(anna.player.events[ActivityId.Summer]!.counts.passExp).toBe(300);
  expect(
    await must('/newactivity/newActivityGetLeaderboard', { ...run, rankId: 1, rankInstanceId: 1, listLen: 50 }),
  ).toMatchObject({
    rankOfSelf: { score: 100 },
  });

  for (const event of [ActivityId.Summer, ActivityId.NewYear, ActivityId.Sakura]) {
    const at = await seasonOf(event);
    // Enough guests served, in the running total and since midnight, that at least one task of the
    // day is done and can be claimed.
    anna.player.ever.served = (anna.player.ever.served ?? 0) + 10_000;
    anna.player.sinceMidnight.served = 10_000;
    anna.player.bag[EVENT_COINS[event]] = 10_000;
    const { taskList } = await must('/newactivity/newActivityTaskGetPageData', at(ActivityFuncId.Daily));
    const due = taskList.find(({ status }: Task) => status === 1);
    await must('/newactivity/newActivityTaskDrawRewards', { ...at(ActivityFuncId.Daily), taskId: due.id });
    const mall = at(ActivityFuncId.Shop);
    const { commodityList } = await must('/newactivity/newActivityMallGetPageData', mall);
    const { commodityId } = commodityList[0];
    await must('/newactivity/newActivityMallBuy', { ...mall, commodityId, costType: 0 });
    // The rest is about the pass and its purchase, which is tested for the other two events.
    if (event === ActivityId.NewYear) continue;
    const pass = at(ActivityFuncId.Pass);
    await must('/newactivity/newActivityPassportDiamondBuyExp', { ...pass, buyNum: 2 });
    // Each event sells its own pass; the one of the other event gets 109, even with vouchers in
    // the bag.
    const [sold, other] = event === ActivityId.Summer ? [30102, 3002] : [3002, 30102];
    expect(await anna.ask('/shop/buy', { type: 11, id: other, costType: 3, rechargeId: 7 })).toEqual({ code: 109 });
    await must('/shop/buy', { type: 11, id: sold, costType: 3, rechargeId: 7 });
    const { isBoughtSetOfPassportItem, level } = await must('/newactivity/newActivityPassportGetPageData', pass);
    // The two levels bought for gems are kept when the pass adds its ten, which makes 12.
    expect([isBoughtSetOfPassportItem, level], 'two levels for gems, ten with the pass').toEqual([true, 12]);
    await must('/newactivity/newActivityPassportDrawRewards', pass);
  }

  // `run` still holds the address from the summer, whose season is over by now.
  expect(await anna.ask('/newactivity/newActivityExtremeSufingStartGame', { ...run, costType: 0 })).toEqual({
    code: 89,
  });
  // Some coins are left from the summer. They must still be there now, and gone when the next
  // summer begins.
  const coins = anna.player.bag[ItemId.ACTIVITY_COIN];
  expect(coins).toBeGreaterThan(0);
  await seasonOf(ActivityId.Summer);
  expect(anna.player.bag[ItemId.ACTIVITY_COIN], 'coins of the last summer').toBe(0);
});

it('neither sells clothes that the player has, nor gives them with a pass: there are gems instead', async () => {
  const at = await seasonOf(ActivityId.Sakura);
  const [shopOutfit, passOutfit] = [704, 804];
  await anna.ask('/development/player', { user: 'Anna', rewards: [shopOutfit, passOutfit].map((id) => [2, id, 1]) });
  const { commodityList } = await must('/newactivity/newActivityMallGetPageData', at(ActivityFuncId.Shop));
  // The outfit came as a present, yet the shop counts it as bought once, so the client can show it
  // as sold out and the purchase gets 48.
  expect(commodityList[0]).toEqual({ commodityId: 301, boughtCount: 1 });
  const order = { ...at(ActivityFuncId.Shop), commodityId: 301, costType: 0 };
  expect(await anna.ask('/newactivity/newActivityMallBuy', order)).toEqual({ code: 48 });
  // The pass holds an outfit that she already has, so 100 gems come in its place.
  const { rewardChangeInfo } = await must('/shop/buy', { type: 11, id: 3002, costType: 3, rechargeId: 7 });
  expect(rewardChangeInfo.rewards).toContainEqual({ id: ItemId.GEM, nums: 100 });
});

it('pays the simple pass back, in vouchers, to whoever buys the one that holds it', async () => {
  await seasonOf(ActivityId.Summer);
  const buy = (id: number, rechargeId: number) => must('/shop/buy', { type: 11, id, costType: 3, rechargeId });
  await buy(30101, 5);
  // The larger pass holds the simple one, so the full price of recharge 5 comes back as a refund.
  expect((await buy(30102, 7)).rewardChangeInfo.refunds).toEqual([tables.get('Recharge', 5)!.PriceCn]);
});

it('announces the next event on the last day of a season, and sends what was left on a pass', async () => {
  const summer = await seasonOf(ActivityId.Summer);
  const pass = summer(ActivityFuncId.Pass);
  // Four levels are bought and their rewards are left unclaimed, so that something has to be sent
  // when the season ends.
  await must('/newactivity/newActivityPassportDiamondBuyExp', { ...pass, buyNum: 4 });
  const events = async () => (await must('/newactivity/newActivityGetBaseInfo')).activityBaseInfoList;
  const [{ endTime }] = await events();
  // One hour before the end: `HOUR / 1000` turns milliseconds into the seconds of `endTime`, and
  // the sum is then turned back.
  now = (endTime - HOUR / 1000) * 1000;
  expect(await events()).toMatchObject([{ endTime }, { activityId: ActivityId.NewYear, startTime: endTime }]);
  const mails = async () => (await must('/mail/list', { language: 'en' })).mails;
  const before = (await mails()).length;
  now = endTime * 1000;
  expect((await events()).map(({ activityId }: Func) => activityId)).toEqual([ActivityId.NewYear]);
  // Mails are added at the end of the list, so those beyond the earlier number are the new ones.
  const news = (await mails()).slice(before);
  expect(news).toMatchObject([{ reward_flag: 0, affix: [{ type: 1, id: ItemId.GEM, nums: 20 }] }]);
  expect(gained(await must('/mail/reward', { mails: [news[0].id] }))).toEqual([{ id: ItemId.GEM, nums: 20 }]);
  now += 14 * 24 * HOUR;
  // Leaves the claimed mail out of the count, whether or not it is still listed. The number from
  // before then shows that the season was not paid a second time.
  expect((await mails()).filter(({ id }: { id: number }) => id !== news[0].id)).toHaveLength(before);
});

it('takes up a season where it was when only the clock was ahead', async () => {
  const summer = await seasonOf(ActivityId.Summer);
  await must('/shop/buy', { type: 11, id: 30102, costType: 3, rechargeId: 7 });
  anna.player.bag[ItemId.ACTIVITY_COIN] = 500;
  const page = async () => {
    const pass = await must('/newactivity/newActivityPassportGetPageData', summer(ActivityFuncId.Pass));
    return [pass.passportIdList, pass.level, anna.player.bag[ItemId.ACTIVITY_COIN]];
  };
  const reached = tables.list('NewEventPass').filter((row) => row.EventInstanceID === 1 && row.Level <= 10);
  // The rewards of the pass have one cell more in front than the free ones, which is cut off so
  // that both read as kind, id and amount. The sum is the event's coins that wait unclaimed on
  // levels 1 to 10.
  const waiting = reached
    .flatMap(({ FreeRewards, Pass1Rewards }) => [...FreeRewards, ...Pass1Rewards.map((cells) => cells.slice(1))])
    .reduce((sum, [, id, nums]) => sum + (id === ItemId.ACTIVITY_COIN ? nums! : 0), 0);
  // Each round looks at the summer, goes six weeks ahead, where the season is over and the page
  // empty, and comes back. The first trip hands out the waiting coins, so 500 grows by `waiting`;
  // the second must not hand them out again.
  for (const coins of [500, 500 + waiting, 500 + waiting]) {
    expect(await page()).toEqual([[0, 2004], 10, coins]);
    now += 42 * 24 * HOUR;
    expect(await page()).toEqual([[0], 0, 0]);
    now -= 42 * 24 * HOUR;
  }
});

it('celebrates New Year with a calendar, a wheel and pictures, around the first of January of every year', async () => {
  for (const year of [2028, 2029, 2030, 2031, 2040]) {
    now = new Date(year, 0, 1, 12).getTime();
    const { activityBaseInfoList } = await must('/newactivity/newActivityGetBaseInfo');
    expect(activityBaseInfoList[0].activityId, String(year)).toBe(ActivityId.NewYear);
  }
  const at = await seasonOf(ActivityId.NewYear);
  const { whichDay } = await must('/newactivity/newActivitySignGetPageData', at(ActivityFuncId.Sign));
  await must('/newactivity/newActivitySignReward', { ...at(ActivityFuncId.Sign), day: whichDay, costType: 0 });
  await must('/newactivity/newActivityGachaReward', { ...at(ActivityFuncId.Gacha), costType: 0 });
  const [picture] = tables.list('NewEventPic');
  const claim = { ...at(ActivityFuncId.Jigsaw), picId: picture!.ID };
  // Pieces from before this season do not count, so the picture is refused with 6 until the pieces
  // are put into the bag below.
  expect((await anna.ask('/newactivity/newActivityPicReward', claim)).code, 'pieces of the last New Year').toBe(6);
  const pieces = tables.list('NewEventPic').flatMap(({ Fragment }) => Fragment);
  for (const piece of pieces) anna.player.bag[piece] = 1;
  await must('/newactivity/newActivityPicReward', claim);

  anna.player.bag[ItemId.GEM] = 1000;
  // With the free spin above this makes 30: three more by video and the rest for gems.
  for (let spins = 1; spins < 30; spins++) {
    await must('/newactivity/newActivityGachaReward', { ...at(ActivityFuncId.Gacha), costType: spins < 4 ? 1 : 99 });
  }
  // One of each piece was in the bag before the claim and the spins, and exactly one is there
  // after them.
  expect(pieces.filter((piece) => anna.player.bag[piece] !== 1)).toEqual([]);
});

it('delivers mail, letters, stories, sign-in days, tasks of the day and gifts for codes', async () => {
  const { mails } = await must('/mail/list', { language: 'ko' });
  expect(mails[0]).toMatchObject({ read_flag: 0, reward_flag: 0 });
  await must('/mail/reward', { mails: [mails[0].id], expire_time: -1 });
  expect(await anna.ask('/mail/reward', { mails: [mails[0].id], expire_time: -1 })).toEqual({ code: 2105 });

  const { list } = await must('/share/getLetterInfo');
  await must('/share/getLetterReward', { id: list[0].id, costType: 0 });
  await must('/sign/reward', { id: 1, rewardType: 0, isCompSign: false, costType: 0 });
  await must('/sign/reward', { id: 1, rewardType: 1, isCompSign: false, costType: 1 });

  const { taskList } = await must('/other_task/otherTaskGetPageData', { taskType: 2 });
  const login = taskList.find(({ status }: { status: number }) => status === 1);
  expect(await must('/other_task/otherTaskDrawRewards', { taskId: login.id })).toMatchObject({
    otherTaskInfo: { status: 2 },
  });
  // Enough guests for an achievement. Claiming it brings the next one of its kind, which is not
  // done yet.
  anna.player.ever.served = 100;
  const achievements = await must('/other_task/otherTaskGetPageData', { taskType: 1 });
  const served = achievements.taskList.find(({ status }: { status: number }) => status === 1);
  expect((await must('/other_task/otherTaskDrawRewards', { taskId: served.id })).nextOtherTaskInfo).toMatchObject({
    status: 0,
  });

  // Small letters and a space at the end do not matter, so the same code in capitals below is
  // already used, while one with two letters swapped is unknown and gets 2106.
  expect(gained(await must('/user/useRedeemCode', { code: 'campfire ' }))).toEqual([{ id: ItemId.GEM, nums: 50 }]);
  expect(await anna.ask('/user/useRedeemCode', { code: 'CAMPFIRE' })).toEqual({ code: 2105 });
  expect(await anna.ask('/user/useRedeemCode', { code: 'CAMPFIER' })).toEqual({ code: 2106 });
  await must('/share/getReward', { id: 3 });
  expect(await anna.ask('/share/getReward', { id: 1 })).toEqual({ code: 2105 });

  const { ID, Plot, FavoriteRecipe } = tables.list('Customer').find(({ Plot }) => Plot.length > 0)!;
  const story = { id: ID, type: 1, storyId: Plot[0], boxReward: false };
  // The story opens only when the player has the guest's favourite dishes. They are given next,
  // and the same request then succeeds.
  expect(await anna.ask('/plot/getReward', story)).toEqual({ code: 109 });
  await anna.ask('/development/player', { user: 'Anna', rewards: FavoriteRecipe.map((dish) => [6, dish, 1]) });
  expect(await must('/plot/getReward', story)).toMatchObject({ storyList: [{ storyList: [{ storyStatus: 1 }] }] });
});

// Each case names the counter that has to move, a description for the title, and what to do. These
// are the less obvious ways to do a deed, which a new rule could easily forget to count.
it.each<[Deed, what: string, () => Promise<unknown>]>([
  ['furniture', 'a flower field that is opened early', () => must('/gardenV2/unlockLand', { buyLandIndex: 1 })],
  ['furniture', 'a vase that is opened early', () => must('/gardenV2/preorderStickFlowerVase', { index: 59 })],
  [
    'flowerOrder',
    'an order of the court',
    async () => {
      anna.player.garden.level = 9;
      for (const { FlowerRipe } of tables.list('GardenV2Flower')) anna.player.bag[FlowerRipe] = 100;
      const { courtOrderBaseInfo } = await must('/gardenV2/getCourtOrderData');
      await must('/gardenV2/commitCourtOrder', { orderUniqueId: courtOrderBaseInfo.orderList[0].orderUniqueId });
    },
  ],
  [
    'seasonGoods',
    'what an event sells for money',
    async () => {
      await seasonOf(ActivityId.Sakura);
      await must('/shop/buy', { type: ShopType.NEW_ACTIVITY, id: 30104, costType: 3, rechargeId: 3 });
    },
  ],
])('counts as %s, when a task asks for it, also %s', async (deed, _, act) => {
  // A deed that has not been done yet has no counter, which reads as 0. The check afterwards wants
  // one more, so counting the same deed twice fails as well.
  const before = anna.player.ever[deed] ?? 0;
  await act();
  expect(anna.player.ever[deed]).toBe(before + 1);
});

it('asks for eight things a day, but for nothing that this player has done to the end', async () => {
  const names = async () => {
    const { taskList } = await must('/other_task/otherTaskGetPageData', { taskType: 2 });
    return taskList.map(({ id }: { id: number }) => tables.get('DailyTasks', id)!.Name);
  };
  for (const dish of anna.player.dishes) dish.level = tables.get('Cookbook', dish.id)!.Maxlevel;
  const pieces = tables.list('FurnitureLevel');
  // One record for each level of each piece, which surely includes the highest, so no furniture is
  // left to improve.
  anna.player.furniture = pieces.map(({ ClassId, Level }) => ({
    id: ClassId,
    level: Level,
    inUse: false,
    unlock: true,
  }));
  // Tasks that can no longer be done are replaced and not just dropped, so the day still has
  // eight.
  expect(await names()).toHaveLength(8);
  expect(await names()).not.toContain('KEY_DAILY_3');
  expect(await names()).not.toContain('KEY_DAILY_5');

  anna.player.dishes[0]!.level -= 1;
  // One level that is left to raise is not enough for the task to be asked for. With one upgrade
  // made today and one more possible, as below, it is.
  expect(await names()).not.toContain('KEY_DAILY_5');
  await must('/cookbook/Upgrade', { cookbookId: anna.player.dishes[0]!.id });
  anna.player.dishes[0]!.level -= 1;
  expect(await names()).toContain('KEY_DAILY_5');
});

it('brings letters only from guests who have been here', async () => {
  const names = () => anna.player.letters.map(({ id }) => tables.get('Letter', id)!.LetterName);
  const writer = tables.list('Letter').at(-1)!.LetterName;
  // Enters once on each day, as letters come with the days.
  const live = async (days: number) => {
    for (let day = 0; day < days; day++, now += 24 * HOUR) await anna.again();
  };
  // As many days as there are letters, so the last letter would have come by now if its writer did
  // not matter. It comes as soon as the writer has been a guest.
  await live(tables.list('Letter').length);
  expect(names()).not.toContain(writer);
  const guest = tables.list('Customer').find(({ Name }) => Name === writer)!.ID;
  await anna.ask('/development/player', { user: 'Anna', rewards: [[RewardsTypeItem.DINER, guest, 1]] });
  await live(2);
  expect(names().at(-1)).toBe(writer);
});

it('puts waiting chests on the merge board only while there is room left to play', async () => {
  const chest = tables.list('MixGame').find(({ Type }) => Type === 6)!.ID;
  anna.player.merge.waiting = Array(100).fill(chest);
  const { props } = await must('/mixGame/getProps');
  expect(props.filter((prop: unknown) => !prop)).toHaveLength(10);
  // Ten cells stay empty and each of the others takes one chest: on a board of 35 cells, 25 are
  // placed and 75 go on waiting.
  expect(anna.player.merge.waiting).toHaveLength(100 - (props.length - 10));
});

it('raises diners, invites more, and pays special and rich guests', async () => {
  anna.player.diners[0]!.exp = 1000;
  expect(await must('/new_customer/upgrade', { id: 20, isMultipleRewards: false, costType: 0 })).toMatchObject({
    multiRewardSeqData: { curIndex: 1 },
  });
  // The first request has opened a row of several rewards; this one takes the rest for a video,
  // and the diner is at level 2 afterwards.
  await must('/new_customer/upgrade', { id: 20, isMultipleRewards: true, costType: 1 });
  expect(anna.player.diners[0]!.level).toBe(2);

  expect(await must('/new_customer/solicitCustomer')).toMatchObject({ solicitCount: 1, cd: 1800 });
  // The next invitation has to wait 1800 seconds, and the clock has not moved.
  expect(await anna.ask('/new_customer/solicitCustomer')).toEqual({ code: 109 });

  const { ClickNum, ShowTime } = tables.get('Npc', 1103)!;
  // Special guests stay for a certain time, in seconds, and the reward is due after it and with
  // the full number of clicks.
  now += ShowTime[0]! * 1000;
  const visit = { customerId: 1103, clickNum: ClickNum, costType: 0, staffUniqueIdOfOperation: 0 };
  expect(gained(await must('/customer/specialAward', visit))).toMatchObject([{ id: ItemId.COIN }]);
  expect(await must('/rich/info')).toMatchObject({ leftTime: 0 });
  expect(await must('/rich/reject')).toMatchObject({ dayRejectCnt: 1 });
  // A rich guest who was sent away does not come back at once, so an hour passes before the
  // reward.
  now += HOUR;
  expect((await must('/rich/reward', { costType: 1 })).rewardItem[0].nums).toBeGreaterThan(0);
});

it('leaves the dish to a main task that is about to bring it', async () => {
  const task = tables.list('Task').findLast(({ Rewards }) => Rewards.some(([kind]) => kind === RewardsTypeItem.DISH))!;
  const [, dish] = task.Rewards.find(([kind]) => kind === RewardsTypeItem.DISH)!;
  // The player stands one task before the one that gives the dish, and has no dishes, so study
  // could bring it first.
  anna.player.mainTask.id = task.ID - 1;
  anna.player.dishes = [];
  for (let study = 0; study < 200; study++) await must('/cookbook/Study', { roomType: 1 });
  const ids = anna.player.dishes.map(({ id }) => id);
  // More than ten dishes show that the studies did bring something, so the missing one is missing
  // on purpose.
  expect([ids.length > 10, ids.includes(dish!)]).toEqual([true, false]);
});

it('makes a dish of two kinds of ingredients, even of a full and an almost empty one', async () => {
  Object.assign(anna.player.bag, { [ItemId.MEAT]: 30, [ItemId.SEAFOOD]: 1, [ItemId.VEGETABLE]: 0, [ItemId.FRUITS]: 0 });
  await must('/cookbook/Study', { roomType: 1 });
  // Two of meat and one of seafood are used: the single seafood goes in although there was plenty
  // of meat for the whole dish.
  expect(anna.player.bag).toMatchObject({ [ItemId.MEAT]: 28, [ItemId.SEAFOOD]: 0 });
});

it('does not let the player invent again what he has just invented', async () => {
  anna.player.level = 1;
  // What is invented is drawn, so twenty evenings are tried. At level 1, two studies have to give
  // two different dishes; the third only has to be accepted.
  for (let evening = 0; evening < 20; evening++) {
    anna.player.dishes = [];
    await must('/cookbook/Study', { roomType: 1 });
    await must('/cookbook/Study', { roomType: 1 });
    expect(anna.player.dishes).toHaveLength(2);
    await must('/cookbook/Study', { roomType: 1 });
  }
});

it('lets nobody open cells of the research board for nothing', async () => {
  const ROCKET = 8;
  // Cell 0 holds a rocket and the other cells a plain kind, so only opening cell 0 can open others
  // for free.
  const kindAt = (index: number) => (index ? 3 : ROCKET);
  const lay = (stamina: number) => {
    const board = Array.from({ length: 36 }, (_, index) => ({ id: kindAt(index), status: 0 }));
    Object.assign(anna.player.research, { stamina, board });
  };
  const report = (opened: number[], used: number[] = []) => {
    // The client claims 50 stamina with each report. The expected remainder is counted from the 5
    // on the server, so the claim must have no effect.
    const chessboard = opened.map((index) => ({ id: kindAt(index), index, status: 8 }));
    return anna.ask('/chessboard/useChessPiece', { useChessPieceIdList: used, stamina: 50, chessboard });
  };
  // Plain cells cost 1 each. The rocket costs 1 and opens its row: cells 1 and 5 come free with
  // it, while 6 lies in the next row and costs 1 more. Refused reports, for a piece that was not
  // opened or for seven cells with 5 stamina, take nothing.
  const cases = [
    { opened: [6, 7], price: 2 },
    { opened: [0, 1, 5], price: 1 },
    { opened: [0, 1, 6], price: 2 },
    { opened: [6], used: [7], price: 0, code: 3 },
    { opened: [6, 7, 8, 9, 10, 11, 12], price: 0, code: 24 },
  ];
  for (const { opened, used, price, code = 0 } of cases) {
    lay(5);
    expect([(await report(opened, used)).code, anna.player.research.stamina]).toEqual([code, 5 - price]);
  }
  lay(5);
  // A client that asks for its own stamina to be used gets it here, where it is lower than the 5
  // on the server.
  await must('/chessboard/new', { refresh: true, isUseClientStamina: true, stamina: 3 });
  expect(anna.player.research.stamina).toBe(3);
});

it('lets nothing appear in the merge game that was not paid for', async () => {
  const [FARM, BIG_FARM, FISH, GEM, CHEST] = [101, 103, 201, 503, 601];
  // New pieces cost 1 stamina each, and merging is free: four small farms become one big one for
  // nothing. Two big farms out of nothing would be worth eight small ones, more than the 5 stamina
  // there are, hence 24. Chests and a heap of gems cannot be made by playing, hence 3.
  const cases = [
    { before: [], after: [FARM, FISH], price: 2 },
    { before: [FARM, FARM, FARM, FARM], after: [BIG_FARM], price: 0 },
    { before: [FARM], after: [FISH], price: 1 },
    { before: [], after: [BIG_FARM, BIG_FARM], price: 0, code: 24 },
    { before: [], after: [CHEST], price: 0, code: 3 },
    { before: [], after: Array(6).fill(GEM), price: 0, code: 3 },
  ];
  for (const { before, after, price, code = 0 } of cases) {
    const props = Array.from({ length: 35 }, (_, index) =>
      before[index] ? { id: before[index], index, time: 0 } : null,
    );
    Object.assign(anna.player.merge, { props, stamina: 5 });
    // The client reports the whole board, with -1 for an empty cell, where the server keeps null.
    const submitProps = props.map((_, index) => ({ id: after[index] ?? -1, index, time: 0 }));
    const reply = await anna.ask('/mixGame/submitProps', { submitProps, stamina: 5, clickCnt: 0 });
    // The client says that it still has 5 stamina, but the server takes the price from its own
    // number, and nothing when it refuses.
    expect([reply.code, anna.player.merge.stamina]).toEqual([code, 5 - price]);
  }
});

it('plays the research board, the merge game and the toy machine', async () => {
  const { chessboard, stamina } = await must('/chessboard/new', {
    refresh: false,
    isUseClientStamina: false,
    stamina: -1,
  });
  // A plain cell, so that opening it costs just 1 stamina and adds 1 to the progress of its kind.
  const prop = chessboard.find(({ id }: { id: number }) => id === 3);
  const used = { useChessPieceIdList: [prop.index], stamina, chessboard: [{ ...prop, status: 8 }] };
  const after = await must('/chessboard/useChessPiece', used);
  expect(after).toMatchObject({ stamina: stamina - 1, elemMineList: [{ id: 3, progress: 1 }, {}, {}, {}] });

  const game = await must('/mixGame/getProps');
  expect(game.tasks).toHaveLength(3);
  // A piece that gives a reward when it is opened; its cell is reported together with the move.
  const gem = tables.list('MixGame').find(({ Reward }) => Reward.length)!;
  const opened = {
    operateType: 4,
    oldIndex: 5,
    newIndex: -1,
    submitProps: [{ id: gem.ID, index: 5, time: 0 }],
    stamina: game.stamina,
  };
  expect(gained(await must('/mixGame/operate', opened)).length).toBeGreaterThan(0);

  // The pools have to be laid out before the draw, which then brings one reward for each of the
  // five tries.
  await must('/luckyGame/lotteryPools', { refresh: false, costType: 0 });
  expect((await must('/luckyGame/lottery', { lotteryCount: 5 })).rewards).toHaveLength(5);
});

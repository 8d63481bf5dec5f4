/*
 * Tests `Utils` and the reward records against small tables in memory. The tables are loaded once;
 * before each test the framework is set up, the player gets a fixed bag, level and income, and the
 * window manager is spied on. Windows then end up in `opened` instead of on the screen, and tests
 * compare that list with the names and arguments they expect, in order. A test may replace the
 * player's income freely, since the next setup assigns it again, but `introductions` must be put
 * back by the test itself.
 */
import { JsonFile } from '@engine/assets';
import { addBundle } from '@engine/testing';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { initFramework } from '@/framework/init-framework';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { ItemId, ItemType, RewardsTypeItem, UIName } from '@/game/common/vocabulary';
import type { RewardRecord } from './reward-record';
import { countedRewardOf, rewardOf } from './reward-record';
import { Utils } from './utils';

/**
 * The rows hold just the columns needed here, and their ids belong together: flower 7 has item 500
 * as its seed, and its `UnlockType` of 2 marks it as bought. Id 404 is in no table and serves as
 * the missing row.
 */
const tables = {
  Item: [
    { ID: 1, Name: '金币', Type: 1 },
    { ID: 9, Name: '手册', Type: 1, PackageTag: 1, Package: [[1, 50]] },
    { ID: 500, Name: '郁金香种子', Type: 12 },
    { ID: 600, Name: '风铃', Type: 25 },
  ],
  FurnitureLevel: [{ Level: 11, ClassId: 1, Name: '大灶台' }],
  Furniture: [{ ID: 13, Unlockcondition: 3 }],
  GardenV2Flower: [{ ID: 7, FlowerSeed: 500, UnlockType: 2 }],
  GameConfig: [{ Key: 'Coin_Diamond_Conversion', ParamNum: 1.5 }],
  Attribute: [
    { ID: 1, Type: 1, SkillDesc: '', FurnitureDesc: '' },
    { ID: 2, Type: 2, SkillDesc: '', FurnitureDesc: '' },
  ],
};

let opened: unknown[][];

beforeAll(async () => {
  const files = Object.entries(tables).map(([name, rows]) => [name, new JsonFile(rows)]);
  // The bundle has to be there before `Configs.initialize` runs, or the tables could not be found.
  addBundle('configs_bundle', Object.fromEntries(files));
  await Configs.initialize();
});

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // Comes before the spies, so that they sit on the manager that the tests use.
  initFramework();
  opened = [];
  const bag = new Map([
    [ItemId.COIN, 100],
    [ItemId.GEM, 5],
  ]);
  // An id outside the bag gives undefined, which `getItemNums` counts as 0.
  player.item = (id) => (bag.has(id) ? { id, nums: bag.get(id)! } : undefined);
  // One level below the 3 that piece 13 asks for, so that piece is locked.
  player.restaurantLevel = () => 2;
  player.adCoins = () => 150;
  vi.spyOn(Zorv.uiManager, 'show').mockImplementation(async (...args) => void opened.push(args));
  // Noted in the same list as the windows, so a test can see that the screen was cleared before
  // they opened.
  vi.spyOn(Zorv.uiManager, 'closeAll').mockImplementation(() => void opened.push(['closeAll']));
  vi.spyOn(Zorv.uiManager, 'showGroup').mockImplementation(async (group) => {
    // A group is flattened to the shape that `show` records: the name first, then the arguments.
    opened.push(...group.map(({ uiname, args = [] }) => [uiname, ...args]));
  });
});

test('what the bag holds is compared, one item or all of a list', () => {
  expect([Utils.checkCoinEnough(100), Utils.checkCoinEnough(101), Utils.checkItemEnough(999)]).toEqual([
    true,
    false,
    false,
  ]);
  // The gems match the bag exactly, 5 of 5, which must still be enough.
  const costs = [
    { id: ItemId.COIN, nums: 1 },
    { id: ItemId.GEM, nums: 5 },
  ];
  expect([Utils.checkItemEnough(costs), Utils.checkItemEnough([]), Utils.checkItemEnough(null)]).toEqual([
    true,
    false,
    false,
  ]);
});

test('coins follow the restaurant, rounded up once', () => {
  // With 150 coins as the full amount, 1 percent is 1.5 and rounds up to 2. Undefined takes the
  // default of 100 percent.
  expect([undefined, 0, 1, 200].map((percent) => Utils.calcAdCoins(percent))).toEqual([150, 0, 2, 300]);
  player.adCoins = () => 100;
  // Dividing before multiplying would end slightly above 7 and round up to 8.
  expect(Utils.calcAdCoins(7)).toBe(7);
  // 3 gems at a rate of 1.5 are 4.5 coins, rounded up.
  expect(Utils.gemsToGameCurrency(3)).toBe(5);
  // The income is 100 by now, so 200 percent gives 200 coins.
  expect(rewardOf([RewardsTypeItem.COIN, 1, 200])).toEqual({ id: 1, nums: 200, rewardType: RewardsTypeItem.COIN });
  // The first counts 1 because its kind comes alone, the second because item 500 is a seed. The
  // third is an ordinary item and keeps its 4.
  expect([
    countedRewardOf([5, 1, 11]).nums,
    countedRewardOf([1, 500, 4]).nums,
    countedRewardOf([1, 9, 4]).nums,
  ]).toEqual([1, 1, 4]);
});

test('names and kinds come from the table of the kind', () => {
  // The same id 1 is a class of furniture here and the coin item in the next line; the kind alone
  // decides which table is read.
  expect(Utils.getItemNameByType(1, RewardsTypeItem.FURNITURE, 11)).toBe('大灶台');
  expect(Utils.getItemNameByType(1, RewardsTypeItem.ITEM)).toBe('金币');
  expect(Utils.getItemNameByType(404)).toBe('');
  expect(Utils.getFurnitureIcon(1, 12)).toBeUndefined();
  const kinds = [{ id: 600 }, { id: 9 }, { id: 404 }, { id: 404, rewardType: RewardsTypeItem.STAFF }];
  expect(kinds.map((reward) => Utils.getItemTypeByRewradType({ nums: 1, ...reward }))).toEqual([
    ItemType.COLLECTION,
    ItemType.ITEM,
    ItemType.NONE,
    ItemType.STAFF,
  ]);
  expect([Utils.checkItemPackage(9), Utils.checkItemPackage(1)]).toEqual([[{ id: 1, nums: 50 }], null]);
  // The next value of 6 leaves no trace, as attribute 2 has no text to put it in. Attribute 3 has
  // no row.
  expect([Utils.getBuffValueString(1, 5), Utils.getBuffValueString(2, 5, 6), Utils.getBuffValueString(3, 5)]).toEqual([
    '+5',
    '+5%',
    '',
  ]);
});

test('a piece that is still locked leads to the details of the restaurant', () => {
  expect([Utils.checkFurnitureUnlock2(13), Utils.checkFurnitureUnlock(404)]).toEqual([false, false]);
  // Piece 13 was asked about by the silent check, and 404 has no row, so neither opens a window.
  expect(opened).toEqual([]);
  expect(Utils.checkFurnitureUnlock(13)).toBe(false);
  expect(opened).toEqual([[UIName.RESTAURANT_DETAILS]]);
});

/**
 * Piece 13 comes twice: level 2 now stands and level 1 made room for it, so only level 2 is a
 * gain. Piece 14 does not stand either, but nothing took its place, so it stays in the list.
 */
const gain = {
  rewards: [{ id: 1, nums: 50 }],
  furnitureList: [
    { id: 13, level: 2, inUse: true, unlock: true },
    { id: 13, level: 1, inUse: false, unlock: true },
    { id: 14, level: 8, inUse: false, unlock: true },
  ],
  rewardSkins: [114],
  otherRewardChangeInfo: { rewardPetSkins: [3] },
};

test('everything gained is listed, and the reply stays as it came', () => {
  const reply = structuredClone(gain);
  // Two calls on one reply would differ if the first had added anything to its lists.
  expect(Utils.getRewards(reply)).toEqual(Utils.getRewards(reply));
  expect(Utils.getRewards(reply)).toEqual([
    { id: 1, nums: 50 },
    { id: 13, nums: 2, rewardType: RewardsTypeItem.FURNITURE },
    { id: 14, nums: 8, rewardType: RewardsTypeItem.FURNITURE },
    { id: 114, nums: 1, rewardType: RewardsTypeItem.SKIN },
    { id: 3, nums: 1, rewardType: RewardsTypeItem.PET_SKIN },
  ]);
  expect(reply).toEqual(gain);
});

test('what is new is introduced first, on an empty screen', async () => {
  await Utils.showRewards(null);
  await Utils.showRewards({ rewards: [] });
  expect(opened).toEqual([]);
  await Utils.showRewards({ rewards: gain.rewards });
  // `splice(0)` also empties the list, so the next check sees only later windows.
  expect(opened.splice(0)).toEqual([[UIName.REWARDS, gain.rewards]]);

  const { introductions } = player;
  // Keys that are replaced keep their place from the spread. The staff therefore come before the
  // diners below, although they are written after them.
  player.introductions = {
    ...introductions,
    diners: () => [{ uiname: UIName.NEW_DINER, args: ['diner'] }],
    staff: () => [{ uiname: UIName.STAFF_NEW, args: ['staff'] }],
  };
  await Utils.showRewards({ rewards: gain.rewards });
  // The screen is cleared because new staff and new diners are premieres; rewards alone did not do
  // that above.
  expect(opened.map(([name]) => name)).toEqual(['closeAll', UIName.STAFF_NEW, UIName.NEW_DINER, UIName.REWARDS]);
  player.introductions = introductions;
});

// Each row has a label, the reward that is tapped, and the one window expected with its arguments.
// The seed has no `rewardType`, so its kind must come from the item table.
test.each<[string, RewardRecord, unknown[]]>([
  ['a dish', { id: 56, nums: 1, rewardType: RewardsTypeItem.DISH }, [UIName.DISH_MYSTERY_PREVIEW, 56]],
  ['a staff skin', { id: 114, nums: 1, rewardType: RewardsTypeItem.SKIN }, [UIName.STAFF_SIMPLE_PREWIEW, 114, 1, true]],
  [
    'furniture',
    { id: 1, nums: 11, rewardType: RewardsTypeItem.FURNITURE },
    [UIName.BUILDING_DETAILS, tables.FurnitureLevel[0]],
  ],
  [
    'furniture without that level',
    { id: 1, nums: 1, rewardType: RewardsTypeItem.FURNITURE },
    [UIName.ITEM_DETAILS, 1, ItemType.FURNITURE, undefined, 1],
  ],
  ['the seed of a flower that is bought', { id: 500, nums: 1 }, [UIName.FLOWER_DETAILS, 7]],
  ['a plain item', { id: 9, nums: 4 }, [UIName.ITEM_DETAILS, 9, ItemType.ITEM, undefined]],
])('details of %s', async (_, reward, window) => {
  await Utils.showItemDetails(reward);
  expect(opened).toEqual([window]);
});

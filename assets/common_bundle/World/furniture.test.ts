/*
 * Checks the configuration tables against the real assets: whatever a table names must load, and
 * each piece of furniture must hold the nodes, components and motions listed for it. Rows of
 * `FurnitureLevel` become `looks`; their prefabs are loaded, instantiated and searched by `has`.
 * The two broad tests gather what is missing and compare it with an empty list at the end, so one
 * run reports all the gaps it finds. The last two tests pin down a name and a position.
 */
import { Label, loadBundle, type Node, Picture, Prefab, Skeleton, Sprite } from '@engine';
import { expect, test } from 'vitest';
import { SafeSpine } from '@/framework/safe-spine';
import { AdjustLayerComponent } from '@/world/map/adjust-layer-component';
import Collection from '../../configs_bundle/Collection.json';
import Furniture from '../../configs_bundle/Furniture.json';
import FurnitureLevel from '../../configs_bundle/FurnitureLevel.json';

/**
 * A class asks for that component on the node, 'node' asks just that the node exists, and a list
 * asks for motions by name.
 */
type Need = typeof Sprite | typeof Label | typeof AdjustLayerComponent | 'node' | readonly string[];
type Needs = Readonly<Record<string, Need>>;

/**
 * Counts from 0: `numbered('Seat', 4, 'node')` asks for Seat0 to Seat3.
 */
const numbered = (name: string, count: number, need: Need): Needs =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [`${name}${index}`, need]));
const seats = (count: number): Needs => ({ ...numbered('Seat', count, 'node'), ...numbered('Food', count, Sprite) });
/**
 * Kept as a list, since a bare string would not be read as a motion.
 */
const smoke = ['yanwu'];

/** What code looks for in each piece. A list names the motions that it plays there. */
const parts: readonly { ids: readonly number[]; always: Needs; notBuilt?: Needs }[] = [
  { ids: [1], always: numbered('FireEffect', 2, 'node') },
  { ids: [4], always: { Effect: 'node' } },
  {
    ids: [10],
    always: {
      '': AdjustLayerComponent,
      ...numbered('DiningCar3/FoodPoint', 4, Sprite),
      CleanerEffect: smoke,
      DecorationEffect: ['chuizi'],
      BornEffect: ['chuizi'],
    },
    notBuilt: Object.fromEntries(Array.from({ length: 10 }, (_, index) => [`Trash_${index + 1}`, 'node'])),
  },
  { ids: [11], always: { Body: 'node' } },
  { ids: [13, 14, 15, 16, 17, 18], always: { ...seats(4), 'Body/CleanEffect': smoke } },
  { ids: [24], always: { Effect2: ['you', 'man'] } },
  {
    ids: [29],
    always: { ...seats(12), ...numbered('CleanEffect', 12, smoke), Grill: 'node', Body: 'node', UnlockEffect: smoke },
    notBuilt: { 'Body/Unlock/LbLevel': Label },
  },
  {
    ids: [30, 31],
    always: { ...seats(4), CleanEffect: smoke, Body: 'node', UnlockEffect: smoke },
    notBuilt: { 'Body/Unlock/LbLevel': Label },
  },
  { ids: [34], always: { Body: 'node', UnlockEffect: smoke }, notBuilt: { 'Body/Unlock/LbLevel': Label } },
  { ids: [57], always: { Body: 'node', Button: 'node' } },
  {
    ids: [58, 59, 60],
    always: numbered('flower', 3, Sprite),
    notBuilt: {
      'LockedTip/LockedLayout/Level': Label,
      'LockedTip/LockedLayout/Tip': Label,
      'LockedTip/LockedIcon': Sprite,
    },
  },
  { ids: [61], always: { Body: 'node' } },
  { ids: [64], always: { Effect: ['bird_letter', 'bird_throw', 'bird'] } },
  { ids: [68], always: { Icon: 'node', Body: 'node' } },
];

const looks = FurnitureLevel.map(({ ClassId, Level, Pic }) => ({ id: ClassId, level: Level, url: Pic }));

async function load<A extends Prefab | Picture>(url: string, type: abstract new (...args: never[]) => A) {
  const [bundle, path] = url.split('://');
  return (await loadBundle(bundle!)).load(path!, type).catch(() => null);
}

/**
 * Addresses with this folder name pictures; the others are loaded as prefabs.
 */
const isSoil = (url: string) => url.includes('/Textures/');

test('everything that the tables put into the rooms can be built', async () => {
  // Optional columns may be empty, hence the filter; the `Set` below loads an address shared by
  // several rows once.
  const urls = [
    ...Collection.map(({ BaseAssets }) => BaseAssets),
    ...[...Furniture, ...FurnitureLevel].map(({ Pic }) => Pic),
    ...[...Furniture, ...FurnitureLevel].flatMap(({ LongShotAsset, NearShotAsset }) => [LongShotAsset, NearShotAsset]),
  ].filter(Boolean);
  const missing = [];
  for (const url of new Set(urls))
    if (!(await (isSoil(url) ? load(url, Picture) : load(url, Prefab)))) missing.push(url);
  expect(missing).toEqual([]);
});

test.each(parts)('furniture $ids has the parts that code looks for', async ({ ids, always, notBuilt }) => {
  const missing = [];
  for (const { id, level, url } of looks) {
    if (!ids.includes(id)) continue;
    const node = (await load(url, Prefab))!.instantiate();
    // Level 0 is the state before building: it needs the extra parts on top of the usual ones.
    const needs = level === 0 ? { ...always, ...notBuilt } : always;
    for (const [path, need] of Object.entries(needs)) if (!has(node, path, need)) missing.push(`${url} ${path}`);
  }
  expect(missing).toEqual([]);
});

/**
 * An empty path means the root itself, as for the `AdjustLayerComponent` of furniture 10.
 */
function has(root: Node, path: string, need: Need): boolean {
  const node = path ? root.find(path) : root;
  if (!node) return false;
  if (need === 'node') return true;
  // Classes are functions and lists are not, which tells the two apart; the cast just satisfies
  // the compiler.
  if (typeof need === 'function') return node.get(need as typeof Sprite) !== undefined;
  // Without a skeleton or its data there are no motions, so the names asked for count as missing.
  const motions = node.get(Skeleton)?.data?.motions ?? {};
  return node.get(SafeSpine) !== undefined && need.every((motion) => motion in motions);
}

test('the flower warehouse is found by its name', async () => {
  const names = looks
    .filter(({ id }) => id === 39)
    .map(async ({ url }) => (await load(url, Prefab))!.instantiate().name);
  // `Promise.all` keeps the order of the rows, so the table must list exactly levels 1 to 4, in
  // that order.
  expect(await Promise.all(names)).toEqual([1, 2, 3, 4].map((level) => `FlowerMarketLv${level}`));
});

test('awning and dishes hang where the truck stands', async () => {
  const [x, y] = Furniture.find(({ ID }) => ID === 10)!.Coord;
  const truck = (await load('main_unit_bundle://Furniture/FoodTruck_1', Prefab))!.instantiate();
  // Compares x and y alone; other fields of the position may hold anything.
  expect(truck.find('DiningCar3')!.position).toMatchObject({ x, y });
});

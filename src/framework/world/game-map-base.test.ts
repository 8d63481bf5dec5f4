/*
 * Checks the grid arithmetic, the obstacles and the bubbles of a map. Before each test a map is
 * attached to a staged node with three equal layers, then loads one obstacle from a bundle held in
 * memory. The expected numbers depend on the layer size and on the cell size given to `loadMap`.
 */
import { JsonFile } from '@engine/assets';
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { Prefab } from '@engine/prefab';
import { Sprite } from '@engine/sprite';
import { addBundle } from '@engine/testing';
import { Label } from '@engine/text';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameMapBase } from './game-map-base';

/**
 * A root with one child that carries the component; the name lets a test find that child.
 */
const bubble = (component: typeof Sprite | typeof Label, name = '') =>
  new Prefab({
    type: 'node',
    settings: {},
    children: [{ type: 'node', settings: { name }, children: [{ type: component, settings: {}, children: [] }] }],
  });

let map: GameMapBase;

beforeEach(async () => {
  freshGame();
  addBundle('resources', { 'Maps/Room': new JsonFile([{ x: 5, y: 20, z: 0 }]) });
  addBundle('common_bundle', {
    'Bubbles/ProgressBubble': bubble(Sprite, 'Progress'),
    'Bubbles/TextBubble': bubble(Label),
  });
  const node = new Node();
  game.stage.add(node);
  // The size matches the grid: 20 columns of 100 make 2000, and 82 rows at half the cell height of
  // 50 make 2050.
  const layer = () => {
    const child = new Node();
    child.width = 2000;
    child.height = 2050;
    node.add(child);
    return child;
  };
  map = node.attach(GameMapBase, { bubleLayer: layer(), mapLayer: layer(), diningCarLayer: layer() });
  await map.loadMap('Maps/Room', 20, 82, 100, 50);
});

test('cells and positions', () => {
  expect(map.toPosition({ x: 0, y: 0 })).toEqual({ x: -950, y: -1000 });
  // Odd rows shift right by half a cell: 0 + 50 - 1000 + 50 = -900. A row adds 25 in height: 25 -
  // 1025 + 25 = -975.
  expect(map.toPosition({ x: 0, y: 1 })).toEqual({ x: -900, y: -975 });
  const [even, odd] = [map.toPosition({ x: 3, y: 6 }), map.toPosition({ x: 3, y: 7 })];
  // The two conversions are not inverses. Cell (3, 6) lies at (-650, -850); going back, the row is
  // 2 * 175 / 50 = 7 and the column is floor(3.5 - 0.5) = 3.
  expect(map.toGridPosition(even.x, even.y)).toEqual({ x: 3, y: 7 });
  expect(map.toGridPosition(odd.x, odd.y)).toEqual({ x: 4, y: 8 });
});

test('a building blocks the cells under it, as the file does its own', () => {
  const isFree = (x: number, y: number) => map.pathfinder.passable({ x, y });
  map.addEntity(new Node(), { x: 5, y: 10 }, { width: 2, height: 2 });
  // The 2 by 2 footprint is a diamond on the staggered grid: one cell in row 10, two in row 11 and
  // one in row 12.
  expect([isFree(5, 10), isFree(4, 11), isFree(5, 11), isFree(5, 12)]).toEqual([false, false, false, false]);
  expect([isFree(5, 20), isFree(4, 10), isFree(6, 11)]).toEqual([false, true, true]);
});

test('bubbles fill, speak and are used again', () => {
  const progress = map.bubbleManager.createProgressBubble('Common/icon_jinbi', 9, false, true)!;
  const ring = progress.find('Progress')!.get(Sprite)!;
  const run = (seconds: number) => {
    for (let i = 0; i < seconds * 60; i++) game.step();
  };
  run(5.9);
  expect(ring.color).toBe('#8dd16f');
  run(0.2);
  // The colour turns between 5.9 and 6.1 of 9 seconds, about two thirds of the way. The fill is
  // then 6.1 / 9, or 0.68, which rounds to 7 tenths.
  expect([ring.color, Math.round(ring.fill * 10)]).toEqual(['#f15d55', 7]);
  map.bubbleManager.removeBubble(progress);
  expect(progress.parent).toBeNull();
  // A removed bubble leaves its parent but is kept, and the next request gets the same node.
  expect(map.bubbleManager.createProgressBubble('', 1)).toBe(progress);

  const [onRead, onRemoved] = [vi.fn(), vi.fn()];
  map.bubbleManager.createTextBubble('KEY', onRead, 6);
  // Taken away before its time, this bubble must never report that it was read.
  map.bubbleManager.removeBubble(map.bubbleManager.createTextBubble('KEY', onRemoved, 6)!);
  run(6.2);
  expect(onRead).not.toHaveBeenCalled();
  run(0.2);
  expect([onRead.mock.calls.length, onRemoved.mock.calls.length]).toEqual([1, 0]);
  expect(map.bubbleManager.createIconBubble('')).toBeNull();
});

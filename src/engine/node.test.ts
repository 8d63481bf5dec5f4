/*
 * Checks a node's coordinates, sibling order and destruction, partly against the PixiJS containers
 * that draw it. Random trees compare the two sides of the geometry, and small hand-made ones pin
 * exact results. The tests share one `game`, so it is reset before each of them.
 */
import { beforeEach, expect, test } from 'vitest';
import { Camera } from './camera';
import { game } from './game';
import { Node } from './node';
import { seededRandom } from './testing';

beforeEach(() => game.reset());

const names = (node: Node) => node.children.map((child) => child.name).join('');

test('own, world and stage space agree with what PixiJS draws', () => {
  const random = seededRandom(7);
  const between = (low: number, high: number) => low + (high - low) * random();
  // 0 is missing because the way back fails there: `toLocal` would yield the pivot's coordinate
  // whatever point went in.
  const scales = [-1, 1, 0.5, 2];
  for (let tree = 0; tree < 200; tree++) {
    const eye = new Node();
    game.scene.add(eye);
    const camera = tree % 2 ? eye.attach(Camera, { halfHeight: between(300, 3000) }) : null;
    let node = game.scene;
    for (let depth = 0; depth < 6; depth++) {
      const child = new Node();
      node.add(child);
      // Just the top of the chain gets the camera, since the nodes above a shown one must stand
      // unmoved.
      if (depth === 0) child.camera = camera;
      child.angle = between(-180, 180);
      child.position = { x: between(-500, 500), y: between(-500, 500) };
      child.scaleX = scales[Math.floor(between(0, 4))]!;
      child.scaleY = scales[Math.floor(between(0, 4))]!;
      child.pivotX = between(-50, 50);
      child.pivotY = between(-50, 50);
      node = child;
    }
    eye.position = { x: between(-900, 900), y: between(-900, 900) };
    game.step();

    const point = { x: between(-100, 100), y: between(-100, 100) };
    const world = node.toWorld(point);
    const stage = camera ? camera.toStage(world) : world;
    // PixiJS counts y downwards, so y changes its sign on the way in and again on the result.
    const drawn = node.container.toGlobal({ x: point.x, y: -point.y });
    expect(stage.x).toBeCloseTo(drawn.x, 4);
    expect(stage.y).toBeCloseTo(-drawn.y, 4);
    const back = node.toLocal(world);
    expect(back.x).toBeCloseTo(point.x, 4);
    expect(back.y).toBeCloseTo(point.y, 4);
  }
});

test('points pass from a mirrored child through the camera to the screen', () => {
  const diner = new Node();
  const hat = new Node();
  diner.add(hat);
  diner.position = { x: 300, y: -100 };
  diner.scaleX = -1;
  hat.position = { x: 20, y: 120 };
  // The mirror turns the hat's x of 20 into 300 − 20 = 280; y is −100 + 120 = 20.
  expect(hat.toWorld()).toEqual({ x: 280, y: 20 });
  expect(hat.toLocal({ x: 270, y: 25 })).toEqual({ x: 10, y: 5 });
  const eye = new Node();
  eye.x = 100;
  const camera = eye.attach(Camera, { halfHeight: 1920 });
  expect(camera.toStage(hat.toWorld())).toEqual({ x: 90, y: 10 });
  expect(camera.toWorld({ x: 90, y: 10 })).toEqual({ x: 280, y: 20 });
  hat.width = 40;
  hat.height = 10;
  hat.anchorX = 0;
  // With anchorX 0 the hat spans 20 to 60 in the diner, which the mirror turns into 240 to 280 in
  // the world.
  expect(hat.bounds()).toEqual({ x: 240, y: 15, width: 40, height: 10 });
  expect(hat.bounds(diner)).toEqual({ x: 20, y: 115, width: 40, height: 10 });
});

test('ranks rule over the order of siblings, on the screen too', () => {
  const parent = new Node();
  const [a, b, c, top] = ['a', 'b', 'c', 'T'].map((name) => new Node(name)) as [Node, Node, Node, Node];
  top.rank = 2;
  for (const node of [top, a, b, c]) parent.add(node);
  expect(names(parent)).toBe('abcT');
  parent.add(a);
  expect(names(parent)).toBe('bcaT');
  // Index 0 cannot beat rank 2: the place moves up past every sibling of a lower rank, so `top`
  // stays in front.
  parent.add(top, 0);
  parent.add(a, 1);
  expect(names(parent)).toBe('bacT');
  parent.arrange([top, c, b, a]);
  expect(names(parent)).toBe('cbaT');
  b.rank = 3;
  expect(names(parent)).toBe('caTb');
  const seen = parent.children;
  // Each detach gives the parent a new array, so this loop still meets all four.
  for (const child of parent.children) child.detach();
  expect([seen.length, parent.children.length, parent.container.children.length]).toEqual([4, 0, 0]);
  for (const child of seen) parent.add(child);
  expect(parent.container.children).toEqual(parent.children.map((child) => child.container));
  expect(() => a.add(parent)).toThrow('below itself');
});

test('a destroyed node leaves the tree at once and stays harmless', () => {
  const parent = new Node('parent');
  const child = new Node('child');
  parent.add(child);
  game.scene.add(parent);
  // `destroy` takes the branch out without emitting this event, so a call here fails the test.
  child.on('parentchange', () => expect.unreachable());
  parent.destroy();
  expect([parent.alive, child.alive, game.scene.children.length]).toEqual([false, false, 0]);
  game.step();
  expect(child.container.destroyed).toBe(true);
  child.position = { x: 1, y: 2 };
  child.scale = 3;
  child.angle = 4;
  child.opacity = 5;
  child.active = false;
  child.pivotX = 6;
  // `add` returns at once if either node is dead, so neither this call nor the next changes a
  // tree.
  child.add(new Node());
  game.scene.add(child);
  child.destroy();
  expect([child.x, game.scene.children.length]).toEqual([1, 0]);
});

/*
 * Checks contacts and point lookups of colliders through the real game loop: `body` puts a node of
 * 100 by 100 into the scene, and contacts are looked for as `game.step()` runs. The distances lie
 * just inside or outside the limit, so a change of shape or size in `body` shifts what the tests
 * expect.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Collider, collidersAt } from './collider';
import { Component } from './component';
import { game } from './game';
import { Node } from './node';

beforeEach(() => game.reset());

function body(name: string, settings: Partial<Collider>, x = 0): Collider {
  const node = new Node(name);
  node.width = node.height = 100;
  node.x = x;
  game.scene.add(node);
  return node.attach(Collider, settings);
}

test('both nodes hear when a collider meets a tag it names, and when it leaves or is gone', () => {
  const log: string[] = [];
  const diner = body('diner', { tag: 2 });
  const cat = body('cat', { tag: 3, meets: [2], shape: { x: 0, y: 0, radius: 50 } }, 300);
  body('stool', { tag: 4 });
  for (const { node } of [diner, cat]) {
    node.on('contactstart', (own, other) => log.push(`${own.node.name} meets ${other.node.name}`));
    node.on('contactend', (own, other) => log.push(`${own.node.name} leaves ${other.node.name}`));
  }
  // Emptying the log on return leaves each call with the news of its own step.
  const heardAt = (x: number) => {
    cat.node.x = x;
    game.step();
    return log.splice(0);
  };
  // Half the diner's box and the cat's radius make 50 + 50 = 100, so 101 is apart and 99 touches.
  // The stool overlaps too, but nobody names its tag.
  expect(heardAt(101)).toEqual([]);
  expect(heardAt(99)).toEqual(['cat meets diner', 'diner meets cat']);
  expect(heardAt(50)).toEqual([]);
  diner.enabled = false;
  expect(heardAt(50)).toEqual(['cat leaves diner', 'diner leaves cat']);
  diner.enabled = true;
  expect(heardAt(50)).toEqual(['cat meets diner', 'diner meets cat']);
  cat.node.destroy();
  expect(heardAt(50)).toEqual(['diner leaves cat']);
});

test('a circle and a turned polygon touch at their nearest corner only', () => {
  let meetings = 0;
  const tile = body('tile', { tag: 1 });
  tile.shape = [
    { x: 0, y: 50 },
    { x: 100, y: 0 },
    { x: 0, y: -50 },
    { x: -100, y: 0 },
  ];
  // The long corners now point up and down, to (0, 100) and (0, -100). The ball at (45, 45) is
  // about 15.7 from the nearest edge, more than its radius of 10; at (0, 105) it is 5 from the
  // corner.
  tile.node.angle = 90;
  const ball = body('ball', { meets: [1], shape: { x: 0, y: 0, radius: 10 } });
  ball.node.on('contactstart', () => meetings++);
  ball.node.position = { x: 45, y: 45 };
  game.step();
  expect(meetings).toBe(0);
  ball.node.position = { x: 0, y: 105 };
  game.step();
  expect(meetings).toBe(1);
});

test('a point finds the colliders over it, the longest enabled first', () => {
  const first = body('first', {});
  const second = body('second', {
    shape: [
      { x: 0, y: 0 },
      { x: 50, y: 0 },
      { x: 0, y: 50 },
    ],
  });
  expect(collidersAt({ x: 10, y: 10 })).toEqual([first, second]);
  // The triangle ends where x + y = 50, and 40 + 40 lies beyond.
  expect(collidersAt({ x: 40, y: 40 })).toEqual([first]);
  first.enabled = false;
  first.enabled = true;
  expect(collidersAt({ x: 10, y: 10 })).toEqual([second, first]);
});

test('who appears right beside somebody hears of it once its listeners are there', () => {
  const heard: string[] = [];
  class Nose extends Component {
    override start() {
      this.node.on('contactstart', (_, other) => heard.push(other.node.name));
    }
  }
  body('cat', { tag: 3, meets: [2] });
  game.step();
  body('diner', { tag: 2 }).node.attach(Nose);
  game.step();
  game.step();
  expect(heard).toEqual(['cat']);
});

test('nobody looks closely at those who are far away', () => {
  const outline = vi.spyOn(Collider.prototype, 'outline');
  body('cat', { tag: 3, meets: [2] });
  // Turned by 45 degrees a box reaches about 71 sideways, so even the one at 150 stays clear of
  // the cat's 50.
  for (const x of [150, 300, -200]) body('diner', { tag: 2 }, x).node.angle = 45;
  game.step();
  game.step();
  expect(outline).not.toHaveBeenCalled();
});

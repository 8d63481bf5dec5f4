/*
 * Checks how entities show by room, are looked up, hear events, keep one bubble and walk. A helper
 * puts a node on the stage and registers an entity with the manager; where special behaviour is
 * needed, a test subclasses `Entity` or `MovementEntity`. Bubbles come from a stub whose promises
 * are settled by hand, so the test picks the order of arrival. `freshGame` runs before each test
 * because the tests go through the shared `Zorv` managers.
 */
import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import { Node } from '@engine/node';
import { tapOn } from '@engine/testing';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import type { BubbleSource } from './bubble-holder';
import { Entity, type NotificationInterest } from './entity';
import { MovementEntity } from './movement-entity';
import { Pathfinding } from './pathfinding';

const CLOUDS_OPEN = 100;
const FURNITURE = 1;

beforeEach(() => freshGame());

/**
 * The room is on the node before the entity is added, so the manager can judge by it at once.
 * Without `room` the entity is expected to stay hidden.
 */
function entity(id: number, room?: number): Entity {
  const node = new Node();
  node.GameMapType = room;
  game.stage.add(node);
  const created = new Entity(node, id, { x: 0, y: 0 }, FURNITURE);
  Zorv.entityManager.addEntity(created);
  return created;
}

describe('EntityManager', () => {
  test('shows entities in their own room only, but never hides tables', () => {
    // The four share one type, so what exempts the table is its id 15: it lies in room 1 and still
    // shows after room 2 opens.
    const [stove, grill, table, roomless] = [entity(1, 1), entity(2, 2), entity(15, 1), entity(3)];
    const shown = () => [stove, grill, table, roomless].map(({ node }) => node.active);
    expect(shown()).toEqual([true, false, true, false]);
    Zorv.eventManager.emit(CLOUDS_OPEN, 2);
    expect(shown()).toEqual([false, true, true, false]);
  });

  test('finds the first of a kind, with growing identities', () => {
    const [first, second] = [entity(7), entity(7)];
    expect(second.objectId).toBeGreaterThan(first.objectId);
    expect(Zorv.entityManager.getEntityByTypeAndId(FURNITURE, 7)).toBe(first);
    // Removal goes by `objectId`, so the second entity survives although type and id are the same.
    first.destroySelf();
    expect(Zorv.entityManager.getEntityByTypeAndId(FURNITURE, 7)).toBe(second);
    expect([first.isDestroy, first.node.alive]).toEqual([true, false]);
  });
});

describe('Entity', () => {
  test('hears its events and taps until it ends, also on a new node', () => {
    const heard: string[] = [];
    class Lamp extends Entity {
      override listNotificationInterests(): NotificationInterest[] {
        // The handler must be a method, not an arrow function in a field: the base constructor
        // asks for this list before subclass fields exist, and `onDestroy` asks again and needs
        // the same function to unsubscribe.
        return [{ eventType: CLOUDS_OPEN, handler: this.onCloudsOpen }];
      }
      override onTouchEnd() {
        heard.push('tap');
      }
      private onCloudsOpen(room: number) {
        heard.push(`${this.id} ${room}`);
      }
    }
    const lamp = new Lamp(new Node(), 7, { x: 0, y: 0 }, FURNITURE);
    const node = new Node();
    node.width = node.height = 50;
    game.stage.add(node);
    lamp.changeSkin(node);
    tapOn(node);
    Zorv.eventManager.emit(CLOUDS_OPEN, 1);
    // Called directly because the lamp was never added to the manager. The event for room 2 must
    // then go unheard.
    lamp.onDestroy();
    Zorv.eventManager.emit(CLOUDS_OPEN, 2);
    expect(heard).toEqual(['tap', '7 1']);
  });

  test('keeps the bubble asked for last, whichever arrives first', async () => {
    const arrivals = new Map<string, (bubble: Node) => void>();
    const remove = vi.fn();
    // Stores the resolver under the text key, so calling it later makes that bubble arrive.
    const createText = (key: string) => new Promise<Node>((arrive) => arrivals.set(key, arrive));
    Entity.bubbles = { createText, remove } as unknown as BubbleSource;
    const chef = entity(1);
    chef.talk('first');
    chef.talk('second');
    const [first, second] = [new Node(), new Node()];
    game.stage.add(second);
    arrivals.get('second')!(second);
    await game.run(1 / 60);
    arrivals.get('first')!(first);
    await game.run(1 / 60);
    expect(chef.bubble).toBe(second);
    // The late bubble is handed back to the source instead of replacing the current one.
    expect(remove.mock.calls).toEqual([[first]]);

    chef.node.position = { x: 10, y: 5 };
    chef.update(0);
    // 5 from the node plus the bubble height of 220 gives 225.
    expect(second.position).toEqual({ x: 10, y: 225 });

    // Lets the entity come to rest, after which it needs no updates. The bubble then follows the
    // new node because `changeSkin` wakes the entity.
    await game.run(0.1);
    const renewed = new Node();
    renewed.x = 40;
    game.stage.add(renewed);
    chef.changeSkin(renewed);
    await game.run(0.1);
    expect(second.position).toEqual({ x: 40, y: 220 });
  });
});

test('an entity walks round an obstacle and arrives once', () => {
  const pathfinding = new Pathfinding();
  pathfinding.init(9, 9);
  // Blocks columns 0 to 7 in rows 4 and 5 of the 9 by 9 grid, which leaves column 8 as the way
  // through.
  for (let x = 0; x < 8; x++) for (const y of [4, 5]) pathfinding.addObstacle({ x, y });
  const visited = new Set<string>();
  class Walker extends MovementEntity {
    protected readonly gameMap = {
      toGridPosition: (x: number, y: number) => ({ x: x / 100, y: y / 100 }),
      toPosition: ({ x, y }: Point) => ({ x: x * 100, y: y * 100 }),
      aStarSearch: (from: Point, to: Point) => pathfinding.aStarSearch(from, to),
    };
  }
  const node = new Node();
  node.position = { x: 100, y: 200 };
  game.stage.add(node);
  const walker = new Walker(node, 1, { x: 0, y: 0 }, 2);
  Zorv.entityManager.addEntity(walker);
  const arrived = vi.fn();
  walker.move({ x: 1, y: 7 }, arrived);
  // The limit of 3600 frames makes a walker that never arrives fail the checks below instead of
  // looping for ever.
  for (let frame = 0; frame < 60 * 60 && walker.isMoveing; frame++) {
    game.step();
    // Counts a cell when a frame ends exactly on it, so the walker has to stop on the cell's
    // position rather than step over it.
    if (node.x % 100 === 0 && node.y % 100 === 0) visited.add(`${node.x / 100},${node.y / 100}`);
  }
  expect(node.position).toEqual({ x: 100, y: 700 });
  expect(visited).toContain('8,4');
  expect(arrived).toHaveBeenCalledOnce();

  // It already stands on the target cell, so the callback is due at once, without another frame.
  walker.move({ x: 1, y: 7 }, arrived);
  expect(arrived).toHaveBeenCalledTimes(2);
});

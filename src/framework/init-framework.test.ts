/*
 * Checks the framework as a whole: what a reset replaces and what it keeps, the order in which
 * systems are created and updated, and how failures are contained. Small systems write their class
 * names into one shared list, so the list shows who was updated and in which order. The list is
 * not emptied between tests; each test that reads it clears it just before the frame it looks at.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { expect, test, vi } from 'vitest';
import { freshGame } from './fresh-game';
import { GameSystem } from './game-system';
import { GameSystemComponent } from './game-system-component';
import { resetFramework } from './init-framework';
import { Injectable, Injector } from './injector';
import { SystemBase } from './system-base';
import { Entity } from './world/entity';

const updated: string[] = [];

class Reporter extends SystemBase {
  override onUpdate() {
    // The name is that of the subclass, so one method serves all three systems.
    updated.push(this.constructor.name);
  }
}
@Injectable
class Tasks extends Reporter {}
@Injectable
class Dishes extends Reporter {}
/**
 * Not marked as injectable, so it comes into being when a test asks GameSystem for it.
 */
class World extends Reporter {}

test('a reset builds a new namespace around the same singletons and keeps the subscriptions', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  freshGame();
  // A copy of the members, to compare them one by one with those of the new namespace.
  const before = { ...Zorv };
  const namespace = Zorv;
  const heard = vi.fn();
  Zorv.eventManager.on('7', heard);
  resetFramework();
  expect(Zorv).not.toBe(namespace);
  for (const [member, value] of Object.entries(before)) {
    // initFramework makes this object anew on each call; the other members are the same classes
    // and instances as before.
    if (member !== 'BindingMarkers') expect(Zorv[member as keyof typeof Zorv]).toBe(value);
  }
  // The number 7 reaches the listener of '7', and the sixth argument is not passed on.
  Zorv.eventManager.emit(7, 1, 2, 3, 4, 5, 6);
  expect(heard).toHaveBeenCalledExactlyOnceWith(1, 2, 3, 4, 5);
});

test('systems are created in the listed order, updated in that of their creation, and survive a scene', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  freshGame();
  // The reverse of the order in which the classes are declared, so the result shows that this list
  // decides.
  Injector.arrange([Dishes, Tasks]);
  const node = new Node('GameSystemComponent');
  node.attach(GameSystemComponent);
  game.scene.add(node);
  game.step();
  // Asked for after the frame that created the listed systems, so World is updated last.
  GameSystem.get(World);
  updated.length = 0;
  // The component has moved its node from the scene to the stage in start(), so it goes on
  // updating the systems.
  game.scene.destroy();
  game.step();
  expect(updated).toEqual(['Dishes', 'Tasks', 'World']);
});

test('a system or entity that fails does not hold up the others', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const report = vi.spyOn(host, 'reportError').mockImplementation(() => {});
  freshGame();
  // World is created before Tasks, so it fails first and Tasks shows whether the loop goes on.
  vi.spyOn(GameSystem.get(World), 'onUpdate').mockImplementation(() => {
    throw new Error('no world');
  });
  GameSystem.get(Tasks);
  updated.length = 0;
  GameSystem.update(1);
  expect(updated).toEqual(['Tasks']);

  const [broken, sound] = [1, 2].map((id) => new Entity(new Node(), id, { x: 0, y: 0 }, 1)) as [Entity, Entity];
  // The broken entity is added first, so that its failure comes before the sound one's turn.
  for (const entity of [broken, sound]) Zorv.entityManager.addEntity(entity);
  vi.spyOn(broken, 'update').mockImplementation(() => {
    throw new Error('no leg');
  });
  const update = vi.spyOn(sound, 'update');
  game.step();
  expect(update).toHaveBeenCalledOnce();
  expect(report.mock.calls).toEqual([[new Error('no world')], [new Error('no leg')]]);
  report.mockRestore();
});

test('there is one system of a class until it is removed', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const world = GameSystem.get(World);
  GameSystem.add(World);
  expect(GameSystem.get(World)).toBe(world);
  GameSystem.remove(World);
  // The second removal finds nothing and reports it instead of throwing.
  GameSystem.remove(World);
  expect(error.mock.calls).toEqual([['System World already exists!'], ['System World not exists!']]);
  // Asking again after the removal creates another instance.
  expect(GameSystem.get(World)).not.toBe(world);
});

/*
 * Runs `dress` against a mocked loader and compares the skin names that reach `setSkin`. The first
 * test follows which colouring each actor in a room gets and keeps; the second settles two loads
 * in reverse order, to show that only the last request counts.
 */
import { Node } from '@engine/node';
import { SkeletonData } from '@engine/skeleton';
import { expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { RoomType } from '@/game/common/vocabulary';
import { Actor } from './actor';
import { ActorManager } from './actor-manager';
import { dress } from './dress';

test('two of a kind in one room look different, and stay who they are in other clothes', async () => {
  freshGame();
  const skins = { default: {}, 'default/2': {}, gala: {}, 'gala/2': {}, crown: {} };
  vi.spyOn(Zorv.resourceManager, 'loadSync').mockResolvedValue(new SkeletonData({ skins, motions: {} }));
  const actors: Actor[] = [];
  // The mock hands out this very array, so actors pushed later by `come` are seen too.
  vi.spyOn(GameSystem.get(ActorManager), 'getActorsByType').mockReturnValue(actors);

  const come = (gameMapType: RoomType) => {
    const actor = new Node().attach(Actor, { renderer: new Node(), gameMapType });
    actors.push(actor);
    return actor;
  };
  const wears = async (actor: Actor, skin?: string) => {
    const setSkin = vi.spyOn(actor, 'setSkin');
    await dress(actor, 'anna', skin);
    // The spy stays on the actor between calls, hence the last call; its second argument is the
    // skin with its colouring.
    return setSkin.mock.lastCall![1];
  };
  const [first, second, elsewhere] = [RoomType.KITCHEN, RoomType.KITCHEN, RoomType.BBQ].map(come);
  expect(await wears(first!)).toBe('default');
  expect(await wears(second!)).toBe('default/2');
  expect(await wears(elsewhere!)).toBe('default');
  // "/2" is kept because "gala/2" exists; "crown" has no such colouring, so the plain one is left.
  expect(await wears(second!, 'gala')).toBe('gala/2');
  expect(await wears(second!, 'crown')).toBe('crown');
});

test('who changes twice wears the last, even if the first takes longer to load', async () => {
  freshGame();
  const data = new SkeletonData({ skins: { default: {} }, motions: {} });
  const arrivals = new Map<string, (data: SkeletonData) => void>();
  vi.spyOn(Zorv.resourceManager, 'loadSync').mockImplementation(
    (url) => new Promise((resolve) => arrivals.set(url, resolve as () => void)),
  );
  const actor = new Node().attach(Actor, { renderer: new Node(), gameMapType: RoomType.KITCHEN });
  const setSkin = vi.spyOn(actor, 'setSkin').mockResolvedValue();
  const changes = [dress(actor, 'gala'), dress(actor, 'apron')];
  arrivals.get('apron')!(data);
  // By now "apron" is wanted, so this late arrival must end without a `setSkin` call.
  arrivals.get('gala')!(data);
  await Promise.all(changes);
  expect(setSkin.mock.calls).toEqual([['apron', 'default']]);
});

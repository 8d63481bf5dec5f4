/*
 * Checks that the functions in three hook objects have been replaced by the time a game has begun.
 * They are remembered before the scripts load and compared by identity after `startGame`.
 */
import { expect, test } from 'vitest';

/**
 * Flattens nested hooks into dotted names: `{ a: { b: f } }` gives `['a.b', f]`.
 */
function membersOf(hooks: object): [name: string, answer: unknown][] {
  return Object.entries(hooks).flatMap(([name, member]) => {
    if (typeof member === 'function') return [[name, member]];
    return membersOf(member).map(([inner, answer]): [string, unknown] => [`${name}.${inner}`, answer]);
  });
}

const remember = (hooks: object) => ({ hooks, first: new Map(membersOf(hooks)) });

// What lower layers ask and higher ones answer, in this order: a module may bring answers for those before it.
const places = [
  remember((await import('@/game/common/player')).player),
  remember((await import('@/game/widgets/messages')).messages),
  remember((await import('@/services/flowers-planting')).garden),
];
// Imported here and not at the top, since a static import would run before the first answers are
// remembered.
await import('./scripts');
const { startGame } = await import('@test/fixtures/tutorial');

test('whatever the lower layers ask is answered once the game has begun', async () => {
  await startGame({ level: 5 });
  const open = places.flatMap(({ hooks, first }) =>
    membersOf(hooks).flatMap(([name, answer]) => (answer === first.get(name) ? [name] : [])),
  );
  expect(open).toEqual([]);
});

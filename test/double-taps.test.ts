/*
 * Taps each button twice at the same place, 0.7 seconds apart, and collects those where the second
 * tap meets something else and leaves fewer of an item in the bag.
 */
import { game } from '@engine/game';
import { fingerOn, middleOf } from '@engine/testing';
import { expect, test } from 'vitest';
import { everyButton, openWithPlenty, takerAt } from './fixtures/every-button';

/** Seconds. Whoever sees nothing happen taps again. */
const PAUSE = 0.7;

test('where the second of two taps meets something else, it costs nothing', async () => {
  const session = await openWithPlenty();
  const costly: string[] = [];
  let met = 0;
  for await (const { button, path } of everyButton()) {
    const tapThere = fingerOn(button.node);
    const place = middleOf(button.node);
    const first = takerAt(place);
    tapThere();
    await game.run(PAUSE);
    const isOther = takerAt(place) !== first;
    // Copied after the first tap, so that what the first one rightly costs is not held against the
    // second.
    const before = { ...session.player.bag };
    tapThere();
    await game.run(1);
    const isPaid = Object.entries(before).some(([id, nums]) => session.player.bag[Number(id)]! < nums!);
    if (isOther) met++;
    if (isOther && isPaid) costly.push(path);
  }
  expect(costly).toEqual([]);
  expect(met).toBeGreaterThan(100);
}, 180_000);

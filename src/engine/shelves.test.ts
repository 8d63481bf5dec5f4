/*
 * Packs rectangles into a 512 square for 5000 turns, giving the longest held ones back, and
 * compares what is held pixel by pixel every hundredth turn.
 */
import { expect, test } from 'vitest';
import { Shelves, type Spot } from './shelves';
import { seededRandom } from './testing';

test('nothing lies on anything else, and what is left behind is taken again', () => {
  const random = seededRandom(1);
  const side = 512;
  const shelves = new Shelves(side);
  const held = new Set<Spot & { height: number }>();
  const sizes = () => 5 + Math.floor(random() * 90);
  let refused = 0;
  for (let turn = 0; turn < 5000; turn++) {
    const [width, height] = [sizes(), sizes()];
    const spot = shelves.take(width, height);
    if (spot) held.add({ ...spot, height });
    else refused++;
    // A set keeps insertion order, so its first entry is the oldest. Sizes run from 5 to 94, so a
    // refusal means that something is held.
    if (held.size > 60 || !spot) {
      const [first] = held;
      held.delete(first!);
      shelves.leave(first!);
    }
    if (turn % 100) continue;
    const pixels = new Set<number>();
    let area = 0;
    for (const { x, y, width, height } of held) {
      expect(x + width).toBeLessThanOrEqual(side);
      expect(y + height).toBeLessThanOrEqual(side);
      area += width * height;
      for (let row = y; row < y + height; row++) for (let at = x; at < x + width; at++) pixels.add(row * side + at);
    }
    // A pixel covered twice counts once here but twice in `area`.
    expect(pixels.size).toBe(area);
  }
  expect(refused).toBeLessThan(500);

  // A full square fits only after every shelf is gone.
  for (const spot of held) shelves.leave(spot);
  expect(shelves.take(side, side)).toEqual({ x: 0, y: 0, width: side });
});

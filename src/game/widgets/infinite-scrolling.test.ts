/*
 * Moves a strip through 500 uneven frames and checks after each that its halves still join up.
 */
import { Node } from '@engine/node';
import { expect, test } from 'vitest';
import { InfiniteScrolling } from './infinite-scrolling';

test('the halves follow each other without a gap, whatever the frame takes', () => {
  const strip = new Node();
  strip.width = 1000;
  const [first, second] = [new Node(), new Node()];
  second.x = 1000;
  const scrolling = strip.attach(InfiniteScrolling, { bgScroll1: first, bgScroll2: second, moveSpeed: 130 });
  // Frames last 0 to 0.6 seconds, at most 78 pixels each. Together they cover about 19,400 pixels,
  // so the halves change places many times.
  for (const seconds of Array.from({ length: 500 }, (_, frame) => (frame % 7) / 10)) {
    scrolling.update(seconds);
    expect(Math.abs(first.x - second.x)).toBeCloseTo(1000);
    expect(Math.min(first.x, second.x)).toBeGreaterThan(-1000);
  }
});

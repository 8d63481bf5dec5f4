/*
 * Checks `flipRows` on three rows of two pixels, eight bytes each: bytes 0–7 end up last.
 */
import { expect, test } from 'vitest';
import { flipRows } from './flip-rows';

test('the last row comes first, its pixels in their order', () => {
  const pixels = Uint8Array.from({ length: 24 }, (_, i) => i);
  expect([...flipRows(pixels, 2)]).toEqual([...pixels.slice(16), ...pixels.slice(8, 16), ...pixels.slice(0, 8)]);
});

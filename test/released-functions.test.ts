import { expect, test } from 'vitest';
import { windows } from '@/boot/windows';
import { gates } from '@/ui/restaurant/function-gates';
import { unreleased } from '../server/functions';

test('the server opens each function of the main screen as soon as its window is there', () => {
  const released = new Set(windows().map(([name]) => name));
  const forgotten = Object.entries(gates).filter(
    ([, { func, event = func, window }]) => released.has(window) && unreleased.includes(event),
  );
  expect(forgotten.map(([button]) => `server/functions.ts still closes ${button}`)).toEqual([]);
});

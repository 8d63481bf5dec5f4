/*
 * Pins down which addresses `safeGate` hands back unchanged and which it refuses.
 */
import { expect, test } from 'vitest';
import { safeGate } from './safe-gate';

test.each(['https://gate.game.example', 'http://127.0.0.1:5173', 'http://localhost'])('%s is safe', (address) => {
  expect(safeGate(address)).toBe(address);
});

// The second address only begins like a local one, as host names are compared whole. The third is
// local, but not HTTP.
test.each(['http://gate.game.example', 'http://127.0.0.1.game.example', 'ftp://localhost'])(
  '%s is refused',
  (address) => {
    expect(() => safeGate(address)).toThrow('HTTPS');
  },
);

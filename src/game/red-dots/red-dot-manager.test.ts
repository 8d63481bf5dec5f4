/*
 * Checks how a status written to one node travels up its tree and who hears of it. Each test gets
 * a manager of its own, made without `getInstance`, so no status or listener is carried over.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RedDotManager } from './red-dot-manager';

let dots: RedDotManager;
/**
 * Gives `undefined` for an unknown name, so an expected `false` also proves that the node exists.
 */
const shown = (name: string) => dots.getNode(name)?.status;

beforeEach(() => {
  dots = new RedDotManager();
  dots.init();
});

test('a dot shows on everything above it until the last one is gone', () => {
  dots.setStatus('shop.gift.super', true);
  dots.setStatus('shop.goods', true);
  expect([shown('shop.gift'), shown('shop')]).toEqual([true, true]);
  // `shop.gift` has no child left that shows, but `shop` still has `shop.goods`.
  dots.setStatus('shop.gift.super', false);
  expect([shown('shop.gift'), shown('shop')]).toEqual([false, true]);
});

test('what is set above holds until something below it is set', () => {
  dots.setStatus('shop.goods', true);
  dots.setStatus('shop', false);
  expect(shown('shop')).toBe(false);
  // Even writing `false` makes `shop` look at its children again, and `shop.goods` still shows.
  dots.setStatus('shop.gift.help', false);
  expect(shown('shop')).toBe(true);
});

test('the one listener of a dot hears its state at once, then every write, with the type of its own', () => {
  const [replaced, listener, above] = [vi.fn(), vi.fn(), vi.fn()];
  dots.setStatus('collectible.bbq', true, 1);
  dots.addListener('collectible.bbq', replaced);
  dots.addListener('collectible.bbq', listener);
  dots.addListener('collectible', above);
  dots.setStatus('collectible.bbq', true, 1);
  expect(replaced).toHaveBeenCalledTimes(1);
  expect(listener.mock.calls).toEqual(Array(2).fill([true, 'collectible.bbq', 1]));
  // The type 1 stays with the node that was written; nodes above are set without a type and get 0.
  expect(above.mock.calls).toEqual(Array(2).fill([true, 'collectible', 0]));

  dots.removeListener('collectible.bbq');
  dots.setStatus('collectible.bbq', false);
  expect(listener).toHaveBeenCalledTimes(2);
});

test('113 names in 33 trees; the rest is reported and changes nothing', () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(dots.redDotKeys).toHaveLength(33);
  dots.setStatus('notice.official', true);
  expect(shown('menu.notice')).toBe(false);
  dots.setStatus('story.customer', true);
  expect(report).toHaveBeenCalledExactlyOnceWith('[getNode] reddot not find key: story.customer');
});

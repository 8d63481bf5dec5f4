/*
 * One emit during which listeners add, remove and throw, then a second that shows who is left.
 */
import { expect, test } from 'vitest';
import { Emitter } from './emitter';
import { host } from './host';

test('listeners hear an event in their order, whatever they add, remove or throw meanwhile', () => {
  const emitter = new Emitter<{ ring: [times: number]; rest: [] }>();
  const heard: string[] = [];
  const errors: unknown[] = [];
  host.reportError = (error) => errors.push(error);
  const owner = { name: 'door' };
  const late = () => heard.push('late');
  const removed = () => heard.push('removed');
  function named(this: typeof owner, times: number) {
    heard.push(`${this.name} ${times}`);
  }

  emitter.on('ring', named, owner);
  // Same event, listener and owner, so it adds nothing: 'door 1' is heard once.
  emitter.on('ring', named, owner);
  emitter.once('ring', () => {
    heard.push('once');
    emitter.on('ring', late);
    // `removed` is still in the list being walked, but marked, so it is skipped.
    emitter.off('ring', removed);
    throw new Error('broken bell');
  });
  emitter.on('ring', removed);
  emitter.on('ring', () => heard.push('last'));

  emitter.emit('ring', 1);
  expect(heard).toEqual(['door 1', 'once', 'last']);
  expect(errors).toEqual([new Error('broken bell')]);

  heard.length = 0;
  emitter.offAll(owner);
  emitter.emit('ring', 2);
  emitter.emit('rest');
  // `late` missed the first ring and, added last, ends the second.
  expect(heard).toEqual(['last', 'late']);
  emitter.offAll();
  expect(emitter.hears('ring')).toBe(false);
});

/*
 * Compares the vocabulary module with its JSON table both ways: every enum of the table member by
 * member, then the names of the enums alone.
 */
import { expect, test } from 'vitest';
import data from '../../../tools/data/vocabulary.json';
import * as vocabulary from './vocabulary';

const generated = vocabulary as unknown as Record<string, Record<string, string | number>>;

test.each(Object.entries(data.enums))('%s has every name with its value', (name, members) => {
  // Enums of numbers also lead back from the number to the name.
  const named = Object.entries(generated[name]!).filter(([member]) => !/^-?\d/.test(member));
  expect(Object.fromEntries(named)).toEqual(members);
});

test('nothing is left out', () => {
  // Sorted because the order of the enums does not matter.
  expect(Object.keys(generated).sort()).toEqual(Object.keys(data.enums).sort());
});

/*
 * Looks up every key of `counted` by its `ItemId` in the item table and expects that row's
 * `miniicon` to equal the picture name, so a missing row fails too.
 */
import { expect, test } from 'vitest';
import { ItemId } from '@/game/common/vocabulary';
import Item from '../../../configs_bundle/Item.json';
import { counted } from './counter';

test('counters show the pictures of the table', () => {
  const pictures = Object.keys(counted).map((name) => [
    name,
    Item.find(({ ID }) => ID === ItemId[name as keyof typeof ItemId])?.miniicon,
  ]);
  expect(pictures).toEqual(Object.entries(counted));
});

import { expect, test } from 'vitest';
import { windows } from '@/boot/windows';
import { FuncId, UIName } from '@/game/common/vocabulary';
import { gates } from '@/ui/main-screen/function-gates';
import { unreleased } from '../server/rules/functions';

/** Functions that are reached from elsewhere than the main screen. */
const doors: [FuncId, UIName][] = [
  [FuncId.LUCKY_CAT, UIName.OFFLINE_REVENUE],
  [FuncId.PARCEL, UIName.PARCEL],
  [FuncId.LOVE_COIN_SHOP, UIName.SHOP],
  [FuncId.CLOVER_SHOP, UIName.SHOP],
  [FuncId.GARDEN_VALUE, UIName.GARDEN_WISH],
  [FuncId.PET_BOX, UIName.PET_MAIN],
  [FuncId.BBQ_STUDY, UIName.RESEARCH],
  [FuncId.PERFORM, UIName.PERFORM],
];

test('the server opens each function as soon as its window is there', () => {
  const released = new Set(windows().map(([name]) => name));
  const buttons = Object.values(gates).map(({ func, event = func, window }): [FuncId, UIName] => [event, window]);
  const forgotten = [...buttons, ...doors].filter(
    ([func, window]) => released.has(window) && unreleased.includes(func),
  );
  expect(forgotten.map(([func]) => `server/functions.ts still closes ${FuncId[func]}`)).toEqual([]);
});

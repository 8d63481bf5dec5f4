/*
 * Asks a `GameServer` for its red points and checks which keys come with a value above 0. Each
 * test enters a guest under a clock of its own, opens the functions, and then either changes
 * `anna.player` directly or sends requests before it asks again. This works because the guest's
 * player is the one the server reads.
 */
import { Guest } from '@test/fixtures/guest';
import { openFunctions } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameServer } from './game-server';

const FREE_BUFF = 14;
const DAILY_TASKS = 18;
const DAY = 24 * 3600 * 1000;

test('a free buff waits its turn, then calls until the player has looked at it, and again the next day', async () => {
  // Months count from 0, so this is noon on 2 June, well away from the day changes at midnight and
  // 03:00. The clock runs in milliseconds.
  let clock = new Date(2027, 5, 2, 12).getTime();
  const anna = await Guest.enter(new GameServer({ clock: () => clock }));
  openFunctions(anna.player);
  const isCalling = async () => {
    const { redPoints } = await anna.ask('/user/getRedPoint');
    // The value counts as well, since a key may be listed with 0.
    return redPoints.some(({ key, value }: { key: number; value: number }) => key === FREE_BUFF && value > 0);
  };
  /** Leaves nothing to do that the day begins with. */
  const runErrands = () => {
    const { sign, garden, today, sinceMidnight, inspiration } = anna.player;
    sign.states.fill(2);
    for (const land of garden.lands) land.isOpen = false;
    Object.assign(today, { dailyGems: 1, wheel: 1, goodsFree: 99 });
    sinceMidnight.quickReturn = 5;
    // The player's times are in seconds, hence the division.
    inspiration.fillingSince = clock / 1000;
  };
  expect(await isCalling()).toBe(false);
  runErrands();
  expect(await isCalling()).toBe(true);
  await anna.ask('/adTask/list');
  expect(await isCalling()).toBe(false);
  clock += DAY;
  // The answer is ignored. The request lets the server meet the new day first, so that the errands
  // are entered in the new day's counts.
  await isCalling();
  runErrands();
  expect(await isCalling()).toBe(true);
});

test('what money has earned, and the tabs of an event, do not wait for a turn as its button does', async () => {
  const clock = new Date(2027, 0, 2, 12).getTime();
  const anna = await Guest.enter(new GameServer({ clock: () => clock }));
  openFunctions(anna.player);
  anna.player.shop.paid = 30;
  const { redPoints } = await anna.ask('/user/getRedPoint');
  const [rebate, button, wheel] = [17, 10000, 10004];
  // Filtering keeps the order of the reply, and `toEqual` compares it: the button must come last,
  // with 0 and not missing.
  const shown = redPoints.filter(({ key }: { key: number }) => [rebate, button, wheel].includes(key));
  expect(shown).toEqual([
    { key: rebate, value: 1 },
    { key: wheel, value: 1 },
    { key: button, value: 0 },
  ]);
});

test('a tab says that something waits there from when the player has opened its page', async () => {
  const clock = new Date(2027, 0, 2, 12).getTime();
  const anna = await Guest.enter(new GameServer({ clock: () => clock }));
  openFunctions(anna.player);
  const isTaskMarked = async () => {
    const { redPoints } = await anna.ask('/user/getRedPoint');
    return redPoints.some(({ key, value }: { key: number; value: number }) => key === DAILY_TASKS && value > 0);
  };
  const before = await isTaskMarked();
  await anna.ask('/other_task/otherTaskGetPageData', { taskType: 2 });
  expect([before, await isTaskMarked()]).toEqual([false, true]);
});

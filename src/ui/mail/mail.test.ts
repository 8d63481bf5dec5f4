/*
 * Plays the mailbox through its real windows on the main screen: it taps mails and buttons, lets
 * game time run, and compares requests, gems, order, pages and the red dot. `daysValid` is checked
 * directly with a table. After each step that opens a window or sends a request, `game.run` has to
 * pass before the outcome is read.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel } from '@uikit';
import { expect, test, vi } from 'vitest';
import { ItemId, RedDotNames, UIName } from '@/game/common/vocabulary';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { BagModel } from '@/models/bag/bag-model';
import { daysValid, type Mail } from './mail';

const { MAIL, MAIL_DETAILS } = UIName;
const DAY = 86_400;
const gems = () => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(ItemId.GEM);
const mails = () => viewOf(MAIL).child<UIList<Mail>>('list')!;
const isWaiting = () => RedDotManager.getInstance().getNode(RedDotNames.MENU_MAIL)!.status;

/**
 * By default a mail is unread and has no `affix`, so `read_flag` alone decides whether it is
 * handled.
 */
const letter = (id: number, flags: Partial<Mail> = {}): Mail => ({
  id,
  read_flag: 0,
  reward_flag: 0,
  content: { title: `Letter ${id}`, text: '' },
  send_time: 0,
  expire_time: DAY,
  ...flags,
});

test('what is attached to a mail is taken once', async () => {
  const { net } = await openMainScreen();
  await Zorv.uiManager.show(MAIL);
  await game.run(0.6);
  expect(isWaiting()).toBe(true);
  tapOn(mails().cellAt(0)!.node);
  // The gems are counted before the claim, so that the difference below is the reward alone.
  const [before, claim] = [gems(), vi.spyOn(net, 'reqRewardMail')];
  await game.run(0.6);
  const get = viewOf(MAIL_DETAILS).child('btnGet')!.node;
  // Both taps come before time runs on, so the second one meets a request that is still under way.
  tapOn(get);
  tapOn(get);
  await game.run(0.6);
  expect(claim).toHaveBeenCalledOnce();
  expect(gems() - before).toBe(60);
  // Page 2 is the taken state of the details, and page 1 below is a handled mail in the list.
  expect([viewOf(MAIL_DETAILS).controller('StateCtrl')!.page, isWaiting()]).toEqual([2, false]);
  expect(mails().cellAt<UIPanel>(0)!.controller('StateCtrl')!.page).toBe(1);
});

test('mails without attachments are read when they are opened, and go below what waits', async () => {
  const { net } = await openMainScreen();
  const read = vi.spyOn(net, 'reqReadMail');
  vi.spyOn(net, 'reqGetMailList').mockResolvedValue({ code: 0, mails: [letter(1), letter(2)] });
  await Zorv.uiManager.show(MAIL);
  await game.run(0.6);
  tapOn(mails().cellAt(0)!.node);
  await game.run(0.6);
  expect(read).toHaveBeenCalledWith(1);
  // Mail 1 is now handled and sinks below mail 2, which is still unread and keeps the red dot lit.
  expect([mails().items.map(({ id }) => id), isWaiting()]).toEqual([[2, 1], true]);
  await Zorv.uiManager.close(MAIL_DETAILS);
});

// A day that has begun counts in full: 1.5 days round up to 2. An expiry before the sending would
// give -1 and is held at 0.
test.each([
  [7 * DAY, 7],
  [1.5 * DAY, 2],
  [0, 0],
  [-DAY, 0],
])('a mail that expires %i seconds after it was sent is valid for %i days', (seconds, days) => {
  expect(daysValid(letter(1, { send_time: 100, expire_time: 100 + seconds }))).toBe(days);
});

/*
 * Checks how long the waiting spinner lives, from loading through changes of text to closing, and
 * whether taps get past it. The spinner's state is static and shared between tests, so each one
 * starts by closing what the last one left.
 */
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { tapOn } from '@engine/testing';
import { Label } from '@engine/text';
import { openMainScreen, viewOf } from '@test/fixtures/main-screen';
import { beforeEach, expect, test } from 'vitest';
import { initFramework } from '@/framework/init-framework';
import { UIName } from '@/game/common/vocabulary';
import { WaitingForNext } from './waiting-for-next';

const spinner = () => game.scene.find('Canvas/WaitingForNext');
const text = () => spinner()?.search(Label)?.text;

// Closing first also cancels a pending timer and a spinner still loading. The Canvas node is
// needed because `spinner` looks for it by that path.
beforeEach(() => {
  WaitingForNext.close();
  game.reset();
  game.scene.add(new Node('Canvas'));
  initFramework();
});

test('turns until five seconds after it came, whatever its text', async () => {
  await WaitingForNext.show('查询订单中，请稍后...');
  await game.run(4);
  // Another `show` changes the text but not the timer: the spinner is there at 4.5 s and gone at
  // 5.1 s.
  await WaitingForNext.show('等待支付中，请等待...');
  await game.run(0.5);
  expect(text()).toBe('等待支付中，请等待...');
  expect(spinner()!.find('Wait')!.angle).not.toBe(0);
  await game.run(0.6);
  expect(text()).toBeUndefined();
});

test('one that was closed does not cut the next one short', async () => {
  await WaitingForNext.show('first');
  await game.run(3);
  WaitingForNext.close();
  await WaitingForNext.show('second');
  // If closing had left the first timer running, it would have fired 2 s into this wait.
  await game.run(4);
  expect(text()).toBe('second');
});

test('one that is closed while it loads never appears; the last text counts', async () => {
  const first = WaitingForNext.show('first');
  WaitingForNext.close();
  await first;
  expect(text()).toBeUndefined();
  // The second call finds a load under way and merely replaces its text, so one node appears.
  await Promise.all([WaitingForNext.show('second'), WaitingForNext.show('third')]);
  expect(game.scene.find('Canvas')!.children).toHaveLength(1);
  expect(text()).toBe('third');
});

test.each([true, false])('who may leave (%s) reaches the cross of the window behind', async (mayLeave) => {
  await openMainScreen();
  await Zorv.uiManager.show(UIName.SETTING);
  await game.run(1.1);
  await WaitingForNext.show('soon', 5, mayLeave);
  tapOn(viewOf(UIName.SETTING).child('BtnClose')!.node);
  await game.run(1);
  // Both go or both stay: a tap on the cross closes spinner and window if leaving is allowed,
  // otherwise the spinner swallows it.
  expect([text() === undefined, !Zorv.uiManager.isOpen(UIName.SETTING)]).toEqual([mayLeave, mayLeave]);
});

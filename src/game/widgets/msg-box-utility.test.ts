/*
 * Drives the message box as a player would, with taps and a clock that moves only when the test
 * runs the game. Every test starts from an empty stage with a new canvas, so a box left open by
 * one is not found by the next.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { SteppedClock, tapOn } from '@engine/testing';
import { Label } from '@engine/text';
import { beforeEach, expect, test, vi } from 'vitest';
import { initFramework } from '@/framework/init-framework';
import { ChannelManager } from '@/game/channel/channel-manager';
import { MsgBoxUtility } from './msg-box-utility';

/**
 * Looked up anew on each use, because a confirmed box is destroyed and another may take its place.
 */
const box = () => game.stage.find('MessageBox');
const texts = () =>
  ['Title', 'Content', 'BtnConfirm/Title'].map((path) => box()!.find(`Panel/${path}`)!.get(Label)!.text);
const confirm = () => tapOn(box()!.find('Panel/BtnConfirm')!);

beforeEach(() => {
  game.reset();
  game.scene.add(new Node('Canvas'));
  host.clock = new SteppedClock(0);
  initFramework();
  ChannelManager.instance.initialize();
});

test('opens one box, freezes the game behind it, and reloads', async () => {
  const restart = vi.spyOn(host, 'restart').mockImplementation(() => {});
  const first = MsgBoxUtility.networkError('断开', '请重新载入');
  // Must hold before the promise is awaited, so that a second call made in the same moment already
  // finds the box open.
  expect(MsgBoxUtility.isOpen, 'whoever waits for his turn keeps waiting').toBe(true);
  await Promise.all([first, MsgBoxUtility.toast('later', 'refused')]);
  // Both toasts, the one during opening and the one after it, are dropped and not queued: the
  // texts remain those of the first box.
  await MsgBoxUtility.toast('later', 'refused');
  expect(texts()).toEqual(['断开', '请重新载入', '重新载入']);

  // Opening takes 0.2 + 0.1 + 0.1 = 0.4 seconds and pauses the game at its end, so it still runs
  // at 0.35 and stands still at 0.45.
  await game.run(0.35);
  expect(game.paused).toBe(false);
  await game.run(0.1);
  expect(game.paused).toBe(true);
  expect(box()!.find('Panel')).toMatchObject({ opacity: 255, scale: 1 });

  confirm();
  await game.run(0.1);
  expect(restart).toHaveBeenCalledOnce();
  expect(game.paused).toBe(false);
  restart.mockRestore();
});

test('says that it waits until the game can be had again, and then starts it without a tap', async () => {
  const restart = vi.spyOn(host, 'restart').mockImplementation(() => {});
  const canRestart = vi.spyOn(host, 'canRestart').mockResolvedValue(false);
  await MsgBoxUtility.networkError('断开', '请重新载入');
  await game.run(1);
  confirm();
  // The wait goes on although the game is paused, and the box stays open to show the new text.
  await game.run(4);
  expect([restart.mock.calls.length, game.paused, texts()[1]]).toEqual([0, true, 'KEY_RESTART_WAITS']);
  canRestart.mockResolvedValue(true);
  await game.run(4);
  expect(restart).toHaveBeenCalledOnce();
  vi.restoreAllMocks();
});

test('is gone when its callback runs, which may open the next one', async () => {
  const isUnplugged = () => box()!.find('Panel/Plug')!.active;
  // The second box can open only because the first is gone by then; otherwise it would be dropped
  // like the toasts above.
  await MsgBoxUtility.error('first', 'next', () => void MsgBoxUtility.toast('second', 'last'));
  await game.run(0.5);
  expect(isUnplugged()).toBe(true);
  confirm();
  await game.run(0.5);
  expect([...texts(), isUnplugged()]).toEqual(['second', 'last', '确定', false]);
  confirm();
  // No frame runs between the tap and this check, so the box has to leave the stage at once.
  expect(box()).toBeUndefined();
});

test('can be read and answered above an input lock, also in a game that is paused already', async () => {
  Zorv.Utility.lockScreen(-1);
  game.pause();
  const onConfirm = vi.fn();
  await MsgBoxUtility.toast('', '', onConfirm);
  // A single step is enough: tweens stand still in a paused game, so the box opens fully just
  // before it is drawn.
  game.step();
  expect(box()!.find('Panel')).toMatchObject({ opacity: 255, scale: 1 });
  confirm();
  expect(onConfirm).toHaveBeenCalledOnce();
});

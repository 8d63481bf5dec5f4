/*
 * Drives followFiles through the two channels it listens on, window states on the event manager
 * and 'missing' on the game, and checks what the player then sees: a cover, a toast or a message
 * box. Both tests start from a fresh game and call followFiles before they emit.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { Label } from '@engine/text';
import { expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { UIManager } from '@/framework/ui/ui-manager';
import { messages } from '@/game/widgets/messages';
import { WaitingForNext } from '@/game/widgets/waiting-for-next';
import { followFiles } from './missing-files';

test('the player sees that a window is on its way, and hears when he need not wait', async () => {
  freshGame();
  game.scene.add(new Node('Canvas'));
  followFiles();
  const toasts = vi.spyOn(messages, 'toast').mockImplementation(() => {});
  const isCovered = () => game.scene.find('Canvas/WaitingForNext') !== undefined;
  Zorv.eventManager.emit(UIManager.EVENT_WAIT, 'awaited');
  await game.run(9);
  expect([isCovered(), toasts.mock.calls]).toEqual([true, []]);
  Zorv.eventManager.emit(UIManager.EVENT_WAIT, 'late');
  expect([isCovered(), toasts.mock.calls]).toEqual([false, [['KEY_WINDOW_LATE']]]);
  await WaitingForNext.show('a payment');
  // Neither state may touch the cover of the payment: 'awaited' opens nothing while a cover is
  // shown, and 'here' asks to close only the one with the text of the awaited window.
  for (const state of ['awaited', 'here'] as const) Zorv.eventManager.emit(UIManager.EVENT_WAIT, state);
  expect(game.scene.find('Canvas/WaitingForNext')?.search(Label)?.text).toBe('a payment');
  toasts.mockRestore();
});

test('a file that is gone tells of a new version, if there is one: once, and whenever a window needs it', async () => {
  freshGame();
  const isOutdated = vi.spyOn(host, 'isOutdated').mockResolvedValue(false);
  const isTold = async (lose: () => void) => {
    // A box left over from the call before would count as a new one.
    game.stage.find('MessageBox')?.destroy();
    lose();
    await game.run(0.1);
    return game.stage.find('MessageBox') !== undefined;
  };
  const file = () => game.emit('missing');
  const window = () => Zorv.eventManager.emit(UIManager.EVENT_WAIT, 'missing');
  followFiles();
  expect([await isTold(file), await isTold(window)]).toEqual([false, false]);
  // The first lost file used up the once listener, although there was no new version then, so it
  // has to be set again.
  followFiles();
  isOutdated.mockResolvedValue(true);
  expect([await isTold(file), await isTold(file), await isTold(window)]).toEqual([true, false, true]);
  isOutdated.mockRestore();
});

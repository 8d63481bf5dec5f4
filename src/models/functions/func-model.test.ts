/*
 * Checks when `FuncModel` counts a function as open, by restaurant level and task or by gardening
 * level, and which message a locked one brings. Each test logs in first, because the model knows
 * no function until the reply to entering the game has filled its map.
 */
import { logIn, receive } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { FuncId, NetHttpApi } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { FuncModel } from './func-model';

test('a function opens with the restaurant level and the task after its own', async () => {
  await logIn();
  const functions = GameSystem.get(FuncModel);
  const { UnlockLevel, UnlockTask } = Configs.get('FuncConfig', FuncId.STAFF)!;
  const isOpenAt = async (level: number, task: number) => {
    await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: { level, taskInfo: { id: task, progress: 0, status: 0 } } });
    return functions.isUnlockFunc(FuncId.STAFF);
  };
  // At 1 the next check could no longer fail for the level alone.
  expect(UnlockLevel).toBeGreaterThan(1);
  expect(await isOpenAt(1, UnlockTask + 1)).toBe(false);
  // The level suffices here, but the function's own task is still the current one, and the
  // comparison is strict.
  expect(await isOpenAt(UnlockLevel, UnlockTask)).toBe(false);
  expect(await isOpenAt(UnlockLevel, UnlockTask + 1)).toBe(true);
});

test('tells the player why a function is locked', async () => {
  await logIn();
  const functions = GameSystem.get(FuncModel);
  const shown: string[] = [];
  vi.spyOn(messages, 'toast').mockImplementation((text) => void shown.push(text));
  // Key and arguments come back as plain text, so the toasts can be compared without any
  // translation.
  vi.spyOn(I18n, 't').mockImplementation((key, ...args) => [key, ...args].join(' '));
  const { GardenLevel } = Configs.get('FuncConfig', FuncId.COURT_ORDER)!;

  expect(functions.isUnlockFuncTips(FuncId.DISH)).toBe(false);
  expect(functions.isUnlockFuncTips(FuncId.BBQ)).toBe(false);
  expect(functions.isUnlockFuncTips(404 as FuncId)).toBe(false);
  expect(functions.isUnlockFuncTipsGarden(FuncId.COURT_ORDER)).toBe(false);
  expect(functions.isUnlockFuncTipsGarden(404 as FuncId)).toBe(false);
  expect(functions.isUnlockFuncTipsGarden(FuncId.DECORATION)).toBe(true);
  const { UnlockTips } = Configs.get('FuncConfig', FuncId.DISH)!;
  const barbecueLevel = Configs.get('Restaurant', 'Level', Configs.get('FuncConfig', FuncId.BBQ)!.UnlockLevel)!;
  // Five calls fail but four toasts appear: the garden check stays silent for an id without a row,
  // whereas the ordinary one falls back to the general text.
  expect(shown).toEqual([
    UnlockTips,
    `KEY_TIPS_11 ${barbecueLevel.StarLvName}`,
    'KEY_TIPS_10',
    `KEY_COURT_03 ${GardenLevel}`,
  ]);
  expect(functions.getEnterUnlock(404 as FuncId)).toBe(0);
  vi.restoreAllMocks();
});

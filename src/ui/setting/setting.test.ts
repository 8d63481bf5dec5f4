/*
 * Checks the settings window from the tap down to storage, clipboard, server requests and restart.
 * openSetting starts a fresh session for each use and records toasts and request paths, which the
 * tests compare with what they expect.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIInput } from '@uikit';
import { afterEach, expect, test, vi } from 'vitest';
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';

const SETTING = UIName.SETTING;
const button = (name: string) => viewOf(SETTING).child<UIButton>(name)!;

async function openSetting() {
  const session = await openMainScreen();
  const heard: string[] = [];
  // Toasts are collected instead of shown, so their texts can be compared in order.
  vi.spyOn(messages, 'toast').mockImplementation((text) => void heard.push(text));
  const paths: string[] = [];
  const { answer } = session.server;
  session.server.answer = (request) => {
    paths.push(request.path);
    // The method was taken off its object, so the server is passed back in as `this`.
    return answer.call(session.server, request);
  };
  await Zorv.uiManager.show(SETTING);
  return { ...session, heard, paths };
}

afterEach(() => vi.restoreAllMocks());

test('music and sounds are switched off and on, also for the next start', async () => {
  await openSetting();
  // A selected button means switched off, stored as 1. Each pass goes from on to off and back, so
  // the setting ends as it began.
  for (const [name, key] of [
    ['btnBGM', 'bgmStatus'],
    ['btnAudio', 'oneShotStatus'],
  ] as const) {
    expect([button(name).selected, Number(host.storage.getItem(key))]).toEqual([false, 0]);
    await tap(SETTING, name);
    expect([button(name).selected, Number(host.storage.getItem(key))]).toEqual([true, 1]);
    await tap(SETTING, name);
    expect([button(name).selected, Number(host.storage.getItem(key))]).toEqual([false, 0]);
  }
});

test('the id can be copied', async () => {
  const { entered, heard } = await openSetting();
  const copy = vi.fn(() => Promise.resolve());
  host.copyText = copy;
  expect(button('btnUserId').title).toBe(`UID: ${entered.roleId}`);
  await tap(SETTING, 'btnUserId');
  expect([copy.mock.calls, heard]).toEqual([
    [[String(entered.roleId)]],
    [`${I18n.t('KEY_ERRORCODE_97')}${entered.roleId}`],
  ]);
});

// Blanks are trimmed away and send no request. The good code is sent without its blanks and then
// cleared from the box; the mistyped one stays there to be corrected.
test.each([
  ['   ', 0, ['KEY_REDEEM_EMPTY'], '   '],
  [' campfire ', 1, ['KEY_NOTICE_004'], ''],
  ['campfier', 1, ['KEY_ERRORCODE_2106'], 'campfier'],
])('the code "%s" is asked for %i times, and leaves the box when it was good', async (code, requests, toasts, left) => {
  const { heard, paths } = await openSetting();
  const input = viewOf(SETTING).child<UIInput>('RedeemCode.lbRedeemCode')!;
  input.text = code;
  await tap(SETTING, 'RedeemCode.btnGet');
  expect([paths.filter((path) => path === '/user/useRedeemCode').length, heard, input.text]).toEqual([
    requests,
    toasts.map((key) => I18n.t(key)),
    left,
  ]);
});

test('another language and a deleted account start the game anew', async () => {
  const { paths } = await openSetting();
  // The restart is only counted, so the test can go on; the same spy counts from 1 to 2 across
  // both halves.
  const restart = vi.spyOn(host, 'restart').mockImplementation(() => {});
  await tap(SETTING, 'btnLogout');
  await tap(UIName.PROMPT, 'btnConfirm');
  // Longer than the one second that the controller waits between the server's answer and the
  // restart.
  await game.run(1.2);
  expect([paths.includes('/user/cancelAccount'), restart.mock.calls.length]).toEqual([true, 1]);

  await openSetting();
  // Pages count from 0 in the order of the window's languages, so page 3 is Japanese.
  viewOf(SETTING).controller('LanguageCtrl')!.page = 3;
  await game.run(0.1);
  expect([I18n.getLanguage(), restart.mock.calls.length]).toEqual(['ja', 2]);
});

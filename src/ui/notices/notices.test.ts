/*
 * Opens the notice window in a running game and checks which notice and tabs it shows, how the red
 * dots go out and what is stored. The first test takes the notices of the fixture, the second a
 * list of its own.
 */
import { game } from '@engine/game';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { RedDotNames, UIName } from '@/game/common/vocabulary';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';

const { NOTICE } = UIName;
const dots = [RedDotNames.MENU_NOTICE_OFFICIAL, RedDotNames.MENU_NOTICE_UPDATE, RedDotNames.MENU_NOTICE_ACTIVITY];
const isOn = (name: RedDotNames) => RedDotManager.getInstance().getNode(name)!.status;
const title = () => viewOf(NOTICE).child<UIText>('lbTitle')!.text;
const notice = (id: number, type: number, send_time: number) => ({
  id,
  type,
  send_time,
  content: { title: `Notice ${id}`, text: '' },
});

async function openNotices() {
  await Zorv.uiManager.show(NOTICE);
  await game.run(0.6);
}

test('what is new comes first, and its dots go out one after the other', async () => {
  const { net } = await openMainScreen();
  await net.reqGetRedDots();
  const look = vi.spyOn(net, 'lookAtNotice');
  await openNotices();
  // Opening has already looked at the first kind, so its dot is out. The dot of the menu stays
  // while another is on.
  expect([dots.map(isOn), isOn(RedDotNames.MENU_NOTICE)]).toEqual([[false, true, true], true]);
  await tap(NOTICE, 'btnActivity');
  await tap(NOTICE, 'btnUpdate');
  await tap(NOTICE, 'btnOfficial');
  expect([dots.map(isOn), isOn(RedDotNames.MENU_NOTICE)]).toEqual([[false, false, false], false]);
  // Kind 1 was looked at on opening, then 3 and 2. The last tap returns to 1, whose dot is out, so
  // nothing more is sent.
  expect(look.mock.calls).toEqual([[1], [3], [2]]);
});

test('each kind shows its newest notice, and kinds without one have no tab', async () => {
  const { net } = await openMainScreen();
  // Notices 2 and 3 share the time 200. The one earlier in the list wins, since only a later time
  // replaces it.
  const notices = [notice(1, 1, 100), notice(2, 1, 200), notice(3, 1, 200), notice(4, 3, 50)];
  vi.spyOn(net, 'reqNoticeList').mockResolvedValue({ code: 0, notices });
  await openNotices();
  expect([title(), viewOf(NOTICE).child('btnUpdate')!.visible]).toEqual(['Notice 2', false]);
  await tap(NOTICE, 'btnActivity');
  expect(title()).toBe('Notice 4');
  expect(Zorv.storage.get('notices'), 'what the next start does not announce').toEqual(notices);
});

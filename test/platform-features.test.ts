/*
 * Opens the game's screens on simulated platforms, presses their buttons and checks both ends:
 * what the platform was asked, through `desk`, and what the game then sent to the server, through
 * spies on `net`. `playOn` simulates the platform first and opens the main screen on it
 * afterwards. `game.run` has to move the game on before an answer or a new window can be seen. The
 * platform's parts of `host` are global and are reset after each test.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ShareId, UIName } from '@/game/common/vocabulary';
import { ShareModel } from '@/models/share/share-model';
import { ShareUtility } from '@/services/share-utility';
import { SidebarType } from '@/ui/platform/ui-sidebar-controller';
import { simulatePlatform } from '../src/boot/simulated-platform';
import { openMainScreen, tap, viewOf } from './fixtures/main-screen';

const { SIDEBAR, GAMING_CIRCLE, TAPTAP_GAMING_CIRCLE, REWARDS } = UIName;
const browser = host.platform;

beforeEach(() => {
  vi.restoreAllMocks();
  vi.stubGlobal('location', { origin: 'http://127.0.0.1:5173' });
});
afterEach(() => {
  host.platform = browser;
  host.native = undefined;
  host.miniGame = undefined;
  vi.unstubAllGlobals();
});

async function playOn(runtime: string) {
  const desk = await simulatePlatform(runtime);
  return Object.assign(await openMainScreen({ level: 8 }), { desk: desk! });
}

test.each([
  ['the sidebar', SidebarType.SIDEBAR, ShareId.DOUYIN_SIDEBAR, 'navigateToScene'],
  ['the desktop', SidebarType.SHORTCUT, ShareId.DOUYIN_SHORTCUT, 'addShortcut'],
  ['the feed', SidebarType.FEED, ShareId.DOUYIN_FEED, 'requestFeedSubscribe'],
])('ByteDance: whoever has used %s is rewarded', async (_, type, share, question) => {
  const { desk, net, player } = await playOn('bytedance');
  player.account = 'douyin:Anna';
  const claim = vi.spyOn(net, 'reqGetShareReward');
  // Puts the share's state straight into the model, so the window has something to show without an
  // answer from the server.
  Zorv.modelManager.getModel(ShareModel)!.update([{ id: share, status: 0 }]);
  await Zorv.uiManager.show(SIDEBAR, type);
  await tap(SIDEBAR, 'btnGo');
  expect(desk.argumentsOf(question).length).toBe(1);
  await game.run(0.6);
  // The window is opened a second time because the first showing sent the player to the platform
  // with `btnGo`; the reward is taken with `btnGet` after his return.
  await Zorv.uiManager.show(SIDEBAR, type);
  await game.run(0.5);
  await tap(SIDEBAR, 'btnGet');
  await game.run(0.6);
  // The whole list of calls is compared, so a second claim or one for another share would fail,
  // even with the rewards on screen.
  expect([claim.mock.calls, viewOf(REWARDS) !== undefined]).toEqual([[[share]], true]);
});

test('WeChat: the club opens, and what was done there is told', async () => {
  const { desk, net } = await playOn('wechat');
  const commit = vi.spyOn(net, 'reqWechatGameClubCommitUpdateGameClubData');
  ChannelManager.instance.login(() => {});
  await Zorv.uiManager.show(GAMING_CIRCLE);
  await tap(GAMING_CIRCLE, 'BtnEnter');
  await game.run(0.6);
  expect([desk.argumentsOf('showPage').length, commit.mock.calls.length]).toEqual([1, 1]);
});

test('TapTap: the circle opens, and a share is rewarded', async () => {
  const { desk, net } = await playOn('android');
  await Zorv.uiManager.show(TAPTAP_GAMING_CIRCLE);
  await tap(TAPTAP_GAMING_CIRCLE, 'BtnGo');
  expect(desk.argumentsOf('TapTapOpenLink').length).toBe(1);
  // Set only after the link was opened, so that the one claim counted belongs to the share.
  const claim = vi.spyOn(net, 'reqGetShareReward');
  ShareUtility.shareAppMessage(ShareId.EMPLOYEE, true);
  await game.run(0.6);
  expect([desk.argumentsOf('ShareAppToTapTap').length, claim.mock.calls.length]).toEqual([1, 1]);
});

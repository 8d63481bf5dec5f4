/*
 * Plays through the sharing, club and community windows on a running main screen, as a player
 * would tap them. Network requests and channel calls are spied on, and some channel answers are
 * replaced, so the tests can count what was sent. game.run lets animations and replies go ahead,
 * while the stepped clock is moved by hand where elapsed time decides the outcome.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { type SteppedClock, tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIObject, UIPanel } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { HttpUtility } from '@/framework/net/http-utility';
import { ChannelManager } from '@/game/channel/channel-manager';
import { I18n } from '@/game/common/i18n';
import { ShareId, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { OfflineRevenueModel } from '@/models/offline-revenue/offline-revenue-model';
import { ShareModel } from '@/models/share/share-model';
import { ShareUtility } from '@/services/share-utility';
import { SidebarType } from './ui-sidebar-controller';

const { COMMUNITY, SIDEBAR, DOUYIN_FEED, GAMING_CIRCLE, TAPTAP_GAMING_CIRCLE, SHARE_TO_WECHAT, REWARDS } = UIName;
const channel = () => ChannelManager.instance.channel!;

/**
 * Both taps land without the game running in between, which tests that a hasty second tap claims
 * nothing.
 */
function tapTwice({ node }: UIObject) {
  tapOn(node);
  tapOn(node);
}

test('who has put the game on the desktop is rewarded once; who has not is sent to do it', async () => {
  const { net, player } = await openMainScreen();
  player.account = 'douyin:Anna';
  const share = Zorv.modelManager.getModel(ShareModel)!;
  // Sets the reward's entry to status 0 before the window opens; at the end of the test the claim
  // has been made.
  share.update([{ id: ShareId.DOUYIN_SHORTCUT, status: 0 }]);
  // The shortcut is reported as missing, so the window offers to add it.
  const answer = vi.spyOn(channel(), 'checkShortcut').mockImplementation((onResult) => onResult?.(false));
  const [add, leave] = [vi.spyOn(channel(), 'addShortcut'), vi.spyOn(channel(), 'logout')];
  await Zorv.uiManager.show(SIDEBAR, SidebarType.SHORTCUT);
  await tap(SIDEBAR, 'btnGo');
  // One tap adds the shortcut, logs out and closes the window, hence the undefined view.
  expect([add.mock.calls.length, leave.mock.calls.length, viewOf(SIDEBAR)]).toEqual([1, 1, undefined]);

  // From here on the shortcut counts as present, so the same window offers the reward instead.
  answer.mockImplementation((onResult) => onResult?.(true));
  const claim = vi.spyOn(net, 'reqGetShareReward');
  await Zorv.uiManager.show(SIDEBAR, SidebarType.SHORTCUT);
  await game.run(1);
  tapTwice(viewOf(SIDEBAR).child('btnGet')!);
  await game.run(0.6);
  // Two taps lead to a single request, and the rewards window is open.
  expect([claim.mock.calls, viewOf(REWARDS) !== undefined]).toEqual([[[ShareId.DOUYIN_SHORTCUT]], true]);
  await Zorv.uiManager.close(REWARDS);
  await Zorv.uiManager.show(SIDEBAR, SidebarType.SHORTCUT);
  await game.run(0.5);
  // Opened a third time, the window shows the page for a reward that has been taken.
  expect(viewOf(SIDEBAR).controller('StateCrtl')!.page).toBe(2);
});

test('the club pays the welcome, a day and a task, and says why it does not pay again', async () => {
  const { net, player } = await openMainScreen();
  Object.assign(player, { level: 2, account: 'wechat:Anna' });
  await net.reqWechatGameClubCommitUpdateGameClubData({ signature: 'a', encryptedData: 'b', iv: 'c' });
  await Zorv.uiManager.show(GAMING_CIRCLE);
  await game.run(0.6);
  // A function rather than a value, so the page is looked up again after a change of tab.
  const page = () => viewOf(GAMING_CIRCLE).child<UIPanel>('page')!;
  await tap(GAMING_CIRCLE, 'tabRookie');
  await tap(GAMING_CIRCLE, 'BtnReceive');
  await game.run(0.6);
  await Zorv.uiManager.close(REWARDS);
  // Once the welcome has been received, its button is gone.
  expect(viewOf(GAMING_CIRCLE).child('BtnReceive')!.visible).toBe(false);

  await tap(GAMING_CIRCLE, 'tabSignIn');
  const sign = vi.spyOn(net, 'reqWechatGameClubDrawSignReward');
  const say = vi.spyOn(messages, 'toast');
  const firstDay = page().child<UIPanel>('compSignReward1')!;
  tapTwice(firstDay);
  await game.run(0.6);
  await Zorv.uiManager.close(REWARDS);
  // Gives the window time to settle, so that the next tap counts as a new one and not as part of
  // the double tap.
  await game.run(0.4);
  tapOn(firstDay.node);
  // The double tap sent one request. The later tap sent none and was answered with a message.
  expect([sign.mock.calls.length, say.mock.lastCall]).toEqual([1, [I18n.t('KEY_ERRORCODE_2105')]]);

  const open = vi.spyOn(channel(), 'openGameClub');
  await tap(GAMING_CIRCLE, 'BtnEnter');
  // Entering the club calls the channel once and closes the window.
  expect([open.mock.calls.length, viewOf(GAMING_CIRCLE)]).toEqual([1, undefined]);
});

test('the circle leads to the page that is shown', async () => {
  await openMainScreen();
  const open = vi.spyOn(channel(), 'openTapTapLink');
  await Zorv.uiManager.show(TAPTAP_GAMING_CIRCLE);
  await tap(TAPTAP_GAMING_CIRCLE, 'BtnGo');
  expect([open.mock.calls.length, viewOf(TAPTAP_GAMING_CIRCLE)]).toEqual([1, undefined]);
});

test('a card about earnings leads to them, once the player has been greeted', async () => {
  await openMainScreen();
  // There must be earnings waiting, or the card would have nothing to lead to.
  GameSystem.get(OfflineRevenueModel).offlineRevenue = 100;
  await Zorv.uiManager.show(DOUYIN_FEED, 4);
  await tap(DOUYIN_FEED, 'BtnClose');
  await game.run(0.6);
  // The earnings window is expected after the greeting has been closed, not beside it.
  expect(viewOf(UIName.OFFLINE_REVENUE)).toBeDefined();
});

test('a card about the kitchen says what opens it, as long as it is locked', async () => {
  await openMainScreen();
  const say = vi.spyOn(messages, 'toast');
  await Zorv.uiManager.show(DOUYIN_FEED, 3);
  await tap(DOUYIN_FEED, 'BtnClose');
  await game.run(0.6);
  // The kitchen stays closed and the last toast names the condition.
  expect([viewOf(UIName.MIX_GAME), say.mock.lastCall]).toEqual([undefined, [I18n.t('Unlock_tips_task')]]);
});

test('who has shared and is long without his reward hears why, and is asked for no second one', async () => {
  const { net } = await openMainScreen();
  vi.spyOn(channel(), 'shareAppMessage').mockImplementation((onOk) => onOk?.());
  const claim = vi.spyOn(net, 'reqGetShareReward');
  // The reset empties the record, so toasts from opening the main screen do not count.
  const toast = vi.spyOn(messages, 'toast').mockReset();
  // The first post gets a promise that never settles, which keeps the claim waiting for the rest
  // of the test.
  vi.spyOn(HttpUtility, 'post').mockReturnValueOnce(new Promise(() => {}));
  for (let time = 0; time < 2; time++) {
    // Moves the clock between the attempts, since the time spent sharing is measured by it.
    (host.clock as SteppedClock).advance(2000);
    ShareUtility.shareAppMessage(ShareId.EMPLOYEE, true);
    await game.run(2);
  }
  const awaited = [I18n.t('KEY_WINDOW_AWAITED'), true];
  // The second share sends no new claim while the first is pending, but the player sees the notice
  // both times.
  expect([claim.mock.calls.length, toast.mock.calls]).toEqual([1, [awaited, awaited]]);
});

test('where the player can tell a friend or everybody, he is asked whom', async () => {
  await openMainScreen();
  // Every other channel name is answered with false, so the choice between a friend and everybody
  // comes up.
  vi.spyOn(ChannelManager.prototype, 'isChannelEqual').mockImplementation((name) => name === 'wechat_quick');
  const share = vi.spyOn(channel(), 'shareAppMessage').mockReturnValue();
  ShareUtility.shareAppMessage(ShareId.EMPLOYEE, false);
  await game.run(0.6);
  await tap(SHARE_TO_WECHAT, 'btnWeChatMoments');
  // The message is the third argument; choosing everybody gives it scene 1.
  expect(share.mock.calls.map(([, , message]) => message?.scene)).toEqual([1]);
});

test('a visit to a page of the game pays once, if it was more than a glance', async () => {
  const { net, player } = await openMainScreen();
  player.account = 'ios:Anna';
  Zorv.modelManager.getModel(ShareModel)!.update([{ id: ShareId.TWITTER, status: 0 }]);
  const claim = vi.spyOn(net, 'reqGetShareReward');
  // Imitates leaving and coming back: the controller notes the time on 'hide' and compares it on
  // 'show', so the clock has to move between the two.
  const visit = async (seconds: number) => {
    await tap(COMMUNITY, 'btnTwitter');
    game.emit('hide');
    (host.clock as SteppedClock).advance(seconds * 1000);
    game.emit('show');
    await game.run(0.5);
  };
  await Zorv.uiManager.show(COMMUNITY);
  await visit(2);
  // Two seconds are below the limit of three, so nothing is claimed.
  expect(claim.mock.calls).toEqual([]);
  await visit(4);
  // After four seconds the reward has been claimed, and the button has turned to its page without
  // one.
  expect(viewOf(COMMUNITY).child<UIPanel>('btnTwitter')!.controller('StateCtrl')!.page).toBe(1);
  await Zorv.uiManager.close(REWARDS);
  await visit(4);
  // The third visit is long enough too, but with the reward gone the list of claims stays at one.
  expect(claim.mock.calls).toEqual([[ShareId.TWITTER]]);
});

/*
 * Drives `ChannelManager` in its three states: before `initialize`, with the development channel
 * as fallback, and with a channel registered for the current runtime. The clipboard cases use a
 * `DevelopmentChannel` directly.
 */
import { host } from '@engine/host';
import { beforeEach, expect, test, vi } from 'vitest';
import { forgetSingletons } from '@/framework/singleton';
import { AppConfig } from './app-config';
import { ChannelManager } from './channel-manager';
import { DevelopmentChannel } from './development-channel';

beforeEach(forgetSingletons);

test('without a channel nothing happens', async () => {
  const onOk = vi.fn();
  const channels = ChannelManager.instance;
  channels.showRewardedVideoAd(onOk);
  expect(onOk).not.toHaveBeenCalled();
  // The name is undefined without a channel, so it equals no text; the feed options are undefined
  // too, not the '' that a channel gives by default.
  expect([channels.isChannelEqual('development'), channels.getFeedOptions()]).toEqual([false, undefined]);
});

test('the development channel grants everything at once', async () => {
  const channels = ChannelManager.instance;
  channels.initialize(AppConfig.channelParams);
  const onOk = vi.fn();
  channels.login(onOk);
  channels.showRewardedVideoAd(onOk);
  channels.checkScene(onOk);
  channels.checkShortcut(onOk);
  // Each call answers before it returns, so the list keeps the order of the calls. The last two
  // answers are defaults inherited from `Channel`.
  expect(onOk.mock.calls).toEqual([[''], [1], [false], [true]]);
  expect(channels.getChannelName()).toBe('development');
  expect(await channels.getUserInfo()).toEqual({ avatarUrl3rd: '', nick3rd: '' });
});

test.each([
  ['written', async () => {}, true],
  ['refused', () => Promise.reject(new Error('no')), false],
  ['without a clipboard', undefined, false],
])('the clipboard answers: %s', async (_, copyText, expected) => {
  host.copyText = copyText;
  // The answer comes only after an await, so `resolve` is passed as the callback and the promise
  // waits for it.
  const copied = await new Promise((resolve) => new DevelopmentChannel().copyClipboard('10001', resolve));
  expect(copied).toBe(expected);
});

test('a platform brings its own channel', () => {
  class Wechat extends DevelopmentChannel {}
  ChannelManager.register('wechat', Wechat);
  const { runtime } = host.platform;
  host.platform = { ...host.platform, runtime: 'wechat' };
  ChannelManager.instance.initialize();
  expect(ChannelManager.instance.channel).toBeInstanceOf(Wechat);
  host.platform = { ...host.platform, runtime };
});

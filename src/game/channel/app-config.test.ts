/*
 * Checks the configuration that `app-config` works out once, while it loads, from the runtime of
 * the host. Each case therefore sets a runtime first and loads the module afresh.
 */
import { host } from '@engine/host';
import { expect, test, vi } from 'vitest';

test.each([
  ['browser', '1.0.0.1', undefined],
  ['bytedance', '1.0.0.1', { messages: 1, shares: 2 }],
  ['wechat', '1.0.0.1', { messages: 2, shares: 7 }],
  ['ios', '1.0.0.0', { messages: 0, shares: 0 }],
  ['android', '1.0.0.0', { messages: 0, shares: 0 }],
] as const)('the build for %s', async (runtime, versions, platform) => {
  // The reset makes the imports below give new instances. The new host must have its runtime
  // before `app-config` is imported, or the build is already chosen.
  vi.resetModules();
  const { host: freshHost } = await import('@engine/host');
  freshHost.platform = { ...host.platform, runtime };
  const { AppConfig } = await import('./app-config');
  const { channelParams: channel, loggerParams: logger } = AppConfig;
  expect(AppConfig).toMatchObject({ versions, logicServerGroupId: 0 });
  expect(channel && { messages: channel.tmplIds.length, shares: channel.shareList.length }).toEqual(platform);
  expect(channel?.serverIp).toBe(platform && AppConfig.serverIP);
  expect(logger).toEqual(platform && expect.objectContaining({ version: versions, debugMode: 'none' }));
});

import { host } from '@engine/host';

const runtimes = ['wechat', 'bytedance', 'ios', 'android'] as const;

/** For developers: `/?platform=wechat` starts the game as it starts on that platform. Comes before all code of the game. */
export function simulatePlatform(name: string | null) {
  const runtime = runtimes.find((known) => known === name);
  if (!runtime) return;
  host.platform = { ...host.platform, runtime };
}

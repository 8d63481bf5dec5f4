import { host, type NativeHost, type Updater } from '@engine/host';
import { HttpUtility } from '@/framework/net/http-utility';
import type { PaymentOrder } from '@/game/channel/channel';

const runtimes = ['wechat', 'bytedance', 'ios', 'android'] as const;

/**
 * For developers: `/?platform=wechat` starts the game as it starts on that platform, with a player who agrees to everything.
 * Comes before all code that asks where it runs.
 */
export async function simulatePlatform(name: string | null) {
  const runtime = runtimes.find((known) => known === name);
  if (!runtime) return;
  host.platform = { ...host.platform, runtime };
  const isApp = runtime === 'ios' || runtime === 'android';
  if (isApp) host.native = nativeHost;

  const { AppConfig } = await import('@/game/channel/app-config');
  AppConfig.serverIP = location.origin;
  const { ChannelManager } = await import('@/game/channel/channel-manager');
  const { PageChannel } = await import('./page-channel');
  class SimulatedChannel extends PageChannel {
    override initialize(params?: typeof AppConfig.channelParams, onReady?: () => void) {
      super.initialize(params);
      onReady?.();
    }

    override login(onOk: (credential: string) => void) {
      onOk(isApp ? JSON.stringify({ token_type: 'simulated' }) : `simulated-${runtime}`);
    }

    /** The development server says what becomes of it. */
    override async requestGamePayment({ orderId, onSuccess, onFail }: PaymentOrder) {
      const reply = await HttpUtility.post('/development/payment', { orderId }).catch(() => null);
      const { outcome = 'refused' } = (reply ?? {}) as { outcome?: string };
      if (outcome === 'refused') onFail();
      else onSuccess('');
    }

    override logout(onDone?: () => void) {
      onDone?.();
    }

    override checkForUpdate(onNoUpdate?: () => void) {
      onNoUpdate?.();
    }

    override checkLoginStatus(_onOk?: (login: string) => void, onFail?: () => void) {
      onFail?.();
    }
  }
  ChannelManager.register(runtime, SimulatedChannel);
}

const updater: Updater = {
  localVersion: '1.0.0.0',
  searchPaths: [],
  onEvent: null,
  setManifest() {},
  check() {
    this.onEvent?.('upToDate', 0, 0);
  },
  download() {},
};

const nativeHost: NativeHost = {
  send() {},
  onMessage: null,
  writableFolder: '',
  readFile: () => undefined,
  removeFolder() {},
  searchPaths: [],
  createUpdater: () => updater,
};

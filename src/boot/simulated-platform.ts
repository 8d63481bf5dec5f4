import { host } from '@engine/host';
import { HttpUtility } from '@/framework/net/http-utility';
import { type Customer, Desk } from '@/platform/simulated/desk';
import { simulateAnalytics } from '@/platform/simulated/simulated-analytics';
import { SimulatedApp } from '@/platform/simulated/simulated-app';
import { simulateDouyin, simulateWechat } from '@/platform/simulated/simulated-mini-game';

const runtimes = ['wechat', 'bytedance', 'ios', 'android'] as const;

/** What most players see: nobody is remembered, and the game is up to date. */
const manners = { LoginStatus: 'refuse', checkForceUpdate: 'refuse', hasUpdate: 'refuse' } as const;

/**
 * For developers: `/?platform=wechat` starts the game as it starts on that platform. Comes before all code that asks where it runs.
 * - `system=ios` is the device of a mini-game.
 * - `refuse=login,Payment` are questions that the platform says no to.
 * - `scene=021036` and `feed=lucky_wheel` say from where a player of ByteDance comes.
 */
export async function simulatePlatform(name: string | null, settings = new URLSearchParams()) {
  const runtime = runtimes.find((known) => known === name);
  if (!runtime) return undefined;
  const desk = new Desk(customer, { ...manners });
  for (const question of settings.get('refuse')?.split(',') ?? []) desk.set(question, 'refuse');
  const isApp = runtime === 'ios' || runtime === 'android';
  const system = isApp ? runtime : settings.get('system') === 'ios' ? 'ios' : 'android';
  host.platform = { ...host.platform, runtime, system };
  if (isApp) host.native = new SimulatedApp(desk, runtime === 'ios');
  else if (runtime === 'wechat') host.miniGame = simulateWechat(desk, system);
  else host.miniGame = simulateDouyin(desk, { scene: settings.get('scene') ?? '', feed: settings.get('feed') ?? '' });
  Object.assign(globalThis, isApp ? {} : simulateAnalytics(desk));

  const { AppConfig } = await import('@/game/channel/app-config');
  AppConfig.serverIP = location.origin;
  await import('@/platform/channels');
  return desk;
}

/** Plays for the developer, who is asked where it matters. */
const customer: Customer = {
  /** The development server says what becomes of it. */
  async pay(orderId) {
    const reply = await HttpUtility.post('/development/payment', { orderId }).catch(() => null);
    const { outcome = 'refused' } = (reply ?? {}) as { outcome?: string };
    return outcome !== 'refused';
  },

  async watch() {
    const { PageChannel } = await import('./page-channel');
    return new Promise((resolve) =>
      new PageChannel().showRewardedVideoAd(
        () => resolve(true),
        () => resolve(false),
      ),
    );
  },

  async confirm(question) {
    const { MsgBoxUtility } = await import('@/game/widgets/msg-box-utility');
    return new Promise((resolve) => MsgBoxUtility.toast('提示', question, () => resolve(true)));
  },

  async read(text) {
    const { messages } = await import('@/game/widgets/messages');
    messages.toast(text);
  },

  restart: () => host.restart(),
};

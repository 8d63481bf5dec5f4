import { host } from '@engine/host';
import { singleton } from '@/framework/singleton';
import type { ChannelParameters } from './app-config';
import type { Channel, Done, PlatformUser } from './channel';
import { DevelopmentChannel } from './development-channel';

type Runtime = typeof host.platform.runtime;

const forwarded = [
  'checkForUpdate',
  'restart',
  'triggerGC',
  'login',
  'logout',
  'checkLoginStatus',
  'uploadGameRoleInfo',
  'requestGamePayment',
  'showRewardedVideoAd',
  'shareAppMessage',
  'copyClipboard',
  'checkScene',
  'isSidebarEntered',
  'navigateToScene',
  'requestSubscribeMessage',
  'requestUpdateSubscribeMessage',
  'checkShortcut',
  'addShortcut',
  'kefu',
  'openGameClub',
  'openTapTapLink',
  'getGameClubData',
  'findPaymentOrder',
  'checkFeedSubscribeSupport',
  'requestFeedSubscribe',
  'checkFeedSubscribeStatus',
  'getFeedOptions',
  'reportFeedScene',
  'reportAnalytics',
] as const satisfies readonly (keyof Channel)[];

type Forwarded = {
  [Name in (typeof forwarded)[number]]: (...args: Parameters<Channel[Name]>) => ReturnType<Channel[Name]> | undefined;
};

/** Has the operations of a channel; without one they do and answer nothing. */
const Forwarder = class {} as new () => Forwarded;
for (const name of forwarded) {
  Forwarder.prototype[name] = function (this: ChannelManager, ...args: unknown[]) {
    const operation = this.channel?.[name] as ((...args: unknown[]) => unknown) | undefined;
    return operation?.apply(this.channel, args);
  };
}

/** The way to the platform: passes everything on to its one channel. */
export class ChannelManager extends Forwarder {
  private static types = new Map<Runtime, new () => Channel>();

  static get instance() {
    return singleton(ChannelManager);
  }

  /** Names the channel of a runtime. Runtimes without one get the development channel. */
  static register(runtime: Runtime, type: new () => Channel) {
    ChannelManager.types.set(runtime, type);
  }

  channel: Channel | null = null;

  initialize(params?: ChannelParameters, onReady?: Done) {
    const type = ChannelManager.types.get(host.platform.runtime) ?? DevelopmentChannel;
    this.channel = new type();
    this.channel.initialize(params, onReady);
  }

  getChannelName() {
    return this.channel?.name;
  }

  isChannelEqual(name: string) {
    return this.getChannelName() === name;
  }

  /** Both texts are empty if the platform tells nothing. */
  async getUserInfo(): Promise<PlatformUser> {
    return (await this.channel?.getUserInfo()) ?? { avatarUrl3rd: '', nick3rd: '' };
  }
}

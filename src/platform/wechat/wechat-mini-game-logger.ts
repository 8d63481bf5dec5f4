/*
 * Sends what the player does to two services: TDAnalytics, reached through `tell`, and the client
 * made in `createClient`, reached through the inherited `report`. `tell` itself goes through
 * `report`, so both depend on the same start. That start needs the player's consent, and sets up
 * TDAnalytics before the client, which is then bound to its distinct id.
 */
import type { LoggerParameters } from '@/game/channel/app-config';
import { buildSetting } from '@/game/channel/build-setting';
import type { Properties } from '@/game/channel/logger';
import { analyticsSdks, type ThinkingData } from '@/platform/mini-game/analytics-sdks';
import { MiniGameLogger } from '@/platform/mini-game/mini-game-logger';
import { stored } from '@/platform/stored';
import { consent } from './consent';

const autoTrack = { appLaunch: true, appShow: true, appHide: true, pageShow: true, pageShare: true };

/** Reports to two services, one of which also tells the advertisers. */
export class WechatMiniGameLogger extends MiniGameLogger {
  protected readonly channel = 'wechat_mini_game';
  protected readonly payMethod = '微信支付';

  /** Without the player's consent nothing is started, and nothing reported. */
  override async initialize(params: LoggerParameters) {
    // Reads the flag and not the storage, so `consent.recall` or `consent.give` must have run
    // before. Consent given later starts nothing until `initialize` is called again.
    if (consent.isGiven) await super.initialize(params);
  }

  protected override createClient(params: LoggerParameters) {
    const { TDAnalytics } = analyticsSdks();
    const [appId, serverUrl] = [buildSetting('WECHAT_TD_APP_ID'), buildSetting('WECHAT_TD_SERVER')];
    // Must come before `getDistinctId` below, which asks the service started here.
    TDAnalytics!.init({ appId, serverUrl, enableBatch: true, autoTrack });
    const client = super.createClient(params, advertisers());
    client.bindTAThirdPlatform(params.name, TDAnalytics!.getDistinctId());
    return client;
  }

  override register() {
    super.register();
    this.report((client) => client.onCreateRoleEvent(this.params?.name));
  }

  override login(roleId: string) {
    this.tell((service) => service.login(roleId));
    super.login(roleId);
  }

  rewardedVideoAdBegin(position: string) {
    // Built once, so that both services get the same values for one video.
    const properties = this.videoAt(position);
    this.event('ad_show', properties);
    this.report((client) => client.adShowEvent('reward', this.params?.adUnitId, properties));
  }

  rewardedVideoAdEnd(position: string) {
    // Goes to TDAnalytics alone; the client hears only of the beginning.
    this.event('ad_showend', this.videoAt(position));
  }

  override pay(amount: number, currency: string, orderId: string, reason: string) {
    this.report((client) => client.payEventToTencent(amount));
    super.pay(amount, currency, orderId, reason);
  }

  override tutorial(step_id: number) {
    // Tracked directly and not through `event`, so `player_level` is not refreshed here.
    this.tell((service) => service.track({ eventName: 'guide', properties: { step_id } }));
    super.tutorial(step_id);
  }

  event(eventName: string, properties?: Properties) {
    this.tell((service) => {
      // Super properties go along with whatever is tracked afterwards, so the level is refreshed
      // before the event is sent, not after it.
      service.setSuperProperties({ player_level: stored('restaurantLevel') });
      service.track({ eventName, properties });
    });
  }

  timeBegin(name: string) {
    // Starts a clock under this name. `timeEnd` has to use the same name for its event to carry
    // the duration.
    this.tell((service) => service.timeEvent(name));
  }

  timeEnd(eventName: string, properties?: Properties) {
    this.tell((service) => service.track({ eventName, properties }));
  }

  override userSet(properties: Properties) {
    this.tell((service) => service.userSet(properties));
  }

  override shareEvent(kind: string) {
    this.report((client) => client.onShareEvent(kind));
  }

  override addToFavoritesEvent(kind: string) {
    this.report((client) => client.onAddToWishListEvent(kind));
  }

  /** Nobody is told anything before everything has started. */
  private tell(send: (service: ThinkingData) => void) {
    // The service is looked up inside the callback, when `report` runs it, and not when `tell` is
    // called.
    this.report(() => send(analyticsSdks().TDAnalytics!));
  }

  private videoAt(ad_position: string): Properties {
    // `stored` turns both into text, so a level kept as 12 is sent as '12', while `register_days`
    // keeps the type it has in the storage.
    const [level_id, task_id] = [stored('restaurantLevel'), stored('taskId')];
    const register_days = Zorv.storage.get('registerDays');
    return { ad_type: 'rewardAd', ad_position, level_id, task_id, register_days, version: this.params?.version };
  }
}

/** Only a build with their keys tells them which players have come through them. */
function advertisers() {
  const secret_key = buildSetting('WECHAT_ADS_SECRET');
  // The key alone decides: without it the client gets undefined in place of the advertisers'
  // settings, and the other two are not even read.
  if (!secret_key) return undefined;
  const user_action_set_id = Number(buildSetting('WECHAT_ADS_SOURCE'));
  const appid = buildSetting('WECHAT_APP_ID');
  const rest = { silentPeriod: 7, enableDebug: false, enableLogTrack: true };
  return { tencentSdkData: { user_action_set_id, secret_key, appid, ...rest } };
}

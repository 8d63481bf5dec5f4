/*
 * Sends the game's reports to the app as one-way messages. Registration, login and payment have
 * methods of their own; the rest become a ReportEvent through event, which adds the player's
 * level.
 */
import { host } from '@engine/host';
import { Logger, type Properties } from '@/game/channel/logger';
import { stored } from '@/platform/stored';

/** Lets the app around the game report, on Android. It sends at once and expects no answer. */
export class WechatQuickLogger extends Logger {
  register(account?: object) {
    send('ReportRegister', account && JSON.stringify(account));
  }

  login(roleId: string) {
    // The bare id, not JSON.
    send('ReportLogin', roleId);
  }

  rewardedVideoAdBegin(position: string) {
    this.event('ad_show', this.videoAt(position));
  }

  rewardedVideoAdEnd(position: string) {
    this.event('ad_showend', this.videoAt(position));
  }

  pay(amount: number, currency: string, orderId: string, reason: string) {
    send('ReportPay', JSON.stringify({ amount, currency, orderId, reason, method: 'Quick支付' }));
  }

  count(name: string, user_count: number) {
    this.event(name, { user_count });
  }

  tutorial(guide_id: number) {
    this.event('guide', { guide_id });
  }

  event(eventName: string, properties: object = {}) {
    const superProperties = JSON.stringify({ player_level: stored('restaurantLevel') });
    // Both sets of properties are JSON texts inside a JSON text, so the receiver has to parse
    // twice. A count of 3 arrives as properties "{\"user_count\":3}".
    send('ReportEvent', JSON.stringify({ eventName, properties: JSON.stringify(properties), superProperties }));
  }

  timeBegin(name: string) {
    this.event(name, { time_start: Zorv.Utility.timestampSecond() });
  }

  timeEnd(name: string, args?: Properties) {
    // No duration is worked out: begin and end are separate events of the same name. Without args,
    // stringify leaves that member out.
    this.event(name, { time_end: Zorv.Utility.timestampSecond(), args });
  }

  private videoAt(ad_position: string) {
    const [task_id, level_id] = [stored('taskId'), stored('restaurantLevel')];
    return { ad_type: 'rewardAd', ad_position, task_id, level_id, version: this.params?.version };
  }
}

/**
 * Without an app around the game, the report is dropped silently.
 */
const send = (method: string, argument?: string) => host.native?.send(method, argument);

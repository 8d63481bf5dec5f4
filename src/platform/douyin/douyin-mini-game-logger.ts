/*
 * Translates the game's events into calls of the analytics client, which the inherited `report`
 * hands to each callback. Most events end in `event`, the one place that calls `track`.
 */
import type { Properties } from '@/game/channel/logger';
import { MiniGameLogger } from '@/platform/mini-game/mini-game-logger';
import { stored } from '@/platform/stored';

export class DouyinMiniGameLogger extends MiniGameLogger {
  protected readonly channel = 'bytedance_mini_game';
  protected readonly payMethod = '抖音支付';

  rewardedVideoAdBegin(position: string) {
    // Both reports get the same object, so their details agree.
    const properties = this.videoAt(position);
    this.report((client) => client.adShowEvent('reward', this.params?.adUnitId, properties));
    this.event('ad_show', properties);
  }

  rewardedVideoAdEnd(position: string) {
    this.event('ad_showend', this.videoAt(position));
  }

  event(name: string, properties: Properties = {}) {
    this.report((client) => client.track(name, properties));
  }

  timeBegin(name: string) {
    this.report((client) => client.timeEvent(name));
  }

  /**
   * The name must be the one given to `timeBegin`, since the client matches the two by name.
   */
  timeEnd(name: string, properties?: Properties) {
    this.event(name, properties);
  }

  override userSet(properties: Properties) {
    this.report((client) => client.userSet(properties));
  }

  private videoAt(ad_position: string): Properties {
    // Stored values are reported as text: level 3 becomes '3'.
    const [level_id, task_id] = [stored('restaurantLevel'), stored('taskId')];
    return { ad_type: 'rewardAd', ad_position, level_id, task_id, version: this.params?.version };
  }
}

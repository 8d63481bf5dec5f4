import { UIViewModel } from '@/framework/ui/ui-view-model';
import { CostType } from '@/game/common/cost-type';
import { EventType } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { AdsUtility } from '@/services/ads-utility';
import { canPayGems } from '@/services/can-pay-gems';

export interface UIMultipleRewardsInfo {
  itemInfo: RewardRecord | readonly RewardRecord[];
  /** Claims the reward, paid for in this way. */
  callback?: (costType: number) => void;
  gems?: number;
  /** 2 or 3 times the reward. */
  multiple?: number;
  /** If set, even to 0, a video doubles the reward. */
  adsId?: number | null;
  reportName?: string;
  /** 1: a look at what favour will bring. */
  favorability?: number;
}

/** Shows a reward before it is claimed, and ways to get more of it. */
export class UIMultipleRewardsController extends UIViewModel {
  items: readonly RewardRecord[] | null = null;
  info: UIMultipleRewardsInfo | null = null;

  override listNotificationInterests() {
    return [
      { eventType: 'on_get_clicked', handler: () => this.claim(CostType.FREE) },
      { eventType: 'on_gem_double_clicked', handler: () => this.claimForGems(CostType.GEMS) },
      { eventType: 'on_gem_three_clicked', handler: () => this.claimForGems(CostType.GEMS_TRIPLE) },
      { eventType: 'on_ads_double_clicked', handler: this.claimForVideo },
    ];
  }

  override onShow(info: UIMultipleRewardsInfo) {
    this.items = [info.itemInfo].flat();
    this.info = info;
    this.on(EventType.BAG_UPDATE, this.onBagChanged, this);
  }

  override onClose() {
    this.items = null;
    this.info = null;
  }

  /** What is offered may depend on what the player has. */
  private onBagChanged() {
    this.info = { ...this.info! };
  }

  /** A video pays for the reward that it was watched for, even if the window shows another one now, or none. */
  private claim(costType: number, callback = this.info?.callback) {
    const isShown = this.info?.callback === callback;
    callback?.(costType);
    if (isShown) this.closeUI();
  }

  private claimForGems(costType: number) {
    if (canPayGems(this.info?.gems ?? 0)) this.claim(costType);
  }

  private claimForVideo() {
    const { reportName = '', adsId, callback } = this.info!;
    AdsUtility.showRewardedVideoAd({ reportName, adsId, success: (costType) => this.claim(costType, callback) });
  }
}

import type { UILoader, UIPanel, UIText } from '@uikit';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { countedRewardOf, type RewardRecord } from '@/game/items/reward-record';
import { tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';

/** How long a card lasts, in seconds. */
export const DAY = 86400;
export const FOR_EVER = -1;

/** A thing that a card brings, with the count that its cell tells. */
export interface Gain {
  icon: string;
  count: number;
  reward: RewardRecord;
}

/** Rewards that come with the purchase. */
export function gainsAtOnce({ config, rewards }: ShopVipInfo): Gain[] {
  return config.Rewards.map((tuple, index) => ({
    icon: config.RewardsIcon[index] ?? '',
    count: countedRewardOf(tuple).nums,
    reward: rewards[index]!,
  }));
}

/** Days for which the card gives rewards; 1 for a card that never expires, which shows a single day. */
export const daysOf = ({ config }: ShopVipInfo) => Math.max(1, Math.floor(config.LastTime / DAY));

/** Rewards of all these days together. */
export function gainsLater(card: ShopVipInfo): Gain[] {
  const { config, dailyRewards } = card;
  const { DayRewards, DayRewardsIcon, DayRewardsType } = config;
  const days = daysOf(card);
  return DayRewards.map(([, n], index) => ({
    icon: DayRewardsIcon[index] ?? '',
    count: days * (DayRewardsType === RewardsTypeItem.COIN ? Utils.calcAdCoins(n) : n),
    reward: dailyRewards[index]!,
  }));
}

export function showGain({ icon, count }: Gain, cell: UIPanel) {
  cell.child<UILoader>('icon')!.url = Utils.getIconURL(icon, 'Icons');
  cell.child<UIText>('labNum')!.text = `x${count}`;
}

export function tellMore({ reward }: Gain) {
  tellAboutReward(reward);
}

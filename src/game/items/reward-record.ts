import { Configs } from '@/game/common/configs';
import type { RewardChangeInfo } from '@/game/common/records';
import { ItemType, RewardsTypeItem } from '@/game/common/vocabulary';
import { calcAdCoins } from './bag-checks';

/**
 * Something the player gets. `nums` is a count, but the level of furniture and the quality of staff. Without a `rewardType` it is
 * an item.
 */
export interface RewardRecord {
  id: number;
  nums: number;
  rewardType?: RewardsTypeItem;
}

const singles = [
  RewardsTypeItem.FURNITURE,
  RewardsTypeItem.DISH,
  RewardsTypeItem.SKIN,
  RewardsTypeItem.STAFF,
  RewardsTypeItem.DINER,
];

/** Their `nums` is a level or a quality. */
export const comesAlone = ({ rewardType }: RewardRecord) => singles.includes(rewardType!);

/** Everything a reply has given, in a list of its own. */
export function getRewards(info: RewardChangeInfo): RewardRecord[] {
  const changed = info.furnitureList ?? [];
  const stands = (id: number) => changed.some((piece) => piece.id === id && piece.inUse);
  // Of two changes to a piece, one made room for the other. A piece that comes by itself waits in the store room.
  const pieces = changed.filter(({ id, inUse }) => inUse || !stands(id));
  const skins = info.rewardSkins ?? [];
  const petSkins = info.otherRewardChangeInfo?.rewardPetSkins ?? [];
  return [
    ...(info.rewards ?? []),
    ...pieces.map(({ id, level }) => ({ id, nums: level, rewardType: RewardsTypeItem.FURNITURE })),
    ...skins.map((id) => ({ id, nums: 1, rewardType: RewardsTypeItem.SKIN })),
    ...petSkins.map((id) => ({ id, nums: 1, rewardType: RewardsTypeItem.PET_SKIN })),
  ];
}

/** A [type, id, n] as it stands in the tables. */
export function plainRewardOf([rewardType, id, n]: readonly number[]): RewardRecord {
  return { id: id!, nums: n!, rewardType };
}

/** A [type, id, n] of the tables, with coins as the number they are worth now. */
export function rewardOf([rewardType, id, n]: readonly number[]): RewardRecord {
  return { id: id!, nums: rewardType === RewardsTypeItem.COIN ? calcAdCoins(n) : n!, rewardType };
}

/** The reward as shops and passes show it: single things such as outfits count 1, whatever their level or quality. */
export function countedRewardOf(tuple: readonly number[]): RewardRecord {
  const reward = rewardOf(tuple);
  if (reward.rewardType === RewardsTypeItem.COIN) return reward;
  const isSingle = comesAlone(reward) || Configs.get('Item', reward.id)?.Type === ItemType.FLOWER_SEED;
  return isSingle ? { ...reward, nums: 1 } : reward;
}

/** The flower that a reward brings, whether by itself or as its seed; null for all else. */
export function flowerOf({ id, rewardType }: RewardRecord) {
  const isFlower = rewardType === RewardsTypeItem.GARDEN_FLOWER;
  return isFlower ? Configs.get('GardenV2Flower', id) : Configs.get('GardenV2Flower', 'FlowerSeed', id);
}

import type { PageController, UILoader, UIPanel, UIText } from '@uikit';
import { playClick } from '@/framework/ui/play-click';
import { Configs } from '@/game/common/configs';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { frameQuality } from './frame-quality';
import { comesAlone, type RewardRecord } from './reward-record';
import { Utils } from './utils';

const ownIcons: Partial<Record<RewardsTypeItem, (reward: RewardRecord) => string | undefined>> = {
  [RewardsTypeItem.DISH]: ({ id }) => Utils.getCookbookIconById(id),
  [RewardsTypeItem.FURNITURE]: ({ id, nums }) => Utils.getFurnitureIcon(id, nums),
  [RewardsTypeItem.PET_FURNITURE]: ({ id, nums }) => Utils.getPetFurnitureIcon(id, nums),
};

/** Dishes and furniture come alone: what stands for their count is a level. */
export const isSingle = ({ rewardType }: RewardRecord) => ownIcons[rewardType!] !== undefined;

export function rewardIcon(reward: RewardRecord) {
  const ownIcon = ownIcons[reward.rewardType!];
  return (ownIcon ? ownIcon(reward) : Utils.getItemIconByType(reward.id, reward.rewardType)) ?? '';
}

/** Its picture, and its count unless it comes alone; its name where the cell has a place for it. */
export function showReward(reward: RewardRecord, cell: UIPanel) {
  const { id, nums, rewardType } = reward;
  cell.child<UILoader>('icon')!.url = rewardIcon(reward);
  cell.child<UIText>('lbNums')!.text = comesAlone(reward) ? '' : `x${nums}`;
  const name = cell.child<UIText>('lbName');
  if (name) name.text = Utils.getItemNameByType(id, rewardType, nums);
}

const qualities: Partial<Record<RewardsTypeItem, (reward: RewardRecord) => number | undefined>> = {
  [RewardsTypeItem.ITEM]: ({ id }) => Utils.getItemQualityById(id),
  [RewardsTypeItem.SKIN]: ({ id }) => frameQuality(Configs.get('EmployeeSkin', id)?.Quality),
  [RewardsTypeItem.STAFF]: ({ id, nums }) => frameQuality(Configs.get('Staff', id)?.ShowQuality || nums),
  [RewardsTypeItem.PET_SKIN]: ({ id }) => Configs.get('PetSkin', id)?.Quality,
  [RewardsTypeItem.DISH]: ({ id }) => Configs.get('Cookbook', id)?.Rank,
  [RewardsTypeItem.FURNITURE]: ({ id, nums }) => Configs.get('FurnitureLevel', nums, id)?.Quality,
};

/** Frames the cell in the colours of the reward's quality. */
export function showQuality(cell: UIPanel, reward: RewardRecord) {
  const frame: PageController | null = cell.controller('QualityCtrl');
  if (frame) frame.page = (qualities[reward.rewardType || RewardsTypeItem.ITEM]?.(reward) ?? 1) - 1;
}

/** Shows details of a reward when it is tapped. */
export function tellAboutReward(reward: RewardRecord) {
  playClick();
  void Utils.showItemDetails(reward);
}

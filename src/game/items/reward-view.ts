import type { PageController, UILoader, UIPanel, UIText } from '@uikit';
import { playClick } from '@/framework/ui/play-click';
import { RewardsTypeItem } from '@/game/common/vocabulary';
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

/** Frames the cell in the colours of an item's quality. */
export function showQuality(cell: UIPanel, { id, rewardType }: RewardRecord) {
  const frame: PageController | null = cell.controller('QualityCtrl');
  const isItem = !rewardType || rewardType === RewardsTypeItem.ITEM;
  if (frame) frame.page = isItem ? Utils.getItemQualityById(id) - 1 : 0;
}

/** Shows details of a reward when it is tapped. */
export function tellAboutReward(reward: RewardRecord) {
  playClick();
  void Utils.showItemDetails(reward);
}

/*
 * Draws one day of a gift with up to two rewards, and tells about a reward when it is tapped.
 * Drawing and tapping both go through inPlaceOf, so the details match the picture when the player
 * would get something else for a reward already owned. The status of the day decides over marks,
 * highlight and animation.
 */
import type { PageController, UIButton, UILoader, UISkeleton, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { frameQuality } from '@/game/items/frame-quality';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { type GiftDay, GiftDayStatus } from '@/models/three-day-gift/three-day-gift-info';
import { prizeNow } from '@/services/prize-now';

/**
 * Pages of TypeCtrl on a reward. A day that can be claimed uses this page as well; its highlight
 * sets it apart.
 */
const WAITING = 1;
const TAKEN = 2;

/** Frames go from 0 to 5. */
const frames: Partial<Record<RewardsTypeItem, (id: number) => number>> = {
  // Qualities are lowered by one to count from 0 as the frames do.
  [RewardsTypeItem.SKIN]: (id) => frameQuality(Configs.get('EmployeeSkin', id)?.Quality) - 1,
  [RewardsTypeItem.STAFF]: (id) => frameQuality(Configs.get('Staff', id)?.ShowQuality) - 1,
  [RewardsTypeItem.FURNITURE]: () => 4,
  [RewardsTypeItem.DINER]: () => 5,
};
const itemFrame = (id: number) => Utils.getItemQualityById(id) - 1;

/**
 * The index is fixed when the button is declared, but the day is read at the tap, so the details
 * are those of the day the item holds then.
 */
const tellsDetails = (index: number) => (item: UI3DayGiftItem) => () => {
  const day = item.subject as GiftDay;
  tellAboutReward(inPlaceOf(day, index) ?? day.itemInfos[index]!);
};

/** What one of the three days brings. */
export class UI3DayGiftItem extends UIBaseSubView {
  @uiChild('lbDay') private lbDay!: UIText;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'first', onClick: tellsDetails(0) }) private first!: UIButton;
  @uiChild({ name: 'second', onClick: tellsDetails(1) }) private second!: UIButton;

  override onShow(gift: GiftDay) {
    const { day, rewards, status } = gift;
    this.lbDay.fill({ day });
    this.stateCtrl.page = status;
    for (const [index, button] of [this.first, this.second].entries()) {
      // A day may bring one reward; the second button is then hidden and not filled, as inPlaceOf
      // needs an entry at its index.
      button.visible = rewards[index] !== undefined;
      if (rewards[index]) showReward(inPlaceOf(gift, index) ?? rewards[index], button, status);
    }
  }
}

/** What comes for those who have the reward already. */
function inPlaceOf({ itemInfos, status }: GiftDay, index: number) {
  const prize = itemInfos[index]!;
  // A claimed day keeps its original reward. Otherwise an outfit just taken from it would count as
  // owned and turn into gems in the picture.
  const now = status === GiftDayStatus.Claimed ? prize : prizeNow(prize);
  // Null means that nothing replaces the reward, and both callers then fall back to the original.
  return now === prize ? null : now;
}

function showReward(reward: RewardRecord, button: UIButton, status: GiftDayStatus) {
  button.child<UILoader>('icon')!.url = rewardIcon(reward);
  button.child<UIText>('nums')!.text = `x${reward.nums}`;
  button.controller('TypeCtrl')!.page = status === GiftDayStatus.Claimed ? TAKEN : WAITING;
  // Kept within the frames: a quality of 7 gives 6 and is cut to 5, a quality of 0 gives -1 and is
  // raised to 0. Types without an entry in the table use the quality of the item.
  button.controller('QualityCtrl')!.page = Math.min(
    5,
    Math.max(0, (frames[reward.rewardType!] ?? itemFrame)(reward.id)),
  );
  // Everything below is set in both directions, so a button that was due before stops its
  // highlight and movement once the day is claimed.
  const isDue = status === GiftDayStatus.Claimable;
  const highlight = button.child<UISkeleton>('highlight')!;
  highlight.visible = button.child('marker')!.visible = isDue;
  highlight.setAnimation(isDue ? 'idle' : '', true);
  button.transition('t1').loop(isDue);
}

/*
 * Draws one level of the pass with its number, a line and three reward slots, one free and two
 * paid. Paid rewards go through paidPrizes both for drawing and for the details, so a tap explains
 * the same prize that the slot shows. The claim buttons of all slots tell the same event, as the
 * controller claims everything that waits at once.
 */
import type { PageController, UIButton, UILoader, UIObject, UIPanel, UISkeleton, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { comesAlone, type RewardRecord } from '@/game/items/reward-record';
import { rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { type GemPassData, PassRewardStatus } from '@/models/gem-pass/gem-pass-data';
import { paidPrizes } from './paid-prizes';

/**
 * The values are pages of TypeCtrl in each slot, so their order matters.
 */
enum Track {
  FREE,
  PAID,
}

/**
 * The decorators run when the class is defined, before there is an item. So the first call fixes
 * the prize, the second receives the item, and the third is the tap, which reads the level only
 * then.
 */
const tellsDetails = (prize: (level: GemPassData) => RewardRecord | undefined) => (item: UIGemPassItem) => () => {
  const reward = prize(item.subject as GemPassData);
  playClick();
  if (reward) void Utils.showItemDetails(reward);
};

/** What a level of the pass brings: one thing for everybody, and up to two for those who have bought it. */
export class UIGemPassItem extends UIBaseSubView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('RewardCtrl') private rewardCtrl!: PageController;
  @uiChild('lbLevel') private lbLevel!: UIText;
  @uiChild('line') private line!: UIObject;
  @uiChild('freePass') private freePass!: UIPanel;
  @uiChild('moneyPass1') private moneyPass1!: UIPanel;
  @uiChild('moneyPass2') private moneyPass2!: UIPanel;
  @uiChild({ name: 'freePass.icon', onClick: tellsDetails((level) => level.freeRewards[0]) })
  protected freeIcon!: UIObject;
  @uiChild({ name: 'moneyPass1.icon', onClick: tellsDetails((level) => paidPrizes(level)[0]) })
  protected firstIcon!: UIObject;
  @uiChild({ name: 'moneyPass2.icon', onClick: tellsDetails((level) => paidPrizes(level)[1]) })
  protected secondIcon!: UIObject;
  @uiChild({ name: 'freePass.btnReward', tells: 'get_pass_reward' }) protected btnFree!: UIButton;
  @uiChild({ name: 'moneyPass1.btnReward', tells: 'get_pass_reward' }) protected btnFirst!: UIButton;
  @uiChild({ name: 'moneyPass2.btnReward', tells: 'get_pass_reward' }) protected btnSecond!: UIButton;

  override onShow(step: GemPassData) {
    const { level, isMaxLevel, free, payment, freeRewards } = step;
    const [first, second] = paidPrizes(step);
    this.stateCtrl.page = free;
    // Page 1 makes use of the second paid slot, page 0 goes with a single paid prize or none.
    this.rewardCtrl.page = second ? 1 : 0;
    this.lbLevel.text = String(level);
    this.line.visible = !isMaxLevel;
    showPrize(this.freePass, freeRewards[0], Track.FREE, free);
    showPrize(this.moneyPass1, first, Track.PAID, payment);
    showPrize(this.moneyPass2, second, Track.PAID, payment);
  }
}

function showPrize(slot: UIPanel, reward: RewardRecord | undefined, track: Track, status: PassRewardStatus) {
  // A slot without a reward is not touched and keeps what it had.
  if (!reward) return;
  // The status serves directly as the page number, so the pages must follow the order of
  // PassRewardStatus.
  slot.controller('StateCtrl')!.page = status;
  slot.controller('TypeCtrl')!.page = track;
  slot.child<UIText>('lbNum')!.fill({ num: `x${countOf(reward)}` });
  slot.child<UILoader>('icon')!.url = rewardIcon(reward);
  // The effects are set for both cases, so a slot that shone stops once its reward is taken or it
  // is drawn for another level.
  const isWaiting = status === PassRewardStatus.CLAIMABLE;
  const shine = slot.child<UISkeleton>('anim')!;
  shine.visible = isWaiting;
  shine.setAnimation(isWaiting ? 'idle' : '', true);
  slot.transition('FX').loop(isWaiting);
}

function countOf(reward: RewardRecord) {
  // For coins, nums is not the amount to show; calcAdCoins works that out.
  if (reward.rewardType === RewardsTypeItem.COIN) return Utils.calcAdCoins(reward.nums);
  // A reward that comes alone reads x1, whatever its nums says.
  return comesAlone(reward) ? 1 : reward.nums;
}

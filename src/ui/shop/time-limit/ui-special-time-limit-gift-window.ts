/*
 * Fills the special timed gift window, whose main picture is an animated figure, a still picture
 * or a piece of furniture. The base class shows what all timed gifts share; showGift then adds the
 * icons, the skill name and the scores from the gift's config and its first reward.
 */
import type { PageController, UILoader, UISkeleton, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { textOf } from '@/game/common/text-of';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import { StaffUtility } from '@/models/staff/staff-utility';
import { type TimeLimitGiftData, TimeLimitGiftType } from '@/models/time-limit-gift/time-limit-gift-data';
import { plainFrameOf } from './reward-quality';
import { UITimeLimitGiftWindow } from './ui-time-limit-gift-window';

/**
 * The numbers are pages of RewardCtrl, so the order must stay as the pages are: 0, 1, 2.
 */
enum Hero {
  FIGURE,
  PICTURE,
  FURNITURE,
}

export class UISpecialTimeLimitGiftWindow extends UITimeLimitGiftWindow {
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('RewardCtrl') private rewardCtrl!: PageController;
  @uiChild('rewardSpine') private rewardSpine!: UISkeleton;
  /**
   * Sends the same event as skillIcon. The controller goes by the gift and not by what was tapped.
   */
  @uiChild({ name: 'busicon', tells: 'experience_clicked' }) private busicon!: UILoader;
  @uiChild('slogenIcon') private slogenIcon!: UILoader;
  @uiChild({ name: 'skillIcon', tells: 'experience_clicked' }) private skillIcon!: UILoader;
  @uiChild('skillName') private skillName!: UIText;
  @uiChild('serviceScore') private serviceScore!: UIText;
  @uiChild('tasteScore') private tasteScore!: UIText;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'SpecialTimeLimit' };

  protected override showGift(gift: TimeLimitGiftData) {
    super.showGift(gift);
    // The config must be there, although the base class copes without one.
    const { GiftType, Icon, SkillIcon, SkillText, SlogenIcon, SpineIcon } = gift.config!;
    const [first] = gift.itemInfos as [RewardRecord];
    // Gift types count from 1 and pages from 0: type 2 shows page 1.
    this.typeCtrl.page = GiftType - 1;
    this.busicon.url = Utils.iconOf(Icon, 'Icons');
    if (SlogenIcon) this.slogenIcon.url = Utils.iconOf(SlogenIcon, 'Icons');
    this.skillIcon.url = Utils.iconOf(SkillIcon, 'Icons');
    this.skillName.text = textOf(SkillText);
    // Furniture is asked for first, so it keeps its page even if a SpineIcon is set. Any other
    // gift shows the figure if it has one and the picture if not.
    this.rewardCtrl.page =
      GiftType === TimeLimitGiftType.FURNITURE ? Hero.FURNITURE : SpineIcon ? Hero.FIGURE : Hero.PICTURE;
    this.rewardSpine.url = SpineIcon;
    // Without a figure there is nothing to animate; with one, the animation runs in a loop.
    if (SpineIcon) this.rewardSpine.setAnimation('idle_1', true);
    this.serviceScore.fill({ nums: serviceOf(first) });
    // The taste of the dish at level 1; where the table has no such row, the score is 0.
    this.tasteScore.fill({ nums: Configs.get('CookbookLevel', first.id, 1)?.Taste ?? 0 });
  }

  protected override frameOf(reward: RewardRecord) {
    // Plain items go by their quality and stop at page 3, while the other kinds keep the rule of
    // the base class.
    return reward.rewardType === RewardsTypeItem.ITEM ? plainFrameOf(reward) : super.frameOf(reward);
  }
}

/** Service score on the first day: of the employee, or of the owner of the outfit. */
function serviceOf({ id, nums, rewardType }: RewardRecord) {
  // The second argument is the reward's nums for an employee, but the outfit's Quality for an
  // outfit. All other rewards score 0.
  if (rewardType === RewardsTypeItem.STAFF) return StaffUtility.getInitServiceScore(id, nums);
  const outfit = rewardType === RewardsTypeItem.SKIN ? Configs.get('EmployeeSkin', id) : null;
  return outfit ? StaffUtility.getInitServiceScore(outfit.EmployeeID, outfit.Quality) : 0;
}

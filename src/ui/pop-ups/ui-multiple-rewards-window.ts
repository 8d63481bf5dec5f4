/*
 * Lists several rewards at once and can offer to multiply them for a video or for gems. The
 * controller feeds the window: its items fill the list through renderReward, and its info goes
 * through offerOf, which chooses the page of the offer. Taps on the buttons go out as named
 * events, while a tap on a list entry calls tellAboutReward.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon, showQuality, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { AdsUtility } from '@/services/ads-utility';
import { UIMultipleRewardsController, type UIMultipleRewardsInfo } from './ui-multiple-rewards-controller';

/**
 * 2 and 3 stay free, because offerOf returns the multiple itself as the page.
 */
enum Offer {
  NONE = 0,
  VIDEO = 1,
  FAVOUR = 4,
}

export class UIMultipleRewardsWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @bindable(UIMultipleRewardsController, 'items')
  @uiChild({ name: 'list', onRender: () => renderReward, onClick: () => tellAboutReward })
  protected list!: UIList<RewardRecord>;
  @uiChild({ name: 'btnGet', tells: 'on_get_clicked' }) protected btnGet!: UIButton;
  @uiChild({ name: 'btnAdDouble', tells: 'on_ads_double_clicked' }) protected btnAdDouble!: UIButton;
  @uiChild({ name: 'btnGemDouble', tells: 'on_gem_double_clicked' }) protected btnGemDouble!: UIButton;
  @uiChild({ name: 'btnGemThree', tells: 'on_gem_three_clicked' }) protected btnGemThree!: UIButton;
  @uiChild('btnGemDouble.nums') private doublePrice!: UIText;
  @uiChild('btnGemThree.nums') private triplePrice!: UIText;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'MultipleRewards' };

  @bindable(UIMultipleRewardsController, 'info')
  protected showOffer({ info }: UIMultipleRewardsController) {
    // Without info, page and prices stay untouched.
    if (!info) return;
    this.stateCtrl.page = offerOf(info) ?? this.stateCtrl.page;
    // Both buttons get the same figure: a price of 0 reads "0", a missing one leaves the text
    // blank.
    this.doublePrice.text = `${info.gems ?? ''}`;
    this.triplePrice.text = `${info.gems ?? ''}`;
  }
}

function renderReward(reward: RewardRecord, cell: UIPanel) {
  const { id, nums, rewardType } = reward;
  cell.child<UIText>('nums')!.text = `x${nums}`;
  cell.child<UIText>('name')!.text = Utils.getItemNameByType(id, rewardType, nums);
  cell.child<UILoader>('icon')!.url = rewardIcon(reward);
  showQuality(cell, reward);
}

/** The page of the offer; undefined leaves it as it is. */
function offerOf({ adsId, gems, multiple, favorability }: UIMultipleRewardsInfo): number | undefined {
  // A video comes before gems and favour. The test is for a number, so an adsId of 0 counts, too.
  if (typeof adsId === 'number') return AdsUtility.checkTodayAdsLimit(adsId) ? Offer.NONE : Offer.VIDEO;
  if (gems === 0 || (multiple !== undefined && multiple <= 1)) return Offer.NONE;
  // { gems: 30, multiple: 3 } gives page 3.
  if (gems && multiple) return multiple;
  return favorability === 1 ? Offer.FAVOUR : undefined;
}

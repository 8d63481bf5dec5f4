/*
 * Draws one row of the recharge rewards: the goal, the progress, the state as a page, and a nested
 * list with a cell for each reward. The row keeps its task, because the cells ask it whether they
 * are limited or already received. Its two buttons only send 'go' and 'get' upwards; a tap on a
 * reward shows the details directly.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import type { Reward } from '@/game/common/records';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { rewardIcon, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import type { RewardsForRechargeInfo } from '@/models/time-limit-gift/rewards-for-recharge-info';

/** The step of the frame; other kinds have none. */
const qualities: Readonly<Record<number, (id: number) => number | undefined>> = {
  [RewardsTypeItem.COIN]: (id) => Configs.get('Item', id)?.Quality,
  [RewardsTypeItem.ITEM]: (id) => Configs.get('Item', id)?.Quality,
  [RewardsTypeItem.SKIN]: (id) => Configs.get('EmployeeSkin', id)?.Quality,
  [RewardsTypeItem.DISH]: (id) => Configs.get('Cookbook', id)?.Rank,
};

/** A sum of money, how much of it is spent, and what there is for it. */
export class UIRewardsForRechargeItem extends UIBaseSubView {
  @uiChild('lbTitle') private lbTitle!: UIText;
  @uiChild('lbProgress') private lbProgress!: UIText;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({
    name: 'list',
    // Decorators run with the class, before a row exists, so this hands out the row's own method
    // once there is an item.
    onRender: (item: UIRewardsForRechargeItem) => item.showReward,
    onClick: () => tellDetails,
  })
  private list!: UIList<Reward>;
  @uiChild({ name: 'BtnGo', tells: 'go' }) protected btnGo!: UIButton;
  @uiChild({ name: 'BtnGet', tells: 'get' }) protected btnGet!: UIButton;
  private task!: RewardsForRechargeInfo;

  override onShow(task: RewardsForRechargeInfo) {
    const goal = task.config?.Num ?? 0;
    // Set before the list gets its items, since showReward reads it.
    this.task = task;
    this.lbTitle.fill({ nums: goal });
    this.lbProgress.text = `${task.progress}/${goal}`;
    this.stateCtrl.page = task.status;
    this.list.items = task.rewards;
  }

  private showReward(reward: Reward, cell: UIPanel) {
    const { type, id, nums } = reward;
    const quality = qualities[type]?.(id);
    if (quality) {
      cell.child<UILoader>('icon')!.url = rewardIcon({ id, nums, rewardType: type });
      // Qualities count from 1 and pages from 0: quality 3 shows page 2.
      cell.controller('QualityCtrl')!.page = quality - 1;
    }
    cell.controller('LimitCtrl')!.page = this.task.checkLimited(reward) ? 1 : 0;
    // Received or not is a matter of the whole task, so all cells of a row show the same page.
    cell.controller('RewardCtrl')!.page = this.task.isAlreadyReceived() ? 1 : 0;
    cell.child<UIText>('lbNums')!.text = `x${type === RewardsTypeItem.COIN ? Utils.calcAdCoins(nums) : nums}`;
  }
}

function tellDetails({ type, id, nums }: Reward) {
  tellAboutReward({ id, nums, rewardType: type });
}

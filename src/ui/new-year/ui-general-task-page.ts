/*
 * Lists the tasks with their progress, a reward and a button for their state. The list is set anew
 * when `taskItemMap` changes, and each cell draws itself from its model in `onShow`. The buttons
 * tell `go` and `claim_task`, while a tap on the icon is answered here with the details of the
 * reward.
 */
import type { PageController, UIButton, UIList, UILoader, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { ActivityTaskInfo } from '@/models/events/activity-task-info';
import type { ActivityTaskItemModel } from '@/models/events/activity-task-item-model';
import { turnTaskButton } from '@/ui/widgets/turn-button';

const DAILY = 1;

/** A task: how far it is and what it brings. */
class UIGeneralTaskItem extends UIBaseSubView {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('barCollect') private barCollect!: UIProgressBar;
  @uiChild({ name: 'icon', onClick: (item: UIGeneralTaskItem) => item.tellMore }) private icon!: UILoader;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild({ name: 'btnGo', tells: 'go' }) protected btnGo!: UIButton;
  @uiChild({ name: 'btnGetRewards', tells: 'claim_task' }) protected btnGetRewards!: UIButton;
  /**
   * Kept for `tellMore`, which looks up the reward at the tap.
   */
  private task!: ActivityTaskItemModel;

  override onShow(task: ActivityTaskItemModel) {
    this.task = task;
    const { config, curProgress, rewardsInfo, status } = task;
    // Only the first reward is shown. With an empty list `reward` is undefined, which the checks
    // below and in `tellMore` catch.
    const [reward] = rewardsInfo;
    // The goal goes into the text and also ends the bar: with `Progress` 5 and `curProgress` 2,
    // the text is given 5 and the bar stands at 2 of 5.
    this.lbName.text = I18n.t(config.Name, config.Progress);
    this.barCollect.max = config.Progress;
    this.barCollect.value = curProgress;
    turnTaskButton(this.stateCtrl, status, this.btnGo);
    // Daily tasks get page 1; all other refresh types share page 0.
    this.typeCtrl.page = config.RefreshType === DAILY ? 1 : 0;
    this.icon.url = reward ? rewardIcon(reward) : '';
    this.lbNums.text = reward ? `x${reward.nums}` : '';
  }

  private tellMore() {
    const [reward] = this.task.rewardsInfo;
    playClick();
    if (reward) void Utils.showItemDetails(reward);
  }
}

/** What there is to do. */
export class UIGeneralTaskPage extends UIBaseSubView {
  @uiChild({ name: 'list', classType: UIGeneralTaskItem }) private list!: UIList<ActivityTaskItemModel>;

  @bindable(ActivityTaskInfo, 'taskItemMap')
  protected showTasks(tasks: ActivityTaskInfo) {
    this.list.items = tasks.getTaskList();
  }
}

/*
 * Shows the tasks of an event with its dates; each cell has the progress, the state and up to two
 * rewards of one task. The page hands over the model's task list whenever the map of tasks
 * changes. A cell keeps its task after showing it, because a tap on a reward looks the record up
 * by its index. The buttons to go and to receive only tell their names; the claim isn't made here.
 */
import {
  type PageController,
  setClass,
  type UIButton,
  type UIList,
  type UILoader,
  type UIProgressBar,
  type UIText,
} from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { rewardIcon, tellAboutReward } from '@/game/items/reward-view';
import { ActivityTaskInfo } from '@/models/events/activity-task-info';
import type { ActivityTaskItemModel } from '@/models/events/activity-task-item-model';
import { turnTaskButton } from '@/ui/widgets/turn-button';
import { eventDates } from './event-dates';

/** A task of an event: how far it is and what it brings. */
class UISeasonTaskItem extends UIBaseSubView {
  @uiChild('name') private lbName!: UIText;
  @uiChild('progressBar') private progressBar!: UIProgressBar;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('TagCtrl') private tagCtrl!: PageController;
  @uiChild({ name: 'btnGo', tells: 'go' }) protected btnGo!: UIButton;
  @uiChild({ name: 'btnReceive', tells: 'claim_task' }) protected btnReceive!: UIButton;
  /**
   * The index is the reward's position in rewardsInfo: 0 here and 1 for rewards2, the same order
   * that the loop in onShow follows.
   */
  @uiChild({ name: 'rewards1', onClick: (item: UISeasonTaskItem) => () => item.tellMore(0) })
  private rewards1!: UIButton;
  @uiChild({ name: 'rewards2', onClick: (item: UISeasonTaskItem) => () => item.tellMore(1) })
  private rewards2!: UIButton;
  private task!: ActivityTaskItemModel;

  override onShow(task: ActivityTaskItemModel) {
    this.task = task;
    const { config, curProgress, rewardsInfo, status } = task;
    // The goal is passed to the text as its parameter, so one name can serve tasks with different
    // goals.
    this.lbName.text = I18n.t(config.Name, config.Progress);
    this.progressBar.max = config.Progress;
    this.progressBar.value = curProgress;
    turnTaskButton(this.stateCtrl, status, this.btnGo);
    // A RefreshType of zero, or none at all, gives page 0; any other gives page 1.
    this.tagCtrl.page = config.RefreshType ? 1 : 0;
    // A task with one reward finds undefined at index 1, so the second place is hidden and its old
    // icon and number are left alone.
    for (const [index, place] of [this.rewards1, this.rewards2].entries()) {
      const reward = rewardsInfo[index];
      place.visible = reward !== undefined;
      if (!reward) continue;
      place.child<UILoader>('Icon')!.url = rewardIcon(reward);
      place.child<UIText>('Nums')!.text = String(reward.nums);
    }
  }

  private tellMore(index: number) {
    // The assertion rests on onShow, which hides a place without a reward, so there is nothing to
    // tap.
    tellAboutReward(this.task.rewardsInfo[index]!);
  }
}

/** What there is to do while an event lasts. */
export class UISeasonTaskPage extends UIBaseSubView {
  @uiChild('lbDate') private lbDate!: UIText;
  @uiChild({ name: 'list', classType: UISeasonTaskItem }) private list!: UIList<ActivityTaskItemModel>;

  @bindable(ActivityTaskInfo, 'taskItemMap')
  protected showTasks(tasks: ActivityTaskInfo) {
    this.lbDate.text = eventDates(tasks);
    this.list.items = tasks.getTaskList();
  }
}

// Both events share the class; the registration happens on import.
for (const event of ['Summer', 'Sakura']) setClass(`ui://UIActivity/UI${event}TaskPage`, UISeasonTaskPage);

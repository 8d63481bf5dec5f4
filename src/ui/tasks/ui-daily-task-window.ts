/*
 * Shows what the controller holds: a change of taskType turns the tab, a change of taskList fills
 * the list that belongs to it. Taps go the other way, as 'tab_changed' and 'go_gem_pass', and the
 * rows send their own. For the tasks of the day it also sums up the points for the gem pass in a
 * bar.
 */
import type { PageController, UIButton, UIList, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { TaskStatus } from '@/game/common/vocabulary';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import type { DailyTaskInfo } from '@/models/tasks/daily-task-info';
import { PaymentUtility } from '@/services/payment-utility';
import { TweenUtil } from '@/services/tween-util';
import { TaskKind, UIDailyTaskController } from './ui-daily-task-controller';
import { UIDailyTaskItem } from './ui-daily-task-item';

const SECONDS_OF_BAR = 0.5;

/** Tasks of the day on one tab, achievements on the other. */
export class UIDailyTaskWindow extends UIBaseWindow {
  @uiChild({ name: 'TabCtrl', tells: 'tab_changed' }) private tabCtrl!: PageController;
  @uiChild('DailyCtrl') private dailyCtrl!: PageController;
  @uiChild({ name: 'DailyList', classType: UIDailyTaskItem }) private dailyList!: UIList<DailyTaskInfo>;
  @uiChild({ name: 'MainList', classType: UIDailyTaskItem }) private mainList!: UIList<DailyTaskInfo>;
  @uiChild('expBar') private expBar!: UIProgressBar;
  @uiChild('lbRefreshTime') private lbRefreshTime!: UIText;
  @uiChild({ name: 'BtnGo', tells: 'go_gem_pass' }) private btnGo!: UIButton;

  protected override _assetConfig = { pkgName: 'UITask', resName: 'Main' };

  override onShow() {
    super.onShow();
    // The way to the pass is hidden when payment is closed or the pass is over.
    this.btnGo.visible = !PaymentUtility.isPaymentClosed() && !this.getSystem(GemPassModel).isOver();
    TweenUtil.countToMidnight(this.lbRefreshTime);
  }

  @bindable(UIDailyTaskController, 'taskType')
  protected showTab({ taskType }: UIDailyTaskController) {
    // Turned quietly because TabCtrl reports its changes as 'tab_changed', which would make the
    // controller load the same tasks again.
    this.tabCtrl.showQuietly(taskType === TaskKind.DAILY ? 0 : 1);
  }

  @bindable(UIDailyTaskController, 'taskList')
  protected showTasks({ taskList, taskType }: UIDailyTaskController) {
    const isDaily = taskType === TaskKind.DAILY;
    // One list gets the tasks and the other is emptied, so no rows of the other kind remain.
    this.dailyList.items = isDaily ? taskList : [];
    this.mainList.items = isDaily ? [] : taskList;
    // Starts at the top, where tasks that can be claimed are; after a claim the list returns there
    // too.
    (isDaily ? this.dailyList : this.mainList).scrollTo(0);
    if (isDaily) this.showPassPoints(taskList);
  }

  /** What today's tasks bring for the gem pass, and how much of it the player has. */
  private showPassPoints(tasks: readonly DailyTaskInfo[]) {
    // Tasks without pass points count as 0. With tasks of 10, 20 and 30 points of which the second
    // is taken, the bar has a maximum of 60 and moves to 20. A finished task counts once its
    // reward is taken.
    const pointsOf = (some: readonly DailyTaskInfo[]) =>
      some.reduce((sum, { gemPassRewards }) => sum + (gemPassRewards?.nums ?? 0), 0);
    this.expBar.max = pointsOf(tasks);
    this.expBar.moveTo(pointsOf(tasks.filter(({ status }) => status === TaskStatus.GET)), SECONDS_OF_BAR);
    this.dailyCtrl.showQuietly(this.getSystem(GemPassModel).isFullLevel() ? 1 : 0);
  }
}

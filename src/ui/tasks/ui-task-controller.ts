/*
 * Holds the main task for its window and carries out the two taps there. The task comes from
 * TaskModel when the window opens and again with each TASK_UPDATE, and the window redraws through
 * its binding. Going closes the window at once; claiming closes it after the reply, before the
 * reward is shown.
 */
import type { Point } from '@engine/geometry';
import { GameSystem } from '@/framework/game-system';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ReportLogger } from '@/game/channel/report-logger';
import { EventType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { TaskInfo } from '@/models/tasks/task-info';
import { TaskModel } from '@/models/tasks/task-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { PromptUtil } from '@/services/prompt-util';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import { goToTask } from './go-to-task';
import { showTaskReward } from './show-task-reward';

/** The link of tasks that are done in front of the truck. */
const IN_THE_YARD = 'Main';

/** What the main task asks for and brings. */
export class UITaskController extends UIViewModel {
  currentTaskInfo: TaskInfo | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'btnGo', handler: this.onGoClicked },
      { eventType: 'btnGet', handler: this.onGetClicked },
    ];
  }

  override onShow() {
    this.on(EventType.TASK_UPDATE, this.showTask, this);
    this.showTask();
  }

  /**
   * The window ignores null, so it keeps its last content while it closes.
   */
  override onClose() {
    this.currentTaskInfo = null;
  }

  private showTask() {
    this.currentTaskInfo = GameSystem.get(TaskModel).currentTaskInfo;
  }

  private onGoClicked() {
    const link = this.currentTaskInfo?.baseCfg?.Jump ?? '';
    goToTask(link);
    // Such a task has no other window to lead to, so the restaurant window, if there is one, shows
    // a hint.
    if (link === IN_THE_YARD) (Zorv.uiManager.get(UIName.RESTAURANT) as UIRestaurantWindow | null)?.showTaskHint();
    this.closeUI();
  }

  /** `from`: of the button, in the world. */
  private async onGetClicked(from: Point) {
    // Task and view are kept from before the wait: an update may replace currentTaskInfo and
    // closing clears it, while the report and the closing below belong to the task that was
    // tapped.
    const task = this.currentTaskInfo!;
    const { view } = this;
    const reply = await this.once(() => NetRequest.getInstance().reqTaskReward(task.id));
    // A second tap during the claim gets no reply, so nothing is reported or shown twice.
    if (!reply) return;
    if (task.id === 1) PromptUtil.showFeedSubscribe();
    ReportLogger.event('TaskProgress', { task_id: task.id });
    this.closeUI(view);
    showTaskReward(reply.rewardChangeInfo, from);
  }
}

/*
 * Loads the daily tasks or the achievements, ranks them and handles the taps that the window and
 * its rows pass on. A load and a claim both lead to showTasks, which sets the list that the window
 * is bound to and the red dot of the current kind. taskType has to be set before that, as it picks
 * both the tab and the red dot.
 */
import { GameSystem } from '@/framework/game-system';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, FuncId, RedDotNames, TaskStatus, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { FuncModel } from '@/models/functions/func-model';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import { DailyTaskInfo } from '@/models/tasks/daily-task-info';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';
import { goToTask, isTaskInReach } from './go-to-task';

/** As the server numbers them. */
export enum TaskKind {
  ACHIEVEMENT = 1,
  DAILY = 2,
}

/**
 * The index is the page of the tab: page 0 is kind 2, page 1 is kind 1. The two numbers must not
 * be mixed up.
 */
const kindsByTab = [TaskKind.DAILY, TaskKind.ACHIEVEMENT];
const redDots = {
  [TaskKind.ACHIEVEMENT]: RedDotNames.TASK_ACHIEVEMENT,
  [TaskKind.DAILY]: RedDotNames.TASK_DAILY,
};

/** What there is to do today, and the achievements, of which each is followed by a greater one. */
export class UIDailyTaskController extends UIViewModel {
  taskType = TaskKind.DAILY;
  taskList: readonly DailyTaskInfo[] = [];
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'tab_changed', handler: (tab: number) => this.awaitPage(this.load(kindsByTab[tab]!)) },
      { eventType: 'go', handler: this.onGoClicked },
      { eventType: 'get_reward', handler: this.onReceiveClicked },
      { eventType: 'go_gem_pass', handler: this.onGemPassClicked },
    ];
  }

  override onShow(kind = TaskKind.DAILY) {
    // Reloads the kind that is on show at midnight, which may differ from the one the window was
    // opened with.
    this.on(EventType.NEW_DAY, () => void this.load(this.taskType), this);
    return this.load(kind);
  }

  override onClose() {
    this.taskList = [];
  }

  private async load(kind: TaskKind) {
    this.taskType = kind;
    const reply = await NetRequest.getInstance().reqOtherTaskGetPageData(kind);
    // Drops a reply for a tab that was left meanwhile. Who turns from daily (2) to achievements
    // (1) during the request would otherwise see daily tasks there, and the wrong red dot would be
    // set.
    if (kind !== this.taskType) return;
    const bonus = kind === TaskKind.DAILY ? reply : undefined;
    const { incDiamondRewardForDiamondDailyTask: gems, incLoveCoinRewardForLoveCoinDailyTask: loveCoins } = bonus ?? {};
    this.showTasks((reply?.taskList ?? []).map((task) => new DailyTaskInfo(task, gems, loveCoins)));
  }

  private showTasks(tasks: readonly DailyTaskInfo[]) {
    // Two tasks of the same infinite rank give NaN here, which sort treats as equal, so they keep
    // their order.
    this.taskList = [...tasks].sort((a, b) => rankOf(b) - rankOf(a));
    const isDue = tasks.some(({ status }) => status === TaskStatus.FINISH);
    RedDotManager.getInstance().setStatus(redDots[this.taskType], isDue);
  }

  private async onReceiveClicked({ id }: DailyTaskInfo) {
    const reply = await this.once(() => NetRequest.getInstance().reqOtherTaskGetRewards(id), id);
    // A second tap during a claim gets no reply and ends here, so the reward is shown once.
    if (!reply) return;
    // Its points may have reached a level of the pass, and the way there leads to what can be taken.
    void NetRequest.getInstance().reqDiamondPassportData();
    const { nextOtherTaskInfo: next, otherTaskInfo } = reply;
    const claimed = this.taskList.find((task) => task.id === id);
    // The window may be closed by now.
    if (claimed) {
      claimed.update(otherTaskInfo);
      // An achievement gives its place to the next one. A task without a successor stays in the
      // list with its new status and sinks to the end.
      this.showTasks(this.taskList.map((task) => (next && task === claimed ? new DailyTaskInfo(next) : task)));
    }
    void Utils.showRewards(reply.rewardChangeInfo);
  }

  private onGoClicked({ conf }: DailyTaskInfo) {
    const link = conf?.Jump ?? '';
    goToTask(link);
    // The jump is tried even when the place is out of reach; the closing alone depends on it.
    if (isTaskInReach(link)) this.closeUI();
  }

  private onGemPassClicked() {
    if (!GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.GEM_PASS) || PaymentUtility.isPaymentClosed()) return;
    // Has to come before the pass is shown, or it would close the pass as well.
    Zorv.uiManager.closeAll();
    void Zorv.uiManager.show(UIName.GEM_PASS, this.getSystem(GemPassModel).getNewestUnlockedGemPass() ?? undefined);
  }
}

/** What can be taken comes first, what is taken last. */
function rankOf({ status, conf }: DailyTaskInfo) {
  // With a sort of 3, a finished, an open and a taken task rank as infinity, 3 and minus infinity.
  // A task without a config counts as 0.
  if (status === TaskStatus.FINISH) return Number.POSITIVE_INFINITY;
  return status === TaskStatus.GET ? Number.NEGATIVE_INFINITY : (conf?.sort ?? 0);
}

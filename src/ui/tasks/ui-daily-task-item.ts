/*
 * Fills one row of either task list with name, progress, reward and the state of its button. Taps
 * on its two buttons go out as 'go' and 'get_reward', which the controller answers with the task
 * of the row. The same class serves daily tasks and achievements; what differs is whether points
 * for the gem pass are shown.
 */
import type { PageController, UIButton, UILoader, UIProgressBar, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { rewardIcon } from '@/game/items/reward-view';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import type { DailyTaskInfo } from '@/models/tasks/daily-task-info';
import { JumpUtil } from '@/ui/jump-util';
import { turnTaskButton } from '@/ui/widgets/turn-button';
import { TaskKind } from './ui-daily-task-controller';

/** A task: how far it is and what it brings. */
export class UIDailyTaskItem extends UIBaseSubView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('TaskCtrl') private taskCtrl!: PageController;
  @uiChild('name') private lbName!: UIText;
  @uiChild('progress') private bar!: UIProgressBar;
  @uiChild('gemPassExp') private gemPassExp!: UIText;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild({ name: 'btnGo', tells: 'go' }) protected btnGo!: UIButton;
  @uiChild({ name: 'btnReceive', tells: 'get_reward' }) protected btnReceive!: UIButton;

  override onShow(task: DailyTaskInfo) {
    const { conf, gemPassRewards, progress, rewards, status } = task;
    // Without a config the row keeps whatever it showed before.
    if (!conf) return;
    turnTaskButton(this.stateCtrl, status, this.btnGo);
    this.btnGo.visible = JumpUtil.isOffered(conf.Jump);
    this.lbName.text = I18n.t(conf.Name, conf.Progress);
    this.bar.max = conf.Progress;
    this.bar.value = progress;
    this.icon.url = rewards ? rewardIcon(rewards) : '';
    this.lbNums.text = `x${task.getRewardAmount()}`;
    // Page 1 shows the points for the pass. It takes a daily task that brings some and a pass that
    // can still grow; with a full pass, or for an achievement, the row stays on page 0.
    const isPassGrowing = conf.TaskType === TaskKind.DAILY && !this.getSystem(GemPassModel).isFullLevel();
    this.taskCtrl.page = gemPassRewards && isPassGrowing ? 1 : 0;
    if (gemPassRewards) this.gemPassExp.text = `x${gemPassRewards.nums}`;
  }
}

/*
 * Draws the main task whenever the controller's currentTaskInfo changes: description, progress,
 * rewards and the button that fits the status. The button for going on is passed to the controller
 * as it is, while the one for claiming goes through a method here that adds its place on the
 * screen.
 */
import type { PageController, UIButton, UIList, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { RewardRecord } from '@/game/items/reward-record';
import { showReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { CameraUtility } from '@/world/map/camera-utility';
import { UITaskController } from './ui-task-controller';

export class UITaskWindow extends UIBaseWindow {
  @uiChild('lbDecs') private lbDesc!: UIText;
  @uiChild('barTask') private barTask!: UIProgressBar;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'list', onRender: () => showReward }) private list!: UIList<RewardRecord>;
  @uiChild({ name: 'btnGo', tells: 'btnGo' }) protected btnGo!: UIButton;
  @uiChild({ name: 'btnGet', onClick: (window: UITaskWindow) => window.onGetClicked }) private btnGet!: UIButton;

  protected override _assetConfig = { pkgName: 'UITask', resName: 'MainQuest' };

  @bindable(UITaskController, 'currentTaskInfo')
  protected showTask({ currentTaskInfo: task }: UITaskController) {
    // The controller sets null on closing; the last task then stays drawn.
    if (!task) return;
    this.lbDesc.text = task.getTaskDescription();
    this.barTask.max = task.getTaskMaxProgress() ?? 0;
    this.barTask.value = task.progress;
    // The status is itself the number of the page; an unfinished task is on page 0.
    this.stateCtrl.page = task.status;
    this.list.items = task.rewards;
  }

  private onGetClicked() {
    playClick();
    // The reward flies from here, so the place of the button is converted to world coordinates and
    // sent while the window is still open.
    this.notify('btnGet', CameraUtility.convertToWorld(Utils.toWorldPosition(this.btnGet)));
  }
}

/*
 * Draws the club from the model that the view model publishes: welcome gift, sign-in days, tasks
 * and a picture for each page. A new gameCircleModel redraws the first three and stays in club for
 * the row renderer; a new typeIndex switches page and picture. Taps on days and tasks go back as
 * notifications with the status that was drawn, so a redraw has to renew the listeners too.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { GameCircleTaskRow } from '@/game/common/rows';
import { type RewardRecord, rewardOf } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import { type GameCircleModel, GameCircleStatus } from '@/models/game-circle/game-circle-model';
import { UIGamingCircleController } from './ui-gaming-circle-controller';

const days = ['compSignReward1', 'compSignReward2', 'compSignReward3', 'compSignReward4', 'compSignReward5'];
const pictures = ['Pic01', 'Pic02', 'Pic03', 'Pic04'] as const;

export class UIGamingCircleWindow extends UIBaseWindow {
  @uiChild({ name: 'TypeCtrl', tells: 'type_changed' }) private typeCtrl!: PageController;
  @uiChild('page') private page!: UIPanel;
  @uiChild('page.panel') private panel!: UILoader;
  @uiChild('page.lbSignInDays') private lbSignInDays!: UIText;
  @uiChild({
    name: 'page.TaskList',
    // The window comes in as an argument because the decorator is evaluated with the class, before
    // there is an instance to refer to.
    onRender: (window: UIGamingCircleWindow) => (row: GameCircleTaskRow, cell: UIPanel) => window.showTask(row, cell),
  })
  private taskList!: UIList<GameCircleTaskRow>;
  @uiChild({ name: 'BtnReceive', tells: 'receive_reward' }) private btnReceive!: UIButton;
  @uiChild({ name: 'BtnEnter', tells: 'enter_game_circle' }) protected btnEnter!: UIButton;

  protected override _assetConfig = { pkgName: 'UIGamingCircle', resName: 'GameCircle' };
  private club!: GameCircleModel;

  override onShow() {
    super.onShow();
    // Hidden until showWelcome has a status to judge by; the view model waits for the server
    // before it publishes the model.
    this.btnReceive.visible = false;
  }

  @bindable(UIGamingCircleController, 'gameCircleModel')
  protected onBindableGameCircleModel({ gameCircleModel }: UIGamingCircleController) {
    // The view model starts with null and returns to it on close. Such a value leaves club and the
    // drawn page as they are.
    if (!gameCircleModel) return;
    // Set before anything is drawn, because showWelcome, showDay and showTask read it.
    this.club = gameCircleModel;
    this.showWelcome();
    this.lbSignInDays.fill({ days: this.club.signInfo?.accumulatedCheckInDays ?? 0 });
    for (const [index, name] of days.entries()) this.showDay(name, index);
    this.taskList.items = this.club.taskCfgs;
  }

  @bindable(UIGamingCircleController, 'typeIndex')
  protected onBindableTypeIndex({ typeIndex, gameCircleModel }: UIGamingCircleController) {
    // The controller tells type_changed, which writes typeIndex and leads back here, hence the
    // quiet call.
    this.typeCtrl.showQuietly(typeIndex);
    // Page 0 looks up Pic01, page 3 Pic04. Without a model or a configured picture the loader
    // keeps what it has.
    const picture = gameCircleModel?.constCfg?.[pictures[typeIndex]!];
    if (picture) this.panel.url = Utils.getIconURL(picture, 'UIGamingCircle');
  }

  private showWelcome() {
    const status = this.club.rookieRewardInfo?.rewardStatus ?? GameCircleStatus.NotReached;
    this.btnReceive.visible = status === GameCircleStatus.Reached;
    // At most two rewards are drawn, index 0 into compReward1 and index 1 into compReward2, both
    // in the state of the one gift.
    for (const [index, reward] of this.club.rookieRewards.slice(0, 2).entries()) {
      showReward(this.page.child<UIPanel>(`compNewGift.compReward${index + 1}`)!, reward, status);
    }
  }

  private showDay(name: string, index: number) {
    // Cells and rows are matched by position: compSignReward3 shows signInCfgs[2].
    const row = this.club.signInCfgs[index];
    if (!row) return;
    const cell = this.page.child<UIPanel>(name)!;
    const status = this.club.getSignRewardStatus(row);
    // The status serves as a page index, so the values of the enum and the order of the pages have
    // to agree.
    cell.controller('StateCtrl')!.page = status;
    cell.child<UIText>('lbDays')!.fill({ days: row.Days });
    showReward(cell.child<UIPanel>('compReward')!, rewardOf(row.Rewards), status);
    // Sent whatever the status is; the view model answers the ones that cannot be claimed.
    this.onTap(cell, () => this.notify('sign_reward', status));
  }

  private showTask(row: GameCircleTaskRow, cell: UIPanel) {
    const task = this.club.getTaskInfo(row);
    // A row without a task turns transparent but keeps its place. Alpha is set both ways, since
    // the same cell may be drawn again with a task.
    cell.alpha = task ? 1 : 0;
    if (!task) return;
    cell.controller('StateCtrl')!.page = task.status;
    cell.child<UIText>('lbName')!.text = I18n.t(row.Name, row.Progress);
    cell.child<UIText>('lbProgress')!.text = `(${task.progress}/${row.Progress})`;
    showReward(cell.child<UIPanel>('compReward')!, rewardOf(row.Rewards[0]!), task.status);
    this.onTap(cell.child<UIPanel>('btnReceive')!, () => this.notify('task_reward', task.status));
  }

  private onTap(button: UIPanel, act: () => void) {
    // Each redraw comes through here again. Without dropping the earlier listeners, one tap would
    // notify several times, partly with old statuses.
    button.offAll(this);
    const onTap = () => {
      playClick();
      act();
    };
    button.on('tap', onTap, this);
  }
}

/**
 * Shared by gift, days and tasks, so the cells of all three need StateCtrl, Icon and nums.
 */
function showReward(cell: UIPanel, { id, nums }: RewardRecord, status: GameCircleStatus) {
  cell.controller('StateCtrl')!.page = status;
  cell.child<UILoader>('Icon')!.url = Utils.getItemMiniIconById(id);
  cell.child<UIText>('nums')!.text = `x${nums}`;
}

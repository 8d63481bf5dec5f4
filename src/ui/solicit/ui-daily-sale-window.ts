/*
 * Draws the window for inviting guests in two parts: showLevel has the level, the wait and the
 * invitations left, showSteps the row of daily steps. Both are bound to fields of the controller
 * and skip an empty value, so the window stays as it is until the first answer. The row consists
 * of a list and a separate bar, which are kept together by the scroll handler and by a width
 * reckoned in steps.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Utils } from '@/game/items/utils';
import {
  type AdvancedDinerSolicitDailyData,
  SolicitDailyStatus,
} from '@/models/solicit/advanced-diner-solicit-daily-data';
import { TweenUtil } from '@/services/tween-util';
import { UIDailySaleController } from './ui-daily-sale-controller';

/** Null is the start of the way. */
type Step = AdvancedDinerSolicitDailyData | null;

/**
 * Page of the cell before the first step, which has neither a condition nor a reward.
 */
const START = 5;
/** Pages of a step without and with a reward, by its status. */
const stepPages = {
  [SolicitDailyStatus.NotReached]: [0, 2],
  [SolicitDailyStatus.Reached]: [1, 3],
  [SolicitDailyStatus.Taken]: [4, 4],
} as const;
/**
 * Has to match the distance between two cells of the list, or the bar would end beside its step.
 */
const STEP_WIDTH = 150;

export class UIDailySaleWindow extends UIBaseWindow {
  @uiChild('UpgradeCtrl') private upgradeCtrl!: PageController;
  @uiChild('StarLvCtrl') private starLvCtrl!: PageController;
  @uiChild('ItemStarLv.StarLvColorCtrl') private starLvColorCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('expBar') private expBar!: UIProgressBar;
  @uiChild('Countdown.time') private time!: UIText;
  @uiChild('SpentCtrl') private spentCtrl!: PageController;
  /** Number of invitations left today. */
  @uiChild('lbLeft') private lbLeft!: UIText;
  @uiChild({ name: 'btnRecruit', tells: 'btn_solicit_recruit' }) protected btnRecruit!: UIButton;
  @uiChild({ name: 'btnUpgrade', tells: 'btn_solicit_upgrade' }) protected btnUpgrade!: UIButton;
  @uiChild({
    name: 'TaskProgressReward.taskList',
    onRender: () => renderStep,
    tells: 'btn_solicit_task_reward',
  })
  private taskList!: UIList<Step>;
  @uiChild('TaskProgressReward.taskBar') private taskBar!: UIProgressBar;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'DailySale' };

  override onShow() {
    super.onShow();
    const { taskBar, taskList } = this;
    // The bar is not part of the list, so it is moved by hand from this place: scrolled by 150, it
    // stands at start - 150.
    const start = taskBar.x;
    taskList.on('scroll', () => {
      taskBar.x = start - taskList.scrolled;
    });
  }

  @bindable(UIDailySaleController, 'solicitModel')
  protected showLevel({ solicitModel: solicit }: UIDailySaleController) {
    // The field is null before the first answer and again after closing.
    if (!solicit?.data) return;
    const { cd, solicitCostomerExp, solicitCount } = solicit.data;
    // Kept from falling below zero: 3 allowed and 4 made give 0, which also leads to page 1 of
    // SpentCtrl.
    const left = Math.max(0, solicit.getSolicitNum() - solicitCount);
    this.upgradeCtrl.page = solicit.isUpgradeSolicitLevel() ? 0 : 1;
    this.starLvCtrl.page = solicit.getSolicitStar();
    this.starLvColorCtrl.page = solicit.getSolicitStarColor();
    this.stateCtrl.page = solicit.isSolicit() ? 0 : 1;
    this.spentCtrl.page = left ? 0 : 1;
    this.lbLeft.fill({ count: left });
    TweenUtil.guiCountdown(this.time, cd);
    if (solicit.isFullSolicitLevel()) {
      // At the highest level there is no next goal to fill the bar for, so a title takes the place
      // of the figures.
      this.expBar.max = 0;
      this.expBar.title = 'max';
    } else {
      // The maximum is set first, so that the half second of movement runs on the scale of the
      // present level.
      this.expBar.max = solicit.getSolicitLevelExp();
      this.expBar.moveTo(solicitCostomerExp, 0.5);
    }
  }

  @bindable(UIDailySaleController, 'solicitTaskList')
  protected showSteps({ solicitTaskList: steps }: UIDailySaleController) {
    if (!steps.length) return;
    // The leading null is the start, so five steps make six cells.
    this.taskList.items = [null, ...steps];
    // The start adds no width: five steps give 750.
    this.taskBar.width = STEP_WIDTH * steps.length;
    this.taskBar.max = steps.length;
    // Counts up to the last step that is reached or taken. With the first of five reached the
    // index is 0 and the value 1; with none it is -1 and the value 0, which leaves the bar at the
    // start.
    this.taskBar.value = 1 + steps.findLastIndex(({ status }) => status !== SolicitDailyStatus.NotReached);
  }
}

function renderStep(step: Step, cell: UIPanel) {
  // A reached step gets page 3 with a reward and 1 without; once taken it is page 4 in both cases.
  cell.controller('TypeCtrl')!.page = step ? stepPages[step.status][step.hasRewards ? 1 : 0] : START;
  if (!step) return;
  cell.child<UIText>('condition')!.fill({ count: step.id });
  // A step without a reward has its number filled in, but no icon or amount.
  if (!step.rewards) return;
  cell.child<UILoader>('icon')!.url = Utils.getItemMiniIconById(step.rewards.id);
  cell.child<UIText>('nums')!.text = `x${step.rewards.nums}`;
}

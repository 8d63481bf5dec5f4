/*
 * Shows the gardening levels, the progress to the next one and a cheer after a rise. Each part is
 * bound to one field of the view model: the list to the levels, the bar and the button to the
 * experience, the cheer to the flag of success. The first filling is put off a little, so that the
 * cells are made in steps and not all at once.
 */
import type { PageController, UIButton, UIList, UIObject, UIProgressBar, UISkeleton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { textOf } from '@/game/common/text-of';
import type { WishingBottleInfo } from '@/models/garden/gardening-level/wishing-bottle-info';
import { UIGardenWishController } from './ui-garden-wish-controller';
import { UIGardenWishRewardItem } from './ui-garden-wish-reward-item';

/**
 * The values are pages of UpgradeCtrl, 0, 1 and 2, so their order can't be changed here alone.
 */
enum Progress {
  GROWING,
  READY,
  /** There is no higher level. */
  TOP,
}

const SECONDS_OF_FILLING = 0.5;
/** Cells that are made before the first filling, one in each of these steps. */
const CELLS_AHEAD = 4;
/**
 * In seconds: four cells at 0.01 each put off the first filling by 0.04.
 */
const STEP = 0.01;

export class UIGardenWishWindow extends UIBaseWindow {
  @uiChild('UpgradeCtrl') private upgradeCtrl!: PageController;
  @uiChild('gardenLvicon.title') private lbLevel!: UIText;
  @uiChild('progress') private progress!: UIProgressBar;
  @uiChild({ name: 'btnUpgrade', tells: 'upgrade_gardening' }) btnUpgradeGardening!: UIButton;
  @uiChild('btnUpgrade.redDot') private redDot!: UIObject;
  @uiChild('upgradeSpine') private cheer!: UISkeleton;
  @uiChild({ name: 'list', classType: UIGardenWishRewardItem }) private list!: UIList<WishingBottleInfo>;
  /**
   * Stays true once set, so later showings fill the list without a wait.
   */
  private isListReady = false;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'Wish' };

  @bindable(UIGardenWishController, 'gardeningList')
  protected showLevels(player: UIGardenWishController) {
    // A new list hides the cheer; celebrate brings it back when the flag is set afterwards.
    this.cheer.visible = false;
    if (this.isListReady) {
      this.fillList(player);
      return;
    }
    // Set before the wait is over, so a change of the levels in between fills the list at once and
    // starts no second warming. The waiting call then reads the list that is current by that time.
    this.isListReady = true;
    this.list.warm(CELLS_AHEAD, STEP);
    this.waitAsync(CELLS_AHEAD * STEP, () => this.fillList(player));
  }

  @bindable(UIGardenWishController, 'currentGardeningValue')
  protected showProgress({ currentGardeningValue, currentLevel }: UIGardenWishController) {
    // There is no current level while the list is empty, and the old numbers stay in view.
    if (!currentLevel?.conf) return;
    const { GradenGrade, StarLvName } = currentLevel.conf;
    const isTop = currentLevel.nextconf === null;
    // With a goal of 10, a value of 10 is ready and 9 is not. The top level is never ready,
    // however much is in the bag.
    const isReady = !isTop && currentGardeningValue >= GradenGrade;
    this.lbLevel.text = textOf(StarLvName);
    this.progress.max = GradenGrade;
    this.progress.moveTo(currentGardeningValue, SECONDS_OF_FILLING);
    this.redDot.visible = isReady;
    this.btnUpgradeGardening.visible = !isTop;
    this.upgradeCtrl.page = isTop ? Progress.TOP : isReady ? Progress.READY : Progress.GROWING;
    // Follows isReady both ways, so the call ends when the experience has been spent.
    const call = this.view.transition('t0');
    if (isReady) call.play();
    else call.stop();
  }

  @bindable(UIGardenWishController, 'upgradeSuccessTips')
  protected celebrate({ upgradeSuccessTips }: UIGardenWishController) {
    // The reset in onShow comes through here too and must not start a cheer.
    if (!upgradeSuccessTips) return;
    this.cheer.visible = true;
    this.cheer.setAnimation('animation');
  }

  /**
   * A current level of 3 is at index 2, so the list scrolls to index 3, which is level 4. If no
   * level is current, findIndex gives -1 and the list begins at 0.
   */
  private fillList({ gardeningList }: UIGardenWishController) {
    this.list.items = gardeningList;
    // Begins the list with what the next level brings.
    this.list.scrollTo(gardeningList.findIndex((level) => level.isCurrentLevel()) + 1);
  }
}

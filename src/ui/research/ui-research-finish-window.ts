/*
 * Presents one dish that a study has brought, as new, as further practised or as fully mastered.
 * The controller's `dish` drives it: `showDish` fills in the general fields and leaves the choice
 * of the state to `showProgress`. That method also remembers a dish that has grown, whose gains
 * fly off when the window closes. While the window is open it listens to raw touches as well, and
 * passes those on the confirm button to the controller.
 */
import { game } from '@engine/game';
import type { Finger } from '@engine/touch';
import { type PageController, type UIButton, type UILoader, type UIProgressBar, UIRoot, type UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import type { DishData } from '@/models/dishes/dish-data';
import { flyGains } from '@/ui/dishes/fly-gains';
import { UISharedMomentWindow } from '@/ui/widgets/ui-shared-moment-window';
import { UIResearchFinishController } from './ui-research-finish-controller';

/**
 * The values are pages of `StateCtrl`, so their numbers must fit the layout.
 */
enum State {
  NEW = 1,
  EXPERIENCE,
  FULL,
}

export class UIResearchFinishWindow extends UISharedMomentWindow {
  @uiChild('Icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbPrice') private lbPrice!: UIText;
  @uiChild('lbTaste') private lbTaste!: UIText;
  @uiChild('StarLvCtrl') private starLvCtrl!: PageController;
  @uiChild('Quality') private quality!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('Exp') private exp!: UIProgressBar;
  /**
   * Lies inside the bar; the label of the same name outside it is `lbConversion`.
   */
  @uiChild('Exp.lbExp') private lbPractice!: UIText;
  @uiChild('lbExp') private lbConversion!: UIText;

  @uiChild({ name: 'BtnConfirm', onClick: (window: UIResearchFinishWindow) => window._onBtnAutoCloseClicked })
  btnConfirm!: UIButton;

  protected override _assetConfig = { pkgName: 'UIResearch', resName: 'Succeed' };
  /**
   * Stays unset for a dish that only gained experience, and then nothing flies at closing.
   */
  private grown: DishData | undefined;

  override onShow() {
    super.onShow();
    game.on('touchstart', this.onFingerDown, this);
  }

  override onClose() {
    // Needs the same function and target as in `onShow`, otherwise the listener would outlive the
    // window.
    game.off('touchstart', this.onFingerDown, this);
    if (this.grown) flyGains(this.lbName, this.grown);
    super.onClose();
  }

  private onFingerDown({ point }: Finger) {
    // Touches arrive from the whole screen in stage coordinates, so the point is converted before
    // it is compared with the button.
    if (this.btnConfirm.covers(UIRoot.current!.fromStage(point))) this.notify('confirm_touched');
  }

  @bindable(UIResearchFinishController, 'dish')
  protected showDish({ dish }: UIResearchFinishController) {
    // The controller sets the dish to null on closing; what was drawn last then stays.
    if (!dish) return;
    const { Name, Pic, Rank } = dish.config;
    const { Price, Taste, Star } = dish.levelCfg;
    this.setGLoaderUrl(this.icon, Pic);
    this.lbName.text = I18n.t(Name);
    this.lbPrice.text = String(Price);
    this.lbTaste.text = String(Taste);
    this.starLvCtrl.page = Star;
    // Ranks start at 1 and pages at 0: rank 3 shows page 2.
    this.quality.page = Rank - 1;
    this.showProgress(dish);
  }

  private showProgress(dish: DishData) {
    // Level 1 with any experience is a dish the player already knew.
    const isFirst = dish.level === 1 && dish.exp === 0;
    if (isFirst || dish.isUpgrade) this.grown = dish;
    if (isFirst) this.stateCtrl.page = State.NEW;
    else if (dish.fullLevel) this.showPerfection(dish);
    else this.showPractice(dish);
  }

  private showPerfection({ config }: DishData) {
    this.stateCtrl.page = State.FULL;
    this.lbConversion.text = `x${config.MaxlvConversion}`;
  }

  /** The bar of a dish that has just risen is full. */
  private showPractice({ config, exp, levelCfg }: DishData) {
    this.stateCtrl.page = State.EXPERIENCE;
    this.exp.max = levelCfg.Cost;
    // Experience of 0 means here that a level was just reached, as new dishes never get this far.
    // With a cost of 10, 0 moves the bar to 10 and 4 moves it to 4.
    this.exp.moveTo(exp || levelCfg.Cost, 1);
    this.lbPractice.fill({ exp: config.LvupConversion });
  }
}

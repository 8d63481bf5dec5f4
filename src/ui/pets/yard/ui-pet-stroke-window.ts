/*
 * Lets the player tap a pet until its progress bar is full, and then offers the reward button. The
 * bound pet sets up the bar, the lines, the voice and the figure; taps then advance one shared
 * counter that drives both the lines and the bar. The reward button passes the bar's value to the
 * controller, which decides whether it counts.
 */
import type { PageController, UIButton, UIProgressBar, UISkeleton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { UIPetStrokeController } from './ui-pet-stroke-controller';

/** The pet has had enough. */
const FULL = 1;

export class UIPetStrokeWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('PetId') private petId!: PageController;
  @uiChild('lbDialogue') private lbDialogue!: UIText;
  @uiChild('hearts') private hearts!: UISkeleton;
  @uiChild('progressBar') private progressBar!: UIProgressBar;
  @uiChild({ name: 'btnTouchPet', onClick: (window: UIPetStrokeWindow) => window.onBtnTouchPetClicked })
  private btnTouchPet!: UIButton;
  @uiChild({ name: 'btnGetRewards', onClick: (window: UIPetStrokeWindow) => window.onBtnGetRewardsClicked })
  protected btnGetRewards!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPet', resName: 'Stroke', bundleName: 'ui_pet_bundle' };

  private touches = 0;
  private lines: readonly string[] = [];
  private voice = '';
  private isLeaning = false;

  /** Whoever has come to stroke a pet taps on at once, and nothing here costs anything. */
  override guardTaps() {}

  @bindable(UIPetStrokeController, 'petInfo')
  protected onBindablePetInfo({ petInfo }: UIPetStrokeController) {
    if (!petInfo) return;
    this.progressBar.max = petInfo.config.PetProgress;
    this.progressBar.value = 0;
    this.lines = petInfo.config.PetDialogue;
    this.voice = petInfo.voice;
    // Pages count from 0 and pet ids from 1, so pet 2 is on page 1. This has to come before the
    // skin is set, since figure finds its child by this page.
    this.petId.page = petInfo.id - 1;
    if (this.figure) this.figure.skin = petInfo.getUsedSkinName();
  }

  /**
   * Adds the 1 back: page 1 leads to the child "pet2". Where there is no such child, the callers
   * skip the figure.
   */
  private get figure() {
    return this.btnTouchPet.child<UISkeleton>(`pet${this.petId.page + 1}`);
  }

  /** Its lines come one after another, and again from the first. */
  private onBtnTouchPetClicked() {
    void Zorv.audioManager.playOneShot(this.voice);
    this.lbDialogue.text = I18n.t(this.lines[this.touches % this.lines.length] ?? '');
    this.leanIntoHand();
    this.touches += 1;
    // Taps go on counting, but with a maximum of 10 the twelfth leaves the bar at 10. The
    // controller would turn down a greater number.
    this.progressBar.value = Math.min(this.touches, this.progressBar.max);
    if (this.touches >= this.progressBar.max) this.stateCtrl.page = FULL;
  }

  private leanIntoHand() {
    const { figure } = this;
    // A tap during the animation still counts and speaks, but does not start the animation again.
    if (this.isLeaning || !figure) return;
    this.isLeaning = true;
    this.hearts.visible = true;
    figure.setAnimation('touch_after', false, () => {
      this.isLeaning = false;
      // The page is read when the animation ends, not when it starts, so the hearts stay if the
      // bar has filled in the meantime.
      this.hearts.visible = this.stateCtrl.page === FULL;
      figure.setAnimation('idle_1', true);
    });
  }

  private onBtnGetRewardsClicked() {
    playClick();
    this.notify('stroke', this.progressBar.value);
  }
}

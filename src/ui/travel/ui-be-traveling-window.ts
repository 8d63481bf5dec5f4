/*
 * Shows the time left of a trip and plays the speed-up. A tap sends the controller a callback; the
 * controller answers it with the seconds left, or with −1 if nothing changes. From the tap until
 * that answer or the end of the run, _isPlaying shuts out further taps, the model's own time and
 * delayed closing. The end of the run is reported back through onDone, after which the controller
 * may show the arrival.
 */
import { tween } from '@engine/tween';
import type { UIButton, UISkeleton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { toJournal, toTravelShop } from './leads-on';
import { type SpeedUp, UIBeTravelingController } from './ui-be-traveling-controller';

/**
 * The travel tests look at the clock in the middle of this time and after its end, so they depend
 * on it.
 */
const SPEED_UP_SECONDS = 3;

export class UIBeTravelingWindow extends UIBaseWindow {
  @uiChild('lbLeftTime') private lbLeftTime!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('anim') private anim!: UISkeleton;
  @uiChild({ name: 'btnUseSpeedUp', onClick: (window: UIBeTravelingWindow) => window.onSpeedUpClicked })
  protected btnUseSpeedUp!: UIButton;
  @uiChild({ name: 'btnIllustrated', onClick: toJournal }) btnIllustrated!: UIButton;
  @uiChild({ name: 'btnTravelShop', onClick: toTravelShop }) protected btnTravelShop!: UIButton;

  protected override _assetConfig = { pkgName: 'UITravel', resName: 'BeTraveling' };
  /** Seconds that the clock shows. */
  private _leftTime = 0;
  /** The clock runs down, whatever the trip's own time does. */
  private _isPlaying = false;

  override onDelayClose() {
    if (!this._isPlaying) super.onDelayClose();
  }

  @bindable(UIBeTravelingController, 'leftTime')
  protected onBindableLeftTime({ leftTime }: UIBeTravelingController) {
    if (!this._isPlaying) this.showTime(leftTime);
  }

  @bindable(UIBeTravelingController, 'destination')
  protected onBindableDestination({ destination }: UIBeTravelingController) {
    if (destination) this.anim.skin = destination;
  }

  @bindable(UIBeTravelingController, 'nums')
  protected onBindableNums({ nums }: UIBeTravelingController) {
    this.lbNums.text = `x${nums}`;
  }

  private showTime(seconds: number) {
    this._leftTime = seconds;
    this.lbLeftTime.fill({ time: Zorv.Utility.secondFormat(seconds, 'hh:mm:ss') });
  }

  private onSpeedUpClicked() {
    if (this._isPlaying) return;
    playClick();
    // Set before notify, because the controller can answer −1 at once. Set afterwards, it would
    // undo that answer and the button would stay dead.
    this._isPlaying = true;
    const speedUp: SpeedUp = (secondsLeft, onDone) => {
      if (secondsLeft < 0 || !this.isValid) this._isPlaying = false;
      else this.rush(secondsLeft, onDone);
    };
    this.notify('use_speed_up', speedUp);
  }

  private rush(to: number, onDone?: () => void) {
    // Kept apart because showTime overwrites _leftTime at each step. From 600 to 0, half the
    // progress shows 600 + (0 − 600) × 0.5 = 300.
    const from = this._leftTime;
    void Zorv.audioManager.playOneShot('Boost@SpeedUP');
    this.anim.setAnimation('jiashu', true);
    tween(this.lbLeftTime)
      .drive(SPEED_UP_SECONDS, (progress) => this.showTime(from + (to - from) * progress))
      .call(() => {
        this.anim.setAnimation('daiji', true);
        // Cleared before onDone, through which the controller may close this window.
        this._isPlaying = false;
        onDone?.();
      });
  }
}

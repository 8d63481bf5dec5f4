/*
 * Halts the game behind a window whose one button asks for a restart. onShow pauses the engine,
 * and "restart" reaches GameUtil.restart through the controller.
 */
import { game } from '@engine/game';
import type { NodeTouch } from '@engine/touch';
import type { UIButton } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';

export class UISleepWindow extends UIBaseWindow {
  @uiChild('n5') private btnConfirm!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'Sleep' };

  override onShow() {
    super.onShow();
    Zorv.Utility.unlockScreen();
    // Comes after super.onShow(), so that the base class has done its part before time stops.
    game.pause();
    this.btnConfirm.node.on('touchend', this.onConfirm, this);
  }

  /** Time stands still at once: it would never come in. */
  override doShowAnimation() {}

  private onConfirm(touch: NodeTouch) {
    touch.stop();
    this.notify('restart');
  }
}

/*
 * Tells what is missing and sends the answer together with the state of the tick box. Most fields
 * are bound straight to a field of the same controller, so its values appear without code here.
 * The buttons and the cross all end in answer(), and closing is left to the controller.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UIResNotEnoughController } from './ui-res-not-enough-controller';

/**
 * Takes the window first and returns the handler, so that both confirm buttons share one answer.
 */
const confirms = (window: UIResNotEnoughWindow) => () => window.answer('confirm');

export class UIResNotEnoughWindow extends UIBaseWindow {
  @bindable(UIResNotEnoughController, 'icon') @uiChild('icon') protected icon!: UILoader;
  @bindable(UIResNotEnoughController, 'title') @uiChild('lbTitle') protected lbTitle!: UIText;
  @bindable(UIResNotEnoughController, 'content') @uiChild('lbContent') protected lbContent!: UIText;
  @bindable(UIResNotEnoughController, 'needNums') @uiChild('lbNums') protected lbNums!: UIText;
  @bindable(UIResNotEnoughController, 'stateCtrl') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  @bindable(UIResNotEnoughController, 'boxCtrl') @uiChild('BoxCtrl') protected boxCtrl!: PageController;
  @uiChild({ name: 'btnConfirm', onClick: confirms }) protected btnConfirm!: UIButton;
  @uiChild({ name: 'btnConfirmAd', onClick: confirms }) protected btnConfirmAd!: UIButton;
  @uiChild('compTodayNoTip') private compTodayNoTip!: UIPanel;
  /**
   * A tap only makes a sound here: answer() reads the tick when it is needed.
   */
  @uiChild({ name: 'compTodayNoTip.btnNoTip', onClick: () => playClick })
  private btnNoTip!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'ResNotEnough' };

  @bindable(UIResNotEnoughController, 'tomorrowTisp')
  protected showTip({ tomorrowTisp }: UIResNotEnoughController) {
    this.compTodayNoTip.visible = tomorrowTisp;
    // Where the box is offered it starts ticked. Where it is hidden it is unticked, so answer()
    // then sends false.
    this.btnNoTip.selected = tomorrowTisp;
  }

  /**
   * Sends the tick with either event, though the controller's onCancel takes no notice of it.
   */
  answer(event: 'confirm' | 'cancel') {
    playClick();
    this.notify(event, this.btnNoTip.selected);
  }

  /** The cross is an answer like the others. */
  protected override _onBtnAutoCloseClicked(_button: UIObject, touch: NodeTouch) {
    // Ends the touch here, so that it is not handed on to other nodes.
    touch.stop();
    this.answer('cancel');
  }
}

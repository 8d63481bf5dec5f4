/*
 * Puts a question to the player and passes the answer on as an event. What the controller holds in
 * options fills the texts and picks the page, and todayNotShowTips picks the page of TypeCtrl. The
 * window neither closes itself nor calls back: UIPromptController does both when it hears
 * "confirm" or "cancel".
 */
import type { PageController, UIButton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { PaymentUtility } from '@/services/payment-utility';
import { UIPromptController } from './ui-prompt-controller';

export class UIPromptWindow extends UIBaseWindow {
  @uiChild('lbTitle') private lbTitle!: UIText;
  @uiChild('lbContent') private lbContent!: UIText;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild({ name: 'btnConfirm', tells: 'confirm' }) private btnConfirm!: UIButton;
  @uiChild({ name: 'btnConfirmAd', tells: 'confirm' }) protected btnConfirmAd!: UIButton;
  @uiChild({ name: 'BtnBuy', tells: 'confirm' }) private btnBuy!: UIButton;
  @uiChild({ name: 'BtnCancel1', tells: 'cancel' }) protected btnCancel1!: UIButton;
  @uiChild({ name: 'BtnCancel2', tells: 'cancel' }) private btnCancel2!: UIButton;
  /**
   * Buying the card travels as "cancel": for PromptType.CARD the controller turns that into
   * onConfirm(PromptChoice.CARD).
   */
  @uiChild({ name: 'btnBuyCard', tells: 'cancel' }) protected btnBuyCard!: UIButton;
  @uiChild({ name: 'compTodayNoTip.btnNoTip', onClick: (window: UIPromptWindow) => window.onTipTapped })
  private btnNoTip!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'Prompt' };

  @bindable(UIPromptController, 'options')
  protected showOptions({ options }: UIPromptController) {
    // Needs options to be set, which the controller does in onShow.
    const { content, promptType, title, recharge, confirmText, cancelText } = options!;
    this.lbContent.text = content;
    this.stateCtrl.page = promptType;
    // Title, price and captions are optional: what is left out keeps the text that is already
    // there.
    if (title) this.lbTitle.text = title;
    if (recharge) this.btnBuy.title = PaymentUtility.toPriceString(recharge);
    if (confirmText) this.btnConfirm.title = confirmText;
    if (cancelText) this.btnCancel2.title = cancelText;
  }

  @bindable(UIPromptController, 'todayNotShowTips')
  protected showTip({ todayNotShowTips }: UIPromptController) {
    this.typeCtrl.page = todayNotShowTips ? 1 : 0;
  }

  private onTipTapped() {
    playClick();
    // Sent at every tap, because "confirm" and "cancel" do not carry the tick; the controller
    // remembers the last one.
    this.notify('btn_tisp', this.btnNoTip.selected);
  }
}

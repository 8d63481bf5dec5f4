import { UIViewModel } from '@/framework/ui/ui-view-model';
import { AdsUtility, ASKED } from '@/services/ads-utility';
import { PromptChoice, PromptType, type UIPromptOptions } from '@/services/ui-prompt-options';

type OnNoTip = (isTicked: boolean) => void;

/** Asks the player one question. The window has closed when an answer is passed on. */
export class UIPromptController extends UIViewModel {
  options: UIPromptOptions | null = null;
  todayNotShowTips: boolean | null = null;
  private onNoTip: OnNoTip | undefined;
  /** Set until the player has answered. */
  private onDismiss: (() => void) | undefined;
  private isTicked = false;

  override listNotificationInterests() {
    return [
      { eventType: 'confirm', handler: this.onConfirm },
      { eventType: 'cancel', handler: this.onCancel },
      { eventType: 'btn_tisp', handler: this.onTipTicked },
    ];
  }

  /** `onNoTip`: hears with every answer whether the player does not want to be asked again today. */
  override onShow(options: UIPromptOptions, todayNotShowTips?: boolean, onNoTip?: OnNoTip) {
    this.options = options;
    this.todayNotShowTips = todayNotShowTips ?? null;
    this.onNoTip = onNoTip;
    this.onDismiss = options.onDismiss;
    this.isTicked = false;
    options.onShow?.();
  }

  override onClose() {
    const { onDismiss } = this;
    this.onDismiss = undefined;
    onDismiss?.();
  }

  private onTipTicked(isTicked: boolean) {
    this.isTicked = isTicked;
  }

  private onConfirm() {
    const { promptType, onConfirm, adsId } = this.options!;
    this.closeAnswered();
    if (onConfirm && promptType === PromptType.VIDEO) {
      AdsUtility.showRewardedVideoAd({ reportName: ASKED, adsId, success: onConfirm });
    } else if (promptType === PromptType.CARD) onConfirm?.(PromptChoice.VIDEO);
    else if (promptType !== PromptType.NOTICE) onConfirm?.(0);
    this.tellNoTip();
  }

  private onCancel() {
    const { promptType, onConfirm, onCancel } = this.options!;
    // "Do not ask again" counts only together with a yes. Where a card is offered, no is a choice, too.
    if (promptType !== PromptType.CARD) this.isTicked = false;
    this.closeAnswered();
    if (promptType === PromptType.CARD) onConfirm?.(PromptChoice.CARD);
    onCancel?.();
    this.tellNoTip();
  }

  private closeAnswered() {
    this.onDismiss = undefined;
    this.closeUI();
  }

  private tellNoTip() {
    const { onNoTip } = this;
    this.onNoTip = undefined;
    onNoTip?.(this.isTicked);
  }
}

import { UIViewModel } from '@/framework/ui/ui-view-model';
import { AdsUtility } from '@/services/ads-utility';
import { oneAtATime } from '@/services/one-at-a-time';

export enum PromptType {
  QUIT,
  REVIVE,
}

export enum PromptAnswer {
  END,
  REVIVE,
  RESUME,
}

/** The question in the middle of a run: go ashore, or go on? */
export class UIMingamePromptController extends UIViewModel {
  promptType = PromptType.QUIT;
  numberOfConch = 0;
  private callback: ((answer: PromptAnswer) => void) | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'restart', handler: this.onRestartClicked },
      { eventType: 'end_game', handler: () => this.answer(PromptAnswer.END) },
      { eventType: 'cancel_end_game', handler: this.onCancelClicked },
    ];
  }

  override onShow(type: PromptType, shells: number, callback: (answer: PromptAnswer) => void) {
    this.promptType = type;
    this.numberOfConch = shells;
    this.callback = callback;
  }

  private async onRestartClicked() {
    const payment = await this.once(() => AdsUtility.watch({ reportName: 'ADMingameRestart' }));
    if (payment) this.answer(PromptAnswer.REVIVE);
  }

  private onCancelClicked() {
    this.answer(this.promptType === PromptType.REVIVE ? PromptAnswer.END : PromptAnswer.RESUME);
  }

  /** Only the first answer counts: a video may still end after the player has gone ashore. */
  private answer(answer: PromptAnswer) {
    const { callback } = this;
    this.callback = null;
    this.closeUI();
    callback?.(answer);
  }
}

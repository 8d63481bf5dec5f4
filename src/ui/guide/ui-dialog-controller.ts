import { guardTaps, hearTaps } from '@/framework/tap-guard';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { DialogueConfigRow } from '@/game/common/rows';

/** A talk, one line after the other. */
export class UIDialogController extends UIViewModel {
  dialogCfg: DialogueConfigRow | null = null;
  private onEnd: (() => void) | null = null;

  override listNotificationInterests() {
    return [{ eventType: 'next', handler: this.onBtnNextClicked }];
  }

  /** `onEnd` hears of the end of the talk in any case. */
  override onShow(id: number, onEnd?: (() => void) | null) {
    hearTaps();
    this.onEnd = onEnd ?? null;
    this.dialogCfg = Configs.get('DialogueConfig', id);
    // The window is still being opened.
    if (!this.dialogCfg) Zorv.Utility.waitAsync(0, () => this.closeUI());
  }

  override onClose() {
    this.tellEnd();
    this.dialogCfg = null;
  }

  getNextDialog() {
    const { NextId = 0 } = this.dialogCfg ?? {};
    return NextId > 0 ? Configs.get('DialogueConfig', NextId) : null;
  }

  private onBtnNextClicked() {
    const next = this.getNextDialog();
    if (next) {
      this.dialogCfg = next;
      return;
    }
    this.tellEnd();
    this.closeUI();
    // The shop lies where the button was.
    guardTaps('talked');
  }

  private tellEnd() {
    const { onEnd } = this;
    this.onEnd = null;
    onEnd?.();
  }
}

/*
 * Turns the options of the caller into plain fields that the window shows, and carries out the
 * answer. onShow fills the fields anew each time, so nothing stays from an earlier question.
 * "confirm" either calls back directly or plays a video first, and "cancel" closes and then calls
 * back.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { AdsUtility } from '@/services/ads-utility';
import type { UIResNotEnoughOptions } from '@/services/ui-res-not-enough-options';

/** Something is missing: tells what, and offers a way to get it. */
export class UIResNotEnoughController extends UIViewModel {
  icon = '';
  content = '';
  title = '';
  /** 1: with a video. */
  stateCtrl = 0;
  needNums = '';
  /** 1: a treasure box in place of the item. */
  boxCtrl = 0;
  tomorrowTisp = false;
  private options: UIResNotEnoughOptions = { content: '' };

  override listNotificationInterests() {
    return [
      { eventType: 'confirm', handler: this.onConfirm },
      { eventType: 'cancel', handler: this.onCancel },
    ];
  }

  override onShow(options: UIResNotEnoughOptions) {
    const { content, itemId, title, nums = '', adsId, openBox, isShowDayTisp } = options;
    this.options = options;
    this.tomorrowTisp = isShowDayTisp === true;
    this.content = content;
    this.icon = itemId ? Utils.getItemIconById(itemId) : '';
    this.title = title ?? I18n.t(openBox ? 'KEY_TREASURE_BOX' : 'Res_Not_Enough');
    this.needNums = nums;
    // An adsId of 0 is a video as well, so the type is tested and not the value. onConfirm makes
    // the same test.
    this.stateCtrl = typeof adsId === 'number' ? 1 : 0;
    this.boxCtrl = openBox ? 1 : 0;
  }

  /** "Do not ask again" counts only for players who pay. */
  private onCancel() {
    // The callbacks run after closing, with a tick of false whatever the box showed.
    const { onCancel, onConfirmTisp } = this.options;
    this.closeUI();
    onCancel?.();
    onConfirmTisp?.(false);
  }

  private onConfirm(isTicked: boolean) {
    // Kept for the video: success comes later, and has to close the view that asked.
    const { view } = this;
    const { onConfirm, onConfirmTisp, adsId, reportName } = this.options;
    // With nothing to confirm the window just closes, and onConfirmTisp is not called.
    if (!onConfirm) {
      this.closeUI();
      return;
    }
    if (typeof adsId === 'number') {
      const success = (costType: number) => {
        this.closeUI(view);
        onConfirm(costType);
      };
      AdsUtility.showRewardedVideoAd({ adsId, reportName: reportName || 'ADResNotEnough', success });
    } else {
      this.closeUI();
      onConfirm();
    }
    // With a video this does not wait for success, so the tick is passed on even if onConfirm is
    // never called.
    onConfirmTisp?.(isTicked);
  }
}

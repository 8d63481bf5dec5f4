/*
 * Draws the announcement windows and the details windows of the events, with one abstract class
 * for each kind and subclasses that name the assets. An announcement fills itself from the
 * controller's activity and counts down to the start; on closing it stores the state of btnNoTip
 * for that event's invitation. A details window shows one of two pages, by the controller's
 * isPurchase.
 */
import type { PageController, UIButton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { keepQuiet, type Quiet } from '@/game/common/quiet';
import { TweenUtil } from '@/services/tween-util';
import { eventDates } from './event-dates';
import { type Season, seasons } from './season';
import { UIEntryController } from './ui-entry-controller';
import { UIEntryDetailsController } from './ui-entry-details-controller';

const bundleName = 'ui_activity_bundle';
const pkgName = 'UIActivity';

abstract class UIEntryWindow extends UIBaseWindow {
  @uiChild({ name: 'btnGo', tells: 'go' }) private btnGo!: UIButton;
  @uiChild('StartCtrl') private startCtrl!: PageController;
  @uiChild('lbLeftTime') private lbLeftTime!: UIText;
  @uiChild('lbDate') private lbDate!: UIText;
  @uiChild('compTodayNoTip.btnNoTip') private btnNoTip!: UIButton;
  /**
   * Null until an event has been shown; if none was, onClose stores nothing.
   */
  private invitation: Quiet | null = null;

  @bindable(UIEntryController, 'activity')
  protected showEvent({ activity }: UIEntryController) {
    if (!activity) return;
    this.lbDate.text = eventDates(activity);
    this.invitation = seasons[activity.id as Season].invitation;
    // With a start at 1000 and a server time of 940, 60 seconds are left: page 1, a greyed button,
    // and a countdown that calls showStart(false) at its end. A start that has passed gives page 0
    // at once.
    const secondsLeft = activity.startTime - Zorv.timeSync.getServerTime();
    this.showStart(secondsLeft > 0);
    TweenUtil.guiCountdown(this.lbLeftTime, secondsLeft, () => this.showStart(false));
  }

  private showStart(isAhead: boolean) {
    this.startCtrl.page = isAhead ? 1 : 0;
    // The grey only follows the countdown; whether the player gets in is decided by isStart in
    // UIEntryController.enter.
    this.btnGo.greyed = isAhead;
  }

  override onClose() {
    if (this.invitation) keepQuiet(this.invitation, this.btnNoTip.selected);
    super.onClose();
  }
}

export class UIEntrySummerWindow extends UIEntryWindow {
  @uiChild({ name: 'btnSummerDetails', tells: 'details' }) protected btnSummerDetails!: UIButton;

  protected override _assetConfig = { pkgName, resName: 'EntrySummer', bundleName };
}

export class UIEntrySakuraWindow extends UIEntryWindow {
  @uiChild({ name: 'btnSakuraDetails', tells: 'details' }) protected btnSakuraDetails!: UIButton;
  @uiChild('btnSakuraDetails.TypeCtrl') private look!: PageController;

  protected override _assetConfig = { pkgName, resName: 'EntrySakura', bundleName };

  override onShow() {
    super.onShow();
    this.look.page = 1;
  }
}

abstract class UIEntryDetailsWindow extends UIBaseWindow {
  @uiChild('BuyCtrl') private buyCtrl!: PageController;
  @uiChild({ name: 'btnPassDetails', tells: 'on_btn_pass_details' }) protected btnPassDetails!: UIButton;

  @bindable(UIEntryDetailsController, 'isPurchase')
  protected showPass({ isPurchase }: UIEntryDetailsController) {
    // Page 0 stands for bought here, the other way round from BuyCtrl in the pass windows, where
    // it is page 1.
    this.buyCtrl.page = isPurchase ? 0 : 1;
  }
}

export class UIEntrySummerDetailsWindow extends UIEntryDetailsWindow {
  protected override _assetConfig = { pkgName, resName: 'EntrySummerDetails', bundleName };
}

export class UIEntrySakuraDetailsWindow extends UIEntryDetailsWindow {
  protected override _assetConfig = { pkgName, resName: 'EntrySakuraDetails', bundleName };
}

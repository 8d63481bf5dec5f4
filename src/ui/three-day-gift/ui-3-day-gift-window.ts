/*
 * Mirrors the state of UI3DayGiftController on screen: each bound method takes a field of the
 * controller and puts it into a page, a text, a red dot or a greyed button. The first type that is
 * not zero also starts the entrance and the looping skeleton, and hasEntered keeps later tab
 * changes from playing them again. On closing, the state of the "no tip" button is handed to
 * keepQuiet.
 */
import type { PageController, UIButton, UIList, UIObject, UISkeleton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { keepQuiet, Quiet } from '@/game/common/quiet';
import type { GiftDay } from '@/models/three-day-gift/three-day-gift-info';
import { GiftState, UI3DayGiftController } from './ui-3-day-gift-controller';
import { UI3DayGiftItem } from './ui-3-day-gift-item';

const entrances = ['FX3DayGift', 'FX3DayGift_02'];

export class UI3DayGiftWindow extends UIBaseWindow {
  @uiChild({ name: 'GiftBagCtrl', tells: 'typeChange' }) private giftBagCtrl!: PageController;
  @bindable(UI3DayGiftController, 'threeDayGiftRewardList')
  @uiChild({ name: 'list', classType: UI3DayGiftItem })
  protected list!: UIList<GiftDay>;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @bindable(UI3DayGiftController, 'price') @uiChild({ name: 'btnBuy', tells: 'buy' }) protected btnBuy!: UIButton;
  @uiChild({ name: 'btnGet', tells: 'get' }) private btnGet!: UIButton;
  @uiChild('btnGiftBag.redDot') private giftDot!: UIObject;
  @uiChild('btnGiftBag1.redDot') private grandGiftDot!: UIObject;
  @uiChild('lbAttribute') private lbAttribute!: UIText;
  @uiChild({ name: 'itemSkill', tells: 'skill' }) protected itemSkill!: UIButton;
  @uiChild('staff.anim') private shine!: UISkeleton;
  @uiChild('compTodayNoTip.btnNoTip') private btnNoTip!: UIButton;
  private hasEntered = false;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: '3DayGift' };

  override onClose() {
    // Runs at every close, so a button that is not selected is passed on as well; it is read
    // before the base class closes the window.
    keepQuiet(Quiet.THREE_DAY_GIFT, this.btnNoTip.selected);
    super.onClose();
  }

  @bindable(UI3DayGiftController, 'type')
  protected showTab({ type }: UI3DayGiftController) {
    // Types count from 1, pages and entrances from 0: type 2 shows page 1 and plays
    // 'FX3DayGift_02'. Type 0 would give index −1, so it is passed over and the entrance waits for
    // a real type. A third type needs a third entrance.
    if (!type) return;
    this.giftBagCtrl.showQuietly(type - 1);
    if (this.hasEntered) return;
    this.hasEntered = true;
    this.view.transition(entrances[type - 1]!).play();
    this.shine.setAnimation('idle', true);
  }

  @bindable(UI3DayGiftController, 'purchaseStatus')
  protected showState({ purchaseStatus }: UI3DayGiftController) {
    this.stateCtrl.page = purchaseStatus;
    this.btnGet.greyed = purchaseStatus === GiftState.WAITING;
  }

  @bindable(UI3DayGiftController, 'service')
  protected showService({ service }: UI3DayGiftController) {
    this.lbAttribute.fill({ nums: service });
  }

  @bindable(UI3DayGiftController, 'giftRedDot')
  protected showDot({ giftRedDot }: UI3DayGiftController) {
    this.giftDot.visible = giftRedDot;
  }

  @bindable(UI3DayGiftController, 'grandGiftRedDot')
  protected showGrandDot({ grandGiftRedDot }: UI3DayGiftController) {
    this.grandGiftDot.visible = grandGiftRedDot;
  }
}

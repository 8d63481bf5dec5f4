/*
 * Draws the wishing pool: level, price of the next level, time, stored and overflowing
 * inspiration, quick returns, and the card on offer. Each bound method takes one group of fields
 * from the controller and writes it to the widgets, so nothing flows back from here except the
 * notifications named in `tells`. A binding names a single field, yet its method often reads
 * several, so the controller has to set the others before the named one.
 */
import type { PageController, UIButton, UILoader, UIObject, UIPanel, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Utils } from '@/game/items/utils';
import { PaymentUtility } from '@/services/payment-utility';
import { daysOf } from '@/ui/shop/offers/card-gains';
import { DrawType, UIDishInspirationController } from './ui-dish-inspiration-controller';

/**
 * The values are page numbers of StateCtrl, so their order has to match the pages in the layout.
 */
enum Storage {
  EMPTY,
  FILLING,
  FULL,
}

const ANIMATION_DELAY = 1;
/**
 * Handed to the transition as its number of plays, not as seconds.
 */
const ANIMATION_DURATION = 3;
const TWEEN_DURATION = 0.5;

const clock = (seconds: number) => Zorv.Utility.secondFormat(seconds, 'hh:mm:ss');

export class UIDishInspirationWindow extends UIBaseWindow {
  @uiChild('level') private lbLevel!: UIText;
  @uiChild('barInspiration') private barInspiration!: UIProgressBar;
  @uiChild({ name: 'BtnUpgrade', tells: 'open_upgrade' }) btnUpgrade!: UIButton;
  /**
   * A dotted path reaches a child inside another, so these four fields depend on the name
   * BtnUpgrade as well as on their own.
   */
  @uiChild('BtnUpgrade.NumberOfAdFree') private costIcon!: UILoader;
  @uiChild('BtnUpgrade.nums') private lbCost!: UIText;
  @uiChild('BtnUpgrade.EnoughCtrl') private enoughCtrl!: PageController;
  @uiChild('BtnUpgrade.redDot') private upgradeDot!: UIObject;

  @uiChild('lbTime') private lbTime!: UIText;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('StoreCtrl') private storeCtrl!: PageController;
  @uiChild('lbNum') private lbNum!: UIText;
  @uiChild('lbOverflow') private lbOverflow!: UIText;
  @uiChild('n72') private lbHistory!: UIText;
  @uiChild({ name: 'n66', tells: 'help' }) protected btnHelp!: UIButton;

  @uiChild({ name: 'BtnGet', tells: 'get_rewards' }) protected btnGet!: UIButton;
  @uiChild('BtnGet.redDot') private drawDot!: UIObject;
  @uiChild({ name: 'BtnFast', tells: 'open_QuickReturns' }) btnFast!: UIButton;
  @uiChild('BtnFast.redDot') private quickDot!: UIObject;
  @uiChild('Remaining') private lbRemaining!: UIText;
  @uiChild('hand') private hand!: UIPanel;
  @uiChild('hand1') private hand1!: UIPanel;

  @uiChild('Gift2') private gift2!: UIPanel;
  @uiChild('Gift2.lbCard') private lbCard!: UIText;
  @uiChild('Gift2.PurchaseStatus') private purchaseStatus!: PageController;
  @uiChild({ name: 'Gift2.n83', tells: 'buy_inspiration_card' }) private btnCard!: UIButton;

  protected override _assetConfig = { pkgName: 'UICookbook', resName: 'Inspiration' };

  override onShow() {
    super.onShow();
    // The card panel starts hidden, and in this class only showCard makes it visible, once there
    // is cardInfo.
    this.gift2.visible = false;
  }

  @bindable(UIDishInspirationController, 'currStorageNums')
  protected showLevel({ level, maxLevel, maxStorageNums, currStorageNums }: UIDishInspirationController) {
    this.lbLevel.fill({ lv: level });
    this.btnUpgrade.visible = !maxLevel;
    // The last level has nothing to fill towards, so the bar is set to 1 of 1 and the return keeps
    // the tween below from moving it to the stored amount.
    if (maxLevel) {
      this.barInspiration.max = 1;
      this.barInspiration.value = 1;
      this.barInspiration.title = 'max';
      return;
    }
    // The maximum goes first, so that the bar moves on the scale of the present level.
    this.barInspiration.max = maxStorageNums;
    this.barInspiration.moveTo(currStorageNums, TWEEN_DURATION);
  }

  /**
   * An empty upgradeCost falls back to item 0 and amount 0, and holding 0 bottles then counts as
   * enough.
   */
  @bindable(UIDishInspirationController, 'inspirationBottleNums')
  protected showCost({ upgradeCost: [item = 0, nums = 0], inspirationBottleNums: num }: UIDishInspirationController) {
    this.costIcon.url = Utils.getItemMiniIconById(item);
    this.lbCost.fill({ num, nums });
    // Page 0 means enough: 5 bottles against a price of 5 give page 0, and 4 give page 1.
    this.enoughCtrl.page = num >= nums ? 0 : 1;
  }

  @bindable(UIDishInspirationController, 'currentTime')
  protected showTime({ currentTime, maxTime }: UIDishInspirationController) {
    this.lbTime.fill({ fisttime: clock(currentTime), nexttime: clock(maxTime) });
  }

  @bindable(UIDishInspirationController, 'inspirationStorage')
  protected showStorage(pool: UIDishInspirationController) {
    const { inspirationStorage, inspirationOverflow } = pool;
    // Emptiness is tested first, so a storage of 0 shows EMPTY whatever the clock says. With 12
    // stored, 300 of 3600 seconds show FILLING, and 3600 of 3600 show FULL.
    this.stateCtrl.page =
      inspirationStorage <= 0 ? Storage.EMPTY : pool.currentTime < pool.maxTime ? Storage.FILLING : Storage.FULL;
    // Page 0 needs both amounts above zero; an overflow with an empty storage still gives page 1.
    this.storeCtrl.page = inspirationStorage > 0 && inspirationOverflow > 0 ? 0 : 1;
    this.lbNum.text = `x${inspirationStorage}`;
    this.lbOverflow.text = `x${inspirationOverflow}`;
    this.lbHistory.fill({ nums: pool.historyOverflowCollect });
    // A card that was just bought has brought nothing yet.
    this.lbHistory.visible = pool.historyOverflowCollect > 0;
  }

  @bindable(UIDishInspirationController, 'remaining')
  protected showRemaining({ remaining, allRemaining }: UIDishInspirationController) {
    this.lbRemaining.fill({ num1: remaining, num2: allRemaining });
  }

  @bindable(UIDishInspirationController, 'quickReturnsRed')
  protected showDots({ upgradeRedDot, drawRedDot, quickReturnsRed }: UIDishInspirationController) {
    this.upgradeDot.visible = upgradeRedDot;
    // The red dot doubles as the sign that the upgrade can be had, so the dot and the grey look
    // never appear together.
    this.btnUpgrade.greyed = !upgradeRedDot;
    this.drawDot.visible = drawRedDot;
    this.quickDot.visible = quickReturnsRed;
  }

  @bindable(UIDishInspirationController, 'drawType')
  protected pointAtButton({ drawType }: UIDishInspirationController) {
    // NONE leaves both hands as they are. QUICK picks `hand`, and any other type picks `hand1`.
    if (drawType === DrawType.NONE) return;
    const hand = drawType === DrawType.QUICK ? this.hand : this.hand1;
    const hide = () => {
      hand.visible = false;
    };
    // The hand appears after the delay, plays its transition three times, and is hidden again by
    // onEnd. The chosen hand is held in the closure, so a later change of drawType does not alter
    // which one gets hidden.
    this.waitAsync(ANIMATION_DELAY, () => {
      hand.visible = true;
      hand.transition('t0').play({ times: ANIMATION_DURATION, onEnd: hide });
    });
  }

  @bindable(UIDishInspirationController, 'cardInfo')
  protected showCard({ cardInfo }: UIDishInspirationController) {
    this.gift2.visible = cardInfo !== null;
    // With no card the panel is hidden and its texts are left alone, since all that follows reads
    // from cardInfo.
    if (!cardInfo) return;
    this.purchaseStatus.page = cardInfo.isPurchase ? 1 : 0;
    this.lbCard.fill({ day: daysOf(cardInfo) });
    this.btnCard.title = PaymentUtility.toPriceString(cardInfo.rechargeCfg);
  }
}

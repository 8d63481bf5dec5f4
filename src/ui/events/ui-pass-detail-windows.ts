/*
 * Draws the two offers for an event's pass and turns taps on them into purchases. When the
 * controller's pass is set, showPass fills both cards, the selling points and the last day; the
 * subclasses add their reward lists on top. Taps on a card go to the controller as events, while
 * taps on an outfit or a reward tell about it and stop there. The outfit chosen in tellAdvanced is
 * kept in a field, because a later tap on the bonus needs the same one.
 */
import type { NodeTouch } from '@engine/touch';
import type { UIButton, UIList, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon, tellAboutReward } from '@/game/items/reward-view';
import type { ActivityPassInfo } from '@/models/events/activity-pass-info';
import { PaymentUtility } from '@/services/payment-utility';
import { prizeNow } from '@/services/prize-now';
import { showPassReward } from './show-pass-reward';
import { UIPassDetailController } from './ui-pass-detail-controller';

/**
 * ADVANCED and BASIC are pages of TypeCtrl, BOUGHT is a page of BuyCtrl; that BASIC and BOUGHT are
 * equal has no meaning.
 */
const ADVANCED = 0;
const BASIC = 1;
const BOUGHT = 1;
const REWARDS_ON_CARD = 3;

/** A pass that is bought does not answer any more. */
const buys = (event: string) => (window: UIBaseWindow) => (card: UIPanel) => {
  if (card.controller('BuyCtrl')!.page === BOUGHT) return;
  playClick();
  window.notify(event);
};

/** The two passes of an event: what each brings, and for how much. */
abstract class UIPassDetailWindow extends UIBaseWindow {
  /**
   * The function made by buys takes the window first and then the card, so it can read the card's
   * page and still notify through the window.
   */
  @uiChild({ name: 'btnBuyBasicPass1', onClick: buys('buy_basic_pass1') }) private basicPass!: UIButton;
  @uiChild({ name: 'btnBuyAdvancedPass1', onClick: buys('buy_advanced_pass2') }) private advancedPass!: UIButton;
  @uiChild({ name: 'btnBuyBasicPass1.descList', onRender: () => showPoint }) private basicPoints!: UIList<string>;
  @uiChild({ name: 'btnBuyAdvancedPass1.descList', onRender: () => showPoint }) private advancedPoints!: UIList<string>;
  @uiChild({ name: 'btnBuyAdvancedPass1.bonus', onClick: (window: UIPassDetailWindow) => window.tellOutfit })
  protected bonus!: UIButton;
  @uiChild('btnBuyAdvancedPass1.bonus.icon') private outfitIcon!: UILoader;
  @uiChild('lbBuyEndTime') private lbBuyEndTime!: UIText;
  private outfit: RewardRecord | null = null;

  override onShow() {
    super.onShow();
    this.basicPoints.items = I18n.t('KEY_ACTIVITY_PASS_DESC_2').split('\n');
  }

  @bindable(UIPassDetailController, 'pass')
  protected showPass({ pass }: UIPassDetailController) {
    if (!pass?.config) return;
    const passport = pass.config.ItemId[0]!;
    showOffer(this.basicPass, BASIC, pass.isPurchase(passport), pass.getBasicRechargeCfg(passport));
    showOffer(this.advancedPass, ADVANCED, pass.isBuyAdvancedPass, pass.getAdvancedRechargeCfg());
    this.advancedPoints.items = this.tellAdvanced(pass, passport);
    // Whichever comes first counts: a sale ending at 500 in an event ending at 800 gives 500.
    const lastDay = Math.min(pass.config.BuyEndTime, pass.endTime);
    this.lbBuyEndTime.text = I18n.t('KEY_UI_018', Zorv.Utility.timestampToDate(lastDay));
  }

  /** What it brings this player; once it is bought, what it has brought. */
  private tellAdvanced(pass: ActivityPassInfo, passport: number) {
    const { advancedLevels: levels, advancedOutfit: outfit, isBuyAdvancedPass: isBought } = pass;
    // After the purchase the outfit may be the player's already, and prizeNow would then show a
    // substitute for it; so a bought one stays as it is.
    this.outfit = outfit && !isBought ? prizeNow(outfit) : outfit;
    this.outfitIcon.url = this.outfit ? rewardIcon(this.outfit) : '';
    // Compared by identity: an outfit that was not replaced is still the same object, and a
    // missing one matches itself as well. The split makes a new array, so points[0] can be
    // overwritten below.
    const points = I18n.t(this.outfit === outfit ? 'KEY_ACTIVITY_PASS_DESC_1' : 'KEY_ACTIVITY_PASS_DESC_3').split('\n');
    const vouchers = PaymentUtility.toCashVoucherPrice(pass.getBasicRechargeCfg(passport));
    // The rewards are the player's already.
    if (!isBought && pass.isPurchase(passport)) points[0] = I18n.t('KEY_PASS_PAID_BACK', vouchers);
    // With 0 levels the extra line is left out.
    return levels && !isBought ? [...points, I18n.t('KEY_PASS_LEVELS', levels)] : points;
  }

  private tellOutfit(_outfit: UIObject, touch: NodeTouch) {
    if (this.outfit) tellMore(this.outfit, touch);
  }
}

function showOffer(
  card: UIButton,
  kind: number,
  isBought: boolean,
  price: Parameters<typeof PaymentUtility.toPriceString>[0],
) {
  card.controller('TypeCtrl')!.page = kind;
  card.controller('BuyCtrl')!.page = isBought ? BOUGHT : 0;
  card.child<UIButton>('btnBuy')!.title = PaymentUtility.toPriceString(price);
}

function showPoint(point: string, row: UIPanel) {
  row.child<UIText>('lbDesc')!.text = point;
}

/**
 * The subclasses' decorators call this while their classes are being defined, so as a const it has
 * to stand above them. The layers take the page, then the window, then a reward with its cell.
 */
const showReward = (look: number) => () => (reward: RewardRecord, cell: UIPanel) => {
  cell.controller('TypeCtrl')!.page = look;
  showPassReward(cell, reward);
};

/** The card around it is a button, too. */
function tellMore(reward: RewardRecord, touch: NodeTouch) {
  // Without this a tap on a reward inside a card would go on to the card and could start a
  // purchase.
  touch.stop();
  tellAboutReward(reward);
}

const tellOfCell = () => (reward: RewardRecord, _cell: UIPanel, touch: NodeTouch) => tellMore(reward, touch);

export class UISummerPassDetailWindow extends UIPassDetailWindow {
  @uiChild({ name: 'list', onRender: showReward(0), onClick: tellOfCell }) private list!: UIList<RewardRecord>;
  @uiChild('lbDate') private lbDate!: UIText;

  protected override _assetConfig = {
    pkgName: 'UIActivity',
    resName: 'PassDetailSummer',
    bundleName: 'ui_activity_bundle',
  };

  @bindable(UIPassDetailController, 'pass')
  protected override showPass(offer: UIPassDetailController) {
    super.showPass(offer);
    if (!offer.pass) return;
    this.list.items = offer.pass.passDetailList.map(prizeNow);
    this.lbDate.text = I18n.t('KEY_UI_017', Zorv.Utility.timestampToDate(offer.pass.endTime));
  }
}

export class UISakuraPassDetailWindow extends UIPassDetailWindow {
  @uiChild({ name: 'btnBuyBasicPass1.rewardList', onRender: showReward(1), onClick: tellOfCell })
  private rewardList!: UIList<RewardRecord>;

  protected override _assetConfig = {
    pkgName: 'UIActivity',
    resName: 'PassDetailSakura',
    bundleName: 'ui_activity_bundle',
  };

  @bindable(UIPassDetailController, 'pass')
  protected override showPass(offer: UIPassDetailController) {
    super.showPass(offer);
    // Cut before the check, so prizeNow runs for three rewards at most; of five, the first three
    // in list order appear.
    if (offer.pass) this.rewardList.items = offer.pass.passDetailList.slice(0, REWARDS_ON_CARD).map(prizeNow);
  }
}

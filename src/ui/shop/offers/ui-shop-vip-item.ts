/*
 * Draws a card and handles taps to buy it, to claim its reward of the day and to try a smaller
 * card. Much hangs on `running`, which is the former card while the player owns that one but not
 * this one, and otherwise this card: the time left, the price and the claim all follow from it.
 * `onShow` stores its arguments before it fills the parts, since the getters read them. Claims go
 * to the handler that was passed in, purchases straight to the payment.
 */
import { stopTweens } from '@engine/tween';
import { type PageController, setClass, type UIButton, type UIList, type UILoader, type UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import type { RechargeRow } from '@/game/common/rows';
import { ShopType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { ShopModel } from '@/models/shop/shop-model';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import { TweenUtil } from '@/services/tween-util';
import { isUnderFinger } from '@/ui/widgets/turn-button';
import { DAY, daysOf, FOR_EVER, type Gain, gainsAtOnce, gainsLater, showGain, tellMore } from './card-gains';

/**
 * Receives the card whose reward is due, which can be the former card and not the one on display.
 */
export type ClaimCard = (card: ShopVipInfo) => void;

/**
 * The values are pages of `purchaseStatus`, so their order must match the component.
 */
enum Ownership {
  NONE,
  RUNNING,
  /** The player has the card for ever, or can have it only once. */
  COMPLETE,
}

/**
 * The values are pages of `rewardStatus`; their order matters in the same way.
 */
enum DayReward {
  DUE,
  CLAIMED,
  NONE,
}

/** What the card brings after the first day: the sum of all days, nothing, or the same every day. */
enum Later {
  SUM,
  NONE,
  DAILY,
}

/**
 * Pages of `type` are counted from this card's id.
 */
const FIRST_CARD = ShopVipIds.VIP_DOUBLE_WEEKLY_CARD;
const HOUR = 3600;
/** `BuyLimit` of a card that can be bought again while it runs. */
const RENEWABLE = -1;

/** A smaller card that leads to this one, and how the button says so. */
const smallerCards: Partial<Record<ShopVipIds, readonly [card: ShopVipIds, page: number]>> = {
  [ShopVipIds.VIP_NEW_LONG_AD_CARD]: [ShopVipIds.VIP_NEW_DOUBLE_WEEKLY_AD_COUNT_CARD, 5],
  [ShopVipIds.VIP_NEW_DOUBLE_WEEKLY_CARD]: [ShopVipIds.VIP_FREE_AD_AND_MIX_SAMPLE_CARD, 0],
  [ShopVipIds.VIP_GARDEN_FLOWER_SPEED_CARD]: [ShopVipIds.VIP_GARDEN_FLOWER_SPEED_SAMPLE_CARD, 3],
};

/** A card with privileges: what it brings, how long it lasts, and the reward of the day. */
export class UIShopVipItem extends UIBaseSubView {
  @uiChild('Type') private type!: PageController;
  @uiChild('PurchaseStatus') private purchaseStatus!: PageController;
  @uiChild('RewardStatus') private rewardStatus!: PageController;
  @uiChild('RewardCtrl') private rewardCtrl!: PageController;
  @uiChild('AcquireCtrl') private acquireCtrl!: PageController;
  @uiChild('AcquireListCtrl') private acquireListCtrl!: PageController;
  /**
   * The whole banner buys. `btnBuy` has no handler of its own here: it carries the price and marks
   * the spot that `endsRewards` checks.
   */
  @uiChild({ name: 'bgIcon', onClick: (item: UIShopVipItem) => item.buy }) private bgIcon!: UILoader;
  @uiChild('showIcon') private showIcon!: UILoader;
  @uiChild('btnBuy') private btnBuy!: UIButton;
  @uiChild({ name: 'btnGet', onClick: (item: UIShopVipItem) => item.claim }) private btnGet!: UIButton;
  @uiChild({ name: 'btnVipSample', onClick: (item: UIShopVipItem) => item.tryOut }) private btnVipSample!: UIButton;
  @uiChild('lbLeftTime') private lbLeftTime!: UIText;
  @uiChild('n56.lbDesc') private lbOfflineTime!: UIText;
  @uiChild('day.renewalDay') private lbRenewal!: UIText;
  @uiChild('lbDays') private lbDays!: UIText;
  @uiChild({ name: 'ImmediatelyList', onRender: () => showGain, onClick: () => tellMore })
  private nowList!: UIList<Gain>;
  @uiChild({ name: 'MaxImmediatelyList', onRender: () => showGain, onClick: () => tellMore })
  private wideNowList!: UIList<Gain>;
  @uiChild({ name: 'CumulativeList', onRender: () => showGain, onClick: () => tellMore })
  private laterList!: UIList<Gain>;

  private card!: ShopVipInfo;
  private onGet!: ClaimCard;
  private isPaiLian = false;

  /** `onGet` claims a card's reward of the day. `isPaiLian`: it is offered alone, in a window that closes once it is bought. */
  override onShow(card: ShopVipInfo, onGet: ClaimCard, isPaiLian = false) {
    this.card = card;
    this.onGet = onGet;
    this.isPaiLian = isPaiLian;
    // The first card gets page 0, the id after it page 1: pages must follow the order of the ids.
    this.type.page = card.id - FIRST_CARD;
    this.bgIcon.url = Utils.getIconURL(card.config.BgName, 'Icons');
    this.showIcon.url = Utils.getIconURL(card.config.IconName, 'Icons');
    // The config holds seconds: 7200 shows as +2h.
    this.lbOfflineTime.text = `+${card.config.OfflineTime / HOUR}h`;
    this.showOwnership();
    this.showSmallerCard();
    this.showGains();
    this.showDayReward();
  }

  override close() {
    super.close();
    // A countdown may still be running on this label.
    stopTweens(this.lbLeftTime);
  }

  /** Owners of the former card see its time and rewards, and pay only the difference. */
  private get running() {
    return this.former?.isPurchase ? this.former : this.card;
  }

  /**
   * Undefined once this card is owned, so that `running` and the price turn to the card itself.
   */
  private get former() {
    return this.card.isPurchase ? undefined : cardOf(this.card.config.PrefaceID);
  }

  private get price(): RechargeRow | null {
    // `running` returns this very object unless the former card is owned, so comparing identity is
    // enough to tell an upgrade from a full purchase.
    return this.running === this.card ? this.card.rechargeCfg : this.card.upgradeRechargeCfg;
  }

  private get isOnSale() {
    return !this.card.isPurchase || this.card.config.BuyLimit === RENEWABLE;
  }

  private showOwnership() {
    const { card, running } = this;
    // An owned card that cannot be renewed counts as complete even while its time runs. Any other
    // shows the state of `running`.
    this.purchaseStatus.page = this.isOnSale ? ownershipOf(running) : Ownership.COMPLETE;
    this.btnBuy.title = PaymentUtility.toPriceString(this.price);
    this.lbRenewal.text = I18n.t(running === card ? 'KEY_UI_047' : 'KEY_SHOPUI_06');
    const { expireTime, leftTime } = running;
    // The label has three forms: a fixed text for ever, a ticking countdown below one day, and
    // whole days otherwise. 2.5 times DAY shows 2, and exactly one DAY shows 1 and does not tick.
    if (expireTime === FOR_EVER) this.lbLeftTime.text = I18n.t('KEY_UI_013');
    else if (leftTime > 0 && leftTime < DAY) TweenUtil.guiCountdown(this.lbLeftTime, leftTime);
    else this.lbLeftTime.fill({ day: Math.floor(leftTime / DAY) });
  }

  private showSmallerCard() {
    // Most cards may have no entry; the empty array then leaves `id` undefined, and the method
    // ends below.
    const [id, page] = smallerCards[this.card.id as ShopVipIds] ?? [];
    const smaller = id && cardOf(id);
    const hint = this.transition('btnVipSample.t2');
    // Stopped before the early return, so that a hint begun by an earlier drawing does not go on
    // for a card that has none.
    hint.stop();
    if (!smaller || this.card.isPurchase) return;
    this.controller('btnVipSample.TypeCtrl')!.page = page!;
    // One reason is enough: it brings daily rewards, is on sale, or still has time left.
    this.btnVipSample.visible = smaller.dailyRewards.length > 0 || smaller.isSell || smaller.leftTime > 0;
    // The gains below are those of the dearer card.
    const price = PaymentUtility.toPriceString(smaller.rechargeCfg);
    this.btnVipSample.child<UIText>('lbSample')!.fill({ price, gain: gainsAtOnce(smaller)[0]?.count ?? 0 });
    // Draws attention only until the smaller card is bought.
    hint.loop(!smaller.isPurchase);
  }

  private showGains() {
    const { config, dailyRewards } = this.card;
    const now = gainsAtOnce(this.card);
    // Both lists get the same gains; `acquireListCtrl` below turns to the page for cards with or
    // without daily rewards.
    this.nowList.items = now;
    this.wideNowList.items = now;
    this.laterList.items = gainsLater(this.card);
    const isForEver = config.LastTime === FOR_EVER;
    this.lbDays.fill({ day: daysOf(this.card) });
    // Without daily rewards nothing comes later, however long the card lasts. With them, a card
    // for ever has no last day to add up to and shows the daily amount, while a limited one shows
    // the sum.
    this.acquireCtrl.page = !dailyRewards.length ? Later.NONE : isForEver ? Later.DAILY : Later.SUM;
    this.acquireListCtrl.page = dailyRewards.length ? 0 : 1;
  }

  private showDayReward() {
    const { running } = this;
    const { id, dailyRewards } = this.card;
    this.rewardStatus.page = dayRewardOf(running);
    this.rewardCtrl.page = id === ShopVipIds.VIP_DOUBLE_WEEKLY_CARD ? 0 : 1;
    // There is room for two rewards. Index 0 fills icon1 and lbTodayRewards, index 1 fills icon2
    // and lbTodayRewards2. A missing reward clears its place, which matters when the view is shown
    // again with another card.
    for (const [index, suffix] of ['', '2'].entries()) {
      const reward = dailyRewards[index];
      const icon = reward ? Utils.getItemIconById(reward.id) : '';
      this.child<UILoader>(`icon${index + 1}`)!.url = icon;
      for (const name of ['rewardIcon', 'effectIcon']) this.btnGet.child<UILoader>(`${name}${index + 1}`)!.url = icon;
      this.child<UIText>(`lbTodayRewards${suffix}`)!.fill({ nums: reward?.nums ?? '' });
      // The button tells what a claim brings now, so its amounts are those of `running`, while the
      // labels above advertise this card.
      const due = running.dailyRewards[index];
      this.btnGet.child<UIText>(`lbNums${index + 1}`)!.text = due ? `x${due.nums}` : '';
    }
  }

  // Taps

  private buy() {
    playClick();
    // Always this card's id, though the price may be that of the upgrade.
    if (this.isOnSale && !this.endsRewards) this.pay(this.card, this.price);
  }

  /** The banner is large, and rewards may lie in front of it: whoever taps them away wants to buy only if he taps the price. */
  private get endsRewards() {
    const isReading = Zorv.uiManager.get(UIName.REWARDS)?.view?.node.running;
    // If the rewards window is not there, the first part is undefined and the purchase goes ahead.
    return isReading && !isUnderFinger(this.btnBuy);
  }

  private claim() {
    playClick();
    // A tap counts only while the reward is due. The claim is made for `running`, because an owner
    // of the former card has no claim on this one yet.
    if (dayRewardOf(this.running) === DayReward.DUE) this.onGet(this.running);
  }

  /** The smaller card is bought here, or has an offer of its own. */
  private tryOut() {
    playClick();
    const { card } = this;
    const [id] = smallerCards[card.id as ShopVipIds] ?? [];
    if (!id) return;
    // A smaller card that is not the former one opens its own offer. The former one is paid here
    // at its own full price, unless it is owned or this card is.
    if (id !== card.config.PrefaceID) void PromptUtil.showPaiLianVip(id);
    else if (this.former && !this.former.isPurchase) this.pay(this.former, this.former.rechargeCfg);
  }

  private pay({ id }: ShopVipInfo, price: RechargeRow | null) {
    void PaymentUtility.requestGamePayment(ShopType.VIP, id, price, this.isPaiLian);
  }
}

/**
 * Undefined while there is no shop model, which the callers have to allow for.
 */
const cardOf = (id: number) => Zorv.modelManager.getModel(ShopModel)?.getVipCard(id);

function ownershipOf({ expireTime }: ShopVipInfo) {
  if (expireTime === FOR_EVER) return Ownership.COMPLETE;
  return expireTime > 0 ? Ownership.RUNNING : Ownership.NONE;
}

function dayRewardOf({ dailyRewards, isPurchase, todayRewardLeftTime }: ShopVipInfo) {
  // Comes first: a card that is not owned, or that has no daily rewards, has nothing to claim
  // whatever its time says.
  if (!isPurchase || !dailyRewards.length) return DayReward.NONE;
  // Time left means that today's reward is taken: 3600 gives CLAIMED, 0 gives DUE.
  return todayRewardLeftTime > 0 ? DayReward.CLAIMED : DayReward.DUE;
}

// Ties the class to its component on loading, which is why the window for single offers imports
// this module for its effect.
setClass('ui://UIShop/VipCard', UIShopVipItem);

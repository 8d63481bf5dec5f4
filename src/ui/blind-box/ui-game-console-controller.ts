/*
 * Holds the state behind the toy machine's window and turns its taps into requests. Both kinds of
 * draw go through play, which settles the payment, asks the server and answers the window through
 * OnDrawn. The counters come from each reply, while the drawn records change only when the window
 * opens the capsules. isRefreshing keeps draws apart until the prizes window closes, and an empty
 * pool is then fetched anew.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIManager } from '@/framework/ui/ui-manager';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ReportLogger } from '@/game/channel/report-logger';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { isQuiet, keepQuiet, Quiet } from '@/game/common/quiet';
import type { Tables } from '@/game/common/rows';
import { AdConfigId, EventType, ItemId, QuickShopType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { ShopModel } from '@/models/shop/shop-model';
import { AdsUtility } from '@/services/ads-utility';
import { tellIfLong } from '@/services/awaited-answer';
import { offerQuickShop } from '@/services/offer-quick-shop';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import { guardPrice } from '@/ui/widgets/show-price';

/** `status`: 0 until it is drawn; also its page. */
export interface PoolEntry {
  lotteryInfo: { id: number; status: number };
  config: Tables['GameConsole'];
}

/** A prize and its place in the pool. */
export interface Draw {
  /**
   * The window uses it as the index of the capsule in its list.
   */
  index: number;
  status: number;
  /**
   * Names a row of GameConsole, not an item; the item stands in that row's Rewards.
   */
  id: number;
}

/** Called once for each tap; without draws, there was none. */
export type OnDrawn = (draws?: readonly Draw[], incLuckyCoin?: number) => void;

/**
 * What the reply with the pool and the reply to a draw have in common.
 */
interface Counters {
  freeLotteryTimers: number;
  totalTimesForGetNextLuckyCoin: number;
  timesForGetNextLuckyCoin: number;
  luckyCoin: number;
}

export const MOST_AT_ONCE = 5;
const GOLD = 3;

/** The toy machine. The server deals the pool, draws and is paid; the window shares the pool's records. */
export class UIGameConsoleController extends UIViewModel {
  lotteryPools: readonly PoolEntry[] = [];
  /** 0: the next single draw is free. */
  freeLotteryTimers = 1;
  luckyCoins = 0;
  gems = 0;
  /** 1: a video still brings new prizes today. */
  adLimitCtrl = 0;
  isPurchaseLuckyBoxVip = false;
  progressMax = 0;
  progressCur = 0;
  accumulateLuckyCoin = 0;
  /** True from the tap on a draw until the prizes have been seen. */
  isRefreshing = false;
  /** Whether the last draw was free or for a coin. */
  private wasCheap = false;
  private onQuestionClosed: (() => void) | undefined;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'lottery_one', handler: this.onLotteryOneClicked },
      { eventType: 'lottery_more', handler: this.onLotteryMoreClicked },
      { eventType: 'refresh', handler: this.onRefreshClicked },
    ];
  }

  override async onShow() {
    this.watch(Zorv.modelManager.getModel(BagModel), Zorv.modelManager.getModel(ShopModel));
    this.on(UIManager.EVENT_CLOSE, this.onWindowClosed, this);
    this.on(EventType.NEW_DAY, this.onNewDay, this);
    this.isRefreshing = false;
    this.updateAdLimit();
    await this.fetchPool();
  }

  override onClose() {
    this.unwatchAll();
    this.lotteryPools = [];
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableCoinsAndGems(bag: BagModel) {
    this.gems = bag.getItemNumsById(ItemId.GEM);
    this.luckyCoins = bag.getItemNumsById(ItemId.LUCKY_COIN);
    // Coins that come from elsewhere, such as a purchase, show at once without waiting for a reply
    // to a draw.
    this.accumulateLuckyCoin = this.luckyCoins;
  }

  @bridgeable(ShopModel, 'vipList')
  protected onBridgeableVipList(shop: ShopModel) {
    const card = shop.getVipCard(ShopVipIds.VIP_LUCKY_BOX_CARD);
    this.isPurchaseLuckyBoxVip = !PaymentUtility.isPaymentClosed() && card?.isPurchase === true;
  }

  /** Prizes that are still inside. */
  get left() {
    // Worked out on each read, because the window writes the status into these records when the
    // capsules open.
    return this.lotteryPools.filter(({ lotteryInfo }) => lotteryInfo.status === 0);
  }

  /** Whether the next single draw does. */
  private get costsGems() {
    return this.freeLotteryTimers > 0 && this.luckyCoins === 0;
  }

  /** The first draw of a day is free. */
  private onNewDay() {
    // A new pool in the middle of a draw would replace the records that the drawn places refer to.
    if (this.isRefreshing) return;
    this.updateAdLimit();
    void this.fetchPool();
  }

  private async fetchPool(payment = 0) {
    const reply = await NetRequest.getInstance().reqGameConsoleLotteryPools(payment > 0, payment);
    // Without a reply the old pool and counters stay as they were.
    if (!reply) return false;
    this.lotteryPools = reply.lotteryPools.flatMap((lotteryInfo) => {
      const config = Configs.get('GameConsole', lotteryInfo.id);
      return config ? [{ lotteryInfo, config }] : [];
    });
    this.takeCounters(reply);
    return true;
  }

  private takeCounters(counters: Counters) {
    this.freeLotteryTimers = counters.freeLotteryTimers;
    this.progressMax = counters.totalTimesForGetNextLuckyCoin;
    this.progressCur = counters.timesForGetNextLuckyCoin;
    // Comes last, because the window redraws the progress on this field and reads the two values
    // above with it.
    this.accumulateLuckyCoin = counters.luckyCoin;
  }

  private onLotteryOneClicked(onDrawn: OnDrawn) {
    return this.play(1, onDrawn, async () => {
      const isFree = this.freeLotteryTimers <= 0;
      if (isFree) ReportLogger.count('BlindBoxFreePlay');
      // Tried in this order, so the shop is offered only when neither a free draw nor a coin can
      // pay. A single draw for gems asks no question.
      return isFree || this.luckyCoins > 0 || this.canPayGems(Utils.gemsToGameCurrency(1));
    });
  }

  private onLotteryMoreClicked(onDrawn: OnDrawn) {
    // 3 left give 3, and 20 give 5.
    const count = Math.min(this.left.length, MOST_AT_ONCE);
    return this.play(count, onDrawn, async () => {
      if (count === 0) messages.toast(I18n.t('KEY_TIPS_4'));
      // A draw of 5 with 3 coins misses 2; with 8 coins it misses -3, which canPay lets through.
      return count > 0 && this.canPay(count - this.luckyCoins);
    });
  }

  private async play(count: number, onDrawn: OnDrawn, canPlay: () => Promise<boolean>) {
    if (this.isRefreshing) {
      onDrawn();
      return;
    }
    // Set before the first wait, so that a second tap during the question or the request is turned
    // away. After a good reply it stays set until the prizes window closes.
    this.isRefreshing = true;
    // Noted now, since the reply changes the counters it is worked out from.
    this.wasCheap = !this.costsGems;
    const reply = (await canPlay()) && (await this.once(() => NetRequest.getInstance().reqGameConsoleLottery(count)));
    if (reply) {
      this.takeCounters(reply);
      onDrawn(reply.rewards, reply.incLuckyCoin);
    } else {
      this.isRefreshing = false;
      onDrawn();
    }
  }

  /** Gems stand in for missing coins, if the player agrees. */
  private async canPay(missing: number) {
    if (missing <= 0) return true;
    const price = Utils.gemsToGameCurrency(missing);
    // Checked before the question, so nobody is asked to pay gems he lacks.
    if (!this.canPayGems(price)) return false;
    return isQuiet(Quiet.GEMS_FOR_LUCKY_COINS) || this.askForGems(price, missing);
  }

  private canPayGems(price: number) {
    const isEnough = this.gems >= price;
    if (!isEnough) offerQuickShop(QuickShopType.GEM);
    return isEnough;
  }

  private askForGems(price: number, missing: number) {
    return new Promise<boolean>((resolve) => {
      // A window closed without an answer means no; otherwise play would wait for good and
      // isRefreshing would stay set. A promise settles once, so a close that follows an answer
      // changes nothing.
      this.onQuestionClosed = () => resolve(false);
      PromptUtil.showResNotEnough(
        I18n.t('KEY_TIPS_DESC_3', price, missing),
        ItemId.LUCKY_COIN,
        `x${missing}`,
        true,
        () => resolve(true),
        () => resolve(false),
        (isTicked) => keepQuiet(Quiet.GEMS_FOR_LUCKY_COINS, isTicked),
      );
    });
  }

  private onWindowClosed(name: string) {
    if (name === UIName.RES_NOT_ENOUGH) this.onQuestionClosed?.();
    if (name !== UIName.GAME_CONSOLE_REWARDS) return;
    // The last cheap draw is used up and the next would take gems, so quick taps must not run on
    // into it.
    if (this.wasCheap && this.costsGems) guardPrice();
    if (!this.left.length) this.awaitPage(this.fetchPool());
    this.isRefreshing = false;
  }

  private onRefreshClicked() {
    if (!this.adLimitCtrl) return;
    const hasGold = this.left.some(({ config }) => config.Quality === GOLD);
    const question = I18n.t(hasGold ? 'KEY_TIPS_DESC_5' : 'KEY_TIPS_DESC_6');
    PromptUtil.showAdPrompt(question, AdConfigId.LUCK_GAME_RESET_ADS, (payment) => void this.refresh(payment));
  }

  private async refresh(payment: number) {
    const isRefreshed = await tellIfLong(() => this.fetchPool(payment));
    // Done even when the fetch has failed, so the button follows the day's limit either way.
    this.updateAdLimit();
    if (!isRefreshed) return;
    void Zorv.audioManager.playOneShot('BlindBox@Resst');
    messages.toast(I18n.t('KEY_TIPS_3'));
  }

  private updateAdLimit() {
    this.adLimitCtrl = AdsUtility.checkTodayAdsLimit(AdConfigId.LUCK_GAME_RESET_ADS) ? 0 : 1;
  }
}

import { host } from '@engine/host';
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { FuncId, ShopType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { InspirationModel } from '@/models/dishes/inspiration-model';
import { FuncModel } from '@/models/functions/func-model';
import { ShopModel } from '@/models/shop/shop-model';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';

const TIMER_INTERVAL = 1;

/** The button that the hand points at. */
export enum DrawType {
  NONE,
  QUICK,
  NORMAL,
}

/** Ideas rise in the wishing pool until it is full, and wait there for the player. Times are seconds. */
export class UIDishInspirationController extends UIViewModel {
  level = 0;
  maxLevel = false;
  /** Collected at this level, of what the next one asks for. */
  maxStorageNums = 0;
  currStorageNums = 0;
  /** [item, n] of the next level. */
  upgradeCost: readonly number[] = [];
  /** How many of that item the player has. */
  inspirationBottleNums = 0;

  /** All that the card has added so far, and what it adds now. */
  historyOverflowCollect = 0;
  inspirationOverflow = 0;
  /** Seconds between two ideas. */
  interval = 0;
  /** Seconds until an empty pool is full. */
  maxTime = 0;
  /** Since it was empty. */
  currentTime = 0;
  /** Without what the card adds. */
  inspirationStorage = 0;

  /** Quick returns of a day, and those that are left. */
  allRemaining = 0;
  remaining = 0;

  upgradeRedDot = false;
  drawRedDot = false;
  quickReturnsRed = false;

  drawType = DrawType.NONE;
  /** The card that brings more ideas, if the player may buy it. */
  cardInfo: ShopVipInfo | null = null;
  /** On the device's clock. */
  private emptyAt = 0;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'get_rewards', handler: this._onRewardClaim },
      { eventType: 'open_upgrade', handler: this._onShowUpgradeUI },
      { eventType: 'open_QuickReturns', handler: this._onShowQuickReturnsUI },
      { eventType: 'buy_inspiration_card', handler: this._onBuyCard },
      { eventType: 'help', handler: () => void Zorv.uiManager.show(UIName.PERFORM_INSTRUCTIONS, 'KEY_WATERPOWER_01') },
    ];
  }

  override onShow(drawType = DrawType.NONE) {
    this._updateViewData();
    this.watch(Zorv.modelManager.getModel(BagModel), Zorv.modelManager.getModel(ShopModel));
    this.drawType = drawType;
  }

  override onClose() {
    this.unwatchAll();
    Zorv.timerManager.unschedule(this._updateCountdown, this);
    this.cardInfo = null;
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    this.inspirationBottleNums = Utils.getItemNums(this.upgradeCost[0] ?? 0);
  }

  /** Who has just bought the card finds more in the pool. */
  @bridgeable(ShopModel, 'vipList')
  protected onBridgeableVipList(shop: ShopModel) {
    const isOffered =
      !PaymentUtility.isPaymentClosed() && this.getSystem(FuncModel).isUnlockFunc(FuncId.INSPIRATION_PRIVILEGE);
    this.cardInfo = (isOffered && shop.getVipCard(ShopVipIds.VIP_NEW_INSPIRATION_CARD)) || null;
    void this._requestPageData();
  }

  private async _requestPageData() {
    if (await NetRequest.getInstance().reqGetInspirationV3PageData()) this.refresh();
  }

  /** Once the window has closed, no clock may start again. */
  private readonly refresh = () => {
    if (this.view) this._updateViewData();
  };

  /** What is drawn from several fields is drawn with the last of them. */
  private _updateViewData() {
    const model = this.getSystem(InspirationModel);
    const info = model.baseInfo;
    if (!info) return;
    const { MaxStorage, Regeneration, Interval, UpgradeCost, UpgradeCost2 } = model.getInsDataByLevel(
      info.level,
    )!.levelCfg;

    this.level = info.level;
    this.maxLevel = !model.getCurrentLevelNext();
    this.maxStorageNums = UpgradeCost2;
    this.currStorageNums = info.exp;
    this.upgradeCost = UpgradeCost;
    this.onBridgeableItems();

    this.historyOverflowCollect = info.historyOverflowCollect;
    this.inspirationOverflow = info.inspirationStorage - info.inspirationStorageWithoutVip;
    this.interval = 60 * Interval;
    this.maxTime = info.inspirationFullStorageTotalTime || Math.floor(MaxStorage / Regeneration) * this.interval;
    this.currentTime = this.maxTime - model.secondsUntilFull;
    this.emptyAt = Zorv.timeSync.now() - this.currentTime;
    this.inspirationStorage = info.inspirationStorageWithoutVip;
    Zorv.timerManager.unschedule(this._updateCountdown, this);
    Zorv.timerManager.schedule(this._updateCountdown, TIMER_INTERVAL, this);

    this.allRemaining = info.maxCountOfQuickReturn;
    this.remaining = info.maxCountOfQuickReturn - info.drawnCountOfQuickReturn;
    this.upgradeRedDot = model.upgradeRed;
    this.drawRedDot = model.addUpRed;
    this.quickReturnsRed = model.quickReturnsRed;
  }

  /** The server counts the ideas; between them the clock runs here. */
  private _updateCountdown() {
    if (this.currentTime >= this.maxTime) {
      Zorv.timerManager.unschedule(this._updateCountdown, this);
      return;
    }
    const ideas = Math.floor(this.currentTime / this.interval);
    this.currentTime = Math.min(this.maxTime, Zorv.timeSync.now() - this.emptyAt);
    if (Math.floor(this.currentTime / this.interval) > ideas) void this._requestPageData();
  }

  private async _onRewardClaim() {
    const left = this.interval - this.currentTime;
    if (left > 0) {
      messages.toast(I18n.t('KEY_TAICI_18', Zorv.Utility.secondFormat(left)));
      return;
    }
    const reply = await this.once(() =>
      NetRequest.getInstance().reqGetInspirationV3DrawStorageInspirationRewardsData(),
    );
    if (!reply) return;
    void Utils.showRewards(reply.rewardChangeInfo);
    this.refresh();
  }

  private _onShowUpgradeUI() {
    if (this.maxLevel) messages.toast(I18n.t('KEY_ERRORCODE_6'));
    else void Zorv.uiManager.show(UIName.DISH_INSPIRATION_UPGRADE, this.refresh);
  }

  /** Midnight may have brought new ones. */
  private _onShowQuickReturnsUI() {
    this.refresh();
    if (this.remaining > 0) void Zorv.uiManager.show(UIName.DISH_INSPIRATION_QUICKRETURNS, this.refresh);
    else messages.toast(I18n.t('KEY_TAICI_17', Zorv.Utility.secondFormat(secondsUntilMidnight(), 'hh:mm:ss')));
  }

  private _onBuyCard() {
    const { cardInfo } = this;
    if (!cardInfo || cardInfo.isPurchase) return;
    void PaymentUtility.requestGamePayment(ShopType.VIP, cardInfo.id, cardInfo.rechargeCfg);
  }
}

/** Seconds until midnight on the device's clock. */
function secondsUntilMidnight() {
  const now = host.clock.now();
  return (new Date(now).setHours(24, 0, 0, 0) - now) / 1000;
}

/*
 * Stands between the shop window and the shop models: it fills the lists that the pages show, and
 * turns taps into payments and requests. `onShow` sets the sub-shop and the sought reward, starts
 * watching the model and then switches to a tab; later changes of the model run the `show...`
 * methods again. Each of those checks `currShopTabType` first, so lists of other pages may be out
 * of date until their tab is chosen. Taps follow one pattern: settle the payment, send the
 * request, and ask for a sync where a refusal suggests that the client's data is old.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ReportLogger } from '@/game/channel/report-logger';
import { CostType } from '@/game/common/cost-type';
import { GameConfigUtil } from '@/game/common/game-config';
import {
  EventType,
  QuickShopType,
  type RedDotNames,
  ShopTabType,
  ShopType,
  ShopVipIds,
} from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import type { ShopCurrencyInfo } from '@/models/shop/shop-currency-info';
import type { ShopGiftData } from '@/models/shop/shop-gift-data';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
import type { ShopGoodsEntry } from '@/models/shop/shop-goods-entry';
import { ShopGoodsInfo } from '@/models/shop/shop-goods-info';
import type { ShopLuckyWheelInfo } from '@/models/shop/shop-lucky-wheel-info';
import { ShopModel } from '@/models/shop/shop-model';
import { ShopProxyCoinModel } from '@/models/shop/shop-proxy-coin-model';
import { ShopCloverInfo, ShopLoveCoinInfo, type ShopProxyCoinInfo } from '@/models/shop/shop-token-info';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { AdsUtility } from '@/services/ads-utility';
import { oneAtATime } from '@/services/one-at-a-time';
import { payFromAllowance } from '@/services/pay-from-allowance';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import { soughtFirst } from '@/ui/shop/sought-goods';
import { buyGoods } from '@/ui/widgets/buy-goods';
import { keepPlaces } from '@/ui/widgets/keep-places';
import type { SpinToTarget } from '@/ui/widgets/lucky-wheel';

/** What the sub-shops of the tokens page sell. */
export interface ShopTokens {
  cloverList: readonly ShopCloverInfo[];
  loveCoinList: readonly ShopLoveCoinInfo[];
  collectibleCoinList: readonly ShopProxyCoinInfo[];
}

/** Keys of `goodsListCount`. */
const FOR_VIDEOS = 1;
/**
 * The list under this key holds a price for each refresh, and the number already paid for today is
 * the place of the next one.
 */
const FOR_GEMS = 2;

/** The shop. Only the page that the player sees is kept up to date. */
export class UIShopController extends UIViewModel {
  /**
   * Each list is empty until its page has been shown, and is emptied again in `onClose`.
   */
  giftList: readonly ShopGiftData[] = [];
  goodsList: readonly ShopGoodsInfo[] = [];
  currencyList: readonly ShopCurrencyInfo[] = [];
  luckyWheelList: readonly ShopLuckyWheelInfo[] = [];
  tokens: ShopTokens | null = null;
  /** Keeps videos away from whoever owns it; offered below the wheel. */
  doubleWeeklyCard: ShopVipInfo | null = null;
  /** Which part of the page: the sub-shop of the tokens, the shelf of the gifts. */
  currSonShopTabType = 0;
  /** Id of the reward for which the player has come: its goods stand first. */
  sought = 0;
  currShopTabType = ShopTabType.None;
  private readonly refreshOnce = oneAtATime();
  private readonly claimOnce = oneAtATime();
  private readonly spinOnce = oneAtATime();

  get shop() {
    return Zorv.modelManager.getModel(ShopModel)!;
  }

  /**
   * Ties the names sent by the views to handlers. `take_free_pack` and `buy_pack`, for example,
   * are the `tells` of the buttons in `UIShopCurrencyItem`, so rename them in both places.
   */
  override listNotificationInterests() {
    return [
      { eventType: 'tab_changed', handler: this.onSwitchShop },
      { eventType: 'son_tab_changed', handler: this.onSwitchSonShop },
      { eventType: 'sub_shop_seen', handler: this.onSubShopSeen },
      { eventType: 'buy_goods', handler: this.onBuyGoodsClicked },
      { eventType: 'take_free_pack', handler: this.onTakePackClicked },
      { eventType: 'buy_pack', handler: this.onBuyPackClicked },
      { eventType: 'refresh_goods', handler: this.onBtnRefreshGoodsClicked },
      { eventType: 'lucky_wheel', handler: this.onBtnSpinClicked },
      { eventType: 'get_vip_reward', handler: this.onBtnGetVipRewardClicked },
    ];
  }

  /**
   * The sub-shop, the sought id and the empty gift list must be set before `onSwitchShop`, which
   * fills the first page from them. The sync of an old day is not awaited: the shop opens with
   * what it has, and the answer updates it through the watched model.
   */
  override onShow(tab = ShopTabType.Goods, sonTab = 0, sought = 0) {
    this.currSonShopTabType = sonTab || 0;
    this.sought = sought;
    this.giftList = [];
    this.on(EventType.SHOP_GIFT_UPDATE, this.showGifts, this);
    this.on(EventType.SHOP_PROXY_COIN_UPDATE, this.showTokens, this);
    this.watch(this.shop);
    this.onSwitchShop(tab);
    if (this.shop.isOfYesterday) void NetRequest.getInstance().reqShopSync(ShopType.NONE);
  }

  /**
   * Going back to `None` matters as much as emptying the lists: `onSwitchShop` ignores the tab
   * that is already current, so the shop would otherwise reopen on the same tab without content.
   */
  override onClose() {
    this.unwatchAll();
    this.giftList = [];
    this.goodsList = [];
    this.currencyList = [];
    this.luckyWheelList = [];
    this.tokens = null;
    this.doubleWeeklyCard = null;
    this.currShopTabType = ShopTabType.None;
  }

  private onSwitchShop(tab: ShopTabType) {
    // The tab is recorded before the methods run, since each compares itself with it.
    // `showLuckyWheel` is not called here because `showCard` does that.
    if (tab === this.currShopTabType) return;
    this.currShopTabType = tab;
    this.showGifts();
    this.showCurrency();
    this.showGoods();
    this.showTokens();
    this.showCard();
  }

  private onSwitchSonShop(sonTab: number) {
    this.currSonShopTabType = sonTab;
  }

  /** New goods stay marked while the player looks at them, but their red dot goes. */
  private async onSubShopSeen(_tokens: ShopTokens, type: ShopType, dot: RedDotNames) {
    // The dot stays when the request brings nothing back, so the player is called again.
    if (await NetRequest.getInstance().reqShopSync(type, true)) RedDotManager.getInstance().setStatus(dot, false);
  }

  // Pages. Each of these does nothing while another page shows

  private showGifts() {
    if (this.currShopTabType !== ShopTabType.Gift) return;
    const gifts = this.getSystem(ShopGiftModel).getShowGiftList();
    const byPriority = (a: ShopGiftData, b: ShopGiftData) => a.config.Priority - b.config.Priority;
    // What is sold out stands last and in reverse order. With priorities 1, 2 and 3, of which 1
    // and 3 are sold, the result is 2, 3, 1. `filter` makes new arrays, so the sorting leaves the
    // model's list alone.
    const ordered = [
      ...gifts.filter(({ isPurchasable }) => isPurchasable).sort(byPriority),
      ...gifts.filter(({ isPurchasable }) => !isPurchasable).sort((a, b) => byPriority(b, a)),
    ];
    // The list shown so far goes in as well, so that a gift just bought does not jump away under
    // the finger. After opening it is empty, and the order worked out above holds.
    this.giftList = keepPlaces(this.giftList, soughtFirst(ordered, this.sought));
  }

  @bridgeable(ShopModel, 'currencyList')
  protected showCurrency() {
    if (this.currShopTabType === ShopTabType.Currency) this.currencyList = [...this.shop.currencyList.values()];
  }

  @bridgeable(ShopModel, 'goodsList')
  protected showGoods() {
    if (this.currShopTabType !== ShopTabType.Goods) return;
    this.goodsList = [...this.shop.goodsList.values()].sort((a, b) => a.config.Priority - b.config.Priority);
  }

  @bridgeable(ShopModel, 'loveCoinList')
  protected onBridgeableLoveCoinList() {
    // A change in one sub-shop rebuilds the object for all three.
    this.showTokens();
  }

  @bridgeable(ShopModel, 'cloverList')
  protected showTokens() {
    if (this.currShopTabType !== ShopTabType.Tokens) return;
    this.tokens = {
      cloverList: this.shop.getShowCloverList().sort(bestFirst),
      loveCoinList: this.shop.getShowLoveCoinList().sort(bestFirst),
      collectibleCoinList: [...this.getSystem(ShopProxyCoinModel).proxyCoinList.values()],
    };
  }

  @bridgeable(ShopModel, 'luckyWheelList')
  protected showLuckyWheel() {
    if (this.currShopTabType === ShopTabType.LuckyWheel) this.luckyWheelList = [...this.shop.luckyWheelList.values()];
  }

  @bridgeable(ShopModel, 'vipList')
  protected showCard() {
    if (this.currShopTabType !== ShopTabType.LuckyWheel) return;
    this.doubleWeeklyCard = this.shop.getVipCard(ShopVipIds.VIP_NEW_LONG_AD_CARD) ?? null;
    // Its owner wins no tickets.
    this.showLuckyWheel();
  }

  // Taps

  private async onBuyGoodsClicked(goods: ShopGoodsEntry) {
    // Decides both where the purchase goes and which shop is synced if it is refused.
    const shop = shopOf(goods);
    // Id, way of paying and price are read before the wait, so the request is for the offer that
    // the player tapped even if the goods change meanwhile.
    const wanted = { id: goods.id, type: goods.getBuyType(), price: goods.getPrice() };
    // Refused goods may have gone with a refresh whose answer was overtaken by an older one.
    if ((await buyGoods(shop, wanted, 'ShopBuy')) === null) void NetRequest.getInstance().reqShopSync(shop);
  }

  /**
   * Packs already taken are ignored here; free ones go through `requestPurchase`, without a
   * recharge entry.
   */
  private onTakePackClicked({ id, isGetForFree }: ShopCurrencyInfo) {
    if (isGetForFree) void PaymentUtility.requestPurchase(ShopType.GEM, id);
  }

  private onBuyPackClicked({ id, rechargeCfg }: ShopCurrencyInfo) {
    void PaymentUtility.requestGamePayment(ShopType.GEM, id, rechargeCfg);
  }

  private async onBtnRefreshGoodsClicked() {
    // Payment and request sit in one function, so both run under `refreshOnce` and `changeGoods`.
    // A video is therefore not started for a refresh that may not take place now.
    const refresh = async () => {
      const costType = await this.payForRefresh();
      // Compared with undefined on purpose: the free way has the number 0, and a plain truth test
      // would drop it.
      if (costType === undefined) return;
      await NetRequest.getInstance().reqShopRefreshItem(costType);
      ReportLogger.count('ItemShopRefresh');
    };
    await this.refreshOnce(() => PaymentUtility.changeGoods(refresh));
  }

  /** First what is free, then videos, then gems. Undefined when it is not paid. */
  private async payForRefresh() {
    const { goodsListCount, goodsRefreshCountToday } = this.shop;
    // The first number is what is left, the other two are what has been used. With [0, 2, 1] and
    // two videos allowed, nothing is free, 2 < 2 fails, and the second gem price applies.
    const [free, videos, paid] = goodsRefreshCountToday;
    if (free > 0) return CostType.FREE;
    if (videos < (goodsListCount.get(FOR_VIDEOS)?.length ?? 0)) {
      return AdsUtility.watch({ reportName: 'ADShopRefreshGoods' });
    }
    // Past the last price this is undefined, and no more refreshes are to be had today.
    const price = goodsListCount.get(FOR_GEMS)?.[paid];
    if (!price) return undefined;
    // Checks the purse without taking anything from it; the cost type goes to the server with the
    // request.
    if (Utils.checkItemEnough(price[0]!, price[1])) return CostType.GEMS;
    // The quick shop opens and this tap ends unpaid; after buying gems the player has to tap
    // again.
    void PromptUtil.showQuickShop(QuickShopType.GEM);
    return undefined;
  }

  private async onBtnSpinClicked(spinToTarget: SpinToTarget) {
    const { turntableMaxTimes } = GameConfigUtil;
    const costType = await payFromAllowance(this.shop.luckyWheelNums, turntableMaxTimes, {
      reportName: 'ADWheelPlay',
      gemsCode: CostType.VOUCHERS_OR_GEMS,
      usedUp: 'KEY_TIPS_DESC_19',
    });
    const reply =
      costType === undefined ? null : await this.spinOnce(() => NetRequest.getInstance().sendShopGachaReq(costType));
    if (costType !== undefined) ReportLogger.count('WheelPlay');
    // It is refused when a new day has begun: then the next spin has another price.
    if (costType !== undefined && !reply) void NetRequest.getInstance().reqShopSync(ShopType.LUCKY_WHEEL);
    // The place among the keys is the sector to stop at. It is -1 without a reply or for a prize
    // not on the wheel.
    const index = reply ? [...this.shop.luckyWheelList.keys()].indexOf(reply.cfgId) : -1;
    // Called in each case, even when nothing was paid, so that the wheel learns how the tap ended.
    // The rewards are handed over as a callback, so that they open after the wheel has stopped.
    spinToTarget(index, () => void Utils.showRewards(reply?.rewardChangeInfo));
  }

  /**
   * Without a reply nothing is shown.
   */
  private async onBtnGetVipRewardClicked({ id }: ShopVipInfo) {
    const reply = await this.claimOnce(() => NetRequest.getInstance().reqShopVipDayReward(id), id);
    if (reply) void Utils.showItemRewards(reply.rewards);
  }
}

/**
 * Told by class, not by a field. Whatever is none of the three classes counts as collectible, so a
 * new kind of goods needs its own line here.
 */
function shopOf(goods: ShopGoodsEntry) {
  if (goods instanceof ShopGoodsInfo) return ShopType.GOODS;
  if (goods instanceof ShopLoveCoinInfo) return ShopType.LOVECOIN;
  return goods instanceof ShopCloverInfo ? ShopType.CLOVER : ShopType.COLLECTIBLE;
}

/** What can be bought now, then what is for all time or stands first in the table. */
function bestFirst(a: ShopCloverInfo | ShopLoveCoinInfo, b: ShopCloverInfo | ShopLoveCoinInfo) {
  return scoreOf(b) - scoreOf(a);
}

/**
 * Being unlocked weighs 100 and being purchasable 50 more than not. Before the subtraction that
 * gives 200 for both, 150 for unlocked but sold out, 100 for purchasable but locked, and 50 for
 * neither. With limit type 1 and priority 3 the best case is 196. The groups stay apart only while
 * limit type and priority together differ by less than 50.
 */
function scoreOf(goods: ShopCloverInfo | ShopLoveCoinInfo) {
  const { BuyLimitType, Priority } = goods.config;
  return (goods.isPurchasable ? 100 : 50) + (goods.getUnlocked() ? 100 : 0) - BuyLimitType - Priority;
}

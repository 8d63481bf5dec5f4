import { BaseModel } from '@/framework/base-model';
import { GameSystem } from '@/framework/game-system';
import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import { player } from '@/game/common/player';
import type { Envelope, Goods, Shop, TokenShop, Vip } from '@/game/common/records';
import {
  AccumulativeRewardType,
  FuncId,
  NetHttpApi,
  RedDotNames,
  ShopType,
  ShopVipIds,
} from '@/game/common/vocabulary';
import type { Answer, ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { ClockTimer } from '@/models/clock-timer';
import { FuncModel } from '@/models/functions/func-model';
import { PetShopGoodsInfo } from '@/models/pets/pet-shop-goods-info';
import { fill, hasNewGoods, updateTokens } from './goods-lists';
import { ShopAdsTaskInfo } from './shop-ads-task-info';
import { ShopCurrencyInfo } from './shop-currency-info';
import { ShopGoodsData } from './shop-goods-data';
import { ShopGoodsInfo } from './shop-goods-info';
import { ShopLuckyWheelInfo } from './shop-lucky-wheel-info';
import { isShopReply, shopReplies } from './shop-replies';
import { ShopCloverInfo, ShopLoveCoinInfo } from './shop-token-info';
import { ShopVipInfo, VipShowType } from './shop-vip-info';

const SECONDS_UNTIL_QUESTION = 0.1;
const NEVER = -1;

/** With one of these cards, players get rewards without watching videos. */
const adFreeCards = [ShopVipIds.VIP_NEW_DOUBLE_WEEKLY_AD_COUNT_CARD, ShopVipIds.VIP_NEW_LONG_AD_CARD];

/** While one of them is known, the red dot of the privileges tells of the gems that everybody gets each day. */
const cardsWithDot = [
  ...adFreeCards,
  ShopVipIds.VIP_DOUBLE_WEEKLY_CARD,
  ShopVipIds.VIP_MONTHLY_CARD,
  ShopVipIds.VIP_NEW_MONTHLY_CARD,
];

/**
 * Cards that are no longer sold, and what replaced them. Owners keep the old card; everybody else is offered the new
 * ones.
 */
const successors: readonly [former: ShopVipIds, successors: readonly ShopVipIds[]][] = [
  [ShopVipIds.VIP_GARDEN_CARD, [ShopVipIds.VIP_GARDEN_FLOWER_SPEED_CARD, ShopVipIds.VIP_GARDEN_DOUBLE_ORDER_CARD]],
  [ShopVipIds.VIP_MONTHLY_CARD, [ShopVipIds.VIP_NEW_MONTHLY_CARD]],
];

/** The reward for owning a card of every kind. */
export enum CombinationReward {
  NONE = 0,
  CLAIMABLE = 1,
  CLAIMED = 2,
}

/** What the shop offers, and what the player has had of it. Lists are by id, in the order of their tables. */
export class ShopModel extends BaseModel {
  @notify() vipList = new Map<number, ShopVipInfo>();
  /** The goods on sale until the next refresh. */
  @notify() goodsList = new Map<number, ShopGoodsInfo>();
  @notify() petGoodsList = new Map<number, PetShopGoodsInfo>();
  @notify() currencyList = new Map<number, ShopCurrencyInfo>();
  @notify() luckyWheelList = new Map<number, ShopLuckyWheelInfo>();
  @notify() adsTaskList = new Map<number, ShopAdsTaskInfo>();
  @notify() loveCoinList = new Map<number, ShopLoveCoinInfo>();
  @notify() cloverList = new Map<number, ShopCloverInfo>();

  @notify() unOperable = CombinationReward.NONE;
  /** The gems that everybody gets each day. */
  @notify() isDrawnFreeDiamond = false;
  /** Free refreshes earned today. */
  @notify() obtainedFreeRefreshCountToday = 0;
  /** Free refreshes left today, then those for videos and for gems that were used. */
  @notify() goodsRefreshCountToday: [free: number, videos: number, gems: number] = [0, 0, 0];
  /** Spins today; -1: not known yet. */
  @notify() luckyWheelNums = -1;
  /** Videos watched so far. */
  @notify() totalNumberOfAds = 0;

  /** What each refresh of the goods costs, [item, n]: under 1 those for videos, under 2 those for gems. */
  readonly goodsListCount = new Map<number, number[][]>();

  private readonly goodsData = new ShopGoodsData();
  /** Runs until the player's next card expires. */
  private readonly cardEnd = new ClockTimer(() => void NetRequest.getInstance().reqShopSync(ShopType.VIP));
  private isCombinationDrawn = false;
  // Server times
  private nextFreeRefresh = NEVER;
  private nextCurrency = 0;
  private nextSpins = 0;

  override onInit() {
    super.onInit();
    player.rewardedVideos.hasCard = () => Zorv.modelManager.getModel(ShopModel)?.hasAdFreeCard() ?? false;
    player.rewardedVideos.isCardOnSale = () => Zorv.modelManager.getModel(ShopModel)?.isAdFreeCardOnSale() ?? false;
  }

  override onDestroy() {
    super.onDestroy();
    this.goodsData.stop();
    this.cardEnd.stop();
  }

  /** Seconds until the next free refresh is earned; -1: there is none today. */
  get goodsRefreshTime() {
    return this.nextFreeRefresh === NEVER ? NEVER : secondsUntil(this.nextFreeRefresh);
  }

  /** Seconds until the packs of gems count anew. */
  get currencyRefreshTime() {
    return secondsUntil(this.nextCurrency);
  }

  /** Another day has begun since the server told what was left of this one. */
  get isOfYesterday() {
    return this.luckyWheelNums >= 0 && secondsUntil(this.nextSpins) === 0;
  }

  getVipCard(id: number) {
    return this.vipList.get(id);
  }

  /** The card that is offered after this main task. */
  getVipCardByTaskId(taskId: number) {
    return [...this.vipList.values()].find(({ config }) => taskId > 0 && config.TriggerTask === taskId) ?? null;
  }

  getShowVipListByType(type: VipShowType) {
    return [...this.vipList.values()]
      .filter((card) => card.getShowType() === type && card.isShow && card.isUnlock && card.config.priority >= 0)
      .sort((a, b) => a.config.priority - b.config.priority);
  }

  /**
   * Cards that are sold elsewhere join their owner's privileges: the only place where he gets what they bring each day. The butler is
   * hired here, since no other screen offers him.
   */
  getPrivileges() {
    const joins = ({ config, id, isPurchase, isSell }: ShopVipInfo) =>
      isPurchase ? config.DayRewards.length > 0 : isSell && id === ShopVipIds.VIP_XIAOGUANJIA_CARD;
    const others = this.getShowVipListByType(VipShowType.SHOP).filter(joins);
    const all = [...this.getShowVipListByType(VipShowType.PRIVILEGE), ...others];
    return all.sort((a, b) => a.config.priority - b.config.priority);
  }

  /** Minutes that the player's cards add to the time for which the closed restaurant earns. */
  getAddOfflineTime() {
    const owned = [...this.vipList.values()].filter(({ isPurchase }) => isPurchase);
    return Math.floor(owned.reduce((seconds, { config }) => seconds + config.OfflineTime, 0) / 60);
  }

  getPetGoodsRedDot() {
    return [...this.petGoodsList.values()].some((goods) => goods.getRedDot());
  }

  getShopLoveCoinInfoById(id: number) {
    return this.loveCoinList.get(id) ?? null;
  }

  getShowLoveCoinList() {
    return [...this.loveCoinList.values()].filter(({ isShown }) => isShown);
  }

  getShopCloverInfoById(id: number) {
    return this.cloverList.get(id) ?? null;
  }

  getShowCloverList() {
    return [...this.cloverList.values()].filter(({ isShown }) => isShown);
  }

  override readonly replies: ReplyHandlers = {
    ...shopReplies((shop) => this.setShopList(shop)),
    [NetHttpApi.ENTER_GAME]: () => Zorv.timerManager.scheduleOnce(askForShop, SECONDS_UNTIL_QUESTION),
    [NetHttpApi.SHOP_REFRESH_ITEM]: ({ shopItem }) => {
      this.goodsList.clear();
      this.setGoodsList(shopItem);
    },
    [NetHttpApi.SHOP_GACHA]: ({ shopGacha }) => {
      this.setLuckyWheelList(shopGacha);
      // The first spin of a day is free.
      if (this.luckyWheelNums > 1) this.addTotalNumberOfAds();
    },
    [NetHttpApi.SHOP_VIP_DAY_REWARD]: ({ shopVip }) => this.setVipList(shopVip),
    [NetHttpApi.SHOP_VIP_DAY_FREE_DIALOND_REWARD]: () => {
      this.isDrawnFreeDiamond = true;
      this.updateVipRedDot();
    },
    [NetHttpApi.SHOP_VIP_DAY_COMBINATIO9N_DIALOND_REWARD]: () => {
      this.isCombinationDrawn = true;
      this.updateVipRedDot();
    },
    [NetHttpApi.SHOP_AD_TASK]: (answer) => this.setAdsTaskList(answer),
    [NetHttpApi.AD_TASK_REWARDS]: ({ adTaskInfo }) => this.updateAdsTask(adTaskInfo),
  };

  /** Whatever the player gains may end offers, or open some. All shops hear of it. */
  override onNetworkResponse(path: string, reply: Envelope) {
    super.onNetworkResponse(path, reply);
    const news: Envelope = { shop: reply.shop };
    if (news.shop && !isShopReply(path)) Zorv.netManager.tell(NetHttpApi.SHOP_SYNC, news);
  }

  /** Replies tell only a part of the shop; the rest stays as it is. */
  setShopList(shop: Shop) {
    this.setVipList(shop.vip);
    this.setGoodsList(shop.item);
    this.setPetGoodsList(shop.shopPets);
    this.setCurrencyList(shop.purchase);
    this.setLuckyWheelList(shop.gacha);
    this.setLoveCoinList(shop.shopLoveCoin);
    this.setCloverList(shop.shopClover);
  }

  // Cards

  setVipList(vip?: Vip) {
    if (!vip) return;
    this.isDrawnFreeDiamond = vip.isDrawnFreeDiamond;
    fill(this.vipList, Configs.get('ShopVip'), ShopVipInfo);
    for (const card of this.vipList.values()) {
      const { id } = card;
      card.update(vip.items[id], vip.vipIdListOfSell.includes(id), vip.vipIdAndIncRewardMap[id]?.items);
    }
    for (const [former, latter] of successors) {
      for (const id of former in vip.items ? latter : [former]) this.vipList.delete(id);
    }
    this.isCombinationDrawn = vip.isDrawnMonthCardCombinationDayReward;
    this.notify('vipList');
    this.updateVipRedDot();
    this.waitForEnd();
  }

  private waitForEnd() {
    this.cardEnd.stop();
    const left = [...this.vipList.values()].map(({ leftTime }) => leftTime).filter((seconds) => seconds > 0);
    if (left.length) this.cardEnd.start(Math.min(...left));
  }

  updateVipRedDot() {
    const isGiftDue = !this.isDrawnFreeDiamond && this.cards(cardsWithDot).length > 0;
    if (this.isCombinationDrawn) this.unOperable = CombinationReward.CLAIMED;
    else this.unOperable = this.hasEveryKindOfCard() ? CombinationReward.CLAIMABLE : CombinationReward.NONE;
    const isCardDue = [...this.vipList.values()].some((card) => card.isDayRewardDue);
    const isDue = this.unOperable === CombinationReward.CLAIMABLE || isCardDue;
    showDot(RedDotNames.PRIVILEGE, isGiftDue || isDue);
  }

  private hasEveryKindOfCard() {
    const kinds = GameConfigUtil.monthCardMixReward?.paramNumArrs;
    return kinds?.every((kind) => this.cards(kind).some(({ isPurchase }) => isPurchase)) ?? false;
  }

  private hasAdFreeCard() {
    return this.cards(adFreeCards).some(({ isPurchase }) => isPurchase);
  }

  /** The player can see one and buy it. */
  private isAdFreeCardOnSale() {
    if (player.isPaymentClosed()) return false;
    const isOpen = GameSystem.get(FuncModel).isUnlockFunc(FuncId.PRIVILEGE);
    return isOpen && this.cards(adFreeCards).some((card) => card.isSell && card.isShow && card.isUnlock);
  }

  private cards(ids: readonly number[]) {
    return ids.map((id) => this.vipList.get(id)).filter((card) => card !== undefined);
  }

  // Goods that change

  setGoodsList(item?: Goods) {
    if (!item) return;
    const wait = item.remainTimeOfObtainFree;
    this.nextFreeRefresh = wait < 0 ? NEVER : Zorv.timeSync.getServerTime() + wait;
    this.goodsRefreshCountToday = [
      item.remainFreeRefreshCountToday,
      item.adRefreshCountToday,
      item.itemRefreshCountToday,
    ];
    this.obtainedFreeRefreshCountToday = item.obtainedFreeRefreshCountToday;
    this.initGoodsListCount();
    for (const id of [...this.goodsList.keys()]) if (!(id in item.items)) this.goodsList.delete(id);
    for (const entry of Object.values(item.items)) this.updateGoods(entry);
    this.notify('goodsList');
    this.updateShopGoodsRedDot();
  }

  updateShopGoodsRedDot() {
    const [freeRefreshes] = this.goodsRefreshCountToday;
    const hasGift = [...this.goodsList.values()].some((goods) => goods.getRedDot());
    if (this.goodsRefreshTime > 0) this.goodsData.onRefreshCount(this.goodsRefreshTime, ShopType.GOODS);
    showDot(RedDotNames.SHOP_GOODS, hasGift || freeRefreshes > 0);
  }

  private initGoodsListCount() {
    if (this.goodsListCount.size) return;
    for (const { RewardsType, Rewards } of Configs.get('ShopItemRePric') ?? []) {
      this.goodsListCount.set(RewardsType, [...(this.goodsListCount.get(RewardsType) ?? []), Rewards]);
    }
  }

  private updateGoods(entry: Goods['items'][string]) {
    const row = Configs.get('ShopItem', entry.id);
    if (!row) return;
    const goods = this.goodsList.get(entry.id) ?? new ShopGoodsInfo(row);
    goods.update(entry);
    this.goodsList.set(entry.id, goods);
  }

  // Goods that stay

  setPetGoodsList(shopPets: Shop['shopPets']) {
    if (!shopPets) return;
    fill(this.petGoodsList, Configs.list('PetShop', 'ShopType', ShopType.PET_GOODS), PetShopGoodsInfo);
    for (const goods of this.petGoodsList.values()) goods.update(shopPets.commodityIdAndBoughtMap[goods.id]);
    this.notify('petGoodsList');
    showDot(RedDotNames.PET_SHOP, this.getPetGoodsRedDot());
  }

  setCurrencyList(purchase: Shop['purchase']) {
    if (!purchase) return;
    this.nextCurrency = purchase.nextRefreshTime;
    fill(this.currencyList, Configs.get('ShopPurchase'), ShopCurrencyInfo);
    for (const pack of this.currencyList.values())
      pack.numberOfPurchased = purchase.buyNum[pack.id] ?? pack.numberOfPurchased;
    this.notify('currencyList');
  }

  /** Updates the dot for today's free pack. */
  updateCurrencyRedDot() {
    const hasGift = [...this.currencyList.values()].some(({ isGetForFree }) => isGetForFree);
    showDot(RedDotNames.SHOP_CURRENCY, hasGift);
  }

  setLoveCoinList(shopLoveCoin?: TokenShop) {
    if (!shopLoveCoin) return;
    fill(this.loveCoinList, Configs.get('ShopItemLoveCoin'), ShopLoveCoinInfo);
    updateTokens(this.loveCoinList, shopLoveCoin);
    this.notify('loveCoinList');
    this.updateLoveCoinRedDot();
  }

  updateLoveCoinRedDot() {
    const isNew = callsPlayer(this.loveCoinList, FuncId.LOVE_COIN_SHOP, 'isUnlockLoveCoinShop');
    showDot(RedDotNames.SHOP_TOKENS_LOVE_COIN, isNew);
  }

  setCloverList(shopClover?: TokenShop) {
    if (!shopClover) return;
    fill(this.cloverList, Configs.get('ShopClover'), ShopCloverInfo);
    updateTokens(this.cloverList, shopClover);
    this.notify('cloverList');
    this.updateCloverRedDot();
  }

  updateCloverRedDot() {
    const isNew = callsPlayer(this.cloverList, FuncId.CLOVER_SHOP, 'isUnlockCloverShop');
    showDot(RedDotNames.SHOP_TOKENS_CLOVER, isNew);
  }

  // Wheel and videos

  setLuckyWheelList(gacha: Shop['gacha']) {
    if (!gacha) return;
    fill(this.luckyWheelList, Configs.get('ShopGacha'), ShopLuckyWheelInfo);
    this.luckyWheelNums = gacha.num;
    this.nextSpins = gacha.refreshTime;
    this.notify('luckyWheelList');
    this.updateLuckyWheelRedDot();
  }

  updateLuckyWheelRedDot() {
    const isOpen = GameSystem.get(FuncModel).isUnlockFunc(FuncId.SHOP_LUCKY_WHEEL);
    showDot(RedDotNames.SHOP_LUCKY_WHEEL, isOpen && this.luckyWheelNums === 0);
  }

  setAdsTaskList({ list, totalNumberOfAds }: Answer<NetHttpApi.SHOP_AD_TASK>) {
    const rows = Configs.list('AccumulatedRewards', 'Type', AccumulativeRewardType.FOREVER);
    fill(this.adsTaskList, rows, ShopAdsTaskInfo);
    for (const entry of list) this.adsTaskList.get(entry.id)?.update(entry);
    this.setTotalNumberOfAds(totalNumberOfAds);
    this.notify('adsTaskList');
  }

  /** Counts one more video. */
  addTotalNumberOfAds() {
    this.setTotalNumberOfAds(this.totalNumberOfAds + 1);
  }

  private setTotalNumberOfAds(total: number) {
    for (const task of this.adsTaskList.values()) task.setStatus(total);
    this.totalNumberOfAds = total;
  }

  private updateAdsTask(entry: Answer<NetHttpApi.AD_TASK_REWARDS>['adTaskInfo']) {
    const task = this.adsTaskList.get(entry.id);
    if (!task) return;
    task.update(entry);
    task.setStatus(this.totalNumberOfAds);
    this.notify('adsTaskList');
  }
}

const askForShop = () => void NetRequest.getInstance().reqShopSync(ShopType.NONE);
const secondsUntil = (time: number) => Math.max(0, time - Zorv.timeSync.getServerTime());
const showDot = (name: RedDotNames, isOn: boolean) => RedDotManager.getInstance().setStatus(name, isOn);

/** Whether the shop's dot shows: for new goods, or once when the shop has just opened. */
function callsPlayer(goods: Parameters<typeof hasNewGoods>[0], shop: FuncId, seenKey: string) {
  if (!GameSystem.get(FuncModel).isUnlockFunc(shop)) return false;
  if (Zorv.storage.get(seenKey)) return hasNewGoods(goods);
  Zorv.storage.set(seenKey, true);
  return true;
}

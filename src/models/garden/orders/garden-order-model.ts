/*
 * Replies about phone orders are turned into a list whose places stay steady for the screen. Each
 * new list passes through `updateOrders`, which either fills the gaps among the held orders or
 * rebuilds them all, sorted by id. The bonus factor is set before the list is handled, because
 * orders take it when they are created or updated. Experience from submitted orders is added up on
 * its own until the garden's info brings a new count.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import type { Count, PhoneOrders } from '@/game/common/records';
import { ItemId, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { messages } from '@/game/widgets/messages';
import { GardenOrderInfo, type PhoneOrder } from './garden-order-info';

const ENOUGH_FOR_TODAY = 'KEY_EXPGET_Garden001';

/** The orders for flowers that came by phone. Each keeps its place while others are replaced. */
@Injectable
export class GardenOrderModel extends ModelBase {
  /**
   * Keyed by `orderUniqueId`. The insertion order is the order of places, so the map is replaced
   * as a whole instead of being patched.
   */
  private _orders = new Map<number, GardenOrderInfo>();
  private _refreshedTimes = 0;
  private _multiplier = 1;
  /** Gardening experience earned today. */
  private _experience = 0;

  /** Orders in the order of their places. */
  getFlowerOrdersList() {
    return [...this._orders.values()];
  }

  getTodayRefreshedTimes() {
    return this._refreshedTimes;
  }

  /**
   * `clear` and `update` are handed over unbound and use `this`, so they have to be called with
   * the model as `this`.
   */
  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: this.clear,
    [NetHttpApi.GET_GARDEN_INFO]: ({ baseInfo }) => {
      this._experience = baseInfo.horticultureExpCountToday;
    },
    [NetHttpApi.GARDEN_V2_GET_PHONE_ORDER_LIST]: this.update,
    [NetHttpApi.GARDEN_V2_REFRESH_PHONE_ORDER]: this.update,
    [NetHttpApi.GARDEN_V2_SUBMIT_PHONE_ORDER]: ({ orderInfoList, rewardChangeInfo }) => {
      this.updateOrders(orderInfoList);
      if (rewardChangeInfo?.rewards) this.countExperience(rewardChangeInfo.rewards);
    },
  };

  private clear() {
    this._orders.clear();
    this._refreshedTimes = 0;
    // Needed because `update` keeps the last factor when a reply has no bonus; otherwise it would
    // outlast a new entry to the game.
    this._multiplier = 1;
    this._experience = 0;
  }

  /** A reply without a bonus leaves the last one. */
  private update({ dayRefreshCnt, itemAttr46PhoneOrderBonus, orderInfoList }: PhoneOrders) {
    this._refreshedTimes = dayRefreshCnt;
    if (itemAttr46PhoneOrderBonus) this._multiplier = 1 + itemAttr46PhoneOrderBonus / 100;
    this.updateOrders(orderInfoList);
  }

  private updateOrders(entries: PhoneOrder[]) {
    const fresh = entries.filter(({ orderUniqueId }) => !this._orders.has(orderUniqueId));
    // False also for an empty list. With A, B and C held, BCD has one new order out of three and
    // is mixed; DEF and ABC are not, and get rebuilt as new objects.
    const isMixed = fresh.length > 0 && fresh.length < entries.length;
    const orders = isMixed ? this.fillPlaces(entries, fresh) : this.create(entries).sort((a, b) => a.id - b.id);
    this._orders = new Map(orders.map((order) => [order.orderUniqueId, order]));
  }

  /** New orders take the places of those that are gone. Places left over close up, orders left over go to the end. */
  private fillPlaces(entries: PhoneOrder[], fresh: PhoneOrder[]) {
    const newcomers = this.create(fresh);
    const places = this.getFlowerOrdersList().map((order) => {
      const entry = entries.find(({ orderUniqueId }) => orderUniqueId === order.orderUniqueId);
      // Newcomers are used up in the order of the reply. Once none is left, `shift` gives
      // undefined, which marks a place to close up. From ABC, the list CD gives D, undefined, C.
      if (!entry) return newcomers.shift();
      order.update(entry, this._multiplier);
      return order;
    });
    // `newcomers` holds just the leftovers by now, since the mapping above has taken out those
    // that found a place.
    return [...places, ...newcomers].filter((order) => order !== undefined);
  }

  private create(entries: PhoneOrder[]) {
    return entries.map((entry) => new GardenOrderInfo(entry, this._multiplier));
  }

  private countExperience(rewards: Count[]) {
    for (const { id, nums } of rewards) if (id === ItemId.GARDEN_VALUE) this._experience += nums;
    // Checked once per list, after adding, and not only when the limit is first crossed: each
    // later list of rewards brings the message again.
    if (this._experience >= GameConfigUtil.gardenLevelLimit) messages.toast(I18n.t(ENOUGH_FOR_TODAY));
  }
}

/*
 * Keeps the player's item counts in step with the server. Replies come in through `replies` or
 * `onNetworkResponse`, and both paths end in `update`, which stores the new totals, notifies
 * watchers of `items` and emits `BAG_UPDATE` with the entries as they came. The getters read the
 * same map, where an item used up and one never held look alike.
 */
import { BaseModel } from '@/framework/base-model';
import { notify } from '@/framework/ui/binding-markers';
import { player } from '@/game/common/player';
import type { Count, Court, Envelope } from '@/game/common/records';
import { EventType, ItemId, type ItemType, NetHttpApi } from '@/game/common/vocabulary';
import { checkItemEnough } from '@/game/items/bag-checks';
import type { ReplyHandlers } from '@/game/net/api';
import { ItemModel } from './item-model';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.BAG_UPDATE]: [changes: Count[]];
  }
}

/** Coins, gems and every other item the player holds. Counts from the server are totals. */
export class BagModel extends BaseModel {
  /** Only what there is at least one of, in the order of its arrival. */
  @notify() items = new Map<number, ItemModel>();

  override onInit() {
    super.onInit();
    player.item = (id) => Zorv.modelManager.getModel(BagModel)?.getItemById(id);
  }

  getItemById(id: number) {
    return this.items.get(id);
  }

  getItemNumsById(id: number) {
    return this.items.get(id)?.nums ?? 0;
  }

  isItemExist(id: number) {
    return this.items.has(id);
  }

  checkItemEnough = checkItemEnough;

  /** The items among these that the player has. */
  getGroupItems(ids: readonly number[]) {
    return ids.map((id) => this.items.get(id)).filter((item) => item !== undefined);
  }

  /**
   * Adds up counts, not kinds: two items of the type with 3 and 4 pieces give 7.
   */
  getItemNumsByType(type: ItemType) {
    return this.itemsOf(type).reduce((sum, { nums }) => sum + nums, 0);
  }

  /** Copies that do not follow the bag. */
  getItemsByType(type: ItemType) {
    return this.itemsOf(type).map((item) => item.clone());
  }

  /** Replies that hold items outside the usual place. */
  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => this.update(data.bag.bagList),
    [NetHttpApi.GET_GARDEN_INFO]: ({ baseInfo }) => this.updateFavorability(baseInfo?.courtOrderBaseInfo),
    [NetHttpApi.GARDEN_V2_GET_COURT_ORDERDATA]: ({ courtOrderBaseInfo }) => this.updateFavorability(courtOrderBaseInfo),
  };

  override onNetworkResponse(path: string, reply: Envelope) {
    // A path with its own handler skips the usual fields below, so its items are not looked for
    // twice.
    if (path in this.replies) return super.onNetworkResponse(path, reply);
    this.update(reply.bagItem ?? reply.bagList);
    this.update(reply.rewardChangeInfo?.bagList);
  }

  private updateFavorability(court?: Court) {
    if (court) this.update({ id: ItemId.COURT_ORDER_FAVORABILITY, nums: court.curFavorability });
  }

  private update(updates: Count | Count[] | null | undefined) {
    if (!updates) return;
    // An empty list still notifies and emits; only a missing one stops above.
    const entries = [updates].flat();
    for (const entry of entries) this.put(entry);
    this.notify('items');
    Zorv.eventManager.emit(EventType.BAG_UPDATE, entries);
  }

  /**
   * An item already held keeps its object, so whoever got it from `getItemById` sees the new
   * total.
   */
  private put({ id, nums }: Count) {
    const item = this.items.get(id);
    // A missing count fails this comparison just as zero does, and also removes the item.
    if (!(nums > 0)) this.items.delete(id);
    else if (item) item.nums = nums;
    else this.items.set(id, new ItemModel(id, nums));
  }

  private itemsOf(type: ItemType) {
    return [...this.items.values()].filter(({ conf }) => conf?.Type === type);
  }
}

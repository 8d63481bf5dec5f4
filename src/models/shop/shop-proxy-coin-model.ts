/*
 * Keeps the goods that are sold for collectible coins and decides whether their red dot is lit. A
 * shop reply with a shopTokenCoin part goes to update, which fills the list from the table,
 * applies what the server sent, emits the event and then works out the dot. The dot depends on the
 * collectibles, on the bag and on a flag in storage, as well as on the list.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { TokenShop } from '@/game/common/records';
import { EventType, ItemId, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import { getItemNums } from '@/game/items/bag-checks';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { CollectibleModel } from '@/models/collectibles/collectible-model';
import { fill, hasNewGoods, updateTokens } from './goods-lists';
import { shopReplies } from './shop-replies';
import { ShopProxyCoinInfo } from './shop-token-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.SHOP_PROXY_COIN_UPDATE]: [];
  }
}

const SEEN = 'isUnlockProxyCoinShop';

/** The shop that takes the coins of collectibles. */
@Injectable
export class ShopProxyCoinModel extends ModelBase {
  /** By id, in the order of the table. */
  readonly proxyCoinList = new Map<number, ShopProxyCoinInfo>();

  update(tokens?: TokenShop) {
    // A shop reply about another part leaves the list, the event and the dot alone.
    if (!tokens) return;
    fill(this.proxyCoinList, Configs.get('ShopItemTokenCoin'), ShopProxyCoinInfo);
    updateTokens(this.proxyCoinList, tokens);
    this.emit(EventType.SHOP_PROXY_COIN_UPDATE);
    this.updateRedDot();
  }

  updateRedDot() {
    const isOpen = this.getSystem(CollectibleModel).isExistMaxQualityAndMaxLevel();
    // The order of the operands matters, because isFirstVisit writes to storage. While the shop is
    // closed it is not called, so the one-time hint is not used up early.
    const isDue = isOpen && (isFirstVisit() || hasNewGoods(this.proxyCoinList));
    RedDotManager.getInstance().setStatus(RedDotNames.SHOP_TOKENS_COLLECTIBLE_COIN, isDue);
  }

  override readonly replies: ReplyHandlers = {
    ...shopReplies(({ shopTokenCoin }) => this.update(shopTokenCoin)),
    [NetHttpApi.ENTER_GAME]: () => this.proxyCoinList.clear(),
  };
}

/** The player can buy something there for the first time. That is told once. */
function isFirstVisit() {
  // Without a coin nothing is stored, so the hint is still to come when the player gets the first
  // one.
  if (Zorv.storage.get(SEEN) || getItemNums(ItemId.COLLECTIBLE_COIN) === 0) return false;
  Zorv.storage.set(SEEN, true);
  return true;
}

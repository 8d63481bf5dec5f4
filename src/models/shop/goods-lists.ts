import type { TokenShop } from '@/game/common/records';
import type { ShopCloverInfo, ShopLoveCoinInfo, ShopProxyCoinInfo } from './shop-token-info';

type Tokens = ReadonlyMap<number, ShopLoveCoinInfo | ShopCloverInfo | ShopProxyCoinInfo>;

/** An empty list gets one record for each row, by its id. */
export function fill<Row extends { ID: number }, Info>(
  list: Map<number, Info>,
  rows: readonly Row[] | null,
  info: new (row: Row) => Info,
) {
  if (!list.size) for (const row of rows ?? []) list.set(row.ID, new info(row));
}

/** Goods that the server does not name are not offered now. */
export function updateTokens(tokens: Tokens, { items, NewUnlockItemIdList }: TokenShop) {
  for (const goods of tokens.values()) {
    const entry = items[goods.id];
    if (entry) goods.updateInfo(entry.buyNum, NewUnlockItemIdList);
    goods.isShown = entry !== undefined;
  }
}

export function hasNewGoods(tokens: Tokens) {
  return [...tokens.values()].some((goods) => goods.getRedDot());
}

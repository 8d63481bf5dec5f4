import type { ShopCloverInfo, ShopLoveCoinInfo } from '@/models/shop/shop-token-info';
import { isSought, soughtFirst } from '@/ui/shop/sought-goods';

export type TokenGoods = ShopCloverInfo | ShopLoveCoinInfo;
/** Says what the goods below it are, by their `Type`. */
export type TokenHeading = number;
/** Up to three stand side by side. */
export type TokenRow = TokenHeading | readonly TokenGoods[];

const GOODS_IN_ROW = 3;

/** Kind by kind, each with what can still be bought first; a kind that is sold out comes last, the `sought` thing before all. */
export function tokenRows(goods: readonly TokenGoods[], sought = 0): TokenRow[] {
  const isSoldOut = (kind: number) => !goods.some((entry) => entry.config.Type === kind && isLeft(entry));
  const wanted = goods.find((entry) => isSought(entry, sought))?.config.Type;
  const place = (kind: number) => (kind === wanted ? -1 : Number(isSoldOut(kind)));
  const kinds = [...new Set(goods.map(({ config }) => config.Type))].sort((a, b) => place(a) - place(b) || a - b);
  return kinds.flatMap((kind) => {
    const own = soughtFirst(goods, sought).filter(({ config }) => config.Type === kind);
    return [kind, ...inRows([...own.filter(isLeft), ...own.filter((entry) => !isLeft(entry))])];
  });
}

const isLeft = ({ isPurchasable }: TokenGoods) => isPurchasable;

function inRows(goods: readonly TokenGoods[]) {
  const count = Math.ceil(goods.length / GOODS_IN_ROW);
  return Array.from({ length: count }, (_, row) => goods.slice(row * GOODS_IN_ROW, (row + 1) * GOODS_IN_ROW));
}

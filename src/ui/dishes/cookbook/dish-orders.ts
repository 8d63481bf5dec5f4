import type { DishData } from '@/models/dishes/dish-data';

type Key = (dish: DishData) => number;

const rank: Key = ({ config }) => config.Rank;
/** Above every price and number of sales: owned dishes stay before those that are missing. */
const LARGEST = 1e9;
const last: Key = (dish) => 14 - rank(dish);

/** By the page of the sort menu; the highest key comes first. The second one is for dishes that the player lacks. */
const orders: readonly (readonly [owned: Key, missing: Key])[] = [
  [(dish) => 100 + rank(dish) + (dish.unlockReward ? 0 : 100), rank],
  [(dish) => 200 - dish.level - rank(dish), (dish) => -rank(dish)],
  [(dish) => 200 + dish.level + rank(dish), rank],
  [({ levelCfg }) => LARGEST - levelCfg.Price, last],
  [({ levelCfg }) => levelCfg.Price + 20, last],
  [({ levelCfg }) => LARGEST - levelCfg.Taste, last],
  [({ levelCfg }) => levelCfg.Taste + 20, last],
  [({ sales }) => LARGEST - sales, last],
  [({ sales }) => sales + 20, last],
];
const BY_USE = 0;
/** Up to there, the newer of two equal dishes comes first; after it they keep their order. */
const BY_LEVEL = 2;

/** In the first order, what can be improved now counts as much as gems that wait. */
export function inOrder(dishes: readonly DishData[], order: number, canUpgrade: (dish: DishData) => boolean) {
  const [owned, missing] = orders[order]!;
  const keys = new Map(
    dishes.map((dish) => {
      const bonus = order === BY_USE && dish.isExist() && canUpgrade(dish) ? 100 : 0;
      return [dish, (dish.isExist() ? owned : missing)(dish) + bonus];
    }),
  );
  return dishes.toSorted((a, b) => keys.get(b)! - keys.get(a)! || (order <= BY_LEVEL ? b.id - a.id : 0));
}

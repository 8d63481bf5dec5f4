interface Goods {
  config: { Rewards: readonly (readonly number[])[] };
}

/** Whether the goods bring the thing with this id. */
export const isSought = ({ config }: Goods, id: number) => config.Rewards.some(([, reward]) => reward === id);

/** Goods in their order, but first of all those for which the player has come. */
export function soughtFirst<T extends Goods>(goods: readonly T[], id: number): T[] {
  return [...goods.filter((entry) => isSought(entry, id)), ...goods.filter((entry) => !isSought(entry, id))];
}

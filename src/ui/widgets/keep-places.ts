/** Goods keep their places until their shop is opened anew: a second tap shall not buy what has moved under the finger. */
export function keepPlaces<Goods extends { id: number }>(shown: readonly Goods[], goods: readonly Goods[]): Goods[] {
  const places = new Map(shown.map(({ id }, place) => [id, place]));
  const placeOf = ({ id }: Goods) => places.get(id) ?? places.size;
  return goods.toSorted((a, b) => placeOf(a) - placeOf(b));
}

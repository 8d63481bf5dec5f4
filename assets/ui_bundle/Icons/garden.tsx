// Flowers in boxes and lists, from the bag of seeds to the bouquet.
import type { Picture } from '@engine';
import type { Pictures } from '@uikit';
import { bloom, bouquet, bud, flowerBox, flowers, mixedBag, seedBag } from '../../common_bundle/World/flowers';
import { later } from '../../common_bundle/World/later';

const states = { _seed: seedBag, _bud: bud, '': bloom, _bouquet: bouquet };

export const pictures: Pictures = Object.fromEntries<Picture>([
  ...Object.keys(flowers).flatMap((id) =>
    Object.entries(states).map(([state, draw]): [string, Picture] => [
      `flower_${id}${state}`,
      later(flowerBox, () => draw(Number(id))),
    ]),
  ),
  ['icon_seed_packet', later(flowerBox, mixedBag)],
]);

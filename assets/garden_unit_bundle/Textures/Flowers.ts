import type { Picture } from '@engine';
import { bloom, bud, flowerBox, flowers, sprout } from '../../common_bundle/World/flowers';
import { inBloom, sprouts } from '../../common_bundle/World/garden';
import { later } from '../../common_bundle/World/later';
import { picture } from '../../common_bundle/World/paint';

/**
 * By the id of the table GardenV2Flower: "flower_<id>" and "flower_<id>_bud" are one, to hold in the hand; "bloom_<id>" is a bed full
 * of them, "sprouts" what every bed looks like before.
 */
export default Object.fromEntries<Picture>([
  ['seedling', later(flowerBox, sprout)],
  ['sprouts', picture(sprouts.box, sprouts.art)],
  ...Object.keys(flowers).flatMap((id): [string, Picture][] => {
    const flower = later(flowerBox, () => bloom(Number(id)));
    return [
      [`flower_${id}`, flower],
      [`flower_${id}_bud`, later(flowerBox, () => bud(Number(id)))],
      [`bloom_${id}`, later([-90, -130, 180, 180], () => inBloom(flower).art)],
    ];
  }),
]);

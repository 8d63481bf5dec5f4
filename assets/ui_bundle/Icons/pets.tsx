// Pets and their clothes: the very animals that walk in the world.
import { emoji, type LazyPictures } from '@uikit';
import { pets, petWardrobe } from '../../common_bundle/World/cast';
import { petPicture, petPortrait } from '../../common_bundle/World/pets';

export const pictures: LazyPictures = {
  /** What they wish for. */
  icon_pettouch: emoji('hand-with-fingers-splayed'),
  icon_petfind: emoji('magnifying-glass-tilted-left'),
  ...Object.fromEntries(
    Object.entries(pets).flatMap(([id, look]) => [
      [`pet_${id}`, () => petPortrait(look)],
      ...[look, ...Object.values(petWardrobe(look))].map((worn, index) => [
        `pet_skin_${id}_${index + 1}`,
        () => petPicture(worn),
      ]),
    ]),
  ),
};

import { Utils } from '@/game/items/utils';
import type { PetInfo } from '@/models/pets/pet-info';

/** Picture of the pet in its outfit. */
export const pictureOf = (pet: PetInfo) =>
  Utils.getIconURL(pet.getUsedSkinCfg()?.SkinIcon ?? pet.skins[0]?.SkinIcon ?? pet.config.Icon, 'Icons');

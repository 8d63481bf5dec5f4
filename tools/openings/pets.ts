/*
 * Opens the pet windows on the player's first pet, so the player must have one. The pet is read
 * from the model at each opening, while the gain is one object made on import.
 */
import { UIName } from '@/game/common/vocabulary';
import { PetModel } from '@/models/pets/pet-model';
import { PetSuccess } from '@/ui/pets/adoption/ui-pet-success-controller';
import type { Openings } from '../windows';

const pet = () => Zorv.modelManager.getModel(PetModel)!.pets[0]!;
const gain = { rewards: [{ id: 2, nums: 20 }] };

export default {
  [UIName.PET_DETAILS]: () => [pet()],
  [UIName.PET_FAVORABILITY]: () => [gain, pet()],
  [UIName.PET_FEEDING]: () => [pet()],
  [UIName.PET_NAMED]: () => [pet()],
  [UIName.PET_STROKE]: () => [pet()],
  [UIName.PET_SUCCESS]: () => [pet().id, PetSuccess.FOUND],
} satisfies Openings;

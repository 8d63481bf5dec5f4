import { emoji, type Pictures } from '@uikit';

/** Pets and their looks. */
export const pictures: Pictures = {
  pet_1: emoji('cat'),
  pet_skin_1_1: emoji('cat'),
  pet_skin_1_2: emoji('cat'),
  pet_skin_1_3: emoji('cat'),
  pet_2: emoji('dog-face'),
  pet_skin_2_1: emoji('dog-face'),
  pet_skin_2_2: emoji('dog-face'),
  pet_skin_2_3: emoji('dog-face'),
  pet_3: emoji('rabbit-face'),
  pet_skin_3_1: emoji('rabbit-face'),
  pet_skin_3_2: emoji('rabbit-face'),
  pet_skin_3_3: emoji('rabbit-face'),
};

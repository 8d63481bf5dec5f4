/*
 * Builds one figure, wardrobe included, for each pet of the cast, keyed by Pet_ and its id.
 */
import { pets, petWardrobe } from '../common_bundle/World/cast';
import { pet } from '../common_bundle/World/pets';

export default Object.fromEntries(
  Object.entries(pets).map(([id, look]) => [`Pet_${id}`, pet(look, petWardrobe(look))]),
);

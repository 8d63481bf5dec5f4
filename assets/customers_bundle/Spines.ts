/*
 * Builds the guests' figures by name: one `Diner_` entry for each look in `diners`, coloured by
 * its numeric id, and three special visitors listed by hand.
 */
import { coloured, diners, frog, mammon, skunk } from '../common_bundle/World/cast';
import { person } from '../common_bundle/World/figures';
import * as motions from '../common_bundle/World/pet-motions';
import { pet } from '../common_bundle/World/pets';

export default {
  ...Object.fromEntries(
    Object.entries(diners).map(([id, look]) => [`Diner_${id}`, person(look, 'diner', coloured(Number(id)))]),
  ),
  Npc_1101: pet(skunk, {}, motions.skunk),
  Npc_1103: person(mammon, 'mammon'),
  Npc_1105: person(frog, 'frog'),
};

// Portraits of staff, diners and visitors, and the outfits of the staff: the very figures that walk in the world.
import type { LazyPictures } from '@uikit';
import { diners, frog, mammon, skunk, staff, wardrobe } from '../../common_bundle/World/cast';
import { fullPicture, portrait } from '../../common_bundle/World/figures';
import type { Look } from '../../common_bundle/World/look';
import { type Mood, moods } from '../../common_bundle/World/moods';
import { petPortrait } from '../../common_bundle/World/pets';

const named = (kind: string, looks: Readonly<Record<string, Look>>) =>
  Object.entries(looks).map(([id, look]) => [`${kind}_${id}`, () => portrait(look)]);

/** Faces for stories, diner_20_joy. Each is drawn when somebody feels like it. */
const moody = (kind: string, looks: Readonly<Record<string, Look>>) =>
  Object.entries(looks).flatMap(([id, look]) =>
    Object.keys(moods).map((mood) => [`${kind}_${id}_${mood}`, () => portrait(look, { mood: mood as Mood })]),
  );

/** 101, 102 … for employee 1. */
const outfits = Object.entries(staff).flatMap(([id, member]) =>
  Object.entries(wardrobe(member))
    .filter(([skin]) => !skin.includes('/'))
    .flatMap(([, look], index) => {
      const name = `skin_${Number(id) * 100 + index + 1}`;
      return [
        [name, () => portrait(look)],
        [`${name}_full`, () => fullPicture(look)],
      ];
    }),
);

const staffLooks = Object.fromEntries(Object.entries(staff).map(([id, { look }]) => [id, look]));

export const pictures: LazyPictures = Object.fromEntries([
  ...named('diner', diners),
  ...named('npc', { 1103: mammon, 1105: frog }),
  ['npc_1101', () => petPortrait(skunk)],
  ...named('staff', staffLooks),
  ...moody('diner', diners),
  ...moody('staff', staffLooks),
  ...outfits,
]);

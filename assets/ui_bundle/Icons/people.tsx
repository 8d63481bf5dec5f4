// Portraits of staff, diners and visitors, and the outfits of the staff: the very figures that walk in the world.
import type { LazyPictures } from '@uikit';
import { diners, frog, mammon, skunk, staff } from '../../common_bundle/World/cast';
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

/** 101, 102 … for employee 1. What colleagues of the same kind look like follows, skin_100104_full_2. */
const outfits = Object.entries(staff).flatMap(([id, { skins }]) => {
  const names = Object.keys(skins).filter((skin) => !skin.includes('/'));
  return Object.entries(skins).flatMap(([skin, look]) => {
    const [outfit = '', colleague] = skin.split('/');
    const name = `skin_${Number(id) * 100 + names.indexOf(outfit) + 1}`;
    if (colleague) return [[`${name}_full_${colleague}`, () => fullPicture(look)]];
    return [
      [name, () => portrait(look)],
      [`${name}_full`, () => fullPicture(look)],
    ];
  });
});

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

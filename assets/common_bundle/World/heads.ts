// Heads: a face, which reaches from x -41 to 47 and from y -168 to -89, under hair and hat; or an animal's.
import { type Animal, animals } from './animal-heads';
import { hairColors, hairs } from './hair';
import { hats } from './hats';
import { legends } from './legends';
import type { Look } from './look';
import { moods } from './moods';
import { disc, group, ink, line, path, tones } from './paint';

export const skins = {
  fair: ['#ffe0c8', '#f0b493', '#ee9483'],
  rosy: ['#ffd0ae', '#e8a27c', '#e8806a'],
  tan: ['#f0bd8f', '#d6966a', '#d87a5c'],
  brown: ['#c48a62', '#a36b48', '#a85a42'],
  dark: ['#8f5f48', '#714735', '#7c3f33'],
} as const satisfies Record<string, readonly [skin: string, shade: string, cheek: string]>;

/** Skin or fur, and the same in the shade. */
export const coatOf = ({ animal, skin = 'fair' }: Look): readonly [string, string] => {
  const [light, shade] = animal ? animals[animal].coat : skins[skin];
  return [light, shade];
};

const animalOf = ({ animal }: Look): Partial<Animal> => (animal ? animals[animal] : {});

export function headArt(look: Look): string {
  const hat = look.legend ? legends[look.legend].hat : look.hat && hats[look.hat](tones[look.hatColor ?? 'coral']);
  return (look.animal ? muzzle(look) : face(look)) + (hat ?? '');
}

function muzzle({ mood = 'calm', ...look }: Look): string {
  const { art = '', eyesUp = 0, mouths } = animalOf(look);
  const { brows, weight = 4.5 }: Brows = moods[mood];
  const frown = mood === 'calm' || mood === 'joy' ? '' : group(0, -eyesUp, 1, line(brows, ink, weight));
  return art + (mouths?.[mood] ?? '') + frown;
}

interface Brows {
  brows: string;
  weight?: number;
}

function face(look: Look): string {
  const [skin, shade, cheek] = skins[look.skin ?? 'fair'];
  const hairTones = hairColors[look.hairColor ?? 'brown'];
  const hair: { back?: string; front: string } = hairs[look.hair ?? 'short'](hairTones);
  const { brows, weight = 4.5, mouth }: Brows & { mouth: string } = moods[look.mood ?? 'calm'];
  return [
    hair.back,
    disc(-42, -122, 10.5, 10.5, skin),
    disc(-42, -121, 5, 5, shade),
    path('M-41 -138C-41 -180 47 -180 47 -138V-124C47 -102 28 -89 4 -89C-22 -89 -41 -102 -41 -124Z', skin),
    disc(-20, -108, 9.5, 6.5, cheek, 0.5),
    disc(34.5, -107, 6, 6, cheek, 0.5),
    look.beard === 'full' &&
      path(
        'M-41 -128C-40 -118 -28 -116 -18 -114Q12 -122 34 -114Q44 -118 47 -128C50 -96 30 -82 4 -82C-24 -82 -42 -98 -41 -128Z',
        hairTones[1],
      ),
    look.redNose
      ? disc(14, -117, 11, 11, tones.coral[1]) + disc(10, -121, 3.5, 3, tones.coral[0])
      : path('M9 -118q5 -4 10 0q2 6 -5 6q-7 0 -5 -6z', shade),
    mouth,
    look.beard === 'moustache' &&
      path(
        'M13 -110Q4 -117 -5 -110Q-11 -103 -20 -107Q-14 -94 0 -97Q9 -98 13 -103Q18 -98 26 -97Q40 -95 45 -107Q37 -103 31 -110Q22 -117 13 -110Z',
        hairTones[1],
      ),
    look.glasses === 'clear' &&
      disc(-5, -126, 14, 14, '#ffffff', 0.45) +
        disc(30, -126, 13, 13, '#ffffff', 0.45) +
        line(
          'M-19 -126a14 14 0 1 0 28 0a14 14 0 1 0 -28 0M17 -126a13 13 0 1 0 26 0a13 13 0 1 0 -26 0M9 -127h8M-19 -128L-36 -130',
          ink,
          3.5,
        ),
    hair.front,
    // Over the hair: a fringe would hide half of what the face says.
    line(brows, hairTones[2], weight),
  ]
    .filter(Boolean)
    .join('');
}

/** Dark lenses hide the eyes, and so lie over them. */
export const shades =
  line('M-36 -132L-18 -130M8 -130H18', ink, 5) +
  path('M-22 -134H12Q12 -112 -4 -112Q-20 -112 -22 -134ZM16 -134H46Q46 -112 31 -112Q17 -112 16 -134Z', ink) +
  line('M-13 -128L-6 -128M24 -128L31 -128', '#8f7e78', 4);

/** They blink, and so are a picture of their own. */
export const eyes = (look: Look) => lifted(look, moods[look.mood ?? 'calm'].eyes);

/** Laughing eyes and mouth, for motions that enjoy something: they cover those of every mood. */
export const joy = (look: Look) =>
  lifted(look, moods.joy.eyes) + (look.animal ? (animalOf(look).mouths?.joy ?? '') : moods.joy.mouth);

function lifted(look: Look, art: string): string {
  const { eyesUp } = animalOf(look);
  return eyesUp ? group(0, -eyesUp, 1, art) : art;
}

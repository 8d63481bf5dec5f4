// Everybody who comes: how they look in the world and on screens. Neighbours differ in hair, colour and one thing more.
import { emoji } from '@engine';
import type { Look } from './look';
import type { PetLook } from './pets';

export { staff, wardrobe } from './crew';

/** By the id of the table Customer. */
export const diners: Record<number, Look> = {
  20: {
    hair: 'spiky',
    hairColor: 'blond',
    clothes: 'stripes',
    color: 'coral',
    holds: emoji('french-fries'),
    size: 0.88,
  },
  21: {
    hair: 'bob',
    hairColor: 'black',
    glasses: 'clear',
    clothes: 'dress',
    color: 'teal',
    holds: emoji('open-book'),
    size: 0.97,
  },
  22: {
    skin: 'tan',
    beard: 'full',
    hat: 'straw',
    hatColor: 'coral',
    clothes: 'dungarees',
    color: 'blue',
    legs: 'blue',
    build: 'broad',
    size: 1.03,
  },
  23: {
    skin: 'rosy',
    hair: 'knot',
    hairColor: 'grey',
    glasses: 'clear',
    clothes: 'dress',
    color: 'plum',
    build: 'broad',
    size: 0.92,
  },
  24: {
    skin: 'rosy',
    hairColor: 'black',
    beard: 'full',
    hat: 'hardhat',
    hatColor: 'yellow',
    clothes: 'vest',
    color: 'orange',
    build: 'broad',
    size: 1.12,
  },
  25: {
    hair: 'bob',
    hairColor: 'red',
    hat: 'beret',
    hatColor: 'navy',
    clothes: 'stripes',
    color: 'pink',
    holds: emoji('artist-palette'),
    build: 'slim',
    size: 0.97,
  },
  26: {
    skin: 'dark',
    hair: 'afro',
    hairColor: 'black',
    clothes: 'hoodie',
    color: 'yellow',
    holds: emoji('steaming-bowl'),
  },
  27: {
    skin: 'brown',
    hair: 'knot',
    hairColor: 'black',
    hat: 'nurse',
    hatColor: 'white',
    clothes: 'nurse',
    color: 'teal',
    build: 'slim',
  },
  28: {
    skin: 'brown',
    hair: 'none',
    hairColor: 'black',
    beard: 'moustache',
    glasses: 'dark',
    clothes: 'suit',
    color: 'slate',
    legs: 'slate',
    build: 'broad',
    size: 1.08,
  },
  48: {
    skin: 'tan',
    hair: 'curly',
    hairColor: 'chestnut',
    clothes: 'dress',
    color: 'yellow',
    build: 'broad',
    size: 0.97,
  },
  30: {
    skin: 'rosy',
    hairColor: 'grey',
    beard: 'full',
    hat: 'officer',
    hatColor: 'white',
    clothes: 'gala',
    color: 'navy',
    build: 'broad',
    size: 1.04,
  },
  49: {
    hair: 'long',
    hairColor: 'blond',
    hat: 'hibiscus',
    clothes: 'dress',
    color: 'blue',
    holds: emoji('soft-ice-cream'),
    build: 'slim',
    size: 0.96,
  },
  32: {
    hair: 'swept',
    hairColor: 'red',
    beard: 'full',
    clothes: 'shirt',
    color: 'green',
    legs: 'bark',
    build: 'broad',
    size: 1.07,
  },
  50: {
    hair: 'buns',
    hairColor: 'chestnut',
    clothes: 'dungarees',
    color: 'pink',
    legs: 'pink',
    holds: emoji('lollipop'),
    size: 0.86,
  },
  34: {
    skin: 'tan',
    hairColor: 'black',
    hat: 'cap',
    hatColor: 'teal',
    clothes: 'tee',
    color: 'white',
    legs: 'coral',
    size: 0.9,
  },
  51: {
    skin: 'rosy',
    hair: 'sides',
    hairColor: 'grey',
    glasses: 'clear',
    beard: 'moustache',
    clothes: 'cardigan',
    color: 'bark',
    size: 0.94,
  },
  52: {
    skin: 'tan',
    hair: 'tail',
    hairColor: 'chestnut',
    hat: 'officer',
    hatColor: 'navy',
    clothes: 'uniform',
    color: 'navy',
    holds: emoji('doughnut'),
    size: 1.03,
  },
  37: {
    hair: 'spiky',
    hairColor: 'mint',
    glasses: 'clear',
    clothes: 'hoodie',
    color: 'slate',
    holds: emoji('laptop'),
    build: 'slim',
    size: 1.04,
  },
  38: {
    skin: 'brown',
    hair: 'tail',
    hairColor: 'black',
    hat: 'sweatband',
    hatColor: 'coral',
    clothes: 'jersey',
    color: 'lime',
    legs: 'slate',
    build: 'slim',
    size: 1.06,
  },
  39: {
    skin: 'tan',
    hairColor: 'brown',
    hat: 'cap',
    hatColor: 'coral',
    clothes: 'dungarees',
    color: 'slate',
    legs: 'slate',
    holds: emoji('wrench'),
    size: 1.04,
  },
  40: {
    hair: 'knot',
    hairColor: 'red',
    glasses: 'clear',
    clothes: 'cardigan',
    color: 'green',
    holds: emoji('red-apple'),
  },
  41: {
    skin: 'brown',
    hair: 'pompadour',
    hairColor: 'black',
    glasses: 'dark',
    clothes: 'suit',
    color: 'plum',
    legs: 'plum',
    holds: emoji('guitar'),
    build: 'slim',
    size: 1.1,
  },
  42: {
    hair: 'long',
    hairColor: 'brown',
    hat: 'aviator',
    hatColor: 'bark',
    clothes: 'leather',
    color: 'bark',
    build: 'slim',
  },
  43: {
    hair: 'swept',
    hairColor: 'black',
    hat: 'fedora',
    hatColor: 'pine',
    clothes: 'trench',
    color: 'pine',
    holds: emoji('magnifying-glass-tilted-left'),
    build: 'slim',
    size: 1.1,
  },

  8: {
    hair: 'long',
    hairColor: 'black',
    hat: 'crown',
    hatColor: 'yellow',
    clothes: 'gown',
    color: 'coral',
    holds: emoji('money-bag'),
  },
  14: {
    animal: 'hamster',
    clothes: 'waistcoat',
    color: 'teal',
    holds: emoji('fork-and-knife'),
    build: 'broad',
    size: 0.94,
  },
  18: {
    skin: 'rosy',
    hairColor: 'grey',
    beard: 'moustache',
    hat: 'topper',
    hatColor: 'plum',
    clothes: 'suit',
    color: 'plum',
    legs: 'slate',
    build: 'broad',
    size: 0.97,
  },
  44: { animal: 'panda', clothes: 'hoodie', color: 'green', build: 'broad', size: 1.08 },
  45: { animal: 'fox', clothes: 'dress', color: 'teal', holds: emoji('bouquet'), build: 'slim' },
  46: { animal: 'cat', hat: 'bow', hatColor: 'plum', clothes: 'gown', color: 'plum', build: 'slim', size: 0.96 },
  31: {
    hair: 'bob',
    hairColor: 'pink',
    hat: 'headphones',
    hatColor: 'teal',
    clothes: 'hoodie',
    color: 'plum',
    holds: emoji('mobile-phone'),
    size: 0.96,
  },
  29: {
    skin: 'rosy',
    hairColor: 'grey',
    beard: 'full',
    hat: 'wizard',
    hatColor: 'navy',
    clothes: 'robe',
    color: 'navy',
    build: 'slim',
    size: 1.08,
  },
  35: {
    animal: 'lion',
    clothes: 'jersey',
    color: 'coral',
    legs: 'coral',
    holds: emoji('dumpling'),
    build: 'broad',
    size: 1.12,
  },
  36: {
    hair: 'long',
    hairColor: 'mint',
    hat: 'wreath',
    hatColor: 'pink',
    clothes: 'gown',
    color: 'blue',
    build: 'slim',
    size: 1.05,
  },
  33: { animal: 'penguin', clothes: 'suit', color: 'slate', legs: 'slate', build: 'broad', size: 0.94 },
  47: { animal: 'dragon', clothes: 'robe', color: 'coral', build: 'broad', size: 1.08 },
};

/**
 * Ordinary guests often come in twos and threes. Each has two more colourings, so that no two in a room look the same;
 * what makes them who they are stays: cut of the hair, clothes, what they carry.
 */
const colourings: Record<number, readonly [Look, Look]> = {
  20: [
    { hairColor: 'red', color: 'teal' },
    { skin: 'brown', hairColor: 'black', color: 'yellow' },
  ],
  21: [
    { hairColor: 'chestnut', color: 'coral' },
    { skin: 'brown', hairColor: 'brown', color: 'yellow' },
  ],
  22: [
    { hairColor: 'blond', hatColor: 'teal', color: 'green', legs: 'green' },
    { skin: 'dark', hairColor: 'grey', hatColor: 'yellow', color: 'coral', legs: 'coral' },
  ],
  23: [
    { hairColor: 'pink', color: 'teal' },
    { skin: 'brown', color: 'coral' },
  ],
  24: [
    { hairColor: 'red', hatColor: 'white', color: 'lime' },
    { skin: 'dark', hatColor: 'blue', color: 'yellow' },
  ],
  25: [
    { hairColor: 'black', hatColor: 'coral', color: 'teal' },
    { skin: 'brown', hairColor: 'chestnut', hatColor: 'yellow', color: 'plum' },
  ],
  26: [
    { skin: 'brown', hairColor: 'chestnut', color: 'teal' },
    { hairColor: 'red', color: 'plum' },
  ],
  27: [
    { skin: 'fair', hairColor: 'blond', color: 'pink' },
    { skin: 'rosy', hairColor: 'red', color: 'blue' },
  ],
  28: [
    { skin: 'rosy', hairColor: 'grey', color: 'plum', legs: 'plum' },
    { skin: 'dark', color: 'cream', legs: 'cream' },
  ],
  48: [
    { skin: 'fair', hairColor: 'red', color: 'green' },
    { skin: 'brown', hairColor: 'black', color: 'coral' },
  ],
  30: [
    { hairColor: 'red', hatColor: 'navy', color: 'teal' },
    { skin: 'brown', color: 'coral' },
  ],
  49: [
    { hairColor: 'black', color: 'pink' },
    { skin: 'tan', hairColor: 'chestnut', color: 'lime' },
  ],
  32: [
    { hairColor: 'black', color: 'navy' },
    { skin: 'brown', hairColor: 'brown', color: 'coral' },
  ],
  50: [
    { hairColor: 'blond', color: 'teal', legs: 'teal' },
    { skin: 'brown', hairColor: 'black', color: 'yellow', legs: 'yellow' },
  ],
  34: [
    { skin: 'fair', hairColor: 'blond', hatColor: 'coral', color: 'yellow', legs: 'navy' },
    { skin: 'dark', hatColor: 'lime', color: 'plum', legs: 'slate' },
  ],
  51: [
    { skin: 'fair', color: 'navy' },
    { skin: 'brown', color: 'green' },
  ],
  52: [
    { skin: 'fair', hairColor: 'red', hatColor: 'blue', color: 'blue' },
    { skin: 'dark', hairColor: 'black', hatColor: 'slate', color: 'slate' },
  ],
  37: [
    { hairColor: 'pink', color: 'plum' },
    { skin: 'brown', hairColor: 'black', color: 'orange' },
  ],
  38: [
    { skin: 'fair', hairColor: 'blond', hatColor: 'yellow', color: 'blue' },
    { skin: 'dark', hatColor: 'teal', color: 'coral' },
  ],
  39: [
    { hairColor: 'red', hatColor: 'yellow', color: 'green', legs: 'green' },
    { skin: 'dark', hairColor: 'black', hatColor: 'teal', color: 'bark', legs: 'bark' },
  ],
  40: [
    { hairColor: 'black', color: 'plum' },
    { skin: 'brown', hairColor: 'brown', color: 'coral' },
  ],
  41: [
    { hairColor: 'grey', color: 'coral', legs: 'coral' },
    { skin: 'tan', hairColor: 'chestnut', color: 'teal', legs: 'teal' },
  ],
  42: [
    { hairColor: 'black', hatColor: 'slate', color: 'slate' },
    { skin: 'brown', hairColor: 'red', hatColor: 'coral', color: 'coral' },
  ],
  43: [
    { hairColor: 'grey', hatColor: 'slate', color: 'slate' },
    { skin: 'brown', hatColor: 'navy', color: 'navy' },
  ],
};
/** By the name of the skin; the look above is "default". */
export const coloured = (id: number): Record<string, Look> =>
  Object.fromEntries(
    (colourings[id] ?? []).map((change, index) => [`default/${index + 2}`, { ...diners[id], ...change }]),
  );

/** By the id of the table Npc. The skunk walks on four paws. */
export const mammon: Look = {
  skin: 'rosy',
  hairColor: 'black',
  beard: 'full',
  hat: 'fortune',
  hatColor: 'coral',
  clothes: 'regal',
  color: 'coral',
  holds: emoji('money-bag'),
};
/** Has more coins than pockets. */
export const richGuest: Look = {
  skin: 'rosy',
  hairColor: 'grey',
  beard: 'moustache',
  hat: 'topper',
  hatColor: 'yellow',
  clothes: 'tails',
  color: 'plum',
  medal: true,
  build: 'broad',
};
/**
 * An animal look, put together like the hamster, the panda and the others among `diners`: `animal`
 * stands where the people name skin, hair and beard, and clothes, colour and what it holds are
 * given in the same way as for a person. It is a single Look with no entry in `colourings`, since
 * that table goes by the id in `diners`. Someone who should have variants through `coloured` has
 * to be in both tables under one id.
 */
export const frog: Look = {
  animal: 'frog',
  clothes: 'tee',
  color: 'yellow',
  holds: emoji('wrapped-gift'),
};
/**
 * A PetLook and not a Look, unlike the three characters above, so it has a kind and a coat where
 * they have clothes and a colour, and code that handles all four has to tell the two types apart.
 * `kind` is spelled out here because it may be left out: pet 1 below has only a coat and marks.
 * Being a PetLook, it also fits `petWardrobe`, which would return it twice, once with `wears` set
 * to "woollens" as outfit_2 and once to "captain" as outfit_3, and leave this object unchanged.
 */
export const skunk: PetLook = { kind: 'skunk', coat: 'night' };

/** Who speaks in the stories. */
export const speakers = {
  /** The one this is about. */
  you: { hair: 'swept', hairColor: 'chestnut', skin: 'rosy', clothes: 'shirt', color: 'coral', legs: 'navy' },
  maple: { skin: 'rosy', hair: 'buns', hairColor: 'grey', glasses: 'clear', clothes: 'cardigan', color: 'coral' },
  finn: { hair: 'spiky', hairColor: 'blond', hat: 'sweatband', hatColor: 'teal', clothes: 'hoodie', color: 'teal' },
} as const satisfies Record<string, Look>;

// Pets

const woollens = { outfit_2: 'woollens', outfit_3: 'captain' } as const;
/** By the id of the table Pet. */
export const pets: Record<number, PetLook> = {
  1: { coat: 'ginger', marks: 'stripes' },
  2: { kind: 'dog', coat: 'cocoa', collar: 'teal' },
  3: { kind: 'rabbit', coat: 'sand', collar: 'green' },
};
/** What a pet can wear, by the name of the skin. */
export const petWardrobe = (look: PetLook): Record<string, PetLook> =>
  Object.fromEntries(Object.entries(woollens).map(([skin, wears]) => [skin, { ...look, wears }]));

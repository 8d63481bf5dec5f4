// Everybody who has a name: how they look in the world and on screens. Neighbours differ in hair, colour and one thing more.
import { emoji } from '@engine';
import type { Look } from './look';
import type { Tone } from './paint';
import type { PetLook } from './pets';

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
  21: { hair: 'bob', hairColor: 'black', glasses: 'clear', clothes: 'dress', color: 'teal', holds: emoji('open-book') },
  22: {
    skin: 'tan',
    beard: 'full',
    hat: 'straw',
    hatColor: 'coral',
    clothes: 'dungarees',
    color: 'blue',
    legs: 'blue',
  },
  23: { skin: 'rosy', hair: 'knot', hairColor: 'grey', glasses: 'clear', clothes: 'dress', color: 'plum' },
  24: {
    skin: 'rosy',
    hairColor: 'black',
    beard: 'full',
    hat: 'hardhat',
    hatColor: 'yellow',
    clothes: 'vest',
    color: 'orange',
  },
  25: {
    hair: 'bob',
    hairColor: 'red',
    hat: 'beret',
    hatColor: 'navy',
    clothes: 'stripes',
    color: 'pink',
    holds: emoji('artist-palette'),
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
  },
  48: { skin: 'tan', hair: 'curly', hairColor: 'chestnut', clothes: 'dress', color: 'yellow' },
  30: {
    skin: 'rosy',
    hairColor: 'grey',
    beard: 'full',
    hat: 'officer',
    hatColor: 'white',
    clothes: 'gala',
    color: 'navy',
  },
  49: {
    hair: 'long',
    hairColor: 'blond',
    hat: 'hibiscus',
    clothes: 'dress',
    color: 'blue',
    holds: emoji('soft-ice-cream'),
  },
  32: { hair: 'swept', hairColor: 'red', beard: 'full', clothes: 'shirt', color: 'green', legs: 'bark' },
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
  },
  37: { hair: 'spiky', hairColor: 'mint', glasses: 'clear', clothes: 'hoodie', color: 'slate', holds: emoji('laptop') },
  38: {
    skin: 'brown',
    hair: 'tail',
    hairColor: 'black',
    hat: 'sweatband',
    hatColor: 'coral',
    clothes: 'jersey',
    color: 'lime',
    legs: 'slate',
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
  },
  42: { hair: 'long', hairColor: 'brown', hat: 'aviator', hatColor: 'bark', clothes: 'leather', color: 'bark' },
  43: {
    hair: 'swept',
    hairColor: 'black',
    hat: 'fedora',
    hatColor: 'pine',
    clothes: 'trench',
    color: 'pine',
    holds: emoji('magnifying-glass-tilted-left'),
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
  14: { animal: 'hamster', clothes: 'waistcoat', color: 'teal', holds: emoji('fork-and-knife') },
  18: {
    skin: 'rosy',
    hairColor: 'grey',
    beard: 'moustache',
    hat: 'topper',
    hatColor: 'plum',
    clothes: 'suit',
    color: 'plum',
    legs: 'slate',
  },
  44: { animal: 'panda', clothes: 'hoodie', color: 'green' },
  45: { animal: 'fox', clothes: 'dress', color: 'teal', holds: emoji('bouquet') },
  46: { animal: 'cat', hat: 'bow', hatColor: 'plum', clothes: 'gown', color: 'plum' },
  31: {
    hair: 'bob',
    hairColor: 'pink',
    hat: 'headphones',
    hatColor: 'teal',
    clothes: 'hoodie',
    color: 'plum',
    holds: emoji('mobile-phone'),
  },
  29: {
    skin: 'rosy',
    hairColor: 'grey',
    beard: 'full',
    hat: 'wizard',
    hatColor: 'navy',
    clothes: 'robe',
    color: 'navy',
  },
  35: { animal: 'lion', clothes: 'jersey', color: 'coral', legs: 'coral', holds: emoji('dumpling') },
  36: { hair: 'long', hairColor: 'mint', hat: 'wreath', hatColor: 'pink', clothes: 'gown', color: 'blue' },
  33: { animal: 'penguin', clothes: 'suit', color: 'slate', legs: 'slate' },
  47: { animal: 'dragon', clothes: 'robe', color: 'coral' },
};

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
export const frog: Look = {
  animal: 'frog',
  clothes: 'tee',
  color: 'yellow',
  holds: emoji('wrapped-gift'),
};
export const skunk: PetLook = { kind: 'skunk', coat: 'night' };

/** Who speaks in the stories. */
export const speakers = {
  /** The one this is about. */
  you: { hair: 'swept', hairColor: 'chestnut', skin: 'rosy', clothes: 'shirt', color: 'coral', legs: 'navy' },
  maple: { skin: 'rosy', hair: 'buns', hairColor: 'grey', glasses: 'clear', clothes: 'cardigan', color: 'coral' },
  finn: { hair: 'spiky', hairColor: 'blond', hat: 'sweatband', hatColor: 'teal', clothes: 'hoodie', color: 'teal' },
} as const satisfies Record<string, Look>;

// Staff

export type Job = 'chef' | 'cashier' | 'waiter' | 'butler' | 'gardener' | 'performer';
interface Member {
  job: Job;
  look: Look;
  /** The colour of their finer clothes. Who has none wears the same every day. */
  favourite?: Tone;
}

/** By the id of the table Staff. */
export const staff: Record<number, Member> = {
  1001: {
    job: 'chef',
    look: { hair: 'short', hat: 'toque', hatColor: 'white', clothes: 'coat', color: 'coral', legs: 'slate' },
  },
  1002: {
    job: 'chef',
    look: {
      skin: 'tan',
      hair: 'bob',
      hairColor: 'black',
      hat: 'toque',
      hatColor: 'white',
      clothes: 'coat',
      color: 'teal',
      legs: 'slate',
    },
  },
  1003: {
    job: 'waiter',
    look: { skin: 'tan', hair: 'swept', hairColor: 'black', clothes: 'waistcoat', color: 'navy', legs: 'slate' },
  },
  1004: {
    job: 'cashier',
    look: { skin: 'tan', hair: 'knot', hairColor: 'black', clothes: 'shirt', color: 'white', apron: 'coral' },
  },
  1005: {
    job: 'chef',
    look: {
      hair: 'spiky',
      hairColor: 'red',
      hat: 'bandana',
      hatColor: 'coral',
      clothes: 'tee',
      color: 'cream',
      apron: 'slate',
    },
  },
  1006: {
    job: 'waiter',
    look: { hair: 'tail', hairColor: 'blond', clothes: 'tee', color: 'coral', apron: 'navy', legs: 'navy' },
  },
  1007: {
    job: 'cashier',
    look: {
      skin: 'brown',
      hairColor: 'black',
      hat: 'cap',
      hatColor: 'yellow',
      clothes: 'shirt',
      color: 'yellow',
      apron: 'bark',
    },
  },
  1008: {
    job: 'gardener',
    look: {
      hair: 'long',
      hairColor: 'chestnut',
      hat: 'kerchief',
      hatColor: 'teal',
      clothes: 'tee',
      color: 'cream',
      apron: 'teal',
      holds: emoji('tulip'),
    },
  },
  1009: {
    job: 'gardener',
    look: {
      hair: 'spiky',
      hairColor: 'grey',
      glasses: 'clear',
      clothes: 'cardigan',
      color: 'white',
      holds: emoji('test-tube'),
    },
  },
  1010: {
    job: 'gardener',
    look: {
      skin: 'rosy',
      hairColor: 'grey',
      beard: 'full',
      hat: 'straw',
      hatColor: 'green',
      clothes: 'dungarees',
      color: 'green',
      legs: 'green',
    },
  },
  1011: {
    job: 'gardener',
    look: {
      skin: 'brown',
      hair: 'bob',
      hairColor: 'black',
      hat: 'beret',
      hatColor: 'pink',
      clothes: 'dress',
      color: 'pink',
      holds: emoji('bouquet'),
    },
  },
  1012: {
    job: 'waiter',
    look: {
      skin: 'dark',
      hair: 'curly',
      hairColor: 'black',
      hat: 'sweatband',
      hatColor: 'yellow',
      clothes: 'jersey',
      color: 'teal',
      shoes: 'coral',
    },
  },
  1013: {
    job: 'performer',
    look: {
      hair: 'curly',
      hairColor: 'red',
      redNose: true,
      hat: 'party',
      hatColor: 'teal',
      clothes: 'motley',
      color: 'plum',
      legs: 'yellow',
      shoes: 'coral',
    },
  },
  1: {
    job: 'chef',
    favourite: 'coral',
    look: {
      hair: 'tail',
      hairColor: 'red',
      hat: 'kerchief',
      hatColor: 'yellow',
      clothes: 'coat',
      color: 'yellow',
      legs: 'coral',
    },
  },
  2: {
    job: 'chef',
    favourite: 'plum',
    look: {
      skin: 'tan',
      hairColor: 'brown',
      beard: 'full',
      hat: 'toque',
      hatColor: 'white',
      clothes: 'coat',
      color: 'plum',
      legs: 'plum',
    },
  },
  7: {
    job: 'waiter',
    favourite: 'teal',
    look: {
      skin: 'rosy',
      hair: 'sides',
      hairColor: 'grey',
      beard: 'moustache',
      clothes: 'waistcoat',
      color: 'coral',
      legs: 'slate',
    },
  },
  8: {
    job: 'cashier',
    favourite: 'pink',
    look: { hair: 'braids', hairColor: 'pink', clothes: 'shirt', color: 'cream', apron: 'pink' },
  },
  9: {
    job: 'butler',
    favourite: 'navy',
    look: { hair: 'swept', hairColor: 'grey', beard: 'moustache', clothes: 'suit', color: 'slate', legs: 'slate' },
  },
  101: {
    job: 'chef',
    favourite: 'orange',
    look: {
      skin: 'brown',
      hair: 'none',
      hairColor: 'black',
      beard: 'full',
      hat: 'bandana',
      hatColor: 'orange',
      clothes: 'tee',
      color: 'white',
      apron: 'orange',
    },
  },
  102: {
    job: 'waiter',
    favourite: 'teal',
    look: { hair: 'buns', hairColor: 'black', clothes: 'stripes', color: 'plum', legs: 'plum' },
  },
  106: { job: 'chef', favourite: 'coral', look: { animal: 'bull', clothes: 'coat', color: 'coral', apron: 'coral' } },
  107: { job: 'cashier', favourite: 'green', look: { animal: 'parrot', clothes: 'waistcoat', color: 'green' } },
  109: {
    job: 'performer',
    favourite: 'plum',
    look: { hair: 'long', hairColor: 'pink', hat: 'bow', hatColor: 'yellow', clothes: 'dress', color: 'plum' },
  },
  201: {
    job: 'gardener',
    favourite: 'green',
    look: {
      hair: 'long',
      hairColor: 'mint',
      hat: 'leaf',
      hatColor: 'leaf',
      clothes: 'dungarees',
      color: 'green',
      legs: 'bark',
    },
  },
  202: {
    job: 'gardener',
    favourite: 'pink',
    look: {
      hair: 'swept',
      hairColor: 'black',
      beard: 'moustache',
      hat: 'beret',
      hatColor: 'plum',
      clothes: 'suit',
      color: 'pink',
      legs: 'plum',
      holds: emoji('rose'),
    },
  },
};

/** What the legends of each job wear on their heads. */
const legends = {
  chef: ['toque', 'yellow'],
  cashier: ['crown', 'yellow'],
  waiter: ['topper', 'plum'],
  butler: ['topper', 'navy'],
  gardener: ['wreath', 'pink'],
  performer: ['crown', 'yellow'],
} as const satisfies Record<Job, readonly [Look['hat'], Tone]>;

/** The finer clothes of a member, by the name of the skin. */
export function wardrobe({ job, look, favourite }: Member): Record<string, Look> {
  if (!favourite) return {};
  const plain: Look = { ...look, apron: undefined, hat: undefined };
  const inDress = ['tail', 'bob', 'braids', 'buns', 'long', 'knot'].includes(look.hair ?? '');
  const [hat, hatColor] = legends[look.animal ? 'cashier' : job];
  return {
    outfit_2: {
      ...plain,
      clothes: inDress ? 'gown' : 'gala',
      color: favourite,
      legs: 'slate',
      hat: look.hat === 'toque' ? 'toque' : inDress ? 'hibiscus' : undefined,
      hatColor: favourite,
    },
    outfit_3: { ...plain, clothes: 'happi', color: favourite, legs: 'white', hat: 'bandana', hatColor: favourite },
    outfit_4: { ...plain, clothes: 'regal', color: favourite, legs: 'slate', hat, hatColor },
  };
}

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

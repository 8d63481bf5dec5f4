// Who works for the player. Ordinary staff dress by what they can do, special ones by who they are.
import { emoji } from '@engine';
import type { Look } from './look';
import type { Tone } from './paint';

/**
 * What somebody does, which is not the same as how they dress: a griller is a chef, a breeder a
 * gardener and a clown a performer. A butler has no ladder at all and is found only among the
 * special staff.
 */
export type Job = 'chef' | 'cashier' | 'waiter' | 'butler' | 'gardener' | 'performer';

/**
 * Made by `climber` for ordinary staff and by `character` for special ones. In both cases `look`
 * is the very same object as one of the `skins`, so a change to one would show in the other.
 */
interface Member {
  /**
   * Handed through as given. The clothes of ordinary staff come from the ladder, which is named
   * separately.
   */
  job: Job;
  /** As everybody knows them: the skin "default". */
  look: Look;
  /** What else they can wear, by the name of the skin. */
  skins: Record<string, Look>;
}

// Ordinary staff: ten qualities, two to each frame of the screens
//
// Hats grow with every frame, and clothes change with them. The first of a frame wears grey or white, the second the colour
// of its kind. From the fourth on there is a medal, the fifth has a cape; who has reached the top wears a crown.

type Ladder = (own: Tone) => readonly Look[];

/**
 * The two lowest rungs differ only in the colour of apron and hat: wood first, then the kind's
 * own. Waiters and breeders pass no hat. The key is still there with undefined, and as `climber`
 * spreads the rung last, it would also take off a hat set on the person.
 */
const start = (own: Tone, hat?: Look['hat']): Look[] => [
  { clothes: 'tee', color: 'cream', apron: 'wood', hat, hatColor: 'wood' },
  { clothes: 'tee', color: 'cream', apron: own, hat, hatColor: own },
];
/**
 * The two highest rungs swap colours: white clothes with a cape in the own colour, then clothes in
 * the own colour with a yellow cape. The hat passed in is worn on the first of them only, because
 * the second always has the crown.
 */
const top = (own: Tone, clothes: Look['clothes'], hat: Look['hat']): Look[] => [
  { clothes, color: 'white', cape: own, medal: true, hat, hatColor: 'yellow' },
  { clothes, color: own, cape: 'yellow', medal: true, hat: 'crown', hatColor: 'yellow' },
];

/**
 * The place in the list is the quality: the first entry becomes "quality_1", the tenth
 * "quality_10". Most lists are two rungs from `start`, six of their own and two from `top`. Adding
 * or removing one in the middle shifts all that follow, and `climber` counts on at least five
 * being there. The exact keys are also the type of its `ladder` parameter.
 */
const ladders = {
  // On a coat the colour is only the neckerchief, so from "quality_3" to "quality_5" the cloth
  // stays white and apron and hat tell the rungs apart. With the tunic, from "quality_6" on, the
  // colour moves to the cloth itself.
  chef: (own) => [
    ...start(own, 'paper'),
    { clothes: 'coat', color: own, hat: 'cook', hatColor: 'white' },
    { clothes: 'coat', color: own, apron: own, hat: 'cook', hatColor: own },
    { clothes: 'coat', color: own, hat: 'toque', hatColor: 'white' },
    { clothes: 'tunic', color: own, hat: 'toque', hatColor: own },
    { clothes: 'tunic', color: 'slate', medal: true, hat: 'tallToque', hatColor: 'white' },
    { clothes: 'tunic', color: own, medal: true, hat: 'tallToque', hatColor: own },
    ...top(own, 'tunic', 'tallToque'),
  ],
  /** Soot shows less on dark cloth. */
  griller: (own) => [
    ...start(own, 'bandana'),
    { clothes: 'stripes', color: 'slate', apron: 'slate', hat: 'cap', hatColor: 'slate' },
    { clothes: 'stripes', color: own, apron: 'slate', hat: 'cap', hatColor: own },
    { clothes: 'tunic', color: 'slate', apron: 'bark', hat: 'cook', hatColor: 'slate' },
    { clothes: 'tunic', color: own, apron: 'bark', hat: 'cook', hatColor: own },
    { clothes: 'tunic', color: 'slate', medal: true, hat: 'tallToque', hatColor: 'slate' },
    { clothes: 'tunic', color: own, medal: true, hat: 'tallToque', hatColor: own },
    ...top(own, 'tunic', 'tallToque'),
  ],
  // Nothing on the head before "quality_5". The fourth rung, which `climber` picks as the everyday
  // look, is therefore a waistcoat in the own colour with the hair in full view.
  waiter: (own) => [
    ...start(own),
    { clothes: 'waistcoat', color: 'slate' },
    { clothes: 'waistcoat', color: own },
    { clothes: 'bellboy', color: 'slate', hat: 'pillbox', hatColor: 'slate' },
    { clothes: 'bellboy', color: own, hat: 'pillbox', hatColor: own },
    { clothes: 'tails', color: 'slate', medal: true, hat: 'bowler', hatColor: 'slate' },
    { clothes: 'tails', color: own, medal: true, hat: 'bowler', hatColor: own },
    ...top(own, 'tails', 'topper'),
  ],
  // The visor stays on for four rungs, so from the second to the third it is the cardigan, in
  // place of tee and apron, that shows the step.
  cashier: (own) => [
    ...start(own, 'visor'),
    { clothes: 'cardigan', color: 'slate', hat: 'visor', hatColor: 'slate' },
    { clothes: 'cardigan', color: own, hat: 'visor', hatColor: own },
    { clothes: 'waistcoat', color: 'slate', hat: 'boater', hatColor: 'slate' },
    { clothes: 'waistcoat', color: own, hat: 'boater', hatColor: own },
    { clothes: 'suit', color: 'slate', medal: true, hat: 'fedora', hatColor: 'slate' },
    { clothes: 'suit', color: own, medal: true, hat: 'fedora', hatColor: own },
    ...top(own, 'suit', 'fedora'),
  ],
  // The two rungs with dungarees name `legs` so that the trousers match the bib. The others leave
  // it out and fall back on the person's legs or on slate: wood at "quality_3", slate again at
  // "quality_5". The plain rungs use wood, pine and bark where other ladders have slate.
  gardener: (own) => [
    ...start(own, 'kerchief'),
    { clothes: 'dungarees', color: 'wood', legs: 'wood', hat: 'straw', hatColor: 'wood' },
    { clothes: 'dungarees', color: own, legs: own, hat: 'straw', hatColor: own },
    { clothes: 'cardigan', color: 'pine', hat: 'bonnet', hatColor: 'pine' },
    { clothes: 'cardigan', color: own, hat: 'bonnet', hatColor: own },
    { clothes: 'waistcoat', color: 'bark', medal: true, hat: 'wreath', hatColor: 'white' },
    { clothes: 'waistcoat', color: own, medal: true, hat: 'wreath', hatColor: own },
    ...top(own, 'robe', 'wreath'),
  ],
  /** Has more to do with glass than with earth. */
  breeder: (own) => [
    ...start(own),
    { clothes: 'cardigan', color: 'white' },
    { clothes: 'cardigan', color: 'white', hat: 'goggles', hatColor: own },
    { clothes: 'tunic', color: 'white', apron: 'slate', hat: 'goggles', hatColor: 'slate' },
    { clothes: 'tunic', color: own, apron: 'slate', hat: 'goggles', hatColor: own },
    { clothes: 'trench', color: 'slate', medal: true, hat: 'bowler', hatColor: 'slate' },
    { clothes: 'trench', color: own, medal: true, hat: 'bowler', hatColor: own },
    ...top(own, 'robe', 'wizard'),
  ],
  // Does without `start`, as its lowest rungs have no apron, and so lists eight rungs itself
  // before `top` brings it to ten. None of them names legs or shoes, so the yellow legs and coral
  // shoes of the person last all the way up.
  clown: (own) => [
    { clothes: 'stripes', color: 'pine' },
    { clothes: 'stripes', color: own, hat: 'bowler', hatColor: own },
    { clothes: 'motley', color: 'slate', hat: 'party', hatColor: 'slate' },
    { clothes: 'motley', color: own, hat: 'party', hatColor: own },
    { clothes: 'motley', color: 'slate', hat: 'jester', hatColor: 'slate' },
    { clothes: 'motley', color: own, hat: 'jester', hatColor: own },
    { clothes: 'tails', color: 'slate', medal: true, hat: 'topper', hatColor: 'slate' },
    { clothes: 'tails', color: own, medal: true, hat: 'topper', hatColor: own },
    ...top(own, 'tails', 'topper'),
  ],
} as const satisfies Record<string, Ladder>;

/** They do every job: each kind takes the next eight. */
const newcomers: readonly Look[] = [
  { skin: 'dark', hair: 'tail', hairColor: 'pink' },
  { skin: 'fair', hair: 'short', hairColor: 'grey', beard: 'moustache' },
  { skin: 'tan', hair: 'bob', hairColor: 'mint' },
  { skin: 'brown', hair: 'buns', hairColor: 'red' },
  { skin: 'rosy', hair: 'curly', hairColor: 'blond', glasses: 'clear' },
  { skin: 'fair', hair: 'long', hairColor: 'black' },
  { skin: 'tan', hair: 'spiky', hairColor: 'chestnut', beard: 'full' },
  { skin: 'dark', hair: 'short', hairColor: 'blond', glasses: 'clear' },
  { skin: 'rosy', hair: 'braids', hairColor: 'pink' },
  { skin: 'brown', hair: 'swept', hairColor: 'grey', beard: 'full' },
  { skin: 'fair', hair: 'tail', hairColor: 'mint', glasses: 'clear' },
];
/**
 * Shared by all calls of `climber` and never set back, so who gets which newcomers depends on the
 * order in which `ordinary` is written. The first kind takes numbers 0 to 7, the second 8, 9, 10
 * and then 0 to 4, the third starts at 5. A new kind put in between changes the faces of all kinds
 * after it; at the end it changes nobody.
 */
let taken = 0;
/**
 * The list wraps around after eleven, and as one call takes only eight, nobody comes twice within
 * a kind. Beard and glasses are first set to undefined on purpose: these objects are spread over
 * the kind's own person, and a missing key would let that person's beard through. For 1010, whose
 * person has a full beard, the newcomer with long black hair would otherwise wear it too. Build,
 * size and what they hold are not cleared and do carry over.
 */
const nextNewcomers = () =>
  Array.from({ length: 8 }, () => ({ beard: undefined, glasses: undefined, ...newcomers[taken++ % newcomers.length] }));

/**
 * Eleven people of one kind, who may work side by side, "quality_3/1" to "quality_3/11": `others` say what is different from `person`, who
 * also stands for all, as "quality_3". Where a screen means the job and nobody in particular, they are pros.
 */
function climber(
  job: Job,
  ladder: keyof typeof ladders,
  own: Tone,
  person: Look,
  others: readonly [Look, Look],
): Member {
  // Ends up with twelve entries for each quality, one plain and eleven numbered, so 120 for a
  // ladder of ten.
  const skins: Record<string, Look> = {};
  // The empty object stands for `person` unchanged and makes them number 1; two others and eight
  // newcomers follow. The list is made once, before the loop, so that number 5 is the same face at
  // every quality. Made inside the loop, it would draw new faces for each rung and move `taken` on
  // by 80 and not by 8.
  const people = [{}, ...others, ...nextNewcomers()];
  // The ladder is called once with the own colour, and its order decides the quality.
  for (const [index, worn] of ladders[ladder](own).entries()) {
    // Index 0 becomes "quality_1"; names count from one.
    const quality = `quality_${index + 1}`;
    // Later parts win: slate legs are only a fallback, the person may replace them, and the rung
    // has the last word. The clown's legs are yellow because the person says so; a gardener's at
    // "quality_3" are wood because the rung does.
    skins[quality] = { legs: 'slate', ...person, ...worn };
    // Everybody of the kind wears the same rung; only the face and hair beneath it change.
    for (const [number, other] of people.entries()) {
      // `other` goes between person and rung, so it can change the face but never the work
      // clothes. For 1010 at "quality_3/2" this gives dark skin and black hair from the other, the
      // full beard and broad build from the person, and dungarees with wooden-coloured legs from
      // the rung. "/1" looks the same as the plain quality but is an object of its own.
      skins[`${quality}/${number + 1}`] = { legs: 'slate', ...person, ...other, ...worn };
    }
  }
  // Asks for the ladder and not the job, so the griller, a chef by job, gets "quality_4" and its
  // cap. Chefs on their own ladder get "quality_5", the first rung with a toque. The `!` holds as
  // long as every ladder has at least five rungs.
  return { job, look: skins[ladder === 'chef' ? 'quality_5' : 'quality_4']!, skins };
}

/**
 * Each entry runs `climber` as the module loads, from top to bottom, and that order hands out the
 * newcomers. Kinds that share a ladder have different own colours, such as blue, coral and green
 * for the three waiters; with the same one their uniforms could not be told apart. Across ladders
 * a colour may come again.
 */
const ordinary: Record<number, Member> = {
  1001: climber('chef', 'chef', 'coral', { hair: 'short', build: 'slim' }, [
    { skin: 'brown', hair: 'curly', hairColor: 'black' },
    { skin: 'rosy', hair: 'braids', hairColor: 'red' },
  ]),
  1002: climber('chef', 'chef', 'teal', { skin: 'tan', hair: 'bob', hairColor: 'black', size: 0.96 }, [
    { skin: 'fair', hairColor: 'blond' },
    { skin: 'dark', hair: 'short', beard: 'moustache' },
  ]),
  1003: climber(
    'waiter',
    'waiter',
    'blue',
    { skin: 'tan', hair: 'swept', hairColor: 'black', build: 'slim', size: 1.05 },
    [
      { skin: 'fair', hair: 'tail', hairColor: 'chestnut' },
      { skin: 'rosy', hair: 'spiky', hairColor: 'blond' },
    ],
  ),
  1004: climber('cashier', 'cashier', 'pink', { skin: 'tan', hair: 'knot', hairColor: 'black', size: 0.97 }, [
    { skin: 'fair', hair: 'bob', hairColor: 'red' },
    { skin: 'brown', hair: 'short', hairColor: 'brown', glasses: 'clear' },
  ]),
  1005: climber('chef', 'griller', 'orange', { hair: 'spiky', hairColor: 'red', build: 'broad', size: 1.04 }, [
    { skin: 'brown', hair: 'short', hairColor: 'black', beard: 'full' },
    { skin: 'tan', hair: 'tail', hairColor: 'brown' },
  ]),
  1006: climber('waiter', 'waiter', 'coral', { hair: 'tail', hairColor: 'blond', build: 'slim' }, [
    { skin: 'brown', hair: 'buns', hairColor: 'black' },
    { skin: 'tan', hair: 'swept', hairColor: 'chestnut' },
  ]),
  1007: climber('cashier', 'cashier', 'plum', { skin: 'brown', hairColor: 'black', build: 'broad' }, [
    { skin: 'rosy', hair: 'long', hairColor: 'blond' },
    { skin: 'tan', hairColor: 'grey', beard: 'full' },
  ]),
  1008: climber(
    'gardener',
    'gardener',
    'teal',
    { hair: 'long', hairColor: 'chestnut', size: 0.96, holds: emoji('tulip') },
    [
      { skin: 'dark', hairColor: 'black' },
      { skin: 'tan', hair: 'braids', hairColor: 'blond' },
    ],
  ),
  1009: climber(
    'gardener',
    'breeder',
    'plum',
    {
      hair: 'spiky',
      hairColor: 'grey',
      glasses: 'clear',
      build: 'slim',
      size: 1.05,
      holds: emoji('test-tube'),
    },
    [
      { skin: 'brown', hair: 'afro', hairColor: 'black' },
      { skin: 'tan', hair: 'knot', hairColor: 'red' },
    ],
  ),
  1010: climber('gardener', 'gardener', 'green', { skin: 'rosy', hairColor: 'grey', beard: 'full', build: 'broad' }, [
    { skin: 'dark', hairColor: 'black' },
    { skin: 'tan', hairColor: 'red', beard: 'moustache' },
  ]),
  1011: climber(
    'gardener',
    'gardener',
    'pink',
    { skin: 'brown', hair: 'bob', hairColor: 'black', holds: emoji('bouquet') },
    [
      { skin: 'fair', hair: 'tail', hairColor: 'red' },
      { skin: 'tan', hair: 'swept', hairColor: 'brown' },
    ],
  ),
  /** On wheels. */
  1012: climber(
    'waiter',
    'waiter',
    'green',
    { skin: 'dark', hair: 'curly', hairColor: 'black', shoes: 'coral', size: 1.04 },
    [
      { skin: 'rosy', hair: 'tail', hairColor: 'mint' },
      { skin: 'tan', hair: 'pompadour', hairColor: 'brown' },
    ],
  ),
  1013: climber(
    'performer',
    'clown',
    'plum',
    { hair: 'curly', hairColor: 'red', redNose: true, legs: 'yellow', shoes: 'coral' },
    [{ hairColor: 'mint' }, { skin: 'brown', hairColor: 'blond' }],
  ),
};

// Special staff

type Outfits = readonly [better: Look, festive: Look, legend: NonNullable<Look['legend']>];

/** `person`: what stays the same. `work`: what they were hired in. The outfits are theirs alone; each tells something about them. */
function character(job: Job, person: Look, work: Look, [better, festive, legend]: Outfits): Member {
  // Work clothes go over the person. The result is kept in a variable because it serves twice, as
  // the everyday look and as "outfit_1".
  const look = { ...person, ...work };
  // The other outfits start again from `person` and not from `look`, so nothing of the work
  // clothes slips through: the pink apron of staff 8 is gone in "outfit_2". What should stay, such
  // as legs in a certain colour, has to be named again in each outfit. The legend alone takes over
  // the legs from work, undefined where none are given, and names no clothes, only the word for
  // the legend.
  return {
    job,
    look,
    skins: {
      outfit_1: look,
      outfit_2: { ...person, ...better },
      outfit_3: { ...person, ...festive },
      outfit_4: { ...person, legs: work.legs, legend },
    },
  };
}

/**
 * The three outfits go by position: better, festive, legend. Swapping the first two would still
 * compile and only show under the wrong skin. Nothing here touches `taken`, so special staff can
 * be added or reordered without changing the faces of ordinary ones. The ids must stay apart from
 * those above: `staff` spreads this table last, and a shared id would replace the ordinary member.
 */
const special: Record<number, Member> = {
  /** Kiki, the fastest knife. */
  1: character(
    'chef',
    { hair: 'tail', hairColor: 'red', build: 'slim', size: 0.97 },
    { hat: 'kerchief', hatColor: 'yellow', clothes: 'coat', color: 'yellow', legs: 'coral' },
    [
      {
        hat: 'goggles',
        hatColor: 'coral',
        clothes: 'jersey',
        color: 'coral',
        legs: 'slate',
        holds: emoji('chequered-flag'),
      },
      {
        hat: 'bandana',
        hatColor: 'coral',
        clothes: 'happi',
        color: 'teal',
        legs: 'white',
        holds: emoji('red-paper-lantern'),
      },
      'thunder',
    ],
  ),
  /** Chef Alder, who left a palace. */
  2: character(
    'chef',
    { skin: 'tan', hairColor: 'brown', beard: 'full', build: 'broad', size: 1.08 },
    { hat: 'toque', hatColor: 'white', clothes: 'coat', color: 'plum', legs: 'plum' },
    [
      { hat: 'tallToque', hatColor: 'white', clothes: 'gala', color: 'plum', legs: 'slate' },
      { hat: 'beanie', hatColor: 'coral', clothes: 'sweater', color: 'green', legs: 'bark', holds: emoji('axe') },
      'palace',
    ],
  ),
  /** Old Bo, who has seen it all. */
  7: character(
    'waiter',
    { skin: 'rosy', hair: 'sides', hairColor: 'grey', beard: 'moustache', size: 0.96 },
    { clothes: 'waistcoat', color: 'coral', legs: 'slate' },
    [
      { hat: 'paper', hatColor: 'white', clothes: 'stripes', color: 'coral', apron: 'cream', legs: 'navy' },
      { hat: 'straw', hatColor: 'green', clothes: 'vest', color: 'wood', legs: 'green', holds: emoji('fishing-pole') },
      'veteran',
    ],
  ),
  /** Peach, who remembers every name. */
  8: character(
    'cashier',
    { hair: 'braids', hairColor: 'pink', size: 0.94 },
    { clothes: 'shirt', color: 'cream', apron: 'pink' },
    [
      { hat: 'boater', hatColor: 'pink', clothes: 'gown', color: 'teal', holds: emoji('teapot') },
      { hat: 'nightcap', hatColor: 'plum', clothes: 'hoodie', color: 'plum', legs: 'plum', holds: emoji('teddy-bear') },
      'peach',
    ],
  ),
  /** Sebastian, whom nothing can shake. */
  9: character(
    'butler',
    { hair: 'swept', hairColor: 'grey', beard: 'moustache', build: 'slim', size: 1.12 },
    { clothes: 'tails', color: 'slate', legs: 'slate' },
    [
      {
        hat: 'fedora',
        hatColor: 'slate',
        clothes: 'trench',
        color: 'wood',
        holds: emoji('magnifying-glass-tilted-left'),
      },
      {
        hat: 'straw',
        hatColor: 'coral',
        clothes: 'hawaii',
        color: 'teal',
        legs: 'cream',
        holds: emoji('tropical-drink'),
      },
      'duster',
    ],
  ),
  /** Tiko: one hand turns the spit, the other knits. */
  101: character(
    'chef',
    { skin: 'brown', hair: 'none', hairColor: 'black', beard: 'full', build: 'broad', size: 1.12 },
    { hat: 'bandana', hatColor: 'orange', clothes: 'tee', color: 'white', apron: 'orange' },
    [
      { hat: 'beanie', hatColor: 'orange', clothes: 'sweater', color: 'orange', legs: 'navy', holds: emoji('yarn') },
      { hat: 'hibiscus', clothes: 'hawaii', color: 'blue', legs: 'cream', holds: emoji('coconut') },
      'volcano',
    ],
  ),
  /** Sparrow, who grew up in a circus. */
  102: character(
    'waiter',
    { hair: 'buns', hairColor: 'black', build: 'slim', size: 0.95 },
    { clothes: 'stripes', color: 'plum', legs: 'plum' },
    [
      { hat: 'bow', hatColor: 'white', clothes: 'gown', color: 'white', shoes: 'pink' },
      {
        hat: 'aviator',
        hatColor: 'bark',
        clothes: 'leather',
        color: 'wood',
        legs: 'slate',
        holds: emoji('love-letter'),
      },
      'bigTop',
    ],
  ),
  /** Bullhorn, who follows his nose. */
  106: character(
    'chef',
    { animal: 'bull', build: 'broad', size: 1.12 },
    { clothes: 'coat', color: 'coral', apron: 'coral' },
    [
      { clothes: 'tails', color: 'plum', legs: 'plum', holds: emoji('rose') },
      {
        hat: 'sweatband',
        hatColor: 'white',
        clothes: 'jersey',
        color: 'green',
        legs: 'white',
        holds: emoji('rugby-football'),
      },
      'matador',
    ],
  ),
  /** Polly, who welcomes in thirty-one languages. */
  107: character('cashier', { animal: 'parrot', size: 0.97 }, { clothes: 'waistcoat', color: 'green' }, [
    { clothes: 'uniform', color: 'blue', legs: 'blue', holds: emoji('luggage') },
    { clothes: 'motley', color: 'yellow', legs: 'teal', holds: emoji('maracas') },
    'captain',
  ]),
  /** Melody Dew, who sings to cows. */
  109: character(
    'performer',
    { hair: 'long', hairColor: 'pink', size: 0.98 },
    { hat: 'bow', hatColor: 'yellow', clothes: 'dress', color: 'plum' },
    [
      {
        hat: 'headphones',
        hatColor: 'yellow',
        clothes: 'leather',
        color: 'slate',
        legs: 'slate',
        holds: emoji('guitar'),
      },
      { hat: 'hibiscus', clothes: 'robe', color: 'blue', holds: emoji('folding-hand-fan') },
      'moon',
    ],
  ),
  /** Fern, to whom leaves listen. */
  201: character(
    'gardener',
    { hair: 'long', hairColor: 'mint', build: 'slim', size: 0.96 },
    { hat: 'leaf', hatColor: 'leaf', clothes: 'dungarees', color: 'green', legs: 'bark' },
    [
      { hat: 'fedora', hatColor: 'wood', clothes: 'shirt', color: 'pine', legs: 'wood', holds: emoji('compass') },
      { hat: 'beanie', hatColor: 'yellow', clothes: 'trench', color: 'yellow', legs: 'teal', holds: emoji('umbrella') },
      'forest',
    ],
  ),
  /** Monsieur Bloom: one bouquet a day. */
  202: character(
    'gardener',
    { hair: 'swept', hairColor: 'black', beard: 'moustache', build: 'slim', size: 1.08 },
    { hat: 'beret', hatColor: 'plum', clothes: 'suit', color: 'pink', legs: 'plum', holds: emoji('rose') },
    [
      { hat: 'topper', hatColor: 'navy', clothes: 'tails', color: 'navy', legs: 'navy', holds: emoji('bouquet') },
      {
        hat: 'veil',
        hatColor: 'yellow',
        clothes: 'cardigan',
        color: 'cream',
        legs: 'cream',
        holds: emoji('honey-pot'),
      },
      'rose',
    ],
  ),
};

/** By the id of the table Staff. */
export const staff: Record<number, Member> = { ...ordinary, ...special };

/**
 * Hands out the member's own record and not a copy, so it is for reading only. The keys depend on
 * who it is: "quality_3" and "quality_3/7" for ordinary staff, "outfit_1" to "outfit_4" for
 * special ones.
 */
export const wardrobe = ({ skins }: Member) => skins;

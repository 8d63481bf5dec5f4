/*
 * Builds the short sounds once, when the module loads, and exports them in a record by name. The
 * helpers turn notes and slides into tones that each carry a start time in seconds, and `later`
 * shifts copies of them, so layers are timed apart and then laid over each other. `sound` flattens
 * the layers by one level only, which is why repeated knocks are gathered with `flatMap` or `flat`
 * first. It then scales each volume by the loudness and ends 0.02 seconds after the last tone, so
 * it needs at least one tone. Manners such as `climbs` and `leads` go to the engine's `Sound`
 * unchanged.
 */
import { air, hiss, later, run, slide, sound } from './score';

// Short sounds keep to C, D, E, G and A: no song of the game has a chord that these do not fit on.

const sparkle = (notes: string, at = 0) => later(run(notes, 0.055, 'musicBox', 0.13), at);
/** Something soft lets go: a bubble, a cork, a lid. */
const pop = (from: number, to: number, volume = 0.3, at = 0) => [
  slide(from, to, 0.07, { volume }, at),
  hiss(1800, 900, 0.018, 0.5 * volume, at),
];
/**
 * A body that drops to 0.7 of its pitch, with a much shorter burst of noise above it for the
 * impact. `knock(300)` slides from 300 to 210 in 0.09 seconds while the noise goes from 720 to 480
 * in 0.03. Both parts get the same `volume`, but `hiss` doubles its own to make up for what the
 * filter takes. The result is a list of two tones, so a series of knocks has to be flattened
 * before it reaches `sound`.
 */
const knock = (pitch: number, volume = 0.3, at = 0) => [
  slide(pitch, 0.7 * pitch, 0.09, { wave: 'triangle', volume }, at),
  hiss(2.4 * pitch, 1.6 * pitch, 0.03, volume, at),
];
/**
 * Back and forth movements, as of a broom or a pen: even strokes slide from `from` to `to`, odd
 * ones return at three quarters of the volume. Each fills 85 percent of its time slot, so a short
 * silence separates it from the next. With `strokes(3, 0.21, 900, 1900)` they start at 0, 0.21 and
 * 0.42 seconds and last about 0.18 each; the middle one falls from 1900 to 900 at volume 0.15
 * instead of 0.2.
 */
const strokes = (count: number, every: number, from: number, to: number, volume = 0.2) =>
  Array.from({ length: count }, (_, index) =>
    air(index % 2 ? to : from, index % 2 ? from : to, every * 0.85, volume * (index % 2 ? 0.75 : 1), index * every),
  );
/**
 * The pop starts at once and lasts 0.07 seconds; the first note comes in at 0.06, just before it
 * ends, and the others follow 0.07 apart. Four notes therefore start at 0.06, 0.13, 0.2 and 0.27.
 * This is already a list of two layers, so callers pass it to `sound` as it is; one more pair of
 * brackets would nest it too deep to be flattened.
 */
const merged = (notes: string) => [pop(300, 620), later(run(notes, 0.07, 'marimba', 0.32), 0.06)];

/** Somebody speaks; one hears how, not what. `melody` counts half tones. */
const talk = (pitch: number, melody: readonly number[]) => {
  // `index` is the place in the melody and sets only the start time; `half` sets only the pitch.
  const syllable = (half: number, index: number) => {
    // Twelve half tones double the pitch, 0 leaves it alone and negative numbers go below it. From
    // 330, a 4 gives about 416; from 290, a -2 gives about 258.
    const key = pitch * 2 ** (half / 12);
    // Shared by both tones of a syllable, which add their own volumes. `as const` keeps the type
    // of `wave` at the literal 'triangle'; as a plain string it would not fit what `slide`
    // accepts.
    const voice = { wave: 'triangle', held: true } as const;
    // The voice rises by a tenth while a fainter tone at three times its pitch falls, and these
    // opposite slides colour the syllable like a vowel. For a key of 330 they go from 330 to 363
    // and from 990 to 858. Syllables start 0.105 seconds apart and last 0.09, so a gap of 0.015
    // keeps them distinct; a longer slide needs a wider spacing, or they run together.
    return [
      slide(key, 1.1 * key, 0.09, { ...voice, volume: 0.24 }, 0.105 * index),
      slide(3 * key, 2.6 * key, 0.07, { ...voice, volume: 0.12 }, 0.105 * index),
    ];
  };
  // Two tones for each number, in one flat list that counts as a single layer for `sound`. Five
  // numbers give ten tones; the last syllable starts at 0.42 and ends at 0.51 seconds, so a longer
  // melody makes a longer speech, not a faster one.
  return melody.flatMap(syllable);
};

/** Coins that come one after the other run up a scale. */
const climbs = [0, 2, 5, 7, 9, 12];
/** The music steps back for great moments. */
const leads = true;

/** Short sounds, by the names that the game calls them by. */
export default {
  // Screens
  dianji: sound(0.88, [pop(560, 860, 0.3), run('G5', 0, 'block', 0.3)]),
  dianji_2: sound(1.2, [run('E5 A5', 0.055, 'block')]),
  'Page@Turning': sound(1, [air(900, 2600, 0.11, 0.25), later(run('E5', 0, 'block', 0.2), 0.04)]),
  'Page@Supply': sound(0.7, [air(800, 2200, 0.16, 0.2), later(run('C5 G5', 0.08, 'marimba'), 0.06)]),
  'Shop@Welcome': sound(0.77, [run('G5 E5 C6', 0.14, 'musicBox'), sparkle('E6 G6', 0.02)]),
  'Character@Dialogue_2': sound(1.1, [slide(390, 470, 0.06, { wave: 'triangle' }), slide(470, 420, 0.06, {}, 0.05)]),
  'Talk@You': sound(0.44, [talk(330, [0, 2, 0, 4, 2])], { strays: 2 }),
  'Talk@Maple': sound(0.43, [talk(440, [4, 2, 5, 4, 0, 2, 7])], { strays: 2 }),
  'Talk@Finn': sound(0.45, [talk(290, [0, 0, 3, 0, -2, 0])], { strays: 2 }),
  'Room@Clouds': sound(0.62, [
    air(350, 700, 0.32, 0.08),
    air(600, 1300, 0.5, 0.2, 0.14),
    air(1300, 400, 0.75, 0.16, 0.5),
  ]),
  'Window@Rustle': sound(1.2, [air(1500, 2700, 0.09, 0.14), air(2500, 1500, 0.14, 0.1, 0.07)]),
  'Prompt@Paper': sound(0.77, [air(1100, 2300, 0.13, 0.2), air(2100, 1200, 0.16, 0.16, 0.1)]),
  'Trvel@Write': sound(0.64, [strokes(5, 0.12, 1500, 2100)]),
  'Trvel@Write_2': sound(0.72, [strokes(7, 0.1, 1400, 1900)]),
  Stamp: sound(0.84, [knock(420, 0.4), slide(190, 80, 0.14, { volume: 0.16 })]),

  // Rewards grow in steps: two notes, three, four, the first bar of the song, then the song with the whole band
  'Task@Done': sound(0.92, [run('G5 C6', 0.1, 'marimba'), sparkle('E6', 0.2)]),
  'Item@Get': sound(0.75, [run('G5 A5 C6', 0.09, 'marimba'), sparkle('E6', 0.22)]),
  /** Goes on where `Item@Get` ends. */
  'Item@Rare': sound(0.75, [
    later(run('C5+E5+G5', 0, 'musicBox', 0.2), 0.18),
    later(run('E5 G5 C6', 0.09, 'marimba'), 0.36),
    later(run('C5+E5+G5+C6', 0, 'musicBox', 0.2), 0.63),
    sparkle('E6 G6 C7', 0.66),
  ]),
  'Employee@Levelup': sound(0.81, [run('C5 E5 G5 C6', 0.08, 'marimba'), sparkle('E6 G6 C7', 0.28)]),
  'Revelopment@Success': sound(
    0.98,
    [
      run('G5 - E5 G5 - A5 G5', 0.085, 'marimba'),
      run('C5 - - - - E5', 0.085, 'guitar', 0.2),
      later(run('C5+E5+G5+C6', 0, 'musicBox', 0.2), 0.68),
      sparkle('E6 G6 C7', 0.72),
    ],
    { leads },
  ),
  'Restaurant@UP': sound(
    0.75,
    [
      run('G5 - E5 G5 - A5 G5 - A5 - G5 A5', 0.09, 'marimba'),
      run('C5+E5 - - - - E5 D5 - E5 - D5 E5', 0.09, 'harmonica', 0.12),
      run('C4 - - - G4 - - - A4 - G4', 0.09, 'bass', 0.3),
      later(run('C4 C5+E5+G5+C6', 0.01, 'guitar', 0.22), 1.08),
      later(run('C6', 0.5, 'harmonica', 0.12), 1.08),
      sparkle('E6 G6 C7 E7 G6 C7', 1.1),
    ],
    { leads },
  ),
  'Clothes@Exchange': sound(0.87, [air(1100, 2600, 0.2, 0.2), later(run('A5 E6', 0.08, 'musicBox'), 0.13)]),
  'Buy@Furniture': sound(0.86, [
    knock(330, 0.4),
    slide(200, 100, 0.1, { volume: 0.3 }),
    later(run('C5 G5', 0.09, 'marimba'), 0.1),
  ]),
  'Prompt@Buff': sound(0.71, [
    run('C5 E5 G5 E5 G5 C6', 0.07, 'marimba'),
    run('C5 - - - - E5+G5', 0.07, 'harmonica', 0.1),
  ]),
  jibishouji: sound(
    0.74,
    [run('G5 G5', 0.055, 'musicBox', 0.24), run('D6', 0, 'musicBox', 0.1), hiss(2600, 2200, 0.02, 0.1)],
    { climbs },
  ),
  bell_2: sound(0.99, [run('E6 E6', 0.2, 'musicBox')]),
  'Special@Customer': sound(0.78, [run('G4+D5 C5+G5 - E5+C6', 0.1, 'guitar'), sparkle('G5 C6 E6', 0.3)], { leads }),

  // Animals and service
  'Guest@Flee': sound(0.79, [
    run('E5 C5', 0.13, 'marimba', 0.2),
    [0, 0.09, 0.18, 0.27, 0.36].flatMap((at, index) => knock(500 + 60 * (index % 2), 0.16 - 0.025 * index, 0.2 + at)),
  ]),
  'Cat@cat': sound(0.78, [
    slide(560, 840, 0.2, { wave: 'triangle', held: true }),
    slide(840, 500, 0.36, { wave: 'triangle', held: true }, 0.13),
    slide(1680, 1000, 0.3, { volume: 0.08, held: true }, 0.14),
  ]),
  'Dog@dog': sound(1.7, [
    [0, 0.2].flatMap((at) => [
      slide(520, 250, 0.12, { wave: 'sawtooth', volume: 0.25 }, at),
      hiss(900, 500, 0.09, 0.25, at),
    ]),
  ]),
  'Rabbit@rabbit': sound(1.9, [slide(980, 1240, 0.06), slide(1240, 1050, 0.08, {}, 0.09)]),
  dasao: sound(0.8, [strokes(3, 0.21, 900, 1900)]),
  yanfajiemian: sound(1.6, [
    [0, 0.09, 0.17, 0.27, 0.33].map((at, index) =>
      slide(330 + 70 * index, 520 + 90 * index, 0.07, { volume: 0.2 }, at),
    ),
    sparkle('C6 E6 A6', 0.34),
  ]),

  // Merge game: each step up is a step higher
  'Cheer@delete': sound(1.4, [pop(520, 240)]),
  'chses@tap': sound(0.93, [knock(300), later(run('G5 C6', 0.06, 'marimba'), 0.08)]),
  'Merge@fly': sound(1.2, [air(700, 1800, 0.14, 0.16), slide(480, 860, 0.13, { volume: 0.16 })]),
  'Fly@star': sound(1.4, [sparkle('G5 C6 E6 G6 C7')]),
  'Touch@merge_1': sound(0.83, merged('C5 E5')),
  'Touch@merge_2': sound(0.85, merged('D5 G5')),
  'Touch@merge_3': sound(0.87, merged('E5 A5')),
  'Touch@merge_4': sound(0.9, merged('G5 C6 E6')),
  'Touch@merge_5': sound(0.78, merged('A5 C6 E6 G6')),

  // Wheels and machines
  'Dial@run': sound(1.1, [
    Array.from({ length: 14 }, (_, index) => knock(620, 0.25, 0.008 * index ** 2 + 0.05 * index)).flat(),
  ]),
  'BlindBox@Marquee': sound(0.62, [run('C5 E5 G5 E5', 0.08, 'steelDrum')]),
  'BlindBox@Open': sound(
    0.82,
    [pop(300, 700), later(run('C5+E5 E5+G5 G5+C6', 0.1, 'marimba'), 0.12), sparkle('E6 G6 C7', 0.34)],
    { leads },
  ),
  'BlindBox@Resst': sound(1.3, [[0, 0.08, 0.17, 0.25].flatMap((at, index) => knock(380 + 60 * (index % 3), 0.25, at))]),

  // Garden
  'Garden@Order': sound(0.76, [run('A5 A5 - E6', 0.09, 'musicBox')]),
  'Garden@Stash': sound(1.4, [knock(430), hiss(700, 1200, 0.14, 0.14, 0.05)]),
  'Garden@sow': sound(1.8, [
    [0, 0.08, 0.17].flatMap((at) => [hiss(900, 500, 0.06, 0.3, at), slide(420, 300, 0.04, { volume: 0.12 }, at)]),
  ]),
  'Garden@water': sound(0.89, [
    air(900, 1900, 0.62, 0.14),
    [0.06, 0.15, 0.22, 0.33, 0.39, 0.5].map((at, index) =>
      slide(700 + 130 * (index % 3), 1100 + 160 * (index % 3), 0.05, { volume: 0.12 }, at),
    ),
  ]),
  'Garden@harvest': sound(0.81, [hiss(1000, 2000, 0.07, 0.2), later(run('G5 D6', 0.07, 'guitar'), 0.04)], { climbs }),

  // Opening
  'Guide@Begin': sound(
    1.1,
    [
      run('G5 - E5 G5 - A5 G5 - C6', 0.1, 'marimba'),
      run('C5 - - - - E5 D5', 0.1, 'guitar', 0.2),
      later(run('C5+E5+G5', 0.3, 'harmonica', 0.08), 0.8),
      sparkle('E6 G6 C7 E7', 0.84),
    ],
    { leads },
  ),
  'Truck@New': sound(
    1,
    [
      [0.1, 0.32, 0.54, 0.76, 0.98].flatMap((at) => knock(460, 0.3, at)),
      air(700, 2400, 0.3, 0.2, 1.1),
      later(run('C5 E5 G5 C6', 0.09, 'marimba'), 1.25),
      sparkle('E6 G6 C7', 1.45),
    ],
    { leads },
  ),
  'Guide@Clean': sound(0.8, [strokes(5, 0.2, 900, 2000)]),
  'Guide@Fixup': sound(0.94, [[0, 0.22, 0.44, 0.66].flatMap((at) => knock(460, 0.35, at))]),

  // Research board
  'Mine@Booms': sound(0.79, [
    hiss(1500, 260, 0.45, 0.4),
    slide(320, 60, 0.4, { wave: 'triangle', volume: 0.4 }),
    [0.16, 0.24, 0.3, 0.4].flatMap((at, index) => knock(520 - 70 * index, 0.12, at)),
  ]),
  'Mine@Hourglass': sound(0.93, [air(2600, 1700, 0.5, 0.12), later(run('E5 A5', 0.12, 'musicBox'), 0.36)]),
  'Mine@Rocket': sound(0.73, [
    air(600, 2600, 0.5, 0.3),
    slide(330, 990, 0.45, { wave: 'triangle', volume: 0.12, held: true }),
  ]),
  'Mine@Staff': sound(0.77, [run('A5 C6 E6', 0.09, 'musicBox')]),
  'mine@fly': sound(1.2, [slide(420, 780, 0.12, { volume: 0.25 }), air(800, 1600, 0.1, 0.08)]),
  'mine@fly2': sound(0.76, [run('G5 C6', 0.04, 'marimba')], { climbs }),

  // Surf run
  'Summer@GameEnd': sound(0.45, [run('G5 E5 D5 - C5+E5+G5+C6', 0.14, 'steelDrum')], { leads }),
  'Summer@Impact': sound(0.81, [knock(360, 0.4), hiss(1600, 500, 0.25, 0.3)]),
  'Summer@Pick': sound(0.78, [run('E5 A5', 0.05, 'steelDrum')], { climbs }),

  // Travel
  'Travel@Go': sound(1, [run('C5+G5 - C5+G5 E5+C6', 0.11, 'harmonica', 0.2), run('C5 E5 G5 C6', 0.11, 'guitar')], {
    leads,
  }),
  'Boost@SpeedUP': sound(1.5, [air(700, 2400, 0.35, 0.16), slide(330, 1050, 0.35, { wave: 'triangle', volume: 0.2 })]),
  'TravelPostCardF@Fly': sound(1.1, [air(800, 2400, 0.4, 0.2), later(run('E6', 0, 'musicBox'), 0.36)]),
};

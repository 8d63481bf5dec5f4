// The flowers of the garden from seed to bouquet, by the id of the table GardenV2Flower. A plant stands at 0, 0 and is 80 high.
import { each, type Spots } from './materials';
import { type Box, disc, group, line, path, sum, type Tones, times, tones } from './paint';

/**
 * Left, top, width, height: from 47 left to 47 right, and from 90 above the ground line to 4 below
 * it.
 */
export const flowerBox: Box = [-47, -90, 94, 94];

/**
 * The drawings are finished strings, so one head serves the plant, the bouquet and the seed bag,
 * each of which sets its own place and scale.
 */
interface Kind {
  /** Of its petals. */
  tone: Tones;
  /** Of its bag and ribbon, so that flowers of one colour differ in the shop. */
  paper: Tones;
  /** The blossom, 40 wide, around 0, 0. */
  head: string;
  /** Before it opens; otherwise a bud in its colour. */
  bud?: string;
  /** What the blossom grows on; otherwise a stem with two leaves. */
  plant?: (head: string) => string;
}

/**
 * Turns one petal, drawn upwards from 0, 0, into a full ring. `turn` shifts the ring: twelve
 * petals stand 30 degrees apart, so a turn of 15 puts them into the gaps of a ring without one.
 */
const petals = (count: number, d: string, fill: string, turn = 0) =>
  sum(count, (i) => group(0, 0, 1, path(d, fill), turn + (360 * i) / count));

/**
 * The leaf grows from x, y to the right, 30 long before scaling. Its left twin comes from
 * mirroring in `leaves`, not from an angle.
 */
const leafOn = (x: number, y: number, angle: number, size = 1) =>
  group(
    x,
    y,
    size,
    path('M0 0Q6 -16 30 -15Q27 3 0 0Z', tones.green[1]) + path('M0 0Q14 -5 30 -15Q27 3 0 0Z', tones.green[2], 0.55),
    angle,
  );
/** One to the right and one to the left. */
const leaves = (right: number, left: number, size = 1, angle = 0) =>
  `${leafOn(0, right, angle, size)}<g transform="scale(-1 1)">${leafOn(0, left, angle, size * 0.92)}</g>`;
/**
 * The head is drawn last to cover the end of the stem at -52. A blossom that rises 20 above its
 * centre ends at -58 - 20 * 1.08 = -79.6, which gives the plant its height of 80.
 */
const stem = (head: string) =>
  line('M0 0Q-3 -26 0 -52', tones.green[2], 6) +
  line('M-1 0Q-4 -26 -1 -52', tones.green[1], 3) +
  leaves(-4, -9) +
  group(0, -58, 1.08, head);

/**
 * Shades run from light at 0 to dark at 2, so the dark shape goes down first and the lighter one
 * leaves it as a rim. The green comes last, because it must wrap the foot of the petals. At 42
 * high it is large for a bud, so kinds with a plant of their own shrink it.
 */
const closed = (t: Tones) =>
  path('M0 16Q-15 12 -12 -4Q-9 -17 0 -24Q9 -17 12 -4Q15 12 0 16Z', t[2]) +
  path('M0 13Q-13 10 -11 -5Q-8 -17 0 -24Q4 -14 4 -4Q4 8 0 13Z', t[1]) +
  line('M-6 -6Q-5 -13 -2 -17', t[0], 2.6) +
  path('M0 18Q-16 14 -14 -1Q-6 2 0 9Q6 2 14 -1Q16 14 0 18Z', tones.green[1]);

const spike = (x: number, y: number, angle: number, size: number) =>
  group(
    x,
    y,
    size,
    sum(5, (i) => {
      // Tiers climb by 8 and narrow by 1.3: the lowest is at 0 with 9, the fifth at -32 with 3.8.
      // The two side discs just touch in the middle, and the third covers that seam.
      const [at, wide] = [-i * 8, 9 - i * 1.3];
      return (
        disc(-wide * 0.62, at, wide * 0.62, 5, tones.plum[2]) +
        disc(wide * 0.62, at, wide * 0.62, 5, tones.plum[1]) +
        disc(0, at - 3, wide * 0.6, 5, tones.plum[0])
      );
    }),
    angle,
  );

/**
 * Both rings of five share their directions, so the smaller pale one leaves a pink edge. The thin
 * pink rays are turned by 36, half of the 72 between petals, and show in the gaps.
 */
const cherry = (x: number, y: number, size: number) =>
  group(
    x,
    y,
    size,
    petals(5, 'M0 0Q-12 -8 -9 -18Q-4 -22 0 -17Q4 -22 9 -18Q12 -8 0 0Z', tones.pink[1]) +
      petals(5, 'M0 -1Q-9 -8 -7 -16Q-4 -19 0 -15Q4 -19 7 -16Q9 -8 0 -1Z', '#ffe1e8') +
      petals(5, 'M-0.800 0L-0.600 -9H0.600L0.800 0Z', tones.pink[2], 36) +
      disc(0, 0, 3, 3, tones.yellow[1]),
  );

/**
 * The body ends at -50 and the head sits at -55, drawn last, so the blossom overlaps the top
 * instead of floating above it.
 */
const cactus = (head: string) =>
  disc(0, -2, 26, 6, tones.soil[2]) +
  path('M-27 -22Q-27 -49 0 -50Q27 -49 27 -22Q27 0 0 1Q-27 0 -27 -22Z', tones.green[2]) +
  path('M-27 -23Q-27 -49 -1 -50Q20 -48 20 -23Q20 -4 -2 -2Q-27 -3 -27 -23Z', tones.green[1]) +
  line('M-15 -42Q-21 -24 -14 -7M-3 -48Q-6 -24 -3 -4M10 -44Q14 -24 9 -7', tones.green[0], 3) +
  line('M-18 -30l-4 -3M-18 -18l-4 1M-5 -36l4 -3M-5 -22l4 -2M-4 -12l4 1M12 -32l4 -3M12 -18l4 0', '#fffaf0', 2) +
  group(0, -55, 0.92, head);

/**
 * With no stem to lift it, the blossom sits low and is enlarged to 1.42. Buds for this plant grow
 * by the same factor, so they must be drawn with that in mind.
 */
const lilyPad = (head: string) =>
  disc(0, -5, 40, 11, tones.blue[1], 0.5) +
  path('M4 -9L34 -17Q42 -12 38 -5Q28 3 0 3Q-36 3 -38 -7Q-36 -18 0 -18Q14 -18 22 -16Z', tones.green[2]) +
  path('M4 -12L34 -19Q41 -14 36 -8Q26 -1 0 -1Q-34 -1 -37 -9Q-35 -20 0 -20Q14 -20 22 -18Z', tones.green[1]) +
  group(0, -37, 1.42, head);

/**
 * Shows the same head three times, the lowest last and largest, in front. Tall heads have little
 * room here: the orchid rises 27 above its centre and ends at -64 - 27 * 0.94 = -89.4, just within
 * the -90 of `flowerBox`.
 */
const branch = (head: string) =>
  line('M-34 2Q-18 -22 2 -34T34 -74', tones.bark[2], 8) +
  line('M-35 0Q-19 -24 1 -36T33 -75M-10 -26Q-22 -44 -20 -58', tones.bark[1], 4.5) +
  leafOn(18, -50, 20, 0.7) +
  leafOn(-2, -30, 60, 0.6) +
  group(-19, -56, 0.94, head) +
  group(20, -64, 0.94, head) +
  group(1, -29, 1.1, head);

/**
 * Four leaves at 45, 135, 225 and 315 degrees leave the gaps straight up, down and to the sides.
 * Each leaf is three nested shapes from dark to light, so the order of the paths matters.
 */
const clover = (t: Tones) =>
  times(4, (i) =>
    group(
      0,
      0,
      1,
      path('M0 2Q-20 -8 -16 -22Q-9 -30 0 -20Q9 -30 16 -22Q20 -8 0 2Z', t[2]) +
        path('M0 -1Q-17 -10 -14 -21Q-8 -27 0 -18Q8 -27 14 -21Q17 -10 0 -1Z', t[1]) +
        path('M0 -2Q-8 -10 -7 -16Q-3 -17 0 -12Q3 -17 7 -16Q8 -10 0 -2Z', t[0]),
      45 + 90 * i,
    ),
  ).join('');

/**
 * The dark outline lies beneath, two mirrored side petals cover its flanks, and the light middle
 * petal comes last to stand in front.
 */
const tulip = (t: Tones) =>
  path('M-17 -14Q-8 -13 -5 -22Q0 -27 5 -22Q8 -13 17 -14Q21 15 0 17Q-21 15 -17 -14Z', t[2]) +
  path('M-17 -14Q-6 -10 -3 0Q0 12 0 17Q-21 15 -17 -14Z', t[1]) +
  path('M17 -14Q6 -10 3 0Q0 12 0 17Q21 15 17 -14Z', t[1]) +
  path('M0 -24Q-10 -8 0 15Q10 -8 0 -24Z', t[0]) +
  line('M-13 -6Q-14 4 -9 10', t[0], 2.8);

/**
 * Four rings from the outside in, each pair dark below and lighter above, so a dark rim parts the
 * petals. The inner rings of three are turned by 30 to break up the lines of the outer five.
 */
const rose = (t: Tones) =>
  petals(5, 'M0 0Q-21 -8 -15 -21Q0 -30 15 -21Q21 -8 0 0Z', t[2]) +
  petals(5, 'M0 0Q-17 -8 -12 -19Q0 -26 12 -19Q17 -8 0 0Z', t[1]) +
  petals(3, 'M0 0Q-16 -6 -12 -14Q0 -21 12 -14Q16 -6 0 0Z', t[2], 30) +
  petals(3, 'M0 0Q-13 -6 -10 -12Q0 -18 10 -12Q13 -6 0 0Z', t[1], 30) +
  disc(0, 0, 8, 8, t[2]) +
  line('M-5 1Q-4 -6 2 -5Q6 -2 3 2Q0 4 -1 1', t[0], 2.6);

/**
 * All petals fan out from one foot at 0, 13. The lists go from the widest angles to the upright
 * one, because later petals cover earlier ones, and the colour follows the position in the list:
 * dark, middle, light, then white for the petal at 0. Reordering the angles changes both.
 */
const lotus = (t: Tones) =>
  [-62, 62, -36, 36]
    .map((angle, i) => group(0, 13, 1, path('M0 0Q-11 -14 0 -33Q11 -14 0 0Z', t[i < 2 ? 2 : 1]), angle))
    .join('') +
  [-17, 17, 0]
    .map((angle, i) => group(0, 13, 1, path('M0 0Q-12 -16 0 -37Q12 -16 0 0Z', i < 2 ? t[0] : '#ffffff'), angle))
    .join('') +
  path('M3 -13A8 8 0 1 0 6 0A6.500 6.500 0 0 1 3 -13Z', tones.yellow[1]);

/**
 * The right wing; the orchid's head mirrors it for the left one.
 */
const orchidWing = path('M0 1Q0 -19 13 -20Q28 -17 25 -3Q16 7 0 1Z', tones.plum[1]);

/**
 * One single flower at full size. Its kind sets three of them at 0.72 to make up a head.
 */
const forgetMeNot =
  petals(5, 'M0 0Q-13 -6 -9 -16Q0 -22 9 -16Q13 -6 0 0Z', tones.blue[2]) +
  petals(5, 'M0 0Q-11 -6 -8 -14Q0 -19 8 -14Q11 -6 0 0Z', tones.blue[1]) +
  petals(5, 'M-1.500 0L0 -8L1.500 0Z', '#ffffff') +
  disc(0, 0, 4, 4, tones.yellow[1]);

/**
 * The heads and buds are drawn while the module loads, so every helper used here must be declared
 * above. The `plant` functions run later, when a bud or bloom is asked for. Within a head the
 * parts go from back to front.
 */
export const flowers: Readonly<Record<number, Kind>> = {
  1: { tone: tones.pink, paper: tones.pink, head: tulip(tones.pink) },
  2: {
    tone: tones.yellow,
    paper: tones.yellow,
    head:
      petals(12, 'M0 0Q-7 -14 0 -25Q7 -14 0 0Z', tones.yellow[2], 15) +
      petals(12, 'M0 0Q-7 -14 0 -24Q7 -14 0 0Z', tones.yellow[1]) +
      disc(0, 0, 12, 12, tones.bark[2]) +
      disc(-0.5, -1, 10.5, 10.5, tones.bark[1]) +
      each(
        [
          [-4, -4],
          [3, -5],
          [0, 1],
          [-5, 3],
          [5, 3],
        ],
        (x, y) => disc(x, y, 1.7, 1.7, tones.wood[0]),
      ),
  },
  3: { tone: tones.coral, paper: tones.coral, head: rose(['#ff9a86', '#e8404a', '#a8243a']) },
  4: {
    tone: tones.white,
    paper: tones.lime,
    head:
      petals(11, 'M0 0Q-8 -16 0 -23Q8 -16 0 0Z', tones.white[2], 16) +
      petals(11, 'M0 0Q-8 -16 0 -23Q8 -16 0 0Z', '#ffffff') +
      disc(0, 0, 8, 8, tones.yellow[2]) +
      disc(-0.5, -1, 7, 7, tones.yellow[1]),
  },
  5: {
    tone: tones.plum,
    paper: tones.plum,
    head: spike(0, 14, 0, 1),
    bud: group(
      0,
      12,
      0.8,
      sum(4, (i) => disc(0, -i * 7, 6 - i, 5, i % 2 ? tones.lime[1] : tones.plum[0])),
    ),
    // Three stalks carry the same spike, the outer two leaning outwards by 16. The spike reaches
    // 26 above its centre, so the middle one ends at -52 - 26 * 1.06 = -79.6, as high as a plant
    // on the usual stem.
    plant: (head) =>
      line('M-2 0Q-14 -22 -19 -44M0 0V-50M2 0Q14 -22 19 -44', tones.green[1], 4) +
      leaves(0, 0, 0.8, -14) +
      group(-20, -42, 0.9, head, -16) +
      group(20, -42, 0.9, head, 16) +
      group(0, -52, 1.06, head),
  },
  6: {
    tone: tones.orange,
    paper: tones.orange,
    head:
      petals(5, 'M0 0Q-18 -14 -11 -25Q-4 -30 0 -26Q4 -30 11 -25Q18 -14 0 0Z', tones.coral[2]) +
      petals(5, 'M0 0Q-15 -13 -9 -23Q-4 -27 0 -23Q4 -27 9 -23Q15 -13 0 0Z', tones.coral[1]) +
      petals(5, 'M0 0Q-4 -8 0 -18Q4 -8 0 0Z', tones.coral[0]) +
      disc(0, 0, 6, 6, '#a8243a') +
      line('M0 0Q6 -10 16 -15', tones.yellow[0], 3.4) +
      each(
        [
          [16, -15],
          [12, -16],
          [17, -10],
          [20, -17],
        ],
        (x, y) => disc(x, y, 2.3, 2.3, tones.yellow[1]),
      ),
  },
  7: {
    tone: tones.pink,
    paper: tones.teal,
    bud: closed(['#ffe1e8', '#ffb8c9', '#e88aa4']),
    head:
      petals(7, 'M0 0Q-13 -10 -9 -21Q0 -26 9 -21Q13 -10 0 0Z', tones.pink[2]) +
      petals(7, 'M0 0Q-11 -9 -8 -18Q0 -22 8 -18Q11 -9 0 0Z', tones.pink[1], 26) +
      petals(5, 'M0 0Q-9 -7 -6 -14Q0 -17 6 -14Q9 -7 0 0Z', tones.pink[0]) +
      disc(0, 0, 5.5, 5.5, tones.yellow[1]) +
      each(
        [
          [-2, -2],
          [2, -2],
          [0, 2],
        ],
        (x, y) => disc(x, y, 1.2, 1.2, tones.orange[1]),
      ),
  },
  8: {
    tone: tones.green,
    paper: tones.pine,
    head:
      petals(9, 'M0 0Q-6 -12 0 -21Q6 -12 0 0Z', tones.pink[2], 20) +
      petals(9, 'M0 0Q-6 -11 0 -19Q6 -11 0 0Z', tones.pink[1]) +
      disc(0, 0, 5.5, 5.5, tones.yellow[0]),
    bud: group(0, 8, 0.7, closed(tones.pink)),
    plant: cactus,
  },
  9: {
    tone: tones.blue,
    paper: tones.blue,
    head: lotus(['#dff4ff', '#a5d6f5', '#6aa9dc']),
    bud: group(0, 4, 0.9, closed(tones.blue)),
    plant: lilyPad,
  },
  10: {
    tone: tones.pink,
    paper: tones.navy,
    head: cherry(0, 0, 0.92),
    bud: group(0, 2, 0.6, closed(tones.pink)),
    plant: branch,
  },
  11: { tone: tones.lime, paper: tones.green, head: clover(tones.green), bud: group(0, 0, 0.62, clover(tones.lime)) },
  12: {
    tone: tones.blue,
    paper: tones.white,
    head: each(
      [
        [-11, -6],
        [11, -8],
        [0, 11],
      ],
      (x, y) => group(x, y, 0.72, forgetMeNot),
    ),
    bud: group(0, 0, 0.8, closed(tones.blue)),
  },
  13: {
    tone: tones.coral,
    paper: tones.orange,
    head:
      petals(4, 'M0 0Q-22 -7 -15 -21Q0 -29 15 -21Q22 -7 0 0Z', tones.coral[2]) +
      petals(4, 'M0 0Q-19 -7 -13 -19Q0 -26 13 -19Q19 -7 0 0Z', tones.coral[1], 45) +
      disc(0, 0, 9, 9, tones.navy[2]) +
      petals(9, 'M-0.900 -9L0 -14L0.900 -9Z', tones.navy[2]) +
      disc(0, 0, 4.5, 4.5, tones.lime[1]),
  },
  14: {
    tone: tones.plum,
    paper: tones.cream,
    head:
      petals(3, 'M0 0Q-11 -14 0 -27Q11 -14 0 0Z', tones.plum[0]) +
      orchidWing +
      `<g transform="scale(-1 1)">${orchidWing}</g>` +
      path('M0 -2Q-11 4 -8 14Q0 21 8 14Q11 4 0 -2Z', tones.pink[1]) +
      disc(0, 0, 4, 4, tones.yellow[1]),
    bud: group(0, 2, 0.66, closed(tones.plum)),
    plant: branch,
  },
  15: { tone: tones.navy, paper: tones.plum, head: rose(['#9a8fe0', '#4f4197', '#2b2259']) },
};

/**
 * The `!` checks nothing at run time: an id without an entry gives undefined, and the callers
 * throw when they read a field of it.
 */
const kind = (id: number): Kind => flowers[id]!;

/**
 * Takes no id, so at this stage all flowers look alike.
 */
export const sprout = () =>
  disc(0, -1, 24, 7, tones.soil[2]) +
  disc(0, -4, 21, 6, tones.soil[1]) +
  line('M0 -4Q-2 -18 0 -32', tones.green[2], 6) +
  leaves(-30, -30, 1.2, -8);
/**
 * Both choices fall back on their own: flower 1 has neither and gets a closed pink bud on the
 * stem, flower 11 puts its own bud on the stem, and flower 8 puts its own on the cactus.
 */
export const bud = (id: number) => (kind(id).plant ?? stem)(kind(id).bud ?? closed(kind(id).tone));
/**
 * Uses the same plant as `bud`, so only what it carries changes when the flower opens.
 */
export const bloom = (id: number) => (kind(id).plant ?? stem)(kind(id).head);

/**
 * The upper three come first, so that the lower two overlap them.
 */
const bunch: Spots = [
  [-19, -60],
  [19, -60],
  [0, -67],
  [-12, -44],
  [13, -44],
];
export function bouquet(id: number): string {
  // These colours go to the ribbon alone; the wrapping is cream for every flower.
  const {
    head,
    paper: [light, main, dark],
  } = kind(id);
  // The order makes the depth: leaves, back of the wrapping, blossoms, front of the wrapping,
  // ribbon. The blossoms must stay between the two cream layers, or they would no longer seem to
  // stand inside.
  return (
    [-62, -28, 28, 62]
      .map((angle) =>
        group(
          0,
          -36,
          1.15,
          path('M0 0Q-10 -22 0 -40Q10 -22 0 0Z', Math.abs(angle) > 30 ? tones.green[2] : tones.green[1]),
          angle,
        ),
      )
      .join('') +
    path('M-36 -40Q-18 -30 0 -36Q18 -30 36 -40L11 1H-11Z', tones.cream[2]) +
    each(bunch, (x, y) => group(x, y, 0.78, head)) +
    path('M-36 -37Q-27 -26 -16 -28Q-7 -20 0 -24Q7 -20 16 -28Q27 -26 36 -37L12 2Q0 5 -12 2Z', tones.cream[1]) +
    path('M36 -37Q27 -26 16 -28Q7 -20 0 -24L4 4L12 2Z', tones.cream[2], 0.7) +
    path('M-15 -12Q0 -8 15 -12L13 -5Q0 -1 -13 -5Z', main) +
    path('M0 -8Q-17 -21 -18 -9Q-18 1 0 -8Q18 1 18 -9Q17 -21 0 -8Z', dark) +
    path('M0 -9Q-14 -19 -15 -10Q-15 -3 0 -9Q15 -3 15 -10Q14 -19 0 -9Z', main) +
    disc(0, -9, 4, 4, light)
  );
}

/**
 * Spots on both sides of the foot of the bag, clear of the middle.
 */
const grains = [
  [-33, -3],
  [-25, 1],
  [30, 0],
  [37, -4],
] as const;
/**
 * The sign comes already placed and scaled, and is drawn right after the pale disc that backs it.
 * The jagged top has seven teeth of 8.2, which lead from -29 to 28.4, close to the corner at 30.
 * The body is painted twice, and the smaller second shape leaves a dark edge at the right and
 * below.
 */
const bag = ([light, main, dark]: Tones, sign: string) =>
  path('M-28 -70H28L31 -4Q31 2 25 2H-25Q-31 2 -31 -4Z', dark) +
  path('M-28 -70H22L25 -6Q25 0 19 0H-25Q-31 0 -31 -5Z', main) +
  path(`M-29 -80${'l4.100 5l4.100 -5'.repeat(7)}L30 -62Q0 -58 -30 -62Z`, light) +
  line('M-28 -66Q0 -62 28 -66', dark, 2.4, 0.7) +
  disc(-1, -32, 23, 24, '#fff8e6') +
  sign +
  each(grains, (x, y) => disc(x, y, 5, 3.5, tones.bark[2]) + disc(x - 1, y - 1, 3, 1.8, tones.bark[0]));

/** The seeds of a flower, with its picture on the bag. */
export const seedBag = (id: number) =>
  bag(kind(id).paper, group(-1, id === 5 ? -27 : -32, id === 5 ? 0.92 : 0.84, kind(id).head));
/** Nobody knows what will grow from these. */
export const mixedBag = () =>
  bag(tones.pine, group(-1, -15, 0.62, line('M0 0V-20', tones.green[2], 6) + leaves(-18, -18)));

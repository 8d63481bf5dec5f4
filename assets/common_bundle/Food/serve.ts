// What food is served on, and the strokes that make it look cooked. Food stands at 0, 0 and is at most 84 wide and 66 high.
import { each, type Spots } from '../World/materials';
import { type Box, block, disc, fade, group, line, path, sum, type Tones, tones } from '../World/paint';

/** What fire does: golden and crisp, glazed and dark, fried. */
export const roast: Tones = ['#f0b06a', '#cf8140', '#955022'];
export const glaze: Tones = ['#e88a52', '#b5502c', '#7c301d'];
export const fried: Tones = ['#ffdc93', '#f2b552', '#c97f2c'];

/** Marks of the grate. */
export const sear = (d: string, width = 4.5) => line(d, '#5d2a17', width, 0.6);
export const gloss = (d: string, width = 4) => line(d, '#ffffff', width, 0.65);
/** A body with its underside in the shade. */
export const lump = (d: string, t: Tones, deep = 4) => path(d, t[2]) + group(0, -deep, 1, path(d, t[1]));
/** The same for a ball. */
export const ball = (x: number, y: number, r: number, t: Tones) =>
  disc(x, y, r, r, t[2]) +
  disc(x - r * 0.06, y - r * 0.1, r * 0.93, r * 0.9, t[1]) +
  disc(x - r * 0.34, y - r * 0.42, r * 0.3, r * 0.2, t[0]);

export const heart = 'M0 32Q-42 6 -37 -17Q-31 -38 -12 -32Q-3 -29 0 -20Q3 -29 12 -32Q31 -38 37 -17Q42 6 0 32Z';
export const leaf = (x: number, y: number, angle: number, size = 1, t: Tones = tones.green) =>
  group(x, y, size, path('M0 0Q4 -13 20 -13Q19 1 0 0Z', t[1]) + line('M3 -2L15 -10', t[2], 1.6), angle);
/** A sprig of two or three leaves. */
export const herb = (x: number, y: number, size = 1) =>
  leaf(x, y, -78, size) + leaf(x, y, -8, size * 0.9, tones.leaf) + leaf(x, y, -40, size * 1.05);
export const crumbs = (spots: Spots, color: string, r = 2.2) => each(spots, (x, y) => disc(x, y, r, r, color));
export const lemon = (x: number, y: number, r = 12, t: Tones = tones.yellow) =>
  disc(x, y, r, r, t[2]) +
  disc(x, y - 1, r * 0.94, r * 0.94, t[1]) +
  disc(x, y - 1, r * 0.76, r * 0.76, '#fff6c9') +
  disc(x, y - 1, r * 0.66, r * 0.66, t[0]) +
  line(
    [0, 60, 120]
      .map((angle) => {
        const [dx, dy] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)].map(
          (d) => d * r * 0.62,
        );
        return `M${(x - dx!).toFixed(1)} ${(y - 1 - dy!).toFixed(1)}L${(x + dx!).toFixed(1)} ${(y - 1 + dy!).toFixed(1)}`;
      })
      .join(''),
    '#fff6c9',
    r * 0.13,
  );

/** What lies under the food, and what of the vessel stands before it. */
interface Vessel {
  under: string;
  front?: string;
  /** Where the food goes. */
  place?: (food: string) => string;
}

const plate = (t: Tones, rim: string): Vessel => ({
  under:
    disc(0, 1.5, 48, 14.5, t[2]) +
    disc(0, -2, 48, 14.5, t[0]) +
    disc(0, -2, 45, 12.8, rim) +
    disc(0, -2, 42.5, 11.6, t[0]) +
    disc(0, -1.2, 32, 8, t[1]),
});

const ember = (x: number, y: number) => disc(x, y, 7, 3.6, '#ff9a3c') + disc(x, y, 3.6, 1.8, '#ffe07a');

const vessels = {
  plate: plate(tones.white, tones.coral[0]),
  /** For what the truck serves in the morning, so that neighbours in a list differ. */
  board: {
    under:
      block(-47, -12, 94, 27, 12, tones.wood[2]) +
      block(-47, -16, 94, 27, 12, tones.wood[0]) +
      line('M-36 -8H6M14 -8H34M-30 4H-8M2 4H36', tones.wood[1], 2.4),
  },
  /** A round grate over embers. */
  grill: {
    under:
      disc(0, 2, 48, 14, tones.slate[2]) +
      disc(0, -2, 48, 14, tones.slate[1]) +
      disc(0, -2, 43, 11, '#3a2622') +
      [-30, -12, 8, 27].map((x, i) => ember(x, i % 2 ? 2 : -5)).join('') +
      line('M-34 -8V4M-22 -11V7M-10 -12V8M2 -12V8M14 -12V8M26 -10V6M37 -7V3', tones.metal[2], 2.6),
  },
  /** A stick through pieces that lie around 0, 0 from -30 to 30, on a leaf. */
  skewer: {
    under:
      path('M-48 2Q-30 -16 8 -15Q36 -14 48 -4Q34 15 -4 14Q-34 13 -48 2Z', tones.green[2]) +
      path('M-48 0Q-30 -18 8 -17Q36 -16 48 -6Q34 11 -4 11Q-34 11 -48 0Z', tones.green[1]) +
      line('M-42 -1Q0 -8 44 -5M-20 -4L-12 -13M4 -6L14 -14M-14 -4L-4 7M12 -6L22 5', tones.green[0], 1.8),
    place: (food: string) =>
      group(0, -31, 1, line('M-53 0H50', tones.wood[2], 5) + line('M-53 -1H50', tones.wood[0], 2.4) + food, -32),
  },
  /** The food heaps above its rim, 20 above the ground. */
  bowl: {
    under: disc(0, -22, 44, 14, tones.teal[2]) + disc(0, -21, 40, 11.5, tones.bark[1]),
    front:
      path('M-44 -22Q-42 15 -16 15H16Q42 15 44 -22Q30 -6 0 -6Q-30 -6 -44 -22Z', tones.teal[1]) +
      path('M44 -22Q42 15 16 15H-2Q32 8 33 -12Q40 -16 44 -22Z', tones.teal[2], 0.7) +
      line('M-42.500 -18Q-28 -5 0 -5Q28 -5 42.500 -18', tones.teal[0], 3.4) +
      line('M-30 4Q-26 9 -20 10', tones.teal[0], 3.2),
  },
  /** The food rises from it. */
  cup: {
    under: disc(0, -27, 27, 7, tones.cream[2]),
    front:
      path('M-28 -28L-21 12Q0 18 21 12L28 -28Q0 -20 -28 -28Z', tones.cream[0]) +
      path('M-17 -25.500L-13 14Q-8 15 -5 15L-7 -24.200ZM7 -24.200L5 15Q9 15 13 14L17 -25.500Z', tones.coral[1]) +
      path('M28 -28L21 12Q14 14.500 8 15L12 -24.500Q22 -25.500 28 -28Z', '#8a4a1c', 0.16),
  },
} as const satisfies Record<string, Vessel>;
export type VesselName = keyof typeof vessels;

/** Of a dish in lists and on tables. */
export const dishBox: Box = [-52, -87, 104, 104];

/** Food on its plate, stick, grate, or in its bowl or cup. Without a vessel it only throws a shadow. */
export function served(food: string, on?: VesselName): string {
  if (!on) return disc(0, 8, 40, 8, '#6b4d12', 0.16) + food;
  const { under, front = '', place = (art: string) => art }: Vessel = vessels[on];
  return under + place(food) + front;
}

const wisp = (x: number, y: number, height: number) =>
  line(`M${x} ${y}q-10 ${-height / 4} 0 ${-height / 2}t0 ${-height / 2}`, '#ffffff', 6, 0.75) +
  line(`M${x + 1} ${y + 4}q-10 ${-height / 4} 0 ${-height / 2}t0 ${-height / 2}`, '#ffffff', 13, 0.25);

const tomato = (x: number, y: number) =>
  ball(x, y, 12, ['#ff9a7a', '#e8452f', '#a82c20']) +
  leaf(x, y - 10, -40, 0.5) +
  leaf(x, y - 10, -130, 0.5) +
  leaf(x, y - 10, 20, 0.45);
const berry = (x: number, y: number, t: Tones) => ball(x, y, 8, t) + disc(x + 1, y - 5, 2.6, 1.8, t[2]);
const chilli = (x: number, y: number, angle: number) =>
  group(
    x,
    y,
    1,
    lump('M-20 -4Q0 -8 10 -6Q18 -3 14 3Q0 8 -24 2Q-26 -3 -20 -4Z', ['#ff9a7a', '#e8452f', '#a82c20'], 2.5) +
      line('M14 -3Q20 -4 24 -9', tones.green[1], 4),
    angle,
  );

/** What lies beside a dish on its own page, at its left and at its right. */
const garnishes = {
  tomato: tomato(-68, 8) + herb(-52, 16, 1.1) + tomato(60, 14) + leaf(74, 18, -20, 1.1),
  lemon: lemon(-68, 8, 13) + herb(-52, 17, 1.1) + lemon(64, 13, 13) + leaf(46, 24, -20, 1),
  berries:
    berry(-72, 6, tones.navy) +
    berry(-61, 13, tones.coral) +
    leaf(-54, 18, -40, 1) +
    berry(58, 17, tones.coral) +
    berry(70, 10, tones.navy) +
    berry(45, 23, tones.navy),
  chilli:
    chilli(-62, 12, -16) +
    herb(-44, 21, 0.9) +
    chilli(60, 15, 12) +
    crumbs(
      [
        [44, 24],
        [51, 21],
        [40, 20],
      ],
      tones.bark[2],
      2.6,
    ),
  flowers:
    [
      [-68, 9],
      [62, 15],
    ]
      .map(
        ([x, y]) =>
          sum(5, (i) => disc(x! + 8 * Math.cos(i * 1.257), y! + 7 * Math.sin(i * 1.257), 5.5, 5, tones.pink[0])) +
          disc(x!, y!, 4, 3.6, tones.yellow[1]),
      )
      .join('') +
    leaf(-54, 18, -30, 1) +
    leaf(46, 23, -20, 1),
} as const;
export type Garnish = keyof typeof garnishes;

/** The dish on its own page: on a cloth, with what it is made of, steaming if it is hot. */
export const presented = (dish: string, beside: Garnish, isHot: boolean) =>
  disc(0, 18, 84, 24, '#6b4d12', 0.14) +
  path('M-82 8Q-40 -12 -12 -18Q40 -12 84 -2Q50 24 18 34Q-40 24 -82 8Z', tones.cream[2]) +
  path('M-82 4Q-40 -16 -12 -22Q40 -16 84 -6Q50 20 18 30Q-40 20 -82 4Z', '#fffdf6') +
  line('M-70 3Q-30 16 17 25Q48 14 73 -4', tones.coral[0], 3) +
  (isHot ? wisp(-30, -70, 40) + wisp(0, -86, 36) + wisp(31, -72, 42) : '') +
  group(0, 8, 1.2, dish) +
  garnishes[beside];
export const pageBox: Box = [-88, -128, 176, 176];

/** Drinks: a glass with layers from top to bottom. */
export const glass = (top: string, bottom: string) =>
  path('M-21 -50L-15 8Q0 16 15 8L21 -50Z', '#ffffff', 0.55) +
  path('M-19 -40L-14 6Q0 13 14 6L19 -40Q0 -34 -19 -40Z', fade(top, bottom)) +
  disc(0, -40, 19, 4.5, top) +
  line('M-14 -34L-10.500 2', '#ffffff', 4, 0.6);

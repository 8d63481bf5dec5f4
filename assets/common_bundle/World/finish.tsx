// The nine looks in which furniture is sold. Each has its colours, its emblem and, from the fifth on, its light.

import { glow } from './materials';
import { type Drawing, disc, group, ink, line, path, type Tones, tones } from './paint';

/** The seaside look stands outside the ladder: the summer event gives it. */
export const SEASIDE = 9;
/** The last level of what that event gives. */
export const orSeaside = (level: number) => (level === 8 ? SEASIDE : level);

interface Finish {
  /** What one sees first. */
  main: Tones;
  /** What lies on it. */
  second: Tones;
  /** Legs, edges, knobs. */
  frame: Tones;
}

const finishes: readonly Finish[] = [
  { main: tones.stone, second: tones.bark, frame: tones.bark },
  { main: tones.wood, second: tones.cream, frame: tones.bark },
  { main: tones.pine, second: tones.green, frame: tones.wood },
  { main: tones.yellow, second: tones.cream, frame: tones.wood },
  { main: tones.coral, second: tones.cream, frame: tones.wood },
  { main: tones.teal, second: tones.cream, frame: tones.wood },
  { main: tones.plum, second: tones.cream, frame: tones.yellow },
  { main: tones.cream, second: tones.yellow, frame: tones.yellow },
  { main: tones.navy, second: tones.plum, frame: tones.yellow },
  { main: tones.blue, second: tones.cream, frame: tones.pine },
];
/** 0 is what is not built yet. */
export const finish = (level: number): Finish => finishes[level]!;

/** The same for every level of a ladder: `pick(level, plain, better, best)`. Silhouettes change every second level. */
export const tier = (level: number) => [0, 0, 0, 1, 1, 2, 2, 3, 3, 2][level]!;

const points = (count: number, inner: number, turn = 0) =>
  Array.from({ length: count * 2 }, (_, i) => {
    const angle = (Math.PI * i) / count - Math.PI / 2 + turn;
    const r = i % 2 ? inner : 1;
    return `${(r * Math.cos(angle)).toFixed(3)} ${(r * Math.sin(angle)).toFixed(3)}`;
  }).join('L');
const rounded = (d: string, color: string, width = 0.24) => path(d, color) + line(d, color, width);

export const star = (x: number, y: number, r: number, color: string = tones.yellow[0], angle = 0) =>
  group(x, y, r * 0.9, rounded(`M${points(5, 0.5)}Z`, color), angle);

/** Says the look's name in one small shape, 2 r wide: pine, sun, heart, lantern, lily, crown, star, shell. */
export function emblem(level: number, x: number, y: number, r: number, color?: string): string {
  const paint = (own: string) => color ?? own;
  const shapes = [
    () => '',
    () => '',
    () => path('M0 -1L0.62 -0.22H0.36L0.86 0.5H0.18V0.9H-0.18V0.5H-0.86L-0.36 -0.22H-0.62Z', paint(tones.green[1])),
    () => path(`M${points(10, 0.72)}Z`, paint(tones.orange[0])) + disc(0, 0, 0.55, 0.55, paint(tones.yellow[0])),
    () => path('M0 0.86Q-1.5 -0.2 -0.72 -0.8Q-0.2 -1 0 -0.46Q0.2 -1 0.72 -0.8Q1.5 -0.2 0 0.86Z', paint(tones.cream[0])),
    () =>
      path('M-0.44 -0.6H0.44L0.66 0.5H-0.66Z', paint(tones.yellow[0])) +
      line('M-0.5 -0.62H0.5M-0.7 0.58H0.7M0 -0.62V-0.95', color ?? ink, 0.2),
    () =>
      path(
        'M0 -1Q0.5 -0.4 0.16 0.12Q0.9 -0.62 0.92 0.1Q0.86 0.56 0.3 0.42L0.4 0.9H-0.4L-0.3 0.42Q-0.86 0.56 -0.92 0.1Q-0.9 -0.62 -0.16 0.12Q-0.5 -0.4 0 -1Z',
        paint(tones.yellow[1]),
      ),
    () => path('M-0.9 0.66L-1 -0.5L-0.46 -0.02L0 -0.84L0.46 -0.02L1 -0.5L0.9 0.66Z', paint(tones.yellow[1])),
    () => rounded(`M${points(5, 0.5)}Z`, paint(tones.yellow[0])),
    () =>
      path(
        'M0 0.86L-0.34 0.6Q-1.06 0.2 -0.9 -0.36Q-0.6 -0.98 0 -0.94Q0.6 -0.98 0.9 -0.36Q1.06 0.2 0.34 0.6Z',
        paint(tones.pink[0]),
      ) + line('M0 0.5V-0.6M-0.16 0.46L-0.5 -0.4M0.16 0.46L0.5 -0.4', color ? tones.cream[0] : tones.pink[1], 0.12),
  ];
  return group(x, y, r, shapes[level]!());
}

/** Stands for everything in that look. */
export function badge(level: number): Drawing {
  const { main, second } = finish(level);
  const mark = level === 1 ? tones.wood[2] : level === 3 || level === 4 ? second[0] : undefined;
  return {
    box: [-50, -50, 100, 100],
    art:
      disc(0, 3, 46, 46, main[2]) +
      disc(0, 0, 46, 46, main[1]) +
      disc(0, 0, 37, 37, main[0]) +
      disc(0, 0, 33, 33, level === 2 ? tones.cream[0] : main[1]) +
      (level === 1 ? line('M-18 -10H18M-18 2H18M-18 14H18', mark!, 6) : emblem(level, 0, 0, 22, mark)),
  };
}

/** The light of the better looks stands on x, y and is 44 high: lantern, candle, three candles, star, shell lamp. */
export function light(level: number, x: number, y: number, scale = 1): string {
  const flame = (cx: number, top: number) =>
    path(
      `M${cx} ${top - 20}Q${cx + 9} ${top - 8} ${cx} ${top}Q${cx - 9} ${top - 8} ${cx} ${top - 20}Z`,
      tones.yellow[1],
    ) + disc(cx, top - 5, 2.6, 4, tones.cream[0]);
  const candle = (cx: number, foot: number, height: number, t: Tones) =>
    line(`M${cx} ${foot - 3}V${foot - height}`, t[1], 9) + flame(cx, foot - height - 3);
  const shapes: Record<number, () => string> = {
    5: () =>
      line('M-10 -38Q0 -54 10 -38', tones.slate[1], 4) +
      path('M-12 -38H12L15 -6H-15Z', tones.yellow[0]) +
      disc(0, -19, 6, 10, tones.cream[0]) +
      line('M-13 -38H13M-16 -4H16', tones.slate[1], 6),
    6: () => line('M-9 -3H9', tones.yellow[2], 7) + candle(0, -4, 20, tones.coral),
    7: () =>
      line('M0 -2V-18M-20 -20Q-18 -9 0 -9Q18 -9 20 -20M-10 -2H10', tones.yellow[1], 6) +
      candle(-20, -20, 12, tones.cream) +
      candle(20, -20, 12, tones.cream) +
      candle(0, -18, 20, tones.cream),
    8: () => line('M-9 -3H9M0 -4V-18', tones.yellow[1], 6) + star(0, -32, 18),
    9: () => line('M-10 -3H10', tones.pine[2], 7) + emblem(SEASIDE, 0, -24, 19),
  };
  const shape = shapes[level];
  return shape ? group(x, y, scale, glow(0, -24, 46, level === 8 ? '#fff0a8' : '#ffd766', 0.85) + shape()) : '';
}

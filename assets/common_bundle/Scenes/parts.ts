// What several places have: houses, firs, water, boats.
import { glow } from '../World/materials';
import { block, disc, fade, group, line, path, shadow, sum, type Tones, tones } from '../World/paint';
import { pines, tree as roundTree } from '../World/places';
import { tufts, wildflowers } from '../World/scenery';
import type { Land } from './weather';

/**
 * Snow, from light to shade, in the same order as the other tones, so it can stand in for a roof's
 * colours.
 */
export const white: Tones = ['#ffffff', '#f3f8fb', '#cfdfea'];

/** Its lamps are a drawing of their own: they lie over the darkness of the hour. */
export interface Lit {
  /**
   * Markup that the darkness of the hour falls on. Within it, what comes later covers what came
   * before.
   */
  art: string;
  /**
   * Markup in the same coordinates as `art`; whoever moves one must move the other. Empty where
   * nothing shines.
   */
  lamps: string;
}
/**
 * The order of the parts is the order of painting, the farthest first. Art and lamps are joined
 * separately, so a lamp of an early part is not hidden by the art of a later one.
 */
export const together = (...parts: readonly Lit[]): Lit => ({
  art: parts.map(({ art }) => art).join(''),
  lamps: parts.map(({ lamps }) => lamps).join(''),
});
/**
 * Both strings get the same shift and scale, which keeps each light on the thing it belongs to.
 */
export const placed = (x: number, y: number, scale: number, { art, lamps }: Lit): Lit => ({
  art: group(x, y, scale, art),
  lamps: group(x, y, scale, lamps),
});

/**
 * Centred on `x`, `y`. `house` lays glass of 18 by 22 on these 26 by 30, leaving a frame 4 wide
 * all round.
 */
const pane = (x: number, y: number, color: string) => block(x - 13, y - 15, 26, 30, 6, color);
/** 130 wide, its foot at 0, 0. */
export function house(wall: Tones, roof: Tones, { floors = 1, isWhite = false } = {}): Lit {
  // Height of the eaves, negative because y grows downwards: -62 for one floor, -118 for two.
  // Roof, snow, chimney and round window are all measured from it.
  const top = -62 - 56 * (floors - 1);
  // Two windows to a floor, from the ground up. After flattening, the first is the lower left one,
  // where the door stands, so `slice` drops it: one floor keeps 1 window, two keep 3. Slicing
  // before `flat` would lose the whole ground floor.
  const panes = Array.from({ length: floors }, (_, floor) => [-32, 32].map((x) => [x, -38 - 56 * floor] as const))
    .flat()
    .slice(1);
  // Reaches 82 to each side against the roof's 78 and is painted after it, so the roof's upper
  // edge disappears beneath the snow.
  const snow = isWhite
    ? path(
        `M-82 ${top + 4}L-10 ${top - 74}Q0 ${top - 84} 10 ${top - 74}L82 ${top + 4}Q72 ${top + 14} 60 ${top + 2}Q48 ${top + 10} 38 ${top - 8}Q24 ${top - 2} 16 ${top - 18}Q4 ${top - 10} -8 ${top - 20}Q-18 ${top - 4} -32 ${top - 10}Q-40 ${top + 8} -54 ${top}Q-70 ${top + 14} -82 ${top + 4}Z`,
        white[1],
      )
    : '';
  // The chimney comes before the roof, which covers its foot. The lamps repeat the glass of the
  // windows and of the round one in the gable at the same places; a change to their position or
  // size is needed in both strings.
  return {
    art:
      shadow(0, 0, 180, 34) +
      block(34, top - 66, 20, 50, 3, tones.bark[1]) +
      (isWhite ? block(30, top - 72, 28, 12, 6, '#ffffff') : '') +
      path(`M-60 0V${top}L0 ${top - 60}L60 ${top}V0Z`, wall[1]) +
      path(`M20 0V${top - 40}L60 ${top}V0Z`, wall[2], 0.55) +
      path(
        `M-78 ${top + 8}L-8 ${top - 72}Q0 ${top - 80} 8 ${top - 72}L78 ${top + 8}L62 ${top + 12}L0 ${top - 54}L-62 ${top + 12}Z`,
        roof[1],
      ) +
      path(`M0 ${top - 78}L8 ${top - 72}L78 ${top + 8}L62 ${top + 12}L0 ${top - 54}Z`, roof[2]) +
      snow +
      block(-46, -46, 28, 46, 8, tones.bark[1]) +
      disc(-24, -22, 3, 3, tones.yellow[1]) +
      panes.map(([x, y]) => pane(x, y, tones.cream[0]) + block(x - 9, y - 11, 18, 22, 3, tones.blue[1])).join('') +
      disc(0, top - 24, 11, 11, tones.cream[0]) +
      disc(0, top - 24, 7.5, 7.5, tones.blue[1]),
    lamps:
      panes
        .map(
          ([x, y]) =>
            glow(x, y, 46, '#ffb84a', 0.7) +
            block(x - 9, y - 11, 18, 22, 3, '#ffdf86') +
            line(`M${x} ${y - 11}v22`, '#c9812e', 2.5),
        )
        .join('') +
      disc(0, top - 24, 7.5, 7.5, '#ffdf86') +
      glow(0, -8, 60, '#ffb84a', 0.35),
  };
}

/** A fir, 230 high. */
export const fir = (x: number, y: number, scale: number, isWhite = false) =>
  group(
    x,
    y,
    scale,
    shadow(0, 0, 150, 30) +
      block(-10, -30, 20, 34, 4, tones.bark[1]) +
      [
        [-24, 72, 82],
        [-82, 58, 76],
        [-136, 42, 70],
      ]
        .map(([foot, half, high]) => {
          // Foot, half width and height of one tier. The tiers go from the bottom up and overlap:
          // the lowest has its tip at -24 - 82 = -106, while the next has its foot at -82. The `!`
          // is there because the rows are typed as plain number arrays.
          const [a, b, c] = [foot!, half!, high!];
          // First the whole tier in the dark green, then the lighter green from the left edge to
          // just past the middle, so the right side stays in shade. Snow starts 3 above the tip to
          // cover it.
          return (
            path(
              `M0 ${a - c}Q${b * 0.7} ${a - 20} ${b} ${a}Q${b * 0.5} ${a + 10} 0 ${a + 8}Q${-b * 0.5} ${a + 10} ${-b} ${a}Q${-b * 0.7} ${a - 20} 0 ${a - c}Z`,
              '#3f7f56',
            ) +
            path(
              `M0 ${a - c}Q${b * 0.2} ${a - 20} ${b * 0.2} ${a + 6}Q${-b * 0.5} ${a + 10} ${-b} ${a}Q${-b * 0.7} ${a - 20} 0 ${a - c}Z`,
              '#549a66',
            ) +
            (isWhite
              ? path(
                  `M0 ${a - c - 3}Q${b * 0.5} ${a - 34} ${b * 0.66} ${a - 18}Q${b * 0.3} ${a - 12} ${b * 0.2} ${a - 26}Q0 ${a - 12} ${-b * 0.2} ${a - 26}Q${-b * 0.4} ${a - 8} ${-b * 0.7} ${a - 17}Q${-b * 0.5} ${a - 34} 0 ${a - c - 3}Z`,
                  '#ffffff',
                )
              : '')
          );
        })
        .join(''),
  );

/**
 * `near` only picks the second foliage colour instead of the first, and has no effect in snow.
 * There a fir stands in, enlarged by 1.35: a scale of 0.8 becomes 1.08.
 */
export const tree = (x: number, y: number, scale: number, land: Land, near = 0) =>
  land.isWhite ? fir(x, y, scale * 1.35, true) : group(x, y, scale, roundTree(land.trees[near ? 1 : 0]).art);

/** From the horizon to `to`, with what the sky leaves on it. */
export const water = (from: number, to: number, [light, main, dark]: Tones = tones.blue) =>
  block(-760, from, 1520, to - from, 0, fade(light, main)) +
  line(
    sum(
      16,
      (i) =>
        `M${((i * 337) % 1440) - 720} ${from + 16 + ((i * 97) % Math.max(40, to - from - 30))}h${50 + (i % 4) * 26}`,
    ),
    '#ffffff',
    5,
    0.5,
  ) +
  line(
    sum(
      10,
      (i) =>
        `M${((i * 523) % 1440) - 700} ${from + 30 + ((i * 131) % Math.max(40, to - from - 40))}h${40 + (i % 3) * 20}`,
    ),
    dark,
    5,
    0.35,
  );

/** Sails to the right. */
export const boat = (sail: Tones, hull: Tones = tones.coral): Lit => ({
  art:
    disc(0, 6, 74, 9, '#2c6f9a', 0.25) +
    line('M0 -20V-132', tones.bark[1], 6) +
    path('M8 -128Q66 -70 60 -34H8Z', sail[0]) +
    path('M8 -80L44 -78Q62 -52 60 -34H8Z', sail[1]) +
    path('M-7 -116Q-44 -66 -42 -34H-7Z', sail[2]) +
    path('M-66 -24H70Q58 8 36 10H-36Q-56 8 -66 -24Z', hull[1]) +
    path('M-66 -24H70L67 -14H-62Z', tones.cream[0]) +
    path('M20 10Q46 2 54 -14H67Q56 8 36 10Z', hull[2]),
  lamps: glow(0, -128, 40, '#ffd766', 0.8) + disc(0, -134, 6, 6, '#fff1a8'),
});

/**
 * The glass is drawn with the same path in both strings, and in the lamps after the glow, so that
 * it stays the brightest spot.
 */
export const lampPost = (x: number, y: number, scale = 1): Lit =>
  placed(x, y, scale, {
    art:
      shadow(0, 0, 50, 14) +
      block(-5, -128, 10, 130, 4, tones.slate[1]) +
      block(-12, -6, 24, 9, 4, tones.slate[2]) +
      path('M-15 -156H15L10 -126H-10Z', tones.cream[1]) +
      path('M-20 -154L0 -170L20 -154Z', tones.slate[1]),
    lamps: glow(0, -140, 110, '#ffc25a', 0.75) + path('M-15 -156H15L10 -126H-10Z', '#fff1a8'),
  });

/** Meadow, sand or snow from `y` down to the lower edge, with what grows there. */
export const ground = (y: number, land: Land, bend = 40) =>
  path(`M-760 ${y + bend}Q-380 ${y - bend} 0 ${y}T760 ${y + bend / 2}V1200H-760Z`, fade(...land.meadow)) +
  tufts(
    land.isWhite
      ? []
      : [
          [-400, y + 130],
          [-180, y + 230],
          [330, y + 120],
          [440, y + 300],
          [-420, y + 420],
          [120, y + 470],
          [-80, y + 660],
          [380, y + 640],
          [-330, y + 790],
        ],
    land,
  ) +
  wildflowers(
    [
      [-300, y + 330],
      [290, y + 400],
      [-120, y + 560],
      [420, y + 520],
      [-430, y + 640],
      [180, y + 760],
    ],
    land,
  );

/** Across the whole paper, from `y` down. */
export const hill = (y: number, bend: number, color: string) =>
  path(`M-760 ${y}Q-420 ${y - bend} -60 ${y - bend * 0.2}T760 ${y - bend * 0.5}V600H-760Z`, color);

/** Far away, along the line `y`. */
export const woods = (y: number, land: Land, color = land.isWhite ? '#a9c3c9' : '#93bf7c') =>
  pines(
    [
      [-700, 110],
      [-610, 90],
      [-500, 120],
      [-430, 90],
      [-300, 80],
      [300, 90],
      [380, 120],
      [470, 90],
      [590, 110],
      [690, 90],
    ],
    y,
    color,
  );

/** What has no lamps. */
export const dark = (art: string): Lit => ({ art, lamps: '' });

/**
 * `peak` takes these by position: snow cap, rock, shaded side.
 */
export const rocks: Tones = ['#ffffff', '#a9b9cc', '#8497b0'];
/** A mountain, 520 wide and 350 high. */
export const peak = (x: number, y: number, scale: number, [light, main, shade]: Tones) =>
  group(
    x,
    y,
    scale,
    path('M-260 0L-44 -300Q0 -350 44 -300L260 0Z', main) +
      path('M0 -334Q26 -328 44 -300L260 0H60Q90 -120 0 -334Z', shade, 0.6) +
      path('M-100 -222L-44 -300Q0 -350 44 -300L100 -222L62 -244L30 -204L-4 -240L-46 -200Z', light),
  );

/**
 * The leaves all spring from 32, -224, the top of the trunk. Each is drawn pointing right and then
 * turned: -168 points almost left, -84 nearly straight up, 24 droops to the right. The two discs
 * come last and cover the joint. `angle` goes to the outer group and so leans the whole palm.
 */
export const palm = (x: number, y: number, scale: number, angle = 0) =>
  group(
    x,
    y,
    scale,
    shadow(0, 0, 100, 22) +
      path('M-16 4Q0 -120 22 -226L40 -222Q22 -110 16 4Z', tones.bark[1]) +
      line('M-8 -40H14M-3 -84L18 -82M5 -128L24 -125M14 -172L32 -168', tones.bark[2], 5) +
      [-168, -128, -84, -44, -8, 24]
        .map((turn, i) =>
          group(
            32,
            -224,
            1,
            path('M0 0Q50 -44 128 6Q60 0 0 0Z', i % 2 ? tones.green[1] : tones.green[2]) +
              path('M0 0Q50 -34 118 2Q60 -8 0 0Z', tones.green[0], 0.8),
            turn,
          ),
        )
        .join('') +
      disc(22, -214, 13, 13, tones.bark[0]) +
      disc(44, -210, 13, 13, tones.bark[1]),
    angle,
  );

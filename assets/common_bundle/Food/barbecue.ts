// What comes from the fire. Each stands at 0, 0; what goes on a stick lies along it.
import { each } from '../World/materials';
import { block, disc, group, ink, line, path, sum, type Tones, tones } from '../World/paint';
import { ball, crumbs, fried, glass, glaze, gloss, herb, leaf, lemon, lump, roast, sear } from './serve';

/** A cooked shrimp, curled around its own middle. */
const shrimp = (x: number, y: number, size = 1, angle = 0) =>
  group(
    x,
    y,
    size,
    path('M6 13Q17 10 22 15Q17 19 22 24Q10 25 3 17Z', tones.coral[2]) +
      line('M9 14A14 14 0 1 1 13 -4', tones.coral[2], 13) +
      line('M8 13A14 14 0 1 1 12 -5', tones.orange[0], 10.5) +
      line('M-4 11L-2 4M-13 4L-6 0M-13 -7L-6 -4M-4 -15L-2 -8', tones.coral[1], 3.4) +
      gloss('M-10 -10A15 15 0 0 1 -2 -15', 2.6),
    angle,
  );

/**
 * The bone is drawn first and the glazed meat over its lower end. Both are built from x, so
 * rib(27) has meat from 16 to 38 at the top.
 */
const rib = (x: number) =>
  block(x - 5, -58, 10, 24, 5, tones.cream[2]) +
  block(x - 5, -59, 8, 22, 4, tones.cream[0]) +
  lump(`M${x - 11} -38Q${x} -46 ${x + 11} -38L${x + 10} 2Q${x} 8 ${x - 10} 2Z`, glaze) +
  gloss(`M${x - 5} -34Q${x - 7} -22 ${x - 5} -12`, 3.6);
/**
 * Ribs stand 18 apart but are 22 wide. Going from right to left lets each one overlap its right
 * neighbour by 4. The crumbs stay outside the group and are not turned with it.
 */
export const ribs = () =>
  group(0, -2, 1, [27, 9, -9, -27].map(rib).join(''), -5) +
  crumbs(
    [
      [-22, -14],
      [-4, -8],
      [12, -20],
      [26, -10],
      [6, -30],
      [-30, -24],
    ],
    tones.cream[1],
  );

/**
 * The bone begins at x 20, well inside the meat, which is drawn later and hides that end. The turn
 * of -24 lifts the bone to the upper right, while the herb outside the group keeps its own angle.
 */
export const drumstick = () =>
  group(
    2,
    -20,
    1,
    block(22, -5, 26, 10, 5, tones.cream[2]) +
      disc(47, -6, 7, 6, tones.cream[0]) +
      disc(47, 5, 7, 6, tones.cream[1]) +
      block(20, -5, 26, 7, 3.5, tones.cream[0]) +
      lump('M-38 4Q-40 -24 -10 -26Q14 -26 30 -8Q32 2 28 8Q8 26 -14 26Q-36 24 -38 4Z', roast) +
      path('M-38 4Q-36 24 -14 26Q8 26 28 8Q8 14 -8 12Q-26 10 -38 4Z', roast[2], 0.5) +
      sear('M-22 -16L-8 8M-6 -20L8 4M10 -16L20 0', 4) +
      gloss('M-30 -6Q-28 -18 -15 -21', 4.5),
    -24,
  ) + herb(-34, 4, 0.9);

/**
 * Three rows of seven grains, the middle row moved 2 to the left. Counting from 0, a grain is
 * roasted when i * 2 + row divides by 5: grains 0 and 5 of the first row, 2 of the second and 4 of
 * the third. The butter comes after the grains and covers some of them.
 */
export const corn = () =>
  group(
    0,
    -20,
    1,
    block(34, -4, 20, 8, 4, tones.wood[1]) +
      path('M-24 -16Q-44 -22 -52 -12Q-42 -6 -50 2Q-44 8 -50 18Q-34 20 -22 14Z', tones.lime[2]) +
      path('M-24 -15Q-42 -19 -48 -11Q-38 -4 -45 3Q-38 8 -43 15Q-32 17 -22 11Z', tones.lime[1]) +
      block(-32, -17, 70, 36, 17, tones.yellow[2]) +
      block(-32, -19, 70, 35, 17, tones.yellow[1]) +
      sum(3, (row) =>
        sum(7, (i) =>
          block(
            -27 + i * 9 - (row % 2) * 2,
            -15 + row * 9.6,
            7,
            7.4,
            3,
            (i * 2 + row) % 5 === 0 ? roast[1] : tones.yellow[0],
          ),
        ),
      ) +
      group(2, -16, 1, block(-10, -7, 20, 11, 3, '#fff6c9') + block(-10, -1, 20, 6, 3, tones.yellow[0]), 6) +
      line('M10 -10Q14 -4 12 2M-6 -10Q-8 -4 -6 4', '#fff6c9', 3.4),
    -17,
  );

/**
 * The same outline twice, the lighter one 3 higher, so that a dark rim remains along the lower
 * edge.
 */
const foil = (d: string) => path(d, tones.metal[2]) + group(0, -3, 1, path(d, tones.metal[1]));
/**
 * One foil goes behind the potato and one in front, and both share the corners at -44 and 44. The
 * potato has to be painted between them to sit inside the wrapping; the creases come last because
 * they belong to the front foil.
 */
export const potato = () =>
  foil('M-44 -14L-34 -24L-22 -18L-4 -26L14 -20L30 -26L44 -14L36 2Q20 10 0 9Q-24 10 -38 1Z') +
  lump('M-34 -18Q-34 -40 0 -42Q34 -40 34 -18Q20 -4 0 -4Q-20 -4 -34 -18Z', roast) +
  path('M-24 -28Q-14 -46 2 -45Q18 -46 26 -28Q14 -16 0 -18Q-14 -16 -24 -28Z', tones.yellow[0]) +
  path('M-15 -30Q-8 -42 2 -41Q12 -42 18 -30Q8 -24 0 -25Q-8 -24 -15 -30Z', '#fff6c9') +
  group(0, -40, 1, block(-9, -6, 18, 12, 3, tones.yellow[1]) + block(-9, -8, 18, 9, 3, '#ffef9e'), -8) +
  line('M-12 -30l4 -3M12 -28l-4 -4M-2 -25l5 1M17 -36l-3 3M-17 -37l3 2', tones.green[1], 3.4) +
  foil('M-44 -14L-30 -8L-14 -12L0 -6L16 -12L30 -8L44 -14L37 3Q20 12 0 11Q-24 12 -39 2Z') +
  line('M-30 -6L-24 4M-12 -8L-10 5M8 -6L6 6M24 -6L18 4M36 -8L30 1', tones.metal[0], 2.6);

/**
 * Set 29 apart, which is less than a curled shrimp is wide, so each lies a little over the one to
 * its left.
 */
export const shrimps = () => shrimp(-29, 0, 0.98, -10) + shrimp(0, 0, 0.98, -10) + shrimp(29, 0, 0.98, -10);

/**
 * Four outlines, each inside the one before: skin, rim, flesh and heart. A new outline has to stay
 * within its predecessor, or the edge between them disappears. Only the two inner colours differ
 * between callers.
 */
const half = (flesh: string, heart: string) =>
  path('M-40 2Q-38 -18 -12 -19Q18 -19 34 -8Q46 -2 40 5Q22 20 -8 20Q-40 20 -40 2Z', '#7d3652') +
  path('M-40 0Q-37 -19 -12 -20Q18 -20 34 -9Q45 -3 38 2Q20 14 -8 14Q-38 14 -40 0Z', '#b0587a') +
  path('M-35 -1Q-33 -15 -12 -16Q16 -16 32 -6Q22 9 -8 10Q-33 10 -35 -1Z', flesh) +
  path('M-25 -2Q-24 -10 -10 -11Q10 -11 20 -5Q12 4 -8 5Q-24 5 -25 -2Z', heart) +
  line('M-16 -4Q-4 -8 8 -5', '#ffe9a8', 3);
/**
 * The rear half is smaller and tipped up, and is painted first so that the front one covers its
 * lower part. The butter lies on the front half and follows it.
 */
export const sweetPotato = () =>
  group(7, -37, 0.92, half(tones.orange[1], tones.orange[0]), -16) +
  group(-3, -13, 1, half(tones.orange[1], tones.yellow[1]), 4) +
  group(-9, -20, 1, block(-8, -5, 16, 10, 3, tones.yellow[1]) + block(-8, -7, 16, 8, 3, '#fff3b0'), -6);

/**
 * Each t mirrors the last control point, so crests and dips alternate from a single q. Six steps
 * of 12.6 lead from -38 to 37.6.
 */
const strip = (y: number, tone: string, width: number) =>
  line(`M-38 ${y}q6.300 -9 12.600 0t12.600 0t12.600 0t12.600 0t12.600 0t12.600 0`, tone, width);
/**
 * Each rasher is four strokes on the same wave: a darker one 3 lower and slightly wider as its
 * edge, the meat, then two thin streaks of fat. The order within a rasher matters, as the meat
 * would cover streaks drawn before it.
 */
export const bacon = () =>
  group(
    0,
    -26,
    1,
    [-20, 0, 20]
      .map(
        (y) =>
          strip(y + 3, '#7c2a20', 13) +
          strip(y, '#c0472f', 12) +
          strip(y - 2.4, '#ffd9b0', 3.6) +
          strip(y + 3.4, '#e88a62', 2),
      )
      .join(''),
    -14,
  );

/**
 * The stem reaches up to y 0 and the cap down past 6, so the cap must follow it to hide the join.
 * Grill marks and gloss belong to the cap and come after it.
 */
const mushroom = (x: number) =>
  group(
    x,
    0,
    1,
    block(-6, 0, 12, 17, 5, tones.cream[2]) +
      block(-6, 0, 9, 15, 4, tones.cream[0]) +
      lump('M-16 6Q-18 -18 0 -19Q18 -18 16 6Q0 12 -16 6Z', roast, 3) +
      line('M-12 3Q0 8 12 3', tones.cream[1], 3) +
      sear('M-6 -13L-1 -2M4 -13L9 -2', 3.4) +
      gloss('M-11 -4Q-11 -11 -6 -14', 3),
  );
/**
 * Caps are about 32 wide and stand 31 apart, so their edges just meet.
 */
export const mushrooms = () => [-31, 0, 31].map(mushroom).join('');

/**
 * Arms and fin are painted before the body, which covers the places where they begin. Arms and fin
 * are drawn twice, dark and then lighter and 1 higher, which leaves a dark lower edge. The body
 * passes its own three colours from light to dark, the order in which tones are kept.
 */
export const squid = () =>
  line('M22 -8Q40 -16 46 -8M22 0Q38 0 44 6M22 8Q34 14 36 20M22 -3Q40 -8 50 2', '#c9502f', 6) +
  line('M22 -9Q38 -16 45 -9M22 -1Q36 -1 43 5M22 7Q33 12 35 18', tones.orange[0], 3.4) +
  path('M-26 -3L-46 -19Q-52 0 -46 21L-26 5Z', '#c9502f') +
  path('M-26 -4L-45 -18Q-49 0 -45 16L-26 2Z', '#f4a06c') +
  lump('M-44 1Q-24 -19 22 -15Q30 0 22 16Q-24 20 -44 1Z', ['#ffc79a', '#f6a875', '#c9502f'], 3.4) +
  sear('M-22 -9L-17 11M-8 -13L-3 13M7 -14L12 13', 4) +
  gloss('M-30 -5Q-14 -13 2 -13', 3.2);

/**
 * The brown glaze has one fixed colour for all dumplings; t colours only the ball below. The glaze
 * is written relative to x, with y fixed, so a dumpling can move sideways only.
 */
const dumpling = (x: number, t: typeof fried | readonly [string, string, string]) =>
  ball(x, 0, 17.5, t) +
  path(
    `M${x - 16} -6Q${x} -25 ${x + 16} -6Q${x + 9} 2 ${x + 4} -3Q${x} 8 ${x - 5} -2Q${x - 11} 4 ${x - 16} -6Z`,
    '#a4571f',
  ) +
  gloss(`M${x - 8} -8Q${x - 4} -12 ${x + 1} -12`, 2.8);
/**
 * A radius of 17.5 makes each 35 wide, and at 33 apart they press into each other by 2.
 */
export const dango = () => dumpling(-33, tones.pink) + dumpling(0, tones.cream) + dumpling(33, tones.lime);

/**
 * The fish looks to the left: its eye is at -34 and its tail at the right, painted first so that
 * the body hides the root. Lemon and herb follow outside the group, so they lie level while the
 * fish is turned by -7.
 */
export const trout = () =>
  group(
    0,
    -20,
    1,
    path('M26 0L48 -19Q43 0 48 19Z', roast[2]) +
      path('M26 -2L46 -18Q41 -2 46 13Z', roast[1]) +
      lump('M-46 2Q-34 -21 -2 -21Q22 -19 32 0Q20 19 -4 20Q-34 20 -46 2Z', roast) +
      path('M-42 4Q-30 16 -4 17Q16 16 28 3Q10 8 -8 8Q-28 8 -42 4Z', '#ffe3b0') +
      path('M-10 -22Q2 -32 14 -18Z', roast[2]) +
      line('M-25 -14Q-18 0 -25 12', roast[2], 3.4) +
      sear('M-12 -17L-5 3M3 -17L10 2M17 -12L22 0', 4.2) +
      disc(-34, -5, 3.6, 3.6, '#ffffff') +
      disc(-34, -5, 1.6, 1.6, '#43271a') +
      gloss('M-18 -16Q-10 -18 -4 -18', 3),
    -7,
  ) +
  lemon(-22, 3, 10.5) +
  lemon(-6, 6, 10.5) +
  herb(10, 10, 0.95);

/**
 * Crust, meat and pink middle are three outlines around the same x and y, each smaller than the
 * last. All points are written from x and y, so a slice moves without a group.
 */
const slice = (x: number, y: number) =>
  path(
    `M${x - 9} ${y + 15}Q${x - 16} ${y - 12} ${x} ${y - 17}Q${x + 15} ${y - 12} ${x + 9} ${y + 15}Q${x} ${y + 20} ${x - 9} ${y + 15}Z`,
    '#6b3320',
  ) +
  path(
    `M${x - 6} ${y + 12}Q${x - 11} ${y - 9} ${x} ${y - 13}Q${x + 10} ${y - 9} ${x + 6} ${y + 12}Q${x} ${y + 15} ${x - 6} ${y + 12}Z`,
    '#e8705c',
  ) +
  path(`M${x - 3} ${y + 8}Q${x - 6} ${y - 5} ${x} ${y - 8}Q${x + 5} ${y - 5} ${x + 2} ${y + 8}Z`, '#ff9a86');
/**
 * The uncut piece comes first, then the slices from left to right. Each step is 14 to the right
 * and 3 down, less than the width of a slice, so each leans on the one before. The leaves follow
 * the stalk line and point to its two sides by their angles.
 */
export const steak = () =>
  lump('M-44 -14Q-46 -42 -14 -44Q18 -48 24 -26Q26 -4 6 0Q-38 6 -44 -14Z', ['#b5663c', '#8c4526', '#5a2a18'], 7) +
  sear('M-34 -34L-18 -12M-20 -42L0 -14M-4 -46L16 -20', 5) +
  gloss('M-37 -27Q-34 -38 -22 -42', 4) +
  slice(8, -15) +
  slice(22, -12) +
  slice(36, -9) +
  line('M-24 -4Q-14 -10 2 -8', tones.green[2], 3) +
  leaf(-22, -4, -60, 0.55) +
  leaf(-14, -7, -70, 0.55) +
  leaf(-6, -8, -60, 0.55) +
  leaf(-16, -6, 40, 0.5) +
  leaf(-8, -7, 40, 0.5);

/**
 * The lighter block begins 2 higher and ends 3 higher than the dark one, which leaves a thick
 * lower edge.
 */
const chunk = (x: number, t: readonly [string, string, string]) =>
  block(x - 13, -16, 26, 35, 9, t[2]) +
  block(x - 13, -18, 26, 34, 9, t[1]) +
  sear(`M${x - 5} -10L${x + 6} 8`, 4) +
  gloss(`M${x - 7} -11V-3`, 3.4);
/**
 * Chunks are 26 wide and 32 apart, leaving gaps of 6, from 13 to 19 on the right. The onion at 16
 * reaches from 11.5 to 20.5 and comes last, so it closes the gap and overlaps both neighbours.
 */
export const peppers = () =>
  chunk(-32, tones.coral) +
  chunk(0, tones.yellow) +
  chunk(32, tones.green) +
  [-16, 16].map((x) => disc(x, 0, 4.5, 14, '#e9d5ea') + disc(x - 1, 0, 2.6, 12, '#ffffff')).join('');

/**
 * The pale face ends at 9 and the darker block below it at 15, so 6 units show as the thickness of
 * the slab.
 */
const slab = (x: number, y: number, angle: number) =>
  group(
    x,
    y,
    1,
    block(-25, -9, 50, 24, 6, tones.yellow[2]) +
      block(-25, -14, 50, 23, 6, '#fff0b8') +
      sear('M-15 -12L-10 7M-3 -12L2 7M9 -12L14 7', 4.4) +
      gloss('M-20 -10H-17', 3),
    angle,
  );
/**
 * The upper slab is painted first and the lower one over its bottom edge. The sauce follows both,
 * since it runs from the upper slab down onto the lower, and is slightly transparent.
 */
export const cheese = () =>
  slab(8, -36, -7) +
  slab(-9, -14, 5) +
  path(
    'M-10 -51Q10 -56 24 -48Q30 -36 25 -30Q21 -28 21 -36Q14 -42 12 -36Q12 -20 7 -21Q3 -22 4 -38Q-6 -40 -10 -51Z',
    tones.orange[1],
    0.92,
  ) +
  gloss('M-2 -48Q8 -51 16 -48', 2.8) +
  herb(28, 2, 0.9);

/**
 * Painted from back to front. The egg comes after the dark triangle because it lies over its base:
 * the white spans -42 to -18 and the base is near -30. Two equal ovals 2 apart give the egg its
 * thickness.
 */
export const oden = () =>
  // a fish ball, white radish, half an egg, jelly
  ball(-24, -36, 13, tones.cream) +
  block(-14, -59, 27, 34, 6, tones.cream[2]) +
  disc(-0.5, -56, 13.5, 6, '#ffffff') +
  disc(-0.5, -56, 8, 3.2, tones.cream[1]) +
  path('M10 -28L29 -62L44 -30Z', tones.slate[1]) +
  line('M21 -36h12M24 -44h7', tones.slate[0], 3) +
  disc(6, -29, 14, 11, tones.white[2]) +
  disc(6, -31, 14, 11, '#ffffff') +
  disc(7, -31, 7.5, 6, tones.orange[1]) +
  disc(5, -33, 2.6, 1.8, tones.yellow[0]) +
  line('M-33 -23l7 3M-18 -20l6 -2M24 -20l8 -3', tones.green[1], 3.6);

/**
 * side must be 1 or -1. It moves the claw to 31 or -31 and also scales it sideways, so one drawing
 * serves as both; any other value would distort it.
 */
const claw = (side: number) =>
  group(
    side * 31,
    -42,
    1,
    `<g transform="scale(${side} 1)">${
      line('M-12 20Q2 16 2 4', tones.coral[2], 7) +
      lump('M-6 4Q-14 -18 4 -24Q0 -12 7 -8Q8 -16 14 -20Q22 -2 8 8Q0 12 -6 4Z', tones.coral, 3) +
      gloss('M-3 -4Q-4 -12 0 -16', 2.8)
    }</g>`,
  );
/**
 * Three legs in one path. Here side multiplies each x instead of mirroring a group: the first leg
 * ends at 44 for 1 and at -44 for -1.
 */
const legs = (side: number) =>
  line(
    `M${side * 20} -12Q${side * 38} -18 ${side * 44} -6M${side * 20} -7Q${side * 36} -8 ${side * 39} 4M${side * 18} -2Q${side * 28} 0 ${side * 29} 9`,
    tones.coral[2],
    5.5,
  );
/**
 * Legs and claws go first so that the shell hides where they start; the legs begin at 20 while the
 * shell reaches to 32. The lighter belly must follow the shell and the spots follow both.
 */
export const crab = () =>
  legs(-1) +
  legs(1) +
  claw(-1) +
  claw(1) +
  lump('M-32 -12Q-32 -36 0 -37Q32 -36 32 -12Q22 6 0 6Q-22 6 -32 -12Z', tones.coral) +
  path('M-32 -13Q-24 3 0 3Q24 3 32 -13Q20 -7 0 -7Q-20 -7 -32 -13Z', tones.orange[0]) +
  crumbs(
    [
      [-12, -26],
      [0, -30],
      [12, -26],
      [-4, -19],
      [7, -19],
    ],
    tones.orange[0],
    2.8,
  ) +
  gloss('M-24 -22Q-21 -32 -10 -36', 3.6) +
  lemon(0, 6, 10) +
  herb(14, 10, 0.8);

/**
 * The pan is built from ovals: the same one at -7 and at -13 leaves 6 units of wall, and smaller
 * ones on top hold the rice. Whatever is scattered must stay inside the oval of 40 by 16.5 around
 * (0, -17). The crumb at (34, -12) does: 0.72 + 0.09 is below 1. Shrimps are the ones used on
 * sticks, made smaller, the second turned by 150.
 */
export const paella = () =>
  block(-53, -17, 20, 11, 5, tones.slate[2]) +
  block(33, -17, 20, 11, 5, tones.slate[2]) +
  disc(0, -7, 46, 21, tones.slate[2]) +
  disc(0, -13, 46, 21, tones.slate[0]) +
  disc(0, -13, 42, 18, tones.slate[2]) +
  disc(0, -15, 40, 17, tones.yellow[2]) +
  disc(0, -17, 40, 16.5, tones.yellow[1]) +
  crumbs(
    [
      [-30, -16],
      [-18, -26],
      [-2, -6],
      [14, -8],
      [30, -20],
      [4, -22],
      [-24, -9],
      [22, -27],
      [34, -12],
    ],
    tones.yellow[0],
    2.6,
  ) +
  crumbs(
    [
      [-10, -12],
      [20, -16],
      [-30, -22],
      [8, -4],
      [-4, -29],
      [33, -17],
    ],
    tones.green[1],
    3,
  ) +
  crumbs(
    [
      [-20, -16],
      [10, -13],
      [27, -9],
    ],
    tones.coral[1],
    3,
  ) +
  group(
    -22,
    -22,
    1,
    path('M-12 4Q-10 -14 8 -14Q12 0 -2 6Z', tones.navy[2]) + path('M-8 2Q-6 -10 6 -11Q7 -1 -2 3Z', tones.orange[0]),
    -16,
  ) +
  shrimp(3, -24, 0.86, 6) +
  shrimp(-6, -8, 0.66, 150) +
  group(
    27,
    -21,
    1,
    path('M-11 5A12 12 0 0 1 11 -5Z', tones.yellow[2]) + path('M-8 4A9 9 0 0 1 8.500 -4Z', '#fff6c9'),
    12,
  );

/**
 * The stalk is painted first and tucked under the fruit. Skin, pale rim and roasted face then
 * shrink inwards, so the skin shows as a border. The scoring and the seeds lie on the face and
 * have to come after it; the green flakes are outside the group and ignore its turn.
 */
export const eggplant = () =>
  group(
    0,
    -20,
    1,
    path('M34 -7Q44 -14 50 -9M34 -3Q36 -16 28 -15Q34 6 27 16Q38 12 38 3Z', tones.green[1]) +
      line('M35 0L49 -6', tones.green[2], 7) +
      path('M-44 4Q-46 -20 -18 -22Q10 -22 32 -12Q38 0 32 12Q6 26 -18 25Q-42 24 -44 4Z', tones.plum[2]) +
      path('M-41 0Q-42 -19 -18 -20Q10 -20 30 -11Q35 0 30 8Q6 19 -18 19Q-39 18 -41 0Z', '#f6cf8a') +
      path('M-35 0Q-36 -14 -17 -15Q8 -15 25 -8Q28 0 25 5Q4 13 -17 13Q-34 13 -35 0Z', '#c46a2c') +
      line('M-28 -11L-8 12M-12 -14L8 11M6 -13L20 5M-30 6L-10 -15M-14 12L10 -13M4 11L22 -7', '#f2a54c', 2.6) +
      crumbs(
        [
          [-22, -3],
          [-10, 1],
          [2, -5],
          [13, 1],
          [-16, 8],
          [-4, -10],
          [20, -3],
        ],
        '#fff6df',
        2,
      ) +
      gloss('M-30 -4Q-28 -11 -20 -12', 3),
    -14,
  ) + line('M-6 -23l8 2M4 -15l-7 3M14 -27l5 4', tones.green[1], 3.2);

/**
 * Five leaves fan out around (0, -50), from -66 to 40 degrees, with the two greens alternating by
 * index. They go before the fruit, whose top at -55 covers their lower ends. The cross lines are
 * painted before the dark sauce, so that it hides them where it runs down.
 */
export const pineapple = () =>
  [-66, -38, -12, 14, 40]
    .map((angle, i) =>
      group(0, -50, 1, path('M-6 4Q-8 -18 0 -31Q8 -18 6 4Z', i % 2 ? tones.green[0] : tones.green[1]), angle),
    )
    .join('') +
  lump('M-30 -24Q-30 -54 0 -55Q30 -54 30 -24Q30 6 0 8Q-30 6 -30 -24Z', tones.orange) +
  line('M-28 -34L10 4M-24 -46L24 2M-10 -52L30 -12M28 -34L-10 4M24 -46L-24 2M10 -52L-30 -12', tones.orange[2], 2.4) +
  path(
    'M-27 -40Q-20 -57 0 -58Q20 -57 27 -40Q27 -22 22 -22Q18 -22 18 -32Q12 -38 10 -30Q10 -6 4 -6Q-2 -6 -1 -28Q-7 -36 -10 -28Q-11 -15 -16 -15Q-21 -15 -20 -32Q-24 -32 -27 -40Z',
    '#a8521c',
  ) +
  path('M-22 -43Q-16 -53 0 -54Q18 -53 22 -42Q10 -36 0 -42Q-12 -36 -22 -43Z', '#e08a34') +
  gloss('M-15 -47Q-8 -51 0 -51', 3.2);

/**
 * The filling lies between two layers of husk: the rear ones are painted first, the front one
 * after filling and sauce, covering their lower part. The sauce must stay before the front husk,
 * or it would run over it. The band that ties it comes after the husk.
 */
export const tamale = () =>
  path('M-48 -14Q-40 -30 -24 -30L30 -34Q46 -32 50 -20Q40 -18 42 -8Q30 6 4 8Q-34 8 -48 -14Z', tones.pine[2]) +
  path('M-50 -18Q-38 -34 -22 -33L28 -37Q44 -36 50 -24Q36 -20 38 -12Q20 -4 0 -4Q-36 -2 -50 -18Z', tones.pine[0]) +
  line('M-42 -20Q-20 -28 30 -32M36 -30L46 -25', tones.pine[1], 2.6) +
  lump('M-32 -20Q-34 -40 -4 -42Q30 -46 32 -26Q32 -10 2 -8Q-28 -6 -32 -20Z', tones.yellow, 4) +
  crumbs(
    [
      [-24, -30],
      [-8, -16],
      [20, -38],
      [25, -24],
      [-14, -38],
    ],
    tones.yellow[0],
    2.6,
  ) +
  path('M-20 -36Q-6 -48 8 -46Q24 -46 22 -36Q18 -28 12 -34Q8 -22 2 -24Q-2 -34 -8 -30Q-18 -26 -20 -36Z', tones.coral[1]) +
  gloss('M-12 -38Q-4 -43 4 -42', 2.8) +
  path('M-50 -16Q-30 -6 2 -8Q30 -10 43 -20Q42 2 22 9Q0 15 -24 9Q-42 2 -50 -16Z', tones.pine[1]) +
  line('M-40 -8Q-20 6 6 4Q26 2 38 -10M-30 2Q-12 10 8 9', tones.pine[2], 2.6) +
  block(-6, -9, 11, 22, 4, tones.green[1]) +
  line('M4 -34l7 -4M-4 -41l4 4M12 -42l-2 5', tones.green[1], 3);

/**
 * Twelve discs stand every 30 degrees on a circle of radius r. All shadows are painted before the
 * first white disc; in a single loop each shadow would fall on the disc before it. With r 18 the
 * centres are 9.3 apart and the discs 10.8 wide, so the edge closes; from about 21 gaps would
 * appear. The pink spiral has a fixed size and does not grow with r.
 */
const swirl = (x: number, y: number, r: number) =>
  sum(12, (i) =>
    disc(x + r * Math.cos((i * Math.PI) / 6) + 3, y + r * Math.sin((i * Math.PI) / 6) + 3, 5.6, 5.6, '#cfc3c9'),
  ) +
  sum(12, (i) => disc(x + r * Math.cos((i * Math.PI) / 6), y + r * Math.sin((i * Math.PI) / 6), 5.4, 5.4, '#ffffff')) +
  disc(x, y, r + 1, r + 1, '#ffffff') +
  line(`M${x} ${y}q4 -7 8 -1q3 9 -7 11q-13 1 -13 -12q1 -14 16 -14q11 1 13 10`, tones.pink[1], 5);
/**
 * The left slice is larger and painted second, so it lies in front of the right one. The two
 * leaves share one root and differ in angle.
 */
export const fishCake = () =>
  swirl(17, -33, 18) + swirl(-16, -22, 19.5) + leaf(24, 6, -30, 0.9) + leaf(24, 6, -66, 0.8, tones.leaf);

/**
 * Only the x of each pair is used; the cuts share one height. A cut is turned by 18 within a loaf
 * turned by -20, so it ends up almost upright, at -2. Flakes and gloss come after the cuts, so
 * that the butter does not cover them.
 */
export const garlicBread = () =>
  group(
    0,
    -23,
    1,
    block(-46, -15, 92, 36, 18, roast[2]) +
      block(-46, -19, 92, 36, 18, fried[2]) +
      block(-44, -19, 88, 22, 11, fried[1]) +
      each(
        [
          [-27, 0],
          [-9, 0],
          [9, 0],
          [27, 0],
        ],
        (x) => group(x, -2, 1, disc(0, 0, 5.5, 17, '#fff0c0') + disc(1, 0, 2.6, 12, tones.yellow[1]), 18),
      ) +
      line('M-31 -6l4 3M-25 6l4 -3M-12 -8l4 3M-7 5l4 -2M6 -7l4 3M11 5l4 -3M24 -7l4 3M29 4l4 -2', tones.green[1], 3.2) +
      gloss('M-37 -10Q-36 -14 -32 -15', 3),
    -20,
  );

/**
 * The straw is painted before the glass, so the glass covers its lower part. The ice is partly
 * transparent and lets the drink show through. Stick and shade of the umbrella share a group and
 * tip together by 10.
 */
export const punch = () =>
  line('M6 -40L18 -74L28 -76', tones.coral[1], 4.5) +
  group(0, 0, 1.1, glass(tones.yellow[1], tones.coral[1])) +
  block(-9, -36, 12, 11, 3, '#ffffff', 0.6) +
  block(2, -25, 11, 10, 3, '#ffffff', 0.5) +
  lemon(-22, -52, 12, tones.orange) +
  group(
    0,
    -56,
    1,
    line('M3 14L-2 -12', tones.wood[2], 2.6) +
      path('M-22 -6Q-14 -24 -1 -24Q14 -24 20 -6Q14 -10 9 -6Q4 -10 -1 -6Q-6 -10 -11 -6Q-16 -10 -22 -6Z', tones.pink[1]) +
      path('M-11 -6Q-10 -20 -1 -24Q8 -20 9 -6Q4 -10 -1 -6Q-6 -10 -11 -6Z', tones.cream[0]),
    10,
  );

/**
 * The lid stands behind and is painted first. The ribs go in pairs from the outside inwards, at 23
 * and 13 to each side of -7, and the middle one last, so each overlaps its outer neighbour. Rim,
 * wall and soup are ovals that shrink from 27 to 21; the soup must be the last of them to seem to
 * lie inside.
 */
export const pumpkinSoup = () =>
  group(
    32,
    -6,
    0.86,
    path('M-17 8Q-15 -9 0 -10Q15 -9 17 8Q0 14 -17 8Z', tones.orange[2]) +
      path('M-15 5Q-13 -9 0 -10Q13 -9 15 5Q0 10 -15 5Z', tones.orange[1]) +
      line('M-6 7Q-7 -4 -1 -9M6 7Q7 -4 1 -9', tones.orange[2], 2) +
      line('M0 -9Q0 -16 6 -18', tones.green[2], 5),
    18,
  ) +
  disc(-30, -22, 18, 24, tones.orange[2]) +
  disc(16, -22, 18, 24, tones.orange[2]) +
  disc(-20, -21, 18, 27, tones.orange[1]) +
  disc(6, -21, 18, 27, tones.orange[1]) +
  disc(-7, -21, 13, 26.5, tones.orange[0]) +
  line('M-20 -36Q-25 -18 -18 2M6 -36Q11 -18 4 2', tones.orange[2], 2.4, 0.8) +
  disc(-7, -45, 27, 9, tones.orange[2]) +
  disc(-7, -46, 24, 7.5, '#fff0c0') +
  disc(-7, -45, 21, 6, tones.yellow[2]) +
  line('M-18 -45Q-12 -49 -5 -46T7 -45', '#fff6df', 3) +
  leaf(-9, -45, -50, 0.7) +
  leaf(-8, -45, 10, 0.6) +
  gloss('M-36 -28Q-36 -36 -31 -40', 3.6);

/**
 * The toasted top follows the corners of the white block and runs down in drips. The darker spot
 * is partly transparent and lies on the toasted part, so it has to come after it.
 */
const marshmallow = (x: number) =>
  block(x - 13, -15, 26, 33, 9, tones.cream[2]) +
  block(x - 13, -17, 26, 32, 9, '#fffaf0') +
  path(
    `M${x - 13} -5V-9Q${x - 12} -17 ${x - 4} -17H${x + 4}Q${x + 12} -17 ${x + 13} -9V-3Q${x + 8} 4 ${x + 4} -3Q${x - 1} 3 ${x - 5} -4Q${x - 10} 2 ${x - 13} -5Z`,
    roast[1],
  ) +
  path(`M${x - 9} -12Q${x} -17 ${x + 9} -12Q${x + 6} -7 ${x} -8Q${x - 6} -7 ${x - 9} -12Z`, roast[2], 0.75) +
  gloss(`M${x - 8} 4V9`, 3);
/**
 * At 31 apart and 26 wide they leave 5 units between them, unlike the dumplings, which touch.
 */
export const marshmallows = () => marshmallow(-31) + marshmallow(0) + marshmallow(31);

/** Carved like a lantern, with cheese for a candle. */
const pepperLantern = (x: number, t: Tones) =>
  group(
    x,
    -2,
    1,
    lump('M-17 -8Q-20 -34 -9 -37Q0 -33 9 -37Q20 -34 17 -8Q14 6 7 5Q0 2 -7 5Q-14 6 -17 -8Z', t) +
      path(
        'M-10 -24Q-6 -30 -2 -24L-3 -17H-9ZM2 -24Q6 -30 10 -24L9 -17H3ZM-10 -10Q0 -4 10 -10Q8 0 0 0Q-8 0 -10 -10Z',
        '#fff3b0',
      ) +
      path('M-8 -20H-4V-17H-8ZM4 -20H8V-17H4ZM-6 -5Q0 -2 6 -5Q4 -1 0 -1Q-4 -1 -6 -5Z', tones.orange[0]) +
      path('M-12 -37Q0 -48 12 -37Q0 -32 -12 -37Z', t[0]) +
      line('M0 -42Q-1 -50 5 -53', tones.green[2], 4.5) +
      gloss('M-14 -14Q-15 -24 -12 -30', 3),
  );
/**
 * The middle one is painted last to stand in front. Its group enlarges the offset of -2 inside the
 * lantern as well: 4 - 2 * 1.12 puts it at about 1.8, some 4 units lower than the outer two.
 */
export const pepperLanterns = () =>
  pepperLantern(-28, tones.yellow) + pepperLantern(28, tones.lime) + group(0, 4, 1.12, pepperLantern(0, tones.coral));

/** Three strawberries in a boat. None of them can row. */
export const bananaCanoe = () =>
  path('M-46 -34Q-44 -20 -30 -14Q0 -4 30 -14Q44 -20 47 -36Q34 -26 0 -25Q-34 -26 -46 -34Z', '#7c4520') +
  each(
    [
      [-21, -29],
      [0, -26],
      [21, -29],
    ],
    (x, y) =>
      path(
        `M${x - 9} ${y - 8}Q${x} ${y - 17} ${x + 9} ${y - 8}Q${x + 9} ${y + 6} ${x} ${y + 10}Q${x - 9} ${y + 6} ${x - 9} ${y - 8}Z`,
        '#e8452f',
      ) +
      disc(x - 3.5, y - 4, 1.8, 2.4, ink) +
      disc(x + 3.5, y - 4, 1.8, 2.4, ink) +
      leaf(x, y - 11, -40, 0.5) +
      leaf(x, y - 11, -140, 0.5),
  ) +
  line('M41 -48L30 -12', tones.wood[1], 4) +
  path('M37 -47Q35 -62 44 -66Q51 -60 45 -45Q41 -43 37 -47Z', tones.wood[1]) +
  lump(
    'M-49 -40Q-54 -36 -49 -24Q-38 6 0 7Q38 6 50 -26Q54 -38 48 -42Q42 -30 30 -23Q0 -12 -30 -23Q-42 -29 -49 -40Z',
    tones.yellow,
  ) +
  sear('M-32 -14L-24 -2M-12 -9L-6 4M28 -13L24 -4') +
  gloss('M-44 -24Q-38 -14 -28 -8', 3.4);

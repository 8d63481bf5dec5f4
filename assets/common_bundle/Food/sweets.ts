// What the truck bakes, freezes and sweetens. Each stands at 0, 0.
import { each } from '../World/materials';
import { block, disc, group, ink, line, path, sum, type Tones, tones } from '../World/paint';
import { ball, crumbs, fried, gloss, heart, herb, lump, roast } from './serve';

/**
 * The berry is drawn round its own middle, from about 18 above the given point to 12 below, so x
 * and y place its centre and not its foot. The darker outline goes first and the red one lies 1 to
 * 3 higher, which leaves a shaded rim below. The leaves come last to cover the top edge.
 */
const strawberry = (x: number, y: number, size = 1, angle = 0) =>
  group(
    x,
    y,
    size,
    path('M0 12Q-14 0 -11 -9Q-6 -15 0 -12Q6 -15 11 -9Q14 0 0 12Z', tones.coral[2]) +
      path('M0 9Q-13 -1 -11 -10Q-6 -15 0 -12Q6 -15 11 -10Q12 -1 0 9Z', '#f0463f') +
      crumbs(
        [
          [-5, -5],
          [4, -6],
          [0, 1],
        ],
        tones.yellow[0],
        1.3,
      ) +
      path('M0 -12Q-9 -10 -10 -15Q-4 -18 0 -15Q4 -18 10 -15Q9 -10 0 -12Z', tones.green[1]),
    angle,
  );

/** Whipped cream. */
const puff = (x: number, y: number, r: number, t: Tones = tones.white) =>
  disc(x, y, r, r * 0.86, t[2]) + disc(x - r * 0.08, y - r * 0.16, r * 0.94, r * 0.78, t[0]);

/**
 * One popped kernel. i is the place in the list that each hands over, and here it picks just the
 * colour.
 */
const kernel = (x: number, y: number, i: number) => {
  // A remainder of 0 counts as false, so i = 0, 3, 6 and 9 come out yellow and the rest cream.
  const t = i % 3 ? tones.cream : tones.yellow;
  // Later shapes paint over earlier ones: two shaded discs, the same pair a little higher in the
  // middle tone, a light one on top, and a small dark dimple last.
  return (
    disc(x - 5, y + 2, 7, 6.5, t[2]) +
    disc(x + 5, y + 2, 7, 6.5, t[2]) +
    disc(x - 5, y, 7, 6.5, t[1]) +
    disc(x + 5, y - 1, 7, 6.5, t[1]) +
    disc(x, y - 5, 7.5, 6.5, t[0]) +
    disc(x + 1, y, 2.6, 2.2, t[2])
  );
};

/**
 * The heap of eleven runs roughly from the top down, so lower kernels overlap the ones behind
 * them. Its lowest centre is at y = -33, and no container is drawn here. The two loose kernels
 * near y = 0 pass i by hand: 1 gives cream, 0 gives yellow.
 */
export const popcorn = () =>
  each(
    [
      [0, -66],
      [-14, -57],
      [14, -57],
      [-25, -45],
      [0, -52],
      [25, -45],
      [-13, -41],
      [13, -41],
      [-24, -33],
      [0, -35],
      [24, -33],
    ],
    kernel,
  ) +
  kernel(-38, -1, 1) +
  kernel(37, 3, 0);

/**
 * The stack is built from the bottom up, 10 apart, so that each pancake covers the back of the one
 * below. (i % 2) * 3 - 1 shifts them by -1, 2, -1, 2, -1 to make the pile uneven. The join
 * matters: adding the bare array to a string would put commas between the shapes. Syrup, butter
 * and fruit follow, as they must lie on top.
 */
export const pancakes = () =>
  [0, -10, -20, -30, -40]
    .map((y, i) =>
      group(
        (i % 2) * 3 - 1,
        y,
        1,
        disc(0, -2, 37, 11, roast[2]) + disc(0, -5, 37, 11, fried[1]) + disc(0, -7, 36, 10, roast[1]),
      ),
    )
    .join('') +
  disc(0, -48, 32, 8, roast[0]) +
  path(
    'M-26 -50Q0 -60 26 -49Q34 -42 33 -28Q32 -22 28 -25Q27 -36 20 -37Q16 -36 16 -24Q15 -12 10 -13Q5 -14 6 -30Q4 -37 -4 -36Q-10 -35 -11 -28Q-14 -24 -17 -28Q-17 -37 -24 -38Q-32 -42 -26 -50Z',
    '#b3591a',
  ) +
  path('M-22 -50Q0 -57 22 -49Q26 -44 14 -43Q-2 -40 -20 -43Q-26 -46 -22 -50Z', '#dd8430') +
  group(0, -52, 1, block(-11, -4, 22, 10, 3, tones.yellow[1]) + block(-11, -9, 22, 9, 3, '#fff3b0'), -5) +
  strawberry(-30, 1, 0.72, -14) +
  ball(31, 4, 6, tones.navy) +
  ball(22, 8, 6, tones.navy);

/**
 * The grid lines run past the heart and are cut to it by the clip path. Its 'red' does not show,
 * since a clip uses the shape and not the paint. The id "waffle" is shared by the whole SVG
 * document, so a different clip there must not take the same name. The thin light lines are the
 * upright bars moved 2 to the right, as a lit edge.
 */
export const waffle = () =>
  group(
    0,
    -35,
    1,
    path(heart, roast[2]) +
      group(0, -4, 1, path(heart, roast[1])) +
      group(0, -5, 0.86, path(heart, fried[1])) +
      `<clipPath id="waffle">${path(heart, 'red')}</clipPath><g clip-path="url(#waffle)">${line('M-24 -34V26M-8 -34V30M8 -34V30M24 -34V26M-40 -18H40M-40 -3H40M-40 12H40', roast[1], 4)}${line('M-22 -34V26M-6 -34V30M10 -34V30M26 -34V26', roast[0], 1.2)}</g>`,
    0,
  ) +
  puff(-8, -12, 13) +
  puff(9, -11, 12) +
  puff(0, -21, 11) +
  strawberry(1, -29, 0.86, 8) +
  herb(20, -8, 0.6);

/**
 * The loop leaves the top at x = 4, runs down the right side to 0, 0 and comes back up the left
 * side to x = -4. It stays open at the top, where the two strands of ends take over.
 */
const knot = 'M4 -42C14 -66 43 -58 43 -35C43 -9 18 0 0 0C-18 0 -43 -9 -43 -35C-43 -58 -14 -66 -4 -42';

/**
 * Two mirrored strands that cross at x = 0. The string begins with its own M, so it can be joined
 * straight onto knot as further pieces of one path.
 */
const ends = 'M-6 -44C0 -30 14 -22 19 -5M6 -44C0 -30 -14 -22 -19 -5';

export const pretzel = () =>
  group(
    0,
    -9,
    1,
    group(0, 3, 1, line(knot + ends, '#6f3718', 14)) +
      line(knot, '#a85a26', 13.5) +
      group(0, -2.5, 1, line(knot, '#c9763a', 7)) +
      line('M6 -44C0 -30 -14 -22 -19 -5', '#6f3718', 14) +
      line('M6 -45C0 -31 -14 -23 -19 -7', '#b96a30', 11) +
      line('M-6 -44C0 -30 14 -22 19 -5', '#6f3718', 14) +
      line('M-6 -45C0 -31 14 -23 19 -7', '#c9763a', 11) +
      crumbs(
        [
          [-36, -46],
          [-41, -30],
          [-31, -12],
          [35, -48],
          [41, -32],
          [30, -13],
          [0, -2],
          [-24, -54],
          [22, -56],
          [-2, -34],
          [11, -20],
          [-10, -21],
        ],
        '#ffffff',
        2.6,
      ) +
      gloss('M-34 -52Q-28 -58 -20 -57', 2.8),
  );

/**
 * The hole is painted and not cut out, so nothing behind it shows through. Its dark disc reaches
 * up to y = -14 and the cream one to -8.5, which leaves a shaded crescent at the top. Sprinkles
 * take colour from i % 3 and turn from i * 47: number 4 is white and stands at 188 degrees. The
 * colour list must keep three entries, or the remainder and the ! no longer fit.
 */
export const doughnut = () =>
  group(
    0,
    -29,
    1,
    disc(0, 4, 39, 31, roast[2]) +
      disc(0, 1, 39, 31, fried[1]) +
      path(
        'M-37 -2Q-38 -33 0 -34Q38 -33 37 -2Q35 11 28 6Q22 2 19 10Q14 20 8 12Q2 6 -4 14Q-10 21 -15 11Q-20 4 -26 9Q-35 12 -37 -2Z',
        tones.blue[1],
      ) +
      path('M-35 -8Q-32 -33 0 -34Q30 -33 35 -9Q18 -27 0 -26Q-20 -27 -35 -8Z', tones.blue[0]) +
      disc(0, -5, 13, 9, roast[2]) +
      disc(0, -2, 11, 6.5, tones.cream[2]) +
      each(
        [
          [-24, -8],
          [-17, -22],
          [2, -27],
          [20, -21],
          [27, -6],
          [-12, 6],
          [12, 5],
          [-29, 1],
          [10, -18],
          [-6, -19],
        ],
        (x, y, i) =>
          group(x, y, 1, block(-4, -1.7, 8, 3.4, 1.7, [tones.yellow[0], '#ffffff', tones.pink[0]][i % 3]!), i * 47),
      ) +
      gloss('M-30 -14Q-26 -24 -18 -28', 3.4),
  );

/**
 * A dark silhouette comes first and five segments are laid over it, lightest in the middle. The
 * right-hand segments mirror the left-hand ones in x, so a change to one side needs the same
 * change on the other with the signs turned.
 */
export const croissant = () =>
  group(
    0,
    -19,
    1,
    path('M-46 20Q-54 -4 -34 -16Q0 -42 34 -16Q54 -4 46 20Q36 24 26 17Q0 8 -26 17Q-36 24 -46 20Z', roast[2]) +
      path('M-46 16Q-53 -6 -34 -15L-20 12Q-34 20 -46 16Z', roast[1]) +
      path('M-37 -14Q-32 -27 -17 -29L-8 7Q-18 9 -25 14Z', fried[1]) +
      path('M-20 -29Q0 -40 20 -29L11 6Q0 4 -11 6Z', roast[0]) +
      path('M17 -29Q32 -27 37 -14L25 14Q18 9 8 7Z', fried[1]) +
      path('M34 -15Q53 -6 46 16Q34 20 20 12Z', roast[1]) +
      line('M-33 -9L-24 9M-16 -22L-11 4M16 -22L11 4M33 -9L24 9', roast[2], 2.6, 0.7) +
      gloss('M-10 -29Q0 -33 9 -29M-32 -18Q-28 -22 -23 -24M25 -24L31 -19', 3.4),
  );

/**
 * Icing is drawn twice, a shaded copy first and a white one 2 to 4 higher, so that a soft edge
 * shows below the drips. The berry slices drop from y = -21 to -17 because the white filling
 * slopes the same way. The cream passes its own tones to give pink shade: puff reads entries 0 and
 * 2, so the middle one has no effect.
 */
export const cloudCake = () =>
  path('M-40 -8L-40 -44L30 -50L42 -14V2L-32 4Z', fried[2]) +
  path('M-40 -40L38 -34V3L-36 4Q-40 4 -40 0Z', fried[0]) +
  path('M-40 -26L38 -22V-12L-40 -15Z', '#ffffff') +
  each(
    [
      [-30, -21],
      [-14, -20],
      [2, -19],
      [18, -18],
      [32, -17],
    ],
    (x, y) => disc(x, y, 5.5, 4.6, '#f0463f') + disc(x, y, 2.4, 2, '#ffb3a8'),
  ) +
  path(
    'M-42 -40L4 -58L42 -36Q40 -28 33 -32Q26 -24 18 -31Q10 -24 2 -32Q-6 -25 -13 -33Q-20 -27 -27 -35Q-36 -30 -42 -40Z',
    tones.white[2],
  ) +
  path(
    'M-42 -43L4 -60L42 -39Q38 -32 33 -35Q26 -28 18 -34Q10 -28 2 -35Q-6 -29 -13 -36Q-20 -31 -27 -38Q-36 -34 -42 -43Z',
    '#ffffff',
  ) +
  puff(-12, -50, 11, ['#ffffff', '#ffffff', '#ffd0da']) +
  puff(10, -54, 12, ['#ffffff', '#ffffff', '#ffd0da']) +
  puff(24, -45, 9, ['#ffffff', '#ffffff', '#ffd0da']) +
  strawberry(5, -65, 0.95, 6);

/**
 * The shaded swirl lies under a paler one that is slightly smaller at the right, so shade shows
 * there. The swirl ends at about y = -22 and nothing is drawn beneath it, which leaves the space
 * down to 0 empty. The wafer is painted last and so stands in front, tilted by 24.
 */
export const softIce = () =>
  path(
    'M-25 -27Q-30 -37 -20 -41Q-26 -51 -13 -54Q-15 -63 -5 -65Q2 -78 6 -82Q11 -72 5 -64Q16 -62 13 -53Q26 -50 20 -40Q31 -36 25 -27Q0 -18 -25 -27Z',
    tones.cream[2],
  ) +
  path(
    'M-25 -30Q-29 -38 -20 -42Q-25 -52 -13 -55Q-14 -63 -5 -66Q2 -78 6 -82Q9 -73 3 -66Q14 -63 10 -55Q22 -51 16 -43Q28 -38 21 -31Q0 -24 -25 -30Z',
    '#fffdf4',
  ) +
  line('M-18 -40Q0 -33 17 -42M-11 -53Q0 -48 11 -54M-4 -65Q1 -63 4 -65', tones.cream[2], 3) +
  group(
    23,
    -62,
    1,
    block(-4, -22, 9, 42, 3, fried[2]) +
      block(-4, -22, 6, 42, 3, fried[1]) +
      line('M-3 -12h7M-3 -2h7M-3 8h7', fried[2], 2),
    24,
  );

/**
 * The crust is a ring of 15 knobs, 24 degrees apart, since 6.283 is a full turn in radians. For i
 * = 5 the angle is 120 degrees and the lower knob sits at about -22.5, -8.4. The filling comes
 * after the knobs and hides their inner halves. The lattice is clipped to that same ellipse, so
 * both must change together, and the id "pie" has to stay unique in the SVG document. The second
 * direction of strips lies wholly over the first.
 */
export const applePie = () =>
  path('M-45 -22L-36 2Q0 10 36 2L45 -22Z', tones.teal[2]) +
  path('M-45 -22L-37 -1Q-6 5 24 1L32 -22Z', tones.teal[1]) +
  sum(15, (i) => disc(45 * Math.cos((i * 6.283) / 15), -24 + 18 * Math.sin((i * 6.283) / 15), 8, 6.5, roast[1])) +
  sum(15, (i) => disc(45 * Math.cos((i * 6.283) / 15), -26 + 18 * Math.sin((i * 6.283) / 15), 7, 5, fried[1])) +
  disc(0, -25, 41, 16, '#b5601c') +
  crumbs(
    [
      [-22, -26],
      [-4, -33],
      [14, -20],
      [26, -28],
      [-8, -17],
    ],
    tones.orange[0],
    5,
  ) +
  `<clipPath id="pie">${disc(0, -25, 41, 16, 'red')}</clipPath><g clip-path="url(#pie)">${line('M-46 -20L4 -50M-40 -8L28 -46M-22 -4L44 -38M4 -4L48 -26', roast[2], 8.5)}${line('M-46 -22L4 -52M-40 -10L28 -48M-22 -6L44 -40M4 -6L48 -28', fried[1], 7)}${line('M46 -20L-4 -50M40 -8L-28 -46M22 -4L-44 -38M-4 -4L-48 -26', roast[2], 8.5)}${line('M46 -22L-4 -52M40 -10L-28 -48M22 -6L-44 -40M-4 -6L-48 -28', fried[0], 7)}</g>` +
  group(0, -30, 0.3, path(heart, roast[2]) + group(0, -8, 1, path(heart, fried[1]))) +
  gloss('M-36 -14Q-35 -7 -32 -4', 3.2);

/**
 * The outer group neither moves nor scales; it is there to tilt the whole dessert by 3. The stalk
 * is drawn before the cherry, whose disc then hides its lower end.
 */
export const pudding = () =>
  group(
    0,
    0,
    1,
    path('M-24 -50L-35 -6Q-34 4 0 4Q34 4 35 -6L24 -50Z', tones.yellow[2]) +
      path('M-24 -50L-35 -8Q-32 0 -4 0Q20 0 25 -8L20 -50Z', tones.yellow[1]) +
      path(
        'M-25 -48Q-22 -57 0 -57Q22 -57 25 -48L29 -33Q25 -24 20 -32Q14 -38 11 -27Q6 -18 1 -28Q-4 -37 -9 -29Q-13 -20 -18 -28Q-23 -34 -28 -31Z',
        '#8a3d12',
      ) +
      disc(0, -50, 23, 6, '#b8601f') +
      gloss('M-26 -18Q-29 -10 -26 -6M-14 -52Q-6 -54 2 -54', 3.2) +
      puff(-5, -57, 9) +
      puff(6, -58, 8) +
      puff(0, -63, 7) +
      line('M2 -71Q4 -78 10 -80', tones.green[2], 2.2) +
      ball(1, -69, 6.5, ['#ff8f8f', '#e0333f', '#a51f30']),
    3,
  );

/**
 * It is painted from the foot upwards. The stem starts at y = -12 and the bowl reaches down to -8,
 * so the later bowl hides an overlap of 4 and no gap shows at the join. Fruit and herb follow the
 * bowl because they hang over its rim.
 */
export const shavedIce = () =>
  disc(0, 10, 21, 5, tones.blue[2], 0.7) +
  block(-4, -12, 8, 22, 3, '#d4f0f6') +
  disc(0, 9, 20, 4.5, '#d4f0f6') +
  path('M-36 -36Q-44 -54 -24 -58Q-18 -78 2 -78Q20 -78 26 -59Q44 -54 36 -36Z', '#bfe3f2') +
  path('M-36 -39Q-42 -54 -24 -58Q-18 -78 2 -78Q16 -78 20 -60Q36 -54 30 -39Z', '#f2fbff') +
  path(
    'M-25 -56Q-18 -78 2 -78Q20 -78 27 -57Q22 -48 17 -56Q11 -62 8 -52Q4 -40 -1 -50Q-5 -60 -11 -51Q-17 -44 -25 -56Z',
    tones.blue[1],
  ) +
  path('M-21 -60Q-14 -77 2 -77Q12 -76 17 -66Q0 -72 -21 -60Z', tones.blue[0]) +
  crumbs(
    [
      [-27, -46],
      [-8, -42],
      [14, -44],
      [28, -48],
    ],
    '#cfeaf5',
    2.6,
  ) +
  path('M-42 -38Q-38 -8 0 -8Q38 -8 42 -38Q0 -30 -42 -38Z', '#8ed3e6') +
  path('M-42 -39Q-38 -12 -4 -12Q28 -12 34 -36Q0 -32 -42 -39Z', '#c3ecf5') +
  gloss('M-34 -32Q-30 -21 -20 -17', 4) +
  strawberry(24, -40, 0.8, 14) +
  ball(12, -36, 5.5, tones.navy) +
  herb(34, -42, 0.5);

/**
 * The point given is near the foot: the stick runs from y - 17 to y + 2, so it sinks 2 into
 * whatever it stands on. The stripes use relative steps and move along with it. The flame's tip is
 * at y - 28.
 */
const candle = (x: number, y: number, color: string) =>
  block(x - 3, y - 17, 6, 19, 2.5, color) +
  line(`M${x - 2} ${y - 11}l4 -3M${x - 2} ${y - 4}l4 -3`, '#ffffff', 1.8) +
  disc(x, y - 22, 4, 6, '#ff9a2e') +
  disc(x, y - 20.5, 2, 3.4, '#fff1a8');

/**
 * The lower tier and its cream border come first, then the upper tier, then the candles. The puffs
 * sit lowest near the middle, y = 6, and higher at the sides, to follow the front curve of the
 * base. The middle candle is drawn last and 2 lower than the others, so it stands in front.
 */
export const birthdayCake = () =>
  path('M-41 -22V-4Q-38 8 0 8Q38 8 41 -4V-22Z', tones.pink[2]) +
  path('M-41 -22V-7Q-38 4 -6 4Q26 4 32 -7V-22Z', tones.pink[1]) +
  disc(0, -23, 41, 11, '#ffe3ea') +
  each(
    [
      [-36, -1],
      [-24, 3],
      [-11, 5],
      [3, 6],
      [17, 4.5],
      [30, 1],
    ],
    (x, y) => puff(x, y, 7),
  ) +
  path('M-27 -46V-28Q-24 -20 0 -20Q24 -20 27 -28V-46Z', tones.cream[2]) +
  path('M-27 -46V-30Q-24 -23 -4 -23Q16 -23 20 -30V-46Z', tones.cream[0]) +
  path(
    'M-27 -46Q0 -56 27 -46V-36Q23 -30 19 -37Q14 -42 11 -34Q6 -27 1 -35Q-4 -41 -8 -34Q-13 -28 -17 -36Q-22 -41 -27 -34Z',
    tones.coral[1],
  ) +
  disc(0, -47, 27, 7, tones.coral[0]) +
  candle(-13, -48, tones.teal[1]) +
  candle(13, -48, tones.plum[1]) +
  candle(0, -46, tones.yellow[1]) +
  crumbs(
    [
      [-30, -15],
      [-10, -11],
      [12, -11],
      [30, -15],
    ],
    tones.yellow[0],
    2.8,
  ) +
  crumbs(
    [
      [-20, -13],
      [2, -10],
      [22, -13],
    ],
    '#ffffff',
    2.8,
  );

/**
 * A scalloped round: ten knobs on a ring, then a disc that fills the centre. Heights are squeezed
 * to about 0.9 for a view from slightly above. With r = 26 the knobs reach 26 + 8.58, about 34.6,
 * to the side, while the disc ends at 27.6. Of the tones, entry 1 alone is used.
 */
const moon = (x: number, y: number, r: number, t: Tones) =>
  sum(10, (i) =>
    disc(x + r * Math.cos((i * 6.283) / 10), y + r * 0.9 * Math.sin((i * 6.283) / 10), r * 0.33, r * 0.32, t[1]),
  ) + disc(x, y, r * 1.06, r * 0.97, t[1]);

/**
 * The same round is drawn twice, 6 apart in height, and the darker lower copy becomes the side of
 * the cake. That is why the two tone lists differ in their middle entry. The petals are set 8.5
 * off the centre of their group, so turning by i * 45 walks the eight of them round a full circle.
 * The cut piece and its filling go on top at the right.
 */
export const moonCake = () =>
  moon(-10, -27, 26, [roast[0], roast[2], roast[2]]) +
  moon(-10, -33, 26, [roast[0], roast[1], roast[2]]) +
  disc(-10, -33, 23, 20, fried[1]) +
  disc(-10, -33, 19.5, 16.5, roast[1]) +
  disc(-10, -33, 17, 14, fried[1]) +
  sum(8, (i) => group(-10, -33, 1, disc(0, -8.5, 3.6, 5, roast[1]), i * 45)) +
  disc(-10, -33, 3.8, 3.4, fried[0]) +
  path('M6 -2L14 -24Q30 -30 44 -18L42 -2Q24 8 6 -2Z', roast[2]) +
  path('M6 -4L14 -24L42 -18L40 -4Q24 4 6 -4Z', '#6b2c1a') +
  path('M14 -24Q30 -34 44 -20L42 -14L12 -20Z', roast[1]) +
  disc(25, -8, 8.5, 7.5, tones.orange[2]) +
  disc(24, -9, 7.5, 6.5, tones.orange[0]) +
  gloss('M-30 -43Q-25 -51 -16 -53', 3);

/**
 * The rows give x, y, half width and half height for the swirls, widest first, so the smaller ones
 * land on top. The highlight is worked out from the row: for -2, -30, 36, 13 it starts at -27.2,
 * -32 and ends at 1.6, -39.88. A row needs its four numbers, because a missing one would pass the
 * ! and write NaN into the path.
 */
export const cupcake = () =>
  path('M-30 -30L-22 6Q0 12 22 6L30 -30Z', tones.plum[2]) +
  path('M-30 -30L-22 4Q-6 8 8 6L14 -30Z', tones.plum[1]) +
  line('M-20 -26L-15 5M-7 -26L-5 7M7 -26L5 7M20 -26L15 5', tones.plum[0], 3.4) +
  [
    [-2, -30, 36, 13],
    [0, -44, 28, 12],
    [1, -56, 19, 10],
    [2, -66, 10, 8],
  ]
    .map(
      ([x, y, rx, ry]) =>
        disc(x!, y! + 2, rx!, ry!, tones.pink[2]) +
        disc(x! - 1, y! - 1, rx! - 0.5, ry! - 1, tones.pink[1]) +
        line(
          `M${x! - rx! * 0.7} ${y! - 2}Q${x! - rx! * 0.3} ${y! - ry! * 0.8} ${x! + rx! * 0.1} ${y! - ry! * 0.76}`,
          tones.pink[0],
          3.4,
        ),
    )
    .join('') +
  crumbs(
    [
      [-24, -28],
      [18, -30],
      [-8, -42],
      [14, -45],
      [-10, -56],
    ],
    tones.yellow[0],
    2.6,
  ) +
  crumbs(
    [
      [-4, -28],
      [26, -26],
      [6, -54],
      [-20, -44],
    ],
    '#ffffff',
    2.6,
  ) +
  group(3, -73, 0.34, path(heart, '#c7263c') + group(0, -6, 1, path(heart, '#ef3f52')), 6);

/**
 * Drawn round its middle, from 15.5 above the point to 13.5 below. The filling goes between the
 * lower and the upper shell, and the two wavy lines then cover the seams. The waves are relative
 * steps, so they run on from their starting points.
 */
const macaron = (x: number, y: number, t: Tones) =>
  group(
    x,
    y,
    1,
    path('M-18 3Q-18 13 0 13.500Q18 13 18 3Z', t[2]) +
      block(-16, -2, 32, 7, 3.5, '#fff6df') +
      path('M-18 -2Q-18 -15 0 -15.500Q18 -15 18 -2Z', t[1]) +
      line('M-16 -2.500q2.700 3 5.400 0t5.400 0t5.400 0t5.400 0t5.400 0t5 0', t[0], 2.6) +
      line('M-15.500 5q2.600 2.600 5.200 0t5.200 0t5.200 0t5.200 0t5.200 0t5 0', t[1], 2.2) +
      gloss('M-11 -7Q-8 -11.500 -2 -11.800', 3),
  );

/**
 * A pyramid of three, two and one. Rows are 23 to 24 apart while a macaron is 29 high, so they
 * overlap and have to be drawn from the bottom up. In the bottom row the middle one follows its
 * neighbours and stands 3 lower, in front of them. The pale disc comes first to stay behind the
 * top piece.
 */
export const macarons = () =>
  disc(0, -66, 25, 19, tones.light[1], 0.5) +
  macaron(-29, -5, tones.pink) +
  macaron(29, -5, tones.lime) +
  macaron(0, -2, tones.blue) +
  macaron(-15, -28, tones.plum) +
  macaron(15, -28, tones.coral) +
  macaron(0, -52, tones.yellow) +
  disc(0, -71, 5, 5.5, tones.light[0]) +
  line('M-12 -76l-6 -4M0 -80v-5M12 -76l6 -4', tones.light[2], 3);

/**
 * Just x varies; the height is fixed to suit the truck's body. The wedge points at the centre of
 * its group, so the turns of 90 with a start of 20 place four stripes evenly, at a slant.
 */
const sweetWheel = (x: number) =>
  disc(x, 3, 11, 11, tones.coral[2]) +
  disc(x, 2, 10, 10, '#ffffff') +
  sum(4, (i) => group(x, 2, 1, path('M0 0L-4 -9.500Q0 -10.500 4 -9.500Z', tones.coral[1]), i * 90 + 20)) +
  disc(x, 2, 2.6, 2.6, tones.coral[0]);

/** The truck itself, with its awning, in icing. */
export const gingerbreadTruck = () =>
  group(
    0,
    -7,
    1,
    block(-42, -52, 62, 54, 6, roast[2]) +
      block(-42, -54, 60, 53, 6, roast[1]) +
      path('M18 -38H33Q38 -37 40 -28L43 -14V2H18Z', roast[2]) +
      path('M18 -40H31Q36 -39 38 -30L41 -16V-1H18Z', roast[1]) +
      path('M23 -34H30Q33 -33 34 -28L36 -20H23Z', tones.blue[0]) +
      line('M23 -34H30Q33 -33 34 -28L36 -20H23Z', '#ffffff', 2.4) +
      block(-34, -34, 44, 17, 3, tones.yellow[0]) +
      line('M-34 -34H10V-17H-34Z', '#ffffff', 2.4) +
      sum(6, (i) => path(`M${-38 + i * 9} -42h9v9q-4.500 6 -9 0Z`, i % 2 ? '#ffffff' : tones.coral[1])) +
      line('M-36 -8q4 -5 8 0t8 0t8 0t8 0t8 0t8 0', '#ffffff', 2.6) +
      path(
        'M-46 -52Q-46 -62 -34 -62H12Q24 -62 23 -52Q21 -46 17 -51Q12 -44 7 -51Q1 -43 -5 -51Q-10 -45 -15 -51Q-21 -43 -27 -51Q-32 -45 -37 -51Q-44 -45 -46 -52Z',
        '#ffffff',
      ) +
      each(
        [
          [-32, -57],
          [-16, -57],
          [0, -57],
        ],
        (x, y, i) => ball(x, y - 5, 5, [tones.coral, tones.lime, tones.yellow][i]!),
      ) +
      disc(38, -7, 3, 3, tones.yellow[0]) +
      sweetWheel(-25) +
      sweetWheel(25),
  );

/**
 * The wings are drawn first, so the body covers their lower parts. The angle turns the insect as a
 * whole, stripes included.
 */
const bee = (x: number, y: number, angle: number) =>
  group(
    x,
    y,
    1,
    disc(-2, -6, 4, 5, '#ffffff', 0.85) +
      disc(4, -6, 4, 5, '#ffffff', 0.85) +
      disc(0, 0, 8, 5.5, tones.yellow[1]) +
      line('M-2 -4.500V4.500M3 -4V4', ink, 2.4),
    angle,
  );

/** Rings of sponge under honey, with a door for those who knock. */
export const beehiveCake = () =>
  lump('M-35 2Q-42 -12 -34 -18H34Q42 -12 35 2Q0 10 -35 2Z', fried) +
  lump('M-31 -14Q-37 -28 -29 -33H29Q37 -28 31 -14Q0 -6 -31 -14Z', fried) +
  lump('M-25 -29Q-31 -42 -22 -47H22Q31 -42 25 -29Q0 -22 -25 -29Z', fried) +
  lump('M-18 -43Q-21 -60 0 -62Q21 -60 18 -43Q0 -36 -18 -43Z', fried) +
  path(
    'M-19 -51Q-15 -67 0 -67Q15 -67 19 -51Q22 -35 17 -35Q13 -35 13 -43Q8 -48 6 -41Q7 -24 2 -24Q-3 -24 -3 -40Q-7 -47 -10 -41Q-11 -31 -15 -31Q-21 -33 -19 -51Z',
    tones.orange[1],
  ) +
  gloss('M-10 -57Q-6 -62 1 -62') +
  path('M-9 1V-8Q-9 -17 0 -17Q9 -17 9 -8V1Q0 3 -9 1Z', '#8a4a1c') +
  bee(-34, -46, -16) +
  bee(37, -36, 14);

/** Two scoops, who keep their hat on. */
export const snowman = () =>
  line('M-18 -42L-37 -54M-31 -50L-33 -58M18 -42L37 -52M31 -49L35 -57', roast[2], 3.4) +
  ball(0, -37, 21, tones.white) +
  path('M-15 -52Q0 -45 15 -52L14 -46Q0 -39 -14 -46ZM8 -47L16 -34L9 -32L3 -44Z', tones.coral[1]) +
  ball(0, -61, 14, tones.white) +
  each(
    [
      [-5, -63],
      [5, -63],
      [-1, -36],
      [-1, -28],
    ],
    (x, y) => disc(x, y, 2.2, 2.4, ink),
  ) +
  path('M0 -60L14 -56L0 -55Z', tones.orange[1]) +
  disc(0, -73, 13, 3.6, roast[2]) +
  block(-8, -85, 16, 12, 3, roast[2]) +
  line('M-8 -76H8', tones.coral[1], 3);

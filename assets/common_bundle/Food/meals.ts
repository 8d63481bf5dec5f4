// What the truck cooks. Each stands at 0, 0.
import { each } from '../World/materials';
import { block, disc, group, line, path, sum, type Tones, tones } from '../World/paint';
import { ball, crumbs, fried, glaze, gloss, heart, herb, leaf, lemon, lump, roast } from './serve';

/**
 * The art is laid out around 0, 0 and group moves it, so x, y is the middle of the white. The
 * tinted disc lies 2 lower than the white one painted over it, so only a thin crescent shows below
 * as shade.
 */
const egg = (x: number, y: number, size = 1) =>
  group(
    x,
    y,
    size,
    disc(0, 2, 14, 11, tones.white[2]) +
      disc(0, 0, 14, 11, '#ffffff') +
      disc(1, 0, 7.5, 6, tones.orange[1]) +
      disc(-1, -2, 2.6, 1.8, tones.yellow[0]),
  );

/**
 * Strings joined later are painted over earlier ones, so the stack goes from the ground up and
 * each layer hides the plain top edge of the one below. The cheese starts at -32 and its corners
 * hang to -18 over the patty; the tomato from -38 to -31 then covers its straight edge. The seeds
 * turn by their index, 0, 40, 80, 120 and 160, so they don't lie in parallel.
 */
export const burger = () =>
  block(-33, -16, 66, 18, 9, fried[2]) +
  block(-33, -18, 66, 15, 8, fried[1]) +
  path(
    'M-38 -18Q-34 -10 -27 -16Q-20 -8 -13 -16Q-6 -8 0 -16Q7 -8 14 -16Q21 -8 27 -16Q34 -10 38 -18L34 -24H-34Z',
    tones.lime[2],
  ) +
  block(-36, -30, 72, 13, 6.5, '#6b3320') +
  block(-36, -31, 72, 9, 4.5, '#8f4a2a') +
  path('M-36 -32H36L22 -28L12 -18L2 -29L-14 -28L-20 -23L-27 -29Z', tones.yellow[1]) +
  block(-35, -38, 70, 7, 3.5, tones.coral[1]) +
  path(
    'M-38 -36Q-32 -31 -26 -36Q-19 -31 -12 -36Q-5 -31 2 -36Q9 -31 16 -36Q23 -31 30 -36Q35 -32 38 -37L34 -43H-34Z',
    tones.lime[1],
  ) +
  path('M-36 -40Q-36 -68 0 -69Q36 -68 36 -40Q0 -36 -36 -40Z', fried[2]) +
  path('M-36 -43Q-34 -68 0 -69Q32 -68 35 -44Q0 -41 -36 -43Z', fried[1]) +
  each(
    [
      [-17, -55],
      [-3, -62],
      [10, -55],
      [22, -58],
      [-4, -50],
    ],
    (x, y, i) => group(x, y, 1, disc(0, 0, 3.2, 2, '#fff6df'), i * 40),
  ) +
  gloss('M-28 -52Q-24 -61 -14 -65', 3.8);

/**
 * The foot is fixed at -20 and top is measured from there, so it has to be negative: -38 gives a
 * height of 38 + 4 = 42. The middle tone is 6 wide on a body of 8.5, which leaves 2.5 of shade
 * along the right, and the last block is the cut end.
 */
const fry = (x: number, top: number, angle: number, t: Tones) =>
  group(
    x,
    -20,
    1,
    block(-4, top, 8.5, -top + 4, 2, t[2]) + block(-4, top, 6, -top + 4, 2, t[1]) + block(-4, top, 8.5, 5, 2, t[0]),
    angle,
  );

/**
 * The first five are the back row and the last four are painted in front. The longest in front is
 * 37, the shortest behind 38, so the back row still shows above. The feet end near -16, off the
 * ground; a vessel with a front that covers that height, as the cup's does, hides them.
 */
export const fries = () =>
  [
    fry(-17, -38, -17, fried),
    fry(-9, -48, -8, tones.yellow),
    fry(0, -44, -1, fried),
    fry(9, -50, 6, tones.yellow),
    fry(17, -40, 15, fried),
    fry(-13, -32, -8, tones.yellow),
    fry(-4, -37, -4, fried),
    fry(6, -34, 3, tones.yellow),
    fry(14, -30, 9, fried),
  ].join('');

/**
 * The sausage goes between the two halves of the bun, and at 98 wide it sticks out 7 beyond the
 * back half at either end. In the mustard each t mirrors the curve before it, so one arc becomes a
 * wave: six steps of 12.4 lead from -37 to 37.4. The whole is drawn level and then tilted by -9.
 */
export const hotDog = () =>
  group(
    0,
    -19,
    1,
    lump('M-42 -4Q-42 -22 -24 -22H24Q42 -22 42 -4Q42 6 30 6H-30Q-42 6 -42 -4Z', fried) +
      block(-49, -17, 98, 21, 10.5, tones.coral[2]) +
      block(-49, -19, 98, 19, 9.5, '#d9573a') +
      gloss('M-41 -14Q-38 -16 -32 -16M36 -16H40', 3.2) +
      lump('M-43 2Q-43 -8 -30 -7Q0 -3 30 -7Q43 -8 43 2Q43 19 26 19H-26Q-43 19 -43 2Z', fried) +
      line('M-37 -13q6.200 -9 12.400 0t12.400 0t12.400 0t12.400 0t12.400 0t12.400 0', '#ffd23f', 5.5) +
      gloss('M-33 4Q-34 9 -29 11', 3.2),
    -9,
  );

/**
 * Seven discs go round an ellipse, 6.283 / 7 of a turn apart, and a middle disc covers the hole
 * they leave. r isn't the outer edge: sideways the leaves reach 0.74 + 0.46 = 1.2 times r, so 22
 * gives about 26. Seven is odd, so the first and the last leaf, which are neighbours, share the
 * darker tone.
 */
const lettuce = (x: number, y: number, r: number, t: Tones) =>
  sum(7, (i) =>
    disc(
      x + r * 0.74 * Math.cos((i * 6.283) / 7),
      y + r * 0.62 * Math.sin((i * 6.283) / 7),
      r * 0.46,
      r * 0.4,
      t[i % 2 ? 1 : 2],
    ),
  ) +
  disc(x, y, r * 0.74, r * 0.6, t[1]) +
  line(`M${x} ${y + r * 0.5}Q${x - 2} ${y - r * 0.3} ${x + r * 0.3} ${y - r * 0.6}`, t[0], 2.4);

/**
 * The leaves go first and the toppings lie on them. The pairs are plain number arrays, so the type
 * checker can't tell that both entries exist, hence the exclamation marks; every row must hold two
 * numbers. Without join(''), adding the array to the string would put commas into the markup.
 */
export const salad = () =>
  lettuce(-20, -38, 22, tones.green) +
  lettuce(20, -38, 22, tones.lime) +
  lettuce(0, -48, 20, tones.lime) +
  [
    [-24, -32],
    [29, -33],
  ]
    .map(
      ([x, y]) =>
        disc(x!, y!, 10, 9, tones.coral[2]) +
        disc(x!, y! - 1, 9.5, 8.5, tones.coral[1]) +
        gloss(`M${x! - 5} ${y! - 3}l3 -3`, 2.4),
    )
    .join('') +
  [
    [5, -31],
    [17, -49],
  ]
    .map(
      ([x, y]) =>
        disc(x!, y!, 10, 8, tones.green[2]) +
        disc(x!, y!, 8, 6.2, '#e6f5bd') +
        crumbs(
          [
            [x! - 3, y!],
            [x! + 3, y! + 1],
            [x!, y! - 3],
          ],
          tones.lime[2],
          1.1,
        ),
    )
    .join('') +
  egg(-9, -40, 0.9) +
  disc(-17, -54, 7, 6, tones.yellow[1]) +
  crumbs([[-17, -54]], tones.orange[1], 3);

/**
 * The handle comes first so that the pan covers its end. Two discs of the same size, 7 apart, give
 * the pan its depth. The white is drawn twice as well, the grey outline about 2 lower, so a change
 * to one outline has to be made in the other too.
 */
export const sunnyEgg = () =>
  line('M34 -28L50 -42', tones.bark[2], 10) +
  line('M36 -31L50 -43', tones.bark[0], 4) +
  disc(-4, -8, 42, 23, tones.slate[2]) +
  disc(-4, -15, 42, 23, tones.slate[0]) +
  disc(-4, -15, 37, 19, '#454c5b') +
  path(
    'M-37 -15Q-38 -29 -22 -27Q-14 -36 0 -31Q17 -35 21 -24Q33 -18 26 -8Q18 2 4 -2Q-8 4 -18 -2Q-34 -1 -37 -15Z',
    '#d9d3cf',
  ) +
  path(
    'M-37 -17Q-38 -31 -22 -29Q-14 -38 0 -33Q17 -37 21 -26Q33 -20 26 -11Q18 -2 4 -5Q-8 0 -18 -5Q-34 -4 -37 -17Z',
    '#ffffff',
  ) +
  disc(-5, -17, 15, 11, tones.orange[2]) +
  disc(-5, -20, 15, 11.5, tones.orange[1]) +
  disc(-6, -22, 13, 8.5, '#ffb52e') +
  gloss('M-14 -23Q-11 -28 -4 -28', 3.4) +
  crumbs(
    [
      [16, -19],
      [11, -10],
      [-24, -19],
      [-22, -11],
    ],
    '#7a5a3c',
    1.3,
  ) +
  herb(30, -3, 0.75);

/**
 * A slice reaches from y - 10 to y + 3. The three blocks share their top and get shallower, 13, 8
 * and 3.5, so the darker tones remain as bands below the light one.
 */
const toast = (y: number) =>
  block(-34, y - 10, 68, 13, 4, roast[1]) +
  block(-34, y - 10, 68, 8, 4, fried[0]) +
  block(-34, y - 10, 68, 3.5, 1.7, fried[1]);

/**
 * The lower edge touches y at six points and sags between them: a control point 8 lower pulls the
 * curve down by half of that, to y + 4. The upper edge at y - 5 is straight and is meant to lie
 * under the next layer.
 */
const wave = (y: number, t: Tones) =>
  path(
    `M-38 ${y}Q-30 ${y + 8} -23 ${y}Q-15 ${y + 8} -8 ${y}Q0 ${y + 8} 8 ${y}Q15 ${y + 8} 23 ${y}Q30 ${y + 8} 38 ${y}L34 ${y - 5}H-34Z`,
    t[1],
  );

/**
 * The slices stand 23 apart, at -2, -25 and -48, and the fillings are set to fit between them, so
 * moving a slice means moving its neighbours. Every filling is painted before what lies on it,
 * which hides the straight top of each wave. The olive comes last and covers the foot of the stick
 * at -56.
 */
export const sandwich = () =>
  group(
    0,
    1,
    1,
    toast(-2) +
      block(-36, -19, 72, 7, 3, tones.pink[1]) +
      wave(-15, tones.lime) +
      block(-35, -24, 70, 6, 3, tones.coral[1]) +
      toast(-25) +
      path('M-36 -36H36L20 -32L10 -24L0 -33H-20L-28 -27Z', tones.yellow[1]) +
      block(-35, -42, 70, 7, 3, '#f7ded0') +
      wave(-41, tones.green) +
      toast(-48) +
      line('M0 -56V-73', tones.wood[1], 3) +
      path('M1 -74L18 -69L1 -63Z', tones.coral[1]) +
      ball(0, -60, 6, tones.green),
  );

/**
 * The back half comes first, then the filling, then the front half, so the filling looks held
 * between them. The front's edge cuts into the lower dots, such as the one at -30, -22, while
 * those near -49 stand clear above it.
 */
const shell = (x: number, y: number) =>
  group(
    x,
    y,
    1,
    path('M-36 -2Q-36 -46 0 -48Q36 -46 36 -2Z', fried[2]) +
      path('M-33 -14Q-40 -30 -26 -36Q-26 -48 -10 -46Q0 -56 12 -47Q26 -49 27 -36Q40 -30 33 -14Z', tones.lime[1]) +
      crumbs(
        [
          [-24, -34],
          [2, -49],
          [25, -32],
        ],
        tones.coral[1],
        6,
      ) +
      crumbs(
        [
          [-11, -44],
          [15, -43],
        ],
        tones.yellow[0],
        5.5,
      ) +
      crumbs(
        [
          [-30, -22],
          [31, -20],
        ],
        '#7d3f22',
        5,
      ) +
      path('M-38 2Q-38 -36 0 -38Q38 -36 38 2Q34 6 0 6Q-34 6 -38 2Z', fried[2]) +
      path('M-38 0Q-38 -36 0 -38Q34 -36 35 0Q30 3 0 3Q-34 3 -38 0Z', fried[1]) +
      crumbs(
        [
          [-18, -10],
          [4, -23],
          [16, -6],
          [-6, -4],
          [-20, -24],
        ],
        fried[2],
        2.4,
      ) +
      gloss('M-31 -10Q-28 -26 -14 -32', 3.4),
  );

/**
 * The rear shell goes first. The outer groups scale the offsets along with the art, so the rear
 * one lands near 8.6, -10.3 and not at 10, -12, and the front one near -7.2, 1.8.
 */
export const taco = () =>
  group(0, 0, 0.86, shell(10, -12)) + group(0, 0, 0.9, shell(-8, 2)) + lemon(32, 3, 9, tones.lime);

/**
 * top is finished markup, painted last inside the same group, so callers place it in the ball's
 * own coordinates, near 0, -23, and not in those of the dish. The lighter band stops 4 short of
 * the darker one on the right, which gives the wrap its shaded side.
 */
const riceBall = (x: number, y: number, top: string) =>
  group(
    x,
    y,
    1,
    path('M-21 0Q-25 -9 -7 -33Q0 -41 7 -33Q25 -9 21 0Q17 6 0 6Q-17 6 -21 0Z', tones.white[2]) +
      path('M-21 -2Q-24 -11 -7 -33Q0 -41 7 -33Q22 -11 18 -2Q14 3 0 3Q-17 3 -21 -2Z', '#ffffff') +
      path('M-10 -12H10V5Q0 7 -10 5Z', '#2f4a41') +
      path('M-10 -12H6V5Q-2 6 -10 5Z', '#3d5f53') +
      top,
  );

/**
 * The ball behind goes first, 26 higher than the two in front, which then cover its lower corners.
 * Each gets another topping through the last argument.
 */
export const riceBalls = () =>
  riceBall(0, -25, disc(0, -23, 5.5, 5, '#e0405a')) +
  riceBall(
    -22,
    1,
    path('M-8 -25Q0 -31 8 -25Q7 -18 0 -18Q-7 -18 -8 -25Z', tones.orange[1]) + line('M-4 -24L3 -21', tones.orange[0], 2),
  ) +
  riceBall(
    22,
    1,
    crumbs(
      [
        [-5, -22],
        [1, -27],
        [5, -21],
        [0, -18],
      ],
      '#43271a',
      1.8,
    ),
  );

/**
 * The sticks come first, so the slice of meat later hides their lower ends. The strands are drawn
 * twice along the same curves: wide and dark, then narrower and 2 higher, which leaves a dark rim
 * below each. Both strings must be changed together or the rim comes loose from its strand.
 */
export const noodles = () =>
  line('M16 -34L44 -76M24 -32L51 -70', tones.wood[2], 4.2) +
  line('M16 -35L43 -76M24 -33L50 -70', tones.coral[1], 2) +
  disc(0, -24, 38, 10, '#d98a35') +
  group(-28, -40, 1, block(-10, -22, 20, 34, 3, '#2f4a41') + block(-10, -22, 16, 34, 3, '#3d5f53'), -12) +
  line(
    'M-32 -25Q-24 -42 -8 -30T14 -30T34 -25M-30 -20Q-16 -36 0 -25T30 -20M-18 -30Q-6 -44 8 -34T26 -30',
    '#e09a35',
    5.5,
  ) +
  line(
    'M-32 -27Q-24 -44 -8 -32T14 -32T34 -27M-30 -22Q-16 -38 0 -27T30 -22M-18 -32Q-6 -46 8 -36T26 -32',
    tones.yellow[0],
    4,
  ) +
  disc(20, -36, 14, 10, '#7d3a24') +
  disc(20, -38, 14, 10, '#c97a52') +
  line('M12 -40Q20 -45 28 -39', '#f3c3a0', 3.4) +
  egg(-5, -40, 1.05) +
  group(-21, -25, 1, disc(0, 0, 9, 7, '#ffffff') + line('M0 0q3 -4 5 0q1 5 -5 5q-6 -1 -5 -6', tones.pink[1], 2.4)) +
  line('M4 -26l5 -3M13 -22l5 2M-9 -24l-4 -2M30 -27l-4 -3', tones.green[1], 3.4);

/**
 * The sauce lies at the back, then the bear, then its blanket. The ears go before the head, which
 * covers where they join, and the blanket hides the lower part of the head. heart is only outline
 * data about 74 wide, so it needs path to paint it and a size of 0.3 to come down to about 22.
 */
export const curry = () =>
  disc(5, -7, 42, 13, '#6f3718') +
  disc(5, -9, 41, 12, '#a4581f') +
  crumbs(
    [
      [36, -10],
      [-28, -7],
    ],
    tones.orange[1],
    5,
  ) +
  crumbs([[27, -4]], tones.yellow[0], 5) +
  crumbs(
    [
      [38, -5],
      [22, -14],
    ],
    tones.green[1],
    2.8,
  ) +
  // a bear of rice
  ball(-23, -50, 9, tones.white) +
  ball(7, -52, 9, tones.white) +
  disc(-23, -49, 4.5, 4.5, '#f3cfa6') +
  disc(7, -51, 4.5, 4.5, '#f3cfa6') +
  disc(-8, -33, 25, 22, tones.white[2]) +
  disc(-9, -35, 24.5, 21, '#ffffff') +
  line('M-22 -36q4 4 8 0M-5 -37q4 4 8 0', '#43271a', 2.8) +
  disc(-9, -30, 7.5, 5.5, '#f7ead8') +
  disc(-9, -32, 3, 2.2, '#43271a') +
  disc(-24, -30, 4, 2.6, tones.pink[0]) +
  disc(6, -31, 4, 2.6, tones.pink[0]) +
  // under a blanket of egg
  path('M-36 -20Q-10 -30 20 -24Q40 -20 38 -4Q14 6 -14 4Q-38 2 -36 -20Z', tones.yellow[2]) +
  path('M-36 -22Q-10 -32 20 -26Q40 -22 37 -8Q14 2 -14 0Q-38 -2 -36 -22Z', tones.yellow[1]) +
  path('M-36 -22Q-10 -32 20 -26Q26 -25 30 -23Q4 -26 -34 -14Z', tones.yellow[0]) +
  group(7, -13, 0.3, path(heart, tones.coral[1]), -6);

/**
 * The metal strokes on both sides mirror each other and go first, so the heap covers their lower
 * ends at -18. The sauce lies on the strands and carries the balls; the third ball stands lower
 * and is painted after the other two, so it seems nearer.
 */
export const spaghetti = () =>
  line('M-26 -18L-45 -66M-52 -57L-46 -69L-37 -72', tones.metal[2], 3.6) +
  line('M-49 -60L-44 -69', tones.metal[2], 3) +
  line('M26 -18L45 -66M52 -57L46 -69L37 -72', tones.metal[2], 3.6) +
  line('M49 -60L44 -69', tones.metal[2], 3) +
  disc(0, -10, 38, 15, tones.yellow[2]) +
  disc(0, -22, 31, 18, tones.yellow[2]) +
  line(
    'M-34 -8Q-18 -22 0 -8T34 -8M-30 -16Q-14 -32 4 -16T31 -15M-24 -25Q-8 -40 6 -26T26 -24M-35 -3Q-14 -14 4 0T34 -3',
    tones.yellow[0],
    4.6,
  ) +
  line('M-37 -12Q-22 -26 -6 -12T28 -11M-26 -20Q-12 -34 6 -21T29 -19', tones.yellow[1], 3.4) +
  path(
    'M-24 -30Q-26 -42 -10 -43Q2 -50 14 -42Q28 -41 24 -28Q29 -16 18 -19Q10 -26 6 -18Q-2 -12 -6 -22Q-16 -14 -18 -22Q-24 -24 -24 -30Z',
    '#c23a26',
  ) +
  path('M-20 -32Q-20 -40 -9 -40Q2 -46 13 -39Q24 -38 20 -29Q6 -32 -6 -28Q-16 -26 -20 -32Z', tones.coral[1]) +
  ball(-9, -42, 9, glaze) +
  ball(10, -43, 9.5, glaze) +
  ball(1, -33, 9, glaze) +
  herb(0, -50, 0.85);

/**
 * x, y is the middle of the upper face; the darker disc 1 below it is the edge. Having no group of
 * its own, it takes on the tilt of whatever group it is drawn in, as on the lifted slice.
 */
const salami = (x: number, y: number) =>
  disc(x, y + 1, 8, 5, '#9c2f22') + disc(x, y, 8, 4.8, '#e2543c') + disc(x - 2, y - 1, 2.4, 1.4, '#ff9a7a');

/**
 * Sauce of 37 under cheese of 35.5 leaves a thin red ring inside the crust. Three cuts through the
 * middle make six slices. The lifted slice is painted last in its own group, so its toppings tilt
 * with it by 6, and its threads of cheese run down to 27, about -6 on the dish, where they meet
 * the pizza.
 */
export const pizza = () =>
  disc(0, -8, 46, 21, roast[2]) +
  disc(0, -13, 46, 21, roast[1]) +
  disc(0, -15, 45, 20, fried[1]) +
  disc(0, -15, 37, 15.5, '#d1452c') +
  disc(0, -16, 35.5, 14.5, tones.yellow[1]) +
  disc(-12, -21, 12, 5, tones.yellow[0]) +
  disc(15, -11, 13, 5, tones.yellow[0]) +
  each(
    [
      [-22, -16],
      [-4, -25],
      [18, -22],
      [-6, -8],
      [24, -11],
      [6, -16],
    ],
    (x, y) => salami(x, y),
  ) +
  line('M-46 -14L46 -14M-22 -32L22 4M22 -32L-22 4', '#b5701f', 1.3, 0.55) +
  // the slice that everybody wants
  group(
    10,
    -33,
    1,
    path('M-24 -17Q0 -34 25 -16L3 20Q-2 24 -5 18Z', tones.yellow[2]) +
      path('M-24 -19Q0 -36 25 -18L3 16Q-2 20 -5 14Z', tones.yellow[1]) +
      path('M-27 -18Q0 -40 28 -17L24 -11Q0 -29 -22 -12Z', fried[1]) +
      path('M-22 -12Q0 -29 24 -11L23 -9Q0 -25 -21 -9Z', '#d1452c') +
      salami(-5, -8) +
      salami(9, -6) +
      salami(1, 4) +
      leaf(-2, -14, 10, 0.6) +
      line('M-3 16V27M4 14V22', tones.yellow[1], 3.4),
    6,
  );

/**
 * The golden shape is the underside and the cream one lies 3 higher on it. The fried bottom then
 * repeats the lower edge of the cream shape from -26 to 26, so those two outlines have to change
 * together. The folds and the white seam go on top.
 */
const dumpling = (x: number, y: number, size = 1) =>
  group(
    x,
    y,
    size,
    path('M-26 0Q-30 -12 -16 -20Q0 -32 16 -20Q30 -12 26 0Q20 7 0 7Q-20 7 -26 0Z', '#d9a860') +
      path('M-26 -3Q-29 -13 -16 -20Q0 -32 16 -20Q29 -13 26 -3Q20 3 0 3Q-20 3 -26 -3Z', tones.cream[0]) +
      path('M-26 -3Q-20 -7 0 -7Q20 -7 26 -3Q20 3 0 3Q-20 3 -26 -3Z', fried[0]) +
      line(
        'M-15 -13Q-14 -18 -10 -21M-6 -14Q-6 -21 -3 -24M3 -14Q4 -21 5 -24M12 -13Q13 -18 12 -21',
        tones.cream[2],
        2.8,
      ) +
      line('M-19 -17Q0 -31 19 -17', '#ffffff', 4),
  );

/**
 * The one behind is painted first and is slightly smaller, 0.86 against 0.92, which sets it back.
 * The dish of sauce comes after all three because it stands in front of them.
 */
export const dumplings = () =>
  dumpling(0, -24, 0.86) +
  dumpling(-20, -5, 0.92) +
  dumpling(21, -5, 0.92) +
  disc(0, 7, 13, 5.5, tones.coral[2]) +
  disc(0, 5, 13, 5.5, tones.coral[0]) +
  disc(0, 5, 10, 3.8, '#43271a') +
  line('M-14 -34l4 3M8 -40l5 2M24 -20l4 -3', tones.green[1], 3);

/**
 * The filling goes first and the wrap covers its lower half: the rim sags in the middle, and the
 * lit copy that lump raises by 3 hides the ends of the leaves and crumbs. The paper is drawn twice
 * with the same zigzag, the lighter 2 higher at its edge and 4 at its foot. All of it is drawn
 * upright and then leaned by 16.
 */
export const burrito = () =>
  group(
    0,
    -30,
    1,
    path('M-22 -26Q-22 -40 0 -40Q22 -40 22 -26Z', fried[2]) +
      lettuce(-9, -33, 11, tones.lime) +
      lettuce(10, -33, 11, tones.lime) +
      crumbs(
        [
          [-12, -35],
          [12, -37],
        ],
        tones.coral[1],
        5,
      ) +
      crumbs(
        [
          [0, -38],
          [6, -31],
          [-6, -31],
        ],
        '#6b2f1f',
        4.4,
      ) +
      crumbs(
        [
          [-1, -31],
          [16, -31],
        ],
        tones.yellow[1],
        3.6,
      ) +
      lump('M-24 -28Q0 -20 24 -28L24 20Q22 36 0 36Q-22 36 -24 20Z', ['#fff0cf', '#f6d9a2', '#d3a25f'], 3) +
      crumbs(
        [
          [-14, -13],
          [-2, -8],
          [12, -14],
          [4, -18],
        ],
        '#c98a48',
        3,
      ) +
      path('M-27 -2L-14 4L0 -2L14 4L27 -2V24Q24 40 0 40Q-24 40 -27 24Z', tones.blue[2]) +
      path('M-27 -4L-14 2L0 -4L14 2L27 -4V20Q24 36 0 36Q-24 36 -27 20Z', tones.blue[1]) +
      line('M0 0V34', tones.yellow[0], 3) +
      block(-3.5, 0, 7, 11, 3, tones.yellow[1]) +
      gloss('M-20 6Q-20 20 -15 27', 3.4),
    16,
  );

/**
 * x is the middle and y the foot of the lit block, which is 34 wide and 14 high. The tinted one
 * reaches 3 lower and shows as shade.
 */
const rice = (x: number, y: number) =>
  block(x - 17, y - 12, 34, 15, 7, tones.white[2]) + block(x - 17, y - 14, 34, 14, 7, '#ffffff');

/**
 * The top discs are centred on the upper edge of the block, and their half width of 12 matches its
 * 24, so the two read as one cylinder. inner is a colour for the core, not markup like the topping
 * of a rice ball.
 */
const roll = (x: number, y: number, inner: string) =>
  block(x - 12, y - 16, 24, 18, 5, '#24382f') +
  disc(x, y - 16, 12, 7, '#3d5f53') +
  disc(x, y - 16, 9.5, 5.2, '#ffffff') +
  disc(x, y - 16, 4.6, 2.8, inner);

/**
 * The back row stands near -26 and is finished before the front row near 2, so the front overlaps
 * it. Within each piece the rice comes first, the fish next and its stripes last, since the fish
 * has to hide the top of the rice.
 */
export const sushi = () =>
  rice(-14, -26) +
  lump('M-36 -40Q-30 -52 -10 -51Q6 -50 8 -39Q0 -34 -14 -35Q-30 -34 -36 -40Z', tones.orange, 3) +
  line('M-26 -48L-22 -39M-15 -51L-11 -39M-4 -50L0 -40', '#fff0d6', 2.6) +
  roll(24, -25, tones.orange[1]) +
  rice(16, 2) +
  lump('M-6 -12Q0 -24 20 -23Q36 -22 38 -11Q30 -6 16 -7Q0 -6 -6 -12Z', tones.coral, 3) +
  line('M4 -20L8 -11M15 -23L19 -11M26 -22L30 -12', '#ffd9c4', 2.8) +
  roll(-30, 4, tones.green[1]) +
  roll(-9, 7, tones.pink[1]) +
  disc(40, 4, 6, 4, tones.lime[1]);

/**
 * An even i puts a lump of batter at the left, an odd one at the right, each 8 higher: from -8, -8
 * for 0 to 8, -48 for 5. All the dark discs are painted before the first light one; in a single
 * loop a dark disc would cover part of the light one below it. The long block then closes the
 * middle.
 */
const tempura = (x: number, angle: number) =>
  group(
    x,
    -4,
    1,
    path('M-2 -52Q-16 -62 -13 -72Q-4 -70 0 -62Q4 -70 13 -72Q16 -62 4 -52Z', tones.coral[1]) +
      gloss('M-9 -68L-4 -60', 2.4) +
      sum(6, (i) => disc(i % 2 ? 8 : -8, -8 - i * 8, 10, 8, fried[2])) +
      sum(6, (i) => disc(i % 2 ? 7 : -8, -10 - i * 8, 9.5, 7.5, fried[1])) +
      block(-9, -52, 18, 50, 9, fried[1]) +
      crumbs(
        [
          [-8, -12],
          [6, -20],
          [-5, -30],
          [7, -40],
          [-6, -46],
          [2, -6],
        ],
        fried[0],
        3.6,
      ) +
      crumbs(
        [
          [2, -14],
          [-10, -22],
          [9, -30],
          [1, -38],
        ],
        fried[2],
        2.4,
      ),
    angle,
  );

/**
 * The two lean apart, the one behind by 20 to the right and the one in front by 8 to the left. The
 * bowl of sauce and the lemon come last since they stand before the feet.
 */
export const tempuras = () =>
  tempura(13, 20) +
  tempura(-15, -8) +
  disc(30, 1, 15, 7.5, tones.navy[2]) +
  disc(30, -2, 15, 7, tones.navy[0]) +
  disc(30, -2, 12, 5, '#6b3a1c') +
  lemon(-32, 3, 9);

/**
 * The flame and the legs of the stand are painted before the pot, whose body reaches down to -4
 * and so covers the tip of the flame and the tops of the legs. The cheese that runs over must come
 * after the rim, because it starts inside it and flows down the outside to about -12.
 */
export const fondue = () =>
  line('M18 -40L46 -74', tones.metal[2], 4) +
  line('M35 -61L47 -75', tones.coral[1], 6) +
  block(-22, 0, 44, 10, 4, tones.slate[1]) +
  path('M-14 0Q-6 -14 0 -16Q8 -10 12 0Z', '#ffb84a') +
  line('M-24 12L-16 -8M24 12L16 -8', tones.slate[2], 5) +
  path('M-42 -38Q-40 -4 -20 -4H20Q40 -4 42 -38Z', tones.coral[2]) +
  path('M-42 -38Q-40 -8 -22 -8H14Q32 -10 34 -38Z', tones.coral[1]) +
  block(-52, -35, 22, 10, 5, tones.wood[1]) +
  disc(0, -39, 42, 13, tones.coral[0]) +
  disc(0, -39, 37, 10, tones.yellow[2]) +
  disc(0, -40, 37, 9.5, tones.yellow[1]) +
  path('M-32 -36Q-28 -20 -24 -21Q-21 -22 -20 -31Q-16 -26 -13 -12Q-9 -6 -6 -12Q-5 -26 -1 -31L-2 -38Z', tones.yellow[1]) +
  disc(-8, -43, 15, 3.5, tones.yellow[0]) +
  block(4, -54, 21, 18, 4, roast[1]) +
  block(4, -55, 21, 9, 4, fried[0]) +
  path('M3 -45H26Q28 -34 22 -33Q18 -38 14 -34Q8 -32 3 -38Z', tones.yellow[0]) +
  gloss('M-33 -27Q-32 -18 -27 -14', 3.4);

/**
 * The four fields fill the tray with gaps of 3. Across the top that is 42 + 3 + 35 = 80, below 34
 * + 3 + 43 = 80, with 3 left at either side of the 86, so widening one field means narrowing its
 * neighbour. The petals stand 1.257 apart, a fifth of a turn.
 */
export const bento = () =>
  block(-47, -40, 94, 54, 11, '#7d2a22') +
  block(-47, -46, 94, 54, 11, tones.coral[2]) +
  block(-43, -42, 86, 46, 8, '#4a1c17') +
  // spring, summer, autumn, winter
  block(-40, -39, 42, 19, 5, '#ffffff') +
  crumbs(
    [
      [-33, -33],
      [-24, -25],
      [-12, -33],
      [-6, -26],
    ],
    '#e6e0da',
    2,
  ) +
  disc(-19, -30, 6, 5, '#e0405a') +
  sum(5, (i) => disc(-31 + 4 * Math.cos(i * 1.257), -30 + 3.6 * Math.sin(i * 1.257), 2.7, 2.7, tones.pink[0])) +
  block(5, -39, 35, 19, 5, tones.lime[0]) +
  [
    [13, -30],
    [25, -32],
    [34, -28],
  ]
    .map(
      ([x, y]) =>
        disc(x!, y! + 2, 6.5, 5.5, tones.green[2]) +
        disc(x!, y!, 6.5, 5.5, tones.green[1]) +
        disc(x! - 2, y! - 2, 2.6, 2, tones.green[0]),
    )
    .join('') +
  block(-40, -17, 34, 18, 5, '#7a4a26') +
  path('M-37 -5Q-34 -16 -23 -15Q-11 -15 -9 -6Q-22 1 -37 -5Z', tones.orange[1]) +
  line('M-29 -13L-25 -4M-21 -14L-17 -4', '#fff0d6', 2.4) +
  block(-3, -17, 43, 18, 5, tones.cream[2]) +
  [6, 19, 32]
    .map(
      (x) =>
        block(x - 6, -15, 13, 14, 4, tones.yellow[2]) +
        block(x - 6, -15, 13, 11, 4, tones.yellow[1]) +
        line(`M${x - 1} -9q3 -4 4 0q0 4 -4 4`, tones.yellow[0], 1.8),
    )
    .join('') +
  gloss('M-42 -44H-24', 2.4);

/**
 * The ladle and the handles come first, so that the pot hides where they join. The lit side of the
 * pot ends at 34 while the body goes to 43, which leaves the right in shade. The pieces are
 * painted after the broth and overlap its surface, so they seem to float.
 */
export const stew = () =>
  line('M20 -40L40 -78', tones.metal[2], 5) +
  block(-51, -33, 20, 11, 5.5, tones.navy[2]) +
  block(31, -33, 20, 11, 5.5, tones.navy[2]) +
  path('M-43 -38L-38 0Q-36 11 -22 11H22Q36 11 38 0L43 -38Z', tones.navy[2]) +
  path('M-43 -38L-38 -3Q-36 7 -22 7H14Q28 7 30 -4L34 -38Z', tones.navy[1]) +
  disc(0, -39, 43, 14, tones.navy[0]) +
  disc(0, -39, 38, 11, '#7a3a16') +
  disc(0, -38, 37, 9.5, '#b5602a') +
  ball(-22, -43, 9, tones.orange) +
  ball(14, -46, 9.5, tones.yellow) +
  ball(-4, -45, 10, ['#b5663c', '#7d3f22', '#4f2514']) +
  disc(-13, -36, 7, 4.5, tones.orange[1]) +
  ball(25, -39, 7.5, ['#b5663c', '#7d3f22', '#4f2514']) +
  disc(5, -36, 7, 4, tones.orange[0]) +
  herb(-8, -50, 0.8) +
  crumbs(
    [
      [-28, -36],
      [16, -36],
      [32, -42],
    ],
    tones.green[1],
    2.6,
  ) +
  gloss('M-34 -25L-32 -8', 3.6);

/**
 * Light, middle, dark, in the order that the strokes of serve.ts rely on: lump paints the raised
 * face with the second and the underside with the third, so another order would turn the shading
 * over.
 */
const boiled: Tones = ['#ff8d6b', '#e8452f', '#a82c20'];

/**
 * side has to be 1 or -1, for it both places the claw at 32 or -32 and flips it; any other number
 * would stretch it. The tag is written by hand because the flip needs a different scale for x than
 * for y. The rotation acts first and the flip after it, so both claws lean outwards by the same
 * 10.
 */
const pincer = (side: number) =>
  `<g transform="translate(${side * 32} -52) scale(${side} 1) rotate(10)">${
    line('M-20 25Q-4 26 -2 12', boiled[2], 8) +
    lump('M-9 12Q-18 -12 -4 -26Q4 -30 4 -18Q4 -12 8 -12Q10 -24 17 -23Q24 -8 12 8Q0 20 -9 12Z', boiled, 3) +
    gloss('M-9 -5Q-9 -15 -4 -20', 3.2)
  }</g>`;

/**
 * Feelers, legs, claws and tail go before the body, which covers the ends where they join it. The
 * filling is two nested shapes, 14 and 12 to either side, so a browned rim of about 2 stays
 * visible round the cheese.
 */
export const lobster = () =>
  line('M-6 -50Q-10 -70 -24 -82M6 -50Q10 -70 24 -82', boiled[2], 2.6) +
  line('M-14 -30L-36 -24M-14 -20L-37 -9M14 -30L36 -24M14 -20L37 -9', boiled[2], 5) +
  pincer(-1) +
  pincer(1) +
  path('M-9 -2Q-24 -2 -27 8Q-16 16 -6 10Q0 17 6 10Q16 16 27 8Q24 -2 9 -2Z', boiled[2]) +
  path('M-8 -3Q-22 -4 -25 5Q-15 12 -6 6Q0 13 6 6Q15 12 25 5Q22 -4 8 -3Z', boiled[1]) +
  lump('M-20 -34Q-20 -58 0 -58Q20 -58 20 -34Q20 -12 12 0Q0 5 -12 0Q-20 -12 -20 -34Z', boiled, 3) +
  // gratinated in its shell
  path('M-14 -32Q-14 -48 0 -48Q14 -48 14 -32Q14 -14 8 -5Q0 -2 -8 -5Q-14 -14 -14 -32Z', roast[1]) +
  path('M-12 -33Q-12 -46 0 -46Q12 -46 12 -33Q12 -16 6 -8Q0 -6 -6 -8Q-12 -16 -12 -33Z', tones.yellow[0]) +
  crumbs(
    [
      [-5, -38],
      [6, -32],
      [-4, -24],
      [5, -18],
      [0, -12],
    ],
    roast[1],
    3,
  ) +
  line('M-1 -33l5 -2M-8 -30l3 3M2 -24l4 3M-3 -17l4 -1', tones.green[1], 2.8) +
  gloss('M-16 -44Q-13 -52 -6 -54', 3) +
  lemon(-33, 3, 9.5) +
  herb(31, 9, 0.8);

/**
 * Everything inside the pocket is painted first, and the bread then cuts it off along its curved
 * upper edge, so the balls and leaves only peep out. The sauce comes after the bread because it
 * runs over that edge and down the front.
 */
export const flatbread = () =>
  lettuce(-22, -46, 15, tones.lime) +
  lettuce(20, -46, 15, tones.green) +
  lettuce(0, -52, 15, tones.lime) +
  ball(-14, -47, 10, ['#c98a55', '#94552c', '#633418']) +
  ball(10, -49, 10.5, ['#c98a55', '#94552c', '#633418']) +
  disc(-29, -40, 7, 8, tones.coral[1]) +
  disc(28, -40, 7, 8, tones.coral[1]) +
  disc(-2, -43, 8, 6, '#ecd9ee') +
  path('M-42 -36Q0 -46 42 -36Q44 4 0 6Q-44 4 -42 -36Z', roast[1]) +
  path('M-42 -38Q0 -48 42 -38Q42 -2 0 1Q-44 -1 -42 -38Z', '#f7d597') +
  crumbs(
    [
      [-24, -22],
      [-2, -28],
      [21, -24],
      [-10, -10],
      [12, -10],
    ],
    '#c98440',
    4,
  ) +
  crumbs(
    [
      [-14, -27],
      [8, -19],
      [28, -30],
    ],
    '#d99a55',
    2.6,
  ) +
  path(
    'M-34 -39Q-10 -46 16 -43Q20 -34 14 -32Q9 -31 8 -37Q2 -40 -2 -34Q-6 -24 -11 -27Q-14 -30 -13 -37Q-24 -38 -34 -39Z',
    '#ffffff',
  ) +
  gloss('M-35 -26Q-33 -14 -25 -8', 3.2);

/**
 * Four outlines, each smaller than the last, go from the shell to the flesh. The brackets round
 * the choice are needed: + binds more tightly than ?, so without them the whole joined string
 * would be the condition and the shell would be lost from the result.
 */
const oyster = (x: number, y: number, size: number, angle: number, hasPearl: boolean) =>
  group(
    x,
    y,
    size,
    path(
      'M-2 25Q-12 20 -22 4Q-27 -12 -18 -21Q-10 -27 -3 -23Q4 -29 12 -22Q24 -20 23 -4Q18 14 8 25Q3 29 -2 25Z',
      tones.slate[1],
    ) +
      path(
        'M-1 21Q-9 15 -18 3Q-22 -10 -15 -17Q-8 -22 -2 -19Q4 -24 10 -18Q19 -16 18 -4Q14 12 6 21Q3 24 -1 21Z',
        '#e8e2ef',
      ) +
      path('M-1 16Q-12 8 -14 -4Q-14 -14 -4 -14Q4 -18 10 -12Q16 -4 10 6Q4 18 -1 16Z', '#c9bfd6') +
      path('M0 13Q-10 7 -11 -3Q-10 -12 -2 -11Q5 -14 9 -9Q13 -3 8 5Q4 14 0 13Z', '#fff0cf') +
      line('M-6 -3Q-2 5 4 4', tones.pine[1], 2.8) +
      (hasPearl
        ? disc(3, -5, 7.5, 7.5, '#c7bfe0') + disc(2.5, -6, 7, 7, '#fffaff') + disc(0, -8.5, 2.4, 2, '#ffffff')
        : line('M2 -8l4 3M-5 6l5 1', tones.green[1], 2.8)),
    angle,
  );

/**
 * The ice lies under all of it. The outer two turn away from each other, by -28 and 26, and the
 * middle one is larger, painted after them and the only one with a pearl, so it stands in front.
 */
export const oysters = () =>
  path('M-43 -4L-34 -15L-20 -11L-6 -18L10 -12L24 -17L36 -11L44 -3Q20 8 0 8Q-24 8 -43 -4Z', '#a9dcec') +
  path('M-38 -6L-30 -14L-20 -8L-8 -15L4 -8L18 -14L34 -8L38 -4Q10 4 -38 -6Z', '#e4f7fc') +
  oyster(-23, -27, 0.92, -28, false) +
  oyster(25, -28, 0.92, 26, false) +
  oyster(1, -35, 1.12, 0, true) +
  lemon(-13, 0, 10) +
  herb(8, 6, 0.8);

/**
 * The balls have no group, so their crumbs are worked out from x and y: the ball at 2, -43 gets
 * its first at -4, -40. The one cut open comes after them, its green face of 13.5 leaving a crust
 * of 3.5. The leaf starts at 0, 0, so its four turned copies, at 20, 110, 200 and 290, meet in one
 * point at 17, -56.
 */
export const falafel = () =>
  disc(0, -8, 36, 11, tones.cream[2]) +
  disc(0, -10, 36, 11, tones.cream[0]) +
  line('M-26 -9Q0 -2 26 -10', roast[1], 2.6, 0.6) +
  each(
    [
      [-22, -19],
      [23, -20],
      [2, -43],
    ],
    (x, y) =>
      ball(x, y, 16.5, ['#c98a48', '#99602c', '#643a18']) +
      crumbs(
        [
          [x - 6, y + 3],
          [x + 4, y - 3],
          [x + 6, y + 6],
          [x - 1, y + 9],
        ],
        '#d9a35e',
        2.2,
      ),
  ) +
  disc(1, -14, 17, 16, '#643a18') +
  disc(1, -16, 17, 16, '#99602c') +
  disc(1, -16, 13.5, 12.5, '#8fbf45') +
  crumbs(
    [
      [-5, -20],
      [4, -12],
      [7, -21],
      [-3, -10],
    ],
    '#c5e27d',
    2.6,
  ) +
  crumbs(
    [
      [0, -17],
      [-8, -14],
      [8, -15],
    ],
    '#5f8f2c',
    2.2,
  ) +
  [0, 90, 180, 270]
    .map((angle) =>
      group(17, -56, 0.5, path('M0 0Q-16 -8 -10 -18Q-4 -22 0 -15Q4 -22 10 -18Q16 -8 0 0Z', tones.green[1]), angle + 20),
    )
    .join('');

// The sea of the surf run and what floats on it. The origin of a drawing is the point of the water it stands on.
import { star } from '../../common_bundle/World/finish';
import { boards, each, foliage, glow, type Spots } from '../../common_bundle/World/materials';
import {
  block,
  disc,
  fade,
  group,
  line,
  path,
  picture,
  soft,
  sum,
  type Tones,
  tones,
} from '../../common_bundle/World/paint';
import { scallop } from '../../common_bundle/World/scallop';

/** From the crest of a wave to the deep. */
export const water = {
  foam: tones.white[0],
  crest: tones.water[0],
  shallow: tones.water[1],
  lane: tones.water[1],
  deep: tones.water[2],
};

/**
 * The strokes below use these three. The other two are the same tone as each other and are read
 * from `water` by name in the big wave.
 */
const { foam, crest, deep } = water;

// What scrolls by: a few small pictures many times, which cost less than large ones

const swell = picture(
  [-84, -34, 168, 68],
  line('M-74 12Q-38 -16 0 8T74 6', deep, 9, 0.45) +
    line('M-74 4Q-38 -24 0 0T74 -2', foam, 8, 0.9) +
    line('M-38 24Q-16 12 8 24', foam, 6, 0.55),
);
/**
 * A star of four points, 14 long at size 1, with its sides drawn in to 2 from the middle. It
 * returns the art and not a picture, so it can be joined to other drawings: the floating shell
 * wears two, at 1.5 and 0.9.
 */
const glint = (x: number, y: number, size: number) =>
  group(x, y, size, path('M0 -14Q2 -2 14 0Q2 2 0 14Q-2 2 -14 0Q-2 -2 0 -14Z', tones.white[0], 0.9));
/**
 * The box leaves 2 around the points of the star.
 */
const sparkle = picture([-16, -16, 32, 32], glint(0, 0, 1));
/**
 * Swims to the left: the nose is at -34 and the tail at 38. One faint dark tone without details
 * makes it look as if it were under water.
 */
const fish = picture([-40, -24, 80, 48], path('M-34 0Q-10 -20 20 -2L38 -16V16L20 2Q-10 20 -34 0Z', deep, 0.4));
/**
 * The disc fills its box exactly, so it relies on its soft fill to have no visible edge.
 */
const depth = picture([-250, -90, 500, 180], disc(0, 0, 250, 90, soft(deep), 0.45));

/**
 * Turns places, which are the middles of the pictures, into corners and sizes. The four pictures
 * used have their origin in the middle of their box, so a place is also where the origin lands.
 * The same `src` is repeated in each record; nothing is drawn anew.
 */
const scatter = (art: typeof swell, places: Spots, sizeOf: (index: number) => number) =>
  places.map(([x, y], index) => {
    // Both sides take the same factor, which keeps the shape. The first swell, 168 by 68 at [150,
    // 70], gets 0.8: it is 134.4 by 54.4 with its corner at 82.8, 42.8.
    const [width, height] = [art.width * sizeOf(index), art.height * sizeOf(index)];
    return { src: art, x: x - width / 2, y: y - height / 2, width, height };
  });
/**
 * Listed from the deep to the surface, so that glints come after waves and waves after fish. The
 * size follows from the index: waves go round 0.8, 0.96 and 1.12, and glints alternate between 0.7
 * and 1. Depths and fish shrink with each place and would come to nothing or less at the sixth, so
 * give at most five. A place also needs half the scaled height free above and below: the depth at
 * [520, 110] reaches from 20 to 200 within the 480.
 */
const ripples = (waves: Spots, glints: Spots, shoal: Spots, depths: Spots) => [
  ...scatter(depth, depths, (i) => 1 - 0.2 * i),
  ...scatter(fish, shoal, (i) => 1 - 0.22 * i),
  ...scatter(swell, waves, (i) => 0.8 + 0.16 * (i % 3)),
  ...scatter(sparkle, glints, (i) => 0.7 + 0.3 * (i % 2)),
];

/** Each is 480 high, and nothing in it touches its edges, so that any two fit together. */
export const strips = [
  ripples(
    [
      [150, 70],
      [690, 130],
      [420, 270],
      [930, 330],
      [130, 400],
    ],
    [
      [330, 120],
      [800, 240],
      [560, 420],
    ],
    [],
    [
      [520, 110],
      [860, 366],
    ],
  ),
  ripples(
    [
      [880, 80],
      [330, 150],
      [640, 300],
      [120, 290],
      [910, 420],
    ],
    [
      [110, 90],
      [480, 400],
    ],
    [
      [440, 330],
      [500, 366],
      [420, 384],
    ],
    [[240, 330]],
  ),
  ripples(
    [
      [480, 80],
      [120, 160],
      [940, 190],
      [380, 350],
      [730, 410],
    ],
    [
      [700, 90],
      [230, 300],
      [1000, 330],
    ],
    [],
    [
      [700, 200],
      [160, 366],
    ],
  ),
  ripples(
    [
      [200, 90],
      [760, 100],
      [500, 220],
      [900, 320],
      [210, 370],
    ],
    [
      [420, 60],
      [1010, 200],
      [620, 400],
    ],
    [
      [820, 222],
      [880, 250],
    ],
    [[420, 360]],
  ),
] as const;

// What one must not hit: strong, dark at the foot, in a ring of foam. All as wide as the lane lets them

const wash = disc(0, 12, 118, 36, foam, 0.95) + disc(0, 10, 104, 28, crest) + disc(4, 6, 92, 22, deep, 0.55);

/**
 * Tones run from light to dark.
 */
const [slateLight, slate, slateDark] = tones.slate;
/**
 * What is joined later is painted over what came before. So the ring of foam comes first, the
 * stone from back to front with its light and shade, and a last line of foam over the foot, which
 * sets it into the water. The three others are built the same way.
 */
const rocks =
  wash +
  path('M-92 8Q-100 -34 -62 -52Q-40 -60 -24 -44L-10 10Z', slateDark) +
  path('M-60 10Q-70 -66 -28 -100Q10 -122 40 -84Q66 -50 62 10Q0 24 -60 10Z', slate) +
  path('M-50 -30Q-48 -78 -22 -94Q0 -106 20 -94Q-10 -84 -20 -52Q-28 -30 -50 -30Z', slateLight) +
  path('M40 -84Q66 -50 62 10Q44 16 20 17Q46 -26 40 -84Z', slateDark, 0.8) +
  path('M30 12Q26 -34 58 -40Q92 -40 94 6Q64 18 30 12Z', slate) +
  path('M38 -8Q40 -30 60 -32Q72 -32 78 -24Q54 -20 38 -8Z', slateLight) +
  path('M-28 -100Q10 -122 40 -84Q24 -78 12 -90Q-4 -74 -14 -90Q-24 -84 -28 -100Z', tones.leaf[1]) +
  star(-66, -18, 15, tones.coral[0], 14) +
  line('M-86 12Q-50 26 0 22T88 10', foam, 9);

/**
 * A function called at once, so that `light`, `main` and `dark` stay its own. It builds upwards
 * from the hull: deck, tower with its white band, cap and lamp. The glow reaches up to -146 - 42 =
 * -188, close to the top of the box that `afloat` gives, so the buoy can hardly grow taller.
 */
const buoy = (() => {
  const [light, main, dark] = tones.coral;
  return (
    wash +
    path('M-88 -14Q-88 20 0 22Q88 20 88 -14Z', dark) +
    disc(0, -14, 88, 25, main) +
    disc(0, -18, 66, 17, tones.cream[1]) +
    path('M-46 -20L-20 -122H20L46 -20Q0 -4 -46 -20Z', main) +
    path('M-38 -52L-29 -88H29L38 -52Q0 -38 -38 -52Z', tones.white[0]) +
    path('M8 -122H20L46 -20Q34 -13 18 -12Z', dark, 0.5) +
    line('M-20 -102L-34 -44', light, 7, 0.8) +
    block(-24, -132, 48, 14, 7, tones.slate[1]) +
    glow(0, -146, 42) +
    disc(0, -146, 15, 17, tones.yellow[1]) +
    disc(-5, -151, 5, 6, tones.white[0], 0.9) +
    line('M-90 8Q-50 28 0 24T90 6', foam, 9)
  );
})();

/**
 * Stands with its foot near 0, and `group` moves it to `x`, `y`. The body takes the middle tone,
 * the shade on its right the dark one and the lid the light one; the hoops are slate whatever `t`
 * is. They come last, as they run across both body and shade.
 */
const barrel = (x: number, y: number, t: Tones) =>
  group(
    x,
    y,
    1,
    path('M-34 -70Q-46 -34 -34 6Q0 18 34 6Q46 -34 34 -70Z', t[1]) +
      path('M12 -70H34Q46 -34 34 6Q24 10 12 12Q24 -30 12 -70Z', t[2], 0.7) +
      disc(0, -70, 34, 12, t[0]) +
      disc(0, -70, 24, 7, t[2]) +
      line('M-40 -50Q0 -38 40 -50M-40 -16Q0 -2 40 -16', tones.slate[1], 7),
  );
/**
 * The crate is a front of boards, to which the lid and the side are added as slanted faces that
 * meet it at -82 and at 10. The barrel is moved to 58 to stand beside it, and drawn after it.
 */
const cargo =
  wash +
  boards(-94, -82, 104, 92, 3, tones.pine) +
  line('M-88 -76L4 4', tones.wood[1], 11) +
  line('M-90 -78V6M6 -78V6', tones.wood[2], 9) +
  path('M-94 -82L-78 -102H24L10 -82Z', tones.pine[0]) +
  path('M10 -82L24 -102V-10L10 8Z', tones.wood[2]) +
  barrel(58, 0, tones.wood) +
  line('M-92 14Q-46 28 0 22T96 10', foam, 9);

/**
 * Each of the five points is the tip of a palm leaf. The leaf goes from the top of the trunk at
 * -4, -130 out to the tip and back to -4, -122, bending at about half the way: for [-70, -112]
 * through -31.5, -134 and back through -35, -96. The list of tones has one entry for each tip, so
 * add to both. `as 0` merely satisfies the type of the index; the values run from 0 to 2. The two
 * discs come after the leaves to cover where they meet.
 */
const islet =
  wash +
  path('M-94 8Q-84 -26 -30 -30Q10 -44 50 -26Q92 -18 94 8Q0 28 -94 8Z', tones.pine[1]) +
  path('M-78 -4Q-60 -24 -20 -24Q10 -34 40 -20Q10 -22 -16 -12Q-46 -14 -78 -4Z', tones.pine[0]) +
  path('M-8 -16Q4 -70 -14 -124L4 -128Q26 -70 16 -14Z', tones.wood[1]) +
  path('M6 -100Q22 -60 16 -14L6 -14Q14 -60 6 -100Z', tones.wood[2]) +
  each(
    [
      [-70, -112],
      [-52, -160],
      [30, -172],
      [62, -124],
      [34, -96],
    ],
    (x, y, i) =>
      path(
        `M-4 -130Q${x * 0.45} ${y - 22} ${x} ${y}Q${x * 0.5} ${y + 16} -4 -122Z`,
        tones.leaf[[2, 1, 1, 0, 2][i] as 0],
      ),
  ) +
  disc(-6, -116, 9, 9, tones.bark[1]) +
  disc(8, -114, 9, 9, tones.bark[2]) +
  foliage(
    [
      [54, -22, 15],
      [70, -16, 12],
    ],
    tones.leaf,
  ) +
  line('M-94 12Q-46 28 0 24T96 10', foam, 9);

/**
 * One box for each obstacle, so the point where it stands on the water is at the same spot in each
 * picture: 130 from the left and 200 from the top of 260. They can be swapped without moving them.
 */
const afloat = (art: string) => picture([-130, -200, 260, 260], art);
/**
 * Whoever picks by index depends on this order.
 */
export const obstacles = [rocks, buoy, cargo, islet].map(afloat);

// What one wants

export const floatingShell = picture(
  [-90, -90, 180, 180],
  glow(0, 0, 88, tones.light[1], 0.95) +
    disc(0, 48, 44, 13, deep, 0.5) +
    scallop +
    glint(46, -44, 1.5) +
    glint(-50, 30, 0.9),
);

// Around the surfer

const [, coral, coralDark] = tones.coral;
/** Seen from behind and above: the nose points away. */
export const board = picture(
  [-60, -140, 120, 270],
  path('M0 -134C48 -92 54 0 43 82Q36 120 0 122Q-36 120 -43 82C-54 0 -48 -92 0 -134Z', coralDark) +
    path('M0 -134C46 -94 50 -6 40 72Q34 110 0 112Q-34 110 -40 72C-50 -6 -46 -94 0 -134Z', tones.yellow[1]) +
    path('M0 -134C13 -122 24 -106 31 -88L-31 -88C-24 -106 -13 -122 0 -134ZM-43 50H43L40 74H-40Z', coral) +
    path('M-36 -70C-42 -30 -40 20 -36 44L-26 44C-30 10 -30 -30 -25 -70Z', tones.yellow[0]) +
    line('M0 -82V102', tones.cream[0], 6),
);
/** Foam that drifts apart behind the tail. */
const foamTrail = (side: number) =>
  sum(7, (i) => disc(side * (30 + 11 * i), 6 + 35 * i, 17 - 1.8 * i, 20 - 1.6 * i, foam, 1 - 0.1 * i));
/**
 * Begins at the tail of the board, with 0 at the top, and widens downwards. The letters added to
 * the tones are their opacity, from `b0`, about 0.69, to none, which works as long as the tones
 * are written as six hex digits. On either side seven discs of foam drift from 30 out to 96 and
 * down to 216, while they shrink and fade to 0.4.
 */
export const wake = picture(
  [-120, -20, 240, 270],
  path('M-30 0Q-46 120 -104 236H104Q46 120 30 0Z', fade(`${foam}b0`, `${foam}00`)) +
    path('M-14 0Q-20 90 -40 170Q0 130 40 170Q20 90 14 0Z', fade(`${tones.white[0]}e0`, `${tones.white[0]}00`)) +
    foamTrail(-1) +
    foamTrail(1),
);
/**
 * The smaller disc sits off the middle, to the lower right, so the foam shows as a lit rim at the
 * upper left.
 */
export const drop = picture([-20, -20, 40, 40], disc(0, 0, 17, 17, foam) + disc(4, 5, 10, 9, crest));
/**
 * The ring is drawn as two half circles, because an arc that ends where it began draws nothing.
 * With half its stroke it reaches 116.5, within the 130 of the box.
 */
export const bubble = picture(
  [-130, -130, 260, 260],
  disc(0, 0, 112, 112, tones.light[0], 0.16) +
    line('M-112 0a112 112 0 1 0 224 0a112 112 0 1 0 -224 0', tones.light[1], 9, 0.95) +
    line('M-86 -38Q-70 -78 -30 -90', tones.white[0], 13, 0.9),
);
export const spark = picture([-24, -24, 48, 48], star(0, 0, 22));

/** An arrow to the left, for the thumbs. */
export const arrow = picture(
  [-60, -60, 120, 120],
  sum(2, (i) => line('M18 -34L-18 0L18 34', i ? tones.white[0] : tones.orange[2], i ? 18 : 30)),
);
/**
 * Used twice by `heart`, for the rim and for the filling, so the two cannot drift apart.
 */
const heartShape = 'M0 26Q-40 -2 -28 -22Q-14 -36 0 -16Q14 -36 28 -22Q40 -2 0 26Z';
/**
 * The rim is a stroke of 14 painted first; the filling hides its inner half, so about 7 show
 * around the heart.
 */
const heart = (fill: string, rim: string, shine: string) =>
  picture([-40, -40, 80, 80], line(heartShape, rim, 14) + path(heartShape, fill) + disc(-14, -17, 6, 5, shine));
/**
 * Has the same shape and box as `lostLife`, so one can take the place of the other without a
 * shift.
 */
export const life = heart(coral, tones.white[0], tones.white[0]);
/**
 * The shine has the tone of the filling and so disappears: a lost life is dull.
 */
export const lostLife = heart(tones.night[1], tones.water[1], tones.night[1]);

/** Foam along the edge of the breaking wave: x, y and size. */
const crown = [
  [1040, 96, 44],
  [960, 92, 52],
  [880, 104, 48],
  [800, 132, 54],
  [730, 172, 46],
  [670, 222, 50],
  [620, 280, 42],
  [584, 344, 38],
  [560, 410, 28],
] as const;

/** The place where the run begins: a breaking wave before the evening sun. Its foot melts into the water below. */
export const bigWave = picture(
  [0, 0, 1080, 900],
  block(0, 0, 1080, 900, 0, fade(tones.pine[0], tones.cream[2])) +
    glow(300, 330, 300, tones.cream[1], 0.95) +
    disc(300, 330, 104, 104, tones.light[0]) +
    each(
      [
        [700, 130],
        [120, 170],
        [930, 240],
      ],
      (x, y, i) =>
        group(
          x,
          y,
          1 - 0.2 * i,
          disc(0, 0, 90, 26, tones.white[0], 0.75) +
            disc(-30, -20, 46, 30, tones.white[0], 0.75) +
            disc(30, -14, 38, 24, tones.white[0], 0.75),
        ),
    ) +
    path('M0 430Q90 380 190 404Q250 360 330 420L360 470H0Z', tones.haze[2], 0.8) +
    path('M0 446H1080V900H0Z', fade(tones.water[1], water.shallow)) +
    path('M1080 90C820 60 600 170 560 360C540 480 610 560 470 610C320 660 150 640 0 690V900H1080Z', tones.teal[1]) +
    path('M1080 150C870 130 690 220 660 380C640 500 700 590 560 650C400 710 180 690 0 740V900H1080Z', tones.water[2]) +
    path('M1080 250C930 240 800 300 776 420C756 540 800 640 660 700C500 760 240 750 0 800V900H1080Z', water.shallow) +
    line('M1080 96C820 64 600 174 562 360C548 446 580 520 520 570', foam, 26) +
    line('M520 570C380 640 160 630 0 684', foam, 9, 0.6) +
    crown.map(([x, y, r]) => disc(x, y, r, r * 0.9, foam)).join('') +
    line('M1010 210Q880 220 800 330M1040 320Q940 330 880 420M700 300Q650 420 690 520', tones.metal[0], 10, 0.8) +
    each(
      [
        [520, 470],
        [470, 520],
        [600, 250],
        [690, 110],
        [400, 560],
      ],
      (x, y, i) => disc(x, y, 13 - i, 13 - i, foam),
    ) +
    path('M0 780Q270 740 540 790T1080 770V900H0Z', fade(water.shallow, water.lane)),
);

// The food truck, in two halves: the chefs work between them. Every level keeps hull, wheels and counter where they are.
import { emoji } from '@engine';
import { emblem, light, star } from './finish';
import { counter } from './kitchen';
import { awning, blossoms, boards, bulb, foliage, glow, sheet, tuft } from './materials';
import {
  block,
  type Drawing,
  disc,
  fade,
  group,
  ink,
  line,
  Piece,
  type Place,
  path,
  shadow,
  stamp,
  sum,
  type Tones,
  times,
  tones,
} from './paint';

/**
 * One level's colours and extras. `truckBody` reads all but `stripes`, which `truckAwning` takes,
 * so the two halves match as long as both get the same level.
 */
interface Look {
  /** Hull above and below the belt, the belt itself. */
  paint: Tones;
  /**
   * The middle tone fills the lower hull, the last one the strip at its foot, the cab's frame and
   * the rim of the porthole. The wheel caps use it as well, except at level 0.
   */
  band: Tones;
  /**
   * Drawn 7 thick along the seam between upper and lower hull, after both, so it hides where they
   * meet.
   */
  trim: string;
  /** The awning's two colours. */
  stripes: readonly [Tones, Tones];
  /** Behind the chefs. */
  wall: Tones;
  /** On the roof, left and right of the sign's place. */
  roof: string;
  /** On the band, between counter and wheels. */
  band2?: string;
}

/**
 * Its feet end at -526, 4 below the upper edge of the truck's roof at -530. Since `truckBody`
 * paints the roof load before the roof itself, the feet sink in behind the edge. The other things
 * up here end at about the same height for the same reason.
 */
const rack = line('M-262 -526V-552H-92V-526', tones.slate[1], 6);

const suitcase =
  block(-232, -602, 116, 74, 12, tones.wood[1]) +
  block(-232, -602, 116, 10, 5, tones.wood[0]) +
  line('M-204 -596V-532M-144 -596V-532M-190 -606q15 -16 30 0', tones.bark[1], 8);
/**
 * The rolled end is centred on -551, half of the 50 below the top at -576, so it closes the roll
 * exactly.
 */
const bedroll =
  block(272, -576, 140, 50, 25, tones.green[1]) +
  disc(404, -551, 18, 25, tones.green[2]) +
  disc(404, -551, 9, 13, tones.green[0]) +
  line('M304 -572v42M358 -572v42', tones.cream[2], 6);
/**
 * Three ends below and two above. Neighbours stand 40 apart, twice the radius of 20; the upper
 * ones are shifted by 20 and raised by 32, less than two radii of 18, so they rest in the gaps.
 */
const logs = [
  [-222, -544],
  [-182, -544],
  [-142, -544],
  [-202, -576],
  [-162, -576],
]
  .map(
    ([x, y]) =>
      disc(x!, y!, 20, 18, tones.pine[2]) + disc(x!, y!, 15, 13, tones.pine[0]) + disc(x!, y!, 6, 5, tones.pine[1]),
  )
  .join('');
/**
 * The pole goes first and is covered by the canopy. The scallops are 45 wide, and the cream panel
 * repeats the middle two from -221 to -131; both paths must share these points or yellow shows
 * along the hem.
 */
const parasol =
  line('M-176 -528V-640', tones.wood[1], 8) +
  path(
    'M-266 -590Q-252 -660 -176 -664Q-100 -660 -86 -590Q-109 -606 -131 -590Q-154 -606 -176 -590Q-199 -606 -221 -590Q-244 -606 -266 -590Z',
    tones.yellow[1],
  ) +
  path('M-221 -590Q-216 -650 -176 -664Q-136 -650 -131 -590Q-154 -606 -176 -590Q-199 -606 -221 -590Z', tones.cream[0]) +
  disc(-176, -666, 7, 7, tones.coral[1]);
/**
 * The cap is 8 wider than the pipe on either side and overlaps its upper end by 6, from -586 to
 * -580.
 */
const chimney = sheet(366, -586, 34, 64, 6, tones.slate) + sheet(358, -596, 50, 16, 7);
/**
 * Two sections of 160, from -270 to -110 and from 262 to 422, which leaves the middle free for the
 * sign. The inner posts stand at about a third and two thirds.
 */
const railing = (t: Tones) =>
  [-270, 262]
    .map((x) => line(`M${x} -526V-562H${x + 160}V-526M${x + 53} -562V-528M${x + 106} -562V-528`, t[1], 6))
    .join('');
/**
 * `x` is the left end of a box 150 wide, and the leaves lie evenly around its middle at 75. Level
 * 6 passes -265, so that the box has 5 to spare at both ends of the railing from -270 to -110.
 */
const hedge = (x: number, flowers: 'pink' | 'yellow') =>
  block(x, -552, 150, 28, 8, tones.wood[1]) +
  block(x, -552, 150, 9, 4, tones.wood[0]) +
  foliage([
    [x + 24, -566, 22],
    [x + 75, -576, 28],
    [x + 126, -566, 22],
  ]) +
  blossoms(
    [
      [x + 20, -572],
      [x + 62, -588],
      [x + 92, -566],
      [x + 128, -574],
    ],
    flowers,
  );
/**
 * Unlike in `hedge`, `x` is the middle here; the base reaches 66 to either side.
 */
const dome = (x: number) =>
  path(`M${x - 62} -526Q${x - 66} -584 ${x} -600Q${x + 66} -584 ${x + 62} -526Z`, tones.yellow[1]) +
  path(`M${x - 26} -526Q${x - 26} -580 ${x} -600Q${x + 26} -580 ${x + 26} -526Z`, tones.cream[0]) +
  line(`M${x - 66} -526H${x + 66}`, tones.yellow[2], 9) +
  disc(x, -608, 10, 10, tones.coral[1]);
/**
 * The tube is drawn level around its own origin, then `group` turns it by -28 and places it at
 * -180, -560. The legs stay outside the group, as they must not turn with it.
 */
const telescope =
  group(-180, -560, 1, block(-60, -18, 96, 36, 10, tones.plum[1]) + block(28, -23, 34, 46, 10, tones.yellow[1]), -28) +
  line('M-180 -552L-206 -526M-180 -552L-154 -526', tones.yellow[2], 8);
/**
 * Two arcs between the same two points leave a crescent. The points are about 89.9 apart, so the
 * inner radius of 44 is just too short, and SVG widens it to about 45.
 */
const moon =
  glow(330, -588, 74, '#fff0a8', 0.9) + path('M344 -640A54 54 0 1 0 376 -556A44 44 0 0 1 344 -640Z', tones.yellow[0]);

/**
 * Eleven pennants, 40 apart, from -188 to 212. The sine follows the string, whose curve is at `y +
 * 6` in the middle: for `y` -106 the first pennant hangs at -105.1 and the sixth at -100.0.
 * `colors` needs three entries, because the index runs modulo 3.
 */
const flags = (y: number, colors: readonly Tones[]) =>
  line(`M-196 ${y - 2}Q26 ${y + 14} 248 ${y - 2}`, tones.cream[1], 4) +
  sum(11, (i) =>
    path(
      `M${-188 + i * 40} ${(y + 6 * Math.sin((Math.PI * (i + 0.5)) / 11)).toFixed(1)}h30l-15 30z`,
      colors[i % 3]![1],
    ),
  );
/**
 * Six emblems from x -166 to 214, which keeps them clear of the wheels at -336 and 330.
 */
const row = (level: number, r = 13) => sum(6, (i) => emblem(level, -166 + i * 76, -82, r));

/**
 * The place in the list is the level, 0 to 8. It is built once when the module loads, so the
 * constants and arrow functions it uses must be declared above it. `wheel`, `shutter` and `rust`
 * may stand further down, as they are read only when `truckBody` runs.
 */
const looks: readonly Look[] = [
  {
    paint: tones.stone,
    band: ['#a9bdb0', '#8ba296', '#6d8378'],
    trim: tones.stone[2],
    stripes: [tones.stone, tones.cream],
    wall: tones.bark,
    roof: '',
  },
  {
    paint: tones.cream,
    band: tones.teal,
    trim: tones.cream[0],
    stripes: [tones.green, tones.cream],
    wall: tones.bark,
    roof: rack + suitcase + bedroll,
  },
  {
    paint: tones.cream,
    band: tones.pine,
    trim: tones.green[1],
    stripes: [tones.green, tones.lime],
    wall: tones.wood,
    roof: rack + logs + hedge(262, 'yellow'),
    band2: line('M-470 -170H464M-470 -136H464', tones.pine[2], 3),
  },
  {
    paint: tones.cream,
    band: tones.yellow,
    trim: tones.cream[0],
    stripes: [tones.yellow, tones.cream],
    wall: tones.orange,
    roof: parasol + chimney,
    band2: row(3),
  },
  {
    paint: tones.cream,
    band: tones.coral,
    trim: tones.yellow[1],
    stripes: [tones.coral, tones.cream],
    wall: tones.teal,
    roof: hedge(-270, 'pink') + chimney,
    band2: flags(-106, [tones.yellow, tones.cream, tones.teal]),
  },
  {
    paint: tones.teal,
    band: tones.cream,
    trim: tones.yellow[0],
    stripes: [tones.cream, tones.yellow],
    wall: tones.wood,
    roof: railing(tones.wood) + light(5, -190, -528, 1.5) + light(5, 342, -528, 1.5),
    band2: flags(-106, [tones.teal, tones.yellow, tones.coral]),
  },
  {
    paint: tones.cream,
    band: tones.plum,
    trim: tones.yellow[1],
    stripes: [tones.plum, tones.cream],
    wall: tones.pink,
    roof: railing(tones.yellow) + hedge(-265, 'pink') + hedge(267, 'pink'),
    band2: row(6),
  },
  {
    paint: ['#fffaf0', '#fff3d8', '#f0d9a4'],
    band: tones.yellow,
    trim: tones.coral[1],
    stripes: [tones.coral, tones.yellow],
    wall: tones.coral,
    roof: dome(-186) + dome(344),
    band2: line(
      'M-196 -104Q-159 -66 -122 -104Q-85 -66 -48 -104Q-11 -66 26 -104Q63 -66 100 -104Q137 -66 174 -104Q211 -66 248 -104',
      tones.cream[0],
      8,
    ),
  },
  {
    paint: tones.navy,
    band: tones.plum,
    trim: tones.yellow[0],
    stripes: [tones.navy, tones.yellow],
    wall: tones.orange,
    roof: telescope + moon,
    band2:
      row(8, 11) +
      [
        [-300, -470, 9],
        [-120, -478, 7],
        [60, -470, 9],
        [240, -478, 7],
        [400, -440, 9],
        [440, -260, 7],
        [-440, -236, 8],
      ]
        .map(([x, y, r]) => star(x!, y!, r!))
        .join(''),
  },
];

/** What lies behind the chefs. They stand 150 above the truck's place, between x -150 and 290. */
export function truckBody(level: number): Drawing {
  // A level without a look fails right here. `band2` falls back to an empty string, which adds
  // nothing to the joined art.
  const { paint, band, wall, trim, roof, band2 = '' } = looks[level]!;
  // Level 0 keeps the same hull but gets dull glass, a dark lamp, a flat tyre, and `shutter` and
  // `rust` in place of the kitchen.
  const isRuin = level === 0;
  const glass = isRuin ? '#b7c4bb' : fade('#c9efff', '#8fd0ee');
  // The order of `art` is the order of painting. The roof load goes behind the roof, the band over
  // the hull, and each dark wheel arch under its wheel. The kitchen or the shutter comes last, on
  // top of its frame.
  return {
    box: [-520, -676, 1040, 706],
    art: [
      shadow(0, -8, 1020, 70),
      roof,
      // roof, seen a little from above, and hull in two colours
      path('M-318 -486Q-300 -530 -256 -530H378Q436 -530 452 -478Z', paint[0]),
      path('M-318 -486Q-300 -506 -256 -506H378Q436 -506 452 -478Z', paint[2]),
      path(
        'M-440 -52H450Q470 -52 470 -72V-446Q470 -496 420 -496H-296Q-350 -496 -376 -446L-428 -304Q-436 -276 -454 -264Q-476 -250 -476 -216V-84Q-476 -52 -440 -52Z',
        fade(paint[0], paint[1]),
      ),
      path(
        'M-476 -216V-84Q-476 -52 -440 -52H450Q470 -52 470 -72V-204Q0 -192 -300 -204Q-380 -208 -420 -240Q-452 -262 -476 -216Z',
        band[1],
      ),
      path('M-476 -98V-84Q-476 -52 -440 -52H450Q470 -52 470 -72V-98Z', band[2]),
      line('M-474 -222Q-450 -262 -420 -246Q-380 -214 -300 -210Q0 -198 468 -210', trim, 7),
      band2,
      // cab, lamps, bumpers, porthole
      path(
        'M-404 -308L-356 -436Q-350 -450 -334 -450H-262Q-246 -450 -246 -434V-308Q-246 -296 -258 -296H-396Q-408 -296 -404 -308Z',
        band[2],
      ),
      path('M-392 -308L-346 -430Q-342 -438 -332 -438H-268Q-258 -438 -258 -428V-308Z', glass),
      path('M-350 -308L-304 -438H-284L-330 -308ZM-318 -308L-272 -438H-264L-310 -308Z', '#ffffff', isRuin ? 0.2 : 0.5),
      line('M-240 -288V-104M-404 -280Q-396 -130 -396 -112', band[2], 4),
      block(-276, -180, 26, 9, 4.5, tones.metal[0]),
      disc(-458, -176, 17, 25, tones.metal[2]),
      disc(-461, -176, 13, 21, isRuin ? ink : tones.yellow[0]),
      block(456, -190, 16, 44, 7, band[2]),
      sheet(-498, -92, 110, 30, 15),
      sheet(430, -92, 64, 30, 15),
      disc(418, -330, 36, 36, band[2]),
      disc(418, -330, 28, 28, glass),
      path('M396 -322L420 -356H430L404 -312Z', '#ffffff', isRuin ? 0.2 : 0.5),
      path('M-402 -52a66 64 0 0 1 132 0z', ink) + wheel(-336, 50, isRuin ? tones.bark : band),
      path('M264 -52a66 64 0 0 1 132 0z', ink) + (isRuin ? flatTyre : wheel(330, 50, band)),
      block(-204, -402, 548, 236, 18, band[2]),
      isRuin ? shutter + rust : kitchen(wall),
    ].join(''),
  };
}

/**
 * The centre lies one radius above y 0, so a wheel of any size stands on the ground. With `r` 50
 * the discs measure 50, 31 and 21, and the glint of 10 sits up and left of the hub.
 */
const wheel = (x: number, r: number, cap: Tones) =>
  disc(x, -r, r, r, ink) +
  disc(x, -r, r * 0.62, r * 0.62, tones.metal[1]) +
  disc(x, -r, r * 0.42, r * 0.42, cap[1]) +
  disc(x - r * 0.1, -r * 1.1, r * 0.2, r * 0.2, tones.cream[0]);
/**
 * Its hub is at -40, 10 lower than that of the `wheel(330, 50, band)` it replaces, and the rubber
 * spreads out at the ground. The position is fixed, so it has to move along with the right wheel
 * arch.
 */
const flatTyre =
  path('M276 -40Q282 -86 330 -88Q378 -86 384 -40Q396 -8 384 -2Q330 4 276 -2Q264 -8 276 -40Z', ink) +
  disc(330, -40, 30, 30, tones.metal[2]) +
  disc(330, -40, 19, 19, tones.bark[1]);

/** Boards nailed over the window. */
const shutter =
  block(-192, -390, 524, 212, 10, tones.bark[2]) +
  boards(-192, -384, 524, 200, 5, ['#b9a184', '#a08a6e', '#7e6a52']) +
  group(70, -284, 1, boards(-290, -22, 580, 44, 1, tones.wood), -13) +
  group(70, -284, 1, boards(-286, -22, 572, 44, 1, tones.wood), 12) +
  disc(-196, -222, 6, 6, tones.slate[1]) +
  disc(336, -346, 6, 6, tones.slate[1]) +
  disc(-190, -340, 6, 6, tones.slate[1]) +
  disc(330, -228, 6, 6, tones.slate[1]);
/**
 * The stains are partly see-through, so the hull's colours show in them. Being the last part of
 * the art, they also lie over the band and the trim.
 */
const rust =
  path('M-470 -120q34 -26 60 -8q30 -18 54 10q-14 22 -56 18q-40 6 -58 -20Z', tones.wood[2], 0.7) +
  path('M396 -470q34 -16 54 10q8 40 -18 44q-30 -4 -36 -54Z', tones.wood[2], 0.6) +
  path('M-290 -488q50 14 96 -4q-8 26 -44 22q-40 4 -52 -18Z', tones.wood[2], 0.6) +
  path('M120 -130q40 -22 76 -4q18 22 -18 34q-50 2 -58 -30Z', tones.wood[2], 0.6) +
  line('M-330 -420l18 34l-14 24l22 38', tones.cream[0], 4) +
  tuft(-436, -2, tones.leaf) +
  tuft(-410, 2, tones.leaf) +
  tuft(440, -2, tones.leaf) +
  tuft(464, 0, tones.leaf) +
  stamp(emoji('spider-web'), 430, -424, 84, 90);

/** Wall and pans, with lamp light from above. The inner svg cuts off what sticks out. */
function kitchen(wall: Tones): string {
  // `y` is where the cord from the upper edge ends. The pan is centred 14 below that with a half
  // height of 16, so it overlaps the cord and no gap shows.
  const pan = (x: number, y: number) =>
    line(`M${x} -392V${y}`, tones.metal[2], 4) +
    disc(x, y + 14, 14, 16, tones.slate[1]) +
    disc(x - 3, y + 11, 9, 11, tones.slate[0]);
  // The wall is 240 high but the view only 226, which cuts off its rounded lower corners and
  // leaves a straight edge at -166, level with the foot of the frame. The frame shows 10 at the
  // top and sides. Position and viewBox agree, so the truck's coordinates hold inside.
  return `<svg x="-194" y="-392" width="528" height="226" viewBox="-194 -392 528 226">${
    block(-194, -392, 528, 240, 12, fade(wall[1], wall[2])) +
    line(
      sum(5, (i) => `M-190 ${-352 + i * 38}H330`),
      wall[2],
      2.5,
    ) +
    glow(70, -400, 270, '#ffe9a8', 0.6) +
    pan(-176, -352) +
    pan(290, -356) +
    pan(318, -350)
  }</svg>`;
}

/** What hangs in front of the chefs: awning and lamps. */
export function truckAwning(level: number): Drawing {
  const [one, other] = looks[level]!.stripes;
  // 59.2 is a tenth of the awning's 592, and the first bulb hangs one such step from its left end,
  // so the nine divide it evenly and none is at a corner.
  const lamps = times(9, (i) => -167 + i * 59.2);
  // The extras add up: bulbs from level 3, a rail from 5, the emblem from 6, knobs from 7. Below
  // its level an entry is `false`, and the filter drops it before the join would write it out as a
  // word.
  return {
    box: [-260, -476, 660, 150],
    art: [
      awning(-226, -446, 592, 88, 10, one, other),
      level >= 3 && lamps.map((x) => bulb(x, -364)).join(''),
      level >= 5 && line('M-230 -452H370', tones.yellow[1], 7),
      level >= 6 && emblem(level, 70, -446, 26),
      level >= 7 && sum(11, (i) => disc(-226 + i * 59.2, -446, 8, 8, tones.yellow[0])),
    ]
      .filter(Boolean)
      .join(''),
  };
}

/** As the shop shows it. */
export const truck = (level: number): Drawing => ({
  box: truckBody(level).box,
  art: truckBody(level).art + (level ? counter(level).art + truckAwning(level).art : ''),
});

/**
 * Both halves draw in the truck's own coordinates, so they need the same level and the same place.
 * Only then does the awning, -226 to 366, reach 22 past the window frame, -204 to 344, on both
 * sides.
 */
interface Half extends Place {
  level: number;
}
/**
 * Has to come before the chefs in the scene, with `TruckCounter` after them. At level 0 `truck`
 * leaves counter and awning out, but `TruckCounter` makes no such check, so whoever places it
 * decides.
 */
export const TruckBody = ({ level, ...place }: Half) => (
  <node {...place}>
    <Piece {...truckBody(level)} />
  </node>
);
/** Counter and awning. */
export const TruckCounter = ({ level, ...place }: Half) => (
  <node {...place}>
    <Piece {...counter(level)} />
    <Piece {...truckAwning(level)} />
  </node>
);

/** What lay about before anybody cared for it, in the order in which it is cleared away. */
export const trash = [
  { x: -250, y: 20, size: 96, picture: emoji('package') },
  { x: 176, y: 6, size: 80, picture: emoji('wood') },
  { x: -130, y: -6, size: 60, picture: emoji('canned-food') },
  { x: 60, y: 30, size: 70, picture: emoji('newspaper') },
  { x: 286, y: -4, size: 92, picture: emoji('oil-drum') },
  { x: -40, y: 14, size: 66, picture: emoji('fallen-leaf') },
  { x: -190, y: -18, size: 70, picture: emoji('rock') },
  { x: -180, y: 520, size: 78, picture: emoji('fallen-leaf') },
  { x: 130, y: 522, size: 92, picture: emoji('wood') },
  { x: 300, y: 518, size: 74, picture: emoji('mans-shoe') },
] as const;

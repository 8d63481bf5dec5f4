// The furniture of the barbecue, in all its levels. 0 is a place where nothing has been built yet.
import { emoji } from '@engine';
import { emblem, finish, light, tier } from './finish';
import { Fires } from './fire';
import { awning, bulb, glow, post, sheet } from './materials';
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
  shine,
  stamp,
  sum,
  type Tones,
  times,
  tones,
} from './paint';
import { seat, withSeats } from './tables';

/** A staked-out place, `width` wide and reaching from `top` down to `bottom`. A sign says when it can be built on. */
export function plot(width: number, top: number, bottom: number): Drawing {
  // The plot is centred on x 0: a width of 600 runs from -300 to 300.
  const [left, right] = [-width / 2, width / 2];
  const peg = (x: number, y: number) => shadow(x, y, 34, 12) + post(x, y + 2, 34, 12, tones.wood);
  // The box leaves 30 at the sides and below, and 190 above for the pegs and the sign. The sign is
  // painted last, over the ropes. The two pictures beside it need a width above 500: at 600 the
  // wood has its middle at -220, clear of the board's edge at -168, while at 500 it would be at
  // -170, half behind the board.
  return {
    box: [left - 30, top - 190, width + 60, bottom - top + 220],
    art:
      block(left, top, width, bottom - top, 40, tones.soil[0], 0.35) +
      `<g stroke-dasharray="26 18">${line(`M${left + 30} ${top + 22}H${right - 30}M${left + 30} ${bottom - 22}H${right - 30}`, tones.soil[0], 6, 0.5)}</g>` +
      line(
        `M${left} ${top - 24}Q0 ${top - 8} ${right} ${top - 24}M${left} ${bottom - 24}Q0 ${bottom - 4} ${right} ${bottom - 24}M${left} ${top - 24}V${bottom - 24}M${right} ${top - 24}V${bottom - 24}`,
        tones.cream[2],
        5,
      ) +
      [
        [left, top],
        [right, top],
        [left, bottom],
        [right, bottom],
      ]
        .map(([x, y]) => peg(x!, y!))
        .join('') +
      (width > 500
        ? stamp(emoji('wood'), left + 80, (top + bottom) / 2 - 6, 74) +
          stamp(emoji('hammer-and-wrench'), right - 74, (top + bottom) / 2 - 4, 60)
        : '') +
      sign((top + bottom) / 2 + 16),
  };
}

/** The paper on its board is 312 wide and 124 high, its middle 108 above the foot. */
const sign = (y: number) =>
  shadow(0, y, 220, 26) +
  post(-100, y + 2, 60, 14, tones.wood) +
  post(100, y + 2, 60, 14, tones.wood) +
  block(-168, y - 176, 336, 144, 22, tones.wood[2]) +
  block(-168, y - 180, 336, 142, 22, tones.wood[1]) +
  block(-156, y - 170, 312, 124, 16, tones.cream[0]);

/** Places at the long table: diners sit around three sides of it, the cook stands in the middle. */
export const longSeats = [
  ...[-10, 85, 180].map((depth) => ({ x: -462, y: -depth, food: { x: -382, y: 62 - depth }, isBehind: false })),
  ...[100, 200, 300].map((x) => ({ x, y: 58, food: { x, y: 84 }, isBehind: true })),
  ...[-10, 85, 180].map((depth) => ({ x: 462, y: -depth, food: { x: 382, y: 62 - depth }, isBehind: false })),
  ...[-300, -200, -100].map((x) => ({ x, y: 58, food: { x, y: 84 }, isBehind: true })),
];

/**
 * The main tones of most furniture here. Levels 1 and 2 are bare wood and pine; the other levels
 * take theirs from finish.
 */
const bar = (level: number): Tones => (level === 1 ? tones.wood : level === 2 ? tones.pine : finish(level).main);

/**
 * A horseshoe open towards the viewer: a back board from -426 to 426 and an arm 84 wide at either
 * end. The side places of longSeats, at x -462 and 462, lie just outside the arms, so a change of
 * width here has to move them too.
 */
export function grillTable(level: number): Drawing {
  const { second, frame } = finish(level);
  const t = bar(level);
  // The table top has its own tones: cream for levels 3 to 5 and white from 6 on, whatever the
  // finish of the fronts.
  const top = level === 1 ? tones.wood : level === 2 ? tones.pine : level < 6 ? tones.cream : tones.white;
  // An upright panel, with grooves 40 apart below level 3 and a row of emblems from level 3 on. A
  // width of 688 gives 9 emblems, 608 / 8 = 76 apart, with 40 free at both ends. A width of 84
  // gives one; there Math.max keeps the divisor at 1, because 0 / 0 would make its x NaN.
  const front = (x: number, y: number, width: number) =>
    block(x, y, width, 62, 8, t[2]) +
    block(x, y, width, 52, 8, t[1]) +
    (level < 3
      ? line(
          sum(Math.round(width / 40), (i) => `M${x + 20 + i * 40} ${y + 10}v36`),
          t[2],
          3,
        )
      : sum(Math.round(width / 76), (i) =>
          emblem(level, x + 40 + (i * (width - 80)) / Math.max(1, Math.round(width / 76) - 1), y + 27, 12),
        ));
  // x is the left edge. The darker block reaches down to 118 and the lighter one over it to 110,
  // which leaves a rim of 8 as the thickness of the board. Below level 3 the surface takes tone 1
  // and its stripe tone 0; from level 3 on they change places.
  const arm = (x: number) =>
    block(x, -98, 84, 216, 18, top[2]) +
    block(x, -102, 84, 212, 18, top[level < 3 ? 1 : 0]) +
    line(`M${x + 14} -84V92`, top[level < 3 ? 0 : 1], 5);
  // The fronts come before the boards, so the boards overhang them. The light surface of the back
  // board comes after both arms and covers their upper ends, which makes the corners look like one
  // piece.
  return {
    box: [-470, -190, 940, 380],
    art:
      shadow(0, 0, 800, 70) +
      shadow(-384, 164, 130, 36) +
      shadow(384, 164, 130, 36) +
      front(-344, -62, 688) +
      front(-426, 108, 84) +
      front(342, 108, 84) +
      block(-426, -98, 852, 44, 18, top[2]) +
      arm(-426) +
      arm(342) +
      block(-426, -102, 852, 40, 18, top[level < 3 ? 1 : 0]) +
      line('M-330 -86H330', top[level < 3 ? 0 : 1], 5) +
      (level > 3 ? line('M-340 -58H340', second[1], 6) : '') +
      (tier(level) > 1 ? line('M-422 112H-346M346 112H422', frame[1], 7) : '') +
      light(level, -384, -86, 1.2) +
      light(level, 384, -86, 1.2) +
      light(level, 0, -86, 1.1),
  };
}

/** The stools at the sides, one below the other; those behind the table are hidden. */
export const stool = (level: number): Drawing => ({ box: [-46, -46, 92, 56], art: seat(0, level) });

/** The cook stands behind it. */
export function grill(level: number): Drawing {
  const { frame } = finish(level);
  // The body is slate at level 1, where bar would give wood. The smoke oven makes the same
  // exception.
  const t = level === 1 ? tones.slate : bar(level);
  // The body covers the tops of the legs. On it follow the dark rim, the embers 10 narrower on
  // either side, the bars, and then the food, which has to come after the bars to lie on them.
  return {
    box: [-120, -150, 240, 172],
    art:
      shadow(0, -2, 210, 40) +
      post(-78, 2, 40, 14, frame) +
      post(78, 2, 40, 14, frame) +
      block(-100, -72, 200, 46, 20, t[2]) +
      block(-100, -74, 200, 38, 18, t[1]) +
      (level > 1 ? emblem(level, 0, -52, 13) : '') +
      disc(0, -74, 102, 24, tones.slate[2]) +
      disc(0, -74, 92, 19, fade('#ffb84a', '#e2581e')) +
      line('M-80 -80H80M-90 -72H90M-74 -64H74M-50 -90V-58M-17 -92V-56M17 -92V-56M50 -90V-58', tones.slate[2], 4) +
      stamp(emoji('cut-of-meat'), -52, -90, 46) +
      stamp(emoji('meat-on-bone'), 2, -94, 48) +
      stamp(emoji('ear-of-corn'), 54, -90, 44) +
      line('M-24 -122q-9 -8 0 -17M30 -120q-9 -8 0 -17', tones.cream[0], 5, 0.7),
  };
}

/** Round, with a small grill of its own in the middle. */
export function sideTable(level: number): Drawing {
  const { second, frame } = finish(level);
  const t = bar(level);
  // Two slanting legs while tier is 0, a single thick column after that. The table top is painted
  // later and hides the upper end of either.
  const legs = tier(level) ? post(0, -10, 44, 34, frame) : line('M-46 -60L-30 -8M46 -60L30 -8', tones.bark[1], 13);
  // Two equal discs 12 apart make the thickness of the top. Above level 3 seven emblems follow its
  // curved front: the sine puts the outer ones, at x -66 and 66, at y -51 and the middle one at
  // -43. The glow over the embers starts at level 5.
  return {
    box: [-116, -172, 232, 186],
    art:
      shadow(0, -16, 200, 56) +
      legs +
      disc(0, -66, 94, 36, t[2]) +
      disc(0, -78, 94, 36, t[1]) +
      disc(0, -81, 87, 31, level < 3 ? t[0] : second[0]) +
      (level > 3 ? sum(7, (i) => emblem(level, -66 + i * 22, -51 + 8 * Math.sin((Math.PI * i) / 6), 7)) : '') +
      disc(0, -82, 40, 15, tones.slate[2]) +
      disc(0, -82, 34, 12, fade('#ffb84a', '#e2581e')) +
      line('M-30 -84H30M-28 -78H28M-12 -93V-71M12 -93V-71', tones.slate[2], 3) +
      stamp(emoji('meat-on-bone'), -6, -94, 32) +
      stamp(emoji('fried-shrimp'), 18, -90, 26) +
      (level > 4 ? glow(0, -84, 66, '#ffb84a', 0.6) : '') +
      line('M-4 -116q-7 -7 0 -14', tones.cream[0], 4, 0.7),
  };
}

/** As the shop shows it. */
export const sideTableWithSeats = (level: number): Drawing => withSeats(sideTable(level), level);
/** The grill stands by itself. */
export const grillTableWithSeats = (level: number): Drawing => ({
  box: [-510, -190, 1020, 400],
  art:
    grillTable(level).art +
    longSeats
      .filter((place) => !place.isBehind)
      .map(({ x, y }) => group(x, -y, 1, seat(0, level)))
      .join(''),
});

/** What a show hangs up on the stage. */
export interface StageDress {
  /**
   * The folds alternate between tones 1 and 2 of it, and the awning above takes the whole set.
   */
  curtain: Tones;
  /** Between x -330 and 330, y -300 and 30. */
  scene: string;
  /** In place of the level's emblem, 60 wide, its middle at 0, 0. */
  sign?: string;
}

const { coral, green, plum, ruby, twilight } = tones;
/**
 * The dress for a stage without a show, indexed by level from 0 to 8; the first coral fills index
 * 0. The scene is alike for each level and only the curtain changes. The hills come last in it, so
 * the low sun stands behind them.
 */
const evening = [coral, coral, green, coral, coral, coral, plum, ruby, twilight].map(
  (curtain): StageDress => ({
    curtain,
    scene:
      block(-330, -300, 660, 330, 10, fade('#6f83b5', '#ffcf9a')) +
      disc(0, -40, 150, 130, shine('#fff0b8'), 0.9) +
      sum(9, (i) => emblem(8, -260 + i * 65, -236 + 26 * Math.sin(i * 2.2), 7 + 3 * (i % 2), tones.cream[0])) +
      path('M-330 -20Q-200 -90 -80 -40T170 -50T330 -30V30H-330Z', tones.leaf[2], 0.7),
  }),
);

/** Performers stand on its boards, 180 before its place. */
export function stage(level: number, { curtain, scene, sign }: StageDress = evening[level]!): Drawing {
  // These go with the level, while curtain, scene and sign come from the show. Left out, the dress
  // falls back to the evening of that level, so such a call needs a level from 0 to 8.
  const { second, frame } = finish(level);
  const t = bar(level);
  // Four strips from the post at x towards the middle; side is 1 for the left curtain and -1 for
  // its mirror image. Strips are 32 wide but 30 apart, so no gap shows between them. Each ends 5
  // higher than the one before, from 24 up to 9, and the last reaches 214 from the middle, which
  // leaves the opening between -214 and 214.
  const folds = (x: number, side: 1 | -1) =>
    sum(4, (i) =>
      path(
        `M${x + side * i * 30} -286h${side * 32}V${24 - i * 5}q${side * -16} 14 ${side * -32} 0Z`,
        curtain[i % 2 ? 2 : 1],
      ),
    );
  // A straight beam while tier is 0, a curved gable after that. The -436 and -410 are control
  // points, not heights: the curve starts and ends at -372, so its top lies halfway, at -404 or
  // -391.
  const crown =
    tier(level) === 0
      ? block(-350, -322, 700, 42, 10, t[2]) + block(-350, -326, 700, 38, 10, t[1])
      : path(
          `M-360 -286V-316Q-180 -330 -110 -372Q0 ${tier(level) > 1 ? -436 : -410} 110 -372Q180 -330 360 -316V-286Z`,
          t[1],
        ) + path('M-360 -300V-286H360V-300Z', t[2]);
  // From back to front: the scene, the boards over its lower edge, the curtains, the posts over
  // their outer edges, the awning and the crown over its upper edge. The round field in the crown
  // exists only above level 1, so a show's sign does not appear at level 1. Footlights come with
  // level 3 and the two lamps on top with level 5.
  return {
    box: [-440, -460, 880, 780],
    art:
      shadow(0, 282, 860, 70) +
      scene +
      // boards
      path('M-350 26H350L404 238H-404Z', fade(tones.pine[1], tones.pine[0])) +
      line('M-357 54H357M-365 88H365M-374 124H374M-383 162H383M-393 200H393', tones.pine[2], 3) +
      block(-408, 236, 816, 52, 12, t[2]) +
      block(-408, 234, 816, 42, 12, t[1]) +
      sum(9, (i) => (level > 1 ? emblem(level, -320 + i * 80, 254, 12) : line(`M${-320 + i * 80} 244v24`, t[2], 3))) +
      folds(-336, 1) +
      folds(336, -1) +
      post(-350, 34, 340, 26, frame) +
      post(350, 34, 340, 26, frame) +
      awning(-336, -286, 672, 48, 14, curtain, level > 5 ? tones.yellow : tones.cream) +
      crown +
      (level > 1
        ? disc(0, -348, 40, 36, second[0]) +
          (sign ? group(0, -348, 1, sign) : emblem(level, 0, -348, 24, level === 4 ? tones.coral[1] : undefined))
        : '') +
      sum(11, (i) => bulb(-300 + i * 60, -306)) +
      (level > 4 ? light(level, -350, -312, 1.4) + light(level, 350, -312, 1.4) : '') +
      (level > 2
        ? sum(
            6,
            (i) =>
              disc(-300 + i * 120, 232, 14, 10, tones.slate[2]) +
              disc(-300 + i * 120, 228, 11, 7, tones.yellow[0]) +
              glow(-300 + i * 120, 222, 30, '#ffe9a8', 0.9),
          )
        : ''),
  };
}

export function smokeOven(level: number): Drawing {
  const { frame } = finish(level);
  const t = level === 1 ? tones.slate : bar(level);
  // The chimney comes before the body, which hides its lower end. The dark opening is larger than
  // the fire in it and so frames it, and the glow lies over both.
  return {
    box: [-130, -270, 260, 290],
    art:
      shadow(0, -4, 220, 50) +
      sheet(62, -216, 30, 120, 8, tones.slate) +
      (tier(level) ? path('M48 -212L77 -240L106 -212Z', tones.slate[2]) : sheet(54, -224, 46, 14, 6)) +
      line('M72 -246q-12 -8 0 -18', tones.cream[0], 6, 0.7) +
      post(-72, 2, 50, 16, frame) +
      post(72, 2, 50, 16, frame) +
      block(-100, -142, 200, 104, 48, t[2]) +
      block(-100, -146, 200, 96, 46, t[1]) +
      line('M-78 -116Q-60 -136 -30 -138', t[0], 8) +
      line('M-100 -96H100', t[2], 5) +
      line('M-26 -108H26', tones.wood[0], 10) +
      block(-46, -86, 92, 34, 10, ink) +
      block(-38, -80, 76, 24, 7, fade('#ffb84a', '#e2581e')) +
      glow(0, -66, 60, '#ffb84a', 0.5) +
      emblem(level, 62, -120, 14) +
      light(level, -58, -142, 0.9),
  };
}

/** A tub; later a boat that has landed full of ice. */
export function drinksTub(level: number): Drawing {
  // Levels above 3 leave here, so what follows draws levels up to 3 only. The boat's box is 86
  // higher, for its parasol.
  if (level > 3) return drinksBoat(level);
  const t = level === 1 ? tones.metal : bar(level);
  // One cube, turned by 0.4 for each unit it lies from the middle: -26.4 at x -66 and 28.8 at x
  // 72, so the cubes lean apart.
  const ice = (x: number, y: number) =>
    group(x, y, 1, block(-13, -11, 26, 22, 6, '#d9f1f6') + block(-9, -8, 12, 8, 4, '#ffffff'), x * 0.4);
  // The drinks come first, so that the tub hides their lower ends. Water and ice lie on its rim,
  // and then the front wall is painted again over them, which makes the cubes seem to float
  // inside. The cubes alternate between y -78 and -70.
  return {
    box: [-124, -176, 248, 194],
    art:
      shadow(0, -4, 220, 52) +
      stamp(emoji('bottle-with-popping-cork'), -56, -104, 74, -10) +
      stamp(emoji('cup-with-straw'), 58, -102, 66, 10) +
      stamp(emoji('beverage-box'), 4, -108, 66) +
      (tier(level) ? stamp(emoji('tropical-drink'), 30, -126, 60, 6) : '') +
      path('M-96 -76H96L78 -6Q0 12 -78 -6Z', t[1]) +
      path('M30 -76H96L78 -6Q54 2 26 4Z', t[2], 0.6) +
      disc(0, -76, 98, 22, t[0]) +
      disc(0, -75, 88, 17, '#aadcea') +
      [-66, -38, -8, 22, 50, 72].map((x, i) => ice(x, -78 + (i % 2) * 8)).join('') +
      path('M-98 -74Q0 -42 98 -74L95 -58Q0 -28 -95 -58Z', t[1]) +
      line('M-96 -66Q0 -36 96 -66', t[0], 5) +
      line('M-97 -62q-16 2 -13 20q3 10 18 4M97 -62q16 2 13 20q-3 10 -18 4', finish(level).frame[2], 7) +
      emblem(level, 0, -24, 15),
  };
}

/**
 * Built up like the tub: parasol and drinks, the inner side of the hull in main[2], water, ice,
 * and last the outer side in main[1], which must cover the lower part of the ice.
 */
function drinksBoat(level: number): Drawing {
  const { main, second, frame } = finish(level);
  // Level 5 has a yellow parasol in place of its second tones.
  const parasol = level === 5 ? tones.yellow : second;
  // The seven pieces of ice follow the sagging edge of the boat: y is -82 for the first and the
  // last and -82 + 12 = -70 for the fourth.
  return {
    box: [-124, -262, 248, 280],
    art:
      shadow(0, -4, 226, 52) +
      line('M24 -60V-226', frame[1], 9) +
      path(
        'M-62 -176Q-44 -246 24 -250Q92 -246 110 -176Q87 -190 65 -176Q44 -190 24 -176Q3 -190 -18 -176Q-40 -190 -62 -176Z',
        main[1],
      ) +
      path('M-18 -176Q-12 -236 24 -250Q60 -236 65 -176Q44 -190 24 -176Q3 -190 -18 -176Z', parasol[0]) +
      disc(24, -252, 8, 8, frame[0]) +
      stamp(emoji('bottle-with-popping-cork'), -58, -112, 78, -12) +
      stamp(emoji('tropical-drink'), -8, -114, 70, -4) +
      stamp(emoji('cup-with-straw'), 62, -108, 66, 10) +
      path('M-118 -96Q-60 -72 0 -72Q60 -72 118 -96Q112 -20 70 -4Q0 8 -70 -4Q-112 -20 -118 -96Z', main[2]) +
      path('M-96 -82Q0 -52 96 -82L92 -70Q0 -42 -92 -70Z', '#aadcea') +
      sum(7, (i) =>
        block(-80 + i * 24, -82 + 12 * Math.sin((Math.PI * i) / 6), 20, 18, 5, i % 2 ? '#ffffff' : '#d9f1f6'),
      ) +
      path('M-118 -96Q-106 -66 0 -56Q106 -66 118 -96Q112 -22 70 -8Q0 4 -70 -8Q-112 -22 -118 -96Z', main[1]) +
      line('M-117 -92Q-104 -62 0 -53Q104 -62 117 -92', frame[0], 8) +
      line('M-98 -30Q0 -2 98 -30', second[0], 6) +
      emblem(level, 0, -34, 14) +
      light(level, -104, -84, 0.7),
  };
}

/** Two poles, and paper lanterns between them, above whoever plays. */
export function paperLanterns(level: number): Drawing {
  // Indexed by level, up to 8. Row 0 is empty and just shifts the others, so a level of at least 1
  // is needed: with no colours, i % 0 is NaN and a lantern would get no tones.
  const colors = [
    [],
    [tones.cream],
    [tones.lime, tones.cream],
    [tones.yellow, tones.orange],
    [tones.coral, tones.cream],
    [tones.teal, tones.yellow, tones.coral],
    [tones.plum, tones.pink, tones.cream],
    [tones.yellow, tones.ruby],
    [tones.twilight, tones.light, tones.pink],
  ][level]! as readonly Tones[];
  // x, y is the point on the wire. The string takes 10, the body runs from y + 10 to y + 58, and
  // from level 3 on a tassel hangs below it. The body is round once tier is above 0.
  const lantern = (x: number, y: number, t: Tones) =>
    glow(x, y + 34, 62, '#ffd766', 0.75) +
    line(`M${x} ${y}v10`, ink, 3) +
    (tier(level) ? disc(x, y + 34, 27, 24, t[1]) : block(x - 20, y + 10, 40, 48, 16, t[1])) +
    disc(x, y + 34, 12, tier(level) ? 24 : 22, t[0]) +
    line(`M${x - 10} ${y + 10}h20M${x - 10} ${y + 58}h20`, finish(level).frame[2], 6) +
    (level > 2 ? line(`M${x} ${y + 62}v12`, t[2], 5) : '');
  // The middles of seven equal stretches, from 1/14 to 13/14, so the end lanterns keep half a step
  // from the poles. The fourth hangs at p = 0.5, x 0.
  const spots = times(7, (i) => (i + 0.5) / 7);
  // The height of the drawn wire at p. Its curve runs from -330 to -330 with the control point at
  // -238, and so sags by half of 92, which is 46: p = 0.5 gives -330 + 46 = -284. If either
  // changes alone, the lanterns come off the wire.
  const wire = (p: number) => -330 + 4 * 46 * p * (1 - p);
  // The wire comes before the lanterns, whose strings then cross it. Their colours repeat in turn:
  // with two sets, lanterns 0, 2, 4 and 6 share the first.
  return {
    box: [-560, -380, 1120, 400],
    art:
      shadow(-500, 0, 70, 22) +
      shadow(500, 0, 70, 22) +
      post(-500, 2, 350, 16, finish(level).frame) +
      post(500, 2, 350, 16, finish(level).frame) +
      line('M-500 -330Q0 -238 500 -330', '#6d4a30', 4) +
      spots.map((p, i) => lantern(-500 + 1000 * p, wire(p), colors[i % colors.length]!)).join('') +
      emblem(level, -500, -356, 18) +
      emblem(level, 500, -356, 18),
  };
}

export function hammock(level: number): Drawing {
  const { main, second, frame } = finish(level);
  // Plain cream cloth at level 1; from level 2 on it takes the main tones.
  const cloth = level === 1 ? tones.cream : main;
  // Kept apart because its place in the order matters: after the front of the cloth, on which the
  // stripes lie, and before the inner side, which covers them at the upper edge.
  const stripes = path(
    'M-96 -92Q-78 -24 -52 -26L-60 -54ZM-22 -44Q0 -40 22 -44L18 -14Q0 -10 -18 -14ZM96 -92Q78 -24 52 -26L60 -54Z',
    second[1],
    0.7,
  );
  // The whole picture is drawn larger and scaled by 0.88 around the foot. The roof, which appears
  // once tier is above 0, is 154 to either side and so ends at 135.5, within the box's 150.
  return {
    box: [-150, -203, 300, 220],
    art: group(
      0,
      0,
      0.88,
      shadow(0, -2, 300, 40) +
        post(-138, 2, 150, 18, frame) +
        post(138, 2, 150, 18, frame) +
        (tier(level)
          ? path('M-154 -146Q0 -230 154 -146L146 -134Q0 -196 -146 -134Z', main[2]) +
            path('M-154 -150Q0 -234 154 -150L146 -138Q0 -200 -146 -138Z', main[1])
          : '') +
        line('M-136 -124L-100 -94M-136 -124L-92 -72M136 -124L100 -94M136 -124L92 -72', tones.cream[2], 4) +
        path('M-104 -96Q-70 -10 0 -10Q70 -10 104 -96Q60 -46 0 -44Q-60 -46 -104 -96Z', cloth[1]) +
        stripes +
        path('M-104 -96Q-60 -46 0 -44Q60 -46 104 -96Q60 -60 0 -58Q-60 -60 -104 -96Z', cloth[2]) +
        group(-56, -72, 1, block(-24, -12, 48, 24, 11, second[0]) + block(-24, 2, 48, 10, 5, second[2]), 26) +
        (level > 1
          ? emblem(level, -138, -160, 14, level === 4 ? tones.coral[1] : undefined) +
            emblem(level, 138, -160, 14, level === 4 ? tones.coral[1] : undefined)
          : '') +
        light(level, 100, -2, 1),
    ),
  };
}

/** Three of different height. */
const poles = [
  { x: -64, height: 150 },
  { x: 58, height: 190 },
  { x: -4, height: 104 },
];

/**
 * The poles without their flames, shared by the still picture and the node with moving fire. They
 * are painted in the order of the list, so the short one in the middle comes last and stands in
 * front.
 */
const torchPoles = (level: number) => {
  const { main, frame } = finish(level);
  return poles
    .map(
      ({ x, height }) =>
        shadow(x, 0, 50, 18) +
        glow(x, -height - 24, 84, '#ffb84a', 0.85) +
        post(x, 2, height, 13, frame) +
        path(`M${x - 17} ${-height - 4}h34l-8 32h-18z`, main[1]) +
        path(`M${x + 4} ${-height - 4}h13l-8 32h-7z`, main[2]) +
        (tier(level) ? disc(x, -height - 4, 19, 6, main[0]) : '') +
        emblem(level, x, -height + 12, 9),
    )
    .join('');
};

/**
 * The still picture: a flame is stamped above each pole after all the poles are done.
 */
export const torches = (level: number): Drawing => ({
  box: [-140, -320, 280, 336],
  art: torchPoles(level) + poles.map(({ x, height }) => stamp(emoji('fire'), x, -height - 30, 46)).join(''),
});

/**
 * The same poles with live flames. The Piece needs the box that torches uses, as both show the
 * same drawing. Heights change sign here: a drawing counts y downwards, the node upwards, so a
 * pole of 150 has its flame at 158.
 */
export const Torches = ({ level, ...place }: Place & { level: number }) => (
  <node {...place} width={160} height={200} anchorY={0}>
    <Piece box={[-140, -320, 280, 336]} art={torchPoles(level)} />
    <Fires flames={poles.map(({ x, height }) => ({ x, y: height + 8, size: 46 }))} />
  </node>
);

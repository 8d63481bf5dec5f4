// The furniture of the garden, in all its levels. 0 is what the garden has before anybody cares for it.
import { emoji, type Picture } from '@engine';
import { emblem, finish, light, tier } from './finish';
import { awning, blossoms, boards, foliage, glow, post } from './materials';
import {
  block,
  type Drawing,
  disc,
  fade,
  group,
  ink,
  line,
  path,
  shadow,
  stamp,
  sum,
  type Tones,
  tones,
} from './paint';

/** Paint for walls; the plain looks are of wood. */
const walls = (level: number): Tones => (level === 0 ? tones.stone : level === 1 ? tones.wood : finish(level).main);
/**
 * The index is the level itself, from 0 to 6. A higher level gives undefined in spite of the
 * exclamation mark, and the callers then fail when they read a tone from it.
 */
const roofs = (level: number): Tones =>
  [tones.bark, tones.coral, tones.green, tones.coral, tones.teal, tones.coral, tones.plum][level]!;
/**
 * A plant that stands with its foot at x, y and climbs about 90 upwards. The blossoms are painted
 * after the leaves and sit a few units beside the leaf centres; with x -160 and y 0 the top leaf
 * is at -160 -66 and the top blossom at -164 -70.
 */
const climbers = (x: number, y: number, flowers: 'pink' | 'yellow' | 'cream') =>
  foliage(
    [
      [x, y - 66, 20],
      [x - 10, y - 38, 22],
      [x + 14, y - 20, 24],
      [x - 12, y - 8, 22],
    ],
    tones.green,
  ) +
  blossoms(
    [
      [x - 4, y - 70],
      [x + 10, y - 44],
      [x - 14, y - 28],
      [x + 18, y - 14],
    ],
    flowers,
  );

/** One of the four beds of a field. */
export function soilBed(level: number): Drawing {
  // There are tones for levels 0 to 4. Level 5 would give undefined here and throw at the first
  // use of t.
  const t = [tones.stone, tones.wood, tones.pine, tones.yellow, tones.coral][level]!;
  // The box is centred on 0, 0 and 208 wide, so beds placed at x -104 and 104 touch in the middle
  // of their field. Level 0 has paler soil with rocks and a weed, level 1 is bare, and from level
  // 2 an emblem sits at each lower corner. The furrows come after the soil and before these.
  return {
    box: [-104, -64, 208, 128],
    art:
      shadow(0, 46, 204, 34) +
      block(-98, -54, 196, 110, 26, t[2]) +
      block(-98, -58, 196, 106, 26, t[1]) +
      line('M-72 -54H72', t[0], 6) +
      block(-84, -46, 168, 82, 18, tones.soil[2]) +
      block(-80, -40, 160, 76, 16, level ? tones.soil[1] : tones.soil[0]) +
      line('M-62 -18q31 -9 62 0t62 0M-62 6q31 -9 62 0t62 0M-62 26q31 -7 62 0t62 0', tones.soil[2], 4) +
      (level
        ? level > 1
          ? [-90, 90].map((x) => emblem(level, x, 46, 11)).join('')
          : ''
        : stamp(emoji('rock'), -40, -4, 44) + stamp(emoji('herb'), 36, -8, 46) + stamp(emoji('rock'), 58, 20, 26)),
  };
}

/** Where the four beds of a field lie, counted from its middle. */
export const beds = [
  { x: -104, y: 62 },
  { x: 104, y: 62 },
  { x: -104, y: -62 },
  { x: 104, y: -62 },
];

/**
 * Seven places for plants, three at the back and four in front. The order matters, since what is
 * painted later covers what stands behind it. sprouts and inBloom both read this list, so a flower
 * opens where its sprout stood.
 */
const rows: readonly (readonly [x: number, y: number])[] = [
  [-46, -26],
  [0, -32],
  [46, -26],
  [-62, 2],
  [-21, -2],
  [21, -2],
  [62, 2],
];

/** What has been sown in one bed: young, then in full bloom. Both stand on the middle of the bed. */
export const sprouts: Drawing = {
  box: [-90, -130, 180, 180],
  art: rows
    .map(
      ([x, y]) =>
        disc(x, y + 12, 16, 6, tones.soil[2]) +
        path(
          `M${x} ${y + 10}Q${x - 3} ${y - 8} ${x - 22} ${y - 16}Q${x - 24} ${y + 4} ${x} ${y + 10}Z`,
          tones.green[0],
        ) +
        path(
          `M${x} ${y + 10}Q${x + 2} ${y - 14} ${x + 22} ${y - 20}Q${x + 24} ${y + 2} ${x} ${y + 10}Z`,
          tones.green[1],
        ),
    )
    .join(''),
};
/**
 * Uses the same box as sprouts, so one can replace the other without a jump. The leaves are
 * painted first and the flowers 30 above their places. The tilt looks random but is fixed by the
 * index: -6, 1, -5, 2, -4, 3, -3 degrees for the seven, and never beyond 6 either way.
 */
export const inBloom = (flower: Picture): Drawing => ({
  box: [-90, -130, 180, 180],
  art:
    foliage(
      [
        [-58, 6, 24],
        [58, 6, 24],
        [-20, 0, 28],
        [22, 2, 28],
        [0, 14, 26],
      ],
      tones.green,
    ) + rows.map(([x, y], i) => stamp(flower, x, y - 30, 72, ((i * 7) % 13) - 6)).join(''),
});

/** On its foot; up to three flowers stand in its neck. */
export function vase(level: number): Drawing {
  // finish is asked at every level, 0 included, though this second paint is used for the band that
  // appears above level 2.
  const { second } = finish(level);
  const t = level === 0 ? tones.stone : level === 1 ? tones.cream : finish(level).main;
  // The outline is painted twice, once whole and once darker inside a nested svg. That svg starts
  // at x 4 and cuts off what lies left of it, so the shade follows the right side of either shape.
  // Its view box repeats its position and size, which keeps the scale at 1. An outline that
  // reached beyond x 74 or above y -140 would lose its shade there.
  const body =
    tier(level) === 0
      ? 'M-34 -134Q-62 -96 -44 -56Q0 -38 44 -56Q62 -96 34 -134Z'
      : 'M-26 -136Q-24 -112 -50 -96Q-62 -64 -30 -48Q0 -40 30 -48Q62 -64 50 -96Q24 -112 26 -136Z';
  const foot = level === 0 ? tones.stone : tones.white;
  // The dark disc at y -135 is the opening, painted over the lighter rim. Level 0 shows a crack
  // where the other levels carry an emblem. Above level 2 the rim grows from 32 to 36 and a band
  // is added near the bottom of the body.
  return {
    box: [-80, -156, 160, 172],
    art:
      shadow(0, -2, 128, 32) +
      block(-46, -20, 92, 22, 6, foot[2]) +
      block(-46, -22, 92, 16, 6, foot[1]) +
      path('M-30 -20L-22 -48H22L30 -20Z', foot[1]) +
      path('M4 -20V-48H22L30 -20Z', foot[2], 0.6) +
      path(body, t[1]) +
      `<svg x="4" y="-140" width="70" height="100" viewBox="4 -140 70 100">${path(body, t[2], 0.6)}</svg>` +
      line('M-32 -104Q-42 -84 -34 -66', t[0], 7) +
      disc(0, -135, level > 2 ? 36 : 32, 9, t[0]) +
      disc(0, -135, 25, 5, ink) +
      (level === 0 ? line('M-18 -120l12 18l-10 16l14 20', tones.stone[2], 4) : emblem(Math.max(level, 1), 0, -78, 17)) +
      (level > 2 ? line('M-40 -56Q0 -40 40 -56', second[0], 6) : ''),
  };
}

export function greenhouse(level: number): Drawing {
  // Level 0 is stone and level 1 white; from level 2 the colour comes from finish. The same tones
  // paint the bars, the door frame and the sill.
  const t = level === 0 ? tones.stone : level === 1 ? tones.white : finish(level).main;
  // Four of these five stand inside, chosen by place plus level, so each level leaves out another
  // one. Level 1 shows entries 1 to 4 without the seedling; level 2 shows 2, 3, 4 and then 0,
  // without the potted plant.
  const plants = [emoji('seedling'), emoji('potted-plant'), emoji('sunflower'), emoji('tulip'), emoji('herb')];
  // Straight or curved by tier. The outline is filled as glass first and stroked as a frame later.
  // The roof bars further down have their own end heights for both shapes, such as -246 under the
  // straight ridge at -250 and -268 under the curved one at -270, so they must change along with
  // it.
  const roof = tier(level) === 0 ? 'M-150 -150L0 -250L150 -150Z' : 'M-150 -150Q-150 -262 0 -270Q150 -262 150 -150Z';
  // Glass, then plants, then the benches that hide their pots, then bars and door. Plants grow
  // with the level, from 58 at level 1 by 4 a level. The emblem on the curved roof reaches up to y
  // -314, just inside the box that starts at -318.
  return {
    box: [-204, -318, 408, 340],
    art:
      shadow(0, -4, 340, 64) +
      path(roof, level ? '#c9ecf2' : '#c4d0c4') +
      block(-144, -152, 288, 150, 6, level ? '#e2f5f2' : '#ccd6c8') +
      path('M-144 -2V-150L-60 -152L-100 -2ZM20 -2L70 -152H104L54 -2Z', '#ffffff', 0.35) +
      (level
        ? sum(4, (i) => stamp(plants[(i + level) % 5]!, [-108, -62, 62, 108][i]!, -62, 54 + 4 * level)) +
          block(-138, -40, 92, 38, 5, tones.wood[1]) +
          block(46, -40, 92, 38, 5, tones.wood[1]) +
          line('M-132 -36H-52M52 -36H132', tones.wood[0], 5)
        : stamp(emoji('spider-web'), 96, -110, 60) + stamp(emoji('herb'), -92, -28, 60)) +
      line(
        `M-144 -2V-150M144 -2V-150M-50 -2V-150M50 -2V-150M-150 -150H150M0 -152V${tier(level) ? -268 : -246}M-75 -150L-40 ${tier(level) ? -264 : -222}M75 -150L40 ${tier(level) ? -264 : -222}`,
        t[1],
        9,
      ) +
      `<g fill="none" stroke="${t[1]}" stroke-width="12" stroke-linejoin="round"><path d="${roof}"/></g>` +
      line('M-138 -76H-56M56 -76H138', t[2], 5) +
      block(-42, -118, 84, 118, 10, t[2]) +
      block(-32, -108, 64, 96, 7, level ? '#bfe6ec' : '#aebbae') +
      disc(24, -56, 5, 5, tones.yellow[1]) +
      block(-156, -10, 312, 14, 6, t[2]) +
      (level > 1
        ? post(0, tier(level) ? -264 : -244, 20, 7, t) +
          emblem(level, 0, tier(level) ? -296 : -276, 18, level === 4 ? tones.coral[1] : undefined)
        : '') +
      (level > 0 ? climbers(-160, 0, 'pink') + climbers(162, 0, 'yellow') : ''),
  };
}

/** The best two have a tower with a lamp in its window. */
function tower(level: number): string {
  // Uses the coordinates of gardenHouse, not its own, and is painted over the left end of the
  // finished house. gardenHouse calls it above level 3 and widens its box for it.
  const { frame } = finish(level);
  const roof = roofs(level);
  // The glow lies beneath the window frame, so it shows around the frame as a halo. The roof is
  // painted after the wall and covers its upper edge. The emblem at y -452 with size 17 sets how
  // high the box of the house must reach.
  return (
    shadow(-178, -2, 150, 40) +
    block(-236, -288, 116, 284, 14, fade(tones.cream[0], tones.cream[1])) +
    path('M-152 -286H-134Q-120 -286 -120 -272V-4H-152Z', tones.cream[2], 0.7) +
    block(-244, -22, 132, 20, 7, tones.stone[2]) +
    glow(-178, -226, 76, '#ffe9a8', 0.8) +
    path('M-208 -180V-230Q-208 -262 -178 -262Q-148 -262 -148 -230V-180Z', frame[2]) +
    path('M-200 -184V-229Q-200 -254 -178 -254Q-156 -254 -156 -229V-184Z', fade('#fff3b8', '#ffc860')) +
    line('M-178 -252V-186M-198 -216H-158', frame[1], 5) +
    block(-226, -184, 96, 20, 7, tones.wood[1]) +
    foliage(
      [
        [-212, -190, 14],
        [-144, -190, 14],
        [-178, -194, 16],
      ],
      tones.green,
    ) +
    blossoms(
      [
        [-214, -194],
        [-190, -202],
        [-166, -194],
        [-142, -196],
      ],
      'pink',
      6,
    ) +
    line('M-224 -112H-132', tones.cream[2], 5) +
    path('M-262 -278Q-210 -316 -178 -424Q-146 -316 -94 -278Q-178 -262 -262 -278Z', roof[1]) +
    path('M-178 -424Q-146 -316 -94 -278Q-116 -273 -140 -271Q-146 -350 -178 -424Z', roof[2]) +
    line('M-256 -279Q-178 -264 -100 -279', roof[0], 7) +
    post(-178, -414, 26, 7, frame) +
    emblem(level, -178, -452, 17, level === 4 ? tones.yellow[1] : undefined)
  );
}

/**
 * Takes levels 0 to 5. Level 0 is the neglected house: grey panes with a plank across, cobwebs and
 * weeds, and no smoke, flower boxes or climbers.
 */
export function gardenHouse(level: number): Drawing {
  const { frame } = finish(level);
  // The list starts at level 1, hence the minus one. Level 2 gets pine and level 3 yellow, while
  // 1, 4 and 5 share cream. Level 6 would find nothing and throw at the first wall.
  const wall =
    level === 0 ? tones.stone : [tones.cream, tones.pine, tones.yellow, tones.cream, tones.cream][level - 1]!;
  const roof = roofs(level);
  // x and y are the middle of the pane, and the flower box hangs 32 below it. Blossoms are pink at
  // odd levels and yellow at even ones. Inside this function the name hides the global window of
  // the browser.
  const window = (x: number, y: number) =>
    block(x - 34, y - 36, 68, 72, 12, frame[2]) +
    block(x - 27, y - 29, 54, 58, 8, level ? fade('#fff3b8', '#ffc860') : '#8c988e') +
    line(`M${x} ${y - 28}v56M${x - 26} ${y}h52`, frame[1], 5) +
    (level
      ? block(x - 40, y + 32, 80, 20, 6, tones.wood[1]) +
        foliage(
          [
            [x - 24, y + 30, 13],
            [x + 24, y + 30, 13],
            [x, y + 26, 15],
          ],
          tones.green,
        ) +
        blossoms(
          [
            [x - 26, y + 26],
            [x - 6, y + 20],
            [x + 14, y + 28],
            [x + 30, y + 24],
          ],
          level % 2 ? 'pink' : 'yellow',
          6,
        )
      : line(`M${x - 36} ${y - 20}L${x + 36} ${y + 18}`, tones.wood[1], 13));
  // Five lines that follow the slope of the roof: each is 34 higher and 22 shorter at both ends
  // than the one below. The lowest runs from -196 to 196 at y -196, the highest from -108 to 108
  // at y -332. The eaves and the gable are painted later and cover parts of them.
  const tiles = sum(5, (row) => line(`M${-196 + row * 22} ${-196 - row * 34}H${196 - row * 22}`, roof[2], 4));
  // Above level 3 the box grows to the left and upwards to hold the tower; its bottom stays at y
  // 28 in both cases, so the house keeps its footing. The chimney comes before the roof, which
  // hides its lower end. The gable comes after the tiles, and the door after the gable.
  return {
    box: level > 3 ? [-272, -478, 540, 506] : [-260, -448, 520, 476],
    art:
      shadow(0, -4, 470, 84) +
      block(104, -412, 44, 110, 6, tones.stone[2]) +
      block(104, -412, 34, 110, 6, tones.stone[1]) +
      block(96, -420, 60, 18, 6, tones.stone[0]) +
      (level ? line('M126 -432q-14 -8 0 -14', tones.cream[0], 7, 0.8) : '') +
      block(-180, -196, 360, 192, 10, fade(wall[0], wall[1])) +
      block(-180, -22, 360, 20, 6, tones.stone[2]) +
      path('M-96 -190L0 -300L96 -190Z', wall[0]) +
      path(
        'M-228 -178Q-236 -196 -222 -206L-112 -366Q-104 -378 -90 -378H90Q104 -378 112 -366L222 -206Q236 -196 228 -178Z',
        roof[1],
      ) +
      tiles +
      line('M-88 -370H88', roof[0], 9) +
      path('M-228 -178Q-236 -196 -222 -206H222Q236 -196 228 -178Z', roof[2]) +
      // a gable above the door
      path('M-92 -176L0 -296L92 -176Z', roof[2]) +
      path('M-66 -170L0 -262L66 -170V-150H-66Z', wall[0]) +
      disc(0, -202, 21, 21, frame[2]) +
      disc(0, -202, 14, 14, level ? tones.yellow[0] : '#8c988e') +
      block(-40, -122, 80, 120, 36, frame[2]) +
      block(-32, -114, 64, 112, 30, level ? roof[1] : tones.bark[0]) +
      disc(18, -56, 5.5, 5.5, tones.yellow[1]) +
      (level > 1 ? emblem(level, 0, -84, 14, level === 4 ? tones.cream[0] : undefined) : '') +
      block(-56, -8, 112, 14, 6, tones.stone[0]) +
      window(-116, -98) +
      window(116, -98) +
      (level > 3 ? tower(level) : '') +
      (level
        ? climbers(-196, 0, 'pink') +
          climbers(198, 0, level > 2 ? 'yellow' : 'cream') +
          glow(0, -90, 90, '#ffe9a8', 0.25)
        : stamp(emoji('spider-web'), 160, -150, 56) +
          stamp(emoji('herb'), -200, -24, 66) +
          stamp(emoji('herb'), 194, -22, 60)) +
      light(level, -56, -128, 0.8) +
      light(level, 56, -128, 0.8),
  };
}

/** The flower warehouse. */
export function flowerMarket(level: number): Drawing {
  // The level changes the goods as well as the paint, because it is added to the index of the
  // crates.
  const { frame } = finish(level);
  const t = walls(level);
  // Six crates share five kinds, so one kind appears twice. At level 1 the shelf has sunflower,
  // rose and hibiscus, and the floor has blossom, tulip and sunflower again.
  const flowers = [emoji('tulip'), emoji('sunflower'), emoji('rose'), emoji('hibiscus'), emoji('blossom')];
  // Two flowers of one kind, with the boards painted over their lower ends so that they seem to
  // stand inside. y is close to the bottom of the crate, and i may be any whole number from 0, as
  // it wraps at 5.
  const crate = (x: number, y: number, i: number) =>
    stamp(flowers[i % 5]!, x - 17, y - 44, 44) +
    stamp(flowers[i % 5]!, x + 17, y - 44, 44) +
    boards(x - 38, y - 30, 76, 32, 2, tones.wood);
  // The upper crates are painted before the shelf board, which covers their bottom edge. A crate
  // is 76 wide and the step is 82, leaving 6 between them. The awning comes last, over the lower
  // edge of the roof and the front of the stall.
  return {
    box: [-180, -290, 360, 312],
    art:
      shadow(0, -4, 330, 60) +
      block(-142, -186, 284, 182, 8, t[2]) +
      block(-128, -176, 256, 168, 6, fade(tones.bark[1], tones.bark[2])) +
      glow(0, -120, 120, '#ffe9a8', 0.6) +
      sum(3, (i) => crate(-82 + i * 82, -88, i + level)) +
      block(-134, -90, 268, 10, 5, tones.wood[2]) +
      sum(3, (i) => crate(-82 + i * 82, -4, i + level + 3)) +
      post(-140, 2, 190, 18, frame) +
      post(140, 2, 190, 18, frame) +
      (tier(level)
        ? path('M-166 -206Q0 -300 166 -206Z', t[1]) + emblem(level, 0, -232, 22)
        : path('M-160 -206L0 -282L160 -206Z', t[1]) +
          path('M0 -282L160 -206H120L0 -262Z', t[2]) +
          stamp(emoji('tulip'), 0, -232, 44)) +
      awning(-156, -204, 312, 54, 8, roofs(level)),
  };
}

/** Here the telephone rings. */
export function flowerCounter(level: number): Drawing {
  // The second paint is used for the counter top from level 3 on; below that the top is pine.
  const { second } = finish(level);
  const t = walls(level);
  // The bouquet and the telephone come first, so the counter hides their lower ends. Above level 2
  // the cloth covers y -74 to -44; the emblems, 14 in size, therefore move from y -40 down to -26,
  // where they begin at -40 and stay clear of it.
  return {
    box: [-104, -156, 208, 172],
    art:
      shadow(0, -4, 190, 44) +
      stamp(emoji('bouquet'), -48, -112, 74) +
      stamp(emoji('telephone'), 34, -104, 58) +
      block(-82, -76, 164, 74, 10, t[2]) +
      block(-82, -76, 164, 66, 10, t[1]) +
      (level === 1
        ? line('M-74 -44H74', t[2], 4)
        : sum(3, (i) => emblem(level, -48 + i * 48, level > 2 ? -26 : -40, 14))) +
      // Cloth hangs in front: a roof would hide the face of whoever sells here.
      (level > 2 ? awning(-86, -74, 172, 30, 7, roofs(level)) : '') +
      block(-92, -86, 184, 18, 8, level < 3 ? tones.pine[1] : second[1]) +
      block(-92, -86, 184, 8, 4, level < 3 ? tones.pine[0] : second[0]),
  };
}

/** Wishes are folded into stars. */
export function wishingBottle(level: number): Drawing {
  // finish supplies the ring around the neck at every level, but the foot from level 2 on.
  const { main, frame } = finish(level);
  const foot = level ? (level === 1 ? tones.wood : main) : tones.stone;
  // Colours are taken in turn, so the seventh star has the colour of the first.
  const paper = [tones.coral, tones.yellow, tones.teal, tones.pink, tones.plum, tones.lime];
  // Places for the stars, roughly from the bottom up, so the bottle fills as the level rises. The
  // number shown is 4 plus twice the level: 6 at level 1 and 8 at level 2. Level 3 asks for 10 and
  // gets all nine, and higher levels look no fuller.
  const spots = [
    [-22, -50],
    [4, -46],
    [26, -54],
    [-10, -68],
    [16, -72],
    [-26, -78],
    [2, -90],
    [24, -92],
    [-14, -104],
  ];
  // The stars are painted on top of the glass, because it is nearly opaque and would dull them.
  // Their shape stays the same at each level, as the emblem number is fixed at 8. Level 0 has a
  // crack instead, and neither stars nor glow.
  return {
    box: [-70, -200, 140, 216],
    art:
      shadow(0, -2, 126, 32) +
      block(-50, -24, 100, 26, 9, foot[2]) +
      block(-50, -28, 100, 22, 9, foot[1]) +
      line('M-40 -24H36', foot[0], 5) +
      path(
        'M-16 -158V-134Q-48 -118 -46 -76Q-44 -28 0 -28Q44 -28 46 -76Q48 -118 16 -134V-158Z',
        level ? '#d4f0f4' : '#c4d0cc',
        0.92,
      ) +
      (level
        ? spots
            .slice(0, 4 + 2 * level)
            .map(([x, y], i) => emblem(8, x!, y!, 10, paper[i % 6]![1]))
            .join('')
        : line('M-20 -100l14 20l-10 14l16 20', '#ffffff', 4)) +
      line('M-32 -106Q-38 -80 -30 -56', '#ffffff', 7) +
      block(-15, -176, 30, 26, 6, tones.wood[1]) +
      block(-15, -176, 30, 9, 4, tones.wood[0]) +
      line('M-17 -138H17', frame[1], 7) +
      (level > 1 ? emblem(level, 0, -138, 12) : '') +
      (level ? glow(0, -80, 66, '#fff0a8', 0.55) : ''),
  };
}

/** Orders from the castle. */
export function royalOrderBox(level: number): Drawing {
  // Four levels, 0 to 3, of which the first two look alike in colour. A level above 3 has no tones
  // and throws.
  const t = [tones.plum, tones.plum, tones.navy, tones.coral][level]!;
  // From level 2 the lid is round and 12 higher, and the emblem on top moves up by the same 12,
  // from y -188 to -200. Whoever raises it further must also raise the box, which starts at -216.
  // Lamps hang at both sides at level 3.
  return {
    box: [-76, -216, 152, 232],
    art:
      shadow(0, -2, 124, 32) +
      block(-38, -18, 76, 20, 6, tones.yellow[2]) +
      path('M-16 -18L-12 -66H12L16 -18Z', tones.yellow[1]) +
      block(-50, -138, 100, 76, 12, t[2]) +
      block(-50, -140, 100, 70, 12, t[1]) +
      line('M-50 -78H50', tones.yellow[1], 7) +
      path(level > 1 ? 'M-60 -134Q-50 -186 0 -190Q50 -186 60 -134Z' : 'M-60 -134L0 -178L60 -134Z', tones.yellow[1]) +
      path(level > 1 ? 'M0 -190Q50 -186 60 -134H30Q30 -170 0 -190Z' : 'M0 -178L60 -134H32L0 -164Z', tones.yellow[2]) +
      block(-28, -124, 56, 9, 4, ink) +
      stamp(emoji('crown'), 0, -96, 40) +
      emblem(7, 0, level > 1 ? -200 : -188, 13, tones.coral[1]) +
      stamp(emoji('scroll'), 40, -66, 44, 12) +
      (level > 2 ? light(6, -62, -4, 0.9) + light(6, 62, -4, 0.9) : ''),
  };
}

/** `inside`: what is seen through the door. */
export function petHouse(level: number, inside = stamp(emoji('paw-prints'), 0, -46, 50)): Drawing {
  // The picture given as inside is not clipped to the doorway. It has to fit between x -46 and 46
  // and y -98 and -2, or it spills over the wall.
  const t = walls(level);
  const roof = roofs(level);
  // The doorway is painted after wall and roof, and inside goes straight on top of it. The sign
  // with the bone, the bowl and the emblem follow, so they can cover what a caller passes in. The
  // roof and its shaded right part each have a straight and a curved form, which must be changed
  // in pairs.
  return {
    box: [-136, -220, 272, 240],
    art:
      shadow(0, -4, 244, 54) +
      block(-92, -112, 184, 110, 10, t[2]) +
      block(-92, -112, 172, 104, 10, t[1]) +
      (level < 3 ? line('M-86 -78H80M-86 -44H80', t[2], 3) : '') +
      path(tier(level) ? 'M-122 -104Q-100 -196 0 -200Q100 -196 122 -104Z' : 'M-122 -104L0 -196L122 -104Z', roof[1]) +
      path(tier(level) ? 'M0 -200Q100 -196 122 -104H70Q60 -170 0 -200Z' : 'M0 -196L122 -104H76L0 -166Z', roof[2], 0.7) +
      line('M-118 -102H118', roof[0], 8) +
      path('M-46 -2V-56Q-46 -98 0 -98Q46 -98 46 -56V-2Z', ink) +
      inside +
      disc(0, -136, 21, 21, tones.cream[0]) +
      stamp(emoji('bone'), 0, -136, 28) +
      stamp(emoji('bowl-with-spoon'), 100, -16, 46) +
      (level > 1 ? emblem(level, 0, -208, 13, level === 4 ? tones.coral[1] : undefined) : ''),
  };
}

/**
 * Built for levels 1 to 5. There is no neglected look for level 0.
 */
export function roseArch(level: number): Drawing {
  const { main, frame } = finish(level);
  const t = level === 1 ? tones.white : main;
  // Level 0 or 6 finds no name here, and the look-up in tones then throws while the blossoms are
  // built.
  const flower = (['pink', 'cream', 'coral', 'pink', 'yellow'] as const)[level - 1]!;
  // Follows the arch from the left foot over the top to the right foot, as x, y and size. The list
  // serves twice: for the leaves, and for one rose on each of them, set 6 to the left and above
  // its centre.
  const leaves: readonly (readonly [number, number, number])[] = [
    [-92, -40, 20],
    [-94, -84, 22],
    [-90, -130, 24],
    [-72, -176, 26],
    [-36, -208, 26],
    [4, -216, 28],
    [42, -206, 26],
    [76, -174, 26],
    [92, -128, 24],
    [96, -82, 22],
    [90, -38, 20],
  ];
  // The darker arch lies outside at x 98 and the lighter one inside at 74, with short rungs
  // joining them. Leaves cover both. The roses alternate between the two lighter tones and take
  // the darkest for their heart. Above level 2 a board on two posts is added, and at level 5 a
  // lamp hangs from the top of the inner arch.
  return {
    box: [-136, -270, 272, 290],
    art:
      shadow(-88, 0, 70, 22) +
      shadow(88, 0, 70, 22) +
      line('M-98 0V-130Q-98 -222 0 -222Q98 -222 98 -130V0', t[2], 12) +
      line('M-74 0V-126Q-74 -196 0 -196Q74 -196 74 -126V0', t[1], 11) +
      line('M-98 -34H-74M-98 -76H-74M98 -34H74M98 -76H74', t[1], 8) +
      foliage(leaves, tones.leaf) +
      leaves
        .map(
          ([x, y], i) => disc(x - 6, y - 6, 11, 11, tones[flower][i % 2]!) + disc(x - 7, y - 7, 5, 5, tones[flower][2]),
        )
        .join('') +
      (level > 1 ? emblem(level, 0, -252, 16, level === 4 ? tones.coral[1] : undefined) : '') +
      (level > 2
        ? block(-52, -30, 104, 14, 6, frame[1]) + post(-40, 2, 24, 9, frame) + post(40, 2, 24, 9, frame)
        : '') +
      (level === 5 ? light(5, 0, -142, 1.1) + line('M0 -196V-190', ink, 3) : ''),
  };
}

/**
 * Level 1 is plain stone; other levels take their paint from finish.
 */
export function birdBath(level: number): Drawing {
  const t = level === 1 ? tones.stone : finish(level).main;
  // The bowl is painted first, then its rim, then a smaller disc of water inside the rim, and the
  // birds on top. The second bird comes at level 2. With a higher tier a small fountain rises from
  // the middle and is painted in front of the birds.
  return {
    box: [-100, -206, 200, 222],
    art:
      shadow(0, -2, 128, 34) +
      block(-44, -18, 88, 20, 8, t[2]) +
      path('M-24 -18L-14 -88H14L24 -18Z', t[1]) +
      path('M4 -18V-88H14L24 -18Z', t[2], 0.7) +
      path('M-80 -112Q-60 -72 0 -72Q60 -72 80 -112Z', t[1]) +
      path('M20 -76Q66 -82 80 -112H40Z', t[2], 0.6) +
      disc(0, -112, 80, 20, t[0]) +
      disc(0, -110, 68, 15, tones.blue[1]) +
      line('M-40 -112q12 -5 24 0M10 -104q12 -5 24 0', tones.blue[0], 4) +
      stamp(emoji('front-facing-baby-chick'), -40, -140, 52) +
      (level > 1 ? stamp(emoji('front-facing-baby-chick'), 42, -134, 42) : '') +
      (tier(level)
        ? path('M-12 -112L-8 -150H8L12 -112Z', t[1]) +
          disc(0, -152, 26, 8, t[0]) +
          line('M0 -156v-16M-4 -168q-14 -6 -16 12M4 -168q14 -6 16 12', '#e4f6ff', 5)
        : '') +
      emblem(level, 0, -50, 11) +
      light(level, 66, -2, 0.9),
  };
}

/**
 * Nothing here moves; it is one still drawing like the others.
 */
export function gardenSwing(level: number): Drawing {
  const { main, second, frame } = finish(level);
  // Wood at level 1, as in walls, but without a stone look for level 0.
  const t = level === 1 ? tones.wood : main;
  // The legs meet at x -104 and 104, y -226, and the ropes start just below that height. Both are
  // painted first, so the awning or the plain beam hides where they join. The cushions lean 8
  // degrees towards opposite sides. Above level 2 the emblem moves up from y -248 to -266, a
  // second climber joins the first, and level 5 adds a lamp.
  return {
    box: [-176, -286, 352, 306],
    art:
      shadow(0, -4, 300, 50) +
      line('M-130 0L-104 -226M-78 0L-104 -226M130 0L104 -226M78 0L104 -226', frame[2], 13) +
      line('M-130 -2L-104 -228M130 -2L104 -228', frame[1], 9) +
      line('M-70 -222V-74M70 -222V-74', tones.cream[2], 5) +
      block(-80, -122, 160, 46, 12, t[2]) +
      block(-80, -124, 160, 42, 12, t[1]) +
      line('M-66 -116H60', t[0], 5) +
      block(-86, -76, 172, 26, 12, second[2]) +
      block(-86, -80, 172, 24, 12, second[0]) +
      group(-44, -100, 1, block(-20, -18, 40, 36, 12, tones.coral[0]), -8) +
      group(44, -100, 1, block(-20, -18, 40, 36, 12, tones.yellow[0]), 8) +
      (tier(level)
        ? awning(-134, -246, 268, 48, 8, t, second)
        : block(-126, -236, 252, 16, 8, t[1]) + block(-126, -236, 252, 6, 3, t[0])) +
      (level > 1 ? emblem(level, 0, level > 2 ? -266 : -248, 16, level === 4 ? tones.coral[0] : undefined) : '') +
      (level < 3 ? climbers(-124, 0, 'pink') : climbers(-130, 0, 'yellow') + climbers(132, 0, 'pink')) +
      (level === 5 ? light(5, 0, -166, 0.9) : ''),
  };
}

// What stands about in the dining yard, in all its levels.
import { emoji } from '@engine';
import { emblem, finish, light, SEASIDE, tier } from './finish';
import { Fires } from './fire';
import { bulb, glow, post, soil } from './materials';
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
import { hearthFront, logFire } from './places';

/** From a sheet over a ridge to a pavilion. */
export function tent(level: number): Drawing {
  const { main, second, frame } = finish(level);
  // Both tents take the same arguments, so the tier picks the function first and one call serves
  // both. Each has to stay within this box.
  return { box: [-180, -256, 360, 280], art: (tier(level) < 2 ? ridgeTent : pavilion)(level, main, second, frame) };
}

function ridgeTent(level: number, main: Tones, second: Tones, frame: Tones): string {
  // The glow lies on the dark opening and under the two flaps, so light shows only between them.
  // Pennants are added from level 3, the mast with its emblem from level 2. The pennants follow
  // their string by a sine: the fourth, in the middle, hangs at -40, 22 lower than the base of
  // -62.
  return (
    shadow(0, -6, 340, 60) +
    line('M-40 -190L-172 -2M40 -190L172 -2', tones.cream[2], 3) +
    path('M-28 -196H28L156 -8Q140 4 118 2H-118Q-140 4 -156 -8Z', main[2]) +
    path('M0 -196L-112 2Q0 16 112 2Z', fade(main[0], main[1])) +
    path('M0 -158L-64 5Q0 14 64 5Z', ink) +
    glow(0, -28, 62, '#ffb84a', 0.95) +
    path('M0 -158L-64 5Q-84 6 -92 4Q-50 -60 0 -158Z', second[0]) +
    path('M0 -158L64 5Q84 6 92 4Q50 -60 0 -158Z', second[2]) +
    line('M-28 -196H28', main[0], 9) +
    post(-150, 4, 20, 8, frame) +
    post(150, 4, 20, 8, frame) +
    (level > 2
      ? line('M-112 -70Q0 -14 112 -70', tones.cream[0], 3) +
        sum(7, (i) =>
          path(
            `M${-98 + i * 30} ${-62 + 22 * Math.sin((Math.PI * (i + 0.5)) / 7)}h18l-9 20z`,
            [tones.teal, tones.cream, tones.coral][i % 3]![1],
          ),
        )
      : '') +
    (level > 1
      ? post(0, -190, 30, 7, frame) + emblem(level, 0, -232, 17, level === 4 ? tones.coral[1] : undefined)
      : '')
  );
}

function pavilion(level: number, main: Tones, second: Tones, frame: Tones): string {
  // Eight scallops of 35 span the roof's edge from -140 to 140 exactly, and the arc's radius of
  // 17.5 is half of one. Change the count or the width and the other must follow.
  const hem = sum(8, (i) =>
    path(`M${-140 + i * 35} -112h35v14a17.5 17.5 0 0 1 -35 0z`, i % 2 ? second[1] : main[level === 7 ? 0 : 2]),
  );
  // The roof covers the upper ends of the walls, the hem hangs over both, and the line at -112
  // hides the seam between roof and hem.
  return (
    shadow(0, -4, 320, 60) +
    path('M-126 -112L-118 0Q0 20 118 0L126 -112Z', fade(main[0], main[1])) +
    path('M60 -112L62 10Q96 7 118 0L126 -112Z', main[2], 0.45) +
    path('M-44 -112L-50 9Q0 16 50 9L44 -112Z', ink) +
    glow(0, -36, 66, '#ffb84a', 0.95) +
    path('M-44 -112L-50 9L-74 6Q-40 -40 -14 -112Z', second[1]) +
    path('M44 -112L50 9L74 6Q40 -40 14 -112Z', second[2]) +
    path('M0 -226Q-40 -150 -140 -112H140Q40 -150 0 -226Z', main[1]) +
    path('M0 -226Q-12 -150 -50 -112H50Q12 -150 0 -226Z', second[0]) +
    path('M0 -226Q40 -150 140 -112H96Q26 -150 0 -226Z', main[2], 0.5) +
    hem +
    line('M-140 -112H140', frame[1], 6) +
    light(level, 96, -2, 1.1) +
    post(0, -222, 26, 6, frame) +
    emblem(level, 0, -238, 16, level === 5 ? tones.coral[1] : undefined)
  );
}

/** A planter with its flowers; four of them make the beds. */
export function flowerBed(level: number, isOther = false): Drawing {
  const { main, second, frame } = finish(level);
  // Level 0 has an empty list and so no flower to stamp; beds are meant for level 1 upwards.
  const flowers = blooms[level]!;
  const flower = flowers[isOther ? 1 : 0]!;
  // The back row stands at -72 to 72 and the front row at -96 to 96, both in steps of 48. That
  // sets them off by 24, so the back flowers look through the gaps.
  const spots = [-72, -24, 24, 72];
  // Built here but added after the flowers, so that the planter's edge covers the lower ends of
  // the front row.
  const rim =
    block(-114, -14, 228, 20, 8, main[2]) + block(-114, -14, 228, 13, 6, main[1]) + line('M-106 -11H106', main[0], 4);
  return {
    box: [-128, -118, 256, 136],
    art:
      shadow(0, -4, 246, 50) +
      block(-112, -52, 224, 58, 12, main[2]) +
      soil(-100, -48, 200, 42) +
      spots.map((x) => stamp(flower, x, -58, 62)).join('') +
      [-96, -48, 0, 48, 96].map((x) => stamp(flower, x, -36, 62)).join('') +
      rim +
      (level > 2 ? sum(4, (i) => emblem(level, -81 + i * 54, -3, 7, level === 3 ? second[0] : undefined)) : '') +
      (tier(level) > 1 ? post(-112, 6, 34, 13, frame) + post(112, 6, 34, 13, frame) : '') +
      light(level, -112, -28, 0.75) +
      light(level, 112, -28, 0.75),
  };
}

/**
 * The place in the list is the level. The first of each pair is for ordinary beds, the second for
 * those with `isOther`.
 */
const blooms = [
  [],
  [emoji('seedling'), emoji('herb')],
  [emoji('blossom'), emoji('seedling')],
  [emoji('sunflower'), emoji('blossom')],
  [emoji('tulip'), emoji('hibiscus')],
  [emoji('tulip'), emoji('blossom')],
  [emoji('hibiscus'), emoji('cherry-blossom')],
  [emoji('rose'), emoji('sunflower')],
  [emoji('cherry-blossom'), emoji('blossom')],
  [emoji('lotus'), emoji('hibiscus')],
];

/**
 * The beds at -270 and 540 get the second flower, so the kinds alternate. A step of 270 leaves 14
 * between boxes 256 wide.
 */
export const FlowerBeds = ({ level, ...place }: Place & { level: number }) => (
  <node {...place}>
    {[-540, -270, 270, 540].map((x, i) => (
      <node x={x}>
        <Piece {...flowerBed(level, i % 2 === 1)} />
      </node>
    ))}
  </node>
);

/**
 * Distance from post to post. The rails use it, but several lines in `fence` have 180, 190 and the
 * middle 95 written out, so a new value means changing those as well.
 */
const SECTION = 190;

const fenceWood = (level: number) => (level === 1 ? tones.wood : finish(level).main);

/** One section of the fence: a post and five pickets to its right. */
export function fence(level: number): Drawing {
  const wood = fenceWood(level);
  // How far a picket's point rises above -54: at level 8 it is 26, so the point is at -80. Levels
  // with their own entry in `between` draw no pickets and ignore it.
  const tip = [0, 0, 0, 16, 16, 16, 22, 22, 26, 0][level]!;
  const picket = (x: number) =>
    path(`M${x - 10} 0V-50Q${x - 10} -54 ${x} ${-54 - tip}Q${x + 10} -54 ${x + 10} -50V0Z`, wood[level === 7 ? 0 : 1]) +
    path(`M${x + 3} 0V${-52 - tip * 0.8}Q${x + 10} -54 ${x + 10} -50V0Z`, wood[2], 0.55);
  const rails = block(0, -48, SECTION, 10, 5, wood[2]) + block(0, -24, SECTION, 10, 5, wood[2]);
  // Functions, so that only the level's own filling is built. A level without an entry gets rails
  // and pickets at 38, 76, 114 and 152, a fifth of the section apart, with the next post at 190.
  const between: Record<number, () => string> = {
    1: () =>
      block(0, -50, SECTION, 12, 6, wood[1]) +
      block(0, -26, SECTION, 12, 6, wood[1]) +
      line('M8 -46H180M8 -22H180', wood[0], 3),
    2: () =>
      line('M12 -6L180 -50M12 -50L180 -6', wood[2], 10) +
      line('M12 -8L180 -52M12 -52L180 -8', wood[1], 8) +
      block(0, -60, SECTION, 10, 5, wood[0]),
    [SEASIDE]: () =>
      line('M0 -52Q95 -8 190 -52', tones.pine[2], 9) +
      line('M0 -54Q95 -10 190 -54', tones.pine[0], 4) +
      emblem(SEASIDE, 95, -26, 13),
  };
  // The post comes last and covers the left ends of the rails. The right ends are left to the post
  // of the next section, which is why the box reaches 30 past both posts.
  return {
    box: [-30, -136, SECTION + 60, 148],
    art:
      disc(95, 0, 104, 9, tones.leaf[2], 0.35) +
      (between[level]?.() ?? rails + sum(4, (i) => picket(38 + i * 38))) +
      fencePost(level).art,
  };
}

/**
 * Separate from `fence` because `GardenFence` needs one more post than it has sections.
 */
function fencePost(level: number): Drawing {
  const { main, second, frame } = finish(level);
  const column =
    level === SEASIDE
      ? post(0, 0, 74, 22, tones.cream) + block(-11, -56, 22, 14, 0, main[1]) + block(-11, -28, 22, 14, 0, main[1])
      : post(0, 0, tier(level) ? 74 : 66, 20, level > 5 ? frame : fenceWood(level)) +
        (level > 2 ? disc(0, -78, 11, 11, level === 3 ? second[1] : frame[1]) : '');
  return { box: [-30, -136, 60, 148], art: column + light(level, 0, level === SEASIDE ? -70 : -84, 0.9) };
}

/**
 * Eight sections of 190 run from -760 to 760. Each brings only its left post, so a single one
 * closes the row at 760.
 */
export const GardenFence = ({ level, ...place }: Place & { level: number }) => (
  <node {...place}>
    {times(8, (i) => (
      <node x={-760 + i * SECTION}>
        <Piece {...fence(level)} />
      </node>
    ))}
    <node x={760}>
      <Piece {...fencePost(level)} />
    </node>
  </node>
);

const hearth = (level: number) => (level === 1 ? tones.stone : level === 7 ? tones.yellow : finish(level).main);
/**
 * Smaller from tier 1 on, where the kettle hangs over the fire.
 */
const flameSize = (level: number) => (tier(level) ? 66 : 78);

/**
 * What the flame covers. It is kept apart from `beforeFire` so that the flame can go between them,
 * as a picture in `campfire` or as `Fires` in `Campfire`.
 */
function behindFire(level: number): string {
  const { frame } = finish(level);
  // The middle line ends at -86, inside the kettle's lid from -90 to -81. The kettle is drawn by
  // `beforeFire` under the same tier check, so the two appear together.
  const tripod =
    line('M0 -122L-62 8M0 -122L62 8M0 -122V-86', frame[2], 7) + (level > 5 ? disc(0, -126, 9, 9, tones.yellow[1]) : '');
  return logFire(hearth(level)) + (tier(level) ? tripod : '');
}

/** A kettle over it and something to sit on. */
function beforeFire(level: number): string {
  const { main, second, frame } = finish(level);
  const log =
    shadow(-12, 72, 150, 30) +
    block(-78, 34, 124, 40, 18, tones.bark[1]) +
    block(-70, 36, 112, 10, 5, tones.bark[0]) +
    disc(44, 54, 14, 20, tones.wood[2]) +
    disc(44, 54, 11, 16, tones.wood[0]) +
    disc(44, 54, 5, 8, tones.wood[1]);
  // The legs rise from 76 to 50 and the seat comes down to 62, so it hides their upper ends.
  const bench =
    shadow(-12, 74, 160, 30) +
    post(-62, 76, 26, 11, frame) +
    post(38, 76, 26, 11, frame) +
    block(-84, 40, 146, 22, 10, main[2]) +
    block(-84, 36, 146, 20, 10, level === 7 ? main[0] : main[1]) +
    line('M-72 43H50', second[0], 4);
  const kettle =
    disc(0, -66, 27, 23, tones.slate[1]) +
    disc(-8, -72, 9, 8, tones.slate[0]) +
    block(-24, -90, 48, 9, 4, tones.slate[2]);
  return (
    (tier(level) ? kettle : '') +
    hearthFront(hearth(level)) +
    (tier(level) ? bench : log) +
    (level === 2 ? stamp(emoji('bread'), -40, 24, 34) : '') +
    light(level, 100, 58, 0.9)
  );
}

/**
 * One drawing with a still flame. `Campfire` uses the same two halves and the same flame size, so
 * a change to them shows in both.
 */
export const campfire = (level: number): Drawing => ({
  box: [-150, -142, 300, 240],
  art: behindFire(level) + stamp(emoji('fire'), 0, -36, flameSize(level)) + beforeFire(level),
});

export const Campfire = ({ level, ...place }: Place & { level: number }) => (
  <node {...place} width={160} height={130} anchorY={0}>
    <Piece box={[-150, -142, 300, 200]} art={behindFire(level)} />
    <Fires flames={[{ x: 0, y: 2, size: flameSize(level) }]} />
    <Piece box={[-90, -100, 240, 196]} art={beforeFire(level)} />
  </node>
);

/** Two wires from the truck's roof to the trees. Its place is the middle of the roof, 480 above the truck's. */
export function stringLights(level: number): Drawing {
  // `x` and `y` are the start of a wire, `dx` its width and `dy` its rise. SVG counts downwards,
  // so the rise is subtracted: the first wire goes from -740, 0 to -340, -30.
  const wires = [
    { x: -740, y: 0, dx: 400, dy: 30 },
    { x: 330, y: -30, dx: 410, dy: -20 },
  ];
  const count = level < 3 ? 5 : 7;
  const sag = 70;
  // Needs a level from 1 to 8: the list for 0 is empty, so no colour could be picked from it.
  const colors = lamps[level]!;
  // Calls `draw` for the lamps of both wires. The number starts again at 0 on the second wire, and
  // so do the colours.
  const each = (draw: (x: number, y: number, i: number) => string) =>
    wires
      .flatMap(({ x, y, dx, dy }) =>
        times(count, (i) => {
          // The middle of equal parts, so no lamp sits at the end of a wire: with 5 lamps 0.1,
          // 0.3, 0.5, 0.7 and 0.9.
          const p = (i + 0.5) / count;
          // Straight line plus a parabola that is 0 at both ends and `sag` in the middle: on the
          // first wire the middle lamp gets x -540 and y 0 - 15 + 70 = 55.
          return draw(x + dx * p, y - dy * p + 4 * sag * p * (1 - p), i);
        }),
      )
      .join('');
  // A quadratic curve passes at half the depth of its control point, hence twice `sag` here. That
  // gives exactly the curve of the lamp formula, so the lamps hang on the wire; change one only
  // together with the other.
  const wire = wires.map(({ x, y, dx, dy }) => `M${x} ${y}q${dx / 2} ${-dy / 2 + 2 * sag} ${dx} ${-dy}`).join('');
  const lamp = (x: number, y: number, i: number) => {
    const color = colors[i % colors.length]!;
    if (level === 2)
      return (
        line(`M${x} ${y}v6`, ink, 3) +
        disc(x, y + 18, 12, 13, color) +
        line(`M${x - 11} ${y + 18}h22`, tones.cream[2], 2)
      );
    if (level === 5) return group(x, y + 40, 0.75, light(5, 0, 0));
    // Level 5 has already returned, so this is for 3, 6, 7 and 8. Levels 1 and 4 go on to the
    // plain bulb.
    if (level >= 3 && level !== 4) return line(`M${x} ${y}v8`, ink, 3) + emblem(level, x, y + 20, 14, color);
    return bulb(x, y, color) + (level === 4 ? line(`M${x - 7} ${y + 3}h14`, tones.coral[1], 4) : '');
  };
  // Glows lie under the wire and lamps over it. The glow's radius grows with the level, from 34 at
  // level 1 to 54 at level 6, and then stays.
  return {
    box: [-800, -70, 1600, 210],
    art:
      each((x, y, i) => glow(x, y + 14, 30 + 4 * Math.min(level, 6), colors[i % colors.length]!, 0.8)) +
      line(wire, '#6d4a30', 3.5) +
      each(lamp),
  };
}

/**
 * The place in the list is the level. A row may have any length above 0, as the lamps go round it:
 * seven lamps with three colours take 0, 1, 2, 0, 1, 2, 0.
 */
const lamps: readonly (readonly string[])[] = [
  [],
  ['#ffe07a', '#ffb46a', '#fff1bd'],
  ['#fff1bd', '#d3ec84'],
  ['#ffe07a', '#ffd04f'],
  ['#ffe07a', '#ff8d6b', '#86d8c9'],
  ['#ffe07a'],
  ['#c4a0e8', '#ffe07a'],
  ['#ffd04f', '#fff1bd'],
  ['#fff1bd', '#ffe07a', '#c4a0e8'],
];

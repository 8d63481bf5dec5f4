// What stands in the truck's kitchen.
import { emoji, Skeleton, Sprite } from '@engine';
import { emblem, finish, light, star, tier } from './finish';
import { flicker } from './fire';
import { boards, glow } from './materials';
import {
  block,
  type Drawing,
  disc,
  fade,
  group,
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

/** The board dishes stand on, and the front that hides the chefs' legs. Its place is the truck's. */
export function counter(level: number): Drawing {
  // In each set of tones, 0 serves for highlights, 1 for the face and 2 for the darker edge below.
  const { main, second, frame } = finish(level);
  // The face is 10 shorter than the dark block behind it, which leaves a dark strip along the foot
  // from -116 to -106. The panel runs from -206 to 346, so its middle is x 70, where the single
  // emblems sit.
  const panel = block(-206, -184, 552, 78, 12, main[2]) + block(-206, -184, 552, 68, 10, main[1]);
  const slats = line(
    sum(12, (i) => `M${-164 + i * 43} -170V-122`),
    main[2],
    3,
  );
  // Tiles are 54 wide and 60 apart, which leaves joints of 6. The colours alternate, and with nine
  // tiles both ends get the second colour.
  const tiles = sum(9, (i) => block(-196 + i * 60, -166, 54, 44, 8, i % 2 ? main[0] : second[0], 0.9));
  // Six bows of 90 run from -200 to 340, with seven knobs to cover their ends. A control point 46
  // down makes each bow sag by half of that, 23. The stars of level 8 start at -155 with the same
  // step of 90, so each hangs in the middle of a bow.
  const swags = (t: Tones) =>
    line(
      sum(6, (i) => `M${-200 + i * 90} -166q45 46 90 0`),
      t[1],
      10,
    ) + sum(7, (i) => disc(-200 + i * 90, -166, 8, 8, t[0]));
  const emblems = sum(5, (i) => emblem(level, -146 + i * 108, -140, 17));
  // One front for each level from 1 to 8, as functions so that just the chosen one is put
  // together. Another level finds no function, and the call below throws. The shared parts above
  // are built whatever the level.
  const fronts: Record<number, () => string> = {
    1: () => boards(-206, -184, 552, 74, 2, tones.wood),
    2: () => panel + slats + emblem(2, 70, -146, 24, tones.green[1]),
    3: () => panel + tiles + emblem(3, 70, -144, 22),
    4: () => panel + line('M-206 -126H346', second[0], 8) + emblems,
    5: () => panel + slats + line('M-190 -166H330', frame[0], 5) + sum(4, (i) => light(5, -130 + i * 133, -118, 0.8)),
    6: () => panel + swags(tones.yellow) + emblem(6, 70, -136, 20),
    7: () => panel + tiles + line('M-200 -118H340', tones.yellow[1], 6) + emblem(7, 70, -142, 22, tones.coral[1]),
    8: () => panel + swags(tones.plum) + sum(6, (i) => star(-155 + i * 90, -140, 13)),
  };
  const top = level > 6 ? tones.cream : level === 2 ? tones.pine : tones.wood;
  // The order is the depth: front, then the shadow under the board, then the board, which reaches
  // 26 past the front on either side and covers its upper edge.
  return {
    box: [-246, -212, 632, 120],
    art:
      fronts[level]!() +
      block(-206, -176, 552, 10, 5, '#5a2f0f', 0.28) +
      block(-232, -200, 604, 26, 10, top[1]) +
      block(-232, -200, 604, 10, 5, top[0]) +
      (level > 5 ? line('M-226 -178H366', tones.yellow[1], 5) : ''),
  };
}

/** Lies on the counter while a chef gets things ready. */
export const choppingBoard: Drawing = {
  box: [-44, -60, 88, 66],
  art:
    block(-38, -9, 76, 10, 5, tones.pine[2]) +
    block(-38, -12, 76, 9, 4.5, tones.pine[0]) +
    stamp(emoji('carrot'), -14, -25, 34) +
    stamp(emoji('broccoli'), 17, -25, 30) +
    line('M-6 -50q-7 -6 0 -10M12 -46q-7 -6 0 -10', tones.cream[0], 4, 0.8),
};

/** Stands behind the counter, which hides what is below 50. Two flames burn under the pot. */
export function stove(level: number): Drawing {
  // Must come before the list of dishes, which ends at level 6.
  if (level > 6) return grandStove(level);
  const { main, frame } = finish(level);
  // Indexed by level. Levels start at 1, so the first entry just fills place 0: level 2 gets the
  // green pot, level 6 the yellow one.
  const dish = [tones.metal, tones.metal, tones.green, tones.coral, tones.teal, tones.coral, tones.yellow][level]!;
  return {
    box: [-92, -214, 184, 176],
    art:
      shadow(0, -52, 170, 26) +
      block(-72, -112, 144, 62, 12, fade(main[0], main[1])) +
      block(-72, -66, 144, 16, 8, main[2]) +
      path('M-78 -112L-62 -130H62L78 -112Z', tones.slate[1]) +
      block(-78, -114, 156, 12, 6, level > 5 ? frame[1] : tones.slate[2]) +
      sum(3, (i) => disc(-48 + i * 22, -86, 7.5, 7.5, tones.coral[2]) + disc(-49 + i * 22, -87, 5, 5, tones.coral[0])) +
      emblem(level, 46, -86, 13) +
      // the pot grows with the kitchen
      block(-50, -178, 92, 48, 11, dish[2]) +
      block(-50, -178, 74, 48, 11, dish[1]) +
      disc(-4, -176, 46, 11, dish[0]) +
      disc(-4, -176, 37, 8, tones.orange[1]) +
      disc(-16, -177, 8, 3, tones.yellow[0]) +
      disc(8, -174, 6, 2.4, tones.green[1]) +
      line('M-58 -160h7M42 -160h7', dish[2], 8) +
      (tier(level) > 1 ? line('M-18 -192q-8 -8 0 -16M6 -192q-8 -8 0 -16', tones.cream[0], 5, 0.8) : ''),
  };
}

/** The best two: a baker's oven, and on it a cauldron for half the valley. */
function grandStove(level: number): Drawing {
  const { main, frame } = finish(level);
  const dish = level === 7 ? tones.coral : tones.plum;
  // The box is the same as the smaller stove's, and the cauldron's bottom at -108 lies near the
  // height of the flames, so Stove can place both kinds alike. The soup follows the rim, and the
  // spoon follows the soup it stands in.
  return {
    box: [-92, -214, 184, 176],
    art:
      shadow(0, -52, 176, 26) +
      path('M-82 -52Q-92 -112 -58 -116H58Q92 -112 82 -52Z', fade(main[0], main[1])) +
      path('M-84 -66H84L82 -50H-82Z', main[2]) +
      line('M-76 -102Q0 -114 76 -102', frame[1], 6) +
      path('M-30 -58V-72Q-30 -94 0 -94Q30 -94 30 -72V-58Z', frame[1]) +
      path('M-23 -58V-71Q-23 -87 0 -87Q23 -87 23 -71V-58Z', fade('#ffe07a', '#f0694a')) +
      sum(2, (i) => disc(-56 + i * 112, -80, 9, 9, frame[1]) + disc(-57 + i * 112, -81, 5, 5, frame[0])) +
      path('M-66 -168Q-84 -108 0 -108Q84 -108 66 -168Z', dish[2]) +
      path('M-66 -168Q-82 -114 -8 -112Q66 -114 50 -168Z', dish[1]) +
      line('M-52 -150Q-52 -132 -38 -124', dish[0], 7) +
      line('M-70 -150q-14 2 -12 16M70 -150q14 2 12 16', frame[1], 8) +
      disc(0, -168, 70, 15, frame[1]) +
      disc(0, -169, 60, 11, tones.orange[1]) +
      disc(-22, -171, 12, 4, tones.yellow[0]) +
      disc(18, -166, 10, 3.5, tones.green[1]) +
      disc(34, -172, 7, 3, tones.coral[1]) +
      line('M28 -170L58 -206', tones.wood[1], 8) +
      line('M-28 -186q-8 -8 0 -16M0 -188q-8 -8 0 -16', tones.cream[0], 5, 0.8) +
      emblem(level, 0, -136, 16, level === 7 ? tones.yellow[0] : undefined),
  };
}

/**
 * The two names have to match those of the nodes in Stove, or the motion has no flames to move.
 * Made once and shared by the stoves.
 */
const flames = flicker('FireEffect0', 'FireEffect1');

/**
 * Size and anchor come after the spread place and so win over it. The flames are siblings after
 * the Piece, which puts them in front of the pot; their y of 117 is -117 in the art, just above
 * the smaller stove's top plate at -114.
 */
export const Stove = ({ level, ...place }: Place & { level: number }) => (
  <node {...place} width={150} height={180} anchorY={0}>
    <Skeleton data={flames} motion="burn" />
    <Piece {...stove(level)} />
    {[-30, 14].map((x, i) => (
      <node name={`FireEffect${i}`} x={x} y={117} width={26} height={22} anchorY={0.1}>
        <Sprite picture={emoji('fire')} />
      </node>
    ))}
  </node>
);

/** Hangs on the wall behind the chefs' heads; its place is the middle of the lowest board. */
export function spiceShelf(level: number): Drawing {
  const { main, frame } = finish(level);
  const jars = [tones.yellow, tones.coral, tones.lime, tones.cream, tones.orange, tones.pink, tones.teal];
  // Draws one jar from its left edge x. Its foot is at -6, one below the board's top at -7, and
  // the board is drawn later and hides it.
  const jar = (x: number, i: number) => {
    const t = jars[i % 7]!;
    // Looks uneven but is the same at each drawing: the remainder gives 26, 31, 36, 30, 35 and so
    // on, never under 26 or over 36.
    const height = 26 + ((i * 5) % 11);
    return (
      block(x, -6 - height, 22, height, 6, t[1]) +
      block(x + 3, -11 - height, 16, 7, 3, t[2]) +
      block(x + 4, -height, 5, height - 12, 2.5, t[0])
    );
  };
  // Filled from the left: six jars at level 1, seven at level 2, nine from level 4 on. The gap
  // between -54 and 36 stays free for the plant or the emblem. With nine jars the seven colours
  // start again, so the last two are yellow and coral.
  const spots = [-236, -208, -108, -76, 36, 66, 156, 186, 214].slice(0, 5 + Math.min(4, level));
  return {
    box: [-260, -84, 520, 100],
    art:
      block(-248, 4, 496, 7, 3, '#000000', 0.2) +
      spots.map(jar).join('') +
      block(-248, -7, 496, 12, 5, main[1]) +
      block(-248, -7, 496, 5, 2.5, main[0]) +
      line('M-200 5v8M0 5v8M200 5v8', frame[2], 6) +
      (level === 2 ? stamp(emoji('potted-plant'), -20, -26, 42) : '') +
      (level >= 3 ? emblem(level, 0, -28, 17) : '') +
      light(level, 118, -7, 0.9),
  };
}

/** Stands on the counter's board. The best two play a tune. */
export function toaster(level: number): Drawing {
  if (level > 5) return jukeboxToaster(level);
  const { main, second, frame } = finish(level);
  // Corner radius by level, with place 0 as filler. Level 5 has 24, half the body's height of 48,
  // so its sides are fully round.
  const round = [0, 10, 14, 22, 18, 24][level]!;
  // The bread is drawn before the body, whose top at -50 hides the lower part of both slices.
  return {
    box: [-44, -78, 88, 84],
    art:
      shadow(0, 0, 80, 12) +
      block(-20, -68, 17, 34, 6, tones.wood[0]) +
      block(3, -66, 17, 34, 6, tones.wood[0]) +
      line('M-16 -62h9M7 -60h9', tones.wood[2], 4) +
      block(-32, -50, 64, 48, round, main[2]) +
      block(-32, -50, 56, 46, round, main[1]) +
      line('M-22 -41H12', main[0], 5) +
      block(28, -36, 10, 8, 4, frame[1]) +
      (level > 1 ? emblem(level, -4, -22, 11) : block(-22, -22, 34, 6, 3, second[2])) +
      line('M-24 -1H24', frame[2], 5),
  };
}

function jukeboxToaster(level: number): Drawing {
  const { main, second, frame } = finish(level);
  // The tilted slices come first, so that the arch covers their lower ends. The inner arch is 8
  // smaller on each side and on top, which leaves the frame as a border. The glow lies under the
  // emblem and does not wash it out.
  return {
    box: [-48, -112, 96, 118],
    art:
      shadow(0, 0, 86, 12) +
      group(-13, -92, 1, block(-11, -16, 22, 34, 8, tones.wood[0]) + line('M-5 -8h9', tones.wood[2], 4), -10) +
      group(13, -92, 1, block(-11, -16, 22, 34, 8, tones.wood[0]) + line('M-4 -8h9', tones.wood[2], 4), 10) +
      path('M-40 0V-48Q-40 -86 0 -86Q40 -86 40 -48V0Z', frame[1]) +
      path('M-32 0V-46Q-32 -78 0 -78Q32 -78 32 -46V0Z', main[1]) +
      path('M14 0V-76Q32 -70 32 -46V0Z', main[2], 0.6) +
      line('M-24 -42Q-24 -68 0 -68Q24 -68 24 -42', second[0], 6) +
      glow(0, -46, 34, '#ffe9a8', 0.8) +
      emblem(level, 0, -46, 14, level === 7 ? tones.coral[1] : undefined) +
      line('M-18 -20H18M-18 -11H18', frame[0], 4) +
      line('M-38 -1H38', frame[2], 6),
  };
}

/** Stands on the counter's board. The best two have a fountain. */
export function drinksMachine(level: number): Drawing {
  if (level > 5) return juiceFountain(level);
  const { main, frame } = finish(level);
  // By level, with place 0 as filler. The same juice shows in the tank and in the cup below.
  const juice = [tones.orange, tones.orange, tones.lime, tones.yellow, tones.coral, tones.teal][level]!;
  // The lower tier has a square tank, the others a round one. In the round one the juice starts at
  // the middle, -70, so it looks half full. Lid and body are drawn later and cover the tank's
  // ends.
  const tank =
    tier(level) < 2
      ? block(-22, -86, 44, 40, 8, '#d9f1f6', 0.9) + block(-20, -72, 40, 26, 6, juice[1])
      : disc(0, -70, 25, 24, '#d9f1f6', 0.9) + path('M-24 -70Q0 -62 24 -70Q22 -46 0 -46Q-22 -46 -24 -70Z', juice[1]);
  return {
    box: [-44, -118, 88, 124],
    art:
      shadow(0, 0, 78, 12) +
      tank +
      line('M-14 -82V-62', '#ffffff', 5) +
      block(-26, -94, 52, 10, 5, main[2]) +
      (level > 4 ? emblem(level, 0, -104, 11) : disc(0, -98, 6, 6, frame[1])) +
      block(-28, -48, 56, 46, 9, main[2]) +
      block(-28, -48, 48, 44, 9, main[1]) +
      block(-6, -42, 10, 12, 3, tones.metal[1]) +
      path('M-11 -24H9L6 -4H-8Z', tones.cream[0]) +
      path('M-10 -17H8L6 -4H-8Z', juice[0]),
  };
}

function juiceFountain(level: number): Drawing {
  const { main, frame } = finish(level);
  const juice = level === 6 ? tones.plum : tones.coral;
  // The rim is at y with radius r, and the bowl hangs 0.62 of r below it: the largest, with 40,
  // goes from -50 down to about -25. The juice is 0.84 as wide as the rim, so a ring of the
  // frame's colour shows around it.
  const bowl = (y: number, r: number) =>
    path(`M${-r} ${y}Q${-r * 0.8} ${y + r * 0.62} 0 ${y + r * 0.62}Q${r * 0.8} ${y + r * 0.62} ${r} ${y}Z`, frame[1]) +
    disc(0, y, r, r * 0.26, frame[0]) +
    disc(0, y, r * 0.84, r * 0.18, juice[1]);
  // Two streams, left and right, that drift 3 outwards on the way down. From -80 with r 22 and
  // depth 26 they end at -54 and 25 from the middle, well within the lowest bowl's 40.
  const fall = (y: number, r: number, depth: number) =>
    line(`M${-r} ${y}q-5 ${depth / 2} -3 ${depth}M${r} ${y}q5 ${depth / 2} 3 ${depth}`, juice[0], 6);
  // Built from the bottom up: each pair of streams comes after the bowl it falls into and before
  // the bowl it leaves, so the upper bowl hides where the streams begin.
  return {
    box: [-48, -138, 96, 144],
    art:
      shadow(0, 0, 88, 12) +
      block(-34, -34, 68, 32, 12, main[2]) +
      block(-34, -36, 68, 28, 12, main[1]) +
      emblem(level, 0, -20, 10) +
      block(-5, -112, 10, 80, 5, frame[2]) +
      bowl(-50, 40) +
      fall(-80, 22, 26) +
      bowl(-82, 27) +
      fall(-106, 11, 20) +
      bowl(-108, 15) +
      (level === 7 ? emblem(7, 0, -122, 12, tones.coral[1]) : emblem(6, 0, -124, 12)) +
      glow(0, -76, 48, '#ffe9a8', 0.4),
  };
}

/** What hangs over the roof, 514 above the truck's place. */
export function roofSign(level: number): Drawing {
  const { main, second, frame } = finish(level);
  const edge = level === 1 ? tones.wood : main;
  // Nine pairs from -128 to 128, one lamp on the upper edge and one on the lower. The list is
  // built at each level but joined into the art only above level 2.
  const lamps = times(
    9,
    (i) => disc(-128 + i * 32, -129, 5, 5, tones.yellow[0]) + disc(-128 + i * 32, -39, 5, 5, tones.yellow[0]),
  );
  const shape = [0, 12, 20, 44, 44, 50][level]!;
  // The posts come first, and the board hides their upper 12. The face is inset by 12 at the sides
  // and its corners are 8 tighter, but never under 6: a radius of 12 would give 4 and becomes 6.
  // Green is found by identity, so finish has to hand out the tones.green object itself for the
  // face to turn cream.
  return {
    box: [-180, -170, 360, 176],
    art:
      block(-116, -40, 12, 40, 5, frame[2]) +
      block(104, -40, 12, 40, 5, frame[2]) +
      block(-160, -128, 320, 100, shape, edge[2]) +
      block(-160, -134, 320, 100, shape, edge[1]) +
      (level === 2 ? line('M-150 -84H150', edge[2], 4) : '') +
      block(
        -148,
        -124,
        296,
        80,
        Math.max(6, shape - 8),
        level === 1 ? edge[0] : second === tones.green ? tones.cream[0] : second[0],
      ) +
      (level > 2 ? lamps.join('') : '') +
      stamp(emoji('hamburger'), 0, -84, level === 1 ? 74 : 92) +
      (level > 1
        ? emblem(level, -94, -84, 24, level === 4 ? tones.coral[1] : undefined) +
          emblem(level, 94, -84, 24, level === 4 ? tones.coral[1] : undefined)
        : '') +
      light(level, -152, -128, 1) +
      light(level, 152, -128, 1),
  };
}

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
  const { main, second, frame } = finish(level);
  const panel = block(-206, -184, 552, 78, 12, main[2]) + block(-206, -184, 552, 68, 10, main[1]);
  const slats = line(
    sum(12, (i) => `M${-164 + i * 43} -170V-122`),
    main[2],
    3,
  );
  const tiles = sum(9, (i) => block(-196 + i * 60, -166, 54, 44, 8, i % 2 ? main[0] : second[0], 0.9));
  const swags = (t: Tones) =>
    line(
      sum(6, (i) => `M${-200 + i * 90} -166q45 46 90 0`),
      t[1],
      10,
    ) + sum(7, (i) => disc(-200 + i * 90, -166, 8, 8, t[0]));
  const emblems = sum(5, (i) => emblem(level, -146 + i * 108, -140, 17));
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
  const { main, frame } = finish(level);
  const dish = [
    tones.metal,
    tones.metal,
    tones.green,
    tones.coral,
    tones.teal,
    tones.coral,
    tones.yellow,
    tones.coral,
    tones.plum,
  ][level]!;
  const hood = tier(level);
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
      (hood > 1 ? line('M-18 -192q-8 -8 0 -16M6 -192q-8 -8 0 -16', tones.cream[0], 5, 0.8) : '') +
      (hood > 2 ? line('M-50 -146H42', tones.yellow[0], 5) : ''),
  };
}

const flames = flicker('FireEffect0', 'FireEffect1');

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
  const jar = (x: number, i: number) => {
    const t = jars[i % 7]!;
    const height = 26 + ((i * 5) % 11);
    return (
      block(x, -6 - height, 22, height, 6, t[1]) +
      block(x + 3, -11 - height, 16, 7, 3, t[2]) +
      block(x + 4, -height, 5, height - 12, 2.5, t[0])
    );
  };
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

/** Stands on the counter's board. */
export function toaster(level: number): Drawing {
  const { main, second, frame } = finish(level);
  const round = [0, 10, 14, 22, 18, 24, 24, 26, 26][level]!;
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

/** Stands on the counter's board. */
export function drinksMachine(level: number): Drawing {
  const { main, frame } = finish(level);
  const juice = [
    tones.orange,
    tones.orange,
    tones.lime,
    tones.yellow,
    tones.coral,
    tones.teal,
    tones.plum,
    tones.coral,
    tones.blue,
  ][level]!;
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
      path('M-10 -17H8L6 -4H-8Z', juice[0]) +
      (level > 5 ? glow(0, -70, 40, '#ffe9a8', 0.5) : ''),
  };
}

/** What hangs over the roof, 514 above the truck's place. */
export function roofSign(level: number): Drawing {
  const { main, second, frame } = finish(level);
  const edge = level === 1 ? tones.wood : main;
  const lamps = times(
    9,
    (i) => disc(-128 + i * 32, -129, 5, 5, tones.yellow[0]) + disc(-128 + i * 32, -39, 5, 5, tones.yellow[0]),
  );
  const shape = [0, 12, 20, 44, 44, 50][level]!;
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

// What grows and stands around.
import { emoji, Sprite } from '@engine';
import { blossoms, bulb, each, foliage, glow, post, type Spots, stones } from './materials';
import {
  type Box,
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
  type Tone,
  type Tones,
  times,
  tones,
} from './paint';

/**
 * Drawn with y growing downwards and the foot of the trunk at the origin, so the box runs from 360
 * above the ground to 26 below it. The parts are strings put one after another, and later ones
 * cover earlier ones: shadow, trunk, its darker right side, then the crown over the top of the
 * trunk. Keep new clumps within x -150 to 150 and below the top at -360, or they leave the box.
 */
export const tree = (tone: Tone = 'leaf'): Drawing => ({
  box: [-150, -360, 300, 386],
  art:
    shadow(4, 0, 230, 56) +
    path('M-20 4Q-12 -50 -16 -130H18Q14 -50 24 4Q10 -2 2 4Q-8 -2 -20 4Z', tones.bark[1]) +
    path('M4 4Q10 -50 8 -130H18Q14 -50 24 4Q12 0 4 4Z', tones.bark[2]) +
    foliage(
      [
        [0, -286, 62],
        [-62, -246, 60],
        [64, -244, 58],
        [0, -216, 72],
        [-86, -182, 52],
        [88, -180, 50],
        [-44, -160, 58],
        [46, -156, 56],
      ],
      tones[tone],
    ),
});

/**
 * `tone` is taken out so that the node gets only the placing. When it is left out, `undefined`
 * goes on to `tree`, whose own default of 'leaf' then holds, so the default stands in one place.
 */
export const Tree = ({ tone, ...place }: Place & { tone?: Tone }) => (
  <node {...place}>
    <Piece {...tree(tone)} />
  </node>
);

/** Firs far away, on the line `y`. Each has a place, and its size in percent of 130. */
export const pines = (spots: Spots, y: number, color: string) =>
  spots
    .map(([x, percent]) =>
      group(
        x,
        y,
        percent / 100,
        path('M0 -130Q34 -70 40 -50H26Q50 -20 56 0H-56Q-50 -20 -26 -50H-40Q-34 -70 0 -130Z', color),
      ),
    )
    .join('');

/** A round bush, or a hedge when several stand side by side. */
export const Bush = ({ tone = 'leaf', flowers, ...place }: Place & { tone?: Tone; flowers?: Tone }) => (
  <node {...place}>
    <Piece
      box={[-90, -100, 180, 118]}
      art={
        shadow(0, -4, 168, 36) +
        foliage(
          [
            [0, -60, 36],
            [-46, -38, 34],
            [46, -38, 34],
            [0, -34, 40],
          ],
          tones[tone],
        ) +
        (flowers
          ? blossoms(
              [
                [-52, -50],
                [-20, -74],
                [16, -48],
                [48, -56],
                [-12, -30],
                [34, -22],
                [-46, -20],
              ],
              flowers,
            )
          : '')
      }
    />
  </node>
);

/** Open at its left. */
export const Tent = ({ tone = 'yellow', ...place }: Place & { tone?: Tone }) => {
  // Three shades from light to dark: `t[0]` for the lit left wall and the near flap, `t[1]` and
  // `t[2]` for the roof and the far flap. The order below matters: the dark opening lies on the
  // wall, the glow on the opening, and both flaps come after the glow so that its rim doesn't
  // spill over them.
  const t = tones[tone];
  return (
    <node {...place}>
      <Piece
        box={[-190, -210, 390, 236]}
        art={
          shadow(10, -8, 360, 62) +
          line('M-52 -180L-172 2M128 -176L184 -2', tones.cream[2], 3) +
          path('M-50 -186L128 -178L176 -10Q150 4 110 2L20 6Z', fade(t[1], t[2])) +
          path('M62 -140L112 -138L126 -84L72 -86Z', t[0], 0.8) +
          path('M-50 -186L-140 0Q-60 14 30 4Z', t[0]) +
          path('M-50 -186L-52 10Q-10 10 30 4Z', t[1]) +
          path('M-50 -150L-92 3Q-50 10 -8 6Z', ink) +
          glow(-50, -26, 56, '#ffb84a', 0.95) +
          path('M-50 -150L-92 3Q-110 4 -116 2Q-84 -50 -50 -150Z', t[0]) +
          path('M-50 -150L-8 6Q14 6 20 2Q-20 -60 -50 -150Z', t[2]) +
          line('M-50 -186L128 -178', t[0], 7) +
          post(-140, 6, 16, 7) +
          post(30, 12, 16, 7) +
          post(176, 0, 16, 7)
        }
      />
    </node>
  );
};

/** Pickets, `length` to the right. */
export const Fence = ({ length, ...place }: Place & { length: number }) => {
  // The count is rounded first, and then the pitch is stretched to fit, so the row fills the
  // length evenly with half a pitch at either end. For a length of 200, 200 / 34 rounds to 6, the
  // pitch is 33.3, and the pickets stand at 16.7, 50 … 183.3. Below a length of 17 the count is 0,
  // and just the rails and the grass are left.
  const pickets = times(Math.round(length / 34), (i) => (i + 0.5) * (length / Math.round(length / 34)));
  return (
    <node {...place}>
      <Piece
        box={[-10, -76, length + 20, 88]}
        art={
          disc(length / 2, 0, length / 2 + 8, 9, tones.leaf[2], 0.35) +
          block(0, -50, length, 10, 5, tones.cream[2]) +
          block(0, -26, length, 10, 5, tones.cream[2]) +
          pickets
            .map(
              (x) =>
                path(`M${x - 10} 0V-52Q${x - 10} -58 ${x} -68Q${x + 10} -58 ${x + 10} -52V0Z`, tones.cream[0]) +
                path(`M${x + 3} 0V-66Q${x + 10} -58 ${x + 10} -52V0Z`, tones.cream[2], 0.7),
            )
            .join('')
        }
      />
    </node>
  );
};

/** Logs in a ring of stones, on ground that the fire lights. */
export const logFire = (t: Tones) =>
  disc(0, 4, 146, 50, shine('#ffb84a'), 0.8) +
  disc(0, 4, 66, 22, tones.soil[2]) +
  stones(
    [
      [-50, -4],
      [-24, -12],
      [8, -14],
      [38, -9],
      [56, 4],
    ],
    t,
  ) +
  group(0, 0, 1, block(-42, -10, 84, 15, 7, tones.bark[1]), 14) +
  group(0, 0, 1, block(-42, -8, 84, 15, 7, tones.bark[0]) + disc(42, -1, 6, 7.5, tones.wood[0]), -16);

/** The stones of the ring that lie before the flames. */
export const hearthFront = ([light, , dark]: Tones) =>
  stones(
    [
      [-54, 12],
      [-30, 21],
      [0, 25],
      [32, 21],
      [56, 13],
    ],
    [light, light, dark],
  );

/**
 * Three layers, because the flames stand inside the ring: logs and rear stones, then the fire,
 * then the front stones over its foot. Both halves of the ring get the same tones and must go on
 * doing so. The fire is a node of its own, named "Fire", since an emoji sprite can't be part of
 * the two drawings around it and code can reach it by name.
 */
export const FirePlace = (place: Place) => (
  <node {...place}>
    <Piece box={[-150, -60, 300, 120]} art={logFire(tones.stone)} />
    <node name="Fire" y={-2} width={78} height={78} anchorY={0.06}>
      <Sprite picture={emoji('fire')} />
    </node>
    <Piece box={[-80, -10, 160, 56]} art={hearthFront(tones.stone)} />
  </node>
);

/** To sit on. */
export const Log = (place: Place) => (
  <node {...place}>
    <Piece
      box={[-80, -50, 160, 64]}
      art={
        shadow(0, -4, 150, 30) +
        block(-66, -42, 124, 40, 18, tones.bark[1]) +
        block(-58, -40, 112, 10, 5, tones.bark[0]) +
        line('M-30 -18h36M-10 -10h40', tones.bark[2], 4) +
        disc(56, -22, 14, 20, tones.wood[2]) +
        disc(56, -22, 11, 16, tones.wood[0]) +
        disc(56, -22, 5, 8, tones.wood[1])
      }
    />
  </node>
);

/** Lamps on a wire that ends `to` the right and up. "Glow" may flicker. */
export function StringLights({
  to: [dx, dy],
  sag = 60,
  lamps = 7,
  ...place
}: Place & { to: readonly [x: number, y: number]; sag?: number; lamps?: number }) {
  // The lamps hang exactly on the wire drawn below: a quadratic curve with its control point 2 *
  // `sag` under the middle of the straight line hangs 4 * sag * p * (1 - p) under it. With `to`
  // [400, 100], a sag of 60 and 7 lamps, lamp 3 has p = 0.5 and sits at [200, -50 + 60] = [200,
  // 10]. Change one formula and the other must follow.
  const spots: Spots = times(lamps, (i) => (i + 0.5) / lamps).map((p) => [dx * p, -dy * p + 4 * sag * p * (1 - p)]);
  // Holds for wires that rise or fall, as the top is taken from the higher end. For `to` [400,
  // 100] and a sag of 60 it is [-50, -150, 500, 290], which ends at y 140, 80 below the sag, with
  // room for bulbs and glow. `dx` must not be negative, since the width is reckoned to the right
  // only. Both pieces share the box, so bulbs and glow stay in register.
  const box: Box = [-50, Math.min(0, -dy) - 50, dx + 100, Math.abs(dy) + sag + 130];
  // Glow and bulb ask with the same index, so each lamp shines in its own colour; lamp 3 has the
  // colour of lamp 0 again.
  const color = (i: number) => ['#ffe07a', '#ffb46a', '#fff1bd'][i % 3]!;
  return (
    <node {...place}>
      <Piece name="Glow" box={box} art={each(spots, (x, y, i) => glow(x, y + 12, 44, color(i), 0.85))} />
      <Piece
        box={box}
        art={
          line(`M0 0Q${dx / 2} ${-dy / 2 + 2 * sag} ${dx} ${-dy}`, '#6d4a30', 3.5) +
          each(spots, (x, y, i) => bulb(x, y, color(i)))
        }
      />
    </node>
  );
}

/*
 * Paints a town by a river at night or any other hour, as art and lamps in step. Lanterns and
 * pavilions are built around their own origin and moved by `placed`, which shifts both strings
 * alike, so each light stays on its window or paper shade. `lanternTown` joins them from the hills
 * to the two strings of lanterns, which come last and hang in front of everything else.
 */
import { glow } from '../World/materials';
import { block, disc, line, path, shadow, type Tones, tones } from '../World/paint';
import { dark, ground, hill, type Lit, placed, together, water, white, woods } from './parts';
import type { Land } from './weather';

/**
 * The cord begins at -16, above the origin, and `hung` counts on that. The tones `t` colour only
 * the art; the light is the same orange for all. The yellow rims are repeated in the lamps because
 * the glow would otherwise lie over them.
 */
const lantern = (x: number, y: number, t: Tones, scale = 1): Lit =>
  placed(x, y, scale, {
    art:
      line('M0 -16V0', tones.bark[2], 4) +
      disc(0, 24, 25, 23, t[1]) +
      path('M0 1Q-13 24 0 47Q13 24 0 1Z', t[0], 0.7) +
      block(-12, -3, 24, 8, 3, tones.yellow[2]) +
      block(-12, 43, 24, 8, 3, tones.yellow[2]) +
      line('M0 51V68', tones.yellow[1], 4),
    lamps:
      glow(0, 24, 84, '#ff9a4a', 0.75) +
      disc(0, 24, 24, 22, '#ffb05a', 0.9) +
      disc(0, 24, 12, 16, '#fff0b0') +
      block(-12, -3, 24, 8, 3, tones.yellow[2]) +
      block(-12, 43, 24, 8, 3, tones.yellow[2]),
  });

/** A house with curved roofs, 200 wide. */
const pavilion = (wall: Tones, floors: number, isWhite: boolean): Lit => {
  // `y` is the line of the eaves and `half` half the wall's width. The eaves reach 26 beyond it,
  // so 92 gives 118 to each side, and the flat top lies 44 higher. The second path shades the
  // right side along the same edge.
  const roof = (y: number, half: number) =>
    path(
      `M${-half - 26} ${y + 4}Q${-half * 0.7} ${y - 8} ${-half * 0.5} ${y - 44}H${half * 0.5}Q${half * 0.7} ${y - 8} ${half + 26} ${y + 4}Q${half} ${y + 18} 0 ${y + 16}Q${-half} ${y + 18} ${-half - 26} ${y + 4}Z`,
      isWhite ? white[1] : tones.navy[1],
    ) +
    path(
      `M${half * 0.5} ${y - 44}Q${half * 0.7} ${y - 8} ${half + 26} ${y + 4}Q${half} ${y + 18} ${half * 0.2} ${y + 16}Z`,
      isWhite ? white[2] : tones.navy[2],
    ) +
    line(`M${-half - 20} ${y + 9}Q0 ${y + 24} ${half + 20} ${y + 9}`, tones.yellow[2], 5);
  // Each storey stands 104 higher and is 16 narrower on each side: 92, 76, 60. Beyond six floors
  // `half` would fall below 0. They are painted from the ground up, so that each upper wall covers
  // the ridge of the roof beneath it.
  const storeys = Array.from({ length: floors }, (_, i) => ({ y: -i * 104, half: 92 - i * 16 }));
  // Worked out once for both strings, so the lit panes fall exactly on the dark ones. On the
  // ground floor they stand at x -50.6, 0 and 50.6.
  const panes = storeys.flatMap(({ y, half }) => [-0.55, 0, 0.55].map((at) => [at * half, y - 38] as const));
  return {
    art:
      shadow(0, 0, 230, 36) +
      storeys
        .map(
          ({ y, half }) =>
            block(-half, y - 72, half * 2, 74, 4, wall[1]) +
            block(half * 0.4, y - 72, half * 0.6, 74, 4, wall[2], 0.6) +
            block(-half, y - 8, half * 2, 10, 3, tones.bark[1]) +
            roof(y - 70, half),
        )
        .join('') +
      panes
        .map(
          ([x, y]) =>
            block(x - 14, y - 17, 28, 38, 4, tones.bark[2]) + block(x - 10, y - 13, 20, 30, 2, tones.cream[1]),
        )
        .join(''),
    lamps: panes
      .map(
        ([x, y]) =>
          glow(x, y, 48, '#ffa94a', 0.55) +
          block(x - 10, y - 13, 20, 30, 2, '#ffd27a') +
          line(`M${x} ${y - 13}v30M${x - 10} ${y + 2}h20`, '#b5651f', 2.5),
      )
      .join(''),
  };
};

export const lanternTown = (land: Land): Lit => {
  // A rope with lanterns on it. The control point of the curve lies 2 * `sag` below the ends,
  // which makes the middle hang by just `sag`.
  const hung = (y: number, sag: number, count: number, scale: number, from = -520, to = 520) =>
    together(
      dark(line(`M${from} ${y}Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`, tones.bark[2], 4)),
      ...Array.from({ length: count }, (_, i) => {
        // The middle of each of `count` equal parts, so half a gap stays free at both ends: with 7
        // lanterns the first is at 1/14.
        const at = (i + 0.5) / count;
        // 4 * sag * at * (1 - at) is the rope's own curve, and 16 * scale lets the top of the cord
        // touch it. In the upper string the middle lantern gets -330 + 60 + 18.4 = -251.6.
        return lantern(
          from + (to - from) * at,
          y + 4 * sag * at * (1 - at) + 16 * scale,
          i % 2 ? tones.yellow : tones.coral,
          scale,
        );
      }),
    );
  // The embankment begins at y 108 and must follow the pavilions, as it hides the feet of those
  // placed at 120. The floating lights come after water and bridge, in three sizes by turns: 0.8,
  // 0.96 and 1.12.
  return together(
    dark(hill(-20, 190, land.hills[0]) + hill(10, 80, land.hills[1]) + woods(-10, land)),
    placed(-390, 120, 1.18, pavilion(tones.coral, 2, land.isWhite)),
    placed(370, 120, 1.25, pavilion(tones.coral, 3, land.isWhite)),
    placed(-110, 84, 0.85, pavilion(tones.cream, 3, land.isWhite)),
    placed(120, 84, 0.78, pavilion(tones.coral, 2, land.isWhite)),
    dark(
      water(150, 620, ['#8fc4dc', '#3f83b5', '#27588a']) +
        block(-760, 112, 1520, 46, 0, tones.stone[1]) +
        block(-760, 108, 1520, 12, 0, tones.stone[0]) +
        // the bridge
        path('M-330 250Q0 60 330 250H262Q200 176 0 170Q-200 176 -262 250Z', tones.coral[2]) +
        path('M-330 236Q0 44 330 236L326 216Q0 22 -326 216Z', tones.coral[1]) +
        line('M-290 206V166M-200 166V122M-100 138V92M0 130V82M100 138V92M200 166V122M290 206V166', tones.coral[1], 10) +
        line('M-300 170Q0 0 300 170', tones.coral[0], 9),
    ),
    // wishes on the river
    ...[
      [-300, 350],
      [-90, 300],
      [140, 380],
      [330, 320],
      [30, 480],
      [-230, 520],
      [400, 480],
    ].map(([x, y], i) =>
      placed(x!, y!, 0.8 + (i % 3) * 0.16, {
        art:
          disc(0, 12, 44, 8, '#1e4a7a', 0.3) +
          path('M-34 0L-24 14H24L34 0Z', tones.pink[1]) +
          block(-15, -30, 30, 32, 5, tones.cream[0]),
        lamps:
          glow(0, -12, 76, '#ffb24a', 0.85) +
          block(-15, -30, 30, 32, 5, '#ffe39a') +
          disc(0, 28, 26, 6, '#ffc766', 0.6),
      }),
    ),
    dark(ground(640, land, 60)),
    hung(-330, 60, 7, 1.15),
    hung(-170, 46, 8, 0.8),
  );
};

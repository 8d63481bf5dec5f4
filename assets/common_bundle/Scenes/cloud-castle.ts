/*
 * Draws a castle on a floating island, among clouds and in front of a rainbow. The picture is a
 * list of layers handed to together from back to front, so their order decides what covers what. A
 * layer carries its daytime shapes in art and its lit windows and glows in lamps; scenery without
 * lights goes through dark. The cloud shape is built once when the module loads and reused at many
 * sizes, while land supplies the meadow colour and the trees.
 */
import { glow } from '../World/materials';
import { block, disc, fade, group, line, path, type Tones, tones } from '../World/paint';
import { dark, type Lit, together, tree, white } from './parts';
import type { Land } from './weather';

/**
 * The order of the entries in white matters here. These names must be set before billows, which
 * reads them while the module loads.
 */
const [light, main, shade] = white;
/**
 * Three layers: shade, main colour, and highlights on the upper left alone. The shaded discs sit
 * 18 lower than the main ones, at 10 + 14 = 24 against 6 for the first, so a rim shows below. The
 * long blocks close the gaps between the discs, and their corner radius is half their height,
 * which rounds the ends.
 */
const billows =
  [
    [-190, 10, 70],
    [-110, -24, 84],
    [0, -44, 100],
    [110, -20, 86],
    [196, 14, 66],
  ]
    .map(([x, y, r]) => disc(x!, y! + 14, r!, r! * 0.9, shade))
    .join('') +
  block(-250, 4, 500, 84, 42, shade) +
  [
    [-190, 6, 68],
    [-110, -28, 82],
    [0, -48, 98],
    [110, -24, 84],
    [196, 10, 64],
  ]
    .map(([x, y, r]) => disc(x!, y!, r!, r! * 0.9, main))
    .join('') +
  block(-250, -4, 500, 76, 38, main) +
  [
    [-196, -12, 40],
    [-116, -50, 50],
    [-14, -74, 62],
  ]
    .map(([x, y, r]) => disc(x!, y!, r!, r! * 0.7, light))
    .join('');

const cloudBank = (x: number, y: number, scale: number) => group(x, y, scale, billows);

/**
 * x is the middle and y the foot. For -150, 110, 70, 230 the wall top is at -120, the roof tip at
 * -120 - 112 = -232 and the pole's end at -266. The window in lamps repeats the size and place of
 * the one in art, so the two must move together; the glow is centred on it, 42 below the wall top.
 */
const tower = (x: number, y: number, wide: number, high: number, roof: Tones, wall: Tones = tones.cream): Lit => ({
  art:
    block(x - wide / 2, y - high, wide, high, 6, wall[1]) +
    block(x + wide * 0.12, y - high, wide * 0.38, high, 6, wall[2], 0.7) +
    block(x - wide / 2 - 8, y - high - 8, wide + 16, 18, 6, wall[0]) +
    path(
      `M${x - wide / 2 - 16} ${y - high - 4}Q${x - 8} ${y - high - wide * 0.8} ${x} ${y - high - wide * 1.6}Q${x + 8} ${y - high - wide * 0.8} ${x + wide / 2 + 16} ${y - high - 4}Z`,
      roof[1],
    ) +
    path(
      `M${x} ${y - high - wide * 1.6}Q${x + 8} ${y - high - wide * 0.8} ${x + wide / 2 + 16} ${y - high - 4}H${x + 6}Z`,
      roof[2],
    ) +
    line(`M${x} ${y - high - wide * 1.6}v-34`, tones.bark[1], 4) +
    path(`M${x + 2} ${y - high - wide * 1.6 - 34}l34 11l-34 11z`, tones.coral[1]) +
    block(x - 9, y - high + 26, 18, 32, 9, tones.blue[2]),
  lamps: glow(x, y - high + 42, 56, '#ffc25a', 0.7) + block(x - 9, y - high + 26, 18, 32, 9, '#ffe39a'),
});

/**
 * The rainbow's arcs shrink by 22 and are 23 wide, so they overlap by 1 and leave no gaps. Their
 * ends stay two radii apart, 940 for 470 and 720 for 360, which keeps them half ellipses. The
 * front wall comes after the three tall towers to hide their feet, and the two low towers then
 * cover its ends.
 */
export const cloudCastle = (land: Land): Lit =>
  together(
    dark(
      [tones.coral, tones.orange, tones.yellow, tones.green, tones.blue, tones.plum]
        .map((t, i) =>
          line(`M${-520 + i * 22} 190A${470 - i * 22} ${500 - i * 22} 0 0 1 ${420 - i * 22} 190`, t[0], 23, 0.7),
        )
        .join('') +
        cloudBank(-470, 60, 0.9) +
        cloudBank(500, -30, 0.8) +
        cloudBank(-560, -260, 0.5) +
        cloudBank(440, -330, 0.45) +
        // an island in the air
        path('M-310 130Q-250 300 -90 330Q-20 470 60 340Q250 320 320 130Z', tones.stone[2]) +
        path('M-310 130Q-250 300 -90 330Q-40 420 0 430Q-60 260 -40 130Z', tones.stone[1]) +
        path(
          'M-340 124Q-200 70 10 76Q230 70 350 124Q250 176 130 156Q60 196 -30 160Q-130 190 -210 156Q-290 166 -340 124Z',
          land.meadow[0],
        ),
    ),
    tower(-150, 110, 70, 230, tones.plum),
    tower(160, 110, 76, 260, tones.blue),
    tower(0, 90, 92, 350, tones.coral),
    {
      art:
        block(-190, -20, 380, 130, 8, tones.cream[1]) +
        block(70, -20, 120, 130, 8, tones.cream[2], 0.6) +
        [-170, -110, -50, 10, 70, 130].map((x) => block(x, -44, 38, 34, 5, tones.cream[0])).join('') +
        path('M-38 110V50Q-38 8 0 8Q38 8 38 50V110Z', tones.bark[1]) +
        line('M0 12V110M-36 60H36', tones.bark[2], 5) +
        [-120, 120].map((x) => block(x - 11, 26, 22, 40, 11, tones.blue[2])).join(''),
      lamps: [-120, 120]
        .map((x) => glow(x, 46, 60, '#ffc25a', 0.7) + block(x - 11, 26, 22, 40, 11, '#ffe39a'))
        .join(''),
    },
    tower(-236, 128, 62, 130, tones.teal),
    tower(246, 128, 62, 140, tones.pink),
    dark(
      tree(-290, 134, 0.42, land) +
        tree(306, 134, 0.4, land, 1) +
        // a balloon on its way
        group(
          -380,
          -130,
          0.9,
          path('M-70 -60Q-74 -150 0 -152Q74 -150 70 -60Q56 0 18 34H-18Q-56 0 -70 -60Z', tones.yellow[1]) +
            path('M-30 -145Q-44 -60 -14 34H14Q44 -60 30 -145Q0 -156 -30 -145Z', tones.coral[1]) +
            line('M-18 34L-16 66M18 34L16 66', tones.bark[2], 4) +
            block(-22, 64, 44, 32, 8, tones.wood[1]) +
            line('M-20 76H20', tones.wood[2], 4),
        ) +
        cloudBank(-300, 430, 1.15) +
        cloudBank(340, 470, 1.3) +
        cloudBank(0, 620, 1.5) +
        block(-760, 640, 1520, 560, 0, fade('#f3f8fb', '#dbe8f2')) +
        cloudBank(-460, 720, 1.2) +
        cloudBank(420, 800, 1.3) +
        cloudBank(-100, 960, 1.5),
    ),
  );

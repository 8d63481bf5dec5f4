// Places at the sea.
import { blossoms, each, foliage, glow, stones } from '../World/materials';
import { block, disc, fade, group, line, path, shadow, sum, type Tones, tones } from '../World/paint';
import {
  boat,
  dark,
  ground,
  hill,
  house,
  type Lit,
  lampPost,
  palm,
  placed,
  together,
  water,
  white,
  woods,
} from './parts';
import type { Land } from './weather';

/**
 * The tower is drawn in a group at 250, 72 with scale 1.15, but its lamps use the scene's own
 * coordinates. The lamp room's glass, from -396 to -342 in the group, lands at about -383 to -321,
 * and the lit block from -382 to -332 fits inside it. If the group is moved or scaled, the block,
 * the glow and both beams have to be reworked by hand. The ground comes after the cliff and the
 * house, so that it can cover their lower parts.
 */
export const lighthouse = (land: Land): Lit =>
  together(
    dark(water(0, 420, ['#bfeaf2', '#5fb6d6', '#2f7fa8']) + path('M-760 12Q-600 -40 -430 2H-760Z', land.hills[1])),
    placed(-310, 90, 0.8, boat(tones.cream)),
    placed(-120, 40, 0.42, boat(tones.yellow, tones.teal)),
    {
      art:
        path('M90 420L120 190Q110 90 210 70Q420 30 760 60V700H60Z', tones.stone[2]) +
        path('M90 420L120 200Q116 110 210 92Q240 250 180 440Z', tones.stone[1]) +
        line('M150 210L176 290M230 190L250 330M330 200L320 320', tones.stone[0], 9, 0.5) +
        path('M104 116Q130 60 230 62Q440 20 760 40V120Q500 90 330 120Q180 108 104 116Z', land.meadow[0]) +
        group(
          250,
          72,
          1.15,
          shadow(0, 0, 190, 34) +
            path('M-52 0L-34 -330H34L52 0Z', tones.cream[0]) +
            path('M-48 -76L-43 -150H43L48 -76ZM-39 -226L-35 -300H35L39 -226Z', tones.coral[1]) +
            path('M14 0L12 -330H34L52 0Z', '#8a3b1c', 0.18) +
            block(-50, -344, 100, 18, 6, tones.slate[1]) +
            block(-28, -396, 56, 54, 6, tones.blue[0]) +
            line('M-10 -394V-346M10 -394V-346', tones.slate[1], 4) +
            path('M-40 -394Q0 -456 40 -394Z', tones.coral[2]) +
            disc(0, -434, 7, 7, tones.yellow[1]) +
            block(-14, -46, 28, 46, 13, tones.bark[1]) +
            block(-8, -202, 16, 26, 8, tones.blue[2]),
        ) +
        foliage(
          [
            [350, 62, 30],
            [392, 66, 26],
            [120, 108, 22],
          ],
          tones[land.trees[0]],
        ),
      lamps:
        path('M250 -360L-760 -640V-300Z', '#fff3b8', 0.34) +
        path('M250 -360L760 -470V-250Z', '#fff3b8', 0.34) +
        glow(250, -360, 150, '#ffe48a', 0.95) +
        block(222, -382, 56, 50, 6, '#fff7c9'),
    },
    placed(430, 92, 0.85, house(tones.cream, tones.blue, land)),
    dark(
      ground(400, land, 50) +
        path(
          'M-760 470Q-420 360 -130 420Q60 470 200 430Q480 390 760 470V520Q480 440 230 490Q60 530 -140 474Q-420 420 -760 530Z',
          '#fdf0cd',
        ) +
        stones(
          [
            [-330, 450],
            [-292, 462],
            [40, 480],
            [350, 452],
            [386, 462],
          ],
          tones.stone,
        ) +
        line(
          'M-240 -200q18 -20 34 0q16 -20 34 0M-60 -290q14 -16 28 0q14 -16 28 0M20 -160q12 -14 24 0q12 -14 24 0',
          '#ffffff',
          7,
        ),
    ),
  );

/**
 * Works from the hills forward to the pier. The houses are drawn before the quay, whose top edge
 * at 56 lies above their feet at 70 and so hides them. The quay in turn reaches down to 116, past
 * the water's start at 110, so no strip of background shows between them.
 */
export const harbour = (land: Land): Lit => {
  // The tuple type lets x, colours and floors be unpacked with their own types. List order is
  // paint order, so the house at -620, though furthest left, is painted last. The places are 146
  // to 152 apart; a wider house or a larger scale would need new spacing.
  const row: readonly [x: number, wall: Tones, roof: Tones, floors: number][] = [
    [-470, tones.teal, tones.bark, 2],
    [-320, tones.yellow, tones.coral, 3],
    [-172, tones.pink, tones.navy, 2],
    [-24, tones.cream, tones.teal, 3],
    [126, tones.blue, tones.coral, 2],
    [276, tones.coral, tones.bark, 3],
    [428, tones.lime, tones.navy, 2],
    [580, tones.cream, tones.coral, 3],
    [-620, tones.coral, tones.navy, 3],
  ];
  // house gets an object with floors and isWhite here, where the other scenes of this file pass
  // land itself. Both sums build path data and not shapes: each piece starts with M, so they can
  // be strung together inside a single line. The planks widen with the pier: at i = 5 the plank
  // lies at y = 762 and reaches 207 to the side, where the pier's edge is at about 204. The posts
  // use side as a sign to mirror one drawing.
  return together(
    dark(hill(-40, 150, land.hills[0]) + hill(0, 80, land.hills[1]) + woods(-20, land)),
    ...row.map(([x, wall, roof, floors]) => placed(x, 70, 1.18, house(wall, roof, { floors, isWhite: land.isWhite }))),
    dark(
      water(110, 900, ['#a9dde6', '#4fa6c9', '#2b6f97']) +
        block(-760, 60, 1520, 56, 0, tones.stone[1]) +
        block(-760, 56, 1520, 14, 0, tones.stone[0]) +
        line(
          sum(16, (i) => `M${-740 + i * 98} 72v40`),
          tones.stone[2],
          5,
        ) +
        [-370, -150, 90, 330].map((x) => block(x - 9, 34, 18, 40, 6, tones.slate[1])).join(''),
    ),
    lampPost(-240, 66, 0.9),
    lampPost(210, 66, 0.9),
    placed(-300, 230, 1.25, boat(tones.coral, tones.navy)),
    placed(300, 270, 1.5, boat(tones.cream, tones.coral)),
    placed(10, 190, 0.85, boat(tones.teal, tones.yellow)),
    dark(
      path('M-250 1200L-170 430H170L250 1200Z', tones.wood[1]) +
        line(
          sum(12, (i) => `M${-172 - i * 7} ${452 + i * 62}H${172 + i * 7}`),
          tones.wood[2],
          6,
        ) +
        path('M-170 430H170L171 444H-171Z', tones.wood[0]) +
        [-1, 1]
          .map(
            (side) =>
              block(side * 178 - 13, 380, 26, 130, 10, tones.bark[1]) +
              disc(side * 178, 382, 13, 6, tones.bark[0]) +
              line(`M${side * 178 - 13} 420h26`, tones.cream[1], 7),
          )
          .join('') +
        // what came in today
        block(-110, 478, 96, 60, 8, tones.pine[1]) +
        line('M-104 498H-20M-104 518H-20', tones.pine[2], 5) +
        each(
          [
            [-92, 472],
            [-64, 466],
            [-36, 472],
          ],
          (x, y, i) =>
            group(
              x,
              y,
              0.9,
              path('M-22 0Q-6 -16 12 -6L26 -16V12L12 4Q-6 14 -22 0Z', i % 2 ? tones.blue[0] : tones.blue[1]) +
                disc(-12, -2, 2.5, 2.5, '#43271a'),
            ),
        ) +
        line(
          'M-620 -260q18 -20 34 0q16 -20 34 0M-30 -330q16 -18 30 0q14 -18 30 0M120 -250q12 -14 24 0q12 -14 24 0',
          '#ffffff',
          7,
        ),
    ),
  );
};

/**
 * The feet are at x, y and the head points right. isLeft makes the horizontal scale negative,
 * which mirrors the goat about x without moving it; this needs separate scales for the two
 * directions, so the g tag is written out here instead of calling group with its one number. The
 * legs start at -44 and the body ends at -36, so drawing the body later hides where they join. In
 * coat, entry 0 colours the beard, 1 the body and 2 the legs and shade.
 */
const goat = (x: number, y: number, scale: number, coat: Tones, isLeft = false): string =>
  `<g transform="translate(${x} ${y}) scale(${isLeft ? -scale : scale} ${scale})">${
    shadow(0, 0, 130, 24) +
    line('M-40 -44V-4M-20 -44V-4M24 -44V-4M42 -44V-4', coat[2], 12) +
    line('M-40 -8V-3M-20 -8V-3M24 -8V-3M42 -8V-3', tones.bark[2], 12) +
    path('M-60 -66Q-66 -104 -30 -104H26Q58 -104 56 -66Q54 -36 20 -36H-26Q-56 -36 -60 -66Z', coat[1]) +
    path('M-58 -58Q-40 -50 0 -50Q40 -48 56 -62Q54 -36 20 -36H-26Q-54 -36 -58 -58Z', coat[2], 0.6) +
    path('M-58 -90Q-74 -104 -70 -78Z', coat[1]) +
    path('M28 -90Q30 -140 62 -142Q90 -142 98 -116Q98 -98 76 -96Q64 -74 40 -70Z', coat[1]) +
    path('M52 -138Q40 -170 20 -166Q32 -154 38 -134Z', tones.stone[2]) +
    path('M64 -140Q58 -174 38 -178Q48 -160 50 -138Z', tones.stone[1]) +
    path('M38 -126Q16 -128 14 -114Q26 -108 42 -116Z', coat[2]) +
    disc(68, -122, 5, 6, '#43271a') +
    path('M78 -97Q82 -76 72 -70Q66 -84 68 -96Z', coat[0]) +
    line('M84 -106q5 3 9 0', '#43271a', 3.5)
  }</g>`;

/**
 * grass is declared further down, which works because it is read when this function runs, after
 * the module has loaded; calling it earlier, while the module loads, would throw. The goats go
 * from the hilltop to the shore, and the nearer ones are larger and drawn later. The boat at y =
 * 390 is in front of the island, and the near beach comes last. Its white foam line is the sand's
 * edge moved up by 14, so change both curves together.
 */
export const goatIsland = (land: Land): Lit =>
  together(
    dark(
      water(20, 900, ['#b3edea', '#4cc0c4', '#2890a0']) +
        path('M-760 24Q-640 -24 -500 22H-760ZM470 22Q600 -40 760 18V26H470Z', land.hills[1]) +
        path('M-430 220Q-340 140 0 140Q350 140 440 220Q360 300 0 300Q-350 300 -430 220Z', '#ffe9bd') +
        path(
          'M-350 190Q-330 60 -190 50Q-170 -120 -20 -150Q110 -170 150 -30Q300 -30 350 190Q200 240 0 236Q-200 240 -350 190Z',
          land.meadow[0],
        ) +
        path('M150 -30Q300 -30 350 190Q240 226 110 232Q220 120 150 -30Z', land.meadow[1]) +
        path('M-110 -90Q-60 -150 20 -150Q100 -156 130 -80Q60 -100 30 -70Q-30 -110 -110 -90Z', tones.stone[1]) +
        path('M-230 110Q-140 60 -50 104Q-60 150 -140 150Q-220 150 -230 110Z', tones.stone[1]) +
        path('M-230 110Q-140 60 -50 104Q-130 92 -230 110Z', tones.stone[0]),
    ),
    placed(210, 130, 0.9, house(tones.cream, tones.coral, land)),
    dark(
      palm(-310, 210, 0.85, -8) +
        palm(356, 210, 0.7, 8) +
        goat(10, -136, 0.86, white) +
        goat(-140, 92, 0.95, ['#e9c49a', '#c9925c', '#99652f'], true) +
        goat(60, 206, 1.15, white, true) +
        grass(
          [
            [-60, 30],
            [110, 40],
            [-270, 170],
            [280, 180],
            [-10, 150],
          ],
          land,
        ) +
        blossoms(
          [
            [-200, 190],
            [-40, 60],
            [150, 170],
            [40, 20],
            [-90, 190],
          ],
          land.flowers[0],
          9,
        ),
    ),
    placed(-280, 390, 1.2, boat(tones.yellow, tones.coral)),
    dark(
      path('M-760 620Q-360 520 0 600T760 560V1200H-760Z', fade('#fff0c9', '#f3d69c')) +
        line('M-760 606Q-360 506 0 586T760 546', '#ffffff', 16, 0.85) +
        stones(
          [
            [-330, 680],
            [-290, 694],
            [360, 640],
          ],
          tones.stone,
        ) +
        group(
          130,
          720,
          1,
          path('M0 0L-44 -16L-26 -28L-30 -60L0 -42L30 -60L26 -28L44 -16Z', tones.coral[1], 1) +
            disc(0, -26, 8, 7, tones.coral[0]),
        ),
    ),
  );

/**
 * Gives an empty string on white land, so no green tufts stand there. A tuft is 30 wide and
 * centred on x. Its relative steps add up to 30 across and 0 down, so it ends level with its start
 * and z closes a flat foot. For -60, 30 it runs from -75 to -45 at y = 30, with the highest tip at
 * y = 0.
 */
const grass = (spots: readonly (readonly [number, number])[], land: Land) =>
  land.isWhite
    ? ''
    : each(spots, (x, y) =>
        path(`M${x - 15} ${y}q0 -15 -5 -21q14 5 16 14q1 -15 6 -23q6 12 4 23q4 -9 15 -12q-7 8 -6 19z`, land.meadow[1]),
      );

/**
 * The sand is drawn over the water and makes the shoreline, and the foam line repeats its curve 14
 * higher. The pole goes before the canopy, which hides its top end at y = 240. The cream panels
 * reuse corner points of the coral canopy, such as -78, 284 and 24, 276, so that the seams meet;
 * moving one means moving the other. The lamps hold just a faint glow on the sand under the shade.
 */
export const beach = (land: Land): Lit =>
  together(
    dark(water(0, 330, ['#b6ecf0', '#52b9d9', '#2b83b0']) + path('M-760 10Q-620 -46 -450 6H-760Z', land.hills[1])),
    placed(-230, 110, 0.7, boat(tones.coral, tones.cream)),
    placed(120, 60, 0.42, boat(tones.yellow, tones.teal)),
    {
      art:
        path('M-760 330Q-380 230 0 300T760 270V1200H-760Z', fade('#fff0c9', '#f5d79c')) +
        line('M-760 316Q-380 216 0 286T760 256', '#ffffff', 18, 0.9) +
        palm(-420, 420, 1.4, -8) +
        palm(440, 400, 1.25, 8) +
        // shade, a chair, a ball
        shadow(0, 520, 330, 50) +
        line('M20 520L-16 240', tones.wood[1], 13) +
        path(
          'M-210 292Q-170 150 -26 146Q130 150 190 262Q150 240 116 274Q70 236 24 276Q-30 240 -78 284Q-130 252 -210 292Z',
          tones.coral[1],
        ) +
        path(
          'M-26 146Q-90 190 -78 284Q-130 252 -210 292Q-170 150 -26 146ZM-26 146Q50 180 24 276Q70 236 116 274Q100 170 -26 146Z',
          tones.cream[0],
        ) +
        path('M-150 520L-110 440H70L150 372L170 384L96 520Z', tones.teal[1]) +
        line('M-130 530L-90 440M80 530L60 440', tones.wood[2], 10) +
        disc(250, 510, 50, 48, tones.cream[0]) +
        path('M250 462Q214 510 250 558Q286 510 250 462Z', tones.coral[1]) +
        path('M201 504Q212 470 236 464Q210 510 236 556Q204 546 201 504Z', tones.blue[1]) +
        stones(
          [
            [-280, 640],
            [-240, 652],
            [330, 690],
          ],
          tones.stone,
        ),
      lamps: glow(0, 420, 200, '#ffb84a', 0.3),
    },
  );

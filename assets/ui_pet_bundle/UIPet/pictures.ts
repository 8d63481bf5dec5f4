// Where pets are at home: the yard, a patch of lawn, the box they are found in.
import { emoji } from '@engine';
import { petHouse } from '../../common_bundle/World/garden';
import { blossoms, tuft } from '../../common_bundle/World/materials';
import {
  block,
  disc,
  fade,
  group,
  line,
  path,
  picture,
  shadow,
  shine,
  stamp,
  sum,
  tones,
} from '../../common_bundle/World/paint';
import { tree } from '../../common_bundle/World/places';

/** 408 × 408, with round corners. */
export const lawn = picture(
  [0, 0, 408, 408],
  `<clipPath id="lawn"><rect width="408" height="408" rx="34"/></clipPath><g clip-path="url(#lawn)">${
    block(0, 0, 408, 408, 0, fade(tones.water[0], tones.light[0])) +
    disc(320, 84, 120, 120, shine(tones.light[0])) +
    path('M0 236Q90 170 210 220T408 196V408H0Z', tones.haze[0]) +
    path('M0 290Q150 236 408 280V408H0Z', tones.grass[1]) +
    disc(204, 356, 170, 34, tones.grass[0], 0.8) +
    tuft(52, 330, tones.leaf) +
    tuft(352, 316, tones.leaf) +
    blossoms(
      [
        [46, 382],
        [72, 390],
        [340, 386],
        [366, 376],
      ],
      'cream',
    )
  }</g>`,
);

/** Its front hides where a portrait ends: 360 × 180. */
export const shelterBox = picture(
  [0, 0, 360, 180],
  path('M22 30L0 74L40 66ZM338 30L360 74L320 66Z', tones.pine[2]) +
    path('M22 30H338L326 176H34Z', tones.pine[1]) +
    path('M22 30H338L336 56H24Z', tones.pine[2], 0.55) +
    path('M160 30H200L198 92L180 82L162 92Z', tones.cream[1], 0.9) +
    stamp(emoji('paw-prints'), 180, 128, 66),
);

/**
 * Stands on y = 0 and grows upwards, with x as its left edge, so it can be placed by the ground
 * line. The second path is a strip 10 wide along the right side in another white. Its corner at
 * -104 lies on the slope from the tip at -112 down to -92, so the strip does not stick out.
 */
const picket = (x: number) =>
  path(`M${x} 0V-92L${x + 17} -112L${x + 34} -92V0Z`, tones.white[1]) +
  path(`M${x + 24} 0V-104L${x + 34} -92V0Z`, tones.white[2]);
/**
 * The rails come first and the pickets cover them. 29 pickets, 56 apart, span the whole yard: the
 * last starts at 28 × 56 = 1568 and ends at 1602, just past the edge of 1600. In the yard the
 * fence stands at 712 and the grass, drawn after it from 700 down, hides the lowest 12.
 */
const fence =
  block(0, -78, 1600, 16, 4, tones.white[2]) +
  block(0, -38, 1600, 16, 4, tones.white[2]) +
  sum(29, (i) => picket(i * 56));

/** The yard behind the truck, 1600 × 1700. Only tablets show more than the middle 1080 of it. */
export const yard = picture(
  [0, 0, 1600, 1700],
  disc(1120, 250, 260, 260, shine(tones.light[0])) +
    path('M0 520Q380 380 820 500T1600 450V1700H0Z', tones.haze[0]) +
    path('M0 610Q440 500 940 590T1600 560V1700H0Z', tones.haze[1]) +
    group(340, 700, 1.15, tree('green').art) +
    group(1300, 700, 1.3, tree('leaf').art) +
    group(1130, 690, 0.8, tree('green').art) +
    group(0, 712, 1, fence) +
    block(0, 700, 1600, 1000, 0, fade(tones.grass[1], tones.grass[2])) +
    sum(4, (i) => disc([420, 1180, 640, 1060][i]!, [900, 1060, 1320, 1500][i]!, 260, 74, tones.haze[0], 0.4)) +
    path(
      'M740 700H880Q860 860 930 980T820 1300T900 1700H640Q700 1460 640 1300T760 980T740 700Z',
      tones.cream[2],
      0.75,
    ) +
    group(560, 842, 1.35, petHouse(3).art) +
    group(
      1130,
      1440,
      1,
      shadow(0, 8, 330, 90) +
        path('M-150 -36L120 -58L160 36L-126 58Z', tones.coral[1]) +
        path('M-84 -41L-20 -46L10 47L-58 53ZM56 -53L120 -58L160 36L92 41Z', tones.cream[0], 0.85),
    ) +
    stamp(emoji('bone'), 1160, 1430, 70, 20) +
    shadow(440, 1440, 96) +
    stamp(emoji('soccer-ball'), 440, 1404, 84) +
    sum(14, (i) => tuft(290 + ((i * 271) % 1020), 790 + ((i * 197) % 860), tones.leaf)) +
    sum(10, (i) => {
      // Multiplying and taking the rest scatters the flowers without chance, so the yard looks the
      // same at every start. For i = 1 this gives 637 and 1063; for i = 3 the x wraps round, 1011
      // becoming 11, and lands at 311. The ranges hold x from 300 to 1299 and y from 830 to 1629,
      // inside the grass.
      const [x, y] = [300 + ((i * 337) % 1000), 830 + ((i * 233) % 800)];
      // A cluster of three, 50 wide and slightly uneven in height. Even numbers are pink and odd
      // ones cream, which makes five of each.
      return blossoms(
        [
          [x, y],
          [x + 26, y + 12],
          [x + 50, y - 3],
        ],
        i % 2 ? 'cream' : 'pink',
      );
    }) +
    line('M0 1700H1600', tones.grass[2], 2),
);

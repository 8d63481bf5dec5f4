import type { Picture } from '@engine';
import { later } from '../World/later';
import { each, type Spots } from '../World/materials';
import { type Box, disc, fade, group, line, path, shadow, shine, stamp, sum, type Tones } from '../World/paint';
import { scene } from './scene';

/**
 * They lie behind offers and cards: the left is quiet for a title, the light at 730, 160 waits for the picture of what is offered.
 */
const box: Box = [0, 0, 912, 300];
const [x, y] = [730, 160];
const bubbles: Spots = [
  [36, 250],
  [74, 40],
  [150, 268],
  [212, 30],
  [262, 246],
  [318, 52],
  [352, 226],
  [22, 128],
];
const edge = 'Q352 150 452 300';

/** `hero` lies around what is offered, `view` far behind it. */
export const poster = (hero: Picture, [light, main, dark]: Tones, ...view: Parameters<typeof scene>): Picture =>
  later(
    box,
    () =>
      group(690, 168, 0.47, scene(...view)) +
      disc(x, y, 230, 180, shine('#fffbe0'), 0.9) +
      group(
        x,
        y,
        1,
        sum(14, (i) => group(0, 0, 1, path('M0 0L-24 -420H24Z', '#fffbe0', 0.26), (i * 360) / 14)),
      ) +
      path('M380 300V262Q580 232 740 250Q860 256 912 238V300Z', main, 0.92) +
      path('M380 300V282Q600 262 912 276V300Z', dark, 0.35) +
      disc(x, 266, 146, 20, '#fffbe0', 0.8) +
      shadow(x, 268, 240, 30) +
      each(
        [
          [560, 240],
          [890, 226],
          [604, 276],
          [856, 274],
        ],
        (left, top, i) => stamp(hero, left, top, [72, 64, 50, 54][i]!, [-16, 14, 12, -10][i]!),
      ) +
      // the colour of the offer comes in from the left
      path(`M0 0H442${edge}H0Z`, fade(light, main)) +
      line(`M442 0${edge}`, dark, 16, 0.25) +
      line(`M436 0${edge.replace('352', '346').replace('452', '446')}`, '#fffaf0', 9) +
      each(bubbles, (left, top, i) => disc(left, top, 8 + ((i * 5) % 17), 8 + ((i * 5) % 17), '#ffffff', 0.16)),
  );

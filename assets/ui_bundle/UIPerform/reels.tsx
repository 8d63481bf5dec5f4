// The lights of the lottery machine.
import { star } from '../../common_bundle/World/finish';
import { glow } from '../../common_bundle/World/materials';
import { disc, picture, sum, tones } from '../../common_bundle/World/paint';
import { copies, swarm } from '../../common_bundle/World/swarm';

/**
 * Fifteen bulbs, 56 apart, fill the 840 from 28 to 812; the odd ones are yellow and glow.
 */
export const bulbs = picture(
  [0, 0, 840, 40],
  sum(15, (i) => {
    const x = (i + 0.5) * 56;
    return (i % 2 ? glow(x, 20, 20) : '') + disc(x, 20, 11, 11, i % 2 ? tones.yellow[0] : tones.light[0]);
  }),
);

const spark = picture([-24, -24, 48, 48], star(0, 0, 22));
const count = 14;

/** Stars run around the program that was drawn. */
export const frame = swarm(copies(count, { picture: spark, size: 52 }), {
  idle: [
    4,
    (node, p, index) => {
      // Once around is 840 + 140 + 840 + 140 = 1960, and each star starts a fourteenth further on.
      // At p = 0.5 star 0 is at 980, the lower right corner.
      const way = ((index / count + p) % 1) * 1960;
      const [x, y] =
        way < 840 ? [way, 0] : way < 980 ? [840, way - 840] : way < 1820 ? [1820 - way, 140] : [0, 1960 - way];
      // Moves the origin to the middle of the rectangle and turns y upward.
      node.position = { x: x - 420, y: 70 - y };
      // Swings between 0.7 and 1.1. Neighbours are half a beat apart, and six whole beats per
      // round let the end meet the beginning.
      node.scale = 0.7 + 0.4 * Math.abs(Math.sin(Math.PI * (6 * p + index / 2)));
    },
  ],
});

// A cloud of stars and clothes around somebody who changes.
import { emoji } from '@uikit';
import { disc, picture, sum, tones } from '../../common_bundle/World/paint';
import { copies, leaving, swarm } from '../../common_bundle/World/swarm';

/**
 * The five discs stand 1.26 radians apart, a fifth of a turn, and reach 14 + 16 = 30 from the
 * middle, just inside the box of 32.
 */
const puff = picture(
  [-32, -32, 64, 64],
  sum(5, (i) => disc(14 * Math.cos(i * 1.26), 14 * Math.sin(i * 1.26), 16, 16, tones.cream[0])),
);
const things = [emoji('t-shirt'), emoji('glowing-star'), emoji('womans-hat'), emoji('sparkles'), emoji('scarf')];
const CLOUDS = 14;

/** Its place is the middle of the figure. */
export const changeSkin = swarm(
  [
    ...copies(CLOUDS, { picture: puff, size: 260 }),
    ...things.flatMap((thing) => [
      { picture: thing, size: 96 },
      { picture: thing, size: 72 },
    ]),
  ],
  {
    huanpifu: [
      1.1,
      (node, p, index) => {
        // This relies on the clouds coming first in the list of pieces.
        const isCloud = index < CLOUDS;
        const angle = index * 2.4 + (isCloud ? 0.6 : 2.6) * p;
        // Clouds arrive at p = 0.3125 and things at about 0.45; after that they only turn and
        // fade.
        const way = Math.min(1, p * (isCloud ? 3.2 : 2.2));
        const far = (isCloud ? 190 : 380) * Math.sin((way * Math.PI) / 2);
        node.x = far * Math.cos(angle);
        // The ring is a quarter higher than wide, to suit a standing figure.
        node.y = far * 1.25 * Math.sin(angle);
        node.scale = isCloud ? 0.6 + 0.7 * way : 0.5 + way / 2;
        node.angle = 120 * p * (index % 2 ? 1 : -1);
        node.opacity = leaving(p, isCloud ? 0.45 : 0.7);
      },
    ],
  },
);

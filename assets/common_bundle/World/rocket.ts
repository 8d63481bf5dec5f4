import { emoji } from '@engine';
import { disc, picture, shine } from './paint';
import { copies, leaving, swarm } from './swarm';

/** Longer than the research board is wide. */
const WAY = 1100;
const fire = picture([-32, -32, 64, 64], disc(0, 0, 32, 32, shine('#ffb03a'), 0.9) + disc(0, 0, 12, 12, '#fff0a8'));

/** Two of them fly apart along a line, each with a tail of fire. */
export const rocket = swarm(
  [...copies(8, { picture: fire, size: 70 }), ...copies(2, { picture: emoji('rocket'), size: 120 })],
  {
    show: [
      0.7,
      (node, p, index) => {
        const side = index % 2 ? 1 : -1;
        const behind = index < 8 ? 0.05 + 0.04 * Math.floor(index / 2) : 0;
        node.x = side * WAY * Math.max(0, p - behind) ** 1.6;
        if (index >= 8) node.angle = -45 - 90 * (side > 0 ? 0 : -2);
        else node.opacity = p < behind ? 0 : 0.8 * leaving(p, 0.6);
      },
    ],
  },
);

// What bursts, flies and shines on the research board and in the merge game.
import { emoji } from '@engine';
import { star } from '../../common_bundle/World/finish';
import { disc, line, picture, shine, tones } from '../../common_bundle/World/paint';
import { copies, leaving, swarm, turn } from '../../common_bundle/World/swarm';

const spark = picture([-24, -24, 48, 48], star(0, 0, 22));
const puff = picture([-32, -32, 64, 64], disc(0, 0, 30, 30, tones.light[0]) + disc(7, 8, 20, 19, tones.pine[1], 0.5));
const ring = picture([-100, -100, 200, 200], line('M-86 0a86 86 0 1 0 172 0a86 86 0 1 0 -172 0', tones.light[0], 16));
const light = picture([-100, -100, 200, 200], disc(0, 0, 100, 100, shine(tones.light[1]), 0.95));
/**
 * Angle in radians. The index needn't start at 0: nine puffs with indexes 3 to 11 still fill the
 * circle evenly, 40 degrees apart, because any run of `count` neighbours makes one full turn.
 */
const around = (index: number, count: number, shift = 0) => (2 * Math.PI * index) / count + shift;

/** Burns down for half a second, then clears three by three cells. */
export const bomb = swarm(
  [
    { picture: emoji('bomb'), size: 130 },
    { picture: light, size: 560 },
    { picture: ring, size: 500 },
    ...copies(9, { picture: puff, size: 150 }),
    ...copies(8, { picture: spark, size: 60 }),
  ],
  {
    baozha: [
      1.1,
      (node, p, index) => {
        // Stays 0 for the first half, while the fuse burns, then runs to 1: p = 0.75 gives 0.5.
        const burst = Math.max(0, (p - 0.5) / 0.5);
        // Fast at first and slow at the end: at burst 0.5 it has already reached 0.875.
        const out = 1 - (1 - burst) ** 3;
        if (index === 0) {
          // The shaking grows with p, and from 0.4 on the bomb swells a little until it vanishes
          // at 0.5.
          node.scale = 1 + 0.16 * Math.sin(36 * p) * p + 0.4 * Math.max(0, p - 0.4);
          node.angle = 7 * Math.sin(60 * p);
          node.opacity = p < 0.5 ? 255 : 0;
          return;
        }
        // Light, ring, puffs and sparks all wait hidden until the burst begins.
        if (!burst) {
          node.opacity = 0;
          return;
        }
        node.opacity = leaving(burst, 0.25);
        if (index < 3) node.scale = 0.2 + 0.8 * out;
        else {
          // Indexes follow the list above: 0 bomb, 1 light, 2 ring, 3 to 11 puffs, 12 to 19
          // sparks. Changing the number of copies means changing these limits.
          const isPuff = index < 12;
          // The shift of 0.4 turns the sparks' circle against that of the puffs.
          const angle = isPuff ? around(index, 9) : around(index, 8, 0.4);
          const way = (isPuff ? 170 : 270) * out;
          node.position = { x: way * Math.cos(angle), y: way * Math.sin(angle) };
          node.scale = isPuff ? 1.1 - 0.6 * burst : 1 - 0.5 * burst;
          if (!isPuff) node.angle = 200 * burst;
        }
      },
    ],
  },
);

/** An eye opens and its light runs over five by five cells. */
export const scout = swarm(
  [
    { picture: light, size: 300 },
    { picture: ring, size: 800 },
    { picture: emoji('eye'), size: 170 },
  ],
  {
    animation: [
      1,
      (node, p, index) => {
        // The light and the ring wait until p = 0.35, just after the eye is fully open at 0.34.
        const out = Math.max(0, (p - 0.35) / 0.65);
        if (index === 2) {
          node.scaleX = Math.min(1, 5 * p);
          // The lids stay at a slit of 0.06 until p is about 0.15. Between 0.51 and 0.59 the
          // height drops to a tenth, which is the blink.
          node.scaleY = Math.min(1, Math.max(0.06, 5 * p - 0.7)) * (Math.abs(p - 0.55) < 0.04 ? 0.1 : 1);
          node.y = 26 * Math.min(1, 4 * p);
        } else node.scale = index ? out : 0.5 + out;
        // The light would start at half size even with `out` at 0, so it is hidden until then; the
        // eye is exempt.
        node.opacity = leaving(p, index === 2 ? 0.8 : 0.55) * (index === 2 || out ? 1 : 0);
      },
    ],
  },
);

/** The hourglass turns over, and with it the whole board. */
export const again = swarm(
  [
    { picture: light, size: 520 },
    { picture: emoji('hourglass-not-done'), size: 240 },
    ...copies(8, { picture: spark, size: 64 }),
  ],
  {
    cz: [
      1.2,
      (node, p, index) => {
        if (index === 1) {
          node.scale = Math.min(1, 6 * p) * (1 + 0.12 * Math.sin(Math.PI * p));
          // Turns between p = 0.2 and 0.6. The square makes it start slowly: halfway, at 0.4, it
          // has turned only 45 of the 180 degrees.
          node.angle = -180 * Math.min(1, Math.max(0, (p - 0.2) / 0.4)) ** 2;
          node.opacity = leaving(p, 0.85);
        } else if (index === 0) {
          node.scale = 0.4 + p;
          node.opacity = 230 * Math.sin(Math.PI * p);
        } else {
          // While moving outwards from 110 to 320 the sparks also circle by 4 radians, so they run
          // in a spiral.
          const angle = around(index, 8, 4 * p);
          node.position = { x: (110 + 210 * p) * Math.cos(angle), y: (110 + 210 * p) * Math.sin(angle) };
          node.opacity = leaving(p, 0.5);
          node.scale = Math.sin(Math.PI * p);
        }
      },
    ],
  },
);

/** `buhe`: these two fit together. `he`: they have become something better. */
export const merge = swarm(
  [{ picture: light, size: 230 }, { picture: ring, size: 190 }, ...copies(8, { picture: spark, size: 44 })],
  {
    buhe: [
      0.7,
      (node, p, index) => {
        // Has the same value at p = 0 and p = 1, so the animation can repeat without a jump.
        const beat = 0.5 + 0.5 * Math.sin(2 * Math.PI * p);
        if (index === 0) node.opacity = 150 + 90 * beat;
        else if (index === 1) node.scale = 0.86 + 0.1 * beat;
        else node.opacity = 0;
      },
    ],
    he: [
      0.6,
      (node, p, index) => {
        const out = 1 - (1 - p) ** 3;
        node.opacity = leaving(p, 0.3);
        // The light grows to 1 and the ring to 1.3, so the ring runs ahead of the light.
        if (index < 2) node.scale = 0.4 + (index ? 0.9 : 0.6) * out;
        else {
          const angle = around(index, 8);
          node.position = { x: 116 * out * Math.cos(angle), y: 116 * out * Math.sin(angle) };
          node.angle = 160 * p;
          node.scale = 1.1 - 0.7 * p;
        }
      },
    ],
  },
);

/** Above a generator that has something to give. */
export const ready = swarm(
  [
    { picture: light, size: 150 },
    ...copies(4, { picture: picture([-16, -16, 32, 32], star(0, 0, 14, tones.yellow[1])), size: 34 }),
  ],
  {
    fapai: [
      1.8,
      (node, p, index) => {
        if (index === 0) {
          // Swings between 60 and 200 and ends where it began, so the glow never goes out or jumps
          // when repeated.
          node.opacity = 130 + 70 * Math.sin(2 * Math.PI * p);
          return;
        }
        const up = turn(p, index, 4);
        // Index 0 is the glow, so the stars begin at 1. There is one x for each of the four
        // copies; a fifth star would get undefined, which the `!` hides from the type check.
        node.x = [-66, 58, -24, 30][index - 1]!;
        node.y = -10 + 84 * up;
        node.angle = 90 * up;
        // Size is 0 at both ends of the climb, so the star isn't seen dropping from 74 back to
        // -10.
        node.scale = Math.sin(Math.PI * up);
      },
    ],
  },
);

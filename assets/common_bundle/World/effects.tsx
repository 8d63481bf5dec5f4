// What happens around people and things for a moment: dust, soap, sparks, hearts.
import { emoji } from '@engine';
import { star } from './finish';
import { block, disc, line, picture, shine, tones } from './paint';
import { copies, leaving, swarm, turn } from './swarm';

/**
 * Drawings count y downwards, while the nodes moved below count it upwards. The shade at y 6 is
 * therefore on the underside, whereas a larger `node.y` lifts a puff.
 */
const puff = picture([-24, -24, 48, 48], disc(0, 0, 22, 22, '#fffaf0') + disc(5, 6, 16, 15, '#e3c68d', 0.55));
const bubble = picture(
  [-24, -24, 48, 48],
  disc(0, 0, 20, 20, '#d9f3ff', 0.75) +
    line('M-17 0a17 17 0 1 0 34 0a17 17 0 1 0 -34 0', '#8ccaf0', 4) +
    disc(-7, -7, 5, 5, '#ffffff'),
);
const spark = picture([-24, -24, 48, 48], star(0, 0, 22));
/**
 * Two half circles make the ring. With half the stroke its radius is 46.5, which still fits the
 * box of 50 to each side.
 */
const ring = picture([-50, -50, 100, 100], line('M-42 0a42 42 0 1 0 84 0a42 42 0 1 0 -84 0', '#fff6d8', 9));
const light = picture([-50, -50, 100, 100], disc(0, 0, 50, 50, shine('#fff0a8'), 0.9));
const heart = { picture: emoji('red-heart'), size: 52 };

/** Round the foot of what has just been put down. */
export const dust = swarm(copies(8, { picture: puff, size: 64 }), {
  idle_1: [
    0.6,
    (node, p, index) => {
      const side = index % 2 ? 1 : -1;
      // Fast at first, then slowing: halfway through, the puffs have already covered three
      // quarters of their way.
      const out = 1 - (1 - p) ** 2;
      // Higher indexes fly further, alternating left and right: index 0 ends at -76, index 7 at
      // 230.
      node.x = side * (26 + (50 + 22 * index) * out);
      node.y = 8 + (10 + 5 * (index % 3)) * out;
      node.scale = (0.5 + 0.1 * (index % 4)) * (0.5 + out);
      node.opacity = leaving(p, 0.3);
    },
  ],
});

const cloudlet = picture([-26, -26, 52, 52], disc(0, 2, 24, 24, '#e6cfa2') + disc(0, -1, 23, 22, '#fff8e8'));
const scraps = (['coral', 'yellow', 'teal', 'pink', 'green'] as const).map((tone) => ({
  picture: picture([-12, -12, 24, 24], block(-9, -6, 18, 12, 3, tones[tone][1])),
  size: 40,
}));
/**
 * These counts divide the indexes of `unveiling`: 0 is the light, 1 to 28 the cloud, 29 and 30 the
 * hammers, 31 to 42 the sparks, 43 to 82 the scraps. The list of parts and the branches in the
 * motion must keep this same order.
 */
const COLUMNS = 7;
const CLOUD = 4 * COLUMNS;
const HAMMERS = 2;
const SPARKS = 12;
/** Seconds until the cloud has gathered, until it bursts, and until all is over. */
const [GATHERED, BURST, OVER] = [0.25, 1.25, 3];

/** A cloud as large as the truck hides it, bursts, and leaves it as new. */
export const unveiling = swarm(
  [
    { picture: light, size: 1500 },
    ...copies(CLOUD, { picture: cloudlet, size: 270 }),
    ...copies(HAMMERS, { picture: emoji('hammer'), size: 190 }),
    ...copies(SPARKS, { picture: spark, size: 90 }),
    ...Array.from({ length: 40 }, (_, index) => scraps[index % scraps.length]!),
  ],
  {
    idle_1: [
      OVER,
      (node, p, index) => {
        // Seconds since the burst, and 0 until then, so it also serves as a flag below. At p =
        // 0.5, 1.5 seconds have passed and this is 0.25.
        const since = Math.max(0, p * OVER - BURST);
        // Reaches 1 within 0.7 seconds of the burst; 0.25 seconds after it, it is about 0.59.
        const out = 1 - (1 - Math.min(1, since / 0.7)) ** 2;
        if (index === 0) {
          node.scale = 0.5 + 0.5 * out;
          node.opacity = since ? 255 * (1 - since / (OVER - BURST)) ** 2 : 0;
        } else if (index <= CLOUD) {
          // Columns run from -3 to 3 and rows from -1.5 to 1.5, which centres the grid on the
          // node. The 1.5 belongs to the four rows in `CLOUD`.
          const x = ((index - 1) % COLUMNS) - (COLUMNS - 1) / 2;
          const y = Math.floor((index - 1) / COLUMNS) - 1.5;
          const gathered = Math.min(1, (p * OVER) / GATHERED);
          // Its edge is no straight line.
          const [wide, high] = [128 + 12 * Math.sin(5 * index), 102 + 18 * Math.cos(3 * index)];
          node.position = { x: x * wide * (1 + 0.9 * out), y: -y * high * (1 + 0.9 * out) + 60 * out };
          node.scale = gathered * (1 + 0.1 * Math.sin(16 * p * OVER + 2 * index)) * (1 - 0.5 * out);
          // The cloud is full size and opaque from 0.25 to 1.25 seconds, the time for a change
          // behind it, and gone at 1.95.
          node.opacity = 255 * (1 - out);
        } else if (index <= CLOUD + HAMMERS) {
          const side = index % 2 ? 1 : -1;
          // The two hammers are one radian apart, so they don't strike together.
          const blow = Math.abs(Math.sin(14 * p * OVER + index));
          node.position = { x: 250 * side, y: 190 + 40 * blow };
          node.scaleX = side;
          node.angle = side * (60 * blow - 40);
          node.opacity = since ? 0 : 255;
        } else {
          // Counts from 0 at the first spark; scraps begin at 12.
          const number = index - CLOUD - HAMMERS - 1;
          const isSpark = number < SPARKS;
          // Sparks leave evenly, 30 degrees apart. Scraps fan out upwards, between about 22 and
          // 155 degrees. As 7 and 40 share no factor, the 40 scraps take 40 different angles,
          // while neighbours in the list fly well apart.
          const angle = isSpark
            ? (2 * Math.PI * number) / SPARKS
            : Math.PI * (0.12 + (0.76 * ((number * 7) % 40)) / 40);
          const speed = isSpark ? 620 : 620 + ((number * 119) % 520);
          const fall = isSpark ? 0 : 620 * since * since;
          // For sparks this is a share of the way, so 620 is their final distance. For scraps it
          // is seconds, so their speed is in units per second and `fall` pulls them down ever
          // faster.
          const way = isSpark ? out : since;
          node.position = { x: speed * way * Math.cos(angle), y: speed * way * Math.sin(angle) - fall };
          node.angle = 360 * since + 40 * number;
          // Stays full for the first half of the 1.75 seconds after the burst, then falls evenly
          // to 0 at the end.
          node.opacity = since ? 255 * Math.min(1, 2 * (1 - since / (OVER - BURST))) : 0;
        }
      },
    ],
  },
);

/** Where the player touches. */
export const ripple = swarm([{ picture: ring, size: 130 }, ...copies(5, { picture: spark, size: 34 })], {
  idle_1: [
    0.4,
    (node, p, index) => {
      const out = 1 - (1 - p) ** 2;
      node.opacity = leaving(p, 0.2);
      if (index === 0) {
        node.scale = 0.25 + 0.75 * out;
        return;
      }
      const angle = (2 * Math.PI * index) / 5 + 0.3;
      node.position = { x: 78 * out * Math.cos(angle), y: 78 * out * Math.sin(angle) };
      node.scale = 1 - 0.6 * p;
      node.angle = 90 * p;
    },
  ],
});

/** `yanwu` washes, `chuizi` builds. */
export const chores = swarm(
  [
    ...copies(5, { picture: bubble, size: 46 }),
    ...copies(3, { picture: puff, size: 84 }),
    { picture: emoji('hammer'), size: 96 },
    ...copies(2, { picture: spark, size: 40 }),
  ],
  {
    yanwu: [
      1.4,
      (node, p, index) => {
        // Both chores move the same eleven parts: five bubbles, three puffs, a hammer and two
        // sparks. Each motion has to hide those it doesn't use.
        if (index > 4) {
          node.opacity = 0;
          return;
        }
        const up = turn(p, index, 5);
        node.x = [-62, 34, -14, 66, -40][index]! + 9 * Math.sin(2 * Math.PI * (up + index / 5));
        node.y = 8 + 86 * up;
        // Grows from nothing during the first fifth of the climb, so a bubble starting again at
        // the bottom doesn't pop up.
        node.scale = (0.7 + 0.16 * (index % 3)) * Math.min(1, 5 * up);
        node.opacity = leaving(up, 0.75);
      },
    ],
    chuizi: [
      0.7,
      (node, p, index) => {
        // The hammer gathers speed until p = 0.55, then swings back evenly. At half that time it
        // has done only an eighth of the blow.
        const blow = p < 0.55 ? (p / 0.55) ** 3 : 1 - (p - 0.55) / 0.45;
        // Starts at 0.5, just before the blow lands, so dust and sparks are already flying at the
        // impact.
        const after = Math.max(0, (p - 0.5) / 0.5);
        if (index < 5) node.opacity = 0;
        else if (index < 8) {
          node.x = [-52, 0, 56][index - 5]! * (0.6 + after);
          node.y = 6 + 16 * after;
          node.scale = 0.4 + 0.8 * after;
          node.opacity = p < 0.5 ? 0 : leaving(after, 0.2);
        } else if (index === 8) {
          node.position = { x: 34, y: 66 };
          node.angle = -38 + 78 * blow;
        } else {
          const side = index === 9 ? -1 : 1;
          node.position = { x: side * 62 * after, y: 24 + 62 * after };
          node.angle = 180 * after;
          node.opacity = p < 0.5 ? 0 : leaving(after, 0.3);
        }
      },
    ],
  },
);

/** Somebody uses a skill. */
export const skill = swarm(
  [{ picture: light, size: 300 }, { picture: ring, size: 210 }, ...copies(7, { picture: spark, size: 46 })],
  {
    show: [
      1.1,
      (node, p, index) => {
        const out = 1 - (1 - p) ** 3;
        if (index === 0) {
          node.y = 90;
          node.scale = 0.6 + 0.5 * out;
          node.opacity = 200 * Math.sin(Math.PI * p);
        } else if (index === 1) {
          node.y = 12 + 150 * out;
          node.scaleX = 1 - 0.35 * out;
          // Squeezed to about a third of its height, the ring looks as if it lay flat around the
          // person while it rises and narrows.
          node.scaleY = 0.34 * (1 - 0.35 * out);
          node.opacity = leaving(p, 0.4);
        } else {
          // Indexes 2 to 8 are seven in a row, so they fill the circle evenly without subtracting
          // the first two parts.
          const angle = (2 * Math.PI * index) / 7;
          node.position = { x: 100 * out * Math.cos(angle), y: 90 + 110 * out * Math.sin(angle) + 40 * p };
          node.angle = 140 * p * (index % 2 ? 1 : -1);
          node.scale = Math.min(1, 6 * p) * (1 - 0.4 * p);
          node.opacity = leaving(p, 0.55);
        }
      },
    ],
  },
);

/** Rises beside somebody who is better at something for a while. */
const glow = (tone: string) =>
  swarm(copies(4, { picture: picture([-16, -16, 32, 32], star(0, 0, 13, tone)), size: 32 }), {
    idle: [
      3,
      (node, p, index) => {
        const up = turn(p, index, 4);
        node.x = [-50, 46, -34, 56][index]!;
        node.y = 20 + 120 * up;
        node.angle = 60 * up;
        // Zero at both ends of the climb, which hides the jump back to the bottom.
        node.scale = Math.sin(Math.PI * up);
      },
    ],
  });
export const staffGlow = glow(tones.yellow[1]);
export const dinerGlow = glow(tones.pink[1]);

/** Somebody likes the restaurant better than before. */
export const favourUp = swarm([heart, { ...heart, size: 30 }, { ...heart, size: 26 }], {
  show: [
    1.4,
    (node, p, index) => {
      // Each heart sets off 0.08 of the motion after the one before. The opacity below uses p
      // instead, so all three fade together.
      const late = Math.max(0, p - 0.08 * index);
      node.x = [0, -38, 36][index]! * Math.min(1, 3 * late);
      node.y = (70 + 16 * index) * late;
      node.scale = Math.min(1, 6 * late) * (1 + 0.12 * Math.sin(14 * late));
      node.opacity = leaving(p, 0.65);
    },
  ],
});

/** Round a happy pet. */
export const hearts = swarm(copies(5, { ...heart, size: 34 }), {
  show: [
    1.8,
    (node, p, index) => {
      const up = turn(p, index, 5);
      node.x = [-54, 10, 50, -22, 34][index]! + 8 * Math.sin(2 * Math.PI * up);
      node.y = 40 + 90 * up;
      node.scale = Math.min(1, 5 * up);
      node.opacity = leaving(up, 0.6);
    },
  ],
});

/**
 * All strings start at the knot in 0, 0 and end inside a balloon. They are painted first, so the
 * balloons cover their ends; move a balloon and its string must follow.
 */
const strings = 'M0 0Q-6 -60 -46 -118M0 0Q2 -70 -2 -150M0 0Q6 -60 44 -122M0 0Q-2 -70 -24 -176M0 0Q4 -70 26 -182';
const balloons = picture(
  [-100, -270, 200, 280],
  line(strings, tones.cream[2], 3.5) +
    (
      [
        [-26, -210, 'plum'],
        [28, -216, 'teal'],
        [-56, -150, 'coral'],
        [54, -154, 'yellow'],
        [-2, -176, 'pink'],
      ] as const
    )
      .map(
        ([x, y, tone]) =>
          disc(x, y, 31, 38, tones[tone][1]) +
          disc(x - 11, y - 15, 7, 10, tones[tone][0]) +
          disc(x, y + 39, 5, 4, tones[tone][2]),
      )
      .join('') +
    disc(0, 0, 9, 9, tones.stone[2]),
);

/** Stand in the yard while business booms. */
export const party = swarm([{ picture: balloons, size: 280 }], {
  show: [
    1,
    (node, p) => {
      // Ends at y 140 and full size, exactly where `idle` begins, so the change between the two
      // doesn't show.
      const up = 1 - (1 - p) ** 3;
      node.y = 30 + 110 * up;
      node.scale = 0.2 + 0.8 * up;
    },
  ],
  idle: [
    4,
    (node, p) => {
      // Two bobs and one sway fill a round exactly, so the loop closes without a jerk.
      node.y = 140 + 6 * Math.sin(4 * Math.PI * p);
      node.angle = 4 * Math.sin(2 * Math.PI * p);
    },
  ],
});

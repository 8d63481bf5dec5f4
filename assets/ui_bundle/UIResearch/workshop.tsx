// Where new dishes are thought up: a wall, two counters, and the cat who tries everything first.
import { emoji, type Motion, type Picture, SkeletonData, Sprite } from '@engine';
import { grill } from '../../common_bundle/World/barbecue';
import { portrait } from '../../common_bundle/World/figures';
import { star } from '../../common_bundle/World/finish';
import { spiceShelf, stove } from '../../common_bundle/World/kitchen';
import { foliage } from '../../common_bundle/World/materials';
import { wave } from '../../common_bundle/World/motion-parts';
import {
  block,
  type Drawing,
  disc,
  fade,
  group,
  line,
  path,
  picture,
  sum,
  tones,
} from '../../common_bundle/World/paint';

// Behind them, as wide as the widest screen: 1640 × 1760. What is above 0 shows on tall phones.

const hangingPan = (x: number, radius: number, tone: keyof typeof tones) =>
  line(`M${x} -64v80`, tones.bark[1], 14) +
  disc(x, radius + 6, radius, radius, tones[tone][2]) +
  disc(x, radius + 2, radius * 0.8, radius * 0.8, tones[tone][1]) +
  disc(x - radius * 0.2, radius * 0.8, radius * 0.45, radius * 0.4, tones[tone][0], 0.6);

/** Tiles, a window on the meadow, pans and spices. */
export const kitchenWall = picture(
  [-820, -520, 1640, 1760],
  block(-820, -520, 1640, 540, 0, tones.cream[1]) +
    block(-820, 0, 1640, 1240, 0, fade(tones.cream[1], tones.pine[0])) +
    block(-450, -74, 900, 16, 8, tones.wood[2]) +
    hangingPan(-370, 62, 'slate') +
    hangingPan(-215, 48, 'coral') +
    hangingPan(-60, 72, 'teal') +
    hangingPan(100, 50, 'yellow') +
    hangingPan(240, 64, 'slate') +
    hangingPan(380, 46, 'coral') +
    sum(14, (row) => line(`M-820 ${560 + row * 60}H820`, tones.pine[1], 4, 0.6)) +
    sum(28, (i) => line(`M${-820 + i * 60} 560V1240`, tones.pine[1], 4, 0.6)) +
    block(-820, 540, 1640, 22, 0, tones.teal[1]) +
    block(-470, 300, 330, 214, 26, tones.wood[1]) +
    block(-454, 316, 298, 182, 16, fade(tones.water[0], tones.metal[0])) +
    path('M-454 450Q-380 400 -300 440T-156 430V498H-454Z', tones.lime[1]) +
    line('M-305 316V498M-454 406H-156', tones.wood[1], 12) +
    group(80, 500, 1.05, spiceShelf(4).art),
);

/** Evening by the lake, with a string of lights. */
export const lakeShore = picture(
  [-820, -520, 1640, 1760],
  block(-820, -520, 1640, 540, 0, tones.twilight[1]) +
    block(-820, 0, 1640, 1240, 0, fade(tones.twilight[1], tones.wood[0])) +
    disc(-260, 560, 74, 74, tones.light[1]) +
    path('M-820 640Q-520 480 -200 600T340 560T820 610V1240H-820Z', tones.twilight[1]) +
    path('M-820 690H820V860H-820Z', fade(tones.ember[0], tones.plum[1])) +
    line('M-330 720h140M-300 750h80M-290 780h60', tones.light[1], 8, 0.8) +
    path('M-820 800Q-300 740 200 800T820 790V1240H-820Z', tones.green[2]) +
    group(
      -560,
      800,
      1.6,
      foliage([
        [-40, -60, 60],
        [40, -70, 66],
        [0, -130, 60],
      ]),
    ) +
    group(
      600,
      810,
      1.8,
      foliage([
        [-40, -60, 60],
        [40, -70, 66],
        [0, -130, 60],
      ]),
    ) +
    line('M-820 330Q-410 470 0 350T820 340', tones.twilight[2], 6) +
    sum(15, (i) => {
      // The first lamp is at -770 and the last at -770 + 14 × 110 = 770, so the row is centred on
      // the picture.
      const x = -770 + i * 110;
      // Heights stay between 334 and 422. They are worked out apart from the cord's path, so
      // moving the cord does not move the lamps.
      const y = 378 + 44 * Math.sin((i * Math.PI) / 3.7);
      // The faint, wider disc comes first and lies under the bright one as its glow.
      return disc(x, y, 22, 22, tones.yellow[0], 0.35) + disc(x, y, 12, 12, tones.light[1]);
    }),
);

// The counters

const board = (light: string, main: string) =>
  picture(
    [-820, 0, 1640, 300],
    sum(22, (i) => block(-820 + i * 75, 40, 75, 260, 0, i % 2 ? light : main)) +
      path('M-820 40H820V74H-820Z', tones.bark[2], 0.25) +
      block(-840, 0, 1680, 54, 20, tones.wood[2]) +
      block(-840, 0, 1680, 42, 18, tones.wood[1]) +
      block(-820, 6, 1640, 12, 6, tones.wood[0]),
  );

/**
 * The three puffs of a counter share this picture. Its box is as large as the Steam nodes, 80 ×
 * 80, and the disc of radius 36 keeps 4 clear on each side.
 */
const steam = picture([-40, -40, 80, 80], disc(0, 0, 36, 36, tones.cream[0], 0.7));
const spark = picture([-24, -24, 48, 48], star(0, 0, 22));

/**
 * What is on the fire smokes; at work four things fly in, and it gets lively. `mouth`: how high the pot or the fire is.
 */
function counter(
  front: Picture,
  { box, art }: Drawing,
  mouth: number,
  foods: readonly Picture[],
  rest: string,
  work: string,
) {
  // The one point that smoke rises from, food flies to and, 60 higher, sparks burst from. The pot
  // takes only its x from here; its height is fixed at 212, so `mouth` has to be chosen to suit
  // the drawing.
  const spot = { x: 250, y: mouth };
  const scale = 2.1;
  // The top of the box is passed over, since the pot is placed by its foot. The middle of the box
  // is left + width / 2, and scaling that puts the drawing's own x = 0 on `spot.x`: with left -100
  // and width 300 the node moves 50 × 2.1 = 105 to the right.
  const [left, , width, height] = box;
  // Serves as the whole rest motion and as the first step of the work motion. It adds to x and y
  // instead of setting them, so it counts on each part being back in its rest place whenever a
  // pose runs; otherwise the puffs would drift away.
  const smoke: NonNullable<Motion['pose']> = (progress, part) => {
    for (let i = 0; i < 3; i++) {
      // The puffs are a third of a cycle apart: at progress 0.5 they are at 0.5, 0.83 and 0.17 of
      // their way.
      const way = (progress + i / 3) % 1;
      const puff = part(`Steam${i}`);
      puff.y += 170 * way;
      puff.x += 18 * wave(way + i / 3);
      puff.scale = 0.5 + 0.8 * way;
      // The sine is 0 at both ends of the way, so the leap from the top back to the pot is not
      // seen.
      puff.opacity = 210 * Math.sin(Math.PI * way);
    }
    // Food and sparks are parts of the same figure at rest too, so they have to be hidden here.
    // The loops here and in the work pose count to 4 whatever the length of `foods`, so a counter
    // needs four pictures.
    for (let i = 0; i < 4; i++) part(`Food${i}`).opacity = 0;
    for (let i = 0; i < 8; i++) part(`Spark${i}`).opacity = 0;
  };
  // The order of the nodes is the order of drawing. The front comes last and covers the foot of
  // the pot. The motions get their names from the arguments, so each counter answers to its own
  // pair.
  return new SkeletonData({
    parts: (
      <node>
        <node
          name="Pot"
          x={spot.x + (left + width / 2) * scale}
          y={212}
          width={width * scale}
          height={height * scale}
          anchorY={0}
        >
          <Sprite picture={picture(box, art)} />
        </node>
        {[0, 1, 2].map((i) => (
          <node name={`Steam${i}`} x={spot.x - 30 + i * 30} y={spot.y} width={80} height={80}>
            <Sprite picture={steam} />
          </node>
        ))}
        {foods.map((food, i) => (
          <node name={`Food${i}`} x={spot.x} y={spot.y} width={110} height={110}>
            <Sprite picture={food} />
          </node>
        ))}
        {Array.from({ length: 8 }, (_, i) => (
          <node name={`Spark${i}`} x={spot.x} y={spot.y + 60} width={64} height={64}>
            <Sprite picture={spark} />
          </node>
        ))}
        <node name="Front" y={100} width={1640} height={300}>
          <Sprite picture={front} />
        </node>
      </node>
    ),
    motions: {
      [rest]: { seconds: 3, pose: smoke },
      [work]: {
        seconds: 2.4,
        // The smoke has to come first: it sets the opacity of food and sparks to 0, and the steps
        // after it show again what is due.
        pose(progress, part) {
          // Two rounds of smoke in 2.4 seconds, so 1.2 seconds for each against 3 at rest. The
          // remainder keeps the value below 1, as the pose expects.
          smoke((progress * 2) % 1, part);
          // The shaking grows from nothing to full strength over the first third, so the pot does
          // not start with a jerk.
          part('Pot').angle = 4 * wave(progress, 9) * Math.min(1, progress * 3);
          for (let i = 0; i < 4; i++) {
            // The way of one food, from 0 to 1, each starting 0.34 / 2.6 = 0.13 after the one
            // before. The first flies from progress 0 to 0.38, the last from 0.39 to 0.78.
            const way = Math.min(1, Math.max(0, progress * 2.6 - i * 0.34));
            const food = part(`Food${i}`);
            // Seen only in flight; before its start and once it is in the pot, a food is hidden.
            food.opacity = way > 0 && way < 1 ? 255 : 0;
            // The first food starts 620 to the left and the last 230; the distance shrinks to 0 at
            // the pot.
            food.x += (1 - way) * (-620 + i * 130);
            // An arc that begins 60 below the mouth and ends level with it. Halfway it is 330 - 30
            // = 300 above.
            food.y += 330 * Math.sin(Math.PI * way) - 60 * (1 - way);
            food.angle = 360 * way;
            food.scale = 1.1 - 0.5 * way;
          }
          // Stays 0 up to progress 0.72, then runs to 1: at 0.86 it is 0.5. It begins shortly
          // before the last food lands at 0.78.
          const burst = Math.max(0, (progress - 0.72) / 0.28);
          // While `burst` is 0 the loop does not run, and the sparks stay hidden as the smoke pose
          // left them.
          for (let i = 0; i < 8 && burst; i++) {
            const ray = part(`Spark${i}`);
            ray.opacity = 255 * (1 - burst);
            // Eight rays, 45 degrees apart, on an oval 240 wide and 200 high from its middle. Ray
            // 2 goes straight up.
            ray.x += 240 * burst * Math.cos((Math.PI * i) / 4);
            ray.y += 200 * burst * Math.sin((Math.PI * i) / 4);
          }
        },
      },
    },
  });
}

/**
 * The foods fly in the order of this list, the first from furthest away.
 */
export const kitchenCounter = counter(
  board(tones.light[0], tones.teal[1]),
  stove(5),
  510,
  [emoji('carrot'), emoji('shrimp'), emoji('cut-of-meat'), emoji('red-apple')],
  'idle_1_C',
  'RandD_C',
);
/**
 * The fire lies lower than the mouth of the stove's pot, 430 against 510, so smoke, food and
 * sparks all meet 80 lower.
 */
export const barbecueCounter = counter(
  board(tones.light[0], tones.coral[1]),
  grill(4),
  430,
  [emoji('lemon'), emoji('honey-pot'), emoji('leafy-green'), emoji('hot-pepper')],
  'idle_1_S',
  'RandD_S',
);

/** Thinks, tastes, and jumps for joy: then the rewards come. */
export const lovely = new SkeletonData({
  parts: (
    <node>
      <node name="Cat" width={470} height={470} anchorY={0}>
        <Sprite
          picture={portrait({
            animal: 'cat',
            clothes: 'uniform',
            color: 'cream',
            apron: 'coral',
            hat: 'toque',
            hatColor: 'cream',
          })}
        />
      </node>
      <node name="Idea" x={170} y={440} width={110} height={110}>
        <Sprite picture={emoji('light-bulb')} />
      </node>
    </node>
  ),
  motions: {
    idle_1: {
      seconds: 3,
      // The cat is anchored at its foot, so breathing stretches it upward while it stays on the
      // floor.
      pose(progress, part) {
        part('Cat').scaleY *= 1 + 0.012 * wave(progress, 2);
        part('Cat').angle = 2 * wave(progress);
        part('Idea').opacity = 0;
      },
    },
    RandD: {
      seconds: 2.8,
      events: { reward: 2.2 },
      // The turning points here are shares of the motion, but the `reward` event is a time in it.
      // At 2.8 seconds the joy starts at 1.96 and the event falls at 2.2, in the middle of the
      // jumping. Another length would move the first and not the second.
      pose(progress, part) {
        const joy = Math.max(0, (progress - 0.7) / 0.3);
        // The head-shaking stops as soon as joy begins, so the cat jumps upright.
        part('Cat').angle = joy ? 0 : 5 * wave(progress, 5);
        // The absolute value keeps the cat from sinking below the floor.
        part('Cat').y += 90 * Math.abs(wave(joy));
        part('Idea').opacity = progress > 0.6 ? 255 : 0;
        // The bulb grows from 0 to full size between progress 0.6 and 0.725, an eighth of the
        // whole, and from then on only throbs around that size.
        part('Idea').scale = Math.min(1, Math.max(0, progress - 0.6) * 8) * (1 + 0.1 * wave(progress, 8));
      },
    },
  },
});

// What all rooms have in common: sky, hills and meadow. A room is 2048 wide and 3700 high, from 1750 above
// its middle to 1950 below: as much as the tallest phones show.
import { type Descriptions, emoji, type Picture, type Pose, Prefab, Skeleton, Sprite } from '@engine';
import { cloud } from './cloud';
import { star } from './finish';
import { blossoms, type Spots, strewn, tuft } from './materials';
import { block, type Drawing, disc, fade, picture, shine, sum, type Tone, tones } from './paint';
import { swarm } from './swarm';

/** What the weather and the season do to a room; its levels differ in this first. */
export interface Season {
  sky: readonly [top: string, bottom: string];
  sun: string;
  /** From far to near. */
  hills: readonly [string, string, string];
  /** Where grass is lit, and where it lies near. */
  meadow: readonly [string, string];
  trees: readonly [Tone, Tone];
  bushes: readonly [Tone, Tone];
  /** Trees far away, and the woods behind them. */
  haze: Tone;
  woods: string;
  flowers: readonly [Tone, Tone];
  water: readonly [string, string];
  /** From far to near, and their snow. */
  mountains: readonly [string, string, string];
  /** Trodden ground from far to near, its edge, and the light that lies on it. */
  sand: readonly [string, string, edge: string, light: string];
  /** Lamps throw their light on the ground. */
  isDark?: boolean;
  hasStars?: boolean;
}

const day = {
  bushes: ['leaf', 'green'],
  haze: 'haze',
  woods: '#a3c97b',
  water: ['#b9e2e4', '#7dc0d8'],
  mountains: ['#cfd3ab', '#bcc79f', '#fff6e0'],
  sand: ['#f2d89f', '#f7e4b6', '#dfbd80', '#fff4d6'],
} as const;

export const seasons: readonly Season[] = [
  {
    ...day,
    sky: ['#ffc67c', '#fff3d0'],
    sun: '#fffbe8',
    hills: ['#e0eaab', '#c9de8b', '#bedb7e'],
    meadow: ['#b2d36f', '#86b851'],
    trees: ['leaf', 'green'],
    flowers: ['cream', 'yellow'],
  },
  {
    ...day,
    sky: ['#9fd8ea', '#f4f8dc'],
    sun: '#fffdf0',
    hills: ['#d3e8b4', '#b4d590', '#a9cf7a'],
    woods: '#86b878',
    meadow: ['#a4cc68', '#79ae4d'],
    trees: ['green', 'leaf'],
    flowers: ['cream', 'pink'],
  },
  {
    ...day,
    sky: ['#ffae5c', '#ffefb5'],
    sun: '#fff6c9',
    hills: ['#f2e59a', '#e3dc7c', '#cfd96f'],
    woods: '#c2c468',
    meadow: ['#c2d566', '#98bd4f'],
    trees: ['lime', 'leaf'],
    flowers: ['yellow', 'cream'],
  },
  {
    ...day,
    sky: ['#ff9f86', '#ffe9cf'],
    sun: '#fff0dc',
    hills: ['#f0dcae', '#d6dc96', '#bddb82'],
    meadow: ['#b0d272', '#84b654'],
    trees: ['pink', 'green'],
    flowers: ['pink', 'cream'],
  },
  {
    sky: ['#6d5fa6', '#ffbd8c'],
    sun: '#ffd9a0',
    hills: ['#d99a92', '#b98a86', '#a5946a'],
    meadow: ['#a8a35c', '#6f8a4c'],
    trees: ['ember', 'dusk'],
    bushes: ['dusk', 'ember'],
    haze: 'dusk',
    woods: '#96707c',
    water: ['#f5b394', '#a98bb4'],
    mountains: ['#c79aa8', '#ac85a4', '#ffe0c4'],
    flowers: ['coral', 'yellow'],
    sand: ['#e6b685', '#f3cd9c', '#c98f62', '#ffe2a8'],
    isDark: true,
  },
  {
    sky: ['#1f2a5c', '#7d86c9'],
    sun: '#dce6ff',
    hills: ['#6876b4', '#50659c', '#456f84'],
    meadow: ['#5a9285', '#3d716e'],
    trees: ['night', 'moss'],
    bushes: ['night', 'moss'],
    haze: 'moss',
    woods: '#3d5288',
    water: ['#8d9ade', '#5668b4'],
    mountains: ['#7482c2', '#6272b0', '#d3dcfa'],
    flowers: ['cream', 'plum'],
    sand: ['#a897b4', '#c4afb9', '#7f719c', '#ffe3ae'],
    isDark: true,
    hasStars: true,
  },
];
export const season = (level: number): Season => seasons[level - 1]!;

const clouds = cloud(200, -1230, 1) + cloud(-800, -1330, 0.8) + cloud(640, -1330, 0.8) + cloud(-240, -1440, 1.2);
/** Strewn evenly, three of them large. */
const stars =
  sum(64, (i) => {
    const [x, y] = strewn(i, -1010, -1740, 2020, 640);
    return disc(x, y, 2 + (i % 3), 2 + (i % 3), '#fff6d0', 0.9);
  }) +
  star(-690, -1290, 15) +
  star(310, -1380, 18) +
  star(760, -1210, 13);

export const sky = ({ sky: [top, bottom], sun, hasStars }: Season, x = -430) =>
  block(-1024, -1750, 2048, 830, 0, fade(top, bottom)) +
  (hasStars ? stars : '') +
  disc(x, -1130, 420, 420, shine(sun)) +
  disc(x, -1130, 62, 62, '#fffdf2') +
  (hasStars ? disc(x - 18, -1140, 14, 12, sun) + disc(x + 20, -1114, 9, 8, sun) : clouds);

/** Pools of lamp light where people sit, once it is dark. */
export const lamplight = (spots: Spots, { isDark, sand }: Season) =>
  isDark ? spots.map(([x, y]) => disc(x, y, 250, 130, shine(sand[3]), 0.8)).join('') : '';

export const tufts = (spots: Spots, { isDark, bushes }: Pick<Season, 'isDark' | 'bushes'>) =>
  spots.map(([x, y]) => tuft(x, y, isDark ? tones[bushes[0]] : undefined)).join('');

/** Groups of four, in turn in the season's two colours. */
export const wildflowers = (spots: Spots, { flowers }: Pick<Season, 'flowers'>) =>
  spots
    .map(([x, y], i) =>
      blossoms(
        [
          [x - 26, y],
          [x, y + 13],
          [x + 25, y - 2],
          [x + 6, y - 14],
        ],
        flowers[i % 2]!,
      ),
    )
    .join('');

export const pebbles = (spots: Spots, { sand: [, , edge] }: Season) =>
  spots.map(([x, y]) => disc(x, y, 11, 6, edge, 0.8) + disc(x + 22, y + 8, 7, 4, edge, 0.8)).join('');

/** Where the meadow is a little lighter. */
export const lawns = (
  spots: readonly (readonly [x: number, y: number, rx: number, ry: number])[],
  { isDark }: Season,
) => spots.map(([x, y, rx, ry]) => disc(x, y, rx, ry, '#d8ec96', isDark ? 0.12 : 0.35)).join('');

/** Large and soft, so it is drawn at half its size. */
export const Backdrop = ({ box: [left, top, width, height], art }: Drawing) => (
  <node x={left + width / 2} y={-(top + height / 2)} width={width / 2} height={height / 2} scale={2}>
    <Sprite picture={picture([left, top, width, height], art)} />
  </node>
);

/** Where they flutter about: along the meadow, away from faces and plates. */
const haunts: Spots = [
  [-640, -230],
  [650, -560],
  [-560, -1010],
  [420, -1040],
  [-120, -1080],
  [640, -900],
  [-690, -640],
  [80, -1000],
];
const flutter = (picture: Picture, size: number, show: (node: Pose, p: number, index: number) => void) =>
  swarm(
    haunts.map(() => ({ picture, size })),
    {
      idle: [
        30,
        (node, p, index) => {
          const [x, y] = haunts[index]!;
          const round = 2 * Math.PI * p;
          node.x = x + 70 * Math.sin((1 + (index % 3)) * round + index) + 26 * Math.sin(5 * round);
          node.y = y + 46 * Math.sin((2 + (index % 2)) * round + 2 * index) + 14 * Math.sin(7 * round);
          show(node, p, index);
        },
      ],
    },
  );
const butterflies = flutter(emoji('butterfly'), 42, (node, p, index) => {
  node.scaleX = 0.25 + 0.75 * Math.abs(Math.sin(150 * p + index));
  node.opacity = index % 2 ? 0 : 255;
});
const fireflies = flutter(
  picture([-24, -24, 48, 48], disc(0, 0, 24, 24, shine('#f4ff9a')) + disc(0, 0, 5, 5, '#fffde0')),
  64,
  (node, p, index) => {
    node.opacity = 150 + 105 * Math.sin(70 * p + 2 * index);
  },
);

/** Butterflies by day, fireflies once it is dark. */
export const Flyers = ({ level }: { level: number }) => (
  <node name="Flyers">
    <Skeleton data={season(level).isDark ? fireflies : butterflies} motion="idle" />
  </node>
);

interface Room {
  ground(level: number): Descriptions;
  far(level: number): Descriptions;
  near(level: number): Descriptions;
}

/** "Ground_1", "Far_1", "Near_1" … The far scenery covers the ground's upper edge, the near one whoever passes by. */
export const room = ({ ground, far, near }: Room) =>
  Object.fromEntries(
    seasons.flatMap((_, index) => {
      const level = index + 1;
      return [
        [`Ground_${level}`, new Prefab(() => <node>{ground(level)}</node>)],
        [`Far_${level}`, new Prefab(() => <node>{far(level)}</node>)],
        [`Near_${level}`, new Prefab(() => <node>{near(level)}</node>)],
      ];
    }),
  );

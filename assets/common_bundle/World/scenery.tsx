// What all rooms have in common: sky, hills and meadow. A room is 2048 wide and 3120 high, its middle at 0, 0.
import { type Descriptions, Prefab, Sprite } from '@engine';
import { blossoms, tuft } from './materials';
import { block, type Drawing, disc, fade, group, path, picture, shine, type Tone } from './paint';

/** What the weather and the season do to a room; its levels differ in this first. */
export interface Season {
  sky: readonly [top: string, bottom: string];
  sun: string;
  /** From far to near. */
  hills: readonly [string, string, string];
  /** Where grass is lit, and where it lies near. */
  meadow: readonly [string, string];
  trees: readonly [Tone, Tone];
  flowers: readonly [Tone, Tone];
}

export const seasons: readonly Season[] = [
  {
    sky: ['#ffc67c', '#fff3d0'],
    sun: '#fffbe8',
    hills: ['#e0eaab', '#c9de8b', '#bedb7e'],
    meadow: ['#b2d36f', '#86b851'],
    trees: ['leaf', 'green'],
    flowers: ['cream', 'yellow'],
  },
  {
    sky: ['#9fd8ea', '#f4f8dc'],
    sun: '#fffdf0',
    hills: ['#d3e8b4', '#b4d590', '#a9cf7a'],
    meadow: ['#a4cc68', '#79ae4d'],
    trees: ['green', 'leaf'],
    flowers: ['cream', 'pink'],
  },
  {
    sky: ['#ffae5c', '#ffefb5'],
    sun: '#fff6c9',
    hills: ['#f2e59a', '#e3dc7c', '#cfd96f'],
    meadow: ['#c2d566', '#98bd4f'],
    trees: ['lime', 'leaf'],
    flowers: ['yellow', 'cream'],
  },
  {
    sky: ['#ff9f86', '#ffe9cf'],
    sun: '#fff0dc',
    hills: ['#f0dcae', '#d6dc96', '#bddb82'],
    meadow: ['#b0d272', '#84b654'],
    trees: ['pink', 'green'],
    flowers: ['pink', 'cream'],
  },
];
export const season = (level: number): Season => seasons[level - 1]!;

type Spots = readonly (readonly [x: number, y: number])[];

const cloud = (x: number, y: number, scale: number) =>
  group(x, y, scale, path('M-80 0a36 36 0 0 1 66 -22a50 50 0 0 1 92 -4a34 34 0 0 1 46 26z', '#fffaf0', 0.85));

export const sky = ({ sky: [top, bottom], sun }: Season, x = -430) =>
  block(-1024, -1560, 2048, 640, 0, fade(top, bottom)) +
  disc(x, -1130, 420, 420, shine(sun)) +
  disc(x, -1130, 62, 62, '#fffdf2') +
  cloud(200, -1230, 1) +
  cloud(-800, -1330, 0.8) +
  cloud(640, -1330, 0.8) +
  cloud(-240, -1440, 1.2);

export const pines = (spots: Spots, y: number, color: string) =>
  spots
    .map(([x, percent]) =>
      group(
        x,
        y,
        percent / 100,
        path('M0 -130Q34 -70 40 -50H26Q50 -20 56 0H-56Q-50 -20 -26 -50H-40Q-34 -70 0 -130Z', color),
      ),
    )
    .join('');

export const tufts = (spots: Spots) => spots.map(([x, y]) => tuft(x, y)).join('');

/** Groups of four, in turn in the season's two colours. */
export const wildflowers = (spots: Spots, { flowers }: Season) =>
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

export const pebbles = (spots: Spots) =>
  spots.map(([x, y]) => disc(x, y, 11, 6, '#e0c48d') + disc(x + 22, y + 8, 7, 4, '#e0c48d')).join('');

/** Large and soft, so it is drawn at half its size. */
export const Backdrop = ({ box: [left, top, width, height], art }: Drawing) => (
  <node x={left + width / 2} y={-(top + height / 2)} width={width / 2} height={height / 2} scale={2}>
    <Sprite picture={picture([left, top, width, height], art)} />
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
        [`Ground_${level}`, new Prefab(<node>{ground(level)}</node>)],
        [`Far_${level}`, new Prefab(<node>{far(level)}</node>)],
        [`Near_${level}`, new Prefab(<node>{near(level)}</node>)],
      ];
    }),
  );

// The dining car's yard: a clearing in the meadow, with a way to the counter and two to the road.
import { star } from './finish';
import { block, type Drawing, disc, fade, group, line, path, shine, sum, type Tone, type Tones, tones } from './paint';
import { pines } from './places';
import { lamplight, lawns, pebbles, season, sky, tufts, wildflowers } from './scenery';

/**
 * Paints from back to front: sky, two far ridges, pines, then the nearest hill, which has to come
 * after the trees so that it hides whatever reaches below its crest. Level 2 alone gets a second
 * stand of pines, and the levels named in `fieldTones` get flower rows on that hill.
 */
export function yardFar(level: number): Drawing {
  const here = season(level);
  const [first, second, third] = here.hills;
  // The box runs from y -1750 to -660, where the hills close too. `yardGround` starts at -670, so
  // the two drawings share a strip of 10 units; if one edge moves, the other has to follow or a
  // gap opens.
  return {
    box: [-1024, -1750, 2048, 1090],
    art:
      sky(here) +
      path('M-1024 -1040Q-760 -1180 -420 -1060T240 -1090T1024 -1080V-660H-1024Z', first) +
      path('M-1024 -960Q-640 -1060 -200 -980T560 -1020T1024 -980V-660H-1024Z', second) +
      pines(
        [
          [-980, 110],
          [-900, 90],
          [-560, 80],
          [-490, 100],
          [-250, 90],
          [-180, 70],
          [300, 80],
          [370, 100],
          [440, 75],
          [700, 90],
          [960, 110],
        ],
        -938,
        here.woods,
      ) +
      (level === 2
        ? pines(
            [
              [-820, 130],
              [-640, 120],
              [-60, 130],
              [40, 110],
              [560, 130],
              [820, 125],
            ],
            -930,
            '#75aa6c',
          )
        : '') +
      path('M-1024 -900Q-500 -980 60 -910T1024 -920V-660H-1024Z', fade(third, here.meadow[0])) +
      (fieldTones[level] ? fields(tones[fieldTones[level]]) : ''),
  };
}

/**
 * A level without an entry gives undefined, and its hill stays without flowers.
 */
const fieldTones: Partial<Record<number, Tone>> = { 3: 'yellow', 4: 'pink', 5: 'coral' };

/** Flowers in rows on the nearest hill. */
function fields([light, dark]: Tones): string {
  // Follows the crest of the nearest hill, about 35 units below it: the crest starts at -900, row
  // 0 at -866 and row 3 at -788. A new shape for that hill needs new numbers here.
  const row = (i: number) => `M-1024 ${-866 + i * 26}Q-500 ${-940 + i * 28} 60 ${-874 + i * 26}T1024 ${-884 + i * 26}`;
  const rows = [0, 1, 2, 3].map((i) => line(row(i), i % 2 ? dark : light, 11 + i * 2, 0.8)).join('');
  // The rows inherit the dashes from the group. A dash of length 0 leaves a mark only under round
  // or square line caps, so the flowers are dots 27 apart.
  return `<g stroke-dasharray="0 27">${rows}</g>`;
}

/** The trodden ground between truck, tables and road. */
const clearing = [
  'M-500 -343H470C600 -343 690 -200 676 -60C664 60 640 160 656 250C680 320 780 336 1100 318V452C900 466 740 446 690 500C650 560 640 640 664 716',
  'C724 790 900 770 1100 770V950C900 990 700 960 560 990C300 1036 -300 1036 -560 990C-700 960 -900 990 -1100 950V770C-900 770 -740 790 -664 716',
  'C-630 600 -690 480 -666 300C-640 180 -700 60 -660 -60C-660 -200 -620 -337 -500 -343Z',
].join('');

/**
 * Shared by the ways below, which set their rows 66 apart, from about y 0 down to 925. A piece
 * with its lower edge is at most 59 high, so rows never touch.
 */
const rows = Array.from({ length: 14 }, (_, row) => row);

/** The way from the road to the counter: flagstones, boards, sun-yellow tiles, coral bricks. */
const ways = [
  () =>
    rows
      .flatMap((row) => [-1, 1].map((side) => [row, side] as const))
      .map(([row, side]) => {
        // Sines of row and side stand in for chance: the stones look uneven, yet the same level
        // gives the same picture each time.
        const width = 92 + 14 * Math.sin(row * 1.7 + side * 2);
        // The stone's middle is worked out first, then half the width is taken off, as `block`
        // wants the left edge. In row 0 the left stone spans about -84 to -5 and the right one 7
        // to 112, which leaves a joint of 12.
        const x = side * (52 + 9 * Math.sin(row * 2.1 + side)) + 14 * Math.sin(row * 0.7) - width / 2;
        const y = 8 + row * 66 + side * 14;
        return block(x, y + 3, width, 42, 19, '#dcc08a', 0.8) + block(x, y, width, 42, 19, '#eedbb0');
      })
      .join(''),
  () =>
    rows
      .map((row) => {
        const [x, y] = [-110 + 10 * Math.sin(row * 2.3), 4 + row * 66];
        return (
          block(x, y + 6, 220, 50, 12, '#cfa56c', 0.8) +
          block(x, y, 220, 50, 12, '#ecc98d') +
          line(`M${x + 18} ${y + 25}h184`, '#d9b274', 3)
        );
      })
      .join(''),
  () =>
    rows
      .flatMap((row) => [-1, 0, 1].map((side) => [row, side] as const))
      .map(([row, side]) => {
        // Odd rows move 20 to the right and even ones 20 to the left, so row 0 has its tiles at
        // -102, -20 and 62, row 1 at -62, 20 and 102.
        const [x, y] = [side * 82 + (row % 2 ? 20 : -20), 30 + row * 66];
        // For row 0 and side -1 the remainder is -1, not 1. Both count as true, so the chequered
        // pattern holds on the left side as well.
        return disc(x, y + 5, 38, 27, '#d9ab52', 0.7) + disc(x, y, 38, 27, (row + side) % 2 ? '#ffdf8a' : '#fff0c2');
      })
      .join(''),
  () => bricks(['#f7b695', '#fbd0b2', '#d78d6c']),
  () => bricks(['#c9a0c9', '#dcb8d2', '#9a6f9f']),
  () => bricks(['#8593c8', '#9aa6d6', '#5d6aa0']) + sum(7, (i) => star(14 - 28 * (i % 2), 66 + i * 132, 11)),
];

/**
 * Declared after `ways`, which works because the entries there are functions and run only when a
 * yard is drawn. Called directly in that list, it would be read before it has a value and throw.
 */
const bricks = ([one, other, edge]: readonly [string, string, string]) =>
  rows
    .flatMap((row) => [0, 1, 2].map((column) => [row, column] as const))
    .map(([row, column]) => {
      const [x, y] = [-126 + column * 84 + (row % 2 ? 14 : -14), 6 + row * 66];
      return block(x, y + 5, 76, 54, 10, edge, 0.7) + block(x, y, 76, 54, 10, (row + column) % 2 ? one : other);
    })
    .join('');

/** What lies along the clearing's edge. */
const borders: readonly (Tones | null)[] = [null, tones.pine, tones.yellow, tones.coral, tones.plum, tones.yellow];

/** Lamps stand there once it is dark. */
const places = [-300, 300].flatMap((x) => [150, 450, 750].map((y) => [x, y] as const));

/**
 * The level must be a whole number from 1 to 6, since `ways[level - 1]` is called without a check.
 * Order matters: the border is stroked along the clearing's outline and the sand painted over it,
 * so only the outer half of the stroke stays in sight. The way, pebbles and plants then lie on
 * top.
 */
export function yardGround(level: number): Drawing {
  const here = season(level);
  // Null for level 1, whose clearing has no border.
  const border = borders[level - 1];
  return {
    box: [-1024, -670, 2048, 2620],
    art:
      block(-1024, -670, 2048, 2620, 0, fade(...here.meadow)) +
      lawns(
        [
          [-560, -470, 330, 70],
          [600, -420, 300, 62],
          [-860, 600, 150, 50],
          [870, 90, 140, 46],
          [0, 1190, 520, 60],
        ],
        here,
      ) +
      group(0, -9, 1, path(clearing, tones[here.bushes[1]][2], 0.55)) +
      (border
        ? `<g stroke-dasharray="34 22">${line(clearing, border[2], 30)}${group(0, -5, 1, line(clearing, border[0], 22))}</g>`
        : '') +
      path(clearing, fade(here.sand[0], here.sand[1])) +
      group(0, 5, 1, line(clearing, here.sand[2], 9, 0.6)) +
      (here.isDark ? '' : disc(0, 330, 600, 620, shine(here.sand[3]))) +
      ways[level - 1]!() +
      lamplight(places, here) +
      pebbles(
        [
          [-570, 150],
          [560, 420],
          [-500, 760],
          [480, 720],
          [-230, -40],
          [300, 60],
          [-860, 390],
          [850, 860],
        ],
        here,
      ) +
      tufts(
        [
          [-664, -30],
          [-656, 200],
          [-686, 420],
          [-640, 650],
          [676, -30],
          [650, 190],
          [690, 520],
          [-900, 776],
          [880, 778],
          [-420, -330],
          [520, -330],
          [-700, -480],
          [690, -470],
          [-940, 250],
          [930, 200],
          [960, 620],
        ],
        here,
      ) +
      wildflowers(
        [
          [-700, 120],
          [-716, 640],
          [712, 60],
          [716, 650],
          [520, -410],
          [-940, 60],
          [-120, 1200],
          [150, 1236],
          [0, 1120],
          [-880, 560],
          [900, 540],
          [880, -60],
          [-820, 1150],
          [830, 1140],
        ],
        here,
      ),
  };
}

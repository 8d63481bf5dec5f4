// The garden: lawns between a house on a hill and six flower fields.
import { block, type Drawing, disc, fade, group, line, path, shine, type Tones, tones } from './paint';
import { pines } from './places';
import { pebbles, season, sky, tufts, wildflowers } from './scenery';

/**
 * Everything is painted from back to front, because later strings cover earlier ones: sky,
 * farthest hill, mill and pines, second hill, flower rows, nearest hill. The box ends at y -740
 * while gardenGround begins at -750, so in shared coordinates the two overlap by 10 and leave no
 * gap.
 */
export function hillsFar(level: number): Drawing {
  const here = season(level);
  const [first, second, third] = here.hills;
  // Draws four curved rows, each 20 lower than the last and a little further right. For x -420 and
  // y -960 the first starts at -570 -960 and the fourth at -528 -900.
  const rows = (x: number, y: number, t: Tones) => {
    const row = (i: number) =>
      `M${x - 150 + i * 14} ${y + i * 20}Q${x} ${y - 26 + i * 20} ${x + 150 + i * 10} ${y + 4 + i * 20}`;
    // A dash of length 0 shows nothing but its caps, so a row becomes a string of dots 19 apart.
    // This relies on the lines inheriting the dash from the group and having round caps.
    return `<g stroke-dasharray="0 19">${[0, 1, 2, 3].map((i) => line(row(i), t[i % 2]!, 13)).join('')}</g>`;
  };
  return {
    box: [-1024, -1750, 2048, 1010],
    art:
      sky(here, 630) +
      path('M-1024 -1060Q-780 -1190 -460 -1080T200 -1070T1024 -1110V-740H-1024Z', first) +
      windmill(-600, -1108) +
      pines(
        [
          [-980, 80],
          [-900, 100],
          [-300, 70],
          [330, 90],
          [410, 70],
          [880, 100],
          [970, 80],
        ],
        -1010,
        here.woods,
      ) +
      path('M-1024 -980Q-640 -1070 -200 -990T560 -1030T1024 -990V-740H-1024Z', second) +
      rows(-420, -960, tones.pink) +
      rows(-60, -944, tones.yellow) +
      rows(330, -964, tones.plum) +
      rows(740, -956, tones.coral) +
      path('M-1024 -880Q-500 -950 60 -880T1024 -890V-740H-1024Z', fade(third, here.meadow[0])),
  };
}

/**
 * The sails are drawn upwards from the hub, which lies 70 above y, and turned around it in quarter
 * turns that start at 20 degrees. The hub comes last to cover where they meet.
 */
const windmill = (x: number, y: number) =>
  group(
    x,
    y,
    1,
    path('M-30 40L-20 -70H20L30 40Z', tones.cream[1]) +
      path('M4 40V-70H20L30 40Z', tones.cream[2]) +
      path('M-26 -68L0 -100L26 -68Z', tones.coral[1]) +
      [20, 110, 200, 290]
        .map((angle) =>
          group(0, -70, 1, block(-3, -74, 6, 74, 3, tones.wood[2]) + block(3, -72, 16, 52, 3, tones.cream[0]), angle),
        )
        .join('') +
      disc(0, -70, 6, 6, tones.wood[2]),
  );

/** From the house down between the fields, with arms to what stands at the sides. */
const paths = [
  'M0 -480V1180',
  'M-480 40H480',
  'M-480 -480Q-240 -420 0 -440Q240 -420 480 -480',
  'M-440 -186Q-240 -150 0 -170Q240 -150 440 -186',
  'M-1100 990Q-300 1030 0 1000Q300 1030 1100 990',
];

const pavings: readonly { edge: string; way: string; stone: string }[] = [
  { edge: '#dcc08a', way: '#f2dca8', stone: '#e6cd97' },
  { edge: '#cfa56c', way: '#edcf98', stone: '#dcb57a' },
  { edge: '#dfb45c', way: '#ffeab0', stone: '#ffd980' },
  { edge: '#dc9a7a', way: '#fbd6bb', stone: '#f5b898' },
  { edge: '#9a6f9f', way: '#e8b994', stone: '#cfa0b4' },
  { edge: '#5d6aa0', way: '#a897b4', stone: '#8593c8' },
];

export function gardenGround(level: number): Drawing {
  const here = season(level);
  // Levels run from 1 to 6 here. Level 0 or 7 finds no paving, and taking it apart throws.
  const { edge, way, stone } = pavings[level - 1]!;
  // All strands become one path that is stroked twice, 126 wide in the edge colour and then 112
  // wide on top. That leaves a border of 7 on both sides, and no border cuts through a crossing.
  const ways = paths.join('');
  // The sine moves a stone by at most 12, so its 88 units stay between -56 and 56, exactly the
  // width of the way. The last stone ends at y 1118, before the way does at 1180.
  const steps = Array.from({ length: 24 }, (_, i) =>
    block(-44 + 12 * Math.sin(i * 1.9), -440 + i * 66, 88, 40, 18, stone),
  ).join('');
  /** Where a field of four beds lies. */
  const field = (x: number, y: number) =>
    block(x - 218, y - 136, 436, 276, 44, edge) + block(x - 212, y - 134, 424, 264, 40, way);
  // The fields are 276 high and their middles 300 apart, which leaves 24 between neighbours. They
  // must come after the ways, whose crossing strands they partly cover.
  return {
    box: [-1024, -750, 2048, 2700],
    art:
      block(-1024, -750, 2048, 2700, 0, fade(...here.meadow)) +
      disc(0, 200, 900, 700, shine(here.isDark ? here.sand[3] : '#f2f7b4'), here.isDark ? 0.3 : 0.45) +
      line(ways, edge, 126) +
      line(ways, way, 112) +
      steps +
      [-300, 300].flatMap((x) => [field(x, 212), field(x, 512), field(x, 812)]).join('') +
      pebbles(
        [
          [-640, -30],
          [560, -34],
          [-300, 976],
          [330, 976],
        ],
        here,
      ) +
      tufts(
        [
          [-760, 100],
          [760, 90],
          [-780, 400],
          [790, 420],
          [-770, 720],
          [780, 700],
          [-300, -330],
          [300, -330],
          [-860, -300],
          [860, -320],
        ],
        here,
      ) +
      wildflowers(
        [
          [-830, 160],
          [840, 200],
          [-860, 560],
          [860, 560],
          [-240, -130],
          [240, -130],
          [-420, 860],
          [420, 860],
          [-160, 1180],
          [180, 1200],
          [-880, -160],
          [880, -140],
          [-860, 1000],
          [870, 1000],
        ],
        here,
      ),
  };
}

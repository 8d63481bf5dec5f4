// What things are made of, and small parts that many of them share.
import { block, disc, ink, line, path, shine, sum, type Tone, type Tones, times, tones } from './paint';

export type Spots = readonly (readonly [x: number, y: number])[];

export const each = (spots: Spots, draw: (x: number, y: number, i: number) => string) =>
  spots.map(([x, y], i) => draw(x, y, i)).join('');

/** The i-th of any number of spots that lie evenly strewn in a box. */
export const strewn = (
  i: number,
  left: number,
  top: number,
  width: number,
  height: number,
): readonly [x: number, y: number] => [
  Math.round(left + width * ((0.5 + i * 0.7548777) % 1)),
  Math.round(top + height * ((0.5 + i * 0.5698403) % 1)),
];

// Light comes from the upper left: the upper edge is light, what lies right or below is dark

/** Wood: boards one above the other. */
export const boards = (x: number, y: number, width: number, height: number, count: number, t: Tones = tones.wood) =>
  block(x, y, width, height, 8, t[1]) +
  block(x, y, width, 8, 4, t[0]) +
  line(
    sum(count - 1, (i) => `M${x + 6} ${y + (height * (i + 1)) / count}h${width - 12}`),
    t[2],
    3,
  );

/** Wood or metal: a post with its foot at x, y. */
export const post = (x: number, y: number, height: number, width = 16, t: Tones = tones.wood) =>
  block(x - width / 2, y - height, width, height, width / 2.6, t[1]) +
  block(x + width * 0.12, y - height + 2, width * 0.38, height - 4, width / 5, t[2], 0.6);

/** Metal: a smooth sheet or bar with a bright upper edge. */
export const sheet = (x: number, y: number, width: number, height: number, radius = 8, t: Tones = tones.metal) =>
  block(x, y, width, height, radius, t[1]) +
  block(x + radius / 2, y + height * 0.13, width - radius, height * 0.26, height * 0.13, t[0]) +
  block(x + radius / 2, y + height * 0.8, width - radius, height * 0.12, height * 0.06, t[2]);

/** Canvas: stripes that hang over an opening and shade what is below. */
export function awning(
  x: number,
  y: number,
  width: number,
  height: number,
  stripes: number,
  t: Tones = tones.coral,
  u: Tones = tones.cream,
): string {
  const w = width / stripes;
  const stripe = (i: number, top: number) =>
    `M${x + i * w} ${top}h${w}V${y + height - w / 2}a${w / 2} ${w / 2} 0 0 1 ${-w} 0z`;
  return (
    `<g transform="translate(0 13)">${path(
      sum(stripes, (i) => stripe(i, y)),
      '#5a2f0f',
      0.25,
    )}</g>` +
    sum(
      stripes,
      (i) => path(stripe(i, y), (i % 2 ? u : t)[1]) + path(stripe(i, y + height * 0.52), (i % 2 ? u : t)[2], 0.55),
    ) +
    block(x - 4, y - 7, width + 8, 15, 7, t[2])
  );
}

/** Cloth: hangs from the front edge of a round top, with a wavy hem. */
export function drape(x: number, y: number, width: number, drop: number, t: Tones, hem: string): string {
  const waves = Math.round(width / 24);
  const step = (width + 8) / waves;
  const sag = (i: number) => 16 * Math.sin((Math.PI * i) / waves);
  const edge = times(waves, (i) => `q${step / 2} ${(sag(i + 1) - sag(i)) / 2 + 9} ${step} ${sag(i + 1) - sag(i)}`).join(
    '',
  );
  const start = `${x - width / 2 - 4} ${y + drop}`;
  return path(`M${x - width / 2} ${y}L${start}${edge}L${x + width / 2} ${y}Z`, t[1]) + line(`M${start}${edge}`, hem, 5);
}

/** Leaves as balls from back to front, x, y and radius of each: trees, bushes, hedges. */
export function foliage(balls: readonly (readonly [x: number, y: number, r: number])[], t: Tones = tones.leaf): string {
  const top = Math.min(...balls.map(([, y, r]) => y - r));
  const bottom = Math.max(...balls.map(([, y, r]) => y + r));
  return (
    balls.map(([x, y, r]) => disc(x, y, r, r, t[2])).join('') +
    balls
      .map(([x, y, r]) => {
        const [cx, cy] = [x - r * 0.05, y - r * 0.09];
        const shade = Math.max(0, (y - top) / (bottom - top) - 0.5);
        return (
          disc(cx, cy, r * 0.92, r * 0.9, t[1]) +
          disc(cx, cy, r * 0.92, r * 0.9, t[2], Number(shade.toFixed(2))) +
          line(
            `M${x - r * 0.66} ${y - r * 0.16}A${r * 0.7} ${r * 0.66} 0 0 1 ${x + r * 0.2} ${y - r * 0.72}`,
            t[0],
            r * 0.11,
          )
        );
      })
      .join('')
  );
}

/** Blades of grass where the ground changes. */
export const tuft = (x: number, y: number, t: Tones = tones.grass) =>
  path(`M${x - 15} ${y}q0 -15 -5 -21q14 5 16 14q1 -15 6 -23q6 12 4 23q4 -9 15 -12q-7 8 -6 19z`, t[2]);

/** Small flowers in a group. */
export const blossoms = (spots: Spots, tone: Tone, r = 7) =>
  each(spots, (x, y) => disc(x, y, r, r, tones[tone][0]) + disc(x, y, r * 0.4, r * 0.4, tones.orange[1]));

/** Soil: dug earth with furrows. */
export const soil = (x: number, y: number, width: number, height: number) =>
  block(x, y, width, height, 10, tones.soil[2]) +
  block(x + 3, y + 5, width - 6, height - 6, 8, tones.soil[1]) +
  line(
    [0.36, 0.7]
      .map((at) => `M${x + 16} ${y + height * at}q${(width - 32) / 4} -7 ${(width - 32) / 2} 0t${(width - 32) / 2} 0`)
      .join(''),
    tones.soil[2],
    4,
  );

/** Light: the warm air around a lamp or a fire. */
export const glow = (x: number, y: number, radius: number, color = '#ffd766', strength = 0.7) =>
  disc(x, y, radius, radius, shine(color), strength);

export const bulb = (x: number, y: number, color = '#ffe07a') =>
  block(x - 4, y - 4, 8, 9, 3, ink) + disc(x, y + 11, 8, 10, color) + disc(x - 2.5, y + 8, 2.5, 3.5, '#ffffff', 0.9);
export const stones = (spots: Spots, t: Tones) =>
  each(spots, (x, y) => disc(x, y, 16, 12, t[2]) + disc(x - 1, y - 3, 14, 8.5, t[1]));

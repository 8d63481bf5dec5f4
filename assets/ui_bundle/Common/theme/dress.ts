// What a screen and a pop-up wear in each season. Paper, letters and buttons stay as they are, so that everything reads alike.
import type { Picture } from '@engine';
import type { Fill } from '@uikit';
import {
  block,
  disc,
  fade,
  group,
  line,
  path,
  picture,
  shine,
  sum,
  type Tones,
  tones,
} from '../../../common_bundle/World/paint';
import { tree } from '../../../common_bundle/World/places';
import { ground, rim } from './ink';

/**
 * Draws the six seasonal looks as vector art. The small helpers return SVG markup as strings,
 * which a season joins with +, and what is joined later is painted over what came before. Only the
 * wrappers at the outside (land, awning, motif, corner, pendant) turn such a string into a picture
 * of fixed size. Colours travel as tones, three shades in the order light, main, dark. All seasons
 * are built once, when the module loads, so a helper has to stand above the first season that
 * calls it.
 */
export interface Dress {
  /**
   * Each season gives two colours here. The land has no background of its own, so whatever lies
   * behind it shows between its moon, snow or lanterns.
   */
  sky: Fill;
  /** Where the sky ends, 1600 × 900. Only tablets show more than the middle 1080 of it. */
  land: Picture;
  /**
   * Beam paints the strip above its upper edge in the first colour of the fill alone, so that
   * colour has to be the one at the top, or a seam shows below a notch.
   */
  beam: { fill: Fill; rim: string };
  awning: Picture;
  frame: { fill: Fill; rim: string; light: string; inner: string };
  /** Lies at the lower end of the paper, 976 × 300, as pale as a watermark. */
  motif: Picture;
  /** Also of the tabs. */
  sign: { fill: Fill; rim: string; light: string };
  /** On the frame's upper left corner, 320 × 260. */
  corner?: Picture;
  /** Hangs from the beam between sign and close button, 170 × 230. */
  pendant?: Picture;
}

// Things that several seasons use

const awning = (odd: string, even: string, hem = '') => {
  // Continues a path that has just run 90 to the right: 82 down, a half circle of radius 45 back
  // to the left, then closed. A flap is thus 127 deep, and its shadow, 12 lower, ends at 139,
  // inside the 150 of the picture. 24 flaps of 90 fill the width of 2160. The first flap, i = 0,
  // takes the colour called odd. An empty hem adds nothing to the string.
  const flap = 'v82a45 45 0 0 1 -90 0z';
  return picture(
    [0, 0, 2160, 150],
    sum(24, (i) => path(`M${i * 90} 12h90${flap}`, '#5a2f0f', 0.22)) +
      sum(24, (i) => path(`M${i * 90} 0h90${flap}`, i % 2 ? even : odd)) +
      (hem && sum(24, (i) => line(`M${i * 90 + 4} 86a41 41 0 0 0 82 0`, hem, 8))) +
      block(0, 0, 2160, 16, 0, '#5a2f0f', 0.25),
  );
};

/**
 * Each layer reaches down to 900 and is painted over the one behind it, so the order far, middle,
 * near has to stay. Whatever a season adds after the hills stands in front of all three.
 */
const hills = (far: string, middle: string, near: string) =>
  path('M0 560Q380 430 820 540T1600 500V900H0Z', far) +
  path('M0 690Q440 580 940 670T1600 640V900H0Z', middle) +
  path('M0 800Q620 700 1600 780V900H0Z', near);

/**
 * The middle 1080 run from x = 260 to 1340. Trees, palms and lanterns centred near 150 and 1470
 * are therefore mostly a matter for wide screens, and a phone has to look right without them.
 */
const land = (art: string) => picture([0, 0, 1600, 900], art);

/** Five petals around a yellow heart. */
const blossom = (x: number, y: number, size: number, [light, main, dark]: Tones, angle = 0) =>
  group(
    x,
    y,
    size / 64,
    sum(5, (i) =>
      group(
        0,
        0,
        1,
        path('M0 2C-20 -8 -19 -30 -6 -34L0 -28L6 -34C19 -30 20 -8 0 2Z', i % 2 ? main : light) +
          line('M0 -6V-15', dark, 2.5),
        i * 72,
      ),
    ) + disc(0, 0, 6, 6, tones.yellow[1]),
    angle,
  );

/**
 * Grows from its pointed foot at x, y and turns around that foot, not around its middle. 30 units
 * at a scale of 0.7 make it 21 long.
 */
const petal = (x: number, y: number, angle: number, color: string) =>
  group(x, y, 0.7, path('M0 0Q-14 -14 0 -30Q14 -14 0 0Z', color), angle);

/** A palm leaf from its stalk outwards. */
const frond = (x: number, y: number, length: number, angle: number, [light, main, dark]: Tones) => {
  // Draws one side of the leaf. Each leaflet is laid out along the rib and then turned 46 degrees
  // to its side, so it leans towards the tip. The dark side is painted first, then the main one,
  // and the light rib last, to cover the joints.
  const leaflets = (side: 1 | -1, color: string) =>
    sum(9, (i) => {
      // Runs from 0.12 to 0.92 of the length, which leaves a bare stalk at the beginning and a
      // free tip.
      const along = 0.12 + i * 0.1;
      // The sine makes the leaflets longest a little before the middle and shortest at the tip.
      // For a length of 210 the first reaches about 57, the fourth about 76 and the last about 24.
      // Its argument stays between 0 and π, so no leaflet turns round.
      const reach = length * 0.36 * Math.sin(Math.PI * (0.18 + along * 0.78));
      // Follows the curve of the rib drawn below: its control point at 0.16 of the length gives a
      // rise of 0.32 · along · (1 - along), and 0.3 comes within about one unit of that. Whoever
      // bends the rib differently has to change this too.
      const [px, py] = [along * length, -0.3 * length * along * (1 - along)];
      return group(px, py, 1, path(`M-7 0Q${reach * 0.5} -13 ${reach} 0Q${reach * 0.5} 9 -7 0Z`, color), side * 46);
    });
  return group(
    x,
    y,
    1,
    leaflets(1, dark) + leaflets(-1, main) + line(`M0 0Q${length * 0.5} ${-length * 0.16} ${length} 0`, light, 5),
    angle,
  );
};

/**
 * x and y are the foot of the trunk; the crown sits 380 units higher. At 760 with a scale of 1.3
 * it is near 266. The leaves hide the upper end of the trunk, and the two nuts hide where the
 * stalks meet.
 */
const palm = (x: number, y: number, scale: number) =>
  group(
    x,
    y,
    scale,
    path('M-16 0Q10 -190 -8 -380L16 -382Q40 -190 24 0Z', tones.wood[1]) +
      path('M6 0Q30 -190 8 -382L16 -382Q40 -190 24 0Z', tones.wood[2]) +
      frond(4, -380, 210, 165, tones.green) +
      frond(4, -380, 200, 205, tones.leaf) +
      frond(4, -380, 210, 15, tones.green) +
      frond(4, -380, 200, -28, tones.leaf) +
      frond(4, -380, 170, -80, tones.leaf) +
      disc(-8, -366, 14, 14, tones.bark[1]) +
      disc(16, -362, 14, 14, tones.bark[0]),
  );

/**
 * x and y are the middle of the body, not the upper end of the cord, which is 90 units higher; the
 * tassel ends 102 lower. At y = 110 and a scale of 0.95 it spans about 24 to 207. The sign is
 * painted last, around 0, 0, and is scaled along with the lantern.
 */
const lantern = (x: number, y: number, scale: number, [light, main, dark]: Tones, sign = '') =>
  group(
    x,
    y,
    scale,
    line('M0 -90V-46', tones.yellow[2], 5) +
      disc(0, 0, 58, 46, main) +
      disc(0, 0, 36, 46, light) +
      disc(0, 0, 14, 46, main) +
      path('M58 0A58 46 0 0 1 -30 40Q30 40 58 0Z', dark, 0.55) +
      block(-26, -54, 52, 14, 6, tones.yellow[1]) +
      block(-26, 40, 52, 14, 6, tones.yellow[1]) +
      line('M0 54V66', tones.yellow[2], 5) +
      line('M-8 70V96M0 70V102M8 70V96', tones.coral[1], 6) +
      disc(0, 68, 9, 8, tones.yellow[1]) +
      sign,
  );

/** A twig of fir. */
const twig = (x: number, y: number, length: number, angle: number) =>
  group(
    x,
    y,
    1,
    sum(12, (i) => {
      // Twelve pairs of needles whatever the length, so a short twig is denser: 190 sets them
      // about 16 apart, 90 only 7.5.
      const at = (i / 12) * length;
      // Shrinks from 34 to 17.5 towards the tip, regardless of the twig's length.
      const reach = 34 - i * 1.5;
      return line(
        `M${at} 0l${reach * 0.8} ${-reach}M${at} 0l${reach * 0.8} ${reach}`,
        i % 2 ? '#3f8a4c' : '#2f7440',
        9,
      );
    }) + line(`M0 0H${length + 18}`, '#2a6339', 9),
    angle,
  );

/**
 * Works in the coordinates of the picture instead of a group, so every measure is a share of the
 * size. The shadow is the crescent between the lower half of the rim and a flatter curve. The cap
 * reaches from 1.24 to 0.92 sizes above the middle and so overlaps the ball without a gap.
 */
const bauble = (x: number, y: number, size: number, [light, main, dark]: Tones) =>
  disc(x, y, size, size, main) +
  path(`M${x - size} ${y}A${size} ${size} 0 0 0 ${x + size} ${y}Q${x} ${y + size * 0.7} ${x - size} ${y}Z`, dark, 0.6) +
  disc(x - size * 0.35, y - size * 0.4, size * 0.26, size * 0.18, light) +
  block(x - size * 0.24, y - size * 1.24, size * 0.48, size * 0.32, 3, tones.yellow[1]);

/**
 * The ribs go from the dark outer ones to the light one in the middle, each covering the edge of
 * the last. The stem comes first, so that they hide its foot, and the face last. Around x, y it
 * takes 82 to either side, 84 up and 56 down.
 */
const pumpkin = (x: number, y: number, scale: number) =>
  group(
    x,
    y,
    scale,
    path('M-6 -50Q-10 -76 12 -84L22 -74Q8 -68 10 -48Z', tones.green[2]) +
      disc(-42, 0, 40, 50, tones.orange[2]) +
      disc(42, 0, 40, 50, tones.orange[2]) +
      disc(-22, 0, 38, 54, tones.orange[1]) +
      disc(24, 0, 38, 54, tones.orange[1]) +
      disc(0, 0, 26, 56, '#ffa53d') +
      path('M-40 -6L-26 -28L-10 -6ZM12 -6L26 -28L42 -6Z', '#5a2408') +
      path('M-46 12Q0 34 46 12Q36 44 12 44L6 34L-4 45Q-36 42 -46 12Z', '#5a2408'),
  );

/**
 * Both wings and the body are a single outline, 152 wide at a scale of 1, with x, y close to the
 * point between the eyes.
 */
const bat = (x: number, y: number, scale: number, angle = 0) =>
  group(
    x,
    y,
    scale,
    path(
      'M0 -8L-8 -22L-14 -8Q-40 -34 -76 -22Q-58 -10 -58 10Q-44 0 -34 12Q-20 4 -12 18Q-4 12 0 24Q4 12 12 18Q20 4 34 12Q44 0 58 10Q58 -10 76 -22Q40 -34 14 -8L8 -22Z',
      '#3a2768',
    ) +
      disc(-5, -2, 3, 4, tones.yellow[0]) +
      disc(5, -2, 3, 4, tones.yellow[0]),
    angle,
  );

/** Fits the paper's round corners. */
const motif = (color: string, art: (color: string) => string) =>
  picture(
    [0, 0, 976, 300],
    `<clipPath id="paper"><path d="M0 0H976V266a34 34 0 0 1 -34 34H34a34 34 0 0 1 -34 -34Z"/></clipPath><g clip-path="url(#paper)">${art(color)}</g>`,
  );

/** Hangs along the beam where there are no counters. */
export const lamps = picture(
  [0, 0, 2160, 100],
  line(`M0 10${'q135 54 270 0'.repeat(8)}`, '#4b2a12', 5) +
    sum(24, (i) => {
      // Three lamps share each 270 wide bow of the cord, and the middle one hangs 5 lower, where
      // the cord sags most. Eight bows and 24 lamps both come to 2160, so a change to one count
      // needs the other.
      const [x, y] = [i * 90 + 45, [33, 38, 33][i % 3]!];
      return (
        disc(x, y + 22, 44, 44, shine('#ffe08a'), 0.75) +
        block(x - 8, y - 4, 16, 16, 4, '#4b2a12') +
        disc(x, y + 24, 15, 18, ['#ffe07a', '#ffc6a4', '#d3ec84'][i % 3]!) +
        disc(x - 5, y + 18, 4, 6, '#fffdf2')
      );
    }),
);

/**
 * Optional in a dress: everyday has neither this nor a pendant, so whoever shows them has to
 * expect undefined.
 */
const corner = (art: string) => picture([0, 0, 320, 260], art);
/**
 * The middle is x = 85, and ornaments are built around it. A cord that starts at y = 0 meets the
 * upper edge of the picture.
 */
const pendant = (art: string) => picture([0, 0, 170, 230], art);

// The seasons

const everyday: Dress = {
  sky: ['#ffd596', '#ffe9bd'],
  land: land(
    hills('#c3da8b', '#a5cb70', '#8bbb5a') +
      group(150, 700, 1.25, tree('leaf').art) +
      group(1470, 690, 1.35, tree('green').art),
  ),
  beam: { fill: ['#c98749', '#9c5c2b'], rim: '#6f3d19' },
  awning: awning('#f0694a', '#fff6e2'),
  frame: { fill: ground.wood, rim: rim.wood, light: '#efbd82', inner: '#8f5528' },
  motif: motif(
    '#f3d9ac',
    (c) =>
      path('M0 250Q240 210 520 240T976 220V300H0Z', c) +
      path('M120 240L230 96L340 240ZM230 96L206 240H254Z', c) +
      path('M700 236L760 120L820 236ZM800 232L850 150L900 232Z', c) +
      disc(470, 236, 40, 12, c) +
      path('M440 232Q470 150 500 232Z', c),
  ),
  sign: { fill: ground.sign, rim: rim.sign, light: '#ffd09a' },
};

/**
 * The sea is a plain block down to 720. The edge of the beach dips to about 716, so the sand just
 * covers the straight lower end; a higher end would leave a gap. The waves are staggered over
 * three rows, at 520, 566 and 612.
 */
const summer: Dress = {
  sky: ['#8fdcea', '#e6f8ee'],
  land: land(
    block(0, 470, 1600, 250, 0, fade('#43b7c4', '#8fe0dc')) +
      sum(9, (i) => line(`M${i * 190 + (i % 2) * 60} ${520 + (i % 3) * 46}q22 -14 44 0t44 0`, '#d8f7f2', 6)) +
      path('M0 690Q420 630 900 690T1600 670V900H0Z', '#fff3cf') +
      path('M0 716Q420 656 900 716T1600 696V900H0Z', '#ffe3a6') +
      path('M0 830Q620 760 1600 820V900H0Z', '#f8cf84') +
      palm(120, 760, 1.3) +
      palm(1480, 740, 1.4),
  ),
  beam: { fill: ['#f0c98a', '#cf9850'], rim: '#96662a' },
  awning: awning('#2fb0b4', '#fffaf0', '#ffd25e'),
  frame: { fill: ['#ffe0a0', '#e8b45a'], rim: '#a06f28', light: '#fff6da', inner: '#b98335' },
  motif: motif(
    '#f6dfae',
    (c) =>
      path('M0 210q61 -46 122 0t122 0t122 0t122 0t122 0t122 0t122 0t122 0V300H0Z', c, 0.7) +
      path('M0 250q61 -40 122 0t122 0t122 0t122 0t122 0t122 0t122 0t122 0V300H0Z', c),
  ),
  sign: { fill: ['#45c2bd', '#1c979d'], rim: '#0c5a62', light: '#b9f2ec' },
  corner: corner(
    frond(84, 120, 210, -22, tones.green) +
      frond(84, 120, 190, 8, tones.leaf) +
      frond(70, 120, 130, 98, tones.green) +
      frond(84, 120, 110, -72, tones.leaf) +
      blossom(80, 116, 104, tones.coral, 12) +
      blossom(144, 154, 72, tones.yellow, 40) +
      blossom(34, 176, 60, tones.pink, 20),
  ),
  pendant: pendant(
    line('M85 0V60', '#c98f3f', 5) +
      block(58, 50, 54, 150, 27, tones.coral[1]) +
      block(58, 50, 18, 150, 9, tones.coral[0]) +
      path('M58 108H112V122H58ZM58 132H112V142H58Z', tones.cream[0]) +
      blossom(85, 84, 34, tones.yellow),
  ),
};

/**
 * The fallen petals are scattered by multiplying and taking the remainder, so they lie the same
 * way at every start. For i = 5, x is 1985 % 1600 = 385 and y is 640 + 415 % 240 = 815. No petal's
 * foot lies above 640 or below 879.
 */
const sakura: Dress = {
  sky: ['#ffd3dc', '#fff3ea'],
  land: land(
    hills('#f7cfd2', '#dcd9a4', '#b9cf86') +
      group(150, 720, 1.5, tree('pink').art) +
      group(1460, 700, 1.6, tree('pink').art) +
      sum(26, (i) => petal((i * 397) % 1600, 640 + ((i * 83) % 240), i * 47, i % 3 ? '#ffc4d2' : '#fff0f3')),
  ),
  beam: { fill: ['#b9788a', '#8d4f63'], rim: '#5f2f42' },
  awning: awning('#f48fa9', '#fff7f5', '#ffd9e2'),
  frame: { fill: ['#ffd0db', '#f09cb2'], rim: '#a34a69', light: '#fff0f4', inner: '#c46683' },
  motif: motif('#fbd9d6', (c) =>
    sum(16, (i) => blossom((i * 149) % 976, 130 + ((i * 67) % 170), 50 + (i % 3) * 22, [c, c, '#fff0e6'], i * 31)),
  ),
  sign: { fill: ['#fb8dab', '#d9577f'], rim: '#8a2b4e', light: '#ffd6e1' },
  corner: corner(
    line('M0 66Q90 56 150 108T300 130M96 74Q120 40 170 34M60 66Q70 130 46 190', tones.bark[1], 13) +
      line('M0 62Q90 52 150 104', tones.bark[0], 5) +
      blossom(58, 64, 82, tones.pink, 10) +
      blossom(132, 96, 96, tones.pink, 44) +
      blossom(176, 34, 66, tones.pink, 20) +
      blossom(214, 118, 74, tones.pink, 70) +
      blossom(46, 170, 70, tones.pink, 30) +
      blossom(280, 130, 52, tones.pink, 5) +
      petal(120, 190, 60, '#ffb8c9') +
      petal(226, 196, 130, '#ffd0db') +
      petal(24, 244, 20, '#ffb8c9'),
  ),
  pendant: pendant(lantern(85, 110, 0.95, ['#fff7f0', '#ffdfe4', '#f3a9bb'], blossom(0, 0, 44, tones.pink))),
};

/**
 * Three discs 92 apart, the middle one 34 higher, each with a curl on it. All discs are painted
 * before the first curl, because a neighbouring disc would otherwise cover part of it. The whole
 * is 324 wide at a scale of 1.
 */
const cloud = (x: number, y: number, scale: number, fill: string, edge: string) =>
  group(
    x,
    y,
    scale,
    sum(3, (i) => disc((i - 1) * 92, i === 1 ? -34 : 0, 70, 70, fill)) +
      sum(3, (i) =>
        line(`M${(i - 1) * 92 - 46} ${i === 1 ? -30 : 4}a46 46 0 0 1 92 0a28 28 0 0 1 -56 0a14 14 0 0 1 28 0`, edge, 7),
      ),
  );

/**
 * Three rows of clouds from back to front, shifted sideways against each other. Clouds stand 210
 * apart but are at least 388 wide at these scales, so a row has no gaps, and the last one runs
 * over the lower edge of the picture.
 */
const newYear: Dress = {
  sky: ['#d8452f', '#ff9f6b'],
  land: land(
    sum(9, (i) => cloud(i * 210 - 20, 640 + (i % 2) * 40, 1.2, '#f7875a', '#ffd58a')) +
      sum(9, (i) => cloud(i * 210 + 80, 760 + (i % 2) * 30, 1.3, '#e8603f', '#ffcf6b')) +
      sum(9, (i) => cloud(i * 210 - 30, 880, 1.4, '#c93b2a', '#ffcf6b')) +
      lantern(130, 240, 1.7, ['#ff8d6b', '#e8432f', '#a82218']) +
      lantern(1470, 300, 1.7, ['#ff8d6b', '#e8432f', '#a82218']),
  ),
  beam: { fill: ['#b5372a', '#86201a'], rim: '#560f0c' },
  awning: awning('#d63a2c', '#f6b643', '#ffe7a3'),
  frame: { fill: ['#ec5a44', '#bb2d23'], rim: '#79140f', light: '#ffd470', inner: '#93231a' },
  motif: motif(
    '#f8d6a6',
    (c) => block(0, 250, 976, 50, 0, c) + sum(7, (i) => cloud(i * 160, 250 + (i % 2) * 24, 0.9, c, '#fdebcb')),
  ),
  sign: { fill: ['#ffc94f', '#ef9b22'], rim: '#97310b', light: '#fff1bd' },
  corner: corner(
    lantern(72, 104, 1.05, ['#ff9a76', '#ee4a35', '#a82218']) +
      lantern(190, 78, 0.8, ['#ff9a76', '#ee4a35', '#a82218']) +
      blossom(20, 176, 60, tones.coral, 10) +
      blossom(140, 160, 48, tones.coral, 40),
  ),
  pendant: pendant(
    line('M85 0V40', tones.yellow[2], 6) +
      group(
        85,
        84,
        1,
        block(-34, -34, 68, 68, 12, '#e8432f') +
          block(-24, -24, 48, 48, 8, '#ffcf6b') +
          block(-14, -14, 28, 28, 5, '#e8432f'),
        45,
      ) +
      disc(85, 140, 12, 12, tones.yellow[1]) +
      line('M72 154V206M85 154V218M98 154V206', '#e8432f', 9),
  ),
};

/**
 * x and y lie at the foot, and the tip is 330 units higher: at 760 with a scale of 1.5 it is at
 * 265. The darker path covers only the right side and must follow the same outline as the green
 * one. The snow comes last.
 */
const pine = (x: number, y: number, scale: number) =>
  group(
    x,
    y,
    scale,
    block(-14, -30, 28, 40, 4, tones.bark[1]) +
      path('M0 -330L70 -220H40L100 -120H60L130 -20H-130L-60 -120H-100L-40 -220H-70Z', '#3f8a5c') +
      path('M0 -330L70 -220H40L100 -120H60L130 -20H20Q60 -180 0 -330Z', '#2f7049') +
      path(
        'M0 -330L40 -268Q14 -276 0 -262Q-14 -276 -40 -268ZM-64 -176Q-30 -196 0 -172T64 -176L40 -220H-40ZM-96 -74Q-50 -96 0 -70T96 -74L60 -120H-60Z',
        '#ffffff',
        0.92,
      ),
  );

/**
 * The snowflakes are spread by remainders, like the petals of sakura: i = 4 lands at 1244, 132
 * with a radius of 7. They are painted before the hills, which hide the lowest of them.
 */
const christmas: Dress = {
  sky: ['#35538c', '#9dc0e2'],
  land: land(
    sum(40, (i) => disc((i * 311) % 1600, (i * 173) % 560, 5 + (i % 3) * 2, 5 + (i % 3) * 2, '#ffffff', 0.85)) +
      hills('#c4dcf0', '#e0eefa', '#fbfdff') +
      pine(150, 760, 1.5) +
      pine(1460, 740, 1.6),
  ),
  beam: { fill: ['#9a6238', '#6f4020'], rim: '#47240f' },
  awning: awning('#cf3f35', '#fbfdff', '#ffffff'),
  frame: { fill: ['#57a765', '#2f7644'], rim: '#174a2b', light: '#f7e6b0', inner: '#1f5a34' },
  motif: motif(
    '#dfe9e4',
    (c) =>
      path('M0 220Q200 150 470 210T976 190V300H0Z', c) +
      sum(5, (i) => path(`M${90 + i * 200} 90l52 70h-20l44 60h-152l44 -60h-20z`, c)),
  ),
  sign: { fill: ['#e9604f', '#c1362c'], rim: '#74150f', light: '#ffd0c2' },
  corner: corner(
    twig(60, 120, 190, -8) +
      twig(60, 116, 150, 18) +
      twig(60, 120, 110, 96) +
      twig(60, 120, 90, -58) +
      bauble(176, 150, 27, tones.yellow) +
      bauble(70, 200, 24, tones.blue) +
      path('M66 118Q10 70 6 116T66 130ZM66 118Q122 64 130 110T66 130Z', '#e9604f') +
      path('M60 124L24 190L50 182L62 204L70 130ZM72 124L112 184L88 182L80 206L62 130Z', '#c1362c') +
      disc(66, 122, 17, 16, '#f58070'),
  ),
  pendant: pendant(
    line('M85 0V76', tones.yellow[1], 5) +
      path('M85 66L103 108L148 112L113 141L124 186L85 162L46 186L57 141L22 112L67 108Z', '#ffd25e') +
      path('M85 66L103 108L148 112L113 141L124 186L85 162Z', '#f2ac35'),
  ),
};

/**
 * Five threads run from 0, 0, and each ring joins the same five end points, shrunk to 0.35, 0.6 or
 * 0.85. The first thread ends at 230, 16, so the ring at 0.6 starts at 138, 9.6. Moving the end of
 * a thread means moving its numbers in the rings as well.
 */
const web = (color: string) =>
  line('M0 0L230 16M0 0L196 84M0 0L130 150M0 0L60 200M0 0L6 220', color, 3.5) +
  [0.35, 0.6, 0.85]
    .map((r) =>
      line(
        `M${230 * r} ${16 * r}Q${190 * r} ${50 * r} ${196 * r} ${84 * r}Q${150 * r} ${104 * r} ${130 * r} ${150 * r}Q${84 * r} ${156 * r} ${60 * r} ${200 * r}Q${30 * r} ${192 * r} ${6 * r} ${220 * r}`,
        color,
        3.5,
      ),
    )
    .join('');

/**
 * The moon comes before the bats and hills, so both can pass in front of it. In the motif, the arc
 * that ends one unit beside its start draws an almost full ellipse; with equal ends SVG would draw
 * nothing.
 */
const halloween: Dress = {
  sky: ['#463272', '#d9805f'],
  land: land(
    disc(1330, 170, 110, 110, '#ffe9a8') +
      disc(1296, 150, 16, 16, '#f5d58a') +
      disc(1366, 200, 24, 24, '#f5d58a') +
      bat(1180, 260, 1, -10) +
      bat(240, 200, 1.2, 8) +
      hills('#8a5a8f', '#5f4384', '#43306b') +
      pumpkin(150, 770, 1.3) +
      pumpkin(1450, 760, 1.5),
  ),
  beam: { fill: ['#5d478c', '#3c2b66'], rim: '#231743' },
  awning: awning('#5b3f92', '#ff9a3c', '#2c1c55'),
  frame: { fill: ['#8466bd', '#523a8c'], rim: '#2c1c55', light: '#ffb257', inner: '#3d2a6e' },
  motif: motif(
    '#ecdcd6',
    (c) =>
      path('M0 240Q260 190 520 230T976 210V300H0Z', c) +
      sum(4, (i) => path(`M${90 + i * 250} 150a40 30 0 1 0 1 0zM${84 + i * 250} 154l4 -26h12l2 26z`, c)) +
      path('M620 230V110l40 -40l40 40V230ZM560 230V150l30 -30l30 30V230Z', c),
  ),
  sign: { fill: ['#ff9d3a', '#e36a17'], rim: '#7a2f05', light: '#ffd9a0' },
  corner: corner(group(34, 144, 0.62, web('#efe6ff')) + pumpkin(76, 130, 0.98) + bat(220, 52, 0.9, 10)),
  pendant: pendant(
    line('M85 0V110', '#efe6ff', 3.5) +
      line('M60 122L36 108L28 128M60 134L32 134L24 152M110 122L134 108L142 128M110 134L138 134L146 152', '#2c1c55', 6) +
      disc(85, 132, 32, 34, '#3d2a6e') +
      disc(75, 126, 8, 10, '#ffffff') +
      disc(96, 126, 8, 10, '#ffffff') +
      disc(77, 129, 4, 5, '#2c1c55') +
      disc(94, 129, 4, 5, '#2c1c55'),
  ),
};

/**
 * With satisfies, every entry is checked against Dress while the keys stay known by name, which
 * Season needs. Frame and TitleSign fall back on everyday when they get no look, so that key must
 * remain.
 */
export const dresses = { everyday, summer, sakura, newYear, christmas, halloween } satisfies Record<string, Dress>;
/**
 * Follows the keys above: a new entry there widens it by itself, and a renamed one breaks the
 * callers that still use the old name.
 */
export type Season = keyof typeof dresses;

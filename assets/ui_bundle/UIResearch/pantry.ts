// The table on which the research board and the merge game are played, and what stands on it.
import { emoji, Picture } from '@engine';
import { star } from '../../common_bundle/World/finish';
import { awning, blossoms, boards, foliage, glow } from '../../common_bundle/World/materials';
import {
  block,
  disc,
  line,
  path,
  picture,
  shadow,
  stamp,
  sum,
  type Tone,
  tones,
} from '../../common_bundle/World/paint';

/** Checked cloth, as large as the tallest screen. */
const cloth = ([light, main]: readonly [string, string], step = 120) =>
  new Picture(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1080 2400"><rect width="1080" height="2400" fill="${light}"/>${sum(
      9,
      (i) => `<rect x="${i * step}" width="${step / 2}" height="2400" fill="${main}" opacity=".42"/>`,
    )}${sum(20, (i) => `<rect y="${i * step}" width="1080" height="${step / 2}" fill="${main}" opacity=".42"/>`)}</svg>`,
    1080,
    2400,
  );
/**
 * The stripes fit the size: 9 * 120 = 1080 across and 20 * 120 = 2400 down. A different step would
 * need other counts than 9 and 20. Each stripe covers 42 percent, so where two cross the colour is
 * deeper, about 66 percent, and that makes the checks.
 */
export const kitchenCloth = cloth([tones.light[0], tones.teal[0]]);
/**
 * The cloth that MixGame hands to its Table.
 */
export const picnicCloth = cloth([tones.light[0], tones.ember[0]]);

/** Glass, 200 wide and 200 high; what is in it lies between the two pictures. */
export const jarBack = picture(
  [0, 0, 200, 210],
  shadow(100, 198, 190, 26) +
    block(14, 40, 172, 160, 44, tones.white[0], 0.75) +
    block(14, 40, 172, 160, 44, tones.water[0], 0.45),
);
/**
 * Drawn after the contents, so that the highlight, the rim and the wooden lid lie over them. The
 * outline runs from 14 to 186 and from 40 to 200 with corners of 44, exactly the edge of the glass
 * blocks in jarBack. Both pictures use the same box, so they have to be placed at the same spot
 * and size, and a new jar shape must be changed in both.
 */
export const jarFront = picture(
  [0, 0, 200, 210],
  line('M36 74V160', tones.white[0], 12, 0.85) +
    line(
      'M58 40H142A44 44 0 0 1 186 84V156A44 44 0 0 1 142 200H58A44 44 0 0 1 14 156V84A44 44 0 0 1 58 40Z',
      tones.white[0],
      8,
      0.95,
    ) +
    block(34, 14, 132, 34, 14, tones.wood[1]) +
    block(34, 14, 132, 12, 6, tones.wood[0]) +
    block(40, 40, 120, 9, 4, tones.wood[2]),
);

/** On the lids of the research board. */
export const emblem = picture(
  [-50, -50, 100, 100],
  path('M-36 20C-36 -14 -20 -26 0 -26C20 -26 36 -14 36 20Z', tones.white[0], 0.55) +
    disc(0, -31, 8, 8, tones.white[0], 0.55) +
    block(-44, 22, 88, 10, 5, tones.white[0], 0.55),
);
/**
 * A piece of drawing and not yet a picture, so that it can be joined to other pieces below. The
 * order counts: glow, then a white star of 38, then an orange one of 26, which leaves a white edge
 * showing.
 */
const golden = glow(0, 0, 76, tones.light[1], 0.9) + star(0, 2, 38, tones.white[0]) + star(0, 2, 26, tones.orange[0]);
/**
 * Just the star and its glow on a clear ground, to be laid over something else; goldenLid has the
 * same box and adds the lid beneath.
 */
export const marked = picture([-76, -76, 152, 152], golden);
/** The whole lid, for the rules. */
export const goldenLid = picture(
  [-76, -76, 152, 152],
  block(-75, -75, 150, 150, 32, tones.orange[2]) + block(-72, -72, 144, 136, 29, tones.yellow[1]) + golden,
);

// Where the props of the merge game come from

const crate = (tone: Tone, back: string, front: string) =>
  picture(
    [-110, -170, 220, 200],
    shadow(0, 14, 214, 40) +
      back +
      boards(-96, -64, 192, 80, 2, tones[tone]) +
      block(-100, -72, 200, 16, 8, tones[tone][0]) +
      line('M-84 -50V8M84 -50V8', tones[tone][2], 7) +
      front,
  );
/**
 * Gives `stamp` a default angle of 0. An x of 0 is the middle of the crate.
 */
const put = (icon: ReturnType<typeof emoji>, x: number, y: number, size: number, angle = 0) =>
  stamp(icon, x, y, size, angle);

/**
 * Each crate takes a back and a front drawing. The boards from -64 to 16 are painted between them,
 * so the lower ends of the back, such as the orchard's trunk that reaches -56, disappear behind
 * the wood, while the front lies on top of it. The box ends at -170 above, and the roof and awning
 * already reach -166, so nothing taller fits. MixGame takes the pictures by these keys; its button
 * BtnFisher uses `fishery`.
 */
export const generators = {
  farm: crate(
    'pine',
    path('M-84 -66V-120L0 -166L84 -120V-66Z', tones.coral[1]) +
      path('M0 -166L84 -120V-66H30Q50 -110 0 -166Z', tones.coral[2], 0.5) +
      line('M-96 -114L0 -166L96 -114', tones.cream[0], 13) +
      disc(0, -98, 30, 32, tones.bark[2]) +
      put(emoji('chicken'), 0, -92, 74),
    put(emoji('egg'), -44, -24, 42, -10) + put(emoji('egg'), 0, -22, 46) + put(emoji('egg'), 44, -24, 42, 12),
  ),
  vegetable: crate(
    'wood',
    put(emoji('leafy-green'), -54, -92, 90, -14) +
      put(emoji('ear-of-corn'), 6, -102, 96, 6) +
      put(emoji('carrot'), 58, -92, 88, 16),
    blossoms(
      [
        [-60, -22],
        [60, -22],
      ],
      'lime',
      9,
    ) + put(emoji('seedling'), 0, -24, 58),
  ),
  fishery: crate(
    'blue',
    awning(-100, -166, 200, 58, 6, tones.blue) +
      block(-90, -112, 10, 50, 4, tones.wood[2]) +
      block(80, -112, 10, 50, 4, tones.wood[2]) +
      put(emoji('fish'), -42, -84, 76, -24) +
      put(emoji('crab'), 40, -84, 74, 8),
    put(emoji('spiral-shell'), 0, -24, 54),
  ),
  orchard: crate(
    'orange',
    block(-10, -96, 20, 40, 6, tones.bark[1]) +
      foliage([
        [-44, -104, 38],
        [44, -104, 38],
        [0, -126, 42],
        [0, -96, 38],
      ]) +
      put(emoji('red-apple'), -42, -104, 40) +
      put(emoji('peach'), 4, -130, 40) +
      put(emoji('red-apple'), 44, -100, 40),
    put(emoji('cherries'), 0, -24, 58),
  ),
};

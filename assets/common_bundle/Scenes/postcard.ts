/*
 * Sets a finished scene into a frame, either a tilted card with a stamp or a wooden board for the
 * jigsaw. Both hand `later` a box and a function, so the scene is built only when that function
 * runs. The nested svg cuts off what reaches beyond the frame. `framed` shows its view at full
 * size, moved down by 40.
 */
import type { Picture } from '@engine';
import { later } from '../World/later';
import { block, disc, group, line, shadow, sum, tones } from '../World/paint';
import { cuts, scene } from './scene';

const [left, top, width, height] = cuts.card;
/**
 * Taken from `scene` itself, so a change to its parameters carries over to both pictures.
 */
type View = Parameters<typeof scene>;

/**
 * Trims 20 from the left, right and top of the card's cut and 40 from the bottom. `slice` fills
 * the whole 920 by 660 and crops what is left over, rather than leaving bare strips.
 */
const cut = (view: View) =>
  `<svg x="-460" y="-330" width="920" height="660" viewBox="${left + 20} ${top + 20} ${width - 40} ${height - 60}" preserveAspectRatio="xMidYMid slice">${scene(...view)}</svg>`;

/** Sent home from a journey: with a white edge, a stamp and a postmark. */
export const postcard = (...view: View): Picture =>
  later([-520, -520, 1040, 1040], () =>
    group(
      0,
      0,
      1,
      shadow(0, 372, 960, 90) +
        block(-490, -350, 980, 720, 28, tones.cream[2]) +
        block(-490, -360, 980, 720, 28, '#fffdf6') +
        cut(view) +
        group(
          370,
          -238,
          1,
          block(-86, -104, 172, 208, 10, '#fffdf6') +
            sum(7, (i) => disc(-86, -90 + i * 30, 10, 10, '#fffdf6') + disc(86, -90 + i * 30, 10, 10, '#fffdf6')) +
            block(-66, -84, 132, 168, 6, tones.coral[1]) +
            disc(0, -6, 48, 48, tones.yellow[0]) +
            line('M-46 52H46', tones.cream[0], 12),
          6,
        ) +
        line('M170 -286q26 -20 52 0t52 0M166 -240q26 -20 52 0t52 0M170 -194q26 -20 52 0t52 0', '#5a3b66', 9, 0.6),
      -4,
    ),
  );

/** The picture of a jigsaw when it is done. `before`: who stands in the view. */
export const framed = (view: View, before: () => string = () => ''): Picture =>
  later(
    [-500, -500, 1000, 1000],
    () =>
      block(-490, -480, 980, 980, 50, tones.wood[2]) +
      block(-490, -490, 980, 980, 50, tones.wood[1]) +
      block(-470, -484, 940, 18, 9, tones.wood[0]) +
      `<svg x="-430" y="-430" width="860" height="860" viewBox="-430 -470 860 860">${scene(...view)}${before()}</svg>`,
  );

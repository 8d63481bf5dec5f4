/*
 * Builds a village view for one season out of parts ordered from far to near: peaks and woods, two
 * houses, the ground with its path, a third house, a lamp post and the firs in front. The houses
 * and the lamp post go to `together` as they are, while plain strings pass through `dark` first.
 */
import { block, disc, group, line, path, shadow, tones } from '../World/paint';
import {
  dark,
  fir,
  ground,
  hill,
  house,
  type Lit,
  lampPost,
  peak,
  placed,
  rocks,
  together,
  white,
  woods,
} from './parts';
import type { Land } from './weather';

export const snowVillage = (land: Land): Lit => {
  // All three houses take their snow from this object; two of them spread it and add `floors: 2`.
  const snowy = { isWhite: land.isWhite };
  // The ground comes before the house at y 250, which the path would otherwise be painted over.
  // Without snow the snowman is an empty string, because the pieces are joined with + and a
  // `false` would end up as text in the picture.
  return together(
    dark(
      peak(-330, 20, 1.25, rocks) +
        peak(270, 20, 1.5, rocks) +
        peak(-20, 20, 0.95, rocks) +
        hill(20, 70, land.hills[1]) +
        woods(30, land) +
        hill(80, 60, land.hills[2]) +
        fir(-430, 120, 1, land.isWhite) +
        fir(440, 110, 1.1, land.isWhite) +
        fir(90, 84, 0.7, land.isWhite),
    ),
    placed(-210, 140, 1.05, house(tones.pine, tones.coral, snowy)),
    placed(250, 140, 1.1, house(tones.coral, tones.bark, { ...snowy, floors: 2 })),
    dark(
      ground(140, land) +
        path(
          'M-60 150Q10 190 -50 260Q-160 360 0 470Q180 600 20 800Q-60 960 0 1200H340Q200 960 280 800Q420 560 190 430Q90 350 130 260Q150 190 60 150Z',
          land.isWhite ? '#fdfefe' : '#f2d89f',
        ),
    ),
    placed(20, 250, 1.35, house(tones.wood, tones.teal, { ...snowy, floors: 2 })),
    lampPost(170, 330, 1.1),
    dark(
      fir(-370, 380, 1.5, land.isWhite) +
        fir(420, 430, 1.7, land.isWhite) +
        // somebody built him
        (land.isWhite
          ? group(
              -160,
              400,
              1,
              shadow(0, 0, 130, 30) +
                disc(0, -38, 52, 46, white[2]) +
                disc(-3, -42, 49, 43, '#ffffff') +
                disc(0, -108, 36, 34, white[2]) +
                disc(-2, -111, 34, 32, '#ffffff') +
                path('M-30 -88Q0 -72 32 -88L30 -76Q14 -70 16 -40L2 -42Q6 -66 -2 -72Q-20 -72 -30 -80Z', tones.coral[1]) +
                disc(-10, -116, 4, 5, '#43271a') +
                disc(12, -116, 4, 5, '#43271a') +
                path('M0 -110L34 -102L0 -100Z', tones.orange[1]) +
                block(-26, -146, 52, 9, 4, tones.navy[2]) +
                block(-18, -178, 36, 36, 5, tones.navy[1]) +
                block(-18, -154, 36, 8, 0, tones.yellow[1]) +
                line('M-48 -56L-86 -86M48 -58L84 -92', tones.bark[1], 6),
            )
          : ''),
    ),
  );
};

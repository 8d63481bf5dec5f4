/*
 * Draws a small theatre from the backdrop forward: light, floor, performers, prop, curtains,
 * footlights and, for a loved act, hearts and confetti. It is all built inside the function given
 * to `later`, as one sum of strings whose order decides what lies in front.
 */
import type { Picture } from '@engine';
import { later } from '../World/later';
import type { Look } from '../World/look';
import { each } from '../World/materials';
import { block, disc, fade, path, shadow, shine, stamp, sum, type Tones, tones } from '../World/paint';
import { figure } from './cast';

/** An act on the stage: who performs, and with what. `isLoved`: the applause at its end. */
export const act = (performers: readonly Look[], prop: Picture, t: Tones, isLoved = false): Picture =>
  later([-180, -260, 360, 300], () => {
    const gap = 96;
    // Centres the row on x 0: one performer stands at 0, two at -48 and 48, three at -96, 0 and
    // 96.
    const from = (-gap * (performers.length - 1)) / 2;
    // A strip of curtain, darker on its right 45 percent. Four of width 15 cover -180 to -120,
    // four more 120 to 180.
    const fold = (x: number, width: number) =>
      block(x, -270, width, 268, 0, t[1]) + block(x + width * 0.55, -270, width * 0.45, 268, 0, t[2], 0.75);
    // A single performer has the prop beside him at 76, -62; with more of them it moves to the
    // middle, high up at 0, -196.
    return (
      block(-180, -260, 360, 300, 0, fade('#3d2f5c', '#6f4f7d')) +
      path('M-30 -260L-130 0H130L30 -260Z', '#fff3b8', 0.22) +
      disc(0, -90, 170, 150, shine('#ffe9a8'), 0.5) +
      block(-180, -4, 360, 50, 0, fade(tones.wood[0], tones.wood[2])) +
      disc(0, 4, 126, 17, '#fff3c4', 0.55) +
      shadow(0, 4, 150, 20) +
      performers.map((look, i) => figure(look, from + i * gap, 6, 0.9, i > 0)).join('') +
      stamp(prop, performers.length > 1 ? 0 : 76, performers.length > 1 ? -196 : -62, 72, 6) +
      sum(4, (i) => fold(-180 + i * 15, 15)) +
      sum(4, (i) => fold(120 + i * 15, 15)) +
      sum(8, (i) => path(`M${-180 + i * 45} -260h45v28a22.500 26 0 0 1 -45 0z`, t[i % 2 ? 1 : 2])) +
      block(-180, -262, 360, 9, 0, tones.yellow[1]) +
      sum(9, (i) => disc(-160 + i * 40, 26, 10, 8, tones.yellow[1]) + disc(-160 + i * 40, 24, 6, 5, '#fffbe0')) +
      (isLoved
        ? each(
            [
              [-96, -190],
              [-60, -130],
              [92, -180],
              [60, -214],
              [-108, -80],
              [112, -100],
              [-20, -220],
              [24, -160],
            ],
            (x, y, i) =>
              i % 2
                ? disc(x, y, 6, 6, [tones.pink[1], tones.teal[0], tones.yellow[1]][i % 3]!)
                : path(`M${x} ${y + 14}q-20 -13 -15 -24q7 -9 15 0q8 -9 15 0q5 11 -15 24z`, tones.coral[1]),
          )
        : '')
    );
  });

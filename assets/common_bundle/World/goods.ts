// Goods of shops and bags: heaps that grow with their amount, baskets, cards, souvenirs. Each stands at 0, 0 and is 88 wide and high.
import type { Picture } from '@engine';
import { later } from './later';
import { each, glow, type Spots } from './materials';
import { type Box, block, disc, fade, group, line, path, shadow, stamp, sum, type Tones, tones } from './paint';

/**
 * Goods stand with their foot at y 0. The box leaves 8 below for the shadow and 92 above, and with
 * 50 on each side it keeps a small margin around a drawing 88 wide. Art beyond it may be cut off.
 */
const goodsBox: Box = [-50, -92, 100, 100];
/**
 * Takes a function and not the finished art, so the moment of drawing is left to later. What draw
 * reads should therefore still hold when it runs.
 */
export const goods = (draw: () => string): Picture => later(goodsBox, draw);

/**
 * A star with four points, reaching 12 from its middle before size scales it. At size 0.7 it
 * reaches 8.4.
 */
const sparkle = (x: number, y: number, size: number) =>
  group(
    x,
    y,
    size,
    path('M0 -12Q1.500 -1.500 12 0Q1.500 1.500 0 12Q-1.500 1.500 -12 0Q-1.500 -1.500 0 -12Z', '#fffbe0'),
  );

/**
 * The tilt comes from the index, so a heap looks the same each time it is drawn. The first five
 * pieces lean -22, 15, 8, 1 and -6 degrees, and the range is -22 to 21. Later spots cover earlier
 * ones, so the lists name the pieces at the back first.
 */
const heaped = (item: Picture, spots: Spots, size: number) =>
  each(spots, (x, y, i) => stamp(item, x, y, size, ((i * 37) % 44) - 22));

/**
 * The body is painted dark and then in the main tone, a little narrower on the right, which leaves
 * a shaded side. The item appears once more on the round label. The sack has no opening: pieces
 * that should look out of it must be painted before it.
 */
const sack = ([light, main, dark]: Tones, item: Picture) =>
  path('M-24 -52Q-44 -30 -42 -10Q-40 4 -22 4H22Q40 4 42 -10Q44 -30 24 -52Z', dark) +
  path('M-24 -52Q-44 -30 -42 -12Q-40 0 -22 0H12Q30 -2 31 -14Q32 -32 16 -52Z', main) +
  path('M-30 -58Q-20 -50 0 -50Q20 -50 30 -58Q30 -46 22 -42Q0 -38 -22 -42Q-30 -46 -30 -58Z', light) +
  line('M-23 -43Q0 -38 23 -43', tones.yellow[1], 5) +
  disc(0, -20, 17, 17, tones.cream[0]) +
  stamp(item, 0, -20, 26);

/**
 * A finished string, built once while the module loads, as are chest and lid. It covers y -38 to
 * 4, so goods painted before it are hidden from -38 down and seem to lie inside.
 */
const crate =
  block(-42, -36, 84, 40, 5, tones.wood[2]) +
  block(-42, -38, 84, 38, 5, tones.wood[1]) +
  line('M-38 -25H38M-38 -12H38', tones.wood[2], 2.6) +
  block(-42, -38, 12, 38, 3, tones.wood[0]) +
  block(30, -38, 12, 38, 3, tones.pine[2]) +
  line('M-26 -34L26 -4', tones.wood[0], 7);

/**
 * The front half of the treasure chest. It is kept apart from the lid because the goods have to be
 * painted between the two.
 */
const chest =
  block(-44, -34, 88, 38, 7, tones.coral[2]) +
  block(-44, -36, 88, 36, 7, tones.coral[1]) +
  block(-44, -36, 88, 9, 4, tones.yellow[1]) +
  block(-34, -36, 10, 38, 2, tones.yellow[1]) +
  block(24, -36, 10, 38, 2, tones.yellow[2]) +
  block(-10, -34, 20, 21, 5, tones.yellow[0]) +
  disc(0, -25, 3.6, 4.6, tones.bark[2]);
/**
 * The open lid behind the goods, with a dark inside. It ends at y -48 and the chest begins at -36,
 * so the pieces in pile have to fill the strip between them, which those around y -44 do.
 */
const lid =
  path('M-44 -58Q-44 -86 -24 -86H24Q44 -86 44 -58V-48H-44Z', tones.coral[2]) +
  path('M-38 -56Q-38 -79 -22 -80H22Q38 -79 38 -56V-48H-38Z', '#7a2c22') +
  line('M-44 -56Q-44 -86 -24 -86H24Q44 -86 44 -56', tones.yellow[1], 5);

/**
 * The type keeps callers to seven steps. It is checked at compile time; a number from outside it
 * that still gets through lands in the default branch of pile and shows the biggest treasure.
 */
export type Amount = 1 | 2 | 3 | 4 | 5 | 6 | 7;
/** From one piece to a treasure: whoever pays more sees more. `t`: the colour of its sack. */
export function pile(item: Picture, amount: Amount, t: Tones = tones.coral): string {
  // The shadow widens with the amount, from 60 to 110, while its height stays 16. It comes before
  // the goods in each branch, so it lies beneath them.
  const ground = (width: number) => shadow(0, 1, width, 16);
  // Every branch returns, so none falls through into the next. The amount is a step and not a
  // count of pieces: 2 shows three of them and 3 shows eight. The tones in t matter for 4 alone,
  // where the sack is.
  switch (amount) {
    // A single piece stands upright and large, without the tilt that heaped would give it.
    case 1:
      return ground(60) + stamp(item, 0, -34, 66);
    // One piece at the back and two before it. At 46 each they overlap and read as one heap.
    case 2:
      return (
        ground(84) +
        heaped(
          item,
          [
            [0, -54],
            [-21, -23],
            [21, -22],
          ],
          46,
        )
      );
    // Eight smaller pieces in a pyramid, listed from the top, which is farthest back, down to the
    // two in front. More pieces need a smaller size to stay inside goodsBox.
    case 3:
      return (
        ground(96) +
        heaped(
          item,
          [
            [-4, -68],
            [-21, -48],
            [18, -50],
            [-31, -20],
            [0, -30],
            [31, -20],
            [-14, -11],
            [15, -10],
          ],
          37,
        )
      );
    // Four pieces go before the sack, so its collar covers their lower ends: the one at y -58 with
    // size 31 reaches down to about -42, while the collar begins at about -58. The two after the
    // sack lie on the ground at its sides.
    case 4:
      return (
        ground(100) +
        heaped(
          item,
          [
            [-13, -62],
            [13, -64],
            [0, -74],
            [0, -58],
          ],
          31,
        ) +
        sack(t, item) +
        heaped(
          item,
          [
            [-38, -6],
            [38, -5],
          ],
          24,
        )
      );
    // All nine pieces are painted before the crate. The lowest, at y -42 with size 31, reach down
    // to about -26, behind the front edge that starts at -38.
    case 5:
      return (
        ground(104) +
        heaped(
          item,
          [
            [-12, -70],
            [12, -72],
            [-28, -56],
            [28, -56],
            [0, -60],
            [-16, -47],
            [16, -46],
            [-32, -42],
            [33, -42],
          ],
          31,
        ) +
        crate
      );
    // The order makes the chest look open and full: lid at the back, goods in between, chest in
    // front. With the chest first, the pieces would lie on its front.
    case 6:
      return (
        ground(106) +
        lid +
        heaped(
          item,
          [
            [-24, -58],
            [0, -64],
            [24, -58],
            [-12, -48],
            [13, -48],
            [-33, -44],
            [33, -44],
          ],
          30,
        ) +
        chest +
        sparkle(-36, -80, 0.7)
      );
    // Stands for 7. The glow comes first so that it shines from behind. Nine pieces fill the
    // chest, seven smaller ones of size 23 lie before it, and the sparkles come last. Being the
    // default, it also makes sure that pile returns a string for an unexpected amount.
    default:
      return (
        glow(0, -46, 54, '#fff0a8', 0.95) +
        ground(110) +
        lid +
        heaped(
          item,
          [
            [-12, -76],
            [14, -78],
            [-26, -62],
            [27, -62],
            [1, -66],
            [-14, -50],
            [15, -50],
            [-34, -45],
            [34, -45],
          ],
          30,
        ) +
        chest +
        heaped(
          item,
          [
            [-40, -16],
            [40, -15],
            [-28, -4],
            [29, -3],
            [-44, -2],
            [45, -1],
            [0, -2],
          ],
          23,
        ) +
        sparkle(-38, -80, 0.9) +
        sparkle(41, -74, 0.7) +
        sparkle(3, -90, 0.5)
      );
  }
}

/** What the market has: `food` looks out of the basket, the last ones in front. */
export const basket = (food: readonly Picture[], [light, main, dark]: Tones = tones.wood) =>
  shadow(0, 1, 100, 16) +
  line('M-36 -34Q-34 -86 0 -86Q34 -86 36 -34', dark, 7) +
  line('M-36 -35Q-34 -85 0 -85Q34 -85 36 -35', main, 3.5) +
  food
    .map((picture, i) =>
      stamp(
        picture,
        [-19, 20, 0, -26, 27][i % 5]!,
        [-57, -58, -52, -42, -42][i % 5]!,
        [42, 42, 46, 30, 30][i % 5]!,
        [-14, 14, 0, -20, 20][i % 5]!,
      ),
    )
    .join('') +
  path('M-44 -34H44L34 -1Q33 4 27 4H-27Q-33 4 -34 -1Z', dark) +
  path('M-44 -34H32L25 -4Q24 0 19 0H-27Q-33 0 -34 -4Z', main) +
  line('M-38 -19H38M-35 -8H35M-28 -30L-22 1M-12 -30L-9 1M4 -30L4 1M20 -30L17 1', dark, 2.4, 0.6) +
  block(-47, -40, 94, 10, 5, light) +
  line('M-40 -35H40', main, 2.4);

/** A member's card with what it gives. */
export const memberCard = (hero: Picture, [light, main, dark]: Tones) =>
  shadow(0, 2, 92, 16) +
  group(
    0,
    -42,
    1,
    block(-45, -27, 90, 62, 11, dark) +
      block(-45, -31, 90, 62, 11, tones.yellow[1]) +
      block(-41, -27, 82, 54, 8, fade(light, main)) +
      path('M-41 8Q-10 -12 41 6V19Q41 27 33 27H-33Q-41 27 -41 19Z', dark, 0.45) +
      block(-34, -20, 19, 14, 4, tones.yellow[0]) +
      line('M-34 -13h19M-25 -20v14', tones.yellow[2], 1.8) +
      line('M-33 17H-12', '#ffffff', 4.5, 0.75),
    -9,
  ) +
  stamp(hero, 13, -47, 60, 5) +
  sparkle(-39, -76, 0.8);

/** Brought home from a journey, in a glass ball. `ground`: what lies there; snow flies over white. */
export const globe = (hero: Picture, [light, main, dark]: Tones, ground = '#ffffff') =>
  shadow(0, 2, 84, 16) +
  disc(0, -50, 39, 39, '#8fb9cf') +
  disc(0, -50, 36.5, 36.5, fade('#8ccaf0', '#eef9ff')) +
  path('M-35 -41Q-12 -54 8 -43Q24 -36 35 -44Q31 -14 0 -13Q-30 -14 -35 -41Z', ground) +
  stamp(hero, 0, -49, 47) +
  each(
    [
      [-24, -64],
      [-9, -78],
      [14, -76],
      [25, -60],
      [-27, -45],
      [27, -42],
      [2, -20],
    ],
    (x, y) => disc(x, y, 2.4, 2.4, '#ffffff'),
  ) +
  path('M-27 -71Q-18 -84 -3 -85Q-16 -76 -21 -63Z', '#ffffff', 0.85) +
  path('M-29 -21Q0 -8 29 -21L36 -1Q37 5 30 5H-30Q-37 5 -36 -1Z', dark) +
  path('M-29 -21Q0 -8 29 -21L33 -5Q34 0 27 0H-30Q-36 0 -35 -5Z', main) +
  line('M-28 -17Q0 -5 28 -17', light, 3.4) +
  block(-13, -8, 26, 6, 3, tones.yellow[0]);

/** Someone's own drawing of an act, bound with a ribbon. */
export const notes = (hero: Picture, [, main, dark]: Tones) =>
  shadow(0, 2, 84, 16) +
  group(
    0,
    -42,
    1,
    block(-31, -40, 62, 82, 6, tones.cream[2]) +
      block(-31, -43, 62, 82, 6, '#fffaf0') +
      line('M-22 18H22M-22 26H22M-22 34H10', tones.cream[2], 3) +
      disc(-12, 29, 4, 3.2, dark) +
      line('M-8.500 28V13L6 10V24', dark, 2.6) +
      disc(2, 25, 4, 3.2, dark),
    -7,
  ) +
  stamp(hero, -5, -58, 42, -7) +
  path('M16 -90L33 -88L29 -52L21 -60L11 -54Z', main) +
  path('M27 -89L33 -88L29 -52L24 -57Z', dark);

/** An envelope from which something looks. */
export const letterWith = (hero: Picture, [light, main, dark]: Tones = tones.coral) =>
  shadow(0, 2, 92, 16) +
  path('M-42 -46L0 -74L42 -46Z', dark) +
  stamp(hero, 0, -58, 54) +
  path('M-42 -46V-2Q-42 4 -36 4H36Q42 4 42 -2V-46L0 -18Z', tones.cream[2]) +
  path('M-42 -46V-5Q-42 0 -36 0H36Q42 0 42 -5V-46L0 -20Z', tones.cream[0]) +
  line('M-39 -2L-8 -24M39 -2L8 -24', tones.cream[2], 2.6) +
  disc(0, -17, 10, 10, main) +
  group(0, -17, 0.5, path('M0 10Q-14 0 -11 -7Q-6 -12 0 -5Q6 -12 11 -7Q14 0 0 10Z', light));

/** Sheets of a calendar, so many days a row. */
export const calendar = (days: number, t: Tones = tones.coral) =>
  shadow(0, 2, 92, 16) +
  block(-38, -70, 76, 74, 9, t[2]) +
  block(-38, -74, 76, 74, 9, '#fffaf0') +
  path('M-38 -52V-65Q-38 -74 -29 -74H29Q38 -74 38 -65V-52Z', t[1]) +
  line('M-20 -80V-66M20 -80V-66', tones.metal[2], 5) +
  sum(days, (i) =>
    block(-31 + (i % 5) * 13, -46 + Math.floor(i / 5) * 14, 10, 10, 3, i === days - 1 ? t[1] : tones.cream[2]),
  ) +
  group(
    -31 + ((days - 1) % 5) * 13 + 5,
    -41 + Math.floor((days - 1) / 5) * 14,
    0.5,
    line('M-6 0L-1 5L7 -6', '#ffffff', 5),
  );

/** What somebody or something does, or gets: a small sign before it. */
export const withSign = (hero: Picture, sign: Picture) =>
  stamp(hero, -6, -48, 82) +
  disc(27, -16, 23, 23, tones.cream[2]) +
  disc(27, -18, 23, 23, '#fffdf6') +
  stamp(sign, 27, -18, 33);

/** A sheet about somebody who wants to work here. */
export const resume = (who: Picture) =>
  shadow(0, 2, 84, 16) +
  group(
    0,
    -42,
    1,
    block(-33, -43, 66, 90, 7, tones.wood[1]) +
      block(-28, -38, 56, 78, 4, '#fffaf0') +
      block(-14, -48, 28, 13, 5, tones.metal[1]) +
      block(-22, -30, 30, 32, 5, tones.blue[0]) +
      line('M13 -24H23M13 -15H23M13 -6H20M-21 12H22M-21 21H22M-21 30H6', tones.cream[2], 4),
    -5,
  ) +
  stamp(who, -9, -57, 32, -5);

/** Something useful, wrapped for one room. */
export const parcel = (hero: Picture, [light, main, dark]: Tones) =>
  shadow(0, 2, 96, 16) +
  stamp(hero, 0, -65, 50) +
  path('M-40 -52L-46 -38H46L40 -52Z', dark) +
  block(-42, -46, 84, 50, 7, tones.wood[2]) +
  block(-42, -48, 84, 48, 7, tones.pine[1]) +
  block(-42, -48, 84, 11, 5, tones.pine[0]) +
  block(-9, -48, 18, 50, 2, main) +
  block(3, -48, 6, 50, 2, dark) +
  path('M0 -44Q-24 -60 -25 -45Q-24 -33 0 -42Q24 -33 25 -45Q24 -60 0 -44Z', light) +
  disc(0, -43, 6, 6, dark);

/** Something strong that a dish needs a pinch of. */
export const jar = (hero: Picture, [light, main, dark]: Tones) =>
  shadow(0, 2, 80, 16) +
  path('M-32 -52Q-38 -48 -38 -38V-6Q-38 4 -28 4H28Q38 4 38 -6V-38Q38 -48 32 -52Z', dark) +
  path('M-32 -54Q-38 -50 -38 -40V-8Q-38 1 -28 1H20Q30 1 30 -8V-40Q30 -50 24 -54Z', main) +
  path('M-32 -54Q-38 -50 -38 -40V-34Q0 -26 38 -34V-40Q38 -50 32 -54Z', '#ffffff', 0.45) +
  block(-32, -72, 64, 20, 7, tones.wood[2]) +
  block(-32, -74, 64, 17, 7, tones.wood[0]) +
  disc(0, -22, 24, 21, '#fffaf0') +
  stamp(hero, 0, -22, 33) +
  line('M-31 -42V-12', light, 5, 0.9);

/** A meal to take along. `dish`: a picture of it. */
export const lunch = (dish: Picture, [light, main, dark]: Tones) =>
  shadow(0, 2, 100, 16) +
  stamp(dish, 0, -47, 82) +
  path('M-44 -22Q-20 -10 0 -16Q20 -10 44 -22L34 0Q30 5 22 5H-22Q-30 5 -34 0Z', dark) +
  path('M-44 -24Q-20 -12 0 -18Q20 -12 44 -24L31 -3Q26 1 18 1H-22Q-30 1 -34 -3Z', main) +
  path('M0 -9Q-26 -24 -27 -9Q-26 2 0 -7Q26 2 27 -9Q26 -24 0 -9Z', light) +
  disc(0, -9, 6, 5.5, dark) +
  each(
    [
      [-27, -14],
      [26, -13],
      [-17, -4],
      [15, -3],
    ],
    (x, y) => disc(x, y, 2.6, 2.6, light),
  );

/** Money of another kind: `face` says which. */
export const token = (face: Picture, [light, main, dark]: Tones, hasHole = false) =>
  disc(0, -40, 42, 42, dark) +
  disc(-1, -43, 40, 40, main) +
  disc(-1, -43, 33, 33, dark) +
  disc(-1, -42, 32, 32, hasHole ? main : light) +
  (hasHole
    ? block(-11, -53, 20, 20, 3, dark) +
      block(-9, -50, 18, 17, 2, '#7a4a26') +
      line('M-1 -70v10M-1 -26v10M-28 -43h10M16 -43h10', dark, 5)
    : stamp(face, -1, -43, 46)) +
  line('M-31 -58A36 36 0 0 1 -14 -75', '#ffffff', 4.5, 0.8);

/**
 * The handles and the spout come before the body, which hides where they are fixed. The body is
 * open at the top: a disc for the rim, then a slightly narrower one for the water. A drop starts 8
 * above its spot as a point and ends 4 below it, so it is 12 high.
 */
export const wateringCan =
  shadow(0, 2, 92, 16) +
  line('M-16 -54Q8 -96 30 -52', tones.teal[2], 7) +
  line('M28 -40Q50 -36 36 -12', tones.teal[2], 7) +
  path('M-22 -16L-44 -56L-36 -60L-16 -36Z', tones.teal[1]) +
  path('M-50 -52L-32 -66L-28 -60L-46 -46Z', tones.teal[0]) +
  path('M-22 -52H30L34 -2Q34 4 28 4H-20Q-26 4 -26 -2Z', tones.teal[2]) +
  path('M-22 -54H22L26 -4Q26 1 20 1H-20Q-26 1 -26 -4Z', tones.teal[1]) +
  disc(4, -53, 26, 6, tones.teal[0]) +
  disc(4, -52, 21, 4, tones.blue[1]) +
  line('M-15 -42L-17 -12', tones.teal[0], 4.5) +
  each(
    [
      [-47, -34],
      [-38, -24],
      [-46, -16],
    ],
    (x, y) => path(`M${x} ${y - 8}q7 9 0 12q-7 -3 0 -12z`, tones.blue[1]),
  );

/**
 * Has to stay above goldenFork and goldenBowl. Both are built while the module loads, and reading
 * these names earlier would throw.
 */
const [goldLight, gold, goldDark] = tones.yellow;
/**
 * Drawn upright around the neck of the fork, then turned by 24 degrees and moved up by 42 as a
 * whole. The gold handle is narrower than the dark one and 1 to the left, which leaves a rim of 1
 * on the left and 3 on the right. The sparkles stand outside the group and so are not turned.
 */
export const goldenFork =
  group(
    0,
    -42,
    1,
    line('M0 0V42', goldDark, 13) +
      line('M-1 0V41', gold, 9) +
      path(
        'M-20 -46V-22Q-20 4 0 4Q20 4 20 -22V-46Q14 -50 11 -46V-22Q6 -18 5 -22V-47Q0 -51 -5 -47V-22Q-6 -18 -11 -22V-46Q-14 -50 -20 -46Z',
        goldDark,
      ) +
      path(
        'M-20 -48V-24Q-20 1 -1 1Q17 1 17 -24V-48Q13 -51 11 -48V-20H5V-49Q0 -52 -5 -49V-20H-11V-48Q-15 -51 -20 -48Z',
        gold,
      ) +
      line('M-15 -42V-22M-2 8V34', goldLight, 3),
    24,
  ) +
  sparkle(-28, -74, 0.9) +
  sparkle(30, -20, 0.7);

/**
 * The white mound is painted before the bowl, whose edge at y -44 hides the bottom of the mound at
 * -40. The flecks on it turn by three times their x: the one at -18 by -54 degrees, the one at 18
 * by 54, so they lean away from the middle on both sides.
 */
export const goldenBowl =
  shadow(0, 2, 88, 16) +
  path('M-36 -40Q-34 -76 0 -78Q34 -76 36 -40Z', tones.white[2]) +
  path('M-36 -42Q-34 -76 -2 -78Q26 -76 28 -42Z', '#ffffff') +
  each(
    [
      [-18, -54],
      [-4, -66],
      [10, -56],
      [-8, -48],
      [18, -46],
    ],
    (x, y) => group(x, y, 1, disc(0, 0, 4.2, 2.2, tones.white[2]), x * 3),
  ) +
  path('M-44 -44H44Q42 -6 18 -2V4H-18V-2Q-42 -6 -44 -44Z', goldDark) +
  path('M-44 -45H34Q32 -8 8 -4L-18 -3Q-42 -8 -44 -45Z', gold) +
  line('M-40 -40H40', goldLight, 5) +
  line('M-33 -28Q-30 -16 -22 -11', '#fffbe0', 4) +
  sparkle(36, -74, 0.8);

/** `count` crystals on a rock. */
export const crystals = (count: number) =>
  shadow(0, 2, 90, 16) +
  (
    [
      [0, 0, 1.1, 0],
      [-15, 2, 0.82, -24],
      [17, 2, 0.88, 22],
      [-26, 3, 0.52, -40],
      [27, 3, 0.54, 40],
    ] as const
  )
    .slice(0, count)
    .toReversed()
    .map(([x, y, size, angle]) =>
      group(
        x,
        y - 4,
        size,
        path('M-15 0L-17 -50L0 -74L17 -50L15 0Z', tones.blue[2]) +
          path('M-15 0L-17 -50L0 -74L3 -46L0 0Z', tones.blue[1]) +
          path('M-15 0L-17 -50L0 -74L-6 -48L-7 0Z', '#c8ecff'),
        angle,
      ),
    )
    .join('') +
  path('M-36 -4Q-30 -16 -14 -13Q0 -20 16 -13Q32 -15 37 -3Q34 5 0 5Q-34 5 -36 -4Z', tones.stone[2]) +
  path('M-34 -5Q-28 -15 -14 -12Q0 -19 16 -12L8 -2Q-12 1 -34 -5Z', tones.stone[1]) +
  sparkle(-26, -66, 0.7);

/** What the frame of a picture leaves free of its width. */
const WITHIN_FRAME = 0.86;

/** One of the nine pieces of a framed picture, by its place: it shows what the picture has there. */
export const jigsawPiece = (view: Picture, place: number, tone: Tones) => {
  // A square body of 64 with knobs at the top and on the right, and matching hollows at the bottom
  // and on the left. With its knobs it spans x -32 to 48 and y -86 to -6, which is 80 by 80. All
  // nine places use this one shape, so pieces at the border of the picture have knobs and hollows
  // too.
  const outline =
    'M-32 -70H-10Q-15 -84 0 -86Q15 -84 10 -70H32V-48Q46 -53 48 -38Q46 -23 32 -28V-6H10Q15 -20 0 -21Q-15 -20 -10 -6H-32V-28Q-18 -23 -17 -38Q-18 -53 -32 -48Z';
  // One third of the picture without its frame, and also the full extent of the outline. If the
  // outline changes, this number and the middle at 8, -46 used below have to follow.
  const size = 80;
  // The picture moves and the outline stays. Places count from 0 to 8, row by row from the top
  // left. Place 4 keeps the picture centred at 8, -46; place 0 moves it to 88, 34, so that its
  // upper left part lies under the outline, and place 8 to -72, -126.
  const x = 8 + (1 - (place % 3)) * size;
  const y = -46 + (1 - Math.floor(place / 3)) * size;
  // Enlarges the picture until the part within its frame is three pieces wide: 240 divided by 0.86
  // is about 279. The frame then falls outside all nine pieces.
  const whole = (3 * size) / WITHIN_FRAME;
  // A clip path uses the shape and ignores the paint, so the red is not seen. The id is the same
  // for each piece, which fits as long as they share one outline; shapes that differ by place
  // would need ids of their own.
  const cut = `<clipPath id="piece">${path(outline, 'red')}</clipPath><g clip-path="url(#piece)">${stamp(view, x, y, whole)}</g>`;
  // The wide line lies under the picture, so its outer half shows as a coloured edge, and the thin
  // light line goes over the cut. The shift by -8 and 4 centres the piece on x 0 and sets its
  // lower edge at y -2.
  return group(-8, 4, 1, line(outline, tone[2], 9) + cut + line(outline, '#fffaf0', 4));
};

/**
 * Three boards, the lowest first. Each takes up 19 with its shaded edge, the same as the step
 * between them, so they lie on each other without a gap. The small shifts to the left and right
 * keep the stack from looking like one block.
 */
export const plank =
  shadow(0, 2, 92, 16) +
  [
    [-4, 0],
    [3, -19],
    [-2, -38],
  ]
    .map(([x, y]) =>
      group(
        x!,
        y!,
        1,
        block(-42, -18, 84, 17, 4, tones.wood[2]) +
          block(-42, -20, 84, 15, 4, tones.wood[1]) +
          block(-42, -20, 84, 4, 2, tones.wood[0]) +
          line('M-30 -12H-6M4 -10H28', tones.wood[2], 2.2) +
          disc(-37, -13, 1.8, 1.8, tones.bark[2]) +
          disc(37, -13, 1.8, 1.8, tones.bark[2]),
      ),
    )
    .join('');

/** Of a board game. */
export const pawn = ([light, main, dark]: Tones) =>
  shadow(0, 2, 74, 16) +
  path('M-28 4Q-32 -10 -20 -16Q-10 -24 -10 -42H10Q10 -24 20 -16Q32 -10 28 4Z', dark) +
  path('M-28 1Q-31 -11 -20 -17Q-10 -25 -10 -43H4Q3 -24 11 -16Q20 -10 19 1Z', main) +
  block(-17, -50, 34, 10, 5, dark) +
  block(-17, -52, 32, 9, 4.5, main) +
  disc(0, -66, 20, 20, dark) +
  disc(-1, -68, 18.5, 18.5, main) +
  disc(-7, -75, 6, 5, light) +
  line('M-20 -7Q-16 -12 -11 -14', light, 4);

/**
 * It has no shadow on the ground, as it is seen from the front and does not stand. The faces are
 * centred on x -1 and so are the four holes, at -10 and 8, which leaves the rim wider on the
 * right. The thread comes after the holes because it runs across them.
 */
export const coatButton =
  disc(0, -40, 40, 40, tones.blue[2]) +
  disc(-1, -43, 39, 39, tones.blue[1]) +
  disc(-1, -42, 29, 29, tones.blue[2]) +
  disc(-1, -40, 28, 28, tones.blue[1]) +
  each(
    [
      [-10, -50],
      [8, -50],
      [-10, -32],
      [8, -32],
    ],
    (x, y) => disc(x, y, 5, 5, tones.navy[2]),
  ) +
  line('M-10 -50L8 -32M8 -50L-10 -32', tones.coral[1], 3.4) +
  line('M-30 -58A34 34 0 0 1 -12 -74', '#ffffff', 4.5, 0.7);

/**
 * Painted from back to front: the raised upper shell with its ribs, the lower shell, the pale
 * inside, then the pearl. The pearl is a darker disc with a lighter one up and to the left of it,
 * which leaves a shaded edge at the lower right.
 */
export const pearl =
  shadow(0, 2, 90, 16) +
  path('M-42 -34Q-44 -76 0 -84Q44 -76 42 -34Q22 -22 0 -22Q-22 -22 -42 -34Z', tones.plum[1]) +
  line('M-26 -38L-20 -70M-9 -34L-7 -78M9 -34L7 -78M26 -38L20 -70', tones.plum[0], 5) +
  path('M-42 -30Q-30 4 0 4Q30 4 42 -30Q20 -18 0 -18Q-20 -18 -42 -30Z', tones.plum[2]) +
  path('M-42 -32Q-20 -44 0 -44Q20 -44 42 -32Q20 -18 0 -18Q-20 -18 -42 -32Z', '#fbeaf4') +
  disc(0, -38, 17, 17, '#c7bfe0') +
  disc(-1, -40, 16, 16, '#fffaff') +
  disc(-6, -46, 5, 4, '#ffffff') +
  sparkle(21, -58, 0.7);

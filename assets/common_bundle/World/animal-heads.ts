// Heads of animals on human shoulders. Eyes and mouth are where people have them, so that they blink and laugh as well.
import { beak, type Mouths, snouts, wideMouths } from './moods';
import { disc, ink, line, path, tones } from './paint';

/**
 * What a head needs to replace that of a person. `coat` is separate from `art` and need not match
 * the skull: the panda's skull is white, but its coat has the dark of its ears. Where a skull gets
 * a `shade`, the second coat colour mostly repeats it, so change them together.
 */
export interface Animal {
  /**
   * Shapes in the order they are painted, with y growing downwards and the chin at about -86. Ears
   * and horns come before the skull, which hides their roots; muzzle, blush and nose come after
   * it.
   */
  art: string;
  /** Fur, and fur in the shade. */
  coat: readonly [string, string];
  /** How far the eyes sit above those of people. */
  eyesUp?: number;
  /** One for each mood. Without them it smiles with its eyes alone. */
  mouths?: Mouths;
}

/**
 * The outline is even around x 3, but the faces sit around x 13 and the right one of a pair is
 * mostly narrower, which turns the head a little to the right. The control points at -184 are not
 * reached: the top lies at a quarter of -130 plus three quarters of -184, about -170. The fox's
 * white muzzle repeats the lower edge of this curve, so change both together.
 */
const skull = (color: string) =>
  path('M-50 -130C-52 -184 58 -184 56 -130C55 -101 33 -86 3 -86C-27 -86 -49 -101 -50 -130Z', color);
/**
 * From 56, -130 down to 3, -86 this follows the same curve as `skull`, so that the shadow ends
 * exactly at the edge of the head. It belongs right after the skull; later it would darken muzzle
 * and patches too.
 */
const shade = (color: string) =>
  path('M22 -168C44 -162 57 -150 56 -130C55 -101 33 -86 3 -86Q40 -110 22 -168Z', color, 0.4);
/**
 * A finished string, since its colour is the same for all who use it. Like the helpers around it,
 * it must stay above `animals`, which reads it as soon as the module loads. Dragon and frog bring
 * cheeks of their own at other places.
 */
const blush = disc(-26, -108, 9, 6, '#f4829f', 0.45) + disc(40, -108, 6.5, 6, '#f4829f', 0.45);
/**
 * Reaches from x 5 to 21, so its middle is 13, the same x that muzzles and most wide mouths are
 * given.
 */
const nose = (color: string) => path('M5 -117Q13 -121 21 -117Q21 -110 13 -108Q5 -110 5 -117Z', color);
/**
 * Meant to go before the skull: the left ear reaches down to -174 + 19 = -155, below the top of
 * the head, and its lower part disappears behind it. The insides sit 2 nearer to the middle and 3
 * lower than the ears.
 */
const roundEars = (color: string, inside: string) =>
  disc(-40, -174, 19, 19, color) +
  disc(47, -174, 17, 18, color) +
  disc(-38, -171, 10, 10, inside) +
  disc(45, -171, 9, 10, inside);
/**
 * The tip is painted over the end of the ear, and the inside over both. Without a `tip` it has the
 * colour of the ear and can't be seen, as with the cat; the fox passes a dark one. The cat's
 * second patch repeats the corners of the left ear, -52, -202 and 2, -172, to recolour it whole,
 * so it has to follow any change here.
 */
const pointedEars = (color: string, inside: string, tip = color) =>
  path('M-50 -142L-52 -202Q-50 -212 -40 -206L2 -172ZM56 -142L58 -202Q56 -212 46 -206L6 -172Z', color) +
  path('M-51 -186L-52 -202Q-50 -212 -40 -206L-26 -195ZM57 -186L58 -202Q56 -212 46 -206L33 -195Z', tip) +
  path('M-42 -160L-43 -188L-18 -170ZM48 -160L49 -188L27 -170Z', inside);
/**
 * One path of four strokes, two on each side; those on the right are a little shorter, like the
 * rest of that side.
 */
const whiskers = line('M-40 -112L-66 -116M-40 -105L-64 -101M47 -112L70 -116M46 -105L68 -101', '#c9bfc9', 3);

/**
 * `satisfies` checks every entry against `Animal` and still keeps the exact keys, so a misspelt
 * field is an error here. Only the frog moves its eyes: the owl's yellow discs lie at y -127, and
 * 41 higher is -168, where the frog has its whites. Dragon, moose, bull and frog place their
 * mouths themselves, and the last colour they pass repeats one from their `art`, the muzzle or,
 * for the frog, the skin; keep the two alike. The parrot has no `mouths`, as its beak is part of
 * the art.
 */
export const animals = {
  panda: {
    art:
      roundEars('#57506f', '#453f5b') +
      skull(tones.white[1]) +
      shade(tones.white[2]) +
      disc(-9, -125, 15, 17, '#7d769a') +
      disc(33, -125, 13.5, 16.5, '#7d769a') +
      blush +
      nose(ink),
    coat: ['#5f5878', '#453f5b'],
    mouths: snouts,
  },
  fox: {
    art:
      pointedEars('#ff9340', '#ffd9b0', '#4a3a3e') +
      path('M-46 -138L-74 -112L-40 -100ZM52 -138L76 -114L46 -100Z', '#ff9340') +
      skull('#ff9340') +
      path(
        'M-50 -130Q-22 -134 -8 -110Q13 -122 32 -110Q42 -132 56 -130C55 -101 33 -86 3 -86C-27 -86 -49 -101 -50 -130Z',
        '#fff0dc',
      ) +
      blush +
      nose(ink),
    coat: ['#ff9340', '#e06f22'],
    mouths: snouts,
  },
  cat: {
    art:
      pointedEars('#f6f1f5', '#f4a3b4') +
      skull('#f6f1f5') +
      path('M4 -170C38 -172 58 -156 56 -130Q40 -140 26 -146Q10 -152 4 -170Z', '#bfb3c9') +
      path('M-52 -202Q-50 -212 -40 -206L2 -172Q-20 -160 -48 -152Z', '#bfb3c9') +
      whiskers +
      blush +
      nose('#e8728f'),
    coat: ['#f6f1f5', '#d9d0dc'],
    mouths: snouts,
  },
  hamster: {
    art:
      roundEars('#e89a4c', '#f7b6a8') +
      skull('#f2ad62') +
      path('M-12 -168Q4 -174 20 -168Q16 -140 4 -132Q-8 -140 -12 -168Z', '#fff0dc') +
      disc(-30, -106, 29, 23, '#fff0dc') +
      disc(44, -106, 23, 22, '#fff0dc') +
      disc(10, -102, 26, 16, '#fff0dc') +
      blush +
      nose('#e8728f'),
    coat: ['#f2ad62', '#d98d41'],
    mouths: snouts,
  },
  lion: {
    art:
      Array.from({ length: 14 }, (_, i) => {
        // Steps of a fourteenth of a full turn, in radians, starting at the right: i = 0 lies at
        // 57, -134 and i = 7 opposite at -51, -134.
        const turn = (2 * Math.PI * i) / 14;
        // The tufts are 38 wide but only about 23 apart, so the mane has no gaps, and the face
        // painted later covers their inner halves. Keep their number even: with 14, the last has
        // the lighter brown and the first the darker, so the change of colours also holds where
        // the ring closes.
        return disc(3 + 54 * Math.cos(turn), -134 + 50 * Math.sin(turn), 19, 19, i % 2 ? '#a3552a' : '#8d4522');
      }).join('') +
      disc(-34, -172, 14, 14, '#f9b94b') +
      disc(41, -172, 13, 14, '#f9b94b') +
      path('M-42 -130C-44 -174 50 -174 48 -130C47 -102 28 -88 3 -88C-22 -88 -41 -102 -42 -130Z', '#ffc95f') +
      disc(13, -106, 23, 15, '#fff0dc') +
      nose('#8d4522'),
    coat: ['#ffc95f', '#e39f35'],
    mouths: snouts,
  },
  penguin: {
    art:
      skull('#4b4870') +
      path('M-12 -164Q-14 -190 2 -198Q1 -185 18 -192Q14 -180 18 -164Z', '#4b4870') +
      disc(-12, -124, 26, 29, '#ffffff') +
      disc(32, -124, 21, 28, '#ffffff') +
      disc(9, -106, 40, 18, '#ffffff') +
      blush +
      path('M0 -113Q13 -124 27 -113Q22 -98 13 -97Q4 -98 0 -113Z', tones.orange[1]),
    coat: ['#4b4870', '#37345a'],
    mouths: beak,
  },
  dragon: {
    art:
      path('M-34 -164Q-58 -184 -46 -220Q-22 -208 -10 -176ZM40 -164Q64 -184 54 -220Q30 -208 16 -176Z', tones.yellow[0]) +
      path('M-46 -140L-80 -156L-72 -134L-84 -116L-46 -112Z', tones.plum[1]) +
      path('M52 -140L80 -154L74 -134L82 -118L52 -114Z', tones.plum[2]) +
      path('M-12 -172L4 -200L20 -172Z', tones.coral[1]) +
      skull('#6ccb86') +
      shade('#3f9c68') +
      disc(13, -103, 35, 18, '#c7f0b4') +
      disc(5, -112, 3, 3.6, '#3f9c68') +
      disc(22, -112, 3, 3.6, '#3f9c68') +
      disc(-30, -112, 8, 6, '#f4829f', 0.5),
    coat: ['#6ccb86', '#3f9c68'],
    mouths: wideMouths(13, -100, 19, ink, '#c7f0b4', path('M-2 -98l4 8l5 -6zM24 -97l4 7l3 -9z', '#ffffff')),
  },
  raccoon: {
    art:
      roundEars('#8e8799', '#f6f1f5') +
      skull('#a59fb0') +
      shade('#857e93') +
      path('M-4 -172Q4 -176 12 -172Q14 -152 6 -140Q-4 -152 -4 -172Z', '#7c7590') +
      path(
        'M-52 -124Q-40 -158 -6 -148Q4 -142 6 -134Q10 -142 22 -148Q48 -156 58 -124Q46 -118 40 -112Q24 -104 13 -118Q-2 -102 -24 -108Q-38 -112 -52 -124Z',
        '#f6f1f5',
      ) +
      path(
        'M-46 -122Q-32 -148 -6 -142Q8 -134 4 -120Q-4 -108 -20 -111Q-34 -113 -46 -122ZM54 -122Q42 -147 24 -142Q14 -134 18 -120Q24 -109 36 -112Q46 -114 54 -122Z',
        '#7c7590',
      ) +
      disc(13, -104, 24, 16, '#f6f1f5') +
      nose(ink),
    coat: ['#8e8799', '#6f687f'],
    mouths: snouts,
  },
  owl: {
    art:
      path(
        'M-50 -134C-60 -158 -58 -182 -47 -194C-38 -178 -18 -172 4 -172C26 -172 46 -178 54 -194C65 -182 66 -158 56 -134Z',
        '#96653c',
      ) +
      skull('#b98252') +
      shade('#96653c') +
      path(
        'M-47 -194C-46 -172 -22 -158 5 -142C32 -158 54 -172 54 -194C46 -178 26 -172 4 -172C-18 -172 -38 -178 -47 -194Z',
        '#7a4b2c',
      ) +
      disc(-9, -123, 28, 28, '#ffeed2') +
      disc(33, -123, 22, 28, '#ffeed2') +
      disc(-5, -127, 15, 16, tones.yellow[1]) +
      disc(30, -127, 14, 16, tones.yellow[1]) +
      path('M1 -114Q13 -126 26 -114Q24 -96 13 -94Q3 -96 1 -114Z', tones.orange[1]),
    coat: ['#b98252', '#96653c'],
    mouths: beak,
  },
  bear: {
    art:
      roundEars('#93603f', '#d99a78') +
      skull('#a8714c') +
      shade('#875638') +
      disc(13, -104, 29, 18, '#f3d3b0') +
      blush +
      path('M1 -116Q13 -123 25 -116Q25 -107 13 -104Q1 -107 1 -116Z', ink) +
      disc(9, -114.5, 4, 2, '#ffffff', 0.45),
    coat: ['#a8714c', '#875638'],
    mouths: snouts,
  },
  moose: {
    art:
      path(
        'M-20 -166C-42 -168 -57 -178 -66 -196Q-82 -206 -86 -232Q-79 -238 -74 -226Q-76 -248 -65 -252Q-60 -246 -62 -232Q-55 -252 -44 -250Q-42 -240 -49 -226Q-36 -238 -30 -228Q-31 -212 -42 -204Q-31 -186 -10 -182ZM28 -166C50 -168 65 -178 74 -196Q90 -206 94 -232Q87 -238 82 -226Q84 -248 73 -252Q68 -246 70 -232Q63 -252 52 -250Q50 -240 57 -226Q44 -238 38 -228Q39 -212 50 -204Q39 -186 18 -182Z',
        tones.pine[1],
      ) +
      path(
        'M-66 -196Q-52 -180 -15 -174L-20 -166C-42 -168 -57 -178 -66 -196ZM74 -196Q60 -180 23 -174L28 -166C50 -168 65 -178 74 -196Z',
        tones.pine[2],
      ) +
      path('M-42 -150Q-74 -164 -82 -142Q-64 -126 -42 -130ZM48 -150Q80 -164 86 -142Q70 -126 48 -130Z', '#6f4630') +
      skull('#8a5a3e') +
      shade('#6b432d') +
      path('M-18 -176Q-8 -188 2 -180Q12 -192 24 -176Q18 -160 6 -152Q-10 -160 -18 -176Z', '#5d3926') +
      path(
        'M-22 -106C-24 -124 4 -122 13 -122C22 -122 50 -124 48 -106C50 -88 34 -80 13 -80C-8 -80 -24 -88 -22 -106Z',
        '#b98562',
      ) +
      disc(1, -111, 5, 6, '#6b432d') +
      disc(26, -111, 5, 6, '#6b432d'),
    coat: ['#8a5a3e', '#6b432d'],
    mouths: wideMouths(13, -97, 17, '#5d3926', '#b98562'),
  },
  bull: {
    art:
      path(
        'M-34 -162C-70 -158 -84 -184 -74 -212C-66 -190 -44 -184 -22 -180ZM40 -162C74 -158 88 -184 78 -212C70 -190 50 -184 28 -180Z',
        tones.pine[1],
      ) +
      path(
        'M-74 -212C-70 -199 -62 -190 -54 -186L-68 -176C-78 -184 -80 -198 -74 -212ZM78 -212C74 -199 66 -190 58 -186L72 -176C82 -184 84 -198 78 -212Z',
        tones.pine[2],
      ) +
      path('M-44 -146Q-78 -152 -80 -130Q-60 -120 -44 -128ZM50 -146Q80 -152 82 -132Q64 -120 50 -128Z', '#8a563f') +
      skull('#a56a50') +
      shade('#834f3b') +
      path('M-18 -176Q-6 -196 4 -180Q16 -198 26 -176Q24 -152 14 -158Q4 -146 -4 -158Q-16 -152 -18 -176Z', '#6e4230') +
      disc(13, -102, 37, 21, '#f7c0a8') +
      disc(0, -111, 5, 5.5, '#b86a58') +
      disc(26, -111, 5, 5.5, '#b86a58') +
      line('M8 -110a5.5 6 0 1 0 10 0', tones.yellow[1], 4),
    coat: ['#a56a50', '#834f3b'],
    mouths: wideMouths(13, -96, 15, '#7a4636', '#f7c0a8'),
  },
  parrot: {
    art:
      path('M-20 -172Q-44 -200 -30 -222Q-14 -206 -4 -180Z', tones.yellow[1]) +
      path('M-4 -176Q-12 -214 8 -230Q20 -206 12 -176Z', tones.teal[1]) +
      path('M10 -176Q20 -206 42 -214Q42 -190 26 -170Z', tones.blue[1]) +
      skull('#f2587a') +
      shade('#c93d62') +
      disc(-10, -125, 22, 24, '#ffffff') +
      disc(33, -125, 18, 23, '#ffffff') +
      path('M-6 -116C0 -136 28 -136 33 -114C34 -98 24 -86 14 -82Q14 -98 2 -102Q-6 -106 -6 -116Z', tones.yellow[1]) +
      path('M22 -129Q32 -124 33 -114C34 -98 24 -86 14 -82Q26 -104 22 -129Z', tones.yellow[2], 0.7),
    coat: ['#f2587a', '#c93d62'],
  },
  frog: {
    art:
      disc(-17, -168, 24, 24, '#7cc84e') +
      disc(36, -168, 22, 23, '#7cc84e') +
      disc(-14, -168, 17, 17, '#ffffff') +
      disc(38, -168, 15, 16, '#ffffff') +
      path('M-56 -124C-54 -168 62 -168 60 -124C58 -98 34 -86 3 -86C-28 -86 -54 -98 -56 -124Z', '#7cc84e') +
      path('M-55 -116Q3 -88 59 -116C55 -96 34 -86 3 -86C-28 -86 -51 -96 -55 -116Z', '#f4eca0') +
      disc(6, -132, 2.6, 3.4, '#3d7f37') +
      disc(20, -132, 2.6, 3.4, '#3d7f37') +
      disc(-38, -122, 9, 6, '#f4829f', 0.5) +
      disc(50, -122, 6, 6, '#f4829f', 0.5),
    coat: ['#7cc84e', '#55a03a'],
    eyesUp: 41,
    mouths: wideMouths(9, -112, 30, '#3d7f37', '#7cc84e'),
  },
} as const satisfies Record<string, Animal>;

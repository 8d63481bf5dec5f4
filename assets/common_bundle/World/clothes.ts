// What people wear, drawn from the neck to the knees.
import { star } from './finish';
import { block, disc, line, path, type Tones, tones } from './paint';

/**
 * What an outfit yields for one colour: finished art for the body, and three hints about arms and
 * legs, which no outfit draws itself.
 */
export interface Outfit {
  /**
   * Shapes joined into one string, where later ones cover earlier ones. The neck is at about y -94
   * and the hem of a plain top at -34. Collars, ties and single rows of buttons sit around x 6 and
   * not 0, because the figure is turned a little to the right; the shade lies on that side too.
   */
  body: string;
  /**
   * All three shades, and not always those of the garment: dungarees have cream sleeves, a cook's
   * coat white ones. Where shade 0 alone is swapped, as in `gala` or `sweater`, the body and shade
   * of the sleeve keep the colour of the cloth and only the light accent differs.
   */
  sleeve: Tones;
  /**
   * Left out for short sleeves, so missing means the same as false.
   */
  long?: boolean;
  /**
   * Set by the dress, the nurse's dress and the gown. The robe and the regal coat have skirts as
   * well but reach lower, and leave it out.
   */
  bareLegs?: boolean;
}

/**
 * The ground for every outfit without a skirt or long hem of its own: the whole outline in shade
 * 1, then the right side again in shade 2, half transparent. It is opaque, so what should be seen
 * on top must come after it. The dungarees and the waistcoat trace its lower edge (33 -46 to 22
 * -34) in their own paths; change the outline here and they no longer fit.
 */
export const trunk = (t: Tones) =>
  path('M-20 -94C-31 -88 -32 -66 -33 -46Q-33 -34 -22 -34H22Q33 -34 33 -46C32 -66 31 -88 20 -94Z', t[1]) +
  path('M8 -94H20C31 -88 32 -66 33 -46Q33 -34 22 -34H6Q22 -60 8 -94Z', t[2], 0.55);
/**
 * One disc of radius 3 for each [x, y], all in one colour. `motley` uses it for its spots and
 * `gown` for a string of beads. Without points the result is an empty string, which adds nothing
 * to the art.
 */
const buttons = (color: string, ...at: readonly (readonly [number, number])[]) =>
  at.map(([x, y]) => disc(x, y, 3, 3, color)).join('');

/**
 * Functions and not finished art, so one cut serves any colour: `suit` gives a plum or a slate
 * suit depending on the tones passed in. The keys are the words that cast.ts and crew.ts write as
 * `clothes`. `as const satisfies` checks that each entry returns an Outfit and still keeps the
 * exact names, which a plain Record type would widen to string.
 */
export const outfits = {
  // Nothing but the trunk, with both optional fields left out: short sleeves and covered legs.
  tee: (t) => ({ body: trunk(t), sleeve: t }),
  stripes: (t) => ({
    body: trunk(t) + line('M-28 -75Q0 -70 28 -75M-30 -60Q0 -55 30 -60M-30 -45Q0 -40 30 -45', t[0], 6),
    sleeve: t,
    long: true,
  }),
  // The hood lies around the neck in the dark shade, with the pouch below it. The strings come
  // last so that they hang over the hood; they are at x 0 and 12, evenly to both sides of the
  // middle at 6, and differ in length on purpose of looking loose.
  hoodie: (t) => ({
    body:
      trunk(t) +
      path('M-24 -92Q4 -74 32 -92L24 -84Q6 -70 -20 -82Z', t[2]) +
      path('M-18 -54H18L24 -38H-24Z', t[2], 0.7) +
      line('M0 -78V-64M12 -78V-66', t[0], 3.5),
    sleeve: t,
    long: true,
  }),
  // Collar and buttons are the lightest cream whatever the colour. On a cream shirt, as staff 8
  // wears to work, they differ from the cloth by one shade only.
  shirt: (t) => ({
    body: trunk(t) + path('M-10 -92L6 -76L20 -92Z', tones.cream[0]) + buttons(tones.cream[0], [6, -64], [6, -50]),
    sleeve: t,
    long: true,
  }),
  // Has an outline of its own in place of the trunk, since the skirt flares to 42 on either side
  // where the trunk ends at 33. The shade on the right therefore has to be drawn here again, along
  // the same flared edge.
  dress: (t) => ({
    body:
      path('M-20 -94C-30 -88 -28 -72 -28 -64L-42 -26Q0 -16 42 -26L28 -64C28 -72 30 -88 20 -94Z', t[1]) +
      path('M8 -94H20C30 -88 28 -72 28 -64L42 -26Q30 -22 16 -21Q22 -60 8 -94Z', t[2], 0.55) +
      line('M-26 -66Q0 -58 26 -66', t[0], 6),
    sleeve: t,
    bareLegs: true,
  }),
  // The trunk is a cream shirt, and only straps, bib and lower part take the colour; the sleeves
  // are cream to match that shirt. The trouser legs are not part of it: a look that wants them in
  // the same cloth says so in `legs`, as diner 22 does with blue and blue.
  dungarees: (t) => ({
    body:
      trunk(tones.cream) +
      line('M-16 -72L-19 -90M17 -72L19 -90', t[1], 7) +
      path('M-18 -74H20V-58L33 -50V-46Q33 -34 22 -34H-22Q-33 -34 -33 -46V-50L-18 -58Z', t[1]) +
      path('M-6 -62H10V-50Q2 -44 -6 -50Z', t[2], 0.6),
    sleeve: tones.cream,
  }),
  // Built from the inside out: shirt front, tie, then the lapels, which cover the cut edges of the
  // white. The tie is always coral. It lies on the white front, so it still shows on a coral suit
  // such as "default/2" of diner 41.
  suit: (t) => ({
    body:
      trunk(t) +
      path('M-12 -94L6 -62L22 -94Z', '#ffffff') +
      path('M3 -86H11L12 -66L7 -60L2 -66Z', tones.coral[1]) +
      path('M-14 -94L6 -60L-2 -58L-20 -86ZM22 -94L6 -60L14 -58L26 -86Z', t[2]) +
      buttons(tones.yellow[1], [6, -48]),
    sleeve: t,
    long: true,
  }),
  /** A cook's; the colour is that of the neckerchief. */
  coat: (t) => ({
    body:
      trunk(tones.white) +
      line('M8 -86V-38', tones.white[2], 3) +
      buttons(tones.slate[0], [0, -68], [16, -68], [0, -54], [16, -54]) +
      path('M-24 -92Q4 -74 30 -92L24 -82Q14 -76 10 -78L16 -66L4 -64L0 -77Q-14 -78 -24 -92Z', t[1]),
    sleeve: tones.white,
    long: true,
  }),
  // The trunk serves as the white shirt, and the coloured front leaves a V open down to (6, -62).
  // The bow tie sits inside that V, and the buttons start just below its point, at -54.
  waistcoat: (t) => ({
    body:
      trunk(tones.white) +
      path(
        'M-22 -92L6 -62L24 -92C31 -84 32 -66 33 -46Q33 -34 22 -34H-22Q-33 -34 -33 -46C-32 -66 -30 -86 -22 -92Z',
        t[1],
      ) +
      path('M24 -92C31 -84 32 -66 33 -46Q33 -34 22 -34H8Q20 -62 24 -92Z', t[2], 0.6) +
      path('M-8 -86L6 -79L20 -86V-72L6 -78L-8 -72Z', tones.coral[1]) +
      buttons(tones.yellow[1], [6, -54], [6, -43]),
    sleeve: tones.white,
    long: true,
  }),
  /** Work wear that is seen from far away. */
  vest: (t) => ({
    body:
      trunk(tones.slate) +
      path(
        'M-22 -92L-6 -88V-36H-24Q-33 -36 -33 -46C-32 -66 -31 -86 -22 -92ZM22 -92L14 -88V-36H24Q33 -36 33 -46C32 -66 31 -86 22 -92Z',
        t[1],
      ) +
      line('M-31 -62H-8M16 -62H31M-16 -90V-38M22 -88V-38', tones.yellow[0], 5),
    sleeve: tones.slate,
  }),
  // Collar and chest band are white in every colour. The band comes last, so it runs across the
  // light seam in the middle and is not cut by it.
  jersey: (t) => ({
    body:
      trunk(t) +
      line('M6 -88V-36', t[0], 4) +
      path('M-18 -94L6 -80L24 -94L26 -84Q6 -70 -20 -84Z', tones.white[0]) +
      line('M-30 -56Q0 -50 31 -56', tones.white[0], 6),
    sleeve: t,
    long: true,
  }),
  /** Worn open over a shirt; a white one makes a scientist. */
  cardigan: (t) => ({
    body:
      trunk(tones.cream) +
      line('M6 -86V-40', tones.cream[2], 3) +
      path('M-20 -94L-4 -90L-8 -28H-30Q-37 -30 -36 -44C-35 -66 -32 -88 -20 -94Z', t[1]) +
      path('M20 -94L14 -90L18 -28H30Q37 -30 36 -44C35 -66 32 -88 20 -94Z', t[2]) +
      line('M-28 -46H-16M24 -46H32', t[2], 4),
    sleeve: t,
    long: true,
  }),
  // Longer than the trunk, down to about -18, so it brings its own outline and shade. The belt is
  // drawn after the wide lapels, and the buckle after the belt; it spans x 1 to 11 and so is
  // centred on 6, like the two rows of buttons at -4 and 16.
  trench: (t) => ({
    body:
      path('M-20 -94C-31 -88 -32 -66 -33 -50L-38 -22Q0 -14 38 -22L33 -50C32 -66 31 -88 20 -94Z', t[1]) +
      path('M8 -94H20C31 -88 32 -66 33 -50L38 -22Q26 -18 12 -17Q20 -60 8 -94Z', t[2], 0.55) +
      path('M-22 -92L6 -66L24 -92L30 -80L10 -60H2L-28 -80Z', t[2]) +
      line('M-32 -50Q0 -45 32 -50', t[2], 7) +
      buttons(tones.bark[2], [-4, -38], [16, -38], [-4, -28], [16, -28]) +
      block(1, -54, 10, 10, 2, tones.yellow[1]),
    sleeve: t,
    long: true,
  }),
  // Only cloth and tie follow the colour, the tie in the dark shade. The blue shirt, the golden
  // badge and the dark belt stay as they are, so a navy and a slate uniform still read as the same
  // one. The buckle has to follow the belt or it would be covered.
  uniform: (t) => ({
    body:
      trunk(t) +
      path('M-12 -94L6 -74L22 -94Z', tones.blue[0]) +
      path('M3 -82H10L12 -60L7 -54L1 -60Z', t[2]) +
      star(21, -70, 9, tones.yellow[1]) +
      line('M-32 -42Q0 -37 32 -42', tones.slate[2], 7) +
      block(1, -45, 11, 9, 2, tones.yellow[1]),
    sleeve: t,
    long: true,
  }),
  // Cut like the dress, with a narrower hem: 38 to either side and not 42. The cloth is white
  // whatever is passed in, and the colour shows only in collar and belt; a pink one, as in
  // "default/2" of diner 27, is still a white dress. The cross is two strokes that meet at (17,
  // -60).
  nurse: (t) => ({
    body:
      path('M-20 -94C-30 -88 -28 -72 -28 -64L-38 -26Q0 -16 38 -26L28 -64C28 -72 30 -88 20 -94Z', tones.white[0]) +
      path('M8 -94H20C30 -88 28 -72 28 -64L38 -26Q30 -22 16 -21Q22 -60 8 -94Z', tones.white[2], 0.55) +
      path('M-20 -92Q4 -76 26 -92L24 -84Q6 -72 -18 -84Z', t[1]) +
      line('M17 -66V-54M11 -60H23', tones.coral[1], 5) +
      line('M-29 -50Q0 -44 30 -50', t[1], 5),
    sleeve: tones.white,
    bareLegs: true,
  }),
  // The zip starts at -78, under the fur, which reaches down to -72 and hides its upper end; the
  // collar must therefore come after it. The fur is cream in every colour and stands out beyond
  // the neck of the trunk, up to -100 at its control points.
  leather: (t) => ({
    body:
      trunk(t) +
      line('M6 -78V-38', tones.metal[1], 4) +
      path('M-28 -90Q-22 -100 -10 -96Q4 -88 20 -96Q32 -98 32 -88Q20 -72 6 -72Q-14 -74 -28 -90Z', tones.cream[1]) +
      line('M-31 -40Q0 -35 31 -40', t[2], 7),
    sleeve: t,
    long: true,
  }),
  /** To the ankles, with a golden hem. */
  robe: (t) => ({
    body:
      path('M-20 -94C-31 -88 -32 -66 -33 -50L-42 -18Q0 -8 42 -18L33 -50C32 -66 31 -88 20 -94Z', t[1]) +
      path('M8 -94H20C31 -88 32 -66 33 -50L42 -18Q30 -13 14 -12Q22 -60 8 -94Z', t[2], 0.55) +
      line('M-40 -22Q0 -12 40 -22M-32 -52Q0 -46 32 -52', tones.yellow[1], 5) +
      path('M-18 -94L6 -72L24 -94L16 -95L6 -84L-8 -95Z', tones.yellow[1]),
    sleeve: t,
    long: true,
  }),
  /** A short festival coat, wrapped. */
  happi: (t) => ({
    body:
      trunk(t) +
      path('M-22 -93L-12 -96L8 -66L22 -96L28 -90L12 -58L18 -38H6L2 -56Z', tones.cream[0]) +
      line('M-33 -50Q0 -44 33 -50', tones.yellow[1], 8) +
      line('M-29 -39q5 -7 10 0q5 -7 10 0M16 -38q5 -7 10 0', tones.cream[0], 3.5),
    sleeve: t,
  }),
  /** For great evenings: golden buttons, braid and a sash. */
  gala: (t) => ({
    body:
      trunk(t) +
      path('M-24 -90L-14 -94L32 -52V-42Z', tones.yellow[0]) +
      path('M-14 -95Q4 -80 22 -95L20 -84Q4 -74 -12 -84Z', tones.yellow[1]) +
      buttons(tones.yellow[1], [-14, -66], [-14, -52], [16, -76]) +
      line('M-31 -38Q0 -33 31 -38', tones.yellow[1], 5),
    sleeve: [tones.yellow[1], t[1], t[2]],
    long: true,
  }),
  // The widest skirt here, 45 to either side. The light panel in front is partly transparent and
  // lets the cloth through, and the shade begins at the panel's right edge, so the two have to be
  // moved together. Sash and beads are golden in any colour.
  gown: (t) => ({
    body:
      path('M-20 -94C-30 -88 -26 -72 -24 -64L-45 -20Q0 -8 45 -20L24 -64C26 -72 30 -88 20 -94Z', t[1]) +
      path('M-10 -62L-22 -15Q0 -10 22 -15L12 -62Z', t[0], 0.75) +
      path('M10 -94H20C30 -88 26 -72 24 -64L45 -20Q34 -15 24 -14L14 -62Q18 -80 10 -94Z', t[2], 0.55) +
      line('M-24 -64Q0 -57 24 -64', tones.yellow[1], 6) +
      buttons(tones.yellow[0], [-14, -84], [-4, -79], [7, -79], [17, -84]),
    sleeve: t,
    bareLegs: true,
  }),
  /** Velvet with fur, as worn by legends. */
  regal: (t) => ({
    body:
      path('M-22 -94C-34 -86 -34 -66 -35 -50L-43 -18Q0 -8 43 -18L35 -50C34 -66 33 -88 22 -94Z', t[1]) +
      path('M-8 -80L-16 -14Q4 -10 24 -14L18 -80Z', tones.cream[0]) +
      path('M18 -80H26C34 -66 34 -60 35 -50L43 -18Q34 -15 24 -14Z', t[2], 0.6) +
      star(5, -48, 11, tones.yellow[1]) +
      line('M-41 -21Q-28 -16 -16 -15M24 -15Q34 -17 42 -21', tones.white[0], 8) +
      path('M-32 -84Q-24 -100 -8 -94Q6 -86 20 -94Q34 -98 34 -82Q18 -68 4 -70Q-18 -70 -32 -84Z', tones.white[0]) +
      buttons(tones.slate[2], [-18, -84], [-4, -79], [12, -79], [24, -85]),
    sleeve: t,
    long: true,
  }),
  // The spots are placed by hand and keep clear of the two pompons in the middle. Sleeves are
  // yellow and not in the colour of the body, which makes it two-coloured unless yellow itself is
  // chosen. The ruff comes last, to lie over the top edge of everything else.
  motley: (t) => ({
    body:
      trunk(t) +
      buttons(tones.yellow[0], [-22, -68], [-14, -50], [-26, -44], [22, -66], [16, -48], [27, -46]) +
      disc(6, -64, 6, 6, tones.coral[1]) +
      disc(6, -46, 6, 6, tones.teal[1]) +
      line('M-24 -90q7 10 14 2q7 10 14 1q7 8 13 -1q7 8 12 -2', tones.cream[0], 9),
    sleeve: [tones.yellow[0], tones.yellow[1], tones.yellow[2]],
    long: true,
  }),
  /** A cook's coat in a colour, with golden buttons: for those who have earned it. */
  tunic: (t) => ({
    body:
      trunk(t) +
      path('M-22 -93Q6 -74 26 -93L24 -80Q6 -68 -20 -81Z', tones.white[0]) +
      line('M-4 -76V-38M18 -77V-38', t[2], 3, 0.7) +
      buttons(tones.yellow[0], [-3, -66], [17, -66], [-3, -54], [17, -54], [-3, -42], [17, -42]) +
      line('M-31 -37Q0 -32 31 -37', tones.white[0], 4),
    sleeve: [tones.white[0], t[1], t[2]],
    long: true,
  }),
  /** Short, with two rows of gold, as in great hotels. */
  bellboy: (t) => ({
    body:
      trunk(tones.slate) +
      path('M-20 -94C-31 -88 -32 -66 -32 -50Q0 -38 33 -50C32 -66 31 -88 20 -94Z', t[1]) +
      path('M8 -94H20C31 -88 32 -66 33 -50Q24 -46 14 -45Q20 -70 8 -94Z', t[2], 0.55) +
      line('M-12 -74H20M-11 -62H20M-10 -52H19', tones.yellow[1], 4) +
      buttons(tones.yellow[0], [-13, -74], [21, -74], [-12, -62], [21, -62], [-11, -52], [20, -52]) +
      path('M-18 -95Q4 -82 24 -95L24 -86Q4 -74 -18 -86Z', tones.yellow[1]),
    sleeve: [tones.yellow[1], t[1], t[2]],
    long: true,
  }),
  // The two tails come before the trunk, unlike in any other outfit that uses it, so that the body
  // hides their upper ends and they seem to hang behind. They reach down to -8. The white trunk is
  // the shirt; the dark shade of the colour makes the bow tie.
  tails: (t) => ({
    body:
      path('M-30 -56Q-36 -34 -42 -8L-30 -12L-16 -40ZM30 -56Q36 -34 44 -8L33 -12L18 -40Z', t[2]) +
      trunk(tones.white) +
      path(
        'M-22 -94C-32 -88 -33 -66 -34 -40L-16 -38Q-2 -60 -6 -80L-12 -94ZM22 -94C32 -88 33 -66 34 -40L24 -38Q14 -60 16 -80L20 -94Z',
        t[1],
      ) +
      path('M24 -93C32 -88 33 -66 34 -40L24 -38Q18 -50 17 -64Q26 -74 24 -93Z', t[2], 0.6) +
      path('M-7 -87L6 -80L19 -87V-72L6 -78L-7 -72Z', t[2]) +
      buttons(tones.yellow[1], [6, -64], [6, -52]),
    sleeve: t,
    long: true,
  }),
  /** Knitted, with a pattern that took all winter. */
  sweater: (t) => ({
    body:
      trunk(t) +
      path(
        'M-32 -66L-24 -58L-16 -66L-8 -58L0 -66L8 -58L16 -66L24 -58L32 -66V-54L24 -46L16 -54L8 -46L0 -54L-8 -46L-16 -54L-24 -46L-32 -54Z',
        tones.cream[0],
      ) +
      path('M-20 -95Q4 -78 24 -95L24 -82Q4 -68 -20 -82Z', t[0]) +
      line('M-30 -38Q0 -33 30 -38', t[2], 6),
    sleeve: [tones.cream[0], t[1], t[2]],
    long: true,
  }),
  /** With a neckerchief, and a badge for each thing that went well. */
  scout: (t) => ({
    body:
      trunk(t) +
      line('M6 -76V-38', t[2], 3, 0.7) +
      block(13, -66, 14, 12, 2, t[2], 0.7) +
      [
        [-24, -70],
        [-13, -70],
        [-24, -58],
        [-13, -58],
      ]
        .map(([x, y], index) => disc(x!, y!, 4.6, 4.6, [tones.yellow, tones.teal, tones.coral][index % 3]![1]))
        .join('') +
      path('M-24 -93Q4 -78 30 -93L26 -82Q14 -74 10 -75L18 -54L6 -60L0 -54L2 -75Q-12 -74 -24 -93Z', tones.coral[1]) +
      disc(6, -75, 5, 5, tones.yellow[1]) +
      line('M-32 -41Q0 -36 32 -41', tones.bark[1], 6),
    sleeve: t,
  }),
  /** Sewn together from what was left. */
  patched: (t) => ({
    body:
      trunk(t) +
      path('M-12 -94L6 -62L22 -94Z', '#ffffff') +
      path('M-4 -87L6 -80L18 -87V-74L6 -79L-4 -74Z', tones.coral[1]) +
      path('M-31 -72L-14 -70L-15 -52L-33 -53Z', tones.yellow[1]) +
      path('M14 -54L31 -57L33 -42Q32 -36 24 -35L14 -37Z', tones.teal[1]) +
      path('M-20 -46L-5 -47L-6 -35H-20Z', tones.pink[1]) +
      line('M-30 -68L-17 -66M-29 -57L-18 -56M17 -51L28 -53M17 -41L28 -40M-17 -43L-8 -44', '#ffffff', 2.5, 0.9),
    sleeve: [tones.yellow[1], t[1], t[2]],
    long: true,
  }),
  /** For the beach. */
  hawaii: (t) => ({
    body:
      trunk(t) +
      [
        [-22, -72],
        [-12, -50],
        [-26, -44],
        [22, -74],
        [24, -50],
        [10, -42],
      ]
        .map(
          ([x, y], index) =>
            disc(x!, y!, 6, 6, index % 2 ? tones.yellow[0] : tones.cream[0]) + disc(x!, y!, 2.4, 2.4, tones.coral[1]),
        )
        .join('') +
      path('M-14 -94L5 -70L24 -94L28 -84L8 -62L5 -38L1 -62L-18 -84Z', t[0]),
    sleeve: t,
  }),
} as const satisfies Record<string, (t: Tones) => Outfit>;

// Over the clothes

/** Hangs from the shoulders to both sides and leaves the legs free. */
export const cape = (t: Tones) =>
  path(
    'M-22 -92C-44 -78 -54 -42 -56 -10Q-44 -4 -31 -12L-27 -60ZM22 -92C44 -78 54 -42 57 -10Q46 -4 33 -12L28 -60Z',
    t[1],
  ) +
  path('M34 -76C48 -58 54 -36 57 -10Q46 -4 33 -12L30 -52Z', t[2], 0.6) +
  line('M-55 -13Q-43 -7 -32 -14M34 -14Q46 -7 56 -13', t[0], 5);
/**
 * A finished string and not a function, as it has the same colours on everybody. The darker disc
 * is one unit larger and one lower than the bright one, which leaves a thin rim below. The ribbon
 * starts at the neck, so it belongs on top of the clothes.
 */
export const medal =
  path('M-18 -93L2 -62H11L24 -93L16 -94L7 -74L-10 -95Z', tones.coral[1]) +
  disc(7, -56, 11, 11, tones.yellow[2]) +
  disc(7, -57, 10, 10, tones.yellow[1]) +
  star(7, -57, 6.5, tones.cream[0]);

/**
 * Takes a colour of its own, so it can differ from the clothes: the griller wears bark over slate.
 * It is a little narrower than the trunk at the chest, and it hangs below the trunk's hem at -34,
 * so the garment shows at the sides but not underneath.
 */
export const apron = (t: Tones) =>
  path('M-14 -78H20L24 -58Q34 -50 33 -38L30 -26Q2 -20 -28 -26L-33 -38Q-30 -50 -20 -58Z', t[1]) +
  line('M-12 -78L-17 -91M18 -78L20 -91', t[1], 5) +
  path('M-12 -52H16V-40Q2 -32 -12 -40Z', t[2], 0.6);

// Legendary costumes: clothes, hat and tool in one, made for one employee each. Each has a silhouette that nobody else has.
import { type Outfit, trunk } from './clothes';
import { star } from './finish';
import { block, disc, group, ink, line, path, sum, tones } from './paint';

/**
 * An entry needs both the hat and the tool, so the satisfies at the end of the table refuses a
 * costume that lacks one. All the art is SVG markup in which y grows downwards, so what stands
 * higher has the more negative number. Body and hat share one origin: the body shapes drawn here
 * run from about y -106 down to about 0, and the hat sits above them. Many pieces are centred near
 * x 4 instead of 0, so a new shape placed exactly at 0 can look shifted to the left. The tool has
 * an origin of its own.
 */
interface Legend extends Outfit {
  /**
   * Drawn in the coordinates of the body, not from an origin on the head, so each hat carries its
   * full height in its numbers. The smoke of the volcano goes up to y -254, and the helmet of the
   * duster comes down to y -116. The portrait test in measure.test.ts measures looks that have a
   * legend and fails when art crosses the left, top or right edge of the crop. Run it after making
   * a hat taller or wider.
   */
  hat: string;
  /** Drawn upright, with the hand at 0, 0. */
  tool: string;
}

/**
 * Three shades of one colour: 0 is the light one for edges and highlights, 1 the main one, 2 the
 * dark one for what lies right or below. It has to stand above the epaulettes and the table,
 * because both read it while the module loads.
 */
const gold = tones.yellow;
/** A long coat that leaves the legs free in the middle. */
const coatTails = (main: string, dark: string) =>
  path('M-31 -60Q-38 -36 -46 -12Q-32 -6 -18 -12L-8 -50Z', main) +
  path('M31 -60Q38 -36 46 -12Q34 -6 20 -12L12 -50Z', dark);
/**
 * A finished string and not a function, since the veteran and the matador wear the same pair. Each
 * adds it after the trunk and the jacket, because later shapes cover earlier ones and the pads
 * must lie on the shoulders. The left pad spans x -37 to -13 and y -95 to -81. Its three fringes
 * start inside it at y -84 or -83 and end at -78 or -76, so about 3 to 5 units hang out below. The
 * right pad takes the dark shade, as the light comes from the upper left.
 */
const epaulettes =
  disc(-25, -88, 12, 7, gold[1]) + disc(26, -88, 12, 7, gold[2]) + line('M-33 -84v6M-26 -83v7M-19 -84v6', gold[0], 3.5);
/**
 * Only the path data, so that the thunder costume can both fill it and trace its outline with
 * line. It spans x -13 to 14 and y -30 to 30, nearly centred on 0, 0, so a group can scale or turn
 * it without shifting it. In the tool it is scaled by 1.15 around y -46, which puts its lower tip
 * at -46 + 34.5 = -11.5, just inside the handle that begins at -12. The lit face of that tool
 * repeats the first four points by hand, so a change to them here has to be made there too.
 */
const bolt = 'M3 -30L-13 3H-2L-9 30L14 -7H3L10 -30Z';
/**
 * Path data with the foot at 0, 0 and the tip at 7, -46. The place given to a group is therefore
 * where the fire sits, and a larger scale makes it grow upwards only. Two flames on the same foot
 * make a fire with a bright core: on the palace hat the scales 1.5 and 0.9 give heights of 69 and
 * about 41, and the small one must come second or the large one hides it. An angle turns it around
 * the foot, so -12 leans to the left and 12 to the right.
 */
const flame = 'M0 0C-15 0 -18 -14 -11 -25C-9 -19 -6 -18 -4 -21C-5 -32 0 -40 7 -46C5 -34 18 -28 16 -13C15 -4 9 0 0 0Z';
/**
 * Five petals around a heart. The step of 1.257 radians is a fifth of a full turn, and sine for x
 * with minus cosine for y starts at the top and goes clockwise: i = 0 lies at 0, -6 and i = 1 at
 * about 5.7, -1.9. Neighbouring centres are about 7 apart and each petal is 10 wide, so no gap
 * opens between them. The heart comes last to cover the place where they meet. Petals reach 6 + 5
 * = 11 units and the scale is r / 10, so r = 20 makes a blossom that reaches 22 from its centre.
 */
const blossom = (x: number, y: number, r: number, petal: string, heart = gold[1]) =>
  group(
    x,
    y,
    r / 10,
    sum(5, (i) => disc(6 * Math.sin(i * 1.257), -6 * Math.cos(i * 1.257), 5, 5, petal)) + disc(0, 0, 3.4, 3.4, heart),
  );
/**
 * The base lies at x, y and the tip 22 units above it, so at a scale of size / 20 the leaf is 1.1
 * times as long as its size: 54 gives about 59. The control points stand 9 to either side, but a
 * curve of this kind goes only half as far, which makes the leaf 9 units wide before scaling. The
 * angle turns it clockwise around its base: 0 points up, 60 to the upper right, 180 straight down.
 * The skirt of the forest costume uses 200 down to 160, so its leaves hang and spread outwards.
 */
const leaf = (x: number, y: number, size: number, angle: number, color: string = tones.green[1]) =>
  group(x, y, size / 20, path('M0 0Q-9 -9 0 -22Q9 -9 0 0Z', color), angle);

/**
 * The keys are the type of Look.legend in look.ts, so the compiler finds looks that name a key
 * which was renamed. With satisfies the entries are checked while the exact keys stay known; a
 * plain Record<string, Legend> would make any string a valid legend. The strings are joined while
 * the module loads, and the order of the terms is the order of painting. Rows and fans are worked
 * out from the index: the five petals of the peach sit at x -28 + i * 14, turned by 22 - i * 11
 * degrees, so i = 2 hangs straight at x 0 and the outer ones lean outwards.
 */
export const legends = {
  /** A storm cloud for a toque, and a knife of lightning. */
  thunder: {
    body:
      path('M-20 -88Q-46 -84 -60 -62L-48 -60L-54 -48Q-36 -54 -22 -68Z', gold[1]) +
      trunk(tones.navy) +
      path('M-34 -56L-20 -46L-8 -58L6 -46L20 -58L34 -47V-36Q30 -34 22 -34H-22Q-33 -34 -33 -46Z', gold[1]) +
      group(5, -70, 0.42, path(bolt, gold[0])) +
      path('M-24 -92Q4 -76 28 -92L26 -82Q6 -68 -22 -82Z', gold[1]),
    sleeve: [gold[0], tones.navy[1], tones.navy[2]],
    long: true,
    hat:
      path(
        'M-38 -164C-72 -168 -74 -206 -44 -208C-42 -236 -4 -244 10 -226C32 -242 62 -226 56 -204C82 -200 76 -166 46 -164Z',
        '#8fa0c8',
      ) +
      path('M-44 -208C-42 -236 -4 -244 10 -226C-2 -226 -12 -220 -16 -208C-28 -212 -38 -206 -44 -196Z', '#c6d0ea') +
      path('M56 -204C82 -200 76 -166 46 -164H4C36 -170 56 -180 56 -204Z', tones.navy[1], 0.55) +
      group(10, -192, 0.98, path(bolt, gold[0]) + line(bolt, gold[2], 2.5), 8) +
      path('M-38 -168Q4 -180 46 -168L45 -150Q4 -163 -37 -150Z', tones.navy[2]),
    tool:
      path('M-5 -12H5V10Q0 14 -5 10Z', tones.bark[1]) +
      group(1, -46, 1.15, path(bolt, gold[1]) + path('M3 -30L-13 3H-2L-9 30L4 -2H-5L6 -30Z', gold[0])),
  },

  /** Its fire never burns: a crown out of which flames rise. */
  palace: {
    body:
      path('M-20 -94C-31 -88 -32 -66 -34 -50L-45 -14Q0 -4 45 -14L34 -50C32 -66 31 -88 20 -94Z', tones.plum[2]) +
      path('M-8 -94L-15 -9Q4 -6 23 -9L18 -94Z', tones.cream[0]) +
      group(4, -14, 0.62, path(flame, tones.orange[1])) +
      group(4, -14, 0.36, path(flame, gold[0])) +
      line('M-44 -17Q-30 -11 -16 -10M24 -10Q34 -12 44 -17M-8 -92L-14 -12M18 -92L22 -12', gold[1], 5) +
      path('M-34 -82Q-26 -102 -8 -95Q6 -86 20 -95Q36 -100 36 -80Q22 -66 4 -68Q-20 -68 -34 -82Z', tones.coral[1]) +
      disc(5, -74, 7, 7, gold[1]),
    sleeve: [gold[0], tones.plum[1], tones.plum[2]],
    long: true,
    hat:
      group(-24, -186, 1.1, path(flame, tones.coral[1]), -12) +
      group(34, -186, 1.05, path(flame, tones.coral[1]), 12) +
      group(4, -184, 1.5, path(flame, tones.orange[1])) +
      group(4, -184, 0.9, path(flame, gold[0])) +
      path('M-38 -154L-46 -196L-20 -180L4 -200L28 -180L54 -196L47 -154Q4 -168 -38 -154Z', gold[1]) +
      path('M28 -180L54 -196L47 -154Q38 -158 28 -160Z', gold[2], 0.7) +
      disc(4, -176, 6, 7, tones.coral[1]) +
      disc(-26, -172, 4.5, 5, tones.plum[1]) +
      disc(35, -172, 4.5, 5, tones.plum[1]),
    tool:
      line('M0 12V-52', gold[2], 7) +
      path('M-22 -66H22Q20 -42 0 -42Q-20 -42 -22 -66Z', gold[1]) +
      disc(0, -66, 22, 7, gold[2]) +
      group(0, -64, 0.8, path(flame, tones.orange[1])) +
      group(0, -64, 0.45, path(flame, gold[0])),
  },

  /** A medal for each of forty years. */
  veteran: {
    body:
      coatTails(tones.navy[1], tones.navy[2]) +
      trunk(tones.navy) +
      path('M-10 -94L6 -60L20 -94Z', '#ffffff') +
      path('M0 -86H12L9 -72H3Z', tones.coral[1]) +
      sum(6, (i) => {
        // Six medals in three columns and two rows: the remainder of i gives the column, the whole
        // part of i / 3 the row. For i = 4 that is column 1 and row 1, so x = -22 + 9 = -13 and y
        // = -70 + 16 = -54. A medal goes from 8 above y to 7.6 below it, 15.6 in all, so rows 16
        // apart just stay clear of each other. A larger medal needs wider steps here as well.
        const [x, y] = [-22 + (i % 3) * 9, -70 + Math.floor(i / 3) * 16];
        // The ribbon ends at y, while the top of the disc is at y + 3 - 4.6, so the disc covers
        // the last 1.6 units and the two look joined; it has to be drawn second for that. Ribbon
        // colours repeat with the column, so medals above each other match. The gold alternates
        // with i, and as a row has three medals, an odd number, the second row starts with the
        // other shade and the two form a chequered pattern. The exclamation marks hold because i %
        // 3 and i % 2 stay inside their lists.
        return (
          block(x - 3, y - 8, 6, 8, 1, [tones.coral, tones.teal, tones.cream][i % 3]![1]) +
          disc(x, y + 3, 4.6, 4.6, gold[i % 2]!)
        );
      }) +
      line('M22 -78V-42', gold[1], 4) +
      line('M-32 -38Q0 -32 32 -38', gold[1], 6) +
      epaulettes,
    sleeve: [gold[1], tones.navy[1], tones.navy[2]],
    long: true,
    hat:
      path('M-8 -214C-10 -250 30 -256 50 -238C36 -238 34 -222 18 -208Z', tones.coral[1]) +
      path('M-80 -156Q-60 -214 4 -218Q68 -214 88 -156Q46 -170 4 -170Q-38 -170 -80 -156Z', tones.navy[1]) +
      path('M-80 -156Q-60 -214 4 -218Q68 -214 88 -156L82 -160Q60 -204 4 -208Q-52 -204 -74 -160Z', gold[1]) +
      disc(4, -190, 12, 12, gold[1]) +
      disc(4, -190, 6.5, 6.5, tones.coral[1]),
    tool:
      disc(0, -8, 34, 7, tones.metal[2]) +
      disc(0, -11, 34, 7, tones.metal[1]) +
      path('M-26 -13C-26 -52 26 -52 26 -13Q0 -6 -26 -13Z', tones.metal[1]) +
      path('M10 -40Q26 -32 26 -13Q16 -10 6 -10Q20 -24 10 -40Z', tones.metal[2], 0.7) +
      disc(0, -45, 6, 6, gold[1]) +
      line('M-16 -22Q-14 -32 -6 -36', '#ffffff', 4),
  },

  /** A peach with its leaf, and petals all around. */
  peach: {
    body:
      path(
        'M-30 -84C-58 -104 -68 -76 -52 -64C-66 -56 -52 -40 -28 -56ZM30 -84C58 -104 68 -76 52 -64C66 -56 52 -40 28 -56Z',
        tones.cream[0],
        0.95,
      ) +
      sum(5, (i) =>
        group(
          -28 + i * 14,
          -44,
          1,
          path('M0 -14Q-17 8 -9 24Q0 30 9 24Q17 8 0 -14Z', tones.pink[i % 2 ? 0 : 1]),
          22 - i * 11,
        ),
      ) +
      path('M-20 -94C-30 -88 -28 -70 -27 -52Q0 -42 27 -52C28 -70 30 -88 20 -94Z', tones.pink[1]) +
      line('M-27 -54Q0 -45 27 -54', gold[1], 5) +
      blossom(5, -74, 11, tones.cream[0]),
    sleeve: tones.pink,
    bareLegs: true,
    hat:
      path('M-8 -222Q-50 -232 -44 -198Q-20 -196 -4 -216Z', tones.green[1]) +
      path('M14 -222Q50 -246 62 -214Q38 -200 12 -216Z', tones.green[2]) +
      path('M4 -214C-34 -232 -60 -196 -40 -164Q4 -148 48 -164C68 -196 42 -232 4 -214Z', '#ffb38f') +
      path('M4 -214C42 -232 68 -196 48 -164Q34 -158 20 -157C44 -180 34 -212 4 -214Z', tones.pink[1], 0.75) +
      line('M4 -214Q-6 -190 4 -166', tones.pink[2], 4, 0.6) +
      line('M4 -216Q4 -228 12 -234', tones.bark[1], 6) +
      line('M-34 -190Q-32 -204 -20 -210', '#fff3e4', 6),
    tool:
      line('M0 12Q-3 -20 2 -46', tones.bark[1], 6) +
      leaf(0, -18, 18, 60) +
      blossom(2, -56, 20, tones.pink[0]) +
      blossom(-14, -30, 10, tones.pink[1]),
  },

  /** Tidies the night: silver armour and a lance of feathers. */
  duster: {
    body:
      path('M-24 -88C-46 -70 -54 -36 -56 -12L-32 -14ZM24 -88C46 -70 54 -36 56 -12L34 -14Z', tones.navy[2]) +
      trunk(tones.metal) +
      path('M-15 -92L-18 -18Q4 -12 26 -18L20 -92Q4 -82 -15 -92Z', tones.navy[1]) +
      path('M12 -76A15 15 0 1 0 12 -48A12 12 0 1 1 12 -76Z', tones.cream[0]) +
      line('M-32 -42Q0 -36 33 -42', gold[1], 6) +
      disc(-27, -86, 14, 10, tones.metal[0]) +
      disc(27, -86, 13, 10, tones.metal[2]),
    sleeve: tones.metal,
    long: true,
    hat:
      path('M2 -212C-22 -258 -78 -246 -84 -206C-66 -214 -44 -210 -20 -196Z', tones.coral[1]) +
      path('M2 -212C-20 -236 -54 -238 -70 -222C-50 -222 -34 -214 -14 -200Z', tones.coral[0]) +
      path(
        'M-50 -118C-60 -176 -40 -212 4 -212C50 -212 68 -176 57 -120L46 -122C50 -140 46 -152 36 -158Q4 -170 -28 -158C-40 -146 -40 -132 -38 -116Z',
        tones.metal[1],
      ) +
      path(
        'M4 -212C50 -212 68 -176 57 -120L46 -122C50 -140 46 -152 36 -158Q30 -161 24 -162Q34 -196 4 -212Z',
        tones.metal[2],
        0.75,
      ) +
      path('M-42 -168Q4 -190 50 -168L56 -182Q4 -206 -46 -182Z', tones.metal[0]) +
      line('M4 -210V-192', gold[1], 6),
    tool:
      line('M0 14V-56', tones.bark[1], 7) +
      line('M-8 -44H8', gold[1], 7) +
      sum(7, (i) =>
        group(
          0,
          -50,
          1,
          path('M0 0Q-11 -22 0 -46Q11 -22 0 0Z', [tones.cream[0], tones.blue[0], tones.navy[0]][i % 3]!),
          -60 + i * 20,
        ),
      ),
  },

  /** A volcano that has learned to cook. */
  volcano: {
    body:
      trunk(tones.slate) +
      line('M-24 -74L-14 -62L-22 -50L-12 -38M10 -86L4 -72L16 -62L8 -48L18 -38M-4 -64L4 -72', tones.orange[1], 5) +
      line('M-24 -74L-14 -62L-22 -50M10 -86L4 -72L16 -62', gold[0], 2) +
      path('M-20 -94Q-50 -104 -48 -78Q-40 -68 -20 -74ZM20 -94Q50 -104 50 -78Q42 -68 22 -74Z', tones.slate[0]) +
      path('M-42 -90L-50 -106L-32 -98ZM42 -90L52 -106L34 -98Z', tones.orange[1]) +
      line('M-33 -40Q0 -34 33 -40', tones.bark[1], 8) +
      disc(2, -37, 8, 7, gold[1]),
    sleeve: tones.slate,
    hat:
      disc(-12, -236, 13, 11, '#e9e2dc', 0.9) +
      disc(8, -245, 12, 9, '#fff7ee', 0.9) +
      disc(20, -234, 11, 10, '#e9e2dc', 0.9) +
      path('M-58 -152Q-34 -170 -20 -222Q4 -230 28 -222Q42 -170 66 -152Q4 -170 -58 -152Z', tones.bark[1]) +
      path('M28 -222Q42 -170 66 -152Q44 -159 26 -161Q34 -190 10 -226Z', tones.bark[2], 0.7) +
      disc(4, -222, 24, 6, gold[0]) +
      path(
        'M-20 -222Q4 -212 28 -222Q30 -204 24 -196Q18 -190 18 -204Q14 -214 10 -200Q10 -176 2 -176Q-6 -178 -4 -202Q-10 -212 -12 -200Q-16 -190 -20 -200Z',
        tones.orange[1],
      ),
    tool: group(
      2,
      24,
      0.9,
      line('M0 10V-52', tones.slate[1], 8) +
        line('M-17 -84V-66Q-17 -52 0 -52Q17 -52 17 -66V-84M0 -52V-88', tones.metal[1], 6) +
        group(
          0,
          -74,
          1,
          block(-26, -9, 52, 18, 9, tones.coral[2]) + line('M-14 -5l5 10M-2 -5l5 10M10 -5l5 10', tones.orange[0], 3),
          -8,
        ),
    ),
  },

  /** The whole circus, and its tent for a hat. */
  bigTop: {
    body:
      sum(7, (i) =>
        group(-3 + i, -46, 1, path('M0 -6L-8 26Q0 30 8 26Z', i % 2 ? tones.cream[0] : tones.coral[1]), 66 - i * 22),
      ) +
      path('M-20 -94C-30 -88 -28 -70 -28 -50Q0 -38 28 -50C28 -70 30 -88 20 -94Z', tones.teal[1]) +
      path('M10 -94H20C30 -88 28 -70 28 -50Q20 -46 12 -45Q20 -70 10 -94Z', tones.teal[2], 0.6) +
      star(4, -63, 15, gold[1]) +
      sum(7, (i) =>
        disc(-24 + i * 8.5, -88 + 5 * Math.sin((i / 6) * Math.PI), 7, 8, i % 2 ? tones.cream[2] : '#ffffff'),
      ),
    sleeve: [tones.cream[0], tones.coral[1], tones.coral[2]],
    long: true,
    bareLegs: true,
    hat:
      line('M5 -226V-250', tones.bark[1], 4) +
      path('M5 -252L28 -244L5 -236Z', tones.teal[1]) +
      path('M5 -230Q-16 -204 -56 -194L-48 -154Q4 -168 56 -154L64 -194Q26 -204 5 -230Z', tones.cream[0]) +
      path(
        'M5 -230Q-16 -204 -56 -194L-48 -154L-31 -158L-34 -197Q-8 -210 5 -230ZM5 -230Q-4 -210 -12 -199L-11 -162H19L22 -199Q14 -210 5 -230ZM5 -230Q18 -210 43 -197L39 -158L56 -154L64 -194Q26 -204 5 -230Z',
        tones.coral[1],
      ) +
      sum(6, (i) =>
        disc(-46 + i * 20, -193 - 4 * Math.sin((i / 5) * Math.PI), 10, 7, i % 2 ? tones.coral[2] : gold[1]),
      ),
    tool:
      line('M0 12V-14', tones.bark[1], 7) +
      line('M0 -14a26 26 0 1 1 0.1 0', gold[1], 7) +
      star(0, -40, 15, tones.coral[1]) +
      line('M-22 -52l-8 -7M22 -52l8 -7M0 -68v-9', gold[0], 5),
  },

  /** Changed sides. */
  matador: {
    body:
      trunk(tones.white) +
      path('M4 -88L0 -44L7 -38L13 -44L10 -88Z', ink) +
      path(
        'M-22 -94C-33 -86 -34 -66 -35 -50L-10 -46Q-4 -66 -8 -94ZM22 -94C33 -86 34 -66 35 -50L20 -46Q16 -66 16 -94Z',
        tones.coral[1],
      ) +
      line('M-9 -92Q-5 -66 -11 -48L-33 -52M17 -92Q17 -66 21 -48L33 -52', gold[1], 5) +
      line('M-28 -76q5 -6 9 0q-4 6 -9 0M-28 -62q5 -6 9 0q-4 6 -9 0M23 -76q4 -6 8 0M23 -62q4 -6 8 0', gold[0], 3.5) +
      epaulettes +
      line('M-32 -40Q0 -34 32 -40', tones.teal[1], 9),
    sleeve: [gold[1], tones.coral[1], tones.coral[2]],
    long: true,
    hat:
      disc(-34, -184, 15, 14, '#3a3144') +
      disc(42, -184, 14, 14, '#2c2535') +
      path('M-36 -162C-36 -206 -14 -208 4 -202C24 -208 46 -204 45 -162Q4 -174 -36 -162Z', '#3a3144') +
      line('M-30 -170Q4 -182 40 -170', gold[1], 5) +
      disc(-28, -192, 4, 4, '#6a5c78'),
    tool:
      line('M-24 -36H30', tones.bark[1], 6) +
      path('M-20 -36H28Q34 -10 24 26Q14 18 4 28Q-8 18 -18 26Q-26 -6 -20 -36Z', tones.coral[1]) +
      path('M-8 -36H4L2 26L-8 21ZM16 -36H28L29 -20L18 22L14 22Z', tones.cream[0], 0.8) +
      line('M-22 -14Q4 -8 30 -14M-22 6Q4 12 28 6', tones.cream[0], 6, 0.8),
  },

  /** Knows every sea by its first name. */
  captain: {
    body:
      coatTails(tones.teal[1], tones.teal[2]) +
      trunk(tones.cream) +
      path(
        'M-22 -94C-33 -86 -34 -66 -35 -44L-12 -42Q-4 -66 -10 -94ZM22 -94C33 -86 34 -66 35 -44L20 -42Q16 -66 16 -94Z',
        tones.teal[1],
      ) +
      line('M-10 -92Q-4 -66 -12 -42M17 -92Q17 -66 21 -42', gold[1], 5) +
      path('M-6 -86Q4 -94 16 -86L13 -74L17 -64L5 -58L-6 -64L-2 -74Z', '#ffffff') +
      line('M-32 -44Q0 -37 32 -44', tones.bark[1], 8) +
      block(-4, -46, 14, 12, 3, gold[1]),
    sleeve: [gold[1], tones.teal[1], tones.teal[2]],
    long: true,
    hat:
      path('M34 -190C46 -250 92 -246 90 -196C78 -214 60 -206 46 -182Z', '#ffffff') +
      path(
        'M-78 -166Q-66 -192 -38 -196C-28 -222 38 -222 48 -196Q74 -192 86 -166Q44 -150 4 -152Q-36 -150 -78 -166Z',
        tones.bark[2],
      ) +
      path('M-78 -166Q-66 -192 -38 -196Q4 -178 48 -196Q74 -192 86 -166Q44 -182 4 -182Q-36 -182 -78 -166Z', gold[1]) +
      star(4, -168, 12, gold[0]),
    tool: group(
      0,
      -8,
      1,
      block(-8, -16, 16, 26, 4, tones.bark[1]) +
        block(-10, -40, 20, 26, 4, gold[1]) +
        block(-13, -66, 26, 28, 4, tones.bark[1]) +
        line('M-13 -40H13M-13 -64H13M-8 -14H8', gold[2], 5) +
        disc(0, -66, 13, 4, tones.blue[0]),
      38,
    ),
  },

  /** Sings the moon to its place. */
  moon: {
    body:
      path('M-20 -94C-30 -88 -26 -72 -25 -64L-54 -14Q0 2 54 -14L25 -64C26 -72 30 -88 20 -94Z', tones.navy[1]) +
      path('M-8 -62L-22 -7Q4 -4 26 -8L14 -62Z', tones.plum[1], 0.85) +
      path('M54 -14Q34 -7 22 -7L14 -62L25 -64Z', tones.navy[2], 0.7) +
      star(-30, -28, 7) +
      star(-6, -24, 6) +
      star(34, -26, 7) +
      star(12, -42, 5) +
      star(-18, -46, 4.5) +
      line('M-25 -64Q0 -57 25 -64', gold[1], 6) +
      path('M-28 -86Q4 -66 32 -86L28 -94Q4 -78 -24 -94Z', tones.plum[0]),
    sleeve: tones.plum,
    bareLegs: true,
    hat:
      path('M-48 -226C-56 -150 64 -150 58 -226C46 -178 -36 -178 -48 -226Z', gold[1]) +
      path('M-48 -226C-53 -176 -24 -164 5 -168C-22 -172 -42 -192 -48 -226Z', gold[0]) +
      star(5, -214, 21, gold[0]) +
      star(-22, -234, 8, tones.cream[0]) +
      star(33, -236, 8, tones.cream[0]),
    tool:
      path(
        'M-4 8C-34 -6 -38 -46 -26 -70Q-16 -62 -20 -46C-22 -20 -8 -8 4 -8C22 -10 26 -34 24 -50Q18 -56 26 -66C40 -44 34 -2 4 8Z',
        gold[1],
      ) +
      line('M-22 -54H25', gold[2], 5) +
      line('M-11 -52V-14M-1 -52V-9M9 -52V-10M18 -52V-16', tones.cream[0], 2.6),
  },

  /** Grows where she stands. */
  forest: {
    body:
      leaf(-26, -58, 54, -118, tones.green[2]) +
      leaf(26, -58, 54, 118, tones.green[2]) +
      leaf(-26, -48, 50, -142, tones.leaf[1]) +
      leaf(26, -48, 50, 142, tones.leaf[1]) +
      sum(5, (i) => leaf(-20 + i * 10, -52, 48, 200 - i * 10, i % 2 ? tones.lime[1] : tones.green[1])) +
      path('M-20 -94C-30 -88 -28 -72 -27 -52Q0 -42 27 -52C28 -72 30 -88 20 -94Z', tones.leaf[1]) +
      line('M-27 -54Q0 -45 27 -54', tones.bark[1], 5) +
      line('M-22 -90Q4 -74 26 -90', tones.bark[1], 4) +
      blossom(4, -78, 9, tones.cream[0]) +
      blossom(-14, -51, 7, tones.pink[0]) +
      blossom(18, -51, 7, tones.pink[0]),
    sleeve: tones.leaf,
    bareLegs: true,
    hat:
      line(
        'M-30 -172Q-44 -196 -66 -206M-46 -194Q-48 -214 -42 -232M-58 -202Q-66 -216 -78 -220M40 -172Q54 -196 74 -206M55 -194Q58 -214 52 -232M66 -202Q74 -216 84 -220',
        tones.wood[1],
        9,
      ) +
      leaf(-42, -228, 22, 10) +
      leaf(-76, -218, 20, -40, tones.leaf[0]) +
      leaf(52, -228, 22, -10) +
      leaf(82, -218, 20, 40, tones.leaf[0]) +
      line('M-44 -156Q4 -182 52 -156', tones.green[2], 8) +
      leaf(-24, -168, 20, -40) +
      leaf(32, -168, 20, 40) +
      blossom(-34, -166, 12, tones.pink[0]) +
      blossom(4, -178, 15, tones.cream[0]) +
      blossom(42, -166, 12, tones.pink[0]),
    tool:
      line('M2 22Q-6 -10 2 -40Q8 -60 -8 -70Q-24 -66 -16 -52', tones.wood[1], 7) +
      leaf(-2, -14, 20, -70) +
      leaf(2, -32, 20, 70) +
      disc(-9, -58, 8, 8, gold[0]) +
      disc(-11, -60, 3, 3, '#ffffff'),
  },

  /** A rose in full bloom that bows. */
  rose: {
    body:
      path(
        'M-22 -88C-48 -76 -60 -44 -52 -14Q-40 -4 -30 -18ZM22 -88C48 -76 60 -44 52 -14Q42 -4 32 -18Z',
        tones.coral[2],
      ) +
      trunk(tones.green) +
      path('M-10 -94L6 -58L22 -94Z', '#ffffff') +
      path('M0 -84Q6 -90 12 -84L10 -70H2Z', tones.plum[1]) +
      line('M-12 -92L5 -58V-38M22 -92L7 -58', gold[1], 4) +
      path('M-18 -97Q-48 -98 -42 -74Q-26 -66 -14 -84ZM24 -97Q50 -98 46 -74Q30 -66 20 -84Z', tones.coral[1]) +
      path('M-30 -94Q-46 -88 -36 -76Q-28 -78 -24 -86Z', tones.coral[0]),
    sleeve: [gold[1], tones.green[1], tones.green[2]],
    long: true,
    hat:
      leaf(-34, -164, 40, -78) +
      leaf(42, -164, 40, 78, tones.green[2]) +
      path('M-40 -166C-66 -204 -38 -236 4 -236C48 -236 74 -204 48 -166Q4 -150 -40 -166Z', tones.coral[2]) +
      path('M-42 -176C-52 -212 -20 -232 6 -230C40 -228 54 -206 40 -190C26 -170 -18 -166 -42 -176Z', tones.coral[1]) +
      path('M-26 -200C-22 -224 22 -228 30 -208C34 -190 2 -182 -12 -190Q-24 -194 -26 -200Z', tones.coral[2]) +
      path('M-16 -204C-10 -218 18 -220 22 -208C22 -196 2 -192 -8 -198Z', tones.coral[0]) +
      line('M-8 -204Q4 -214 14 -206', tones.coral[2], 4) +
      line('M-46 -170Q-30 -160 -6 -162M50 -172Q38 -162 20 -161', tones.coral[0], 4, 0.8),
    tool:
      line('M-4 -26L14 -74M4 -26L-14 -74', tones.metal[1], 8) +
      line('M-3 -30L12 -72', '#ffffff', 2.5) +
      disc(0, -24, 5, 5, gold[2]) +
      line('M-3 -20Q-20 -6 -12 8Q-2 14 -2 -6M3 -20Q20 -6 12 8Q2 14 2 -6', gold[1], 6),
  },
} as const satisfies Record<string, Legend>;

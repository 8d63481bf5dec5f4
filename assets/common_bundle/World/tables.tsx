// The tables of the dining yard and their seats.
import { type Descriptions, Sprite } from '@engine';
import { emblem, finish, light, SEASIDE, star } from './finish';
import { drape, post } from './materials';
import { block, type Drawing, disc, line, Piece, type Place, path, shadow, tones } from './paint';

/** Round, 176 wide, its top 82 above the ground. */
function tableTop(level: number): Drawing {
  // The shadow comes first because later SVG shapes cover earlier ones. `tops` has no fallback, so
  // a level without a key there fails at the call.
  return { box: [-112, -152, 224, 164], art: shadow(0, -20, 190, 56) + tops[level]!() };
}

/**
 * The inner ellipse is smaller and sits 2 higher, so the rim shows 2 at the back (-116 against
 * -114) but 6 at the front (-48 against -54). That difference gives the top its thickness.
 */
const round = (color: string, rim: string) => disc(0, -82, 88, 34, rim) + disc(0, -84, 82, 30, color);
/**
 * Cuts art to the rectangle around the round top: 88 to either side and -82 plus or minus 34.
 * Position and viewBox hold the same four numbers, so the art keeps the table's own coordinates;
 * change one and the other must follow.
 */
const onTop = (art: string) => `<svg x="-88" y="-116" width="176" height="68" viewBox="-88 -116 176 68">${art}</svg>`;

/** From a few planks to a cloth full of stars. */
const tops: Record<number, () => string> = {
  1: () =>
    path('M-24 -70H24L18 -22Q0 -12 -18 -22Z', tones.bark[1]) +
    path('M4 -70H24L18 -22Q12 -18 4 -17Z', tones.bark[2]) +
    disc(0, -70, 88, 34, tones.wood[2]) +
    disc(0, -80, 88, 34, tones.wood[1]) +
    disc(0, -82, 82, 29, tones.wood[0]) +
    line('M-74 -92H74M-80 -80H80M-68 -68H68', tones.wood[1], 3),
  // Wider than the round tops: the front edge reaches about 96 to either side instead of 88, which
  // still fits the box of 112.
  2: () =>
    line('M-62 -60L-38 -10M62 -60L38 -10', tones.pine[2], 13) +
    line('M-52 -34H52', tones.pine[2], 9) +
    path('M-80 -112H80L96 -64V-52Q96 -48 92 -48H-92Q-96 -48 -96 -52V-64Z', tones.pine[2]) +
    path(
      'M-78 -114H78Q82 -114 84 -110L96 -66Q97 -60 92 -60H-92Q-97 -60 -96 -66L-84 -110Q-82 -114 -78 -114Z',
      tones.pine[1],
    ) +
    path('M-78 -114H78Q82 -114 84 -110L87 -100H-87L-84 -110Q-82 -114 -78 -114Z', tones.pine[0]) +
    line('M-84 -99H84M-88 -86H88M-92 -73H92', tones.pine[2], 2.5),
  3: () =>
    post(0, -14, 40, 24, tones.wood) +
    drape(0, -82, 176, 22, tones.yellow, tones.cream[0]) +
    round(tones.yellow[0], tones.yellow[1]) +
    disc(0, -84, 50, 18, tones.cream[0]) +
    disc(0, -84, 38, 13, tones.yellow[0]) +
    emblem(3, 0, -84, 12),
  // The woven lines run past the round edge, so the clip ellipse repeats the disc's -82, 88 and
  // 34. Resize the disc and the clip has to change with it.
  4: () =>
    post(0, -14, 40, 24, tones.bark) +
    drape(0, -82, 176, 38, tones.coral, tones.cream[0]) +
    disc(0, -82, 88, 34, tones.coral[1]) +
    `<clipPath id="top"><ellipse cy="-82" rx="88" ry="34"/></clipPath><g clip-path="url(#top)">${line('M-60 -120V-40M-30 -120V-40M0 -120V-40M30 -120V-40M60 -120V-40M-90 -102H90M-90 -89H90M-90 -75H90M-90 -61H90', tones.cream[0], 7, 0.7)}</g>`,
  5: () =>
    post(0, -14, 40, 28, tones.wood) +
    drape(0, -82, 176, 44, tones.teal, tones.yellow[0]) +
    path('M-60 -54L-34 -50L-50 -22ZM-14 -48H14L0 -18ZM60 -54L34 -50L50 -22Z', tones.cream[1]) +
    round(tones.teal[0], tones.teal[1]) +
    light(5, 0, -84, 0.9),
  // The short hanging comes second, so that the longer one stays in sight below it: 16 over 40.
  // `round` follows both and covers their upper ends.
  6: () =>
    post(0, -14, 40, 28, tones.yellow) +
    drape(0, -82, 176, 40, tones.plum, tones.yellow[1]) +
    drape(0, -82, 176, 16, tones.cream, tones.yellow[1]) +
    round(tones.cream[0], tones.cream[1]) +
    light(6, 0, -86),
  // The three coral dots sit where the arcs of the yellow garland meet, near x -46, 0 and 46, so
  // they have to move together with that path.
  7: () =>
    line('M-34 -10Q0 -30 34 -10M0 -14V-50', tones.yellow[2], 14) +
    drape(0, -82, 176, 38, tones.cream, tones.yellow[1]) +
    path(
      'M-88 -74Q-74 -38 -46 -52Q-20 -24 0 -44Q20 -24 46 -52Q74 -38 88 -74Q40 -44 0 -48Q-40 -44 -88 -74Z',
      tones.yellow[1],
    ) +
    disc(-46, -50, 7, 7, tones.coral[1]) +
    disc(0, -44, 7, 7, tones.coral[1]) +
    disc(46, -50, 7, 7, tones.coral[1]) +
    round(tones.cream[0], tones.yellow[1]) +
    light(7, 0, -84),
  8: () =>
    line('M-34 -10Q0 -30 34 -10M0 -14V-50', tones.yellow[2], 12) +
    drape(0, -82, 176, 48, tones.navy, tones.yellow[0]) +
    star(-56, -42, 9) +
    star(-20, -32, 7) +
    star(18, -36, 10) +
    star(58, -44, 7) +
    round(tones.navy[0], tones.navy[1]) +
    onTop(
      disc(-40, -92, 3, 2, tones.cream[0]) +
        disc(52, -78, 3, 2, tones.cream[0]) +
        disc(-54, -74, 2.4, 1.8, tones.cream[0]),
    ) +
    light(8, 0, -84, 1.05),
  [SEASIDE]: () =>
    post(0, -14, 40, 30, tones.pine) +
    drape(0, -82, 176, 34, tones.blue, tones.cream[0]) +
    path('M-66 -70L-68 -40M-32 -70L-34 -32M0 -70V-30M32 -70L34 -32M66 -70L68 -40', tones.cream[0]) +
    line('M-66 -62L-69 -46M-33 -58L-35 -36M0 -56V-34M33 -58L35 -36M66 -62L69 -46', tones.cream[0], 11) +
    round(tones.cream[0], tones.blue[0]) +
    light(SEASIDE, 0, -84),
};

/** The left and right seat; those behind the table are hidden by who sits there. */
export const seats = (level: number): Drawing => ({
  box: [-180, -60, 360, 80],
  art: seat(-119, level) + seat(119, level),
});

/**
 * Draws one seat around `x`, with its feet at about y 0. All shapes are built as strings and the
 * level picks one of them at the end, so a new shape needs a place in that list too.
 */
export function seat(x: number, level: number): string {
  const { main, second, frame } = finish(level);
  // The legs rise 22 from the ground, while stool and cushion end at -15 and the plank at -20.
  // Painted first, their upper ends vanish behind the seat.
  const legs = post(x - 18, 0, 22, 9, frame) + post(x + 18, 0, 22, 9, frame);
  const stump =
    path(`M${x - 25} -26h50l3 22q-28 12 -56 0z`, tones.bark[1]) +
    path(`M${x + 6} -26h19l3 22q-10 5 -20 6z`, tones.bark[2]) +
    disc(x, -26, 27, 10, tones.wood[0]) +
    disc(x, -26, 17, 6, tones.wood[1]) +
    disc(x, -26, 8, 2.8, tones.wood[0]);
  const stool = legs + block(x - 29, -32, 58, 17, 8, main[2]) + disc(x, -29, 28, 10, main[1]);
  // Level 7 takes the lightest main tone for the top and the middle one for the stripe; the other
  // levels take them the other way round.
  const cushion =
    legs +
    block(x - 30, -36, 60, 21, 10, main[2]) +
    disc(x, -33, 29, 11, main[level === 7 ? 0 : 1]) +
    line(`M${x - 26} -20h52`, second[level === 7 ? 1 : 0], 4);
  const drum =
    path(`M${x - 24} -28h48v20q-24 14 -48 0z`, main[1]) +
    line(`M${x - 14} -20v16M${x} -18v18M${x + 14} -20v16`, second[0], 6) +
    disc(x, -28, 26, 10, second[0]);
  const plank = legs + block(x - 30, -32, 60, 12, 4, main[2]) + block(x - 30, -35, 60, 11, 4, main[0]);
  // The place in the list is the level: 0 and 1 stump, 2 plank, 3 and 4 stool, 5 to 8 cushion, 9
  // drum. Past the end the lookup gives undefined, which would be joined into the art as a word.
  return shadow(x, -4, 84, 28) + [stump, stump, plank, stool, stool, cushion, cushion, cushion, cushion, drum][level]!;
}

/** As the shop shows a table: the seats are pushed in, so that it is large. */
export const withSeats = (table: Drawing, level: number): Drawing => ({
  box: [-126, -168, 252, 192],
  art: seat(-92, level) + seat(92, level) + table.art,
});
/**
 * Of the table only the art is used; `withSeats` brings its own box. It moves the seats from 119
 * to 92 and paints the table after them, so their inner parts disappear under the top, which
 * reaches 88.
 */
export const tableWithSeats = (level: number): Drawing => withSeats(tableTop(level), level);

/**
 * `Table` takes out `level` and `children` and puts the rest on its outer node, so seats, body and
 * dishes move as one.
 */
interface TableSettings extends Place {
  /**
   * Must be a key of `tops` and a place in the list of `seat`, as both are read without a check.
   */
  level: number;
  /** What lies on the body. */
  children?: Descriptions;
}

/**
 * Stands on the lowest cell of its footprint. Seat0 and 2 are at the left and right, Seat1 and 3 behind the table; who is
 * put there sits. Food0 to 3 carry the dishes. Staff work 200 to the left or right of it.
 */
export const Table = ({ level, children, ...place }: TableSettings) => (
  <node {...place}>
    <Piece {...seats(level)} />
    <node name="Seat1" x={-52} y={58} />
    <node name="Seat3" x={52} y={58} />
    <Piece name="Body" {...tableTop(level)}>
      {children}
    </Piece>
    <Food seat={1} x={-34} y={92} />
    <Food seat={3} x={34} y={92} />
    <Food seat={0} x={-50} y={66} />
    <Food seat={2} x={50} y={66} />
    <node name="Seat0" x={-117} y={2} />
    <node name="Seat2" x={117} y={2} />
  </node>
);

/** Twice as large as dishes look: code shows them at half size. */
export const Food = ({ seat, x, y }: { seat: number; x: number; y: number }) => (
  <node name={`Food${seat}`} x={x} y={y} width={100} height={100} anchorY={0.1} scale={0.5}>
    <Sprite />
  </node>
);

// Pets and other animals on four paws: 110 high to the ears and as long, facing right. All share joints and motions.
import { type Motion, type Picture, SkeletonData } from '@engine';
import { star } from './finish';
import { type Box, disc, ink, line, Piece, path, picture, shadow, type Tone, type Tones, tones } from './paint';
import * as motions from './pet-motions';

export interface PetLook {
  kind?: keyof typeof kinds;
  coat: keyof typeof coats;
  /**
   * The trunk shows them on any kind, but of the heads only the cat's does.
   */
  marks?: 'stripes' | 'patch';
  /**
   * Coral if left out. It gives way to the scarf of an outfit, and a skunk goes without.
   */
  collar?: Tone;
  wears?: keyof typeof clothes;
}

/** `wardrobe`: other clothes, by the name of the skin. */
export function pet(
  look: PetLook,
  wardrobe: Record<string, PetLook> = {},
  moves: Record<string, Motion> = motions.pets,
): SkeletonData {
  // The skeleton is built once, from `look`; a skin only exchanges the pictures of the five parts
  // in `boxes`. The wardrobe is spread last, so an entry called `default` would replace the look
  // itself.
  const skins = Object.entries({ default: look, ...wardrobe }).map(([name, worn]) => [name, picturesOf(worn)]);
  return new SkeletonData({ parts: <Pet look={look} />, skins: Object.fromEntries(skins), motions: moves });
}

/** The face, for screens. */
export const petPortrait = (look: PetLook): Picture => picture([-17, -134, 108, 108], draw(look).Head + eyes);

/** The whole animal, for screens. */
export function petPicture(look: PetLook): Picture {
  const { Tail, Hind, Front, Body, Head } = draw(look);
  // Later art covers earlier, so the order is the same as that of the pieces in `Pet`. The eyes
  // are added here because `draw` leaves them out of the head.
  return picture([-88, -140, 180, 160], shadow(0, 0, 104, 26) + Tail + Hind + Front + Body + Head + eyes);
}

const coats = {
  ginger: ['#ffe2b8', '#f9a94b', '#dc8430'],
  grey: ['#eceaf2', '#a9a6ba', '#827e97'],
  night: ['#8c86a8', '#565070', '#3f3a56'],
  snow: ['#ffffff', '#f4efe9', '#d9cfc9'],
  cocoa: ['#f0d0b0', '#a56a50', '#834f3b'],
  sand: ['#fff3dc', '#eec58c', '#c6925a'],
} as const satisfies Record<string, Tones>;

/**
 * `picturesOf` and `Pet` must cut a part from the same box. The node's size and anchor are worked
 * out from it: Hind, with its joint at x -24 in a box from -40 and 44 wide, gets anchorX 16 / 44 =
 * 0.36. A skin cut from another box would sit shifted or stretched.
 */
const boxes = {
  Tail: [-100, -142, 92, 114],
  Hind: [-40, -36, 44, 38],
  Front: [0, -36, 44, 38],
  Body: [-44, -64, 84, 52],
  Head: [-24, -146, 122, 118],
} as const satisfies Record<string, Box>;
type Part = keyof typeof boxes;

/**
 * The keys have to be the names of the pieces in `Pet`. `picture` returns the same Picture for the
 * same art, so a skin that only adds clothes shares its tail and legs with the bare animal.
 */
const picturesOf = (look: PetLook) =>
  Object.fromEntries(Object.entries(draw(look)).map(([part, art]) => [part, picture(boxes[part as Part], art)]));

function draw({ kind = 'cat', coat, marks, collar = 'coral', wears }: PetLook): Record<Part, string> {
  const t = coats[coat];
  // Read as a Kind, so that `back` may be missing; only the skunk has one.
  const { tail, head, back = '' }: Kind = kinds[kind](t, marks);
  const worn = wears && clothes[wears];
  const neckband = path('M14 -42Q34 -28 56 -42L54 -34Q34 -24 16 -34Z', tones[collar][1]);
  // Inside a part, too, later art lies on top: the jacket covers the trunk and whatever lies on
  // the back, the neckband or scarf goes under the chin, the hat over the ears. Scarf and hat
  // belong to Head, so they move with it and not with the body.
  return {
    Tail: tail,
    Hind: paws(-24, t),
    Front: paws(16, t),
    Body: trunk(t, marks) + back + (worn?.body ?? ''),
    Head: (worn?.scarf ?? (kind === 'skunk' ? '' : neckband)) + head + (worn?.hat ?? ''),
  };
}

/**
 * The names are what the motions ask for. Shadow, Eyes and Joy are in no skin and come from the
 * base look. Joy lies hidden over the eyes until `enjoy` swaps the two; on the night coat its
 * lines are cream, as dark ink would hardly show there.
 */
function Pet({ look }: { look: PetLook }) {
  const art = draw(look);
  return (
    <node name="Figure">
      <Piece name="Shadow" box={[-56, -14, 112, 28]} art={shadow(0, 0, 104, 26)} />
      <Piece name="Tail" joint={[-32, -34]} box={boxes.Tail} art={art.Tail} />
      <Piece name="Hind" joint={[-24, -30]} box={boxes.Hind} art={art.Hind} />
      <Piece name="Front" joint={[16, -30]} box={boxes.Front} art={art.Front} />
      <Piece name="Body" joint={[0, -26]} box={boxes.Body} art={art.Body} />
      <Piece name="Head" joint={[34, -42]} box={boxes.Head} art={art.Head}>
        <Piece name="Eyes" joint={[38, -66]} box={[12, -76, 52, 20]} art={eyes} />
        <Piece
          name="Joy"
          opacity={0}
          joint={[38, -62]}
          box={[12, -72, 52, 18]}
          art={line('M17 -62Q24 -70 31 -62M46 -62Q52 -70 58 -62', look.coat === 'night' ? tones.cream[0] : ink, 4)}
        />
      </Piece>
    </node>
  );
}

/**
 * Apart from the head, so that they can blink and be hidden. Their joint in `Pet` is at y -66, the
 * middle of both pupils, so a blink squeezes them towards that line: 15 high becomes 1.8 at a
 * scale of 0.12.
 */
const eyes =
  disc(24, -66, 5.5, 7.5, ink) +
  disc(52, -66, 5, 7.5, ink) +
  disc(26, -69, 2.2, 2.2, '#fff') +
  disc(54, -69, 2.2, 2.2, '#fff');

const trunk = ([pale, coat, dark]: Tones, marks: PetLook['marks']) =>
  path('M-40 -38C-40 -56 -20 -60 0 -60C24 -60 36 -52 36 -36C36 -22 20 -17 0 -17C-24 -17 -40 -20 -40 -38Z', coat) +
  path('M-26 -22Q0 -30 28 -24Q16 -17 0 -17Q-16 -17 -26 -22Z', pale) +
  (marks === 'stripes' ? line('M-24 -54v9M-10 -57v11M4 -57v9', dark, 6) : '') +
  (marks === 'patch' ? path('M-38 -46Q-26 -62 -4 -60Q-6 -44 -20 -40Q-32 -38 -38 -46Z', dark) : '');

/**
 * Two legs, the far one first and in the shade colour, so that the near one overlaps it. `x` must
 * equal the x of the part's joint in `Pet` (-24 and 16), or the legs would not swing from their
 * top. The feet end at -34 + 27 + 5 + 2 = 0, the ground line.
 */
const paws = (x: number, [, coat, shade]: Tones) =>
  path(`M${x + 2} -34h15v27q4 1 4 5q0 2 -3 2h-13q-3 0 -3 -3z`, shade) +
  path(`M${x - 12} -34h16v27q5 1 5 5q0 2 -3 2h-15q-3 0 -3 -3z`, coat);

/**
 * Shared by all kinds, as are the eyes, the snout and the hats, which are placed to fit it. It
 * spans x 2 to 68 and its top is near y -91; reshape it and those have to follow.
 */
const face = 'M2 -66C2 -100 68 -100 68 -66C68 -44 52 -36 36 -36C18 -36 2 -44 2 -66Z';
const snout = line('M32 -48Q36 -43 40 -48Q44 -43 48 -48', ink, 3);

interface Kind {
  tail: string;
  head: string;
  /** What lies on the back. */
  back?: string;
}

/**
 * Each kind draws on the common paper, in the tones of the coat. Order decides what hangs in
 * front: the cat's ears come before the face, those of dog and rabbit after it. A new key here at
 * once becomes a valid `kind` in PetLook.
 */
const kinds = {
  cat: ([pale, coat, dark], marks) => ({
    tail: line('M-32 -34C-62 -32 -66 -62 -56 -82', coat, 13) + line('M-59 -74L-56 -82', dark, 13),
    head:
      path('M5 -74L7 -107Q9 -112 15 -109L36 -90ZM63 -74L63 -107Q61 -112 55 -109L36 -90Z', coat) +
      path('M12 -84L13 -100L24 -90ZM57 -84L57 -100L47 -90Z', '#f4a3a8') +
      path(face, coat) +
      (marks === 'stripes' ? line('M28 -88v7M37 -89v9M46 -88v7', dark, 5) : '') +
      (marks === 'patch' ? path('M36 -91C60 -90 68 -80 68 -66Q50 -58 42 -70Q36 -80 36 -91Z', dark) : '') +
      disc(40, -48, 17, 11, pale) +
      path('M35 -56h10l-5 6z', '#e8727f') +
      snout,
  }),

  /** Shaggy, with hanging ears. */
  dog: ([pale, coat, dark]) => ({
    tail:
      path(
        'M-34 -30Q-72 -40 -66 -84Q-60 -78 -58 -70Q-54 -82 -46 -86Q-46 -72 -42 -62Q-36 -66 -30 -66Q-26 -46 -26 -34Z',
        coat,
      ) + line('M-40 -40Q-54 -48 -56 -62', dark, 5),
    head:
      path(face, coat) +
      disc(40, -49, 21, 15, pale) +
      path('M34 -44Q40 -40 48 -44Q47 -30 41 -30Q35 -30 34 -44Z', '#f08a92') +
      path('M32 -58Q40 -62 48 -58Q47 -51 40 -50Q33 -51 32 -58Z', ink) +
      snout +
      path('M2 -70Q0 -104 36 -106Q70 -104 68 -70L58 -84L50 -74L42 -86L34 -75L26 -86L18 -74L12 -84Z', coat) +
      line('M30 -100Q24 -94 22 -88M42 -100Q46 -94 47 -88', pale, 4) +
      path(
        'M10 -92Q-20 -92 -16 -52Q-10 -38 2 -46Q12 -62 14 -86ZM60 -92Q88 -90 84 -54Q78 -40 68 -48Q60 -62 58 -86Z',
        dark,
      ),
  }),

  /** With ears that hang to the ground. */
  rabbit: ([pale, coat, dark]) => ({
    tail: disc(-42, -42, 14, 14, pale),
    head:
      path(face, coat) +
      path(
        'M24 -96Q-8 -112 -16 -72Q-20 -38 -8 -34Q6 -34 6 -58Q8 -80 26 -86ZM44 -96Q78 -112 86 -72Q90 -40 80 -36Q66 -36 66 -58Q64 -80 44 -86Z',
        dark,
      ) +
      path(
        'M12 -90Q-6 -86 -8 -66Q-10 -48 -6 -42Q0 -44 0 -60Q2 -78 12 -90ZM60 -90Q76 -86 78 -66Q80 -48 77 -43Q72 -46 72 -60Q70 -78 60 -90Z',
        '#f4a3a8',
      ) +
      disc(40, -48, 17, 11, pale) +
      path('M35 -56Q40 -59 45 -56L40 -50Z', '#e8727f') +
      path('M37 -46h7v8q-3 2 -7 0z', '#ffffff') +
      snout,
  }),

  // The white of tail, back and brow is fixed; the rest follows the coat. The pale discs share
  // their middles with the eyes and are larger, 9.5 by 11 around 5.5 by 7.5, which leaves a light
  // rim around each pupil.
  skunk: ([pale, coat, dark]) => ({
    tail:
      path(
        'M-24 -30C-72 -30 -108 -84 -84 -120C-64 -148 -18 -138 -16 -108C-26 -116 -42 -112 -44 -94C-44 -72 -20 -62 -18 -40Z',
        coat,
      ) +
      path(
        'M-30 -38C-66 -46 -88 -86 -72 -112C-60 -130 -36 -130 -26 -118C-48 -122 -58 -106 -56 -90C-54 -68 -30 -58 -26 -42Z',
        '#ffffff',
      ),
    back: path('M-40 -42Q-34 -60 0 -60Q26 -60 34 -46Q14 -52 0 -50Q-24 -50 -40 -42Z', '#ffffff'),
    head:
      disc(12, -92, 11, 12, coat) +
      disc(60, -92, 10, 12, coat) +
      disc(13, -91, 5, 6, '#f4a3a8') +
      disc(59, -91, 5, 6, '#f4a3a8') +
      path(face, coat) +
      path('M26 -94Q38 -104 50 -94Q48 -76 44 -62Q38 -56 34 -62Q28 -76 26 -94Z', '#ffffff') +
      disc(24, -66, 9.5, 11, pale) +
      disc(52, -66, 9, 11, pale) +
      disc(40, -48, 17, 11, pale) +
      path('M34 -57Q40 -60 46 -57Q45 -50 40 -49Q35 -50 34 -57Z', dark) +
      snout,
  }),
} as const satisfies Record<string, (t: Tones, marks: PetLook['marks']) => Kind>;

const jacket = ([, main, dark]: Tones) =>
  path('M-26 -59Q0 -63 26 -57Q34 -40 28 -22Q0 -12 -26 -19Q-34 -40 -26 -59Z', main) +
  path('M-26 -19Q0 -12 28 -22L26 -15Q0 -6 -26 -13Z', dark);

const stitches = ([light]: Tones) => line('M-18 -58Q-22 -38 -18 -20M0 -60Q-2 -38 0 -17M17 -58Q20 -38 17 -20', light, 5);

/**
 * Put together while the module loads, so `jacket` and `stitches` have to stand above it. The
 * pieces are placed for the common trunk and face, and any kind can wear them.
 */
const clothes = {
  /** Knitted. */
  woollens: {
    body: jacket(tones.coral) + stitches(tones.coral),
    scarf:
      path('M8 -46Q34 -26 62 -46L60 -30Q34 -16 12 -30Z', tones.teal[1]) +
      path('M16 -32L4 -12L18 -8L26 -26Z', tones.teal[2]),
    hat:
      path('M8 -84Q8 -116 36 -117Q64 -116 64 -84Q36 -94 8 -84Z', tones.coral[1]) +
      path('M5 -84Q36 -98 67 -84L65 -74Q36 -88 7 -74Z', tones.cream[0]) +
      disc(36, -121, 10, 10, tones.cream[2]) +
      disc(34.5, -122.5, 8, 8, tones.cream[1]),
  },
  captain: {
    body: jacket(tones.navy) + line('M-25 -40Q0 -36 30 -40', tones.yellow[1], 5),
    scarf:
      path('M12 -44Q34 -30 58 -44L56 -34Q34 -24 14 -34Z', tones.white[0]) +
      path('M34 -34L22 -22L36 -26L48 -20Z', tones.coral[1]),
    hat:
      path('M0 -108Q8 -130 36 -130Q64 -130 74 -108Q64 -94 58 -90H14Q4 -96 0 -108Z', tones.white[1]) +
      path('M52 -128Q68 -123 74 -108Q64 -94 58 -90H46Q58 -108 52 -128Z', tones.white[2], 0.5) +
      path('M10 -96Q36 -104 62 -96L61 -84Q36 -92 11 -84Z', tones.navy[1]) +
      path('M32 -88Q62 -94 74 -78Q54 -74 32 -80Z', ink) +
      star(38, -110, 9, tones.yellow[1]),
  },
} as const;

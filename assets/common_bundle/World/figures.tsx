// People and pets: a few words about each make its pictures. All people share their joints and motions, and so do all pets.
import { type Descriptions, emoji, type Picture, SkeletonData, Sprite } from '@engine';
import * as motions from './motions';
import { block, disc, ink, Joint, line, Piece, path, shadow, type Tone, type Tones, tones } from './paint';

export interface Look {
  /** An animal's face of the emoji set, in place of a human head. */
  head?: Picture;
  skin?: keyof typeof skins;
  hair?: keyof typeof hairs;
  hairColor?: keyof typeof hairColors;
  beard?: boolean;
  glasses?: boolean;
  clothes?: keyof typeof outfits;
  color?: Tone;
  /** Trousers; who wears a dress has none. */
  legs?: Tone;
  shoes?: Tone;
  apron?: Tone;
  hat?: keyof typeof hats;
  hatColor?: Tone;
  /** In the hand while standing and walking. */
  holds?: Picture;
}

/** With idle_1, idle_2, run and the motions of the job. */
export function person(look: Look, job: keyof typeof jobs = 'diner'): SkeletonData {
  const { tools, moves } = jobs[job];
  return new SkeletonData({ parts: <Person look={look} tools={tools} />, motions: { ...motions.everybody, ...moves } });
}

export interface PetLook {
  /** An animal's face of the emoji set, in place of the cat's. */
  head?: Picture;
  coat: keyof typeof coats;
  marks?: 'stripes' | 'patch';
  collar?: Tone;
}

/** With idle, run, sleep and eat. */
export const pet = (look: PetLook) => new SkeletonData({ parts: <Pet look={look} />, motions: motions.pets });

// Joints of a person: 195 high to the hair, facing right, drawn standing on the ground line

const hips = [0, -38] as const;
const neck = [3, -90] as const;
const shoulderNear = [-23, -84] as const;
const shoulderFar = [23, -84] as const;
const hand = [-23, -46] as const;

function Person({ look, tools }: { look: Look; tools: Descriptions }) {
  const skin = skins[look.skin ?? 'fair'];
  const outfit: Outfit = outfits[look.clothes ?? 'tee'](tones[look.color ?? 'coral']);
  const [, leg, legShade] = outfit.bareLegs ? ['', skin[0], skin[1]] : tones[look.legs ?? 'navy'];
  const [, shoe, shoeShade] = tones[look.shoes ?? 'bark'];
  return (
    <node name="Figure" scale={1.05}>
      <Piece name="Shadow" box={[-52, -18, 104, 36]} art={shadow(0, 0, 96, 30)} />
      <Piece name="LegFar" joint={[12, -38]} box={[-6, -50, 42, 50]} art={legArt(12, -3, legShade, shoeShade)} />
      <Piece name="LegNear" joint={[-12, -38]} box={[-30, -48, 42, 50]} art={legArt(-12, 0, leg, shoe)} />
      <Joint name="Top" at={hips}>
        <Piece name="ArmFar" joint={shoulderFar} box={[8, -98, 30, 66]} art={armFar(outfit, skin)} />
        <Piece
          name="Body"
          joint={hips}
          box={[-46, -98, 92, 84]}
          art={outfit.body + (look.apron ? apron(tones[look.apron]) : '')}
        />
        {look.head ? <AnimalHead at={neck} size={126} face={look.head} /> : <HumanHead look={look} />}
        <Piece name="ArmNear" joint={shoulderNear} box={[-38, -98, 30, 66]} art={armNear(outfit, skin)}>
          <node name="Held" x={hand[0]} y={-hand[1]} width={62} height={62} anchorY={0.12}>
            {look.holds && <Sprite picture={look.holds} />}
          </node>
          {tools}
        </Piece>
      </Joint>
    </node>
  );
}

const HumanHead = ({ look }: { look: Look }) => (
  <Piece name="Head" joint={neck} box={[-84, -240, 172, 190]} art={headArt(look)}>
    <Piece
      name="Eyes"
      joint={[12, -127]}
      box={[-14, -138, 54, 22]}
      art={
        disc(-5, -127, 6.5, 9, ink) +
        disc(30, -127, 6, 9, ink) +
        disc(-2.5, -131, 2.8, 2.8, '#fff') +
        disc(32, -131, 2.8, 2.8, '#fff')
      }
    />
    <Piece
      name="Joy"
      opacity={0}
      joint={[12, -115]}
      box={[-18, -138, 62, 50]}
      art={
        line('M-13 -123Q-5 -134 3 -123M22 -123Q30 -134 37 -123', ink, 4.5) +
        path('M2 -106Q13 -110 25 -106Q24 -92 13 -92Q3 -92 2 -106Z', lips) +
        path('M7 -97Q13 -101 20 -97Q17 -92 13 -92Q9 -92 7 -97Z', '#ff8d84')
      }
    />
  </Piece>
);

/** Has the parts that motions ask for, but its eyes stay as they are. */
const AnimalHead = ({ at: [x, y], size, face }: { at: readonly [number, number]; size: number; face: Picture }) => (
  <node name="Head" x={x} y={-y} width={size} height={size} anchorY={0.1}>
    <Sprite picture={face} />
    <node name="Eyes" />
    <node name="Joy" />
  </node>
);

// Heads. The face reaches from x -41 to 47 and from y -168 to -89

const lips = '#a3343c';

const skins = {
  fair: ['#ffe0c8', '#f0b493', '#ee9483'],
  rosy: ['#ffd0ae', '#e8a27c', '#e8806a'],
  tan: ['#f0bd8f', '#d6966a', '#d87a5c'],
  brown: ['#c48a62', '#a36b48', '#a85a42'],
  dark: ['#8f5f48', '#714735', '#7c3f33'],
  // paws for the heads of animals
  snow: ['#f6f3f7', '#d9d3df', '#f4829f'],
  night: ['#5a5570', '#433d5b', '#f4829f'],
  ginger: ['#ff9340', '#e06f22', '#f4829f'],
  fawn: ['#f5bd78', '#dc9c55', '#f4829f'],
  cocoa: ['#a56a50', '#834f3b', '#f4829f'],
} as const satisfies Record<string, readonly [skin: string, shade: string, cheek: string]>;

const hairColors = {
  black: ['#4c4257', '#332b3b', '#241d2b'],
  brown: ['#9c6440', '#774628', '#5a321c'],
  chestnut: ['#c5753f', '#a3552a', '#7c3d1e'],
  blond: ['#ffe29a', '#f6c65c', '#dc9f3a'],
  red: ['#ff9a5c', '#ea6d35', '#c14f22'],
  grey: ['#ececee', '#cfcfd6', '#a9a9b5'],
  pink: ['#ffc2d6', '#f58fb2', '#d3668e'],
  mint: ['#a9e6d2', '#6ccab0', '#459c86'],
} as const satisfies Record<string, Tones>;

function headArt(look: Look): string {
  const [skin, shade, cheek] = skins[look.skin ?? 'fair'];
  const hairTones = hairColors[look.hairColor ?? 'brown'];
  const hair: ReturnType<Hair> = hairs[look.hair ?? 'short'](hairTones);
  return [
    hair.back,
    disc(-42, -122, 10.5, 10.5, skin),
    disc(-42, -121, 5, 5, shade),
    path('M-41 -138C-41 -180 47 -180 47 -138V-124C47 -102 28 -89 4 -89C-22 -89 -41 -102 -41 -124Z', skin),
    disc(-20, -108, 9.5, 6.5, cheek, 0.5),
    disc(34.5, -107, 6, 6, cheek, 0.5),
    line('M-14 -145Q-6 -150 2 -146M22 -146Q30 -150 37 -145', hairTones[2], 4.5),
    look.beard &&
      path(
        'M-41 -128C-40 -118 -28 -116 -18 -114Q12 -122 34 -114Q44 -118 47 -128C50 -96 30 -82 4 -82C-24 -82 -42 -98 -41 -128Z',
        hairTones[1],
      ),
    path('M9 -118q5 -4 10 0q2 6 -5 6q-7 0 -5 -6z', shade),
    line('M4 -104Q13 -98 23 -104', lips, 4.5),
    look.glasses &&
      disc(-5, -126, 14, 14, '#ffffff', 0.45) +
        disc(30, -126, 13, 13, '#ffffff', 0.45) +
        line(
          'M-19 -126a14 14 0 1 0 28 0a14 14 0 1 0 -28 0M17 -126a13 13 0 1 0 26 0a13 13 0 1 0 -26 0M9 -127h8M-19 -128L-36 -130',
          ink,
          3.5,
        ),
    hair.front,
    look.hat && hats[look.hat](tones[look.hatColor ?? 'coral']),
  ]
    .filter(Boolean)
    .join('');
}

type Hair = (t: Tones) => { back?: string; front: string };
const gleam = (t: Tones, d = 'M-28 -172Q-18 -183 -2 -185') => line(d, t[0], 6);

const hairs = {
  short: (t) => ({
    front:
      path(
        'M-45 -122C-58 -166 -38 -194 4 -194C44 -194 64 -164 52 -124C48 -136 47 -146 40 -156C20 -146 -12 -146 -26 -156C-34 -148 -36 -136 -38 -124Z',
        t[1],
      ) + gleam(t),
  }),
  swept: (t) => ({
    front:
      path(
        'M-45 -120C-60 -162 -42 -196 -4 -194C10 -204 62 -196 54 -150C54 -138 52 -130 50 -122C47 -138 44 -148 34 -158C12 -140 -16 -140 -36 -142C-37 -134 -37 -128 -39 -120Z',
        t[1],
      ) + gleam(t, 'M0 -180Q16 -186 32 -176'),
  }),
  spiky: (t) => ({
    front:
      path(
        'M-45 -120C-56 -142 -54 -160 -48 -170L-58 -180L-38 -183L-34 -200L-18 -191L-4 -208L10 -194L30 -204L32 -187L52 -188L48 -172C58 -158 56 -138 50 -122C48 -140 44 -148 38 -156L24 -146L10 -156L-6 -146L-22 -156C-34 -148 -36 -136 -38 -120Z',
        t[1],
      ) + gleam(t),
  }),
  bob: (t) => ({
    back: path('M-48 -150C-60 -120 -58 -100 -52 -88Q-40 -78 -24 -88H34Q46 -78 57 -88C62 -104 62 -124 52 -150Z', t[2]),
    front:
      path(
        'M-46 -92C-64 -140 -54 -196 4 -196C62 -196 68 -140 54 -92C46 -100 48 -134 40 -152C16 -144 -8 -144 -28 -152C-38 -140 -30 -104 -46 -92Z',
        t[1],
      ) + gleam(t),
  }),
  long: (t) => ({
    back: path(
      'M-48 -150C-60 -110 -60 -84 -56 -62Q-44 -52 -30 -62L-26 -88H36L40 -64Q52 -54 60 -66C64 -90 62 -124 52 -150Z',
      t[2],
    ),
    front:
      path(
        'M-48 -76C-64 -136 -56 -196 2 -196C62 -196 66 -150 54 -104C52 -128 46 -146 28 -162C10 -144 -16 -140 -32 -136C-40 -118 -32 -92 -48 -76Z',
        t[1],
      ) + gleam(t),
  }),
  tail: (t) => ({
    back: path('M-40 -170C-78 -176 -84 -130 -70 -98C-66 -90 -58 -96 -58 -104C-60 -124 -56 -138 -38 -146Z', t[2]),
    front:
      path(
        'M-44 -122C-58 -166 -38 -195 4 -195C44 -195 62 -164 52 -124C48 -136 44 -148 30 -160C14 -146 -14 -144 -34 -148C-37 -138 -37 -130 -38 -120Z',
        t[1],
      ) +
      disc(-46, -162, 8, 8, tones.pink[1]) +
      gleam(t),
  }),
  buns: (t) => ({
    back: disc(-38, -186, 20, 20, t[2]) + disc(42, -188, 18, 18, t[2]),
    front:
      path(
        'M-44 -112C-58 -164 -38 -194 4 -194C44 -194 62 -164 52 -114C46 -126 48 -140 38 -152C26 -146 16 -152 6 -162C-4 -150 -18 -146 -32 -148C-38 -138 -34 -122 -44 -112Z',
        t[1],
      ) + gleam(t),
  }),
  curly: (t) => ({
    back: [
      [-44, -110, 14],
      [-48, -130, 16],
      [50, -138, 16],
      [52, -116, 13],
    ]
      .map(([x, y, r]) => disc(x!, y!, r!, r!, t[2]))
      .join(''),
    front:
      path('M-40 -138Q-36 -182 4 -184Q46 -182 48 -138L38 -154Q4 -142 -30 -152Z', t[1]) +
      [
        [-44, -132, 14],
        [-48, -152, 16],
        [-38, -172, 18],
        [-16, -186, 19],
        [10, -190, 19],
        [34, -180, 18],
        [50, -160, 16],
        [52, -138, 13],
      ]
        .map(([x, y, r]) => disc(x!, y!, r!, r!, t[1]))
        .join('') +
      gleam(t, 'M-24 -182Q-14 -190 -2 -190'),
  }),
  afro: (t) => ({
    back: disc(3, -154, 64, 57, t[1]),
    front:
      path(
        'M-41 -128C-50 -176 -20 -190 4 -190C36 -190 56 -172 48 -128C44 -142 38 -150 30 -154C12 -146 -12 -146 -28 -152C-36 -146 -38 -138 -41 -128Z',
        t[1],
      ) + gleam(t, 'M-36 -182Q-22 -198 0 -200'),
  }),
  knot: (t) => ({
    back: disc(-6, -200, 17, 17, t[2]),
    front:
      path(
        'M-44 -120C-58 -166 -38 -194 4 -194C44 -194 62 -166 52 -122C46 -138 40 -150 10 -164C-14 -152 -30 -142 -38 -120Z',
        t[1],
      ) + gleam(t),
  }),
  /** Bald on top. */
  sides: (t) => ({
    back: path('M-36 -102C-62 -104 -62 -146 -40 -156ZM42 -106C62 -112 58 -146 44 -154Z', t[1]),
    front: path('M-41 -132Q-42 -146 -36 -154Q-28 -146 -33 -132Q-36 -126 -41 -132Z', t[1]),
  }),
} as const satisfies Record<string, Hair>;

const hats = {
  toque: (t) =>
    path('M-36 -168C-66 -186 -44 -226 -20 -216C-8 -238 30 -236 36 -216C62 -222 74 -184 44 -168Z', t[1]) +
    path('M28 -234C36 -228 38 -222 36 -216C62 -222 74 -184 44 -168H22C40 -184 42 -214 28 -234Z', t[2], 0.6) +
    path('M-38 -172Q4 -182 46 -172L44 -150Q4 -160 -36 -150Z', t[0]) +
    line('M-36 -150Q4 -160 44 -150', t[2], 4),
  cap: (t) =>
    path('M-48 -150C-52 -196 -26 -204 4 -204C38 -204 58 -186 54 -150Q4 -166 -48 -150Z', t[1]) +
    path('M4 -204C38 -204 58 -186 54 -150Q42 -156 28 -158Q30 -190 4 -204Z', t[2], 0.55) +
    path('M6 -158Q60 -166 82 -146Q84 -138 74 -139Q40 -146 8 -148Z', t[2]) +
    disc(4, -204, 5, 5, t[2]),
  straw: (t) =>
    disc(3, -156, 72, 18, '#e3b25c') +
    disc(3, -160, 72, 17, '#f8d488') +
    path('M-42 -164C-42 -210 -20 -212 4 -212C30 -212 48 -208 48 -164Q4 -152 -42 -164Z', '#ffe3a3') +
    path('M-42 -176Q4 -164 48 -176L48 -164Q4 -152 -42 -164Z', t[1]),
  beret: (t) =>
    path('M-56 -168C-58 -204 -6 -212 22 -204C52 -198 62 -176 50 -160Q4 -172 -44 -156Q-54 -158 -56 -168Z', t[1]) +
    path('M22 -204C52 -198 62 -176 50 -160Q36 -166 20 -167Q40 -184 22 -204Z', t[2], 0.6) +
    line('M2 -206Q4 -216 10 -217', t[2], 6),
  beanie: (t) =>
    disc(4, -212, 13, 13, t[0]) +
    path('M-48 -152C-52 -200 -24 -208 4 -208C36 -208 58 -198 54 -152Z', t[1]) +
    path('M-50 -162Q4 -176 56 -162Q60 -146 54 -142Q4 -156 -48 -142Q-54 -148 -50 -162Z', t[0]),
  kerchief: (t) =>
    path('M-46 -140C-54 -194 -22 -203 4 -203C36 -203 58 -190 53 -142Q4 -170 -46 -140Z', t[1]) +
    path('M-44 -142Q-70 -150 -74 -132Q-62 -134 -58 -128Q-62 -116 -54 -110Q-42 -122 -40 -138Z', t[2]) +
    line('M-45 -146Q4 -176 52 -148', t[0], 5),
  bow: (t) =>
    path('M-30 -184Q-58 -206 -56 -178Q-56 -162 -30 -176ZM-26 -184Q0 -208 0 -182Q-2 -164 -26 -176Z', t[1]) +
    disc(-28, -180, 8, 8, t[2]),
} as const satisfies Record<string, (t: Tones) => string>;

// Bodies

interface Outfit {
  body: string;
  sleeve: Tones;
  long?: boolean;
  bareLegs?: boolean;
}

const trunk = (t: Tones) =>
  path('M-20 -94C-31 -88 -32 -66 -33 -46Q-33 -34 -22 -34H22Q33 -34 33 -46C32 -66 31 -88 20 -94Z', t[1]) +
  path('M8 -94H20C31 -88 32 -66 33 -46Q33 -34 22 -34H6Q22 -60 8 -94Z', t[2], 0.55);
const buttons = (color: string, ...at: readonly (readonly [number, number])[]) =>
  at.map(([x, y]) => disc(x, y, 3, 3, color)).join('');

const outfits = {
  tee: (t) => ({ body: trunk(t), sleeve: t }),
  stripes: (t) => ({
    body: trunk(t) + line('M-28 -75Q0 -70 28 -75M-30 -60Q0 -55 30 -60M-30 -45Q0 -40 30 -45', t[0], 6),
    sleeve: t,
    long: true,
  }),
  hoodie: (t) => ({
    body:
      trunk(t) +
      path('M-24 -92Q4 -74 32 -92L24 -84Q6 -70 -20 -82Z', t[2]) +
      path('M-18 -54H18L24 -38H-24Z', t[2], 0.7) +
      line('M0 -78V-64M12 -78V-66', t[0], 3.5),
    sleeve: t,
    long: true,
  }),
  shirt: (t) => ({
    body: trunk(t) + path('M-10 -92L6 -76L20 -92Z', tones.cream[0]) + buttons(tones.cream[0], [6, -64], [6, -50]),
    sleeve: t,
    long: true,
  }),
  dress: (t) => ({
    body:
      path('M-20 -94C-30 -88 -28 -72 -28 -64L-42 -26Q0 -16 42 -26L28 -64C28 -72 30 -88 20 -94Z', t[1]) +
      path('M8 -94H20C30 -88 28 -72 28 -64L42 -26Q30 -22 16 -21Q22 -60 8 -94Z', t[2], 0.55) +
      line('M-26 -66Q0 -58 26 -66', t[0], 6),
    sleeve: t,
    bareLegs: true,
  }),
  dungarees: (t) => ({
    body:
      trunk(tones.cream) +
      line('M-16 -72L-19 -90M17 -72L19 -90', t[1], 7) +
      path('M-18 -74H20V-58L33 -50V-46Q33 -34 22 -34H-22Q-33 -34 -33 -46V-50L-18 -58Z', t[1]) +
      path('M-6 -62H10V-50Q2 -44 -6 -50Z', t[2], 0.6),
    sleeve: tones.cream,
  }),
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
} as const satisfies Record<string, (t: Tones) => Outfit>;

const apron = (t: Tones) =>
  path('M-14 -78H20L24 -58Q34 -50 33 -38L30 -26Q2 -20 -28 -26L-33 -38Q-30 -50 -20 -58Z', t[1]) +
  line('M-12 -78L-17 -91M18 -78L20 -91', t[1], 5) +
  path('M-12 -52H16V-40Q2 -32 -12 -40Z', t[2], 0.6);

type Skin = (typeof skins)[keyof typeof skins];
const armFar = ({ sleeve, long }: Outfit, [, skin]: Skin) => arm(shoulderFar, long, sleeve[2], skin);
const armNear = ({ sleeve, long }: Outfit, [skin]: Skin) =>
  arm(shoulderNear, long, sleeve[1], skin) +
  line(`M-15 -86V${long ? -58 : -71}`, sleeve[2], 5) +
  line(`M-28 -86v${long ? 14 : 7}`, sleeve[0], 4.5);

/** Hangs from its joint, 38 down to the hand. */
function arm([x, y]: readonly [number, number], long: boolean | undefined, cloth: string, skin: string): string {
  const cuff = y + (long ? 28 : 15);
  return (
    block(x - 7, y, 14, 42, 7, skin) +
    disc(x, y + 38, 9.5, 9.5, skin) +
    path(`M${x - 10.5} ${y}a10.5 10.5 0 0 1 21 0L${x + 11} ${cuff}Q${x} ${cuff + 5} ${x - 11} ${cuff}Z`, cloth)
  );
}

const legArt = (x: number, y: number, cloth: string, shoe: string) =>
  block(x - 10, y - 46, 20, 38, 0, cloth) + path(`M${x - 11} ${y - 13}h19q11 2 12 9q0 4 -4 4h-24q-4 0 -4 -5z`, shoe);

// Jobs. Tools are drawn below the hanging hand, so they point where the arm points

const Tool = ({
  name,
  icon,
  size,
  gripX,
  gripY,
}: {
  name: string;
  icon: Picture;
  size: number;
  gripX: number;
  gripY: number;
}) => (
  <node name={name} x={hand[0]} y={-hand[1]} width={size} height={size} anchorX={gripX} anchorY={gripY} opacity={0}>
    <Sprite picture={icon} />
  </node>
);
const [bright, metal, steel] = tones.metal;
const [, iron, black] = tones.slate;

const spoon = line('M-23 -50V-28', steel, 4) + disc(-23, -21, 6, 8, steel) + disc(-24, -21, 3.5, 5.5, metal);
const knife =
  path('M-19 -38V-4Q-36 -12 -36 -38Z', metal) +
  path('M-19 -38V-4Q-24 -6 -27 -10V-38Z', bright) +
  block(-28, -53, 9, 18, 4, tones.bark[1]);
const pan =
  line('M-23 -50V-24', tones.bark[1], 7) +
  disc(-26, -3, 12, 24, black) +
  disc(-21, -3, 11, 24, iron) +
  disc(-20, -3, 8, 19, black);
const pancake = disc(-20, -3, 7, 16, tones.wood[1]) + disc(-17, -3, 7, 16, tones.yellow[1]);

const jobs = {
  diner: {
    moves: motions.diner,
    tools: <Piece name="Spoon" opacity={0} joint={hand} box={[-32, -52, 18, 40]} art={spoon} />,
  },
  cashier: {
    moves: motions.cashier,
    tools: <Tool name="Notes" icon={emoji('memo')} size={46} gripX={0.3} gripY={0.35} />,
  },
  waiter: {
    moves: motions.waiter,
    tools: [
      <Tool name="Sponge" icon={emoji('sponge')} size={42} gripX={0.5} gripY={0.75} />,
      <Tool name="Tray" icon={emoji('bellhop-bell')} size={56} gripX={0.35} gripY={0.08} />,
    ],
  },
  chef: {
    moves: motions.chef,
    tools: [
      <Piece name="Knife" opacity={0} joint={hand} box={[-38, -54, 24, 54]} art={knife} />,
      <Piece name="Pan" opacity={0} joint={hand} box={[-42, -54, 36, 76]} art={pan}>
        <Piece name="Pancake" joint={[-18, -3]} box={[-28, -20, 20, 34]} art={pancake} />
      </Piece>,
    ],
  },
  performer: {
    moves: motions.performer,
    tools: <Tool name="Microphone" icon={emoji('microphone')} size={42} gripX={0.2} gripY={0.2} />,
  },
};

// Pets: 110 high to the ears and as long, facing right

const coats = {
  ginger: ['#ffe2b8', '#f9a94b', '#dc8430'],
  grey: ['#eceaf2', '#a9a6ba', '#827e97'],
  night: ['#8c86a8', '#565070', '#3f3a56'],
  snow: ['#ffffff', '#f4efe9', '#d9cfc9'],
  cocoa: ['#f0d0b0', '#a56a50', '#834f3b'],
} as const satisfies Record<string, Tones>;

function Pet({ look: { head, coat, marks, collar = 'coral' } }: { look: PetLook }) {
  const t = coats[coat];
  return (
    <node name="Figure">
      <Piece name="Shadow" box={[-56, -14, 112, 28]} art={shadow(0, 0, 104, 26)} />
      <Piece
        name="Tail"
        joint={[-32, -34]}
        box={[-78, -96, 54, 70]}
        art={line('M-32 -34C-62 -32 -66 -62 -56 -82', t[1], 13) + line('M-59 -74L-56 -82', t[2], 13)}
      />
      <Piece name="Hind" joint={[-24, -30]} box={[-40, -36, 44, 38]} art={paws(-24, t)} />
      <Piece name="Front" joint={[16, -30]} box={[0, -36, 44, 38]} art={paws(16, t)} />
      <Piece
        name="Body"
        joint={[0, -26]}
        box={[-44, -62, 84, 48]}
        art={
          path(
            'M-40 -38C-40 -56 -20 -60 0 -60C24 -60 36 -52 36 -36C36 -22 20 -17 0 -17C-24 -17 -40 -20 -40 -38Z',
            t[1],
          ) +
          path('M-26 -22Q0 -30 28 -24Q16 -17 0 -17Q-16 -17 -26 -22Z', t[0]) +
          (marks === 'stripes' ? line('M-24 -54v9M-10 -57v11M4 -57v9', t[2], 6) : '') +
          (marks === 'patch' ? path('M-38 -46Q-26 -62 -4 -60Q-6 -44 -20 -40Q-32 -38 -38 -46Z', t[2]) : '')
        }
      />
      {head ? (
        <AnimalHead at={[34, -40]} size={80} face={head} />
      ) : (
        <Piece
          name="Head"
          joint={[34, -42]}
          box={[-4, -114, 78, 84]}
          art={path('M14 -42Q34 -28 56 -42L54 -34Q34 -24 16 -34Z', tones[collar][1]) + catHead(t, marks)}
        >
          <Piece
            name="Eyes"
            joint={[38, -66]}
            box={[12, -76, 52, 20]}
            art={
              disc(24, -66, 5.5, 7.5, ink) +
              disc(52, -66, 5, 7.5, ink) +
              disc(26, -69, 2.2, 2.2, '#fff') +
              disc(54, -69, 2.2, 2.2, '#fff')
            }
          />
          <Piece
            name="Joy"
            opacity={0}
            joint={[38, -62]}
            box={[12, -70, 52, 16]}
            art={line('M17 -64Q24 -58 31 -64M46 -64Q52 -58 58 -64', ink, 4)}
          />
        </Piece>
      )}
    </node>
  );
}

const paws = (x: number, [, coat, shade]: Tones) =>
  path(`M${x + 2} -34h15v27q4 1 4 5q0 2 -3 2h-13q-3 0 -3 -3z`, shade) +
  path(`M${x - 12} -34h16v27q5 1 5 5q0 2 -3 2h-15q-3 0 -3 -3z`, coat);

const catHead = ([pale, coat, dark]: Tones, marks: PetLook['marks']) =>
  path('M5 -74L7 -107Q9 -112 15 -109L36 -90ZM63 -74L63 -107Q61 -112 55 -109L36 -90Z', coat) +
  path('M12 -84L13 -100L24 -90ZM57 -84L57 -100L47 -90Z', '#f4a3a8') +
  path('M2 -66C2 -100 68 -100 68 -66C68 -44 52 -36 36 -36C18 -36 2 -44 2 -66Z', coat) +
  (marks === 'stripes' ? line('M28 -88v7M37 -89v9M46 -88v7', dark, 5) : '') +
  (marks === 'patch' ? path('M36 -91C60 -90 68 -80 68 -66Q50 -58 42 -70Q36 -80 36 -91Z', dark) : '') +
  disc(40, -48, 17, 11, pale) +
  path('M35 -56h10l-5 6z', '#e8727f') +
  line('M32 -48Q36 -43 40 -48Q44 -43 48 -48', ink, 3);

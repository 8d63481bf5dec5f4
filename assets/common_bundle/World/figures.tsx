// People: a few words about each make its pictures. All share their joints and their motions.
import { type Descriptions, emoji, type Motion, type Picture, SkeletonData, Sprite } from '@engine';
import { type Animal, animals } from './animal-heads';
import { apron, type Outfit, outfits } from './clothes';
import { coatOf, eyes, headArt, joy, shades } from './heads';
import type { Look } from './look';
import * as motions from './motions';
import { type Box, block, disc, Joint, line, Piece, path, picture, shadow, stamp, tones } from './paint';

/** With idle_1, idle_2, run and the motions of the job. `wardrobe`: other clothes, by the name of the skin. */
export function person(
  look: Look,
  job: keyof typeof jobs = 'diner',
  wardrobe: Record<string, Look> = {},
): SkeletonData {
  const { tools, around, moves }: Job = jobs[job];
  const skins = Object.entries({ default: look, ...wardrobe }).map(([name, worn]) => [name, picturesOf(worn)]);
  return new SkeletonData({
    parts: <Person look={look} tools={tools} around={around} />,
    skins: Object.fromEntries(skins),
    motions: { ...motions.everybody, ...moves },
  });
}

/** Head and shoulders, for screens. */
export const portrait = (look: Look): Picture =>
  picture(TALL.has(look.hat) ? [-92, -256, 190, 190] : [-84, -222, 172, 172], standing(look));
const TALL = new Set<Look['hat']>(['toque', 'wizard', 'party', 'topper']);

/** From the hat to the shoes, for screens. */
export const fullPicture = (look: Look): Picture =>
  picture([-100, -256, 200, 276], shadow(0, 0, 96, 30) + standing(look, true));

// Joints: 195 high to the hair, facing right, drawn standing on the ground line

const hips = [0, -38] as const;
const neck = [3, -90] as const;
const shoulderNear = [-23, -84] as const;
const shoulderFar = [23, -84] as const;
const hand = [-23, -46] as const;

type Part = keyof typeof boxes;
/** The same for everybody, so that clothes can be changed. */
const boxes = {
  LegFar: [-6, -50, 42, 50],
  LegNear: [-30, -48, 42, 50],
  ArmFar: [8, -98, 30, 66],
  Body: [-46, -102, 92, 94],
  Head: [-92, -256, 188, 206],
  ArmNear: [-38, -98, 30, 66],
} as const satisfies Record<string, Box>;

function draw(look: Look): Record<Part, string> {
  const coat = coatOf(look);
  const outfit: Outfit = outfits[look.clothes ?? 'tee'](tones[look.color ?? 'coral']);
  const [, leg, legShade] = outfit.bareLegs ? ['', ...coat] : tones[look.legs ?? 'navy'];
  const [, shoe, shoeShade] = tones[look.shoes ?? 'bark'];
  return {
    LegFar: legArt(12, -3, legShade, shoeShade),
    LegNear: legArt(-12, 0, leg, shoe),
    ArmFar: armFar(outfit, coat),
    Body: outfit.body + (look.apron ? apron(tones[look.apron]) : ''),
    Head: headArt(look),
    ArmNear: armNear(outfit, coat),
  };
}

const picturesOf = (look: Look) =>
  Object.fromEntries(Object.entries(draw(look)).map(([part, art]) => [part, picture(boxes[part as Part], art)]));

function standing(look: Look, withHands = false): string {
  const { LegFar, LegNear, ArmFar, Body, Head, ArmNear } = draw(look);
  const { eyesUp }: Partial<Animal> = look.animal ? animals[look.animal] : {};
  const held = withHands && look.holds ? stamp(look.holds, hand[0], hand[1] - 24, 62) : '';
  const face = Head + eyes(eyesUp) + (look.glasses === 'dark' ? shades : '');
  return LegFar + LegNear + ArmFar + Body + face + ArmNear + held;
}

function Person({ look, tools, around }: { look: Look } & Pick<Job, 'tools' | 'around'>) {
  const art = draw(look);
  return (
    <node name="Figure" scale={1.05 * (look.size ?? 1)}>
      <Piece name="Shadow" box={[-52, -18, 104, 36]} art={shadow(0, 0, 96, 30)} />
      <Piece name="LegFar" joint={[12, -38]} box={boxes.LegFar} art={art.LegFar} />
      <Piece name="LegNear" joint={[-12, -38]} box={boxes.LegNear} art={art.LegNear} />
      <Joint name="Top" at={hips}>
        <Piece name="ArmFar" joint={shoulderFar} box={boxes.ArmFar} art={art.ArmFar} />
        <Piece name="Body" joint={hips} box={boxes.Body} art={art.Body} />
        <Head look={look} art={art.Head} />
        <Piece name="ArmNear" joint={shoulderNear} box={boxes.ArmNear} art={art.ArmNear}>
          <node name="Held" x={hand[0]} y={-hand[1]} width={62} height={62} anchorY={0.12}>
            {look.holds && <Sprite picture={look.holds} />}
          </node>
          {tools}
        </Piece>
      </Joint>
      {around}
    </node>
  );
}

function Head({ look, art }: { look: Look; art: string }) {
  const animal: Partial<Animal> = look.animal ? animals[look.animal] : {};
  const { eyesUp = 0 } = animal;
  return (
    <Piece name="Head" joint={neck} box={boxes.Head} art={art}>
      <Piece name="Eyes" joint={[12, -127 - eyesUp]} box={[-14, -138 - eyesUp, 54, 22]} art={eyes(eyesUp)} />
      <Piece name="Joy" opacity={0} joint={[12, -115]} box={[-18, -138 - eyesUp, 62, 50 + eyesUp]} art={joy(animal)} />
      {look.glasses === 'dark' && <Piece name="Shades" box={[-40, -138, 90, 30]} art={shades} />}
    </Piece>
  );
}

type Skin = readonly [light: string, shade: string];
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

interface Job {
  moves: Record<string, Motion>;
  /** In the near hand, hidden until a motion takes them. */
  tools?: Descriptions;
  around?: Descriptions;
}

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
  butler: {
    moves: motions.butler,
    tools: <Tool name="Broom" icon={emoji('broom')} size={104} gripX={0.72} gripY={0.74} />,
  },
  gardener: { moves: {} },
  mammon: {
    moves: motions.mammon,
    around: [0, 1, 2].map((index) => (
      <node name={`Coin${index}`} x={0} y={150} width={36} height={36} opacity={0}>
        <Sprite picture={emoji('coin')} />
      </node>
    )),
  },
  frog: { moves: motions.frog },
} as const satisfies Record<string, Job>;

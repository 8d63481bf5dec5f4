// People: a few words about each make its pictures. All share their joints and their motions.
import { type Descriptions, type Picture, SkeletonData } from '@engine';
import { type Animal, animals } from './animal-heads';
import { apron, cape, medal, type Outfit, outfits } from './clothes';
import { coatOf, eyes, headArt, joy, shades } from './heads';
import { hand, type Job, jobs } from './jobs';
import { legends } from './legends';
import type { Look } from './look';
import { extentOf } from './measure';
import type { Mood } from './moods';
import { everybody } from './motions';
import { type Box, block, disc, group, Joint, line, Piece, path, picture, shadow, stamp, tones } from './paint';

/** With idle_1, idle_2, run and the motions of the job. `wardrobe`: other clothes or moods, by the name of the skin. */
export function person(
  look: Look,
  job: keyof typeof jobs = 'diner',
  wardrobe: Record<string, Look> = {},
): SkeletonData {
  const { tools, around, moves }: Job = jobs[job];
  const looks = { default: look, ...wardrobe };
  const worn = Object.values(looks);
  const boxes = worn.some(({ cape, legend }) => cape || legend) ? roomy : slender;
  return new SkeletonData({
    parts: <Person look={look} boxes={boxes} isHolding={worn.some(hasInHand)} tools={tools} around={around} />,
    skins: drawnWhenWorn(looks, (look) => picturesOf(look, boxes)),
    motions: { ...everybody, ...moves },
  });
}

/** Most clothes are never seen in one evening. */
function drawnWhenWorn<Skin>(looks: Record<string, Look>, drawSkin: (look: Look) => Skin): Record<string, Skin> {
  const skins = {};
  for (const [name, look] of Object.entries(looks)) {
    let skin: Skin | undefined;
    Object.defineProperty(skins, name, { enumerable: true, get: () => (skin ??= drawSkin(look)) });
  }
  return skins;
}

interface Crop {
  /** `bust`, the default, ends at the belt: let it stand on the lower edge of its cell. `full` has a shadow and what is in the hand. */
  crop?: 'head' | 'bust' | 'full';
  mood?: Mood;
}

/** A person for screens. All are of one size, but for those whose hat or hair needs more room. */
export function portrait(look: Look, { crop = 'bust', mood = look.mood }: Crop = {}): Picture {
  const art = draw({ ...look, mood });
  const head = enlarged(art.Head + art.Eyes + (look.glasses === 'dark' ? shades : ''), neck, headSize(look));
  const [left, top, width, height] = roomOf(look);
  if (crop === 'head') {
    const side = Math.max(width, height) + 8;
    return picture([left - (side - width) / 2, top - (side - height) / 2, side, side], head);
  }
  const upper = art.ArmFar + widened(art.Body, look) + head + art.ArmNear;
  const reach = Math.max(-left, left + width);
  if (crop === 'bust') {
    const side = Math.max(172, 2 * reach + 6, BELT - top + 6);
    return Object.assign(picture([-side / 2, BELT - side, side, side], upper), { stands: true });
  }
  const [half, tall] = [Math.max(84, reach + 4), Math.max(222, 6 - top)];
  return picture(
    [-half, -tall, 2 * half, tall + 18],
    shadow(0, 0, 96, 30) + art.LegFar + art.LegNear + upper + art.Held,
  );
}

/** From the hat to the shoes, which stand 20 above the lower edge. */
export const fullPicture = (look: Look) => portrait(look, { crop: 'full' });

const rooms = new Map<string, Box>();

/** The box of a head with all that is on it. Colours and moods do not change it. */
function roomOf(look: Look): Box {
  const { animal, hair, beard, hat, legend } = look;
  const worn = [animal, hair, beard, hat, legend].join();
  let room = rooms.get(worn);
  if (!room) {
    room = extentOf(headArt(look));
    rooms.set(worn, room);
  }
  const scale = headSize(look);
  const [left, top, width, height] = room;
  return [neck[0] + (left - neck[0]) * scale, neck[1] + (top - neck[1]) * scale, width * scale, height * scale];
}

// Joints: 195 high to the hair, facing right, drawn standing on the ground line

const hips = [0, -38] as const;
const neck = [3, -90] as const;
const shoulderNear = [-23, -84] as const;
const shoulderFar = [23, -84] as const;
const BELT = -34;

const builds = { slim: 0.88, broad: 1.2 };
const bodyWidth = ({ build }: Look) => (build ? builds[build] : 1);
/** Heads differ less than bodies: it makes children of the small and giants of the tall. */
const headSize = ({ size = 1 }: Look) => size ** -0.6;
const hasInHand = ({ holds, legend }: Look) => Boolean(holds || legend);

const enlarged = (art: string, [x, y]: readonly [number, number], scale: number) =>
  scale === 1 ? art : group(x * (1 - scale), y * (1 - scale), scale, art);
const widened = (art: string, look: Look) =>
  look.build ? `<g transform="scale(${bodyWidth(look)} 1)">${art}</g>` : art;

/** Room for a head in the world, with ears and hat. */
export const headBox: Box = [-92, -256, 188, 206];

type Part = keyof typeof slender;
/** The same for all that one person wears, so that clothes can be changed. */
const slender = {
  LegFar: [-6, -50, 42, 50],
  LegNear: [-30, -48, 42, 50],
  ArmFar: [8, -98, 30, 66],
  Body: [-46, -102, 92, 94],
  Head: headBox,
  ArmNear: [-38, -98, 30, 66],
  Held: [-54, -101, 62, 62],
} as const satisfies Record<string, Box>;
/** For capes and legends. */
const roomy: Record<Part, Box> = { ...slender, Body: [-64, -108, 128, 112], Held: [-75, -146, 104, 128] };

function draw(look: Look): Record<Part | 'Eyes', string> {
  const coat = coatOf(look);
  const outfit: Outfit = look.legend
    ? legends[look.legend]
    : outfits[look.clothes ?? 'tee'](tones[look.color ?? 'coral']);
  const [, leg, legShade] = outfit.bareLegs ? ['', ...coat] : tones[look.legs ?? 'navy'];
  const [, shoe, shoeShade] = tones[look.shoes ?? 'bark'];
  return {
    LegFar: legArt(12, -3, legShade, shoeShade),
    LegNear: legArt(-12, 0, leg, shoe),
    ArmFar: armFar(outfit, coat),
    Body: [
      look.cape && cape(tones[look.cape]),
      outfit.body,
      look.apron && apron(tones[look.apron]),
      look.medal && medal,
    ]
      .filter(Boolean)
      .join(''),
    Head: headArt(look),
    Eyes: eyes(look),
    ArmNear: armNear(outfit, coat),
    Held: inHand(look),
  };
}

const inHand = ({ legend, holds }: Look) =>
  legend
    ? group(hand[0] - 5, hand[1] + 4, 0.88, legends[legend].tool)
    : holds
      ? stamp(holds, hand[0], hand[1] - 24, 62)
      : '';

function picturesOf(look: Look, boxes: Record<Part, Box>): Record<string, Picture> {
  const { Eyes, ...art } = draw(look);
  const parts = Object.entries(art).map(([part, drawn]) => [part, picture(boxes[part as Part], drawn)]);
  return { ...Object.fromEntries(parts), Eyes: picture(eyesBox(look), Eyes) };
}

const liftOf = ({ animal }: Look) => (animal ? ((animals[animal] as Animal).eyesUp ?? 0) : 0);
const eyesBox = (look: Look): Box => [-20, -140 - liftOf(look), 62, 34];

interface Figure extends Pick<Job, 'tools' | 'around'> {
  look: Look;
  boxes: Record<Part, Box>;
  isHolding: boolean;
}

function Person({ look, boxes, isHolding, tools, around }: Figure) {
  const art = draw(look);
  return (
    <node name="Figure" scale={1.05 * (look.size ?? 1)}>
      <Piece name="Shadow" box={[-52, -18, 104, 36]} art={shadow(0, 0, 96, 30)} />
      <Piece name="LegFar" joint={[12, -38]} box={boxes.LegFar} art={art.LegFar} />
      <Piece name="LegNear" joint={[-12, -38]} box={boxes.LegNear} art={art.LegNear} />
      <Joint name="Top" at={hips}>
        <Piece name="ArmFar" joint={shoulderFar} box={boxes.ArmFar} art={art.ArmFar} />
        <Piece name="Body" joint={hips} box={boxes.Body} art={art.Body} scaleX={bodyWidth(look)} />
        <Piece name="Head" joint={neck} box={boxes.Head} art={art.Head} scale={headSize(look)}>
          {faceOf(look, art.Eyes)}
        </Piece>
        <Piece name="ArmNear" joint={shoulderNear} box={boxes.ArmNear} art={art.ArmNear}>
          {isHolding ? (
            <Piece name="Held" joint={hand} box={boxes.Held} art={art.Held} />
          ) : (
            <node name="Held" x={hand[0]} y={-hand[1]} />
          )}
          {tools}
        </Piece>
      </Joint>
      {around}
    </node>
  );
}

function faceOf(look: Look, art: string): Descriptions {
  const up = liftOf(look);
  return [
    <Piece name="Eyes" joint={[12, -127 - up]} box={eyesBox(look)} art={art} />,
    <Piece name="Joy" opacity={0} joint={[12, -115]} box={[-18, -138 - up, 62, 50 + up]} art={joy(look)} />,
    look.glasses === 'dark' && <Piece name="Shades" box={[-40, -138, 90, 30]} art={shades} />,
  ];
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

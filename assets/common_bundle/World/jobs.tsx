// What people can do, and with which tools. These are drawn below the hanging hand, so they point where the arm points.
import { type Descriptions, emoji, type Motion, type Picture, Sprite } from '@engine';
import * as motions from './motions';
import { block, disc, line, Piece, path, tones } from './paint';

/** The near one, on the paper of a figure. */
export const hand = [-23, -46] as const;

/**
 * Puts an emoji in the hand: the grip becomes the node's anchor, so that point of the icon lies on
 * the hand and turns happen round it. Art counts y downwards and nodes count it upwards, so the
 * hand's -46 goes in as 46.
 */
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
/**
 * The handle comes last: it reaches down to -35 and so covers the blade's top edge at -38.
 */
const knife =
  path('M-19 -38V-4Q-36 -12 -36 -38Z', metal) +
  path('M-19 -38V-4Q-24 -6 -27 -10V-38Z', bright) +
  block(-28, -53, 9, 18, 4, tones.bark[1]);
const pan =
  line('M-23 -50V-24', tones.bark[1], 7) +
  disc(-26, -3, 12, 24, black) +
  disc(-21, -3, 11, 24, iron) +
  disc(-20, -3, 8, 19, black);
/**
 * Kept out of the pan's art and nested as a Piece with its own joint, so it goes along with the
 * pan and can still move by itself. The lower disc, 7 by 16, fits the pan's inside of 8 by 19.
 */
const pancake = disc(-20, -3, 7, 16, tones.wood[1]) + disc(-17, -3, 7, 16, tones.yellow[1]);

export interface Job {
  moves: Record<string, Motion>;
  /** In the near hand, hidden until a motion takes them. */
  tools?: Descriptions;
  /**
   * Not held: mammon's coins start at x 0, y 150 instead of at the hand.
   */
  around?: Descriptions;
}

/**
 * Each entry is checked against Job but keeps its exact type, so the keys stay literal names. An
 * entry without tools has no such property at all: code that takes just any job has to read it as
 * a Job.
 */
export const jobs = {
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

// The treasure chest of a story: shut while its time runs, then jumping to be opened.
import { emoji, SkeletonData, Sprite } from '@engine';
import { block, disc, line, Piece, path, picture, shadow, tones } from './paint';

/**
 * Three shades in a fixed order: highlight, body, shade. Everything painted here and in clothes.ts
 * counts on that order.
 */
const [light, wood, dark] = tones.wood;
/**
 * The empty first place skips the lightest yellow, so that gold is shade 1 and deepGold shade 2.
 */
const [, gold, deepGold] = tones.yellow;

/**
 * Drawn upwards from the ground: y 0 is the bottom and the top edge lies at -58, with x 0 in the
 * middle. Later shapes cover earlier ones, so the straps come last. The right strap is the darker
 * one, to match the shade on that side.
 */
const box =
  block(-58, -58, 116, 58, 9, wood) +
  path('M20 -58H58V-9Q58 0 49 0H10Q40 -24 20 -58Z', dark, 0.5) +
  line('M-52 -36H52M-52 -16H52', dark, 3, 0.6) +
  block(-50, -58, 14, 58, 3, gold) +
  block(36, -58, 14, 58, 3, deepGold);

/**
 * Uses the same coordinates as `box`, in the shut position, which is why `box + lid` needs no
 * shifting in `shutChest`. The rim runs from -60 to -50 and covers the box's top edge at -58, and
 * the lock hangs down to -40, exactly where the box of the Lid piece ends (-112 + 72). The straps
 * span the same x as those below, so move both or neither.
 */
const lid =
  path('M-60 -52V-74Q-58 -104 -28 -104H28Q58 -104 60 -74V-52Z', wood) +
  line('M-52 -78Q-48 -96 -28 -97H12', light, 6) +
  path('M20 -104H28Q58 -104 60 -74V-52H24Q42 -74 20 -104Z', dark, 0.5) +
  path('M-50 -52V-78Q-48 -96 -36 -102V-52ZM36 -52V-102Q48 -96 50 -78V-52Z', gold) +
  block(-61, -60, 122, 10, 4, deepGold) +
  block(-14, -70, 28, 30, 7, gold) +
  disc(0, -57, 5, 6, tones.bark[2]);

/** For windows that speak of a chest. */
export const shutChest = picture([-64, -116, 128, 128], box + lid);

/**
 * Crown and Shine rest at scale 0 and stay unseen until a motion gives them a size. The Tv rests
 * visible, so a motion that does not want it must set its opacity to 0. In the nodes y grows
 * upwards, while in the art it grows downwards.
 */
export const chest = new SkeletonData({
  parts: (
    <node name="Figure">
      <Piece name="Shadow" box={[-74, -18, 148, 36]} art={shadow(0, 0, 140, 34)} />
      <Piece name="Box" box={[-62, -62, 124, 64]} art={box} />
      <Piece name="Lid" joint={[-56, -56]} box={[-66, -112, 132, 72]} art={lid} />
      <node name="Tv" x={48} y={22} width={56} height={56}>
        <Sprite picture={emoji('television')} />
      </node>
      <node name="Crown" x={48} y={22} width={56} height={56} scale={0}>
        <Sprite picture={emoji('crown')} />
      </node>
      <node name="Shine" x={44} y={112} width={50} height={50} scale={0}>
        <Sprite picture={emoji('sparkles')} />
      </node>
    </node>
  ),
  motions: {
    show_TV: {
      seconds: 2,
      // Two full swells in two seconds: 1.08 at p = 0.125, 0.92 at p = 0.375. The scale is 1 at
      // both ends, so the motion can repeat without a jerk.
      pose(p, part) {
        part('Tv').scale = 1 + 0.08 * Math.sin(4 * Math.PI * p);
      },
    },
    /** For whoever is spared the video. */
    show_card: {
      seconds: 2,
      // The crown takes the place of the Tv, at the same spot and with the same beat. Setting its
      // scale is also what makes it appear, as it rests at 0.
      pose(p, part) {
        part('Tv').opacity = 0;
        part('Crown').scale = 1 + 0.08 * Math.sin(4 * Math.PI * p);
      },
    },
    show: {
      seconds: 1.4,
      // Two hops in the first half, the second one lower, then stillness. At p = 0.125 hop is
      // 0.875, which lifts the chest by 22.75 and tilts the lid by 17.5; at p = 0.375 it is 0.625.
      // Box and Lid are siblings, so both have to be lifted by the same amount or the chest comes
      // apart. The lifts are added to y and rely on each call starting from the rest position.
      // Shine peaks at p = 0.25, and the max keeps its scale from going negative in the second
      // half.
      pose(p, part) {
        const hop = p < 0.5 ? Math.abs(Math.sin(4 * Math.PI * p)) * (1 - p) : 0;
        part('Box').y += 26 * hop;
        part('Lid').y += 26 * hop;
        part('Lid').angle = 20 * hop;
        part('Shadow').scale = 1 - 0.25 * hop;
        part('Tv').opacity = 0;
        part('Shine').scale = Math.max(0, Math.sin(2 * Math.PI * p));
      },
    },
  },
});

// The surfer: the hero of the game on a board.
import { type Motion, type Pose, Skeleton, SkeletonData, Sprite } from '@engine';
import { speakers } from '../../common_bundle/World/cast';
import { person } from '../../common_bundle/World/figures';
import { curve, enjoy, type Part, wave } from '../../common_bundle/World/motion-parts';
import { board, bubble, drop, spark, wake } from './sea';

/**
 * The player's figure dressed for surfing. The spread has to come first, so that the clothes named
 * after it win and everything else stays as in `speakers.you`.
 */
const rider = person({
  ...speakers.you,
  clothes: 'tee',
  legs: 'teal',
  shoes: 'pine',
  hat: 'sweatband',
  hatColor: 'yellow',
});

/**
 * Poses the parts `name0`, `name1` and so on. `count` must not exceed the parts that `surfer`
 * declares: six of `Drop`, five of `Star`.
 */
const each = (count: number, name: string, place: (node: Pose, index: number) => void, part: Part) => {
  for (let index = 0; index < count; index++) place(part(`${name}${index}`), index);
};

/** Knees bent, arms out, the board dancing on the water. */
function ride(p: number, part: Part) {
  // One value moves the whole body. Ride turns by 3 * sway and Top, inside it, by -3 - 3 * sway:
  // the sum is -3 at any sway, so the board rocks while the upper body keeps its lean.
  const sway = wave(p);
  part('Ride').angle = 3 * sway;
  part('Ride').y += 5 * wave(p, 2);
  // `Shadow`, like Top, Head and the limbs, belongs to the figure of `rider`, not to the parts
  // listed in `surfer`.
  part('Shadow').opacity = 0;
  part('Top').y -= 2 + 3 * wave(p, 2);
  part('Top').angle = -3 - 3 * sway;
  part('LegNear').angle = -14;
  part('LegFar').angle = 16;
  part('ArmNear').angle = -64 - 12 * sway;
  part('ArmFar').angle = 66 - 12 * sway;
  part('Head').angle = 3 * sway;
  part('Wake').scaleX = 1 + 0.08 * wave(p, 3);
  part('Wake').scaleY = 0.94 + 0.06 * wave(p, 2);
  spray(p, part);
}

/** Drops fly off both sides of the tail. */
function spray(p: number, part: Part) {
  each(
    6,
    'Drop',
    (node, index) => {
      // Two flights in a loop, with the drops a sixth of a flight apart. At p = 1 the 2 * p adds
      // whole flights, so the loop closes without a jump.
      const way = (2 * p + index / 6) % 1;
      const side = index % 2 ? 1 : -1;
      node.x = side * (34 + 52 * way);
      // Comes to -58 - 90 * way * way: the drop leaves level and falls ever faster, to -80.5
      // halfway and -148 at the end, where it has faded out.
      node.y = -58 - 90 * way + 90 * way * (1 - way);
      node.scale = 0.9 - 0.6 * way;
      node.opacity = 255 * (1 - way);
    },
    part,
  );
}

/**
 * The curves of `die` share one clock: in the air until 0.42, seated and arms down by 0.44, stars
 * from 0.4 on. Shift one and the others have to follow.
 */
const flying = curve([0, 0], [0.16, 1], [0.24, 1], [0.42, 0]);
const landing = curve([0.3, 0], [0.44, 1]);
const rocking = curve([0, 0], [0.1, 20], [0.3, -14], [0.5, 7], [0.7, -3], [1, 0]);
const falling = curve([0, 0], [0.14, -26], [0.42, 0]);
/**
 * Begins at -64, as `farArm` does at 66: the arm angles of `ride` without sway, so the fall starts
 * from the riding pose.
 */
const nearArm = curve([0, -64], [0.12, -140], [0.44, -24], [1, -24]);
const farArm = curve([0, 66], [0.12, 140], [0.44, 20], [1, 20]);
const dizzy = curve([0.4, 0], [0.5, 1]);

const motions: Record<string, Motion> = {
  zheng: {
    seconds: 1.6,
    pose(p, part) {
      ride(p, part);
      // A blink of 0.03 * 1.6, about 0.05 seconds.
      if (p > 0.7 && p < 0.73) part('Eyes').scaleY = 0.12;
    },
  },

  /** Nothing can happen now, and it is fun. */
  wudi: {
    seconds: 1.2,
    pose(p, part) {
      // `ride` goes first, so that `enjoy` can replace what it has set.
      ride(p, part);
      enjoy(part);
      part('Bubble').opacity = 190 + 50 * wave(p, 2);
      part('Bubble').scale = 1 + 0.03 * wave(p, 2);
      each(
        5,
        'Star',
        (node, index) => {
          // Five stars, 72 degrees apart, make one full turn in a loop around y 84, the middle of
          // the bubble.
          const angle = 2 * Math.PI * (p + index / 5);
          node.position = { x: 124 * Math.cos(angle), y: 84 + 124 * Math.sin(angle) };
          node.angle = 360 * p;
          node.opacity = 255;
        },
        part,
      );
    },
  },

  /** Thrown up, lands sitting, sees stars. */
  die: {
    seconds: 1,
    pose(p, part) {
      const air = flying(p);
      const down = landing(p);
      part('Shadow').opacity = 0;
      part('Ride').angle = rocking(p);
      part('Ride').y += 8 * wave(p, 3) * (1 - p);
      part('Rider').y += 76 * air;
      part('Rider').angle = falling(p);
      part('Top').y -= 16 * down;
      // `air` and `down` overlap between 0.3 and 0.42, which blends the legs from flying (-30 and
      // 40) to sitting (66 and 58).
      part('LegNear').angle = -30 * air + 66 * down;
      part('LegFar').angle = 40 * air + 58 * down;
      part('ArmNear').angle = nearArm(p);
      part('ArmFar').angle = farArm(p);
      part('Head').angle = p > 0.42 ? 7 * wave(p, 3) : 0;
      part('Eyes').scaleY = 0.16;
      part('Wake').opacity = 255 * (1 - p);
      each(
        6,
        'Drop',
        (node, index) => {
          // The splash is over at p = 0.53, long before the motion ends.
          const way = Math.min(1, p * 1.9);
          const angle = Math.PI * (0.08 + (0.84 * index) / 5);
          node.position = { x: 150 * way * Math.cos(angle), y: -20 + 190 * way * Math.sin(angle) - 170 * way * way };
          node.scale = 1.5 - way;
          node.opacity = 255 * Math.min(1, 3 * (1 - way));
        },
        part,
      );
      each(
        3,
        'Star',
        (node, index) => {
          // 1.4 turns do not close a loop; that is fine for a motion that plays once.
          const angle = 2 * Math.PI * (1.4 * p + index / 3);
          node.position = { x: 4 + 58 * Math.cos(angle), y: 184 + 16 * Math.sin(angle) };
          node.opacity = 255 * dizzy(p);
        },
        part,
      );
    },
  },
};

/**
 * Hidden parts get opacity 0 instead of being left out, so that a motion can find them by name and
 * show them.
 */
const Cut = ({
  name,
  picture,
  size = 1,
  y = 0,
  hidden = false,
}: {
  name: string;
  picture: typeof board;
  size?: number;
  y?: number;
  hidden?: boolean;
}) => (
  <node name={name} y={y} width={picture.width * size} height={picture.height * size} opacity={hidden ? 0 : 255}>
    <Sprite picture={picture} />
  </node>
);

/** `zheng` rides, `wudi` rides and cannot be hurt, `die` falls once. Its place is the point of the water under the feet. */
export const surfer = new SkeletonData({
  parts: (
    <node>
      <Cut name="Wake" picture={wake} y={-210} />
      {[0, 1, 2, 3, 4, 5].map((index) => (
        <Cut name={`Drop${index}`} picture={drop} hidden />
      ))}
      <node name="Ride">
        <Cut name="Board" picture={board} y={5} />
        <node name="Rider" y={-46}>
          <Skeleton data={rider} />
        </node>
      </node>
      <Cut name="Bubble" picture={bubble} y={84} hidden />
      {[0, 1, 2, 3, 4].map((index) => (
        <Cut name={`Star${index}`} picture={spark} size={0.9} hidden />
      ))}
    </node>
  ),
  motions: { ...motions, idle: motions.zheng! },
});

// Flames that never stand still.
import { emoji, Skeleton, SkeletonData, Sprite } from '@engine';

/** Moves the nodes of these names, one after the other. */
export const flicker = (...names: string[]) =>
  new SkeletonData({
    motions: {
      burn: {
        seconds: 1.2,
        pose(progress, part) {
          names.forEach((name, index) => {
            // Each flame is ahead of the one before by an equal share of a turn: with three, by a
            // third. Whole turns over the motion make its end meet its start.
            const wave = Math.sin(2 * Math.PI * (progress + index / names.length));
            const flame = part(name);
            flame.scaleY *= 1 + 0.09 * wave;
            // Width shrinks as height grows: 1.09 high goes with 0.95 wide.
            flame.scaleX *= 1 - 0.05 * wave;
            flame.angle += 3 * Math.sin(4 * Math.PI * (progress + index / names.length));
          });
        },
      },
    },
  });

interface Flame {
  x: number;
  /** Its foot. */
  y: number;
  size: number;
}

/**
 * The motion finds its nodes by name, so both maps must build the same `Fire` names.
 */
export const Fires = ({ flames }: { flames: readonly Flame[] }) => (
  <node name="Fires">
    <Skeleton data={flicker(...flames.map((_, index) => `Fire${index}`))} motion="burn" />
    {flames.map(({ x, y, size }, index) => (
      <node name={`Fire${index}`} x={x} y={y} width={size} height={size} anchorY={0.06}>
        <Sprite picture={emoji('fire')} />
      </node>
    ))}
  </node>
);

// What makes a piece of furniture out of drawings: a prefab for each level, and the effects that code switches on.
import { type Description, emoji, Prefab, Skeleton, SkeletonData, Sprite } from '@engine';
import { SafeSpine } from '@/framework/safe-spine';
import { type Drawing, Piece } from './paint';

/** One prefab a level: "Table_1", "Table_2" … */
export const levels = (name: string, first: number, last: number, make: (level: number) => Description) =>
  Object.fromEntries(
    Array.from({ length: last - first + 1 }, (_, index) => [
      `${name}_${first + index}`,
      new Prefab(make(first + index)),
    ]),
  );

/** A piece of one picture. Taps count where it stands, not on its shadow or its light. */
export const still = (draw: (level: number) => Drawing, width: number, height: number) => (level: number) => (
  <node width={width} height={height} anchorY={0}>
    <Piece {...draw(level)} />
  </node>
);

const smoke = new SkeletonData({
  parts: (
    <node name="Cloud" width={150} height={90}>
      <Sprite picture={emoji('dashing-away')} />
    </node>
  ),
  motions: {
    yanwu: {
      seconds: 0.8,
      pose(progress, part) {
        part('Cloud').scale = 0.8 + 0.3 * Math.sin(2 * Math.PI * progress);
      },
    },
    chuizi: { seconds: 0.6 },
  },
});

/** Off until code plays a motion on it. */
export const Effect = ({ name, x = 0, y = 0 }: { name: string; x?: number; y?: number }) => (
  <node name={name} x={x} y={y} active={false}>
    <Skeleton data={smoke} />
    <SafeSpine />
  </node>
);

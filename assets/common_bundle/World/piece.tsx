// What makes a piece of furniture out of drawings: a prefab for each level, and the effects that code switches on.
import { type Description, Prefab, Skeleton, type SkeletonData } from '@engine';
import { SafeSpine } from '@/framework/safe-spine';
import { chores } from './effects';
import { type Drawing, Piece } from './paint';

/** One prefab a level, made when it is first needed: "Table_1", "Table_2" … */
export const levels = (name: string, first: number, last: number, make: (level: number) => Description) =>
  Object.fromEntries(
    Array.from({ length: last - first + 1 }, (_, index) => [
      `${name}_${first + index}`,
      new Prefab(() => make(first + index)),
    ]),
  );

/** A piece of one picture. Taps count where it stands, not on its shadow or its light. */
export const still = (draw: (level: number) => Drawing, width: number, height: number) => (level: number) => (
  <node width={width} height={height} anchorY={0}>
    <Piece {...draw(level)} />
  </node>
);

interface EffectSettings {
  name: string;
  x?: number;
  y?: number;
  data?: SkeletonData;
}

/** Off until code plays a motion on it. */
export const Effect = ({ name, x = 0, y = 0, data = chores }: EffectSettings) => (
  <node name={name} x={x} y={y} active={false}>
    <Skeleton data={data} />
    <SafeSpine />
  </node>
);

// Dust, sparks, hearts: a handful of pictures, each on its own way.
import { type Motion, type Picture, type Pose, SkeletonData, Sprite } from '@engine';

interface Speck {
  picture: Picture;
  size: number;
}

/** Places one picture: `p` runs from 0 to 1, `index` is its number. */
type Flight = (speck: Pose, p: number, index: number) => void;

/** Everything is gone between two motions. */
export function swarm(specks: readonly Speck[], flights: Record<string, readonly [seconds: number, fly: Flight]>) {
  const names = specks.map((_, index) => `Speck${index}`);
  const motions = Object.entries(flights).map(([name, [seconds, fly]]): [string, Motion] => [
    name,
    {
      seconds,
      pose(p, part) {
        names.forEach((name, index) => {
          const speck = part(name);
          speck.opacity = 255;
          fly(speck, p, index);
        });
      },
    },
  ]);
  return new SkeletonData({
    parts: (
      <node name="Swarm">
        {specks.map(({ picture, size }, index) => (
          <node name={names[index]} width={size} height={size} opacity={0}>
            <Sprite picture={picture} />
          </node>
        ))}
      </node>
    ),
    motions: Object.fromEntries(motions),
  });
}

export const copies = (count: number, speck: Speck) => Array.from({ length: count }, () => speck);

/** Opacity of something that is there at once and goes in the last part of its way. */
export const leaving = (p: number, from = 0.5) => 255 * Math.min(1, (1 - p) / (1 - from));

/** The progress of one of several that follow each other, over and over. */
export const turn = (p: number, index: number, count: number) => (p + index / count) % 1;

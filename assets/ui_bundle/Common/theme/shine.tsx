// Sparks around what can be taken.
import { emoji, SkeletonData, Sprite } from '@engine';

const sparks = [0, 1, 2, 3, 4];

export const shine = new SkeletonData({
  parts: (
    <node>
      {sparks.map((index) => (
        <node
          name={`Spark${index}`}
          x={76 * Math.cos(index * 2.4)}
          y={76 + 70 * Math.sin(index * 2.4)}
          width={40}
          height={40}
        >
          <Sprite picture={emoji('sparkles')} />
        </node>
      ))}
    </node>
  ),
  motions: {
    idle: {
      seconds: 2,
      pose(progress, part) {
        for (const index of sparks) {
          // Each spark runs a fifth of a turn ahead of the one before, and the lower half of its
          // wave is cut to 0. At progress 0, spark 1 has sin 72° = 0.95: scale 0.97, opacity 243;
          // sparks 0, 3 and 4 are dark.
          const glow = Math.max(0, Math.sin(2 * Math.PI * (progress + index / sparks.length)));
          part(`Spark${index}`).scale = 0.3 + 0.7 * glow;
          part(`Spark${index}`).opacity = 255 * glow;
        }
      },
    },
  },
});

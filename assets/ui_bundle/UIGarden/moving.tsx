// What moves by itself in the garden's windows.
import { emoji, type Motion, type Picture, SkeletonData, Sprite } from '@engine';
import { disc, picture, tones } from '../../common_bundle/World/paint';

const mote = picture([-16, -16, 32, 32], disc(0, 0, 15, 15, tones.yellow[0], 0.35) + disc(0, 0, 8, 8, tones.light[0]));
const motes = Array.from({ length: 14 }, (_, i) => i);

/**
 * Each mote makes a whole number of climbs in the 7 seconds, one if even and two if odd, so the
 * end of the motion meets its beginning.
 */
const rising: Motion = {
  seconds: 7,
  pose(progress, part) {
    for (const i of motes) {
      // The share i / 14 spreads the motes along the way. Mote 7 at progress 0.5 gives (0.5 × 2 +
      // 0.5) % 1 = 0.5, half way up at y = 220.
      const way = (progress * (1 + (i % 2)) + i / motes.length) % 1;
      const node = part(`Mote${i}`);
      node.y = 20 + 400 * way;
      node.x = (i % 2 ? 1 : -1) * (60 + ((i * 53) % 190)) + 22 * Math.sin(8 * way + i);
      // Zero at both ends of the climb, which hides the jump from the top back to the bottom.
      node.opacity = 255 * Math.sin(Math.PI * way);
      node.scale = 0.6 + 0.8 * ((i * 0.37) % 1);
    }
  },
};

/** Pollen in the light around a flower. Windows call its only motion by different names. */
export const pollen = new SkeletonData({
  parts: (
    <node>
      {motes.map((i) => (
        <node name={`Mote${i}`} width={32} height={32}>
          <Sprite picture={mote} />
        </node>
      ))}
    </node>
  ),
  motions: { idle: rising, idle_1: rising, animation: rising },
});

const burst = [0, 1, 2, 3, 4, 5, 6, 7];
/** Sparks that fly apart once. */
export const cheer = new SkeletonData({
  parts: (
    <node>
      {burst.map((i) => (
        <node name={`Spark${i}`} width={60} height={60} opacity={0}>
          <Sprite picture={emoji('sparkles')} />
        </node>
      ))}
    </node>
  ),
  motions: Object.fromEntries(
    ['growth', 'animation'].map((name): [string, Motion] => [
      name,
      {
        seconds: 1,
        pose(progress, part) {
          for (const i of burst) {
            const angle = (i / burst.length) * 2 * Math.PI;
            // Fast at first, then slowing: half the time already covers 0.875 of the way.
            const way = 1 - (1 - progress) ** 3;
            const node = part(`Spark${i}`);
            node.x = 170 * way * Math.cos(angle);
            node.y = 110 * way * Math.sin(angle);
            node.opacity = 255 * (1 - progress);
          }
        },
      },
    ]),
  ),
});

/** Still in "idle_1", and hopping for attention in "idle_2". */
export const hopping = (look: Picture, size: number) =>
  new SkeletonData({
    parts: (
      <node name="Thing" y={size / 2} width={size} height={size}>
        <Sprite picture={look} />
      </node>
    ),
    motions: {
      idle_1: {
        seconds: 1,
        // Both values are set again because idle_2 moves them and may be left in the middle of a
        // hop.
        pose(_, part) {
          part('Thing').y = size / 2;
          part('Thing').angle = 0;
        },
      },
      idle_2: {
        seconds: 1.1,
        pose(progress, part) {
          // The absolute value turns one full wave into two hops, and height and angle are both
          // back at rest when the motion ends.
          part('Thing').y = size / 2 + 14 * Math.abs(Math.sin(2 * Math.PI * progress));
          part('Thing').angle = 6 * Math.sin(4 * Math.PI * progress);
        },
      },
    },
  });

/** Comes down on the paper in "seal", and stays. */
export const pressing = (look: Picture) =>
  new SkeletonData({
    parts: (
      <node name="Seal" y={look.height / 2} width={look.width} height={look.height}>
        <Sprite picture={look} />
      </node>
    ),
    motions: {
      seal: {
        seconds: 0.5,
        pose(progress, part) {
          // Reaches 1 at progress 0.45, about 0.23 seconds in. The cap then holds the seal at
          // scale 1 and full opacity; without it the scale would go on shrinking below 1.
          const way = Math.min(1, progress * 2.2);
          part('Seal').scale = 2.4 - 1.4 * way ** 2;
          part('Seal').opacity = 255 * way;
        },
      },
    },
  });

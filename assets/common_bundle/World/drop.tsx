import { ease, emoji, type Motion, type Picture, SkeletonData, Sprite } from '@engine';
import { Piece, shadow } from './paint';

/** A coin, a gem or an idea: it falls to one side, then waits to be picked up. */
export const drop = (item: Picture) =>
  new SkeletonData({
    parts: (
      <node>
        <Piece name="Shadow" box={[-40, -14, 80, 28]} art={shadow(0, 0, 72, 24)} />
        <node name="Item" y={30} width={62} height={62}>
          <Sprite picture={item} />
        </node>
        <node name="Shine" x={18} y={52} width={34} height={34} scale={0}>
          <Sprite picture={emoji('sparkles')} />
        </node>
      </node>
    ),
    motions: {
      left_fall: fall(-1),
      right_fall: fall(1),
      idle: {
        seconds: 1.8,
        pose(p, part) {
          const hop = Math.abs(Math.sin(2 * Math.PI * p));
          part('Item').y += 7 * hop;
          part('Item').scaleX = 1 - 0.1 * hop;
          part('Shine').scale = Math.max(0, Math.sin(2 * Math.PI * p));
        },
      },
    },
  });

/** Begins 70 to the other side, flies in an arc, turns once and bounces twice. */
const fall = (side: 1 | -1): Motion => ({
  seconds: 0.9,
  pose(p, part) {
    const arc = Math.min(1, p / 0.55);
    const bounce = Math.max(0, (p - 0.55) / 0.45);
    const height =
      270 * arc * (1 - arc) + 60 * (1 - arc) + 34 * (1 - bounce) * Math.abs(Math.sin(2 * Math.PI * bounce));
    for (const name of ['Item', 'Shadow']) part(name).x = 70 * side * (ease.sineOut(p) - 1);
    part('Item').y += height;
    part('Item').angle = -360 * side * arc;
    part('Shadow').scale = 1 - height / 160;
  },
});

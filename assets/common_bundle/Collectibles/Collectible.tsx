/*
 * Prefab of one find on show: the Collectible component receives the Renderer node, which holds
 * the fixed plinth and, in front of it, an empty sprite for the find.
 */
import { Prefab, ref, Sprite } from '@engine';
import { Collectible } from '@/world/buildings/collectible';
import { block, disc, Piece, path, shadow, tones } from '../World/paint';

/**
 * Later shapes cover earlier ones, from the shadow up to the plate. Here y grows downwards, so its
 * top at -43 meets Skin at 40.
 */
const plinth =
  shadow(0, -2, 112, 30) +
  block(-42, -14, 84, 16, 7, tones.stone[2]) +
  path('M-32 -14L-28 -40H28L32 -14Z', tones.stone[1]) +
  path('M6 -14V-40H28L32 -14Z', tones.stone[2], 0.6) +
  disc(0, -40, 38, 12, tones.stone[1]) +
  disc(0, -43, 38, 12, tones.stone[0]);

/** A find on its plinth; code gives it its picture. */
export default new Prefab(
  <node width={90} height={130} anchorY={0}>
    <Collectible renderer={ref('Renderer')} />
    <node name="Renderer">
      <Piece box={[-60, -60, 120, 78]} art={plinth} />
      <node name="Skin" y={40} width={88} height={88} anchorY={0.06}>
        <Sprite />
      </node>
    </node>
  </node>,
);

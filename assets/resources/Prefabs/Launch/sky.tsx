import { cloud } from '../../../common_bundle/World/cloud';
import { block, disc, fade, Piece, shine } from '../../../common_bundle/World/paint';

/** A warm evening above, meadow below; larger than any screen. */
export const Sky = () => (
  <node scale={2}>
    <Piece
      box={[-380, -660, 760, 1320]}
      art={[
        block(-380, -660, 760, 640, 0, fade('#ffb968', '#fff3d0')),
        disc(-150, -130, 230, 230, shine('#fffbe8')),
        disc(-150, -130, 34, 34, '#fffdf2'),
        cloud(170, -330, 0.8),
        cloud(-250, -440, 0.6),
        cloud(80, -540, 0.5),
        block(-380, -22, 760, 700, 0, fade('#b9d976', '#86b851')),
      ].join('')}
    />
  </node>
);

import { FullScreen, Prefab } from '@engine';
import { Breath } from '@/boot/breath';
import { GameBootstrap } from '@/boot/game-bootstrap';
import { disc, Piece } from '../../common_bundle/World/paint';
import { Sky } from '../Prefabs/Launch/sky';

/** Tell that more is coming. The page has the same ones in the same place until there is a picture. */
const Dots = () => (
  <node y={-600}>
    <Breath />
    <Piece box={[-70, -14, 140, 28]} art={[-56, 0, 56].map((x) => disc(x, 0, 14, 14, '#ffffff')).join('')} />
  </node>
);

/** What is seen while the game's code loads. */
export default new Prefab(
  <node name="Launch">
    <GameBootstrap />
    <node name="Canvas">
      <FullScreen />
      <Sky />
      <Dots />
    </node>
  </node>,
);

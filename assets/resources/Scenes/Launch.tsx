import { FullScreen, Prefab } from '@engine';
import { GameBootstrap } from '@/boot/game-bootstrap';
import { Sky } from '../Prefabs/Launch/sky';

/** What is seen while the game's code loads. */
export default new Prefab(
  <node name="Launch">
    <GameBootstrap />
    <node name="Canvas">
      <FullScreen />
      <Sky />
    </node>
  </node>,
);

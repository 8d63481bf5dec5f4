import { Camera, FullScreen, Prefab } from '@engine';
import { GameScene } from '@/boot/game-scene';
import { worldLayers } from '@/world/map/world-layers';
import transaction from '../Prefabs/Transaction/Transaction';

export default new Prefab(
  <node name="Game">
    <GameScene transaction={transaction} />
    <node name="Canvas">
      <FullScreen />
      <node name="Camera">
        <Camera />
      </node>
      {worldLayers}
    </node>
  </node>,
);

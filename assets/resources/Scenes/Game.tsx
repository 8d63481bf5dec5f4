/*
 * Puts the game's scene together: GameScene gets the curtain of clouds as a prefab, and the canvas
 * holds the camera, the layers of the world and, after them, the monitor for gestures with its
 * touch effect.
 */
import { Camera, FullScreen, Prefab } from '@engine';
import { GameScene } from '@/boot/game-scene';
import { GesturesMonitor } from '@/services/gestures-monitor';
import { worldLayers } from '@/world/map/world-layers';
import effects from '../../common_bundle/Effects';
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
      <node name="GesturesMonitor">
        <GesturesMonitor clickEffect={effects.TouchEffect} />
      </node>
    </node>
  </node>,
);

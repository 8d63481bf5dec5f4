import { Camera, game, Prefab } from '@engine';
import { GameWorldMap } from '@/world/map/game-world-map';
import { worldLayers } from '@/world/map/world-layers';

const scene = new Prefab(
  <node name="Game">
    <node name="Canvas">
      <node name="Camera">
        <Camera />
      </node>
      {worldLayers}
    </node>
  </node>,
);

/** For tests: the game's scene with an empty world and nothing else. */
export function openWorld(): GameWorldMap {
  return game.open(scene).search(GameWorldMap)!;
}

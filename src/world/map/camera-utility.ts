import type { Point } from '@engine/geometry';
import { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { GameSystem } from '@/framework/game-system';
import { CameraController } from '@/framework/world/camera-controller';
import { Configs } from '@/game/common/configs';
import { type FurnitureId, RoomType } from '@/game/common/vocabulary';
import { GameMapManager } from './game-map-manager';

/** Points the world's camera at things, in another room too. The view jumps; it does not glide. */
export const CameraUtility = {
  /** Shows a piece of furniture. From a list of ids, it takes the first. `onShown` runs once the view is there. */
  toBuilding(ids: FurnitureId | readonly FurnitureId[], onShown?: () => void) {
    const id = typeof ids === 'number' ? ids : ids[0];
    const row = id === undefined ? null : Configs.get('Furniture', id);
    if (!row) {
      console.log('Building config not found: ', id);
      return;
    }
    const [x = 0, y = 0] = row.Coord;
    const position = GameSystem.get(GameMapManager).convertWorldPosition(row.Room, row.CoordType, { x, y });
    showIn(row.Room, () => {
      CameraController.getInstance()?.moveTo(position);
      Zorv.audioManager.playOneShot('Buy@Furniture');
      onShown?.();
    });
  },

  /** Later shows the whole room again, unless somebody has looked elsewhere by then. */
  comeBackAfter(seconds: number) {
    const controller = CameraController.getInstance();
    if (!controller) return;
    const { position } = controller.camera.node;
    const comeBack = () => {
      const { x, y } = controller.camera.node;
      if (x === position.x && y === position.y) controller.returnToMiddle();
    };
    scheduler.after(seconds, comeBack, controller);
  },

  /** The whole room in the default view. */
  reset(room = RoomType.KITCHEN) {
    const map = GameSystem.get(GameMapManager);
    if (map.isCurrentMap(room)) map.resetCamera();
    else map.switch(room);
  },

  to(target: Node | Readonly<Point> | null | undefined, room = RoomType.KITCHEN, resetZoom = false) {
    if (!target) return;
    const position = target instanceof Node ? target.toWorld() : target;
    showIn(room, () => CameraController.getInstance()?.moveTo(position, resetZoom));
  },

  /** Whether the player may drag and zoom. */
  setTouchEnable(enabled: boolean) {
    const controller = CameraController.getInstance();
    if (controller) controller.enabled = enabled;
  },

  /** A world point in the space of a UI node. */
  convertToUINode(world: Readonly<Point>, uiNode: Node): Point {
    return CameraController.toNode(world, uiNode);
  },

  /** Where in the world something on the stage stands. */
  convertToWorld(stage: Readonly<Point>): Point {
    return CameraController.getInstance()?.camera.toWorld(stage) ?? { ...stage };
  },
};

/** Now, or once the room is shown; never if the switch is refused. */
function showIn(room: RoomType, move: () => void) {
  const map = GameSystem.get(GameMapManager);
  if (map.isCurrentMap(room)) move();
  else map.switch(room, move);
}

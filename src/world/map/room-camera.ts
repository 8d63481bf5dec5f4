import { viewport } from '@engine/viewport';
import { CameraController } from '@/framework/world/camera-controller';

/** Half the height shown on a screen of the design's shape. */
const HALF_HEIGHT = 1300;

/** Shows the same width of a room on every phone: a taller screen sees more above and below. Nobody can go farther away. */
export class RoomCamera extends CameraController {
  override start(): void {
    this.defaultZoom = (HALF_HEIGHT * viewport.height) / viewport.designHeight;
    super.start();
    this.minZoom = this.defaultZoom;
  }
}

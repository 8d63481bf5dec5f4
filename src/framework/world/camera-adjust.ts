import type { Camera } from '@engine/camera';
import { Component } from '@engine/component';
import { viewport } from '@engine/viewport';

/** Makes one world unit as large as one design pixel. Not in use: `RoomCamera` sets its own size. */
export class CameraAdjust extends Component {
  camera!: Camera;

  override start(): void {
    this.camera.halfHeight = viewport.height / 2;
  }
}

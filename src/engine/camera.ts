import { canvas } from './canvas';
import { Component } from './component';
import type { Point } from './geometry';
import { viewport } from './viewport';

/** Looks at the place of its node, unturned. Nodes name it in their `camera`. */
export class Camera extends Component {
  /** Half the height of what it sees, in world units; smaller is closer. Default 960. */
  halfHeight = 960;
  /** How far above the middle of the stage its place is seen. Set it before anything is drawn. */
  lift = 0;

  /** Stage units a world unit. */
  get zoom(): number {
    return viewport.height / 2 / this.halfHeight;
  }

  /** From the world to the stage, where UI nodes live, and back. Moves of the camera count at once. */
  toStage(world: Readonly<Point>): Point {
    const at = this.node.toWorld();
    return { x: (world.x - at.x) * this.zoom, y: (world.y - at.y) * this.zoom + this.lift };
  }

  toWorld(stage: Readonly<Point>): Point {
    const at = this.node.toWorld();
    return { x: at.x + stage.x / this.zoom, y: at.y + (stage.y - this.lift) / this.zoom };
  }

  /** What this camera shows now as width × height RGBA bytes, bottom row first. Without a canvas all are 0. */
  capture(width: number, height: number): Uint8Array {
    return canvas.capture?.(this, width, height) ?? new Uint8Array(width * height * 4);
  }
}

import { Component } from '@engine/component';
import type { Point, Size } from '@engine/geometry';
import type { Node } from '@engine/node';
import { GameSystem } from '@/framework/game-system';
import { RoomType } from '@/game/common/vocabulary';
import { GameMapManager } from './game-map-manager';

/** Lifts parts of a piece of furniture into the dining car's layers, where they are sorted among the other things. */
export class AdjustLayerComponent extends Component {
  /** The piece is the dining car itself: its wheels and flower pot move. Otherwise the body does. */
  isKitchenCat = false;

  body: Node | null = null;
  gridPosition: Readonly<Point> = { x: 0, y: 0 };
  gridSize: Readonly<Size> = { width: 0, height: 0 };

  frontWheel: Node | null = null;
  rearWheel: Node | null = null;
  flowerpot: Node | null = null;

  override start() {
    const map = GameSystem.get(GameMapManager);
    if (!this.isKitchenCat) {
      map.addChild(RoomType.KITCHEN, this.body, this.gridPosition, this.gridSize);
      return;
    }
    // The flower pot is in front.
    for (const [order, part] of [this.flowerpot, this.rearWheel, this.frontWheel].entries()) {
      if (part) map.addChild(RoomType.KITCHEN, part, part.position, order + 1);
    }
  }

  override onDestroy() {
    for (const part of [this.body, this.frontWheel, this.rearWheel, this.flowerpot]) part?.destroy();
  }
}

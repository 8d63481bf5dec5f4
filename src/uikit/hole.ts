import { canvas } from '@engine/canvas';
import { Component } from '@engine/component';
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { Graphics } from 'pixi.js';
import type { UIObject } from './object';

/** Hides what the panel draws in the rectangle of the object, wherever that moves. */
export function cutOutHole(panel: UIObject, hole: UIObject | null): void {
  const cut = panel.node.get(Hole) ?? panel.node.attach(Hole);
  cut.shape = hole?.node ?? null;
}

class Hole extends Component {
  shape: Node | null = null;
  private mask: Graphics | null = null;
  private drawn = '';

  override onEnable(): void {
    game.on('beforedraw', this.follow, this);
  }

  override onDisable(): void {
    game.off('beforedraw', this.follow, this);
  }

  private follow(): void {
    if (!canvas.renderer) return;
    const corners = this.shape?.alive ? cornersOf(this.shape, this.node) : [];
    const key = corners.join();
    if (key === this.drawn) return;
    this.drawn = key;
    if (!this.mask) {
      this.mask = new Graphics();
      this.node.draw(this.mask);
    }
    this.mask.clear();
    if (corners.length) this.mask.poly(corners).fill('#fff');
    if (corners.length) this.node.container.setMask({ mask: this.mask, inverse: true });
    else this.node.container.mask = null;
  }
}

/** As PixiJS wants them in the space of the other node: one number after another, y down. */
function cornersOf(shape: Node, space: Node): number[] {
  const { width, height } = shape;
  return [
    [0, 0],
    [width, 0],
    [width, -height],
    [0, -height],
  ].flatMap(([x, y]) => {
    const point = space.toLocal(shape.toWorld({ x: x!, y: y! }));
    return [point.x, -point.y];
  });
}

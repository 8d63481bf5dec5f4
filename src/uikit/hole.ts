import { canvas } from '@engine/canvas';
import { Component } from '@engine/component';
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { Graphics } from 'pixi.js';
import type { UIObject } from './object';

/** As round as the corners of buttons; a small square becomes a circle. */
const ROUNDNESS = 54;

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
    const place = this.shape?.alive ? placeOf(this.shape, this.node) : null;
    const key = `${place}`;
    if (key === this.drawn) return;
    this.drawn = key;
    if (!this.mask) {
      this.mask = new Graphics();
      this.node.draw(this.mask);
    }
    this.mask.clear();
    if (place) this.mask.roundRect(...place, ROUNDNESS).fill('#fff');
    if (place) this.node.container.setMask({ mask: this.mask, inverse: true });
    else this.node.container.mask = null;
  }
}

/** As PixiJS wants it in the space of the other node: y down. */
function placeOf(shape: Node, space: Node): [x: number, y: number, width: number, height: number] {
  const start = space.toLocal(shape.toWorld({ x: 0, y: 0 }));
  const end = space.toLocal(shape.toWorld({ x: shape.width, y: -shape.height }));
  return [start.x, -start.y, end.x - start.x, start.y - end.y];
}

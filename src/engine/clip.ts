import './navigator';
import { Graphics } from 'pixi.js';
import { canvas } from './canvas';
import type { Node } from './node';
import { type Redrawable, redrawLater } from './redraw';

/** The mask that hides what lies outside a node's box. */
class Clip implements Redrawable {
  private mask: Graphics | null = null;

  constructor(private readonly node: Node) {}

  redraw(): void {
    const { node } = this;
    if (!canvas.renderer || !node.alive) return;
    if (!node.clip) {
      node.container.mask = null;
      this.mask?.destroy();
      this.mask = null;
      return;
    }
    if (!this.mask) {
      this.mask = new Graphics();
      node.draw(this.mask);
      node.container.mask = this.mask;
    }
    const { width, height, anchorX, anchorY } = node;
    this.mask
      .clear()
      .rect(-anchorX * width, (anchorY - 1) * height, width, height)
      .fill('#fff');
  }
}

const clips = new WeakMap<Node, Clip>();

/** Fits the node's mask to its box and its `clip` before the next frame is drawn. */
export function clipToBox(node: Node): void {
  let clip = clips.get(node);
  if (!clip) {
    clip = new Clip(node);
    clips.set(node, clip);
  }
  redrawLater(clip);
}

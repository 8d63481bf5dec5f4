import './navigator';
import { type BoundsData, Sprite, Texture } from 'pixi.js';
import { radians } from './geometry';
import type { Node } from './node';

/**
 * What PixiJS draws for a node. It reads the node's place only when a picture needs it, and can show one picture itself:
 * with a container and a sprite for each node, PixiJS would have twice as much to move.
 */
export class NodeView extends Sprite {
  private readonly box: BoundsData = { minX: 0, maxX: 0, minY: 0, maxY: 0 };
  private painter: object | null = null;
  /** Where the node's camera stood when the transform was last made. */
  private readonly eye = { x: 0, y: 0, zoom: 1 };

  constructor(private readonly node: Node) {
    super(Texture.EMPTY);
    this.allowChildren = true;
    (this as { renderPipeId: string }).renderPipeId = '';
  }

  /** Lets the first that draws here use `show`. True for it ever after, false for all who come later. */
  claim(painter: object): boolean {
    if (!this.painter && this.children.length === this.node.children.length) this.painter = painter;
    return this.painter === painter;
  }

  /** Has PixiJS ask for the node's place again. */
  move(): void {
    if (!this.destroyed) this._onUpdate();
  }

  /** Moves with the node's camera. */
  follow(): void {
    const { camera } = this.node;
    if (!camera) return;
    const { x, y } = camera.node.toWorld();
    const { zoom } = camera;
    if (x === this.eye.x && y === this.eye.y && zoom === this.eye.zoom) return;
    this.node.move();
  }

  /** Shows the picture in this part of the node's space (y down), behind everything else; null shows none. */
  show(texture: Texture | null, x = 0, y = 0, width = 0, height = 0): void {
    if (this.destroyed) return;
    const { box } = this;
    box.minX = x;
    box.maxX = x + width;
    box.minY = y;
    box.maxY = y + height;
    const pipe = texture ? 'sprite' : '';
    if (pipe !== this.renderPipeId) {
      (this as { renderPipeId: string }).renderPipeId = pipe;
      const group = this.renderGroup ?? this.parentRenderGroup;
      if (group) group.structureDidChange = true;
    }
    this.texture = texture ?? Texture.EMPTY;
    this.onViewUpdate();
  }

  /** PixiJS asks the pipe of every view that changed; without a picture there is none. */
  override onViewUpdate(): void {
    if (this.renderPipeId) super.onViewUpdate();
  }

  override get visualBounds(): BoundsData {
    return this.box;
  }

  /** @internal */
  override updateBounds(): void {
    const { minX, minY, maxX, maxY } = this.box;
    this._bounds.set(minX, minY, maxX, maxY);
  }

  /** Turns y-up into y-down: angles and heights change their sign. */
  override updateLocalTransform(): void {
    if (!this.node._moved) return;
    this.node._moved = false;
    const { x, y, angle, scaleX, scaleY, pivotX, pivotY, camera } = this.node;
    const turn = radians(angle);
    const cos = angle ? Math.cos(turn) : 1;
    const sin = angle ? Math.sin(turn) : 0;
    const matrix = this.localTransform;
    matrix.a = cos * scaleX;
    matrix.b = -sin * scaleX;
    matrix.c = sin * scaleY;
    matrix.d = cos * scaleY;
    matrix.tx = x + pivotX - matrix.a * pivotX + matrix.c * pivotY;
    matrix.ty = matrix.d * pivotY - matrix.b * pivotX - y - pivotY;
    if (!camera) return;
    const { eye } = this;
    Object.assign(eye, camera.node.toWorld(), { zoom: camera.zoom });
    matrix.translate(-eye.x, eye.y).scale(eye.zoom, eye.zoom).translate(0, -camera.lift);
  }
}

import './navigator';
import { Mesh, MeshGeometry, type Texture, Sprite as View } from 'pixi.js';
import { canvas } from './canvas';
import { Component } from './component';
import { drawn } from './drawn';
import type { Point } from './geometry';
import { type Drawing, largestShared, type Picture } from './picture';
import { redrawLater } from './redraw';
import { textureOf } from './texture';

const shown = new Set<Sprite>();

/** Shows a picture in the middle of the node's box, as large as fits without distortion. */
export class Sprite extends Component {
  @drawn picture: Picture | null = null;
  /** What the picture is multiplied with. Default white. */
  @drawn color = '#ffffff';
  /** How much of the picture shows, 0..1. Default 1. */
  @drawn fill = 1;
  /** How a growing `fill` uncovers it: clockwise from the top, or rightwards. */
  @drawn fillWay: 'round' | 'right' = 'round';

  private whole: View | null = null;
  private part: Mesh | null = null;
  /** How much larger than its box it is drawn, for sprites that a node above makes larger. */
  private zoom = 1;

  override onEnable(): void {
    shown.add(this);
    redrawLater(this);
  }

  override onDisable(): void {
    shown.delete(this);
    redrawLater(this);
  }

  override onBoxChange(): void {
    redrawLater(this);
  }

  override onDestroy(): void {
    this.whole?.destroy();
    this.part?.destroy();
  }

  /** @internal */
  redraw(): void {
    if (!canvas.renderer || !this.alive) return;
    const drawing = this._on && this.fill > 0 ? this.findDrawing() : undefined;
    this.part?.destroy();
    this.part = null;
    if (this.whole) this.whole.visible = !!drawing && this.fill >= 1;
    if (!drawing) return;

    const { width, height, anchorX, anchorY } = this.node;
    const picture = this.picture!;
    const scale = Math.min(width / picture.width, height / picture.height);
    const view = this.fill >= 1 ? this.showWhole(textureOf(drawing)) : this.showPart(textureOf(drawing));
    view.position.set((0.5 - anchorX) * width, (anchorY - 0.5) * height);
    view.scale.set((picture.width * scale) / view.texture.width, (picture.height * scale) / view.texture.height);
    view.tint = this.color.slice(0, 7);
    view.alpha = this.color.length === 9 ? Number.parseInt(this.color.slice(7), 16) / 255 : 1;
  }

  /** @internal Asks for a finer drawing once the picture is seen much larger than it was drawn. */
  checkSharpness(): void {
    if (!this.whole?.visible) return;
    const { texture, worldTransform } = this.whole;
    const magnified = Math.hypot(worldTransform.a, worldTransform.b);
    const side = Math.max(texture.width, texture.height);
    if (magnified <= 1.5 || side >= largestShared) return;
    this.zoom *= Math.min(magnified, largestShared / side);
    redrawLater(this);
  }

  private findDrawing(): Drawing | undefined {
    const { width, height } = this.node;
    return this.picture?.drawing(width * this.zoom, height * this.zoom, () => redrawLater(this));
  }

  private showWhole(texture: Texture): View {
    if (!this.whole) {
      this.whole = new View({ anchor: 0.5 });
      this.node.draw(this.whole);
    }
    this.whole.texture = texture;
    return this.whole;
  }

  private showPart(texture: Texture): Mesh {
    const corners = this.fillWay === 'round' ? slice(this.fill) : strip(this.fill);
    this.part = new Mesh({ geometry: fan(corners, texture), texture });
    this.node.draw(this.part);
    return this.part;
  }
}

/** Called now and then after a drawing. */
export function checkSharpness(): void {
  for (const sprite of shown) sprite.checkSharpness();
}

// The uncovered part of a square of side 1 around 0, 0, y down

function strip(fill: number): Point[] {
  return [
    { x: -0.5, y: -0.5 },
    { x: fill - 0.5, y: -0.5 },
    { x: fill - 0.5, y: 0.5 },
    { x: -0.5, y: 0.5 },
  ];
}

function slice(fill: number): Point[] {
  const onEdge = (turn: number) => {
    const [x, y] = [Math.sin(turn * 2 * Math.PI), -Math.cos(turn * 2 * Math.PI)];
    const reach = 2 * Math.max(Math.abs(x), Math.abs(y));
    return { x: x / reach, y: y / reach };
  };
  const corners = [1 / 8, 3 / 8, 5 / 8, 7 / 8].filter((turn) => turn < fill);
  return [{ x: 0, y: 0 }, ...[0, ...corners, fill].map(onEdge)];
}

function fan(corners: readonly Point[], { width, height }: Texture): MeshGeometry {
  return new MeshGeometry({
    positions: new Float32Array(corners.flatMap(({ x, y }) => [x * width, y * height])),
    uvs: new Float32Array(corners.flatMap(({ x, y }) => [x + 0.5, y + 0.5])),
    indices: new Uint32Array(corners.slice(2).flatMap((_, index) => [0, index + 1, index + 2])),
  });
}

import './navigator';
import { Mesh, MeshGeometry, type Texture, Sprite as View } from 'pixi.js';
import { canvas } from './canvas';
import { Component } from './component';
import { drawn } from './drawn';
import { greyOf } from './grey';
import { host } from './host';
import type { Node } from './node';
import { type Drawing, largestShared, type Picture } from './picture';
import { crisp, redrawLater } from './redraw';
import { textureOf } from './texture';

/** Shows a picture in the middle of the node's box, as large as fits without distortion. */
export class Sprite extends Component {
  @drawn picture: Picture | null = null;
  /** What the picture is multiplied with. Default white. */
  @drawn color = '#ffffff';
  /** How much of the picture shows, 0..1. Default 1. */
  @drawn fill = 1;
  /** How a growing `fill` uncovers it: clockwise from the top, or rightwards. */
  @drawn fillWay: 'round' | 'right' = 'round';

  /** Only for coloured pictures and those in front of something: others are shown by the node's own view. */
  private whole: View | null = null;
  private part: Mesh | null = null;
  /** @internal What shows now, and how many units of the node one of its pixels covers. */
  texture: Texture | null = null;
  private pixelSize = 1;
  /** How much larger than its box it is drawn, for sprites that a node above makes larger. */
  private zoom = 1;

  override onEnable(): void {
    crisp.add(this);
    redrawLater(this);
  }

  override onDisable(): void {
    crisp.delete(this);
    redrawLater(this);
  }

  override onBoxChange(): void {
    redrawLater(this);
  }

  override onLookChange(): void {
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
    const texture = drawing ? textureOf(drawing) : null;
    this.texture = texture;
    const isWhole = this.fill >= 1;
    if (this.part) this.part.visible = texture !== null && !isWhole;
    if (this.whole) this.whole.visible = texture !== null && isWhole;
    const { container, width, height, anchorX, anchorY } = this.node;
    const isFirst = container.claim(this);
    const isPlain = isFirst && isWhole && !this.whole && this.color === '#ffffff';
    if (isFirst && !(isPlain && texture)) container.show(null);
    if (!texture) return;

    const picture = this.picture!;
    const scale = Math.min(width / picture.width, height / picture.height);
    const [shownWidth, shownHeight] = [picture.width * scale, picture.height * scale];
    const [x, y] = [(0.5 - anchorX) * width, (anchorY - 0.5) * height];
    this.pixelSize = shownWidth / texture.width;
    if (isPlain) {
      container.show(texture, x - shownWidth / 2, y - shownHeight / 2, shownWidth, shownHeight);
      return;
    }
    const view = isWhole ? this.showWhole(texture) : this.showPart(texture);
    view.position.set(x, y);
    if (isWhole) view.scale.set(shownWidth / texture.width, shownHeight / texture.height);
    else view.scale.set(shownWidth, shownHeight);
    view.tint = this.color.slice(0, 7);
    view.alpha = this.color.length === 9 ? Number.parseInt(this.color.slice(7), 16) / 255 : 1;
  }

  /** @internal Asks for a finer drawing once the picture is seen much larger than it was drawn. */
  checkSharpness(): void {
    const { texture } = this;
    if (!texture || this.fill < 1) return;
    const { a, b } = this.node.container.worldTransform;
    const magnified = Math.hypot(a, b) * this.pixelSize;
    const side = Math.max(texture.width, texture.height);
    if (magnified <= 1.5 || side >= largestShared) return;
    const zoom = Math.min(magnified * side, largestShared) / (side * this.pixelSize * canvas.density);
    // The finer drawing may still be on its way.
    if (zoom <= this.zoom) return;
    this.zoom = zoom;
    redrawLater(this);
  }

  private findDrawing(): Drawing | undefined {
    const { width, height, isGrey } = this.node;
    const drawing = this.picture?.drawing(width * this.zoom, height * this.zoom, () => redrawLater(this));
    return drawing && isGrey ? greyOf(drawing) : drawing;
  }

  private showWhole(texture: Texture): View {
    if (!this.whole) {
      this.whole = new View({ anchor: 0.5 });
      this.put(this.whole);
    }
    this.whole.texture = texture;
    return this.whole;
  }

  private showPart(texture: Texture): Mesh {
    if (!this.part) {
      this.part = new Mesh({ geometry: new MeshGeometry(fan()), texture });
      this.put(this.part);
    }
    uncover(this.part.geometry, this.fill, this.fillWay);
    this.part.texture = texture;
    return this.part;
  }

  /** What was drawn first stays behind the rest when it is drawn anew. */
  private put(view: View | Mesh): void {
    const { container } = this.node;
    if (container.claim(this)) container.addChildAt(view, 0);
    else this.node.draw(view);
  }
}

/** Resolves once every picture below the node is ready to be drawn: from then on it appears as a whole. */
export async function prepareSprites(node: Node): Promise<void> {
  const picture = node.get(Sprite)?.picture;
  const below = node.children.map(prepareSprites);
  await Promise.all([picture?.prepare(node.width, node.height).catch(host.reportError), ...below]);
}

/** Called now and then after a drawing. */
export function checkSharpness(): void {
  for (const drawing of crisp) if (drawing instanceof Sprite) drawing.checkSharpness();
}

// The uncovered part of a picture: a fan of triangles in a square of side 1 around 0, 0, y down

const corners = 7;
/** Where the edge is followed around a corner of the square. */
const turns = [0, 1 / 8, 3 / 8, 5 / 8, 7 / 8, 1];

function fan() {
  const triangles = Array.from({ length: corners - 2 }, (_, index) => [0, index + 1, index + 2]);
  return {
    positions: new Float32Array(2 * corners),
    uvs: new Float32Array(2 * corners),
    indices: new Uint32Array(triangles.flat()),
  };
}

/** Moves the corners. New arrays would be garbage in every frame, and have PixiJS collect all that is drawn anew. */
function uncover(shape: MeshGeometry, fill: number, way: Sprite['fillWay']): void {
  if (way === 'round') {
    place(shape, 0, 0, 0);
    turns.forEach((turn, index) => void placeOnEdge(shape, index + 1, Math.min(turn, fill)));
  } else {
    for (let corner = 0; corner < corners; corner++) {
      const isRight = corner === 1 || corner === 2;
      place(shape, corner, isRight ? fill - 0.5 : -0.5, corner < 2 ? -0.5 : 0.5);
    }
  }
  shape.getBuffer('aPosition').update();
  shape.getBuffer('aUV').update();
}

/** Clockwise from the top. */
function placeOnEdge(shape: MeshGeometry, corner: number, turn: number): void {
  const [x, y] = [Math.sin(turn * 2 * Math.PI), -Math.cos(turn * 2 * Math.PI)];
  const reach = 2 * Math.max(Math.abs(x), Math.abs(y));
  place(shape, corner, x / reach, y / reach);
}

function place({ positions, uvs }: MeshGeometry, corner: number, x: number, y: number): void {
  positions[2 * corner] = x;
  positions[2 * corner + 1] = y;
  uvs[2 * corner] = x + 0.5;
  uvs[2 * corner + 1] = y + 0.5;
}

import './navigator';
import {
  ExtensionType,
  extensions,
  type GlRenderingContext,
  type GlTexture,
  Rectangle,
  Texture,
  TextureSource,
} from 'pixi.js';
import type { Drawing } from './picture';
import { Shelves, type Spot } from './shelves';

/** Side of a sheet. Every phone supports textures of this size. */
const side = 2048;
/** The outermost pixels of a drawing stand around it once more: there the graphics card mixes in what lies beside it. */
const edge = 1;

/** A large texture that many drawings share, so that one call shows them all. */
export class Sheet extends TextureSource {
  readonly textures = new Set<SheetTexture>();
  /** Textures that the graphics card does not have yet. */
  readonly fresh = new Set<SheetTexture>();
  private readonly shelves = new Shelves(side);

  constructor() {
    super({ width: side, height: side });
    this.uploadMethodId = uploader.extension.name;
  }

  /** Undefined when there is no room left. */
  place(drawing: Drawing, resolution: number): Texture | undefined {
    const spot = this.shelves.take(drawing.width + 2 * edge, drawing.height + 2 * edge);
    if (!spot) return undefined;
    const texture = new SheetTexture(this, spot, drawing, resolution);
    this.textures.add(texture);
    this.fresh.add(texture);
    this.update();
    return texture;
  }

  remove(texture: SheetTexture): void {
    this.textures.delete(texture);
    this.fresh.delete(texture);
    this.shelves.leave(texture.spot);
  }
}

/** A drawing on a sheet. Destroyed, it leaves its place to others. */
export class SheetTexture extends Texture<Sheet> {
  constructor(
    sheet: Sheet,
    readonly spot: Spot,
    readonly drawing: Drawing,
    resolution: number,
  ) {
    const { width, height } = drawing;
    super({
      source: sheet,
      frame: new Rectangle(spot.x + edge, spot.y + edge, width, height),
      orig: new Rectangle(0, 0, width / resolution, height / resolution),
    });
  }

  /** The sheet stays. */
  override destroy(): void {
    if (this.destroyed) return;
    this.source.remove(this);
    super.destroy();
  }
}

/** PixiJS calls it when a sheet has changed, and again for a sheet that the graphics card has lost. */
const uploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'sheet' },
  upload({ textures, fresh }: Sheet, held: GlTexture, gl: GlRenderingContext): void {
    const { target, internalFormat, format, type } = held;
    const isNew = held.width !== side;
    if (isNew) gl.texImage2D(target, 0, internalFormat, side, side, 0, format, type, null);
    held.width = held.height = side;
    for (const { spot, drawing } of isNew ? textures : fresh) {
      gl.texSubImage2D(target, 0, spot.x, spot.y, format, type, withEdge(drawing));
    }
    fresh.clear();
  },
};
extensions.add(uploader);

let pen: CanvasRenderingContext2D | undefined;

function withEdge(drawing: Drawing): HTMLCanvasElement {
  const { width, height } = drawing;
  pen ??= document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;
  const { canvas } = pen;
  // A new size clears it, too.
  canvas.width = width + 2 * edge;
  canvas.height = height + 2 * edge;
  pen.drawImage(drawing, edge, edge);
  const repeat = (x: number, y: number, w: number, h: number, toX: number, toY: number) =>
    pen!.drawImage(canvas, x, y, w, h, toX, toY, w, h);
  repeat(edge, 0, edge, canvas.height, 0, 0);
  repeat(width, 0, edge, canvas.height, width + edge, 0);
  repeat(0, edge, canvas.width, edge, 0, 0);
  repeat(0, height, canvas.width, edge, 0, height + edge);
  return canvas;
}

import './navigator';
import { ImageSource, Texture } from 'pixi.js';
import type { Drawing } from './picture';
import { crisp } from './redraw';
import { Sheet } from './sheet';

/** Drawings with a longer side keep a texture of their own. */
const longestShared = 512;

const sheets: Sheet[] = [];
const textures = new WeakMap<Drawing, Texture>();

/** The texture of a drawing; all who show it share one. */
export function textureOf(drawing: Drawing): Texture {
  let texture = textures.get(drawing);
  if (!texture || texture.destroyed) {
    texture = makeTexture(drawing);
    textures.set(drawing, texture);
  }
  return texture;
}

/**
 * Small drawings lie together on sheets. Once these are full, the textures that nothing in `crisp` shows are destroyed: who
 * keeps one for later looks at `destroyed` before using it again.
 */
export function makeTexture(drawing: Drawing, resolution = 1): Texture {
  if (Math.max(drawing.width, drawing.height) > longestShared) return new OwnTexture(drawing, resolution);
  const texture = place(drawing, resolution);
  if (texture) return texture;
  makeRoom();
  return place(drawing, resolution) ?? addSheet().place(drawing, resolution)!;
}

function place(drawing: Drawing, resolution: number): Texture | undefined {
  for (const sheet of sheets) {
    const texture = sheet.place(drawing, resolution);
    if (texture) return texture;
  }
  return undefined;
}

function addSheet(): Sheet {
  const sheet = new Sheet();
  sheets.push(sheet);
  return sheet;
}

function makeRoom(): void {
  const shown = new Set([...crisp].map((painter) => painter.texture));
  const held = sheets.flatMap((sheet) => [...sheet.textures]);
  const idle = held.filter((texture) => !shown.has(texture));
  // Where nearly all are in use, this would soon have to be done again.
  if (areaOf(idle) < areaOf(held) / 8) {
    addSheet();
    return;
  }
  for (const texture of idle) texture.destroy();
  for (const sheet of sheets) if (!sheet.textures.size) sheet.unload();
}

const areaOf = (textures: readonly Texture[]) =>
  textures.reduce((sum, { frame }) => sum + frame.width * frame.height, 0);

/** PixiJS may bind a source once more although nobody shows it, so that it must outlive its texture. */
class OwnTexture extends Texture<ImageSource> {
  constructor(drawing: Drawing, resolution: number) {
    super({ source: new ImageSource({ resource: drawing as HTMLImageElement, resolution }) });
  }

  override destroy(): void {
    if (this.destroyed) return;
    this.source.unload();
    super.destroy();
  }
}

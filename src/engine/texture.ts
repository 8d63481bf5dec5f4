import './navigator';
import { ImageSource, Texture } from 'pixi.js';
import type { Drawing } from './picture';

const textures = new WeakMap<Drawing, Texture>();

/** The texture of a drawing; all who show it share one. */
export function textureOf(drawing: Drawing): Texture {
  let texture = textures.get(drawing);
  if (!texture) {
    texture = new Texture({ source: new ImageSource({ resource: drawing as HTMLImageElement }) });
    textures.set(drawing, texture);
  }
  return texture;
}

/*
 * Each node the camera sees is rendered in turn into one texture, whose pixels are read back
 * before it is destroyed.
 */
import './navigator';
import { Matrix, type Renderer, RenderTexture } from 'pixi.js';
import type { Camera } from './camera';
import { flipRows } from './flip-rows';
import { nodesSeenBy } from './node';
import { viewport } from './viewport';

/** Draws what a camera shows, and nothing that lies above it, into a picture of its own. */
export function captureWith(renderer: Renderer): (camera: Camera, width: number, height: number) => Uint8Array {
  return (camera, width, height) => {
    const target = RenderTexture.create({ width, height });
    const scale = height / viewport.height;
    let clear = true;
    for (const { container } of nodesSeenBy(camera)) {
      // Applied from right to left: the node's own transform, the scale, then the shift that puts
      // the stage's origin mid-picture.
      const transform = new Matrix(scale, 0, 0, scale, width / 2, height / 2).append(container.localTransform);
      renderer.render({ container, target, transform, clear });
      clear = false;
    }
    const { pixels } = renderer.extract.pixels(target);
    target.destroy(true);
    return flipRows(new Uint8Array(pixels), width);
  };
}

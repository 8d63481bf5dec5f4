import './navigator';
import { Matrix, type Renderer, RenderTexture } from 'pixi.js';
import type { Camera } from './camera';
import { nodesSeenBy } from './node';
import { viewport } from './viewport';

/** Draws what a camera shows, and nothing that lies above it, into a picture of its own. */
export function captureWith(renderer: Renderer): (camera: Camera, width: number, height: number) => Uint8Array {
  return (camera, width, height) => {
    const target = RenderTexture.create({ width, height });
    const scale = height / viewport.height;
    let clear = true;
    for (const { container } of nodesSeenBy(camera)) {
      const transform = new Matrix(scale, 0, 0, scale, width / 2, height / 2).append(container.localTransform);
      renderer.render({ container, target, transform, clear });
      clear = false;
    }
    const { pixels } = renderer.extract.pixels(target);
    target.destroy(true);
    return bottomRowFirst(pixels, width, height);
  };
}

function bottomRowFirst(pixels: ArrayLike<number>, width: number, height: number): Uint8Array {
  const source = new Uint8Array(pixels);
  const result = new Uint8Array(source.length);
  const row = width * 4;
  for (let y = 0; y < height; y++) result.set(source.subarray(y * row, (y + 1) * row), (height - 1 - y) * row);
  return result;
}

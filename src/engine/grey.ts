/*
 * Keeps one grey copy per drawing, made on first request and held weakly, so that the copy can go
 * once its source is no longer used.
 */
import type { Drawing } from './picture';

const greys = new WeakMap<Drawing, HTMLCanvasElement>();

/** The drawing without its colours. */
export function greyOf(drawing: Drawing): Drawing {
  let grey = greys.get(drawing);
  if (!grey) {
    grey = document.createElement('canvas');
    grey.width = drawing.width;
    grey.height = drawing.height;
    const pen = grey.getContext('2d', { willReadFrequently: true })!;
    pen.drawImage(drawing, 0, 0);
    takeColors(pen);
    greys.set(drawing, grey);
  }
  return grey;
}

/** Leaves of all that was drawn how light it is. */
export function takeColors(pen: CanvasRenderingContext2D): void {
  const { width, height } = pen.canvas;
  const image = pen.getImageData(0, 0, width, height);
  const { data } = image;
  for (let at = 0; at < data.length; at += 4) {
    // The mean is worked out before any byte is overwritten: 30, 60, 90 become 60, 60, 60. The
    // fourth byte, alpha, stays.
    data[at] = data[at + 1] = data[at + 2] = (data[at]! + data[at + 1]! + data[at + 2]!) / 3;
  }
  pen.putImageData(image, 0, 0);
}

/**
 * RGBA pixels with their rows in the opposite order: drawings have their first row at the top, what the graphics card hands
 * out has it at the bottom.
 */
export function flipRows(pixels: Uint8Array, width: number): Uint8Array {
  const row = width * 4;
  const flipped = new Uint8Array(pixels.length);
  for (let start = 0; start < pixels.length; start += row) {
    flipped.set(pixels.subarray(start, start + row), pixels.length - row - start);
  }
  return flipped;
}

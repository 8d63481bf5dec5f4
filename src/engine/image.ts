import { canvas } from './canvas';

/** Loads and decodes a picture. `name` stands for its address in reports. */
export async function loadImage(address: string, name = address): Promise<HTMLImageElement> {
  if (!canvas.renderer) throw new Error(`Without a browser no picture loads: ${name}`);
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = address;
  try {
    await image.decode();
  } catch {
    throw new Error(`This picture cannot be drawn: ${name}`);
  }
  return image;
}

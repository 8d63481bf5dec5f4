import { takeColors } from '@engine/grey';
import { makeTexture } from '@engine/texture';
import type { Texture } from 'pixi.js';
import type { Fill, Shadow } from './description';

/** How a box looks, whatever its size. */
export interface BoxLook {
  fill?: Fill;
  /** Radius of the upper and of the lower corners. */
  radius: readonly [number, number];
  border?: string;
  borderWidth: number;
  shadow?: Shadow;
  isGrey?: boolean;
}

export interface BoxTexture {
  texture: Texture;
  /** How far the drawing reaches beyond the box on every side. */
  margin: number;
  /** Width of each end; what lies between may be stretched. 0: the texture has the box's own width. */
  end: number;
}

/** Width left between the two ends, for stretching. */
export const stretchedPart = 4;

/** A plain box has one colour up to its edges, so its texture can be stretched to any size. */
export const isPlain = ({ fill, radius, border, shadow }: BoxLook) =>
  typeof fill === 'string' && !border && !shadow && !Math.max(...radius);

const textures = new Map<string, BoxTexture>();
/** The density they were drawn for. */
let drawnFor = 0;

/**
 * Each look is drawn once for a height; all widths share it, unless the box is narrower than its two ends. When the density
 * has changed, all textures are gone, and every box needs a new one.
 */
export function boxTexture(look: BoxLook, width: number, height: number, density: number): BoxTexture {
  const end = Math.ceil(Math.max(...look.radius, look.borderWidth) + 1);
  const isNarrow = width < end * 2 + stretchedPart;
  const drawnWidth = isNarrow ? Math.ceil(width) : end * 2 + stretchedPart;
  if (density !== drawnFor) {
    for (const { texture } of textures.values()) texture.destroy();
    textures.clear();
    drawnFor = density;
  }
  const key = JSON.stringify([look, drawnWidth, height]);
  let made = textures.get(key);
  if (!made || made.texture.destroyed) {
    const margin = marginOf(look);
    made = { texture: paint(look, drawnWidth, height, margin, density), margin, end: isNarrow ? 0 : end };
    textures.set(key, made);
  }
  return made;
}

function marginOf({ shadow, radius }: BoxLook): number {
  if (shadow) return Math.ceil(shadow.blur + Math.abs(shadow.y));
  // A round edge fades out in it; a straight one would let through what lies behind, at the very edge of the screen.
  return Math.max(...radius) ? 1 : 0;
}

function paint(look: BoxLook, width: number, height: number, margin: number, density: number): Texture {
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil((width + margin * 2) * density);
  canvas.height = Math.ceil((height + margin * 2) * density);
  const pen = canvas.getContext('2d', { willReadFrequently: true })!;
  pen.scale(density, density);
  pen.translate(margin, margin);
  const { fill, border, shadow } = look;
  const borderWidth = border ? look.borderWidth : 0;

  if (shadow) paintShadow(pen, look, width, height, shadow, density);
  if (fill) {
    // Half below the border, so that no seam shows between the two.
    outline(pen, look, width, height, borderWidth / 2);
    pen.fillStyle = typeof fill === 'string' ? fill : gradient(pen, fill, height);
    pen.fill();
  }
  if (border) {
    outline(pen, look, width, height, borderWidth / 2);
    pen.lineWidth = borderWidth;
    pen.strokeStyle = border;
    pen.stroke();
  }
  if (look.isGrey) takeColors(pen);
  return makeTexture(canvas, density);
}

/** Out of sight, so that a shape there leaves nothing but its shadow. */
const away = 10_000;

/** Only around the box: a box that lets something through does not show its own shadow. */
function paintShadow(
  pen: CanvasRenderingContext2D,
  look: BoxLook,
  width: number,
  height: number,
  { color, y, blur }: Shadow,
  density: number,
): void {
  pen.save();
  pen.beginPath();
  pen.rect(-away, -away, 2 * away, 2 * away);
  // The box covers the seam.
  roundedRectangle(pen, look, width, height, 1);
  pen.clip('evenodd');
  pen.translate(-away, 0);
  // The canvas does not scale shadows with the drawing.
  pen.shadowColor = color;
  pen.shadowOffsetX = away * density;
  pen.shadowOffsetY = y * density;
  pen.shadowBlur = blur * density;
  outline(pen, look, width, height, 0);
  pen.fill();
  pen.restore();
}

function outline(pen: CanvasRenderingContext2D, look: BoxLook, width: number, height: number, inset: number): void {
  pen.beginPath();
  roundedRectangle(pen, look, width, height, inset);
}

function roundedRectangle(
  pen: CanvasRenderingContext2D,
  { radius }: BoxLook,
  width: number,
  height: number,
  inset: number,
): void {
  const [upper, lower] = radius.map((r) => Math.max(0, Math.min(r, width / 2, height / 2) - inset)) as [number, number];
  const [w, h] = [Math.max(0, width - inset * 2), Math.max(0, height - inset * 2)];
  pen.roundRect(inset, inset, w, h, [upper, upper, lower, lower]);
}

function gradient(
  pen: CanvasRenderingContext2D,
  [top, bottom]: readonly [string, string],
  height: number,
): CanvasGradient {
  const colors = pen.createLinearGradient(0, 0, 0, height);
  colors.addColorStop(0, top);
  colors.addColorStop(1, bottom);
  return colors;
}

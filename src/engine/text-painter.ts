import './navigator';
import { ImageSource, Texture } from 'pixi.js';
import { canvas } from './canvas';
import { takeColors } from './grey';
import type { Layout, Line, Piece } from './text-layout';

export interface TextLook {
  font: string;
  color: string;
  /** '' for none. */
  outline: string;
  /** Width of the outline, in font sizes. */
  outlineWidth: number;
  align: 'left' | 'center' | 'right';
  isGrey: boolean;
}

/** Letters that the family lacks come from the system. */
export const cssFont = (size: number, family: string) =>
  `bold ${size}px ${family && `"${family}", `}"PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", sans-serif`;

/** Every letter has a line of its own colour around it; its round corners make any font look friendly. */
const softness = 0.03;
/** More would nearly close the gaps within large letters, and hairlines of their outline would be left. */
const softest = 1.8;
const softLine = (size: number) => Math.min(size * softness, softest);
/** Distance from the middle of a line down to its baseline, in font sizes. */
const baseline = 0.37;

/** Free space around the layout, for outlines and for letters that reach beyond their line. */
export const marginOf = (layout: Layout, look: TextLook) => Math.ceil(layout.size * (0.15 + look.outlineWidth)) + 1;

/** Draws the text with `marginOf` free space around it. */
export function paintText(
  layout: Layout,
  look: TextLook,
  pictureOf: (piece: Piece) => CanvasImageSource | undefined,
): Texture {
  const margin = marginOf(layout, look);
  const paper = document.createElement('canvas');
  paper.width = Math.ceil((layout.width + 2 * margin) * canvas.density);
  paper.height = Math.ceil((layout.height + 2 * margin) * canvas.density);
  const pen = paper.getContext('2d', { willReadFrequently: true })!;
  pen.scale(canvas.density, canvas.density);
  pen.translate(margin, margin);
  pen.lineJoin = 'round';

  if (look.outline) {
    pen.strokeStyle = look.outline;
    eachPiece(layout, look.align, (piece, left, middle) => {
      if (piece.run.picture) return;
      pen.font = cssFont(piece.size, look.font);
      pen.lineWidth = softLine(piece.size) + 2 * piece.size * look.outlineWidth;
      pen.strokeText(piece.text, left, middle + piece.size * baseline);
    });
  }
  eachPiece(layout, look.align, (piece, left, middle) => {
    const { run, size, width, text } = piece;
    if (run.picture) {
      const height = (width * run.picture.height) / run.picture.width;
      const picture = pictureOf(piece);
      if (picture) pen.drawImage(picture, left, middle - height / 2, width, height);
      return;
    }
    const ground = middle + size * baseline;
    pen.font = cssFont(size, look.font);
    pen.fillStyle = pen.strokeStyle = run.color ?? look.color;
    pen.lineWidth = softLine(size);
    pen.strokeText(text, left, ground);
    pen.fillText(text, left, ground);
    if (run.underlined) pen.fillRect(left, ground + size * 0.14, width, size * 0.06);
  });
  if (look.isGrey) takeColors(pen);
  return new Texture({
    source: new ImageSource({ resource: paper as unknown as HTMLImageElement, resolution: canvas.density }),
  });
}

/** Calls back with the left end and the middle height of each piece, from the upper left corner of the text. */
export function eachPiece(
  layout: Layout,
  align: TextLook['align'],
  visit: (piece: Piece, left: number, middle: number) => void,
): void {
  let top = 0;
  for (const line of layout.lines) {
    const left = startOf(line, layout, align);
    for (const piece of line.pieces) visit(piece, left + piece.x, top + line.height / 2);
    top += line.height;
  }
}

const shares = { left: 0, center: 0.5, right: 1 };
const startOf = (line: Line, layout: Layout, align: TextLook['align']) => (layout.width - line.width) * shares[align];
export const shareOf = (align: TextLook['align']) => shares[align];

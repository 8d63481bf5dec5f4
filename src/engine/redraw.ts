import type { Texture } from 'pixi.js';
import { host } from './host';

export interface Redrawable {
  redraw(): void;
  /** What it shows of those that others may show, too. */
  readonly texture?: Texture | null;
}

let waiting = new Set<Redrawable>();

/** The dirty flag: asks for one `redraw` at the end of the frame, however often it is called before. */
export function redrawLater(drawing: Redrawable): void {
  waiting.add(drawing);
}

/** What is drawn for the very pixels of the canvas, such as letters and pictures; while it is on the screen. */
export const crisp = new Set<Redrawable>();

/** Draws everything again after a change of the canvas or the font. */
export function redrawCrisp(): void {
  for (const drawing of crisp) redrawLater(drawing);
}

/** The game calls this after `beforedraw`. */
export function redrawAll(): void {
  if (!waiting.size) return;
  const drawings = waiting;
  waiting = new Set();
  for (const drawing of drawings) {
    try {
      drawing.redraw();
    } catch (error) {
      host.reportError(error);
    }
  }
}

import { canvas } from '@engine/canvas';
import { ColorMatrixFilter, type Container } from 'pixi.js';

let filter: ColorMatrixFilter | undefined;

/** Each container costs a pass of its own, so the smallest should be chosen. */
export function setGrey(container: Container, grey: boolean): void {
  if (!canvas.renderer) return;
  filter ??= makeFilter();
  container.filters = grey ? [filter] : [];
}

function makeFilter(): ColorMatrixFilter {
  const made = new ColorMatrixFilter({ resolution: 'inherit', antialias: 'inherit' });
  made.saturate(-1, false);
  return made;
}

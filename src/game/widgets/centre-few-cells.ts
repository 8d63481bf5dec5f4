import type { UIList } from '@uikit';

const moved = new WeakMap<UIList, number>();

/** Puts the cells of a list that does not fill its first row in the middle of it. */
export function centreFewCells(list: UIList, columns: number) {
  const missing = Math.max(0, columns - list.count);
  const breadth = list.cellAt(0)?.width ?? 0;
  const shift = (missing * (breadth + list.gap)) / 2;
  list.x += shift - (moved.get(list) ?? 0);
  moved.set(list, shift);
}

import { viewport } from '@engine';

/** How something is to be shown. */
export interface Wish {
  language?: string;
  /** Which of its samples. */
  sample?: string;
  /** Animation of a figure. */
  motion?: string;
  /** 'LockCtrl=1' turns a page, 'lbName=Luna' writes a text. */
  set?: readonly string[];
  /** Small things stay as large as they are in a window. */
  natural?: boolean;
}

/** The part of the screen that something takes, in shares of it from the upper left corner. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const wholeScreen: Box = { x: 0, y: 0, width: 1, height: 1 };

const margin = 40;

/** Around something of that size, with a little ground. */
export function inTheMiddle(width: number, height: number): Box {
  const across = Math.min(1, (width + 2 * margin) / viewport.width);
  const down = Math.min(1, (height + 2 * margin) / viewport.height);
  return { x: (1 - across) / 2, y: (1 - down) / 2, width: across, height: down };
}

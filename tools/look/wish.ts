/** How something is to be shown. */
export interface Wish {
  language?: string;
  /** Which of its samples. */
  sample?: string;
  /** Of a figure. */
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

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** An upright rectangle; x and y are its lower left corner. */
export interface Rect extends Point, Size {}

export const radians = (degrees: number): number => (degrees * Math.PI) / 180;

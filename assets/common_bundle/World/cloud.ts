import { group, path } from './paint';

/** About 200 wide, its flat underside at y. */
export const cloud = (x: number, y: number, scale: number, color = '#fffaf0') =>
  group(x, y, scale, path('M-80 0a36 36 0 0 1 66 -22a50 50 0 0 1 92 -4a34 34 0 0 1 46 26z', color, 0.85));

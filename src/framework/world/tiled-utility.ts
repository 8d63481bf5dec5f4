import type { Point } from '@engine/geometry';

const ID_FACTOR = 1_000_000;

/** Turns a grid cell into one number and back. Rows stay below `ID_FACTOR`. */
export const TiledUtility = {
  ID_FACTOR,

  coordToId(x: number, y: number): number {
    return x * ID_FACTOR + y;
  },

  idToCoord(id: number): Point {
    return { x: Math.floor(id / ID_FACTOR), y: id % ID_FACTOR };
  },
};

import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';

/** The node whose space is the global one: that of the living root. */
export const screen: { root: Node | null } = { root: null };

/** Converts a point between the stage and global space, where y grows downwards. */
export function toGlobalSpace(stage: Readonly<Point>): Point {
  const { x, y } = screen.root ? screen.root.toLocal(stage) : stage;
  return { x, y: 0 - y };
}
export function toStageSpace({ x, y }: Readonly<Point>): Point {
  const point = { x, y: 0 - y };
  return screen.root ? screen.root.toWorld(point) : point;
}

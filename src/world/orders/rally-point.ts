/*
 * Keeps at most one waiting actor per cell: `occupied` replaces the former one without asking, and
 * `free` may be called on an empty place.
 */
import type { Cell } from '@/framework/world/pathfinding';
import { TiledUtility } from '@/framework/world/tiled-utility';
import type { Actor } from '@/world/actors/actor';

/** A place in the queue. */
export class RallyPoint {
  readonly id: number;
  private waiting: Actor | null = null;

  constructor(readonly position: Cell) {
    // Two places on the same cell share an id.
    this.id = TiledUtility.coordToId(position.x, position.y);
  }

  get actor(): Actor | null {
    return this.waiting;
  }

  isEmpty(): boolean {
    return this.waiting === null;
  }

  occupied(actor: Actor) {
    this.waiting = actor;
  }

  free() {
    this.waiting = null;
  }
}

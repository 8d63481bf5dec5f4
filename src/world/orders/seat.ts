import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import type { Cell } from '@/framework/world/pathfinding';
import type { Actor } from '@/world/actors/actor';

export enum SeatState {
  Empty = 0,
  /** Taken, from the moment a diner sets out for it. */
  Occupied = 1,
  /** The diner has left its plate. */
  Dirty = 2,
}

/** Seats of a long table that look at it from the other side, first and last. */
const LONG_TABLE_FAR_SIDE = [3, 8] as const;
const LONG_TABLE_HALF = 6;

export class Seat {
  /** Counts how often a seat, any seat, has become free: until it changes, whoever has looked in vain need not look again. */
  static vacancies = 0;

  private _state = SeatState.Empty;
  private _actor: Actor | null = null;
  /** Where the seated diner came from. */
  private origin: { parent: Node; position: Point } | null = null;

  constructor(
    /** Counted within its table. */
    readonly id: number,
    readonly gourmetTableId: number,
    /** The cell from which a diner sits down. */
    readonly position: Cell,
    /** The cell where staff stand to serve the seat. */
    readonly workingPosition: Cell,
    /** Seated diners are its children. */
    private marker: Node,
    private readonly isAtLongTable: boolean,
  ) {
    Seat.vacancies++;
  }

  get state(): SeatState {
    return this._state;
  }

  get actor(): Actor | null {
    return this._actor;
  }

  /** Ends the names of the diner's motions: 1 looks right, 2 left. */
  get direction(): 1 | 2 {
    if (!this.isAtLongTable) return this.id < 2 ? 1 : 2;
    const [first, last] = LONG_TABLE_FAR_SIDE;
    return this.id >= first && this.id <= last ? 2 : 1;
  }

  /** How staff at the seat face: 1 as drawn, −1 mirrored. */
  get standDirection(): 1 | -1 {
    const looksRight = this.isAtLongTable ? this.id < LONG_TABLE_HALF : this.id % 2 === 1;
    return looksRight ? 1 : -1;
  }

  isEmpty(): boolean {
    return this._state === SeatState.Empty;
  }

  isSitdown(): boolean {
    return this.origin !== null;
  }

  setSeatMarker(marker: Node) {
    this.marker = marker;
  }

  occupied(actor: Actor) {
    this._state = SeatState.Occupied;
    this._actor = actor;
  }

  /** Seats a diner. Only the one who was given the seat can sit there. */
  sitdown(actor: Actor) {
    const { node } = actor;
    if (actor !== this._actor || !node.parent) return;
    this.origin = { parent: node.parent, position: node.position };
    this.marker.add(node);
    node.scale = 1;
    node.position = { x: 0, y: 0 };
  }

  free() {
    this._state = SeatState.Empty;
    Seat.vacancies++;
    this.standUp();
  }

  dirty() {
    this._state = SeatState.Dirty;
    this.standUp();
  }

  /** Frees the seat. Its guest has left by then. */
  clean() {
    this._state = SeatState.Empty;
    Seat.vacancies++;
    this._actor = null;
  }

  private standUp() {
    const { origin, _actor: actor } = this;
    this.origin = null;
    this._actor = null;
    if (!origin || !actor) return;
    origin.parent.add(actor.node);
    actor.node.position = origin.position;
  }
}

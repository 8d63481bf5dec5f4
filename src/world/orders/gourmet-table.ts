import type { Node } from '@engine/node';
import type { Cell } from '@/framework/world/pathfinding';
import { Seat } from './seat';

const SEATS_OF_SHORT_TABLE = 4;

/** The seats of one table. */
export class GourmetTable {
  readonly seats: readonly Seat[];

  /** With one working cell a seat, each has its own; otherwise they take turns with the first two. */
  constructor(
    /** Id of the table's furniture. */
    readonly id: number,
    markers: readonly Node[],
    seatCells: readonly Cell[],
    readonly workingPositions: readonly Cell[],
  ) {
    const hasOwnCells = markers.length === workingPositions.length;
    this.seats = markers.map((marker, index) => {
      const workingCell = workingPositions[hasOwnCells ? index : index % 2]!;
      return new Seat(index, id, seatCells[index]!, workingCell, marker, markers.length > SEATS_OF_SHORT_TABLE);
    });
  }

  setSeatMarkers(markers: readonly Node[]) {
    for (const seat of this.seats) {
      const marker = markers[seat.id];
      if (marker) seat.setSeatMarker(marker);
    }
  }

  findEmptySeat(): Seat | null {
    return this.seats.find((seat) => seat.isEmpty()) ?? null;
  }

  isEmptySeat(): boolean {
    return this.findEmptySeat() !== null;
  }

  getEmptySeats(): Seat[] {
    return this.seats.filter((seat) => seat.isEmpty());
  }

  cleanSeats(ids: readonly number[]) {
    for (const seat of this.seats) if (ids.includes(seat.id)) seat.clean();
  }
}

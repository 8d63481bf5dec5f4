/*
 * Runs a team table for twelve whose grill becomes a separate node in the table's layer. The grill
 * moves there once the table has a parent, so changing the skin and ending the table have to
 * remove it separately. Smoke and its sound belong to single seats here.
 */
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import type { Cell } from '@/framework/world/pathfinding';
import type { FurnitureId } from '@/game/common/vocabulary';
import { hideEffect, showEffect } from '@/world/effects/part-effect';
import { TeamTable } from './team-table';

const SEATS = 12;

/** The long table with the grill. */
export class BBQMainTable extends TeamTable {
  protected readonly fadeSeconds = 1;
  /** Stands beside the table in its layer, so that people can walk between. */
  private grill: Node | null = null;

  constructor(
    node: Node,
    id: FurnitureId,
    bornPoint: Readonly<Point>,
    level: number,
    pointOfSeats: readonly Cell[],
    workPoints: readonly Cell[],
  ) {
    super(node, id, bornPoint, level, pointOfSeats, workPoints, SEATS);
    // A node without a parent offers no layer for the grill, so the move is tried whenever the
    // parent changes.
    node.on('parentchange', () => this.putGrillBeside(node), this);
    this.openOrAsk();
  }

  override changeSkin(node: Node) {
    this.grill?.destroy();
    // The new table is about to drop into its place.
    this.putGrillBeside(node);
    super.changeSkin(node);
  }

  protected startSmoke(seats: readonly number[]) {
    for (const seat of seats) {
      showEffect(this.smokeAt(seat), 'yanwu');
      Zorv.audioManager.playOneShot('dasao');
    }
  }

  protected stopSmoke(seats: readonly number[]) {
    for (const seat of seats) hideEffect(this.smokeAt(seat));
  }

  protected override endForGood() {
    this.grill?.destroy();
    super.endForGood();
  }

  private smokeAt(seat: number): Node | null {
    return Zorv.Utility.findNodeByName(this.node, `CleanEffect${seat}`);
  }

  private putGrillBeside(table: Node) {
    const layer = table.parent;
    const grill = table.find('Grill');
    if (!layer || !grill) return;
    // Measured while the grill still hangs on the table, because joining the layer changes what
    // its coordinates refer to.
    const place = layer.toLocal(grill.toWorld());
    layer.add(grill);
    grill.position = place;
    this.grill = grill;
  }
}

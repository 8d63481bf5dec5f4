import type { Cell } from '@/framework/world/pathfinding';
import { Bill, BillState, type SimpleCookBook } from './bill';

/** Bill of a team, with a dish for each member. Not in use, like `BillManager`. */
export class BBQBill extends Bill {
  readonly cookbooks: SimpleCookBook[] = [];
  private nextToCook = 0;

  static createBBQBill(tableId: number, cookbook: SimpleCookBook, seat: number, direction: number, servicePoint: Cell) {
    const bill = new BBQBill(cookbook.ownerObjectId, tableId, [], direction, servicePoint);
    bill.addCookbook(cookbook, seat);
    return bill;
  }

  addCookbook(cookbook: SimpleCookBook, seat: number) {
    this.seats.push(seat);
    this.cookbooks.push(cookbook);
  }

  /** Null when nothing is cooked now, or all is done. */
  getNextCooking(): SimpleCookBook | null {
    if (this.state !== BillState.COOKING || this.isCookingEnd()) return null;
    return this.cookbooks[this.nextToCook++]!;
  }

  isCookingEnd(): boolean {
    return this.nextToCook >= this.cookbooks.length;
  }

  /** They pay once the last one has finished. */
  eatUp(dinerObjectId: number) {
    const own = this.cookbooks.find(({ ownerObjectId }) => ownerObjectId === dinerObjectId);
    if (own) own.isEetUp = true;
    if (this.isEatUp()) this.state = BillState.WAITING_CHARGE;
  }

  isEatUp(): boolean {
    return this.cookbooks.every(({ isEetUp }) => isEetUp);
  }

  getCookbooks(): [dishIds: number[], dinerIds: number[]] {
    return [this.cookbooks.map(({ id }) => id), this.cookbooks.map(({ ownerId }) => ownerId)];
  }
}

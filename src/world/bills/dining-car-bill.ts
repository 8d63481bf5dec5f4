/*
 * Ties one guest's bill to the cookbook of the dish ordered, and turns cooking, serving and eating
 * into changes of the bill's state. The last of them also marks the cookbook as eaten.
 */
import type { Cell } from '@/framework/world/pathfinding';
import { Bill, BillState, type SimpleCookBook } from './bill';

/** Bill of one diner for one dish. Not in use, like `BillManager`. */
export class DiningCarBill extends Bill {
  cookbook!: SimpleCookBook;

  static createBill(tableId: number, cookbook: SimpleCookBook, seat: number, direction: number, servicePoint: Cell) {
    const bill = new DiningCarBill(cookbook.ownerObjectId, tableId, [seat], direction, servicePoint);
    bill.cookbook = cookbook;
    return bill;
  }

  override endOfCooking() {
    this.step(BillState.WAIT_FOR_DINNER);
  }

  /**
   * True in every state but COOKING, so also before cooking has begun.
   */
  isCookingEnd(): boolean {
    return this.state !== BillState.COOKING;
  }

  duringDinner(employeeId: number) {
    this.step(BillState.DURING_DINNER, employeeId);
  }

  endOfMeal() {
    this.step(BillState.EATING);
  }

  eatUp() {
    this.cookbook.isEetUp = true;
    this.state = BillState.WAITING_CHARGE;
  }
}

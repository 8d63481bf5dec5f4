/*
 * Chooses the bill that somebody is to act on, by its state, its table or the object that owns it,
 * and leaves the change of state to the bill itself. Methods that hand out work return the bill
 * they have moved on, or null when none was ready.
 */
import { GameConfigUtil } from '@/game/common/game-config';
import { BillState } from './bill';
import { BillSystem } from './bill-system';
import type { DiningCarBill } from './dining-car-bill';

/** The dining car's. Whoever cleans there, cleans a whole table. Not in use, like `BillManager`. */
export class MainBillSystem extends BillSystem<DiningCarBill> {
  protected get queuePoints() {
    return GameConfigUtil.customerQueueUpPoints;
  }

  prepareFood(employeeId: number): DiningCarBill | null {
    const bill = this.getBillByState(BillState.WAIT_TO_COOK);
    bill?.prepareFood(employeeId);
    return bill;
  }

  duringDinner(employeeId: number): DiningCarBill | null {
    const bill = this.getBillByState(BillState.WAIT_FOR_DINNER);
    bill?.duringDinner(employeeId);
    return bill;
  }

  endOfMeal(ownerObjectId: number): DiningCarBill | null {
    return this.end(ownerObjectId, (bill) => bill.endOfMeal());
  }

  eatUp(ownerObjectId: number) {
    this.getBillByObjectId(ownerObjectId)?.eatUp();
  }

  override clean(employeeId: number): DiningCarBill | null {
    const waiting = this.bills.filter(({ state }) => state === BillState.WAITING_FOR_CLEANING);
    // A table where somebody is cleaning already is passed over: with dirty bills at tables 3 and
    // 5 and table 3 being cleaned, the bill of table 5 is chosen.
    const first = waiting.find(({ tableId }) => !this.isCleaningByTableId(tableId));
    if (!first) return null;
    for (const bill of waiting) if (bill.tableId === first.tableId) bill.clean(employeeId);
    return first;
  }

  /** The player cleans: the table stands in for the employee. */
  cleanByTableId(tableId: number): DiningCarBill | null {
    // Keeps a second tap from starting the work again.
    if (this.isCleaningByTableId(tableId)) return null;
    const isDirty = (bill: DiningCarBill) => bill.tableId === tableId && bill.state === BillState.WAITING_FOR_CLEANING;
    const bill = this.bills.find(isDirty) ?? null;
    bill?.clean(tableId);
    return bill;
  }
}

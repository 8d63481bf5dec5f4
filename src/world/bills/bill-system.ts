import type { Cell } from '@/framework/world/pathfinding';
import { type Bill, BillState } from './bill';

const FREE = -1;

/** The bills of one room, and who queues there. Not in use, like `BillManager`. */
export abstract class BillSystem<B extends Bill> {
  protected readonly bills: B[] = [];
  /** For each place in the queue, the object id of who stands there. */
  private queue: number[] | undefined;

  protected abstract readonly queuePoints: readonly Cell[];

  newBill(bill: B) {
    this.bills.push(bill);
  }

  deleteBill(ownerObjectId: number) {
    this.remove(this.getBillByObjectId(ownerObjectId));
  }

  deleteBillByEmployeeId(employeeId: number) {
    this.remove(this.bills.find((bill) => bill.employeeId === employeeId));
  }

  getBillByObjectId(ownerObjectId: number): B | null {
    return this.bills.find((bill) => bill.ownerObjectId === ownerObjectId) ?? null;
  }

  getBillByState(state: BillState): B | null {
    return this.bills.find((bill) => bill.state === state) ?? null;
  }

  // Steps: the first bill that waits for one takes it

  ordering(employeeId: number): B | null {
    const bill = this.getBillByState(BillState.WAIT_FOR_ORDER);
    bill?.ordering(employeeId);
    return bill;
  }

  cooking(employeeId: number, tableId?: number): B | null {
    const isWanted = (bill: B) => !Number.isInteger(tableId) || bill.tableId === tableId;
    const bill = this.bills.find((bill) => bill.state === BillState.WAIT_TO_COOK && isWanted(bill)) ?? null;
    bill?.cooking(employeeId);
    return bill;
  }

  charge(employeeId: number): B | null {
    const bill = this.getBillByState(BillState.WAITING_CHARGE);
    bill?.charge(employeeId);
    return bill;
  }

  clean(employeeId: number): B | null {
    const bill = this.getBillByState(BillState.WAITING_FOR_CLEANING);
    bill?.clean(employeeId);
    return bill;
  }

  /** The bill, if nobody of the staff had it in hand. */
  endOfOrder(ownerObjectId: number): B | null {
    return this.end(ownerObjectId, (bill) => bill.endOfOrder());
  }

  /** Whether there was a bill that nobody of the staff had in hand. */
  endOfCharge(ownerObjectId: number): boolean {
    return this.end(ownerObjectId, (bill) => bill.endOfCharge()) !== null;
  }

  /** The seats that are clean now, the last bill first; null if there were none. */
  endOfClean(tableId: number): number[] | null {
    const isDirty = ({ state }: B) => state === BillState.WAITING_FOR_CLEANING || state === BillState.CLEANING;
    const cleaned = this.bills.filter((bill) => bill.tableId === tableId && isDirty(bill)).reverse();
    for (const bill of cleaned) this.finish(bill);
    return cleaned.length > 0 ? cleaned.flatMap(({ seats }) => seats) : null;
  }

  isCleanByTableId(tableId: number): boolean {
    return this.hasAtTable(tableId, BillState.WAITING_FOR_CLEANING);
  }

  isCleaningByTableId(tableId: number): boolean {
    return this.hasAtTable(tableId, BillState.CLEANING);
  }

  // The queue

  isIdleQueueUp(count = 1): boolean {
    const free = this.places.filter((place) => place === FREE).length;
    return free > 0 && free >= count;
  }

  /** Where to stand; null when the queue is full. */
  setQueueUp(ownerObjectId: number): Cell | null {
    const index = this.places.indexOf(FREE);
    if (index < 0) return null;
    this.places[index] = ownerObjectId;
    return this.queuePoints[index]!;
  }

  deleteQueueUp(ownerObjectId: number) {
    const index = this.places.indexOf(ownerObjectId);
    if (index >= 0) this.places[index] = FREE;
  }

  protected end(ownerObjectId: number, step: (bill: B) => void): B | null {
    const bill = this.getBillByObjectId(ownerObjectId);
    const wasInHand = bill?.isEmployeeExist();
    if (bill) step(bill);
    return wasInHand ? null : bill;
  }

  protected finish(bill: B) {
    bill.endOfClean();
    this.remove(bill);
  }

  private get places(): number[] {
    this.queue ??= this.queuePoints.map(() => FREE);
    return this.queue;
  }

  private hasAtTable(tableId: number, state: BillState): boolean {
    return this.bills.some((bill) => bill.tableId === tableId && bill.state === state);
  }

  private remove(bill: B | null | undefined) {
    if (bill) this.bills.splice(this.bills.indexOf(bill), 1);
  }
}

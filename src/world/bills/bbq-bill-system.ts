import { GameConfigUtil } from '@/game/common/game-config';
import type { BBQBill } from './bbq-bill';
import { BillState, type SimpleCookBook } from './bill';
import { BillSystem } from './bill-system';

/** The barbecue's: a team has one bill, and its seats are cleaned together. Not in use, like `BillManager`. */
export class BBQBillSystem extends BillSystem<BBQBill> {
  protected get queuePoints() {
    return GameConfigUtil.bbqCustomerQueueUpPoints;
  }

  addCookbook(ownerObjectId: number, cookbook: SimpleCookBook, seat: number) {
    this.getBillByObjectId(ownerObjectId)?.addCookbook(cookbook, seat);
  }

  eatUp(ownerObjectId: number, dinerObjectId: number) {
    this.getBillByObjectId(ownerObjectId)?.eatUp(dinerObjectId);
  }

  /** The seats that are clean now. */
  cleanByTableSeat(tableId: number, seat: number): number[] | null {
    return this.cleanFirst((bill) => bill.isTableBySeat(tableId, seat))?.seats ?? null;
  }

  cleanByTableId(tableId: number): boolean {
    return this.cleanFirst((bill) => bill.tableId === tableId) !== undefined;
  }

  private cleanFirst(isMeant: (bill: BBQBill) => boolean): BBQBill | undefined {
    const bill = this.bills.find((bill) => bill.state === BillState.WAITING_FOR_CLEANING && isMeant(bill));
    if (bill) this.finish(bill);
    return bill;
  }
}

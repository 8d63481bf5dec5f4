/*
 * Holds one bill system for each room in a record keyed by `BillSystemType`. `clear` swaps in new
 * systems, so a system fetched earlier keeps its old bills.
 */
import { singleton } from '@/framework/singleton';
import { BBQBillSystem } from './bbq-bill-system';
import { MainBillSystem } from './main-bill-system';

export enum BillSystemType {
  MAIN_BILL = 0,
  BBQ_BILL = 1,
}

/** The bills of both rooms. Not in use: the rooms keep an `Order` for each guest. */
export class BillManager {
  static getInstance(): BillManager {
    return singleton(BillManager);
  }

  /**
   * The helper is a const declared below, so no manager may be made before this module has
   * finished loading.
   */
  private systems = emptySystems();

  get main(): MainBillSystem {
    return this.systems[BillSystemType.MAIN_BILL];
  }

  get bbq(): BBQBillSystem {
    return this.systems[BillSystemType.BBQ_BILL];
  }

  getOrderSystem(type: BillSystemType): MainBillSystem | BBQBillSystem {
    return this.systems[type];
  }

  clear() {
    this.systems = emptySystems();
  }
}

const emptySystems = () => ({
  [BillSystemType.MAIN_BILL]: new MainBillSystem(),
  [BillSystemType.BBQ_BILL]: new BBQBillSystem(),
});

import type { Cell } from '@/framework/world/pathfinding';
import { Utils } from '@/game/items/utils';

/** The way of a bill, step by step. */
export enum BillState {
  WAIT_FOR_ORDER = 0,
  ORDERING = 1,
  PREPARE_FOOD = 2,
  WAIT_TO_COOK = 3,
  COOKING = 4,
  WAIT_FOR_DINNER = 5,
  DURING_DINNER = 6,
  EATING = 7,
  WAITING_CHARGE = 8,
  CHARGEING = 9,
  WAITING_FOR_CLEANING = 10,
  CLEANING = 11,
  END_OF_CLEAN = 12,
}

const NOBODY = 0;

/** A dish on a bill, and who eats it. */
export class SimpleCookBook {
  isEetUp = false;

  constructor(
    readonly id: number,
    readonly ownerId: number,
    readonly ownerObjectId: number,
  ) {}

  get icon(): string {
    return Utils.getCookbookIconById(this.id);
  }
}

/**
 * What one diner, or one team, has to pay for; and who of the staff has it in hand. Not in use, like `BillManager`.
 */
export class Bill {
  employeeId = NOBODY;
  state = BillState.WAIT_FOR_ORDER;

  constructor(
    readonly ownerObjectId: number,
    readonly tableId: number,
    readonly seats: number[],
    readonly direction: number,
    /** Where staff stand to serve. */
    readonly servicePoint: Cell,
  ) {}

  isEmployeeExist(): boolean {
    return this.employeeId !== NOBODY;
  }

  isTableBySeat(tableId: number, seat: number): boolean {
    return this.tableId === tableId && this.seats.includes(seat);
  }

  ordering(employeeId: number) {
    this.step(BillState.ORDERING, employeeId);
  }

  endOfOrder() {
    this.step(BillState.WAIT_TO_COOK);
  }

  prepareFood(employeeId: number) {
    this.step(BillState.PREPARE_FOOD, employeeId);
  }

  cooking(employeeId: number) {
    this.step(BillState.COOKING, employeeId);
  }

  endOfCooking() {
    this.step(BillState.EATING);
  }

  charge(employeeId: number) {
    this.step(BillState.CHARGEING, employeeId);
  }

  endOfCharge() {
    this.step(BillState.WAITING_FOR_CLEANING);
  }

  clean(employeeId: number) {
    this.step(BillState.CLEANING, employeeId);
  }

  endOfClean() {
    this.step(BillState.END_OF_CLEAN);
  }

  protected step(state: BillState, employeeId = NOBODY) {
    this.state = state;
    this.employeeId = employeeId;
  }
}

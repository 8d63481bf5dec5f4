import { host } from '@engine/host';
import type { RoomType } from '@/game/common/vocabulary';
import type { DishData } from '@/models/dishes/dish-data';
import type { Actor } from '@/world/actors/actor';
import type { Seat } from './seat';

export enum OrderState {
  Empty = 0,
  TakingOrder = 1,
  Cooking = 2,
  Serving = 3,
  Eating = 4,
  Clean = 5,
}

/** The parts that staff have in an order. */
export enum StaffType {
  Chef = 1,
  Waiter = 2,
  Cashier = 3,
}

/** What one diner, or one team, has ordered. */
export class Order {
  private static count = 0;

  readonly id = host.clock.now() + Order.count++;
  state = OrderState.TakingOrder;
  /** Only orders of teams name their table. */
  tableId = 0;
  /** Ids of cooked dishes, by the dish's place in the order. */
  readonly dishOverIds: number[] = [];
  /** The employee who is working on it. */
  private staff: Actor | null = null;
  private readonly worksheet = new Map<StaffType, number>();

  constructor(
    readonly roomType: RoomType,
    readonly actor: Actor,
    /** Member i of a team has seat i and dish i. */
    readonly seats: Seat[],
    readonly dishs: DishData[],
  ) {}

  get defaultSeat(): Seat {
    return this.seats[0]!;
  }

  getFristDish(): DishData {
    return this.dishs[0]!;
  }

  getDishByIndex(index: number): DishData | undefined {
    return this.dishs[index];
  }

  getDishIds(): number[] {
    return this.dishs.map(({ id }) => id);
  }

  /** The next one to be cooked. */
  getNextDish(): DishData | null {
    return this.dishs.find((_, index) => !this.dishOverIds[index]) ?? null;
  }

  isDishOver(): boolean {
    return this.getNextDish() === null;
  }

  isDishOnly(): boolean {
    return this.dishs.length === 1;
  }

  /** Marks a dish as cooked. Of two equal dishes, that is the first one not cooked yet. */
  setDishOver(dishId: number) {
    const index = this.dishs.findIndex(({ id }, index) => id === dishId && !this.dishOverIds[index]);
    if (index >= 0) this.dishOverIds[index] = dishId;
  }

  getTotalPrice(): number {
    return this.dishs.reduce((sum, { levelCfg }) => sum + levelCfg.Price, 0);
  }

  occupied(staff: Actor, type: StaffType, state = this.state) {
    this.staff = staff;
    this.worksheet.set(type, staff.objectId);
    this.state = state;
  }

  free(state = this.state) {
    this.staff = null;
    this.state = state;
  }

  isOccupied(): boolean {
    return this.staff !== null;
  }

  setState(state: OrderState) {
    this.state = state;
  }

  /** The last one who had that part. */
  getStaffObjectId(type: StaffType): number | undefined {
    return this.worksheet.get(type);
  }
}

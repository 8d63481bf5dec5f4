import { host } from '@engine/host';
import type { Cell } from '@/framework/world/pathfinding';
import type { DishData } from '@/models/dishes/dish-data';
import type { Order } from '@/world/orders/order';
import type { RallyPoint } from '@/world/orders/rally-point';
import type { Seat } from '@/world/orders/seat';
import type { DinerComponentBase } from './diner-component-base';
import { DinerTeamStateType } from './diner-states';

interface Member {
  /** 0 is the leader. */
  readonly id: number;
  readonly diner: DinerComponentBase;
  /** Its kind of diner. */
  readonly dinerId: number;
  seat?: Seat;
  rallyPoint?: RallyPoint;
  dishId?: number;
}

const EXIT: Cell = { x: 19, y: 1 };

/** Diners who come to the barbecue together: they share one order and leave by the same way. */
export class DinerTeam {
  private static count = 0;

  readonly id = host.clock.now() + DinerTeam.count++;
  readonly leavePosinition = EXIT;
  readonly members: Member[] = [];
  order: Order | null = null;

  constructor(readonly teamSize: number) {}

  addMember(id: number, diner: DinerComponentBase) {
    this.members[id] = { id, diner, dinerId: diner.owner.dinerData.id };
  }

  /** Sends everybody but the leader to the table; the leader goes by itself. */
  assignSeats(seats: readonly Seat[]) {
    for (const member of this.members) {
      member.seat = seats[member.id];
      if (member.id > 0) member.diner.changeState(DinerTeamStateType.WaitingOrder);
    }
  }

  assignRallyPoints(rallyPoints: readonly RallyPoint[]) {
    for (const member of this.members) {
      member.rallyPoint = rallyPoints[member.id];
      member.diner.changeState(DinerTeamStateType.Queue);
    }
  }

  /** Adds what the member wants to the order. */
  assignDish(id: number, dish: DishData) {
    const { order } = this;
    const member = this.members[id];
    if (!order || !member?.seat) return;
    order.dishs[id] = dish;
    order.seats[id] = member.seat;
    member.dishId = dish.id;
  }

  /** The leader first. */
  assignMemberState(state: DinerTeamStateType, ...args: unknown[]) {
    for (const { diner } of this.members) diner.changeState(state, ...args);
  }

  isMemberSitdown(): boolean {
    return this.members.every(({ seat }) => seat?.isSitdown());
  }

  isMemberEatUp(): boolean {
    return this.members.every(({ diner }) => diner.fsm.currentState === DinerTeamStateType.EatUp);
  }

  clearOrder() {
    this.order = null;
  }

  getSeatByMemberId(id: number): Seat | undefined {
    return this.members[id]?.seat;
  }

  getRallyPointByMemberId(id: number): RallyPoint | undefined {
    return this.members[id]?.rallyPoint;
  }
}

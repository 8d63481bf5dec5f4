import { scheduler, type Timer } from '@engine/scheduler';
import type { IEventHandler } from '@/framework/event-manager';
import type { Cell } from '@/framework/world/pathfinding';
import { EventType } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import type { Order } from '@/world/orders/order';
import type { RallyPoint } from '@/world/orders/rally-point';
import type { Seat } from '@/world/orders/seat';
import { DinerComponentBase } from './diner-component-base';
import { DinerTeamStateType } from './diner-states';
import type { DinerTeam } from './diner-team';

/** Seconds between two members of a team who set out. */
const GAP = 1;

/** What all members of a team do in the same way, the leader included. */
export abstract class AITeamComponentBase extends DinerComponentBase {
  protected team!: DinerTeam;
  protected memberIndex = 0;
  private eatingSeconds = 0;
  private settingOut: Timer | undefined;

  protected get order(): Order | null {
    return this.team.order;
  }

  protected get seat(): Seat {
    return this.team.getSeatByMemberId(this.memberIndex)!;
  }

  protected get rallyPoint(): RallyPoint {
    return this.team.getRallyPointByMemberId(this.memberIndex)!;
  }

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.CHEF_COOKING_END, callback: this.onCooked }];
  }

  /** Joins a team. The first member leads it. */
  setDinerTeam(memberIndex: number, team: DinerTeam) {
    this.memberIndex = memberIndex;
    this.team = team;
    team.addMember(memberIndex, this);
  }

  /** Changes the state of all members. */
  assignMemberState(state: DinerTeamStateType, ...args: unknown[]) {
    this.team.assignMemberState(state, ...args);
  }

  /** Members who have not set out yet stay put until the new state sends them somewhere. */
  override changeState(state: DinerTeamStateType, ...args: unknown[]) {
    this.settingOut?.cancel();
    super.changeState(state, ...args);
  }

  /** A team comes in one by one. */
  protected fileIn(cell: Cell, onArrived?: () => void) {
    this.settingOut = scheduler.after(GAP * this.memberIndex, () => this.setOut(cell, onArrived), this);
  }

  protected setOut(cell: Cell, onArrived?: () => void) {
    this.owner.pathfinding(cell, onArrived);
  }

  protected isMine({ id }: Order): boolean {
    return id === this.order?.id;
  }

  // Queue

  protected enterQueue() {
    this.rallyPoint.occupied(this.owner);
    this.fileIn(this.rallyPoint.position);
  }

  protected exitQueue() {
    this.rallyPoint.free();
  }

  // At the table

  protected takeSeat() {
    const { owner, seat } = this;
    seat.occupied(owner);
    this.fileIn(seat.position, () => {
      seat.sitdown(owner);
      owner.playIdleSitAnimation(seat.direction);
    });
  }

  /** Nobody has taken the order in time. */
  protected giveUpSeat() {
    this.seat.free();
    this.owner.talkOrderingTimeout();
  }

  /** Everybody begins as soon as its own dish is done. */
  private onCooked(order: Order) {
    const isWaiting = this.fsm.currentState === DinerTeamStateType.WaitingEat;
    if (isWaiting && this.isMine(order) && order.dishOverIds[this.memberIndex]) {
      this.changeState(DinerTeamStateType.Eating);
    }
  }

  // Eating

  /** The first dish sets the pace for all. */
  protected enterEating() {
    const { owner, seat } = this;
    const order = this.order!;
    this.eatingSeconds = this.getStatValue(StatType.EatingTime) * order.getFristDish().getEatTimeFactor();
    owner.wait(this.eatingSeconds);
    owner.setAnimation(`eat_${seat.direction}`, true);
    this.emit(EventType.SHOW_FOOD, order, seat.id, this.memberIndex);
  }

  protected eat(seconds: number) {
    if (this.isDue(seconds, this.eatingSeconds)) this.changeState(DinerTeamStateType.EatUp);
  }

  protected exitEating() {
    this.owner.removeBubble();
  }

  // EatUp

  /** Waits for the others. Their plates are cleared together, under the leader's seat. */
  protected enterEatUp() {
    const { owner, seat } = this;
    const order = this.order!;
    owner.playIdleSitAnimation(seat.direction);
    this.emit(EventType.SHOW_DIRTY, order, seat.id, order.defaultSeat.id);
  }

  protected exitEatUp() {
    this.seat.dirty();
    this.owner.talkEatUp();
    this.owner.checkFavorUpEatUp();
  }

  // Leave

  protected enterLeave() {
    this.owner.pathfinding(this.team.leavePosinition, () => this.node.destroy());
  }
}

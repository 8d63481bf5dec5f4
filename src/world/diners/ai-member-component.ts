/*
 * Sets what a team member does on entering and leaving its states, while seats, places and the
 * order come from the shared team. Opacity 0 marks a member who has not come in yet. The first
 * walk clears that mark, and a departure before it needs no walk.
 */
import type { Cell } from '@/framework/world/pathfinding';
import { AITeamComponentBase } from './ai-team-component-base';
import { DinerTeamStateType } from './diner-states';

/** Follows the leader of its team, but chooses its own dish. */
export class AIMemberComponent extends AITeamComponentBase {
  override start() {
    const { fsm } = this;
    const { Idle, Queue, WaitingOrder, WaitingEat, Eating, EatUp, Leave } = DinerTeamStateType;
    fsm.add(Idle, this.enterIdle.bind(this));
    fsm.add(Queue, this.enterQueue.bind(this), null, this.exitQueue.bind(this));
    fsm.add(WaitingOrder, this.takeSeat.bind(this), null, this.exitWaitingOrder.bind(this));
    fsm.add(WaitingEat, this.enterWaitingEat.bind(this), null, () => this.owner.removeBubble());
    fsm.add(Eating, this.enterEating.bind(this), this.eat.bind(this), this.exitEating.bind(this));
    fsm.add(EatUp, this.enterEatUp.bind(this), null, this.exitEatUp.bind(this));
    fsm.add(Leave, this.enterLeave.bind(this));
    this.changeState(Idle);
  }

  /** All come in at the same place: each is out of sight until it is its turn. */
  private get isOutside(): boolean {
    return this.node.opacity === 0;
  }

  private enterIdle() {
    this.node.opacity = 0;
    this.owner.playIdleAnimation();
  }

  protected override setOut(cell: Cell, onArrived?: () => void) {
    if (this.isOutside) {
      this.node.opacity = 255;
      this.owner.playBornAnimation();
    }
    super.setOut(cell, onArrived);
  }

  /**
   * With an order the seat is kept for the meal, so the team's order must be settled before this
   * state is left.
   */
  private exitWaitingOrder() {
    if (!this.order) this.giveUpSeat();
  }

  private enterWaitingEat() {
    const dish = this.owner.getRandomDish()!;
    // The team drops the dish silently if it has no order or this member has no seat.
    this.team.assignDish(this.memberIndex, dish);
    this.owner.speak(dish.config.Name);
  }

  protected override enterLeave() {
    if (this.isOutside) this.node.destroy();
    else super.enterLeave();
  }
}

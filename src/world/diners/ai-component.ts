/*
 * Runs a single diner through a state machine, from the search for a seat to the walk out of the
 * room. Time moves it on in the updates; staff events and taps do so when something happens to its
 * order. The exit handlers settle what is left behind and judge by that order: if it is null, the
 * diner has given up and the seat is freed; if it is there, the work on it continues. So the order
 * must be cleared before a state is left in vain, and kept otherwise.
 */
import type { IEventHandler } from '@/framework/event-manager';
import { EventType } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { BubbleActionType } from '@/world/bubbles/bubble-manager';
import { type Order, OrderState } from '@/world/orders/order';
import type { RallyPoint } from '@/world/orders/rally-point';
import { Seat } from '@/world/orders/seat';
import { SkillCastType } from '@/world/skills/skill-cast';
import { DinerComponentBase } from './diner-component-base';
import { DinerStateType } from './diner-states';
import { coinFly, reqDishSell } from './dish-sale';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.DINER_FLEE]: [order: Order];
    [EventType.QUICK_TAKE_AN_ORDER]: [order: Order];
    [EventType.QUICK_SERVING]: [order: Order];
    /** A team sits on several seats; whoever comes alone, on that of the order. */
    [EventType.SHOW_FOOD]: [order: Order, seat?: number, member?: number];
    [EventType.SHOW_DIRTY]: [order: Order, seat?: number, firstSeat?: number];
    /** Names a skill, or else a kind of skills. */
    [EventType.APPLY_SKILL]: [id: number | null, type?: SkillCastType];
  }
}

const EXITS = [
  { x: 19, y: 25 },
  { x: 1, y: 1 },
];
/** Tag by which a tutorial finds the dish that the player should serve. */
const READY_DISH = 1;

/**
 * A diner who comes alone: looks for a seat, queues, orders, waits, eats and goes. A tap on its bubble does what staff would do;
 * the states are then left with `true`.
 */
export class AIComponent extends DinerComponentBase {
  private order: Order | null = null;
  private seat: Seat | null = null;
  private rallyPoint: RallyPoint | null = null;
  /** Seconds it will go on queueing. */
  private patience = 0;
  /** What `Seat.vacancies` was when it last looked for a seat from the queue. */
  private vacancies = -1;
  private eatingSeconds = 0;
  /**
   * Keeps exitWaitingOrder from adding the words of a timed-out diner when this one is fleeing.
   */
  private hasFled = false;

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.SERVING_TAKE_AN_ORDER, callback: this.onOrderTaken },
      { eventType: EventType.CHEF_COOKING_END, callback: this.onCooked },
      { eventType: EventType.SERVING_EATING, callback: this.onServed },
    ];
  }

  override start() {
    const { fsm } = this;
    fsm.add(DinerStateType.Idle, this.enterIdle.bind(this), this.lookForSeat.bind(this));
    fsm.add(DinerStateType.Queue, this.enterQueue.bind(this), this.queue.bind(this), this.exitQueue.bind(this));
    fsm.add(
      DinerStateType.WaitingOrder,
      this.enterWaitingOrder.bind(this),
      this.waitForOrder.bind(this),
      this.exitWaitingOrder.bind(this),
    );
    // WaitingEat has no update step: however long the kitchen takes, only being served, a tap or
    // flee ends it.
    fsm.add(DinerStateType.WaitingEat, this.enterWaitingEat.bind(this), null, this.exitWaitingEat.bind(this));
    fsm.add(DinerStateType.Eating, this.enterEating.bind(this), this.eat.bind(this), this.exitEating.bind(this));
    fsm.add(DinerStateType.Leave, this.enterLeave.bind(this));
    this.changeState(DinerStateType.Idle);
  }

  /** Runs away from something and takes its order along. */
  flee(textKey: string) {
    this.hasFled = true;
    void Zorv.audioManager.playOneShot('Guest@Flee');
    // Listening ends first, so that no staff event moves the diner on any more. The order is
    // announced while the diner still has it, then taken off the board and cleared before the
    // change of state, so that the exit handler frees the seat instead of passing on work.
    this.unregisterEvent();
    const { order } = this;
    if (order) {
      this.emit(EventType.DINER_FLEE, order);
      this.board.removeOrder(order);
      this.order = null;
    }
    this.changeState(DinerStateType.Leave);
    this.owner.talkCollision(textKey);
  }

  private assignSeat(mayQueue = true) {
    const seat = this.board.findEmptySeat(this.gameMapType);
    if (seat) {
      // Taken before the walk begins, so that the seat is not given to somebody else meanwhile.
      seat.occupied(this.owner);
      this.seat = seat;
      this.changeState(DinerStateType.WaitingOrder);
      return;
    }
    if (!mayQueue) return;
    this.rallyPoint = this.board.findEmptyRallyPoint(this.gameMapType);
    this.changeState(this.rallyPoint ? DinerStateType.Queue : DinerStateType.Leave);
  }

  // Idle

  private enterIdle() {
    this.order = null;
    this.seat = null;
    this.rallyPoint = null;
    this.owner.playIdleAnimation();
  }

  private lookForSeat(seconds: number) {
    if (this.isDue(seconds)) this.assignSeat();
  }

  // Queue

  private enterQueue() {
    this.patience = this.getStatValue(StatType.WaitingQueueTime);
    // No count of vacancies equals this, so the first look from the queue is not skipped.
    this.vacancies = -1;
    this.rallyPoint!.occupied(this.owner);
    this.owner.pathfinding(this.rallyPoint!.position);
  }

  private queue(seconds: number) {
    this._elapsed += seconds;
    this.patience -= this.waited(seconds);
    // Patience is tested first: a diner whose time runs out leaves even if a seat has just come
    // free. Otherwise it searches only when the count differs from the remembered one: 3 after 3
    // costs no search, 4 after 3 does. The elapsed time is not reset here, so once the interval
    // has passed a change is acted on in the next update.
    if (this.patience <= 0) {
      this.changeState(DinerStateType.Leave);
      this.owner.talkQueueUpTimeout();
    } else if (this._elapsed >= this._interval && this.vacancies !== Seat.vacancies) {
      this.vacancies = Seat.vacancies;
      this.assignSeat(false);
    }
  }

  private exitQueue() {
    this.rallyPoint?.free();
    this.rallyPoint = null;
  }

  // WaitingOrder

  private enterWaitingOrder() {
    const seat = this.seat!;
    this.owner.pathfinding(seat.position, () => {
      seat.sitdown(this.owner);
      this.owner.playIdleSitAnimation(seat.direction);
    });
  }

  private waitForOrder(seconds: number) {
    // During the walk no order is placed and no waiting time counted. The first update after it
    // places the order, and the waiting starts with the next.
    if (this.owner.isMoving) return;
    if (!this.order) {
      this.placeOrder();
      return;
    }
    if (!this.isDue(this.waited(seconds), this.getStatValue(StatType.WaitingTime))) return;
    this.owner.removeDishOrder(this.order);
    // Cleared before the change of state, or exitWaitingOrder would not free the seat.
    this.order = null;
    this.changeState(DinerStateType.Leave);
  }

  private placeOrder() {
    this.order = this.owner.createOrder(this.seat!, this.getStatValue(StatType.WaitingTime));
    if (this.order) this.owner.setBubbleListener(() => this.changeState(DinerStateType.WaitingEat, true));
    else this.changeState(DinerStateType.Leave);
  }

  private exitWaitingOrder(isTapped = false) {
    const { owner, order, seat } = this;
    owner.removeBubble();
    if (!order) {
      seat!.free();
      if (!this.hasFled) owner.talkOrderingTimeout();
      return;
    }
    // Without a tap it was onOrderTaken that led here, and that method sells the dish itself.
    if (!isTapped) return;
    void this.reqDishSell(true);
    // An occupied order is already in somebody's hands, so it is passed on by event; a free one
    // goes on the board for cooking right here.
    if (order.isOccupied()) this.emit(EventType.QUICK_TAKE_AN_ORDER, order);
    else this.board.addOrder(this.gameMapType, order, OrderState.Cooking);
  }

  private onOrderTaken(order: Order) {
    if (!this.isMine(order)) return;
    this.changeState(DinerStateType.WaitingEat, false);
    void this.reqDishSell(false);
  }

  /** The diner may have moved on by the time the server answers. */
  private async reqDishSell(isTapped: boolean) {
    const isSold = await reqDishSell(this.owner, this.order!, isTapped);
    if (isSold && this.order && this.alive) coinFly(this.owner, this.order);
  }

  // WaitingEat

  private enterWaitingEat() {
    this.owner.speak(this.order!.getFristDish().config.Name);
  }

  private onCooked(order: Order) {
    if (!this.isMine(order)) return;
    this.owner.emoji(order.getFristDish().config.Pic, BubbleActionType.None, true, READY_DISH);
    // The listener comes only with the cooked dish, so a tap cannot skip the cooking.
    this.owner.setBubbleListener(() => this.changeState(DinerStateType.Eating, true));
  }

  private onServed(order: Order) {
    if (this.isMine(order)) this.changeState(DinerStateType.Eating, false);
  }

  private exitWaitingEat(isTapped = false) {
    const { order } = this;
    this.owner.removeBubble();
    if (!order) {
      this.seat!.free();
      return;
    }
    if (!isTapped) return;
    this.board.addOrder(this.gameMapType, order, OrderState.Eating);
    this.emit(order.isOccupied() ? EventType.QUICK_SERVING : EventType.SERVING_FOOD, order);
    this.emit(EventType.SHOW_FOOD, order);
  }

  // Eating

  private enterEating() {
    const { owner } = this;
    // Fixed on entry, so that the owner's wait and the end of the meal use the same number. An
    // EatingTime of 10 with a factor of 1.5 gives 15 seconds.
    this.eatingSeconds = this.getStatValue(StatType.EatingTime) * this.order!.getFristDish().getEatTimeFactor();
    owner.wait(this.eatingSeconds);
    owner.setAnimation(`eat_${this.seat!.direction}`, true);
  }

  private eat(seconds: number) {
    if (this.isDue(seconds, this.eatingSeconds)) this.changeState(DinerStateType.Leave);
  }

  private exitEating() {
    const { owner, order, seat } = this;
    owner.removeBubble();
    if (!order) {
      seat!.free();
      return;
    }
    this.emit(EventType.SHOW_DIRTY, order);
    this.emit(EventType.APPLY_SKILL, null, SkillCastType.EatUp);
    // Dirty, not free: after a meal the seat needs cleaning, for which the order returns to the
    // board below.
    seat!.dirty();
    owner.talkEatUp();
    owner.checkFavorUpEatUp();
    this.board.addOrder(this.gameMapType, order, OrderState.Clean);
  }

  // Leave

  private enterLeave() {
    const { owner } = this;
    // Cleared only now, since exitEating still needs it. From here on isMine matches nothing, and
    // a late answer to the sale lets no coins fly.
    this.order = null;
    owner.abandonWalk();
    owner.playSkillAnimation(() => {
      const exit = Zorv.Utility.oneOf(EXITS)!;
      owner.pathfinding(exit, () => this.node.destroy());
    });
  }

  private isMine(order: Order): boolean {
    return order.id === this.order?.id;
  }
}

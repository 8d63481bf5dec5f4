/*
 * Steers a whole team through one state machine, from finding a table to leaving it for cleaning.
 * The leader searches, orders and watches the time; it uses assignMemberState where the team has
 * to move on and changeState for a step of its own. The order is kept on the team, and its absence
 * on leaving WaitingOrder means that the seat is given up. A tap and the staff both lead to sell,
 * and after the meal the order goes back to the board.
 */
import type { IEventHandler } from '@/framework/event-manager';
import { EventType, FurnitureId } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { type Order, OrderState } from '@/world/orders/order';
import { Seat } from '@/world/orders/seat';
import { AITeamComponentBase } from './ai-team-component-base';
import { DinerTeamStateType } from './diner-states';
import { coinFly, reqDishSell } from './dish-sale';

const { BBQ_MAIN_TABLE, BARBECUE_TABLE_BEGIN, BARBECUE_TABLE_END } = FurnitureId;
const SIDE_TABLES = [BARBECUE_TABLE_BEGIN, BARBECUE_TABLE_END];
/** Size of a team at a side table. */
const SIDE_TABLE_TEAM = 4;

/** Decides for its team: where to sit, when to order and when to go. */
export class AILeaderComponent extends AITeamComponentBase {
  /** Seconds the team will go on queueing. */
  private patience = 0;
  /** What `Seat.vacancies` was when it last looked for a table from the queue. */
  private vacancies = -1;

  override listEventInterests(): IEventHandler[] {
    return [...super.listEventInterests(), { eventType: EventType.SERVING_TAKE_AN_ORDER, callback: this.onOrderTaken }];
  }

  override start() {
    const { fsm } = this;
    const { Idle, Queue, WaitOfMemberSitdown, WaitingOrder, WaitingEat, Eating, EatUp, Leave } = DinerTeamStateType;
    fsm.add(Idle, () => this.owner.playIdleAnimation(), this.lookForTable.bind(this));
    fsm.add(Queue, this.enterQueue.bind(this), this.queue.bind(this), this.exitQueue.bind(this));
    fsm.add(WaitOfMemberSitdown, this.takeSeat.bind(this), this.waitForMembers.bind(this));
    fsm.add(
      WaitingOrder,
      this.enterWaitingOrder.bind(this),
      this.waitForOrder.bind(this),
      this.exitWaitingOrder.bind(this),
    );
    fsm.add(WaitingEat, this.enterWaitingEat.bind(this), null, () => this.owner.removeBubble());
    fsm.add(Eating, this.enterEating.bind(this), this.eat.bind(this), this.exitEating.bind(this));
    fsm.add(EatUp, this.enterEatUp.bind(this), this.waitForEaters.bind(this), this.exitEatUp.bind(this));
    fsm.add(Leave, this.enterLeave.bind(this));
    this.changeState(Idle);
  }

  private assignSeat(mayQueue = true) {
    const seats = this.findSeats();
    if (seats) {
      this.team.assignSeats(seats);
      this.changeState(DinerTeamStateType.WaitOfMemberSitdown);
      return;
    }
    if (!mayQueue) return;
    const places = this.board.findEmptyRallyPoints(this.gameMapType);
    // The team is not split up in the queue: 3 places for 4 people make it leave.
    if (places.length >= this.team.teamSize) this.team.assignRallyPoints(places);
    else this.assignMemberState(DinerTeamStateType.Leave);
  }

  /** The free seats of the first table with enough of them. */
  private findSeats(): Seat[] | undefined {
    const { teamSize } = this.team;
    // Teams of 4 try the side tables first and the main one last; other sizes begin with the main
    // one. A table that is not open counts as having no seats. All free seats of the chosen table
    // are returned, so a team of 3 may be offered 5.
    const tables = teamSize === SIDE_TABLE_TEAM ? [...SIDE_TABLES, BBQ_MAIN_TABLE] : [BBQ_MAIN_TABLE, ...SIDE_TABLES];
    const open = this.board.getTablesWithCook();
    return tables
      .map((tableId) => open.find(({ id }) => id === tableId)?.getEmptySeats() ?? [])
      .find(({ length }) => length >= teamSize);
  }

  // Idle

  private lookForTable(seconds: number) {
    if (this.isDue(seconds)) this.assignSeat();
  }

  // Queue

  protected override enterQueue() {
    this.patience = this.getStatValue(StatType.WaitingQueueTime);
    this.vacancies = -1;
    super.enterQueue();
  }

  private queue(seconds: number) {
    this._elapsed += seconds;
    this.patience -= this.waited(seconds);
    if (this.patience <= 0) {
      this.assignMemberState(DinerTeamStateType.Leave);
      this.owner.talkQueueUpTimeout();
    } else if (this._elapsed >= this._interval && this.vacancies !== Seat.vacancies) {
      // Remembered before the search, so that a failed one is not repeated until the count
      // changes.
      this.vacancies = Seat.vacancies;
      this.assignSeat(false);
    }
  }

  // WaitOfMemberSitdown

  private waitForMembers() {
    // Nothing is ordered until the team reports its members seated, and the waiting time for the
    // order starts only after that.
    if (this.team.isMemberSitdown()) this.changeState(DinerTeamStateType.WaitingOrder);
  }

  // WaitingOrder

  private enterWaitingOrder() {
    const { team, seat, owner } = this;
    team.order = owner.createOrder(seat, this.getStatValue(StatType.WaitingTime));
    // Without an order the state is left again at once; exitWaitingOrder finds none either and
    // gives up the seat.
    if (!team.order) {
      this.assignMemberState(DinerTeamStateType.Leave);
      return;
    }
    team.order.tableId = seat.gourmetTableId;
    owner.setBubbleListener(() => void this.sell(true));
  }

  private waitForOrder(seconds: number) {
    if (!this.isDue(this.waited(seconds), this.getStatValue(StatType.WaitingTime))) return;
    this.owner.removeDishOrder(this.order!);
    // The order must be gone before the state changes, or exitWaitingOrder would take the team for
    // one that is being served and keep the seat.
    this.team.clearOrder();
    this.assignMemberState(DinerTeamStateType.Leave);
  }

  private exitWaitingOrder(isTapped = false) {
    const { order } = this;
    if (!order) {
      this.giveUpSeat();
      return;
    }
    // Only a tap leaves work to hand out here. An occupied order is passed on by event, a free one
    // joins the board for cooking.
    if (!isTapped) return;
    if (order.isOccupied()) this.emit(EventType.QUICK_TAKE_AN_ORDER, order);
    else this.board.addOrder(this.gameMapType, order, OrderState.Cooking);
  }

  private onOrderTaken(order: Order) {
    if (this.isMine(order)) void this.sell(false);
  }

  /** Only now does everybody choose: what the server hears of has to be complete. */
  private async sell(isTapped: boolean) {
    // Held in a local, so that the coins after the await belong to this order, whatever the team
    // has by then.
    const order = this.order!;
    this.assignMemberState(DinerTeamStateType.WaitingEat, isTapped);
    const isSold = await reqDishSell(this.owner, order, isTapped);
    if (isSold && this.alive) coinFly(this.owner, order);
  }

  // WaitingEat

  private enterWaitingEat() {
    this.owner.speak(this.order!.getFristDish().config.Name);
  }

  // EatUp

  private waitForEaters(seconds: number) {
    if (!this.isDue(seconds)) return;
    // Asked again at each interval, so that the team goes together and nobody leaves before the
    // slowest has finished.
    if (this.team.isMemberEatUp()) this.assignMemberState(DinerTeamStateType.Leave);
  }

  /** The last word of the team: its table can be cleared. */
  protected override exitEatUp() {
    super.exitEatUp();
    const { gourmetTableId, id } = this.seat;
    // The order has to last until here: unlike after a timeout, it is not cleared on the way,
    // because the board needs it for the cleaning.
    this.board.addOrder(this.gameMapType, this.order, OrderState.Clean);
    this.emit(EventType.SHOW_CLEAN_BUBBLE, gourmetTableId, id);
  }
}

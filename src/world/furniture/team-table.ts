/*
 * Runs a table for teams from hiring to cleaning. The seats go to the order board once the table
 * has a cook; until then a bubble leads to the staff window. Order events put dishes and leftovers
 * on the plates, and the dirty seats are gathered under the team's first seat. That entry is the
 * shared state of both ways to clean: staff events start and end the smoke around it, while a tap
 * on the clean bubble takes it at once and stops the smoke by timer.
 */
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import type { NodeTouch } from '@engine/touch';
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import { BubbleHolder } from '@/framework/world/bubble-holder';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { giveWay } from '@/world/effects/give-way';
import type { Order } from '@/world/orders/order';
import { Table } from './table';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.SHOW_CLEAN_BUBBLE]: [tableId: number, seat: number];
  }
}

const SECONDS_TO_CLEAN = 3;
const ABOVE_PLATE = 20;
const HIRE_BUBBLE_RISE = 100;

/**
 * A table at the barbecue. It opens with the first cook who works there. A team sits there, eats together, and leaves its plates under
 * the first one's seat.
 */
export abstract class TeamTable extends Table {
  /** Seconds in which the locked table fades when it is taken away. */
  protected abstract readonly fadeSeconds: number;
  /**
   * Keyed by the seat the bubble was shown for. Cleaning looks it up by the first seat of the
   * team, so both have to be the same number.
   */
  private readonly cleanBubbles = new Map<number, BubbleHolder>();
  /** The first seat of a team → all its seats. */
  private readonly dirtyPlates = new Map<number, number[]>();
  private isRegistered = false;

  protected abstract startSmoke(seats: readonly number[]): void;
  protected abstract stopSmoke(seats: readonly number[]): void;

  override listNotificationInterests(): NotificationInterest[] {
    return [
      { eventType: EventType.SHOW_FOOD, handler: this.onShowFood },
      { eventType: EventType.SHOW_DIRTY, handler: this.onShowDirty },
      { eventType: EventType.SHOW_CLEAN_BUBBLE, handler: this.onShowCleanBubble },
      { eventType: EventType.SHOW_CLEAN_EFFECT_START, handler: this.onCleaningStart },
      { eventType: EventType.SHOW_CLEAN_EFFECT_END, handler: this.onCleaningEnd },
      { eventType: EventType.CREATE_STAFF_ONE, handler: this.onNewStaff },
    ];
  }

  /** Registers the seats, once for each table. */
  override registerSeats() {
    // Both a new skin and a new cook lead here, so without the flag a table would be added to the
    // board again. Later skins still reach the board, as the base changeSkin hands over the new
    // seat markers itself.
    if (this.isRegistered) return;
    this.isRegistered = true;
    super.registerSeats();
  }

  override changeSkin(node: Node) {
    // The base class finds the new seat markers first; a registration that follows then passes on
    // those and not the old ones.
    super.changeSkin(node);
    this.openOrAsk();
  }

  // The cook

  /** Lets teams in, or says that somebody has to be hired first. */
  protected openOrAsk() {
    if (this.hasCook()) this.registerSeats();
    else if (this.level > 0) this.emoji('Common/icon_jh_quzhaopin');
  }

  protected hasCook(): boolean {
    return GameSystem.get(StaffModel).getCookOfTable(this.id) !== undefined;
  }

  private onNewStaff(staff: StaffData | null | undefined) {
    // The news is about any newly hired staff, so a table reacts just when its own cook is that
    // very object.
    if (!staff || GameSystem.get(StaffModel).getCookOfTable(this.id) !== staff) return;
    this.removeBubble();
    this.registerSeats();
  }

  override onBubbleTouchEnd() {
    if (!this.hasCook()) this.hire();
  }

  protected hire() {
    void Zorv.uiManager.show(UIName.STAFF, 1);
  }

  override convertToBubblePosition(): Point {
    const { x, y } = super.convertToBubblePosition();
    return { x, y: y + HIRE_BUBBLE_RISE };
  }

  /** A table that is still to be had leads to where it is sold. */
  override onTouchEnd(_touch?: NodeTouch) {
    if (this.level > 0) return;
    playClick();
    if (Utils.checkFurnitureUnlock(this.id)) void Zorv.uiManager.show(UIName.DECORATION, RoomType.BBQ, this.id, 1);
  }

  /** A locked one first fades where the player sees it. */
  override onDestroy() {
    // At level 0 the cleanup waits for the fade to finish, so the clean bubbles and the base
    // class's teardown come after fadeSeconds.
    if (this.level > 0) this.endForGood();
    else giveWay(this.node, this.fadeSeconds, () => this.endForGood());
  }

  protected endForGood() {
    // Each pass deletes the key it stands on, which a Map allows during iteration without skipping
    // the others.
    for (const seat of this.cleanBubbles.keys()) this.removeCleanBubble(seat);
    super.onDestroy();
  }

  private onShowFood(order: Order, seat = order.defaultSeat.id, member = 0) {
    // An order for another table gives false here and a missing dish gives undefined; neither
    // touches a plate.
    const dish = this.isHere(order) && order.getDishByIndex(member);
    if (dish) this.putFood(seat, dish.id);
  }

  private onShowDirty(order: Order, seat = order.defaultSeat.id, firstSeat = seat) {
    if (!this.isHere(order)) return;
    this.leftovers(seat);
    // Seats add up in the order they are reported: seats 0, 1 and 2 with first seat 0 end as 0 →
    // [0, 1, 2]. Without a firstSeat, a seat counts as its own team.
    this.dirtyPlates.set(firstSeat, [...(this.dirtyPlates.get(firstSeat) ?? []), seat]);
  }

  private onCleaningStart(tableId: number, firstSeat: number) {
    const seats = tableId === this.id && this.dirtyPlates.get(firstSeat);
    if (!seats) return;
    this.removeCleanBubble(firstSeat);
    // The entry stays in dirtyPlates, because the end of the cleaning needs the same seats to
    // clear the plates and stop the smoke.
    this.startSmoke(seats);
  }

  private onCleaningEnd(tableId: number, _cleaned: readonly number[], firstSeat: number) {
    // The id is compared first, so news for another table can't take this one's entry. If
    // forceClean has already taken it, nothing happens here and its timer ends the smoke.
    const seats = tableId === this.id && this.takeDirtyPlates(firstSeat);
    if (seats) this.stopSmoke(seats);
  }

  /** Undefined if nobody has left any there. */
  private takeDirtyPlates(firstSeat: number): number[] | undefined {
    const seats = this.dirtyPlates.get(firstSeat);
    this.dirtyPlates.delete(firstSeat);
    if (seats) this.cleanLeftovers(seats);
    return seats;
  }

  // The player cleans

  private onShowCleanBubble(tableId: number, seat: number) {
    if (tableId !== this.id) return;
    // A repeated request replaces the bubble of that seat instead of leaving a second one behind.
    this.removeCleanBubble(seat);
    const holder = new BubbleHolder(() => GameSystem.get(BubbleManager));
    this.cleanBubbles.set(seat, holder);
    void holder.show(
      (bubbles) => bubbles.createIcon('Common/icon_jh_dasao'),
      (bubble) => {
        // The plate's place is known in world coordinates, but a position counts from the parent,
        // so it is converted before 20 is added to y.
        const { x, y } = bubble.parent!.toLocal(this.getFoodWorldPositionBySeat(seat));
        bubble.position = { x, y: y + ABOVE_PLATE };
        bubble.on('tap', this.onCleanBubbleTap, this);
      },
    );
  }

  protected onCleanBubbleTap({ node }: NodeTouch) {
    // The tap tells only which node was hit, so the seat is found by its bubble. No match gives
    // undefined; seat 0 is valid, hence the explicit comparison below.
    const [seat] = [...this.cleanBubbles].find(([, { bubble }]) => bubble === node) ?? [];
    if (seat !== undefined) this.forceClean(seat);
  }

  /** Cleans all seats of a team by the player's hand, without staff. */
  forceClean(firstSeat: number) {
    this.removeCleanBubble(firstSeat);
    const seats = this.takeDirtyPlates(firstSeat);
    if (!seats) return;
    this.startSmoke(seats);
    this.board.removeBarbecueOrder(this.id, firstSeat);
    // The plates are cleared and the order is removed at once; the smoke alone goes on for 3
    // seconds. It uses the seats kept here, as their entry is gone by then.
    scheduler.after(SECONDS_TO_CLEAN, () => this.stopSmoke(seats));
  }

  private removeCleanBubble(seat: number) {
    const holder = this.cleanBubbles.get(seat);
    // The holder may have no bubble yet, or there may be no holder for the seat; both cases pass
    // without effect.
    holder?.bubble?.off('tap', this.onCleanBubbleTap, this);
    holder?.remove();
    this.cleanBubbles.delete(seat);
  }

  private isHere({ defaultSeat }: Order): boolean {
    return defaultSeat.gourmetTableId === this.id;
  }
}

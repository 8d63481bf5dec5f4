import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { GameSystem } from '@/framework/game-system';
import type { Cell } from '@/framework/world/pathfinding';
import type { FurnitureId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { Actor } from '@/world/actors/actor';
import { PoductionManager } from '@/world/orders/poduction-manager';
import type { Seat } from '@/world/orders/seat';
import { Furniture } from './furniture';
import { Plate } from './plate';

const LEFTOVERS = 'common_bundle://Textures/Common/img_dish_dirty';
const DISH_SCALE = 0.5;

/** A table with seats and a plate for each. The order board knows who sits where; the table shows what they eat. */
export class Table extends Furniture {
  /** Seated diners are children of these nodes. */
  protected seatMarkers: Node[] = [];
  protected plates: Plate[] = [];
  private hasCleanBubble = false;

  constructor(
    node: Node,
    id: FurnitureId,
    bornPoint: Readonly<Point>,
    level: number,
    readonly pointOfSeats: readonly Cell[],
    protected readonly workPoints: readonly Cell[],
    readonly numberOfSeats = 4,
  ) {
    super(node, id, bornPoint, level);
    this.findParts(node);
  }

  /** Lets diners in. */
  registerSeats() {
    const { seatMarkers, pointOfSeats, workPoints } = this;
    this.board.addGourmetTable(this.node.GameMapType!, this.id, seatMarkers, pointOfSeats, workPoints);
  }

  /** Diners stay in their seats, and dishes on their places. */
  override changeSkin(node: Node) {
    const { seatMarkers, plates } = this;
    this.findParts(node);
    for (const [seat, marker] of seatMarkers.entries()) {
      for (const child of marker.children) if (child.get(Actor)) this.seatMarkers[seat]?.add(child);
    }
    for (const [seat, plate] of this.plates.entries()) {
      const former = plates[seat]!;
      plate.node.scale = former.shows(LEFTOVERS) ? 1 : DISH_SCALE;
      plate.takeFrom(former);
    }
    this.board.setGourmetTableSeatMarkers(node.GameMapType!, this.id, this.seatMarkers);
    super.changeSkin(node);
  }

  putFood(seat: number, dishId: number) {
    const plate = this.plates[seat];
    if (!plate) return;
    plate.show(Utils.getCookbookIconById(dishId));
    this.setFoodBornEffect(plate.node, DISH_SCALE);
  }

  leftovers(seat: number) {
    const plate = this.plates[seat];
    plate?.show(LEFTOVERS, () => {
      plate.node.scale = 1;
    });
  }

  cleanLeftovers(seats: readonly number[]) {
    for (const seat of seats) this.plates[seat]?.clear();
  }

  /** Asks the player to clean. */
  cleanBubble() {
    if (this.hasCleanBubble) return;
    this.emoji('Common/icon_jh_dasao');
    this.hasCleanBubble = true;
  }

  override removeBubble() {
    super.removeBubble();
    this.hasCleanBubble = false;
  }

  getFoodWorldPositionBySeat(seat: number): Point {
    return this.plates[seat]?.node.toWorld() ?? this.node.toWorld();
  }

  // The seats, as the order board has them

  getSeatPoint(seat: number): Cell | undefined {
    return this.getSeat(seat)?.position;
  }

  getWorkPointBySeat(seat: number): Cell | undefined {
    return this.getSeat(seat)?.workingPosition;
  }

  getSeatDirection(seat: number): Seat['direction'] | undefined {
    return this.getSeat(seat)?.direction;
  }

  getStandDirection(seat: number): Seat['standDirection'] | undefined {
    return this.getSeat(seat)?.standDirection;
  }

  /** Seats a diner. Only the one who was given the seat can sit there. */
  sitdown(seat: number, diner: Actor) {
    this.getSeat(seat)?.sitdown(diner);
  }

  private getSeat(seat: number): Seat | undefined {
    return this.board.getTableById(this.node.GameMapType!, this.id)?.seats[seat];
  }

  protected get board(): PoductionManager {
    return GameSystem.get(PoductionManager);
  }

  protected findParts(node: Node) {
    this.seatMarkers = this.findNumbered(node, 'Seat');
    this.plates = this.findNumbered(node, 'Food').map((food) => new Plate(food));
  }

  /** The nodes of that name with the number of a seat behind it. */
  protected findNumbered(node: Node, name: string): Node[] {
    const numbers = Array.from({ length: this.numberOfSeats }, (_, index) => index);
    return numbers.map((index) => Zorv.Utility.findNodeByName(node, name + index)).filter((found) => found !== null);
  }
}

/*
 * Walks an entity over its map a little on each update. `move` turns the target into a list of
 * positions, either through the map's search or as one straight leg, and `update` uses that list
 * up leg by leg until `arrive` runs the callback. One walk is held at a time: a new `move` with a
 * target replaces the waypoints and drops the earlier callback uncalled.
 */
import type { Point } from '@engine/geometry';
import { Entity } from './entity';
import type { Cell } from './pathfinding';

/** The map an entity walks on. */
export interface WalkableMap {
  toGridPosition(x: number, y: number): Cell;
  aStarSearch(from: Cell, to: Cell): Cell[];
  toPosition(cell: Cell): Point;
}

const SPEED = 115;

/** An entity that walks over its map. */
export abstract class MovementEntity extends Entity {
  protected abstract readonly gameMap: WalkableMap;
  private waypoint: Point | undefined;
  private waypoints: Point[] = [];
  private moving = false;
  private moveSpeed = 100;
  private onArrive: (() => void) | undefined;

  get isMoveing(): boolean {
    return this.moving;
  }

  /** World units a second. */
  getMoveSpeed(): number {
    return SPEED;
  }

  /** `target` is a cell, or a position that is walked to straight when `usePath` is false. */
  move(target: Readonly<Point> | null | undefined, onArrive?: () => void, usePath = true): void {
    if (!target) {
      // No target counts as arrived at once; a walk already under way goes on, with its own
      // callback.
      onArrive?.();
      return;
    }
    this.moveSpeed = this.getMoveSpeed();
    this.onArrive = onArrive;
    this.waypoints = usePath ? this.searchPath(target) : [{ ...target }];
    this.waypoint = this.waypoints.shift();
    // An empty path also ends in `arrive`, so `onArrive` alone does not prove that the target was
    // reached.
    if (!this.waypoint) {
      this.arrive();
      return;
    }
    this.moving = true;
    this.playAnimation('run');
  }

  /** Stops without arriving. */
  stopMove(): void {
    this.waypoint = undefined;
    this.waypoints = [];
    this.onArrive = undefined;
    this.moving = false;
  }

  override get needsUpdates(): boolean {
    return true;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.moving || !this.waypoint || !this.stepTowards(this.waypoint, dt)) return;
    this.waypoint = this.waypoints.shift();
    if (!this.waypoint) this.arrive();
  }

  searchPath(cell: Cell): Point[] {
    const start = this.gameMap.toGridPosition(this.node.x, this.node.y);
    return this.gameMap.aStarSearch(start, cell).map((step) => this.gameMap.toPosition(step));
  }

  private arrive(): void {
    this.moving = false;
    this.node.scale = 1;
    // Cleared before the call, because the callback may start the next `move`, whose own callback
    // would otherwise be wiped.
    const onArrive = this.onArrive;
    this.onArrive = undefined;
    onArrive?.();
  }

  private stepTowards(waypoint: Point, dt: number): boolean {
    const { x, y } = this.node;
    this.node.scaleX = waypoint.x < x ? -1 : 1;
    const way = Math.hypot(waypoint.x - x, waypoint.y - y);
    // The share of the remaining way covered now: at speed 115 and `dt` 0.1 the step is 11.5, so
    // 46 units away gives 0.25, and 5 away is capped at 1. A way of 0 is handled apart to avoid
    // dividing by it.
    const part = way === 0 ? 1 : Math.min(1, (this.moveSpeed * dt) / way);
    this.node.position = part < 1 ? { x: x + (waypoint.x - x) * part, y: y + (waypoint.y - y) * part } : waypoint;
    return part === 1;
  }
}

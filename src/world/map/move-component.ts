import { Component } from '@engine/component';
import type { Point } from '@engine/geometry';
import { GameSystem } from '@/framework/game-system';
import type { Cell } from '@/framework/world/pathfinding';
import type { RoomType } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { Stat } from '@/world/stats/stat';
import { StatsComponent } from '@/world/stats/stats-component';
import { PathfindingManager } from './pathfinding-manager';

/** Walks its node along waypoints, at the `MoveSpeed` of the stats beside it. */
export class MoveComponent extends Component {
  private moving = false;
  private waypoints: Readonly<Point>[] = [];
  private target: Readonly<Point> | undefined;
  private onArrived: (() => void) | undefined;
  private speed = 0;
  /** What `Stat.changes` was when the speed was looked up. */
  private statChanges = -1;

  /** Walks to a cell of the room. Without a way there it arrives in the next frame, on the spot. */
  pathfinding(room: RoomType, goal: Cell, onArrived?: () => void) {
    const grids = GameSystem.get(PathfindingManager);
    const start = grids.worldToGrid(room, this.node.x, this.node.y);
    const path = grids.astarSearch(room, start, goal);
    this.target = undefined;
    this.walk(
      path.map(({ x, y }) => grids.gridToWorld(room, x, y)),
      onArrived,
    );
  }

  /** Walks straight from point to point, once the leg in progress is finished. */
  moveTowards(points: Readonly<Point> | readonly Readonly<Point>[], onArrived?: () => void) {
    this.walk('x' in points ? [points] : [...points], onArrived);
  }

  /** Ends the walk where it is, as if it had arrived. */
  stopMoving() {
    const { onArrived } = this;
    this.halt();
    onArrived?.();
  }

  /** Ends the walk where it is; its callback never runs. */
  halt() {
    if (!this.moving) return;
    this.node.scale = 1;
    this.moving = false;
    this.waypoints = [];
    this.target = undefined;
    this.onArrived = undefined;
  }

  /** Switches itself off while the actor stands still. */
  override update(seconds: number) {
    if (!this.moving) {
      this.enabled = false;
      return;
    }
    this.target ??= this.waypoints.shift();
    if (!this.target) {
      this.stopMoving();
      return;
    }
    if (this.statChanges !== Stat.changes) this.findSpeed();
    if (this.stepTowards(this.target, this.speed * seconds)) this.target = undefined;
  }

  private findSpeed() {
    this.speed = this.node.get(StatsComponent)?.getStatValue(StatType.MoveSpeed) ?? 0;
    this.statChanges = Stat.changes;
  }

  /** The callback of a walk that is replaced never runs. */
  private walk(waypoints: Readonly<Point>[], onArrived?: () => void) {
    this.waypoints = waypoints;
    this.onArrived = onArrived;
    this.moving = true;
    this.enabled = true;
  }

  private stepTowards(target: Readonly<Point>, step: number): boolean {
    const { node } = this;
    const { x, y } = node;
    const dx = target.x - x;
    const dy = target.y - y;
    // `Math.hypot` takes ten times as long.
    const way = Math.sqrt(dx * dx + dy * dy);
    node.scaleX = dx < 0 ? -1 : 1;
    if (way <= step) {
      node.position = target;
      return true;
    }
    node.x = x + (dx / way) * step;
    node.y = y + (dy / way) * step;
    return false;
  }
}

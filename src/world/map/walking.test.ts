/*
 * Tries out walking in two stages: first the conversion between cells and positions and the
 * blocked cells, then a node that walks over the same grids frame by frame. `MoveComponent` finds
 * its manager through `GameSystem`, so the grids of that very instance are sized before each test.
 * Positions depend on the size, so it has to be set before a cell is converted.
 */
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { RoomType } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { StatsComponent } from '@/world/stats/stats-component';
import { MoveComponent } from './move-component';
import { PathfindingManager } from './pathfinding-manager';

const { KITCHEN, GARDEN } = RoomType;

let grids: PathfindingManager;

beforeEach(() => {
  freshGame();
  grids = GameSystem.get(PathfindingManager);
  grids.setGameMapSize(KITCHEN, 20, 82, [{ x: 3, y: 3 }]);
  grids.setGameMapSize(GARDEN, 20, 80, []);
});

describe('PathfindingManager', () => {
  test('each cell and its position belong together', () => {
    // Rows lie 25 apart, half a tile, so 82 rows span 81 × 25 = 2025 and the first is at -1012.5.
    // Odd rows are shifted by 50: column 19 is at 950 in an even row, but at 1000 in row 81.
    expect(grids.gridToWorld(KITCHEN, 0, 0)).toEqual({ x: -950, y: -1012.5 });
    expect(grids.gridToWorld(KITCHEN, 19, 81)).toEqual({ x: 1000, y: 1012.5 });
    expect(grids.gridToWorld(GARDEN, 0, 0)).toEqual({ x: -950, y: -987.5 });
    expect(grids.worldToGrid(KITCHEN, 0, 0)).toEqual({ x: 9, y: 41 });
    for (let x = 0; x < 20; x++) {
      for (let y = 0; y < 82; y++) {
        const at = grids.gridToWorld(KITCHEN, x, y);
        expect(grids.worldToGrid(KITCHEN, at.x, at.y)).toEqual({ x, y });
      }
    }
  });

  test('knows what is blocked', () => {
    expect(grids.isOccupied(KITCHEN, { x: 3, y: 3 })).toBe(true);
    expect(grids.isOccupied(KITCHEN, { x: 99, y: 3 })).toBe(false);
    expect(grids.isOccupied(GARDEN, { x: 3, y: 3 })).toBe(false);
  });
});

describe('MoveComponent', () => {
  let node: Node;
  let move: MoveComponent;

  beforeEach(() => {
    node = new Node();
    node.position = grids.gridToWorld(KITCHEN, 5, 10);
    // Without this stat the speed would be 0 and the node would stay where it is.
    node.attach(StatsComponent).addStat(StatType.MoveSpeed, 120);
    move = node.attach(MoveComponent);
    game.stage.add(node);
  });

  test('walks at its speed, faces its way, and calls back once it is there', () => {
    const arrived = vi.fn();
    move.pathfinding(KITCHEN, { x: 4, y: 10 }, arrived);
    // The path includes the start cell, so this frame only uses up the waypoint the node stands
    // on. The next one covers 120 × 0.5 = 60 of the 100 to the goal.
    game.step();
    game.step(0.5);
    expect(node.x).toBeCloseTo(grids.gridToWorld(KITCHEN, 5, 10).x - 60);
    expect(node.scaleX).toBe(-1);
    for (let i = 0; i < 60; i++) game.step();
    expect(node.position).toEqual(grids.gridToWorld(KITCHEN, 4, 10));
    expect([node.scaleX, arrived.mock.calls.length]).toEqual([1, 1]);
    // The walk let go of its callback on arrival, so stopping once more does not repeat it.
    move.stopMoving();
    expect(arrived).toHaveBeenCalledOnce();
  });

  test('without a way it arrives on the spot', () => {
    const arrived = vi.fn();
    const before = node.position;
    // The goal is blocked, so the path is empty and the next `update` finds no waypoint left.
    move.pathfinding(KITCHEN, { x: 3, y: 3 }, arrived);
    expect(arrived).not.toHaveBeenCalled();
    game.step();
    expect([node.position, arrived.mock.calls.length]).toEqual([before, 1]);
  });

  test('a new walk takes the place of the old one, whose callback never runs', () => {
    const [first, second] = [vi.fn(), vi.fn()];
    move.moveTowards({ x: 0, y: 0 }, first);
    game.step();
    // Gives up the leg towards (0, 0) at once; `moveTowards` would finish it first.
    move.pathfinding(KITCHEN, { x: 5, y: 12 }, second);
    for (let i = 0; i < 60; i++) game.step();
    expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
  });

  test('stopping ends the walk as if it had arrived', () => {
    const arrived = vi.fn();
    move.moveTowards({ x: 0, y: 0 }, arrived);
    game.step();
    move.stopMoving();
    const stopped = node.position;
    for (let i = 0; i < 10; i++) game.step();
    expect([node.position, arrived.mock.calls.length]).toEqual([stopped, 1]);
  });
});

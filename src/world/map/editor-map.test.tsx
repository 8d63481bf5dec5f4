/*
 * Blocks some kitchen cells, lets EditorMap lay its tiles, and compares each tile with what
 * PathfindingManager says of the same cell: its position, the way back from that position to the
 * cell, and whether it is blocked.
 */
import { game, Label, Node, Prefab } from '@engine';
import { expect, test } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { RoomType } from '@/game/common/vocabulary';
import { EditorMap } from './editor-map';
import { PathfindingManager } from './pathfinding-manager';

const tile = (name: string) =>
  new Prefab(
    <node name={name}>
      <node>
        <Label />
      </node>
    </node>,
  );

test('each cell of the room has a tile in its place, which tells whether the way is blocked', async () => {
  freshGame();
  const grids = GameSystem.get(PathfindingManager);
  const viewer = Object.assign(new Node().attach(EditorMap), {
    tileEmpty: tile('free'),
    tileOccupy: tile('blocked'),
    mapSize: { width: 20, height: 82 },
  });
  await viewer.loadGameMap('Maps/MainMap');
  // Has to come before the node joins the stage: the tiles are laid out on enabling and do not
  // follow later changes.
  grids.addObstacle(RoomType.KITCHEN, { x: 4, y: 7 });
  game.stage.add(viewer.node);

  const tiles = viewer.node.children;
  // 20 columns by 82 rows.
  expect(tiles).toHaveLength(1640);
  for (const { name, position, children } of tiles) {
    const [x, y] = children[0]!.get(Label)!.text.split(',').map(Number) as [number, number];
    expect(position).toEqual(grids.gridToWorld(RoomType.KITCHEN, x, y));
    expect(viewer.worldToGrid(position)).toEqual({ x, y });
    expect(name).toBe(grids.isOccupied(RoomType.KITCHEN, { x, y }) ? 'blocked' : 'free');
  }
  // More than the one cell added by hand, so the map file must have blocked some too.
  expect(tiles.filter(({ name }) => name === 'blocked').length).toBeGreaterThan(1);
});

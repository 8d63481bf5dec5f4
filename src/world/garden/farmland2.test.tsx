/*
 * Plays one harvest stroke over a garden land in a running world and then lets time pass for a
 * sown plot. The land's model is filled by hand, the piece is built on a small prefab, and the
 * request to the server is replaced by a spy, so the test sees exactly what a stroke sends.
 */
import { Collider, game, Prefab, Sprite } from '@engine';
import { middleOf } from '@engine/testing';
import { logIn } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { FurnitureId, RoomType } from '@/game/common/vocabulary';
import { FarmlandState } from '@/models/garden/older-garden/farmland-info';
import { PlantState } from '@/models/garden/older-garden/farmland-plot-info';
import { GardenModel } from '@/models/garden/older-garden/garden-model';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { openWorld } from '@/world/testing';
import { Farmland2, OperateType } from './farmland2';

const LAND = FurnitureId.FARMLAND_BEGIN;

/**
 * The beds lie at x = -150, -50, 50 and 150 and are 90 wide, which leaves a gap of 10 between
 * neighbours: each point used below hits one bed.
 */
const body = new Prefab(
  <node width={400} height={100}>
    {[1, 2, 3, 4].map((plot) => (
      <node name={`Body${plot}`} x={plot * 100 - 250} width={90} height={90}>
        <Collider />
        <node name="FlowerState" width={80} height={80}>
          <Sprite />
        </node>
      </node>
    ))}
  </node>,
);

test('a stroke harvests each ripe plot once; a sown one blooms in its time', async () => {
  const { net } = await logIn({ start: freshGame });
  vi.spyOn(Zorv.audioManager, 'playOneShot').mockResolvedValue();
  const model = Zorv.modelManager.getModel(GardenModel)!;
  const land = model.getFarmland(LAND)!;
  const state = (id: number, status: PlantState, leftTime: number) => ({
    id,
    seedId: 61001,
    status,
    leftTime,
    fruitNums: 2,
  });
  // Plots 1 and 2 have no time left and can be harvested, plot 3 needs 2 more seconds, and plot 4
  // is empty.
  land.update({
    id: LAND,
    level: 1,
    status: FarmlandState.UNLOCKED,
    plots: [
      state(1, PlantState.GROWING, 0),
      state(2, PlantState.GROWING, 0),
      state(3, PlantState.PLANTING, 2),
      state(4, PlantState.NONE, 0),
    ],
  });
  const world = openWorld();
  GameSystem.get(BubbleManager);
  const node = Object.assign(body.instantiate(), { GameMapType: RoomType.KITCHEN });
  const piece = new Farmland2(node, LAND, { x: 0, y: 0 }, 1);
  Zorv.entityManager.addEntity(piece);
  world.entityLayers[0]!.add(node);
  await game.run(0.5);
  expect(piece.getBubbleByPlotId(3)).toBeDefined();

  const reap = vi.spyOn(net, 'reqGardenHarvest').mockResolvedValue(null);
  const [first, second] = [1, 2].map((plot) => middleOf(node.find(`Body${plot}`)!));
  const flowerCfg = Configs.get('Flower', 1)!;
  game.press(1, first!);
  Zorv.dragDropManager.startDrag(null, 'icon_youmiao', { operateType: OperateType.HARVEST, flowerCfg });
  await game.run(0.1);
  // The finger comes back to the first plot, which must not add it to the harvest a second time.
  for (const point of [first!, second!, first!]) {
    game.move(1, point);
    game.step();
  }
  game.release(1, first!);
  game.step();
  // One request for the whole stroke, with the plots in the order they were touched.
  expect(reap.mock.calls).toEqual([[[1, 2].map((plotId) => ({ id: LAND, plotId }))]]);

  // Together with the earlier runs this passes the 2 seconds of plot 3, so its state moves on and
  // its bubble goes.
  await game.run(3);
  expect([land.getPlotById(3)!.status, piece.getBubbleByPlotId(3)]).toEqual([PlantState.GROWING, undefined]);
  expect(piece.getPlotByState(PlantState.GROWING)[1]).toBe(land.getPlotById(3));
});

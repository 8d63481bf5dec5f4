// Runs inside the game's page, for `npm run bench`.
import { game } from '@engine';
import { canvas } from '@engine/canvas';
import type { WebGLRenderer } from 'pixi.js';
import { GameSystem } from '@/framework/game-system';
import { EventType } from '@/game/common/vocabulary';
import { DinerModel } from '@/models/diners/diner-model';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { compare, copyOf, type Figure, rootOf } from './bench-scenes';

/** What a frame costs in script alone, and until its last pixel is there; beside the same pictures without the game. */
export async function measure(guests: number): Promise<{ script: Figure; picture: Figure }> {
  await fill(guests);
  const renderer = canvas.renderer as WebGLRenderer;
  const stage = rootOf(game.stage.container);
  const bareStage = copyOf(stage);
  const { gl } = renderer;
  const pixel = new Uint8Array(4);
  const finish = () => gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
  const ours = () => {
    game.step();
    renderer.render(stage);
  };
  const reference = () => renderer.render(bareStage);
  const andFinish = (draw: () => void) => () => {
    draw();
    finish();
  };
  return {
    script: compare(30, 2, ours, reference, finish),
    picture: compare(30, 2, andFinish(ours), andFinish(reference)),
  };
}

/** Some have ordered and some eat by the time all are there. */
async function fill(guests: number): Promise<void> {
  const count = () => GameSystem.get(ActorManager).getActorsByType(ActorType.Diner).length;
  const [diner] = GameSystem.get(DinerModel).getDiners();
  for (let second = 0; second < 20; second++) {
    for (let missing = guests - count(); missing > 0; missing--) {
      Zorv.eventManager.emit(EventType.DAILY_SOLICIT_ADVANCED_DINER, diner!);
    }
    await game.run(1);
  }
}

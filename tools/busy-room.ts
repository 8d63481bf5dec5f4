// Runs inside the game's page, for `npm run bench`.
import { game } from '@engine';
import { canvas } from '@engine/canvas';
import type { WebGLRenderer } from 'pixi.js';
import { GameSystem } from '@/framework/game-system';
import { EventType } from '@/game/common/vocabulary';
import { DinerModel } from '@/models/diners/diner-model';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { BareCopy, move } from './bare-copy';
import { type Figure, median, rootOf } from './bench-scenes';

const TURNS = 40;
const FRAMES = 10;

/** What a frame costs in script alone, and until its last pixel is there; beside the same pictures moved by hand. */
export async function measure(guests: number) {
  await fill(guests);
  const times = Array.from({ length: TURNS + 2 }, takeTurn).slice(2);
  const figure = (kind: 'script' | 'picture'): Figure => ({
    ours: median(times.map(({ ours }) => ours[kind])),
    reference: median(times.map(({ reference }) => reference[kind])),
  });
  return { script: figure('script'), picture: figure('picture'), steps: median(times.map(({ ours }) => ours.step)) };
}

/** The game plays some frames, then the copy makes the same moves: whatever else the machine does hits both alike. */
function takeTurn() {
  const renderer = canvas.renderer as WebGLRenderer;
  const stage = rootOf(game.stage.container);
  renderer.render(stage);
  const copy = new BareCopy(stage);
  renderer.render(copy.stage);
  finish(renderer);
  const film: ReturnType<BareCopy['moves']>[] = [];
  const ours = { script: 0, picture: 0, step: 0 };
  for (let frame = 0; frame < FRAMES; frame++) {
    const start = performance.now();
    game.step();
    const stepped = performance.now();
    renderer.render(stage);
    const drawn = performance.now();
    finish(renderer);
    ours.step += (stepped - start) / FRAMES;
    ours.script += (drawn - start) / FRAMES;
    ours.picture += (performance.now() - start) / FRAMES;
    film.push(copy.moves());
  }
  copy.mend();
  const reference = { script: 0, picture: 0 };
  for (const moves of film) {
    const start = performance.now();
    moves.forEach(move);
    renderer.render(copy.stage);
    const drawn = performance.now();
    finish(renderer);
    reference.script += (drawn - start) / FRAMES;
    reference.picture += (performance.now() - start) / FRAMES;
  }
  copy.stage.destroy({ children: true });
  return { ours, reference };
}

const pixel = new Uint8Array(4);

/** Waits for the graphics card, here a slow imitation of one. */
function finish({ gl }: WebGLRenderer): void {
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
}

/** Guests of every kind. Some have ordered and some eat by the time all are there. */
async function fill(guests: number): Promise<void> {
  const count = () => GameSystem.get(ActorManager).getActorsByType(ActorType.Diner).length;
  const kinds = GameSystem.get(DinerModel).getDiners();
  let invited = 0;
  for (let second = 0; second < 20; second++) {
    for (let missing = guests - count(); missing > 0; missing--) {
      Zorv.eventManager.emit(EventType.DAILY_SOLICIT_ADVANCED_DINER, kinds[invited++ % kinds.length]!);
    }
    await game.run(1);
  }
}

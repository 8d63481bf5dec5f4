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
import { median, rootOf } from './bench-scenes';

const TURNS = 60;
/** The first turns are slower: the browser is still compiling. */
const WARM_UP = 15;
const FRAMES = 20;

/** Milliseconds. */
interface Turn {
  ours: number;
  reference: number;
}

/**
 * What a frame costs: its script, beside the same pictures moved by hand, the calls to the graphics card, and the time until the
 * last pixel is there.
 */
export async function measure(guests: number) {
  await fill(guests);
  const renderer = canvas.renderer as WebGLRenderer;
  const { width, height } = renderer;
  const drawCalls = countDrawCalls(renderer);
  const picture = median(Array.from({ length: FRAMES }, () => timeToLastPixel(renderer)));
  // Hardly any pixel is left, so that the script never waits for the graphics card, here a slow imitation of one.
  renderer.resize(16, 16);
  const turns = Array.from({ length: TURNS + WARM_UP }, () => takeTurn(renderer)).slice(WARM_UP);
  renderer.resize(width, height);
  return {
    drawCalls,
    picture,
    script: median(turns.map(({ ours }) => ours)),
    ratio: median(turns.map(({ ours, reference }) => ours / reference)),
  };
}

/** The game plays some frames, then a copy makes the same moves: whatever else the machine does hits both alike. */
function takeTurn(renderer: WebGLRenderer): Turn {
  const stage = rootOf(game.stage.container);
  const ours = timeOfScript(renderer, () => drawFrame(renderer));

  const copy = new BareCopy(stage);
  renderer.render(copy.stage);
  const film = Array.from({ length: FRAMES }, () => {
    drawFrame(renderer);
    return copy.moves();
  });
  copy.mend();
  const reference = timeOfScript(renderer, (frame) => {
    film[frame]!.forEach(move);
    renderer.render(copy.stage);
  });
  copy.stage.destroy({ children: true });
  return { ours, reference };
}

function drawFrame(renderer: WebGLRenderer): void {
  game.step();
  renderer.render(rootOf(game.stage.container));
}

/** Average script time of a frame. */
function timeOfScript(renderer: WebGLRenderer, draw: (frame: number) => void): number {
  let taken = 0;
  for (let frame = 0; frame < FRAMES; frame++) {
    const start = performance.now();
    draw(frame);
    taken += performance.now() - start;
    finish(renderer);
  }
  return taken / FRAMES;
}

function timeToLastPixel(renderer: WebGLRenderer): number {
  const start = performance.now();
  drawFrame(renderer);
  finish(renderer);
  return performance.now() - start;
}

const pixel = new Uint8Array(4);

function finish({ gl }: WebGLRenderer): void {
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
}

/** A frame, on an average of some. */
function countDrawCalls(renderer: WebGLRenderer): number {
  const { gl } = renderer;
  const draw = gl.drawElements;
  let calls = 0;
  gl.drawElements = (...values) => {
    calls++;
    draw.apply(gl, values);
  };
  for (let frame = 0; frame < FRAMES; frame++) drawFrame(renderer);
  gl.drawElements = draw;
  return Math.round(calls / FRAMES);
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

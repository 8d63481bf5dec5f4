/*
 * Puts bubbles on a layer, steps the game and checks where the layout has moved them or whether it
 * hides them. Each test gets a new scene, layer and camera, and a position counts only after a
 * step, because the layout works once a frame.
 */
import { Camera } from '@engine/camera';
import { canvas } from '@engine/canvas';
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { Label } from '@engine/text';
import { viewport } from '@engine/viewport';
import { beforeEach, expect, test } from 'vitest';
import { BubbleType } from '@/framework/world/bubble-manager';
import { BubbleLayout } from './bubble-layout';
import { SpeechPaper } from './speech-paper';

let layer: Node;

beforeEach(() => {
  game.reset();
  viewport.aspect = 9 / 16;
  const eye = new Node();
  game.scene.add(eye);
  const camera = eye.attach(Camera, { halfHeight: 1300 });
  layer = new Node();
  game.scene.add(layer);
  // The layout listens for frames only if it finds a renderer when it is enabled. The empty object
  // is gone again before the first step, so nothing tries to draw with it.
  canvas.renderer = {} as never;
  layer.attach(BubbleLayout, { camera, map: game.scene });
  canvas.renderer = null;
});

function sign(x: number, y = 0): Node {
  const bubble = new Node();
  // Less the margin of 22 by 36, the paper is 100 by 100.
  Object.assign(bubble, { x, y, width: 122, height: 136, BubbleType: BubbleType.Icon });
  layer.add(bubble);
  return bubble;
}

test('the bubbles of one table fan out, and are back above their heads when the others have gone', () => {
  const bubbles = [sign(-117), sign(-52, 56), sign(52, 56), sign(117)];
  game.step();
  const places = bubbles.map(({ x }) => x);
  for (const [index, x] of places.slice(1).entries()) expect(x - places[index]!).toBeGreaterThanOrEqual(95);
  expect(places[0]).toBeGreaterThan(-117 - 51);

  for (const bubble of bubbles.slice(1)) bubble.destroy();
  for (let frame = 0; frame < 120; frame++) game.step();
  expect(places[0]).not.toBeCloseTo(-117, 0);
  expect(bubbles[0]!.x).toBeCloseTo(-117, 0);

  // A position that the layout has not set itself becomes the bubble's new home.
  bubbles[0]!.x = 300;
  game.step();
  expect(bubbles[0]!.x).toBeCloseTo(300, 0);
});

test('speech leans aside for others, for the edge of the view and for the buttons there, and waits unseen where there is no room', () => {
  const text = new Node();
  const paper = new Node();
  Object.assign(paper, { width: 220, height: 38 });
  const speech = (x: number, y = 0) => {
    const bubble = sign(x, y);
    bubble.attach(SpeechPaper, { label: text.attach(Label, { text: '好香啊' }), papers: [paper] });
    return bubble;
  };
  // This sign reaches to x = 50, while a paper 220 wide around 130 would begin at 20. So the paper
  // leans by more than 30, and the tip stays at 130.
  sign(0);
  const beside = speech(130);
  game.step();
  expect([beside.opacity, beside.x, paper.x > 30]).toEqual([255, 130, true]);
  beside.destroy();

  const halfView = 1300 * viewport.aspect;
  const buttons = 200;
  for (const [x, y, edge] of [
    [700, -400, halfView],
    [480, 400, halfView - buttons],
  ] as const) {
    const atEdge = speech(x, y);
    game.step();
    expect([atEdge.opacity, atEdge.x + paper.x + 130 <= edge + 1]).toEqual([255, true]);
    atEdge.destroy();
  }

  for (const x of [450, 550, 650, 750]) sign(x, -410);
  const belowButton = speech(700, -360);
  game.step();
  expect(belowButton.opacity, 'above the others there are buttons').toBe(0);

  // Three rows, each 100 high, fill both heights that speech tries, 0 and 60.
  for (const x of [-200, -100, 100, 200]) for (const y of [0, 60, 120]) sign(x, y);
  const crowded = speech(0);
  game.step();
  expect(crowded.opacity).toBe(0);
});

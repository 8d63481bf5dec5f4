/*
 * Drives tweens by hand through `tickTweens`, so that time passes only in the amounts a test
 * names. Running tweens are shared by the whole module and dropped before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { dropTweens, ease, stopTweens, tickTweens, tween } from './tween';

beforeEach(dropTweens);

test('steps follow each other without losing time', () => {
  const ball = { x: 10, y: 0 };
  const calls: string[] = [];
  tween(ball)
    .to(1, { x: 20 })
    .call(() => calls.push(`at ${ball.x}`))
    .by(1, { x: 10, y: 4 })
    .call(() => calls.push('end'));
  expect(ball.x).toBe(10);
  tickTweens(0.5);
  expect(ball.x).toBe(15);
  // 1.25 s have passed: the first step ends at 1 s with x at 20, and the 0.25 s left over give x
  // 2.5 and y 1.
  tickTweens(0.75);
  expect(ball).toEqual({ x: 22.5, y: 1 });
  tickTweens(2);
  expect(ball).toEqual({ x: 30, y: 4 });
  expect(calls).toEqual(['at 20', 'end']);
});

test('0.3 s and 6 s end together at frame 378', () => {
  let frame = 0;
  let end = 0;
  tween({})
    .wait(0.3)
    .wait(6)
    .call(() => {
      end = frame;
    });
  while (!end && frame < 400) {
    frame++;
    tickTweens(1 / 60);
  }
  // 18 frames and 360 frames. Rounding errors in the summed sixtieths must not cost a frame more.
  expect(end).toBe(378);
});

test('rounds read their start anew; an endless round without time runs once a frame', () => {
  const step = { x: 0 };
  tween(step).by(1, { x: 1 }).repeat(3);
  let calls = 0;
  const endless = tween({})
    .call(() => calls++)
    .repeat();
  // Three ticks use up the three rounds, each adding 1 to the x it finds; the last two change
  // nothing.
  for (let second = 0; second < 5; second++) tickTweens(1);
  expect(step.x).toBe(3);
  expect(calls).toBe(5);
  endless.stop();
  tickTweens(1);
  expect(calls).toBe(5);
});

test('finish runs what is left of the round, stop and a dead target run nothing', () => {
  const door = { x: 0, alive: true };
  const calls: string[] = [];
  const open = () =>
    tween(door)
      .to(1, { x: 5 }, ease.backIn)
      .call(() => calls.push('open'))
      .repeat(2);
  const opening = open();
  tickTweens(0.5);
  opening.finish();
  // The second round of `repeat(2)` is dropped, hence a single 'open'.
  expect([door.x, calls]).toEqual([5, ['open']]);

  open();
  stopTweens(door);
  open();
  door.alive = false;
  tickTweens(9);
  expect(calls).toEqual(['open']);
});

test('every ease starts at 0 and ends at 1', () => {
  for (const [name, curve] of Object.entries(ease)) {
    // The name stands in the array so that a failure tells which curve it was.
    expect([name, curve(0), curve(1)]).toEqual([name, expect.closeTo(0), expect.closeTo(1)]);
  }
});

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { canvas } from './canvas';
import { game } from './game';
import { host } from './host';
import { jsx } from './jsx-runtime';
import { Node } from './node';
import { Skeleton, SkeletonData } from './skeleton';

const heard: string[] = [];
const data = new SkeletonData({
  parts: jsx('node', { children: jsx('node', { name: 'Arm', x: 5, angle: 10 }) }),
  motions: {
    wave: {
      seconds: 0.5,
      pose: (progress, part) => {
        part('Arm').angle += 90 * progress;
      },
      events: { begin: 0, middle: 0.25, end: 0.5 },
    },
    nod: {
      seconds: 1,
      pose: (_, part) => {
        part('Head').y += 1;
      },
    },
  },
});

let skeleton: Skeleton;
function comeIn(): void {
  heard.length = 0;
  const node = new Node('Guest');
  skeleton = node.attach(Skeleton, { data });
  skeleton.onComplete = () => heard.push('complete');
  skeleton.onEvent = (name) => heard.push(name);
  game.scene.add(node);
}
beforeEach(comeIn);
afterEach(() => {
  game.reset();
  canvas.renderer = null;
  vi.restoreAllMocks();
});

const step = (frames: number) => {
  for (let frame = 0; frame < frames; frame++) game.step();
};

test('a motion tells its events once a round and its end, hidden or not', () => {
  skeleton.play('wave', false);
  skeleton.node.active = false;
  // A frame is a sixtieth of a second: 29 end just short of the 0.5 seconds, and the 30th brings
  // the end.
  step(29);
  expect(heard).toEqual(['begin', 'middle']);
  step(60);
  expect(heard).toEqual(['begin', 'middle', 'end', 'complete']);

  heard.length = 0;
  skeleton.motion = 'wave';
  step(60);
  expect(heard.filter((event) => event === 'complete')).toHaveLength(2);
  expect(heard.filter((event) => event === 'middle')).toHaveLength(2);
  skeleton.node.destroy();
  step(60);
  expect(heard.filter((event) => event === 'complete')).toHaveLength(2);
});

test('who begins to listen while a motion goes round hears of its rounds', () => {
  skeleton.onComplete = null;
  skeleton.motion = 'nod';
  // Nobody listens and "nod" has no events, so without a renderer no time passes here. The new
  // listener starts the count from 0, and 120 frames make two rounds.
  step(90);
  skeleton.onComplete = () => heard.push('complete');
  step(120);
  expect(heard).toEqual(['complete', 'complete']);
});

test('one that is unknown is over in the next frame; a listener may start another', () => {
  skeleton.onComplete = () => {
    heard.push(skeleton.motion);
    if (skeleton.motion === 'fly') skeleton.play('wave', false);
  };
  skeleton.play('fly', false);
  expect(heard).toEqual([]);
  step(1);
  expect(heard).toEqual(['fly']);
  // "wave" joined during a frame that runs over a copy of the list, so its first step is in the
  // next one.
  step(30);
  expect(heard).toEqual(['fly', 'begin', 'middle', 'end', 'wave']);
});

test('parts have their rest values before each pose, and what code writes meanwhile is their new rest', () => {
  canvas.renderer = {} as never;
  // Parts are made only with a renderer, so the skeleton from `beforeEach` has none.
  comeIn();
  const arm = skeleton.node.children[0]!.find('Arm')!;
  skeleton.play('wave', false);
  step(15);
  expect(arm.angle).toBeCloseTo(10 + 45);
  arm.x = 7;
  // The angle ends at 10 + 90, not more, because each pose starts from rest. The written 7 differs
  // from the last pose and so becomes the rest.
  step(30);
  expect([arm.x, arm.angle]).toEqual([7, 100]);
  skeleton.motion = '';
  expect([arm.x, arm.angle]).toEqual([7, 10]);
});

test('a missing part is reported once, by name', () => {
  canvas.renderer = {} as never;
  const report = vi.spyOn(host, 'reportError').mockImplementation(() => {});
  skeleton.motion = 'nod';
  // The first frame keeps a substitute node under the name, so the other four find it without a
  // report.
  step(5);
  expect(report.mock.calls).toEqual([[new Error('"Guest" has no part "Head" for its motion "nod"')]]);
});

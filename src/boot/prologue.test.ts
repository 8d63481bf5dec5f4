import { game } from '@engine/game';
import { Skeleton } from '@engine/skeleton';
import { tapOn } from '@engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { EventType } from '@/game/common/vocabulary';
import { Prologue } from './prologue';

const ended = vi.fn();
let prologue: Prologue;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  freshGame();
  ended.mockClear();
  Zorv.eventManager.on(EventType.PROLOGUE_END, ended);
  const node = (await Zorv.resourceManager.instantiateSync('first_entry_bundle://Prefabs/Prologue'))!;
  game.scene.add(node);
  prologue = node.get(Prologue)!;
  game.step();
});

const clip = () => prologue.node.get(Skeleton)!.motion;
const skip = () => tapOn(prologue.skipButton);

async function tellToTheEnd() {
  await game.run(8);
}

test('a tap turns the page once its picture has been told', async () => {
  tapOn(prologue.node);
  expect(clip()).toBe('Prologue1');
  await tellToTheEnd();
  tapOn(prologue.node);
  tapOn(prologue.node);
  expect(clip()).toBe('Prologue2');
});

test('the last picture closes by itself', async () => {
  for (let page = 1; page <= 4; page++) {
    expect(Zorv.storage.get('prologue')).toBeUndefined();
    await tellToTheEnd();
    if (page < 4) tapOn(prologue.node);
  }
  expect([prologue.alive, ended.mock.calls.length, Zorv.storage.get('prologue')]).toEqual([false, 1, 1]);
});

test('skipping turns one page at a time, also when a tap would', async () => {
  await tellToTheEnd();
  skip();
  expect(clip()).toBe('Prologue2');
  skip();
  skip();
  expect([clip(), ended.mock.calls.length]).toEqual(['Prologue4', 0]);
  skip();
  expect([prologue.alive, ended.mock.calls.length]).toEqual([false, 1]);
});

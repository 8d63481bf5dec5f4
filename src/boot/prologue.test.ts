/*
 * Plays the prologue from its real prefab and follows it through the name of the current
 * animation, the end event and the stored mark. Each test gets a fresh game with a prologue in the
 * scene. Time passes only when a test runs the game, so pages can be tapped early or told to the
 * end.
 */
import { game } from '@engine/game';
import { Skeleton } from '@engine/skeleton';
import { tapOn } from '@engine/testing';
import { Label } from '@engine/text';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { I18n } from '@/game/common/i18n';
import { EventType } from '@/game/common/vocabulary';
import { Prologue } from './prologue';

const ended = vi.fn();
let prologue: Prologue;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  freshGame();
  // The mock is shared by all tests, so calls from an earlier one would be counted again.
  ended.mockClear();
  Zorv.eventManager.on(EventType.PROLOGUE_END, ended);
  const node = (await Zorv.resourceManager.instantiateSync('first_entry_bundle://Prefabs/Prologue'))!;
  game.scene.add(node);
  prologue = node.get(Prologue)!;
  game.step();
});

const clip = () => prologue.node.get(Skeleton)!.motion;
/**
 * An empty path taps the prologue itself instead of a button inside it.
 */
const tap = (path: string) => tapOn(path ? prologue.node.find(path)! : prologue.node);
const tellToTheEnd = () => game.run(8);

test.each(['', 'BtnSkip'])('a tap turns one page at a time, whether or not it has been told: "%s"', async (path) => {
  tap(path);
  expect(clip()).toBe('Prologue2');
  // Telling a page to its end does not turn it; the next tap does.
  await tellToTheEnd();
  expect(clip()).toBe('Prologue2');
  tap(path);
  tap(path);
  expect([clip(), ended.mock.calls.length]).toEqual(['Prologue4', 0]);
  // The fourth tap leaves the fourth page, which ends the prologue and sends the event once.
  tap(path);
  expect([prologue.alive, ended.mock.calls.length]).toEqual([false, 1]);
});

test('the last picture closes by itself', async () => {
  for (let page = 1; page <= 4; page++) {
    // The mark must be missing until the last page is over.
    expect(Zorv.storage.get('prologue')).toBeUndefined();
    await tellToTheEnd();
    // Three taps lead to page 4, which gets none and has to close unaided.
    if (page < 4) tap('');
  }
  expect([prologue.alive, ended.mock.calls.length, Zorv.storage.get('prologue')]).toEqual([false, 1, 1]);
});

test.each([
  ['zh', '做点喜欢的事情'],
  ['en', 'And do what I love.'],
])('the story is told in the language of the player: %s', async (language, lastLine) => {
  // The language is set before a second prologue is created, since the one from the setup was made
  // without it.
  I18n.setLanguage(language);
  const node = (await Zorv.resourceManager.instantiateSync('first_entry_bundle://Prefabs/Prologue'))!;
  game.scene.add(node);
  expect(node.find('Line31')!.get(Label)!.text).toBe(lastLine);
});

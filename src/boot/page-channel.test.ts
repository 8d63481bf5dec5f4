/*
 * Plays the page channel's simulated video in a fresh game and checks which of the two callbacks
 * hears of its end. The video is started before each test, which then moves the game's time.
 */
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { tapOn } from '@engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { PageChannel } from './page-channel';

const [onOk, onFail] = [vi.fn(), vi.fn()];
/**
 * Searched anew at each call, so it gives undefined once the video has gone.
 */
const video = () => game.scene.find('Canvas/SimulatedVideo');

beforeEach(async () => {
  vi.clearAllMocks();
  freshGame();
  // The channel adds its video to this node, so it must exist first.
  game.scene.add(new Node('Canvas'));
  await new PageChannel().showRewardedVideoAd(onOk, onFail);
});

test('a video takes its fifteen seconds, then it has been watched', async () => {
  await game.run(14.9);
  expect([video()!.running, onOk.mock.calls]).toEqual([true, []]);
  await game.run(0.2);
  expect([video(), onOk.mock.calls, onFail.mock.calls]).toEqual([undefined, [[1]], []]);
});

test('who leaves early has not watched it', async () => {
  await game.run(3);
  tapOn(video()!.find('BtnLeave')!);
  // Three and fifteen seconds make eighteen, past the full length, so a late `onOk` would show up.
  await game.run(15);
  expect([video(), onOk.mock.calls, onFail.mock.calls]).toEqual([undefined, [], [[]]]);
});

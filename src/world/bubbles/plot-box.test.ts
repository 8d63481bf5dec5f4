/*
 * Reads a story in an opened restaurant and follows the box that it leaves behind, from the
 * countdown to the reward. The prompt is replaced by a spy: its second and third arguments show
 * what the player is asked for, and its fourth is the confirmation, which the tests call
 * themselves. The stored expiry time outlives the box, so it serves both to shorten the wait and
 * to check what remains afterwards.
 */
import { game } from '@engine/game';
import { Skeleton } from '@engine/skeleton';
import { tapOn } from '@engine/testing';
import { Label } from '@engine/text';
import { openRestaurant } from '@test/fixtures/restaurant';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { CostType } from '@/game/common/cost-type';
import { player } from '@/game/common/player';
import { EventType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { StoryType } from '@/models/stories/story-data';
import { PromptUtil } from '@/services/prompt-util';
import { PathfindingManager } from '@/world/map/pathfinding-manager';
import { BubbleManager } from './bubble-manager';

const PIP = 20;
const STORY = 2001;
const CHEST = { width: 130, height: 130 };

/**
 * Looked up anew at each call, because boxes are destroyed and made again during a test. Once the
 * box is gone this gives undefined, and `clock` and `motion` would throw.
 */
const box = () => GameSystem.get(BubbleManager).layer!.children.find(({ boxInfo }) => boxInfo);
const clock = () => box()!.search(Label)!;
const motion = () => box()!.search(Skeleton)!.motion;

/** Pip's first story, read to its end. */
async function readStory() {
  const session = await openRestaurant({ dishes: [56, 1, 7, 40] });
  await NetRequest.getInstance().reqGetPlotReward(PIP, StoryType.Diner, STORY);
  await game.run(0.1);
  return session;
}

test('the box of a story takes a video until its time is up, and is there until it has paid', async () => {
  const prompt = vi.spyOn(PromptUtil, 'showBoxResNotEnough').mockReturnValue();
  await readStory();
  const { BoxCd, ID } = Configs.get('PlotBox', 1)!;
  const key = `PlotBoxExpireTime${ID}`;
  expect([clock().text, motion()]).toEqual(['00:10:00', 'show_TV']);
  const hasCard = vi.spyOn(player.rewardedVideos, 'hasCard').mockReturnValue(true);
  await game.run(1);
  expect(motion(), 'whoever is spared the video does not see its sign').toBe('show_card');
  hasCard.mockRestore();
  tapOn(box()!);
  expect(prompt.mock.calls[0]!.slice(1, 3)).toEqual([0, 'ADPlotBoxRewards']);

  // Moves the end to 3 seconds after the box was made. About 1.1 seconds have passed and 1.1 more
  // follow, so some 0.8 are left, shown as 00:00:01; another second ends the wait.
  Zorv.storage.set(key, Zorv.storage.get(key) - BoxCd + 3);
  await game.run(1.1);
  expect(clock().text).toBe('00:00:01');
  await game.run(1);
  expect([clock().node.active, motion()]).toEqual([false, 'show']);
  tapOn(box()!);
  expect(prompt.mock.calls[1]!.slice(1, 3)).toEqual([null, '']);

  const confirm = prompt.mock.calls[1]![3];
  // Only the first request fails; later ones reach the real method again.
  const ask = vi.spyOn(NetRequest.getInstance(), 'reqGetPlotReward').mockResolvedValueOnce(null);
  confirm();
  await game.run(0.1);
  expect(box()).toBeDefined();
  // Two confirmations in a row make one request, which with the failed one gives the 2 calls
  // expected below.
  confirm();
  confirm();
  await game.run(0.1);
  expect([ask.mock.calls.length, box(), Zorv.storage.get(key)]).toEqual([2, undefined, undefined]);
});

test('a video opens the box for good, even if the answer is lost and the game starts again', async () => {
  const prompt = vi.spyOn(PromptUtil, 'showBoxResNotEnough').mockReturnValue();
  await readStory();
  // Copied before the video, so the box made from it later cannot learn from these fields that it
  // has been opened.
  const record = { ...box()!.boxInfo! };
  tapOn(box()!);
  vi.spyOn(NetRequest.getInstance(), 'reqGetPlotReward').mockResolvedValueOnce(null);
  prompt.mock.lastCall![3]();
  await game.run(0.1);
  expect([clock().node.active, motion()]).toEqual([false, 'show']);

  box()!.destroy();
  Zorv.eventManager.emit(EventType.CREATE_PLOT_BOX, record, record.boxCfg.BoxScene);
  await game.run(0.1);
  tapOn(box()!);
  expect(prompt.mock.lastCall!.slice(1, 3)).toEqual([null, '']);
});

test('a video that has opened a box counts as watched', async () => {
  const prompt = vi.spyOn(PromptUtil, 'showBoxResNotEnough').mockReturnValue();
  const session = await readStory();
  tapOn(box()!);
  prompt.mock.lastCall![3](CostType.VIDEO);
  await game.run(0.1);
  expect([box(), session.player.ever.videos]).toEqual([undefined, 1]);
});

test('no box hides a chair', async () => {
  await openRestaurant();
  const paths = GameSystem.get(PathfindingManager);
  const chairs = (Configs.get('Furniture') ?? []).flatMap(({ ID, Room, SeatPoints }) =>
    SeatPoints.map(([x, y]) => ({ ID, ...paths.gridToWorld(Room, x, y) })),
  );
  // A chest stands centred on its location. One at (100, 200) covers a chair at (150, 300), which
  // is 50 aside and 100 up, but not one at (170, 300), as 70 is more than half its width.
  const hidden = (Configs.get('PlotBox') ?? []).flatMap(({ ID, BoxLocation: [left = 0, bottom = 0] }) =>
    chairs
      .filter(({ x, y }) => Math.abs(x - left) < CHEST.width / 2 && y > bottom && y < bottom + CHEST.height)
      .map((chair) => `box ${ID}, table ${chair.ID}`),
  );
  expect(hidden).toEqual([]);
});

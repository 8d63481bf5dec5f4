/*
 * Plays StoryModel against a test server, from a closed story to a taken box, and checks the red
 * dots on the way. Player data is changed on the server first and reaches the models with the next
 * login. Read and box states arrive with the plot requests.
 */
import { heard, logIn, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { EventType, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import { StoryType } from './story-data';
import { StoryModel } from './story-model';

test('a story opens with the level of its employee, leaves a box once read, and the box can be taken', async () => {
  const first = await logIn();
  // Needs an employee whose first story has a box, or the second half of the test would have
  // nothing to announce.
  const owner = Configs.get('Staff')!.find(({ Plot }) => Configs.get('Plot', Plot[0] ?? 0)?.BoxId)!;
  const storyId = owner.Plot[0]!;
  const { UnlockNum, BoxId } = Configs.get('Plot', storyId)!;
  first.player.employees[0]!.staffId = owner.ID;
  // One level short keeps the story closed; nobody has staff id 404, which must give false too.
  first.player.employees[0]!.level = UnlockNum - 1;
  await logIn({ server: first.server });
  const isOpen = () => GameSystem.get(StoryModel).isUnlockStaffStory(owner.ID, storyId);
  expect([isOpen(), GameSystem.get(StoryModel).isUnlockStaffStory(404, storyId)]).toEqual([false, false]);

  first.player.employees[0]!.level = UnlockNum;
  const { net } = await logIn({ server: first.server });
  await net.reqGetPlotInfo(0, 0);
  expect([isOpen(), redDot(RedDotNames.STAFF_DININGCAR_STORY)]).toEqual([true, true]);

  const [stories, boxes] = [heard(EventType.STORY_UPDATE), heard(EventType.CREATE_PLOT_BOX)];
  await net.reqGetPlotReward(owner.ID, StoryType.Staff, storyId);
  // Asking again repeats the story as read with its box still waiting. The model remembers the box
  // by story id, so it is announced once.
  await net.reqGetPlotInfo(0, 0);
  const boxCfg = Configs.get('PlotBox', BoxId)!;
  expect(boxes).toEqual([
    [{ roleId: owner.ID, type: StoryType.Staff, storyId, boxCfg, lookAd: true }, boxCfg.BoxScene],
  ]);
  expect(redDot(RedDotNames.STAFF_DININGCAR_STORY)).toBe(false);
  expect(stories.length).toBeGreaterThan(1);

  // With true the box itself is taken. The story then no longer qualifies for a box, so the count
  // below stays at one.
  await net.reqGetPlotReward(owner.ID, StoryType.Staff, storyId, true);
  const [story] = GameSystem.get(StoryModel).getStorys([storyId], StoryType.Staff, owner.ID);
  expect(story).toMatchObject({ isDeleteBox: true, canCreateBox: false });
  expect(boxes).toHaveLength(1);
});

test('the dish that opens a story calls for its reader', async () => {
  const [first, second] = Configs.get('Customer', 20)!.FavoriteRecipe as [number, number];
  const dish = (id: number) => ({ id, level: 1, exp: 0, sales: 0, unlockReward: true });
  const game = await logIn();
  game.player.diners = [{ id: 20, level: 0, exp: 0 }];
  game.player.dishes = [dish(first)];
  const { net } = await logIn({ server: game.server });
  // This must come before the new dish: events refresh the dots only once the model holds stories
  // from a plot reply.
  await net.reqGetPlotInfo(0, 0);
  expect(redDot(RedDotNames.DINER_GENERAL_STORY)).toBe(false);
  // No plot reply follows here, so the dot has to light up through the events that StoryModel
  // listens to.
  await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: { cookbookInfos: [dish(second)] } });
  expect(redDot(RedDotNames.DINER_GENERAL_STORY)).toBe(true);
});

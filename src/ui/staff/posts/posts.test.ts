/*
 * Tests the window of posts on a running main screen: the order of the posts, where a press on
 * each kind leads, and how staff news and tabs change the open list. The helpers read the list
 * anew at each call, because its items are replaced during the tests.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, RoomType, UIName } from '@/game/common/vocabulary';
import type { StaffSlotData } from '@/models/staff/staff-slot-data';
import { StoryData, StoryType } from '@/models/stories/story-data';
import { StoryModel } from '@/models/stories/story-model';

const posts = () => viewOf(UIName.STAFF).child<UIList<StaffSlotData>>('List')!;
/**
 * The lock is checked first, so a locked post counts as locked even though nobody has it.
 */
const states = () => posts().items.map((slot) => (!slot.isUnlock() ? 'locked' : slot.isEmpty() ? 'free' : 'taken'));

test('free posts come first, those taken follow; each leads on', async () => {
  await openMainScreen({
    change: (player) => Object.assign(player, { level: 4, mainTask: { id: 36, progress: 0, status: 0 } }),
  });
  // Asks for tab 1, the barbecue; the window is expected to turn to tab 0 instead.
  await Zorv.uiManager.show(UIName.STAFF, 1);
  // Nobody is missing at the closed barbecue, but somebody is in the dining car.
  expect(viewOf(UIName.STAFF).controller('TabHeaderCtrl')!.page).toBe(0);
  expect(posts().items[0]!.baseCfg.Room).toBe(RoomType.KITCHEN);
  const order = states();
  // The position in the string serves as rank: free 0, taken 5, locked 11. Sorting is stable, so
  // only the order of the groups is compared, not the order within them.
  expect(order).toEqual([...order].sort((a, b) => 'free taken locked'.indexOf(a) - 'free taken locked'.indexOf(b)));
  // All three kinds have to occur, or the check of their order would say little.
  expect(new Set(order)).toEqual(new Set(['free', 'taken', 'locked']));

  await game.run(0.6);
  // From here on nothing really opens, so the list stays in front for the next press.
  const opened = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  const press = (state: 'free' | 'taken' | 'locked') => {
    posts().scrollTo(states().indexOf(state));
    tapOn(posts().cellAt(states().indexOf(state))!.node);
  };
  press('free');
  expect(opened).toHaveBeenLastCalledWith(UIName.STAFF_RESUME);
  press('taken');
  expect(opened).toHaveBeenLastCalledWith(UIName.STAFF_UPGRADE, posts().items[states().indexOf('taken')]!.staff);
  // It waits for somebody to be hired, and says so.
  press('locked');
  // Still the two calls from the free and the taken post; the locked one added none.
  expect(opened).toHaveBeenCalledTimes(2);
});

test('another tab shows another room, and news about the staff reaches the open list', async () => {
  await openMainScreen();
  await Zorv.uiManager.show(UIName.STAFF);
  const cell = () => posts().cellAt(states().indexOf('taken'))!.child<UIText>('lbName')!.text;
  const { staff } = posts().items[states().indexOf('taken')]!;
  // Changes the name without any event, so the cell still shows the old one until the event below.
  Object.defineProperty(staff!, 'name', { value: 'KEY_JOB_07' });
  const before = cell();
  Zorv.eventManager.emit(EventType.UPDATE_STAFFS);
  expect(cell()).not.toBe(before);

  const hasNews = vi.spyOn(GameSystem.get(StoryModel), 'getStaffStoryRedDot');
  const isCalling = () => posts().cellAt(states().indexOf('taken'))!.child('redDot')!.visible;
  // First true, then false, to see the dot appear and also go away again.
  for (const isUnread of [true, false]) {
    hasNews.mockReturnValue(isUnread);
    Zorv.eventManager.emit(EventType.STORY_UPDATE, new StoryData(1, StoryType.Staff, staff!.id));
    expect(isCalling()).toBe(isUnread);
  }
  await tap(UIName.STAFF, 'tabBBQ');
  // Every post now has to belong to the barbecue, so none of the former room may remain.
  expect(posts().items.every(({ baseCfg }) => baseCfg.Room === RoomType.BBQ)).toBe(true);
});

/*
 * Checks the links of tasks from two sides. For main tasks it performs each jump of the table and
 * listens for a complaint; for event and daily tasks it asks whether the target is within reach of
 * a restaurant of a given level. The first test replaces the showing of windows, so a jump goes as
 * far as its decision and opens nothing.
 */
import { furnishPlayer } from '@server/furnished-player';
import { eventTasks } from '@server/rules/events';
import { expect, test, vi } from 'vitest';
import { windows } from '@/boot/windows';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { ActivityId } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { FuncModel } from '@/models/functions/func-model';
import { JumpUtil } from '@/ui/jump-util';
import { isTaskInReach } from '@/ui/tasks/go-to-task';
import { logIn } from './fixtures/logged-in';

test('main tasks lead only to doors that open', async () => {
  await logIn({ start: freshGame });
  for (const row of windows()) Zorv.uiManager.add(...row);
  vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  // Main tasks are judged as if every function were unlocked, so that a level still too low does
  // not make a door look closed.
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFuncTips').mockReturnValue(true);
  const complain = vi.spyOn(messages, 'toast').mockReturnValue();
  // A link is closed if jumping along it raises a toast. Earlier calls are cleared first, or one
  // closed link would condemn all after it.
  const isClosed = (link: string) => {
    complain.mockClear();
    JumpUtil.jump(link);
    return complain.mock.calls.length > 0;
  };
  // Keeps only the part before the first dot, so Door.1 and Door.2 would be reported once, as
  // Door.
  const closed = new Set(Configs.get('Task')!.flatMap(({ Jump }) => (isClosed(Jump) ? Jump.split('.')[0]! : [])));
  expect([...closed]).toEqual([]);
});

/** Within the event itself. */
const OWN_PAGE = /switch|^NewYearActivity/;

test.each([4, 5, 8, 16, 27])('other tasks lead a restaurant of level %i only where it can go', async (level) => {
  const { player, server } = await logIn({ start: freshGame });
  const links = server.change(player, (turn) => {
    furnishPlayer(turn, level);
    // A numeric enum lists its names among its values as well; only the numbers are ids.
    const events = Object.values(ActivityId).filter((id) => typeof id === 'number');
    const tasks = events.flatMap((event) => eventTasks(turn, event));
    return tasks.map(({ id }) => turn.row('NewEventTasks', id).Jump).filter((link) => !OWN_PAGE.test(link));
  });
  // Logs in again on the same server, so that the client judges reach by the level just furnished.
  const { net } = await logIn({ start: freshGame, server });
  const daily = (await net.reqOtherTaskGetPageData(2))?.taskList ?? [];
  // Tasks without a link add nothing.
  links.push(...daily.flatMap(({ id }) => Configs.get('DailyTasks', id)!.Jump || []));
  // An empty list would pass the next check, so there must be at least eight links.
  expect(links.length).toBeGreaterThan(7);
  expect(links.filter((link) => !isTaskInReach(link))).toEqual([]);
});

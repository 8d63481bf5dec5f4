/*
 * Compares what the server still keeps closed with the windows the client has registered. The
 * first test runs nothing: it pairs functions with windows, taken from the gates and from a table
 * of other entrances, and looks for a registered window whose function is still listed as
 * unreleased. The second logs in, registers the windows, makes functions look unlocked and follows
 * the link of each task, taking a toast as the sign of a closed door.
 */
import { expect, test, vi } from 'vitest';
import { windows } from '@/boot/windows';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { FuncId, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { FuncModel } from '@/models/functions/func-model';
import { JumpUtil } from '@/ui/jump-util';
import { gates } from '@/ui/main-screen/function-gates';
import { unreleased, unreleasedPlaces } from '../server/rules/functions';
import { logIn } from './fixtures/logged-in';

/** Functions that are reached from elsewhere than the main screen. */
const doors: [FuncId, UIName][] = [
  [FuncId.LUCKY_CAT, UIName.OFFLINE_REVENUE],
  [FuncId.PARCEL, UIName.PARCEL],
  [FuncId.LOVE_COIN_SHOP, UIName.SHOP],
  [FuncId.CLOVER_SHOP, UIName.SHOP],
  [FuncId.GARDEN_VALUE, UIName.GARDEN_WISH],
  [FuncId.PET_BOX, UIName.PET_MAIN],
  [FuncId.BBQ_STUDY, UIName.RESEARCH],
  [FuncId.PERFORM, UIName.PERFORM],
  [FuncId.CHESSBOARD, UIName.RESEARCH_CHESSBOARD],
  [FuncId.DISH_UPGRADE, UIName.DISH],
  [FuncId.INSPIRATION, UIName.DISH_INSPIRATION],
  [FuncId.LUCKY_GAME, UIName.GAME_CONSOLE],
  [FuncId.MIX_GAME, UIName.MIX_GAME],
];

test('the server opens each function as soon as its window is there', () => {
  const released = new Set(windows().map(([name]) => name));
  // A gate without an event of its own is paired by its func.
  const buttons = Object.values(gates).map(({ func, event = func, window }): [FuncId, UIName] => [event, window]);
  const forgotten = [...buttons, ...doors].filter(
    ([func, window]) => released.has(window) && unreleased.includes(func),
  );
  expect(forgotten.map(([func]) => `server/functions.ts still closes ${FuncId[func]}`)).toEqual([]);
});

test('main tasks lead only to doors that open, and to all of these', async () => {
  await logIn({ start: freshGame });
  for (const row of windows()) Zorv.uiManager.add(...row);
  vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFuncTips').mockReturnValue(true);
  const complain = vi.spyOn(messages, 'toast').mockReturnValue();
  // The spy is shared by all links, so it is cleared before each jump; otherwise one closed door
  // would make every later one look closed.
  const isClosed = (link: string) => {
    complain.mockClear();
    JumpUtil.jump(link);
    return complain.mock.calls.length > 0;
  };
  // Only the part before the first dot counts: 'A.1' and 'A.2' both give 'A', and the set keeps it
  // once.
  const closed = new Set(Configs.get('Task')!.flatMap(({ Jump }) => (isClosed(Jump) ? Jump.split('.')[0]! : [])));
  expect([...closed].sort(), 'unreleasedPlaces in server/rules/functions.ts').toEqual(unreleasedPlaces);
});

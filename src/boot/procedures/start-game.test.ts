/*
 * Checks which windows a start opens, and in what order, by reading the calls that the logged-in
 * fixture records. The first test starts the game three times per row, for the common start and
 * the one with a feed. The second calls the offers directly, while functions open, the clock
 * advances and the player puts offers off.
 */
import { host } from '@engine/host';
import type { SteppedClock } from '@engine/testing';
import { logIn, openFunctions, pass } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import type { WindowCall } from '@/framework/testing';
import { ChannelManager } from '@/game/channel/channel-manager';
import { UIName } from '@/game/common/vocabulary';
import { OfflineRevenueModel } from '@/models/offline-revenue/offline-revenue-model';
import { ProcedureDouyinStartGame } from './procedure-douyin-start-game';
import { ProcedureStartGame } from './procedure-start-game';

vi.mock('@/game/widgets/waiting-for-next', () => ({ WaitingForNext: { show: () => {}, close: () => {} } }));

/** Length of a season. */
const FORTNIGHT = 14 * 24 * 3600_000;

const restaurant = ['show', UIName.RESTAURANT];
/**
 * The filter for withoutNews compares by identity, so the rows must use this very array and not an
 * equal one.
 */
const notice = ['push', UIName.NOTICE];
const revenue = ['push', UIName.OFFLINE_REVENUE];

/** Windows are also asked for to be prepared. */
const opened = (windows: WindowCall[]) => windows.filter(([operation]) => operation === 'show' || operation === 'push');

// The number in a feed row is the option's place in the list of pages, counted from 0:
// "lucky_wheel" is 2, "offline_rewards" is 4. A feed page replaces the notice, and the last one
// the revenue window, too.
test.each([
  [ProcedureStartGame, '', [restaurant, notice, revenue]],
  [ProcedureDouyinStartGame, '', [restaurant, notice, revenue]],
  [ProcedureDouyinStartGame, 'lucky_wheel', [restaurant, ['show', UIName.DOUYIN_FEED, 2], revenue]],
  [ProcedureDouyinStartGame, 'offline_rewards', [restaurant, ['show', UIName.DOUYIN_FEED, 4]]],
])('%o opens what suits the start from "%s"', async (Procedure, feed, expected) => {
  const { windows } = await logIn();
  const pushBGM = vi.fn();
  Object.assign(Zorv, { audioManager: { pushBGM } });
  vi.spyOn(ChannelManager.prototype, 'getFeedOptions').mockReturnValue(feed);
  // The revenue window opens only for an amount above 0.
  GameSystem.get(OfflineRevenueModel).offlineRevenue = 500;

  const start = async (hasFiles = true) => {
    // Emptied in place, because the fixture goes on recording into the same array.
    windows.length = 0;
    Zorv.uiManager.prepare = async () => hasFiles;
    new Procedure(Zorv.procedureManager).onEnter();
    // Leaves the queued tasks time to run, with their pauses of half a second.
    await pass(3);
    return opened(windows);
  };
  const withoutNews = expected.filter((call) => call !== notice);
  // The order of the three starts matters. The first cannot prepare the notice window and so
  // stores nothing, the second shows the notices and stores them, and the third finds their ids
  // known.
  expect(await start(false), 'without their files').toEqual(withoutNews);
  expect(await start()).toEqual(expected);
  expect(pushBGM).toHaveBeenCalledWith('bgm', 1, 1);
  expect(await start(), 'when the notices are old').toEqual(withoutNews);
});

test('what a start could offer waits until its function opens, and as long as the player has put it off', async () => {
  const offers = (windows: WindowCall[]) => {
    windows.length = 0;
    const start = new ProcedureStartGame(Zorv.procedureManager);
    start.showGemPassPop();
    start.showEntrySummer();
    start.showEntrySakura();
    return windows.map(([, name]) => name);
  };
  const newcomer = await logIn();
  await pass(2);
  // The functions are still closed, so none of the three offers opens.
  expect(offers(newcomer.windows)).toEqual([]);

  openFunctions(newcomer.player);
  // Logging in again on the same server keeps the player whose functions have just been opened.
  const comeBack = async () => {
    const { windows } = await logIn({ server: newcomer.server });
    await pass(2);
    return windows;
  };
  expect(offers(await comeBack())).toEqual([UIName.GEM_PASS_POP, UIName.ENTRY_SAKURA]);
  // Two weeks later the summer activity has taken the place of the other one.
  (host.clock as SteppedClock).advance(FORTNIGHT);
  const windows = await comeBack();
  expect(offers(windows)).toEqual([UIName.GEM_PASS_POP, UIName.ENTRY_SUMMER]);
  // This entry puts the summer offer off until the stored time; the gem pass does not depend on
  // it.
  Zorv.storage.set('Tomorrow3AMTimestamp', Zorv.Utility.getTomorrow3AM().getTime());
  expect(offers(windows)).toEqual([UIName.GEM_PASS_POP]);
});

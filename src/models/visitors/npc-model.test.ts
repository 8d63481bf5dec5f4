/*
 * Runs the model inside a logged-in game, where time and taps are fed in by hand. A visitor is
 * invited by `onUpdate` or `onClickBubble`, collected once through `ids`, and may come again only
 * after `reset`. `ids` empties the room's list as it reads it, so the order of calls in an
 * expectation matters.
 */
import { host } from '@engine/host';
import type { SteppedClock } from '@engine/testing';
import { logIn } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { NpcId, RoomType } from '@/game/common/vocabulary';
import { NpcModel } from './npc-model';

const { KITCHEN, BBQ } = RoomType;
const npcs = () => GameSystem.get(NpcModel);
const ids = (room: RoomType) =>
  npcs()
    .getCreateNpcList(room)
    .map(({ id }) => id);
const tap = (times: number) => {
  for (let tapped = 0; tapped < times; tapped++) npcs().onClickBubble();
};

/**
 * The level is set in a first game; the second login uses the same server, so the models under
 * test start from its reply to ENTER_GAME.
 */
async function atLevel(level: number) {
  const game = await logIn();
  game.player.level = level;
  return logIn({ server: game.server });
}

test('a visitor comes after its time, and again only once it has left', async () => {
  await atLevel(2);
  const [seconds] = Configs.get('Npc', NpcId.MAMMON)!.ShowTime;
  npcs().onUpdate(seconds! - 1);
  expect(ids(KITCHEN)).toEqual([]);
  npcs().onUpdate(1);
  // Asking for the barbecue first shows that the wrong room leaves the arrival in place. The
  // second question about the kitchen finds nothing, as the first took it.
  expect([ids(BBQ), ids(KITCHEN), ids(KITCHEN)]).toEqual([[], [NpcId.MAMMON], []]);
  npcs().onUpdate(seconds!);
  expect(ids(KITCHEN)).toEqual([]);
  npcs().getNpcById(NpcId.MAMMON)!.reset();
  npcs().onUpdate(seconds!);
  expect(ids(KITCHEN)).toEqual([NpcId.MAMMON]);
});

test('another comes after many taps, into a room that is open', async () => {
  await atLevel(4);
  const frog = npcs().getNpcById(NpcId.HAPPY_FROG)!;
  const taps = frog.baseCfg.ShowTime[1]!;
  // Play time alone does not bring the frog. Reading the list below also removes those who did
  // come, and as they are not reset, they stay out of the later lists.
  npcs().onUpdate(1e6);
  expect(ids(KITCHEN)).not.toContain(frog.id);
  for (let visit = 0; visit < 8; visit++) {
    tap(taps);
    expect([ids(KITCHEN), ids(BBQ)]).toEqual([[frog.id], []]);
    frog.reset();
  }
});

test('with the barbecue open, chance picks the room', async () => {
  await atLevel(9);
  const frog = npcs().getNpcById(NpcId.HAPPY_FROG)!;
  const rooms = new Set<RoomType>();
  for (let visit = 0; visit < 20; visit++) {
    tap(frog.baseCfg.ShowTime[1]!);
    rooms.add(frog.roomType);
    const path = frog.roomType === BBQ ? frog.baseCfg.BBQWalkPoint : frog.baseCfg.MainWalkPoint;
    expect(frog.walkPoints).toEqual(path.map(([x, y]) => ({ x, y })));
    frog.reset();
  }
  expect(rooms).toEqual(new Set([KITCHEN, BBQ]));
});

test('nobody comes whose rewards of the day are used up', async () => {
  const { server } = await atLevel(2);
  const { DayMaxCount, ShowTime, ClickNum } = Configs.get('Npc', NpcId.MAMMON)!;
  const { net } = await logIn({ server });
  (host.clock as SteppedClock).advance(ShowTime[0]! * 1000);
  await net.reqSpecailAward(NpcId.MAMMON, ClickNum, 0, -1);
  await logIn({ server });
  // Starts at 1, as the login has brought the award above from the server. With a limit of 3,
  // rounds 1 and 2 still find room, then the count is 3.
  for (let taken = 1; taken < DayMaxCount; taken++) {
    expect(npcs().isMaxDrawnRewardCount(NpcId.MAMMON)).toBe(false);
    npcs().addNpcDrawnRewardCount(NpcId.MAMMON);
  }
  expect(npcs().isMaxDrawnRewardCount(NpcId.MAMMON)).toBe(true);
  npcs().onUpdate(ShowTime[0]!);
  expect(ids(KITCHEN)).toEqual([]);
});

test('whoever has given all for today comes again when the day of the server begins', async () => {
  const { net } = await atLevel(2);
  const { ClickNum, DayMaxCount, ShowTime } = Configs.get('Npc', NpcId.MAMMON)!;
  for (let visit = 0; visit < DayMaxCount; visit++) {
    (host.clock as SteppedClock).advance(ShowTime[0]! * 1000);
    await net.reqSpecailAward(NpcId.MAMMON, ClickNum, 0, 0);
    npcs().addNpcDrawnRewardCount(NpcId.MAMMON);
  }
  await net.onTickHeartbeat();
  expect(npcs().isMaxDrawnRewardCount(NpcId.MAMMON)).toBe(true);
  (host.clock as SteppedClock).advance(16 * 3600_000);
  // The counts in this reply replace those kept locally, so no new login is needed.
  await net.onTickHeartbeat();
  npcs().onUpdate(ShowTime[0]!);
  expect(ids(KITCHEN)).toEqual([NpcId.MAMMON]);
});

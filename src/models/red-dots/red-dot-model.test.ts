/*
 * Checks red dots from the outside: replies, room changes and passing time go in, and the state of
 * named dots is read back. Several tests log in once to get a player, change that player on the
 * server, and log in again with the same server so that the models start from the changed data.
 */
import { logIn, openFunctions, pass, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import { EventType, ItemId, NetHttpApi, RedDotNames, RoomType } from '@/game/common/vocabulary';
import { GameMapRedDotModel } from './game-map-red-dot-model';

const { MENU, MENU_MAIL, GAME_MAP_DININGCAR, GAME_MAP_BBQ, GAME_MAP_GARDEN } = RedDotNames;

test('a parent shows what its children show last', async () => {
  await logIn();
  const cases: [points: object[], menu: boolean, mail: boolean][] = [
    [[{ key: 9, value: 1 }], true, true],
    [[{ key: 1000, value: 1 }], false, false],
    [
      [
        { key: '9', value: 2 },
        { key: 4242, value: 1 },
      ],
      true,
      true,
    ],
  ];
  // The cases share one log-in and build on each other: the second starts with both dots on and so
  // proves that they go off. The third shows that a key may also come as a string, and that an
  // entry with another key beside it does no harm.
  for (const [redPoints, menu, mail] of cases) {
    await receive(NetHttpApi.GET_RED_POINT, { redPoints });
    expect([redDot(MENU), redDot(MENU_MAIL)]).toEqual([menu, mail]);
  }
});

test('dots that have settled stay as they are when the server is asked again', async () => {
  const game = await logIn();
  Object.assign(game.player, { level: 9, mainTask: { id: 100, progress: 0, status: 0 }, studyScore: 50 });
  game.player.inspiration.fillingSince -= 3600;
  Object.assign(game.player.bag, { [ItemId.GEM]: 1e4, [ItemId.INSPIRATION]: 1e5, 74001: 1, 75001: 1 });
  game.player.travel = { arrival: 0, destination: 1, rewards: [] };
  game.player.sign.states[0] = 1;
  const { net } = await logIn({ server: game.server });
  await pass(5);
  await net.reqIllustrationGetInfo();
  await net.reqGetWechatGameClubPageData();
  await pass(30);
  const shown = () => Object.values(RedDotNames).filter((name) => !name.startsWith('story') && redDot(name));
  const settled = shown();
  // Without this, the test would also pass if no dot had come on at all.
  expect(settled).toEqual(expect.arrayContaining([RedDotNames.TRAVEL, RedDotNames.ILLSUT, RedDotNames.COLLECTIBLE]));
  // Looking after every second also catches a dot that goes off and comes back between two
  // requests.
  for (let second = 0; second < 31; second++) {
    await pass(1);
    expect(shown(), `second ${second}`).toEqual(settled);
  }
});

test('other rooms call the player, but not soon after a visit', async () => {
  const game = await logIn();
  Object.assign(game.player, { level: 9, mainTask: { id: 100, progress: 0, status: 0 } });
  await logIn({ server: game.server });
  const dots = () => [GAME_MAP_DININGCAR, GAME_MAP_BBQ, GAME_MAP_GARDEN].map(redDot);
  const enter = (room: RoomType) => Zorv.eventManager.emit(EventType.CLOUDS_OPEN, room);
  const away = (seconds: number) => GameSystem.get(GameMapRedDotModel).onUpdate(seconds);
  await pass(0.6);
  expect(dots()).toEqual([false, true, true]);
  // The first opening is only counted; the second makes the kitchen the room being visited.
  for (let times = 0; times < 2; times++) enter(RoomType.KITCHEN);
  expect(dots()).toEqual([false, true, true]);

  // Time spent in the kitchen is not time away from it, so even this long wait leaves its dot off
  // on arrival in the garden.
  away(1e6);
  enter(RoomType.GARDEN);
  expect(dots()).toEqual([false, true, false]);
  away(GameConfigUtil.gameMapRedDotCheckInterval - 1);
  // The short return starts the kitchen's absence again from 0. If the earlier time still counted,
  // the next wait would already release the dot.
  enter(RoomType.KITCHEN);
  enter(RoomType.GARDEN);
  away(GameConfigUtil.gameMapRedDotCheckInterval);
  expect(dots()).toEqual([false, true, false]);
  // Exactly the interval was not enough; one second more is.
  away(1);
  expect(dots()).toEqual([true, true, false]);
});

test('empty plots call the player until something grows there', async () => {
  const game = await logIn();
  openFunctions(game.player);
  // With all furniture owned there is nothing left to buy in the garden, so its dot depends on the
  // plots.
  game.player.furniture = Configs.get('Furniture')!.map(({ ID: id }) => ({ id, level: 1, inUse: true, unlock: true }));
  const isCalled = async () => {
    await logIn({ server: game.server });
    await pass(0.6);
    return redDot(GAME_MAP_GARDEN);
  };
  expect(await isCalled()).toBe(true);
  // A flower that blooms far in the future leaves a plot neither free for planting nor ready for
  // harvest.
  for (const land of game.player.garden.lands)
    for (const plot of land.plots) Object.assign(plot, { flowerId: 1, bloomAt: 4e9 });
  expect(await isCalled()).toBe(false);
});

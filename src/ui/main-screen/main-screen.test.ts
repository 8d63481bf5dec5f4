/*
 * Drives the real main screen in a test game and checks what a player sees and can tap. Each test
 * opens the screen through a fixture, often with a changed player, then taps, emits events or
 * updates models, lets game time run and reads controller pages, texts and visible nodes back.
 * Spies stand in where a call would leave the screen or where only the call itself matters. Game
 * time moves only through `game.run`, so timed effects need an explicit run before they can be
 * checked.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { middleOf } from '@engine/testing';
import { Label } from '@engine/text';
import { takersAt } from '@engine/touch';
import { receive } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { GameConfigUtil } from '@/game/common/game-config';
import {
  EventType,
  FuncId,
  ItemId,
  NetHttpApi,
  RedDotNames,
  RoomType,
  TaskStatus,
  UIName,
} from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { TaskModel } from '@/models/tasks/task-model';
import { EffectManager } from '@/services/effect-manager';
import { GesturesMonitor } from '@/services/gestures-monitor';
import type { Actor } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { GameMapManager } from '@/world/map/game-map-manager';
import effects from '../../../assets/common_bundle/Effects';
import type { UIRestaurantController } from './ui-restaurant-controller';
import type { UIRestaurantWindow } from './ui-restaurant-window';

const MAIN = UIName.RESTAURANT;
const main = () => Zorv.uiManager.get(MAIN) as UIRestaurantWindow;
const button = (path: string) => viewOf(MAIN).child<UIButton>(path)!;
const page = (path: string) => viewOf(MAIN).controller(path)!.page;
const isShown = (path: string) => button(path).node.running;
const dots = () => RedDotManager.getInstance();
const setDot = (name: string, isOn: boolean, type?: number) => dots().setStatus(name, isOn, type);

/**
 * Replaces the toast by a recorder, so messages are collected and not displayed. It must be called
 * before the tap whose message is to be counted.
 */
function toasts() {
  const heard: string[] = [];
  vi.spyOn(messages, 'toast').mockImplementation((text) => void heard.push(text));
  return heard;
}

test('a new player sees what there is, what will come, and the first task', async () => {
  const { player } = await openMainScreen();
  expect(button('coins').title).toBe(String(player.bag[ItemId.COIN]));
  expect([page('Lv.Lv'), page('Lv.StarLv')]).toEqual([0, 1]);
  // Page 0 is an unlocked button, page 1 a locked one that is still in view. The buttons in the
  // list below are not shown at all for a new player.
  expect([page('btnDecoration.UnlockState'), page('btnEmployee.UnlockState')]).toEqual([0, 1]);
  const hidden = ['btnCustomer', 'btnSignIn', 'btnMap', 'btnGemPass', 'btnSummer', 'TimeLimitList', 'btnGameClub'];
  expect(hidden.filter(isShown)).toEqual([]);
  expect(button('btnTask').child<UIText>('lbTaskDesc')!.text).not.toBe('');

  const heard = toasts();
  await tap(MAIN, 'btnEmployee');
  // A tap on the locked button gives one message and opens no window over the main screen.
  expect([heard.length, Zorv.uiManager.isTop()]).toEqual([1, false]);
});

test('a card of rewards leaves the main task free, wherever they come from', async () => {
  await openMainScreen();
  await Zorv.uiManager.show(UIName.REWARDS, [{ id: ItemId.COIN, nums: 1 }]);
  const { y, height } = viewOf(UIName.REWARDS).child('BtnClose')!.area;
  // The lower edge of the close button must end above the upper edge of the task bar, otherwise a
  // tap meant for one could land on the other.
  expect(y + height).toBeLessThan(main().btnTask.area.y);
});

test('a finished task pays once, its coins fly, and the next one takes its place', async () => {
  const { server, player } = await openMainScreen({
    // The task is finished from the start, so its bar opens on page 1, the state in which the
    // reward can be claimed.
    change: ({ mainTask }) => Object.assign(mainTask, { progress: 1, status: TaskStatus.FINISH }),
  });
  const coins = player.bag[ItemId.COIN]!;
  const flights = vi.spyOn(EffectManager.getInstance(), 'itemFlyInMainUI');
  const answer = vi.spyOn(server, 'answer');
  // Counts only reward requests, since the server answers other paths during the same time.
  const claims = () => answer.mock.calls.filter(([{ path }]) => path === '/task/reward').length;
  expect(page('btnTask.StateCtrl')).toBe(1);

  const task = main();
  task.onBtnTaskClicked();
  // The second call comes before the first can be answered. Only one request may go out and only
  // one flight of coins may start.
  task.onBtnTaskClicked();
  await game.run(0.2);
  expect([claims(), flights.mock.calls.length]).toEqual([1, 1]);
  expect(Number(button('coins').title)).toBeGreaterThan(coins);
  // The next task has id 1 and is unfinished, which puts the bar back on page 0.
  expect([player.mainTask.id, page('btnTask.StateCtrl')]).toEqual([1, 0]);
});

test('buttons follow levels, tasks, what the server has switched off, and the payment switch', async () => {
  await openMainScreen({
    change: (player) => {
      player.level = 5;
      player.mainTask = { id: 100, progress: 0, status: TaskStatus.NONE };
    },
  });
  expect(page('btnShop.UnlockState')).toBe(0);
  await game.run(2);
  for (const name of ['btnCustomer', 'btnSignIn', 'btnMap', 'btnCollectble']) expect(isShown(name), name).toBe(true);
  expect([page('btnEmployee.UnlockState'), page('Lv.Lv'), page('Lv.StarLv')]).toEqual([0, 1, 2]);
  // The handler is not part of the public type, so the cast opens it up. Calling it directly
  // offers the activity without any event data from the server.
  const viewModel = main() as unknown as { onBindableSakuraActivityVisble(main: UIRestaurantController): void };
  const offerSakura = () =>
    viewModel.onBindableSakuraActivityVisble({ sakuraActivityVisble: true } as UIRestaurantController);
  offerSakura();
  expect(isShown('btnSakura')).toBe(true);

  for (const func of [FuncId.STAFF, FuncId.SAKURA_ACTIVITY, FuncId.THREE_DAY_GIFT]) {
    Zorv.eventManager.emit(EventType.FUNCIDS_CLOSED, func);
  }
  // Offers the activity again after its function was closed: the closed state has to win over the
  // offer, whichever comes last.
  offerSakura();
  setDot(RedDotNames.THREE_DAY_GIFT, true);
  expect(['btnEmployee', 'btnSakura', 'btn3DayGift'].filter(isShown)).toEqual([]);
});

test('red dots wait for their function; the badge calls when the next level can be reached', async () => {
  await openMainScreen();
  // Both are set while STAFF is still locked. Its dot stays hidden, while the mail dot has no
  // condition and also lights its parent, the menu button.
  setDot(RedDotNames.STAFF, true);
  setDot(RedDotNames.MENU_MAIL, true);
  expect([isShown('btnEmployee.redDot'), isShown('btnMenu.redDot')]).toEqual([false, true]);
  Zorv.modelManager.getModel(RestaurantModel)!.update(2);
  GameSystem.get(TaskModel).update({ id: 31, progress: 0, status: TaskStatus.NONE });
  // Nobody sets the dot again after the unlock, so the screen itself has to bring back the state
  // it held back earlier.
  expect(isShown('btnEmployee.redDot')).toBe(true);
  setDot(RedDotNames.RESTAURANT, true);
  // The restaurant dot does not show as a dot: it turns a page of the screen's own controller,
  // while the one inside the badge stays at 0.
  expect([page('UpgradeCtrl'), page('Lv.UpgradeCtrl')]).toEqual([1, 0]);
  const collectible = (isOn: boolean, type: number) => {
    setDot(RedDotNames.COLLECTIBLE, isOn, type);
    return ['redDot', 'redDot2'].map((dot) => button(`btnCollectble.${dot}`).visible);
  };
  // The calls run from left to right and each changes the dots, so their order matters. Type 1
  // lights the first dot, type 0 the second, and switching off leaves neither.
  expect([collectible(true, 1), collectible(true, 0), collectible(false, 0)]).toEqual([
    [true, false],
    [false, true],
    [false, false],
  ]);
});

test('banners follow one another', async () => {
  await openMainScreen();
  const shown = () => viewOf(MAIN).children.flatMap((child) => (child.name === 'BannerPop' ? [child] : [])).length;
  const sound = vi.mocked(Zorv.audioManager.playOneShot);
  // The sound is played once per banner, so its calls count how many banners have started,
  // including those that have left.
  const banners = () => sound.mock.calls.filter(([name]) => name === 'Special@Customer').length;
  for (const tip of ['one', 'two', 'three']) Zorv.eventManager.emit(EventType.BANNER_POP_EFFECT, { icon: '', tip });
  for (const told of [1, 2, 3]) {
    expect([shown(), banners()]).toEqual([1, told]);
    // Slightly longer than the five seconds a banner stays, so each round ends with the old one
    // gone and the next one in place. After the third round none is left.
    await game.run(5.1);
  }
  expect(shown()).toBe(0);
});

test('the map switcher unfolds, refuses locked rooms, and puts the room on screen first', async () => {
  await openMainScreen({
    change: (player) => {
      player.level = 7;
      player.mainTask.id = 100;
    },
  });
  const map = GameSystem.get(GameMapManager);
  // The switch does nothing here, so the map keeps its room and only the request for the other
  // room is checked.
  const change = vi.spyOn(map, 'switch').mockImplementation(() => {});
  await tap(MAIN, 'btnMap.BtnMap_0');
  expect([page('btnMap.StateCtrl'), page('btnMap.BtnMap_1.PetFindCtrl')]).toEqual([1, 1]);
  // Taken while the switcher is unfolded, because the tap folds it and the button no longer lies
  // there afterwards.
  const wayToGrill = middleOf(button('btnMap.BtnMap_2').node);
  await tap(MAIN, 'btnMap.BtnMap_2');
  expect(change).toHaveBeenCalledWith(RoomType.BBQ);
  expect([page('btnMap.StateCtrl'), page('btnMap.MapState')]).toEqual([0, 2]);
  // Asks what would take a touch at the place of the button just tapped. The guard has to lie on
  // top of whatever the fold uncovered.
  const [taker] = takersAt(game.stage, wayToGrill);
  expect(taker?.name, 'the second tap of a double tap opens nothing that lies there now').toBe('__TapGuard__');

  // Since the switch was stubbed, the getter has to claim that the grill is on screen before the
  // event tells the switcher to rearrange itself.
  vi.spyOn(map, 'gameMapType', 'get').mockReturnValue(RoomType.BBQ);
  Zorv.eventManager.emit(EventType.CLOUDS_OPEN, RoomType.BBQ);
  setDot(RedDotNames.GAME_MAP_DININGCAR, true);
  setDot(RedDotNames.GAME_MAP_GARDEN, false);
  setDot(RedDotNames.GAME_MAP_BBQ, true);
  // The room on screen comes first, so index 0 is the grill with its dot on. Index 1 is the dining
  // car, also on, and index 2 the garden, which was set to off.
  expect([0, 1, 2].map((index) => button(`btnMap.BtnMap_${index}.redDot`).visible)).toEqual([true, true, false]);
});

test('a player who does nothing gets a hint, then the game sleeps until it is started again', async () => {
  await openMainScreen();
  const monitor = new Node('GesturesMonitor');
  // The monitor is not part of the opened screen, so the test adds it by hand to have idle time
  // measured.
  monitor.attach(GesturesMonitor, { clickEffect: effects.TouchEffect });
  game.scene.add(monitor);
  const touch = () => {
    game.press(1, { x: 0, y: 0 });
    game.release(1, { x: 0, y: 0 });
  };
  // Two seconds past the limit, so that the hint is surely due.
  await game.run(GameConfigUtil.guideTime + 2);
  expect(page('GuideCtrl')).toBe(1);
  touch();
  await game.run(0.1);
  expect(page('GuideCtrl')).toBe(0);

  // Moves only the clock of the host, by milliseconds, while the game runs for just two seconds.
  // Time that passes outside the running game must not send it to sleep.
  host.clock.advance?.(GameConfigUtil.sleepTime * 1000);
  await game.run(2);
  expect(game.paused).toBe(false);

  await Zorv.uiManager.show(UIName.SETTING);
  // Now the game itself runs past the limit. It pauses, the settings window is gone, and the sleep
  // window has reached its full scale.
  await game.run(GameConfigUtil.sleepTime + 2);
  expect([game.paused, viewOf(UIName.SETTING), viewOf(UIName.SLEEP).scaleX]).toEqual([true, undefined, 1]);
  // Stubbed, so that the tap is checked without a restart taking place.
  const restart = vi.spyOn(host, 'restart').mockImplementation(() => {});
  await tap(UIName.SLEEP, 'n5');
  expect(restart).toHaveBeenCalled();
});

test('who asks how to serve guests is shown one who waits', async () => {
  await openMainScreen({ change: ({ mainTask }) => Object.assign(mainTask, { id: 2, progress: 0 }) });
  const order = new Node();
  const serve = () => {};
  // The listener is what marks the order as open to a tap. Removing it further down makes the hand
  // disappear.
  order.on('tap', serve);
  game.scene.add(order);
  // Only the bubble of the actor is given, so the hint may use nothing else of it.
  vi.spyOn(GameSystem.get(ActorManager), 'getActorsByType').mockReturnValue([{ bubble: order } as Actor]);
  await tap(MAIN, 'btnTask');
  await tap(UIName.TASK, 'btnGo');
  // Read before the order moves, so that the later comparison shows the hand following its target.
  const { x } = button('guideHand');
  order.x += 100;
  await game.run(0.1);
  expect([isShown('guideHand'), button('guideHand').x > x]).toEqual([true, true]);
  order.off('tap', serve);
  await game.run(0.1);
  expect(isShown('guideHand')).toBe(false);
});

test('a task for any furniture leads to a piece that can be bought', async () => {
  await openMainScreen({ change: ({ mainTask }) => Object.assign(mainTask, { id: 11, progress: 0 }) });
  await tap(MAIN, 'btnTask');
  // Set only after the task window has really opened, because from here on no window opens any
  // more.
  const show = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  await tap(UIName.TASK, 'btnGo');
  // Any piece will do, so its id is left open; the room and the last argument are fixed.
  expect(show).toHaveBeenCalledExactlyOnceWith(UIName.DECORATION, RoomType.KITCHEN, expect.any(Number), 1);
});

test('gains that come in together rise as one number that can be read', async () => {
  await openMainScreen();
  const fly = vi.spyOn(EffectManager.getInstance(), 'numbersFlyInMainUI');
  const bag = Zorv.modelManager.getModel(BagModel)!;
  const earn = async (coins: number) => {
    // The reply carries the new total and not the gain, so the gain is added to what the bag holds
    // now.
    await receive(NetHttpApi.GET_BAG, { bagItem: { id: ItemId.COIN, nums: bag.getItemNumsById(ItemId.COIN) + coins } });
    await game.run(0.1);
  };
  await earn(40_000);
  expect(game.scene.find('Canvas/[EffectManager]')!.search(Label)!.text).toBe('+40,000');
  for (const coins of [5, 6]) await earn(coins);
  await game.run(2);
  await earn(7);
  // The first gain flies at once. The 5 and 6 that follow closely are joined into 11, and the 7
  // comes after a pause of two seconds and stands alone.
  expect(fly.mock.calls.map(([, gain]) => gain)).toEqual([40_000, 11, 7]);
});

test('what is gained rises towards its counter, but not into the scores', async () => {
  const { server, player } = await openMainScreen();
  const effects = EffectManager.getInstance();
  // `way` is how far each kind rises from its starting place, in world units.
  const rises = [
    { fly: vi.spyOn(effects, 'numbersFlyInMainUI'), way: 120 },
    { fly: vi.spyOn(effects, 'scoreFly'), way: 300 },
  ];
  server.change(player, (turn) => turn.give(ItemId.COIN, 40));
  await Zorv.netManager.request(NetHttpApi.GET_BAG, {});
  Zorv.modelManager.getModel(RestaurantModel)!.update(1, 500);
  await game.run(0.1);
  const scores = button('btnEnvironmentScore');
  // World y grows upward, so half the height below the middle is the lower edge of the score
  // button.
  const lowest = Utils.toWorldPosition(scores).y - scores.height / 2;
  for (const { fly, way } of rises) {
    // The third argument of both calls is the starting place. Start plus way has to stay under
    // that edge: a rise of 300 must begin more than 300 below it.
    const [[, , place]] = fly.mock.calls as unknown as [[unknown, unknown, { y: number }]];
    expect(place.y + way).toBeLessThan(lowest);
  }
});

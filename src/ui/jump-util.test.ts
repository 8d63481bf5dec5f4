/*
 * Checks where links lead by recording, not doing, what a jump sets off. Before each test the
 * window manager, the camera, the map switch and the toasts get spies that append an entry to
 * `story`, while the spy on the unlock check asks `locked`. A test then jumps and compares the
 * story, so the order of the steps counts too. The big table covers bare and full links; the tests
 * after it set up rooms, pets, events and locks for the other branches.
 */
import { logIn, pass } from '@test/fixtures/logged-in';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import type { PetRecord } from '@/game/common/records';
import { FuncId, FurnitureId, QuickShopType, RoomType, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import type { ActivityInfo } from '@/models/events/activity-info';
import { ActivityModel } from '@/models/events/activity-model';
import { FuncModel } from '@/models/functions/func-model';
import { StickModel } from '@/models/garden/orders/stick-model';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import { PetModel } from '@/models/pets/pet-model';
import { ThreeDayGiftModel } from '@/models/three-day-gift/three-day-gift-model';
import { PlantingState } from '@/services/flowers-planting';
import { PaymentUtility } from '@/services/payment-utility';
import { CameraUtility } from '@/world/map/camera-utility';
import { GameMapManager } from '@/world/map/game-map-manager';
import { JumpUtil } from './jump-util';

/** What happens, in order. */
let story: unknown[][];
/**
 * What the unlock check refuses. A test may assign a new list at any time, since the spy reads the
 * variable on each call.
 */
let locked: FuncId[];

beforeEach(async () => {
  await logIn({ start: freshGame });
  [story, locked] = [[], []];
  vi.spyOn(Zorv.uiManager, 'show').mockImplementation(async (...call) => void story.push(call));
  vi.spyOn(Zorv.uiManager, 'closeAll').mockImplementation(() => void story.push(['close all']));
  vi.spyOn(CameraUtility, 'reset').mockImplementation((room) => void story.push(['look at', room]));
  vi.spyOn(CameraUtility, 'toBuilding').mockImplementation((piece) => void story.push(['look at', piece]));
  // The switch is only noted and the current map does not change, so a place in another room takes
  // the waiting branch of `onceIn`.
  vi.spyOn(GameSystem.get(GameMapManager), 'switch').mockImplementation((room) => void story.push(['go to', room]));
  // Refuses without a toast, so a locked place leaves no entry in `story`.
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFuncTips').mockImplementation((func) => !locked.includes(func));
  vi.spyOn(messages, 'toast').mockImplementation((text) => void story.push(['say', text]));
});

const closed = ['close all'];
const told = ['say', expect.stringMatching(/./)];
const { GARDEN, BBQ } = RoomType;

// A row is a link and the full story it must leave; [] means that the jump does nothing and says
// nothing. 'toString' is there because objects inherit it, and it must not pass for a place.
// 'GardenOrder' ends at 'go to', since its window comes only after the wait for the room.
test.each([
  ['', []],
  ['Nowhere.jump.1', []],
  ['jump.Shop.1', []],
  ['toString', []],
  ['Decoration', [[UIName.DECORATION]]],
  ['Decoration.jump.2.34.1', [[UIName.DECORATION, 2, 34, 1]]],
  ['RestaurantDetails', [[UIName.RESTAURANT_DETAILS]]],
  ['Research', [[UIName.RESEARCH]]],
  ['Research.jump.2', [[UIName.RESEARCH, 2]]],
  ['ResearchChessboard', [[UIName.RESEARCH_CHESSBOARD]]],
  ['GameConsole', [[UIName.GAME_CONSOLE]]],
  ['Staff', [[UIName.STAFF_ROSTER]]],
  ['StaffResume', [[UIName.STAFF_RESUME]]],
  ['Dish.jump.1', [[UIName.DISH, 1]]],
  ['CookBookSet', [[UIName.DISH, 0, 1]]],
  ['DishUpgrade', [[UIName.DISH]]],
  ['Inspiration.jump.1', [[UIName.DISH_INSPIRATION, 1]]],
  ['Main', [['look at', undefined]]],
  ['Travel', [[UIName.TRAVEL]]],
  ['Main.jump.nothing.1', []],
  ['BarbecueScene', [['go to', BBQ]]],
  ['MixGame', [[UIName.MIX_GAME]]],
  ['Shop', [[UIName.SHOP]]],
  ['Shop.jump.3.1', [[UIName.SHOP, 3, 1]]],
  ['QuickShop', [[UIName.QUICK_SHOP, QuickShopType.COIN]]],
  ['QuickShop.jump.4', [[UIName.QUICK_SHOP, QuickShopType.INSPIRATION]]],
  ['Buff', [[UIName.BUFF]]],
  ['Wardrobe', [[UIName.SHOP_WARDROBE]]],
  ['Garden', [closed, ['look at', GARDEN]]],
  ['GardenPlant', [closed, [UIName.GARDEN_PLANT, PlantingState.Plant, { x: 0, y: 0 }, expect.anything()]]],
  ['GardenOrder', [['go to', GARDEN]]],
  ['GardenVase', []],
  ['GardenVase.jump.61', [['look at', GARDEN]]],
  ['GardenVase.jump.59', [['look at', 59]]],
  ['GardenGrowing', [closed]],
  ['GardenGrowing.jump.3', [closed, [UIName.GARDEN_GROWING, 3]]],
  ['Perform', [closed, [UIName.DECORATION, BBQ, FurnitureId.STAGE, 1]]],
  ['PerformLottery', [closed, ['go to', BBQ]]],
  ['3DayGift', []],
  ['3DayGift.jump.1', [told]],
  ['TimeLimitGift', []],
  ['TimeLimitGift.jump.9999', [told]],
  ['SummerActivity', [told]],
  ['NewYearActivity.jump.2', [told]],
  ['PetBook', [closed, [UIName.PET_BOOK]]],
  ['PetShop', [closed, [UIName.PET_SHOP]]],
  ['PetMain', [closed, ['look at', GARDEN]]],
  ['Warehouse', [closed, [UIName.GARDEN_WAREHOUSE, 0, true]]],
  ['Warehouse.jump.2', [closed, [UIName.GARDEN_WAREHOUSE, 2, false]]],
  ['Dine', []],
  ['Dine.jump.2', [[UIName.DINER, 2]]],
  ['Privilege', [[UIName.PRIVILEGE]]],
  ['WishingBottle', [[UIName.GARDEN_WISH]]],
  ['gemPass', []],
  ['gemPass.jump.2104', [told]],
  ['dailyTask', []],
  ['dailyTask.jump.2', [[UIName.DAILY_TASK, 2]]],
  ['courtOrder', [told]],
])('%s', async (link, expected) => {
  JumpUtil.jump(link);
  // Some ways go on after an `await`, so pending promise callbacks get a turn before the story is
  // read.
  await Promise.resolve();
  expect(story).toEqual(expected);
});

test('every way to get something leads somewhere', () => {
  const links = Configs.get('ItemGetWay')!.flatMap(({ GetWays }) => GetWays.map(([, link]) => link));
  // A link is dead if it leaves no entry at once; a toast counts as leading somewhere. The story
  // starts empty for each link, so one link cannot vouch for the next.
  const isDead = (link: string) => {
    story = [];
    JumpUtil.jump(link);
    return !story.length;
  };
  expect(links.filter(isDead)).toEqual([]);
});

test('a window of another room opens once the room can be seen', async () => {
  JumpUtil.jump('GardenOrder');
  expect(story).toEqual([['go to', RoomType.GARDEN]]);
  // A little more than the 1.6 seconds that `onceIn` waits after the switch.
  await pass(1.7);
  expect(story.at(-1)).toEqual([UIName.GARDEN_ORDER]);
});

test('what has come meanwhile opens: an order for flowers, a pet, a gift, an event, a pass', () => {
  const vase = GameSystem.get(StickModel).getStickFlower(FurnitureId.VASE_BEGIN)!;
  Object.assign(vase, { isUnlock: true, maxStickedNums: 3 });
  Zorv.modelManager.getModel(PetModel)!.updatePets([{ petId: 1 } as PetRecord]);
  // The player counts as being in every room, so windows open at once and the loop needs no
  // waiting.
  vi.spyOn(GameSystem.get(GameMapManager), 'isCurrentMap').mockReturnValue(true);
  vi.spyOn(GameSystem.get(ThreeDayGiftModel), 'getThreeDayGiftAllReward').mockReturnValue(true);
  vi.spyOn(GameSystem.get(GemPassModel), 'isUnlock').mockReturnValue(true);
  const summer = { isOver: false, isStart: true } as ActivityInfo;
  vi.spyOn(Zorv.modelManager.getModel(ActivityModel)!, 'getActivityById').mockReturnValue(summer);
  for (const link of ['GardenVase.jump.58', 'PetMain', '3DayGift.jump.1', 'SummerActivity', 'gemPass.jump.2104'])
    JumpUtil.jump(link);
  // Only 'PetMain' closes the windows first: of these five, it alone is wrapped in `leave`.
  expect(story).toEqual([
    [UIName.GARDEN_VASE, vase, FurnitureId.VASE_BEGIN, 1],
    closed,
    [UIName.PET_MAIN],
    [UIName.THREE_DAY_GIFT, 1],
    [UIName.MAIN_SUMMER],
    [UIName.GEM_PASS, 2104],
  ]);
});

test('a window on the way closes, but only for a place that can be entered', () => {
  // The event check fails before `leave` is reached, so there is a toast and no closing.
  JumpUtil.jump('NewYearActivity.jump.2', true);
  expect(story).toEqual([told]);
  JumpUtil.jump('Staff', true);
  expect(story.slice(1)).toEqual([closed, [UIName.STAFF_ROSTER]]);
});

test('what is locked or not for sale stays closed', () => {
  // 'Shop.jump.3' fails on its tab and 'Dish' on its own lock, while 'DishUpgrade.jump.1' asks for
  // another function and opens the same window as 'Dish' with 1.
  locked = [FuncId.LOVE_COIN_SHOP, FuncId.DISH];
  for (const link of ['Shop.jump.3', 'Dish', 'DishUpgrade.jump.1']) JumpUtil.jump(link);
  vi.spyOn(PaymentUtility, 'isPaymentClosed').mockReturnValue(true);
  // All four have the `sold` check, which refuses silently, so the story gains nothing.
  for (const link of ['Shop', 'QuickShop', 'Privilege', 'PetShop']) JumpUtil.jump(link);
  expect(story).toEqual([[UIName.DISH, 1]]);
});

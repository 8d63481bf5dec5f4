import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { FuncId, FurnitureId, QuickShopType, RoomType, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { FuncModel } from '@/models/functions/func-model';
import { PaymentUtility } from '@/services/payment-utility';
import { CameraUtility } from '@/world/map/camera-utility';
import { GameMapManager } from '@/world/map/game-map-manager';
import { logIn, pass } from '../../test/fixtures/logged-in';
import { JumpUtil } from './jump-util';

/** What happens, in order. */
let story: unknown[][];
let locked: FuncId[];

beforeEach(async () => {
  await logIn({ start: freshGame });
  [story, locked] = [[], []];
  vi.spyOn(Zorv.uiManager, 'has').mockReturnValue(true);
  vi.spyOn(Zorv.uiManager, 'show').mockImplementation(async (...call) => void story.push(call));
  vi.spyOn(Zorv.uiManager, 'closeAll').mockImplementation(() => void story.push(['close all']));
  vi.spyOn(CameraUtility, 'reset').mockImplementation((room) => void story.push(['look at', room]));
  vi.spyOn(GameSystem.get(GameMapManager), 'switch').mockImplementation((room) => void story.push(['go to', room]));
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFuncTips').mockImplementation((func) => !locked.includes(func));
  vi.spyOn(messages, 'toast').mockImplementation((text) => void story.push(['say', text]));
});

test.each([
  ['', []],
  ['Nowhere.jump.1', []],
  ['jump.Shop.1', []],
  ['toString', []],
  ['Decoration', [[UIName.DECORATION]]],
  ['Decoration.jump.2.34.1', [[UIName.DECORATION, 2, 34, 1]]],
  ['CookBookSet', [[UIName.DISH, 0, 1]]],
  ['Shop.jump.0', [[UIName.SHOP, 0]]],
  ['QuickShop', [[UIName.QUICK_SHOP, QuickShopType.COIN]]],
  ['Main', [['look at', undefined]]],
  ['Main.jump.nothing.1', []],
  ['Dine', []],
  ['GardenGrowing', [['close all']]],
  ['Perform', [['close all'], [UIName.DECORATION, RoomType.BBQ, FurnitureId.STAGE, 1]]],
  ['Warehouse', [['close all'], [UIName.GARDEN_WAREHOUSE, 0, true]]],
  ['Warehouse.jump.2', [['close all'], [UIName.GARDEN_WAREHOUSE, 2, false]]],
  ['TimeLimitGift.jump.9999', [['say', expect.any(String)]]],
])('%s', (link, expected) => {
  JumpUtil.jump(link);
  expect(story).toEqual(expected);
});

test('a window of another room opens once the room can be seen', async () => {
  JumpUtil.jump('GardenOrder');
  expect(story).toEqual([['go to', RoomType.GARDEN]]);
  await pass(1.7);
  expect(story.at(-1)).toEqual([UIName.GARDEN_ORDER]);
});

test('what is locked or not for sale stays closed', () => {
  locked = [FuncId.LOVE_COIN_SHOP, FuncId.DISH];
  for (const link of ['Shop.jump.3', 'Dish', 'DishUpgrade.jump.1']) JumpUtil.jump(link);
  vi.spyOn(PaymentUtility, 'isPaymentClosed').mockReturnValue(true);
  for (const link of ['Shop', 'QuickShop', 'Privilege', 'PetShop']) JumpUtil.jump(link);
  expect(story).toEqual([[UIName.DISH, 1]]);
});

/*
 * Checks dishes, the chef's selection and the inspiration storage together, from server replies
 * through to events and red dots. Most of the work in the models is delayed by timers, so the
 * tests let a little more time pass than the delays add up to before they look. Changes to the
 * server's player count for the client only after another login or a reply.
 */
import { heard, logIn, openFunctions, pass, receive, redDot, whileAway } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { EventType, ItemId, NetHttpApi, RedDotNames, RoomType } from '@/game/common/vocabulary';
import { DishData } from './dish-data';
import { DishModel } from './dish-model';
import { InspirationModel } from './inspiration-model';

const dishes = () => GameSystem.get(DishModel);
const record = (id: number, level: number) => ({ id, level, exp: 0, sales: 0, unlockReward: false });

test('a researched dish shows a red dot until its reward is taken', async () => {
  const game = await logIn();
  openFunctions(game.player);
  Object.assign(game.player.bag, { [ItemId.MEAT]: 5, [ItemId.SEAFOOD]: 5 });
  await game.net.reqCookbookStudy(RoomType.KITCHEN);
  expect(dishes().cookbookStudyGuaranteeInfo!.guaranteeScore).toBe(1);
  expect(
    dishes()
      .getDishs()
      .map(({ id, level }) => [id, level]),
  ).toEqual(game.player.dishes.map(({ id, level }) => [id, level]));
  expect([redDot(RedDotNames.DISH_DINING_CAR), redDot(RedDotNames.DISH)]).toEqual([true, true]);
  // The dot goes out only when no kitchen dish has an untaken reward, so the rewards of all owned
  // dishes are taken, not just that of the researched one.
  for (const { id } of dishes().getDishs()) await game.net.reqCookbookUnlockReward(id);
  expect([redDot(RedDotNames.DISH_DINING_CAR), redDot(RedDotNames.DISH_BOOK)]).toEqual([false, false]);
});

test('a dish levels up, and the stars of its set earn rewards', async () => {
  const game = await logIn();
  openFunctions(game.player);
  game.player.bag[ItemId.INSPIRATION] = 1e6;
  const set = Configs.get('CookbookSet', 1)!;
  const dishId = set.RecipeSet[0]!;
  const { net } = await logIn({ server: game.server });
  // The sets are asked for 1.2 seconds after entering; until then there are none, and the
  // selection's dot could not light.
  await pass(1.5);
  const dish = dishes().getDishById(dishId)!;
  const before = dish.levelCfg;
  expect([dishes().canUpgrade(dish), redDot(RedDotNames.DISH_SELECTION)]).toEqual([true, false]);
  // Stars add up over the set, but here one dish is raised until it reaches the first step alone.
  // `before` still holds the old row, because a new level makes `levelCfg` read another one.
  while (dish.levelCfg.Star < set.TotalLevel[0]!) await net.reqCookbookUpgrade(dishId);
  expect([dish.isUpgrade, dish.level]).toEqual([true, game.player.dishes[0]!.level]);
  expect(dish.levelCfg.Star).toBeGreaterThan(before.Star);
  expect(player.tasteGain(dishId)).toBeGreaterThan(0);

  expect(redDot(RedDotNames.DISH_SELECTION)).toBe(true);
  const sets = heard(EventType.DISH_SET_UPDATE);
  await net.reqChefSelectDrawRewards(1);
  expect(sets).toEqual([[dishes().getDishSetById(1)]]);
  // Taking step 0 puts step 1 on offer, and the stars do not reach that yet.
  expect([dishes().getDishSetById(1)!.getCurDrawRewardsIndex(), redDot(RedDotNames.DISH_SELECTION)]).toEqual([
    1,
    false,
  ]);
});

test('levels stay within the table, and never fall', async () => {
  await logIn();
  const { ID, Maxlevel } = Configs.get('Cookbook')![0]!;
  const updates = heard(EventType.DISH_UPDATE);
  const cookbookInfos = [record(ID, Maxlevel + 3)];
  // One reply carries two records of the same dish. `cookbookInfos` is applied first, then the one
  // in `rewardChangeInfo`, whose level 0 must change nothing.
  await receive(NetHttpApi.GET_BAG, { cookbookInfos, rewardChangeInfo: { cookbookInfos: [record(ID, 0)] } });
  const dish = dishes().getDishById(ID)!;
  expect([dish.level, dish.levelCfg.Level, dish.fullLevel, dish.isUpgrade]).toEqual([
    Maxlevel + 3,
    Maxlevel,
    true,
    false,
  ]);
  // The event is sent for each record, even when the level stays as it was.
  expect(updates).toHaveLength(2);
  expect([new DishData(ID).levelCfg.Level, new DishData(ID).isExist()]).toEqual([1, false]);
});

test('finds favourites, a random dish, and dishes of a room', async () => {
  await logIn();
  const [own] = dishes().getDishs();
  // The weight 5 must go together with the unknown dish 404, so that 7 stays with the owned one.
  expect(dishes().favorite([404, own!.id], [5, 7])).toEqual([[own], [7]]);
  expect(dishes().favorite([404], [5])).toEqual([[], []]);
  expect(dishes().getRandomDish()).toBe(own);
  expect(dishes().getDishsOfQualityAndRoomType([1, 2], RoomType.BBQ, dishes().getDishs())).toEqual([]);
  expect(dishes().getDishsOfQualityAndRoomType(own!.config.Rank, RoomType.NONE, dishes().getDishs())).toEqual([own]);
  expect(dishes().getAllDishs()).toHaveLength(Configs.getLength('Cookbook'));
  expect(new DishModel().getRandomDish()).toBeNull();
});

test('inspiration that waits shows a bubble, once the function is open', async () => {
  const game = await logIn();
  const locked = heard(EventType.INSPIRATION_BUBBLE);
  // One second until the data is taken in and two until the bubble: silence after four means that
  // the function is locked, not that it is too early.
  await pass(4);
  expect(GameSystem.get(InspirationModel)).toMatchObject({ baseInfo: { level: 1 }, isFull: false });
  expect(locked).toEqual([]);

  openFunctions(game.player);
  game.player.inspiration.fillingSince -= 3600;
  const { net } = await logIn({ server: game.server });
  const bubbles = heard(EventType.INSPIRATION_BUBBLE);
  await pass(3.5);
  const model = GameSystem.get(InspirationModel);
  expect(model).toMatchObject({ addUpRed: true, quickReturnsRed: true, isFull: true });
  expect([bubbles, redDot(RedDotNames.DISH_INSPARATION)]).toEqual([[[true]], true]);
  await net.reqGetInspirationV3DrawStorageInspirationRewardsData();
  expect(model.addUpRed).toBe(false);
  // Collecting has scheduled another announcement, which runs in this time.
  await pass(3);
  const later = Zorv.timeSync.getServerTime() + 600;
  // The phone's clock is put back, and the server's answer tells the time.
  whileAway(-3600);
  Zorv.timeSync.serverTimeSync(later);
  await receive(NetHttpApi.GET_RED_POINT, { redPoints: [] });
  expect(model.addUpRed).toBe(true);

  // Status 99 is neither of the quick returns that show a dot, `exp` 0 does not pay for a level,
  // and the storage counts from this reply again, so all three reasons for the bubble are gone.
  await receive(NetHttpApi.INSPECTION_GET_DATA, {
    baseInfo: { ...model.baseInfo, level: 2, exp: 0, statusOfInspirationQuickReturn: 99 },
  });
  await pass(2.5);
  expect(bubbles.at(-1)).toEqual([false]);
  expect(model.getCurrentLevelNext()!.Level).toBe(3);
});

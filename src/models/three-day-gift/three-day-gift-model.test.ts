/*
 * Checks buying, claiming and showing the three-day gifts. The first test edits the player on the
 * test server and sends a shop request, so that the change reaches the model through a reply. The
 * second compares the amounts shown with the plain amounts of the table.
 */
import { logIn, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { RedDotNames, RewardsTypeItem, ShopType, ShopVipIds } from '@/game/common/vocabulary';
import { calcAdCoins } from '@/game/items/bag-checks';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { ShopModel } from '@/models/shop/shop-model';
import { ThreeDayGiftModel } from './three-day-gift-model';

const gifts = () => GameSystem.get(ThreeDayGiftModel);

test('a gift that was bought brings something on each of three days', async () => {
  const game = await logIn();
  await game.net.reqShopSync(ShopType.NONE);
  // Nothing is bought yet, but an unbought gift still counts as having something to give, so the
  // second value is true.
  expect([gifts().isPurchaseThreeDayGift(), gifts().getThreeDayGiftAllReward()]).toEqual([false, true]);
  expect(gifts().staffRewardInfos[0]!.baseEmployeeScore).toBeGreaterThan(0);

  const DAY = 86400;
  // Bought one day ago, so the first two days can be claimed and the third cannot.
  game.player.shop.loginGifts[1] = { days: [0, 0, 0], FirstBuyTime: game.player.seen - DAY };
  await game.net.reqShopSync(ShopType.LOGIN_GIFT);
  // This reference stays good through both claims, because replies update the gift in place.
  const gift = gifts().threeDayGiftList.get(1)!;
  expect([gift.isPurchased(), gift.getDay(), redDot(RedDotNames.THREE_DAY_GIFT)]).toEqual([true, 1, true]);
  await game.net.reqLogin3DayGift(1);
  expect(gift.getDay()).toBe(2);
  await game.net.reqLogin3DayGift(1);
  // No day is claimable now, yet the gift is unfinished while day three is still to come.
  expect([gift.getDay(), gift.isFinished(), gifts().getThreeDayGiftCanReward()]).toEqual([0, false, false]);
  expect(redDot(RedDotNames.THREE_DAY_GIFT)).toBe(false);
});

test('rewards are shown as what they are worth at the level of the day', async () => {
  const { net } = await logIn();
  await net.reqShopSync(ShopType.NONE);
  const day = gifts().threeDayGiftList.get(2)!.giftRewardsList.get(1)!;
  // Both reward lists come from the same tuples in the same order, so one index fits both.
  const coins = day.itemInfos.findIndex(({ rewardType }) => rewardType === RewardsTypeItem.COIN);
  const [card, restaurant] = [ShopVipIds.VIP_NEW_DOUBLE_WEEKLY_CARD, Zorv.modelManager.getModel(RestaurantModel)!];
  // A function, because the amounts have to be read again after adCoins has changed.
  const shown = () => [day.rewards[coins]!, Zorv.modelManager.getModel(ShopModel)!.getVipCard(card)!.dailyRewards[0]!];
  const before = shown().map(({ nums }) => nums);
  expect(before[0]).toBe(calcAdCoins(day.itemInfos[coins]!.nums));
  // No reply follows, so the doubled amounts prove that rewards are worked out at each reading.
  restaurant.adCoins *= 2;
  expect(shown().map(({ nums }) => nums)).toEqual(before.map((nums) => nums * 2));
  expect(gifts().threeDayGiftList.get(1)!.getDayRewards(1).rewards[0]).toMatchObject({ rewardType: 7, nums: 1 });
});

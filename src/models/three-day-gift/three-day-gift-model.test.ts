import { logIn, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { RedDotNames, RewardsTypeItem, ShopType } from '@/game/common/vocabulary';
import { calcAdCoins } from '@/game/items/bag-checks';
import { ThreeDayGiftModel } from './three-day-gift-model';

const gifts = () => GameSystem.get(ThreeDayGiftModel);

test('a gift that was bought brings something on each of three days', async () => {
  const game = await logIn();
  await game.net.reqShopSync(ShopType.NONE);
  expect([gifts().isPurchaseThreeDayGift(), gifts().getThreeDayGiftAllReward()]).toEqual([false, true]);
  expect(gifts().staffRewardInfos[0]!.baseEmployeeScore).toBeGreaterThan(0);

  const DAY = 86400;
  game.player.shop.loginGifts[1] = { days: [0, 0, 0], FirstBuyTime: game.player.seen - DAY };
  await game.net.reqShopSync(ShopType.LOGIN_GIFT);
  const gift = gifts().threeDayGiftList.get(1)!;
  expect([gift.isPurchased(), gift.getDay(), redDot(RedDotNames.THREE_DAY_GIFT)]).toEqual([true, 1, true]);
  await game.net.reqLogin3DayGift(1);
  expect(gift.getDay()).toBe(2);
  await game.net.reqLogin3DayGift(1);
  expect([gift.getDay(), gift.isFinished(), gifts().getThreeDayGiftCanReward()]).toEqual([0, false, false]);
  expect(redDot(RedDotNames.THREE_DAY_GIFT)).toBe(false);
});

test('rewards are shown as what they are worth', async () => {
  const { net } = await logIn();
  await net.reqShopSync(ShopType.LOGIN_GIFT);
  const { rewards, itemInfos } = gifts().threeDayGiftList.get(2)!.giftRewardsList.get(1)!;
  const coins = itemInfos.findIndex(({ rewardType }) => rewardType === RewardsTypeItem.COIN);
  expect(rewards[coins]!.nums).toBe(calcAdCoins(itemInfos[coins]!.nums));
  expect(gifts().threeDayGiftList.get(1)!.getDayRewards(1).rewards[0]).toMatchObject({ rewardType: 7, nums: 1 });
});

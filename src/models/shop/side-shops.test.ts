/*
 * Drives two of the smaller shops with made-up shop replies after a login. One test follows the
 * red dot of the collectible coin shop through its conditions, the other checks the contents of
 * bundles and that a purchase is remembered.
 */
import { logIn, pass, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import { ItemId, NetHttpApi, RedDotNames, RewardsTypeItem } from '@/game/common/vocabulary';
import { ShopWardrobeModel } from './shop-wardrobe-model';

test('the shop for the coins of collectibles tells of itself once a collectible is at its best', async () => {
  const game = await logIn();
  await pass(0.2);
  const isDue = () => redDot(RedDotNames.SHOP_TOKENS_COLLECTIBLE_COIN);
  const fresh = { shopTokenCoin: { items: { 1: { buyNum: 0 } }, NewUnlockItemIdList: [1] } };
  await receive(NetHttpApi.SHOP_SYNC, { shop: fresh });
  // Goods 1 are new, but the dot stays off because no collectible is at its best yet.
  expect(isDue()).toBe(false);

  const { ID } = Configs.get('Collection')![0]!;
  const best = Configs.list('CollectionLevel', 'ID', ID).at(-1)!;
  game.player.collectibles.push({ collectionId: ID, level: best.Level, quality: best.Quali });
  game.player.bag[ItemId.COLLECTIBLE_COIN] = 1;
  // A second login on the same server lets the client see the changed collectibles and the coin.
  await logIn({ server: game.server });
  const dots = [];
  for (const NewUnlockItemIdList of [[], [], [1]]) {
    await receive(NetHttpApi.SHOP_SYNC, { shop: { shopTokenCoin: { ...fresh.shopTokenCoin, NewUnlockItemIdList } } });
    dots.push(isDue());
  }
  // The first reply has no new goods, but it is the first visit with a coin. The second finds that
  // visit stored and nothing new. The third names goods 1 as new.
  expect(dots).toEqual([true, false, true]);
});

test('a bundle shows what it is bought for, and stays bought', async () => {
  await logIn();
  const { wardrobeList } = Zorv.modelManager.getModel(ShopWardrobeModel)!;
  for (const { config, itemDetails } of wardrobeList.values())
    expect(itemDetails.every(({ rewardType }) => rewardType === config.RewardsType)).toBe(true);
  // Makes sure that the loop above also met bundles of skins, for which itemDetails keeps the
  // skins it otherwise leaves out.
  expect([...wardrobeList.values()].some(({ config }) => config.RewardsType === RewardsTypeItem.SKIN)).toBe(true);
  for (const boughtList of [[5], []]) await receive(NetHttpApi.SHOP_SYNC, { shop: { wardrobe: { boughtList } } });
  expect([...wardrobeList.values()].filter(({ bought }) => bought).map(({ id }) => id)).toEqual([5]);
});

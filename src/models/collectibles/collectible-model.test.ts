/*
 * Plays server replies to the collectible model and checks its records, events and red dots. The
 * first test takes one piece from its item in the bag through activation and every further row of
 * its level table, then logs in again to see that state return.
 */
import { heard, logIn, openFunctions, pass, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { EventType, ItemId, NetHttpApi, RedDotNames, RoomType } from '@/game/common/vocabulary';
import { CollectibleModel } from './collectible-model';

const collectibles = () => GameSystem.get(CollectibleModel);

test('a collectible can be activated as soon as its item is in the bag, then rises through levels and qualities', async () => {
  const game = await logIn();
  openFunctions(game.player);
  const { ID, ItemId: itemId, Scen } = Configs.get('Collection')![0]!;
  game.player.bag[itemId] = 1;
  await receive(NetHttpApi.GET_BAG, { bagList: [{ id: itemId, nums: 1 }] });
  expect([Scen, redDot(RedDotNames.COLLECTIBLE_DININGCAR), redDot(RedDotNames.COLLECTIBLE)]).toEqual([1, true, true]);
  // The piece is unlocked by the bag alone, before the server has sent any record of it.
  expect(collectibles().getLockedCollectibleList(RoomType.KITCHEN)[0]).toMatchObject({ id: ID, isUnlocked: true });

  await game.net.collectionActivate(ID);
  const own = collectibles().getCollectibleById(ID)!;
  expect([own.isActive, own.level, redDot(RedDotNames.COLLECTIBLE)]).toEqual([true, 1, false]);
  // The lookup takes the id of the item, not of the collectible, and coins belong to none.
  expect([player.collectible(itemId), player.collectible(ItemId.COIN)]).toEqual([own, null]);

  Object.assign(game.player.bag, { [ItemId.COLLECTIBLE_COIN]: 1e6, [itemId]: 9 });
  await receive(NetHttpApi.GET_BAG, { bagList: [{ id: ItemId.COLLECTIBLE_COIN, nums: 1e6 }] });
  const upgrades = heard(EventType.COLLECTIBLE_UPGRADE);
  const rows = Configs.list('CollectionLevel', 'ID', ID);
  // Activation already gave the first row, so each upgrade must land on the next one in table
  // order.
  for (const row of rows.slice(1)) {
    expect(own.isUpgrade() || own.isUpgradeQuality()).toBe(true);
    await game.net.collectionUpgrade(ID);
    expect(own.levelCfg).toBe(row);
  }
  expect(upgrades).toEqual(rows.slice(1).map(() => [own]));
  expect([own.isUpgrade(), own.isUpgradeQuality(), collectibles().isExistMaxQualityAndMaxLevel()]).toEqual([
    false,
    false,
    true,
  ]);
  await logIn({ server: game.server });
  // The red dots are computed one second after login, so this wait takes in that step too.
  await pass(1.5);
  expect(collectibles().getCollectibleById(ID)!.levelCfg).toBe(rows.at(-1));
});

test('secret ones are not listed before the player has them', async () => {
  await logIn();
  const secret = Configs.get('Collection')!.filter(({ LimitedTag }) => LimitedTag !== 0);
  const listed = collectibles()
    .getCollectibleList()
    .map(({ id }) => id);
  expect(secret.length).toBeGreaterThan(0);
  // A new player owns no secret piece, so the list falls short by exactly their number.
  expect(listed).toHaveLength(Configs.getLength('Collection') - secret.length);
});

import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { Count } from '@/game/common/records';
import { ItemId, UIName } from '@/game/common/vocabulary';

export const getItemById = (id: number) => player.item(id);
export const getItemNums = (id: number) => player.item(id)?.nums ?? 0;

/** Whether the bag holds that much of the item, or of every one in the list. An empty list is never enough. */
export function checkItemEnough(needed: number | readonly Count[] | null, nums = 1): boolean {
  if (typeof needed === 'number') return getItemNums(needed) >= nums;
  return Boolean(needed?.length) && needed!.every((item) => checkItemEnough(item.id, item.nums));
}

export const checkGemEnough = (nums: number) => checkItemEnough(ItemId.GEM, nums);
export const checkCoinEnough = (nums: number) => checkItemEnough(ItemId.COIN, nums);

/** Whether the restaurant has reached the level. */
export const checkTargetUnlock = (level: number) => player.restaurantLevel() > 0 && player.restaurantLevel() >= level;

/** Shows the restaurant's details if the piece cannot be bought yet. */
export function checkFurnitureUnlock(id: number) {
  const isUnlocked = checkFurnitureUnlock2(id);
  if (!isUnlocked && Configs.get('Furniture', id)) void Zorv.uiManager.show(UIName.RESTAURANT_DETAILS);
  return isUnlocked;
}

/** Like `checkFurnitureUnlock`, but tells the player nothing. */
export function checkFurnitureUnlock2(id: number) {
  const piece = Configs.get('Furniture', id);
  return piece !== null && checkTargetUnlock(piece.Unlockcondition);
}

/** Coins worth that percentage of what the level's advertising brings. */
export function calcAdCoins(percent = 100) {
  // Multiplied first: 7 / 100 * 100 is more than 7.
  return Math.ceil((percent * player.adCoins()) / 100);
}

export function gemsToGameCurrency(gems: number) {
  const rate = Configs.get('GameConfig', 'Key', 'Coin_Diamond_Conversion')?.ParamNum ?? 0;
  return Math.ceil(gems * rate);
}

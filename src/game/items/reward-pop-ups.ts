import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import { isSamePlace } from '@/framework/tap-guard';
import { type QueuedWindow, queued } from '@/framework/ui/ui-manager';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import type { RewardChangeInfo } from '@/game/common/records';
import { ItemType, UIName } from '@/game/common/vocabulary';
import { getItemTypeByRewradType } from './item-lookup';
import { getRewards, type RewardRecord } from './reward-record';
import { toWorldPosition } from './view-helpers';

/** `UnlockType` of a flower that is bought. */
const PURCHASE = 2;

/** Windows that have the screen to themselves: others close before them. */
const premieres: readonly string[] = [
  UIName.STAFF_NEW,
  UIName.GARDEN_NEW_FLOWER,
  UIName.GARDEN_GROWFINISHED,
  UIName.NEW_DINER,
  UIName.PET_SUCCESS,
  UIName.COLLECTIBLE_NEW,
];

/** Where the player tapped for his last rewards. */
let takenAt: Readonly<Point> | null = null;

/** Introduces what is new in a reply, then shows all it has given: one window after the other. */
export async function showRewards(info?: RewardChangeInfo | null) {
  if (!info) return;
  takenAt = game.lastTap;
  const windows = Object.values(player.introductions).flatMap((introduce) => introduce(info));
  const rewards = getRewards(info);
  if (rewards.length) windows.push(queued(UIName.REWARDS, rewards));
  if (!windows.length) return;

  // In one go: a window that closes would otherwise open the first of the new ones.
  if (windows.some(({ uiname }) => premieres.includes(uiname))) Zorv.uiManager.closeAll();
  await Zorv.uiManager.showGroup(windows);
}

/** Opens at once, whatever else is waiting. Only rewards and premieres on the screen come first, with all that follows them. */
export async function showItemRewards(rewards?: RewardRecord | readonly RewardRecord[] | null) {
  const list = [rewards ?? []].flat();
  if (!list.length) return;
  takenAt = game.lastTap;
  const isLater = [UIName.REWARDS, ...premieres].some((name) => Zorv.uiManager.isOpen(name));
  if (isLater) Zorv.uiManager.pushGroup([queued(UIName.REWARDS, list)]);
  else await Zorv.uiManager.show(UIName.REWARDS, list);
}

/** A gain in service rises over the main screen. */
export function showSericeScore(score: number) {
  const main = Zorv.uiManager.get(UIName.RESTAURANT)?.view;
  if (score > 0 && main) player.showScore(I18n.t('KEY_PROPERTIES_5'), toWorldPosition(main), score);
}

/** An item id adds the item itself to the window. */
export function showItemGetWay(getWayId: number, itemId = 0) {
  return Zorv.uiManager.show(UIName.ITEM_GET_WAY, getWayId, itemId);
}

/** Whoever taps twice on what he takes does not ask what it is. */
function isTakenTwice() {
  const { lastTap } = game;
  return Zorv.uiManager.get(UIName.REWARDS)?.hasJustOpened && lastTap && takenAt && isSamePlace(lastTap, takenAt);
}

/** Opens the window that tells most about the reward; with `isSale`, the one that sells it. */
export async function showItemDetails(reward: RewardRecord, onConfirm?: () => void, isSale = false) {
  if (isTakenTwice()) return;
  const kind = getItemTypeByRewradType(reward);
  if (kind === ItemType.NONE) return;
  const { id, nums } = reward;
  const details = isSale
    ? queued(UIName.ITEM_DETAILS, id, kind, onConfirm, nums, true)
    : (detailsOf[kind] ?? itemDetails)(reward, kind, onConfirm);
  if (details) await Zorv.uiManager.show(details.uiname, ...details.args);
}

type DetailsOf = (reward: RewardRecord, kind: ItemType, onConfirm?: () => void) => QueuedWindow | null;

const itemDetails: DetailsOf = ({ id }, kind, onConfirm) => queued(UIName.ITEM_DETAILS, id, kind, onConfirm);

const flowerDetails: DetailsOf = (reward, kind, onConfirm) => {
  const column = kind === ItemType.FLOWER ? 'FlowerRipe' : 'FlowerSeed';
  const flower = Configs.get('GardenV2Flower', column, reward.id);
  if (!flower) return null;
  return flower.UnlockType === PURCHASE
    ? queued(UIName.FLOWER_DETAILS, flower.ID)
    : itemDetails(reward, kind, onConfirm);
};

const detailsOf: Partial<Record<ItemType, DetailsOf>> = {
  [ItemType.COOKBOOK]: ({ id }) => queued(UIName.DISH_MYSTERY_PREVIEW, id),
  [ItemType.STAFF]: ({ id, nums }) => queued(UIName.STAFF_SIMPLE_PREWIEW, id, nums),
  [ItemType.SKIN]: ({ id, nums }) => queued(UIName.STAFF_SIMPLE_PREWIEW, id, nums, true),
  [ItemType.FURNITURE]: ({ id, nums }, kind, onConfirm) => {
    const level = Configs.get('FurnitureLevel', nums, id);
    return level ? queued(UIName.BUILDING_DETAILS, level) : queued(UIName.ITEM_DETAILS, id, kind, onConfirm, nums);
  },
  [ItemType.COLLECTION]: ({ id }) => {
    const collectible = player.collectible(id);
    return collectible && queued(UIName.COLLECTIBLE_DETAILS, collectible);
  },
  [ItemType.FLOWER_SEED]: flowerDetails,
  [ItemType.FLOWER]: flowerDetails,
};

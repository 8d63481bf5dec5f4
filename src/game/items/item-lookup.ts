/*
 * Turns the ids of rewards and tables into what a view shows: a name, the address of a picture, a
 * kind, or the text of a bonus. A lookup reads its row through `Configs`, then hands the text key
 * to `textOf` or the picture's name to `iconOf`; both accept undefined, so a missing row ends as
 * '' there. The lookups by kind of reward pick their function or value from a partial map and turn
 * to the item table for a kind without an entry. Nothing is remembered between calls.
 */
import { itemAddress } from '@uikit';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { textOf } from '@/game/common/text-of';
import { type FuncId, ItemType, RewardsTypeItem } from '@/game/common/vocabulary';
import type { RewardRecord } from './reward-record';

const COMMON = 'Common';
const ICONS = 'Icons';
/** `Type` of an `Attribute` that is a plain number; the others are percentages. */
const PLAIN = 1;

/** Tables name a picture of the packages, or give its whole address. */
export const iconOf = (name = '', packageName?: string) =>
  name.includes('://') ? name : getIconURL(name, packageName);

/** Address of a picture in that package, else in "Icons" or "Common"; '' if there is none. */
export function getIconURL(name: string, packageName = COMMON) {
  if (!name) return '';
  // The order decides which picture wins when packages share a name. By default "Common" comes
  // before "Icons"; with any other package, "Icons" comes before "Common".
  return itemAddress(packageName, name) || itemAddress(ICONS, name) || itemAddress(COMMON, name);
}

// Items

export const getItemIconById = (id: number) => iconOf(Configs.get('Item', id)?.Icon);
export const getItemMiniIconById = (id: number) => iconOf(Configs.get('Item', id)?.miniicon);
export const getItemNameById = (id: number) => textOf(Configs.get('Item', id)?.Name);
/**
 * A missing row counts as a plain item here, whereas `getItemTypeByRewradType` answers `NONE` for
 * it.
 */
export const getItemTypeById = (id: number): ItemType => Configs.get('Item', id)?.Type ?? ItemType.ITEM;
/**
 * Quality counts from 1, and `showQuality` subtracts 1 for the page of the frame, so an unknown
 * item gets page 0.
 */
export const getItemQualityById = (id: number) => Configs.get('Item', id)?.Quality ?? 1;
export const getItemStory = (id: number) => Configs.get('Item', id)?.Story ?? null;

/** What is in the package; null if the item is none. */
export function checkItemPackage(id: number) {
  const item = Configs.get('Item', id);
  // Both columns must be filled: a list without its tag is no package. [[1, 50]] becomes [{ id: 1,
  // nums: 50 }].
  return item?.PackageTag && item.Package ? item.Package.map(([content, nums]) => ({ id: content, nums })) : null;
}

// Other rows

export const getCookbookIconById = (id: number) => iconOf(Configs.get('Cookbook', id)?.Pic);
export const getCookbookNameById = (id: number, isLocalised = true) => {
  const key = Configs.get('Cookbook', id)?.Name;
  // Without localisation the caller gets the text key itself, not a translation.
  return isLocalised ? textOf(key) : (key ?? '');
};
/**
 * Naming "Icons" puts it ahead of "Common", which would otherwise be searched first.
 */
export const getMixGameIconById = (id: number) => iconOf(Configs.get('MixGame', id)?.Icon, ICONS);
export const getMixGameNameById = (id: number) => textOf(Configs.get('MixGame', id)?.Name);
export const getFuncIconById = (id: FuncId) => iconOf(Configs.get('FuncConfig', id)?.Icon);
export const getFurnitureNameById = (id: number) => textOf(Configs.get('Furniture', id)?.Name);

/**
 * The key of the row takes the level first and the class second, the reverse of the parameters
 * here. Swapped numbers would raise no type error, but ask for another row.
 */
const furnitureLevel = (classId: number, level: number) => Configs.get('FurnitureLevel', level, classId);
const petFurnitureLevel = (classId: number, level: number) => Configs.get('PetFurnitureLevel', level, classId);

/** Undefined if the piece has no such level. */
export const getFurnitureIcon = (classId: number, level: number) => {
  const row = furnitureLevel(classId, level);
  // `iconOf` would make '' of a missing row, so the row is tested first to keep "no such level"
  // apart from "no picture".
  return row ? iconOf(row.Icon) : undefined;
};
export const getFurnitureName = (classId: number, level: number) => textOf(furnitureLevel(classId, level)?.Name);
/** Undefined if the piece has no such level. */
export const getPetFurnitureIcon = (classId: number, level: number) => {
  const row = petFurnitureLevel(classId, level);
  return row ? iconOf(row.Icon) : undefined;
};
export const getPetFurnitureName = (classId: number, level: number) => textOf(petFurnitureLevel(classId, level)?.Name);

// By the kind of a reward

const seedOf = (flowerId: number) => Configs.get('GardenV2Flower', flowerId)?.FlowerSeed ?? 0;

/**
 * Only the two kinds of furniture use the level. Their id is a class, so id 1 with level 11 means
 * the row of level 11 in class 1.
 */
const names: Partial<Record<RewardsTypeItem, (id: number, level: number) => string>> = {
  [RewardsTypeItem.STAFF]: (id) => textOf(Configs.get('Staff', id)?.Name),
  [RewardsTypeItem.SKIN]: (id) => textOf(Configs.get('EmployeeSkin', id)?.Name),
  [RewardsTypeItem.DINER]: (id) => textOf(Configs.get('Customer', id)?.Name),
  [RewardsTypeItem.PET]: (id) => textOf(Configs.get('Pet', id)?.Name),
  [RewardsTypeItem.PET_SKIN]: (id) => textOf(Configs.get('PetSkin', id)?.Name),
  // A flower goes by the name of its seed, so the id passes through two tables: flower 7 with seed
  // 500 takes the name of item 500.
  [RewardsTypeItem.GARDEN_FLOWER]: (id) => getItemNameById(seedOf(id)),
  [RewardsTypeItem.DISH]: (id) => getCookbookNameById(id),
  [RewardsTypeItem.FURNITURE]: getFurnitureName,
  [RewardsTypeItem.PET_FURNITURE]: getPetFurnitureName,
  [RewardsTypeItem.MIX_GAME_MATERIAL]: getMixGameNameById,
};

export function getItemNameByType(id: number, type?: RewardsTypeItem, level = 1) {
  // An undefined type finds no entry in the map, just like a kind that is not listed, and both are
  // looked up as items. The level is then ignored.
  return (names[type!] ?? getItemNameById)(id, level);
}

const icons: Partial<Record<RewardsTypeItem, (id: number) => string>> = {
  [RewardsTypeItem.STAFF]: (id) => iconOf(Configs.get('Staff', id)?.Icon),
  [RewardsTypeItem.SKIN]: (id) => iconOf(Configs.get('EmployeeSkin', id)?.SkinIcon),
  [RewardsTypeItem.DINER]: (id) => iconOf(Configs.get('Customer', id)?.Icon),
  [RewardsTypeItem.PET]: (id) => iconOf(Configs.get('Pet', id)?.Icon, ICONS),
  [RewardsTypeItem.PET_SKIN]: (id) => iconOf(Configs.get('PetSkin', id)?.SkinIcon, ICONS),
  [RewardsTypeItem.GARDEN_FLOWER]: (id) => getItemIconById(seedOf(id)),
  [RewardsTypeItem.MIX_GAME_MATERIAL]: getMixGameIconById,
};

/** Dishes and furniture have lookups of their own. */
export function getItemIconByType(id: number, type?: RewardsTypeItem) {
  // A dish or a piece of furniture would be looked up here as the item with the same number, which
  // is why `rewardIcon` asks its own map first.
  return (icons[type!] ?? getItemIconById)(id);
}

/**
 * These kinds are settled by the reward alone, without a look at the tables: staff with an unknown
 * id is still `STAFF`.
 */
const kinds: Partial<Record<RewardsTypeItem, ItemType>> = {
  [RewardsTypeItem.MIX_GAME_MATERIAL]: ItemType.MIX_GAME_MATERIAL,
  [RewardsTypeItem.STAFF]: ItemType.STAFF,
  [RewardsTypeItem.SKIN]: ItemType.SKIN,
  [RewardsTypeItem.DINER]: ItemType.DINER,
  [RewardsTypeItem.PET_SKIN]: ItemType.PET_SKIN,
  [RewardsTypeItem.DISH]: ItemType.COOKBOOK,
  [RewardsTypeItem.FURNITURE]: ItemType.FURNITURE,
};

/** `NONE` for an item that does not exist. */
export function getItemTypeByRewradType({ id, rewardType }: RewardRecord): ItemType {
  const kind = kinds[rewardType!];
  if (kind) return kind;
  const item = Configs.get('Item', id);
  if (!item) return ItemType.NONE;
  // These three keep their own type because `showItemDetails` has separate windows for them. Other
  // item types are treated as `ITEM`.
  const isOwnKind = [ItemType.COLLECTION, ItemType.FLOWER, ItemType.FLOWER_SEED].includes(item.Type);
  return isOwnKind ? item.Type : ItemType.ITEM;
}

/** What a bonus of that value does, in words if the attribute has any. */
export function getBuffValueString(attributeId: number, value: number, nextValue = 0, isFurniture = false) {
  const attribute = Configs.get('Attribute', attributeId);
  if (!attribute) return '';
  const isPlain = attribute.Type === PLAIN;
  const text = isFurniture ? attribute.FurnitureDesc : attribute.SkillDesc;
  // Without a text the bare number has to do: 5 becomes "+5" for a plain attribute and "+5%" for a
  // percentage. `nextValue` is not shown.
  if (!text) return isPlain ? `+${value}` : `+${value}%`;
  if (isPlain) return I18n.t(text, value);
  // Only the skill text of a percentage receives a second value, which is "0%" if the caller gives
  // none.
  return isFurniture ? I18n.t(text, `${value}%`) : I18n.t(text, `${value}%`, `${nextValue}%`);
}

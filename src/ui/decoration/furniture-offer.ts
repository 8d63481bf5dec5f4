import type { UILoader, UIPanel, UIText } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import type { FurnitureLevelRow } from '@/game/common/rows';
import { FurnitureGetPlace } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { worthOf } from '@/models/furniture/environment';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { StatType } from '@/models/skills/stat-type';
import { StatManager } from '@/world/stats/stat-manager';

/** What a level of a piece of furniture is to the player. */
export enum Ownership {
  IN_USE,
  OWNED,
  MISSING,
  /** The restaurant's level is too low, whether the player owns it or not. */
  LOCKED,
}

export function ownershipOf(level: FurnitureLevelRow): Ownership {
  if (!isWithinReach(level)) return Ownership.LOCKED;
  const { ClassId, Level } = level;
  const furniture = Zorv.modelManager.getModel(FurnitureModel)!;
  if (!furniture.isPurchased(ClassId, Level)) return Ownership.MISSING;
  return furniture.inUse(ClassId, Level) ? Ownership.IN_USE : Ownership.OWNED;
}

export const isWithinReach = ({ Unlockrank }: FurnitureLevelRow) => Utils.checkTargetUnlock(Unlockrank);

/** Anything else comes from an event. */
export const isSoldHere = ({ GetPlace }: FurnitureLevelRow) => GetPlace === FurnitureGetPlace.RES;

/** Price after the restaurant's discounts; it may have decimals. */
export const furniturePrice = ({ Cost }: FurnitureLevelRow) =>
  GameSystem.get(StatManager).getStatValue(StatType.FurniturePrice, Cost);

/** What the server takes for it. */
export const priceToPay = (level: FurnitureLevelRow) => Math.ceil(furniturePrice(level));

/** Fills the `PriceLabel` of a cell. */
export function showCost(cell: UIPanel, level: FurnitureLevelRow) {
  const isSold = isSoldHere(level);
  const currency = cell.child<UILoader>('n20')!;
  currency.visible = isSold;
  currency.url = isSold ? Utils.getItemMiniIconById(level.Resource) : '';
  cell.controller('SourceCtrl')!.page = isSold ? 0 : 1;
  cell.child<UIText>('cost')!.text = isSold ? String(priceToPay(level)) : I18n.t('KEY_UI_021');
}

/** What the piece in use adds to the score that all of its levels raise. */
export const worthInUse = (id: number) => worthOf(Zorv.modelManager.getModel(FurnitureModel)!.additionsInUse(id));

/** What this level adds to the score of the restaurant, and what the level in use does. The difference flies up later. */
export function compareWorth(level: FurnitureLevelRow) {
  const { ClassId: id } = level;
  const model = Zorv.modelManager.getModel(FurnitureModel)!;
  const [worth, formerWorth] = [model.additionsOf(level), model.additionsInUse(id)].map((additions) =>
    model.worthInYard(id, additions),
  );
  return { worth: worth!, formerWorth: formerWorth! };
}

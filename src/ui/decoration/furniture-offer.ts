import { GameSystem } from '@/framework/game-system';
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

import { RewardsTypeItem } from '@/game/common/vocabulary';
import { additionsOf, environmentOf } from '@/models/furniture/environment';
import type { Player } from '../player';
import type { TableStore } from '../tables';

/** What `GainList` of a pack of furniture promises. */
export enum Gain {
  ENVIRONMENT,
  COINS_AN_HOUR,
}

/** Packs of furniture keep their promise whatever stands in the yard. */
export function gainOfPacks({ shop }: Player, tables: TableStore, gain: Gain): number {
  const packs = shop.wardrobe.map((id) => tables.get('ShopWardrobe', id));
  const furniture = packs.filter((pack) => pack?.RewardsType === RewardsTypeItem.FURNITURE);
  return furniture.reduce((sum, pack) => sum + (pack!.GainList[gain] ?? 0), 0);
}

/** The restaurant's three scores, from what the player owns. */
export function scoresOf(player: Player, tables: TableStore): Player['scores'] {
  return {
    environmentScore: environment(player, tables) + gainOfPacks(player, tables, Gain.ENVIRONMENT),
    serviceScore: player.employees.reduce((sum, { SlotId, employeeScore }) => sum + (SlotId ? employeeScore : 0), 0),
    tasteScore: player.dishes.reduce(
      (sum, { id, level }) => sum + (tables.get('CookbookLevel', id, level)?.Taste ?? 0),
      0,
    ),
  };
}

function environment({ furniture }: Player, tables: TableStore) {
  const pieces = furniture.filter((piece) => piece.inUse);
  return environmentOf(
    pieces.map(
      ({ id, level }) => additionsFor(furniture, tables, id, level) ?? tables.get('Furniture', id)?.AddAttri ?? [],
    ),
  );
}

/** What a level of a piece adds for the owner of this furniture. */
export function additionsFor(furniture: Player['furniture'], tables: TableStore, id: number, level: number) {
  const owned = furniture
    .filter((piece) => piece.id === id)
    .flatMap((piece) => tables.get('FurnitureLevel', piece.level, id) ?? []);
  const row = tables.get('FurnitureLevel', level, id);
  return row && additionsOf(row, owned);
}

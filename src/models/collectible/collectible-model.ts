import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { FurnitureId, RoomType } from '@/game/common/vocabulary';
import type { CollectibleData } from './collectible-data';

@Injectable
export class CollectibleModel extends ModelBase {
  /** Those that the player has put up in the room. */
  getCollectibles(_room: RoomType): CollectibleData[] {
    return [];
  }

  /** Those that stand only where this piece of furniture is. */
  getCollectiblesByBuildingId(_id: FurnitureId): CollectibleData[] {
    return [];
  }
}

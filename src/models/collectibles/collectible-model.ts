/*
 * Holds the activated collectibles and works out which others the player could activate or
 * upgrade. Replies go through `updateCollectibles`, which changes the records, and then as a rule
 * through `updateCollectible`, which emits `COLLECTIBLE_UPDATE` and recomputes the red dots. A bag
 * change that touches a collectible's item leads to that last step as well. Pieces not yet
 * activated are not stored: lists build passing records for them, which read the bag when they are
 * made.
 */
import type { IEventHandler } from '@/framework/event-manager';
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { CollectibleRecord, Count } from '@/game/common/records';
import { EventType, NetHttpApi, RedDotNames, RoomType } from '@/game/common/vocabulary';
import { checkItemEnough } from '@/game/items/bag-checks';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { CollectibleData } from './collectible-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.COLLECTIBLE_UPDATE]: [];
    [EventType.COLLECTIBLE_UPGRADE]: [collectible: CollectibleData];
  }
}

/**
 * The dots depend on the bag, which another model fills from the same login reply, so they are
 * computed a little later.
 */
const SECONDS_UNTIL_RED_DOTS = 1;

/** What a red dot of collectibles stands for, its type. */
export enum CollectibleDotType {
  Upgrade = 0,
  Activate = 1,
}

/**
 * The dot for all collectibles is summed up from these rooms alone.
 */
const roomDots = [
  { room: RoomType.KITCHEN, dot: RedDotNames.COLLECTIBLE_DININGCAR },
  { room: RoomType.BBQ, dot: RedDotNames.COLLECTIBLE_BBQ },
  { room: RoomType.GARDEN, dot: RedDotNames.COLLECTIBLE_GARDEN },
];

/** The collectibles that the player has activated, and those that could be. */
@Injectable
export class CollectibleModel extends ModelBase {
  private _collectibles = new Map<number, CollectibleData>();

  /** The activated ones; `NONE` stands for every room. */
  getCollectibles(room = RoomType.NONE) {
    return [...this._collectibles.values()].filter(({ baseCfg }) => room === RoomType.NONE || baseCfg.Scen === room);
  }

  /** Also those that could be activated or are no secret: they are records of their own. */
  getCollectibleList(room = RoomType.NONE) {
    // The last filter needs the records, since only they know from the bag whether a piece is
    // unlocked.
    return (Configs.get('Collection') ?? [])
      .filter(({ Scen }) => room === RoomType.NONE || Scen === room)
      .map(({ ID }) => this.getCollectibleById(ID) ?? new CollectibleData(ID))
      .filter(({ isUnlocked, baseCfg }) => isUnlocked || baseCfg.LimitedTag === 0);
  }

  getLockedCollectibleList(room = RoomType.NONE) {
    return this.getCollectibleList(room).filter(({ isActive }) => !isActive);
  }

  getCollectibleById(id: number) {
    return this._collectibles.get(id);
  }

  /**
   * Being in the map is what counts as activated.
   */
  isCollectibleActive(id: number) {
    return this._collectibles.has(id);
  }

  /**
   * Gives null for a piece that is not activated, where `player.collectible` would make a record.
   */
  getCollectibleByItemId(itemId: number) {
    return this.getCollectibles().find(({ baseCfg }) => baseCfg.ItemId === itemId) ?? null;
  }

  /** Collectibles shown at that piece of furniture. */
  getCollectiblesByBuildingId(furnitureId: number) {
    return this.getCollectibles().filter(({ baseCfg }) => baseCfg.OpenFurnit === furnitureId);
  }

  isExistMaxQualityAndMaxLevel() {
    // Both checks are needed: `isMaxLevel` compares only the level number with the last row, so a
    // piece of lower quality can pass it.
    return this.getCollectibles().some(({ isMaxQuality, isMaxLevel }) => isMaxQuality && isMaxLevel);
  }

  /** Passes over collectibles that the tables do not know. */
  updateCollectibles(updates: CollectibleRecord | CollectibleRecord[], notify = true) {
    for (const entry of [updates].flat()) {
      if (!Configs.get('Collection', entry.collectionId)) continue;
      const known = this.getCollectibleById(entry.collectionId);
      // The record is changed in place, so those who hold it see the new level.
      if (known) known.update(entry);
      else this._collectibles.set(entry.collectionId, new CollectibleData(entry.collectionId, entry));
    }
    if (notify) this.updateCollectible();
  }

  updateCollectible() {
    this.emit(EventType.COLLECTIBLE_UPDATE);
    this.updateRedDot();
  }

  updateRedDot() {
    const dots = RedDotManager.getInstance();
    const rooms = roomDots.map(({ room, dot }) => {
      const collectibles = this.getCollectibleList(room).filter(({ isUnlocked }) => isUnlocked);
      const canActivate = collectibles.some(({ isActive }) => !isActive);
      const canUpgrade = collectibles.some((own) => own.isUpgrade() && checkItemEnough(own.upgradeCost));
      // Activation wins when both are possible: with one piece to activate and another to upgrade,
      // the dot is of type `Activate`.
      dots.setStatus(dot, canActivate || canUpgrade, dotType(canActivate));
      return { canActivate, canUpgrade };
    });
    const canActivate = rooms.some((room) => room.canActivate);
    const canUpgrade = rooms.some((room) => room.canUpgrade);
    dots.setStatus(RedDotNames.COLLECTIBLE, canActivate || canUpgrade, dotType(canActivate));
  }

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.BAG_UPDATE, callback: this.onBagUpdate }];
  }

  override onInitialize() {
    super.onInitialize();
    player.collectible = (itemId) => {
      // Items that belong to no collectible end here, and the caller gets the empty result of the
      // lookup.
      const row = Configs.get('Collection', 'ItemId', itemId);
      return row && (this.getSystem(CollectibleModel).getCollectibleById(row.ID) ?? new CollectibleData(row.ID));
    };
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      // Without this, pieces from an earlier login would stay, as updates only add or change
      // records.
      this._collectibles.clear();
      this.updateCollectibles(data.collectionList ?? [], false);
      Zorv.timerManager.scheduleOnce(this.updateRedDot, SECONDS_UNTIL_RED_DOTS, this);
    },
    [NetHttpApi.GET_COLLECTION_INFOS]: ({ collectionList }) => {
      // An empty list changes nothing, so it causes no event and no new look at the dots.
      if (collectionList?.length) this.updateCollectibles(collectionList);
    },
    [NetHttpApi.COLLECTION_ACTIVATE]: ({ collectionItem }) => this.updateCollectibles(collectionItem),
    [NetHttpApi.COLLECTION_UPGRADE]: ({ collectionItem }) => {
      this.updateCollectibles(collectionItem);
      // Comes after the update, so listeners receive the record with its new level.
      this.emit(EventType.COLLECTIBLE_UPGRADE, this.getCollectibleById(collectionItem.collectionId)!);
    },
  };

  private onBagUpdate(items: Count[]) {
    // The bag changes often, for instance with coins; only items that stand for a collectible are
    // worth the work of going through the whole table.
    if (items.some(({ id }) => Configs.get('Collection', 'ItemId', id))) this.updateCollectible();
  }
}

function dotType(canActivate: boolean) {
  return canActivate ? CollectibleDotType.Activate : CollectibleDotType.Upgrade;
}

/*
 * Replies from the server are merged into one lasting set of lands and plantable flowers. Lands
 * are updated in place, so a `FarmlandData` that a screen holds stays current until the player
 * enters the game again. Purchases of furniture also open lands, and flowers can come with a reply
 * to any request that carries them. Events go out after the lands have changed, and the getters
 * work out what can be planted, watered or harvested each time they are called.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { Envelope, Garden, Land, Piece } from '@/game/common/records';
import { EventType, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { FarmlandData } from './farmland-data';
import { FlowerData } from './flower-data';

/**
 * Adds these events to the shared `EventArguments`, which ties each one to the arguments it
 * carries.
 */
declare module '@/framework/event-manager' {
  interface EventArguments {
    /** Something may have changed on the lands. */
    [EventType.UPDATE_FLOWERS]: [];
    /** The whole garden is known as it stands now. */
    [EventType.SECRET_GARDEN_ENTER]: [];
    /**
     * A single land when it was unlocked ahead, a list when buildings were bought. Listeners have
     * to take both.
     */
    [EventType.GARDEN_FARMLAND_UNLOCK]: [unlocked: FarmlandData | FarmlandData[]];
  }
}

/** The lands of the garden, what grows on them, and the flowers that the player can plant. */
@Injectable
export class SecretGardenModel extends ModelBase {
  /** Which purchase of a land comes next, from 1. */
  forwardBuying = 1;
  /**
   * By land id, in the order in which the lands became known. `getFarmlands` relies on this for
   * its newest-first list.
   */
  private _farmlands = new Map<number, FarmlandData>();
  private _flowers = new Map<number, FlowerData>();

  /** The newest one first. */
  getFarmlands() {
    // The spread makes a new array, so `reverse` doesn't disturb the map.
    return [...this._farmlands.values()].reverse();
  }

  getFarmlandById(landId: number) {
    return this._farmlands.get(landId);
  }

  getFarmlandByBuildingId(furnitureId: number) {
    return [...this._farmlands.values()].find(({ buildingId }) => buildingId === furnitureId);
  }

  /**
   * Takes in the plots of locked lands, too, unlike the lists for watering and harvest.
   */
  getSoilblocks() {
    return plotsOf([...this._farmlands.values()]);
  }

  /**
   * Plots are kept per land, so both ids are needed. The plot comes first; both are plain numbers,
   * and swapping them raises no type error.
   */
  getSoilblockById(plotId: number, landId: number) {
    return this.getFarmlandById(landId)?.getSoilblockById(plotId);
  }

  getHarvestableSoilblocks() {
    return plotsOf(this.unlockedFarmlands).filter((plot) => plot.isBloom());
  }

  /** Plots on which something is still growing. */
  getWaterableSoilblocks() {
    return plotsOf(this.unlockedFarmlands).filter((plot) => plot.isPlanted() && !plot.isBloom());
  }

  canPlanted() {
    return this.unlockedFarmlands.some((land) => land.canBePlanted());
  }

  canHarvestable() {
    return this.getHarvestableSoilblocks().length > 0;
  }

  /** Flowers that the player can plant. */
  getFlowers() {
    return [...this._flowers.values()];
  }

  /**
   * The orders for flowers use this, too: a flower sold by purchase counts as for sale while it is
   * missing here.
   */
  isUnlockFlower(flowerId: number) {
    return this._flowers.has(flowerId);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      if (!data.gardenV2BaseInfo) return;
      // Needed because updates only add and change: lands and flowers that the new data lacks
      // would otherwise stay.
      this.clear();
      this.updateGarden(data.gardenV2BaseInfo);
    },
    [NetHttpApi.GET_GARDEN_INFO]: ({ baseInfo }) => {
      this.updateGarden(baseInfo);
      // Sent last, when both lands and flowers are in. `UPDATE_FLOWERS` goes out earlier, before
      // the flowers of this reply are added.
      this.emit(EventType.SECRET_GARDEN_ENTER);
    },
    [NetHttpApi.GARDEN_PLANT]: ({ landInfos }) => this.updateFarmlands(landInfos),
    [NetHttpApi.GARDEN_HARVEST]: ({ landInfos }) => this.updateFarmlands(landInfos),
    [NetHttpApi.GARDEN_WATERING]: ({ landInfos }) => this.updateFarmlands(landInfos),
    [NetHttpApi.GARDEN_GET_LAND]: ({ landInfos }) => this.updateFarmlands(landInfos),
    [NetHttpApi.GARDEN_UNLOCK_LAND]: ({ buyLandIndex, landInfo }) => {
      this.forwardBuying = buyLandIndex;
      // Goes to `updateFarmland` directly, so the unlock is announced without an `UPDATE_FLOWERS`.
      this.emit(EventType.GARDEN_FARMLAND_UNLOCK, this.updateFarmland(landInfo));
    },
    [NetHttpApi.UPGRADE_RESTAURANT]: ({ buyLandIndex }) => {
      // A missing index or 0 keeps the old one, as purchases count from 1.
      if (buyLandIndex) this.forwardBuying = buyLandIndex;
    },
    [NetHttpApi.FURNITURE_OF_PURCHASE]: ({ rewardChangeInfo }) => this.updateBuildings(rewardChangeInfo?.furnitureList),
    [NetHttpApi.FURNITURE_USE]: ({ rewardChangeInfo }) => this.updateBuildings(rewardChangeInfo?.furnitureList),
  };

  /** Shops, tasks and the growing room bring new flowers. */
  override onNetworkResponse(path: string, reply: Envelope) {
    super.onNetworkResponse(path, reply);
    // Runs whatever the path is, so a new source of flowers needs no handler of its own. Replies
    // without flower ids change nothing.
    this.addFlowers(reply.rewardChangeInfo?.otherRewardChangeInfo?.gardenFlowerIds);
  }

  private clear() {
    this._farmlands.clear();
    this._flowers.clear();
  }

  private updateGarden({ buyLandIndex, landInfos, flowerIds }: Garden) {
    this.forwardBuying = buyLandIndex;
    this.updateFarmlands(landInfos);
    this.addFlowers(flowerIds);
  }

  private updateFarmlands(entries?: Land[]) {
    // No list means no event, but an empty list still sends one.
    if (!entries) return;
    for (const entry of entries) this.updateFarmland(entry);
    this.emit(EventType.UPDATE_FLOWERS);
  }

  private updateFarmland(entry: Land) {
    const known = this.getFarmlandById(entry.id);
    known?.update(entry);
    // The constructor applies the entry itself, so only a known land needs the update above.
    // Setting a known id again leaves its place in the map as it was.
    const land = known ?? new FarmlandData(entry.id, entry.furnitureId, entry);
    this._farmlands.set(land.id, land);
    return land;
  }

  /** A land opens with its building. Only the first level is announced: the building shows the later ones itself. */
  private updateBuildings(pieces: Piece[] = []) {
    const unlocked: FarmlandData[] = [];
    // Pieces that are not in use open nothing.
    for (const { id, level } of pieces.filter(({ inUse }) => inUse)) {
      const land = this.getFarmlandByBuildingId(id);
      // Has to be checked before `open`, which unlocks the land. A land already opened ahead is
      // therefore not announced again when its building arrives at level 1.
      if (level === 1 && land && !land.isUnlock()) unlocked.push(land);
      land?.open(level);
    }
    // One event covers all lands that a reply has opened.
    if (unlocked.length) this.emit(EventType.GARDEN_FARMLAND_UNLOCK, unlocked);
  }

  private addFlowers(ids: number[] = []) {
    // A known flower keeps its object, so ids that are sent again or appear twice do no harm.
    for (const id of ids) if (!this._flowers.has(id)) this._flowers.set(id, new FlowerData(id));
  }

  private get unlockedFarmlands() {
    return [...this._farmlands.values()].filter((land) => land.isUnlock());
  }
}

function plotsOf(lands: FarmlandData[]) {
  return lands.flatMap((land) => land.getSoilblocks());
}

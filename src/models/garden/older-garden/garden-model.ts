/*
 * Mirrors the server's replies about the garden in fields that the interface can read. Unlock
 * replies set the status and start a countdown of one tick per second, which asks for the garden's
 * content when it runs out. Land records go through updateFarmland into one FarmlandInfo per id,
 * while furniture replies change only level and status of lands already held. Planting is first
 * noted locally, in the plot and in a list that startPlant empties.
 */
import { BaseModel } from '@/framework/base-model';
import { notify } from '@/framework/ui/binding-markers';
import type { Land, Piece } from '@/game/common/records';
import { EventType, FurnitureId, NetHttpApi } from '@/game/common/vocabulary';
import type { Answer, ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { FarmlandInfo, FarmlandState, type LandEntry } from './farmland-info';
import { PlantState } from './farmland-plot-info';
import { GardenShopGoodsInfo } from './garden-shop-goods-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.GARDEN_UPDATE]: [];
  }
}

export enum GardenStatus {
  UNOPEN = 0,
  OPENING = 1,
  OPENED = 2,
}

/** The session begins with the reply that the models are hearing of. */
const SECONDS_UNTIL_QUESTION = 0.1;
const askForOpening = () => void NetRequest.getInstance().reqGetGardenUnlockInfoReq();

/** The garden's shop, the way to open the garden early, and the lands as the earlier garden knows them. */
export class GardenModel extends BaseModel {
  static readonly GardenStatus = GardenStatus;

  status = GardenStatus.UNOPEN;
  /** Seconds until the garden opens. */
  leftTime = 0;
  /** Videos watched to open it early. */
  numberOfAds = 0;
  /**
   * Keyed by land id, which is also the id of the land's piece of furniture; updateLevels relies
   * on that.
   */
  readonly farmlands = new Map<number, FarmlandInfo>();
  /** Goods sorted by id. */
  @notify() goodsList: GardenShopGoodsInfo[] = [];
  @notify() shopGiftLeftNums = 0;
  /** Planted on the device only. */
  private _plants: { landId: number; plotId: number }[] = [];

  get numberOfPlants() {
    return this._plants.length;
  }

  getFarmland(landId: number) {
    return this.farmlands.get(landId);
  }

  /** Plants an empty plot; answers nothing if it is not. */
  addPlantPlotId(landId: number, plotId: number, flowerId: number) {
    const plot = this.getFarmland(landId)?.getPlotById(plotId);
    const isCounted = this._plants.some((plant) => plant.landId === landId && plant.plotId === plotId);
    // An unknown land or plot has no status and is refused too. The list is checked as well,
    // because a server reply may set a plot back to empty while it is still noted here.
    if (plot?.status !== PlantState.NONE || isCounted) return undefined;
    plot.plant(flowerId);
    this._plants.push({ landId, plotId });
    return plot;
  }

  /** Nobody but the log hears of the plants. */
  startPlant(_flowerId: number) {
    if (!this._plants.length) return;
    console.log(JSON.stringify(this._plants));
    this._plants = [];
  }

  /** Despite its name, whether the land has no empty plot. */
  checkCanBePlanted(landId: number) {
    // A land that is not known answers false, as if it had room.
    return this.getFarmland(landId)?.isPlantedFull() ?? false;
  }

  checkPlotCanBePlanted(landId: number, plotId: number) {
    return this.getFarmland(landId)?.checkCanBePlanted(plotId) ?? false;
  }

  override onInit() {
    super.onInit();
    // Both ends are included. The lands start locked and without plots, so getFarmland finds them
    // before any reply has come.
    for (let id = FurnitureId.FARMLAND_BEGIN; id <= FurnitureId.FARMLAND_END; id++)
      this.updateFarmland({ id, level: 0, status: FarmlandState.LOCKED, plots: [] });
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => Zorv.timerManager.scheduleOnce(askForOpening, SECONDS_UNTIL_QUESTION),
    [NetHttpApi.GARDENGET_UNLOCK_INFO]: this.updateUnlocking,
    [NetHttpApi.GARDEN_UNLOCK]: (reply) => {
      this.updateUnlocking(reply);
      // Comes after the fields are set, so that listeners read the new status and time.
      Zorv.eventManager.emit(EventType.GARDEN_UPDATE);
    },
    // A reply without furniture changes nothing, since updateLevels then takes an empty list.
    [NetHttpApi.FURNITURE_OF_PURCHASE]: ({ rewardChangeInfo }) => this.updateLevels(rewardChangeInfo?.furnitureList),
    [NetHttpApi.FURNITURE_USE]: ({ rewardChangeInfo }) => this.updateLevels(rewardChangeInfo?.furnitureList),
    [NetHttpApi.GARDEN_PLANT]: ({ landInfos }) => this.updateFarmlands(landInfos),
    [NetHttpApi.GARDEN_HARVEST]: ({ landInfos }) => this.updateFarmlands(landInfos),
    [NetHttpApi.GARDEN_WATERING]: ({ landInfos }) => {
      this.updateFarmlands(landInfos);
      Zorv.eventManager.emit(EventType.GARDEN_UPDATE);
    },
    [NetHttpApi.GARDEN_SHOP_INFO]: ({ dayWatchAdGetCnt, shopList }) => {
      this.shopGiftLeftNums = dayWatchAdGetCnt;
      this.goodsList = shopList.map((entry) => new GardenShopGoodsInfo(entry)).sort((a, b) => a.id - b.id);
    },
    [NetHttpApi.GARDEN_SHOP_BUY]: ({ shopList }) => {
      // Updates the goods in place; an id that is not on the list is ignored.
      for (const entry of shopList) this.goodsList.find(({ id }) => id === entry.id)?.update(entry);
      // The array itself is not replaced, so the change has to be announced by hand.
      this.notify('goodsList');
    },
    [NetHttpApi.GARDEN_SHOP_GET_GIFT]: ({ dayWatchAdGetCnt }) => {
      this.shopGiftLeftNums = dayWatchAdGetCnt;
    },
  };

  override onDestroy() {
    super.onDestroy();
    // The countdown repeats each second and would otherwise go on after the model is gone.
    Zorv.timerManager.unschedule(this.countDown, this);
  }

  private updateUnlocking({ status, watchAdCnt, leftTime }: Answer<NetHttpApi.GARDEN_UNLOCK>) {
    this.status = status;
    this.numberOfAds = watchAdCnt;
    this.leftTime = leftTime;
    // No countdown is started when nothing is left to wait for. One that is already running stays,
    // finds 0 at its next tick and sends the request then.
    if (leftTime <= 0) return;
    // The old countdown goes first, so that a second reply restarts the wait instead of counting
    // twice as fast.
    Zorv.timerManager.unschedule(this.countDown, this);
    Zorv.timerManager.schedule(this.countDown, 1, this);
  }

  /** Waits until the garden opens, then asks the server what is in it. */
  private countDown() {
    // With 3 seconds left the ticks give 2, 1 and 0, and the third sends the request. The lower
    // bound keeps a fraction such as 0.5 from going below zero.
    this.leftTime = Math.max(0, this.leftTime - 1);
    if (this.leftTime > 0) return;
    Zorv.timerManager.unschedule(this.countDown, this);
    void NetRequest.getInstance().reqGetGardenInfo();
  }

  private updateLevels(pieces: Piece[] = []) {
    for (const { id, level } of pieces) {
      const land = this.getFarmland(id);
      // Furniture that is no land is skipped. Level 0 means locked and anything above it unlocked;
      // the plots are left as they are, and no plot update is emitted.
      if (land) Object.assign(land, { level, status: level > 0 ? FarmlandState.UNLOCKED : FarmlandState.LOCKED });
    }
  }

  private updateFarmlands(entries: Land[] = []) {
    for (const entry of entries) this.updateFarmland(entry);
  }

  private updateFarmland(entry: LandEntry) {
    const land = this.getFarmland(entry.id) ?? new FarmlandInfo();
    // The land is stored before it is updated, because update emits an event and a listener may
    // look the land up at once.
    this.farmlands.set(entry.id, land);
    land.update(entry);
  }
}

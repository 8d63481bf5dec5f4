import { collidersAt } from '@engine/collider';
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import type { NodeTouch } from '@engine/touch';
import { UIRoot } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { GameObject } from '@/framework/world/game-object';
import { I18n } from '@/game/common/i18n';
import { EventType, ItemId, QuickShopType, RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { FlowerData } from '@/models/garden/planting/flower-data';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import type { SoilblockData } from '@/models/garden/planting/soilblock-data';
import { WarehouseModel } from '@/models/garden/warehouse/warehouse-model';
import { tellIfLong } from '@/services/awaited-answer';
import { garden, PlantingState, type PlotHit, wantsToPlant } from '@/services/flowers-planting';
import { PromptUtil } from '@/services/prompt-util';
import { BuildingManager } from '@/world/buildings/building-manager';
import { CameraUtility } from '@/world/map/camera-utility';
import { GameMapManager } from '@/world/map/game-map-manager';
import type { Farmland } from './farmland';

declare module '@/framework/event-manager' {
  interface EventArguments {
    /** The plot is about to be harvested: its flowers fly off. */
    [EventType.HARVEST_END]: [plot: SoilblockData];
  }
}

const FLOWERS_TAB = 0;
/** Step along the finger's path, in screen units; less than the width of any plot. */
const STRIDE = 40;
/** What a staff member's skill may save. */
const CANS_SAVED = 8;

/**
 * The garden is farmed by touch: a tap selects a plot and opens the planting window; what is dragged out of that window works on
 * every plot that the finger passes. Only this asks the server to plant, water and harvest.
 */
export class PlantingGestureController extends GameObject {
  /** What a finger does. Only a touch of the map ends it. */
  private mode = PlantingState.None;
  private selected: SoilblockData | null = null;
  private touched: Node | null = null;
  /** The plots that the finger has worked on, by their object ids, in the order it passed them. */
  private readonly gathered = new Map<number, SoilblockData>();
  private root: UIRoot | null = null;
  /** Where the finger was last, as windows count. */
  private dragged: Readonly<Point> = { x: 0, y: 0 };

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.PLANTING_FLOWER, callback: this.planting },
      { eventType: EventType.WATERING_FLOWER, callback: this.watering },
      { eventType: EventType.HARVEST_FLOWER, callback: this.harvesting },
      { eventType: EventType.PLANT_FLOWER_JUMP, callback: this.setHitFarmland },
      { eventType: EventType.UPDATE_FLOWERS, callback: this.updataPlantingState },
    ];
  }

  override start() {
    garden.pointAt = (hit) => this.pointAt(hit);
    this.node.on('touchstart', this.onTouchStart, this);
    this.node.on('touchend', this.onTouchEnd, this);
    this.root = UIRoot.current;
    this.root?.on('dragstart', this.onDragStart, this);
    this.root?.on('dragmove', this.onDragMove, this);
    this.root?.on('drop', this.onDrop, this);
  }

  override onDestroy() {
    super.onDestroy();
    this.node.offAll(this);
    this.root?.offAll(this);
  }

  /** Dragged or not, the seed goes where the finger has been. */
  planting(flowerId: number, isDragged = false) {
    if (this.mode !== PlantingState.Plant) return;
    const plots = isDragged ? this.gatheredPlots : this.selectedPlots;
    if (plots.length) void this.sow(flowerId, plots, isDragged);
    this.forget();
  }

  watering(all = false, isDragged = false) {
    if (this.mode !== PlantingState.Watering) return;
    if (isDragged) void this.water(this.gatheredPlots, true);
    else if (all) this.waterAll();
    else void this.water(this.selectedPlots.filter((plot) => !plot.isBloom()));
    this.forget();
  }

  harvesting(all = false, isDragged = false) {
    if (this.mode !== PlantingState.Harvest) return;
    if (isDragged) this.reap(this.gatheredPlots);
    else this.reap(all ? this.model.getHarvestableSoilblocks() : this.selectedPlots);
  }

  setHitFarmland({ soilblock }: PlotHit, mode: PlantingState) {
    this.selected = soilblock;
    this.mode = mode;
  }

  /** The planting window turns to harvesting by the same rule. */
  updataPlantingState() {
    const { selected } = this;
    if (!selected || this.mode !== PlantingState.Watering) return;
    if (this.model.getSoilblockById(selected.id, selected.ownerId)?.isBloom()) this.mode = PlantingState.Harvest;
  }

  // Tap

  private onTouchStart({ finger }: NodeTouch) {
    this.touched = bedAt(finger.point) ?? null;
    if (!this.touched) this.mode = PlantingState.None;
  }

  private onTouchEnd({ finger }: NodeTouch) {
    const bed = bedAt(finger.point);
    if (!bed) this.mode = PlantingState.None;
    else if (bed === this.touched && finger.tap) this.select(bed);
  }

  private select(bed: Node) {
    this.touched = null;
    const { farmland, plot } = hitOf(bed);
    this.mode = modeFor(farmland, plot.id);
    if (this.mode === PlantingState.Watering && !plot.isPlanted()) {
      // The finger has just sown it: until the server has answered, there is nothing to tell of the flower.
      this.mode = PlantingState.None;
      messages.toast(I18n.t('KEY_WINDOW_AWAITED'));
      return;
    }
    farmland.playHitAnimation(plot.id);
    if (this.mode === PlantingState.None) return;
    this.selected = plot;
    void Zorv.uiManager.show(UIName.GARDEN_PLANT, this.mode, pointOnScreen(bed.toWorld()), plot);
  }

  private async pointAt({ farmland, soilblock }: PlotHit): Promise<Point> {
    const map = this.getSystem(GameMapManager);
    if (!map.isCurrentMap(RoomType.GARDEN)) {
      await new Promise<void>((onShown) => map.switch(RoomType.GARDEN, onShown));
    }
    const buildings = this.getSystem(BuildingManager);
    await buildings.createFarmlands();
    const building = buildings.getBuilding(farmland.buildingId) as Farmland;
    const place = building.getSoilblockPosition(soilblock.id);
    // All plots are in view then; the window moves what it would cover.
    map.resetCamera();
    building.playHitAnimation(soilblock.id);
    return pointOnScreen(place);
  }

  // Drag

  private onDragStart(point: Point) {
    this.dragged = point;
    this.workAt(point);
  }

  /** A quick finger is seen here and there only; what lies between counts, too. */
  private onDragMove(point: Point) {
    const { x, y } = this.dragged;
    const steps = Math.ceil(Math.hypot(point.x - x, point.y - y) / STRIDE);
    this.dragged = point;
    for (let step = 1; step <= steps; step++) {
      const progress = step / steps;
      this.workAt({ x: x + (point.x - x) * progress, y: y + (point.y - y) * progress });
    }
  }

  private workAt({ x, y }: Point) {
    const work = this.works[this.mode];
    const bed = work && bedAt(this.root!.node.toWorld({ x, y: -y }));
    if (bed) work(hitOf(bed));
  }

  private onDrop(data: unknown) {
    if (this.mode === PlantingState.Plant) this.planting(data as number, true);
    else if (this.mode === PlantingState.Watering) this.watering(true, true);
    else this.harvesting(true, true);
  }

  /** What the finger does to a plot that it passes. */
  private readonly works: Partial<Record<PlantingState, (hit: Hit) => void>> = {
    [PlantingState.Plant]: ({ farmland, plot }) => this.gather(farmland.planting(plot.id)),

    [PlantingState.Watering]: ({ farmland, plot }) => {
      if (!plot.isPlanted() || plot.isBloom() || this.gathered.has(plot.objectId)) return;
      if (cans() > this.gathered.size) {
        this.gather(farmland.watering(plot.id));
        return;
      }
      this.watering(true, true);
      this.endDrag();
      offerCans('KEY_ERRORCODE_6');
    },

    [PlantingState.Harvest]: ({ farmland, plot }) => {
      if (!plot.isBloom() || this.gathered.has(plot.objectId)) return;
      if (this.hasRoomFor([...this.gatheredPlots, plot])) {
        this.gather(farmland.harvest(plot.id));
        return;
      }
      this.harvesting(true, true);
      this.endDrag();
      offerRoom();
    },
  };

  private gather(plot: SoilblockData | undefined) {
    if (plot) this.gathered.set(plot.objectId, plot);
  }

  private endDrag() {
    this.root?.cancelCarry();
  }

  // Requests

  /** About a tapped seed the window has asked already. For a dragged one, the answer counts for all plots that it has passed. */
  private async sow(flowerId: number, plots: readonly SoilblockData[], isDragged: boolean) {
    if (isDragged && !(await wantsToPlant(new FlowerData(flowerId)))) this.emit(EventType.UPDATE_FLOWERS);
    else await this.ask(() => NetRequest.getInstance().reqGardenPlant(flowerId, plots.map(addressOf)), isDragged);
  }

  private async water(plots: readonly SoilblockData[], isDragged = false) {
    if (!plots.length) return;
    const cansFor = plots.map((plot) => ({ landPlotIdInfo: plot.toServer(), costItemNum: 1 }));
    const request = () => NetRequest.getInstance().reqGardenWatering(ItemId.GROWING_UP, cansFor);
    const reply = await this.ask(request, isDragged);
    const saved = reply?.staffSkillRewardList?.[0]?.affectedList?.[0]?.rewards?.[0];
    if (saved?.id === CANS_SAVED) messages.toast(I18n.t('KEY_SKILLTEXT_02', saved.value));
  }

  private waterAll() {
    const plots = this.model.getWaterableSoilblocks();
    if (plots.length > cans()) offerCans('KEY_WATER_002');
    else void this.water(plots);
  }

  private reap(plots: readonly SoilblockData[]) {
    if (!plots.length) return;
    if (!this.hasRoomFor(plots)) {
      offerRoom();
      return;
    }
    for (const plot of plots) this.emit(EventType.HARVEST_END, plot);
    void this.ask(() => NetRequest.getInstance().reqGardenHarvest(plots.map(addressOf)), true);
    this.forget();
  }

  /** `isShown`: the finger has shown it already. That is taken back when the server refuses it. */
  private async ask<Reply>(request: () => Promise<Reply>, isShown: boolean): Promise<Reply> {
    const reply = await (isShown ? request() : tellIfLong(request));
    if (!reply) this.emit(EventType.UPDATE_FLOWERS);
    return reply;
  }

  private hasRoomFor(plots: readonly SoilblockData[]): boolean {
    const flowers = plots.reduce((sum, { produceFlowers }) => sum + produceFlowers, 0);
    return !this.getSystem(WarehouseModel).checkCapacityFull(flowers);
  }

  private forget() {
    this.gathered.clear();
    this.selected = null;
  }

  private get gatheredPlots() {
    return [...this.gathered.values()];
  }

  private get selectedPlots() {
    return this.selected ? [this.selected] : [];
  }

  private get model() {
    return this.getSystem(SecretGardenModel);
  }
}

interface Hit {
  farmland: Farmland;
  plot: SoilblockData;
}

/** Only the beds of open lands can be hit. */
function bedAt(stage: Readonly<Point>): Node | undefined {
  return collidersAt(CameraUtility.convertToWorld(stage)).find(({ node }) => node.owner)?.node;
}

function hitOf({ owner, soilblockId }: Node): Hit {
  return { farmland: owner!, plot: owner!.farmlandData.getSoilblockById(soilblockId!)! };
}

function modeFor(farmland: Farmland, plotId: number): PlantingState {
  if (farmland.canBePlanted(plotId)) return PlantingState.Plant;
  if (farmland.canBeWatered(plotId)) return PlantingState.Watering;
  return farmland.canBeHarvested(plotId) ? PlantingState.Harvest : PlantingState.None;
}

/** Screen position as windows count it: from the upper left corner downwards. */
function pointOnScreen(world: Readonly<Point>): Point {
  const { x, y } = CameraUtility.convertToUINode(world, UIRoot.current!.node);
  return { x, y: Math.abs(y) };
}

const addressOf = (plot: SoilblockData) => plot.toServer();
const cans = () => Utils.getItemNums(ItemId.GROWING_UP);

function offerCans(reason: string) {
  messages.toast(I18n.t(reason));
  void PromptUtil.showQuickShop(QuickShopType.WATER_CAN);
}

function offerRoom() {
  PromptUtil.showPrompt(I18n.t('KEY_BOX_JUMP01'), () => {
    Zorv.uiManager.closeAll();
    void Zorv.uiManager.show(UIName.GARDEN_WAREHOUSE, FLOWERS_TAB, true);
  });
}

import type { Point } from '@engine/geometry';
import { guardTaps } from '@/framework/tap-guard';
import { bridgeable } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { CameraController } from '@/framework/world/camera-controller';
import { I18n } from '@/game/common/i18n';
import { EventType, ItemId, QuickShopType, ShopVipIds } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { GardenGrowingModel } from '@/models/garden/growing-room/garden-growing-model';
import { FlowerData } from '@/models/garden/planting/flower-data';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import type { SoilblockData } from '@/models/garden/planting/soilblock-data';
import { ShopModel } from '@/models/shop/shop-model';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { isEasy, PlantingState, wantsToPlant } from '@/services/flowers-planting';
import { PromptUtil } from '@/services/prompt-util';
import { JumpUtil } from '@/ui/jump-util';
import { CameraUtility } from '@/world/map/camera-utility';

declare module '@/framework/event-manager' {
  interface EventArguments {
    /** Onto the selected plot. */
    [EventType.PLANTING_FLOWER]: [flowerId: number, isDragged: false];
    /** The selected plot, or all. */
    [EventType.WATERING_FLOWER]: [all: boolean];
    [EventType.HARVEST_FLOWER]: [all: boolean];
    /** No plot is selected any more. */
    [EventType.FARMLAND_CANCEL_HIT]: [];
  }
}

/** They water and harvest everything at once: the one on sale, its taste for a day, and the one before it. */
const CARDS = [
  ShopVipIds.VIP_GARDEN_FLOWER_SPEED_CARD,
  ShopVipIds.VIP_GARDEN_FLOWER_SPEED_SAMPLE_CARD,
  ShopVipIds.VIP_GARDEN_CARD,
];
/** Seconds after which a dragged seed is in the ground. */
const SECONDS_TO_DRAG = 4;

/** What can be done with a plot of the garden. The garden itself does it, and asks the server. */
export class UIGardenPlantController extends UIViewModel {
  plantingState = PlantingState.None;
  /** What can be planted, after what has to be grown first. */
  flowers: readonly FlowerData[] = [];
  /** The card that waters and harvests all plots at once. */
  gardenOrderVip: ShopVipInfo | null = null;
  soilblock: SoilblockData | null = null;
  wateringCans = 0;
  /** Global position of the plot. */
  startPosition: Readonly<Point> = { x: 0, y: 0 };
  private hasMovedView = false;

  override listNotificationInterests() {
    return [
      { eventType: 'plant', handler: this.onSeedClicked },
      { eventType: 'drag_seed', handler: this.onSeedDragged },
      { eventType: 'water', handler: this.onWaterClicked },
      { eventType: 'harvest', handler: this.onHarvestClicked },
      { eventType: 'ripe', handler: this.onRipe },
      { eventType: 'hidden', handler: this.onPlotHidden },
    ];
  }

  override onShow(state = PlantingState.None, point = this.startPosition, plot: SoilblockData | null = null) {
    this.watch(Zorv.modelManager.getModel(ShopModel), Zorv.modelManager.getModel(BagModel));
    this.on(EventType.UPDATE_FLOWERS, this.onUpdateFlowers, this);
    this.startPosition = point;
    this.soilblock = plot;
    if (state === PlantingState.Plant) this.flowers = this.listSeeds();
    this.plantingState = state;
  }

  override onClose() {
    if (this.hasMovedView) CameraUtility.comeBackAfter(SECONDS_TO_DRAG);
    this.hasMovedView = false;
    this.plantingState = PlantingState.None;
    this.emit(EventType.FARMLAND_CANCEL_HIT);
    this.unwatchAll();
    this.flowers = [];
    this.soilblock = null;
  }

  @bridgeable(ShopModel, 'vipList')
  protected onCardsChanged(shop: ShopModel) {
    const cards = CARDS.map((id) => shop.getVipCard(id));
    this.gardenOrderVip = cards.find((card) => card?.isPurchase) ?? cards[0] ?? null;
  }

  /** More of them can be had while the player looks at the plot. */
  @bridgeable(BagModel, 'items')
  protected onBagChanged(bag: BagModel) {
    this.wateringCans = bag.getItemNumsById(ItemId.GROWING_UP);
  }

  /** The rarest in the warehouse first; flowers of lower gardening levels come last. */
  private listSeeds(): FlowerData[] {
    const ripe = ({ baseCfg }: FlowerData) => baseCfg?.FlowerRipe ?? 0;
    const owned = this.getSystem(SecretGardenModel)
      .getFlowers()
      .map((flower) => ({ flower, isEasy: isEasy(flower), nums: Utils.getItemNums(ripe(flower)) }))
      .sort((a, b) => Number(a.isEasy) - Number(b.isEasy) || a.nums - b.nums || ripe(a.flower) - ripe(b.flower));
    const toGrow = this.getSystem(GardenGrowingModel).getCultivableFlowerIds();
    return [...toGrow.map((id) => new FlowerData(id)), ...owned.map(({ flower }) => flower)];
  }

  /** A flower that has not been grown yet leads to where it is, in place of being planted. */
  private hasToBeGrown({ id }: FlowerData): boolean {
    const hasToBeGrown = !this.getSystem(GardenGrowingModel).isGrowthComplete(id);
    if (hasToBeGrown) JumpUtil.jump(`GardenGrowing.jump.${id}`);
    return hasToBeGrown;
  }

  private onSeedClicked(flower: FlowerData) {
    Zorv.audioManager.playOneShot('Garden@sow');
    if (!this.hasToBeGrown(flower)) void this.plant(flower);
    this.closeUI();
    // Where the seeds were, the main screen has its buttons: whoever sows on uses none of them.
    guardTaps('replaced');
  }

  /** The garden still knows the plot when the player has answered. */
  private async plant(flower: FlowerData) {
    if (await wantsToPlant(flower)) this.emit(EventType.PLANTING_FLOWER, flower.id, false);
  }

  private onSeedDragged(flower: FlowerData, take: (flower: FlowerData) => void) {
    if (!this.hasToBeGrown(flower)) take(flower);
    this.closeUI();
  }

  private onWaterClicked(all: boolean) {
    if (!Utils.checkItemEnough(ItemId.GROWING_UP)) {
      playClick();
      void PromptUtil.showQuickShop(QuickShopType.WATER_CAN);
      messages.toast(I18n.t('KEY_ERRORCODE_6'));
      return;
    }
    if (all && this.offerCard()) return;
    Zorv.audioManager.playOneShot('Garden@water');
    this.emit(EventType.WATERING_FLOWER, all);
    this.leave(all);
  }

  private onHarvestClicked(all: boolean) {
    Zorv.audioManager.playOneShot('Garden@harvest');
    if (all && this.offerCard()) return;
    this.emit(EventType.HARVEST_FLOWER, all);
    this.leave(all);
  }

  /** Whoever has done all at once sees it, and does not open what lies behind. After a single plot the next may lie there. */
  private leave(hasDoneAll: boolean) {
    this.closeUI();
    if (hasDoneAll) guardTaps('replaced');
  }

  /** Unless the player has it. */
  private offerCard(): boolean {
    if (this.gardenOrderVip?.isPurchase) return false;
    void PromptUtil.showPaiLianVip(ShopVipIds.VIP_GARDEN_FLOWER_SPEED_CARD);
    return true;
  }

  /** While the player looks on: the garden learns that the plot is to be harvested. */
  private onRipe() {
    const { soilblock } = this;
    const farmland = soilblock && this.getSystem(SecretGardenModel).getFarmlandById(soilblock.ownerId);
    if (!farmland) return;
    soilblock.setLeftTime(0);
    this.emit(EventType.PLANT_FLOWER_JUMP, { farmland, soilblock }, PlantingState.Harvest);
    this.plantingState = PlantingState.Harvest;
  }

  private onPlotHidden(distance: number) {
    CameraController.getInstance()?.lookLower(distance);
    this.hasMovedView = true;
  }

  /** Also about other plots, which were sown or picked before this one was tapped. */
  private onUpdateFlowers() {
    const { soilblock } = this;
    if (!soilblock || this.plantingState !== PlantingState.Watering) return;
    const plot = this.getSystem(SecretGardenModel).getSoilblockById(soilblock.id, soilblock.ownerId);
    if (plot?.isBloom()) this.plantingState = PlantingState.Harvest;
  }
}

/*
 * Runs one piece of land with four plots: it shows what stands on them, counts their time down,
 * and turns taps and drags into sowing, harvesting and windows. The plot records belong to
 * GardenModel; redraw and grow read them and pass picture names to show. Each instance listens to
 * the same drags, and plotAt tells it whether the finger is over a plot of its own, using a node
 * table that the instances share. Harvested plots gather in another shared list until the drag
 * ends. Flowers, clocks and the tip live outside the land's node, so placing and destroying them
 * takes extra steps.
 */
import { collidersAt } from '@engine/collider';
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { Sprite } from '@engine/sprite';
import { Label } from '@engine/text';
import type { Finger, NodeTouch } from '@engine/touch';
import { stopTweens, tween } from '@engine/tween';
import { GameSystem } from '@/framework/game-system';
import { LabelTimer } from '@/framework/label-timer';
import { SafeSpine } from '@/framework/safe-spine';
import { playClick } from '@/framework/ui/play-click';
import { CameraController } from '@/framework/world/camera-controller';
import { DragDropEventType } from '@/framework/world/drag-drop-manager';
import type { NotificationInterest } from '@/framework/world/entity';
import { I18n } from '@/game/common/i18n';
import type { PlotAddress } from '@/game/common/records';
import type { FlowerRow } from '@/game/common/rows';
import { EntityType, EventType, ItemId, RoomType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { FarmlandState } from '@/models/garden/older-garden/farmland-info';
import { type FarmlandPlotInfo, PlantState } from '@/models/garden/older-garden/farmland-plot-info';
import { GardenModel } from '@/models/garden/older-garden/garden-model';
import { ShopModel } from '@/models/shop/shop-model';
import { EffectManager } from '@/services/effect-manager';
import { PlantingState } from '@/services/flowers-planting';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { hideEffect } from '@/world/effects/part-effect';
import { Furniture } from '@/world/furniture/furniture';
import { CameraUtility } from '@/world/map/camera-utility';

export enum OperateType {
  PLANT = 0,
  HARVEST = 1,
}

/** What a drag over the plots carries. */
export interface Operation {
  operateType: OperateType;
  flowerCfg: FlowerRow;
}

const PICTURES = 'common_bundle://Textures/Common/';
const SEEDLING = 'icon_youmiao';
const SAPLING = 'icon_youmiao_2';
/**
 * Plot numbers start at 1, while the flowers array and the keys of plotNodes start at 0; hence the
 * plotId - 1 throughout.
 */
const PLOTS = [1, 2, 3, 4];
const TIME_ABOVE = 70;
const CARD_ABOVE = 80;
const SCORE_ABOVE = 100;
/** Their owners see flowers grow without a clock. */
const CARDS = [
  ShopVipIds.VIP_GARDEN_CARD,
  ShopVipIds.VIP_GARDEN_FLOWER_SPEED_CARD,
  ShopVipIds.VIP_GARDEN_FLOWER_SPEED_SAMPLE_CARD,
];

/** The plots of all lands, by furniture id and number from 0. */
const plotNodes = new Map<string, Node>();
/** What the harvest under way has passed. */
const reaped: { id: number; plotId: number }[] = [];

/** A land of the earlier garden, as a piece of furniture. Not in use: the garden has `Farmland`. */
export class Farmland2 extends Furniture {
  /** What grows on the plots, moved out beside the land. */
  private flowers: Node[] = [];
  /**
   * Picture name last asked for on each flower, '' for a cleared plot and no entry before the
   * first drawing. It is set before the picture has loaded, so it tells what was requested, not
   * what is already visible.
   */
  private readonly pictures = new Map<Node, string>();
  private readonly clocks = new Map<number, Node>();
  /**
   * Plots whose clock is still being loaded. Without it, a second showClock during the wait would
   * find no clock yet and make another one.
   */
  private readonly comingClocks = new Set<number>();
  private card: Node | null = null;
  private tip: Node | null = null;
  /**
   * Server time up to which growth has been counted; 0 until the first update.
   */
  private lastTick = 0;

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    this.wirePlots();
    this.node.on('parentchange', this.onPlaced, this);
    Zorv.dragDropManager.on(DragDropEventType.DRAG_START, this.onDragStart, this);
    Zorv.dragDropManager.on(DragDropEventType.DRAG_MOVE, this.onDragMove, this);
    Zorv.dragDropManager.on(DragDropEventType.DRAG_END, this.onDragEnd, this);
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [{ eventType: EventType.FARMLAND_PLOT_UPDATE, handler: this.onPlotsUpdate }];
  }

  /**
   * While a card is open it stands in for the ordinary bubble, so callers that ask for the bubble
   * get the card.
   */
  override get bubble(): Node | null {
    return this.card ?? super.bubble;
  }

  override removeBubble() {
    super.removeBubble();
    this.card?.destroy();
    this.card = null;
  }

  override get needsUpdates(): boolean {
    return this.level > 0;
  }

  /** Its bubble stays where it was put. */
  override update() {
    if (this.level <= 0) return;
    const now = Zorv.timeSync.getServerTime();
    // The first update only sets the starting point, which makes seconds 0 and leaves the plots as
    // they are.
    this.lastTick ||= now;
    const seconds = now - this.lastTick;
    // lastTick stays put on this return, so fractions add up. From 100, an update at 100.6 does
    // nothing, and one at 101.2 counts the whole 1.2 seconds.
    if (seconds < 1) return;
    this.lastTick = now;
    for (const plotId of PLOTS) this.grow(plotId, seconds);
  }

  override changeSkin(node: Node) {
    this.tip?.destroy();
    this.tip = null;
    super.changeSkin(node);
    // The plots are looked up again under the new skin; their keys are unchanged, so the new nodes
    // replace the old ones in plotNodes.
    this.wirePlots();
  }

  override onDestroy() {
    Zorv.dragDropManager.off(DragDropEventType.DRAG_START, this.onDragStart, this);
    Zorv.dragDropManager.off(DragDropEventType.DRAG_MOVE, this.onDragMove, this);
    Zorv.dragDropManager.off(DragDropEventType.DRAG_END, this.onDragEnd, this);
    for (const plotId of PLOTS) plotNodes.delete(this.keyOf(plotId));
    // These parts were moved or created outside the land's node, so destroying that node would
    // leave them standing.
    for (const node of [this.tip, ...this.flowers, ...this.clocks.values()]) node?.destroy();
    super.onDestroy();
  }

  /** The first plot in that state: its node, its record and what grows on it. */
  getPlotByState(state: PlantState): [Node, FarmlandPlotInfo, Node] | [null, null, null] {
    // Plot numbers begin at 1, so the falsy test below can only mean that no plot matched.
    const plotId = PLOTS.find((id) => this.plotOf(id)?.status === state);
    if (!plotId) return [null, null, null];
    return [plotNodes.get(this.keyOf(plotId))!, this.plotOf(plotId)!, this.flowers[plotId - 1]!];
  }

  getBubbleByPlotId(plotId: number): Node | undefined {
    return this.clocks.get(plotId);
  }

  private wirePlots() {
    this.node.entityType = EntityType.FARMLAND;
    // Clears this object's earlier handlers first, because the method runs again after each change
    // of skin.
    this.node.offAll(this);
    for (const plotId of PLOTS) {
      const plot = this.node.find(`Body${plotId}`)!;
      plot.on('touchstart', (touch) => touch.pass(), this);
      plot.on('touchend', this.onPlotTap, this);
      // A cancelled touch is treated like a finished one; onPlotTap looks up the plot by the
      // finger's position, not by the node that reported the touch.
      plot.on('touchcancel', this.onPlotTap, this);
      plotNodes.set(this.keyOf(plotId), plot);
    }
  }

  private onPlaced() {
    // The event also comes when the land is taken off its parent, and then there is nowhere to
    // move the parts to.
    if (!this.node.parent) return;
    this.flowers = PLOTS.map((plotId) => this.moveOut(this.node.find(`Body${plotId}/FlowerState`)!));
    scheduler.after(0, () => this.redraw(), this.node);
    const tip = this.node.find('LockedTip');
    if (!tip) return;
    this.tip = this.moveOut(tip);
    tip.on('tap', this.onTipTap, this);
    const label = tip.find('Body/Level')?.get(Label);
    if (label) label.text = Utils.furnitureUnlockLevelName(this.id);
  }

  /** Moves a part out beside the land, without changing its position on the screen. */
  private moveOut(part: Node): Node {
    const space = this.node.parent!;
    // The position has to be worked out before the part changes parents, since toWorld depends on
    // the parent it still has.
    part.position = space.toLocal(part.toWorld());
    space.add(part);
    return part;
  }

  // Growth

  private grow(plotId: number, seconds: number) {
    const plot = this.plotOf(plotId);
    if (!plot?.leftTime || plot.leftTime <= 0) return;
    // Held at 0 when the step is longer than the rest: 2 seconds left and 3 passed give 0, not -1,
    // and the plot ripens below.
    plot.leftTime = Math.max(0, plot.leftTime - seconds);
    if (plot.leftTime > 0) {
      // Reached on every step of the second half of growth; show ignores a picture that is already
      // set, so this costs nothing.
      if (isHalfGrown(plot)) this.show(plotId, SAPLING);
      return;
    }
    // In this class GROWING stands for ripe and PLANTING for still growing. The record is changed
    // here on the spot, without waiting for a message from the server.
    plot.status = PlantState.GROWING;
    this.showRipe(plotId, plot);
  }

  private onPlotsUpdate(landId: number) {
    if (landId === this.id) this.redraw();
  }

  private redraw() {
    // An update may arrive before the land has been placed, when there are no flowers to draw on;
    // onPlaced draws them later.
    if (!this.flowers.length) return;
    for (const plotId of PLOTS) {
      const plot = this.plotOf(plotId);
      if (plot?.status === PlantState.PLANTING) {
        void this.showClock(plotId, plot);
        this.show(plotId, isHalfGrown(plot) ? SAPLING : SEEDLING);
      } else if (plot?.status === PlantState.GROWING) this.showRipe(plotId, plot);
      else this.show(plotId, '');
    }
  }

  /**
   * The opening effect plays only when a seedling or sapling was visible before. A plot that is
   * ripe on its first drawing gets its bouquet directly, and one that already shows it is left
   * alone. During the effect the old picture stays, and the callback swaps it.
   */
  private showRipe(plotId: number, { flowerConfig }: FarmlandPlotInfo) {
    this.removeBubble();
    this.removeClock(plotId);
    const flower = this.flowers[plotId - 1]!;
    const bouquet = flowerConfig?.Bouquet ?? '';
    const shown = this.pictures.get(flower);
    const effect = flower.find('GrowEffect');
    if (shown === bouquet) return;
    if (!shown || !effect) {
      this.show(plotId, bouquet);
      return;
    }
    effect.active = true;
    effect.get(SafeSpine)?.setAnimation('show', false, () => {
      hideEffect(effect);
      this.show(plotId, bouquet);
    });
  }

  private show(plotId: number, picture: string) {
    const flower = this.flowers[plotId - 1]!;
    if (this.pictures.get(flower) === picture) return;
    this.pictures.set(flower, picture);
    if (picture) Zorv.resourceManager.setSpriteFrameAsync(flower, PICTURES + picture);
    else flower.get(Sprite)!.picture = null;
  }

  // Taps

  private onPlotTap({ finger }: NodeTouch) {
    playClick();
    const plotId = this.plotAt(finger);
    if (!plotId) return;
    // The lock is checked before anything else, so a tap on a locked land leads to the shop and
    // neither closes the planting window nor opens a card.
    if (this.land.status === FarmlandState.LOCKED) {
      this.leadToShop();
      return;
    }
    void Zorv.uiManager.close(UIName.GARDEN_PLANT);
    const plot = this.plotOf(plotId);
    if (plot?.status === PlantState.PLANTING) void this.showCard(plotId, plot);
    else
      void Zorv.uiManager.show(
        UIName.GARDEN_PLANT,
        plot?.status === PlantState.GROWING ? PlantingState.Plant : PlantingState.None,
      );
  }

  private onTipTap(touch: NodeTouch) {
    // Stopped here so that the tap on the sign is not handled a second time by what lies around
    // it.
    touch.stop();
    playClick();
    if (this.level <= 0) this.leadToShop();
  }

  private leadToShop() {
    if (Utils.checkFurnitureUnlock2(this.id)) void Zorv.uiManager.show(UIName.DECORATION, RoomType.GARDEN, this.id, 1);
    else messages.toast(I18n.t('KEY_TIPS_11', Utils.furnitureUnlockLevelName(this.id)));
  }

  // Drags

  private onDragStart() {
    // The camera must not follow the finger while it drags a tool over the plots; onDragEnd gives
    // it back.
    if (this.level > 0) CameraUtility.setTouchEnable(false);
  }

  private onDragMove(finger: Finger, { operateType, flowerCfg }: Operation) {
    if (this.level <= 0) return;
    const plotId = this.plotAt(finger);
    if (operateType === OperateType.HARVEST) {
      if (plotId && this.land.canHarvest()) this.harvest(plotId);
    } else if (this.land.canPlant()) {
      // Strictly more is needed, because numberOfPlants is compared before the next plot is added:
      // with 3 seeds and a count of 2 one more can be sown, at 3 the drag loses its icon.
      const hasSeeds = Utils.getItemNums(flowerCfg.Seed) > this.garden.numberOfPlants;
      if (!hasSeeds) Zorv.dragDropManager.clearIcon();
      else if (plotId) this.sow(plotId, flowerCfg.ID);
    }
  }

  /**
   * Several lands hear the same end of a drag. For a harvest, splice empties the shared list as it
   * is sent, so the first land sends the plots of all lands and the others find it empty.
   */
  private onDragEnd(_finger: Finger, { operateType, flowerCfg }: Operation) {
    if (this.level <= 0) return;
    CameraUtility.setTouchEnable(true);
    if (operateType === OperateType.PLANT) this.garden.startPlant(flowerCfg.ID);
    // The earlier garden names its lands otherwise.
    else if (reaped.length)
      void NetRequest.getInstance().reqGardenHarvest(reaped.splice(0) as unknown as PlotAddress[]);
  }

  private sow(plotId: number, flowerId: number) {
    const plot = this.garden.addPlantPlotId(this.id, plotId, flowerId);
    // The model may refuse the plot; then nothing is drawn, played or counted down.
    if (!plot) return;
    Zorv.audioManager.playOneShot('Garden@sow');
    this.show(plotId, SEEDLING);
    const flower = this.flowers[plotId - 1]!;
    stopTweens(flower);
    const { y } = flower;
    flower.y = y + 60;
    // The seedling falls 60 units in 0.1 seconds while it is squashed to 0.7, stretches to 1.2,
    // and settles at 1, all within 0.3 seconds.
    tween(flower).to(0.1, { y, scaleX: 1, scaleY: 0.7 }).to(0.1, { scaleY: 1.2 }).to(0.1, { scaleY: 1 });
    void this.showClock(plotId, plot);
  }

  private harvest(plotId: number) {
    const plot = this.land.tryGetHarvestByPlotId(plotId);
    if (!plot) return;
    this.removeBubble();
    if (reaped.some((entry) => entry.id === this.id && entry.plotId === plotId)) return;
    plot.status = PlantState.NONE;
    reaped.push({ id: this.id, plotId });
    // Must come before the picture is cleared, because flyHome reads the name of the flying flower
    // from pictures.
    this.flyHome(this.flowers[plotId - 1]!, plot.produceFlowers ?? 0);
    this.show(plotId, '');
    Zorv.audioManager.playOneShot('Garden@harvest');
  }

  private flyHome(flower: Node, nums: number) {
    const picture = this.pictures.get(flower);
    const warehouse = this.node.parent?.children.findLast(({ name }) => name.startsWith('WarehouseLv'));
    if (!picture) return;
    // Without a warehouse beside the land all four values fall back to 0, and the flowers fly to
    // the world's origin.
    const { x = 0, y = 0, width = 0, height = 0 } = warehouse?.bounds() ?? {};
    const effects = EffectManager.getInstance();
    effects.scoreFly(null, '', onStage(above(flower, SCORE_ABOVE)), nums);
    // Middle of the warehouse's upper edge: bounds at 100, 50 with a size of 80 by 60 give 140,
    // 110.
    const end = onStage({ x: x + width / 2, y: y + height });
    effects.jumpFly(`Common/${picture}`, onStage(flower.toWorld()), end, 3, () =>
      Zorv.audioManager.playOneShot('Merge@fly'),
    );
  }

  // Bubbles

  private async showClock(plotId: number, plot: FarmlandPlotInfo) {
    const shop = Zorv.modelManager.getModel(ShopModel);
    if (CARDS.some((card) => shop?.getVipCard(card)?.isPurchase) || this.comingClocks.has(plotId)) return;
    this.comingClocks.add(plotId);
    const clock = this.clocks.get(plotId) ?? (await this.makeBubble('GrowingTimeBubble'));
    // Taken off the list before the check for null, so a clock that could not be made can be tried
    // again later.
    this.comingClocks.delete(plotId);
    if (!clock) return;
    this.clocks.set(plotId, clock);
    clock.position = clock.parent!.toLocal(above(this.flowers[plotId - 1]!, TIME_ABOVE));
    countDown(clock, plot);
  }

  private removeClock(plotId: number) {
    this.clocks.get(plotId)?.destroy();
    this.clocks.delete(plotId);
  }

  private async showCard(plotId: number, plot: FarmlandPlotInfo) {
    this.removeBubble();
    const bubble = await this.makeBubble('GrowingUpBubble');
    if (!bubble) return;
    // Repeated after the wait: another tap may have opened a card meanwhile, and overwriting the
    // field would leave that one on the screen with nobody to remove it.
    this.removeBubble();
    this.card = bubble;
    bubble.on('tap', this.removeBubble, this);
    const card = bubble.find('Bubble')!;
    card.position = bubble.toLocal(above(this.flowers[plotId - 1]!, CARD_ABOVE));
    card.find('Text')!.get(Label)!.text = I18n.t(plot.flowerItemCfg?.Name ?? '');
    card.find('Nums')!.get(Label)!.text = `x${Utils.getItemNums(ItemId.GROWING_UP)}`;
    countDown(card, plot);
    card.on('tap', (touch) => this.onCardTap(touch, plotId), this);
  }

  private onCardTap(touch: NodeTouch, plotId: number) {
    // Keeps the tap from going on to the bubble around the card, which has a tap handler of its
    // own.
    touch.stop();
    const canWater = this.land.checkCanBeGrowingUp(plotId) && Utils.checkItemEnough(ItemId.GROWING_UP);
    Zorv.audioManager.playOneShot(canWater ? 'Garden@water' : 'Shop@Welcome');
    if (!canWater) void Zorv.uiManager.show(UIName.GARDEN_SHOP);
    this.removeBubble();
  }

  private async makeBubble(name: string): Promise<Node | null> {
    const { layer } = GameSystem.get(BubbleManager);
    const bubble = layer ? await Zorv.resourceManager.instantiateSync(`common_bundle://Bubbles/${name}`) : null;
    // The land or the bubble layer may be gone by the time the prefab has loaded; the new node is
    // then destroyed, and callers get null.
    if (!bubble || this.isDestroy || !layer?.alive) {
      bubble?.destroy();
      return null;
    }
    layer.add(bubble);
    return bubble;
  }

  // Plots

  /** Plot under the finger, if it belongs to this land. */
  private plotAt({ point }: Finger): number | undefined {
    const hit = new Set(collidersAt(CameraUtility.convertToWorld(point)).map(({ node }) => node));
    // The search covers the plots of all lands and takes the first one hit. If it belongs to
    // another land, no key of this one matches and the result is undefined.
    const [key] = [...plotNodes].find(([, node]) => hit.has(node)) ?? [];
    return PLOTS.find((plotId) => this.keyOf(plotId) === key);
  }

  private keyOf(plotId: number): string {
    // Plot 1 of land 5 has the key 5_0.
    return `${this.id}_${plotId - 1}`;
  }

  private plotOf(plotId: number): FarmlandPlotInfo | undefined {
    return this.land.getPlotById(plotId);
  }

  private get land() {
    return this.garden.getFarmland(this.id)!;
  }

  private get garden() {
    return Zorv.modelManager.getModel(GardenModel)!;
  }
}

/**
 * The fallback of 1 keeps the divisions below from working with undefined when a plot has no
 * flower row.
 */
const timeOf = ({ flowerConfig }: FarmlandPlotInfo) => flowerConfig?.PlantingTime ?? 1;
/**
 * Exactly half counts: of 600 seconds, 300 left give 0.5 and a sapling, 301 still a seedling.
 */
const isHalfGrown = (plot: FarmlandPlotInfo) => (plot.leftTime ?? 0) / timeOf(plot) <= 0.5;

function countDown(bubble: Node, plot: FarmlandPlotInfo) {
  const { leftTime = 0 } = plot;
  bubble.find('Time')!.get(LabelTimer)!.setLeftTime(leftTime, undefined, 'mm:ss');
  const bar = bubble.find('ProgressBar')!.get(Sprite)!;
  // A clock is reused for the next flower on its plot, so the tween of the previous countdown has
  // to end first.
  stopTweens(bar);
  // With 150 of 600 seconds left the bar starts at 0.75 and fills up over those 150 seconds.
  bar.fill = (timeOf(plot) - leftTime) / timeOf(plot);
  tween(bar).to(leftTime, { fill: 1 });
}

function above(node: Node, distance: number): Point {
  const { x, y } = node.toWorld();
  return { x, y: y + distance };
}

const onStage = (world: Readonly<Point>): Point => CameraController.getInstance()?.camera.toStage(world) ?? world;

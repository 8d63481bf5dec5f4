import { Collider } from '@engine/collider';
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { stopTweens, tween } from '@engine/tween';
import type { IEventHandler } from '@/framework/event-manager';
import { EventType } from '@/game/common/vocabulary';
import type { FarmlandData } from '@/models/garden/planting/farmland-data';
import type { SoilblockData } from '@/models/garden/planting/soilblock-data';
import { Building } from '@/world/buildings/building';
import { Flower } from './flower';

declare module '@engine/node' {
  interface Node {
    /** The land that a bed belongs to. */
    owner?: Farmland;
    /** Which of the land's plots a bed is, from 1. */
    soilblockId?: number;
  }
}

export const FLOWER = 'garden_unit_bundle://Flowers/Flower';
const GLOW_SECONDS = 2;

/** A land of the garden: four beds, and a flower on each. */
export class Farmland extends Building {
  /** Called when the land may have been opened. */
  onUpdateUnlockState: (() => void) | null = null;
  private data!: FarmlandData;
  /** Flowers by plot id. */
  private readonly flowers = new Map<number, Flower>();

  get farmlandData(): FarmlandData {
    return this.data;
  }

  override listEventInterests(): IEventHandler[] {
    return [
      ...super.listEventInterests(),
      { eventType: EventType.GARDEN_FARMLAND_UNLOCK, callback: this.onUnlock },
      { eventType: EventType.FARMLAND_CANCEL_HIT, callback: this.stopHitAnimation },
    ];
  }

  override oInitalize(data: FarmlandData) {
    this.data = data;
    this.id = data.buildingId;
    this.gameMapType = data.baseCfg!.Room;
    this.refresh();
  }

  override start() {
    void this.createFlowers();
  }

  override onDestroy() {
    super.onDestroy();
    for (const flower of this.flowers.values()) flower.node.destroy();
    this.flowers.clear();
  }

  getFlower(plotId: number): Flower | undefined {
    return this.flowers.get(plotId);
  }

  canBePlanted(plotId: number): boolean {
    return this.getFlower(plotId)?.isPlanted() === false;
  }

  /** Also true for an empty plot: ask first whether it can be planted. */
  canBeWatered(plotId: number): boolean {
    return this.getFlower(plotId)?.isBloom() === false;
  }

  canBeHarvested(plotId: number): boolean {
    return this.getFlower(plotId)?.isBloom() === true;
  }

  /** This and the next two show at once what the finger does. They give the plot if there was something to do. */
  planting(plotId: number): SoilblockData | undefined {
    return this.getFlower(plotId)?.planting();
  }

  watering(plotId: number): SoilblockData | undefined {
    return this.getFlower(plotId)?.watering();
  }

  harvest(plotId: number): SoilblockData | undefined {
    return this.getFlower(plotId)?.harvest();
  }

  /** The bed jumps, and glows until another is selected. */
  playHitAnimation(plotId: number) {
    const bed = this.bedOf(plotId);
    const glow = bed?.find('SelectState');
    if (!bed || !glow) return;
    stopTweens(bed);
    stopTweens(glow);
    tween(bed).to(0.1, { scaleX: 1.2, scaleY: 1.2 }).to(0.1, { scaleX: 1, scaleY: 1 });
    glow.active = true;
    glow.opacity = 255;
    tween(glow).to(GLOW_SECONDS, { opacity: 0 }).to(GLOW_SECONDS, { opacity: 255 }).repeat();
  }

  stopHitAnimation() {
    for (const bed of this.beds) {
      const glow = bed.find('SelectState')!;
      stopTweens(glow);
      glow.active = false;
    }
  }

  /** The soil of all beds. */
  override setSkin(url: string) {
    for (const [index, bed] of this.beds.entries()) {
      bed.owner = this;
      bed.soilblockId = index + 1;
      this.setSpriteFrameAsync(bed, url);
    }
  }

  override onChangeSkin(level: number) {
    this.data.setLevel(level);
    this.refresh();
  }

  /** Fingers only reach the beds of an open land. */
  updateUnlockState() {
    this.onUpdateUnlockState?.();
    for (const bed of this.beds) bed.get(Collider)!.enabled = this.data.isUnlock();
  }

  /** World position of a plot. */
  getSoilblockPosition(plotId: number): Point {
    return this.bedOf(plotId)!.toWorld();
  }

  private refresh() {
    this.setSkin(this.data.levelCfg?.Pic ?? '');
    this.updateUnlockState();
  }

  private onUnlock(unlocked: FarmlandData | FarmlandData[]) {
    if (![unlocked].flat().some(({ id }) => id === this.data.id)) return;
    this.refresh();
    this.playBornAnimation();
  }

  /** Creates the flowers beside the land, not on it, so that people can walk behind them. */
  private async createFlowers() {
    for (const plot of this.data?.getSoilblocks() ?? []) {
      const node = await this.instantiateSync(FLOWER);
      const flower = node?.get(Flower);
      const space = this.alive ? this.node.parent : null;
      if (!node || !flower || !space) {
        node?.destroy();
        continue;
      }
      flower.oInitalize(plot);
      this.flowers.set(plot.id, flower);
      node.sortingLayer = -1;
      node.position = space.toLocal(this.getSoilblockPosition(plot.id));
      space.add(node);
    }
  }

  /** Node of the plot's soil. */
  private bedOf(plotId: number): Node | undefined {
    return this.renderer.find(`Skin${plotId - 1}`);
  }

  private get beds(): Node[] {
    return this.renderer.children.filter(({ name }) => name.startsWith('Skin'));
  }
}

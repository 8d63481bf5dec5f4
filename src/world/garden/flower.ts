/*
 * Shows the life of one plot as a state machine, from empty through sown and growing to bloom,
 * with the matching pictures, motions and effects. oInitalize hands over the plot's record, start
 * registers the states and enters the one that the record calls for, and update drives the
 * machine. The methods for sowing, picking and watering change the looks at once and return the
 * record, or undefined when the step is not possible. An UPDATE_FLOWERS event later brings the
 * state back in line with the record.
 */
import type { Node } from '@engine/node';
import { ease, stopTweens, tween } from '@engine/tween';
import type { IEventHandler } from '@/framework/event-manager';
import { FSMFunc } from '@/framework/fsm-func';
import { SafeSpine } from '@/framework/safe-spine';
import { I18n } from '@/game/common/i18n';
import { EventType, RoomType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { FlowerUnlockType } from '@/models/garden/planting/flower-data';
import type { SoilblockData } from '@/models/garden/planting/soilblock-data';
import { WarehouseModel } from '@/models/garden/warehouse/warehouse-model';
import { EffectManager } from '@/services/effect-manager';
import { Building } from '@/world/buildings/building';
import { hideEffect, showEffect } from '@/world/effects/part-effect';

export enum FlowerStateType {
  Empty = 0,
  /** Dropped by the finger; the server has not confirmed it yet. */
  Planting = 1,
  Growth = 2,
  Bloom = 3,
}

const SEEDLING = 'common_bundle://Textures/Common/icon_youmiao';
/** Scale of a seedling, which is drawn as large as a whole bed. */
const SEEDLING_SCALE = 0.65;
const WAREHOUSE = 'FlowerMarketLv';
const DROP_HEIGHT = 100;
/**
 * Split into 0.51 seconds of springing open and 0.34 of settling; the sway starts when both are
 * over.
 */
const BLOOM_SECONDS = 0.85;
const BREATH_SECONDS = 2;

/** What grows on one plot. */
export class Flower extends Building {
  readonly fsm = new FSMFunc();
  private data!: SoilblockData;
  /** Seconds of the countdown that are not in the model yet. */
  private elapsed = 0;
  /**
   * Guards the opening motion, since bloom can run twice for one flower: once on watering and
   * again when the Bloom state is entered.
   */
  private hasShownBloom = false;
  /** It was watered and looks ripe before the server has said so. */
  private isAhead = false;

  get soilblockData(): SoilblockData {
    return this.data;
  }

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.HARVEST_END, callback: this.onHarvestEnd },
      { eventType: EventType.UPDATE_FLOWERS, callback: this.onUpdateFlowers },
      { eventType: EventType.CLOUDS_OPEN, callback: this.onCloudsOpen },
    ];
  }

  override oInitalize(data: SoilblockData) {
    this.data = data;
  }

  override start() {
    // The callbacks are given in the order enter, update, leave.
    this.fsm.add(FlowerStateType.Empty, () => this.clear());
    this.fsm.add(FlowerStateType.Planting, () => this.drop());
    this.fsm.add(
      FlowerStateType.Growth,
      () => this.grow(),
      (seconds) => this.countDown(seconds),
    );
    this.fsm.add(
      FlowerStateType.Bloom,
      () => this.bloom(),
      null,
      () => this.wither(),
    );
    this.fsm.changeState(this.stateOfData);
  }

  override update() {
    this.fsm.update();
  }

  isPlanted(): boolean {
    // An unconfirmed seedling counts as planted, so the same plot cannot be sown twice while the
    // answer is under way.
    return this.fsm.currentState !== FlowerStateType.Empty;
  }

  isBloom(): boolean {
    return this.fsm.currentState === FlowerStateType.Bloom;
  }

  planting(): SoilblockData | undefined {
    if (this.isPlanted()) return undefined;
    this.fsm.changeState(FlowerStateType.Planting);
    return this.data;
  }

  harvest(): SoilblockData | undefined {
    if (!this.isBloom()) return undefined;
    // Checked before the state changes: with too little room the flower stays in bloom and the
    // player gets a message.
    if (this.getSystem(WarehouseModel).checkCapacityFull(this.data.produceFlowers)) {
      messages.toast(I18n.t('KET_WAREHOUSE_EXPANSION_MAX'));
      return undefined;
    }
    Zorv.audioManager.playOneShot('Garden@harvest');
    this.fsm.changeState(FlowerStateType.Empty);
    return this.data;
  }

  /** It looks ripe at once; the state follows the server. */
  watering(): SoilblockData | undefined {
    if (this.isBloom() || !this.isPlanted()) return undefined;
    this.isAhead = true;
    // Calls bloom directly instead of changing the state, so the machine stays where it was and
    // isBloom remains false until the record or the server says otherwise.
    this.bloom();
    Zorv.audioManager.playOneShot('Garden@water');
    return this.data;
  }

  /** Empty, too, while it stands alone in a tool that shows prefabs. */
  private get stateOfData(): FlowerStateType {
    if (this.data?.isBloom()) return FlowerStateType.Bloom;
    return this.data?.isPlanted() ? FlowerStateType.Growth : FlowerStateType.Empty;
  }

  private get isRare(): boolean {
    return this.data.baseCfg?.UnlockType === FlowerUnlockType.PURCHASE;
  }

  // States

  private clear() {
    this.setSkin(null);
    this.rest();
  }

  private drop() {
    this.setSkin(SEEDLING);
    this.rest();
    const { renderer, skin } = this;
    // Has to follow rest, which sets the scale of the skin back to 1.
    skin.scale = SEEDLING_SCALE;
    renderer.y = DROP_HEIGHT;
    tween(renderer).to(0.1, { y: 0, scaleY: 0.7 }).to(0.15, { scaleY: 1.2 }).to(0.15, { scaleY: 1 });
    Zorv.audioManager.playOneShot('Garden@sow');
  }

  private grow() {
    // Undoes the reduced scale and any unfinished motion left over from the drop.
    this.rest();
    this.setSkin(this.data.baseCfg?.SeedingAssets);
    this.showRarity('SpecSeedEffect');
  }

  private countDown(seconds: number) {
    this.elapsed += seconds;
    // Frames are gathered until a second is full: steps of 0.4 seconds reach the model on the
    // third one.
    if (this.elapsed < 1) return;
    this.elapsed = 0;
    this.data.countDown();
    if (this.data.isBloom()) this.fsm.changeState(FlowerStateType.Bloom);
  }

  private bloom() {
    this.setSkin(this.data.baseCfg?.BloomAssets);
    hideEffect(this.renderer.find('SpecSeedEffect'));
    this.openUp();
    this.showRarity('SpecBloomEffect');
    this.showRarity('SpecStarEffect');
    // A bloom without a number of flowers cannot be picked for its yield, so the land's record is
    // asked for again.
    if (this.data.produceFlowers <= 0) void NetRequest.getInstance().reqGardenFarmland([this.data.ownerId]);
  }

  private wither() {
    // Lets the next flower on this plot open with its motion again.
    this.hasShownBloom = false;
    hideEffect(this.renderer.find('SpecBloomEffect'));
    hideEffect(this.renderer.find('SpecStarEffect'));
  }

  // Motions

  private rest() {
    const { renderer, skin } = this;
    for (const node of [renderer, skin]) {
      // The sway repeats without end, so this is what stops it.
      stopTweens(node);
      node.scale = 1;
    }
    renderer.position = { x: 0, y: 0 };
  }

  private get skin(): Node {
    return this.renderer.find('Skin')!;
  }

  private showRarity(effect: string) {
    if (this.isRare) showEffect(this.renderer.find(effect), 'idle');
  }

  /** Once a bloom: the buds spring open; from then on the flowers sway. */
  private openUp() {
    // A node that is not running yet is not marked as shown, so a later call can still play the
    // opening.
    if (this.hasShownBloom || !this.node.running) return;
    this.hasShownBloom = true;
    this.rest();
    this.sparkle();
    const { skin } = this;
    skin.scale = 0.5;
    tween(skin)
      .to(BLOOM_SECONDS * 0.6, { scaleX: 1.12, scaleY: 1.18 }, ease.sineOut)
      .to(BLOOM_SECONDS * 0.4, { scaleX: 1, scaleY: 1 }, ease.sineInOut);
    tween(this.renderer)
      .wait(BLOOM_SECONDS)
      .call(() => this.sway());
  }

  private sway() {
    tween(this.renderer)
      .to(BREATH_SECONDS, { scaleY: 1.1 }, ease.sineInOut)
      .to(BREATH_SECONDS, { scaleY: 0.9 }, ease.sineInOut)
      .repeat();
  }

  private sparkle() {
    const effect = this.renderer.find('BloomEffect');
    if (!effect) return;
    effect.active = true;
    effect.get(SafeSpine)?.setAnimation('show', false, () => hideEffect(effect));
  }

  // Events

  private onUpdateFlowers() {
    const state = this.stateOfData;
    const wasAhead = this.isAhead;
    this.isAhead = false;
    // An unchanged state needs no work, except after watering when the record still says Growth:
    // the flower looks ripe and must become a seedling again, so Growth is entered anew.
    if (state === this.fsm.currentState && !(wasAhead && state === FlowerStateType.Growth)) return;
    // The machine never entered Bloom in this case, so its leave callback will not run, and the
    // bloom effects are hidden by hand.
    if (wasAhead && state !== FlowerStateType.Bloom) this.wither();
    this.fsm.changeState(state);
  }

  private onHarvestEnd(plot: SoilblockData) {
    // Each flower hears of each harvest and answers only for its own record, compared by identity.
    if (plot !== this.data) return;
    const siblings = this.node.parent?.children ?? [];
    const warehouse = siblings.find(({ name }) => name.startsWith(WAREHOUSE));
    const target = warehouse?.toWorld() ?? { x: 0, y: 0 };
    const { baseCfg, produceFlowers } = this.data;
    if (baseCfg) EffectManager.getInstance().harvest(baseCfg.BloomAssets, produceFlowers, this.node.toWorld(), target);
    this.fsm.changeState(FlowerStateType.Empty);
  }

  /** Flowers sway only in the room that is shown. */
  private onCloudsOpen(room: RoomType) {
    this.renderer.active = room === RoomType.GARDEN;
  }
}

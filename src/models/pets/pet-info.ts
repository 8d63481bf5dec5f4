import type { Point } from '@engine/geometry';
import { Configs } from '@/game/common/configs';
import type { PetRecord } from '@/game/common/records';
import { EventType } from '@/game/common/vocabulary';
import { plainRewardOf } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.UPDATE_PET_SKIN_REDDOT]: [petId: number];
    /** The pet has changed its outfit. */
    [EventType.PET_USED_SKIN]: [petId: number];
    [EventType.PET_CHANGE_NAME]: [petId: number];
    /** A pet has been fed or stroked. */
    [EventType.PET_INTERACTION]: [];
    /** Whether there is something new for pets. */
    [EventType.CAT_FOOD_SHOP_RED_DOT]: [isNew: boolean];
  }
}

const DEFAULT_SKIN = 'default';
/** Sounds by pet id. */
const VOICES: Record<number, string> = { 2: 'Dog@dog', 3: 'Rabbit@rabbit' };

/** The device remembers under it that a skin is new. */
const markOf = (skinId: number) => `petSkin${skinId}`;

/** One of the player's pets. */
export class PetInfo {
  /** '': the player has given it none. */
  name = '';
  /** Level of its favour. */
  level = 0;
  exp = 0;
  alterNameCountByFree = 0;
  alterNameCountByCost = 0;
  /** 0: as it came. */
  usedSkinId = 0;
  skinIdList: readonly number[] = [];
  /** Seconds until it can be fed, stroked and looked for again. */
  feedingTime = 0;
  strokeTime = 0;
  findTime = 0;
  /** Today. */
  strokeCount = 0;
  maxStrokeCount = 0;
  findCount = 0;
  maxFindCount = 0;
  doubleStrokeCount = 0;
  doubleFindCount = 0;
  /** The last reply about it was the first one. */
  isNew = false;

  constructor(readonly id: number) {}

  @kept get config() {
    return Configs.get('Pet', this.id)!;
  }

  get levelCfg() {
    return Configs.get('PetLevel', this.id, this.level);
  }

  /** All outfits for this pet. */
  @kept get skins() {
    return Configs.list('PetSkin', 'PetID', this.id);
  }

  /** The sound it makes. */
  get voice() {
    return VOICES[this.id] ?? 'Cat@cat';
  }

  /** The item that it eats. */
  get foodId() {
    return this.config.FeedExp[0]?.[0] ?? 0;
  }

  update(entry: PetRecord, isNew = false) {
    this.isNew = isNew;
    this.name = entry.name;
    this.level = entry.level;
    this.exp = entry.exp;
    this.alterNameCountByFree = entry.alterNameCountByFree;
    this.alterNameCountByCost = entry.alterNameCountByCost;
    this.usedSkinId = entry.skinIdInUsed;
    this.skinIdList = entry.skinIdList;
    this.feedingTime = entry.cdNextFeeding;
    this.strokeTime = entry.cdNextStroke;
    this.findTime = entry.cdNextFind;
    this.strokeCount = entry.strokeCount;
    this.maxStrokeCount = entry.maxStrokeCount;
    this.findCount = entry.findCount;
    this.maxFindCount = entry.maxFindCount;
    this.doubleStrokeCount = entry.doubleStrokeCount;
    this.doubleFindCount = entry.doubleFindCount;
  }

  onUpdateLeftTime(seconds: number) {
    this.feedingTime = Math.max(0, this.feedingTime - seconds);
    this.strokeTime = Math.max(0, this.strokeTime - seconds);
    this.findTime = Math.max(0, this.findTime - seconds);
  }

  isPossibleToFeed() {
    return this.feedingTime <= 0;
  }

  isPossibleToStroke() {
    return this.strokeCount < this.maxStrokeCount && this.strokeTime <= 0;
  }

  isPossibleToFind() {
    return this.findCount < this.maxFindCount && this.findTime <= 0;
  }

  /** The first new name costs nothing. */
  isFreeChangeName() {
    return this.alterNameCountByFree <= 0;
  }

  getIdlePosition(): Point {
    const [x = 0, y = 0] = this.config.BornPoints;
    return { x, y };
  }

  /** What the next level of favour takes; at the last one, what that took. */
  getNextExp() {
    return this.nextLevelCfg?.UpgradeCost ?? 0;
  }

  getNextRewards() {
    return (this.nextLevelCfg?.ShowTime ?? []).map(plainRewardOf);
  }

  // Skins

  isUnlockSkinById(skinId: number) {
    return this.skinIdList.includes(skinId);
  }

  getUsedSkinCfg() {
    return Configs.get('PetSkin', this.usedSkinId);
  }

  /** Name of the outfit in the pet's skeleton. */
  getUsedSkinName() {
    return this.getUsedSkinCfg()?.SkinName || DEFAULT_SKIN;
  }

  setSkinRedDot(skinId: number, isNew: boolean) {
    Zorv.storage.set(markOf(skinId), isNew);
    Zorv.eventManager.emit(EventType.UPDATE_PET_SKIN_REDDOT, this.id);
    Zorv.eventManager.emit(EventType.CAT_FOOD_SHOP_RED_DOT, isNew);
  }

  getSkinRedDot() {
    return this.skins.some(({ ID }) => this.getSkinRedDotBySkinId(ID));
  }

  getSkinRedDotBySkinId(skinId: number): boolean {
    return Zorv.storage.get(markOf(skinId)) ?? false;
  }

  /** Marks all its outfits as seen. */
  removeCatRedDot() {
    for (const { ID } of this.skins) Zorv.storage.delete(markOf(ID));
    Zorv.eventManager.emit(EventType.UPDATE_PET_SKIN_REDDOT, this.id);
  }

  private get nextLevelCfg() {
    return Configs.get('PetLevel', this.id, this.level + 1) ?? this.levelCfg;
  }
}

import type { IEventHandler } from '@/framework/event-manager';
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { EventType, ItemId, NetHttpApi } from '@/game/common/vocabulary';
import { checkItemEnough } from '@/game/items/bag-checks';
import type { ReplyHandlers } from '@/game/net/api';
import { messages } from '@/game/widgets/messages';
import { kept } from '@/models/kept';
import { WishingBottleInfo } from './wishing-bottle-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    /** Whether the player has the experience for the next gardening level. */
    [EventType.GARDEN_SKILL_LEVEL_UPDATE]: [isOn: boolean];
  }
}

const TOO_LOW = 'KEY_TIPS_11';

/** The player's level in gardening. It rises at the wishing bottle, paid with experience. */
@Injectable
export class WishingBottleModel extends ModelBase {
  private _level = 0;

  /** 0 until the player has entered the game. */
  getCurrentGardeningLevel() {
    return this._level;
  }

  isHighest() {
    return this._level === this.levels.at(-1)?.id;
  }

  /** All levels there are. */
  getGardeningList() {
    return this.levels;
  }

  /** The item that lists the flowers of that level; 0 if there is no such level. */
  getFlowerId(level: number) {
    return this.getLevelInfo(level)?.rewards[0]?.id ?? 0;
  }

  /** Whether the next level can be had now. */
  canRise() {
    return this.hasExperience && player.restaurantLevel() >= this.neededLevel(this._level);
  }

  /** Tells whether the player has the experience for the next level. */
  getRedPoint() {
    if (this.getLevelInfo(this._level)?.conf) this.emit(EventType.GARDEN_SKILL_LEVEL_UPDATE, this.hasExperience);
  }

  /** Whether the restaurant's level allows to rise from that gardening level; tells the player if not. */
  isUnlock(level = this._level) {
    const needed = this.neededLevel(level);
    const isReached = player.restaurantLevel() >= needed;
    if (!isReached) messages.toast(I18n.t(TOO_LOW, I18n.t(Configs.get('Restaurant', needed)!.StarLvName)));
    return isReached;
  }

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.BAG_UPDATE, callback: this.getRedPoint }];
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => this.updateLevel(data.gardenV2BaseInfo?.horticultureLevel ?? 0),
    [NetHttpApi.GET_GARDEN_INFO]: ({ baseInfo }) => {
      this.updateLevel(baseInfo.horticultureLevel);
      this.getRedPoint();
    },
    [NetHttpApi.GARDEN_V2_UPGRADE_GARDEN]: ({ horticultureLevel }) => this.updateLevel(horticultureLevel),
  };

  private updateLevel(level: number) {
    this._level = level;
    for (const info of this.levels) info.updataCurrentLevel(level);
  }

  @kept private get levels() {
    return (Configs.get('GardenV2LevelWeight') ?? []).map(({ Level }) => new WishingBottleInfo(Level, this._level));
  }

  private get hasExperience() {
    const info = this.getLevelInfo(this._level);
    return !!info?.conf && info.nextconf !== null && checkItemEnough(ItemId.GARDEN_VALUE, info.conf.GradenGrade);
  }

  private neededLevel(level: number) {
    return this.getLevelInfo(level)?.conf?.UnlockLv ?? 0;
  }

  private getLevelInfo(level: number) {
    return this.levels.find(({ id }) => id === level);
  }
}

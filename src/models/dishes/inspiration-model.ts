import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { Inspiration } from '@/game/common/records';
import type { InspirationLevelRow } from '@/game/common/rows';
import { EventType, FuncId, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import { checkItemEnough } from '@/game/items/bag-checks';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { FuncModel } from '@/models/functions/func-model';
import { kept } from '@/models/kept';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.INSPIRATION_BUBBLE]: [isFull: boolean];
  }
}

const SECONDS_UNTIL_ENTRY = 1;
const SECONDS_UNTIL_BUBBLE = 2;
/** `statusOfInspirationQuickReturn`: free, or for a video. */
const QUICK_RETURNS = [0, 1];

/** One level of the wish pool. */
export class InspirationData {
  constructor(readonly level: number) {}

  @kept get levelCfg() {
    return Configs.get('InspirationLevel', this.level)!;
  }
}

/** Inspiration gathers in a storage until the player collects it. */
@Injectable
export class InspirationModel extends ModelBase {
  /** Null until a second after the player has entered the game. */
  baseInfo: Inspiration | null = null;
  autoDraw = false;
  /** The next level can be paid. */
  upgradeRed = false;
  /** A quick return is free or takes a video. */
  quickReturnsRed = false;
  /** Whether there is something to collect. */
  addUpRed = false;
  /** Whether any of the three red dots above shows. */
  isFull = false;
  private _insMap = new Map<number, InspirationData>();
  /** When the server told `baseInfo`, by its clock. */
  private toldAt = 0;

  getInsDataByLevel(level: number) {
    return this._insMap.get(level);
  }

  /** Null at the last level. */
  getCurrentLevelNext() {
    return this.baseInfo && Configs.get('InspirationLevel', this.baseInfo.level + 1);
  }

  /** By now: the storage has gone on filling since the server told. */
  get secondsUntilFull() {
    const { inspirationFullStorageRemainTime = 0 } = this.baseInfo ?? {};
    return Math.max(0, inspirationFullStorageRemainTime - Zorv.timeSync.getDiff(this.toldAt));
  }

  updateBaseInfo(info?: Inspiration | null) {
    if (!info) return;
    this.baseInfo = info;
    this.toldAt = Zorv.timeSync.getServerTime();
    if (!this._insMap.has(info.level)) this._insMap.set(info.level, new InspirationData(info.level));
    this.updateRedDot();
  }

  /** The bubble and the red dot follow after a moment. */
  updateRedDot() {
    const row = this.levelCfg;
    if (!this.baseInfo || !row || !this.getSystem(FuncModel).isUnlockFunc(FuncId.INSPIRATION)) return;
    const { exp, statusOfInspirationQuickReturn } = this.baseInfo;
    const [item = 0, nums] = row.UpgradeCost;
    this.upgradeRed = checkItemEnough(item, nums) && exp >= row.UpgradeCost2;
    this.addUpRed = this.hasIdeas(row);
    this.quickReturnsRed = QUICK_RETURNS.includes(statusOfInspirationQuickReturn);
    this.isFull = this.upgradeRed || this.quickReturnsRed || this.addUpRed;
    Zorv.timerManager.scheduleOnce(this.announce, SECONDS_UNTIL_BUBBLE, this);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      const update = () => this.updateBaseInfo(data.inspirationV3BaseInfo);
      Zorv.timerManager.scheduleOnce(update, SECONDS_UNTIL_ENTRY, this);
    },
    [NetHttpApi.INSPECTION_GET_DATA]: ({ baseInfo, isAutoDrawnStorageInspiration2 }) => {
      this.updateBaseInfo(baseInfo);
      this.autoDraw = isAutoDrawnStorageInspiration2;
    },
    [NetHttpApi.GET_RED_POINT]: this.lookIntoStorage,
    [NetHttpApi.INSPECTION_UPGRADE]: ({ baseInfo }) => this.updateBaseInfo(baseInfo),
    [NetHttpApi.INSPECTION_GET_DRAWQUICKREWARDS]: ({ baseInfo }) => this.updateBaseInfo(baseInfo),
    [NetHttpApi.INSPECTION_GET_DRAWSTORGEREWARDS]: ({ baseInfo }) => this.updateBaseInfo(baseInfo),
  };

  private get levelCfg() {
    return this.baseInfo && this.getInsDataByLevel(this.baseInfo.level)?.levelCfg;
  }

  /** It fills while nobody asks the server about it. */
  private lookIntoStorage() {
    const row = this.levelCfg;
    if (row && !this.addUpRed && this.hasIdeas(row)) this.updateRedDot();
  }

  private hasIdeas({ MaxStorage, Regeneration, Interval }: InspirationLevelRow) {
    const secondsToFill = Math.floor(MaxStorage / Regeneration) * Interval * 60;
    return secondsToFill - this.secondsUntilFull >= Interval * 60;
  }

  private announce() {
    this.emit(EventType.INSPIRATION_BUBBLE, this.isFull);
    RedDotManager.getInstance().setStatus(RedDotNames.DISH_INSPARATION, this.isFull);
  }
}

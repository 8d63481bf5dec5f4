import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import type { FuncConfigRow } from '@/game/common/rows';
import { FuncId, NetHttpApi } from '@/game/common/vocabulary';
import { getFuncUnlockName } from '@/game/items/unlock-names';
import type { ReplyHandlers } from '@/game/net/api';
import { messages } from '@/game/widgets/messages';
import { WishingBottleModel } from '@/models/garden/gardening-level/wishing-bottle-model';
import { GardenModel, GardenStatus } from '@/models/garden/older-garden/garden-model';
import { TaskModel } from '@/models/tasks/task-model';

const LOCKED = 'KEY_TIPS_10';
const OPENS_AT_LEVEL = 'KEY_TIPS_11';
const GARDEN_LOCKED = 'KEY_COURT_03';
/** Videos open them as early as the map. */
const garden: readonly FuncId[] = [FuncId.GARDEN, FuncId.GARDEN_MAP];
const isGardenOpened = () => Zorv.modelManager.getModel(GardenModel)?.status === GardenStatus.OPENED;

/** Whether a feature is open to the player. Functions that the server has switched off are not looked at here. */
@Injectable
export class FuncModel extends ModelBase {
  private _funcMap = new Map<FuncId, FuncConfigRow>();

  /** The level is enough if reached; the task must be over. */
  isUnlockFunc(id: FuncId) {
    const func = this.getFuncById(garden.includes(id) && isGardenOpened() ? FuncId.MAP : id);
    if (!func) return false;
    const task = this.getSystem(TaskModel).currentTaskInfo?.id ?? 0;
    return player.restaurantLevel() >= func.UnlockLevel && task > func.UnlockTask;
  }

  /** Tells the player if it is locked, and what will open it, if anything will. */
  isUnlockFuncTips(id: FuncId) {
    const isUnlocked = this.isUnlockFunc(id);
    if (!isUnlocked) messages.toast(this.whyLocked(id));
    return isUnlocked;
  }

  /** Where the table has nothing better to say than that it is locked, the level says more. */
  whyLocked(id: FuncId) {
    const { UnlockTips = '', UnlockLevel = 0 } = this.getFuncById(id) ?? {};
    if (UnlockTips && UnlockTips !== LOCKED) return I18n.t(UnlockTips);
    return UnlockLevel > player.restaurantLevel() ? I18n.t(OPENS_AT_LEVEL, getFuncUnlockName(id)) : I18n.t(LOCKED);
  }

  isUnlockFuncGarden(id: FuncId) {
    const func = this.getFuncById(id);
    return func !== undefined && this.getSystem(WishingBottleModel).getCurrentGardeningLevel() >= func.GardenLevel;
  }

  isUnlockFuncTipsGarden(id: FuncId) {
    const isUnlocked = this.isUnlockFuncGarden(id);
    const func = this.getFuncById(id);
    if (func && !isUnlocked) messages.toast(I18n.t(GARDEN_LOCKED, func.GardenLevel));
    return isUnlocked;
  }

  /** How the function's button shows while it is locked: 0 and 1 not at all, 2 locked, 3 as ever. */
  getEnterUnlock(id: FuncId) {
    return this.getFuncById(id)?.EnterUnlock ?? 0;
  }

  getFuncById(id: FuncId) {
    return this._funcMap.get(id);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => {
      for (const func of Configs.get('FuncConfig') ?? []) this._funcMap.set(func.ID, func);
    },
  };
}

/*
 * Keeps the gardening level that the login reply brings, or 0 if that reply has no garden record,
 * until the next login reply replaces it.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';

@Injectable
export class WishingBottleModel extends ModelBase {
  private _level = 0;

  getCurrentGardeningLevel() {
    return this._level;
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      this._level = data.gardenV2BaseInfo?.horticultureLevel ?? 0;
    },
  };
}

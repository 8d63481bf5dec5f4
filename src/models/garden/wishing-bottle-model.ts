import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { Reply } from '@/framework/net/reply';
import { NetHttpApi } from '@/game/common/vocabulary';

@Injectable
export class WishingBottleModel extends ModelBase {
  private _level = 0;

  getCurrentGardeningLevel() {
    return this._level;
  }

  override onNetworkResponse(path: string, reply: Reply) {
    if (path === NetHttpApi.ENTER_GAME) this._level = reply.data.gardenV2BaseInfo?.horticultureLevel ?? 0;
  }
}

/*
 * Keeps the rows of community links by ID and tells whether a link is within its period. The rows
 * are loaded on entering the game, and only on the matching channel; otherwise the map stays
 * empty, so lookups give null and no link counts as started.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import type { TapJumpListRow } from '@/game/common/rows';
import { NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';

const CHANNEL = 'taptap';

/** The pages of the community window. */
export enum TapTapJumpId {
  /**
   * These values are looked up as the ID of a TapJumpList row.
   */
  Normal = 1,
  Lottery = 2,
  SignIn = 3,
}

/** Links to the community of one platform. Elsewhere there are none. */
@Injectable
export class TapTapGameCircleModel extends ModelBase {
  private _jumps = new Map<TapTapJumpId, TapJumpListRow>();

  getTapJumpCfgById(id: TapTapJumpId) {
    return this._jumps.get(id) ?? null;
  }

  /**
   * Both ends are included, measured in server time.
   */
  isStartByJumpId(id: TapTapJumpId) {
    const jump = this.getTapJumpCfgById(id);
    const now = Zorv.timeSync.getServerTime();
    return jump !== null && jump.StartTime <= now && now <= jump.EndTime;
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => {
      if (!ChannelManager.instance.isChannelEqual(CHANNEL)) return;
      for (const row of Configs.get('TapJumpList') ?? []) this._jumps.set(row.ID, row);
    },
  };
}

import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { EnterReply } from '@/game/common/records';
import { FuncId, NetHttpApi, RoomType } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { FuncModel } from '@/models/functions/func-model';
import { NpcData } from './npc-data';

/** Decides when the special visitors come: after enough time, or enough taps on bubbles. */
@Injectable
export class NpcModel extends ModelBase {
  private _npcs = new Map<number, NpcData>();
  /** Rewards taken today, by visitor. */
  private _drawnRewardCounts = new Map<number, number>();
  /** Visitors whom the world has not fetched yet. */
  private _arrivals: NpcData[] = [];
  /** Seconds since their time was counted last. */
  private _uncounted = 0;

  getNpcById(id: number) {
    return this._npcs.get(id);
  }

  /** Hands over the visitors who are due in the kitchen's room, or else in the barbecue. */
  getCreateNpcList(room: RoomType): readonly NpcData[] {
    if (!this._arrivals.length) return this._arrivals;
    const isDueThere = (npc: NpcData) => (npc.roomType === RoomType.KITCHEN) === (room === RoomType.KITCHEN);
    const due = this._arrivals.filter(isDueThere);
    this._arrivals = this._arrivals.filter((npc) => !isDueThere(npc));
    return due;
  }

  /** The player has tapped somebody's bubble. */
  onClickBubble() {
    for (const npc of this.absentNpcs) {
      npc.clickBubbleCount += 1;
      if (!npc.isEnoughBubbleCount) continue;
      npc.clickBubbleCount = 0;
      this.invite(npc);
    }
  }

  addNpcDrawnRewardCount(id: number) {
    this._drawnRewardCounts.set(id, this.drawnRewardCount(id) + 1);
  }

  isMaxDrawnRewardCount(id: number) {
    return this.drawnRewardCount(id) >= (this.getNpcById(id)?.baseCfg.DayMaxCount ?? 0);
  }

  /** Visitors come after minutes, so counting whole seconds is enough. */
  override onUpdate(seconds: number) {
    this._uncounted += seconds;
    if (this._uncounted < 1) return;
    const counted = this._uncounted;
    this._uncounted = 0;
    for (const npc of this.absentNpcs) {
      npc.onLineTime += counted;
      if (!npc.isEnoughOnLineTime) continue;
      npc.onLineTime = 0;
      this.invite(npc);
    }
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      this.clear();
      this.count(data.specialCustomerList);
      for (const { ID } of Configs.get('Npc') ?? []) this._npcs.set(ID, new NpcData(ID));
    },
    // The server's day may begin while the game is open.
    [NetHttpApi.HEARTBEAT]: ({ specialCustomerList }) => this.count(specialCustomerList),
  };

  private count(visitors: EnterReply['data']['specialCustomerList'] = []) {
    for (const { id, drawnRewardCountOfDay } of visitors) this._drawnRewardCounts.set(id, drawnRewardCountOfDay);
  }

  private clear() {
    this._npcs.clear();
    this._drawnRewardCounts.clear();
    this._arrivals = [];
  }

  private drawnRewardCount(id: number) {
    return this._drawnRewardCounts.get(id) ?? 0;
  }

  /** Visitors who may come but are not invited yet. */
  private get absentNpcs() {
    return [...this._npcs.values()].filter(
      (npc) => !npc.isCreate && npc.isUnlock && !this.isMaxDrawnRewardCount(npc.id),
    );
  }

  private invite(npc: NpcData) {
    const isForKitchen = Zorv.Utility.getRandomInt(1, 100) <= npc.baseCfg.Weight;
    const isBarbecueOpen = this.getSystem(FuncModel).isUnlockFunc(FuncId.BBQ);
    npc.isCreate = true;
    npc.roomType = isForKitchen || !isBarbecueOpen ? RoomType.KITCHEN : RoomType.BBQ;
    this._arrivals.push(npc);
  }
}

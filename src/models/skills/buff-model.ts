/*
 * Keeps an entry for each row of the buff table and carries the server's replies into them. List
 * and purchase replies both go through update, which announces the running buffs they name and
 * then sets a single timer to the shortest time left. When the timer fires, the list is requested
 * again, and that reply starts the round anew. Login has to come first, because update walks over
 * the entries made there.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { BuffState } from '@/game/common/records';
import { EventType, FuncId, NetHttpApi } from '@/game/common/vocabulary';
import type { Answer, ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { ClockTimer } from '@/models/clock-timer';
import { FuncModel } from '@/models/functions/func-model';
import { BuffData, SOLICIT_BUFF } from './buff-data';
import type { SkillBuffData } from './skill-buff-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.APPLY_BUFF]: [buff: SkillBuffData];
    /** Without a buff, none runs any more. */
    [EventType.BUFF_EFFECT]: [buff?: BuffData];
  }
}

type Today = Pick<Answer<NetHttpApi.GET_BUFF_LIST>, 'buffIdListOfFreeToday' | 'buffIdAndDiamondBoughtCountMap'>;

/** The buffs on sale. Asks the server again whenever one should have ended. */
@Injectable
export class BuffModel extends ModelBase {
  private _buffMap = new Map<number, BuffData>();
  private readonly question = new ClockTimer(() => void this.reqGetBuffList());

  getBuffs() {
    return [...this._buffMap.values()];
  }

  getRuningBuffs() {
    return this.getBuffs().filter(({ isRunning }) => isRunning);
  }

  /** Whether one can be had for nothing. */
  getBuffRedDot() {
    const functions = this.getSystem(FuncModel);
    return this.getBuffs().some(({ id, isFree }) => {
      // A free buff counts only if its own function is unlocked.
      const func = id === SOLICIT_BUFF ? FuncId.BUFF_SOLICIT_DINER : FuncId.BUFF_STAFF_SPEED_UP;
      return isFree && functions.isUnlockFunc(func);
    });
  }

  reqGetBuffList() {
    return NetRequest.getInstance().reqGetBuffList();
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => {
      // New entries take the place of those from an earlier login, so no end time, count or free
      // mark carries over.
      for (const { ID } of Configs.get('Buff') ?? []) this._buffMap.set(ID, new BuffData(ID));
    },
    [NetHttpApi.GET_BUFF_LIST]: (reply) => this.update(reply.buffs, reply, reply.buffIdAndIncDiamondBuyCountMap),
    // buffInfo may be one state, several or none at all; each case becomes a list.
    [NetHttpApi.BUY_BUFF]: (reply) => this.update([reply.buffInfo ?? []].flat(), reply),
  };

  override onDestroy() {
    super.onDestroy();
    // Otherwise the timer could still send a request after the model is gone.
    this.question.stop();
    this._buffMap.clear();
  }

  private update(states: BuffState[] | undefined, today: Today, moreBought?: Record<string, number>) {
    const { buffIdListOfFreeToday, buffIdAndDiamondBoughtCountMap } = today;
    for (const buff of this._buffMap.values()) {
      const state = states?.find(({ id }) => id === buff.id);
      // This runs for buffs without a state too, as the free ids and the counts concern them as
      // well.
      buff.update(state, buffIdListOfFreeToday, buffIdAndDiamondBoughtCountMap, moreBought);
      // A buff that the reply does not name is not applied a second time, even if it is still
      // running.
      if (!state || !buff.isRunning) continue;
      this.emit(EventType.APPLY_BUFF, buff.buff!);
      this.emit(EventType.BUFF_EFFECT, buff);
    }
    this.planNextQuestion();
  }

  private planNextQuestion() {
    this.question.stop();
    const running = this.getRuningBuffs();
    if (!running.length) {
      this.emit(EventType.BUFF_EFFECT);
      return;
    }
    // With 100 and 40 seconds left, the request goes out after 40.
    this.question.start(Math.min(...running.map(({ leftTime }) => leftTime)));
  }
}

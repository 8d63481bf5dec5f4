/*
 * Holds the days signed and the reward states of the week, and lights the red dot while a day
 * already reached has something left to claim. Login empties the state and asks for the info
 * shortly afterwards. An info reply with a list replaces the week, whereas a sign reply changes
 * what it names. While the function is locked the dot is not touched; the first task update that
 * finds it open catches up on that.
 */
import type { IEventHandler } from '@/framework/event-manager';
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { EventType, FuncId, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { FuncModel } from '@/models/functions/func-model';
import { type SignEntry, SignInData, SignInState } from './sign-in-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.FUNCIDS_CLOSED]: [id: FuncId];
  }
}

const SECONDS_UNTIL_INFO = 0.7;

/** Seven days of rewards for coming back. */
@Injectable
export class SignInModel extends ModelBase {
  /** The red dot has been looked at since the function opened. */
  isExecute = false;
  private _signRewardsList = new Map<number, SignInData>();
  private _signDays = 0;

  getSignInfoList() {
    return [...this._signRewardsList.values()].sort((a, b) => a.id - b.id);
  }

  /** Days of this week on which the player signed in. */
  getSignDays() {
    return this._signDays;
  }

  /** Whether all rewards are claimed. */
  isFinished() {
    // This is also true of an empty list, as it is before any entries have arrived.
    return this.getSignInfoList().every(({ rewardState }) => rewardState === SignInState.All);
  }

  clear() {
    this._signRewardsList.clear();
    this._signDays = 0;
  }

  update(days?: number, list?: SignEntry | SignEntry[] | null) {
    // A sign reply passes undefined here and so keeps the count, while a 0 from the server does
    // replace it.
    if (Number.isInteger(days)) this._signDays = days!;
    if (!list) return;
    // Info replies bring a list and sign replies a single entry; flat makes one list of either.
    for (const entry of [list].flat()) {
      // A day that is known is changed in place, so whoever holds the object sees the new state.
      const day = this._signRewardsList.get(entry.id) ?? new SignInData(entry.id);
      this._signRewardsList.set(day.id, day);
      day.update(entry);
    }
    if (this.isOpen) this.updateRedDot();
  }

  updateRedDot() {
    // With three days signed, days 1 to 3 are looked at and keep the dot on until each is at All.
    // Ids run on over the weeks, so the day of the week is compared, not the id.
    const isDue = this.getSignInfoList().some(
      ({ dayOfWeek, rewardState }) => dayOfWeek <= this._signDays && rewardState !== SignInState.All,
    );
    RedDotManager.getInstance().setStatus(RedDotNames.SIGN_IN, isDue);
  }

  req7SignInfo() {
    return NetRequest.getInstance().req7SignInfo();
  }

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.TASK_UPDATE, callback: this.onTaskUpdate }];
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ day, signList }) => {
      this.clear();
      this.isExecute = false;
      Zorv.timerManager.scheduleOnce(this.req7SignInfo, SECONDS_UNTIL_INFO, this);
      this.update(day, signList);
    },
    [NetHttpApi.SIGN_INFO]: ({ day, signList }) => {
      // The list may belong to a new week.
      if (signList) this.clear();
      this.update(day, signList);
    },
    [NetHttpApi.SIGN]: ({ signInfo, isClosedFunc }) => {
      this.update(undefined, signInfo);
      if (isClosedFunc) this.emit(EventType.FUNCIDS_CLOSED, FuncId.SIGN);
    },
  };

  /** Tasks open functions, this one too. */
  private onTaskUpdate() {
    // Does its work once per login, since the login reply resets isExecute. While the function is
    // locked the flag stays false, so that a later task update can still get through.
    if (this.isExecute || !this.isOpen) return;
    this.isExecute = true;
    this.updateRedDot();
  }

  private get isOpen() {
    return this.getSystem(FuncModel).isUnlockFunc(FuncId.SIGN);
  }
}

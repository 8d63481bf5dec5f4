/*
 * Turns the server's list of functions into live records, one for each kind, and ends them
 * together with the event. update gives a known kind its new times; any other state is built
 * through functionTypes, initialised and stored. A kind without a class is passed over in silence.
 */
import { Configs } from '@/game/common/configs';
import { ActivityFuncId } from '@/game/common/vocabulary';
import { kept } from '@/models/kept';
import { ActivityBaseInfo } from './activity-base-info';
import type { ActivityFuncState } from './activity-func-info';
import { ActivityGachaInfo } from './activity-gacha-info';
import { ActivityJigsawInfo } from './activity-jigsaw-info';
import { ActivityMingameInfo } from './activity-mingame-info';
import { ActivityPassInfo } from './activity-pass-info';
import { ActivityShopInfo } from './activity-shop-info';
import { ActivitySignInfo } from './activity-sign-info';
import { ActivityTaskInfo } from './activity-task-info';

/**
 * A class listed here must take the event id and a state in its constructor. The type ActivityFunc
 * is derived from this table, so a new kind needs no other entry for its type.
 */
const functionTypes = {
  [ActivityFuncId.MiniGame]: ActivityMingameInfo,
  [ActivityFuncId.Daily]: ActivityTaskInfo,
  [ActivityFuncId.Pass]: ActivityPassInfo,
  [ActivityFuncId.Shop]: ActivityShopInfo,
  [ActivityFuncId.Sign]: ActivitySignInfo,
  [ActivityFuncId.Gacha]: ActivityGachaInfo,
  [ActivityFuncId.Jigsaw]: ActivityJigsawInfo,
};

export type ActivityFunc<Id extends ActivityFuncId> = InstanceType<(typeof functionTypes)[Id]>;

/** A seasonal event with its functions, as far as the server has named them. */
export class ActivityInfo extends ActivityBaseInfo {
  /** Time from which its button is shown. */
  showTime = 0;
  /**
   * Keyed by kind alone: a second state of the same kind only changes the times of the first, even
   * if it names another instance.
   */
  private readonly functions = new Map<ActivityFuncId, ActivityFunc<ActivityFuncId>>();

  @kept get config() {
    return Configs.get('NewEvents', this.id);
  }

  getFuncActivityByFuncId<Id extends ActivityFuncId>(funcId: Id) {
    return (this.functions.get(funcId) ?? null) as ActivityFunc<Id> | null;
  }

  /** A function that is known takes its new times. */
  update(states: readonly ActivityFuncState[]) {
    for (const state of states) {
      const known = this.functions.get(state.funcIdPureInfo.activityFuncId);
      if (known) {
        known.startTime = state.startTime;
        known.endTime = state.endTime;
      } else this.add(this.getFuncActivityInfo(state));
    }
  }

  /** A new record of the function; null for a kind that the game does not know. */
  getFuncActivityInfo(state: ActivityFuncState) {
    const type = functionTypes[state.funcIdPureInfo.activityFuncId as ActivityFuncId];
    return type ? new type(this.id, state) : null;
  }

  private add(func: ActivityFunc<ActivityFuncId> | null) {
    if (!func) return;
    // Lets the record hook up its listeners, as the pictures do with the bag. A record made by
    // getFuncActivityInfo alone has not had this call.
    func.onInit();
    this.functions.set(func.funcId as ActivityFuncId, func);
  }

  override onDestroy() {
    super.onDestroy();
    // Without this the pictures would go on listening to the bag after their event is gone.
    for (const func of this.functions.values()) func.onDestroy();
  }
}

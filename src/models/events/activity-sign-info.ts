import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { kept } from '@/models/kept';
import { ActivityFuncInfo } from './activity-func-info';
import { ActivitySignItemModel, ActivitySignStatus } from './activity-sign-item-model';

/** The calendar of an event: each day has a reward. */
export class ActivitySignInfo extends ActivityFuncInfo {
  /** By the number of the day. */
  @notify() signItemMap = new Map(this.signCfgList.map((row) => [row.Days, new ActivitySignItemModel(row)]));
  /** Today's number, from 1; 0 before the page has been asked for. */
  whichDay = 0;

  @kept get config() {
    return Configs.get('NewEventSignBoard', this.instanceId);
  }

  @kept get signCfgList() {
    return Configs.list('NewEventSign', 'SignGroupID', this.config?.SignGroupID ?? 0);
  }

  getSignList() {
    return [...this.signItemMap.values()];
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.NEW_ACTIVITY_GET_SIGN_INFO]: ({ signDataMap, whichDay }) => {
      this.whichDay = whichDay;
      for (const [day, item] of this.signItemMap) item.update(signDataMap[day] ?? 0, whichDay);
      this.announce();
    },
    [NetHttpApi.NEW_ACTIVITY_SIGN_REWARDS]: ({ day, signStatus }) => {
      this.signItemMap.get(day)?.update(signStatus, this.whichDay);
      this.announce();
    },
  };

  /** Missed days call the player too. */
  private announce() {
    this.notify('signItemMap');
    this.showRedDot(this.getSignList().some(({ status }) => status > ActivitySignStatus.RECEIVED));
  }
}

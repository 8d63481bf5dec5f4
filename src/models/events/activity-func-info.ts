import type { Reply } from '@/framework/net/reply';
import type { Func } from '@/game/common/records';
import { ActivityFuncId, ActivityId, RedDotNames } from '@/game/common/vocabulary';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { ActivityBaseInfo } from './activity-base-info';

/** What the server says of one function of an event. */
export interface ActivityFuncState extends Pick<Func, 'funcIdPureInfo'> {
  startTime: number;
  endTime: number;
}

const redDots: Partial<Record<number, Partial<Record<ActivityId, RedDotNames>>>> = {
  [ActivityFuncId.MiniGame]: { [ActivityId.Summer]: RedDotNames.NEW_ACTIVITY_MINGAME },
  [ActivityFuncId.Daily]: {
    [ActivityId.Summer]: RedDotNames.NEW_ACTIVITY_TASK,
    [ActivityId.NewYear]: RedDotNames.NEW_YEAR_TASK,
    [ActivityId.Sakura]: RedDotNames.NEW_SAKURA_TASK,
  },
  [ActivityFuncId.Pass]: {
    [ActivityId.Summer]: RedDotNames.NEW_ACTIVITY_PASS,
    [ActivityId.Sakura]: RedDotNames.NEW_SAKURA_PASS,
  },
  [ActivityFuncId.Shop]: {
    [ActivityId.Summer]: RedDotNames.NEW_ACTIVITY_SHOP,
    [ActivityId.NewYear]: RedDotNames.NEW_YEAR_SHOP,
    [ActivityId.Sakura]: RedDotNames.NEW_SAKURA_SHOP,
  },
  [ActivityFuncId.Sign]: { [ActivityId.NewYear]: RedDotNames.NEW_YEAR_SIGN },
  [ActivityFuncId.Gacha]: { [ActivityId.NewYear]: RedDotNames.NEW_YEAR_GACHA },
  [ActivityFuncId.Jigsaw]: { [ActivityId.NewYear]: RedDotNames.NEW_YEAR_JIGSAW },
};

/** One function of a seasonal event, with a page of its own. It hears only the replies that name it. */
export class ActivityFuncInfo extends ActivityBaseInfo {
  /** The server has said how it stands: its page has something to show at once. */
  isTold = false;

  constructor(id: ActivityId, { funcIdPureInfo, startTime, endTime }: ActivityFuncState) {
    super(id, startTime, endTime, funcIdPureInfo.activityFuncId, funcIdPureInfo.activityInstanceId);
  }

  override onNetworkResponse(path: string, reply: Reply & { funcIdInfo?: Func }) {
    const { activityId, funcIdPureInfo } = reply.funcIdInfo ?? {};
    if (activityId !== this.id || funcIdPureInfo?.activityFuncId !== this.funcId) return;
    this.isTold = true;
    super.onNetworkResponse(path, reply);
  }

  protected showRedDot(isOn: boolean) {
    const name = redDots[this.funcId]?.[this.id];
    if (name) RedDotManager.getInstance().setStatus(name, isOn);
  }
}

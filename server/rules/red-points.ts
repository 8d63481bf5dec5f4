import { AccumulativeRewardType, ActivityFuncId, ActivityId, FuncId } from '@/game/common/vocabulary';
import { ask, type Routes } from '../routes';
import type { Turn } from '../turn';
import { isVideoStepDue } from './ads';
import { freeBuffs } from './buffs';
import { isLadderDue } from './collection-book';
import { isSelectionDue } from './dishes';
import { instanceOf } from './event-address';
import { isEventPassDue } from './event-pass';
import { runningEvent } from './event-state';
import { eventTasks, hasDuePicture, hasFreeGoods, hasOpenSignDay } from './events';
import { isOpen } from './functions';
import { clubRedPoints } from './game-circle';
import { isPassDue } from './gem-pass';
import { isLetterWaiting } from './letters';
import { isMailWaiting, isNoticeNew } from './mail';
import { dueAchievement, dueDailyTask } from './other-tasks';
import { isRebateDue } from './recharge-rebate';
import { canUpgradeProgram } from './stage';
import { hasFreeRun } from './surf';
import { isBackFromTravel } from './travel';
import { config } from './tuning';
import { EVENT_POINTS, SHARED, takeTurns } from './waiting-turns';

const REBATE = 17;

/** Parents, sent after their children: a child that came later would overwrite them. */
const PARENTS: [number, readonly number[]][] = [
  [1100, [1101, 1102, 1103]],
  [1000, [9, 1100]],
  [1200, [13, 14]],
  [10000, EVENT_POINTS[ActivityId.NewYear]],
  [100002, EVENT_POINTS[ActivityId.Sakura]],
  [20100, EVENT_POINTS[ActivityId.Summer]],
];

/** Points that belong to a function of the game: while it is locked they would lead nowhere. */
const FUNCTIONS: Record<number, FuncId> = {
  4: FuncId.MIX_GAME,
  5: FuncId.CHESSBOARD,
  [REBATE]: FuncId.REWARDS_FOR_RECHARGE,
  18: FuncId.TASK_DAILY,
  19: FuncId.TASK_DAILY,
  21000: FuncId.GEM_PASS,
};

/** Chances that the player may pass up: who has opened their page is not called there again that day. */
const CHANCES: Partial<Record<string, readonly number[]>> = {
  '/mixGame/getProps': [4],
  '/chessboard/new': [5],
  // Of the windows that ask this, one sells the buffs.
  '/adTask/list': [14],
  '/newactivity/newActivityMallGetPageData': [10002, 10008, 20103],
  '/newactivity/newActivityGachaGetPageData': [10004],
  '/newactivity/newActivityExtremeSufingGetPageData': [20101],
};

/** Tabs by their pages. From when the player has opened one, its tabs no longer wait for a turn that day. */
const TABS: Readonly<Record<string, readonly number[]>> = {
  '/other_task/otherTaskGetPageData': [18, 19],
  '/game_club/getGameClubPageData': [10009, 10010, 10011],
};

const { SOUVENIR, POSTCARD, COOKBOOK, TREASURE, FLOWER, PROGRAM } = AccumulativeRewardType;

export const redPointRoutes: Routes = {
  '/user/getRedPoint': ask({}, (turn) => {
    const waiting = leaves(turn);
    const points = new Map(Object.entries(takeTurns(turn, waiting)).map(([key, isOn]) => [Number(key), isOn]));
    for (const [parent, children] of PARENTS) {
      points.set(
        parent,
        children.some((child) => points.get(child)),
      );
    }
    // What money has earned does not wait.
    if (isRebateDue(turn)) points.set(REBATE, waiting[REBATE]!);
    // The button of an event may have to wait its turn. The tabs behind it say where something waits all the same.
    for (const tab of Object.values(EVENT_POINTS).flat()) points.set(tab, waiting[tab]!);
    for (const tab of Object.values(TABS).flat()) if (turn.today.of('found', tab)) points.set(tab, waiting[tab]!);
    turn.player.letterIsNew = false;
    const ordered = [...points].sort(([a], [b]) => rankOf(a) - rankOf(b));
    return { redPoints: ordered.map(([key, isOn]) => ({ key, value: isOn ? 1 : 0 })) };
  }),
};

/** A request tells that the player looks at a page. */
export function noteLook({ today }: Turn, path: string) {
  for (const key of CHANCES[path] ?? []) today.set(1, 'seen', key);
  for (const tab of TABS[path] ?? []) today.set(1, 'found', tab);
}

/** Points that stand for others come last, as do those that the client marks, too. */
function rankOf(key: number) {
  const place = [...SHARED, ...PARENTS.map(([parent]) => parent)].indexOf(key);
  return place + 1;
}

function leaves(turn: Turn): Record<number, boolean> {
  const { player } = turn;
  const club = clubRedPoints(turn);
  const isTaskDone = (event: ActivityId) => eventTasks(turn, event).some(({ status }) => status === 1);
  const isPassLevelDue = (activityId: ActivityId) => {
    const activityFuncId = ActivityFuncId.Pass;
    const activityInstanceId = instanceOf(activityId, activityFuncId);
    return isEventPassDue(turn, { activityId, funcIdPureInfo: { activityFuncId, activityInstanceId } });
  };
  const points = {
    3: isLadderDue(turn, COOKBOOK, TREASURE, FLOWER, PROGRAM) || canUpgradeProgram(turn),
    4: player.merge.stamina >= config(turn, 'OrderMax').ParamNum,
    5: player.research.stamina >= config(turn, 'Research_energy_max').ParamNum,
    7: isLadderDue(turn, SOUVENIR, POSTCARD) || isBackFromTravel(turn),
    9: isMailWaiting(turn),
    10: isLetterWaiting(turn),
    11: player.letterIsNew,
    13: isVideoStepDue(turn, AccumulativeRewardType.TODAY),
    14: freeBuffs(turn).some((buff) => isOpen(turn, turn.row('Buff', buff).FuncOpenId)),
    [REBATE]: isRebateDue(turn) || isVideoStepDue(turn, AccumulativeRewardType.FOREVER),
    18: dueDailyTask(turn),
    19: dueAchievement(turn),
    1101: isNoticeNew(turn, 1),
    1102: isNoticeNew(turn, 2),
    1103: isNoticeNew(turn, 3),
    10001: isTaskDone(ActivityId.NewYear),
    10002: hasFreeGoods(turn, ActivityId.NewYear),
    10003: hasOpenSignDay(turn),
    10004: !turn.today.of('eventWheel'),
    10005: hasDuePicture(turn),
    10006: isPassLevelDue(ActivityId.Sakura),
    10007: isTaskDone(ActivityId.Sakura),
    10008: hasFreeGoods(turn, ActivityId.Sakura),
    10009: club.rookie,
    10010: club.sign,
    10011: club.task,
    10012: club.login,
    20101: hasFreeRun(turn),
    20102: isPassLevelDue(ActivityId.Summer),
    20103: hasFreeGoods(turn, ActivityId.Summer),
    20104: isTaskDone(ActivityId.Summer),
    21000: isPassDue(turn),
    90001: isSelectionDue(turn),
  };
  // An event has no page while another has its season.
  const { [runningEvent(turn)]: _, ...resting } = EVENT_POINTS;
  const hidden = Object.values(resting).flat();
  const isShown = (key: number) =>
    !hidden.includes(key) && !turn.today.of('seen', key) && (!(key in FUNCTIONS) || isOpen(turn, FUNCTIONS[key]!));
  return Object.fromEntries(Object.entries(points).map(([key, isOn]) => [key, isOn && isShown(Number(key))]));
}

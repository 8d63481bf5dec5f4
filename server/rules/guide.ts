import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { fields, integer, text, whole } from '../shapes';
import { beginTask, overdueGuest } from './main-task';
import { grant } from './rewards';

/** Tutorials that a role can have a record of: enough for every key the game knows. */
const MOST_RECORDS = 500;

/** The opening tutorial, the records of all others, and the chain of main tasks. */
export const guideRoutes: Routes = {
  '/user/guide': act({ step: whole }, ({ player }, { step }) => {
    player.guideStep = Math.max(player.guideStep, step);
    return { step: player.guideStep };
  }),

  '/user/getGuideRec': ask({}, ({ player }) => ({ records: player.guideRecords })),

  '/user/setGuideRec': act({ record: fields({ key: text, value: integer }) }, ({ player }, { record }) => {
    player.guideRecords = [...player.guideRecords.filter(({ key }) => key !== record.key), record];
    demand(player.guideRecords.length <= MOST_RECORDS);
    return {};
  }),

  '/task/reward': act({ taskId: whole }, (turn, { taskId }) => {
    const { mainTask } = turn.player;
    const { id, status } = mainTask;
    // The answer to the claim has been lost: nobody is paid twice, but the game must hear of the next task.
    if (taskId > 0 && taskId < id) return { taskInfo: mainTask };
    demand(taskId === id);
    demand(status === 1, Code.GOAL);
    const { NextTaskId, Rewards } = turn.row('Task', id);
    demand(NextTaskId !== id, Code.TOP_LEVEL);
    grant(turn, [...Rewards, ...overdueGuest(turn)]);
    beginTask(turn, NextTaskId);
    return {};
  }),
};

import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { fields, integer, name, whole } from '../shapes';
import { beginTask, overdueGuest } from './main-task';
import { grant } from './rewards';

/** Far more than there are tutorials. Beyond that, the record that was written longest ago makes way. */
const MOST_RECORDS = 500;

/** The opening tutorial, the records of all others, and the chain of main tasks. */
export const guideRoutes: Routes = {
  '/user/guide': act({ step: whole }, ({ player }, { step }) => {
    player.guideStep = Math.max(player.guideStep, step);
    return { step: player.guideStep };
  }),

  '/user/getGuideRec': ask({}, ({ player }) => ({ records: player.guideRecords })),

  '/user/setGuideRec': act({ record: fields({ key: name, value: integer }) }, ({ player }, { record }) => {
    const others = player.guideRecords.filter(({ key }) => key !== record.key);
    player.guideRecords = [...others, record].slice(-MOST_RECORDS);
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

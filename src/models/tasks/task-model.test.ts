/*
 * Plays the main task through a logged-in game: buying, claiming, walking through the whole table
 * and reaching its end. The replies of the test server, or replies made up here, change the model,
 * and the tests read the result from it. The last test builds daily tasks and reward steps
 * directly, without the model.
 */
import { heard, logIn, receive } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { EventType, ItemId, NetHttpApi, TaskConditionType } from '@/game/common/vocabulary';
import { DailyRewardInfo } from './daily-reward-info';
import { DailyTaskInfo } from './daily-task-info';
import { TaskModel } from './task-model';

const task = () => GameSystem.get(TaskModel).currentTaskInfo!;

test('a task moves with what the player does, and its reward brings the next one', async () => {
  const { net } = await logIn();
  const updates = heard(EventType.TASK_UPDATE);
  expect([task().id, task().isFinished(), task().getTaskMaxProgress()]).toEqual([1, false, 1]);
  // Fails on a placeholder left unfilled, an untranslated key, or the empty text that stands for a
  // missing row.
  expect(task().getTaskDescription()).not.toMatch(/[{}]|KEY_|^$/);
  await net.reqPurchaseOfFurniture([{ id: 13, level: 1, inUse: true, unlock: true }]);
  expect([task().isFinished(), task().isFinalTask()]).toEqual([true, false]);
  await net.reqTaskReward(1);
  // The same object now holds task 2, so the row is checked beside the id to show that it was read
  // anew.
  expect([task().id, task().baseCfg!.ID]).toEqual([2, 2]);
  expect(updates.length).toBeGreaterThan(1);
});

test('every task says what to do and how much of it', async () => {
  await logIn();
  for (const { ID, Condition, ConditionType } of Configs.get('Task')!) {
    // The model takes taskInfo from a reply to whatever path, so the bag request merely carries
    // it.
    await receive(NetHttpApi.GET_BAG, { taskInfo: { id: ID, progress: 0, status: 0 } });
    expect(task().getTaskDescription(), `task ${ID}`).not.toMatch(/[{}]|KEY_|^$/);
    const isOnce = [TaskConditionType.UNLOCK_FURNITURE, TaskConditionType.RESTAURANT_UPGRADE].includes(ConditionType);
    expect(task().getTaskMaxProgress()).toBe(isOnce ? 1 : Condition.at(-1));
  }
});

test('after the last task there is none', async () => {
  await logIn();
  // Listening starts after login, so the event of entering the game is not counted.
  const updates = heard(EventType.TASK_UPDATE);
  // Null puts the model on the last row as finished and emits nothing, hence the empty list below.
  GameSystem.get(TaskModel).update(null);
  expect([task().id, task().isFinalTask(), updates]).toEqual([Configs.getLength('Task'), true, []]);
});

test('daily tasks bring more gems to some players', async () => {
  await logIn();
  const rowWith = (item: ItemId) => Configs.get('DailyTasks')!.find(({ Rewards }) => Rewards[0]![1] === item)!;
  const amount = (item: ItemId) =>
    new DailyTaskInfo({ id: rowWith(item).ID, progress: 0, status: 0 }, 5, 7).getRewardAmount();
  expect(amount(ItemId.GEM)).toBe(rowWith(ItemId.GEM).Rewards[0]![2] + 5);
  const { ID, Num } = Configs.get('AccumulatedRewards')![0]!;
  const step = new DailyRewardInfo(ID, Num - 1);
  const states = [step.status];
  // One short of Num gives 0. With Num reached, a claimed id of 0 gives 1, and the step's own id
  // gives 2.
  for (const claimed of [0, ID]) {
    step.updateStatus(claimed, Num);
    states.push(step.status);
  }
  expect(states).toEqual([0, 1, 2]);
});

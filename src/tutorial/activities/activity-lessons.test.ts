import { game } from '@engine/game';
import { followUntil, startLesson } from '@test/fixtures/tutorial';
import { expect, test } from 'vitest';
import { GuideStepId, UIName } from '@/game/common/vocabulary';
import { GuideModel } from '@/models/guide/guide-model';
import { TutorialManager } from '@/services/tutorial-manager';

const isRunning = () => TutorialManager.getInstance().isRunningTutorial();
const isKnown = (lesson: keyof typeof GuideStepId) =>
  Zorv.modelManager.getModel(GuideModel)!.isGuideDone(GuideStepId[lesson]);

test.each(['LUCKY_GAME', 'MIX_GAME', 'COLLECTIBLE', 'BBQ', 'GARDEN_ENTER', 'GARDEN_PET_ADOPT'] as const)(
  'whoever taps what %s points at gets to its end',
  async (lesson) => {
    await startLesson(lesson, 12);
    await followUntil(() => !isRunning());
    expect(isKnown(lesson)).toBe(true);
    await game.run(1);
  },
);

test('who has come to the garden has planted, watered, harvested and sold, and knows the vases, before he is left alone', async () => {
  await startLesson('GARDEN_ENTER', 5);
  await followUntil(() => !isRunning());
  const lessons = ['PLANT', 'SPEED_UP', 'GAIN', 'COUNTER_ORDER', 'MIX_FLOWER', 'WISH_POOL'] as const;
  expect(lessons.filter((lesson) => !isKnown(`GARDEN_${lesson}`))).toEqual([]);
});

test('whoever taps the shelf that is pointed at hears more, and is led to the rules', async () => {
  await startLesson('COLLECTIBLE', 12);
  await followUntil(() => Zorv.uiManager.isOpen(UIName.PERFORM_INSTRUCTIONS), 30);
});

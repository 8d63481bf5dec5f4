import { game } from '@engine/game';
import { expect, test } from 'vitest';
import { GuideStepId } from '@/game/common/vocabulary';
import { GuideModel } from '@/models/guide/guide-model';
import { TutorialManager } from '@/services/tutorial-manager';
import { followUntil, startLesson } from '../../../test/fixtures/tutorial';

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

/*
 * Maps the two guide keys of the opening to their steps, with loaders that import each class when
 * called; the last NEWBIE step finishes with GuideKey.ORDER, the key of the second entry.
 */
import { GuideKey, GuideStepId } from '@/game/common/vocabulary';
import type { Tutorials } from '@/services/tutorial-manager';

export default {
  [GuideKey.NEWBIE]: {
    steps: [
      [GuideStepId.START_GAME_0, async () => (await import('./tutorial-start-game-step0')).TutorialStartGameStep0],
      [GuideStepId.START_GAME_1, async () => (await import('./tutorial-start-game-step1')).TutorialStartGameStep1],
      [GuideStepId.START_GAME_2, async () => (await import('./tutorial-start-game-step2')).TutorialStartGameStep2],
    ],
  },
  [GuideKey.ORDER]: {
    steps: [[GuideStepId.ORDER, async () => (await import('./tutorial-order-and-cooking')).TutorialOrderAndCooking]],
  },
} satisfies Tutorials;

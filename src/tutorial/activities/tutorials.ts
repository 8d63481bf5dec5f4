/*
 * Ties each guide key to the function it belongs to and to its steps. A step has a loader, so the
 * code of a lesson is imported only when that is called, while the table itself stays small.
 */
import { FuncId, GuideKey, GuideStepId } from '@/game/common/vocabulary';
import type { Tutorials } from '@/services/tutorial-manager';

export default {
  [GuideKey.LUCKY_GAME]: {
    func: FuncId.LUCKY_GAME,
    steps: [[GuideStepId.LUCKY_GAME, async () => (await import('./tutorial-lucky-game')).TutorialLuckyGame]],
  },
  [GuideKey.MIX_GAME]: {
    func: FuncId.MIX_GAME,
    steps: [[GuideStepId.MIX_GAME, async () => (await import('./tutorial-mix-game')).TutorialMixGame]],
  },
  [GuideKey.COLLECTIBLE]: {
    func: FuncId.COLLECT,
    steps: [[GuideStepId.COLLECTIBLE, async () => (await import('./tutorial-collectible')).TutorialCollectible]],
  },
  [GuideKey.BBQ]: {
    func: FuncId.BBQ,
    steps: [[GuideStepId.BBQ, async () => (await import('./tutorial-bbq')).TutorialBBQ]],
  },
} satisfies Tutorials;

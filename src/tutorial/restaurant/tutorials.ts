/*
 * Lists tutorials of the restaurant by guide key, each with its steps and, except for
 * `DINER_FAVOR`, a function id. A step is a pair of its id and a loader. The loader imports the
 * module of the step only when it is called, so the table itself pulls in none of their code.
 */
import { FuncId, GuideKey, GuideStepId } from '@/game/common/vocabulary';
import type { Tutorials } from '@/services/tutorial-manager';

/**
 * Saved records carry the id that a step's class hands to its base constructor, so the id in the
 * row has to agree with it, as `DINER_FAVOR` does in `TutorialDinerFavor`. `satisfies` checks the
 * rows against `Tutorials` without widening their type.
 */
export default {
  [GuideKey.BUFF_1]: {
    func: FuncId.BUFF_SOLICIT_DINER,
    steps: [[GuideStepId.BUFF_1, async () => (await import('./tutorial-buffs')).TutorialBuff1]],
  },
  [GuideKey.BUFF_2]: {
    func: FuncId.BUFF_STAFF_SPEED_UP,
    steps: [[GuideStepId.BUFF_2, async () => (await import('./tutorial-buffs')).TutorialBuff2]],
  },
  [GuideKey.COOKBOOK_STUDY]: {
    func: FuncId.STUDY,
    steps: [
      [GuideStepId.COOKBOOK_STUDY, async () => (await import('./tutorial-cookbook-study')).TutorialCookbookStudy],
    ],
  },
  [GuideKey.COOKBOOK_UPGRADE]: {
    func: FuncId.DISH,
    steps: [
      [GuideStepId.COOKBOOK_UPGRADE, async () => (await import('./tutorial-cookbook-upgrade')).TutorialCookbookUpgrade],
    ],
  },
  [GuideKey.DINER_FAVOR]: {
    steps: [[GuideStepId.DINER_FAVOR, async () => (await import('./tutorial-diner-favor')).TutorialDinerFavor]],
  },
  [GuideKey.HIRE_WAITER]: {
    func: FuncId.STAFF,
    steps: [[GuideStepId.HIRE_WAITER, async () => (await import('./tutorial-hire-waiter')).TutorialHireWaiter]],
  },
  [GuideKey.INSPIRATION]: {
    func: FuncId.INSPIRATION,
    steps: [[GuideStepId.INSPIRATION, async () => (await import('./tutorial-inspiration')).TutorialInspiration]],
  },
  [GuideKey.RESUME_REFRESH]: {
    func: FuncId.RESUME_REFRESH,
    steps: [
      [GuideStepId.RESUME_REFRESH, async () => (await import('./tutorial-rusume-refresh')).TutorialRusumeRefresh],
    ],
  },
  [GuideKey.STAFF_UPGRADE]: {
    func: FuncId.STAFF,
    steps: [[GuideStepId.STAFF_UPGRADE, async () => (await import('./tutorial-staff-upgrade')).TutorialStaffUpgrade]],
  },
} satisfies Tutorials;

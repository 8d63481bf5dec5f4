/*
 * Maps each garden guide key to a func id and its steps, a step being a step id paired with a
 * loader for its class. A loader imports its module when it is called, so the lesson code is
 * fetched on demand and not together with this table. `satisfies` checks the shape against
 * Tutorials while the literal keeps its own, narrower type.
 */
import { FuncId, GuideKey, GuideStepId } from '@/game/common/vocabulary';
import type { Tutorials } from '@/services/tutorial-manager';

/**
 * Three steps load from each of these two modules; a repeated import() resolves to the same
 * module, so calling it per step costs nothing extra.
 */
const plots = () => import('./tutorial-plots');
const errands = () => import('./tutorial-errands');
/**
 * Shared by the entries except the pet adoption, which is tied to FuncId.GARDEN_MAP.
 */
const func = FuncId.GARDEN;

export default {
  [GuideKey.GARDEN_ENTER]: {
    func,
    steps: [[GuideStepId.GARDEN_ENTER, async () => (await import('./tutorial-enter-garden')).TutorialEnterGarden]],
  },
  [GuideKey.GARDEN_PLANT]: {
    func,
    steps: [[GuideStepId.GARDEN_PLANT, async () => (await plots()).TutorialGardenPlant]],
  },
  [GuideKey.GARDEN_SPEED_UP]: {
    func,
    steps: [[GuideStepId.GARDEN_SPEED_UP, async () => (await plots()).TutorialGardenSpeedUp]],
  },
  [GuideKey.GARDEN_GAIN]: {
    func,
    steps: [[GuideStepId.GARDEN_GAIN, async () => (await plots()).TutorialGardenGain]],
  },
  [GuideKey.GARDEN_COUNTER_ORDER]: {
    func,
    steps: [[GuideStepId.GARDEN_COUNTER_ORDER, async () => (await errands()).TutorialGardenCounterOrder]],
  },
  [GuideKey.GARDEN_MIX_FLOWER]: {
    func,
    steps: [[GuideStepId.GARDEN_MIX_FLOWER, async () => (await errands()).TutorialGardenMixFlower]],
  },
  [GuideKey.GARDEN_WISH_POOL]: {
    func,
    steps: [[GuideStepId.GARDEN_WISH_POOL, async () => (await errands()).TutorialGardenWishPool]],
  },
  [GuideKey.GARDEN_BREED]: {
    func,
    steps: [[GuideStepId.GARDEN_BREED, async () => (await import('./tutorial-garden-breed')).TutorialGardenBreed]],
  },
  [GuideKey.GARDEN_COURT_ORDER]: {
    func,
    steps: [
      [
        GuideStepId.GARDEN_COURT_ORDER,
        async () => (await import('./tutorial-garden-court-order')).TutorialGardenCourtOrder,
      ],
    ],
  },
  [GuideKey.GARDEN_PET_ADOPT]: {
    func: FuncId.GARDEN_MAP,
    steps: [
      [GuideStepId.GARDEN_PET_ADOPT, async () => (await import('./tutorial-garden-pet-adopt')).TutorialGardenPetAdopt],
    ],
  },
} satisfies Tutorials;

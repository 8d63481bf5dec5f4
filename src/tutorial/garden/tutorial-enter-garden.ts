import { GuideKey, GuideStepId, RoomType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { TutorialStep } from '@/tutorial/tutorial-step';

const RECORD = 'GuideEnterGarden';

/** The way to the garden. */
export class TutorialEnterGarden extends TutorialStep {
  constructor() {
    super(GuideStepId.GARDEN_ENTER);
  }

  /** Whoever is there already goes on with the next lesson as if he had just come. */
  async execute() {
    if (this.hasGameMap(RoomType.GARDEN)) {
      this.forceNextStep(RECORD);
      await NetRequest.getInstance().reqGetGardenInfo();
      return;
    }
    await this.talk(16063, true);
    await this.goTo(RoomType.GARDEN, { saves: RECORD });
    this.finish(GuideKey.GARDEN_PLANT);
  }
}

import { GuideKey, GuideStepId, RoomType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { TutorialStep } from '@/tutorial/tutorial-step';

const RECORD = 'GuideEnterGarden';

/** The way to the garden. */
export class TutorialEnterGarden extends TutorialStep {
  constructor() {
    super(GuideStepId.GARDEN_ENTER);
  }

  /** Players who are in the garden already go straight on to the next lesson. */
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

/*
 * Talks and leads the player to the barbecue, or moves on at once, under the same record, where
 * that map is there already.
 */
import { GuideStepId, RoomType } from '@/game/common/vocabulary';
import { TutorialStep } from '@/tutorial/tutorial-step';

const RECORD = 'GuideEnterBBQ';

/** The way to the barbecue. */
export class TutorialBBQ extends TutorialStep {
  constructor() {
    super(GuideStepId.BBQ);
  }

  async execute() {
    if (this.hasGameMap(RoomType.BBQ)) {
      this.forceNextStep(RECORD);
      return;
    }
    await this.talk(10025, true);
    await this.goTo(RoomType.BBQ, { saves: RECORD });
    this.finish();
  }
}

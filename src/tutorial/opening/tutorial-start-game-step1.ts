/*
 * Introduces the first chef and then the first dish, leaving out either one that its model does
 * not know. The scenes run strictly one after the other: each window is opened and then waited for
 * until it is closed. Only at the end is the next step requested and the kitchen staff created.
 */
import { GuideStepId, RoomType, UIName } from '@/game/common/vocabulary';
import { DishModel } from '@/models/dishes/dish-model';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { TutorialStep } from '@/tutorial/tutorial-step';
import { ActorManager } from '@/world/actors/actor-manager';

const CHEF = 1001;
const DISH = 56;
/** In front of the truck, where the chef is easy to see. */
const STAGE = { x: 0, y: -200 };
const SECONDS_TO_READ = 2;

/** The first chef comes, with the first dish. */
export class TutorialStartGameStep1 extends TutorialStep {
  constructor() {
    super(GuideStepId.START_GAME_1);
  }

  async execute() {
    await this.talk(10006);
    const chef = this.getSystem(StaffModel).getStaffById(CHEF);
    if (chef) await this.introduce(chef);
    const dish = this.getSystem(DishModel).getDishById(DISH);
    if (dish) {
      void Zorv.audioManager.playOneShot('yanfajiemian');
      await this.openUI(UIName.RESEARCH_FINISH, dish);
      await this.until(() => !Zorv.uiManager.isOpen(UIName.RESEARCH_FINISH));
    }
    // Comes before the staff are created, so a slow or failing creation does not keep the player
    // in this step.
    this.forceNextStep();
    await this.getSystem(ActorManager).createStaffs(RoomType.KITCHEN);
  }

  /** The chef says hello and goes to work. */
  private async introduce(chef: StaffData) {
    // Without an actor the greeting is left out, but the dialogue and the staff window still
    // follow.
    const actor = await this.getSystem(ActorManager).createStaffOne(chef);
    if (actor) {
      actor.node.position = STAGE;
      this.lookAt(actor.node);
      await this.lockScreen(1);
      actor.speak('KEY_NEW_GUIDE_7');
      await this.lockScreen(SECONDS_TO_READ);
    }
    await this.talk(10008);
    await this.openUI(UIName.STAFF_NEW, chef, null, false);
    await this.until(() => !Zorv.uiManager.isOpen(UIName.STAFF_NEW));
  }
}

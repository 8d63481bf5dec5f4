/*
 * Teaches the player to invent a dish: after a dialogue it points at the research button in the
 * restaurant, and once the research window shows, at the upgrade button there. Closing that window
 * finishes the lesson, whether or not a dish has been invented.
 */
import { UIManager } from '@/framework/ui/ui-manager';
import { GuideStepId, UIName } from '@/game/common/vocabulary';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import type { UIResearchWindow } from '@/ui/research/ui-research-window';

/** The first dish that the player invents. */
export class TutorialCookbookStudy extends TutorialStep {
  constructor() {
    super(GuideStepId.COOKBOOK_STUDY);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.RESEARCH, handler: this.pointAtStudy },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.RESEARCH, handler: () => this.finish() },
    ];
  }

  async execute() {
    await this.talk(15011, true);
    const hint = { talk: 15013, saves: 'GuideCookbookStudy' };
    await this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.btnResearch, hint);
  }

  /** The way to more ingredients would only distract. */
  private pointAtStudy() {
    void this.pointAt(UIName.RESEARCH, ({ btnUpgrade, btnKitchenFoodGet }: UIResearchWindow) => {
      // Hidden within the finder, where the window's parts are at hand; setting it again on a
      // further call changes nothing.
      btnKitchenFoodGet.visible = false;
      return btnUpgrade;
    });
  }
}

/*
 * Leads from a button on the main screen to the shelves and explains them. The first part ends at
 * the button; the window events carry the rest, with the tour starting when the shelves are shown.
 * Closing them ends the lesson, even in the middle of the tour.
 */
import { UIManager } from '@/framework/ui/ui-manager';
import { GuideStepId, UIName } from '@/game/common/vocabulary';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UICollectibleWindow } from '@/ui/collectibles/ui-collectible-window';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';

/** What stands on the shelves strengthens the restaurant. */
export class TutorialCollectible extends TutorialStep {
  constructor() {
    super(GuideStepId.COLLECTIBLE);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.COLLECTIBLE, handler: this.showAround },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.COLLECTIBLE, handler: () => this.finish() },
    ];
  }

  async execute() {
    await this.talk(16093, true);
    const hint = { saves: 'GuideCollectble' };
    await this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.wayTo(main.btnCollectble), hint);
  }

  private async showAround() {
    await this.talk(16094);
    await this.pointAtArea(UIName.COLLECTIBLE, (shelf: UICollectibleWindow) => shelf.guideRect);
    await this.talk(16095);
    // A tap here does not finish anything yet: the lesson goes on until the window of the shelves
    // is closed.
    await this.pointAt(UIName.COLLECTIBLE, (shelf: UICollectibleWindow) => shelf.btnGameTips);
  }
}

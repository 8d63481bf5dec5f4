/*
 * Leads the player from the main screen through the cookbook to the upgrade of a dish. `execute`
 * talks and gives the first hint; from there the windows that open call the handlers that give the
 * next ones. When the finish window closes, the step says its last words, ends, and names the
 * inspiration tutorial as the one that follows.
 */
import { UIManager } from '@/framework/ui/ui-manager';
import { GuideKey, GuideStepId, UIName } from '@/game/common/vocabulary';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIDishWindow } from '@/ui/dishes/cookbook/ui-dish-window';
import type { UIDishDetailsWindow } from '@/ui/dishes/details/ui-dish-details-window';
import type { UIDishUpgradeFinishWindow } from '@/ui/dishes/details/ui-dish-upgrade-finish-window';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';

const SECONDS_TO_OPEN = 0.5;

/** Inspiration makes a dish better. */
export class TutorialCookbookUpgrade extends TutorialStep {
  constructor() {
    super(GuideStepId.COOKBOOK_UPGRADE);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.DISH, handler: this.pointAtDish },
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.DISH_DETAILS, handler: this.pointAtButton },
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.DISH_UPGRADE_FINISH, handler: this.pointAtConfirm },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.DISH_UPGRADE_FINISH, handler: this.sayGoodbye },
    ];
  }

  async execute() {
    await this.talk(16030, true);
    // Recorded once the hint is on the screen, not when the dish has been upgraded.
    const hint = { saves: 'GuideCookbookUpgrade' };
    await this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.btnCookBook, hint);
  }

  /** The first tap on a new dish only takes the gems that wait there. */
  private async pointAtDish() {
    // While the details stay closed half a second after a tap, the same dish is pointed at again.
    // If the cookbook gives no dish, `pointAt` never resolves and the loop rests there.
    while (!Zorv.uiManager.isOpen(UIName.DISH_DETAILS)) {
      await this.pointAt(UIName.DISH, (cookbook: UIDishWindow) => cookbook.getFirstDishItem(), { talk: 16034 });
      await this.pause(SECONDS_TO_OPEN);
    }
  }

  private pointAtButton() {
    void this.pointAt(UIName.DISH_DETAILS, (details: UIDishDetailsWindow) => details.btnUpgrade);
  }

  private pointAtConfirm() {
    const findButton = (finish: UIDishUpgradeFinishWindow) => finish.btnConfirm;
    void this.pointAt(UIName.DISH_UPGRADE_FINISH, findButton, { pause: 1.5 });
  }

  private async sayGoodbye() {
    await this.talk(16035);
    // The tutorial named next points at the world, where a hint waits until no other window is
    // open.
    Zorv.uiManager.closeAll();
    this.finish(GuideKey.INSPIRATION);
  }
}

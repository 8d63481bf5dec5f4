/*
 * Leads from the main screen to one guest in the diner window and ends after rewards have been
 * closed there. `execute` gives the first hint, and the two window events do the rest.
 */
import { UIManager } from '@/framework/ui/ui-manager';
import { GuideStepId, UIName } from '@/game/common/vocabulary';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIDinerWindow } from '@/ui/diners/ui-diner-window';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';

const FIRST_GUEST = 20;

/** Guests who are fond of the restaurant bring presents. */
export class TutorialDinerFavor extends TutorialStep {
  constructor() {
    super(GuideStepId.DINER_FAVOR);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.DINER, handler: this.pointAtGuest },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.REWARDS, handler: this.sayGoodbye },
    ];
  }

  async execute() {
    const hint = { talk: 16006, saves: 'GuideDinerFavor' };
    await this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.btnCustomer, hint);
  }

  private pointAtGuest() {
    // Called only after the half second has passed. If the window gives nothing for id 20, no hint
    // appears.
    const findGuest = (guests: UIDinerWindow) => guests.getDinerItemById(FIRST_GUEST);
    void this.pointAt(UIName.DINER, findGuest, { pause: 0.5 });
  }

  /** Rewards of something else may be closed before, or make room for the next ones. */
  private async sayGoodbye() {
    // If another rewards window is on top after one has closed, the check fails and the step waits
    // for the next closing.
    if (!this.isInFront(UIName.DINER)) return;
    await this.talk(16007);
    this.finish();
  }
}

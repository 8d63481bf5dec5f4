/*
 * Leads from the wishing pool in the kitchen to its quick scoop and, if possible, to its
 * enlargement. The first hint stands in the world; windows that open or close bring the others.
 * The end comes either after the rewards, when no upgrade is on offer, or when the upgrade window
 * closes. Both ways go through `sayGoodbye`, which names the cookbook upgrade as the next
 * tutorial.
 */
import { UIManager } from '@/framework/ui/ui-manager';
import { EntityType, FurnitureId, GuideKey, GuideStepId, UIName } from '@/game/common/vocabulary';
import { InspirationModel } from '@/models/dishes/inspiration-model';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIDishInspirationUpgradeWindow } from '@/ui/dishes/inspiration/ui-dish-inspiration-upgrade-window';
import type { UIDishInspirationWindow } from '@/ui/dishes/inspiration/ui-dish-inspiration-window';
import type { UIDishQuickReturnsWindow } from '@/ui/dishes/inspiration/ui-dish-quick-returns-window';

const { DISH_INSPIRATION, DISH_INSPIRATION_QUICKRETURNS, DISH_INSPIRATION_UPGRADE, REWARDS } = UIName;

/** Ideas come from the wishing pool, which can be scooped at once and be made larger. */
export class TutorialInspiration extends TutorialStep {
  constructor() {
    super(GuideStepId.INSPIRATION);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: DISH_INSPIRATION, handler: this.pointAtQuickReturns },
      { eventType: UIManager.EVENT_SHOW, uiName: DISH_INSPIRATION_QUICKRETURNS, handler: this.pointAtDraw },
      { eventType: UIManager.EVENT_CLOSE, uiName: REWARDS, handler: this.pointAtUpgrade },
      { eventType: UIManager.EVENT_SHOW, uiName: DISH_INSPIRATION_UPGRADE, handler: this.pointAtUpgradeButton },
      { eventType: UIManager.EVENT_CLOSE, uiName: DISH_INSPIRATION_UPGRADE, handler: this.sayGoodbye },
    ];
  }

  async execute() {
    // Without a pool `pointAtWorld` shows nothing and saves no record, but the window handlers
    // still answer.
    const pool = Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, FurnitureId.WISH_POOL);
    await this.pointAtWorld(pool?.node, { talk: 16039, saves: 'GuideInspiration' });
  }

  private async pointAtQuickReturns() {
    await this.talk(16040);
    // Dialogue 16040 is heard once and has to end first; 16041 belongs to the mask and comes with
    // the hint each time.
    await this.pointAt(DISH_INSPIRATION, (pool: UIDishInspirationWindow) => pool.btnFast, { talk: 16041 });
  }

  private pointAtDraw() {
    const findButton = (returns: UIDishQuickReturnsWindow) => returns.btnDraw;
    void this.pointAt(DISH_INSPIRATION_QUICKRETURNS, findButton, { talk: 16042 });
  }

  /**
   * Other rewards may be closed before, also by the tap on the way to the quick scoop. The pool gets larger only once enough has been
   * scooped.
   */
  private async pointAtUpgrade() {
    if (!this.isInFront(DISH_INSPIRATION)) return;
    await this.talk(16043);
    // Otherwise the closing of the upgrade window ends the step. Here nothing points the way to
    // that window, so the farewell is called directly.
    if (!this.getSystem(InspirationModel).upgradeRed) return this.sayGoodbye();
    await this.pointAt(DISH_INSPIRATION, (pool: UIDishInspirationWindow) => pool.btnUpgrade, { talk: 16045 });
  }

  private pointAtUpgradeButton() {
    void this.pointAt(DISH_INSPIRATION_UPGRADE, (upgrade: UIDishInspirationUpgradeWindow) => upgrade.btnUpgrade);
  }

  /**
   * Closing the upgrade window is enough to get here, whether or not the pool was enlarged.
   */
  private async sayGoodbye() {
    await this.talk(16046);
    this.finish(GuideKey.COOKBOOK_UPGRADE);
  }
}

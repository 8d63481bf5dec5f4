/*
 * Shows the royal orders at the one gardening level that opens them, and moves on at once at
 * others. After a talk, the player is pointed to the stand in the garden. The window that is shown
 * then starts the tour of two areas and a reward.
 */
import { UIManager } from '@/framework/ui/ui-manager';
import { Configs } from '@/game/common/configs';
import { EntityType, FuncId, FurnitureId, GuideStepId, RoomType, UIName } from '@/game/common/vocabulary';
import { WishingBottleModel } from '@/models/garden/gardening-level/wishing-bottle-model';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIGardenCourtOrderWindow } from '@/ui/garden/orders/court/ui-garden-court-order-window';

const RECORD = 'GuideGardenCourtOrder';

/** The court wishes for flowers, too. Only the level that opens its orders brings this lesson. */
export class TutorialGardenCourtOrder extends TutorialStep {
  constructor() {
    super(GuideStepId.GARDEN_COURT_ORDER);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.COURT_ORDER, handler: this.showAround },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.COURT_ORDER, handler: () => this.finish() },
    ];
  }

  async execute() {
    const level = this.getSystem(WishingBottleModel).getCurrentGardeningLevel();
    // The levels must be equal; a higher one is not enough. If the configuration says 3, a player
    // at 3 gets the lesson, while one at 2 or at 4 is passed on with the record.
    if (level !== Configs.get('FuncConfig', FuncId.COURT_ORDER)!.GardenLevel) {
      this.forceNextStep(RECORD);
      return;
    }
    await this.lockScreen(0.5);
    await this.talk(16115, true);
    const stand = Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, FurnitureId.COURT_ORDER);
    // The opening part ends with the stand. Only the window that is shown afterwards calls the
    // tour.
    await this.pointAtWorld(stand?.node, { saves: RECORD }, RoomType.GARDEN);
  }

  private async showAround() {
    const { COURT_ORDER } = UIName;
    await this.pointAtArea(COURT_ORDER, (court: UIGardenCourtOrderWindow) => court.guideRect1, { talk: 16120 });
    await this.pointAtArea(COURT_ORDER, (court: UIGardenCourtOrderWindow) => court.guideRect2, { talk: 16121 });
    await this.pointAt(COURT_ORDER, (court: UIGardenCourtOrderWindow) => court.reward, { talk: 16121 });
    await this.talk(16123);
    // The lesson ends after the last word or when the window is closed, whichever comes first.
    this.finish();
  }
}

import { UIManager } from '@/framework/ui/ui-manager';
import { GuideStepId, UIName } from '@/game/common/vocabulary';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIGardenGrowingWindow } from '@/ui/garden/growing-room/ui-garden-growing-window';

const FIRST_NEW_FLOWER = 3;

/** A new flower grows from a few materials. It takes its time, and the last word waits for it. */
export class TutorialGardenBreed extends TutorialStep {
  private isShown = false;
  private isReleased = false;

  constructor() {
    super(GuideStepId.GARDEN_BREED);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.GARDEN_GROWING, handler: this.showAround },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.GARDEN_GROWING, handler: this.release },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.GARDEN_GROWFINISHED, handler: this.sayGoodbye },
    ];
  }

  /** The lesson before has led to the growing room. */
  execute() {}

  private async showAround() {
    if (this.isShown) return;
    this.isShown = true;
    await this.talk(16100);
    const findFlower = (room: UIGardenGrowingWindow) => room.getGrowingItemById(FIRST_NEW_FLOWER);
    await this.pointAt(UIName.GARDEN_GROWING, findFlower, { talk: 16102, saves: 'GuideGardenBreed', pause: 0.1 });
    await this.pointAtArea(UIName.GARDEN_GROWING, (room: UIGardenGrowingWindow) => room.guideRect, { talk: 16103 });
    // Without the materials the player looks around and leaves.
    const findButton = ({ enoughCtrl, btnStart }: UIGardenGrowingWindow) => (enoughCtrl.page === 1 ? btnStart : null);
    await this.pointAt(UIName.GARDEN_GROWING, findButton, { talk: 16104 });
    this.release();
  }

  /** Other lessons need not wait for the flower. */
  private release() {
    if (this.isReleased) return;
    this.isReleased = true;
    this.completeStep();
  }

  private async sayGoodbye() {
    await this.talk(16105);
    await this.openUI(UIName.FLOWER_DRAG_GUIDE);
    this.release();
    this.onDestroy();
  }
}

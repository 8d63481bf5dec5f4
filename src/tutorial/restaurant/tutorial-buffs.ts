import { UIManager } from '@/framework/ui/ui-manager';
import { GuideStepId, UIName } from '@/game/common/vocabulary';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIBuffItem } from '@/ui/buffs/ui-buff-item';
import type { UIBuffWindow } from '@/ui/buffs/ui-buff-window';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';

interface Lesson {
  record: string;
  /** Dialogues: why there is a boost, what this one does, and a last word. */
  intro: number;
  what: number;
  farewell: number;
  /** Its place in the list. */
  index: number;
}

/** A boost for a while: where it is, and which one helps now. */
abstract class TutorialBuff extends TutorialStep {
  constructor(
    stepId: GuideStepId,
    private readonly lesson: Lesson,
  ) {
    super(stepId);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.BUFF, handler: this.pointAtBuff },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.BUFF, handler: this.sayGoodbye },
    ];
  }

  async execute() {
    const { intro, record } = this.lesson;
    await this.talk(intro, true);
    await this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.wayTo(main.btnBuff), { saves: record });
  }

  private pointAtBuff() {
    const { index, what } = this.lesson;
    const findButton = ({ list }: UIBuffWindow) => list.cellAt<UIBuffItem>(index)?.btnStart;
    void this.pointAt(UIName.BUFF, findButton, { talk: what, pause: 0.3 });
  }

  /** The player sees first what has changed in the yard. */
  private async sayGoodbye() {
    await this.closeGuideMask();
    await this.lockScreen(3);
    await this.talk(this.lesson.farewell);
    this.finish();
  }
}

export class TutorialBuff1 extends TutorialBuff {
  constructor() {
    super(GuideStepId.BUFF_1, { record: 'TutorialBuff1', intro: 15021, what: 10050, farewell: 15023, index: 0 });
  }
}

export class TutorialBuff2 extends TutorialBuff {
  constructor() {
    super(GuideStepId.BUFF_2, { record: 'TutorialBuff2', intro: 16009, what: 16011, farewell: 16012, index: 1 });
  }
}

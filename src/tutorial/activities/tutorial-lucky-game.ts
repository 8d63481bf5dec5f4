/*
 * Leads the player to the machine, to its play button and, after the rewards, out again. The
 * opening part only talks and points at the machine in the world; from there, showing and closing
 * windows call the next part.
 */
import { UIManager } from '@/framework/ui/ui-manager';
import { EntityType, FurnitureId, GuideKey, GuideStepId, UIName } from '@/game/common/vocabulary';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIGameConsoleWindow } from '@/ui/blind-box/ui-game-console-window';

/** A lucky coin makes the toy machine turn. */
export class TutorialLuckyGame extends TutorialStep {
  constructor() {
    super(GuideStepId.LUCKY_GAME);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.GAME_CONSOLE, handler: this.pointAtButton },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.GAME_CONSOLE_REWARDS, handler: this.sayGoodbye },
      {
        eventType: UIManager.EVENT_CLOSE,
        uiName: UIName.GAME_CONSOLE,
        // The farewell closes the console itself, so the usual way ends here as well as that of a
        // player who leaves early. Both go on to the same next lesson.
        handler: () => this.finish(GuideKey.DINER_FAVOR),
      },
    ];
  }

  async execute() {
    await this.talk(16001, true);
    const machine = Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, FurnitureId.GAME_CONSOLE);
    await this.pointAtWorld(machine?.node, { talk: 16002, saves: 'GuideLuckyGame' });
  }

  /** The machine takes no taps in its first second. */
  private pointAtButton() {
    const findButton = (machine: UIGameConsoleWindow) => machine.btnPlayOne;
    void this.pointAt(UIName.GAME_CONSOLE, findButton, { talk: 16003, pause: 0.7 });
  }

  private async sayGoodbye() {
    await this.talk(16004);
    await this.closeUI(UIName.GAME_CONSOLE);
  }
}

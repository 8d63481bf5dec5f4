/*
 * Leads from the main screen through the research window into the merge game, where the player
 * merges two things and serves an order. The opening part gives only the first hint, and each
 * window that is shown starts its own part. Inside the game the order is fixed: fetch two things,
 * watch the hand, finish the task, tap the button that the game hands over, then look at the
 * details.
 */
import type { Node } from '@engine/node';
import { stopTweens, tween } from '@engine/tween';
import { UIManager } from '@/framework/ui/ui-manager';
import { GuideStepId, UIName } from '@/game/common/vocabulary';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import type { UIMixGameWindow } from '@/ui/merge-game/ui-mix-game-window';
import type { UIResearchWindow } from '@/ui/research/ui-research-window';

/** Where the first two things from the farm lie. */
const [FIRST_CELL, SECOND_CELL] = [0, 1];
const HAND_HEIGHT = 60;
/** The hand stands right above the button of an order. */
const BELOW_USUAL = -140;

/** Two things of a kind, one on the other, make a better one, and orders want those. */
export class TutorialMixGame extends TutorialStep {
  /**
   * Closing the game and closing the details both lead to the farewell. This lets only the first
   * of them through.
   */
  private isLeaving = false;

  constructor() {
    super(GuideStepId.MIX_GAME);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.RESEARCH, handler: this.pointAtKitchen },
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.MIX_GAME, handler: this.play },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.MIX_GAME, handler: this.sayGoodbye },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.MIX_GAM_DETAILS, handler: this.sayGoodbye },
    ];
  }

  async execute() {
    const hint = { talk: 16020, saves: 'GuideMixGame' };
    await this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.btnResearch, hint);
  }

  private pointAtKitchen() {
    const findButton = (research: UIResearchWindow) => research.btnKitchenFoodGet;
    void this.pointAt(UIName.RESEARCH, findButton, { talk: 10022, pause: 0.35 });
  }

  private async play() {
    // One tap for each of the two things to be merged. The second hint waits for the first tap.
    for (const _ of [1, 2]) await this.pointAt(UIName.MIX_GAME, ({ btnFarm }: UIMixGameWindow) => btnFarm);
    const game = Zorv.uiManager.get(UIName.MIX_GAME) as UIMixGameWindow;
    // The callback is in place before the hand is shown, so a task that is done while the hint is
    // still being made is not missed. Further calls change nothing, since a promise keeps its
    // first value.
    const isDone = new Promise<Node>((resolve) => {
      game.onGuideTaskDone = resolve;
    });
    await this.showMerging(game);
    const button = await isDone;
    game.onGuideTaskDone = null;
    await this.handOn(() => button, BELOW_USUAL);
    await this.talk(10023);
    await this.pointAt(UIName.MIX_GAME, ({ btnDetails }: UIMixGameWindow) => btnDetails);
  }

  /** The hand draws one thing onto the other, again and again. */
  private async showMerging(game: UIMixGameWindow) {
    const [goal, start] = [FIRST_CELL, SECOND_CELL].map((cell) => game.getGridNodeWorldPosition(cell));
    const hand = goal && start && (await this.createHint(game.view.node));
    // Without both places or a hand there is no demonstration, but the lesson still waits for the
    // task.
    if (!hand) return;
    const { x, y } = game.view.node.toLocal(start);
    // Only the horizontal distance counts. From x 200 to x 80 it is -120, so the hand goes 120 to
    // the left and 120 back, half a second each way.
    const way = game.view.node.toLocal(goal).x - x;
    // A movement still running on the hand would pull against the one that starts below.
    stopTweens(hand);
    hand.position = { x, y: y + HAND_HEIGHT };
    tween(hand).by(0.5, { x: way }).by(0.5, { x: -way }).repeat();
  }

  private async sayGoodbye() {
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.destroyHint();
    await this.talk(10034);
    this.finish();
  }
}

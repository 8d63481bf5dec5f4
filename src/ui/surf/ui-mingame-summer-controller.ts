/*
 * Turns the breaks in a surf run into their next step. The run's window reports an end or a death
 * with its shells, seconds and a callback; both numbers are kept and a prompt is opened. The
 * answer then either hands the kept numbers to the server or calls back into the run. After an
 * accepted run the result window is shown before this one closes.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { ActivityMingameInfo } from '@/models/events/activity-mingame-info';
import { oneAtATime } from '@/services/one-at-a-time';
import { PromptAnswer, PromptType } from './ui-mingame-prompt-controller';

/** What follows when a surf run is left, lost or revived. */
export class UIMingameSummerController extends UIViewModel {
  mingameInfo: ActivityMingameInfo | null = null;
  /** The player has been offered a new start in this run. */
  private _isRestart = false;
  private _numberOfConch = 0;
  private _distance = 0;
  private _onRestart: (() => void) | null = null;
  private _onResume: (() => void) | null = null;
  /**
   * Set when the last hand-in got a falsy reply, so that the next one closes the window either
   * way.
   */
  private isRefused = false;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'end_game', handler: this.onEndGameClicked },
      { eventType: 'death', handler: this.onDeath },
    ];
  }

  override onShow(info: ActivityMingameInfo) {
    this.mingameInfo = info;
    this._isRestart = this.isRefused = false;
    this._numberOfConch = this._distance = 0;
    this._onRestart = this._onResume = null;
  }

  private onEndGameClicked(shells: number, seconds: number, onResume: () => void) {
    this.keep(shells, seconds);
    this._onResume = onResume;
    this.ask(PromptType.QUIT, 0);
  }

  private onDeath(shells: number, seconds: number, onRestart: () => void) {
    this.keep(shells, seconds);
    this._onRestart = onRestart;
    // A second death in the same run skips the prompt and hands the run in at once.
    if (this._isRestart) {
      void this.endGame();
      return;
    }
    this._isRestart = true;
    this.ask(PromptType.REVIVE, shells);
  }

  private keep(shells: number, seconds: number) {
    this._numberOfConch = shells;
    // Whole metres count, so 83.9 seconds become 83.
    this._distance = Math.floor(seconds);
  }

  private ask(type: PromptType, shells: number) {
    void Zorv.uiManager.show(UIName.MINGAME_PROMPT, type, shells, (answer) => {
      if (answer === PromptAnswer.END) void this.endGame();
      else if (answer === PromptAnswer.REVIVE) this._onRestart?.();
      else this._onResume?.();
    });
  }

  /** A refused run can be handed in once more; after that, nobody is kept at sea. */
  private async endGame() {
    const { funcIdInfo } = this.mingameInfo!;
    const reply = await this.once(() =>
      NetRequest.getInstance().reqActivityEndGame(funcIdInfo, this._distance, this._numberOfConch),
    );
    // Undefined leaves the window and isRefused as they were, so it does not use up the second
    // try.
    if (reply === undefined) return;
    if (reply) {
      const { itemsOfBase, itemsOfExtra, wave } = reply;
      await Zorv.uiManager.show(UIName.SUMMER_END_OF_GAME, funcIdInfo, itemsOfBase, itemsOfExtra, wave);
    }
    // isRefused still tells of the previous try here. Updating it before this line would close the
    // window on the first refusal.
    if (reply || this.isRefused) this.closeUI();
    this.isRefused = !reply;
  }
}

/*
 * Loads the letters, sorts them between two tabs and opens the one that is clicked. `letters`
 * holds those of both tabs and `infoList` what the current tab shows. Statuses change on the
 * letter objects themselves, so `showTab` must run again after a change.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { RedDotNames, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { oneAtATime } from '@/services/one-at-a-time';
import { isWaiting, type Letter, LetterStatus, rowOf } from './letter';

/** What the people of the game write: on one tab what waits, on the other what is done with. */
export class UIParcelController extends UIViewModel {
  tab = 0;
  /** Null until the server has said what has come. */
  infoList: readonly Letter[] | null = null;
  letters: readonly Letter[] = [];
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'parcel_tab_changed', handler: this.showTab },
      { eventType: 'parcel_detail', handler: this.onLetterClicked },
    ];
  }

  override async onShow() {
    this.tab = 0;
    const reply = await NetRequest.getInstance().reqGetLetterInfo();
    if (!reply) return;
    // Letters without a row in the table are dropped, which lets later code rely on `rowOf`; the
    // highest id comes first.
    this.letters = (reply.list ?? []).filter(rowOf).sort((a, b) => b.id - a.id);
    this.showTab(0);
  }

  private showTab(tab: number) {
    this.tab = tab;
    this.infoList = this.letters.filter((letter) => isWaiting(letter) === (tab === 0));
    if (!this.letters.some(isWaiting)) RedDotManager.getInstance().setStatus(RedDotNames.LETTER, false);
  }

  private async onLetterClicked(letter: Letter) {
    if (letter.readStatus === LetterStatus.UNREAD) {
      // Without a truthy reply the letter stays unread and its window shut, so it can be clicked
      // again.
      if (!(await this.once(() => NetRequest.getInstance().reqLetterRead([letter.id])))) return;
      letter.readStatus = LetterStatus.READ;
      this.refreshUnReadList();
    }
    void Zorv.uiManager.show(UIName.PARCEL_DETAIL, letter, this.refreshUnReadList);
  }

  /**
   * An arrow function, since the detail window calls it on its own and `this` must still be the
   * letter box.
   */
  private readonly refreshUnReadList = () => this.showTab(0);
}

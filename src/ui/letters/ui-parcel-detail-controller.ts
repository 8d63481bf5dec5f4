/*
 * Shows one letter and claims its gift: the 'get_letter_reward' event opens the rewards window,
 * whose callback passes a cost type to `claim`. The letter object is shared with the letter box,
 * so the status set here is what its list sees.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { UIName } from '@/game/common/vocabulary';
import { rewardOf } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { oneAtATime } from '@/services/one-at-a-time';
import { type Letter, LetterStatus, rowOf } from './letter';

/** A letter, and the gift that came with it. */
export class UIParcelDetailController extends UIViewModel {
  detail: Letter | null = null;
  private callback: (() => void) | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'get_letter_reward', handler: this.onGetLetterReward }];
  }

  /** `onTaken`: the gift is out of the letter box. */
  override onShow(letter: Letter, onTaken: () => void) {
    this.detail = letter;
    this.callback = onTaken;
  }

  private onGetLetterReward() {
    const { IsAd, LetterRewards } = rowOf(this.detail!)!;
    const doubling = IsAd ? { reportName: 'AdsDoubleLetterReward', multiple: 2, adsId: 0 } : {};
    void Zorv.uiManager.show(UIName.MULTIPLE_REWARDS, {
      itemInfo: LetterRewards.map(rewardOf),
      callback: (costType: number) => void this.claim(costType),
      ...doubling,
    });
  }

  private async claim(costType: number) {
    const letter = this.detail!;
    // Letter and view are taken before the wait, so the reply goes to those it was asked for, even
    // if the fields change meanwhile.
    const { view } = this;
    const reply = await this.once(() => NetRequest.getInstance().reqGetLetterReward(letter.id, costType));
    if (!reply) return;
    // Must come before the callback, which sorts the letters by this status.
    letter.readStatus = LetterStatus.TAKEN;
    this.callback?.();
    this.closeUI(view);
    void Utils.showRewards(reply.rewardChangeInfo);
  }
}

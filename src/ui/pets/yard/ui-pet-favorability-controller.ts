/*
 * Holds the pet and the rewards of a new favour level while the window celebrates it, with two
 * sounds at the start. The button shows the rewards and closes.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { RewardChangeInfo } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import type { PetInfo } from '@/models/pets/pet-info';

/** A pet loves the player more. The server has given the rewards already. */
export class UIPetFavorabilityController extends UIViewModel {
  petInfo: PetInfo | null = null;
  rewardChangeInfo: RewardChangeInfo | null = null;

  override listNotificationInterests() {
    return [{ eventType: 'on_btn_get_clicked', handler: this.onBtnGetClicked }];
  }

  override onShow(gain: RewardChangeInfo | undefined, pet: PetInfo) {
    this.rewardChangeInfo = gain ?? null;
    this.petInfo = pet;
    void Zorv.audioManager.playOneShot('Restaurant@UP');
    void Zorv.audioManager.playOneShot(pet.voice);
  }

  override onClose() {
    this.rewardChangeInfo = null;
  }

  private onBtnGetClicked() {
    // Comes before closing, because `onClose` drops the rewards. `petInfo` is kept there, as the
    // window's handler relies on it.
    void Utils.showRewards(this.rewardChangeInfo);
    this.closeUI();
  }
}

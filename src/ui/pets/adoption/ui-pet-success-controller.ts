/*
 * Runs the window that celebrates a pet, either a new one waiting for its name or one found after
 * hiding that brings rewards. The caller may hand over a claim function, which is called with the
 * way of paying: free, video or gems. Closing clears the state, and the bag is watched meanwhile
 * to keep the price of doubling up to date.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { CostType } from '@/game/common/cost-type';
import type { Allowance } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import { type RewardRecord, rewardOf } from '@/game/items/reward-record';
import { NetRequest } from '@/game/net/net-request';
import { BagModel } from '@/models/bag/bag-model';
import type { PetInfo } from '@/models/pets/pet-info';
import { PetModel } from '@/models/pets/pet-model';
import { AdsUtility } from '@/services/ads-utility';
import { canPayGems } from '@/services/can-pay-gems';
import { oneAtATime } from '@/services/one-at-a-time';
import { doublingCost } from '@/ui/pets/doubling-cost';
import { isShortEnough } from '@/ui/pets/pet-name';

export enum PetSuccess {
  /** The pet is new and gets its name. */
  NAMING = 0,
  /** The pet was found after hiding, and brings something. */
  FOUND = 1,
}

export class UIPetSuccessController extends UIViewModel {
  petInfo: PetInfo | null = null;
  typeCtrl = PetSuccess.NAMING;
  rewards: readonly RewardRecord[] = [];
  petGameCost: Allowance | null = null;
  /**
   * Holds the caller's function until it is used or the window closes; claimAndClose takes it out,
   * so one opening claims through it once.
   */
  private claim: ((costType: number) => void) | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'on_btn_confirm', handler: this.onBtnConfirmClicked },
      { eventType: 'get_rewards', handler: this.onBtnGetClicked },
      { eventType: 'ad_get', handler: this.onBtnAdGetClicked },
      { eventType: 'gem_get', handler: this.onBtnGemGetClicked },
    ];
  }

  /** `claim`: asks for what the pet has found, paid for in this way. */
  override onShow(petId: number, type = PetSuccess.NAMING, claim?: (costType: number) => void) {
    this.typeCtrl = type;
    this.claim = claim ?? null;
    this.petInfo = Zorv.modelManager.getModel(PetModel)!.getPetById(petId) ?? null;
    this.rewards = (this.petInfo?.levelCfg?.PetReward ?? []).map(rewardOf);
    // Comes after petInfo is set, because the handler for the bag's items does nothing without a
    // pet.
    this.watch(Zorv.modelManager.getModel(BagModel));
    void Zorv.audioManager.playOneShot('Revelopment@Success');
    if (this.petInfo) void Zorv.audioManager.playOneShot(this.petInfo.voice);
  }

  override onClose() {
    this.unwatchAll();
    this.petInfo = null;
    this.rewards = [];
    this.petGameCost = null;
    // A video still running compares its kept claim with this field; once it is cleared, the video
    // pays through the kept one and leaves the window alone.
    this.claim = null;
  }

  /** Whether the gems are enough may change while it is open. */
  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    if (this.petInfo) this.petGameCost = doublingCost(this.petInfo.id, 'Game');
  }

  /** Without a new name, the pet keeps its own. */
  private async onBtnConfirmClicked(text: string) {
    // Pet and view are read before the request, since closing meanwhile sets petInfo to null.
    const { petInfo: pet, view } = this;
    if (!pet) return;
    // Blank input, spaces included, falls back to the pet's translated default name.
    const name = text.trim() ? text : I18n.t(pet.config.Name);
    if (!isShortEnough(name)) return;
    // Without a reply the window stays open, and the player can confirm again.
    const reply = await this.once(() => NetRequest.getInstance().reqAlertPetName(pet.id, name, pet.isFreeChangeName()));
    if (!reply) return;
    pet.update(reply.petInfo);
    this.closeUI(view);
  }

  private onBtnGetClicked() {
    this.claimAndClose(CostType.FREE);
  }

  private onBtnAdGetClicked() {
    const { claim } = this;
    const success = (costType: number) => {
      // The video pays for the pet that it was watched for.
      if (this.claim === claim) this.claimAndClose(costType);
      else claim?.(costType);
    };
    AdsUtility.showRewardedVideoAd({ reportName: 'AdsDoubleFindPetReward', success });
  }

  private onBtnGemGetClicked() {
    if (canPayGems(this.petGameCost?.gems ?? 0)) this.claimAndClose(CostType.GEMS);
  }

  private claimAndClose(costType: number) {
    const { claim } = this;
    // Emptied before the call, so that a second tap, or one that comes while the claim runs, finds
    // nothing left to claim.
    this.claim = null;
    claim?.(costType);
    this.closeUI();
  }
}

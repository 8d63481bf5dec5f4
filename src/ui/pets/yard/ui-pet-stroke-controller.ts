/*
 * Turns a finished round of stroking into a reward, single or doubled. The window's 'stroke'
 * notification opens the reward choice, whose callback sends the request; the reply then updates
 * the pet, informs whoever opened the window, and closes it. The pet and the callback are held
 * from onShow to onClose.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, UIName } from '@/game/common/vocabulary';
import { rewardOf } from '@/game/items/reward-record';
import { NetRequest } from '@/game/net/net-request';
import type { PetInfo } from '@/models/pets/pet-info';
import { oneAtATime } from '@/services/one-at-a-time';
import { doublingCost } from '@/ui/pets/doubling-cost';
import type { OnCared } from './ui-pet-unit';

/** A pet is stroked until it has had enough, and then brings something. */
export class UIPetStrokeController extends UIViewModel {
  petInfo: PetInfo | null = null;
  private onStroked: OnCared | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'stroke', handler: this.onBtnGetRewardsClicked }];
  }

  override onShow(pet: PetInfo, onStroked?: OnCared) {
    this.petInfo = pet;
    this.onStroked = onStroked ?? null;
  }

  override onClose() {
    this.petInfo = null;
    this.onStroked = null;
  }

  private onBtnGetRewardsClicked(strokes: number) {
    const { petInfo: pet, view } = this;
    const itemInfo = (pet?.levelCfg?.PetReward ?? []).map(rewardOf);
    // With a PetProgress of 10, counts from 1 to 10 pass while 0 and 11 are dropped. A level
    // without rewards ends here too.
    if (!pet || strokes <= 0 || strokes > pet.config.PetProgress || !itemInfo.length) return;
    const { ads, gems } = doublingCost(pet.id, 'Stroke');
    // If ads is 2, the first two doublings are offered for an ad and later ones for gems.
    const double = pet.doubleStrokeCount < ads ? { reportName: 'AdsDoubleTouchPetReward', adsId: 0 } : { gems };
    const callback = (costType: number) => void this.once(() => this.handleStrokePet(pet, costType, view));
    void Zorv.uiManager.show(UIName.MULTIPLE_REWARDS, { itemInfo, callback, multiple: 2, ...double });
  }

  private async handleStrokePet(pet: PetInfo, costType: number, view: typeof this.view) {
    // Taken before the wait, because onClose sets the field to null and may run before the reply
    // comes.
    const { onStroked } = this;
    const reply = await NetRequest.getInstance().reqStrokePet(pet.id, costType);
    // Without a reply the pet stays as it was and the window stays open.
    if (!reply) return;
    // The old level must be read before update changes the pet; going from 3 to 4 then reports a
    // rise.
    const { level } = pet;
    pet.update(reply.petInfo);
    onStroked?.(pet.level > level, reply.incExp, reply.rewardChangeInfo);
    this.emit(EventType.PET_INTERACTION);
    this.closeUI(view);
  }
}

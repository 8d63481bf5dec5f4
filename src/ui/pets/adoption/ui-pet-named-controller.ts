/*
 * Renames one pet, free of charge while free changes remain and for gems after that. Opening
 * stores the pet and works out the price that the window shows; a tap checks the name, then the
 * gems, and only then asks the server. The pet is updated from the server's reply, and listeners
 * are told by event afterwards.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import { EventType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import type { PetInfo } from '@/models/pets/pet-info';
import { canPayGems } from '@/services/can-pay-gems';
import { oneAtATime } from '@/services/one-at-a-time';
import { isShortEnough } from '@/ui/pets/pet-name';

/** Gives a pet another name. The first ones are free, each further one is dearer. */
export class UIPetNamedController extends UIViewModel {
  /** 0: free. */
  gems = 0;
  pet: PetInfo | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'change_name', handler: this.onBtnChangeNameClicked }];
  }

  override onShow(pet: PetInfo) {
    this.pet = pet;
    this.gems = isFree(pet) ? 0 : priceOf(pet);
  }

  override onClose() {
    this.pet = null;
  }

  private async onBtnChangeNameClicked(name: string) {
    const { pet, gems } = this;
    if (!pet || !name || !isShortEnough(name)) return;
    if (!isFree(pet) && !canPayGems(gems)) return;
    await this.once(() => this.rename(pet, name));
  }

  private async rename(pet: PetInfo, name: string) {
    // Taken before the request, so that the close below is meant for the view that asked, even if
    // this one has changed by then.
    const { view } = this;
    const reply = await NetRequest.getInstance().reqAlertPetName(pet.id, name, isFree(pet));
    if (reply) {
      messages.toast(I18n.t('KEY_UI_023'));
      pet.update(reply.petInfo);
      this.emit(EventType.PET_CHANGE_NAME, pet.id);
    }
    this.closeUI(view);
  }
}

/**
 * With 2 free times, counts 0 and 1 are free and 2 is not. Without the config nothing is free.
 */
const isFree = ({ alterNameCountByFree }: PetInfo) =>
  (GameConfigUtil.petChangeName?.freeTimes ?? 0) > alterNameCountByFree;

/** Price of the next name. Without one in the table, nobody can pay it. */
function priceOf({ alterNameCountByCost }: PetInfo) {
  const prices = GameConfigUtil.petChangeName?.gems ?? [];
  // Past the end of the table the last price stays: with 10, 20, 30 and a count of 5, the index is
  // 2 and the price 30.
  return prices[Math.min(prices.length - 1, alterNameCountByCost)] ?? Number.POSITIVE_INFINITY;
}

/*
 * Holds the pet whose details are on show and answers the window's two buttons, wearing a skin and
 * renaming. Both go through the same `once` guard. The pet object is changed in place, so
 * `petInfo` is assigned again afterwards to make the bound window redraw.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { PetInfo } from '@/models/pets/pet-info';
import { oneAtATime } from '@/services/one-at-a-time';
import type { PetOutfit } from './ui-pet-outfit-item';

export class UIPetDetailController extends UIViewModel {
  petInfo: PetInfo | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'on_btn_use_skin_clicked', handler: this.onBtnUseSkinClicked },
      { eventType: 'on_btn_change_name_clicked', handler: this.onBtnChangeNameClicked },
    ];
  }

  override onShow(pet: PetInfo) {
    this.petInfo = pet;
    this.on(EventType.PET_CHANGE_NAME, this.onNameChanged, this);
  }

  override onClose() {
    // Clears the dots while the pet is still at hand; the next line lets go of it.
    this.petInfo?.removeCatRedDot();
    this.petInfo = null;
  }

  /** The pet that was asked for changes, even if the window has closed meanwhile. */
  private async onBtnUseSkinClicked({ pet, skin }: PetOutfit) {
    if (skin.ID === pet.usedSkinId) return;
    pet.setSkinRedDot(skin.ID, false);
    const reply = await this.once(() => NetRequest.getInstance().reqUsePetSkin(pet.id, skin.ID));
    if (!reply) return;
    pet.usedSkinId = skin.ID;
    this.emit(EventType.PET_USED_SKIN, pet.id);
    // Null after closing, or another pet: then there is nothing here to redraw and no effect to
    // play.
    if (this.petInfo !== pet) return;
    this.petInfo = pet;
    this.view?.view.transition('FX').play();
  }

  private async onBtnChangeNameClicked() {
    await this.once(() => Zorv.uiManager.show(UIName.PET_NAMED, this.petInfo!));
  }

  private onNameChanged(petId: number) {
    const pet = this.petInfo;
    // The same object on purpose: the assignment itself announces the new name.
    if (petId === pet?.id) this.petInfo = pet;
  }
}

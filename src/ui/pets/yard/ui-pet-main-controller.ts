/*
 * Copies the model's pets and the state of the skin red dot into fields that the window binds to.
 * onShow subscribes before it reads both values once, so the window starts filled; later events
 * repeat the read that they concern.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType } from '@/game/common/vocabulary';
import type { PetInfo } from '@/models/pets/pet-info';
import { PetModel } from '@/models/pets/pet-model';

/** The pets in their yard. */
export class UIPetMainController extends UIViewModel {
  pets: readonly PetInfo[] = [];
  bookRedDot = false;

  override onShow() {
    for (const event of changes) this.on(event, this.readPets, this);
    this.on(EventType.UPDATE_PET_SKIN_REDDOT, this.readDot, this);
    this.readPets();
    this.readDot();
  }

  override onClose() {
    this.pets = [];
  }

  private readPets() {
    this.pets = Zorv.modelManager.getModel(PetModel)!.pets;
  }

  private readDot() {
    this.bookRedDot = Zorv.modelManager.getModel(PetModel)!.hasSkinRedDot();
  }
}

/**
 * These events all lead to a fresh read of the pets; the red dot has an event of its own.
 */
const changes = [
  EventType.UPDATE_PETS,
  EventType.PET_USED_SKIN,
  EventType.PET_CHANGE_NAME,
  EventType.PET_INTERACTION,
] as const;

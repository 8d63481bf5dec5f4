/*
 * Lets the player choose how much food to give and sends it to the server. The number stays
 * between `least` and what was held on opening. After a reply the pet is updated, the caller's
 * `onFed` hears about the gain, and the window closes.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, ItemType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { PetInfo } from '@/models/pets/pet-info';
import { oneAtATime } from '@/services/one-at-a-time';
import type { OnCared } from './ui-pet-unit';

/** What the buttons beside the number send. */
export enum FoodChange {
  MIN,
  MINUS,
  PLUS,
  MAX,
}

/** Gives a pet as much of its food as the player likes. */
export class UIPetFeedingController extends UIViewModel {
  maxNumberOfFood = 0;
  petInfo: PetInfo | null = null;
  numberOfFood = 0;
  private onFed: OnCared | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'change', handler: this.onBtnNumberOfFoodChangeClicked },
      { eventType: 'feeding', handler: this.onBtnFeedingClicked },
    ];
  }

  override onShow(pet: PetInfo, onFed?: OnCared) {
    this.onFed = onFed ?? null;
    // Set before `petInfo`, because the window reads both when the pet changes.
    this.maxNumberOfFood = Utils.getItemNums(pet.foodId);
    this.petInfo = pet;
    this.numberOfFood = this.least;
  }

  override onClose() {
    this.petInfo = null;
    this.onFed = null;
  }

  /**
   * 1 as long as there is food, and 0 if there is none.
   */
  private get least() {
    return Math.min(1, this.maxNumberOfFood);
  }

  private onBtnNumberOfFoodChangeClicked(change: FoodChange) {
    const { least, maxNumberOfFood, numberOfFood } = this;
    // With 3 held, PLUS at 3 stays at 3 and MINUS at 1 stays at 1. With none held, all four give
    // 0, and feeding is then refused.
    this.numberOfFood = {
      [FoodChange.MIN]: least,
      [FoodChange.MINUS]: Math.max(least, numberOfFood - 1),
      [FoodChange.PLUS]: Math.min(maxNumberOfFood, numberOfFood + 1),
      [FoodChange.MAX]: maxNumberOfFood,
    }[change];
  }

  private async onBtnFeedingClicked() {
    const { petInfo, numberOfFood, maxNumberOfFood } = this;
    if (petInfo && numberOfFood > 0 && numberOfFood <= maxNumberOfFood) await this.once(() => this.feed(petInfo));
  }

  private async feed(pet: PetInfo) {
    // Taken before the request, since `onClose` may clear `onFed` while the reply is under way.
    const { onFed, numberOfFood, view } = this;
    const food = { id: pet.foodId, nums: numberOfFood, type: ItemType.ITEM };
    const reply = await NetRequest.getInstance().reqFeedingPet(pet.id, food);
    if (reply) {
      // The old level must be read before `update` overwrites it; the comparison tells whether a
      // level was gained.
      const { level } = pet;
      pet.update(reply.petInfo);
      onFed?.(pet.level > level, reply.incExp, reply.rewardChangeInfo);
    }
    // Announced and closed without a reply as well, so a failed request does not leave the window
    // standing.
    this.emit(EventType.PET_INTERACTION);
    this.closeUI(view);
  }
}

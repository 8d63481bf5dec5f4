/*
 * Leads a player without a pet to the house in the garden and opens the adoption window; whoever
 * has a pet is passed on. There are no window events here: one method waits for the garden, points
 * at the house, talks, saves and opens the window, in this order.
 */
import { EntityType, FurnitureId, GuideStepId, RoomType, UIName } from '@/game/common/vocabulary';
import { PetModel } from '@/models/pets/pet-model';
import { TutorialStep } from '@/tutorial/tutorial-step';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import type { PetBox } from '@/world/pets/pet-box';

const RECORD = 'GuideGardenPetAdopt';
const ABOVE_USUAL = 70;

/** Somebody in the garden is looking for a home. */
export class TutorialGardenPetAdopt extends TutorialStep {
  constructor() {
    super(GuideStepId.GARDEN_PET_ADOPT);
  }

  async execute() {
    if (Zorv.modelManager.getModel(PetModel)!.pets.length) {
      this.forceNextStep(RECORD);
      return;
    }
    this.showWay();
    await this.until(() => this.hasGameMap(RoomType.GARDEN));
    const house = Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, FurnitureId.PET_BOX) as PetBox | null;
    if (!house) return;
    this.lookAt(house.node, RoomType.GARDEN);
    await this.handOn(() => house.node, ABOVE_USUAL, RoomType.GARDEN);
    await this.talk(10072);
    // The step is saved before the house is refreshed, so whatever the refresh looks up finds the
    // lesson done already.
    this.saveStep(RECORD);
    house.refresh();
    await this.openUI(UIName.PET_ADOPTION);
    this.finish();
  }

  /** Only points out the way: players go there when they like. */
  private showWay() {
    // In the garden there is no way left to show, and the wait that follows has its condition
    // fulfilled.
    if (this.hasGameMap(RoomType.GARDEN)) return;
    const { btnMap } = Zorv.uiManager.get(UIName.RESTAURANT) as UIRestaurantWindow;
    btnMap.wayTo(RoomType.GARDEN);
    btnMap.showPetTip(true);
  }
}

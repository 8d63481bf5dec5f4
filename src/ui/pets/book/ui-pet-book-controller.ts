import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { PetRow } from '@/game/common/rows';
import type { PetInfo } from '@/models/pets/pet-info';
import { PetModel } from '@/models/pets/pet-model';

/** All pets there are: those at home, and those that could be. */
export class UIPetBookController extends UIViewModel {
  pets: readonly (PetInfo | PetRow)[] = [];

  override onShow() {
    const owned = Zorv.modelManager.getModel(PetModel)!;
    this.pets = (Configs.get('Pet') ?? []).map((row) => owned.getPetById(row.ID) ?? row);
  }
}

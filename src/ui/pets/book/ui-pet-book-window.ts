/*
 * Shows the entries of the pet book controller as a list, one UIPetBookItem cell for each; the
 * binding on the list field feeds it from `pets`, so no drawing code is needed here.
 */
import type { UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { PetRow } from '@/game/common/rows';
import type { PetInfo } from '@/models/pets/pet-info';
import { UIPetBookController } from './ui-pet-book-controller';
import { UIPetBookItem } from './ui-pet-book-item';

export class UIPetBookWindow extends UIBaseWindow {
  @bindable(UIPetBookController, 'pets')
  @uiChild({ name: 'list', classType: UIPetBookItem })
  protected list!: UIList<PetInfo | PetRow>;

  protected override _assetConfig = { pkgName: 'UIPet', resName: 'PetBook', bundleName: 'ui_pet_bundle' };
}

/*
 * Shows the pets on offer as a list bound straight to the controller's offers, each drawn by an
 * adoption item. Beyond that binding and its asset, the window has no logic.
 */
import type { UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { type PetOffer, UIPetAdoptionController } from './ui-pet-adoption-controller';
import { UIPetAdoptionItem } from './ui-pet-adoption-item';

export class UIPetAdoptionWindow extends UIBaseWindow {
  @bindable(UIPetAdoptionController, 'pets')
  @uiChild({ name: 'list', classType: UIPetAdoptionItem })
  protected list!: UIList<PetOffer>;

  protected override _assetConfig = { pkgName: 'UIPet', resName: 'Adoption', bundleName: 'ui_pet_bundle' };
}

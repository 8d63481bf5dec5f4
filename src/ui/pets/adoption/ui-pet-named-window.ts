/*
 * Shows the pet's picture and present name in an input, with the price of a change on the button.
 * The bound methods fill it from the controller, and a tap sends the typed name back as
 * 'change_name'.
 */
import type { UIButton, UIInput, UILoader } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { nameOf } from '@/ui/pets/pet-name';
import { pictureOf } from '@/ui/pets/pet-picture';
import { UIPetNamedController } from './ui-pet-named-controller';

export class UIPetNamedWindow extends UIBaseWindow {
  @uiChild('icon') private icon!: UILoader;
  @uiChild('inputName') private inputName!: UIInput;
  @uiChild({ name: 'btnChangeName', onClick: (window: UIPetNamedWindow) => window.onBtnChangeNameClicked })
  private btnChangeName!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPet', resName: 'Named', bundleName: 'ui_pet_bundle' };

  @bindable(UIPetNamedController, 'pet')
  protected onBindablePet({ pet }: UIPetNamedController) {
    // The controller sets the pet to null on closing; what is shown then stays as it was.
    if (!pet) return;
    this.inputName.text = nameOf(pet);
    this.icon.url = pictureOf(pet);
  }

  @bindable(UIPetNamedController, 'gems')
  protected onBindableGemCost({ gems }: UIPetNamedController) {
    this.btnChangeName.title = `x${gems}`;
    this.btnChangeName.controller('FreeCtrl')!.page = gems === 0 ? 0 : 1;
  }

  private onBtnChangeNameClicked() {
    playClick();
    // The trimmed name goes back into the input, so the player sees exactly what is sent. An empty
    // one is sent too, and the controller ignores it.
    this.inputName.text = this.inputName.text.trim();
    this.notify('change_name', this.inputName.text);
  }
}

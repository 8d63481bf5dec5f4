/*
 * Passes the controller's flower on to the inherited present(), and has its button send btn_grow,
 * which the controller answers with a jump.
 */
import type { UIButton } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIFlowerMomentWindow } from './ui-flower-moment-window';
import { UIGardenNewFlowerController } from './ui-garden-new-flower-controller';

export class UIGardenNewFlowerWindow extends UIFlowerMomentWindow {
  @uiChild({ name: 'BtnGrow', tells: 'btn_grow' }) btnGrow!: UIButton;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'NewFlower' };

  @bindable(UIGardenNewFlowerController, 'flowerData')
  protected showFlower({ flowerData }: UIGardenNewFlowerController) {
    if (flowerData) this.present(flowerData);
  }

  /**
   * The name goes unused: the second argument is returned as it came, without a translated
   * sentence around it.
   */
  protected describe(_name: string, text: string) {
    return text;
  }
}

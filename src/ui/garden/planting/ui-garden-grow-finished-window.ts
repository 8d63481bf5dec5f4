/*
 * Hands the controller's flower to the inherited present() whenever flowerData changes, and words
 * the sentence about it with a translated text that takes the flower's name.
 */
import type { PageController } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { UIFlowerMomentWindow } from './ui-flower-moment-window';
import { UIGardenGrowFinishedController } from './ui-garden-grow-finished-controller';

export class UIGardenGrowFinishedWindow extends UIFlowerMomentWindow {
  @uiChild('CurrStarLv') private stars!: PageController;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'GrowFinished' };

  @bindable(UIGardenGrowFinishedController, 'flowerData')
  protected showFlower({ flowerData }: UIGardenGrowFinishedController) {
    // Stands before the null test, so the stars go back to page 0 even when there is no flower to
    // present.
    this.stars.page = 0;
    if (flowerData) this.present(flowerData);
  }

  protected describe(name: string) {
    return I18n.t('KEY_FLOWERITEMTEXT_14', name);
  }
}

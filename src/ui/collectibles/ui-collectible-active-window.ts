/*
 * Fills the window from the collectible that its controller holds: showCollectible gets the view
 * and the record, and the description comes from the row of the current level.
 */
import type { UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { UISharedMomentWindow } from '@/ui/widgets/ui-shared-moment-window';
import { showCollectible } from './show-collectible';
import { UICollectibleActiveController } from './ui-collectible-active-controller';

export class UICollectibleActiveWindow extends UISharedMomentWindow {
  @uiChild('lbDesc') private lbDesc!: UIText;

  protected override _assetConfig = { pkgName: 'UICollect', resName: 'Active' };

  @bindable(UICollectibleActiveController, 'collectible')
  protected onBindableCollectible({ collectible }: UICollectibleActiveController) {
    // The controller sets the field back to null in onClose; the texts then stay as they are.
    if (!collectible) return;
    showCollectible(this.view, collectible);
    this.lbDesc.text = I18n.t(collectible.levelCfg?.Desc ?? '');
  }
}

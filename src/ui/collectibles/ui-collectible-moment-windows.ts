/*
 * Draws the moments in which a collectible is new, has a higher quality or has another star. All
 * three windows read the collectible of the same controller and differ in their layout and in how
 * much they show.
 */
import type { UIButton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { showCollectible, showStars } from './show-collectible';
import { UICollectibleMomentController } from './ui-collectible-moment-controller';

export class UICollectibleNewWindow extends UIMomentWindow {
  @uiChild({ name: 'BtnGo', tells: 'go' }) protected btnGo!: UIButton;

  protected override _assetConfig = { pkgName: 'UICollect', resName: 'New' };

  @bindable(UICollectibleMomentController, 'collectible')
  protected onBindableCollectible({ collectible }: UICollectibleMomentController) {
    // Null comes from the controller's onClose and leaves the view unchanged.
    if (collectible) showCollectible(this.view, collectible);
  }
}

export class UICollectibleAscendUpWindow extends UIMomentWindow {
  @uiChild('lbDesc') private lbDesc!: UIText;

  protected override _assetConfig = { pkgName: 'UICollect', resName: 'AscendUp' };

  @bindable(UICollectibleMomentController, 'collectible')
  protected onBindableCollectible({ collectible }: UICollectibleMomentController) {
    if (!collectible) return;
    showCollectible(this.view, collectible);
    // Read from the record when the window is filled, so it is the text of the level the
    // collectible has by then.
    this.lbDesc.text = I18n.t(collectible.levelCfg?.Desc ?? '');
  }
}

/**
 * Adds the stars to what the parent class shows; record and description come from there.
 */
export class UICollectibleUpgradeUpWindow extends UICollectibleAscendUpWindow {
  protected override _assetConfig = { pkgName: 'UICollect', resName: 'UpgradeUp' };

  /**
   * The binding is declared on the parent's method; this override has no decorator of its own and
   * must keep the name.
   */
  protected override onBindableCollectible(viewModel: UICollectibleMomentController) {
    super.onBindableCollectible(viewModel);
    // The parent returns early on null, but only from its own method, so the test is needed again.
    if (viewModel.collectible) showStars(this.view, 'ItemStarLv', viewModel.collectible.level);
  }
}

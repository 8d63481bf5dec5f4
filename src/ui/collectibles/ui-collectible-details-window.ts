/*
 * Draws the details of the controller's collectible and sends the three buttons back to it as
 * events. Which page of TypeCtrl is shown follows from what the collectible can still become,
 * while the red dots come from separate checks on the record.
 */
import type { PageController, UIButton, UIObject, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { CollectibleData } from '@/models/collectibles/collectible-data';
import { showCollectible, showStars } from './show-collectible';
import { UICollectibleDetailsController } from './ui-collectible-details-controller';

/**
 * Pages of TypeCtrl, so the order of the members must match the pages of the layout.
 */
enum State {
  STARS,
  QUALITY,
  HIGHEST,
  MISSING,
}

export class UICollectibleDetailsWindow extends UIBaseWindow {
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('lbEffect') private lbEffect!: UIText;
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('Quality') private quality!: PageController;
  @uiChild({ name: 'BtnPreview', tells: 'preview' }) protected btnPreview!: UIButton;
  @uiChild({ name: 'BtnGetway', tells: 'getway' }) protected btnGetway!: UIButton;
  @uiChild('BtnGetway.redDot') private starDot!: UIObject;
  @uiChild({ name: 'BtnQuality', tells: 'quality_up' }) protected btnQuality!: UIButton;
  @uiChild('BtnQuality.redDot') private qualityDot!: UIObject;

  protected override _assetConfig = { pkgName: 'UICollect', resName: 'CollectionDetails' };

  /** What the player does not have yet is shown at its best. */
  @bindable(UICollectibleDetailsController, 'collectible')
  protected onBindableCollectible({ collectible }: UICollectibleDetailsController) {
    if (!collectible) return;
    showCollectible(this.view, collectible);
    this.lbDesc.text = I18n.t(collectible.baseCfg.Desc);
    this.typeCtrl.page = stateOf(collectible);
    this.starDot.visible = collectible.checkUpgrade();
    this.qualityDot.visible = collectible.checkUpgradeQuality();
    // Effect, quality and stars come from one and the same row: the current level if active, the
    // highest level if not. An unlocked collectible that is not put up yet is thus shown at its
    // best as well.
    const shown = collectible.isActive ? collectible.levelCfg : collectible.maxLevelCfg;
    if (!shown) return;
    this.lbEffect.text = I18n.t(shown.Desc);
    // Qualities count from 1 and pages from 0, so Quali 3 is page 2.
    this.quality.page = shown.Quali - 1;
    showStars(this.view, 'ItemStarLv', shown.Level);
  }
}

function stateOf(collectible: CollectibleData) {
  // The order decides: stars come before quality, so QUALITY is reached only when isUpgrade is
  // false, and HIGHEST when neither step is left.
  if (!collectible.isActive) return State.MISSING;
  if (collectible.isUpgrade()) return State.STARS;
  return collectible.isUpgradeQuality() ? State.QUALITY : State.HIGHEST;
}

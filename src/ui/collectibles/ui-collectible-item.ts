/*
 * Draws one collectible, or an empty place, into a cell of a shelf row. The shelf window passes
 * the column and the record and handles the taps itself, so nothing is kept here between two
 * calls.
 */
import type { PageController, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import type { CollectibleData } from '@/models/collectibles/collectible-data';
import { showStars } from './show-collectible';

/**
 * Pages of StateCtrl; the order must match the layout.
 */
enum State {
  MISSING,
  OWNED,
  ACTIVE,
}

/** Pages of the shelf by column: left, middle, right. */
const FRAMES = [1, 0, 2];

/** One place of a shelf. */
export class UICollectibleItem extends UIBaseSubView {
  @uiChild('Icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('Quality') private quality!: PageController;
  @uiChild('FrameCtrl') private frameCtrl!: PageController;
  @uiChild('EmptyCtrl') private emptyCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('StarCtrl') private starCtrl!: PageController;
  @uiChild('redDot0') private canActivate!: UIObject;
  @uiChild('redDot1') private canUpgrade!: UIObject;
  @uiChild('redDot2') private canAscend!: UIObject;

  override onShow(column: number, collectible: CollectibleData | null) {
    // Column 0 gives page 1, column 1 page 0 and column 2 page 2. Other columns have no frame.
    this.frameCtrl.page = FRAMES[column]!;
    // An empty place only changes this page; icon, name and stars keep their last values.
    this.emptyCtrl.page = collectible ? 0 : 1;
    if (collectible) this.showCollectible(collectible);
  }

  private showCollectible(collectible: CollectibleData) {
    const { baseCfg, level, isUnlocked, isActive, maxLevelCfg } = collectible;
    this.icon.url = Utils.getItemIconById(baseCfg.ItemId);
    this.lbName.text = I18n.t(baseCfg.Nmae);
    // A missing collectible shows the best quality it can reach: with Quali 5 that is page 4.
    // Without a row for the highest level it falls back to quality 1, page 0.
    this.quality.page = (isUnlocked ? collectible.quality : (maxLevelCfg?.Quali ?? 1)) - 1;
    this.stateCtrl.page = isActive ? State.ACTIVE : isUnlocked ? State.OWNED : State.MISSING;
    this.starCtrl.page = level <= 1 ? 1 : 0;
    showStars(this as UIPanel, 'ItemStarLv', level);
    // This dot excludes the other two, which need an active collectible; those two do not exclude
    // each other.
    this.canActivate.visible = isUnlocked && !isActive;
    this.canUpgrade.visible = isActive && collectible.checkUpgrade();
    this.canAscend.visible = isActive && collectible.checkUpgradeQuality();
  }
}

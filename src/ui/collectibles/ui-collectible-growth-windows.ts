/*
 * Draws the two windows in which a collectible is improved: ascend shows the next quality, upgrade
 * shows the steps between the levels of the current one. Both use the base class for the record,
 * the costs and the button, whose press goes to the controller as 'upgrade'. The upgrade window is
 * fed by two bound fields, the collectible and its level rows, and showStep needs both.
 */
import type { PageController, UIButton, UIList, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { Count } from '@/game/common/records';
import type { CollectionLevelRow } from '@/game/common/rows';
import { Utils } from '@/game/items/utils';
import type { CollectibleData } from '@/models/collectibles/collectible-data';
import { showCost } from '@/ui/widgets/cost-cell';
import { showCollectible, showStars } from './show-collectible';
import { UICollectibleAscendController, UICollectibleUpgradeController } from './ui-collectible-growth-controllers';

/** What it costs, and the button that pays it. */
abstract class UICollectibleGrowthWindow extends UIBaseWindow {
  @uiChild({ name: 'Costs', onRender: () => showCost }) private costs!: UIList<Count>;
  @uiChild({ name: 'BtnUpgrade', tells: 'upgrade' }) protected btnUpgrade!: UIButton;
  @uiChild('BtnUpgrade.redDot') protected redDot!: UIObject;

  /**
   * Shared by the bound methods of both windows, which add what is their own afterwards, including
   * the red dot.
   */
  protected show(collectible: CollectibleData) {
    showCollectible(this.view, collectible);
    this.costs.items = collectible.upgradeCost;
    // Only the look changes here; what a press does when the cost is not covered is decided in the
    // controller.
    this.btnUpgrade.greyed = !Utils.checkItemEnough(collectible.upgradeCost);
  }
}

export class UICollectibleAscendWindow extends UICollectibleGrowthWindow {
  @uiChild('nextIcon') private nextIcon!: UILoader;
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('NextQuality') private nextQuality!: PageController;

  protected override _assetConfig = { pkgName: 'UICollect', resName: 'Ascend' };

  @bindable(UICollectibleAscendController, 'collectible')
  protected onBindableCollectible({ collectible }: UICollectibleAscendController) {
    if (!collectible) return;
    this.show(collectible);
    this.nextIcon.url = Utils.getItemIconById(collectible.baseCfg.ItemId);
    // A quality q is page q - 1 in the other windows, so the number itself is the page of the next
    // one: quality 2 gives page 2, which stands for quality 3.
    this.nextQuality.page = collectible.quality;
    this.lbDesc.text = I18n.t(collectible.levelCfg?.DescUp ?? '');
    this.redDot.visible = collectible.checkUpgradeQuality();
  }
}

/**
 * Pages of StateCtrl in a cell of the effects list.
 */
enum Step {
  REACHED,
  AHEAD,
}

export class UICollectibleUpgradeWindow extends UICollectibleGrowthWindow {
  @uiChild({
    name: 'Effects',
    onRender: (window: UICollectibleUpgradeWindow) => (row: CollectionLevelRow, cell: UIPanel, index: number) =>
      window.showStep(row, cell, index),
  })
  private effects!: UIList<CollectionLevelRow>;

  protected override _assetConfig = { pkgName: 'UICollect', resName: 'Upgrade' };
  /**
   * Keeps all rows, one more than the list shows, because showStep looks up the row after its own.
   */
  private levels: readonly CollectionLevelRow[] = [];
  private level = 0;

  @bindable(UICollectibleUpgradeController, 'collectible')
  protected onBindableCollectible({ collectible }: UICollectibleUpgradeController) {
    if (!collectible) return;
    this.show(collectible);
    this.level = collectible.level;
    showStars(this.view, 'curItemStarLv', collectible.level);
    // Stars before and after the upgrade: level 2 shows 2 and 3.
    showStars(this.view, 'nextItemStarLv', collectible.level + 1);
    this.redDot.visible = collectible.checkUpgrade();
  }

  /** A step leads from one level to the next. */
  @bindable(UICollectibleUpgradeController, 'levelCfgList')
  protected onBindableLevelCfgList({ levelCfgList }: UICollectibleUpgradeController) {
    // Set before the items, since showStep reads from it when the cells are drawn.
    this.levels = levelCfgList;
    // The last row has no level after it, so three rows give two steps. An empty list gives none.
    this.effects.items = levelCfgList.slice(0, -1);
  }

  private showStep({ DescUp }: CollectionLevelRow, cell: UIPanel, index: number) {
    // The row after this one exists, as the last row was left out of the items.
    const { Level } = this.levels[index + 1]!;
    // With levels 1 to 3 and the collectible at 2, the first step leads to 2 and is REACHED, the
    // second leads to 3 and is AHEAD.
    cell.controller('StateCtrl')!.page = this.level >= Level ? Step.REACHED : Step.AHEAD;
    cell.controller('Lv')!.page = Level - 1;
    // The text belongs to the row the step starts from, while the page above is that of the level
    // it leads to.
    cell.child<UIText>('lbDesc')!.text = I18n.t(DescUp);
  }
}

/*
 * Lists the qualities of a collectible, each as an item with a list of its own for the steps. The
 * window binds the groups of the controller to the outer list; each item then turns the rows of
 * its group into steps that lead to the next star or, at the end, to the next quality.
 */
import type { UIList, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { CollectionLevelRow } from '@/game/common/rows';
import { showCollectible, showStars } from './show-collectible';
import { type QualityGroup, UICollectiblePreviewController } from './ui-collectible-preview-controller';

/**
 * Pages of StateCtrl in a step's cell. The values are written out because page 1 is not used here.
 */
enum Step {
  STAR = 0,
  /** Shows the next quality. */
  ASCEND = 2,
}

export class UICollectiblePreviewItem extends UIBaseSubView {
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild({
    name: 'list',
    onRender: (item: UICollectiblePreviewItem) => (row: CollectionLevelRow, cell: UIPanel, index: number) =>
      item.showStep(row, cell, index),
  })
  private list!: UIList<CollectionLevelRow>;
  private group!: QualityGroup;

  /** Nothing follows the last star of the highest quality. */
  override onShow(group: QualityGroup) {
    // Kept before the items are set, since showStep looks up the following row in it.
    this.group = group;
    showCollectible(this, group.baseData);
    // The quality is that of the group; baseData is the same record in all items and cannot tell
    // them apart.
    this.controller('Quality')!.page = group.level.Quali - 1;
    this.lbDesc.text = I18n.t(group.level.Desc);
    // Three rows give three steps in a lower quality, the last of them to the next quality, but
    // only two in the highest.
    this.list.items = group.isMaxQuality ? group.list.slice(0, -1) : group.list;
    this.list.fitCells();
  }

  private showStep({ DescUp }: CollectionLevelRow, cell: UIPanel, index: number) {
    // Looked up in the full list, not in the shown one. In the highest quality each shown row
    // therefore has a next, and ASCEND does not occur there.
    const next = this.group.list[index + 1];
    cell.controller('StateCtrl')!.page = next ? Step.STAR : Step.ASCEND;
    cell.child<UIText>('lbDesc')!.text = I18n.t(DescUp);
    if (next) showStars(cell, 'ItemStarLv', next.Level);
  }
}

export class UICollectiblePreviewWindow extends UIBaseWindow {
  @uiChild('lbTips') private lbTips!: UIText;
  @bindable(UICollectiblePreviewController, 'previewList')
  @uiChild({ name: 'list', classType: UICollectiblePreviewItem })
  protected list!: UIList<QualityGroup>;

  protected override _assetConfig = { pkgName: 'UICollect', resName: 'Preview' };

  override onShow() {
    super.onShow();
    this.lbTips.text = I18n.t('KEY_COLLECTIBLE_PREVIEW_TIPS');
  }
}

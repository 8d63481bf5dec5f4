import { fixedAddresses, setClass, type UIList, type UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { RewardRecord } from '@/game/items/reward-record';
import { UIProductDescriptionController } from './ui-product-description-controller';
import { UIProductDescriptionItem } from './ui-product-description-item';

export class UIProductDescriptionWindow extends UIBaseWindow {
  @uiChild({ name: 'list', onRender: (window: UIProductDescriptionWindow) => window.renderPiece })
  private list!: UIList;
  @uiChild('description') private description!: UIText;

  protected override _assetConfig = { pkgName: 'UIDecoration', resName: 'ProductDescription' };
  private pieces: readonly RewardRecord[] = [];

  constructor() {
    super();
    setClass(fixedAddresses.previewCell, UIProductDescriptionItem);
  }

  @bindable(UIProductDescriptionController, 'itemGift')
  protected showPieces({ itemGift = [] }: UIProductDescriptionController) {
    this.description.text = I18n.t('KEY_Desc_Timelimit_01');
    this.pieces = itemGift;
    this.list.count = itemGift.length;
  }

  private renderPiece(index: number, cell: UIProductDescriptionItem) {
    cell.show(this.pieces[index]);
  }
}

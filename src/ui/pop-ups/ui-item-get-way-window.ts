import type { UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { type GetWay, UIItemGetWayController } from './ui-item-get-way-controller';

export class UIItemGetWayWindow extends UIBaseWindow {
  @uiChild('lbTitle') private lbTitle!: UIText;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDescription') private lbDescription!: UIText;
  @uiChild('icon') private icon!: UILoader;
  @uiChild({ name: 'list', onRender: (window: UIItemGetWayWindow) => window.renderWay }) private list!: UIList;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'ItemGetWay' };
  private ways: readonly GetWay[] = [];

  @bindable(UIItemGetWayController, 'itemGetWayConfig')
  protected showSubject({ itemConfig, itemGetWayConfig: way }: UIItemGetWayController) {
    if (!way) return;
    this.lbTitle.text = I18n.t(way.Title);
    this.lbName.text = I18n.t(itemConfig?.Name ?? way.ItemName);
    this.lbDescription.text = I18n.t(itemConfig?.Text ?? way.ItemDescription);
    this.icon.url = Utils.getIconURL(itemConfig?.Icon ?? way.ItemIcon);
  }

  @bindable(UIItemGetWayController, 'getWays')
  protected showWays({ getWays }: UIItemGetWayController) {
    this.ways = getWays ?? [];
    this.list.count = this.ways.length;
    this.list.fitCells();
  }

  private renderWay(index: number, cell: UIPanel) {
    const [text, , isRecommended] = this.ways[index]!;
    cell.data = this.ways[index];
    cell.child<UIText>('title')!.text = I18n.t(text);
    cell.controller('UnlockCtrl')!.page = 0;
    cell.controller('TypeCtrl')!.page = isRecommended ? 0 : 1;
    cell.child<UIButton>('btnGo')!.on('tap', this.onBtnGoClicked, this);
  }

  private onBtnGoClicked(button: UIButton) {
    playClick();
    this.notify('btnGoClick', button.parent!.data);
  }
}

/*
 * Draws the garden store from the fields of its controller. Each bound method belongs to one field
 * but receives the whole controller, so it can read neighbouring fields as well. Items and flower
 * kinds have separate lists, and the method that fills one empties the other. Taps travel the
 * opposite way, as named events that the controller handles.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { textOf } from '@/game/common/text-of';
import { Utils } from '@/game/items/utils';
import type { ItemModel } from '@/models/bag/item-model';
import type { FlowerData } from '@/models/garden/planting/flower-data';
import { UIGardenFlowerKindItem } from './ui-garden-flower-kind-item';
import { UIGardenWarehouseController, WarehouseTabType } from './ui-garden-warehouse-controller';

const SECONDS_OF_FILLING = 0.5;

export class UIGardenWarehouseWindow extends UIBaseWindow {
  @uiChild({ name: 'TabCtrl', tells: 'tab_changed' }) private tabCtrl!: PageController;
  @uiChild('ContentCtrl') private contentCtrl!: PageController;
  @uiChild({
    name: 'list1',
    // The method is handed over unbound, which works because renderItem does not use `this`.
    onRender: (window: UIGardenWarehouseWindow) => window.renderItem,
    tells: 'btn_item',
  })
  private itemList!: UIList<ItemModel>;
  @uiChild({ name: 'list2', classType: UIGardenFlowerKindItem, tells: 'btn_flower' })
  private kindList!: UIList<FlowerData>;
  @uiChild('ProgressBar') private capacity!: UIProgressBar;
  @uiChild('ProgressBar.TypeCtrl') private capacityCtrl!: PageController;
  @uiChild('SizeCtrl') private sizeCtrl!: PageController;
  @uiChild({ name: 'btnAdd', tells: 'btn_expansion' }) protected btnAdd!: UIButton;
  @uiChild('hand') private hand!: UIPanel;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'Warehouse' };

  @bindable(UIGardenWarehouseController, 'tabType')
  protected showTab({ tabType }: UIGardenWarehouseController) {
    // NONE is -1 and stands for no page, so the tabs stay as they are while the controller resets.
    if (tabType !== WarehouseTabType.NONE) this.tabCtrl.showQuietly(tabType);
  }

  @bindable(UIGardenWarehouseController, 'items')
  protected showItems({ items, tabType }: UIGardenWarehouseController) {
    // Items and skins are bound separately. Without this check, a change of items while the skins
    // tab is chosen would empty the list of kinds.
    if (tabType === WarehouseTabType.SKIN) return;
    this.kindList.items = [];
    this.itemList.items = items;
    // An empty shelf has a page of its own; the tab of kinds stays on page 0 in any case.
    this.contentCtrl.page = items.length ? 0 : 1;
  }

  @bindable(UIGardenWarehouseController, 'skins')
  protected showKinds({ skins, tabType }: UIGardenWarehouseController) {
    if (tabType !== WarehouseTabType.SKIN) return;
    this.itemList.items = [];
    this.kindList.items = skins;
    this.contentCtrl.page = 0;
  }

  @bindable(UIGardenWarehouseController, 'warehouseInfo')
  protected showCapacity({ warehouseCapacity, warehouseInfo }: UIGardenWarehouseController) {
    const room = warehouseInfo?.currentConfig?.BoxHave;
    // Until the garden is known, and again after closing, there is no room to measure against, so
    // the bar keeps its last state.
    if (room === undefined) return;
    this.capacity.max = room;
    this.capacity.moveTo(warehouseCapacity, SECONDS_OF_FILLING);
    // A warehouse filled exactly still counts as fitting: 32 flowers in room for 32 give page 0,
    // and 33 give page 1.
    this.capacityCtrl.page = room >= warehouseCapacity ? 0 : 1;
    this.sizeCtrl.page = warehouseInfo?.nextConfig ? 0 : 1;
  }

  @bindable(UIGardenWarehouseController, 'animation')
  protected showHand({ animation }: UIGardenWarehouseController) {
    const motion = this.hand.transition('t0');
    this.hand.visible = animation;
    if (!animation) motion.stop();
    else {
      const onEnd = () => {
        this.hand.visible = false;
      };
      // The hand hides itself after three rounds, although the controller's flag stays true until
      // expansion is tapped or the store is shown anew.
      motion.play({ times: 3, onEnd });
    }
  }

  @bindable(UIGardenWarehouseController, 'upgradeAnimation')
  protected celebrate({ upgradeAnimation }: UIGardenWarehouseController) {
    const motion = this.capacity.transition('t0');
    if (upgradeAnimation) motion.play({ times: 2 });
    else motion.stop();
  }

  private renderItem({ conf, nums }: ItemModel, cell: UIPanel) {
    cell.child<UILoader>('icon')!.url = Utils.iconOf(conf?.Icon);
    cell.child<UIText>('lbName')!.text = textOf(conf?.Name);
    cell.child<UIText>('lbNums')!.text = `x${nums}`;
  }
}

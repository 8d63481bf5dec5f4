/*
 * Displays the fields of the details view model through bindings and reports taps and slider moves
 * back to it. It keeps no count of its own: a move of the slider goes to the view model as a
 * notification, is limited there, and returns through `curNums` to set the slider, the number and
 * the total together.
 */
import type { PageController, UIButton, UILoader, UISlider, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Utils } from '@/game/items/utils';
import { UIItemDetailsController } from './ui-item-details-controller';

export class UIItemDetailsWindow extends UIBaseWindow {
  @bindable(UIItemDetailsController, 'name', Utils.bindI18Text)
  @uiChild('lbName')
  protected lbName!: UIText;
  @bindable(UIItemDetailsController, 'description', Utils.bindI18Text)
  @uiChild('lbDesc')
  protected lbDesc!: UIText;
  /**
   * The view model holds the icon as it stands in the config; it becomes a loadable address only
   * here.
   */
  @bindable(UIItemDetailsController, 'icon', (loader: UILoader, icon: string) => {
    loader.url = Utils.iconOf(icon);
  })
  @uiChild('icon')
  protected icon!: UILoader;
  @bindable(UIItemDetailsController, 'quality') @uiChild('QualityCtrl') protected qualityCtrl!: PageController;
  /**
   * Pages follow the order of `DetailsType`: 0 to confirm, 1 to inform, 2 to sell.
   */
  @bindable(UIItemDetailsController, 'typeIdx') @uiChild('TypeCtrl') typeCtrl!: PageController;

  @uiChild('StockCtrl') private stockCtrl!: PageController;
  @uiChild('lbNums') private lbNums!: UIText;
  /** The view model plays its sound. */
  @uiChild({ name: 'btnConfirm', onClick: (window: UIItemDetailsWindow) => () => window.notify('confirm') })
  btnConfirm!: UIButton;
  @uiChild('operation.lbNums') private lbChosen!: UIText;
  @uiChild({ name: 'operation.sub', tells: 'btn_sub' }) protected btnSub!: UIButton;
  @uiChild({ name: 'operation.add', tells: 'btn_add' }) protected btnAdd!: UIButton;
  @uiChild('sldPrice') private sldPrice!: UISlider;
  @uiChild('lbPrice') private lbPrice!: UIText;
  @uiChild({ name: 'btnSell', tells: 'btn_Sell' }) protected btnSell!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'ItemDetails' };

  override onShow() {
    super.onShow();
    this.sldPrice.on('change', this.onSliderMoved, this);
  }

  @bindable(UIItemDetailsController, 'nums')
  protected showOwned({ nums }: UIItemDetailsController) {
    // Page 0 has the count, page 1 goes without. The test is against -1 and not 0, so that owning
    // none still reads as 0.
    this.stockCtrl.page = nums > -1 ? 0 : 1;
    if (nums > -1) this.lbNums.fill({ nums });
  }

  /**
   * Only a change of `curNums` is bound here; `nums` and `price` are read along with it. At a
   * price of 12 with 3 chosen, the total reads 36.
   */
  @bindable(UIItemDetailsController, 'curNums')
  protected showChosen({ curNums, nums, price }: UIItemDetailsController) {
    this.sldPrice.max = nums;
    this.sldPrice.value = curNums;
    this.lbChosen.fill({ nums: curNums });
    this.lbPrice.text = String(price * curNums);
  }

  private onSliderMoved() {
    playClick();
    // Flowers are sold whole, so a slider at 3.7 asks for 3. A 0 is raised to 1 by the view model.
    this.notify('btn_slider', Math.floor(this.sldPrice.value));
  }
}

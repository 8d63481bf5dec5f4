/*
 * Registers the page classes for their components and binds the pages, tabs, time and counters of
 * the festival window to `UIGeneralController`. An activity set there reaches its page through
 * `show`, and the page then follows that model by itself. Taps on the tabs and counters go back as
 * messages.
 */
import { type PageController, setClass, type UIButton, type UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import type { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { ActivityFuncInfo } from '@/models/events/activity-func-info';
import { UIGeneralController } from './ui-general-controller';
import { UIGeneralJigsawPage } from './ui-general-jigsaw-page';
import { UIGeneralLuckyWheelPage } from './ui-general-lucky-wheel-page';
import { UIGeneralShopPage } from './ui-general-shop-page';
import { UIGeneralSignPage } from './ui-general-sign-page';
import { UIGeneralTaskPage } from './ui-general-task-page';

const pages = {
  UIGeneralSignPage,
  UIGeneralTaskPage,
  UIGeneralLuckyWheelPage,
  UIGeneralJigsawPage,
  UIGeneralShopPage,
};
for (const [name, type] of Object.entries(pages)) setClass(`ui://UIXmas/${name}`, type);

/** A page goes on following its function while another tab shows. */
const show = (page: UIBaseSubView, info: ActivityFuncInfo | null) => {
  // Without an activity the page keeps what it had.
  if (info) page.show(info);
};

export class UIGeneralWindow extends UIBaseWindow {
  /**
   * Works both ways: `curTabType` sets the tab, and a change of tab is told as
   * `activity_tab_changed`.
   */
  @bindable(UIGeneralController, 'curTabType')
  @uiChild({ name: 'TabCtrl', tells: 'activity_tab_changed' })
  protected tabCtrl!: PageController;
  @bindable(UIGeneralController, 'signActivity', show) @uiChild('PageSign') protected sign!: UIGeneralSignPage;
  @bindable(UIGeneralController, 'taskActivity', show) @uiChild('PageTask') protected task!: UIGeneralTaskPage;
  @bindable(UIGeneralController, 'gachaActivity', show)
  @uiChild('PageLuckyWheel')
  protected luckyWheel!: UIGeneralLuckyWheelPage;
  @bindable(UIGeneralController, 'jigsawActivity', show) @uiChild('PageJigsaw') protected jigsaw!: UIGeneralJigsawPage;
  @bindable(UIGeneralController, 'shopActivity', show) @uiChild('PageShop') protected shop!: UIGeneralShopPage;
  @bindable(UIGeneralController, 'activityTime') @uiChild('lbTime') protected lbTime!: UIText;
  @bindable(UIGeneralController, 'itemResNums')
  @uiChild({ name: 'ItemResNums', tells: 'click_item_res_nums' })
  protected coins!: UIButton;
  @bindable(UIGeneralController, 'itemGemNums')
  @uiChild({ name: 'ItemResNums2', tells: 'click_item_res_nums2' })
  protected gems!: UIButton;

  /**
   * `pkgName` is also part of the addresses given to `setClass` above, so the two have to change
   * together.
   */
  protected override _assetConfig = { bundleName: 'ui_xmas_bundle', pkgName: 'UIXmas', resName: 'Main-NewYear' };
}

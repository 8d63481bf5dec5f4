import type { PageController } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import type { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { ActivityTabType } from '@/game/common/vocabulary';
import { ActivityMingameInfo } from '@/models/events/activity-mingame-info';
import type { UISummerMingamePage } from '@/ui/surf/ui-summer-mingame-page';
import '@/ui/surf/ui-summer-mingame-page';
import { UIMainSummerController, UISeasonController } from './ui-season-controllers';
import './ui-season-pass-page';
import './ui-season-shop-page';
import './ui-season-task-page';

/**
 * Has a page for each function of its event. A page is a part of the window with a class of its own (`setClass`); it is shown with
 * the function's model, anew each time its tab is chosen, and what it `notify`s reaches the window's view model.
 */
abstract class UISeasonWindow extends UIBaseWindow {
  @bindable(UISeasonController, 'curTabType')
  @uiChild({ name: 'TabCtrl', tells: 'activity_tab_changed' })
  protected tabCtrl!: PageController;
  protected abstract readonly pages: Partial<Record<ActivityTabType, string>>;

  /** Opens without an animation. */
  override doShowAnimation() {}

  @bindable(UISeasonController, 'activity')
  protected showPage({ activity, curTabType }: UISeasonController) {
    const name = this.pages[curTabType];
    if (activity && name) this.view.child<UIBaseSubView>(name)!.show(activity);
  }
}

export class UIMainSummerWindow extends UISeasonWindow {
  @uiChild('UISummerMingamePage') private mingamePage!: UISummerMingamePage;
  protected override readonly pages = {
    [ActivityTabType.PASS]: 'UISummerPassPage',
    [ActivityTabType.TASK]: 'UISummerTaskPage',
    [ActivityTabType.SHOP]: 'UISummerShopPage',
  };

  protected override _assetConfig = { pkgName: 'UIActivity', resName: 'MainSummer', bundleName: 'ui_activity_bundle' };

  protected override showPage(event: UIMainSummerController) {
    if (event.activity instanceof ActivityMingameInfo) {
      void this.mingamePage.init(event.activity, () => this.notify('activity_mingame_rank'));
      this.showTickets(event);
    } else super.showPage(event);
  }

  @bindable(UIMainSummerController, 'ticketNums')
  protected showTickets({ ticketNums }: UIMainSummerController) {
    this.mingamePage.setTicketNums(ticketNums);
  }
}

export class UIMainSakuraWindow extends UISeasonWindow {
  protected override readonly pages = {
    [ActivityTabType.PASS]: 'UISakuraPassPage',
    [ActivityTabType.TASK]: 'UISakuraTaskPage',
    [ActivityTabType.SHOP]: 'UISakuraShopPage',
  };

  protected override _assetConfig = { pkgName: 'UIActivity', resName: 'MainSakura', bundleName: 'ui_activity_bundle' };
}

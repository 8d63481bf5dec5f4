/*
 * Shows one page of the circle at a time, with its banner and its period. onShow decides from the
 * model which tabs are visible; a tap on a tab travels through the view model's tabIndex and comes
 * back to the binding below, which redraws the rest. The configured row for the page is looked up
 * through circlePages, so tabs, circlePages and banners must keep the same order.
 */
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Utils } from '@/game/items/utils';
import { TapTapGameCircleModel, TapTapJumpId } from '@/models/game-circle/tap-tap-game-circle-model';
import { circlePages, UITapTapGamingCircleController } from './ui-taptap-gaming-circle-controller';

/**
 * Used when the row of a page is missing or names no banner; index 1 belongs to SignIn.
 */
const banners = ['img_Pic_homepage', 'img_Pic_Checkin', 'img_Pic_Lottery'];

export class UITapTapGamingCircleWindow extends UIBaseWindow {
  @uiChild({ name: 'TabCtrl', tells: 'tab_changed' }) private tabCtrl!: PageController;
  @uiChild('tabNormal') private tabNormal!: UIButton;
  @uiChild('tabSignIn') private tabSignIn!: UIButton;
  @uiChild('tabLottery') private tabLottery!: UIButton;
  @uiChild('compLink.compIcon.icon') private banner!: UILoader;
  @uiChild('compLink.lbStartTime') private lbStartTime!: UIText;
  @uiChild('compLink.lbEndTime') private lbEndTime!: UIText;
  @uiChild({ name: 'BtnGo', tells: 'btn_go_clicked' }) protected btnGo!: UIButton;

  protected override _assetConfig = { pkgName: 'UIGamingCircle', resName: 'TapTapGameCircle' };

  /** The home, which shows first, has a tab only beside both campaigns. */
  override onShow() {
    super.onShow();
    const circle = this.getSystem(TapTapGameCircleModel);
    this.tabSignIn.visible = circle.isStartByJumpId(TapTapJumpId.SignIn);
    this.tabLottery.visible = circle.isStartByJumpId(TapTapJumpId.Lottery);
    // Reads the two flags set just above, so it has to come after them.
    this.tabNormal.visible = this.tabSignIn.visible && this.tabLottery.visible;
  }

  @bindable(UITapTapGamingCircleController, 'tabIndex')
  protected onBindableTabIndex({ tabIndex }: UITapTapGamingCircleController) {
    // The tab controller tells tab_changed, which sets tabIndex and ends up here again, hence the
    // quiet call.
    this.tabCtrl.showQuietly(tabIndex);
    const link = this.getSystem(TapTapGameCircleModel).getTapJumpCfgById(circlePages[tabIndex]!);
    this.banner.url = Utils.getIconURL(link?.Banner || banners[tabIndex]!, 'UIGamingCircle');
    // A missing row or a time of 0 fills in an empty string instead of a date.
    this.lbStartTime.fill({ startTime: link?.StartTime ? Zorv.Utility.timestampToDate(link.StartTime) : '' });
    this.lbEndTime.fill({ endTime: link?.EndTime ? Zorv.Utility.timestampToDate(link.EndTime) : '' });
  }
}

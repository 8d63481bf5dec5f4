/*
 * Shows the hiring board with its applicants, the head hunter's progress and the three ways to
 * refresh: free, for coins and for an ad. Each bound method redraws one part when its controller
 * field changes, and the buttons report presses by event name instead of acting themselves. The
 * one state kept here is the ad button's title, which a countdown replaces for a time.
 */
import { stopTweens } from '@engine/tween';
import type { PageController, UIButton, UIList, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { TweenUtil } from '@/services/tween-util';
import { showPrice } from '@/ui/widgets/show-price';
import { type BoardPlace, UIStaffResumeController } from './ui-staff-resume-controller';
import { isNeeded, UIStaffResumeItem } from './ui-staff-resume-item';

export class UIStaffResumeWindow extends UIBaseWindow {
  @uiChild('RefreshType') private refreshType!: PageController;
  @uiChild('lbHrLvl') private lbHrLvl!: UIText;
  @uiChild('hrTips.n67') private lbExp!: UIText;
  @uiChild('hrTips.UpgradeState') private upgradeState!: PageController;
  @uiChild({ name: 'hrTips', tells: 'hr' }) hrTips!: UIButton;
  @uiChild({ name: 'hrTips.btnHrLvl', tells: 'hr' }) protected btnHrLvl!: UIButton;
  @uiChild({ name: 'btnFreeRefresh', tells: 'free_refresh' }) btnFreeRefresh!: UIButton;
  @uiChild('n95') private lbFree!: UIText;
  @uiChild({ name: 'btnCoinRefresh', tells: 'coin_refresh' }) protected btnCoinRefresh!: UIButton;
  @bindable(UIStaffResumeController, 'coinRefreshNums')
  @uiChild('btnCoinRefresh.nums')
  protected lbPrice!: UIText;
  @uiChild({ name: 'btnAdRefresh', tells: 'ad_refresh' }) private btnAdRefresh!: UIButton;
  @uiChild('btnAdRefresh.title') private lbVideo!: UIText;
  @uiChild({ name: 'List', classType: UIStaffResumeItem }) private list!: UIList<BoardPlace>;
  /**
   * The label's text as it was when the window was shown. It is needed because the countdown uses
   * the same label.
   */
  private videoTitle = '';

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'Recruitment' };

  override onShow() {
    super.onShow();
    this.videoTitle = this.lbVideo.text;
  }

  @bindable(UIStaffResumeController, 'hr')
  protected showHeadHunter({ hr }: UIStaffResumeController) {
    // Without a head hunter the labels and the page stay as they are.
    if (!hr) return;
    // Experience still missing for the next level, cut off at zero. With 10 needed and 7 collected
    // it is 3 and page 0 shows; with 12 collected it is 0 and page 1 shows. At the highest level
    // page 2 wins, whatever the number.
    const num = Math.max(0, hr.levelCfg.UpgradeResume - hr.exp);
    this.lbHrLvl.text = String(hr.level);
    this.lbExp.fill({ num });
    this.upgradeState.page = hr.isHighest ? 2 : num ? 0 : 1;
  }

  @bindable(UIStaffResumeController, 'leftFreeRefreshCount')
  protected showFreeRefreshes({ leftFreeRefreshCount }: UIStaffResumeController) {
    // Page argument 0 goes with free refreshes that are left, 1 with none.
    showPrice(this.refreshType, leftFreeRefreshCount ? 0 : 1, 1, this.btnCoinRefresh);
    this.lbFree.fill({ count: leftFreeRefreshCount });
  }

  /** Without any left it counts down to midnight, when there are new ones. */
  @bindable(UIStaffResumeController, 'leftAdRefreshCount')
  protected showVideos({ leftAdRefreshCount }: UIStaffResumeController) {
    const isOver = leftAdRefreshCount === 0;
    this.btnAdRefresh.touchable = leftAdRefreshCount > 0;
    this.btnAdRefresh.greyed = isOver;
    // A countdown started earlier has to stop before the label gets new text, or it could write
    // over the title. It also keeps two countdowns from running on one label.
    stopTweens(this.lbVideo);
    if (isOver) TweenUtil.countToMidnight(this.lbVideo);
    else this.lbVideo.text = this.videoTitle;
  }

  @bindable(UIStaffResumeController, 'staffResumeList')
  protected showResumes({ staffResumeList }: UIStaffResumeController) {
    this.list.items = staffResumeList;
    // A new set of applicants is shown from its beginning, even if the player had scrolled down
    // the old one.
    this.list.scrollTo(0);
  }

  /** Cell of the first applicant whom the restaurant needs, or else of the first one. */
  getFirstStaffResumeItem() {
    // With the first match at 2 the place is 2. Without a match findIndex gives -1, which becomes
    // 0.
    const place = Math.max(0, this.list.items.findIndex(isNeeded));
    this.list.scrollTo(place);
    return this.list.cellAt<UIStaffResumeItem>(place);
  }
}

/*
 * Draws the calendar as a list of day cells and passes the taps on their buttons on as messages.
 * The page takes the price and the days from the calendar, and `onRender` hands both to a cell,
 * which keeps its day for later taps. Nothing is claimed here; a change of `signItemMap` draws the
 * days anew.
 */
import type { PageController, UIButton, UIList, UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { rewardIcon, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { ActivitySignInfo } from '@/models/events/activity-sign-info';
import type { ActivitySignItemModel } from '@/models/events/activity-sign-item-model';
import { turnButton } from '@/ui/widgets/turn-button';

/** A day of the calendar. */
class UIGeneralSignItem extends UIBaseSubView {
  @uiChild('lbDay') private lbDay!: UIText;
  @uiChild('lbTitle') private lbTitle!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild({ name: 'icon', onClick: (item: UIGeneralSignItem) => item.tellMore }) private icon!: UILoader;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'btnNormalSign', tells: 'sign' }) protected btnNormalSign!: UIButton;
  /** Claims the plain reward, without a video. */
  @uiChild({ name: 'btnSingleSign', tells: 'sign' }) protected btnSingleSign!: UIButton;
  /**
   * Tells the same message as `btnAdReplenish`, so the name alone does not say which of the two
   * was tapped.
   */
  @uiChild({ name: 'btnAdDoubleSign', tells: 'sign_for_video' }) protected btnAdDoubleSign!: UIButton;
  @uiChild({ name: 'btnAdReplenish', tells: 'sign_for_video' }) protected btnAdReplenish!: UIButton;
  @uiChild({ name: 'btnGemReplenish', tells: 'make_up' }) protected btnGemReplenish!: UIButton;
  @uiChild('btnGemReplenish.nums') private gems!: UIText;
  /**
   * Set by the latest `onShow`, on which `tellMore` relies.
   */
  private day!: ActivitySignItemModel;

  /** `price`: in gems, of a day that was missed. */
  override onShow(day: ActivitySignItemModel, price: number) {
    this.day = day;
    const { config, rewards, status } = day;
    this.lbDay.text = String(config.Days);
    this.lbTitle.text = Utils.getItemNameByType(rewards.id, rewards.rewardType, rewards.nums);
    this.lbNums.text = `x${rewards.nums}`;
    this.icon.url = rewardIcon(rewards);
    turnButton(this.stateCtrl, status, this.btnAdReplenish);
    this.gems.text = `x${price}`;
  }

  private tellMore() {
    tellAboutReward(this.day.rewards);
  }
}

/** A gift for every day. */
export class UIGeneralSignPage extends UIBaseSubView {
  @uiChild({
    name: 'list',
    classType: UIGeneralSignItem,
    // Reads `page.price` when a cell is drawn, not when the list is set up, so the price of the
    // latest calendar counts.
    onRender: (page: UIGeneralSignPage) => (day: ActivitySignItemModel, cell: UIGeneralSignItem) =>
      cell.show(day, page.price),
  })
  private list!: UIList<ActivitySignItemModel>;
  private price = 0;
  /**
   * The day last scrolled to, 0 before the first time.
   */
  private today = 0;

  /** Today and tomorrow are in sight from the start. */
  @bindable(ActivitySignInfo, 'signItemMap')
  protected showDays(calendar: ActivitySignInfo) {
    // Set before the items, because drawing the cells reads it. It is 0 without a config.
    this.price = calendar.config?.SignConsume ?? 0;
    this.list.items = calendar.getSignList();
    // An update within the same day leaves the list where the player has moved it. Only when
    // `whichDay` changes, say from 3 to 4, does the list scroll again.
    if (this.today === calendar.whichDay) return;
    this.today = calendar.whichDay;
    this.list.scrollTo(this.today);
  }
}

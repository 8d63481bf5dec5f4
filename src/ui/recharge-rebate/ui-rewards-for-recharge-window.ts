/*
 * Shows the balances, the time left, two dishes to be won, the recharge tasks and the ad track,
 * each drawn anew when its field of the view model changes. The countdown runs here and, at zero,
 * sends 'ended', upon which the controller loads the page again. The window answers 'go' itself;
 * the other taps are handled by the controller.
 */
import { host } from '@engine/host';
import { scheduler, type Timer } from '@engine/scheduler';
import type { UIButton, UIList, UIPanel, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { ShopAdsTaskInfo } from '@/models/shop/shop-ads-task-info';
import type { RewardsForRechargeInfo } from '@/models/time-limit-gift/rewards-for-recharge-info';
import { JumpUtil } from '@/ui/jump-util';
import { showAdTrack, tieBar, UIAdStepItem } from '@/ui/widgets/ad-track';
import { UIRewardsForRechargeController } from './ui-rewards-for-recharge-controller';
import { UIRewardsForRechargeItem } from './ui-rewards-for-recharge-item';

/** The page is there before its rows. */
const SECONDS_UNTIL_ROWS = 0.3;
const GEM_PACKS = 'Shop.jump.1';
/** Seconds. What ends in years hurries nobody. */
const FAR_AWAY = 100 * 24 * 3600;

export class UIRewardsForRechargeWindow extends UIBaseWindow {
  @bindable(UIRewardsForRechargeController, 'numberOfCoins')
  @uiChild({ name: 'NumberOfCoins', tells: 'coins' })
  protected coins!: UIButton;
  @bindable(UIRewardsForRechargeController, 'numberOfGems')
  @uiChild({ name: 'NumberOfGems', tells: 'gems' })
  protected gems!: UIButton;
  @bindable(UIRewardsForRechargeController, 'totalNumberOfAds')
  @uiChild('lbTotalNumberOfAds')
  protected lbTotalNumberOfAds!: UIText;
  @uiChild('showcase.lbTime') private lbTime!: UIText;
  @uiChild('showcase.dish1') private dish1!: UIPanel;
  @uiChild('showcase.dish2') private dish2!: UIPanel;
  @uiChild({ name: 'list', classType: UIRewardsForRechargeItem }) private list!: UIList<RewardsForRechargeInfo>;
  @uiChild({ name: 'adsList', classType: UIAdStepItem, tells: 'ads_rewards' })
  private adsList!: UIList<ShopAdsTaskInfo | null>;
  @uiChild('adsBar') private adsBar!: UIProgressBar;
  /**
   * Stays true once rows have been shown, so later lists, such as the one after a claim, go in
   * without the wait or the scrolling.
   */
  private hasRows = false;
  private countdown: Timer | null = null;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'RewardsForRecharge' };

  override onShow() {
    super.onShow();
    tieBar(this.adsList, this.adsBar);
    this.observe('go', this.onGoClicked, this);
  }

  @bindable(UIRewardsForRechargeController, 'rechargeRebateList')
  protected showTasks({ rechargeRebateList: tasks }: UIRewardsForRechargeController) {
    // The controller starts with an empty list; that must not count as the first rows.
    if (!tasks.length) return;
    const fill = () => {
      this.hasRows = true;
      this.list.items = tasks;
    };
    const begin = () => {
      fill();
      // With the first three rewards received this scrolls to index 3, the first task whose reward
      // is still outstanding.
      this.list.scrollTo(tasks.findIndex((task) => !task.isAlreadyReceived()));
    };
    if (this.hasRows) fill();
    else this.waitAsync(SECONDS_UNTIL_ROWS, begin);
    this.showDishes(tasks);
  }

  /** The first two dishes that can be won here, each from another task. */
  private showDishes(tasks: readonly RewardsForRechargeInfo[]) {
    // A task without a dish yields an empty array, which flatMap drops: rewards of [coin], [dish
    // 5, dish 6] and [dish 7] give dishes 5 and 7.
    const dishes = tasks.flatMap(({ rewards }) => rewards.find(({ type }) => type === RewardsTypeItem.DISH) ?? []);
    for (const [index, place] of [this.dish1, this.dish2].entries()) {
      const dish = dishes[index];
      if (!dish) continue;
      this.setGLoaderUrl(place.child('icon'), Utils.getCookbookIconById(dish.id));
      place.child<UIText>('lbName')!.text = Utils.getCookbookNameById(dish.id);
    }
  }

  @bindable(UIRewardsForRechargeController, 'leftTime')
  protected showLeftTime({ leftTime }: UIRewardsForRechargeController) {
    // An earlier countdown would go on writing beside the new one.
    this.countdown?.cancel();
    if (leftTime === 0) this.lbTime.fill({ time: I18n.t('KEY_ERRORCODE_89') });
    if (leftTime > FAR_AWAY) this.lbTime.fill({ time: I18n.t('KEY_REBATE_STAYS') });
    // The -1 of a time not yet known ends here too, with no text written.
    if (leftTime <= 0 || leftTime > FAR_AWAY) return;
    const end = host.clock.now() + leftTime * 1000;
    this.writeTime(leftTime);
    // Measured against the end and not counted down: if the ticks pause for 30 seconds at 90, the
    // next one shows about 60.
    const tick = () => this.writeTime(Math.max(0, Math.round((end - host.clock.now()) / 1000)));
    this.countdown = scheduler.every(1, tick, this.view);
  }

  private writeTime(seconds: number) {
    // 93784 seconds split into four parts: 1 day, 2 hours, 3 minutes and 4 seconds.
    const parts = Zorv.Utility.secondFormat(seconds, 'dd hh mm ss').split(' ');
    this.lbTime.fill({ time: I18n.t('KEY_TIME_WITH_DAYS', ...parts) });
    if (seconds > 0) return;
    // Cancelled first, so a countdown sends 'ended' just once.
    this.countdown?.cancel();
    this.notify('ended');
  }

  @bindable(UIRewardsForRechargeController, 'adsTaskList')
  protected showSteps({ adsTaskList }: UIRewardsForRechargeController) {
    showAdTrack(this.adsList, this.adsBar, adsTaskList);
  }

  private onGoClicked() {
    // The jump is tried in any case, but where isOpen says no this window stays.
    JumpUtil.jump(GEM_PACKS);
    // The shop opens later than this window.
    if (JumpUtil.isOpen(GEM_PACKS)) this.close();
  }
}

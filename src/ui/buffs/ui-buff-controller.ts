/*
 * Holds the state of the buff window and carries out its taps. Showing it starts load(), which
 * fetches the day's counts, the steps and, if no buff runs, the buffs; until that ends, purchases
 * and claims are ignored. A purchase takes its price from what is left today, asks the server and
 * closes the window, or on an empty reply asks how things stand. A claim updates its step and
 * assigns a new list, so that the bound window draws it again.
 */
import { GameSystem } from '@/framework/game-system';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { CostType } from '@/game/common/cost-type';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import {
  AccumulativeRewardType,
  EventType,
  QuickShopType,
  RedDotNames,
  RewardsTypeItem,
} from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { messages } from '@/game/widgets/messages';
import { AdsTaskStatus, ShopAdsTaskInfo } from '@/models/shop/shop-ads-task-info';
import type { BuffData } from '@/models/skills/buff-data';
import { BuffModel } from '@/models/skills/buff-model';
import { AdsUtility } from '@/services/ads-utility';
import { offerQuickShop } from '@/services/offer-quick-shop';
import { oneAtATime } from '@/services/one-at-a-time';

/** Sells what makes business livelier for a while, and rewards the videos of the day. */
export class UIBuffController extends UIViewModel {
  buffs: readonly BuffData[] = [];
  adsTaskList: readonly ShopAdsTaskInfo[] = [];
  todayNumberOfAds = 0;
  private isReady = false;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'buy_buff', handler: this.onBuyClicked },
      { eventType: 'today_ads_rewards', handler: this.onStepClicked },
    ];
  }

  override onShow() {
    this.adsTaskList = [];
    this.isReady = false;
    this.on(EventType.NEW_DAY, this.load, this);
    return this.load();
  }

  override onClose() {
    // An empty list also tells learnOutcome() that the window is gone.
    this.buffs = [];
    this.adsTaskList = [];
  }

  /** What was used up yesterday may be there again. While a buff runs, its list would celebrate it once more. */
  private async load() {
    const net = NetRequest.getInstance();
    const isRunning = GameSystem.get(BuffModel).getRuningBuffs().length > 0;
    const today = [net.reqGetTodayOfAds(), isRunning ? null : net.reqGetBuffList()];
    // The first reply is read here; the others are awaited so that the model is up to date when
    // getBuffs() is called below. A null entry resolves at once.
    const [reply] = await Promise.all([net.reqShopAdTaskList(), ...today]);
    // Without a list the former steps stay, yet the buffs are still shown and can be bought.
    if (Array.isArray(reply?.list)) {
      const steps = stepsOfToday();
      for (const step of steps) {
        const entry = reply.list.find(({ id }) => id === step.id);
        if (entry) step.update(entry);
        step.setStatus(reply.todayNumberOfAds);
      }
      this.adsTaskList = steps;
      this.todayNumberOfAds = reply.todayNumberOfAds ?? 0;
    }
    this.buffs = GameSystem.get(BuffModel).getBuffs();
    this.isReady = true;
  }

  /** Nothing else is bought until this is over: a second video would be for nothing. */
  private async onBuyClicked(buff: BuffData) {
    if (this.isReady) await this.once(() => this.payFor(buff));
  }

  /** Free once a day, then for videos, then for gems. */
  private async payFor(buff: BuffData) {
    // Taken before the first wait: a video or a slow answer can outlast the window, and the view
    // names the one to close.
    const { view } = this;
    if (buff.isFree) await this.buy(buff, CostType.FREE, view);
    else if (!buff.checkTodayAdsLimit()) {
      // Watching yields the cost type to charge; without one nothing is bought.
      const costType = await AdsUtility.watch({ reportName: buff.adsReportName, adsId: buff.adsId });
      if (costType) await this.buy(buff, costType, view);
    } else if (buff.checkTodayGemLimit()) messages.toast(I18n.t('KEY_ERRORCODE_48'));
    else if (Utils.checkGemEnough(GameConfigUtil.manageCost.gems)) await this.buy(buff, CostType.GEMS, view);
    else {
      this.closeUI();
      offerQuickShop(QuickShopType.GEM);
    }
  }

  private async buy({ id }: BuffData, costType: number, view: typeof this.view) {
    const reply = await NetRequest.getInstance().reqBuyBuff(id, costType);
    if (!reply) {
      await this.learnOutcome();
      return;
    }
    // Done before closing, as onClose() empties the steps that the red dot is computed from.
    this.updateRedDot();
    this.closeUI(view);
  }

  /** If the answer was lost, the buff may have started: shows it before the player pays again. */
  private async learnOutcome() {
    await NetRequest.getInstance().reqGetBuffList();
    // If the window was closed during the request, the list stays empty.
    if (this.buffs.length) this.buffs = GameSystem.get(BuffModel).getBuffs();
  }

  /** The beginning of the track is no step. */
  private async onStepClicked(step: ShopAdsTaskInfo | null) {
    if (!step) return;
    if (step.status !== AdsTaskStatus.CLAIMABLE) {
      void Utils.showItemDetails({ ...step.rewards, rewardType: RewardsTypeItem.ITEM });
      return;
    }
    // Comes after the details, which can be shown while loading.
    if (!this.isReady) return;
    const reply = await this.once(() => NetRequest.getInstance().reqShopAdTaskRewards(step.id), step);
    // undefined ends it quietly, whereas another empty reply loads the steps afresh.
    if (reply === undefined) return;
    if (!reply) {
      void this.load();
      return;
    }
    // Looked up by id in the present list, since load() may have replaced the steps during the
    // request.
    const claimed = this.adsTaskList.find(({ id }) => id === reply.adTaskInfo.id);
    claimed?.update(reply.adTaskInfo);
    claimed?.setStatus(this.todayNumberOfAds);
    this.updateRedDot();
    void Utils.showRewards(reply.rewardChangeInfo);
    // The step was changed in place; the copy gives the bound property a new value.
    this.adsTaskList = [...this.adsTaskList];
  }

  private updateRedDot() {
    const isStepDue = this.adsTaskList.some(({ status }) => status === AdsTaskStatus.CLAIMABLE);
    RedDotManager.getInstance().setStatus(RedDotNames.BUFF, isStepDue || GameSystem.get(BuffModel).getBuffRedDot());
  }
}

function stepsOfToday() {
  const rows = Configs.list('AccumulatedRewards', 'Type', AccumulativeRewardType.TODAY);
  // map() makes a new array, so sorting leaves the configured rows in their order.
  return rows.map((row) => new ShopAdsTaskInfo(row)).sort((a, b) => a.config.Num - b.config.Num);
}

/*
 * Runs the main window of an event, with a tab for each function. A tab change goes through turnTo
 * and showTab, which looks up the function's model, and then load, which asks the server for its
 * data and may offer the pass. Claims and shop purchases without payment go through gain, which
 * sends the request, shows the rewards and refreshes the tasks. The subclasses fix the season, by
 * which the windows and events are picked from seasons; the summer one also keeps a ticket count
 * from the bag.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { CostType } from '@/game/common/cost-type';
import { isQuiet, keepQuiet } from '@/game/common/quiet';
import type { Func, RewardChangeInfo } from '@/game/common/records';
import {
  ActivityFuncId,
  ActivityId,
  ActivityTabType,
  EventType,
  ItemId,
  ShopBuyType,
  ShopType,
  UIName,
} from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { BagModel } from '@/models/bag/bag-model';
import type { ActivityFuncInfo } from '@/models/events/activity-func-info';
import { ActivityMingameInfo } from '@/models/events/activity-mingame-info';
import { ActivityModel } from '@/models/events/activity-model';
import { ActivityPassInfo } from '@/models/events/activity-pass-info';
import type { ActivityShopItemModel } from '@/models/events/activity-shop-item-model';
import type { ActivityTaskItemModel } from '@/models/events/activity-task-item-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';
import { endPurchase } from '@/services/purchase';
import { goToTask, isTaskInReach } from '@/ui/tasks/go-to-task';
import { fillPage } from './fill-page';
import { learnTasks } from './learn-tasks';
import { type Season, seasons } from './season';

/**
 * Types the tab argument of both events for on and emit; it has no effect at run time.
 */
declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.SWITCH_SUMMER_MIN_GAME]: [tab: ActivityTabType];
    [EventType.SWITCH_SAKURA_MIN_GAME]: [tab: ActivityTabType];
  }
}

const functions: Partial<Record<ActivityTabType, ActivityFuncId>> = {
  [ActivityTabType.PASS]: ActivityFuncId.Pass,
  [ActivityTabType.MINI_GAME]: ActivityFuncId.MiniGame,
  [ActivityTabType.TASK]: ActivityFuncId.Daily,
  [ActivityTabType.SHOP]: ActivityFuncId.Shop,
};

/** What the pages ask the server for when they are shown. The game on the beach asks by itself. */
const questions: Partial<Record<number, (info: Func) => Promise<unknown>>> = {
  [ActivityFuncId.Pass]: (info) => NetRequest.getInstance().reqGetActivityPassInfo(info),
  [ActivityFuncId.Daily]: (info) => NetRequest.getInstance().reqGetActivityTaskInfo(info),
  [ActivityFuncId.Shop]: (info) => NetRequest.getInstance().reqGetActivityShopInfo(info),
};

/** An event: the page of each of its functions is a tab. */
export abstract class UISeasonController extends UIViewModel {
  curTabType = ActivityTabType.NONE;
  /** The function of that tab; null if the event goes without it. */
  activity: ActivityFuncInfo | null = null;
  protected abstract readonly season: Season;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'activity_tab_changed', handler: this.turnTo },
      { eventType: 'go', handler: this.onGoClicked },
      { eventType: 'claim_task', handler: this.onClaimTaskClicked },
      { eventType: 'buy_goods', handler: this.onBuyGoodsClicked },
      { eventType: 'claim_pass', handler: this.onClaimPassClicked },
      {
        eventType: 'buy_pass',
        handler: (pass: ActivityPassInfo) => Zorv.uiManager.show(seasons[this.season].pass, pass),
      },
      {
        eventType: 'buy_levels',
        handler: (pass: ActivityPassInfo) => Zorv.uiManager.show(seasons[this.season].passLevels, pass),
      },
    ];
  }

  override onShow(tab = ActivityTabType.PASS) {
    this.on(seasons[this.season].switchTab, this.turnTo, this);
    // A new day calls load directly, since showTab returns at once for the tab that is open.
    this.on(EventType.NEW_DAY, this.load, this);
    // Reset so that reopening on the tab shown last still counts as a change and loads.
    this.curTabType = ActivityTabType.NONE;
    return this.showTab(tab);
  }

  /** What stands above the event goes with it. */
  override onClose() {
    const { pass, passLevels } = seasons[this.season];
    // A load that is still waiting then no longer finds its activity here, and offers no pass over
    // a closed window.
    this.activity = null;
    for (const window of [pass, passLevels]) void Zorv.uiManager.close(window);
  }

  private turnTo(tab: ActivityTabType) {
    this.awaitPage(this.showTab(tab));
  }

  private async showTab(tab: ActivityTabType) {
    if (tab === this.curTabType) return;
    this.curTabType = tab;
    const events = Zorv.modelManager.getModel(ActivityModel);
    this.activity = events?.getActivityByFuncId(this.season, functions[tab]!) ?? null;
    await this.load();
  }

  private async load() {
    const { activity } = this;
    if (!activity || activity.isOver) return;
    // A function without a question, such as the mini game, resolves with undefined and sends
    // nothing.
    await fillPage(activity, async () => questions[activity.funcId]?.(activity.funcIdInfo));
    // The tab may have changed during the wait, so the pass is offered only if it is still the one
    // shown.
    if (activity instanceof ActivityPassInfo && activity === this.activity) this.offerPass(activity);
  }

  /** Offers the pass once a day to players who have only the free track. */
  private offerPass(pass: ActivityPassInfo) {
    const { passOffer, pass: window } = seasons[this.season];
    // An empty map means that the pass is not loaded yet. One passport id still gets the offer,
    // two do not.
    if (!pass.passItemListMap.size || pass.passportIdList.length > 1 || isQuiet(passOffer)) return;
    // Marked before the window opens: load runs again when the tab is reopened, and isQuiet then
    // holds back a second offer.
    keepQuiet(passOffer);
    void Zorv.uiManager.show(window, pass);
  }

  // Tasks

  /** Leads to another tab, "….switch.3", or out of the event. */
  private onGoClicked({ config: { Jump } }: ActivityTaskItemModel) {
    // "x.switch.3" gives the form "switch" and the tab "3", sent on as the number 3. onShow has
    // tied that event to turnTo, so it acts like a tap on the tab.
    const [, form, tab] = Jump.split('.');
    if (form === 'switch') {
      this.emit(seasons[this.season].switchTab, Number(tab));
      return;
    }
    // Closed only for a task in reach; for others the window stays, while goToTask still runs.
    if (isTaskInReach(Jump)) this.closeUI();
    goToTask(Jump);
  }

  private onClaimTaskClicked({ id }: ActivityTaskItemModel) {
    return this.gain((info) => NetRequest.getInstance().reqGetActivityTaskRewards(id, info));
  }

  // Shop

  private onBuyGoodsClicked({ commodityId, config, isPurchasable, rechargeCfg }: ActivityShopItemModel) {
    if (!isPurchasable) return;
    // Goods for payment do not go through gain. Their config.Price stands where the pass window
    // puts its recharge id, so it is not an amount here.
    if (config.BuyType === ShopBuyType.PAYMENT)
      void PaymentUtility.requestGamePayment(ShopType.NEW_ACTIVITY, config.Price, rechargeCfg);
    else void this.buy(commodityId);
  }

  private async buy(id: number) {
    const ask = (info: Func) => NetRequest.getInstance().reqGetActivityShopRewards(info, id, CostType.FREE);
    if (await this.gain(ask)) endPurchase();
  }

  // Pass

  /** Claims the rewards of all levels that are due. */
  private onClaimPassClicked() {
    return this.gain((info) => NetRequest.getInstance().reqGetActivityPassRewards(info));
  }

  private async gain(ask: (info: Func) => Promise<{ rewardChangeInfo?: RewardChangeInfo } | null>) {
    // The activity is held from before the request, so a tab change meanwhile does not alter whose
    // tasks are refreshed.
    const { activity } = this;
    if (!activity) return null;
    const reply = await this.once(() => ask(activity.funcIdInfo));
    if (!reply) return null;
    void Utils.showRewards(reply.rewardChangeInfo);
    // Not awaited; learnTasks itself returns early when the claim came from the task function.
    void learnTasks(activity.funcIdInfo);
    return reply;
  }
}

export class UIMainSummerController extends UISeasonController {
  /** Tickets for surf runs. */
  ticketNums = 0;
  /**
   * Set after the base constructor has run, so the base class can use season from onShow on, but
   * not in its own field initialisers.
   */
  protected override readonly season = ActivityId.Summer;

  override onShow(tab?: ActivityTabType) {
    this.watch(Zorv.modelManager.getModel(BagModel));
    return super.onShow(tab);
  }

  override onClose() {
    super.onClose();
    this.unwatchAll();
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableItems(bag: BagModel) {
    this.ticketNums = bag.getItemNumsById(ItemId.ACTIVITY_SURF_TICKET);
  }

  override listNotificationInterests() {
    // Without the spread, the tabs, claims and purchases of the base class would no longer be
    // heard.
    return [...super.listNotificationInterests(), { eventType: 'activity_mingame_rank', handler: this.onRankClicked }];
  }

  private onRankClicked() {
    // The rank belongs to the mini game; on another tab the event is ignored.
    if (!(this.activity instanceof ActivityMingameInfo)) return;
    void Zorv.uiManager.show(UIName.MINGAME_RANK_SUMMER, this.activity.funcIdInfo, this.activity.config?.RankId);
  }
}

export class UIMainSakuraController extends UISeasonController {
  protected override readonly season = ActivityId.Sakura;
}

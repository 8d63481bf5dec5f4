/*
 * Runs the New Year window: it switches tabs, sends claims, spins and purchases to the server, and
 * shows what they bring. `switchTab` fills the one activity field that belongs to the tab, and
 * `load` then asks the server about it. Claims of days, tasks, pictures and goods go through
 * `claim`, which pays, asks and shows the rewards. The wheel goes its own way, because its rewards
 * and the counters have to wait until it stands.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { CostType } from '@/game/common/cost-type';
import { I18n } from '@/game/common/i18n';
import type { Func, RewardChangeInfo } from '@/game/common/records';
import {
  ActivityFuncId,
  ActivityId,
  ItemId,
  NewYearActivityTabType,
  QuickShopType,
  ShopBuyType,
  ShopType,
} from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import type { ActivityFuncInfo } from '@/models/events/activity-func-info';
import type { ActivityGachaInfo } from '@/models/events/activity-gacha-info';
import type { ActivityJigsawInfo } from '@/models/events/activity-jigsaw-info';
import type { ActivityJigsawItemModel } from '@/models/events/activity-jigsaw-item-model';
import { ActivityModel } from '@/models/events/activity-model';
import type { ActivityShopInfo } from '@/models/events/activity-shop-info';
import type { ActivityShopItemModel } from '@/models/events/activity-shop-item-model';
import type { ActivitySignInfo } from '@/models/events/activity-sign-info';
import { type ActivitySignItemModel, ActivitySignStatus } from '@/models/events/activity-sign-item-model';
import type { ActivityTaskInfo } from '@/models/events/activity-task-info';
import type { ActivityTaskItemModel } from '@/models/events/activity-task-item-model';
import { AdsUtility } from '@/services/ads-utility';
import { canPayGems } from '@/services/can-pay-gems';
import { oneAtATime } from '@/services/one-at-a-time';
import { payFromAllowance } from '@/services/pay-from-allowance';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import { endPurchase } from '@/services/purchase';
import { showMoreOf } from '@/services/show-more-of';
import { eventDates } from '@/ui/events/event-dates';
import { fillPage } from '@/ui/events/fill-page';
import { learnTasks } from '@/ui/events/learn-tasks';
import { goToTask, isTaskInReach } from '@/ui/tasks/go-to-task';
import type { SpinToTarget } from '@/ui/widgets/lucky-wheel';
import { isSparePiece } from './spare-piece';

type Tab = NewYearActivityTabType;
/** Gives the `costType`; undefined when it is not paid. */
type Payment = () => number | Promise<number | undefined>;
/**
 * Null means that the request brought nothing; a reply without `rewardChangeInfo` still counts as
 * a success.
 */
type Gain = { rewardChangeInfo?: RewardChangeInfo } | null;

const { NONE, SIGN, TASK, GACHA, JIGSAWS, SHOP } = NewYearActivityTabType;
/**
 * `NONE` is left out, so that `onShow` does not accept it as a tab to open.
 */
const tabs: readonly Tab[] = [SIGN, TASK, GACHA, JIGSAWS, SHOP];

const free = () => CostType.FREE;

/** What the pages ask for each time they are shown. */
const questions: Partial<Record<number, (info: Func) => Promise<unknown>>> = {
  [ActivityFuncId.Sign]: (info) => NetRequest.getInstance().reqGetActivitySignInfo(info),
  [ActivityFuncId.Daily]: (info) => NetRequest.getInstance().reqGetActivityTaskInfo(info),
  [ActivityFuncId.Gacha]: (info) => NetRequest.getInstance().reqGetActivityGachaInfo(info),
  [ActivityFuncId.Jigsaw]: (info) => NetRequest.getInstance().reqGetActivityPicInfo(info),
  [ActivityFuncId.Shop]: (info) => NetRequest.getInstance().reqGetActivityShopInfo(info),
};

/**
 * A function without a question here sends nothing and resolves at once.
 */
const learn = async ({ funcId, funcIdInfo }: ActivityFuncInfo) => questions[funcId]?.(funcIdInfo);

/** The New Year: a calendar, tasks, a wheel, pictures in pieces, and a shop. */
export class UIGeneralController extends UIViewModel {
  curTabType: Tab = NONE;
  // The function of the tab that shows; the others are null.
  signActivity: ActivitySignInfo | null = null;
  taskActivity: ActivityTaskInfo | null = null;
  gachaActivity: ActivityGachaInfo | null = null;
  jigsawActivity: ActivityJigsawInfo | null = null;
  shopActivity: ActivityShopInfo | null = null;
  activityTime = '';
  itemResNums = 0;
  itemGemNums = 0;

  /** What the wheel brings is not to be read from the counters before it stands. */
  private isSpinning = false;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'activity_tab_changed', handler: this.onTabClicked },
      { eventType: 'click_item_res_nums', handler: () => this.onTabClicked(SHOP) },
      { eventType: 'click_item_res_nums2', handler: () => PromptUtil.showQuickShop(QuickShopType.GEM) },
      { eventType: 'sign', handler: (day: ActivitySignItemModel) => this.claimDay(day, free) },
      { eventType: 'sign_for_video', handler: this.onSignForVideoClicked },
      { eventType: 'make_up', handler: this.onMakeUpClicked },
      { eventType: 'go', handler: this.onGoClicked },
      { eventType: 'claim_task', handler: this.onClaimTaskClicked },
      { eventType: 'spin', handler: this.onSpinClicked },
      { eventType: 'claim_picture', handler: this.onClaimPictureClicked },
      { eventType: 'buy_goods', handler: this.onBuyGoodsClicked },
    ];
  }

  /** Shows the calendar unless it is told another tab. An event that ended while the window was loading closes it. */
  override async onShow(tab: Tab = SIGN) {
    // The window may have been closed in the middle of a spin; a flag left over would freeze the
    // counters.
    this.isSpinning = false;
    this.watch(Zorv.modelManager.getModel(BagModel));
    const event = this.events.getActivityById(ActivityId.NewYear);
    this.activityTime = event ? eventDates(event) : '';
    // `onClose` leaves the last tab here. Without this reset, a window closed on the shop and
    // opened on the shop again would return early from `switchTab` and stay empty.
    this.curTabType = NONE;
    // The default value covers just undefined; any other value that is no tab, such as 9, becomes
    // the calendar here.
    const shown = this.switchTab(tabs.includes(tab) ? tab : SIGN);
    // Returns the loading of the page, so the caller can wait until it is filled.
    if (event) return shown;
    messages.toast(I18n.t('KEY_ERRORCODE_89'));
    // Lets `onShow` return to its caller before the window is closed.
    await Promise.resolve();
    this.closeUI();
  }

  override onClose() {
    this.unwatchAll();
    // No field belongs to `NONE`, so this sets all five to null.
    this.showFunctions(NONE);
  }

  private get events() {
    return Zorv.modelManager.getModel(ActivityModel)!;
  }

  private onTabClicked(tab: Tab) {
    this.awaitPage(this.switchTab(tab));
  }

  private async switchTab(tab: Tab) {
    // A tap on the tab that already shows neither empties the page nor asks the server again.
    if (tab === this.curTabType) return;
    this.curTabType = tab;
    // Has to come before `load`, which finds its activity through these fields.
    this.showFunctions(tab);
    await this.load();
  }

  private showFunctions(tab: Tab) {
    // Looks up the activity if the tab is its own and gives null otherwise: for `GACHA` just
    // `gachaActivity` can be filled.
    const functionOn = <Id extends ActivityFuncId>(own: Tab, id: Id) =>
      tab === own ? this.events.getActivityByFuncId(ActivityId.NewYear, id) : null;
    this.signActivity = functionOn(SIGN, ActivityFuncId.Sign);
    this.taskActivity = functionOn(TASK, ActivityFuncId.Daily);
    this.gachaActivity = functionOn(GACHA, ActivityFuncId.Gacha);
    this.jigsawActivity = functionOn(JIGSAWS, ActivityFuncId.Jigsaw);
    this.shopActivity = functionOn(SHOP, ActivityFuncId.Shop);
  }

  /**
   * At most one of the five is set, so the order does not matter.
   */
  private get activity() {
    return (
      this.signActivity ?? this.taskActivity ?? this.gachaActivity ?? this.jigsawActivity ?? this.shopActivity ?? null
    );
  }

  private async load() {
    // Kept in a variable, so the answer goes to the page that asked even if the tab changes
    // meanwhile.
    const { activity } = this;
    if (activity) await fillPage(activity, () => learn(activity));
  }

  @bridgeable(BagModel, 'items')
  protected showCounts() {
    // The bag already holds the prize while the wheel turns. `endSpin` calls this again to catch
    // up.
    if (this.isSpinning) return;
    this.itemResNums = Utils.getItemNums(ItemId.NEW_YEAR_SCORE);
    this.itemGemNums = Utils.getItemNums(ItemId.GEM);
  }

  /** One claim at a time. When it brings nothing, the page learns how things stand. */
  private claim(pay: Payment, ask: (info: Func, costType: number) => Promise<Gain>) {
    // Taken before the payment: a video takes time, and the claim must still go to the activity it
    // was started on.
    const { activity } = this;
    return this.once(async () => {
      const costType = await pay();
      // An unpaid claim ends here without a request.
      if (!activity || costType === undefined) return;
      const reply = await ask(activity.funcIdInfo, costType);
      if (!reply) {
        // The server may have carried out a claim whose reply was lost. Waiting for this inside
        // `once` keeps the next claim back until the page knows.
        await learn(activity);
        return;
      }
      // Not awaited, so the next claim need not wait until the rewards have been closed.
      void Utils.showRewards(reply.rewardChangeInfo);
      // What was just claimed can count towards a task, so the tasks are read again.
      void learnTasks(activity.funcIdInfo);
      return reply;
    });
  }

  // Calendar

  private claimDay({ config }: ActivitySignItemModel, pay: Payment) {
    return this.claim(pay, (info, costType) =>
      NetRequest.getInstance().reqGetActivitySignRewards(info, config.Days, costType),
    );
  }

  private onSignForVideoClicked(day: ActivitySignItemModel) {
    // Both video buttons send the same event; the status of the day tells doubling from making up,
    // and that changes just the name in the report.
    const isDouble = day.status === ActivitySignStatus.AD_DOUBLE;
    const reportName = isDouble ? 'ADNewYearDoubleSignRewards' : 'ADNewYearReplenishSignRewards';
    return this.claimDay(day, () => AdsUtility.watch({ reportName }));
  }

  private onMakeUpClicked(day: ActivitySignItemModel) {
    // The gems are checked before the claim starts. A missing price counts as 0.
    if (canPayGems(this.signActivity?.config?.SignConsume ?? 0)) void this.claimDay(day, () => CostType.GEMS);
  }

  // Tasks

  private onGoClicked({ config }: ActivityTaskItemModel) {
    // Closes the event just when the task can be reached; otherwise it stays open and `goToTask`
    // gives the answer.
    if (isTaskInReach(config.Jump)) this.closeUI();
    goToTask(config.Jump);
  }

  private onClaimTaskClicked({ id }: ActivityTaskItemModel) {
    return this.claim(free, (info) => NetRequest.getInstance().reqGetActivityTaskRewards(id, info));
  }

  // Wheel

  private async onSpinClicked(wheel: ActivityGachaInfo, spinToTarget: SpinToTarget) {
    // Takes out the price in gems under a new name and passes the remaining counts on as they are.
    const { costGem: gems, ...times } = wheel.gachaDayCount;
    const place = { reportName: 'ADNewYearGachaRewards', usedUp: 'KEY_UI_010' };
    const costType = await payFromAllowance(wheel.luckyWheel, { ...times, gems }, place);
    if (costType === undefined) {
      // -1 is no field: the wheel learns that there is nothing to stop on.
      spinToTarget(-1);
      return;
    }
    // Set before the request, since the reply may change the bag while the wheel is still turning.
    this.isSpinning = true;
    const reply = await this.once(
      () => NetRequest.getInstance().reqGetActivityGachaRewards(wheel.funcIdInfo, costType),
      wheel,
    );
    // The wheel needs the position in the list, not the id of the prize. With no reply nothing
    // matches and the result is -1.
    const index = wheel.getGachaList().findIndex(({ id }) => id === reply?.index);
    // Without a prize to hide the counters are released at once.
    if (index < 0) this.endSpin();
    // The callback runs when the wheel has stopped: first the counters catch up, then the rewards
    // and the tasks follow.
    spinToTarget(index, () => {
      this.endSpin();
      void Utils.showRewards(reply!.rewardChangeInfo);
      void learnTasks(wheel.funcIdInfo);
    });
    // The spin may have been used up although no reply came, so the remaining count is read anew.
    if (!reply) await learn(wheel);
  }

  private endSpin() {
    // Must come before `showCounts`, which does nothing while the flag is set.
    this.isSpinning = false;
    this.showCounts();
  }

  // Pictures

  private onClaimPictureClicked(_jigsaw: ActivityJigsawInfo, { id }: ActivityJigsawItemModel) {
    return this.claim(free, (info) => NetRequest.getInstance().reqGetActivityPicRewards(info, id));
  }

  // Shop

  private onBuyGoodsClicked(goods: ActivityShopItemModel) {
    const { config, isPurchasable } = goods;
    // Goods that are sold out or closed stop here, before any way of paying is chosen.
    if (!isPurchasable) return;
    if (config.BuyType === ShopBuyType.PAYMENT) this.buyForMoney(goods);
    else if (config.BuyType === ShopBuyType.ACTIVITY_COIN) this.buyForCoins(goods);
    else if (config.BuyType === ShopBuyType.Free) void this.buy(goods);
  }

  private buyForMoney({ config, rechargeCfg }: ActivityShopItemModel) {
    // Money goes through the payment service and not through `claim`.
    void PaymentUtility.requestGamePayment(ShopType.NEW_ACTIVITY, config.Price, rechargeCfg);
  }

  private buyForCoins(goods: ActivityShopItemModel) {
    const buy = () => void this.buy(goods);
    // Too few coins is checked first, so nobody is asked about a spare piece he could not pay for.
    if (!Utils.checkItemEnough(ItemId.NEW_YEAR_SCORE, goods.config.Price)) {
      messages.toast(I18n.t('KEY_NEW_YEAR_SHORT'));
      showMoreOf(ItemId.NEW_YEAR_SCORE);
    } else if (isSparePiece(goods.rewardsInfo)) PromptUtil.showPrompt(I18n.t('KEY_NEW_YEAR_SPARE'), buy);
    else buy();
  }

  /**
   * `free` means that no video or gems come first. The request names the goods but not their price
   * in coins.
   */
  private async buy({ commodityId }: ActivityShopItemModel) {
    const reply = await this.claim(free, (info) =>
      NetRequest.getInstance().reqGetActivityShopRewards(info, commodityId, CostType.FREE),
    );
    // A purchase that brought no reply is not reported as finished.
    if (reply) endPurchase();
  }
}

/*
 * Gathers what the main screen displays from several models and answers the taps that its window
 * reports. Model changes arrive through the `bridgeable` members, which copy or derive values into
 * fields for the window to read; game events arrive through the handlers that `onShow` registers.
 * Taps come in by name through the notification list and lead to a request, a window or a message.
 * The `funcIdsClosed` list is fed both by the restaurant model and by single events.
 */
import type { Point } from '@engine/geometry';
import { GameSystem } from '@/framework/game-system';
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ALL_SCENES } from '@/game/channel/channel';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { RestaurantRow } from '@/game/common/rows';
import { ActivityId, EventType, FuncId, ItemId, RedDotNames, ShopType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import type { ActivityInfo } from '@/models/events/activity-info';
import { ActivityModel } from '@/models/events/activity-model';
import { FuncModel } from '@/models/functions/func-model';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { RichRewardsModel } from '@/models/rich-guest/rich-rewards-model';
import { ShareModel } from '@/models/share/share-model';
import { ShopModel } from '@/models/shop/shop-model';
import type { BuffData } from '@/models/skills/buff-data';
import type { TaskInfo } from '@/models/tasks/task-info';
import { TaskModel } from '@/models/tasks/task-model';
import type { TimeLimitGiftData } from '@/models/time-limit-gift/time-limit-gift-data';
import { TimeLimitGiftModel } from '@/models/time-limit-gift/time-limit-gift-model';
import { TravelModel, TravelStatus } from '@/models/travel/travel-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { openTravel } from '@/services/open-travel';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import { TutorialManager } from '@/services/tutorial-manager';
import { showTaskReward } from '@/ui/tasks/show-task-reward';
import type { Banner } from './main-screen-effects';
import type { UIRestaurantWindow } from './ui-restaurant-window';

/**
 * The same key starts and removes the music, so both calls must use this constant.
 */
const BUFF_MUSIC = 'BGM_Buff';
const BUFF_MUSIC_PRIORITY = 2;
const IS_OVER = 'KEY_ERRORCODE_89';
const NOT_STARTED = 'KEY_ERRORCODE_109';

/** What the main screen shows of all models. */
export class UIRestaurantController extends UIViewModel {
  /**
   * Bound fields like this one take the model's value as it is. Methods with the same marker are
   * for values that have to be derived.
   */
  @bridgeable(RestaurantModel, 'level') level = 0;
  coins = 0;
  gems = 0;
  currentTaskInfo: TaskInfo | null = null;
  // The window reads rate and last score when the score arrives: the score stands last.
  environmentScoreRate = 0;
  lastEnvironmentScore = 0;
  environmentScore = 0;
  serviceScoreRate = 0;
  lastServiceScore = 0;
  serviceScore = 0;
  tasteScoreRate = 0;
  tasteScore = 0;
  @bridgeable(RichRewardsModel, 'canShowRich') isRichRewardsShow = false;
  @bridgeable(TravelModel, 'status') travelStatus = TravelStatus.NONE;
  sidebarVisble = false;
  shortcutVisble = false;
  feedVisble = false;
  /**
   * Keeps its last content while payment is closed, because the update handler returns before it
   * assigns.
   */
  timeLimitGiftList: TimeLimitGiftData[] = [];
  summerActivityVisble = false;
  newYearActivityVisble = false;
  sakuraActivityVisble = false;
  summerActivity: ActivityInfo | null = null;
  newYearActivity: ActivityInfo | null = null;
  sakuraActivity: ActivityInfo | null = null;
  funcIdsClosed: FuncId[] = [];
  /**
   * True while the idle hint should show.
   */
  preventStay = false;
  /**
   * Shared by each tap on the reward button, so a second tap during a running claim does not send
   * another request.
   */
  private readonly once = oneAtATime();

  override init() {
    const models = Zorv.modelManager;
    // These are the models that the `bridgeable` markers in this class name. A new marker for
    // another model needs that model in this list too.
    this.watch(
      models.getModel(BagModel),
      models.getModel(RestaurantModel),
      models.getModel(RichRewardsModel),
      models.getModel(TravelModel),
      models.getModel(ShareModel),
      models.getModel(ActivityModel),
    );
  }

  override listNotificationInterests() {
    return [
      { eventType: 'btnGet', handler: this.onBtnGetTaskClicked },
      { eventType: 'travel', handler: this.onBtnTravelClicked },
      { eventType: 'btn_summer_activity', handler: this.onBtnSummerActivityClicked },
      { eventType: 'btn_new_year_activity', handler: this.onBtnNewYearActivityClicked },
      { eventType: 'btn_sakura_activity', handler: this.onBtnSakuraActivityClicked },
      { eventType: 'btn_gem_pass', handler: this.onBtnGemPassClicked },
    ];
  }

  override onShow() {
    this.on(EventType.TASK_UPDATE, this.onEventTaskUpdate, this);
    this.on(EventType.TIME_LIMIT_GIFT_UPDATE, this.onEventTimeLimitGiftUpdate, this);
    this.on(EventType.FUNCIDS_CLOSED, this.onFuncIdsClosedUpdate, this);
    this.on(EventType.BANNER_POP_EFFECT, this.onEventBannerPopEffect, this);
    this.on(EventType.BUFF_EFFECT, this.onEventBuffEffect, this);
    this.on(EventType.PREVENT_STAY, this.onEventPreventStay, this);
    // The events report only later changes, so the present task and gifts are read once on
    // opening.
    this.currentTaskInfo = GameSystem.get(TaskModel).currentTaskInfo;
    const gifts = GameSystem.get(TimeLimitGiftModel);
    // Uses the event handler itself, so gifts that are waiting to pop up open in the same way as
    // those that arrive later.
    void this.onEventTimeLimitGiftUpdate(gifts.getGiftList(), gifts.getPopGiftList());
  }

  override onClose() {
    this.unwatchAll();
  }

  /**
   * Null as long as there is no view. Callers use `?.`, so a banner or buff that arrives then is
   * dropped and not kept for later.
   */
  private get window() {
    return this.view as UIRestaurantWindow | null;
  }

  // What the models hold

  @bridgeable(BagModel, 'items')
  protected onBridgeableCoins(bag: BagModel) {
    // Both counters depend on the same item list, so a change of any item refreshes the two
    // together.
    this.coins = bag.getItemNumsById(ItemId.COIN);
    this.gems = bag.getItemNumsById(ItemId.GEM);
  }

  @bridgeable(RestaurantModel, 'environmentScore')
  protected onBridgeableEnvironmentScore(restaurant: RestaurantModel) {
    this.environmentScoreRate = rateOf(restaurant, 'environmentScore', 'EnvironmentScore');
    // Has to come before the new score is stored, or the difference would be lost: going from 120
    // to 150 leaves 120 here and 150 in the score.
    this.lastEnvironmentScore = this.environmentScore;
    this.environmentScore = restaurant.environmentScore;
  }

  @bridgeable(RestaurantModel, 'serviceScore')
  protected onBridgeableServiceScore(restaurant: RestaurantModel) {
    this.serviceScoreRate = rateOf(restaurant, 'serviceScore', 'ServiceScore');
    // Same order as for the environment score: the old value is saved first and the new one is set
    // last.
    this.lastServiceScore = this.serviceScore;
    this.serviceScore = restaurant.serviceScore;
  }

  @bridgeable(RestaurantModel, 'tasteScore')
  protected onBridgeableTasteScore(restaurant: RestaurantModel) {
    // Taste keeps no previous value, so only the rate has to be ready before the score.
    this.tasteScoreRate = rateOf(restaurant, 'tasteScore', 'TasteScore');
    this.tasteScore = restaurant.tasteScore;
  }

  @bridgeable(RestaurantModel, 'funcIdsCloseds')
  protected onBridgeableFuncIdsCloseds({ funcIdsCloseds }: RestaurantModel) {
    // The model may hold no list yet; an empty one means that nothing is closed.
    this.funcIdsClosed = funcIdsCloseds ?? [];
  }

  @bridgeable(ActivityModel, 'activityBtnStateMap')
  protected onBridgeableActivityBtnStateMap({ activityBtnStateMap: shown }: ActivityModel) {
    // An activity missing from the map keeps its present state. An explicit false is not replaced
    // by `??`, so it does hide the button.
    this.summerActivityVisble = shown.get(ActivityId.Summer) ?? this.summerActivityVisble;
    this.newYearActivityVisble = shown.get(ActivityId.NewYear) ?? this.newYearActivityVisble;
    this.sakuraActivityVisble = shown.get(ActivityId.Sakura) ?? this.sakuraActivityVisble;
  }

  /** An event that is gone stays here: a tap on its button then says that it is over. */
  @bridgeable(ActivityModel, 'activityMap')
  protected onBridgeableActivityMap(activities: ActivityModel) {
    this.summerActivity = activities.getActivityById(ActivityId.Summer) ?? this.summerActivity;
    this.newYearActivity = activities.getActivityById(ActivityId.NewYear) ?? this.newYearActivity;
    this.sakuraActivity = activities.getActivityById(ActivityId.Sakura) ?? this.sakuraActivity;
  }

  @bridgeable(ShareModel, 'hasSidebarRewards')
  protected onBridgeableDouyinSidebarRewards({ hasSidebarRewards }: ShareModel) {
    // The sidebar exists only on this channel; elsewhere the button keeps its initial hidden
    // state.
    if (!isOnDouYin()) return;
    const show = (exists: boolean) => {
      this.sidebarVisble = exists;
      // The dot is set only if the sidebar exists, and follows the reward in both directions.
      if (exists) RedDotManager.getInstance().setStatus(RedDotNames.DOUYIN_SIDEBAR, hasSidebarRewards);
    };
    // A failed check counts as no sidebar, so the button is hidden.
    ChannelManager.instance.checkScene(show, () => show(false));
  }

  @bridgeable(ShareModel, 'hasShortcutRewards')
  protected onBridgeableDouyinShortcutRewards({ hasShortcutRewards }: ShareModel) {
    if (!isOnDouYin()) return;
    const show = (exists: boolean) => {
      // The button stays until there is nothing left to do: without a shortcut it invites to add
      // one, with a shortcut it shows only while a reward waits. Shortcut there and no reward
      // gives false.
      this.shortcutVisble = !exists || hasShortcutRewards;
      if (hasShortcutRewards) RedDotManager.getInstance().setStatus(RedDotNames.DOUYIN_SHORTCUT, true);
    };
    const hide = () => {
      this.shortcutVisble = false;
    };
    ChannelManager.instance.checkShortcut(show, hide);
  }

  @bridgeable(ShareModel, 'hasFeedRewards')
  protected onBridgeableDouyinFeedRewards({ hasFeedRewards }: ShareModel) {
    if (!isOnDouYin()) return;
    const show = (isSubscribed: boolean) => {
      // Same rule as for the shortcut: shown to players who have not subscribed, and to
      // subscribers only while a reward waits.
      this.feedVisble = !isSubscribed || hasFeedRewards;
      if (hasFeedRewards) RedDotManager.getInstance().setStatus(RedDotNames.DOUYIN_FEED, true);
    };
    const hide = () => {
      this.feedVisble = false;
    };
    ChannelManager.instance.checkFeedSubscribeStatus(ALL_SCENES, show, hide);
  }

  // What happens

  private onEventTaskUpdate(task: TaskInfo) {
    this.currentTaskInfo = task;
    // Progress in the tasks can unlock the shop, so each update is a chance to fetch its goods.
    this.onShopUnlock();
  }

  private onShopUnlock() {
    if (!GameSystem.get(FuncModel).isUnlockFunc(FuncId.SHOP)) return;
    // Goods already loaded are not fetched again. An empty list counts as not loaded, so the
    // request goes out on the next task update as well.
    if (Zorv.modelManager.getModel(ShopModel)?.goodsList.size) return;
    void NetRequest.getInstance().reqShopSync(ShopType.GOODS);
  }

  /** New gifts open one after another, as soon as no other window is open: after the rise in level that brings them. */
  private async onEventTimeLimitGiftUpdate(gifts: TimeLimitGiftData[], fresh: readonly TimeLimitGiftData[]) {
    if (PaymentUtility.isPaymentClosed()) return;
    this.timeLimitGiftList = gifts;
    // Gives up the current turn first, so that windows opened by the same change, such as the one
    // for a new level, get ahead of the gifts.
    if (fresh.length) await Zorv.Utility.waitSync(0);
    // Each push is awaited before the next one starts, which keeps the gifts in the order of the
    // list.
    for (const gift of fresh) await Zorv.uiManager.pushUnique(gift.window, gift);
  }

  private onFuncIdsClosedUpdate(id: FuncId) {
    // Builds a new array and assigns it, so the change is an assignment to the field and the array
    // taken over from the model is not altered.
    this.funcIdsClosed = [...this.funcIdsClosed, id];
  }

  private onEventBannerPopEffect(banner: Banner) {
    this.window?.addBanner(banner);
  }

  /** Without a buff, none runs any more. */
  private onEventBuffEffect(buff?: BuffData) {
    if (buff) {
      this.window?.addBuffEffect(buff);
      // The music is pushed with a priority and later removed by key, so this handler does not
      // need to know what played before.
      Zorv.audioManager.pushBGM(BUFF_MUSIC, BUFF_MUSIC_PRIORITY);
    } else {
      this.window?.removeBuffEffect();
      Zorv.audioManager.removeBGM(BUFF_MUSIC);
    }
  }

  /** The player has done nothing for a while, or moves again. A tutorial that hears the same may show its own hint again. */
  private async onEventPreventStay(isIdle: boolean) {
    // Lets the other listeners of the same event finish first; a tutorial may only then say that
    // it is showing.
    await Promise.resolve();
    const needsNoHint = TutorialManager.getInstance().isShowingTutorial() || this.currentTaskInfo?.isFinalTask();
    // When the player moves again the result is false in any case. While idle, a tutorial on
    // screen or the final task suppresses the hint.
    this.preventStay = isIdle && !needsNoHint;
  }

  // What the player taps

  /** `from`: of the task bar, in the world. */
  private async onBtnGetTaskClicked(from: Point) {
    const task = this.currentTaskInfo;
    // Without a task nothing is requested. A null reply, from a failed claim or one that `once`
    // turned away, ends the method before any reward is shown.
    const reply = task && (await this.once(() => NetRequest.getInstance().reqTaskReward(task.id)));
    if (!reply) return;
    showTaskReward(reply.rewardChangeInfo, from);
    // Runs after the reply, when the update event has already replaced the current task. The local
    // `task` still is the one that was paid.
    this.onTaskRewarded();
  }

  /** The task is the next one already. */
  private onTaskRewarded() {
    // Read afresh from the field for that reason. It cannot be null, since the claim started from
    // an existing task and updates only put another in its place.
    const task = this.currentTaskInfo!;
    TutorialManager.getInstance().checkTaskGuide(task);
    PromptUtil.show3DayGift(task.id);
    PromptUtil.showPaiLianVipByTaskId(task.id);
    // Applies when task 1 has become the current one, so the offer comes right after the task
    // before it was paid.
    if (task.id === 1) PromptUtil.showFeedSubscribe();
    ReportLogger.event('TaskProgress', { task_id: task.id });
  }

  private onBtnTravelClicked() {
    void openTravel(this.travelStatus);
  }

  private onBtnSummerActivityClicked() {
    // Before the start, this event opens its entry window, which receives the event itself.
    enter(this.summerActivity, UIName.MAIN_SUMMER, (event) => void Zorv.uiManager.show(UIName.ENTRY_SUMMER, event));
  }

  private onBtnNewYearActivityClicked() {
    // This one has no entry window, so an early tap gives only a message.
    enter(this.newYearActivity, UIName.NEW_YEAR, () => messages.toast(I18n.t(NOT_STARTED)));
  }

  private onBtnSakuraActivityClicked() {
    enter(this.sakuraActivity, UIName.SAKURA, (event) => void Zorv.uiManager.show(UIName.ENTRY_SAKURA, event));
  }

  private onBtnGemPassClicked() {
    // The unlock check comes first, so a locked function is dealt with before the payment switch
    // is looked at. Either one stops the tap.
    if (!GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.GEM_PASS) || PaymentUtility.isPaymentClosed()) return;
    const passes = GameSystem.get(GemPassModel);
    const id = passes.getNewestUnlockedGemPass();
    // Without an unlocked pass the window opens with no id. Otherwise a bought pass opens its own
    // window, and one that is not bought, or has no data, opens the pop-up for that id.
    if (id === null) void Zorv.uiManager.show(UIName.GEM_PASS);
    else void Zorv.uiManager.show(passes.getGemPassData(id)?.isPurchase ? UIName.GEM_PASS : UIName.GEM_PASS_POP, id);
  }
}

const isOnDouYin = () => ChannelManager.instance.isChannelEqual('douyin');

/** Percent of what the level asks for. */
function rateOf(
  restaurant: RestaurantModel,
  score: 'environmentScore' | 'serviceScore' | 'tasteScore',
  target: keyof RestaurantRow & `${string}Score`,
) {
  // Rounded down, so 100 appears only once the target is reached: 150 of 200 gives 75, and 199 of
  // 200 gives 99. A score above the target gives more than 100. A level without a row has nothing
  // to reach and counts as 100.
  const row = Configs.get('Restaurant', 'Level', restaurant.level);
  return row ? Math.floor((restaurant[score] / row[target]) * 100) : 100;
}

/**
 * Shared by the three event buttons. The end is tested before the start, because an event that is
 * over may count as started too. Without event data the tap does nothing.
 */
function enter(event: ActivityInfo | null, window: UIName, onEarly: (event: ActivityInfo) => void) {
  if (!event) return;
  if (event.isOver) messages.toast(I18n.t(IS_OVER));
  else if (event.isStart) void Zorv.uiManager.show(window);
  else onEarly(event);
}

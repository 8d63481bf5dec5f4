/*
 * Keeps the counters, task, event buttons and red dots over the world in step with
 * UIRestaurantController. Methods marked with bindable take a property from the controller and
 * write it into the view. Level, task and switched-off functions meet in updateFuncBtnState, which
 * applies the gates and then closes the gaps between buttons; handlers for events, platform
 * rewards and timed gifts change their own visibility and call lineUp themselves. Red dots take
 * another path: readDots subscribes onUpdateRedDot on show and again when the level or the task
 * changes, and onClose drops the subscription.
 */
import { scheduler } from '@engine/scheduler';
import {
  fixedAddresses,
  type PageController,
  setClass,
  type UIButton,
  type UIList,
  type UIPanel,
  type UISkeleton,
  type UIText,
} from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { ChannelManager } from '@/game/channel/channel-manager';
import { I18n } from '@/game/common/i18n';
import { FuncId, ItemId, RedDotNames, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { forgetDots, listenToDots } from '@/game/red-dots/listen-to-dots';
import { messages } from '@/game/widgets/messages';
import { showLevel } from '@/game/widgets/show-level';
import { TextMarquee } from '@/game/widgets/text-marquee';
import type { ActivityInfo } from '@/models/events/activity-info';
import { FuncModel } from '@/models/functions/func-model';
import type { BuffData } from '@/models/skills/buff-data';
import type { TimeLimitGiftData } from '@/models/time-limit-gift/time-limit-gift-data';
import { TravelStatus } from '@/models/travel/travel-model';
import { EffectManager, GAIN_DEPTH } from '@/services/effect-manager';
import { PaymentUtility } from '@/services/payment-utility';
import { TweenUtil } from '@/services/tween-util';
import { spread, stack } from '@/ui/widgets/line-up';
import { UIButtonAds } from '@/ui/widgets/ui-button-ads';
import { applyGates, isServed, rebateTimeLeft } from './function-gates';
import { GuidingHand } from './guiding-hand';
import { MainScreenButtons } from './main-screen-buttons';
import { mainScreenDots, showDot } from './main-screen-dots';
import { type Banner, MainScreenEffects } from './main-screen-effects';
import { UIRestaurantController } from './ui-restaurant-controller';
import { UIRestaurantMapItem } from './ui-restaurant-map-item';

const GIFTS_IN_VIEW = 3;
/** Where a gain in the scores begins to rise, from the middle of the screen. */
const SCORE_HEIGHT = 100;
/**
 * How long showTaskHint leaves the hand on the screen before it hides it again.
 */
const POINTING_SECONDS = 5;
/** By then, a number has risen out of the way of the next. */
const SECONDS_BETWEEN_GAINS = 0.65;

/**
 * In these four lists, lineUp puts "btn" before each name and looks up the child of the view, so
 * the spelling has to match the view exactly, "Collectble" included. The order here is the order
 * in which the buttons are handed on for placing.
 */
const offers = ['Summer', 'NewYear', 'Sakura', '3DayGift', 'GemPass', 'Privilege', 'RewardsForRecharge'];
const days = ['DailyTask', 'Buff', 'SignIn', 'Travel', 'Collection', 'Collectble', 'GameClub', 'TapLink'];
const platformRewards = ['DouYinSidebar', 'DouYinShortcut', 'DouYinFeed'];
const dock = ['Decoration', 'CookBook', 'Research', 'Employee', 'Customer', 'Shop'];

/** The screen over the world. It stays open as long as the game runs. */
export class UIRestaurantWindow extends MainScreenButtons {
  /**
   * Gets its class from the constructor, which ties UIRestaurantMapItem to this part of the view.
   */
  @uiChild('btnMap') btnMap!: UIRestaurantMapItem;
  @uiChild({
    name: 'TimeLimitList',
    onRender: (window: UIRestaurantWindow) => window.onRenderTimeLimitItem,
    onClick: (window: UIRestaurantWindow) => window.onTimeLimitItemClicked,
  })
  private timeLimitList!: UIList<TimeLimitGiftData>;
  @uiChild('ItemNotice') private itemNotice!: UIPanel;
  @uiChild('NoticeCtrl') private noticeCtrl!: PageController;
  @uiChild('UpgradeCtrl') private upgradeCtrl!: PageController;
  @uiChild('GuideCtrl') private guideCtrl!: PageController;
  @uiChild('guideHand') private guideHand!: UISkeleton;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'Main' };
  protected override _isMain = true;
  /**
   * Kept from the last binding because showEvent and onUpdateRedDot need the list at times when
   * the controller does not pass it.
   */
  private funcIdsClosed: readonly FuncId[] = [];
  /**
   * The task shown last, 0 before the first one. It tells progress on the same task from the
   * arrival of a new one.
   */
  private taskId = 0;
  /** What counters have gained since the number that still rises from them. */
  private readonly gains = new Map<UIButton, number>();
  /**
   * Made in onShow from the bound skeleton, so showHand can work only after that.
   */
  private hand!: GuidingHand;
  /**
   * The view is passed as a function, so that this line does not read it while the window is still
   * being constructed.
   */
  private readonly effects = new MainScreenEffects(() => this.view);

  constructor() {
    super();
    setClass(fixedAddresses.mapSwitcher, UIRestaurantMapItem);
    setClass(fixedAddresses.adButton, UIButtonAds);
  }

  /**
   * Gains of coins and gems are given the icons of their counters as end points. The two channel
   * buttons depend on the channel name, and a missing name hides both.
   */
  override onShow() {
    super.onShow();
    this.addEndPoint(ItemId.COIN, this.btnCoin);
    this.addEndPoint(ItemId.GEM, this.btnGem);
    this.view.transition('t1').play();
    this.hand = new GuidingHand(this.guideHand);
    this.btnShop.visible = !PaymentUtility.isPaymentClosed();
    const channel = ChannelManager.instance.getChannelName() ?? '';
    this.btnKeFu.visible = ['douyin', 'wechat', 'wechat_quick'].includes(channel);
    this.btnTapLink.visible = channel === 'taptap';
    TextMarquee.getInstance().init(this.itemNotice, this.noticeCtrl);
    this.readDots();
  }

  override onClose() {
    super.onClose();
    // Has to name the same method and owner as the schedule call in updateFuncBtnState, or the
    // check would go on each second after closing.
    Zorv.timerManager.unschedule(this.checkRobateEndTime, this);
    forgetDots(mainScreenDots);
  }

  /** Its parts slide in one by one instead. */
  override doShowAnimation() {}

  private addEndPoint(item: ItemId, counter: UIButton) {
    const icon = counter.child('icon')!;
    EffectManager.getInstance().addEndPoint(item, Utils.toWorldPosition(icon), icon.node);
  }

  // Level, currencies and scores

  @bindable(UIRestaurantController, 'level')
  protected onBindableLevel(main: UIRestaurantController) {
    showLevel(this.btnLv, main.level);
    // That handler does nothing while its function is locked. A new level may unlock it, so it
    // runs again here to bring up a guest that was held back.
    this.onBindableIsRichRewardsShow(main);
    this.updateFuncBtnState();
    this.readDots();
  }

  @bindable(UIRestaurantController, 'coins')
  protected onBindableCoins({ coins }: UIRestaurantController) {
    this.showCount(this.btnCoin, coins, 'Common/icon_jinbi');
  }

  @bindable(UIRestaurantController, 'gems')
  protected onBindableGems({ gems }: UIRestaurantController) {
    this.showCount(this.btnGem, gems, 'Common/icon_zuanshi');
  }

  /** The counter itself remembers the number that it showed: it is written in plain digits. */
  private showCount(counter: UIButton, count: number, icon: string) {
    // Read before the title is overwritten, since the former count is stored nowhere else. A
    // former count of 0 raises no number, so going from 0 to 50 just changes the title.
    const former = Number(counter.title);
    counter.title = String(count);
    if (former <= 0 || count <= former) return;
    // No entry means that nothing is rising; 0 means that a number is rising and nothing waits
    // behind it. Going from 100 to 150 raises 50 at once; 170 and then 200 within the pause add 20
    // and 30, and 50 rises next.
    const waiting = this.gains.get(counter);
    if (waiting === undefined) this.showGain(counter, count - former, icon);
    else this.gains.set(counter, waiting + count - former);
  }

  /** What comes in before the number has risen out of the way is the next one, as a sum. */
  private showGain(counter: UIButton, gain: number, icon: string) {
    const { x, y } = Utils.toWorldPosition(counter);
    EffectManager.getInstance().numbersFlyInMainUI(icon, gain, { x, y: y - GAIN_DEPTH });
    // Marks the counter as busy, so that showCount adds later gains to the sum instead of starting
    // a second number.
    this.gains.set(counter, 0);
    this.waitAsync(SECONDS_BETWEEN_GAINS, () => {
      const next = this.gains.get(counter)!;
      // The entry goes before the next round. Without this, a counter with nothing waiting would
      // stay busy and its later gains would never rise.
      this.gains.delete(counter);
      if (next) this.showGain(counter, next, icon);
    });
  }

  /** A gain rises once over the middle of the screen. */
  @bindable(UIRestaurantController, 'environmentScore')
  protected onBindableEnvironmentScore(main: UIRestaurantController) {
    // A last score of 0 stands for nothing to compare with. From 120 to 150, a gain of 30 rises.
    const { environmentScore, lastEnvironmentScore, environmentScoreRate } = main;
    showRate(this.btnEnvironmentScore, environmentScoreRate);
    const gain = environmentScore - lastEnvironmentScore;
    if (lastEnvironmentScore === 0 || gain <= 0) return;
    const { x, y } = Utils.toWorldPosition(this.view);
    const place = { x, y: y + SCORE_HEIGHT };
    EffectManager.getInstance().scoreFly(null, I18n.t('KEY_PROPERTIES_1'), place, gain);
    // Uses up the comparison, so that another call with the same score does not raise the same
    // gain again.
    main.lastEnvironmentScore = 0;
  }

  @bindable(UIRestaurantController, 'serviceScore')
  protected onBindableServiceScore({ serviceScoreRate }: UIRestaurantController) {
    showRate(this.btnServiceScore, serviceScoreRate);
  }

  @bindable(UIRestaurantController, 'tasteScore')
  protected onBindableTasteScore({ tasteScoreRate }: UIRestaurantController) {
    showRate(this.btnTasteScore, tasteScoreRate);
  }

  // The current task

  @bindable(UIRestaurantController, 'currentTaskInfo')
  protected onBindableCurrentTaskInfo({ currentTaskInfo: task }: UIRestaurantController) {
    // Without a task, the button keeps what it showed before.
    if (!task) return;
    this.btnTask.visible = !task.isFinalTask();
    // The sound belongs to the moment of completion: same task, finished now, and still on the
    // unfinished page. The test must come before the page is set below. A task that is already
    // finished when first shown stays silent, as taskId is still 0.
    if (task.id === this.taskId && task.isFinished() && this.taskState.page === 0) {
      void Zorv.audioManager.playOneShot('Task@Done');
    }
    this.taskState.page = task.isFinished() ? 1 : 0;
    this.btnTask.child<UISkeleton>('shine')?.setAnimation(task.isFinished() ? 'animation' : '', true);
    this.btnTask.child<UISkeleton>('reward')?.setAnimation(task.isFinished() ? 'idle' : '', true);
    this.btnTask.child<UIText>('lbTaskDesc')!.text = task.getTaskDescription();
    this.btnTask.child<UIText>('lbProgress')!.text = `${task.progress}/${task.getTaskMaxProgress()}`;
    this.updateFuncBtnState();
    // The first task after opening is no change of task, so it comes without the transition.
    if (this.taskId && task.id !== this.taskId) {
      this.view.transition('next').play();
      this.readDots();
    }
    // Comes last because the checks above compare the new task with the former one.
    this.taskId = task.id;
  }

  @bindable(UIRestaurantController, 'preventStay')
  protected onBindablePreventStay({ preventStay }: UIRestaurantController) {
    // On another page of hideCtrl the change is passed over, and the hand stays as it was.
    if (this.hideCtrl.page === 0) this.showHand(preventStay);
  }

  /** Shows for a moment where the main task is done. */
  showTaskHint() {
    // Does not look at hideCtrl, unlike the binding above.
    this.showHand(true);
    scheduler.after(POINTING_SECONDS, () => this.showHand(false), this.view);
  }

  private showHand(isShown: boolean) {
    this.guideCtrl.page = isShown ? 1 : 0;
    if (isShown) this.hand.start();
    else this.hand.stop();
  }

  // Which buttons there are

  @bindable(UIRestaurantController, 'funcIdsClosed')
  protected onBindableFuncIdsClosed({ funcIdsClosed }: UIRestaurantController) {
    // Stored first, since updateFuncBtnState reads the field and not an argument.
    this.funcIdsClosed = funcIdsClosed;
    this.updateFuncBtnState();
  }

  /** Follows the level, the task, and what the server has switched off. */
  updateFuncBtnState() {
    // The gates come first and lineUp last, because the places of the buttons depend on which of
    // them are visible.
    applyGates(this.view, this.funcIdsClosed);
    const functions = GameSystem.get(FuncModel);
    this.btnMap.visible = functions.isUnlockFunc(FuncId.MAP);
    const isPaymentOpen = !PaymentUtility.isPaymentClosed();
    const calling: [UIButton, FuncId][] = [
      [this.btnSummer, FuncId.SUMMER_ACTIVITY],
      [this.btnNewYear, FuncId.NEW_YEAR],
      [this.btnSakura, FuncId.SAKURA_ACTIVITY],
    ];
    for (const [button, func] of calling) {
      // An event button is animated only while payment is open and its function is unlocked;
      // otherwise the loop is switched off here.
      button.transition('t1').loop(isPaymentOpen && functions.isUnlockFunc(func));
    }
    // This method runs at each change of level or task, so the check for an existing timer keeps a
    // second one from being added. With no time left, none is started.
    if (rebateTimeLeft() > 0 && !Zorv.timerManager.checkExists(this.checkRobateEndTime, this)) {
      Zorv.timerManager.schedule(this.checkRobateEndTime, 1, this);
    }
    this.lineUp();
  }

  private checkRobateEndTime() {
    // Runs once a second until the time is up, then removes its own timer, hides the button and
    // closes the gap that it leaves.
    if (rebateTimeLeft() > 0) return;
    Zorv.timerManager.unschedule(this.checkRobateEndTime, this);
    this.btnRewardsForRecharge.visible = false;
    this.lineUp();
  }

  /** Leaves no gaps between the buttons at the edges. */
  private lineUp() {
    const buttons = (names: readonly string[]) => names.map((name) => this.view.child(`btn${name}`)!);
    // The list of timed gifts takes its place after the offers, in the same stack.
    stack([...buttons(offers), this.timeLimitList]);
    stack(buttons([...days, ...platformRewards]));
    spread(buttons(dock), 1080);
  }

  @bindable(UIRestaurantController, 'summerActivityVisble')
  protected onBindableSummerActivityVisble({ summerActivityVisble }: UIRestaurantController) {
    this.showEvent('btnSummer', summerActivityVisble, UIName.MAIN_SUMMER);
  }

  @bindable(UIRestaurantController, 'newYearActivityVisble')
  protected onBindableNewYearActivityVisble({ newYearActivityVisble }: UIRestaurantController) {
    this.showEvent('btnNewYear', newYearActivityVisble, UIName.NEW_YEAR);
  }

  @bindable(UIRestaurantController, 'sakuraActivityVisble')
  protected onBindableSakuraActivityVisble({ sakuraActivityVisble }: UIRestaurantController) {
    this.showEvent('btnSakura', sakuraActivityVisble, UIName.SAKURA);
  }

  /** An event that ends takes its window along. */
  private showEvent(name: string, isOn: boolean, window: UIName) {
    // Three conditions must hold for the button: the event is on, payment is open, and the
    // function has not been switched off.
    const isOffered = !PaymentUtility.isPaymentClosed() && isServed(name, this.funcIdsClosed);
    this.view.child(name)!.visible = isOn && isOffered;
    this.lineUp();
    // The message appears only if the window of the event is open at that moment. An event that is
    // off from the start therefore hides its button without a word.
    if (isOn || !Zorv.uiManager.get(window)) return;
    void Zorv.uiManager.close(window);
    messages.toast(I18n.t('KEY_ERRORCODE_89'));
  }

  @bindable(UIRestaurantController, 'summerActivity')
  protected onBindableSummerActivity({ summerActivity }: UIRestaurantController) {
    showDates(this.btnSummer, summerActivity);
  }

  @bindable(UIRestaurantController, 'newYearActivity')
  protected onBindableNewYearActivity({ newYearActivity }: UIRestaurantController) {
    showDates(this.btnNewYear, newYearActivity);
  }

  @bindable(UIRestaurantController, 'sakuraActivity')
  protected onBindableSakuraActivity({ sakuraActivity }: UIRestaurantController) {
    showDates(this.btnSakura, sakuraActivity);
  }

  @bindable(UIRestaurantController, 'travelStatus')
  protected onBindableTravelStatus({ travelStatus }: UIRestaurantController) {
    const bus = this.btnTravel.child<UISkeleton>('traveling')!;
    // The visibility set here also picks the animation in the next line.
    bus.visible = travelStatus === TravelStatus.TRAVELING;
    bus.setAnimation(bus.visible ? 'animation' : '', true);
  }

  @bindable(UIRestaurantController, 'sidebarVisble')
  protected onBindableSidebarVisble({ sidebarVisble }: UIRestaurantController) {
    this.btnDouYinSidebar.visible = sidebarVisble;
    // The button has just come or gone, so the stack at its edge has to be placed anew; the two
    // handlers below do the same.
    this.lineUp();
  }

  @bindable(UIRestaurantController, 'shortcutVisble')
  protected onBindableShortcutVisble({ shortcutVisble }: UIRestaurantController) {
    this.btnDouYinShortcut.visible = shortcutVisble;
    this.lineUp();
  }

  @bindable(UIRestaurantController, 'feedVisble')
  protected onBindableFeedVisble({ feedVisble }: UIRestaurantController) {
    this.btnDouYinFeed.visible = feedVisble;
    this.lineUp();
  }

  // Red dots

  /** Those of a function that has just opened have changed while nobody could see them. */
  private readDots() {
    listenToDots(mainScreenDots, this.onUpdateRedDot.bind(this));
  }

  /**
   * Two names have a display of their own, and the others go to showDot.
   */
  private onUpdateRedDot(isOn: boolean, name: string, type: number) {
    if (name === RedDotNames.RESTAURANT) this.onShopUpgradeAnimation(isOn);
    else if (name === RedDotNames.COLLECTIBLE) this.showCollectibleDots(isOn, type);
    else showDot(this.view, name, isOn);
    // The dot of the three-day gift also signals that its button may have to come or go, so the
    // gate of that one button is applied again and the gap closed.
    if (name !== RedDotNames.THREE_DAY_GIFT) return;
    applyGates(this.view, this.funcIdsClosed, ['btn3DayGift']);
    this.lineUp();
  }

  /** The scores suffice for the next level: the badge says so until it is risen. */
  private onShopUpgradeAnimation(isReady: boolean) {
    const calling = [
      this.btnLv.transition('UpGrade'),
      this.upgradeAperture.transition('t0'),
      this.upgradeAperture.transition('t1'),
    ];
    for (const transition of calling) transition.loop(isReady);
    // The two controllers count their pages the opposite way: when ready, the badge is on page 0
    // and the window on page 1.
    const badge = this.btnLv.controller('UpgradeCtrl');
    if (badge) badge.page = isReady ? 0 : 1;
    this.upgradeCtrl.page = isReady ? 1 : 0;
  }

  /** Type 1: something new can be activated; 0: something can be improved. */
  private showCollectibleDots(isOn: boolean, type: number) {
    // At most one of the two dots is lit, and both go out when isOn is false.
    this.btnCollectble.child('redDot')!.visible = isOn && type === 1;
    this.btnCollectble.child('redDot2')!.visible = isOn && type === 0;
  }

  // Gifts for a limited time

  @bindable(UIRestaurantController, 'timeLimitGiftList')
  protected onBindableTimeLimitGiftList({ timeLimitGiftList }: UIRestaurantController) {
    // An empty list is hidden, so that the stack can close up. The items are set before the cells
    // are fitted, and lineUp follows when both are done.
    this.timeLimitList.visible = timeLimitGiftList.length > 0;
    this.timeLimitList.items = timeLimitGiftList;
    this.timeLimitList.fitCells(GIFTS_IN_VIEW);
    this.lineUp();
  }

  private onRenderTimeLimitItem(gift: TimeLimitGiftData, cell: UIButton) {
    cell.title = I18n.t('KEY_UI_048');
    cell.icon = Utils.getIconURL(gift.config?.BtnIcon ?? '', 'UIRestaurant');
    TweenUtil.guiCountdown(cell.child<UIText>('time'), gift.leftTime);
  }

  private onTimeLimitItemClicked(gift: TimeLimitGiftData) {
    this.click();
    // The gift itself names the window that sells it and is passed along as its argument.
    void Zorv.uiManager.show(gift.window, gift);
  }

  // Visitors and effects

  @bindable(UIRestaurantController, 'isRichRewardsShow')
  protected onBindableIsRichRewardsShow({ isRichRewardsShow }: UIRestaurantController) {
    // While the function is locked the button is left untouched; onBindableLevel calls this again
    // at the next level.
    if (!GameSystem.get(FuncModel).isUnlockFunc(FuncId.RICH_REWARDS)) return;
    this.btnRichReward.visible = isRichRewardsShow;
    if (!isRichRewardsShow) return;
    Zorv.audioManager.playOneShot('bell_2');
    const guest = this.btnRichReward.child<UISkeleton>('anim');
    // The guest's entrance plays once, and its end starts the idle loop.
    Utils.playAnimation(guest, 'tanchu', false, () => Utils.playAnimation(guest, 'idle_1', true));
  }

  addBanner(banner: Banner) {
    this.effects.announce(banner);
  }

  addBuffEffect(buff: BuffData) {
    // Only the mark on the button lasts until removeBuffEffect; the celebration is started here
    // and not ended there.
    this.markBuff(true);
    this.effects.celebrate(buff);
  }

  removeBuffEffect() {
    this.markBuff(false);
  }

  private markBuff(isRunning: boolean) {
    const mark = this.btnBuff.controller('TransitionCtrl');
    if (mark) mark.page = isRunning ? 1 : 0;
  }
}

function showRate(button: UIButton, rate: number) {
  // Rates above 100 are cut: 130 shows as 100% on page 0, while 85 shows as 85% on page 1.
  const shown = Math.min(100, rate);
  button.title = `${shown}%`;
  const state = button.controller('RateCtrl');
  if (state) state.page = shown === 100 ? 0 : 1;
}

function showDates(button: UIButton, event: ActivityInfo | null) {
  // Without an event, the dates shown before stay in place.
  if (!event) return;
  const [start, end] = [event.startTime, event.endTime].map((time) => Zorv.Utility.timestampToMonth(time));
  button.child<UIText>('lbTime')!.text = `${start}-${end}`;
}

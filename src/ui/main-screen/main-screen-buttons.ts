/*
 * Binds the main screen's buttons to handlers by name and sends each tap on its way. Some handlers
 * open a window directly through `open`, some go through `openFunction`, which takes the function
 * and window from `gates` and checks the lock, and others only raise an event with `notify`.
 * Whether a button is visible is mostly left to others; the handlers check what they need when the
 * tap comes. A subclass supplies the rest of the window.
 */
import type { PageController, UIButton, UIPanel } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { ChannelManager } from '@/game/channel/channel-manager';
import { FuncId, ItemGetWayId, QuickShopType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { FuncModel } from '@/models/functions/func-model';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import { showCheapestFurniture } from '@/ui/decoration/show-cheapest-furniture';
import { JumpUtil } from '@/ui/jump-util';
import { CameraUtility } from '@/world/map/camera-utility';
import { gates } from './function-gates';

/**
 * Played by `click` unless a handler names a sound of its own.
 */
const CLICK_SOUND = 'dianji';

/** Handler for `onClick` that calls the method of that name. */
const calls = (handler: `onBtn${string}` & keyof MainScreenButtons) => (window: MainScreenButtons) => window[handler];

/** The buttons around the world, and what a tap on each of them does. */
export abstract class MainScreenButtons extends UIBaseWindow {
  @uiChild({ name: 'coins', onClick: calls('onBtnResClicked') }) readonly btnCoin!: UIButton;
  @uiChild({ name: 'gems', onClick: calls('onBtnGemClicked') }) protected btnGem!: UIButton;
  @uiChild({ name: 'Lv', onClick: calls('onBtnLvClicked') }) btnLv!: UIButton;
  /**
   * Shares its handler with `btnLv`, so a change to `onBtnLvClicked` affects both buttons.
   */
  @uiChild({ name: 'btnLevelUp', onClick: calls('onBtnLvClicked') }) protected btnLevelUp!: UIButton;
  @uiChild('UpgradeAperture') upgradeAperture!: UIPanel;
  @uiChild({ name: 'btnEnvironmentScore', onClick: calls('onBtnEnvironmentScoreClicked') })
  protected btnEnvironmentScore!: UIButton;
  @uiChild({ name: 'btnServiceScore', onClick: calls('onBtnServiceScoreClicked') })
  protected btnServiceScore!: UIButton;
  @uiChild({ name: 'btnTasteScore', onClick: calls('onBtnTasteScoreClicked') }) protected btnTasteScore!: UIButton;

  @uiChild({ name: 'btnDecoration', onClick: calls('onBtnDecorationClicked') }) btnDecoration!: UIButton;
  @uiChild({ name: 'btnCookBook', onClick: calls('onBtnCookbookClicked') }) btnCookBook!: UIButton;
  @uiChild({ name: 'btnResearch', onClick: calls('onBtnResearchClicked') }) btnResearch!: UIButton;
  @uiChild({ name: 'btnEmployee', onClick: calls('onBtnEmployeeClicked') }) btnEmployee!: UIButton;
  @uiChild({ name: 'btnCustomer', onClick: calls('onBtnCustomerClicked') }) btnCustomer!: UIButton;
  @uiChild({ name: 'btnShop', onClick: calls('onBtnShopClicked') }) btnShop!: UIButton;
  @uiChild({ name: 'btnCollection', onClick: calls('onBtnCollectionClicked') }) btnCollection!: UIButton;
  @uiChild({ name: 'btnCollectble', onClick: calls('onBtnCollectbleClicked') }) btnCollectble!: UIButton;
  @uiChild({ name: 'btnMail', onClick: calls('onBtnMailClicked') }) btnMail!: UIButton;
  @uiChild({ name: 'btnNotice', onClick: calls('onBtnNoticeClicked') }) btnNotice!: UIButton;
  @uiChild({ name: 'btnTravel', onClick: calls('onBtnTravelClicked') }) btnTravel!: UIButton;
  @uiChild({ name: 'btnBuff', onClick: calls('onBtnBuffClicked') }) btnBuff!: UIButton;
  @uiChild({ name: 'btnPrivilege', onClick: calls('onBtnBtnPrivilegeClicked') }) btnPrivilege!: UIButton;
  @uiChild({ name: 'btn3DayGift', onClick: calls('onBtn3DayGiftClicked') }) btn3DayGift!: UIButton;
  @uiChild({ name: 'btnGemPass', onClick: calls('onBtnGemPassClicked') }) btnGemPass!: UIButton;

  @uiChild({ name: 'btnTask', onClick: calls('onBtnTaskClicked') }) readonly btnTask!: UIButton;
  /**
   * The path reaches into `btnTask`: this is the button's own state, which `onBtnTaskClicked`
   * reads to choose between showing and claiming.
   */
  @uiChild('btnTask.StateCtrl') protected taskState!: PageController;
  @uiChild({ name: 'btnDailyTask', onClick: calls('onBtnDailyTaskClicked') }) protected btnDailyTask!: UIButton;
  @uiChild({ name: 'btnSetting', onClick: calls('onBtnSettingClicked') }) protected btnSetting!: UIButton;
  @uiChild({ name: 'btnMenu', onClick: calls('onBtnMenuClicked') }) protected btnMenu!: UIButton;
  /**
   * Opening and closing share one handler, since both taps do no more than sound.
   */
  @uiChild({ name: 'btnMenuClose', onClick: calls('onBtnMenuClicked') }) protected btnMenuClose!: UIButton;
  @uiChild({ name: 'btnSignIn', onClick: calls('onBtnSignClicked') }) protected btnSignIn!: UIButton;
  @uiChild({ name: 'btnHide', onClick: calls('onBtnHideClicked') }) protected btnHide!: UIButton;
  @uiChild({ name: 'btnGameClub', onClick: calls('onBtnGameClubClicked') }) protected btnGameClub!: UIButton;
  @uiChild({ name: 'btnTapLink', onClick: calls('onBtnTapLinkClicked') }) protected btnTapLink!: UIButton;
  @uiChild({ name: 'btnRichReward', onClick: calls('onBtnRichRewardClicked') }) protected btnRichReward!: UIButton;
  @uiChild({ name: 'btnDouYinSidebar', onClick: calls('onBtnSidebarClicked') }) protected btnDouYinSidebar!: UIButton;
  @uiChild({ name: 'btnDouYinShortcut', onClick: calls('onBtnShortcutClicked') })
  protected btnDouYinShortcut!: UIButton;
  @uiChild({ name: 'btnDouYinFeed', onClick: calls('onBtnFeedClicked') }) protected btnDouYinFeed!: UIButton;
  @uiChild({ name: 'btnKeFu', onClick: calls('onBtnKehuClicked') }) protected btnKeFu!: UIButton;
  @uiChild({ name: 'btnRewardsForRecharge', onClick: calls('onBtnRewardsForRechargeClicked') })
  protected btnRewardsForRecharge!: UIButton;
  @uiChild({ name: 'btnSummer', onClick: calls('onBtnActivityClicked') }) protected btnSummer!: UIButton;
  @uiChild({ name: 'btnNewYear', onClick: calls('onBtnNewYearClicked') }) protected btnNewYear!: UIButton;
  @uiChild({ name: 'btnSakura', onClick: calls('onBtnRakuraActivityClicked') }) protected btnSakura!: UIButton;
  @uiChild('hideCtrl') readonly hideCtrl!: PageController;
  @uiChild('MenuCtrl') private menuCtrl!: PageController;

  /** Closes the menu, which hides this button while it is open. */
  wayTo(button: UIButton): UIButton {
    // Page 0 is the closed menu. It does no harm if the menu is closed already, so callers need
    // not ask first.
    this.menuCtrl.page = 0;
    return button;
  }

  /**
   * The handlers have to stay public: `calls` accepts only names in `keyof MainScreenButtons`,
   * which leaves out protected and private methods. A misspelt name fails to compile for the same
   * reason.
   */
  onBtnResClicked() {
    this.click();
    void PromptUtil.showQuickShop(QuickShopType.COIN);
  }

  onBtnGemClicked() {
    this.click();
    JumpUtil.jump('Shop.jump.1');
  }

  onBtnLvClicked() {
    this.open(UIName.RESTAURANT_DETAILS);
  }

  onBtnEnvironmentScoreClicked() {
    this.click();
    showCheapestFurniture();
  }

  onBtnServiceScoreClicked() {
    this.click();
    Utils.showItemGetWay(ItemGetWayId.SERVICE_NOT_ENOUGH);
  }

  onBtnTasteScoreClicked() {
    this.click();
    Utils.showItemGetWay(ItemGetWayId.TASTE_NOT_ENOUGH);
  }

  /**
   * Goes to the furniture instead of the window that `gates` names for this button, which is why
   * it does not use `openFunction`. If the function is locked, `checkUnlocked` tells the player
   * and nothing opens.
   */
  onBtnDecorationClicked() {
    this.click('Garden@Stash');
    if (checkUnlocked(FuncId.DECORATION)) showCheapestFurniture();
  }

  onBtnCookbookClicked() {
    this.openFunction('btnCookBook');
  }

  onBtnResearchClicked() {
    this.openFunction('btnResearch');
  }

  onBtnEmployeeClicked() {
    this.openFunction('btnEmployee');
  }

  onBtnCustomerClicked() {
    this.openFunction('btnCustomer');
  }

  /**
   * The lock is checked here, but the journey itself starts with whoever handles `travel`.
   */
  onBtnTravelClicked() {
    this.click();
    if (checkUnlocked(FuncId.TOUR)) this.notify('travel');
  }

  onBtnBuffClicked() {
    this.click();
    // Not the function that shows the button.
    if (checkUnlocked(FuncId.BUFF)) void Zorv.uiManager.show(UIName.BUFF);
  }

  /**
   * The payment check is repeated at the tap, because `applyGate` asks `isOffered` only for
   * buttons that are hidden while locked; one that is shown regardless can still be tapped while
   * payment is closed.
   */
  onBtnBtnPrivilegeClicked() {
    this.openFunction('btnPrivilege', true);
  }

  /** A finished task is paid; any other one says what to do. */
  onBtnTaskClicked() {
    this.click();
    // Page 0 is a task still under way. On any other page `btnGet` is told together with the
    // button's place, converted to world coordinates.
    if (this.taskState.page === 0) void Zorv.uiManager.show(UIName.TASK);
    else this.notify('btnGet', CameraUtility.convertToWorld(Utils.toWorldPosition(this.btnTask)));
  }

  onBtnDailyTaskClicked() {
    this.openFunction('btnDailyTask');
  }

  onBtnSettingClicked() {
    this.open(UIName.SETTING);
  }

  /**
   * Only the sound is played here; this handler does not touch `menuCtrl`, so do not look here for
   * the change of page.
   */
  onBtnMenuClicked() {
    this.click();
  }

  onBtnShopClicked() {
    this.click('Shop@Welcome');
    // The lock comes first, so a locked shop gets its message even while payment is closed. An
    // unlocked shop with payment closed gives only the sound.
    if (checkUnlocked(FuncId.SHOP) && !PaymentUtility.isPaymentClosed()) JumpUtil.jump('Shop');
  }

  onBtnCollectionClicked() {
    // `false` merely fills the place of `isSold`, so that 0 can follow as the argument for the
    // window.
    this.openFunction('btnCollection', false, 0);
  }

  onBtnCollectbleClicked() {
    this.openFunction('btnCollectble');
  }

  /**
   * Mail has no entry in `gates`, so it opens without a lock check.
   */
  onBtnMailClicked() {
    this.open(UIName.MAIL);
  }

  onBtnNoticeClicked() {
    this.open(UIName.NOTICE);
  }

  onBtnSignClicked() {
    this.openFunction('btnSignIn');
  }

  onBtnHideClicked() {
    this.click();
    // Swaps pages 0 and 1; any page other than 0 leads back to 0.
    this.hideCtrl.page = this.hideCtrl.page === 0 ? 1 : 0;
  }

  onBtnGameClubClicked() {
    // Visibility stands in for the lock check: a gate with a channel hides this button on every
    // other channel. No sound is played.
    if (this.btnGameClub.visible) void Zorv.uiManager.show(UIName.GAMING_CIRCLE);
  }

  onBtnTapLinkClicked() {
    if (this.btnTapLink.visible) void Zorv.uiManager.show(UIName.TAPTAP_GAMING_CIRCLE);
  }

  onBtnRichRewardClicked() {
    this.open(UIName.RICH_REWARD);
  }

  onBtn3DayGiftClicked() {
    this.openFunction('btn3DayGift', true);
  }

  /**
   * The sidebar, shortcut and feed buttons open the same window and differ only in the number
   * passed to it: 0, 1 or 2.
   */
  onBtnSidebarClicked() {
    this.open(UIName.SIDEBAR, 0);
  }

  onBtnShortcutClicked() {
    this.open(UIName.SIDEBAR, 1);
  }

  onBtnFeedClicked() {
    this.open(UIName.SIDEBAR, 2);
  }

  onBtnKehuClicked() {
    this.click();
    // `userId` goes out under the name `roleId`, which is the key passed to `kefu`.
    const { userId: roleId, level } = Zorv.modelManager.getModel(RestaurantModel)!;
    ChannelManager.instance.kefu({ gameName: 'Pimolino', roleId, level });
  }

  onBtnRewardsForRechargeClicked() {
    this.openFunction('btnRewardsForRecharge');
  }

  /**
   * Raises an event instead of opening the window that `gates` names, so what appears depends on
   * the handler of that event. The New Year, Sakura and gem pass buttons work the same way.
   */
  onBtnActivityClicked() {
    this.click();
    this.notify('btn_summer_activity');
  }

  onBtnNewYearClicked() {
    this.click();
    this.notify('btn_new_year_activity');
  }

  onBtnRakuraActivityClicked() {
    this.click();
    this.notify('btn_sakura_activity');
  }

  onBtnGemPassClicked() {
    this.click();
    this.notify('btn_gem_pass');
  }

  protected click(sound = CLICK_SOUND) {
    Zorv.audioManager.playOneShot(sound);
  }

  /**
   * For windows without a function to unlock; further arguments go on to the window in the order
   * given. The promise is dropped, so nothing here waits for the window to open.
   */
  private open(window: UIName, ...args: unknown[]) {
    this.click();
    void Zorv.uiManager.show(window, ...args);
  }

  /** Opens the window behind a button. `isSold`: what asks for real money stays closed while there are no such prices. */
  private openFunction(button: string, isSold = false, ...args: unknown[]) {
    // `button` has to be a key of `gates`. The type allows any string, so a wrong name compiles
    // and then throws here, before the sound.
    const { func, window } = gates[button]!;
    this.click();
    // For `btnPrivilege`, `isSold` is true: unlocked but with payment closed, the second part is
    // false and only the sound remains. For `btnSignIn` it is false, so the lock alone decides.
    // The lock is asked first, so its message appears whatever the state of payment.
    if (checkUnlocked(func) && !(isSold && PaymentUtility.isPaymentClosed())) void Zorv.uiManager.show(window, ...args);
  }
}

/** Tells the player if it is not. */
const checkUnlocked = (func: FuncId) => GameSystem.get(FuncModel).isUnlockFuncTips(func);

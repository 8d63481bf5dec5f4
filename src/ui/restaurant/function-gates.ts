import type { UIButton, UIPanel } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { ChannelManager } from '@/game/channel/channel-manager';
import { GameConfigUtil } from '@/game/common/game-config';
import { FuncId } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/func/func-model';
import { ThreeDayGiftModel } from '@/models/three-day-gift/three-day-gift-model';
import { PaymentUtility } from '@/ui/common/payment-utility';

interface Gate {
  func: FuncId;
  /** What a button that is hidden while its function is locked needs besides. */
  isOffered?: () => boolean;
  /** On all others the button is hidden. */
  channel?: string;
}

const isPaymentOpen = () => !PaymentUtility.isPaymentClosed();

/** Seconds during which money spent in the shop is rewarded. */
export const rebateTimeLeft = () => GameConfigUtil.rebateEndTime - Zorv.timeSync.getServerTime();

/** The function behind each button of the main screen. */
const gates: Readonly<Record<string, Gate>> = {
  btnCookBook: { func: FuncId.DISH },
  btnResearch: { func: FuncId.STUDY },
  btnCustomer: { func: FuncId.CUSTOMER },
  btnDecoration: { func: FuncId.DECORATION },
  btnEmployee: { func: FuncId.STAFF },
  btnShop: { func: FuncId.SHOP },
  btnTravel: { func: FuncId.TOUR },
  btnDailyTask: { func: FuncId.TASK_DAILY },
  btnPrivilege: { func: FuncId.PRIVILEGE, isOffered: isPaymentOpen },
  btnRewardsForRecharge: {
    func: FuncId.REWARDS_FOR_RECHARGE,
    isOffered: () => isPaymentOpen() && rebateTimeLeft() > 0,
  },
  btnGameClub: { func: FuncId.WECHAT_GAME_CLUB, channel: 'wechat' },
  btnSignIn: { func: FuncId.SIGN },
  btnCollection: { func: FuncId.COLLECTION },
  btnSummer: { func: FuncId.SHOP },
  btnNewYear: { func: FuncId.NEW_YEAR },
  btnSakura: { func: FuncId.SAKURA_ACTIVITY },
  btnGemPass: { func: FuncId.GEM_PASS, isOffered: isPaymentOpen },
  btn3DayGift: {
    func: FuncId.THREE_DAY_GIFT,
    isOffered: () => isPaymentOpen() && GameSystem.get(ThreeDayGiftModel).getThreeDayGiftAllReward(),
  },
  btnBuff: { func: FuncId.BUSINESS_BOOST },
  btnCollectble: { func: FuncId.COLLECT },
};

/** What `EnterUnlock` says about a button whose function is locked. */
enum WhileLocked {
  HIDDEN = 1,
  SHOWN_LOCKED = 2,
  SHOWN = 3,
}

/** Whether the server has not switched off what the button leads to. */
export function isServed(button: string, closed: readonly FuncId[]) {
  return !closed.includes(gates[button]!.func);
}

/** Shows, locks or hides the buttons by what is open to the player. `closed`: functions that the server has switched off. */
export function applyGates(view: UIPanel, closed: readonly FuncId[], buttons = Object.keys(gates)) {
  for (const name of buttons) {
    const button = view.child<UIButton>(name);
    if (button) applyGate(button, gates[name]!, closed);
  }
}

function applyGate(button: UIButton, { func, isOffered = () => true, channel }: Gate, closed: readonly FuncId[]) {
  if (channel && !ChannelManager.instance.isChannelEqual(channel)) {
    button.visible = false;
    return;
  }
  const functions = GameSystem.get(FuncModel);
  const isUnlocked = functions.isUnlockFunc(func);
  const way: WhileLocked = functions.getEnterUnlock(func) || WhileLocked.HIDDEN;
  if (way === WhileLocked.HIDDEN) button.visible = isUnlocked && isOffered();
  else if (way === WhileLocked.SHOWN) button.visible = true;
  else if (way === WhileLocked.SHOWN_LOCKED) showLock(button, !isUnlocked);
  if (closed.includes(func)) button.visible = false;
}

function showLock(button: UIButton, isLocked: boolean) {
  const lock = button.controller('UnlockState');
  if (lock) lock.page = isLocked ? 1 : 0;
}

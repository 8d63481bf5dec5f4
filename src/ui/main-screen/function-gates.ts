import type { UIButton, UIPanel } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { ChannelManager } from '@/game/channel/channel-manager';
import { GameConfigUtil } from '@/game/common/game-config';
import { FuncId, UIName } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import { ThreeDayGiftModel } from '@/models/three-day-gift/three-day-gift-model';
import { PaymentUtility } from '@/services/payment-utility';

interface Gate {
  func: FuncId;
  window: UIName;
  /** The event that the button stands for, if another function unlocks it. */
  event?: FuncId;
  /** What a button that is hidden while its function is locked needs besides. */
  isOffered?: () => boolean;
  /** The only channel on which the button is shown. */
  channel?: string;
}

const isPaymentOpen = () => !PaymentUtility.isPaymentClosed();

/** Seconds during which money spent in the shop is rewarded. */
export const rebateTimeLeft = () => GameConfigUtil.rebateEndTime - Zorv.timeSync.getServerTime();

/** The function behind each button of the main screen. */
export const gates: Readonly<Record<string, Gate>> = {
  btnCookBook: { func: FuncId.DISH, window: UIName.DISH },
  btnResearch: { func: FuncId.STUDY, window: UIName.RESEARCH },
  btnCustomer: { func: FuncId.CUSTOMER, window: UIName.DINER },
  btnDecoration: { func: FuncId.DECORATION, window: UIName.DECORATION },
  btnEmployee: { func: FuncId.STAFF, window: UIName.STAFF_ROSTER },
  btnShop: { func: FuncId.SHOP, window: UIName.SHOP },
  btnTravel: { func: FuncId.TOUR, window: UIName.TRAVEL },
  btnDailyTask: { func: FuncId.TASK_DAILY, window: UIName.DAILY_TASK },
  btnPrivilege: { func: FuncId.PRIVILEGE, window: UIName.PRIVILEGE, isOffered: isPaymentOpen },
  btnRewardsForRecharge: {
    func: FuncId.REWARDS_FOR_RECHARGE,
    window: UIName.REWARDS_FOR_RECHARGE,
    isOffered: () => isPaymentOpen() && rebateTimeLeft() > 0,
  },
  btnGameClub: { func: FuncId.WECHAT_GAME_CLUB, window: UIName.GAMING_CIRCLE, channel: 'wechat' },
  btnSignIn: { func: FuncId.SIGN, window: UIName.SIGN },
  btnCollection: { func: FuncId.COLLECTION, window: UIName.ILLUSTRATION },
  btnSummer: { func: FuncId.SHOP, window: UIName.MAIN_SUMMER, event: FuncId.SUMMER_ACTIVITY },
  btnNewYear: { func: FuncId.NEW_YEAR, window: UIName.NEW_YEAR },
  btnSakura: { func: FuncId.SAKURA_ACTIVITY, window: UIName.SAKURA },
  btnGemPass: {
    func: FuncId.GEM_PASS,
    window: UIName.GEM_PASS,
    isOffered: () => isPaymentOpen() && !GameSystem.get(GemPassModel).isOver(),
  },
  btn3DayGift: {
    func: FuncId.THREE_DAY_GIFT,
    window: UIName.THREE_DAY_GIFT,
    isOffered: () => isPaymentOpen() && GameSystem.get(ThreeDayGiftModel).getThreeDayGiftAllReward(),
  },
  btnBuff: { func: FuncId.BUSINESS_BOOST, window: UIName.BUFF },
  btnCollectble: { func: FuncId.COLLECT, window: UIName.COLLECTIBLE },
};

/** What `EnterUnlock` says about a button whose function is locked. */
enum WhileLocked {
  HIDDEN = 1,
  SHOWN_LOCKED = 2,
  SHOWN = 3,
}

/** Whether the server has not switched off what the button leads to. */
export function isServed(button: string, closed: readonly FuncId[]) {
  const { func, event = func } = gates[button]!;
  return !closed.includes(func) && !closed.includes(event);
}

/** Windows that the player can open from here now, the large ones first. */
export function windowsAhead(): UIName[] {
  const functions = GameSystem.get(FuncModel);
  const open = Object.values(gates).filter(({ func }) => functions.isUnlockFunc(func));
  return open.map(({ window }) => window);
}

/** Shows, locks or hides the buttons by what is open to the player. `closed`: functions that the server has switched off. */
export function applyGates(view: UIPanel, closed: readonly FuncId[], buttons = Object.keys(gates)) {
  for (const name of buttons) {
    const button = view.child<UIButton>(name);
    if (!button) continue;
    applyGate(button, gates[name]!);
    if (!isServed(name, closed)) button.visible = false;
  }
}

/** Applies a gate to a button, also in other windows. */
export function applyGate(button: UIButton, { func, isOffered = () => true, channel }: Gate) {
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
}

function showLock(button: UIButton, isLocked: boolean) {
  const lock = button.controller('UnlockState');
  if (lock) lock.page = isLocked ? 1 : 0;
}

/*
 * Decides for each red dot which button of the main screen carries it and whether it shows at the
 * moment. `showDot` takes a panel, a dot name and the wanted state, looks the name up in the
 * `dots` table, stops if a required function is locked, then sets visibility and hands springing
 * dots to `spring`. The names in `special` are part of the exported list but have no row in the
 * table, so `showDot` returns for them without touching the panel.
 */
import type { UIObject, UIPanel } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { FuncId, RedDotNames } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { PaymentUtility } from '@/services/payment-utility';
import { TweenUtil } from '@/services/tween-util';

interface Dot {
  button: string;
  /** While one of these is locked, the dot stays as it is. */
  when?: readonly FuncId[];
  /** It springs as long as it shows. */
  springs?: boolean;
  /** Without it, the dot is hidden. */
  isOffered?: () => boolean;
}

const isUnlocked = (func: FuncId) => GameSystem.get(FuncModel).isUnlockFunc(func);

/**
 * Keyed by red dot name. The keys also feed `mainScreenDots`, so a new row is listened to without
 * a second entry elsewhere.
 */
const dots: Readonly<Partial<Record<string, Dot>>> = {
  [RedDotNames.TRAVEL]: { button: 'btnTravel', when: [FuncId.TOUR] },
  [RedDotNames.ILLSUT]: { button: 'btnCollection', when: [FuncId.COLLECTION] },
  [RedDotNames.SIGN_IN]: { button: 'btnSignIn', when: [FuncId.SIGN] },
  [RedDotNames.SHOP]: { button: 'btnShop', when: [FuncId.SHOP] },
  [RedDotNames.STAFF]: { button: 'btnEmployee', when: [FuncId.STAFF] },
  [RedDotNames.DINER]: { button: 'btnCustomer', when: [FuncId.CUSTOMER] },
  [RedDotNames.DISH]: { button: 'btnCookBook', when: [FuncId.DISH] },
  [RedDotNames.STUDY]: { button: 'btnResearch', when: [FuncId.STUDY, FuncId.MIX_GAME] },
  [RedDotNames.MENU]: { button: 'btnMenu' },
  [RedDotNames.MENU_MAIL]: { button: 'btnMail' },
  [RedDotNames.MENU_NOTICE]: { button: 'btnNotice' },
  [RedDotNames.BUFF]: { button: 'btnBuff', springs: true, when: [FuncId.BUFF] },
  [RedDotNames.PRIVILEGE]: {
    button: 'btnPrivilege',
    springs: true,
    when: [FuncId.PRIVILEGE],
    // A function rather than a value, so the payment switch is asked each time the dot is set and
    // not once when the module loads.
    isOffered: () => !PaymentUtility.isPaymentClosed(),
  },
  [RedDotNames.THREE_DAY_GIFT]: { button: 'btn3DayGift', springs: true },
  [RedDotNames.DOUYIN_SIDEBAR]: { button: 'btnDouYinSidebar' },
  [RedDotNames.DOUYIN_SHORTCUT]: { button: 'btnDouYinShortcut' },
  [RedDotNames.DOUYIN_FEED]: { button: 'btnDouYinFeed' },
  [RedDotNames.REWARDS_FOR_RECHARGE]: { button: 'btnRewardsForRecharge', springs: true },
  [RedDotNames.NEW_ACTIVITY]: { button: 'btnSummer', springs: true, when: [FuncId.SUMMER_ACTIVITY] },
  [RedDotNames.NEW_SAKURA]: { button: 'btnSakura', springs: true, when: [FuncId.SAKURA_ACTIVITY] },
  [RedDotNames.NEW_YEAR]: { button: 'btnNewYear', springs: true, when: [FuncId.NEW_YEAR] },
  [RedDotNames.TASK]: { button: 'btnDailyTask', springs: true, when: [FuncId.TASK_DAILY] },
  [RedDotNames.GEM_PASS]: { button: 'btnGemPass', springs: true, when: [FuncId.GEM_PASS] },
  [RedDotNames.WECHAT_GAME_CLUB]: { button: 'btnGameClub' },
};

/** Red dots that do more than show on a button. */
const special = [RedDotNames.RESTAURANT, RedDotNames.COLLECTIBLE];

/** The red dots that the main screen listens to. */
export const mainScreenDots: readonly string[] = [...Object.keys(dots), ...special];

/** Shows or hides the dot on its button. */
export function showDot(view: UIPanel, name: string, isOn: boolean) {
  const rule = dots[name];
  // An empty list passes `every`, so a dot without `when` is never held back. With two functions,
  // as for STUDY, both must be unlocked. Returning here leaves visibility and tween untouched,
  // even when `isOn` is false.
  if (!rule?.button || !(rule.when ?? []).every(isUnlocked)) return;
  const dot = view.child(`${rule.button}.redDot`);
  if (!dot) return;
  dot.visible = isOn && (rule.isOffered?.() ?? true);
  if (rule.springs) spring(dot);
}

function spring(dot: UIObject) {
  // Reads the visibility that `showDot` has just set, so it must run after that assignment. A dot
  // that is on but not offered therefore has its tweens stopped.
  if (dot.visible) TweenUtil.spring(dot.node);
  else TweenUtil.stopAll(dot.node);
}

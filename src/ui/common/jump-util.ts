/*
 * Turns a textual link into an open window, after checking that purchases are possible and the
 * function is unlocked where the goal asks for it. Names without a goal open nothing.
 */
import { GameSystem } from '@/framework/game-system';
import { FuncId, UIName } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/func/func-model';
import { CameraUtility } from '@/world/map/camera-utility';
import { openWindow } from './open-window';
import { PaymentUtility } from './payment-utility';

/**
 * `func` has to be unlocked first; `isSold` goals are dropped while payment is closed.
 */
interface Goal {
  window: UIName;
  func?: FuncId;
  isSold?: boolean;
}

const goals: Readonly<Record<string, Goal>> = {
  Decoration: { window: UIName.DECORATION },
  RestaurantDetails: { window: UIName.RESTAURANT_DETAILS },
  Research: { window: UIName.RESEARCH, func: FuncId.STUDY },
  Staff: { window: UIName.STAFF_ROSTER },
  StaffResume: { window: UIName.STAFF_RESUME, func: FuncId.STAFF },
  Dish: { window: UIName.DISH, func: FuncId.DISH },
  Shop: { window: UIName.SHOP, func: FuncId.SHOP, isSold: true },
};

/** Follows links of the tables, "Name" or "Name.jump.1.2.3", to the place they name. */
export const JumpUtil = {
  jump(link: string) {
    // "Shop.jump.2" gives the name "Shop", the form "jump" and the arguments ["2"].
    const [name = '', form, ...args] = link.split('.');
    // "Main" has no goal, so the camera is all that changes.
    if (name === 'Main') CameraUtility.reset();
    const goal = goals[name];
    if (!goal || (goal.isSold && PaymentUtility.isPaymentClosed())) return;
    if (goal.func && !GameSystem.get(FuncModel).isUnlockFuncTips(goal.func)) return;
    // Numbers after any other form than "jump" are ignored.
    void openWindow(goal.window, ...(form === 'jump' ? args.map(Number) : []));
  },
};

/*
 * Ties the name of each event window to its view model and to a loader for its window class. The
 * view models are imported at once, since the table holds the classes themselves, while the
 * windows are fetched only when a loader is called. The type declaration takes the arguments of
 * each window from its view model.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIBuyPassExpController } from './ui-buy-pass-exp-controller';
import { UIEntryController } from './ui-entry-controller';
import { UIEntryDetailsController } from './ui-entry-details-controller';
import { UIPassDetailController } from './ui-pass-detail-controller';
import { UIMainSakuraController, UIMainSummerController } from './ui-season-controllers';

/**
 * Merges these names into the manager's own interface. It exists for the type checker alone, so a
 * window added to the table below needs its line here as well.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    /**
     * Taken from onShow itself, so that the types follow when its parameters change.
     */
    [UIName.ENTRY_SUMMER]: Parameters<UIEntryController['onShow']>;
    [UIName.ENTRY_SAKURA]: Parameters<UIEntryController['onShow']>;
    [UIName.ENTRY_DETAILS]: Parameters<UIEntryDetailsController['onShow']>;
    [UIName.ENTRY_SAKURA_DETAILS]: Parameters<UIEntryDetailsController['onShow']>;
    [UIName.MAIN_SUMMER]: Parameters<UIMainSummerController['onShow']>;
    [UIName.SAKURA]: Parameters<UIMainSakuraController['onShow']>;
    [UIName.SUMMER_PASS_DETAIL]: Parameters<UIPassDetailController['onShow']>;
    [UIName.SAKURA_PASS_DETAIL]: Parameters<UIPassDetailController['onShow']>;
    [UIName.SUMMER_PASS_BUY_EXP]: Parameters<UIBuyPassExpController['onShow']>;
    [UIName.SAKURA_PASS_BUY_EXP]: Parameters<UIBuyPassExpController['onShow']>;
  }
}

/**
 * Each of these four modules holds the windows of both events. A module is evaluated once, so
 * asking for the second window doesn't run it again.
 */
const entries = () => import('./ui-entry-windows');
/**
 * Loading this one also registers the pass, shop and task pages, which it imports for that effect.
 */
const events = () => import('./ui-season-windows');
const passes = () => import('./ui-pass-detail-windows');
const levels = () => import('./ui-buy-pass-exp-windows');

/**
 * Each entry is a pair: the view model, then a loader that picks one class from its module.
 * Windows of the two events may share a view model and differ only in the class loaded.
 */
export default {
  [UIName.ENTRY_SUMMER]: [UIEntryController, async () => (await entries()).UIEntrySummerWindow],
  [UIName.ENTRY_SAKURA]: [UIEntryController, async () => (await entries()).UIEntrySakuraWindow],
  [UIName.ENTRY_DETAILS]: [UIEntryDetailsController, async () => (await entries()).UIEntrySummerDetailsWindow],
  [UIName.ENTRY_SAKURA_DETAILS]: [UIEntryDetailsController, async () => (await entries()).UIEntrySakuraDetailsWindow],
  [UIName.MAIN_SUMMER]: [UIMainSummerController, async () => (await events()).UIMainSummerWindow],
  [UIName.SAKURA]: [UIMainSakuraController, async () => (await events()).UIMainSakuraWindow],
  [UIName.SUMMER_PASS_DETAIL]: [UIPassDetailController, async () => (await passes()).UISummerPassDetailWindow],
  [UIName.SAKURA_PASS_DETAIL]: [UIPassDetailController, async () => (await passes()).UISakuraPassDetailWindow],
  [UIName.SUMMER_PASS_BUY_EXP]: [UIBuyPassExpController, async () => (await levels()).UISummerBuyPassExpWindow],
  [UIName.SAKURA_PASS_BUY_EXP]: [UIBuyPassExpController, async () => (await levels()).UISakuraBuyPassExpWindow],
};

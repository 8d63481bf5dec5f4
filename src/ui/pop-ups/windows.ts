/*
 * Registers the pop-ups of this folder under their names, for the types and for the running
 * program. The first half tells the compiler which arguments each name takes, the second gives
 * each name its controller and a way to load its window. Controllers are imported at once, windows
 * only when their loader is called. Both halves carry the same names, so a change to one usually
 * needs the other.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIItemDetailsController } from './ui-item-details-controller';
import { UIItemGetWayController } from './ui-item-get-way-controller';
import { UIMultipleRewardsController } from './ui-multiple-rewards-controller';
import { UIPromptController } from './ui-prompt-controller';
import { UIResNotEnoughController } from './ui-res-not-enough-controller';
import { UIRewardsController } from './ui-rewards-controller';
import { UISkillDetailsController } from './ui-skill-details-controller';
import { UISleepController } from './ui-sleep-controller';
import { UITasteNotEnoughController } from './ui-taste-not-enough-controller';

declare module '@/framework/ui/ui-manager' {
  // Merges into the interface of the ui-manager module. The types are taken from onShow, so a
  // changed signature there shows up wherever a window is opened with the old arguments.
  interface WindowArguments {
    [UIName.ITEM_DETAILS]: Parameters<UIItemDetailsController['onShow']>;
    [UIName.ITEM_GET_WAY]: Parameters<UIItemGetWayController['onShow']>;
    [UIName.MULTIPLE_REWARDS]: Parameters<UIMultipleRewardsController['onShow']>;
    /**
     * Gives [options, todayNotShowTips?, onNoTip?], so the last two may be left out.
     */
    [UIName.PROMPT]: Parameters<UIPromptController['onShow']>;
    [UIName.RES_NOT_ENOUGH]: Parameters<UIResNotEnoughController['onShow']>;
    [UIName.REWARDS]: Parameters<UIRewardsController['onShow']>;
    [UIName.SKILL_DETAILS]: Parameters<UISkillDetailsController['onShow']>;
    /**
     * The controller's onShow takes nothing, so no arguments are allowed.
     */
    [UIName.SLEEP]: [];
    /**
     * The page has a default of 0 in onShow, which makes it optional here.
     */
    [UIName.TASTE_NOT_ENOUGH]: Parameters<UITasteNotEnoughController['onShow']>;
  }
}

/**
 * Each entry is a pair: the controller class and an async function that yields the window class.
 * The dynamic import keeps the window's module from being loaded through this one before that
 * function runs.
 */
export default {
  [UIName.ITEM_DETAILS]: [
    UIItemDetailsController,
    async () => (await import('./ui-item-details-window')).UIItemDetailsWindow,
  ],
  [UIName.ITEM_GET_WAY]: [
    UIItemGetWayController,
    async () => (await import('./ui-item-get-way-window')).UIItemGetWayWindow,
  ],
  [UIName.MULTIPLE_REWARDS]: [
    UIMultipleRewardsController,
    async () => (await import('./ui-multiple-rewards-window')).UIMultipleRewardsWindow,
  ],
  [UIName.PROMPT]: [UIPromptController, async () => (await import('./ui-prompt-window')).UIPromptWindow],
  [UIName.RES_NOT_ENOUGH]: [
    UIResNotEnoughController,
    async () => (await import('./ui-res-not-enough-window')).UIResNotEnoughWindow,
  ],
  [UIName.REWARDS]: [UIRewardsController, async () => (await import('./ui-rewards-window')).UIRewardsWindow],
  [UIName.SKILL_DETAILS]: [
    UISkillDetailsController,
    async () => (await import('./ui-skill-details-window')).UISkillDetailsWindow,
  ],
  [UIName.SLEEP]: [UISleepController, async () => (await import('./ui-sleep-window')).UISleepWindow],
  [UIName.TASTE_NOT_ENOUGH]: [
    UITasteNotEnoughController,
    async () => (await import('./ui-taste-not-enough-window')).UITasteNotEnoughWindow,
  ],
};

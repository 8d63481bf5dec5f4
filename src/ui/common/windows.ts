/*
 * Maps the names of shared windows to a controller class and a window class, as plain data without
 * logic of its own.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIMultipleRewardsController } from './ui-multiple-rewards-controller';
import { UIMultipleRewardsWindow } from './ui-multiple-rewards-window';
import { UIPromptController } from './ui-prompt-controller';
import { UIPromptWindow } from './ui-prompt-window';
import { UIResNotEnoughController } from './ui-res-not-enough-controller';
import { UIResNotEnoughWindow } from './ui-res-not-enough-window';
import { UIRewardsController } from './ui-rewards-controller';
import { UIRewardsWindow } from './ui-rewards-window';
import { UISleepController } from './ui-sleep-controller';
import { UISleepWindow } from './ui-sleep-window';

/**
 * The keys are the same `UIName` values that callers such as `PromptUtil` pass to
 * `Zorv.uiManager.show`. Within a pair the controller comes first and the window second.
 */
export default {
  [UIName.MULTIPLE_REWARDS]: [UIMultipleRewardsController, UIMultipleRewardsWindow],
  [UIName.PROMPT]: [UIPromptController, UIPromptWindow],
  [UIName.RES_NOT_ENOUGH]: [UIResNotEnoughController, UIResNotEnoughWindow],
  [UIName.REWARDS]: [UIRewardsController, UIRewardsWindow],
  [UIName.SLEEP]: [UISleepController, UISleepWindow],
};

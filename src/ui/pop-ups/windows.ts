import { UIName } from '@/game/common/vocabulary';
import { UIItemDetailsController } from './ui-item-details-controller';
import { UIItemDetailsWindow } from './ui-item-details-window';
import { UIItemGetWayController } from './ui-item-get-way-controller';
import { UIItemGetWayWindow } from './ui-item-get-way-window';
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

export default {
  [UIName.ITEM_DETAILS]: [UIItemDetailsController, UIItemDetailsWindow],
  [UIName.ITEM_GET_WAY]: [UIItemGetWayController, UIItemGetWayWindow],
  [UIName.MULTIPLE_REWARDS]: [UIMultipleRewardsController, UIMultipleRewardsWindow],
  [UIName.PROMPT]: [UIPromptController, UIPromptWindow],
  [UIName.RES_NOT_ENOUGH]: [UIResNotEnoughController, UIResNotEnoughWindow],
  [UIName.REWARDS]: [UIRewardsController, UIRewardsWindow],
  [UIName.SLEEP]: [UISleepController, UISleepWindow],
};

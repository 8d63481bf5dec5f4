import * as bagChecks from './bag-checks';
import * as itemLookup from './item-lookup';
import * as rewardPopUps from './reward-pop-ups';
import { getRewards } from './reward-record';
import * as unlockNames from './unlock-names';
import * as viewHelpers from './view-helpers';

/** Names and icons, what the bag holds, prices, and the windows that show what the player got. */
export const Utils = { ...itemLookup, ...unlockNames, ...bagChecks, ...viewHelpers, ...rewardPopUps, getRewards };

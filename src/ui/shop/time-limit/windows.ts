/*
 * Ties the three timed gift windows to their controllers and to loaders that import a window
 * module only when it is needed. Whichever of them is opened, the caller passes one gift.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIFlowerTimeLimitGiftController } from './ui-flower-time-limit-gift-controller';
import { UISpecialTimeLimitGiftController } from './ui-special-time-limit-gift-controller';
import { UITimeLimitGiftController } from './ui-time-limit-gift-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.TIME_LIMIT_GIFT]: Parameters<UITimeLimitGiftController['onShow']>;
    /**
     * The special and the flower controller inherit onShow, so the base class gives the arguments
     * for all three names. A controller with an onShow of its own would have to be named here
     * instead.
     */
    [UIName.SPECIAL_TIME_LIMIT_GIFT]: Parameters<UITimeLimitGiftController['onShow']>;
    [UIName.FLOWER_TIME_LIMIT_GIFT]: Parameters<UITimeLimitGiftController['onShow']>;
  }
}

export default {
  [UIName.TIME_LIMIT_GIFT]: [
    UITimeLimitGiftController,
    async () => (await import('./ui-time-limit-gift-window')).UITimeLimitGiftWindow,
  ],
  [UIName.SPECIAL_TIME_LIMIT_GIFT]: [
    UISpecialTimeLimitGiftController,
    async () => (await import('./ui-special-time-limit-gift-window')).UISpecialTimeLimitGiftWindow,
  ],
  [UIName.FLOWER_TIME_LIMIT_GIFT]: [
    UIFlowerTimeLimitGiftController,
    async () => (await import('./ui-flower-time-limit-gift-window')).UIFlowerTimeLimitGiftWindow,
  ],
};

/*
 * Registers the three-day gift window with its controller, takes its arguments from onShow and
 * imports the window class only when asked.
 */
import { UIName } from '@/game/common/vocabulary';
import { UI3DayGiftController } from './ui-3-day-gift-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.THREE_DAY_GIFT]: Parameters<UI3DayGiftController['onShow']>;
  }
}

export default {
  [UIName.THREE_DAY_GIFT]: [
    UI3DayGiftController,
    async () => (await import('./ui-3-day-gift-window')).UI3DayGiftWindow,
  ],
};

/*
 * Registers the rich guest's window with its controller; the window class is loaded on demand.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIRichRewardController } from './ui-rich-reward-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.RICH_REWARD]: [];
  }
}

export default {
  [UIName.RICH_REWARD]: [
    UIRichRewardController,
    async () => (await import('./ui-rich-reward-window')).UIRichRewardWindow,
  ],
};

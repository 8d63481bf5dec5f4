/*
 * Registers both gem pass windows by name. `WindowArguments` takes its types from each
 * controller's `onShow`, so a change there reaches the callers. The window code is imported only
 * when its loader is called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGemPassController } from './ui-gem-pass-controller';
import { UIGemPassPopController } from './ui-gem-pass-pop-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.GEM_PASS]: Parameters<UIGemPassController['onShow']>;
    [UIName.GEM_PASS_POP]: Parameters<UIGemPassPopController['onShow']>;
  }
}

export default {
  [UIName.GEM_PASS]: [UIGemPassController, async () => (await import('./ui-gem-pass-window')).UIGemPassWindow],
  [UIName.GEM_PASS_POP]: [
    UIGemPassPopController,
    async () => (await import('./ui-gem-pass-pop-window')).UIGemPassPopWindow,
  ],
};

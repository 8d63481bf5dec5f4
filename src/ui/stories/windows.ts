/*
 * Registers the story window with the arguments of its controller's onShow, and imports the
 * window's module only on demand.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIStoryController } from './ui-story-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.STORY]: Parameters<UIStoryController['onShow']>;
  }
}

export default {
  [UIName.STORY]: [UIStoryController, async () => (await import('./ui-story-window')).UIStoryWindow],
};

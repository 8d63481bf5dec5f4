/*
 * Registers the settings window: it opens without arguments, and its view module is imported when
 * the async function runs.
 */
import { UIName } from '@/game/common/vocabulary';
import { UISettingController } from './ui-setting-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.SETTING]: [];
  }
}

export default {
  [UIName.SETTING]: [UISettingController, async () => (await import('./ui-setting-window')).UISettingWindow],
};

import { UIName } from '@/game/common/vocabulary';
import { UISettingController } from './ui-setting-controller';
import { UISettingWindow } from './ui-setting-window';

export default {
  [UIName.SETTING]: [UISettingController, UISettingWindow],
};

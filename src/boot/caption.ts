import { I18n } from '@/game/common/i18n';
import { I18nLabel } from '@/game/widgets/i18n-label';

/** A text that stands as it is written in Chinese, and is translated for everybody else. */
export class Caption extends I18nLabel {
  override changeLanguage() {
    if (I18n.getLanguage() !== 'zh') super.changeLanguage();
  }
}

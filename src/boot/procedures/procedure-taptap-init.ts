/*
 * Starts as its base class does, then sets the language to Chinese.
 */
import { I18n } from '@/game/common/i18n';
import { ProcedureWechatQuickInit } from './procedure-wechat-quick-init';

export class ProcedureTapTapInit extends ProcedureWechatQuickInit {
  override onEnter() {
    super.onEnter();
    I18n.setLanguage('zh');
  }
}

import type { ArgumentsOf } from '@/framework/ui/ui-manager';
import { I18n } from '@/game/common/i18n';
import type { UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';

/** Opens a window at once, or says that this game does not have it yet. */
export async function openWindow<Name extends UIName>(name: Name, ...args: ArgumentsOf<Name>) {
  if (Zorv.uiManager.has(name)) await Zorv.uiManager.show(name, ...args);
  else messages.toast(I18n.t('KEY_TIPS_BEING_BUILT'));
}

import { I18n } from '@/game/common/i18n';
import type { UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';

/** Opens a window at once. One that this game does not have answers like a function that is locked. */
export async function openWindow(name: UIName, ...args: unknown[]) {
  if (Zorv.uiManager.has(name)) await Zorv.uiManager.show(name, ...args);
  else messages.toast(I18n.t('KEY_TIPS_10'));
}

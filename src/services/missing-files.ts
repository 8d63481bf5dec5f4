import { game } from '@engine/game';
import { host } from '@engine/host';
import { UIManager } from '@/framework/ui/ui-manager';
import { LATE_SECONDS, type WaitState } from '@/framework/ui/window-wait';
import { GameUtil } from '@/game/channel/game-util';
import { I18n } from '@/game/common/i18n';
import { messages } from '@/game/widgets/messages';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import { WaitingForNext } from '@/game/widgets/waiting-for-next';

/**
 * From now on the player hears why a window is not there yet, or does not come at all. Of files that he has not asked for, only
 * the first one counts.
 */
export function followFiles() {
  Zorv.eventManager.on(UIManager.EVENT_WAIT, tellAboutWindow);
  game.once('missing', offerNewVersion);
}

function tellAboutWindow(state: WaitState) {
  const text = I18n.t('KEY_WINDOW_AWAITED');
  if (state !== 'awaited') WaitingForNext.close(text);
  // Who waits for a payment is told so until that is over.
  else if (!WaitingForNext.isShown) void WaitingForNext.show(text, LATE_SECONDS, true);
  if (state === 'late') messages.toast(I18n.t('KEY_WINDOW_LATE'));
  if (state === 'missing') void explain();
}

async function explain() {
  if (!(await offerNewVersion())) messages.toast(I18n.t('KEY_WINDOW_MISSING'));
}

/** Whether there is one: the files of a version go when it has been replaced often. All that counts is on the server. */
async function offerNewVersion() {
  if (!(await host.isOutdated())) return false;
  await MsgBoxUtility.show({
    title: I18n.t('KEY_NEW_VERSION'),
    message: I18n.t('KEY_NEW_VERSION_READY'),
    confirmTitle: I18n.it('reload'),
    cancelTitle: I18n.t('KEY_LATER'),
    onConfirm: () => void GameUtil.restart(),
    isLast: true,
  });
  return true;
}

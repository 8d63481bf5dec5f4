import { game } from '@engine/game';
import { host } from '@engine/host';
import { GameUtil } from '@/game/channel/game-util';
import { I18n } from '@/game/common/i18n';
import { MessageBox } from './message-box';
import { messages } from './messages';

export interface MessageBoxOptions {
  title: string;
  message: string;
  confirmTitle: string;
  /** Label of a second button; without it there is only one. */
  cancelTitle?: string;
  onConfirm?: () => void;
  isPause?: boolean;
  /** The game has lost its connection, or something else without which it does not run. */
  isBroken?: boolean;
  /** What `onConfirm` does starts the game again. The box stays until then. */
  isLast?: boolean;
}

const PREFAB = 'resources://Prompt/MessageBox';

/**
 * Opens message boxes, one at a time: while a box is open, others are refused and their callbacks never run. The operations
 * complete when the box is on the screen; the player's answer comes through the callback. A box outlives its scene and lies
 * over whatever is loading.
 */
export class MsgBoxUtility {
  private static isOpening = false;

  /** Also while the box is still loading: it refuses others by then. */
  static get isOpen() {
    return MsgBoxUtility.isOpening || game.stage.search(MessageBox) !== undefined;
  }

  static async show(options?: MessageBoxOptions) {
    await MsgBoxUtility.open(options);
  }

  /** Its button starts the game again. Who has no network need not tap it: that happens as soon as there is one. */
  static async networkError(title: string, message: string) {
    const confirmTitle = I18n.it('reload');
    const onConfirm = () => void GameUtil.restart();
    const box = await MsgBoxUtility.open({
      title,
      message,
      confirmTitle,
      onConfirm,
      isPause: true,
      isBroken: true,
      isLast: true,
    });
    if (box && !(await host.canRestart())) box.onBtnConfirmClicked();
  }

  static toast(title: string, message: string, onConfirm?: () => void) {
    return MsgBoxUtility.show({ title, message, confirmTitle: I18n.it('确定'), onConfirm });
  }

  static error(message: string, confirmTitle: string, onConfirm?: () => void) {
    return MsgBoxUtility.show({ title: I18n.t('出错了'), message, confirmTitle, onConfirm, isBroken: true });
  }

  private static async open(options?: MessageBoxOptions) {
    if (!options || MsgBoxUtility.isOpen) return undefined;
    MsgBoxUtility.isOpening = true;
    try {
      const box = await Zorv.resourceManager.instantiateSync(PREFAB);
      const { title, message, confirmTitle, cancelTitle, onConfirm, isPause, isBroken, isLast } = options;
      const content = box!.get(MessageBox)!;
      content.show(title, message, confirmTitle, onConfirm, isPause);
      if (cancelTitle) content.offerToCancel(cancelTitle);
      if (!isBroken) content.ring();
      if (isLast) content.endWithGame();
      // It would look out from behind the box.
      messages.endToast();
      game.stage.add(box!);
      return content;
    } catch (error) {
      console.error(error);
      return undefined;
    } finally {
      MsgBoxUtility.isOpening = false;
    }
  }
}

messages.box = (title, message) => void MsgBoxUtility.toast(title, message);
messages.wait = (text) => {
  const box = game.stage.search(MessageBox);
  if (box) box.content.text = text;
  else messages.toast(text);
};
messages.networkError = (title, message) => void MsgBoxUtility.networkError(title, message);

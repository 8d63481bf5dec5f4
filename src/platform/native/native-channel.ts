import { host } from '@engine/host';
import { Channel, type Done, type PaymentOrder, type PlatformUser } from '@/game/channel/channel';
import { copyText } from '@/game/channel/copy-text';
import { I18n } from '@/game/common/i18n';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import { SOON, WITH_PLAYER } from '@/platform/first-answer';
import { NativeBridge, type NativeReply, SILENCE } from './native-bridge';

/** What the channels of apps have in common: the surrounding app does the work. */
export abstract class NativeChannel extends Channel {
  private readonly bridge = new NativeBridge(this.constructor.name);

  /** Whether it has been sent: there is one call at a time. */
  safeCallNative(method: string, argument: object | undefined, onReply: (reply: NativeReply) => void, patience = SOON) {
    return this.bridge.send(method, argument, onReply, patience);
  }

  /** Shows what happens to the player's data, and goes on whatever the answer is. */
  showPrivacy(onDone: Done) {
    this.safeCallNative('showPrivacyDialog', undefined, onDone, Number.POSITIVE_INFINITY);
  }

  restart() {
    host.restart();
  }

  override logout(onDone?: Done) {
    this.safeCallNative('Logout', undefined, (reply) => reply !== SILENCE && onDone?.());
  }

  async getUserInfo(): Promise<PlatformUser> {
    return { avatarUrl3rd: '', nick3rd: '' };
  }

  async copyClipboard(text: string, onDone?: (copied: boolean) => void) {
    onDone?.(await copyText(text));
  }

  requestSubscribeMessage() {}
  requestUpdateSubscribeMessage() {}

  /** Calls exactly one of the callbacks. What cannot be sent has failed. */
  protected ask(
    method: string,
    argument?: object,
    onOk?: (data: string) => void,
    onFail?: (code?: number) => void,
    patience?: number,
  ) {
    const onReply = ({ code, data }: NativeReply) => (code === 0 ? onOk?.(data) : onFail?.(code));
    if (!this.safeCallNative(method, argument, onReply, patience)) onFail?.();
  }

  /** Like `ask`, for what is only done or not done. */
  protected perform(method: string, argument?: object, onOk?: Done, onFail?: Done, patience?: number) {
    const [done, failed] = [() => onOk?.(), () => onFail?.()];
    this.ask(method, argument, done, failed, patience);
  }

  protected pay(argument: object, { onSuccess, onFail, onUnclear }: PaymentOrder) {
    // An answer does not name its order: a late one would speak for the wrong payment.
    const onReply = (reply: NativeReply) => {
      if (reply === SILENCE || reply.isDoubtful) onUnclear();
      else if (reply.code === 0) onSuccess(reply.data);
      else onFail();
    };
    if (!this.safeCallNative('Payment', argument, onReply, WITH_PLAYER)) onFail();
  }

  /** Without the platform's own software there is no login. Players can try again as often as they like. */
  protected startSdk(settings: object | undefined, onReady: Done) {
    const retry = () => this.startSdk(settings, onReady);
    const onFail = () => void MsgBoxUtility.error(I18n.t('KEY_SDK_FAILED'), I18n.it('reload'), retry);
    this.ask('InitSdk', settings, onReady, onFail);
  }
}

/*
 * Calls the success callback of login, payment, video and sharing before returning, while the
 * clipboard answers only once the host's write has settled. Operations that are not overridden
 * here keep the defaults of `Channel`.
 */
import { host } from '@engine/host';
import { ChannelNames } from '@/game/common/vocabulary';
import { Channel, type Done, type PaymentOrder } from './channel';
import { copyText } from './copy-text';

/** Answers everything at once, so that the game can be played without a platform. */
export class DevelopmentChannel extends Channel {
  readonly name = ChannelNames.DEVELOPMENT;

  restart() {
    host.restart();
  }

  login(onOk: (credential: string) => void) {
    onOk('');
  }

  async getUserInfo() {
    // `ChannelManager.getUserInfo` turns this null into two empty texts.
    return null;
  }

  requestGamePayment(order: PaymentOrder) {
    order.onSuccess('');
  }

  showRewardedVideoAd(onOk: (count: number) => void) {
    onOk(1);
  }

  shareAppMessage(onOk?: Done) {
    onOk?.();
  }

  async copyClipboard(text: string, onDone?: (copied: boolean) => void) {
    onDone?.(await copyText(text));
  }

  requestSubscribeMessage() {}
  requestUpdateSubscribeMessage() {}
}

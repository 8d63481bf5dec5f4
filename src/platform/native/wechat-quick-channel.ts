/*
 * Passes the game's requests to an Android app and hands the account data back unchanged once they
 * prove complete. The requests go through the inherited ask, perform and pay, and safeCallNative
 * is the gate that keeps them from the app on other runtimes. As initialize depends on the same
 * gate, onReady does not run there either.
 */
import { host } from '@engine/host';
import type { ChannelParameters } from '@/game/channel/app-config';
import type { Done, PaymentOrder, RoleInfo, SharedMessage } from '@/game/channel/channel';
import { ChannelNames } from '@/game/common/vocabulary';
import { WITH_PLAYER } from '@/platform/first-answer';
import { readTexts } from '@/platform/read-texts';
import { NativeChannel } from './native-channel';

/** An Android app with the accounts of WeChat. Nothing starts the game this way yet. */
export class WechatQuickChannel extends NativeChannel {
  readonly name = ChannelNames.WECHAT_QUICK;

  override initialize(params?: ChannelParameters, onReady?: Done) {
    super.initialize(params);
    // This SDK is started without settings, so its call carries no argument.
    this.showPrivacy(() => this.startSdk(undefined, () => onReady?.()));
  }

  /** Elsewhere there is nobody to answer: no callback runs. */
  override safeCallNative(...call: Parameters<NativeChannel['safeCallNative']>) {
    // On 'ios' the left side is already true, so super is not reached and nothing is sent.
    return host.platform.runtime !== 'android' || super.safeCallNative(...call);
  }

  /** Gives what the platform tells of the account, as it is. */
  login(onOk: (login: string) => void, onFail?: (code?: number) => void) {
    this.ask('Login', undefined, (data) => handLogin(data, onOk, onFail), onFail, WITH_PLAYER);
  }

  override checkLoginStatus(onOk?: (login: string) => void, onFail?: Done) {
    const fail = () => onFail?.();
    this.ask('LoginStatus', undefined, (data) => handLogin(data, onOk, fail), fail);
  }

  override uploadGameRoleInfo({ roleId, roleLevel, roleCreateTime, createRole }: RoleInfo, onOk?: Done, onFail?: Done) {
    // Picks four members, so that whatever else the role holds stays in the game.
    const role = { roleId, roleLevel, roleCreateTime, createRole };
    this.perform('UploadRoleInfo', role, onOk, onFail);
  }

  override kefu() {
    this.ask('QuickCustomService');
  }

  requestGamePayment(order: PaymentOrder) {
    const { orderId, amount, productId, extra } = order;
    // The amount goes out as the order has it: 6 stays 6, where TapTapChannel sends 600.
    this.pay({ orderId, amount, productId, extra }, order);
  }

  showRewardedVideoAd(onOk: (count: number) => void, onFail?: Done) {
    const argument = { adUnitId: this.params?.adUnitId };
    this.perform('RewardedVideoAd', argument, () => onOk(1), onFail, WITH_PLAYER);
  }

  shareAppMessage(onOk?: Done, onFail?: Done, message?: SharedMessage) {
    this.perform('ShareWebPageToWechat', message, onOk, onFail, WITH_PLAYER);
  }
}

function handLogin(data: string, onOk?: (login: string) => void, onFail?: Done) {
  // readTexts serves only as a check. onOk gets the original text, including members not named
  // here, such as openId.
  if (readTexts(data, 'quickUid', 'quickToken')) onOk?.(data);
  else onFail?.();
}

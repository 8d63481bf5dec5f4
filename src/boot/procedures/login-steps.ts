import { scheduler } from '@engine/scheduler';
import { underWay } from '@engine/under-way';
import { UIPackage } from '@uikit';
import { AppConfig } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import { PaymentUtility } from '@/services/payment-utility';

/** They are read while the server answers. */
const FIRST_PACKAGES = ['Common', 'Icons', 'UIRestaurant'];

/** Tables, red dots and models. False: something did not load, and the player has been told. */
export async function prepareGame() {
  await Configs.initialize();
  const delegate = await loadDelegate();
  if (!delegate || !Configs.getLength('GameConfig')) {
    showConnectionLost();
    return false;
  }
  RedDotManager.getInstance().init();
  delegate.init();
  return true;
}

/** Loads the game's screens, which the launch panel need not wait for. */
export async function loadDelegate() {
  try {
    const { AppDelegate } = await underWay(import('@/boot/app-delegate'));
    return AppDelegate.getInstance();
  } catch (error) {
    console.error(error);
    return null;
  }
}

/** The reply that begins the session; null: refused, and the player has been told. */
export async function enterGame(token: string) {
  const { avatarUrl3rd, nick3rd } = await ChannelManager.instance.getUserInfo();
  const answer = NetRequest.getInstance().reqEnterGame(token, avatarUrl3rd, nick3rd);
  for (const name of FIRST_PACKAGES) void Zorv.resourceManager.loadSync(`ui_bundle://${name}/package`, UIPackage);
  const reply = await answer;
  if (!reply) return null;
  if (AppConfig.loggerParams) AppConfig.loggerParams.name = String(reply.roleId);
  PaymentUtility.rspShopOrderRewards = reply.data.shopOrderRewardResp ?? null;
  PaymentUtility.lastPurchase = reply.data.lastPurchase;
  PaymentUtility.unpaidOrders = reply.data.unpaidOrders;
  return reply;
}

/** For platforms without login buttons: once no other box is open, one whose button starts the game again. */
export function offerRestart() {
  const timer = scheduler.every(0.5, () => {
    if (MsgBoxUtility.isOpen) return;
    timer.cancel();
    showConnectionLost();
  });
}

function showConnectionLost() {
  void MsgBoxUtility.networkError(I18n.t('KEY_TIPS_DESC_40'), I18n.t('KEY_TIPS_DESC_41'));
}

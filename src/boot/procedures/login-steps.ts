import { JsonFile } from '@engine/assets';
import { scheduler } from '@engine/scheduler';
import { underWay } from '@engine/under-way';
import { setStrings, UIPackage } from '@uikit';
import { AppConfig } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import { PaymentUtility } from '@/services/payment-utility';

/** They are read while the player logs in. */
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
  void readFirstPackages();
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
  const reply = await NetRequest.getInstance().reqEnterGame(token, avatarUrl3rd, nick3rd);
  if (!reply) return null;
  if (AppConfig.loggerParams) AppConfig.loggerParams.name = String(reply.roleId);
  PaymentUtility.rspShopOrderRewards = reply.data.shopOrderRewardResp ?? null;
  PaymentUtility.lastPurchase = reply.data.lastPurchase;
  PaymentUtility.unpaidOrders = reply.data.unpaidOrders;
  return reply;
}

/** Some measure what they say while they load: in Chinese, a whole font would come for it. */
async function readFirstPackages() {
  await loadStrings();
  for (const name of FIRST_PACKAGES) void Zorv.resourceManager.loadSync(`ui_bundle://${name}/package`, UIPackage);
}

/** Gives the screens the player's language. False: it did not load. */
export async function loadStrings() {
  const strings = await Zorv.resourceManager.loadSync(`ui_lang_bundle://${I18n.getLanguage()}/strings`, JsonFile);
  if (strings) setStrings(JSON.stringify(strings.data));
  return Boolean(strings);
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

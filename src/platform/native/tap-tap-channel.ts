/*
 * Translates what the game asks of its platform into named calls to the surrounding app, and the
 * replies into callbacks. Most requests go through the inherited ask, perform and pay. Login data
 * pass through one of the readers below and then through hand, which picks the callback. Rewarded
 * videos on iOS take another path, through IosVideos, whose listener is started once the SDK runs.
 */
import { host } from '@engine/host';
import type { ChannelParameters } from '@/game/channel/app-config';
import { buildSetting } from '@/game/channel/build-setting';
import type { Done, PaymentOrder, SharedMessage } from '@/game/channel/channel';
import { I18n } from '@/game/common/i18n';
import { ChannelNames } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { WITH_PLAYER } from '@/platform/first-answer';
import { readTexts } from '@/platform/read-texts';
import { IosVideos } from './ios-videos';
import { NativeChannel } from './native-channel';

/**
 * A function and not a constant, so that the runtime is read at each use and not when the module
 * loads.
 */
const isIos = () => host.platform.runtime === 'ios';

const FEN_PER_YUAN = 100;

/** The apps for Android and iOS. */
export class TapTapChannel extends NativeChannel {
  readonly name = ChannelNames.TAPTAP;
  private readonly iosVideos = new IosVideos();

  override initialize(params?: ChannelParameters, onReady?: Done) {
    // onReady is held back from the base class: it may run only after the player has answered the
    // privacy dialog and the SDK has started.
    super.initialize(params);
    const settings = { clientId: params?.appId, clientToken: params?.appToken, enableLog: false };
    const onStarted = () => {
      // Listening begins before onReady, so that the game cannot ask for a video whose events
      // nobody hears.
      if (isIos()) this.initTopOnRewardedVideoListener();
      onReady?.();
    };
    this.showPrivacy(() => this.startSdk(settings, onStarted));
  }

  initTopOnRewardedVideoListener() {
    this.iosVideos.start();
  }

  override checkForUpdate(onUpdate?: Done) {
    // Code 1 means that there is an update, while a payment reports success with 0. This is why
    // the raw code is read here. Any other code stays silent.
    this.safeCallNative('checkForceUpdate', undefined, ({ code }) => code === 1 && onUpdate?.());
  }

  login(onOk: (login: string) => void, onFail?: (code?: number) => void, kind?: 'apple') {
    // Method and reader are chosen as a pair, because the two kinds of login come with different
    // members.
    const [method, read] =
      kind === 'apple' ? (['LoginApple', readAppleLogin] as const) : (['Login', readLogin] as const);
    this.ask(method, undefined, (data) => hand(read(data), onOk, onFail), onFail, WITH_PLAYER);
  }

  override checkLoginStatus(onOk?: (login: string) => void, onFail?: Done) {
    // Apple's reader goes first: a reply with a userIdentifier counts as an Apple login even if it
    // also holds the members of a platform account.
    const read = (data: string) => readRememberedAppleLogin(data) ?? readLogin(data);
    this.ask(
      'LoginStatus',
      undefined,
      (data) => hand(read(data), onOk, onFail),
      () => onFail?.(),
    );
  }

  requestGamePayment(order: PaymentOrder) {
    const { orderId, amount, productId } = order;
    // The order's amount is in yuan and the app gets whole fen. Rounding removes the remainder of
    // binary fractions: 19.99 times 100 is 1998.9999999999998 and becomes 1999.
    const argument = {
      orderId,
      amount: Math.round(FEN_PER_YUAN * amount),
      productId,
      serverIp: this.params?.serverIp,
      session: host.storage.getItem('session') ?? 0,
      roleId: host.storage.getItem('roleId') ?? 0,
    };
    this.pay(argument, order);
  }

  showRewardedVideoAd(onOk: (count: number) => void, onFail?: Done) {
    const onWatched = () => onOk(1);
    if (isIos()) this.iosVideos.show(onWatched, onFail);
    else {
      // The parameter is a text and the app gets a number: '1024' becomes 1024.
      const argument = { adUnitId: Number(this.params?.adUnitId) };
      // The app does not say whether there was no video or the player has left it.
      const onMissed = () => {
        onFail?.();
        messages.toast(I18n.t('KEY_VIDEO_MISSED'));
      };
      this.perform('RewardedVideoAd', argument, onWatched, onMissed, WITH_PLAYER);
    }
  }

  shareAppMessage(onOk?: Done, onFail?: Done, message?: SharedMessage) {
    this.perform('ShareAppToTapTap', message, onOk, onFail, WITH_PLAYER);
  }

  override openTapTapLink(path: string) {
    const tell = (outcome: string) => () => console.log(`open tap link ${outcome}`);
    // The outcome only goes to the log; the caller is not told.
    this.ask('TapTapOpenLink', { path }, tell('success'), tell('fail'));
  }
}

/** What the game server wants to know of an account of the platform. */
function readLogin(data: string) {
  // One member that is absent, empty or no text makes the whole login undefined, which hand turns
  // into onFail.
  const login = readTexts(data, 'tokenType', 'macKey', 'macAlgorithm', 'kid');
  if (!login) return undefined;
  const { tokenType: token_type, macKey: mac_key, macAlgorithm: mac_algorithm, kid } = login;
  return { token_type, mac_key, mac_algorithm, kid, order_type: isIos() ? 'uuid' : '' };
}

/**
 * A fresh login needs the token as well as the identifier; a remembered one, below, does without.
 */
function readAppleLogin(data: string) {
  const login = readTexts(data, 'identityToken', 'userIdentifier');
  if (!login) return undefined;
  const { identityToken, userIdentifier } = login;
  return { bundle_id: bundleId(), identityToken, order_type: 'uuid', userIdentifier };
}

/** The platform gives the token only once. */
function readRememberedAppleLogin(data: string) {
  const login = readTexts(data, 'userIdentifier');
  // Passes undefined on, which lets checkLoginStatus fall back to readLogin.
  return login && { bundle_id: bundleId(), order_type: 'uuid', userIdentifier: login.userIdentifier };
}

/**
 * An empty setting falls back too, which ?? would not do.
 */
const bundleId = () => buildSetting('IOS_BUNDLE_ID') || 'example.game';

/** A login that cannot be read is none. */
function hand(login?: object, onOk?: (login: string) => void, onFail?: Done) {
  if (login) onOk?.(JSON.stringify(login));
  else onFail?.();
}

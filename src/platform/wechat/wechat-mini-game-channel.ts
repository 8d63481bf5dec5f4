/*
 * Connects the game to the WeChat mini game runtime: login, payment, sharing, the game club,
 * messages, and the music around interruptions. Requests go to the platform through the inherited
 * `ask`, with one callback for success and one for failure. `initialize` has to run first, because
 * it registers the share listeners and the global functions through which the surrounding program
 * reports that the game is hidden or shown. Two things outlast the player's absence, an order paid
 * in a conversation and the mark of a club visit, and the return to the game picks up both.
 */
import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import type { ChannelParameters } from '@/game/channel/app-config';
import { buildSetting } from '@/game/channel/build-setting';
import type { Done, PaymentOrder } from '@/game/channel/channel';
import { ReportLogger } from '@/game/channel/report-logger';
import type { GameClubData } from '@/game/common/records';
import { ChannelNames } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { WaitingForNext } from '@/game/widgets/waiting-for-next';
import { SOON } from '@/platform/first-answer';
import { MiniGameChannel } from '@/platform/mini-game/mini-game-channel';
import type { Answer, MiniGameRuntime } from '@/platform/mini-game/mini-game-runtime';
import { readTexts } from '@/platform/read-texts';
import { consent } from './consent';
import { ConversationPayment } from './conversation-payment';

interface PageManager {
  load(options: { openlink: string }): Promise<unknown>;
  show(): void;
}

/**
 * These methods are optional because a runtime may lack them, so each call needs `?.` or a check
 * of its own.
 */
interface WechatRuntime extends MiniGameRuntime {
  getDeviceInfo?(): Answer;
  createPageManager?(): PageManager;
  restartMiniProgram?(options: object): void;
  onShareTimeline?(listener: () => object | undefined): void;
  offShareTimeline?(): void;
  onAddToFavorites?(listener: () => object | undefined): void;
  offAddToFavorites?(): void;
}

/**
 * Serves twice: as the options of the share menu, and spread into each card that the menu's
 * listeners return.
 */
const shareMenu = { withShareTicket: true, menus: ['shareAppMessage', 'shareTimeline'] };
/** The platform does not tell what has become of a share. */
const SECONDS_PER_SHARE = 1;

const CLUB_PLATFORMS: unknown[] = ['ios', 'android', 'ohos'];
const CLUB_DATA = [1, 4, 5, 6].map((type) => ({ type }));

export class WechatMiniGameChannel extends MiniGameChannel<WechatRuntime> {
  readonly name = ChannelNames.WECHAT;
  protected readonly noAd = '广告组件创建失败！';
  private readonly conversation = new ConversationPayment();
  /**
   * Set once the club page has loaded, cleared at the next return, so that one visit leads to one
   * fetch.
   */
  private isClubOpen = false;

  override initialize(params?: ChannelParameters) {
    super.initialize(params);
    this.initShowShareMenu();
    this.initGameEvent();
  }

  restart() {
    this.runtime.restartMiniProgram?.({});
  }

  /** Gives a code. Who does not agree to the privacy rules can play all the same, and is asked again at the next start. */
  login(onOk: (code: string) => void, onFail?: Done) {
    const fail = ({ errMsg }: Answer) => {
      console.log('[login] fail...', errMsg);
      onFail?.();
    };
    // An answer without a code, or with one that is not text, counts as a failure, so `onOk` can
    // rely on a non-empty string.
    const onLogin = ({ code }: Answer) => {
      if (!code || typeof code !== 'string') return fail({ errMsg: 'no code' });
      console.log('[login] success...');
      onOk(code);
    };
    this.showPrivacy(() => this.ask('login', {}, onLogin, fail, SOON));
  }

  /**
   * `onDone` follows a refusal as well as an agreement, but only an agreement is stored. Whatever
   * needs consent must therefore check `consent.isGiven` itself and not conclude it from the
   * callback.
   */
  showPrivacy(onDone: Done) {
    // `recall` also copies the stored answer into `consent.isGiven`, which is false at each start
    // until then.
    if (consent.recall()) return onDone();
    const onAgreed = () => {
      consent.give();
      onDone();
    };
    this.ask('requirePrivacyAuthorize', {}, onAgreed, onDone);
  }

  override async getUserInfo() {
    return consent.isGiven ? super.getUserInfo() : null;
  }

  // Paying: in the game, but on iOS in a conversation with the customer service

  requestGamePayment(order: PaymentOrder) {
    if (host.platform.system === 'ios') this.payInConversation(order);
    else this.payInGame(order);
  }

  private payInGame({ extra, onSuccess, onFail }: PaymentOrder) {
    const signed = readTexts(extra, 'signData', 'paySig', 'signature');
    const onPaid = ({ errCode }: Answer) => {
      console.log('requestGamePayment [requestGamePayment] success...');
      onSuccess(String(errCode));
    };
    const onError = ({ errCode, errMsg }: Answer) => {
      console.log('requestGamePayment [requestGamePayment] fail...', errCode, errMsg);
      onFail();
    };
    // An unsigned order fails through the same `onError` and the platform is never asked.
    if (signed) this.ask('requestMidasPaymentGameItem', signed, onPaid, onError, Number.POSITIVE_INFINITY);
    else onError({ errMsg: 'The order is not signed' });
  }

  private payInConversation(order: PaymentOrder) {
    const { orderId, amount, goodsName } = order;
    // The order must be known before the conversation is requested: `fail` takes its callbacks
    // from there, and without it `onFail` would not reach the caller. A new order replaces an
    // earlier one without calling it back.
    this.conversation.begin(order);
    // An open conversation is no payment yet, so only the waiting sign goes. The outcome comes
    // later, through `lookUp` or `finish`.
    const onOpen = () => {
      console.log('openCustomerServiceConversation success');
      WaitingForNext.close();
    };
    const onError = ({ errMsg }: Answer) => {
      console.log('openCustomerServiceConversation fail', errMsg);
      this.conversation.fail();
    };
    // Order 'A1' of amount 6 without a name becomes `webPay/A1/6元礼包`; with a name, that stands in
    // the last place. An empty name counts as none.
    const sessionFrom = `webPay/${orderId}/${goodsName || `${amount}元礼包`}`;
    this.ask('openCustomerServiceConversation', { sessionFrom }, onOpen, onError, Number.POSITIVE_INFINITY);
  }

  /**
   * May be called at any time: without an open order the look-up ends at once. A payment that is
   * found is answered through the order's own `onSuccess`.
   */
  override findPaymentOrder() {
    void this.conversation.lookUp();
  }

  // Sharing

  shareAppMessage(onOk?: Done) {
    // Counts the request to share, before it is known whether the player goes through with it.
    ReportLogger.shareEvent('APP_MESSAGE');
    const card = this.drawCard();
    this.ask('shareAppMessage', card ?? { title: 'Pimolino' });
    scheduler.after(SECONDS_PER_SHARE, () => onOk?.());
  }

  /** What the player shares from the platform's own menu. */
  initShowShareMenu() {
    const { runtime } = this;
    this.ask('showShareMenu', shareMenu);
    // Builds a listener that draws a card anew at each share. Without a card nothing is reported
    // either.
    const share = (kind: string) => () => {
      const card = this.drawCard();
      if (!card) return undefined;
      ReportLogger.shareEvent(kind);
      return { ...shareMenu, ...card };
    };
    // Each old listener is taken off before the new one goes on, so that a repeated call does not
    // stack them.
    runtime.offShareAppMessage?.();
    runtime.onShareAppMessage?.(share('APP_MESSAGE'));
    runtime.offShareTimeline?.();
    runtime.onShareTimeline?.(share('TIME_LINE'));
    runtime.offAddToFavorites?.();
    runtime.onAddToFavorites?.(() => {
      ReportLogger.addToFavoritesEvent('default');
      return undefined;
    });
  }

  private drawCard() {
    const cards = this.params?.shareList ?? [];
    // Three cards give the bounds 0 and 2. An empty list gives 0 and -1, but any index into it
    // yields undefined, and so does the method.
    const card = cards[this.getRandomInt(0, cards.length - 1)];
    return card && { imageUrlId: card.urlId, imageUrl: card.url, title: card.title };
  }

  // The game club

  override openGameClub() {
    const fail = (error: unknown) => {
      console.log('openGameClub fail', error);
      this.toast('加载游戏圈失败，请稍后再试');
    };
    // The platform is checked before the page manager, so that a computer gets the hint to use a
    // phone and not the one to update WeChat.
    if (!this.hasClub()) return this.toast('此平台暂不支持,请在手机端进行操作。');
    const page = this.runtime.createPageManager?.();
    if (!page) return this.toast('当前微信版本过低，无法使用该功能，请升级到最新微信版本后重试。');
    const show = () => {
      console.log('openGameClub success');
      this.isClubOpen = true;
      page.show();
    };
    void page.load({ openlink: buildSetting('WECHAT_CLUB_LINK') }).then(show, fail);
  }

  /** Tells who the player is, with their consent. Only phones answer. */
  override getGameClubData(onOk?: (data: GameClubData) => void, onFail?: Done) {
    // Neither callback runs here, so a caller must not wait for one on other platforms.
    if (!this.hasClub()) return;
    const fail = ({ errMsg }: Answer) => {
      console.log('getGameClubData fail', errMsg);
      onFail?.();
    };
    const onData = (answer: Answer) => {
      const { signature, encryptedData, iv } = answer;
      // The cast below checks nothing at run time; this test is what ensures that the three fields
      // are texts.
      if (![signature, encryptedData, iv].every((text) => typeof text === 'string')) return fail({});
      console.log('getGameClubData success');
      onOk?.(answer as unknown as GameClubData);
    };
    if (consent.isGiven) this.ask('getGameClubData', { dataTypeList: CLUB_DATA }, onData, fail, SOON);
    else fail({ errMsg: 'no consent' });
  }

  /** Fetches what the player has done in the club as soon as they are back. */
  checkUpdateGameClubData() {
    if (!this.isClubOpen) return;
    // Cleared before the request: a second return does not ask again, and a failed fetch is not
    // repeated until the club has been opened once more.
    this.isClubOpen = false;
    this.getGameClubData((data) => void NetRequest.getInstance().reqWechatGameClubCommitUpdateGameClubData(data));
  }

  private hasClub() {
    // If `getDeviceInfo` is missing, the whole chain gives undefined, which is not in the list.
    return CLUB_PLATFORMS.includes(this.runtime.getDeviceInfo?.().platform);
  }

  // What the program around the game tells it, under these global names

  initGameEvent() {
    // Arrow functions keep `this` on the channel, although they are called as plain global
    // functions.
    Object.assign(globalThis, {
      onWechatEventHide: () => this.onEventGameHide(),
      onWechatEventShow: () => this.onEventGameShow(),
      onWechatEventAudioInterruptionBegin: () => this.onEventAudioInterruptionBegin(),
      onWechatEventAudioInterruptionEnd: () => this.onEventAudioInterruptionEnd(),
    });
  }

  onEventGameHide() {
    Zorv.audioManager.stop();
  }

  onEventGameShow() {
    resumeMusic();
    // Not awaited: with an order that stays unpaid, `finish` looks three times with two pauses of
    // 2 seconds, and the club data is fetched meanwhile.
    void this.conversation.finish();
    this.checkUpdateGameClubData();
  }

  onEventAudioInterruptionBegin() {
    Zorv.audioManager.stop();
  }

  onEventAudioInterruptionEnd() {
    resumeMusic();
  }

  // Others

  /** Opens the customer service. */
  override kefu() {
    const tell = (outcome: string) => () => console.log(`openCustomerServiceConversation ${outcome}`);
    // Opens the same conversation as a payment on iOS, but without `sessionFrom`, and touches no
    // order.
    this.ask('openCustomerServiceConversation', {}, tell('success'), tell('fail'));
  }

  requestSubscribeMessage(tmplIds: string[]) {
    this.ask(
      'requestSubscribeMessage',
      { tmplIds },
      () => this.toast('订阅完成'),
      () => this.toast('订阅失败'),
    );
  }

  requestUpdateSubscribeMessage() {
    const templates = this.params?.tmplIds ?? [];
    // Without templates nothing is requested, so no message appears either.
    if (templates.length) this.requestSubscribeMessage(templates);
  }

  protected override changeAdUnit() {
    const [first, second] = [buildSetting('WECHAT_AD_UNIT'), buildSetting('WECHAT_AD_UNIT_2')];
    // Switches between two units: the first gives way to the second, and the second, or any other
    // value, to the first.
    if (this.params) this.params.adUnitId = this.params.adUnitId === first ? second : first;
  }
}

/**
 * Asks for the BGM on return instead of remembering it at the stop, then pushes it again with its
 * own priority and volume.
 */
function resumeMusic() {
  const { name, priority, volume } = Zorv.audioManager.getHighPriorityBGM();
  Zorv.audioManager.pushBGM(name, priority, volume);
}

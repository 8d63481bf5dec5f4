/*
 * Turns the game's requests into calls of Douyin's runtime and the raw answers into plain values.
 * Most requests go through the inherited `ask`, which takes a callback for success, one for
 * failure and sometimes a time limit. A successful login stores the id and the time that payment,
 * customer service and the feed report read later, so it has to come first. The runtime's
 * functions are optional, as an older host may lack them.
 */
import { host } from '@engine/host';
import type { ChannelParameters } from '@/game/channel/app-config';
import { ALL_SCENES, type Done, type PaymentOrder, type SharedMessage } from '@/game/channel/channel';
import { I18n } from '@/game/common/i18n';
import { ChannelNames } from '@/game/common/vocabulary';
import { firstAnswer, SOON, WITH_PLAYER } from '@/platform/first-answer';
import { MiniGameChannel, textOf } from '@/platform/mini-game/mini-game-channel';
import type { Answer, MiniGameRuntime, VideoAd } from '@/platform/mini-game/mini-game-runtime';

/** The runtime, with what the platform's login and payment put into it. */
interface DouyinRuntime extends MiniGameRuntime {
  getLaunchOptionsSync?(): Answer;
  getStorageSync?(key: string): unknown;
  reportAnalytics?(name: string, data: object): void;
  restartMiniProgramSync?(): void;
  createInterstitialAd?(options: { adUnitId: string }): Pick<VideoAd, 'load' | 'show' | 'onClose'>;
  xgSdkInit?(onLogin: (openId?: string, ...rest: unknown[]) => void): void;
  kefu?(options: object, player: object): void;
}

/** Codes at the end of a launch scene. */
const SIDEBAR = ['1036', '1001'];
const FEED_CARD = '3041';
/** The report of a start from the feed. */
const FEED_SCENE = 7001;

const tooOld = () => I18n.t('您的抖音版本过低，建议升级~');

export class DouyinMiniGameChannel extends MiniGameChannel<DouyinRuntime> {
  readonly name = ChannelNames.DOUYIN;
  private openId = '';
  /** Device time in milliseconds. */
  private loginTime = 0;

  protected get noAd() {
    return I18n.t('广告实例创建失败！');
  }

  /**
   * The handler that picks a card is installed only after the host has agreed to show the share
   * menu; a refusal is logged and changes nothing else.
   */
  override initialize(params?: ChannelParameters) {
    super.initialize(params);
    const onShown = () => {
      console.log('[showShareMenu] success...');
      this.initShowShareMenu();
    };
    this.ask('showShareMenu', {}, onShown, ({ errMsg }) => console.log('[showShareMenu] fail...', errMsg));
  }

  restart() {
    this.runtime.restartMiniProgramSync?.();
  }

  login(onOk: (openId: string) => void, onFail?: Done) {
    const fail = () => onFail?.();
    if (!this.runtime.xgSdkInit) return fail();
    const onLogin = (openId?: string) => {
      // An answer without a usable id counts as a failure, so `openId` is never overwritten with
      // something that is not text.
      if (!openId || typeof openId !== 'string') return fail();
      console.log('[xgSdkInit] success');
      this.openId = openId;
      this.loginTime = host.clock.now();
      onOk(openId);
    };
    // After 180 seconds of play without an answer `fail` runs, and a later or repeated login is
    // dropped, so the caller hears only one outcome. `onLogin` calls the unwrapped `fail`, because
    // the wrapper is already spent by then.
    this.runtime.xgSdkInit(firstAnswer(WITH_PLAYER, fail)(onLogin));
  }

  /** Leaves the mini-game. */
  override logout(onDone?: Done, onFail?: Done, isFullExit = true) {
    this.ask(
      'exitMiniProgram',
      { isFullExit },
      () => onDone?.(),
      () => onFail?.(),
    );
  }

  requestGamePayment({ orderId, amount, onSuccess, onFail }: PaymentOrder) {
    const order = { userId: this.openId, orderId, payMoney: amount, buyRate: 10, iosPayType: 1 };
    const onPaid = (result: Answer) => {
      console.log('[xgPay] success');
      onSuccess(JSON.stringify(result));
    };
    // There is no time limit here, because the player may take long over the payment, and giving
    // up early would report a failure for an order that can still be paid.
    this.ask('xgPay', order, onPaid, onFail, Number.POSITIVE_INFINITY);
  }

  shareAppMessage(onOk?: Done, onFail?: Done, { douyinTemplateId, description }: SharedMessage = {}) {
    const onShared = () => {
      this.toast(I18n.t('分享成功~'));
      onOk?.();
    };
    const onError = ({ errMsg }: Answer) => {
      this.toast(`${I18n.t('分享失败~ 错误：')}${textOf(errMsg)}`);
      onFail?.();
    };
    this.ask('shareAppMessage', { templateId: douyinTemplateId, desc: description }, onShared, onError);
  }

  /** Opens the customer service. */
  override kefu(player?: { gameName: string; roleId: number; level: number }) {
    const options = { type: 3, success() {}, fail() {} };
    // The id from the login is added last, so it wins over a field of the same name in `player`.
    this.runtime.kefu?.(options, player ? { ...player, openId: this.openId } : {});
  }

  requestSubscribeMessage(tmplIds: string[]) {
    const onError = ({ errMsg }: Answer) => console.log('[requestSubscribeMessage] fail...', errMsg);
    this.ask('requestSubscribeMessage', { tmplIds }, () => this.toast(I18n.t('订阅完成')), onError);
  }

  requestUpdateSubscribeMessage() {
    // At most one template is requested, the first of the build; without parameters or templates
    // nothing is asked.
    const templates = this.params?.tmplIds.slice(0, 1) ?? [];
    if (templates.length) this.requestSubscribeMessage(templates);
  }

  // The sidebar and the desktop, from which the game can be opened

  override checkScene(onResult?: (exists: boolean) => void, onFail?: Done) {
    this.ask(
      'checkScene',
      { scene: 'sidebar' },
      ({ isExist }) => onResult?.(isExist === true),
      () => onFail?.(),
      SOON,
    );
  }

  /** What the host has stored about the launch comes first; without it, nobody has come from there. */
  override isSidebarEntered() {
    const stored = textOf(this.runtime.getStorageSync?.('launchParams'));
    if (!stored) return false;
    const endsInSidebar = (scene: string) => SIDEBAR.some((code) => scene.endsWith(code));
    // The first field of the stored text is read as a scene: '991036,x' gives '991036', which ends
    // in 1036 and counts. If it does not match, the scene of the launch options is tried in the
    // same way.
    return endsInSidebar(stored.split(',')[0]!) || endsInSidebar(this.launch.scene);
  }

  override navigateToScene(onOk?: Done, onFail?: Done) {
    this.ask(
      'navigateToScene',
      { scene: 'sidebar' },
      () => onOk?.(),
      () => onFail?.(),
    );
  }

  override checkShortcut(onResult?: (exists: boolean) => void, onFail?: Done) {
    // `Object(status)` turns a missing status into an empty object, so the answer is then false
    // instead of an exception.
    this.ask(
      'checkShortcut',
      {},
      ({ status }) => onResult?.(Object(status).exist === true),
      () => onFail?.(),
      SOON,
    );
  }

  override addShortcut(onOk?: Done, onFail?: Done) {
    const onAdded = () => {
      this.toast(I18n.t('快捷方式添加成功'));
      onOk?.();
    };
    this.ask('addShortcut', {}, onAdded, () => onFail?.());
  }

  // The feed, which shows the game to its subscribers

  override checkFeedSubscribeSupport() {
    return this.canUse('checkFeedSubscribeStatus.object.scene');
  }

  override requestFeedSubscribe(scene: number, contentIDs: string[], onOk?: Done, onFail?: Done) {
    // `ALL_SCENES` is a marker of the game and is not sent as a scene: the flag `allScene` takes
    // its place, and `contentIDs` are then left out.
    const options = scene === ALL_SCENES ? { allScene: true } : { scene, contentIDs };
    this.ask(
      'requestFeedSubscribe',
      { type: 'play', ...options },
      () => onOk?.(),
      () => onFail?.(),
    );
  }

  override checkFeedSubscribeStatus(scene: number, onOk?: (subscribed: boolean) => void, onFail?: Done) {
    // The hint does not end the method; the request still goes through `ask`.
    if (!this.runtime.checkFeedSubscribeStatus) this.toast(tooOld());
    const options = scene === ALL_SCENES ? { allScene: true } : { scene };
    const onStatus = ({ status }: Answer) => onOk?.(status === true);
    this.ask('checkFeedSubscribeStatus', { type: 'play', ...options }, onStatus, () => onFail?.(), SOON);
  }

  override getFeedOptions() {
    return this.isFeedLaunch() ? textOf(this.launch.query.feed_game_extra) : '';
  }

  /** Tells the platform how long a player from the feed has waited. */
  override reportFeedScene() {
    if (!this.isFeedLaunch()) return;
    // The time is in milliseconds since the login. `loginTime` is 0 until a login succeeds, so the
    // report makes sense only after one.
    this.ask('reportScene', { sceneId: FEED_SCENE, costTime: host.clock.now() - this.loginTime });
  }

  override reportAnalytics(name: string, data: object) {
    this.runtime.reportAnalytics?.(name, data);
  }

  /** Shows an interstitial, if the build has an ad unit for it; none has one yet. */
  createInterstitialAd() {
    const ad = this.runtime.createInterstitialAd?.({ adUnitId: '' });
    ad?.onClose(() => this.toast('插屏广告关闭'));
    const show = () =>
      ad?.show().then(
        () => this.toast('插屏广告展示成功'),
        () => this.toast('插屏广告展示失败'),
      );
    // Showing waits until the ad has loaded, and each way of failing has its own message. Without
    // an ad object the optional call skips the whole chain, `then` included.
    void ad?.load().then(show, () => this.toast('插屏广告加载失败'));
  }

  private isFeedLaunch() {
    return this.launch.scene.endsWith(FEED_CARD);
  }

  /**
   * A host without launch options gives an empty scene and an empty query, so callers can use
   * `endsWith` and read fields without checks. A scene that comes as a number is turned into text.
   */
  private get launch() {
    const { scene, query } = Object(this.runtime.getLaunchOptionsSync?.());
    return { scene: String(scene ?? ''), query: Object(query) as Answer };
  }

  /** One of the build's cards for whoever shares from the platform's own menu. */
  initShowShareMenu() {
    const cards = this.params?.shareList;
    if (!Array.isArray(cards)) return;
    if (!this.runtime.onShareAppMessage) {
      this.toast(tooOld());
      return;
    }
    // The former handler is removed first, so that a second call of this method replaces it
    // instead of adding another.
    this.runtime.offShareAppMessage?.();
    this.runtime.onShareAppMessage(() => {
      // The card is drawn at the moment of sharing, so each share may show a different one. An
      // empty list yields no card, and the id falls back to an empty one.
      const card = cards[this.getRandomInt(0, cards.length - 1)];
      return { templateId: card?.urlId ?? '' };
    });
  }
}

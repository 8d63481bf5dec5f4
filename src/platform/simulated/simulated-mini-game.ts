/*
 * Builds the global objects that a mini-game finds on Douyin or WeChat. Both start from
 * simulateMiniGame and add their own questions, which answersTo turns into functions with success
 * and fail callbacks. The desk decides whether a question is granted, and the customer then pays,
 * confirms or watches. Updates and video ads keep their listeners here, because they answer
 * through events.
 */
import type { Answer, Callbacks, VideoAd } from '@/platform/mini-game/mini-game-runtime';
import { readObject } from '@/platform/read-texts';
import type { Desk } from './desk';

/** How the game was opened. */
export interface Launch {
  /** Ends in the platform's code for the place. */
  scene: string;
  /** What the player came for, from the feed. */
  feed: string;
}

const SIDEBAR = '021036';

/** What a question is answered with if it is granted. */
type Grant = (asked: Answer) => Answer | Promise<Answer>;

const nothing: Grant = () => ({});

/** The runtime of a mini-game, as far as the game knows it. */
function simulateMiniGame(desk: Desk, grants: Record<string, Grant>) {
  const { customer } = desk;
  // The platform's grants are spread last, so they can replace a common one of the same name.
  return {
    ...answersTo(desk, {
      getUserInfo: () => ({ userInfo: { avatarUrl: '', nickName: '露营者' } }),
      requestSubscribeMessage: nothing,
      setClipboardData: nothing,
      shareAppMessage: nothing,
      showModal: async ({ content }) => ({ confirm: await customer.confirm(String(content)) }),
      showShareMenu: nothing,
      ...grants,
    }),
    canIUse: () => true,
    createRewardedVideoAd: ({ adUnitId }: { adUnitId: string }) => new SimulatedAd(desk, adUnitId),
    getUpdateManager: () => simulateUpdates(desk),
    onShareAppMessage() {},
    showToast: ({ title }: { title: string }) => customer.read(title),
    triggerGC() {},
  };
}

export function simulateDouyin(desk: Desk, { scene, feed }: Launch) {
  // What the player has done, kept as long as this runtime object lives. The checks below and the
  // place of launch read it.
  const done = new Set<string>();
  // The deed is noted only when the grant runs, so a refused shortcut still counts as absent.
  const remember = (deed: string) => () => {
    done.add(deed);
    return {};
  };
  /** Players who were sent to the sidebar return from there. */
  const place = () => (done.has('sidebar') ? SIDEBAR : scene);
  return {
    ...simulateMiniGame(desk, {
      addShortcut: remember('shortcut'),
      checkFeedSubscribeStatus: () => ({ status: done.has('feed') }),
      checkScene: () => ({ isExist: true }),
      checkShortcut: () => ({ status: { exist: done.has('shortcut') } }),
      exitMiniProgram: nothing,
      navigateToScene: remember('sidebar'),
      reportScene: nothing,
      requestFeedSubscribe: remember('feed'),
      xgPay: ({ orderId }) => pay(desk, orderId),
    }),
    // An empty feed leaves the query empty. The scene is worked out at each call, so it changes
    // after a visit to the sidebar.
    getLaunchOptionsSync: () => ({ scene: place(), query: feed ? { feed_game_extra: feed } : {} }),
    // Only launchParams has a value, and only if there is a place: after the sidebar it is
    // '021036,simulated'.
    getStorageSync: (key: string) => (key === 'launchParams' && place() ? `${place()},simulated` : ''),
    kefu: (_: object, player: object) => desk.note('kefu', player),
    restartMiniProgramSync: () => desk.customer.restart(),
    // There is no failure callback; a refusal arrives as an empty id.
    xgSdkInit: (onLogin: (openId: string) => void) =>
      desk.receive(
        'xgSdkInit',
        undefined,
        () => onLogin('simulated-player'),
        () => onLogin(''),
      ),
  };
}

export function simulateWechat(desk: Desk, system: string) {
  return {
    ...simulateMiniGame(desk, {
      getGameClubData: () => ({ signature: 'simulated', encryptedData: 'simulated', iv: 'simulated' }),
      login: () => ({ code: 'simulated-code' }),
      openCustomerServiceConversation: ({ sessionFrom }) => {
        // Not awaited, so the question is answered without waiting for the player to come back
        // from the conversation.
        if (sessionFrom) void converse(desk, String(sessionFrom));
        return {};
      },
      // The order number sits inside signData, which is itself a JSON text.
      requestMidasPaymentGameItem: ({ signData }) => pay(desk, readObject(String(signData)).outTradeNo),
      requirePrivacyAuthorize: nothing,
    }),
    createPageManager: () => ({
      load: async (options: object) => desk.note('loadPage', options),
      // The game is hidden while the page is noted and shown again afterwards.
      show: () => void leaveFor(async () => desk.note('showPage')),
    }),
    getDeviceInfo: () => ({ platform: system }),
    restartMiniProgram: () => desk.customer.restart(),
  };
}

function answersTo(desk: Desk, grants: Record<string, Grant>) {
  const answers = Object.entries(grants).map(([question, grant]) => {
    // Separates the callbacks from the question, so that the desk notes only what was asked.
    const answer = ({ success, fail, ...asked }: Callbacks & Answer) => {
      const refuse = () => fail({ errMsg: `${question}:fail` });
      // A grant that throws or rejects ends in fail, as an unpaid order does. An error thrown by
      // success itself does not, since refuse stands in the same then. Granted answers come
      // asynchronously, refusals at once.
      const onGrant = () => void Promise.resolve(asked).then(grant).then(success, refuse);
      desk.receive(question, asked, onGrant, refuse);
    };
    return [question, answer] as const;
  });
  return Object.fromEntries(answers);
}

async function pay({ customer }: Desk, orderId: unknown): Promise<Answer> {
  // Throwing is how a grant says no: xgPay then fails with 'xgPay:fail'.
  if (!(await customer.pay(String(orderId)))) throw new Error('The player has not paid');
  return { errCode: 0 };
}

/** The player talks and pays outside the game. */
const converse = ({ customer }: Desk, sessionFrom: string) => leaveFor(() => customer.pay(sessionFrom.split('/')[1]!));

async function leaveFor(errand: () => Promise<unknown>) {
  // Both handlers are read from the global scope before the errand starts, so the game must have
  // set them by then.
  const { onWechatEventHide, onWechatEventShow } = globalThis as unknown as Record<string, () => void>;
  onWechatEventHide!();
  await errand();
  onWechatEventShow!();
}

function simulateUpdates(desk: Desk) {
  let onReady = () => {};
  return {
    onCheckForUpdate(listener: (result: { hasUpdate: boolean }) => void) {
      const find = () => {
        listener({ hasUpdate: true });
        // The listener is looked up when the microtask runs, not now. A game that calls
        // onUpdateReady right after onCheckForUpdate is therefore still told.
        queueMicrotask(() => onReady());
      };
      desk.receive('hasUpdate', undefined, find, () => listener({ hasUpdate: false }));
    },
    onUpdateReady(listener: () => void) {
      onReady = listener;
    },
    onUpdateFailed() {},
    applyUpdate: () => desk.customer.restart(),
  };
}

const NO_VIDEOS = { errCode: 1004, errMsg: 'no videos' };
const BROKEN = { errCode: 1000, errMsg: 'broken' };

class SimulatedAd implements VideoAd {
  private readonly closing = new Set<(result?: Answer) => void>();
  private readonly failing = new Set<(error?: Answer) => void>();

  constructor(
    private readonly desk: Desk,
    private readonly unit: string,
  ) {}

  async load() {}

  /** A unit that is refused has no videos. */
  async show() {
    // Comes before receive, so a refused unit leaves no showVideo call on the desk.
    if (this.desk.mannerOf(`unit ${this.unit}`) === 'refuse') return this.tell(this.failing, NO_VIDEOS);
    // Leaving early is no error: the ad closes with isEnded false.
    const play = async () => this.tell(this.closing, { isEnded: await this.desk.customer.watch() });
    this.desk.receive('showVideo', this.unit, play, () => this.tell(this.failing, BROKEN));
  }

  onClose(listener: (result?: Answer) => void) {
    this.closing.add(listener);
  }

  offClose(listener: (result?: Answer) => void) {
    this.closing.delete(listener);
  }

  onError(listener: (error?: Answer) => void) {
    this.failing.add(listener);
  }

  offError(listener: (error?: Answer) => void) {
    this.failing.delete(listener);
  }

  private tell(listeners: Set<(message?: Answer) => void>, message: Answer) {
    // Goes through a copy, so that listeners may remove themselves or add others while they are
    // being told.
    for (const listener of [...listeners]) listener(message);
  }
}

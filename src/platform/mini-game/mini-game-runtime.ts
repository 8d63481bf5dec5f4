/** What a runtime answers with. Its members are checked where they are used. */
export type Answer = Record<string, unknown>;

export interface Callbacks {
  success(answer?: Answer): void;
  fail(error?: Answer): void;
}

export interface UpdateManager {
  onCheckForUpdate(listener: (result: { hasUpdate?: boolean }) => void): void;
  onUpdateReady(listener: () => void): void;
  onUpdateFailed(listener: () => void): void;
  applyUpdate(): void;
}

/** One for all videos of its unit. */
export interface VideoAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  onClose(listener: (result?: Answer) => void): void;
  offClose(listener: (result?: Answer) => void): void;
  onError(listener: (error?: Answer) => void): void;
  offError(listener: (error?: Answer) => void): void;
  destroy?(): void;
}

/** Calls with options that carry `Callbacks`. Old runtimes lack some of them. */
export type Question =
  | 'addShortcut'
  | 'checkFeedSubscribeStatus'
  | 'checkScene'
  | 'checkShortcut'
  | 'exitMiniProgram'
  | 'getGameClubData'
  | 'getUserInfo'
  | 'login'
  | 'navigateToScene'
  | 'openCustomerServiceConversation'
  | 'reportScene'
  | 'requestFeedSubscribe'
  | 'requestMidasPaymentGameItem'
  | 'requestSubscribeMessage'
  | 'requirePrivacyAuthorize'
  | 'setClipboardData'
  | 'shareAppMessage'
  | 'showModal'
  | 'showShareMenu'
  | 'xgPay';

/** What both kinds of mini-games find around them. */
export interface MiniGameRuntime extends Partial<Record<Question, (options: Callbacks & object) => void>> {
  canIUse?(name: string): boolean;
  showToast?(toast: { title: string; icon: 'none'; duration?: number }): void;
  getUpdateManager?(): UpdateManager;
  createRewardedVideoAd?(options: { adUnitId: string }): VideoAd | undefined;
  triggerGC?(): void;
  onShareAppMessage?(listener: () => object | undefined): void;
  offShareAppMessage?(): void;
}

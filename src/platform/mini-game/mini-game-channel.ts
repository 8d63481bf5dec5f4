/*
 * Serves the game's requests for updates, user data, rewarded videos and the clipboard through the
 * global object of a mini-game runtime. Requests with success and fail callbacks go through `ask`,
 * which turns a missing function or silence into a failure. Videos go to one `MiniGameVideos` per
 * channel, made at the first request and kept, since it holds the ad object and knows whether a
 * video is playing. Subclasses supply the texts and, if they have one, another ad unit.
 */
import { host } from '@engine/host';
import { Channel, type Done, type PlatformUser } from '@/game/channel/channel';
import { I18n } from '@/game/common/i18n';
import { firstAnswer, SOON, WITH_PLAYER } from '@/platform/first-answer';
import type { Answer, MiniGameRuntime, Question } from './mini-game-runtime';
import { MiniGameVideos } from './mini-game-videos';

const TOAST_MILLISECONDS = 2000;

/** What the channels of mini-games have in common. */
export abstract class MiniGameChannel<Runtime extends MiniGameRuntime> extends Channel {
  /** What the player reads when there is no object for rewarded videos. */
  protected abstract readonly noAd: string;
  private videos: MiniGameVideos | null = null;

  /**
   * Read from the host at each use, so that a runtime replaced later takes effect at once.
   */
  protected get runtime() {
    return host.miniGame as Runtime;
  }

  /** Where there is an update, the player is asked to restart, and the callback never runs. */
  override checkForUpdate(onNoUpdate?: Done) {
    const goOn = () => onNoUpdate?.();
    const updates = this.canUse('getUpdateManager') && this.runtime.getUpdateManager?.();
    if (!updates) return goOn();
    // An answer that there is an update also ends this wait, but without `goOn`: the game is then
    // held until a restart is offered.
    const first = firstAnswer(SOON, goOn);
    updates.onCheckForUpdate(
      first((result) => {
        console.log('[onCheckForUpdate]', result?.hasUpdate);
        if (!result?.hasUpdate) goOn();
      }),
    );
    updates.onUpdateReady(() => {
      console.log('[update ready]');
      this.offer(I18n.t('新版本已经准备好，是否重启小游戏？'), () => updates.applyUpdate());
    });
    updates.onUpdateFailed(() => {
      console.log('[update fail]');
      this.runtime.showToast?.({ title: I18n.t('版本更新失败，请重试'), icon: 'none' });
      this.offer(I18n.t('版本更新失败，是否重启小游戏？'), () => this.restart());
    });
  }

  override triggerGC() {
    this.runtime.triggerGC?.();
  }

  getUserInfo() {
    return new Promise<PlatformUser | null>((resolve) => {
      const onOk = ({ userInfo }: Answer) => {
        // `Object` turns a missing `userInfo` into an empty object, so this cannot throw and both
        // texts become empty.
        const { avatarUrl, nickName } = Object(userInfo);
        resolve({ avatarUrl3rd: textOf(avatarUrl), nick3rd: textOf(nickName) });
      };
      this.ask('getUserInfo', {}, onOk, () => resolve(null), SOON);
    });
  }

  showRewardedVideoAd(onOk: (count: number) => void, onFail?: Done) {
    this.videos ??= new MiniGameVideos({
      // Runs again after the unit has changed, so the id is read here each time.
      createAd: () => this.runtime.createRewardedVideoAd?.({ adUnitId: this.params?.adUnitId ?? '' }),
      noAd: this.noAd,
      toast: (text) => this.toast(text),
      changeUnit: this.changeAdUnit?.bind(this),
    });
    void this.videos.show(onOk, onFail);
  }

  copyClipboard(text: string, onDone?: (copied: boolean) => void) {
    this.ask(
      'setClipboardData',
      { data: text },
      () => onDone?.(true),
      () => onDone?.(false),
      SOON,
    );
  }

  /**
   * Without it, a unit that has no videos is treated like any other ad error.
   */
  protected changeAdUnit?(): void;

  /** Calls exactly one of the callbacks, once. What an old runtime lacks, and what it leaves unanswered, has failed. */
  protected ask(
    question: Question,
    options: object,
    onOk?: (answer: Answer) => void,
    onFail?: (error: Answer) => void,
    patience = WITH_PLAYER,
  ) {
    const first = firstAnswer(patience, () => onFail?.({ errMsg: 'timeout' }));
    const success = first((answer?: Answer) => onOk?.(Object(answer)));
    const fail = first((error?: Answer) => onFail?.(Object(error)));
    // `success` and `fail` stand last, so that no option of the same name can replace them.
    if (this.runtime[question]) this.runtime[question]({ ...options, success, fail });
    else fail({ errMsg: 'unsupported' });
  }

  protected canUse(name: string) {
    return this.runtime.canIUse?.(name) === true;
  }

  protected toast(title: string) {
    this.runtime.showToast?.({ title, icon: 'none', duration: TOAST_MILLISECONDS });
  }

  /** The player cannot say no. */
  private offer(content: string, onConfirm: Done) {
    const options = { title: I18n.t('更新提示'), content, showCancel: false };
    // The wait has no end, as the player may leave the dialog open for any time.
    this.ask('showModal', options, ({ confirm }) => confirm && onConfirm(), undefined, Number.POSITIVE_INFINITY);
  }
}

export const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

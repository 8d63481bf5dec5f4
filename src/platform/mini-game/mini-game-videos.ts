import { scheduler } from '@engine/scheduler';
import type { Done } from '@/game/channel/channel';
import { I18n } from '@/game/common/i18n';
import { WITH_PLAYER } from '@/platform/first-answer';
import type { Answer, VideoAd } from './mini-game-runtime';

interface Options {
  createAd(): VideoAd | undefined;
  /** What the player reads when there is no ad object. */
  noAd: string;
  toast(text: string): void;
  /** Switches to another ad unit. */
  changeUnit?: Done;
}

/** Without either, the player has left early. */
interface Outcome {
  /** How often it was watched. */
  count?: number;
  error?: Answer;
}

const UNIT_WITHOUT_VIDEOS = 1004;

/** The rewarded videos of a mini-game, one at a time. */
export class MiniGameVideos {
  private ad: VideoAd | null = null;
  private isInPlay = false;

  constructor(private readonly options: Options) {}

  async show(onOk: (count: number) => void, onFail?: Done, canChangeUnit = true): Promise<void> {
    const { createAd, noAd, toast, changeUnit } = this.options;
    const refuse = (reason: string) => {
      onFail?.();
      toast(reason);
    };
    if (this.isInPlay) return refuse(I18n.t('广告正在加载中！'));
    this.ad ??= createAd() ?? null;
    if (!this.ad) return refuse(noAd);

    this.isInPlay = true;
    const { count, error } = await play(this.ad);
    this.isInPlay = false;
    if (count) return onOk(count);
    if (!error) return onFail?.();
    if (error.errCode === UNIT_WITHOUT_VIDEOS && changeUnit) {
      changeUnit();
      this.ad.destroy?.();
      this.ad = null;
      if (canChangeUnit) return this.show(onOk, onFail, false);
    }
    this.ad?.load().catch(() => {});
    refuse(`${I18n.t('广告播放失败！错误：')}${error.errMsg ?? ''}`);
  }
}

/** Completes with the first event that ends the video. One that does not start gets a second chance. */
async function play(ad: VideoAd): Promise<Outcome> {
  let isOver = false;
  let end: (outcome: Outcome) => void = () => {};
  const outcome = new Promise<Outcome>((resolve) => {
    end = resolve;
  });
  const onClose = (result?: Answer) => end(result?.isEnded === true ? { count: countOf(result) } : {});
  const onError = (error?: Answer) => end({ error: error ?? {} });
  const silence = scheduler.after(WITH_PLAYER, () => end({}));
  ad.onClose(onClose);
  ad.onError(onError);
  const showAgain = async () => {
    await ad.load();
    if (!isOver) await ad.show();
  };
  ad.show().catch(showAgain).catch(onError);
  try {
    return await outcome;
  } finally {
    isOver = true;
    silence.cancel();
    ad.offClose(onClose);
    ad.offError(onError);
  }
}

const countOf = ({ count }: Answer) => (Number.isInteger(count) && Number(count) > 0 ? Number(count) : 1);

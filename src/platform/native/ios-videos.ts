import { host, type VideoEvent } from '@engine/host';
import { scheduler, type Timer } from '@engine/scheduler';
import { buildSetting } from '@/game/channel/build-setting';
import type { Done } from '@/game/channel/channel';
import { I18n } from '@/game/common/i18n';
import { messages } from '@/game/widgets/messages';
import { WITH_PLAYER } from '@/platform/first-answer';

const SCENARIO = '1';

interface Request {
  onOk: Done;
  onFail?: Done;
  silence: Timer;
}

/** Rewarded videos on iOS, where an advertising plug-in shows them. A reward counts if it comes before the video closes. */
export class IosVideos {
  private readonly placement = buildSetting('IOS_VIDEO_PLACEMENT');
  private request: Request | null = null;
  private canReward = false;

  start() {
    const { videos } = host.native!;
    if (!videos) return;
    videos.start(buildSetting('IOS_VIDEO_APP_ID'), buildSetting('IOS_VIDEO_APP_KEY'));
    videos.onEvent = (event, placement) => placement === this.placement && this.onEvent(event);
    videos.keepLoaded(this.placement);
  }

  /** Fails at once when no video is ready, or while another one plays, and tells the player so. */
  show(onOk: Done, onFail?: Done) {
    const { videos } = host.native!;
    if (this.request || !videos) return refuse(onFail);
    this.canReward = false;
    videos.enterScenario(this.placement, SCENARIO);
    if (!videos.isLoaded(this.placement)) {
      videos.keepLoaded(this.placement);
      return refuse(onFail);
    }
    this.request = { onOk, onFail, silence: scheduler.after(WITH_PLAYER, () => this.answer(false)) };
    videos.show(this.placement, SCENARIO);
  }

  private onEvent(event: VideoEvent) {
    console.log('[TopOn]', event);
    if (event === 'rewarded') this.canReward = true;
    else if (event === 'notPlayed') this.answer(false);
    else if (event === 'closed') this.answer(this.canReward);
  }

  /** Ends the request before calling back, so that later events do not reach it. */
  private answer(isWatched: boolean) {
    const { request } = this;
    this.canReward = false;
    if (!request) return;
    this.request = null;
    request.silence.cancel();
    if (isWatched) request.onOk();
    else request.onFail?.();
  }
}

function refuse(onFail?: Done) {
  onFail?.();
  messages.toast(I18n.t('KEY_ERRORCODE_90'));
}

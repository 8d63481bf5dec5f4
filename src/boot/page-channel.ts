import { game } from '@engine/game';
import type { Done } from '@/game/channel/channel';
import { DevelopmentChannel } from '@/game/channel/development-channel';
import { SimulatedVideo } from './simulated-video';

const VIDEO = 'common_bundle://Adverts/Lake';

/** Development channel for the page: videos take their time, and there is something to see. */
export class PageChannel extends DevelopmentChannel {
  override async showRewardedVideoAd(onOk: (count: number) => void, onFail?: Done) {
    const video = await Zorv.resourceManager.instantiateSync(VIDEO).catch(console.error);
    if (!video) return onFail?.();
    video.get(SimulatedVideo)!.onEnd = (isWatched) => (isWatched ? onOk(1) : onFail?.());
    game.scene.find('Canvas')!.add(video);
  }
}

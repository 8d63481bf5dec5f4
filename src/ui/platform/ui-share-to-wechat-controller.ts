/*
 * Holds a share back until the player has picked a target. onShow wraps the message and both
 * callbacks in a closure that lacks just the scene; either button supplies it and closes the
 * window.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { Done, SharedMessage } from '@/game/channel/channel';
import { ChannelManager } from '@/game/channel/channel-manager';

enum Scene {
  FRIEND,
  MOMENTS,
}

/** Lets the player choose whom to share with. */
export class UIShareToWechatController extends UIViewModel {
  private share: ((scene: Scene) => void) | null = null;

  override listNotificationInterests() {
    return [
      { eventType: 'share_to_wechat_friend', handler: () => this.shareTo(Scene.FRIEND) },
      { eventType: 'share_to_wechat_moments', handler: () => this.shareTo(Scene.MOMENTS) },
    ];
  }

  override onShow(message: SharedMessage, onOk?: Done, onFail?: Done) {
    this.share = (scene) => ChannelManager.instance.shareAppMessage(onOk, onFail, { ...message, scene });
  }

  override onClose() {
    this.share = null;
  }

  private shareTo(scene: Scene) {
    // Shares before closing, because onClose drops the closure.
    this.share?.(scene);
    this.closeUI();
  }
}

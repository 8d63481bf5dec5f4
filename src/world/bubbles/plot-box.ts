/*
 * Puts the treasure box of a story into a room as a bubble and looks after it until its reward is
 * fetched. Once the bubble exists, a one-second countdown and a tap handler share the work: the
 * countdown turns the stored end time into label, motion and the lookAd flag, and that flag
 * decides what a tap asks for. When rewards come back, timer, listener, bubble and stored time all
 * go together.
 */
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { Skeleton } from '@engine/skeleton';
import { Label } from '@engine/text';
import type { NodeTouch } from '@engine/touch';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { ItemType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { IllustrationInfo, IllustrationStatus } from '@/models/collection-book/illustration-info';
import type { StoryBox } from '@/models/stories/story-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { PromptUtil } from '@/services/prompt-util';
import { BubbleManager } from './bubble-manager';

declare module '@engine/node' {
  interface Node {
    /** What a bubble with a treasure box stands for. */
    boxInfo?: StoryBox;
  }
}

/** A video without a daily limit. */
const ANY_VIDEO = 0;

/** The treasure box that a story leaves in a room. A video opens it at once; after its time it opens without one. */
export class PlotBox {
  private readonly once = oneAtATime();
  private readonly countdown = scheduler.every(1, () => this.setBoxCd());

  static async place(box: StoryBox) {
    const bubble = await GameSystem.get(BubbleManager).createBoxBubble();
    if (bubble) new PlotBox(box, bubble);
  }

  private constructor(
    private readonly box: StoryBox,
    private readonly bubble: Node,
  ) {
    const [x = 0, y = 0] = box.boxCfg.BoxLocation;
    bubble.position = { x, y };
    bubble.boxInfo = box;
    bubble.on('tap', this.onTap, this);
    this.setBoxCd();
  }

  /** The time runs on while the game is closed. */
  private setBoxCd() {
    // The bubble can also go without remove() having been called; the tick then ends itself
    // instead of searching a dead node for its label.
    if (!this.bubble.alive) {
      this.countdown.cancel();
      return;
    }
    const secondsLeft = this.endsAt() - Zorv.timeSync.getServerTime();
    if (secondsLeft <= 0) {
      // Once the time is up no further tick is needed, and with lookAd cleared the next tap asks
      // for no video.
      this.countdown.cancel();
      this.box.lookAd = false;
    }
    const label = this.bubble.search(Label)!;
    label.node.active = secondsLeft > 0;
    label.text = Zorv.Utility.secondFormat(secondsLeft, 'hh:mm:ss');
    const waiting = player.rewardedVideos.hasCard() ? 'show_card' : 'show_TV';
    const motion = secondsLeft > 0 ? waiting : 'show';
    const chest = this.bubble.search(Skeleton)!;
    // This runs every second, so play is called only on a change and a running motion is left
    // alone.
    if (chest.motion !== motion) chest.play(motion, true);
  }

  /**
   * Gives the stored end unless it lies more than BoxCd ahead. With BoxCd 3600 at server time
   * 10000, a stored 12000 is returned and leaves 2000 seconds; a stored 20000 exceeds 13600, so
   * 13600 is written and returned.
   */
  private endsAt(): number {
    const known = Zorv.storage.get(this.storageKey);
    const end = Zorv.timeSync.getServerTime() + this.box.boxCfg.BoxCd;
    // A later one was written by a clock that was ahead.
    if (known <= end) return known;
    Zorv.storage.set(this.storageKey, end);
    return end;
  }

  private get storageKey() {
    return `PlotBoxExpireTime${this.box.boxCfg.ID}`;
  }

  private onTap(touch: NodeTouch) {
    touch.stop();
    const open = (costType?: number) => void this.once(() => this.getPlotBoxRewards(costType));
    const { lookAd } = this.box;
    const question = I18n.t(lookAd ? 'KEY_NOTICE_008' : 'KEY_STORY_BOX_READY');
    PromptUtil.showBoxResNotEnough(question, lookAd ? ANY_VIDEO : null, lookAd ? 'ADPlotBoxRewards' : '', open);
  }

  /** Without an answer the box stays, and the video that has been watched counts, also after the next start. */
  private async getPlotBoxRewards(costType?: number) {
    const { roleId, type, storyId, boxCfg } = this.box;
    // With the present time as the end, setBoxCd finds no seconds left, stops the tick and clears
    // lookAd. This has to come before the request, so that a failed one leaves a box that opens
    // without a video.
    Zorv.storage.set(this.storageKey, Zorv.timeSync.getServerTime());
    this.setBoxCd();
    const reply = await NetRequest.getInstance().reqGetPlotReward(roleId, type, storyId, true, costType);
    if (!reply?.rewardList) return;
    this.remove();
    void Utils.showItemRewards(reply.rewardList);
    // Treasures are looked up in the box's own config, not in the reply; each one gets its
    // illustration page.
    for (const [itemId] of boxCfg.BoxRewards) {
      if (Configs.get('Item', itemId)?.Type !== ItemType.TREASURE) continue;
      void Zorv.uiManager.pushUnique(
        UIName.ILLUSTRATION_DETAILS,
        new IllustrationInfo(itemId, IllustrationStatus.Collected),
      );
    }
  }

  private remove() {
    this.countdown.cancel();
    this.bubble.off('tap', this.onTap, this);
    this.bubble.boxInfo = undefined;
    GameSystem.get(BubbleManager).remove(this.bubble);
    Zorv.storage.delete(this.storageKey);
  }
}

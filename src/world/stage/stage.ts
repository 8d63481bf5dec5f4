/*
 * Keeps the bubble over the stage in step with the perform model and sends touches on according to
 * the level. The bubble is decided anew when the piece is made, when its skin changes and on each
 * PERFORM_UPDATE. Level 0 means that the player does not own the stage: it then has no bubble and
 * is handed to a fade when it is destroyed.
 */
import type { Node } from '@engine/node';
import type { NodeTouch } from '@engine/touch';
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { PerformModel } from '@/models/stage/perform-model';
import { openStage } from '@/services/open-stage';
import { BubbleActionType } from '@/world/bubbles/bubble-manager';
import { giveWay } from '@/world/effects/give-way';
import { Furniture } from '@/world/furniture/furniture';

const FADE_SECONDS = 1;

/** The stage of the barbecue while nobody performs. Its bubble calls the player when it is idle, or has something to collect. */
export class Stage extends Furniture {
  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    this.showPerformBubble();
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [{ eventType: EventType.PERFORM_UPDATE, handler: this.showPerformBubble }];
  }

  override changeSkin(node: Node) {
    super.changeSkin(node);
    this.showPerformBubble();
  }

  /** A stage that is still to be had leads to where it is sold. */
  override onTouchEnd(touch: NodeTouch) {
    touch.stop();
    playClick();
    if (this.level > 0) void openStage();
    else if (Utils.checkFurnitureUnlock(this.id)) void Zorv.uiManager.show(UIName.DECORATION, RoomType.BBQ, this.id, 1);
  }

  override onBubbleTouchEnd(touch: NodeTouch) {
    touch.stop();
    playClick();
    // There is no way to the shop from here, because `showPerformBubble` leaves no bubble at level
    // 0.
    if (this.level > 0) void openStage();
  }

  override onDestroy() {
    if (this.level > 0) super.onDestroy();
    else giveWay(this.node, FADE_SECONDS, () => super.onDestroy());
  }

  private showPerformBubble() {
    // Removed before anything is decided: repeated updates do not pile up bubbles, and a stage at
    // level 0 ends up without one.
    this.removeBubble();
    if (this.level === 0) return;
    const stage = GameSystem.get(PerformModel);
    // An ended show goes before an idle stage. While a show is running neither branch applies, and
    // the stage stays without a bubble.
    if (stage.isPerformEnd()) this.emoji('Common/icon_jh_yanchujieshu', BubbleActionType.Shake);
    else if (!stage.isPerforming()) this.emoji('Common/icon_jh_wutai', BubbleActionType.Shake);
  }
}

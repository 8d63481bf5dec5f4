import type { Point } from '@engine/geometry';
import type { UIName } from '@/game/common/vocabulary';
import { BubbleActionType } from '@/world/bubbles/bubble-manager';
import { Furniture } from './furniture';

/** A thing that stands for a feature: a bubble says that there is something to collect, a tap opens the feature's window. */
export abstract class DoorFurniture extends Furniture {
  protected abstract readonly icon: string;
  protected abstract readonly window: UIName;
  /** How far its bubble is from where others have theirs. */
  protected readonly bubbleOffset: Readonly<Point> = { x: 0, y: 0 };
  protected readonly bubbleAction: BubbleActionType = BubbleActionType.Shake;
  /** Whether its bubble asks for a tap. */
  protected isCalling = false;

  /** What a tap does. */
  protected abstract open(): void;

  override onTouchEnd() {
    this.open();
  }

  override onBubbleTouchEnd() {
    this.open();
  }

  override convertToBubblePosition(): Point {
    const { x, y } = super.convertToBubblePosition();
    return { x: x + this.bubbleOffset.x, y: y + this.bubbleOffset.y };
  }

  protected openWindow() {
    void Zorv.uiManager.show(this.window);
  }

  protected wantBubble(isWanted: boolean) {
    if (isWanted === this.isCalling) return;
    this.isCalling = isWanted;
    if (!isWanted) this.removeBubble();
    else if (!this.bubble) this.emoji(this.icon, this.bubbleAction);
  }
}

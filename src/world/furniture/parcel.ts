/*
 * Turns two red dots into signs at the letter box. LETTER asks for or withdraws the bubble, and
 * LETTER_FIRST sends a bird across the scene that drops a letter and then asks for the bubble
 * itself. Opening checks the furniture's unlock before the window is shown.
 */
import { ease, stopTweens, tween } from '@engine/tween';
import { SafeSpine } from '@/framework/safe-spine';
import { playClick } from '@/framework/ui/play-click';
import { FurnitureId, RedDotNames, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { hideEffect, showEffect } from '@/world/effects/part-effect';
import { DoorFurniture } from './door-furniture';
import type { Furniture } from './furniture';

const SECONDS_UNTIL_BUBBLE = 4;
/** The way of the bird that brings the first letter, from the letter box. */
const FLIGHT = { from: { x: -1000, y: -500 }, drop: { x: -40, y: 370 }, to: { x: 1000, y: 370 } };

/** The letter box. */
export class Parcel extends DoorFurniture {
  protected readonly icon = 'Common/icon_jh_xinjian';
  protected readonly window = UIName.PARCEL;

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    const dots = RedDotManager.getInstance();
    dots.addListener(RedDotNames.LETTER, (hasLetter) => this.onLetter(hasLetter));
    dots.addListener(RedDotNames.LETTER_FIRST, (isComing) => isComing && this.flyIn());
  }

  protected open() {
    playClick();
    if (Utils.checkFurnitureUnlock(FurnitureId.PARCEL)) this.openWindow();
  }

  /** By the time the bubble is due, the letter may have been read. */
  private onLetter(hasLetter: boolean) {
    // A new letter waits 4 seconds and a vanished one 0. The callback reads the dot again instead
    // of using hasLetter, so a letter read after 2 seconds leaves no bubble at 4.
    const delay = hasLetter ? SECONDS_UNTIL_BUBBLE : 0;
    Zorv.timerManager.scheduleOnce(() => this.wantBubble(this.hasLetter), delay, this);
  }

  private get hasLetter(): boolean {
    return RedDotManager.getInstance().getNode(RedDotNames.LETTER)?.status ?? false;
  }

  private flyIn() {
    const bird = this.node.find('Effect');
    if (!bird) return;
    // A second call would otherwise leave two flights moving the same node.
    stopTweens(bird);
    showEffect(bird, 'bird_letter');
    bird.position = FLIGHT.from;
    // The drop point is reached at 3 s, the bubble is asked for at 3.83 s, and the bird is hidden
    // at 6.83 s.
    tween(bird)
      .to(3, FLIGHT.drop, ease.sineOut)
      .call(() => bird.get(SafeSpine)?.setAnimation('bird_throw', false))
      .wait(0.83)
      .call(() => {
        showEffect(bird, 'bird');
        this.wantBubble(true);
      })
      .to(3, FLIGHT.to, ease.sineOut)
      .call(() => hideEffect(bird));
  }
}

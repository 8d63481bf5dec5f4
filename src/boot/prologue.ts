import { Component } from '@engine/component';
import type { Node } from '@engine/node';
import type { Skeleton } from '@engine/skeleton';
import { EventType } from '@/game/common/vocabulary';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.PROLOGUE_END]: [];
  }
}

const CLIPS = ['Prologue1', 'Prologue2', 'Prologue3', 'Prologue4'];

/** Four pictures that a player sees once. A tap turns to the next one when a picture has been told. */
export class Prologue extends Component {
  anim!: Skeleton;
  skipButton!: Node;

  private next = 0;
  private canTap = false;

  override onLoad() {
    this.node.on('touchend', this.onTouchEnd, this);
    this.skipButton.on('touchend', (touch) => touch.stop());
    this.skipButton.on('tap', this.onBtnSkipClicked, this);
    this.anim.onComplete = () => this.onPlayFinished();
  }

  override start() {
    this.playAnim();
  }

  /** However it ends, it has been seen. */
  override onDestroy() {
    Zorv.storage.set('prologue', 1);
  }

  private onTouchEnd() {
    if (this.canTap) this.playAnim();
  }

  private playAnim() {
    const clip = CLIPS[this.next];
    if (!clip) return;
    this.next++;
    this.canTap = false;
    this.anim.play(clip, false);
  }

  private onPlayFinished() {
    if (this.next < CLIPS.length) this.canTap = true;
    else this.end();
  }

  private onBtnSkipClicked() {
    if (this.next < CLIPS.length) this.playAnim();
    else this.end();
  }

  private end() {
    this.node.destroy();
    Zorv.eventManager.emit(EventType.PROLOGUE_END);
  }
}

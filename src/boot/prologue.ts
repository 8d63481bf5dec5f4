import { Component } from '@engine/component';
import type { Skeleton } from '@engine/skeleton';
import { playPage } from '@/framework/ui/play-click';
import { EventType } from '@/game/common/vocabulary';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.PROLOGUE_END]: [];
  }
}

const CLIPS = ['Prologue1', 'Prologue2', 'Prologue3', 'Prologue4'];

/** Four pictures that a player sees once. A tap anywhere turns to the next one; the last one closes by itself. */
export class Prologue extends Component {
  anim!: Skeleton;

  private next = 0;

  override onLoad() {
    this.node.on('tap', this.playAnim, this);
    this.anim.onComplete = () => this.onPlayFinished();
  }

  /** With the song that the game goes on with. */
  override start() {
    Zorv.audioManager.pushBGM('bgm', 1, 1);
    this.playAnim();
  }

  /** However it ends, it has been seen. */
  override onDestroy() {
    Zorv.storage.set('prologue', 1);
  }

  /** Plays the next clip. After the last one, the prologue ends. */
  private playAnim() {
    if (this.next) playPage();
    const clip = CLIPS[this.next++];
    if (clip) this.anim.play(clip, false);
    else this.end();
  }

  private onPlayFinished() {
    if (this.next === CLIPS.length) this.end();
  }

  private end() {
    this.node.destroy();
    Zorv.eventManager.emit(EventType.PROLOGUE_END);
  }
}

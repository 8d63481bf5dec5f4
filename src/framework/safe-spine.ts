import { Component } from '@engine/component';
import { Skeleton } from '@engine/skeleton';

/** Remembers the animation and skin asked for while its node was inactive, and applies them once it is active. */
export class SafeSpine extends Component {
  /** Whether the animation plays again each time the node becomes active. */
  isCached = true;
  private _animation = '';
  private _isLoop = true;
  private _onComplete: (() => void) | null = null;
  private _skin = '';

  /** `onComplete` is called once, however often the node is hidden before the end. */
  setAnimation(name: string, loop = true, onComplete?: () => void) {
    this._animation = name;
    this._isLoop = loop;
    this._onComplete = onComplete ?? null;
    this.play();
  }

  getAnimation() {
    return this._animation;
  }

  setSkin(name: string) {
    this._skin = name;
    const skeleton = this.activeSkeleton();
    if (skeleton) skeleton.skin = name;
  }

  override onEnable() {
    if (this.isCached && this._animation) this.play();
    if (this._skin) this.setSkin(this._skin);
  }

  private play() {
    const skeleton = this.activeSkeleton();
    if (!skeleton) return;
    skeleton.onComplete = this._onComplete && (() => this.complete(skeleton));
    skeleton.play(this._animation, this._isLoop);
  }

  private complete(skeleton: Skeleton) {
    const onComplete = this._onComplete;
    this._onComplete = null;
    skeleton.onComplete = null;
    onComplete?.();
  }

  private activeSkeleton() {
    return this.node.running ? this.node.get(Skeleton) : undefined;
  }
}

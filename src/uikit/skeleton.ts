import { Node } from '@engine/node';
import { Skeleton, SkeletonData } from '@engine/skeleton';
import type { Address } from './description';
import { UIObject } from './object';
import { loadAsset } from './registry';

/** A jointed figure inside a screen. */
export class UISkeleton extends UIObject {
  private readonly figure: Skeleton;
  private address: Address = '';
  private isComing = false;
  private animation = '';
  private loops = false;

  constructor() {
    super();
    this._isSolid = true;
    const feet = new Node();
    this.node.add(feet);
    this.figure = feet.attach(Skeleton);
  }

  /** New content keeps the listeners, the skin and the animation asked for. */
  get url(): Address {
    return this.address;
  }
  set url(value: Address) {
    const address = value ?? '';
    if (address === this.address) return;
    this.address = address;
    this.isComing = !!address;
    if (!address) {
      this.show(null);
      return;
    }
    const arrive = (data: SkeletonData | null) => {
      if (this.address === address && this.alive) this.show(data);
    };
    loadAsset(address, SkeletonData).then(arrive, (error: unknown) => {
      console.warn(`No skeleton ${address}:`, error);
      arrive(null);
    });
  }

  get skin(): string {
    return this.figure.skin;
  }
  set skin(value: string) {
    this.figure.skin = value;
  }

  /** False until the content has arrived, and without any. */
  get ready(): boolean {
    return !!this.figure.data && !this.isComing;
  }

  /**
   * Starts the animation from its beginning, also when it runs already; '' stops. `onComplete` replaces the complete
   * listener; without one there is none afterwards. An animation played once always ends: it waits while the content is on
   * its way, and is over at once, before the call returns, when the content lacks it, there is no `url`, or the object is gone.
   */
  setAnimation(name: string, loop = false, onComplete?: () => void): void {
    this.animation = name;
    this.loops = loop;
    this.figure.onComplete = onComplete ?? null;
    if (!this.isComing || !this.alive) this.play();
  }

  /** Called at the end of every round. */
  setCompleteListener(listener: (() => void) | null): void {
    this.figure.onComplete = listener;
  }

  /** Called with the events that the animation itself holds. */
  setEventListener(listener: ((event: string) => void) | null): void {
    this.figure.onEvent = listener;
  }

  // For the kit

  set content(value: SkeletonData) {
    this.show(value);
  }

  set scale(value: number) {
    this.figure.node.scale = value;
  }

  protected override _resized(): void {
    this.figure.node.position = { x: this.width / 2, y: -this.height };
  }

  private show(data: SkeletonData | null): void {
    this.isComing = false;
    this.figure.data = data;
    if (this.animation) this.play();
  }

  private play(): void {
    const { animation, figure } = this;
    const isThere = this.alive && !!figure.data?.motions[animation];
    figure.play(isThere ? animation : '', this.loops);
    if (animation && !isThere && !this.loops) figure.onComplete?.();
  }
}

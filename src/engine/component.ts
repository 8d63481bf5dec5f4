import { disable, enable, type Turn } from './life';
import type { Living } from './living';
import type { Node } from './node';

export type ComponentClass<C extends Component = Component> = new () => C;

/**
 * Behaviour on a node. Hooks run in this order: onLoad, onEnable, start, update …, onDisable, onDestroy.
 * A node without a parent runs none, so an instance can be set up first. When a branch begins to run, every onLoad in
 * it runs before the first onEnable; parents come before children, and components in the order they were attached.
 */
export class Component implements Living {
  /** Set after the constructor has run. */
  readonly node!: Node;
  /** False from the moment the component or its node is destroyed. */
  readonly alive: boolean = true;

  /** @internal */ _enabled = true;
  /** @internal Place in the order of loading; 0 before `onLoad`. */ _loaded = 0;
  /** @internal Whether `onEnable` has run and `onDisable` has not. */ _on = false;
  /** @internal */ _started = false;
  /** @internal Its part in every frame, from the first one on. */ _turn: Turn | null = null;

  /** Own switch, default true. */
  get enabled(): boolean {
    return this._enabled;
  }
  set enabled(value: boolean) {
    if (value === this._enabled) return;
    this._enabled = value;
    if (!this.node) return;
    if (value) enable(this);
    else disable(this);
  }

  /** Takes the component off its node; onDisable and onDestroy run at once. */
  destroy(): void {
    this.node._discard(this);
  }

  /** Called once, inside the call that first makes the node run. */
  onLoad?(): void;
  /** Each time the component is enabled and its node runs; at once. Moving between running parents does not count. */
  onEnable?(): void;
  /** Once, at the next start phase, before the first update; in the order the components were enabled. */
  start?(): void;
  /** Every frame while enabled and running, in the order of loading. */
  update?(seconds: number): void;
  onDisable?(): void;
  /** Called only if `onLoad` was. */
  onDestroy?(): void;
  /** Like `onDestroy` and right after it, but also if the component never loaded. */
  onGone?(): void;

  /** Called when a side or the anchor of the node's box has changed. */
  onBoxChange?(): void;
  /** Called when the node has become grey or coloured. */
  onLookChange?(): void;
}

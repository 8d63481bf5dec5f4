import { Component } from '@engine/component';
import { Emitter } from '@engine/emitter';
import type { Point, Size } from '@engine/geometry';
import type { Living } from '@engine/living';
import { Node } from '@engine/node';
import type { NodeTouch } from '@engine/touch';
import type { Pin } from './description';
import { Hold } from './fingers';
import type { UIPanel } from './panel';
import { toGlobalSpace, toStageSpace } from './space';

/** An upright rectangle; x and y are its upper left corner. */
export interface UIRect extends Point, Size {}

/** `any`, here and in `UIList.renderer`, lets a listener name the class it knows the object to be of. */
export interface UIEvents {
  /** A tap ended on this object or on something in it. `touch.stop()` keeps it from the objects around this one. */
  // biome-ignore lint/suspicious/noExplicitAny: see above
  tap: [object: any, touch: NodeTouch];
  /** List: a tap on a cell that nothing in the cell has stopped. Comes after the cell's own `tap`. */
  // biome-ignore lint/suspicious/noExplicitAny: see above
  celltap: [item: any, cell: any, touch: NodeTouch];
  /** Button: the PLAYER turned `selected` over. Slider: the player moved it. Code that writes the same raises nothing. */
  change: [];
  /** List: it has moved, whoever moved it. */
  scroll: [];
  /** Draggable object, root while it carries something: the finger is at this global point. */
  dragstart: [point: Point];
  dragmove: [point: Point];
  dragend: [point: Point];
  /** Root: the finger let go of what it carried. */
  drop: [data: unknown, point: Point];
}

/** Shows an object elsewhere than it rests: the first three are added to its own values, the others multiply them. */
export interface Shift {
  x: number;
  y: number;
  angle: number;
  scale: number;
  alpha: number;
}
const noShift: Readonly<Shift> = { x: 0, y: 0, angle: 0, scale: 1, alpha: 1 };

interface Rest {
  x: number;
  y: number;
  angle: number;
  scaleX: number;
  scaleY: number;
  alpha: number;
}

/**
 * Everything on the screen. Touches are heard on its node: `object.node.on('touchstart', …)`, also with `once`.
 * Boxes, pictures, skeletons, buttons, lists and inputs take the touches in their rectangle, panels and texts only while they
 * have a `tap` listener or are draggable; listeners on a node change nothing about that. What nobody takes goes to the objects
 * behind and then to the world. Numbers here may be tweened, and timers may be owned by the object: both end with it.
 */
export class UIObject extends Emitter<UIEvents> implements Living {
  /**
   * The engine's node of this object. Its origin is the object's upper left corner, its pivot the middle, `node.x` is
   * x, `node.y` is −y, `node.angle` is −angle, `node.opacity` is 255 × alpha. `visible` and page tests write
   * `node.active`. Engine nodes may be added below it; they lie in front of the object.
   */
  readonly node: Node;
  /** Free for the game: what the object stands for. */
  data: unknown;
  /** What happens when the parent's size changes. */
  pinX: Pin = 'start';
  pinY: Pin = 'start';

  /** @internal The panel or list it lies in, unnamed panels included. */
  _holder: UIObject | null = null;
  /** @internal Whether it counts as the parent of what is in it. Unnamed panels and lists do not. */
  _isParent = false;
  /** @internal Whether it takes touches without anybody listening. */
  _isSolid = false;
  /** @internal Whether what lies in it only decorates it. */
  _isButton = false;
  /** @internal Whether a growing panel around it follows its size. */
  _pushes = false;

  /** @internal What a tap does before anybody hears of it. */
  _beforeTap: (() => void) | null = null;

  #ownSwitch = true;
  #pageSwitch = true;
  #drag: Hold | null = null;
  /** Where code and pages want it, noted while a transition or a finger shows it elsewhere. */
  #rest: Rest | null = null;
  #moved: Readonly<Shift> = noShift;
  #squeeze = 1;

  constructor() {
    super();
    this.node = new Node();
    this.node.anchorX = 0;
    this.node.anchorY = 1;
    this.node.touchArea = (point) => this.#takesTouch(point);
    this.node.attach(ObjectEnd, { object: this });
  }

  /** From the description; '' for none. The root object of a component made by code has the component's name. */
  get name(): string {
    return this.node.name;
  }
  set name(value: string) {
    this.node.name = value;
  }

  /** The component it belongs to (unnamed panels between are passed over); null while it is nowhere. */
  get parent(): UIPanel | null {
    let holder = this._holder;
    while (holder && !holder._isParent) holder = holder._holder;
    return holder as UIPanel | null;
  }

  // Place and look

  get x(): number {
    return this.#rest ? this.#rest.x : this.node.x;
  }
  set x(value: number) {
    if (this.#rest) this.#keep({ x: value });
    else this.node.x = value;
  }

  get y(): number {
    return this.#rest ? this.#rest.y : 0 - this.node.y;
  }
  set y(value: number) {
    if (this.#rest) this.#keep({ y: value });
    else this.node.y = 0 - value;
  }

  get angle(): number {
    return this.#rest ? this.#rest.angle : 0 - this.node.angle;
  }
  set angle(value: number) {
    if (this.#rest) this.#keep({ angle: value });
    else this.node.angle = 0 - value;
  }

  /** −1 mirrors. */
  get scaleX(): number {
    return this.#rest ? this.#rest.scaleX : this.node.scaleX;
  }
  set scaleX(value: number) {
    if (this.#rest) this.#keep({ scaleX: value });
    else this.node.scaleX = value;
  }

  get scaleY(): number {
    return this.#rest ? this.#rest.scaleY : this.node.scaleY;
  }
  set scaleY(value: number) {
    if (this.#rest) this.#keep({ scaleY: value });
    else this.node.scaleY = value;
  }

  /** 0 to 1. */
  get alpha(): number {
    return this.#rest ? this.#rest.alpha : this.node.opacity / 255;
  }
  set alpha(value: number) {
    if (this.#rest) this.#keep({ alpha: value });
    else this.node.opacity = value * 255;
  }

  get width(): number {
    return this.node.width;
  }
  set width(value: number) {
    this._resize(value, this.height);
  }

  get height(): number {
    return this.node.height;
  }
  set height(value: number) {
    this._resize(this.width, value);
  }

  /** Own switch. Shown is what has it on AND whose page tests hold; writing one never touches the other. */
  get visible(): boolean {
    return this.#ownSwitch;
  }
  set visible(value: boolean) {
    this.#ownSwitch = value;
    this.node.active = value && this.#pageSwitch;
  }

  /** @internal Whether the page tests hold. */
  _showOnPage(value: boolean): void {
    this.#pageSwitch = value;
    this.node.active = value && this.#ownSwitch;
  }

  /** False: touches pass over this object and everything in it. */
  get touchable(): boolean {
    return this.node.touchable;
  }
  set touchable(value: boolean) {
    this.node.touchable = value;
  }

  /** Without colours, with everything in it. It still takes touches. */
  get greyed(): boolean {
    return this.node.greyed;
  }
  set greyed(value: boolean) {
    if (value === this.node.greyed || !this.alive) return;
    this.node.greyed = value;
    this._greyedTurned();
  }

  // Space

  /** An own point (default: the upper left corner) in global space, and back. */
  toGlobal(point: Readonly<Point> = { x: 0, y: 0 }): Point {
    return toGlobalSpace(this.node.toWorld({ x: point.x, y: 0 - point.y }));
  }
  toLocal(global: Readonly<Point>): Point {
    const { x, y } = this.node.toLocal(toStageSpace(global));
    return { x, y: 0 - y };
  }

  /** The rectangle around this object's own box, global. */
  get area(): UIRect {
    return this._areaOf({ x: 0, y: 0, width: this.width, height: this.height });
  }
  /** @internal The rectangle around a part of the own space, global. */
  _areaOf(part: UIRect): UIRect {
    const corners = [part.x, part.x + part.width].flatMap((x) =>
      [part.y, part.y + part.height].map((y) => this.toGlobal({ x, y })),
    );
    const xs = corners.map((corner) => corner.x);
    const ys = corners.map((corner) => corner.y);
    const [x, y] = [Math.min(...xs), Math.min(...ys)];
    return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
  }
  covers(global: Readonly<Point>): boolean {
    return this.#hasInside(this.toLocal(global));
  }

  // Dragging

  /**
   * True: a finger that moves away drags instead of tapping or scrolling, and the three drag events tell where it is. The
   * kit moves nothing.
   */
  get draggable(): boolean {
    return !!this.#drag?.enabled;
  }
  set draggable(value: boolean) {
    if (!value) this.stopDrag();
    else this.#drag ??= this.#makeDrag();
    if (this.#drag) this.#drag.enabled = value;
  }

  /** Ends the drag that runs, also from inside its events; no further event of it comes. */
  stopDrag(): void {
    this.#drag?.letGo();
  }

  // Life

  /** Leaves the parent and stays alive. A pool is an array of such objects. */
  detach(): void {
    this._holder?._release(this);
    this._holder = null;
    this.node.detach();
  }

  /** Object and node live and die together: destroying one destroys the other. */
  get alive(): boolean {
    return this.node.alive;
  }

  /**
   * Ends the object and everything in it: listeners, timers, tweens, transitions, callbacks of animations, and the touch it
   * holds (no tap follows). `onDisable` and `onDestroy` run on panels, parents first. Again: no effect.
   */
  destroy(): void {
    this.node.destroy();
  }

  /** Taps reach the object through its node, from the first listener on. */
  override on<E extends keyof UIEvents>(event: E, listener: (...args: UIEvents[E]) => void, owner?: object): void {
    if (!this.alive) return;
    if (event === 'tap') this._hearTaps();
    super.on(event, listener, owner);
  }
  override once<E extends keyof UIEvents>(event: E, listener: (...args: UIEvents[E]) => void, owner?: object): void {
    if (!this.alive) return;
    if (event === 'tap') this._hearTaps();
    super.once(event, listener, owner);
  }

  // For the kit. The line before a name keeps it apart from those of game classes

  /** Shows it elsewhere than it rests, and back with null. */
  _shift(by: Readonly<Shift> | null): void {
    this.#moved = by ?? noShift;
    this.#showShifted();
  }

  /** Shows it smaller, as under a finger. */
  _squeezeTo(scale: number): void {
    this.#squeeze = scale;
    this.#showShifted();
  }

  /** Called when a child has become this much wider and higher. */
  _childResized(_child: UIObject, _wider: number, _higher: number): void {}
  /** A child leaves. */
  _release(_child: UIObject): void {}

  protected _resize(width: number, height: number): void {
    const { node } = this;
    const wider = width - node.width;
    const higher = height - node.height;
    if (!wider && !higher) return;
    node.width = width;
    node.height = height;
    this._tellSize(wider, higher);
  }

  /** Changes the size as its contents need; the side named by its pin stays in place. */
  protected _growBy(wider: number, higher: number): void {
    this.x -= wider * partBefore(this.pinX);
    this.y -= higher * partBefore(this.pinY);
    this._resize(this.width + wider, this.height + higher);
  }

  /** The node has another size than before. */
  protected _tellSize(wider: number, higher: number): void {
    this.node.pivotX = this.node.width / 2;
    this.node.pivotY = this.node.height / -2;
    this._resized(wider, higher);
    this._holder?._childResized(this, wider, higher);
  }

  protected _resized(_wider: number, _higher: number): void {}
  protected _greyedTurned(): void {}

  _hearTaps(): void {
    this.node.on('tap', this.#onNodeTap, this);
  }
  #onNodeTap(touch: NodeTouch): void {
    this._beforeTap?.();
    this.emit('tap', this, touch);
  }

  /** The node is gone. */
  _ended(): void {
    this.stopDrag();
    this.offAll();
    if (this._holder?.alive) this._holder._release(this);
    this._holder = null;
  }

  /** Null, or the object whose rectangle is cut out of this one. */
  protected get _cutOut(): UIObject | null {
    return null;
  }

  #takesTouch(point: Readonly<Point>): boolean {
    if (!this._isSolid && !this.draggable && !this.hears('tap')) return false;
    if (!this.#hasInside({ x: point.x, y: 0 - point.y }) || this.#isCutOutAt(point)) return false;
    return !this.#decoratesButtonAt(point);
  }

  /** A button takes what falls on its boxes and pictures itself: else a thumb that slides from one to another would not tap. */
  #decoratesButtonAt(point: Readonly<Point>): boolean {
    if (this._isButton || touchEvents.some((event) => this.node.hears(event))) return false;
    for (let around = this._holder; around; around = around._holder) {
      if (around._isButton) return around.covers(toGlobalSpace(this.node.toWorld(point)));
      if (touchEvents.some((event) => around!.node.hears(event))) return false;
    }
    return false;
  }

  #isCutOutAt(point: Readonly<Point>): boolean {
    for (let around: UIObject | null = this; around; around = around._holder) {
      if (around._cutOut?.covers(toGlobalSpace(this.node.toWorld(point)))) return true;
    }
    return false;
  }

  #hasInside({ x, y }: Readonly<Point>): boolean {
    return x >= 0 && y >= 0 && x <= this.width && y <= this.height;
  }

  #makeDrag(): Hold {
    return new Hold(this.node, 'any', {
      start: ({ point }) => this.emit('dragstart', toGlobalSpace(point)),
      move: ({ point }) => this.emit('dragmove', toGlobalSpace(point)),
      end: ({ point }) => this.emit('dragend', toGlobalSpace(point)),
    });
  }

  #keep(values: Partial<Rest>): void {
    Object.assign(this.#rest!, values);
    this.#showShifted();
  }

  #showShifted(): void {
    const { node } = this;
    if (!node.alive) return;
    this.#rest ??= this.#restingPlace();
    const [rest, moved, squeeze] = [this.#rest, this.#moved, this.#squeeze];
    node.x = rest.x + moved.x;
    node.y = 0 - rest.y - moved.y;
    node.angle = 0 - rest.angle - moved.angle;
    node.scaleX = rest.scaleX * moved.scale * squeeze;
    node.scaleY = rest.scaleY * moved.scale * squeeze;
    node.opacity = rest.alpha * moved.alpha * 255;
    if (squeeze === 1 && isNone(moved)) this.#rest = null;
  }

  #restingPlace(): Rest {
    const { x, y, angle, scaleX, scaleY, alpha } = this;
    return { x, y, angle, scaleX, scaleY, alpha };
  }
}

const touchEvents = ['touchstart', 'touchmove', 'touchend', 'touchcancel', 'tap', 'wheel'] as const;

/** How much of a change of size goes before the side that stays. */
const partBefore = (pin: Pin) => (pin === 'end' ? 1 : pin === 'center' ? 0.5 : 0);

const isNone = (shift: Readonly<Shift>) =>
  (Object.keys(noShift) as (keyof Shift)[]).every((key) => shift[key] === noShift[key]);

/** Tells the object when its node is gone. */
class ObjectEnd extends Component {
  object!: UIObject;

  override onGone(): void {
    this.object._ended();
  }
}

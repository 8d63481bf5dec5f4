import type { Container } from 'pixi.js';
import type { Camera } from './camera';
import { canvas } from './canvas';
import { clipToBox } from './clip';
import type { Collider } from './collider';
import type { Component, ComponentClass } from './component';
import { Emitter } from './emitter';
import { type Point, type Rect, radians } from './geometry';
import { beginBranch, beginComponent, endBranch, endComponent, endForever } from './life';
import type { Living } from './living';
import type { Prefab } from './prefab';
import type { NodeTouch } from './touch';
import { NodeView } from './view';

export interface NodeEvents {
  /** A finger came down on this node or on a node below it. */
  touchstart: [touch: NodeTouch];
  touchmove: [touch: NodeTouch];
  /** The finger was lifted over the node that took it. */
  touchend: [touch: NodeTouch];
  /** The finger was lifted elsewhere, or the device took the touch away. */
  touchcancel: [touch: NodeTouch];
  /** After `touchend`, unless something was scrolled or dragged (see `Finger.tap`). */
  tap: [touch: NodeTouch];
  /** The mouse wheel turned over this node or over a node below it. */
  wheel: [touch: NodeTouch];
  /** A link of the rich text on this node was tapped. */
  link: [name: string];
  /** Two colliders began or ceased to overlap; `own` is on this node. */
  contactstart: [own: Collider, other: Collider];
  contactend: [own: Collider, other: Collider];
  /** The node has a new parent, or none; its components' hooks have run. */
  parentchange: [];
}

type Writable<T> = { -readonly [K in keyof T]: T[K] };

const none: readonly never[] = [];
const origin: Readonly<Point> = { x: 0, y: 0 };

/** Containers of destroyed nodes, until the frame frees them. */
let doomed: Container[] = [];
/** Nodes that a camera shows. */
const watched = new Set<Node>();

/**
 * One object of the scene. Its place is that of its anchor point, counted from its parent's anchor point.
 * Game code declares further members by augmenting this class; the engine leaves them alone.
 */
export class Node extends Emitter<NodeEvents> implements Living {
  /** What PixiJS draws for this node (y down there). For drawing code: masks go here. */
  readonly container = new NodeView(this);
  readonly parent: Node | null = null;
  /** From back to front. Every change makes a new array, so a loop over it may add, move and destroy. */
  readonly children: readonly Node[] = none;
  /** What this node is the root of an instance of; `prefab.instantiate()` makes another one. */
  readonly prefab: Prefab | null = null;
  /** False from the moment `destroy` is called. Reading and writing a destroyed node is harmless. */
  readonly alive: boolean = true;

  /** False: touches pass by this node and everything below it. Default true. */
  touchable = true;
  /**
   * Which touches stop at this node once its children have refused them: those in its box while somebody listens to its
   * touches, taps, wheel or links ('auto', the default), all in its box ('box'), none ('none'), or those whose own point
   * the function takes.
   */
  touchArea: 'auto' | 'box' | 'none' | ((point: Point) => boolean) = 'auto';
  /** Hears touches after this node, in place of its parent: for what is drawn elsewhere than where it belongs. */
  touchParent: Node | null = null;
  /** For drawing code whose content decides the box: called before a side is read. */
  measure: (() => void) | null = null;

  /** @internal */ _components: readonly Component[] = none;
  /** @internal Whether the view has yet to learn of a new place. Looking here spares the node a look at the view. */ _moved = true;
  /** @internal */ _running = false;
  /** @internal Whether components may be enabled: false while the branch is still loading. */ _ready = false;

  private _x = 0;
  private _y = 0;
  private _angle = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _pivotX = 0;
  private _pivotY = 0;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _opacity = 255;
  private _rank = 0;
  private _active = true;
  private _greyed = false;
  private _clip = false;
  private _camera: Camera | null = null;

  constructor(public name = '') {
    super();
  }

  /**
   * Takes the child from its old parent, with its x, y, angle and scale unchanged, and puts it in front of its new
   * siblings, or at `index` (0 is the back). Adding an own child again moves it. See `rank`.
   */
  add(child: Node, index = Number.POSITIVE_INFINITY): void {
    if (!this.alive || !child.alive) return;
    if (child.contains(this)) throw new Error(`"${child.name}" cannot be put below itself`);
    const before = child.parent;
    before?.release(child);
    const siblings = this.children.slice();
    const place = placeFor(child, siblings, index);
    siblings.splice(place, 0, child);
    (this as Writable<Node>).children = siblings;
    (child as Writable<Node>).parent = this;
    if (!this.container.destroyed) {
      const drawings = this.container.children.length - siblings.length + (before === this ? 0 : 1);
      this.container.addChildAt(child.container, drawings + place);
    }
    if (before === this) return;
    child.follow();
    child.emit('parentchange');
  }

  /** Leaves the parent and stays alive. A pool is an array of such nodes. */
  detach(): void {
    if (!this.parent || !this.alive) return;
    this.leave();
    this.follow();
    this.emit('parentchange');
  }

  /** Puts the children in this order, from back to front. The list holds every child once; ranks still rule. */
  arrange(order: readonly Node[]): void {
    const { children, container } = this;
    if (order.length !== children.length || order.some((child) => child.parent !== this))
      throw new Error(`The order for "${this.name}" must hold every child once`);
    if (isSame(order, children)) return;
    const sorted = order.slice().sort((a, b) => a._rank - b._rank);
    if (isSame(sorted, children)) return;
    (this as Writable<Node>).children = sorted;
    if (container.destroyed) return;
    const drawings = container.children.length - sorted.length;
    for (let place = 0; place < sorted.length; place++) container.children[drawings + place] = sorted[place]!.container;
    const group = container.renderGroup ?? container.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }

  /** Siblings of a higher rank are always in front of those of a lower one, whatever is added or moved. Default 0. */
  get rank(): number {
    return this._rank;
  }
  set rank(value: number) {
    if (value === this._rank) return;
    this._rank = value;
    this.parent?.add(this);
  }

  /** The node at a path of names below this one, such as "Panel/Title"; the first match at each step. */
  find(path: string): Node | undefined {
    let node: Node | undefined = this;
    for (const name of path.split('/')) node = node?.children.find((child) => child.name === name);
    return node;
  }

  /** Own switch, default true. A node that is off is not drawn and not touched, and neither is anything below it. */
  get active(): boolean {
    return this._active;
  }
  set active(value: boolean) {
    if (value === this._active || !this.alive) return;
    this._active = value;
    this.container.visible = value;
    this.follow();
  }

  /** Off while nobody could see it: everything in it goes on, but costs no drawing. */
  get drawn(): boolean {
    return this.container.renderable;
  }
  set drawn(value: boolean) {
    if (!this.container.destroyed) this.container.renderable = value;
  }

  /** Whether the node is in the game's tree with itself and every node above it active. */
  get running(): boolean {
    return this._running;
  }

  /**
   * Ends this node and everything below it, at once: `alive` turns false everywhere first, then the node leaves its
   * parent, then `onDisable` and `onDestroy` run, parents first. Listeners, timers and tweens end. Again: no effect.
   */
  destroy(): void {
    if (!this.alive) return;
    const branch: Node[] = [];
    this.die(branch);
    this.leave();
    endForever(branch);
    for (const node of branch) {
      node.offAll();
      watched.delete(node);
    }
    doomed.push(this.container);
  }

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    if (value === this._x) return;
    this._x = value;
    this.move();
  }

  get y(): number {
    return this._y;
  }
  set y(value: number) {
    if (value === this._y) return;
    this._y = value;
    this.move();
  }

  /** Sets x and y together. Reading returns a new point. */
  get position(): Point {
    return { x: this._x, y: this._y };
  }
  set position(value: Readonly<Point>) {
    if (value.x === this._x && value.y === this._y) return;
    this._x = value.x;
    this._y = value.y;
    this.move();
  }

  get angle(): number {
    return this._angle;
  }
  set angle(value: number) {
    if (value === this._angle) return;
    this._angle = value;
    this.move();
  }

  /** −1 mirrors the node and everything below it. */
  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(value: number) {
    if (value === this._scaleX) return;
    this._scaleX = value;
    this.move();
  }

  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(value: number) {
    if (value === this._scaleY) return;
    this._scaleY = value;
    this.move();
  }

  /** Sets both scales; reads `scaleY`. */
  get scale(): number {
    return this._scaleY;
  }
  set scale(value: number) {
    if (value === this._scaleX && value === this._scaleY) return;
    this._scaleX = value;
    this._scaleY = value;
    this.move();
  }

  /** The own point that keeps its place while angle and scale change. Default 0, 0: the anchor point. */
  get pivotX(): number {
    return this._pivotX;
  }
  set pivotX(value: number) {
    if (value === this._pivotX) return;
    this._pivotX = value;
    this.move();
  }

  get pivotY(): number {
    return this._pivotY;
  }
  set pivotY(value: number) {
    if (value === this._pivotY) return;
    this._pivotY = value;
    this.move();
  }

  /** The node's box: what the description or the code says, whatever picture it shows. */
  get width(): number {
    this.measure?.();
    return this._width;
  }
  set width(value: number) {
    if (value === this._width) return;
    this._width = value;
    this.changeBox();
  }

  get height(): number {
    this.measure?.();
    return this._height;
  }
  set height(value: number) {
    if (value === this._height) return;
    this._height = value;
    this.changeBox();
  }

  /** Where in its box the node's origin lies: 0 left or bottom, 1 right or top. Default 0.5. */
  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(value: number) {
    if (value === this._anchorX) return;
    this._anchorX = value;
    this.changeBox();
  }

  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(value: number) {
    if (value === this._anchorY) return;
    this._anchorY = value;
    this.changeBox();
  }

  /** 0 to 255; multiplies down the tree. Touches do not care. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(value: number) {
    const held = Math.min(255, Math.max(0, value));
    if (held === this._opacity) return;
    this._opacity = held;
    if (!this.container.destroyed) this.container.alpha = held / 255;
  }

  /** Without colours, with everything below it. Default false. */
  get greyed(): boolean {
    return this._greyed;
  }
  set greyed(value: boolean) {
    if (value === this._greyed) return;
    this._greyed = value;
    this.changeLook();
  }
  /** Whether this node or one above it is greyed. */
  get isGrey(): boolean {
    return this._greyed || (this.parent?.isGrey ?? false);
  }

  /** Nothing below this node is drawn or touched outside its box. */
  get clip(): boolean {
    return this._clip;
  }
  set clip(value: boolean) {
    if (value === this._clip) return;
    this._clip = value;
    clipToBox(this);
  }

  /** The camera that shows this node and what is below it. The nodes above must stand unmoved at 0, 0. */
  get camera(): Camera | null {
    return this._camera;
  }
  set camera(value: Camera | null) {
    if (value === this._camera || !this.alive) return;
    this._camera = value;
    if (value) watched.add(this);
    else watched.delete(this);
    // A render group: when the camera moves, PixiJS moves the world as a whole, and its changes do not touch the UI.
    // Without drawing nobody would ever empty the group's list of changes.
    this.container.isRenderGroup = value !== null && canvas.renderer !== null;
    this.move();
  }

  /** An own point (default: the origin) in the world. */
  toWorld(point: Readonly<Point> = origin): Point {
    const result = { x: point.x, y: point.y };
    return this.rise(result, null);
  }

  /** @internal Takes an own point into the space of a node above, or into the world. */
  rise(point: Point, above: Node | null): Point {
    for (let node: Node | null = this; node && node !== above; node = node.parent) node.leaveSpace(point);
    return point;
  }

  /** A world point in this node's own space. Along an axis scaled to 0 the result is the pivot's. */
  toLocal(world: Readonly<Point>): Point {
    const result = this.parent ? this.parent.toLocal(world) : { x: world.x, y: world.y };
    this.enterSpace(result);
    return result;
  }

  /** The upright rectangle around this node's box (not its children's), in another node's space or in the world. */
  bounds(space?: Node): Rect {
    const { width, height } = this;
    const left = -this._anchorX * width;
    const bottom = -this._anchorY * height;
    const corners = [0, 1, 2, 3].map((corner) => {
      const world = this.toWorld({ x: left + (corner & 1) * width, y: bottom + (corner >> 1) * height });
      return space ? space.toLocal(world) : world;
    });
    const x = Math.min(...corners.map((corner) => corner.x));
    const y = Math.min(...corners.map((corner) => corner.y));
    return {
      x,
      y,
      width: Math.max(...corners.map((corner) => corner.x)) - x,
      height: Math.max(...corners.map((corner) => corner.y)) - y,
    };
  }

  /** Makes a component with these settings and puts it last on this node. If the node runs, its first hooks run now. */
  attach<C extends Component>(type: ComponentClass<C>, settings?: Partial<C>): C {
    const component = new type();
    (component as Writable<Component>).node = this;
    if (settings) Object.assign(component, settings);
    if (!this.alive) {
      (component as Writable<Component>).alive = false;
      return component;
    }
    this._components = [...this._components, component];
    if (this._running) beginComponent(component);
    return component;
  }

  /** The first component of the class, or of a class derived from it, on this node. */
  get<C extends Component>(type: abstract new () => C): C | undefined {
    for (const component of this._components) if (component instanceof type) return component;
    return undefined;
  }

  /** Like `get`, but also searches all nodes below this one, depth first. */
  search<C extends Component>(type: abstract new () => C): C | undefined {
    let found = this.get(type);
    for (let index = 0; !found && index < this.children.length; index++) found = this.children[index]!.search(type);
    return found;
  }

  /** Shows a PixiJS object at the node's origin: behind the children, in front of what was drawn before. */
  draw(view: Container): void {
    if (this.container.destroyed) return;
    view.removeFromParent();
    this.container.addChildAt(view, this.container.children.length - this.children.length);
  }

  /** @internal */
  _discard(component: Component): void {
    if (!component.alive) return;
    (component as Writable<Component>).alive = false;
    this._components = this._components.filter((other) => other !== component);
    endComponent(component);
  }

  /** @internal From the parent's space into this node's own. */
  enterSpace(point: Point): void {
    let x = point.x - this._x - this._pivotX;
    let y = point.y - this._y - this._pivotY;
    if (this._angle) {
      const cos = Math.cos(radians(this._angle));
      const sin = Math.sin(radians(this._angle));
      const turned = x * cos + y * sin;
      y = y * cos - x * sin;
      x = turned;
    }
    point.x = this._pivotX + (this._scaleX ? x / this._scaleX : 0);
    point.y = this._pivotY + (this._scaleY ? y / this._scaleY : 0);
  }

  /** @internal From this node's own space into the parent's. */
  leaveSpace(point: Point): void {
    let x = (point.x - this._pivotX) * this._scaleX;
    let y = (point.y - this._pivotY) * this._scaleY;
    if (this._angle) {
      const cos = Math.cos(radians(this._angle));
      const sin = Math.sin(radians(this._angle));
      const turned = x * cos - y * sin;
      y = x * sin + y * cos;
      x = turned;
    }
    point.x = x + this._x + this._pivotX;
    point.y = y + this._y + this._pivotY;
  }

  private contains(other: Node): boolean {
    for (let node: Node | null = other; node; node = node.parent) if (node === this) return true;
    return false;
  }

  private leave(): void {
    this.parent?.release(this);
    (this as Writable<Node>).parent = null;
    this.container.removeFromParent();
  }

  private release(child: Node): void {
    (this as Writable<Node>).children = this.children.filter((other) => other !== child);
  }

  /** Runs or stops the branch as its parent and its own switch now say. */
  private follow(): void {
    const runs = this._active && (this.parent?._running ?? false);
    if (runs === this._running) return;
    if (runs) beginBranch(this);
    else endBranch(this);
  }

  private die(branch: Node[]): void {
    (this as Writable<Node>).alive = false;
    this._running = false;
    this._ready = false;
    for (const component of this._components) (component as Writable<Component>).alive = false;
    branch.push(this);
    for (const child of this.children) child.die(branch);
  }

  /** @internal The place, angle, scale, pivot or camera has changed. */
  move(): void {
    if (this._moved) return;
    this._moved = true;
    this.container.move();
  }

  private changeBox(): void {
    if (this._clip) clipToBox(this);
    for (const component of this._components) component.onBoxChange?.();
  }

  private changeLook(): void {
    for (const component of this._components) component.onLookChange?.();
    for (const child of this.children) child.changeLook();
  }
}

/** Called before each drawing: what cameras see moves when they do. */
export function lookThroughCameras(): void {
  if (!canvas.renderer) return;
  for (const node of watched) node.container.follow();
}

/** The nodes that this camera shows, for taking its picture. */
export function nodesSeenBy(camera: Camera): Node[] {
  return [...watched].filter((node) => node.camera === camera);
}

/** Frees what destroyed nodes have drawn. */
export function freeDrawings(): void {
  if (!doomed.length) return;
  const containers = doomed;
  doomed = [];
  containers.forEach(free);
}

/** Without options PixiJS frees a drawing's own data and keeps what it shares with others. */
function free(container: Container): void {
  const { children } = container;
  for (let index = children.length - 1; index >= 0; index--) free(children[index] as Container);
  container.destroy();
}

const isSame = (a: readonly Node[], b: readonly Node[]): boolean => a.every((node, place) => node === b[place]);

/** The nearest place to `index` that keeps the siblings' ranks in order. */
function placeFor(child: Node, siblings: readonly Node[], index: number): number {
  let place = Math.min(index, siblings.length);
  while (place > 0 && siblings[place - 1]!.rank > child.rank) place--;
  while (place < siblings.length && siblings[place]!.rank < child.rank) place++;
  return place;
}

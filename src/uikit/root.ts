import { Component } from '@engine/component';
import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { Picture } from '@engine/picture';
import { Rank } from '@engine/rank';
import type { Finger } from '@engine/touch';
import { viewport } from '@engine/viewport';
import { makeComponent } from './build';
import { type Address, ComponentDefinition } from './description';
import { UILoader } from './loader';
import type { UIObject } from './object';
import { UIPanel } from './panel';
import { findItem } from './registry';
import { screen, toGlobalSpace } from './space';

/** Longer side of a picture under the finger. */
const carriedSize = 140;

let current: UIRoot | null = null;

/** The whole screen, in design pixels. Windows are its children; those pinned to 'stretch' follow its size. */
export class UIRoot extends UIPanel {
  /** Fingers on the screen, in the order in which they came down. */
  private readonly fingers = new Set<Finger>();
  private load: { object: UIObject; data: unknown; finger: Finger } | null = null;

  /** Makes the root below this node (the scene's canvas), with the rank of windows. A living one before it is destroyed. */
  constructor(canvas: Node) {
    super();
    current?.destroy();
    current = this;
    screen.root = this.node;
    this.name = 'UIRoot';
    this.node.rank = Rank.windows;
    this.fillScreen();
    canvas.add(this.node);
    canvas.attach(ScreenWatch, { root: this });
    game.on('touchstart', this.onFingerDown, this);
    game.on('touchmove', this.onFingerMove, this);
    game.on('touchend', this.onFingerUp, this);
    game.on('touchcancel', this.onFingerLost, this);
  }

  static get current(): UIRoot | null {
    return current;
  }

  /** The global point of a finger, or of anything else on the stage. */
  fromStage(point: Readonly<Point>): Point {
    return toGlobalSpace(point);
  }

  /**
   * Puts a picture or component under the finger that is down, above every window, whatever becomes of the window that asked.
   * The root's `dragmove` tells where it is, `drop` that the finger let go. Without a finger down nothing happens.
   */
  carry(address: Address, data?: unknown): void {
    const finger = [...this.fingers].at(-1);
    const object = finger && this.makeCarried(address);
    if (!object) return;
    this.cancelCarry();
    finger.tap = false;
    object.touchable = false;
    object.node.rank = 1;
    this.add(object);
    this.load = { object, data, finger };
    this.emit('dragstart', this.moveLoad());
  }

  /** Takes it away; no `drop` follows. */
  cancelCarry(): void {
    this.load?.object.destroy();
    this.load = null;
  }

  /** For the kit: resizes the root to the visible area. */
  fillScreen(): void {
    const { width, height } = viewport;
    this.node.position = { x: -width / 2, y: height / 2 };
    this._resize(width, height);
  }

  override _ended(): void {
    super._ended();
    game.offAll(this);
    if (current !== this) return;
    current = null;
    screen.root = null;
  }

  private makeCarried(address: Address): UIObject | null {
    const item = findItem(address);
    if (item instanceof ComponentDefinition) return makeComponent(item);
    if (!address || (address.startsWith('ui://') && !(item instanceof Picture))) return null;
    const picture = new UILoader();
    picture.width = picture.height = carriedSize;
    picture.url = address;
    return picture;
  }

  private moveLoad(): Point {
    const { object, finger } = this.load!;
    const point = this.fromStage(finger.point);
    object.x = point.x - object.width / 2;
    object.y = point.y - object.height / 2;
    return point;
  }

  private onFingerDown(finger: Finger): void {
    this.fingers.add(finger);
  }

  private onFingerMove(finger: Finger): void {
    if (finger === this.load?.finger) this.emit('dragmove', this.moveLoad());
  }

  private onFingerUp(finger: Finger): void {
    this.fingers.delete(finger);
    if (finger !== this.load?.finger) return;
    const { data } = this.load;
    const point = this.moveLoad();
    this.cancelCarry();
    this.emit('dragend', point);
    this.emit('drop', data, point);
  }

  private onFingerLost(finger: Finger): void {
    this.fingers.delete(finger);
    if (finger === this.load?.finger) this.cancelCarry();
  }
}

/** The canvas changes its size with the visible screen, and the root with it. */
class ScreenWatch extends Component {
  root!: UIRoot;

  override onBoxChange(): void {
    if (this.root.alive) this.root.fillScreen();
  }
}

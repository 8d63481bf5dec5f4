/*
 * Turns finger movements, the wheel and camera calls into the scale and position of one node.
 * Pinch and wheel meet in `scaleAbout`, which, like `cameraTo`, sets the scale first and then
 * corrects the position against the screen edges. A single finger pans without that correction: a
 * step that would bare an edge is dropped. While a target is followed, touches and the wheel are
 * ignored.
 */
import { Component } from '@engine/component';
import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import type { NodeTouch } from '@engine/touch';
import { viewport } from '@engine/viewport';

const DOUBLE_TAP_MS = 500;

/**
 * Pans and zooms its own node, a large picture whose edges stay outside the screen. Not in use: the player moves the
 * rooms with `RoomCamera`.
 */
export class GestureTouchController extends Component {
  minScale = 1;
  maxScale = 2;
  /** How fast two fingers zoom, 0.001 to 10. */
  fingerIncreaseRate = 1;
  /** A single finger pans once a movement is longer than this. */
  moveOffset = 2;
  /** Scale and place after a reset. */
  defaultScaling = 1;
  center: Readonly<Point> = { x: 0, y: 0 };
  /** One unit of the wheel changes the scale by 1 / `increaseRate`. */
  increaseRate = 10000;

  private panned = false;
  private touchEnabled = true;
  private lastCheck = 0;
  private wheelNode: Node | null = null;
  /**
   * Set while a target is followed; `update` clears it when the time is up or the target has died.
   */
  private followed: { target: Node; secondsLeft: number } | null = null;

  override onEnable(): void {
    this.cameraReset();
  }

  override start(): void {
    this.node.on('touchmove', this.onTouchMove, this);
    // Kept so that `onDestroy` takes the listener off the same node, even if this one has changed
    // parents since.
    this.wheelNode = this.node.parent;
    this.wheelNode?.on('wheel', this.onWheel, this);
  }

  override update(seconds: number): void {
    if (!this.followed) return;
    const { target } = this.followed;
    // No scale is passed, so following also puts the node back to `defaultScaling`.
    if (target.alive) this.cameraTo(target.toWorld());
    this.followed.secondsLeft -= seconds;
    if (!target.alive || this.followed.secondsLeft <= 0) this.followed = null;
  }

  override onDestroy(): void {
    this.wheelNode?.offAll(this);
  }

  setTouchEnable(enabled: boolean): void {
    this.touchEnabled = enabled;
  }

  cameraReset(scale = 0): void {
    this.node.scale = this.allowedScale(scale);
    this.node.position = this.center;
  }

  /** Brings the world point into the middle, as far as the edges let it. */
  cameraTo(world: Readonly<Point>, scale = 0): void {
    this.node.scale = this.allowedScale(scale);
    const own = this.node.toWorld();
    // Moves the node by the point's distance from the middle: with the node at 30 and the point at
    // 130, it goes to -100 and the point to 0. The scale has to be set before, since the edges are
    // computed from it.
    this.placeWithinEdges({ x: own.x - world.x, y: own.y - world.y });
  }

  cameraFollow(target: Node, duration: number): void {
    if (target.alive) this.followed = { target, secondsLeft: duration };
  }

  checkDoubleClick(): void {
    const now = host.clock.now();
    const isSecond = now - this.lastCheck <= DOUBLE_TAP_MS;
    if (!this.panned && isSecond) this.cameraReset();
    // Zero after a pair, so a third call starts a new one: with calls at 1000, 1400 and 1700 ms,
    // only the second resets the camera.
    this.lastCheck = this.panned || isSecond ? 0 : now;
  }

  private allowedScale(scale: number): number {
    // The default argument 0 lies below `minScale` and so stands for `defaultScaling`.
    return scale < this.minScale ? this.defaultScaling : scale;
  }

  private get takesTouches(): boolean {
    return this.touchEnabled && !this.followed;
  }

  private onTouchMove({ finger, fingers }: NodeTouch): void {
    if (!this.takesTouches) return;
    const [first, second] = fingers;
    if (first && second) {
      this.pinch(first, second);
      return;
    }
    const way = movement(finger);
    // Measures one movement, not the way since the press. Exactly `moveOffset` is still too short.
    if (!this.panned && Math.hypot(way.x, way.y) <= this.moveOffset) return;
    this.panned = true;
    finger.tap = false;
    this.pan(way);
  }

  private onWheel({ finger, scroll }: NodeTouch): void {
    if (this.takesTouches) {
      this.scaleAbout(this.node.toLocal(finger.point), this.node.scaleX + scroll / this.increaseRate);
    }
  }

  private pinch(first: Finger, second: Finger): void {
    this.panned = true;
    const a = this.node.toLocal(first.point);
    const b = this.node.toLocal(second.point);
    const [wayA, wayB] = [movement(first), movement(second)];
    // Only the axis on which the fingers lie further apart counts.
    const axis = Math.abs(a.x - b.x) > Math.abs(a.y - b.y) ? 'x' : 'y';
    const distance = a[axis] - b[axis];
    // On the wider axis, zero means that both fingers are on one point, and the ratio below would
    // divide by zero.
    if (distance === 0) return;
    const change = (wayA[axis] - wayB[axis]) * this.fingerIncreaseRate;
    const scale = axis === 'x' ? this.node.scaleX : this.node.scaleY;
    // Distance and change carry the same sign convention, so the order of the fingers does not
    // matter: -200 with a change of -20 gives a factor of 1.1, as 200 with 20 does.
    this.scaleAbout({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 }, ((distance + change) / distance) * scale);
  }

  /** The own point stays where it is on the screen. */
  private scaleAbout(pivot: Point, scale: number): void {
    // A scale out of range is refused, not clamped: from 1.95, a step to 2.05 leaves 1.95.
    if (scale < this.minScale || scale > this.maxScale) return;
    const { x, y, scaleX, scaleY } = this.node;
    this.node.scale = scale;
    // An own point p appears at x + p * scale. For p = 100 and a scale from 1 to 1.5, x moves by
    // -50, and -50 + 150 is again 100.
    this.placeWithinEdges({ x: x + pivot.x * (scaleX - scale), y: y + pivot.y * (scaleY - scale) });
  }

  /**
   * The axes are judged apart, so a finger moving aslant can still slide the picture along an
   * edge.
   */
  private pan(way: Point): void {
    const { x, y } = this.node;
    const gaps = this.gapsAt({ x: x + way.x, y: y + way.y });
    if (gaps.left <= 0 && gaps.right <= 0) this.node.x = x + way.x;
    if (gaps.top <= 0 && gaps.bottom <= 0) this.node.y = y + way.y;
  }

  private placeWithinEdges({ x, y }: Point): void {
    const { left, right, top, bottom } = this.gapsAt({ x, y });
    this.node.position = {
      x: x - Math.max(0, left) + Math.max(0, right),
      y: y + Math.max(0, top) - Math.max(0, bottom),
    };
  }

  /** How far each edge of the node would be inside the screen; negative when outside. */
  private gapsAt({ x, y }: Point) {
    // Counts from the middle of both screen and node. A picture 100 wider than the screen gives
    // -50, so x may run from -50 to 50.
    const halfX = (viewport.width - this.node.width * this.node.scaleX) / 2;
    const halfY = (viewport.height - this.node.height * this.node.scaleY) / 2;
    return { left: halfX + x, right: halfX - x, top: halfY - y, bottom: halfY + y };
  }
}

type Finger = NodeTouch['finger'];

const movement = ({ point, previous }: Finger): Point => ({ x: point.x - previous.x, y: point.y - previous.y });

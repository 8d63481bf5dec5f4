import type { Camera } from '@engine/camera';
import { Component } from '@engine/component';
import type { Point, Size } from '@engine/geometry';
import type { Node } from '@engine/node';
import type { NodeTouch } from '@engine/touch';
import { ease, stopTweens, tween } from '@engine/tween';
import { viewport } from '@engine/viewport';

/** A glide slower than this, in world units a frame, ends. */
const SLOWEST_GLIDE = 0.1;
const RETURN_SECONDS = 0.6;
/** What a resting finger leaves of the glide each frame. */
const RESTING_BRAKE = 0.6;
/** A finger that went this far scrolls and no longer taps. */
const TAP_SLACK = 20;

/** Lets the player look around: one finger drags, two fingers and the wheel zoom. The view stays on the map. */
export class CameraController extends Component {
  private static instance: CameraController | null = null;

  camera!: Camera;
  /** The map's size in world units. */
  mapSize: Size = { width: 2000, height: 2000 };
  /** Part of the zoom that one notch of the wheel changes. */
  scrollSpeed = 0.1;
  /** Part of the speed that a glide loses each frame; 0 for no glide. */
  damping = 0.1;
  /** Limits of the camera's half height. */
  minZoom = 300;
  maxZoom = 2000;
  mapCenter: Readonly<Point> = { x: 0, y: 0 };
  defaultZoom = 1300;
  /** Stage units that bars cover. The view is what they leave free: its middle is looked at, and it stays on the map. */
  covered = { top: 0, bottom: 0 };

  private fingersDown = 0;
  /** The glide, in world units a frame. */
  private velocity: Point = { x: 0, y: 0 };
  private draggedThisFrame = false;
  private wheelNode: Node | null = null;

  /** The controller that started last. */
  static getInstance(): CameraController | null {
    return CameraController.instance;
  }

  /** A world point in the space of a node that no camera looks at. */
  static toNode(world: Readonly<Point>, node: Node): Point {
    const camera = CameraController.instance?.camera;
    return node.toLocal(camera ? camera.toStage(world) : world);
  }

  override onEnable(): void {
    this.node.on('touchstart', this.onTouchChange, this);
    this.node.on('touchmove', this.onTouchMove, this);
    this.node.on('touchend', this.onTouchChange, this);
    this.node.on('touchcancel', this.onTouchChange, this);
    this.wheelNode = this.node.parent;
    this.wheelNode?.on('wheel', this.onWheel, this);
  }

  override onDisable(): void {
    this.node.offAll(this);
    this.wheelNode?.offAll(this);
    this.fingersDown = 0;
    this.velocity = { x: 0, y: 0 };
  }

  override start(): void {
    CameraController.instance = this;
    this.camera.lift = (this.covered.bottom - this.covered.top) / 2;
    const { width, height } = this.mapSize;
    const largest = Math.min(width / (2 * this.aspect), height / 2 / 1.2);
    this.minZoom = Math.max(largest, this.maxZoom);
    this.reset();
  }

  override onDestroy(): void {
    if (CameraController.instance === this) CameraController.instance = null;
  }

  override update(): void {
    const { x, y } = this.velocity;
    const dragged = this.draggedThisFrame;
    this.draggedThisFrame = false;
    if (this.fingersDown > 0) {
      if (!dragged) this.velocity = { x: x * RESTING_BRAKE, y: y * RESTING_BRAKE };
      return;
    }
    if (this.damping <= 0 || Math.hypot(x, y) <= SLOWEST_GLIDE) {
      this.velocity = { x: 0, y: 0 };
      return;
    }
    this.velocity = { x: x * (1 - this.damping), y: y * (1 - this.damping) };
    this.moveBy(this.velocity);
  }

  /** Looks at another map, or another part of it, from now on. */
  setCameraCenter(center: Readonly<Point>): void {
    this.mapCenter = center;
    this.reset();
  }

  /** The whole map in the default view. */
  reset(): void {
    this.stopReturn();
    this.camera.node.position = this.mapCenter;
    this.camera.halfHeight = this.defaultZoom;
  }

  /** Glides back to the default view of the whole map. A finger or the next movement stops it. */
  returnToMiddle(): void {
    const { camera, defaultZoom } = this;
    tween(camera.node).to(RETURN_SECONDS, this.mapCenter, ease.sineInOut);
    tween(camera).to(RETURN_SECONDS, { halfHeight: defaultZoom }, ease.sineInOut);
  }

  /** Moves as close to the world point as the map's edges allow. */
  moveTo(world: Readonly<Point>, resetZoom = false): void {
    this.stopReturn();
    if (resetZoom) this.camera.halfHeight = this.defaultZoom;
    this.camera.node.position = this.node.parent?.toLocal(world) ?? world;
    this.clampPosition();
  }

  /** Glides so many stage units down, if the map's edge lets it. */
  lookLower(distance: number): void {
    this.stopReturn();
    const { node, zoom } = this.camera;
    const { position } = node;
    this.moveBy({ x: 0, y: -distance / zoom });
    const { y } = node;
    node.position = position;
    tween(node).to(RETURN_SECONDS / 2, { y }, ease.sineInOut);
  }

  private stopReturn(): void {
    stopTweens(this.camera.node);
    stopTweens(this.camera);
  }

  private get aspect(): number {
    return viewport.width / viewport.height;
  }

  private onTouchChange({ fingers }: NodeTouch): void {
    this.stopReturn();
    this.fingersDown = fingers.length;
  }

  private onTouchMove({ finger, fingers }: NodeTouch): void {
    if (Math.hypot(finger.point.x - finger.start.x, finger.point.y - finger.start.y) > TAP_SLACK) finger.tap = false;
    if (fingers.length === 1) this.drag(finger.point.x - finger.previous.x, finger.point.y - finger.previous.y);
    if (fingers.length === 2) this.pinch(fingers[0]!, fingers[1]!);
  }

  private onWheel({ finger, scroll }: NodeTouch): void {
    if (scroll === 0) return;
    this.stopReturn();
    const factor = scroll < 0 ? 1 + this.scrollSpeed : 1 - this.scrollSpeed;
    this.zoomAt(finger.point, this.camera.halfHeight * factor);
  }

  private drag(dx: number, dy: number): void {
    const scale = this.camera.halfHeight / (viewport.height / 2);
    const step = { x: -dx * scale, y: -dy * scale };
    this.moveBy(step);
    // A device may report several moves a frame; the glide goes on as fast as all of them together.
    this.velocity = this.draggedThisFrame ? { x: this.velocity.x + step.x, y: this.velocity.y + step.y } : step;
    this.draggedThisFrame = true;
  }

  private pinch(a: PinchFinger, b: PinchFinger): void {
    const distance = Math.hypot(a.point.x - b.point.x, a.point.y - b.point.y);
    const before = Math.hypot(a.previous.x - b.previous.x, a.previous.y - b.previous.y);
    const middle = { x: (a.point.x + b.point.x) / 2, y: (a.point.y + b.point.y) / 2 };
    if (distance > 0) this.zoomAt(middle, (this.camera.halfHeight * before) / distance);
    this.velocity = { x: 0, y: 0 };
  }

  /** What lies under the stage point stays there. */
  private zoomAt(point: Readonly<Point>, halfHeight: number): void {
    const before = this.camera.toWorld(point);
    this.camera.halfHeight = this.clampZoom(halfHeight);
    const after = this.camera.toWorld(point);
    this.moveBy({ x: before.x - after.x, y: before.y - after.y });
  }

  private moveBy({ x, y }: Readonly<Point>): void {
    const { node } = this.camera;
    node.position = { x: node.x + x, y: node.y + y };
    this.clampPosition();
  }

  private clampZoom(halfHeight: number): number {
    const { width, height } = this.mapSize;
    const upper = Math.min(this.maxZoom, Math.max(width / (2 * this.aspect), height / 2));
    return clamp(halfHeight, Math.min(upper, this.minZoom), Math.max(upper, this.minZoom));
  }

  private clampPosition(): void {
    const { node, halfHeight, zoom } = this.camera;
    const hidden = (this.covered.top + this.covered.bottom) / 2 / zoom;
    const slackY = Math.max(0, this.mapSize.height / 2 - halfHeight + hidden);
    const slackX = Math.max(0, this.mapSize.width / 2 - halfHeight * this.aspect);
    const { x, y } = this.mapCenter;
    node.position = { x: clamp(node.x, x - slackX, x + slackX), y: clamp(node.y, y - slackY, y + slackY) };
  }
}

type PinchFinger = NodeTouch['finger'];

const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

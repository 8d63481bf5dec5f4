import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import type { NodeTouch } from '@engine/touch';
import type { EventArguments, EventKey, Listener } from '@/framework/event-manager';
import { FSM } from '@/framework/fsm';
import { SafeSpine } from '@/framework/safe-spine';
import { BubbleHolder, type BubbleSource } from './bubble-holder';
import { TalkPools } from './talk-pools';

declare module '@engine/node' {
  interface Node {
    /** What kind of entity the node belongs to. */
    entityType?: number;
    /** The room the node belongs to. */
    GameMapType?: number;
  }
}

/** An event and what an entity does at it. */
export type NotificationInterest = {
  [Event in keyof EventArguments]: { eventType: Event; handler: Listener<Event> };
}[keyof EventArguments];

const BUBBLE_HEIGHT = 220;
const BUBBLE_ROTATION = -45;

/** A thing of the world: one scene node with an identity, a state machine and one bubble at a time. */
export class Entity {
  /** Where entities get their bubbles from; the game's bubble system puts itself here. */
  static bubbles: BubbleSource | null = null;

  /** Unique in a run and ever growing. */
  readonly objectId = Zorv.entityManager.objectId;
  level = 0;
  protected readonly fsm: FSM<Entity> = new FSM<Entity>(this);
  private readonly bubbleHolder = new BubbleHolder(() => Entity.bubbles);
  private ownNode: Node;
  /** Where the node was when its bubble was placed. */
  private readonly bubbleSpot: { x: number; y: number; parent: Node | null } = { x: 0, y: 0, parent: null };
  /** Whether the node has moved since the frame before. */
  private isMoving = false;
  private destroyed = false;

  /** Runs `onInit` before the fields of a subclass are set. */
  constructor(
    node: Node,
    readonly id: number,
    readonly bornPoint: Readonly<Point>,
    readonly type: number,
  ) {
    this.ownNode = node;
    this.adoptNode(node);
    for (const { eventType, handler } of this.listNotificationInterests()) {
      Zorv.eventManager.on(eventType, handler, this);
    }
    this.onInit();
  }

  get node(): Node {
    return this.ownNode;
  }

  get bubble(): Node | null {
    return this.bubbleHolder.bubble;
  }

  get isDestroy(): boolean {
    return this.destroyed;
  }

  onInit(): void {}

  /** Whether it has a state to be in, or carries a bubble to another place. */
  get needsUpdates(): boolean {
    return (this.isMoving && this.bubble !== null) || this.getState() !== undefined;
  }

  /** The bubble follows the entity, which mostly stands still. */
  update(dt: number): void {
    const { bubble, node, bubbleSpot } = this;
    this.isMoving = node.x !== bubbleSpot.x || node.y !== bubbleSpot.y || node.parent !== bubbleSpot.parent;
    if (bubble && this.isMoving) this.placeBubble(bubble);
    this.fsm.update(dt);
  }

  destroySelf(): void {
    Zorv.entityManager.removeEntity(this.objectId);
  }

  onDestroy(): void {
    this.destroyed = true;
    this.removeBubble();
    this.clearTask();
    for (const { eventType, handler } of this.listNotificationInterests()) {
      Zorv.eventManager.off(eventType, handler, this);
    }
    this.node.destroy();
  }

  /** Puts a new node in place of the old one. The caller places it and names its room. */
  changeSkin(node: Node): void {
    this.ownNode.destroy();
    this.ownNode = node;
    this.adoptNode(node);
    Zorv.entityManager.wake(this);
  }

  changeState(state: number, ...args: unknown[]): void {
    this.fsm.changeState(state, ...args);
    Zorv.entityManager.wake(this);
  }

  getState(): number | undefined {
    return this.fsm.currentStateType;
  }

  equalsPosition(position: Readonly<Point>): boolean {
    return this.node.alive && this.node.x === position.x && this.node.y === position.y;
  }

  playAnimation(name: string, loop = true, onComplete?: () => void): void {
    this.node.search(SafeSpine)?.setAnimation(name, loop, onComplete);
  }

  getAnimation(): string | undefined {
    return this.node.search(SafeSpine)?.getAnimation();
  }

  emit<Event extends EventKey>(eventType: Event, ...args: Parameters<Listener<Event>>): void {
    Zorv.eventManager.emit(eventType, ...args);
  }

  talk(textKey: string, seconds = 5): void {
    this.showBubble((bubbles) => bubbles.createText(textKey, () => this.removeBubble(), seconds));
  }

  /** An icon that can be tapped; `rotated` for things that stand aslant. */
  emoji(icon: string, action = 0, finished = false, rotated = false): void {
    if (!rotated) {
      this.showTouchBubble((bubbles) => bubbles.createIcon(icon, action, finished));
      return;
    }
    this.showTouchBubble(async (bubbles) => {
      const bubble = await bubbles.createIconRotation(icon, action);
      const background = bubble?.find('Bg');
      if (background) background.angle = BUBBLE_ROTATION;
      return bubble;
    });
  }

  cooldown(seconds: number, action = 0): void {
    this.showTouchBubble((bubbles) => bubbles.createCooldown(seconds, action));
  }

  progress(icon: string, duration: number, reverse = false, warn = false): void {
    this.showTouchBubble((bubbles) => bubbles.createProgress(icon, duration, reverse, warn));
  }

  progressClick(): void {
    this.showBubble((bubbles) => bubbles.createProgressClick());
  }

  wait(duration: number, reverse = false): void {
    this.showBubble((bubbles) => bubbles.createWait(duration, reverse));
  }

  removeBubble(): void {
    this.bubble?.off('tap', this.onBubbleTouchEnd, this);
    this.bubbleHolder.remove();
  }

  getTalkByType(talkType: number): string | null {
    return TalkPools.getInstance().getTalkByType(this.objectId, talkType);
  }

  listNotificationInterests(): NotificationInterest[] {
    return [];
  }

  addTalk(talkType: number, lines: readonly string[]): void {
    TalkPools.getInstance().addTalk(this.objectId, talkType, lines);
  }

  clearTask(): void {
    TalkPools.getInstance().clearTalks(this.objectId);
  }

  onTouchEnd(_touch: NodeTouch): void {
    console.log('点击家具', this.id);
  }

  onBubbleTouchEnd(_touch: NodeTouch): void {
    console.log('点击了气泡');
  }

  /** The place above the entity, in the space that the bubble lies in. */
  convertToBubblePosition(): Point {
    const space = this.bubble?.parent;
    if (!space) return { x: 0, y: 0 };
    const { x, y } = space.toLocal(this.node.toWorld());
    return { x, y: y + BUBBLE_HEIGHT };
  }

  onBubbleRotation(): number {
    return this.bubble ? BUBBLE_ROTATION : 0;
  }

  private adoptNode(node: Node): void {
    node.entityType = this.type;
    node.on('tap', this.onTouchEnd, this);
  }

  private showTouchBubble(create: (bubbles: BubbleSource) => Promise<Node | null>): void {
    this.showBubble(create, (bubble) => bubble.on('tap', this.onBubbleTouchEnd, this));
  }

  private showBubble(
    create: (bubbles: BubbleSource) => Promise<Node | null>,
    onArrived?: (bubble: Node) => void,
  ): void {
    this.removeBubble();
    void this.bubbleHolder.show(create, (bubble) => {
      this.placeBubble(bubble);
      Zorv.entityManager.wake(this);
      onArrived?.(bubble);
    });
  }

  private placeBubble(bubble: Node): void {
    const { x, y, parent } = this.node;
    Object.assign(this.bubbleSpot, { x, y, parent });
    bubble.position = this.convertToBubblePosition();
  }
}

import { Emitter } from '@engine/emitter';
import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import { Node } from '@engine/node';
import { Rank } from '@engine/rank';
import { Sprite } from '@engine/sprite';
import type { Finger } from '@engine/touch';
import { viewport } from '@engine/viewport';
import type { Callback } from '@/framework/callback';
import { singleton } from '@/framework/singleton';

export enum DragDropEventType {
  /** With the drag's data alone when the drag begins; with finger and data when a finger comes down during it. */
  DRAG_START = 50000,
  /** Emitted with finger and data, like `DRAG_END`. */
  DRAG_MOVE = 50001,
  DRAG_END = 50002,
}

const ICONS = 'common_bundle://Textures/Common/';

/** Drags an icon across the screen, above everything else, and tells where it goes. Touches still reach what lies below. */
export class DragDropManager {
  static getInstance(): DragDropManager {
    return singleton(DragDropManager);
  }

  private readonly events = new Emitter<Record<DragDropEventType, unknown[]>>();
  private root: Node | undefined;
  private agent: Node | null = null;
  private sourceData: unknown;

  /** The layer of the dragged icon, in the scene that is open. */
  get rootNode(): Node {
    if (!this.root?.alive) this.root = this.createRoot();
    return this.root;
  }

  /** Drags the given node, or else a new one with the icon. */
  startDrag(agent: Node | null, icon: string, sourceData: unknown, world?: Readonly<Point>): void {
    this.stopDrag();
    this.sourceData = sourceData;
    this.agent = agent ?? this.createAgent(icon);
    this.rootNode.add(this.agent);
    if (!agent && world) this.agent.position = this.rootNode.toLocal(world);
    this.events.emit(DragDropEventType.DRAG_START, sourceData);
  }

  stopDrag(): void {
    this.agent?.destroy();
    this.agent = null;
  }

  /** Hides the dragged icon. */
  clearIcon(): void {
    const sprite = this.agent?.get(Sprite);
    if (sprite) sprite.picture = null;
  }

  on(event: DragDropEventType, handler: Callback, target?: object): void {
    this.listen();
    this.events.on(event, handler, target);
  }

  once(event: DragDropEventType, handler: Callback, target?: object): void {
    this.listen();
    this.events.once(event, handler, target);
  }

  off(event: DragDropEventType, handler: Callback, target?: object): void {
    this.events.off(event, handler, target);
  }

  private createRoot(): Node {
    const root = new Node('[DragDropManager]');
    root.rank = Rank.drag;
    root.touchable = false;
    root.width = viewport.width;
    root.height = viewport.height;
    (game.scene.find('Canvas') ?? game.scene).add(root);
    this.listen();
    return root;
  }

  /** The game hears every finger, wherever it came down; listening again changes nothing. */
  private listen(): void {
    game.on('touchstart', this.onTouchStart, this);
    game.on('touchmove', this.onTouchMove, this);
    game.on('touchend', this.onTouchEnd, this);
    game.on('touchcancel', this.onTouchEnd, this);
  }

  private createAgent(icon: string): Node {
    const agent = new Node('Agent');
    agent.attach(Sprite);
    Zorv.resourceManager.setSpriteFrameAsync(agent, ICONS + icon, (picture) => {
      if (!picture) return;
      agent.width = picture.width;
      agent.height = picture.height;
    });
    return agent;
  }

  private onTouchStart(finger: Finger): void {
    this.follow(finger, DragDropEventType.DRAG_START);
  }

  private onTouchMove(finger: Finger): void {
    this.follow(finger, DragDropEventType.DRAG_MOVE);
  }

  private onTouchEnd(finger: Finger): void {
    if (!this.agent?.alive) return;
    this.events.emit(DragDropEventType.DRAG_END, finger, this.sourceData);
    this.stopDrag();
  }

  private follow(finger: Finger, event: DragDropEventType): void {
    if (!this.agent?.alive) return;
    this.agent.position = this.rootNode.toLocal(finger.point);
    this.events.emit(event, finger, this.sourceData);
  }
}

import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { Skeleton, SkeletonData } from '@engine/skeleton';
import { stopTweens, tween } from '@engine/tween';
import { SafeSpine } from '@/framework/safe-spine';
import { playClick } from '@/framework/ui/play-click';
import { BubbleHolder } from '@/framework/world/bubble-holder';
import { GameObject } from '@/framework/world/game-object';
import type { Cell } from '@/framework/world/pathfinding';
import { RoomType } from '@/game/common/vocabulary';
import type { StatData } from '@/models/skills/stat-data';
import { NpcModel } from '@/models/visitors/npc-model';
import { BubbleActionType, BubbleManager } from '@/world/bubbles/bubble-manager';
import type { Conversation } from '@/world/bubbles/conversation';
import { MoveComponent } from '@/world/map/move-component';
import type { StatModifier } from '@/world/stats/stat';
import { StatsComponent } from '@/world/stats/stats-component';

declare module '@engine/node' {
  interface Node {
    /** What the character does now: an id of its kind's states. */
    state?: number;
  }
}

/** Pets keep `None`. */
export enum ActorType {
  None = 0,
  Staff = 1,
  Diner = 2,
  Npc = 99,
}

const BUBBLE_GAP = 50;

/** A character that walks the world. It works on in hidden rooms, where only its drawing is switched off. */
export class Actor extends GameObject {
  private static count = 0;

  /** Carries the drawing; its child "Skin" has the skeleton. */
  renderer!: Node;
  type = ActorType.None;
  gameMapType = RoomType.NONE;
  isMoving = false;
  /** Called when the actor is removed, for whoever keeps a list of actors. */
  onRemoved: ((actor: Actor) => void) | null = null;

  private id = 0;
  private bubbleListener: (() => void) | undefined;
  private readonly bubbleHolder = new BubbleHolder(() => this.getSystem(BubbleManager));

  /** Staff take the server's id of the employee. */
  get objectId(): number {
    if (this.id === 0) this.id = host.clock.now() + Actor.count++;
    return this.id;
  }
  set objectId(value: number) {
    this.id = value;
  }

  get bubble(): Node | null {
    return this.bubbleHolder.bubble;
  }

  /** Sets room, type, stats and skin from the data of its kind. Runs before any hook. */
  oInitalize(..._data: unknown[]) {}

  isBuffExist(_buffId: number): boolean {
    return false;
  }

  override onLoad() {
    super.onLoad();
    this.node.on('parentchange', this.followOn, this);
  }

  override start() {
    this.playBornAnimation();
  }

  /** The bubble follows the actor as it walks. Who stands still, or has no bubble, needs no frames. */
  override update(_seconds: number) {
    const { bubble } = this;
    this.enabled = this.isMoving && bubble !== null;
    if (bubble) this.placeBubble(bubble);
  }

  override onDestroy() {
    this.removeBubble();
    this.onRemoved?.(this);
    super.onDestroy();
  }

  /** Walks to a cell of its room. A walk that is replaced never calls back. */
  pathfinding(goal: Cell, onArrived?: () => void) {
    this.walk(onArrived, (move, onEnd) => move.pathfinding(this.gameMapType, goal, onEnd));
  }

  /** Walks straight from point to point. */
  moveTowards(points: Readonly<Point> | readonly Readonly<Point>[], onArrived?: () => void) {
    this.walk(onArrived, (move, onEnd) => move.moveTowards(points, onEnd));
  }

  /** Ends a walk on the spot, as if it had arrived. */
  stopMoving() {
    this.node.get(MoveComponent)?.stopMoving();
  }

  /** Ends a walk on the spot, and with it what was to follow. */
  abandonWalk() {
    this.node.get(MoveComponent)?.halt();
    this.isMoving = false;
  }

  /** Keeps the drawing it has when the address is empty or nothing loads. */
  async setSkin(url: string, skin = 'default') {
    const node = this.renderer.find('Skin');
    if (!url || !node) return;
    const data = await Zorv.resourceManager.loadSync(url, SkeletonData);
    const skeleton = node.get(Skeleton);
    if (!data || !skeleton?.alive) return;
    skeleton.data = data;
    skeleton.skin = skin || 'default';
    node.get(SafeSpine)?.setSkin(skin || 'default');
  }

  setAnimation(name: string, loop: boolean, onComplete?: () => void) {
    this.renderer.find('Skin')?.get(SafeSpine)?.setAnimation(name, loop, onComplete);
  }

  playIdleAnimation() {}

  speak(textKey: string, seconds = 6) {
    this.showBubble((bubbles) => bubbles.createText(textKey, () => this.removeBubble(), seconds));
    this.conversation.begin(this);
  }

  /** Says one of the lines at once, whoever else speaks, unless all have been heard lately. */
  exclaim(textKeys: readonly string[], seconds?: number) {
    if (!this.renderer.active) return;
    const textKey = this.conversation.chooseLine(textKeys);
    if (textKey) this.speak(textKey, seconds);
  }

  /** Says one of the remarks if it is the actor's turn; nobody chats in a hidden room. Tells whether it did. */
  remark(textKeys: readonly string[], isFarewell = false): boolean {
    if (!this.renderer.active) return false;
    const textKey = this.conversation.chooseRemark(this, textKeys, isFarewell);
    if (textKey) this.speak(textKey);
    return textKey !== undefined;
  }

  /** Shows an icon in a bubble. Tutorials find the bubble by the tag. */
  emoji(icon: string, action = BubbleActionType.None, finished = false, tutorialEatTag?: number) {
    this.showBubble(async (bubbles) => {
      const bubble = await bubbles.createIcon(icon, action, finished);
      if (bubble) bubble.TutorialEatTag = tutorialEatTag;
      return bubble;
    }, true);
  }

  progress(icon: string, seconds: number, reverse = false, warn = false) {
    this.showBubble((bubbles) => bubbles.createProgress(icon, seconds, reverse, warn), true);
  }

  progressClick() {
    this.showBubble((bubbles) => bubbles.createProgressClick(), true);
  }

  wait(seconds: number, reverse = false) {
    this.showBubble((bubbles) => bubbles.createWait(seconds, reverse));
  }

  removeBubble() {
    const { bubble } = this;
    this.bubbleListener = undefined;
    this.conversation.end(this);
    if (bubble) {
      bubble.TutorialEatTag = undefined;
      bubble.off('tap', this.onTouchBubbleEnd, this);
    }
    this.bubbleHolder.remove();
  }

  /** Hears taps on the present bubble, also on one that is still on its way. */
  setBubbleListener(listener: () => void) {
    this.bubbleListener = listener;
  }

  playBornAnimation(seconds = 1, onDone?: () => void) {
    stopTweens(this.renderer);
    this.renderer.opacity = 0;
    tween(this.renderer)
      .to(seconds, { opacity: 255 })
      .call(() => onDone?.());
  }

  onTouchBubbleEnd() {
    if (!this.bubbleListener) return;
    playClick();
    this.bubbleListener();
    this.getSystem(NpcModel).onClickBubble();
  }

  initStats(stats?: readonly Pick<StatData, 'id' | 'value'>[]) {
    const component = this.node.get(StatsComponent);
    if (!stats || !component) return;
    component.clear();
    for (const { id, value } of stats) component.addStat(id, value);
  }

  addStatModifier(statId: number, modifier: StatModifier) {
    this.node.get(StatsComponent)?.addModifier(statId, modifier);
  }

  removeModifiersFromSource(source: object) {
    this.node.get(StatsComponent)?.removeModifiersFromSource(source);
  }

  /** The place of a bubble above the head. */
  convertToPosition(bubble: Node): Point {
    const world = this.node.toWorld();
    const place = bubble.parent?.toLocal(world) ?? world;
    place.y += this.node.height + BUBBLE_GAP;
    return place;
  }

  private get conversation(): Conversation {
    return this.getSystem(BubbleManager).conversation;
  }

  private walk(onArrived: (() => void) | undefined, begin: (move: MoveComponent, onEnd: () => void) => void) {
    const move = this.node.get(MoveComponent);
    if (!move) return;
    this.isMoving = true;
    this.followOn();
    this.setAnimation('run', true);
    begin(move, () => {
      this.isMoving = false;
      this.playIdleAnimation();
      onArrived?.();
    });
  }

  private showBubble(create: Parameters<BubbleHolder['show']>[0], isTappable = false) {
    this.removeBubble();
    void this.bubbleHolder.show(create, (bubble) => {
      if (isTappable) bubble.on('tap', this.onTouchBubbleEnd, this);
      this.placeBubble(bubble);
      this.followOn();
    });
  }

  /** The actor moves, or has sat down: its bubble comes along from the next frame on. */
  private followOn() {
    this.enabled = true;
  }

  private placeBubble(bubble: Node) {
    bubble.position = this.convertToPosition(bubble);
  }
}

import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { type UIObject, type UIRect, UIRoot } from '@uikit';
import type { EventKey, Listener } from '@/framework/event-manager';
import { GameSystem, type ISystem, type SystemClass } from '@/framework/game-system';
import type { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { type ArgumentsOf, UIManager } from '@/framework/ui/ui-manager';
import type { NotificationInterest } from '@/framework/world/entity';
import { ReportLogger } from '@/game/channel/report-logger';
import { EventType, type GuideKey, type GuideStepId, RoomType, UIName } from '@/game/common/vocabulary';
import { GuideModel } from '@/models/guide/guide-model';
import type { QueuedStep } from '@/services/tutorial-queue';
import { TweenUtil } from '@/services/tween-util';
import { litAreaOf } from '@/ui/guide/lit-area';
import { type GuideMaskOptions, GuideMaskType } from '@/ui/guide/ui-guide-mask-controller';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import { CameraUtility } from '@/world/map/camera-utility';
import { GameMapManager } from '@/world/map/game-map-manager';

const HAND = 'common_bundle://Effects/HandEffect';
/** Distance between the hand and its target. */
const HAND_HEIGHT = 160;
const SECONDS_TO_LOOK = 0.1;
/** What bars, buttons and somebody's words may cover. */
const EDGES = { side: 100, top: 300, bottom: 560 };
const RETRY_SECONDS = 2;
const PATIENCE = 5;

export interface WindowInterest {
  eventType: typeof UIManager.EVENT_SHOW | typeof UIManager.EVENT_CLOSE;
  uiName: UIName;
  handler: () => void;
}

/** How something is pointed at. */
export interface Hint {
  /** The dialogue that says why. */
  talk?: number;
  /** The record that makes the tutorial count as done, from the moment the player sees the hint. */
  saves?: string;
  /** Seconds for which the player watches before. */
  pause?: number;
  /** What is left free, where that is not the target with what hangs on it. */
  area?: () => UIRect;
  /** Takes the hint back as soon as it holds. */
  until?: () => boolean;
}

/**
 * One stretch of a tutorial: it shows something, lets the player do it, and gets out of the way. What a step waits for never comes
 * once it is over, so that a script can simply `await` one thing after the other.
 */
export abstract class TutorialStep implements QueuedStep {
  protected isOver = false;
  private onComplete: (next?: GuideKey) => void = () => {};
  private hand: Promise<Node | null> | null = null;
  private pointedAt: Node | null = null;
  private readonly told = new Set<number>();
  private dropHand = () => {};
  /** Shows the present hint again. */
  private remind = () => {};

  constructor(readonly stepId: GuideStepId) {}

  abstract execute(): void | Promise<void>;

  /** Events of the game that the step answers. */
  listNotificationInterests(): NotificationInterest[] {
    return [];
  }

  /** Windows at whose opening or closing it does something, each time. */
  listUIEventHandler(): WindowInterest[] {
    return [];
  }

  get guideModel() {
    return Zorv.modelManager.getModel(GuideModel)!;
  }

  // Life

  init() {
    const { eventManager } = Zorv;
    eventManager.on(UIManager.EVENT_SHOW, this.onEventUIShow, this);
    eventManager.on(UIManager.EVENT_CLOSE, this.onEventUIClose, this);
    eventManager.on(EventType.PREVENT_STAY, this.onIdle, this);
    for (const { eventType, handler } of this.listNotificationInterests()) eventManager.on(eventType, handler, this);
  }

  setCompleteListener(listener: (next?: GuideKey) => void) {
    this.onComplete = listener;
  }

  /** The step is over. `next` names the tutorial that follows. */
  finish(next?: GuideKey) {
    this.onDestroy();
    this.completeStep(next);
  }

  completeStep(next?: GuideKey) {
    this.onComplete(next);
  }

  /** Skips a step whose goal is reached already. No tutorial follows. */
  forceNextStep(recordKey?: string) {
    this.saveStep(recordKey);
    this.finish();
  }

  get isLeft() {
    const { uiManager } = Zorv;
    const places = this.listUIEventHandler().filter(({ eventType }) => eventType === UIManager.EVENT_SHOW);
    const names = [UIName.DIALOG, UIName.GUIDE_MASK, ...places.map(({ uiName }) => uiName)];
    return !this.pointedAt?.running && !names.some((name) => uiManager.isOpen(name) || uiManager.isWaiting(name));
  }

  /** Takes back whatever it points at or says, or was still going to. */
  onDestroy() {
    this.isOver = true;
    for (const name of [UIName.DIALOG, UIName.GUIDE_MASK]) Zorv.uiManager.forget(name);
    this.dropHand();
    this.destroyHint();
    void this.closeGuideMask();
    Zorv.eventManager.targetOff(this);
  }

  /** Without a record key, as a step of the opening tutorial. */
  saveStep(recordKey?: string) {
    if (recordKey) this.guideModel.setGuideRecord(recordKey, this.stepId);
    else void this.guideModel.setNewbieGuideStep(this.stepId);
    ReportLogger.tutorial(this.stepId);
  }

  onEventUIShow(uiName: string) {
    // The player may have closed it in the meantime.
    if (Zorv.uiManager.isOpen(uiName)) this.answer(UIManager.EVENT_SHOW, uiName);
  }

  onEventUIClose(uiName: string) {
    this.answer(UIManager.EVENT_CLOSE, uiName);
  }

  private answer(eventType: WindowInterest['eventType'], uiName: string) {
    const row = this.listUIEventHandler().find((row) => row.eventType === eventType && row.uiName === uiName);
    row?.handler.call(this);
  }

  // Words

  /**
   * Resolves once the player has heard the dialogue, and what follows it, to the end. Who comes back to a place of the lesson does not
   * hear it again.
   */
  protected async talk(dialogId: number, isQueued = false) {
    // A second talk would not be heard.
    await this.until(() => !Zorv.uiManager.isOpen(UIName.DIALOG));
    if (this.told.has(dialogId)) return;
    await this.wait((goOn) => {
      if (isQueued) void this.pushUI(UIName.DIALOG, dialogId, goOn);
      else void this.openUI(UIName.DIALOG, dialogId, goOn);
    });
    this.told.add(dialogId);
  }

  /** Somebody says something while the player goes on, until something else is to be said or the mask is closed. */
  protected remark(dialogId: number, isQueued = false) {
    return this.openMask({ guideType: GuideMaskType.TALK, dialogId }, isQueued);
  }

  // Pointing

  /**
   * Darkens the screen around something in an open window, and resolves once the player has tapped it. If it is not there, nothing is
   * shown: the step goes on with its next event.
   */
  protected async pointAt<W extends UIBaseWindow>(
    uiName: UIName,
    find: (window: W) => UIObject | null | undefined,
    hint: Hint = {},
  ) {
    if (hint.pause) await this.lockScreen(hint.pause);
    const window = Zorv.uiManager.get(uiName) as W | undefined;
    const target = window?.isValid ? find(window) : null;
    if (!target?.alive) return never;
    return this.showMask(target.node, hint.area ?? (() => litAreaOf(target)), hint, window);
  }

  /** Like `pointAt`, for an area that the window usually hides. */
  protected async pointAtArea<W extends UIBaseWindow>(uiName: UIName, find: (window: W) => UIObject, hint: Hint = {}) {
    const window = Zorv.uiManager.get(uiName) as W | undefined;
    if (!window?.isValid) return never;
    const area = find(window);
    area.visible = area.touchable = true;
    await this.pointAt(uiName, () => area, hint);
    area.visible = area.touchable = false;
  }

  /** Shows the way to a room. Resolves once the player is there, or a while after they went somewhere else. */
  protected async goTo(room: RoomType, hint: Hint = {}) {
    if (this.hasGameMap(room)) return;
    await this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.btnMap.wayTo(room), hint);
    for (let second = 0; second < PATIENCE * 2 && !this.hasGameMap(room); second++) await this.pause(1);
  }

  /** Like `pointAt`, for a piece of furniture or a bubble in that room. */
  protected async pointAtWorld(node: Node | null | undefined, hint: Hint = {}, room = RoomType.KITCHEN) {
    if (!node?.alive) return never;
    this.lookAt(node, room);
    await this.until(() => this.hasGameMap(room) && this.getSystem(GameMapManager).isOpen);
    return this.showMask(node, () => placeOf(node), hint);
  }

  /** Points at the way to something until that is done: again for who comes back without it, or has closed the hint. */
  protected async lead(isDone: () => boolean, point: (hint: Hint) => Promise<void>) {
    while (!isDone()) {
      void point({ until: isDone });
      await this.pause(PATIENCE);
      await this.until(() => isDone() || !Zorv.uiManager.isTop(), PATIENCE);
    }
  }

  /** Keeps the hand on what `find` gives, also when that changes, and resolves once the player has tapped it. */
  protected handOn(find: () => Node | null | undefined, raise = 0, room = RoomType.KITCHEN) {
    this.dropHand();
    return this.wait((goOn) => {
      let target: Node | null = null;
      const onTap = () => {
        this.dropHand();
        goOn();
      };
      const look = () => {
        const found = find() ?? null;
        if (found === target) return;
        target?.off('tap', onTap, this);
        target = found;
        found?.on('tap', onTap, this);
        if (found) void this.createHint(found, raise);
        else this.destroyHint();
      };
      const watch = scheduler.every(SECONDS_TO_LOOK, look, UIRoot.current!);
      this.dropHand = () => {
        watch.cancel();
        target?.off('tap', onTap, this);
        target = null;
        this.destroyHint();
        this.dropHand = () => {};
      };
      // Who has gone to another room stays there.
      this.remind = () => target && this.hasGameMap(room) && this.lookAt(target, room);
      look();
    });
  }

  /** What the player can see already does not move. */
  protected lookAt(node: Node, room = RoomType.KITCHEN) {
    if (!this.hasGameMap(room) || !isInView(node)) CameraUtility.to(node, room);
  }

  /** The one hand of the step, above that node. */
  protected async createHint(node: Node, raise = 0) {
    this.pointedAt = node;
    this.hand ??= Zorv.resourceManager.instantiateSync(HAND);
    const hand = await this.hand;
    if (!hand?.alive || !node.alive || this.pointedAt !== node) return hand;
    node.add(hand);
    hand.position = { x: (0.5 - node.anchorX) * node.width, y: HAND_HEIGHT + raise };
    TweenUtil.guide(hand);
    return hand;
  }

  protected destroyHint() {
    void this.hand?.then((hand) => hand?.destroy());
    this.hand = null;
    this.pointedAt = null;
  }

  /** `window`: that of the target, unless it stands in the world. On the main screen and in the world, other windows go first. */
  private async showMask(node: Node, area: () => UIRect, { talk, saves, until }: Hint, window?: UIBaseWindow) {
    let isTapped = false;
    const tapped = this.wait((goOn) => {
      node.once('tap', () => {
        isTapped = true;
        goOn();
      });
    });
    const follow = () => (isTapped || this.isOver || until?.() || !node.running ? null : area());
    const mask = { guideType: talk ? GuideMaskType.SPOKEN : GuideMaskType.SILENT, dialogId: talk, follow };
    this.remind = () => {
      const isInFront = (Zorv.uiManager.getTop() ?? window) === window;
      if (isInFront && follow()) void this.openUI(UIName.GUIDE_MASK, mask);
    };
    await this.openMask(mask, !window || window.isMain);
    if (saves) this.saveStep(saves);
    await tapped;
    // What still waits to be said would explain what the player has just done.
    Zorv.uiManager.forget(UIName.DIALOG);
  }

  /** Opens the mask in place of the current one, and of one that still waits. */
  private async openMask(mask: GuideMaskOptions, isQueued = false) {
    Zorv.uiManager.forget(UIName.GUIDE_MASK);
    await this.closeGuideMask();
    const waits = isQueued && Zorv.uiManager.isTop();
    await (waits ? this.pushUI(UIName.GUIDE_MASK, mask) : this.openUI(UIName.GUIDE_MASK, mask));
  }

  /** Shows the hint again to players who closed it or lost sight of it. */
  private onIdle(isIdle: boolean) {
    if (isIdle) this.remind();
  }

  // Windows and waiting

  /** Opens a window; on a poor connection, tries until it succeeds. */
  protected async openUI<Name extends UIName>(name: Name, ...args: ArgumentsOf<Name>) {
    await Zorv.uiManager.show(name, ...args);
    while (!Zorv.uiManager.isOpen(name)) {
      await this.pause(RETRY_SECONDS);
      await Zorv.uiManager.show(name, ...args);
    }
  }

  /** Opens the window as soon as no other one but the main screen is open. */
  protected pushUI<Name extends UIName>(name: Name, ...args: ArgumentsOf<Name>) {
    return Zorv.uiManager.pushUnique(name, ...args);
  }

  protected async closeUI(name: UIName) {
    if (Zorv.uiManager.isOpen(name)) await Zorv.uiManager.close(name);
  }

  protected closeGuideMask() {
    return this.closeUI(UIName.GUIDE_MASK);
  }

  /** The player watches for so long. */
  protected lockScreen(seconds: number) {
    Zorv.Utility.lockScreen(seconds);
    return this.pause(seconds);
  }

  protected async pause(seconds: number) {
    await Zorv.Utility.waitSync(seconds);
    if (this.isOver) await never;
  }

  /** Asks again and again until there is something. */
  protected async until<T>(find: () => T | null | undefined | false, interval = SECONDS_TO_LOOK): Promise<T> {
    for (;;) {
      const found = find();
      if (found) return found;
      await this.pause(interval);
    }
  }

  /** Whether the player has this window before him, and nothing over it. */
  protected isInFront(name: UIName) {
    return Zorv.uiManager.getTop()?.uiname === name;
  }

  protected hasGameMap(room: RoomType) {
    return this.getSystem(GameMapManager).isCurrentMap(room);
  }

  protected getSystem<S extends ISystem>(type: SystemClass<S>): S {
    return GameSystem.get(type);
  }

  protected emit<Event extends EventKey>(event: Event, ...args: Parameters<Listener<Event>>) {
    Zorv.eventManager.emit(event, ...args);
  }

  private wait(begin: (goOn: () => void) => void) {
    return new Promise<void>((resolve) => {
      begin(() => {
        if (!this.isOver) resolve();
      });
    });
  }
}

const never = new Promise<never>(() => {});

/** Some pieces have their box around what can be tapped only. */
function placeOf(node: Node): UIRect {
  const thing = node.width ? node : (node.find('Body') ?? node);
  const { width, height, anchorX, anchorY } = thing;
  const foot = pointOf(thing, { x: -anchorX * width, y: -anchorY * height });
  const head = pointOf(thing, { x: (1 - anchorX) * width, y: (1 - anchorY) * height });
  return {
    x: Math.min(foot.x, head.x),
    y: head.y,
    width: Math.abs(head.x - foot.x),
    height: foot.y - head.y,
  };
}

function isInView(node: Node) {
  const { x, y } = pointOf(node);
  const { width, height } = UIRoot.current!;
  return x > EDGES.side && x < width - EDGES.side && y > EDGES.top && y < height - EDGES.bottom;
}

/** Position of the node in global space. */
function pointOf(node: Node, own: Readonly<Point> = { x: 0, y: 0 }): Point {
  const { x, y } = CameraUtility.convertToUINode(node.toWorld(own), UIRoot.current!.node);
  return { x, y: -y };
}

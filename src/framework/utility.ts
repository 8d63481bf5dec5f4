import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import type { Prefab } from '@engine/prefab';
import { Rank } from '@engine/rank';
import { scheduler, type Timer } from '@engine/scheduler';
import { FullScreen } from '@engine/viewport';
import type { UIObject } from '@uikit';
import { GeneralUtility } from './general-utility';
import { showValue } from './ui/show-value';

/** Seconds from the first tap to the second, at most. */
const DOUBLE_TAP = 0.3;
/** Seconds without a tap after which the player has seen what has changed. */
const PAUSE = 1;
/** The same where nothing but haste is to be feared. */
const SHORT_PAUSE = 0.5;
/** So many may still be meant for what is there already. */
const HASTY_TAPS = 3;
/** How far the second tap may be from the first. The next button of a list is farther away. */
const DOUBLE_TAP_REACH = 90;
const GUARD = '__SecondTap__';

/** All shared operations: those without a scene, the input lock, waits, nodes and bound values. */
export class Utility extends GeneralUtility {
  private static _lockScreen: Node | null = null;
  private static _unlocking: Timer | null = null;

  /** Takes all input for that long; with −1, until `unlockScreen`. There is one lock: the last call decides. */
  static lockScreen(seconds = 5) {
    Utility._unlocking?.cancel();
    if (!Utility._lockScreen?.alive) Utility._lockScreen = createLock('__LockScreen__');
    if (seconds !== -1) Utility._unlocking = scheduler.after(seconds, Utility.unlockScreen, Utility._lockScreen);
  }

  static unlockScreen() {
    Utility._lockScreen?.destroy();
    Utility._lockScreen = null;
  }

  /** Whether it only keeps taps off for a moment: what lies behind it is still there. */
  static isTapGuard({ name }: Node) {
    return name === GUARD;
  }

  /** What lies behind something that has just gone must not hear the second tap of a double tap. */
  static awaitSecondTap() {
    takeTaps(DOUBLE_TAP);
  }

  /** What has just begun to cost something must not hear somebody who taps on and on: he has to pause first, or to tap so often. */
  static awaitPause(seconds = PAUSE, taps = Number.POSITIVE_INFINITY, onTap?: () => void) {
    const guard = takeTaps(seconds);
    if (taps > 0) guard.on('touchstart', () => Utility.awaitPause(seconds, taps - 1, onTap));
    if (onTap) guard.on('touchstart', onTap);
    // In front of what awaits second taps, should such a tap close a window.
    guard.rank = Rank.waiting;
  }

  /** Nor must the next thing to pay for hear somebody who still taps for the last one. `onTap` can tell him so. */
  static awaitLastTap(onTap?: () => void) {
    Utility.awaitPause(SHORT_PAUSE, undefined, onTap);
  }

  /** What has come at last hears him after some taps in any case. */
  static awaitCalm(taps = HASTY_TAPS) {
    Utility.awaitPause(SHORT_PAUSE, taps);
  }

  /** What has come now is meant for whoever taps on. */
  static hearAtOnce() {
    for (const node of [...canvas().children]) if (Utility.isTapGuard(node)) node.destroy();
  }

  /** What has come in place of something else hears nobody before he can have seen it, nor later while he drums on. */
  static awaitSight(reach = DOUBLE_TAP_REACH) {
    takeTaps(PAUSE, reach).on('touchstart', () => Utility.awaitPause(DOUBLE_TAP));
  }

  /** Resolves after that much game time, unless the scene has changed by then. */
  static override waitSync(seconds: number) {
    return new Promise<void>((resolve) => Utility.waitAsync(seconds, resolve));
  }

  static override waitAsync(seconds: number, callback: () => void) {
    scheduler.after(seconds, () => callback(), canvas());
  }

  /** The first one below the root, depth first. */
  static findNodeByName(root: Node | null | undefined, name: string): Node | null {
    if (!root?.alive) return null;
    for (const child of root.children) {
      const found = child.name === name ? child : Utility.findNodeByName(child, name);
      if (found) return found;
    }
    return null;
  }

  static instantiate(prefab: Prefab, position?: Point, parent?: Node) {
    const node = prefab.instantiate();
    if (position) node.position = position;
    parent?.add(node);
    return node;
  }

  static convertToWorldSpace(node: Node): Point {
    return node?.alive ? node.toWorld() : { x: 0, y: 0 };
  }

  static convertToNodeSpace(node: Node, worldPoint: Point): Point {
    return node?.alive ? node.toLocal(worldPoint) : { x: 0, y: 0 };
  }

  /** The upper left corner of `from` in the space of `to`. */
  static localToLocal(from: UIObject, to: UIObject): Point {
    return to.toLocal(from.toGlobal());
  }

  /** What `bindable` does with the child that a member holds. */
  static handlerBindable(target: unknown, value: unknown) {
    showValue(target, value);
  }
}

/** For so long, taps near the last one go no further. */
function takeTaps(seconds: number, reach = DOUBLE_TAP_REACH) {
  const guard = createLock(GUARD);
  const end = host.clock.now() + seconds * 1000;
  const first = game.lastTap;
  // While the game sleeps, no timer runs.
  guard.touchArea = () => host.clock.now() < end && isNear(first, game.lastTap, reach);
  scheduler.after(seconds, () => guard.destroy(), guard);
  return guard;
}

const isNear = (first: Point | null, second: Point | null, reach: number) =>
  !!first && !!second && Math.hypot(second.x - first.x, second.y - first.y) < reach;

function createLock(name: string) {
  const lock = new Node(name);
  lock.rank = Rank.lock;
  lock.touchArea = 'box';
  lock.attach(FullScreen);
  canvas().add(lock);
  return lock;
}

/** Below it lies everything on the screen; it ends with its scene. */
function canvas(): Node {
  return game.scene.find('Canvas') ?? game.scene;
}

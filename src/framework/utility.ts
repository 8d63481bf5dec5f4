import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import type { Prefab } from '@engine/prefab';
import { scheduler, type Timer } from '@engine/scheduler';
import type { UIObject } from '@uikit';
import { GeneralUtility } from './general-utility';
import { canvas, createLock } from './input-lock';
import { showValue } from './ui/show-value';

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

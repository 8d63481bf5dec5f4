import { singleton } from '@/framework/singleton';
import { RedDotNames } from '@/game/common/vocabulary';
import { type RedDotCallback, RedDotNode } from './red-dot-node';

/** Named in the game but never shown. */
const UNUSED: readonly string[] = [
  RedDotNames.STORY,
  RedDotNames.STORY_CUSTOMER,
  RedDotNames.STORY_DINER,
  RedDotNames.STORY_ADVANCED,
];

/** All red dots, in trees of dotted names. Whenever a dot is set, those above it show whether any child shows. */
export class RedDotManager {
  static getInstance() {
    return singleton(RedDotManager);
  }

  private _redDotMap = new Map<string, RedDotNode>();

  get redDotKeys() {
    return [...this._redDotMap.keys()];
  }

  init() {
    for (const name of Object.values(RedDotNames)) {
      if (!UNUSED.includes(name)) this.rigister(name);
    }
  }

  /** Makes the node and those on its path, as far as they are missing. */
  rigister(name: string) {
    const [root, ...path] = name.split('.') as [string, ...string[]];
    let node = this._redDotMap.get(root);
    if (!node) {
      node = new RedDotNode(root);
      this._redDotMap.set(root, node);
    }
    for (const segment of path) {
      node.addChild(new RedDotNode(segment, node));
      node = node.getChildrenByName(segment)!;
    }
  }

  /** Replaces the node's listener. The new one hears the current status at once. */
  addListener(name: string, callback: RedDotCallback) {
    this.getNode(name)?.setCallback(callback);
  }

  removeListener(name: string) {
    this.getNode(name)?.setCallback(null);
  }

  /** For what shows the dot: any number may watch it. Hears the current status at once. */
  watch(name: string, watcher: RedDotCallback) {
    const node = this.getNode(name);
    node?.watchers.add(watcher);
    if (node) watcher(node.status, node.fullName, node.type);
  }

  unwatch(name: string, watcher: RedDotCallback) {
    this.getNode(name)?.watchers.delete(watcher);
  }

  /** A status set on a node with children holds until one below it is set again. */
  setStatus(name: string, status: boolean, type = 0) {
    const node = this.getNode(name);
    if (!node) return;
    node.setStatus(status, type);
    for (let above = node.parent; above; above = above.parent) {
      above.setStatus(above.children.some((child) => child.status));
    }
  }

  getNode(name: string): RedDotNode | null {
    const [root, ...path] = name.split('.') as [string, ...string[]];
    const start = this._redDotMap.get(root) ?? null;
    const node = path.reduce<RedDotNode | null>((parent, segment) => parent?.getChildrenByName(segment) ?? null, start);
    if (!node) console.error(`[getNode] reddot not find key: ${name}`);
    return node;
  }
}

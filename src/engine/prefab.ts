import { Asset } from './asset';
import type { Component } from './component';
import type { Description } from './jsx-runtime';
import { Node } from './node';
import { Reference } from './ref';

/** A setting that refers to other parts of the instance; set once all of them are there. */
interface OpenSetting {
  readonly node: Node;
  readonly target: Node | Component;
  readonly key: string;
  readonly value: unknown;
}

/** A described tree of nodes and components that can be made any number of times. Scenes are prefabs too. */
export class Prefab extends Asset {
  private root: Description | undefined;

  /** `content`: the description, or what makes it when the first instance is needed. */
  constructor(private readonly content: Description | (() => Description)) {
    super();
  }

  override ready(): void {
    if (typeof this.content !== 'function') this.describe();
  }

  private describe(): Description {
    if (!this.root) {
      const root = typeof this.content === 'function' ? this.content() : this.content;
      this.check(root, '');
      this.root = root;
    }
    return this.root;
  }

  /**
   * A new tree without a parent: settings are set and references resolved, no hook has run. A root without a name gets
   * the asset's. Throws when a reference leads nowhere.
   */
  instantiate(): Node {
    const open: OpenSetting[] = [];
    const root = build(this.describe(), open);
    root.name ||= this.name;
    (root as { prefab: Prefab }).prefab = this;
    for (const { node, target, key, value } of open) {
      const resolved = Array.isArray(value)
        ? value.map((item) => this.resolve(item, node, root, key))
        : this.resolve(value, node, root, key);
      (target as unknown as Record<string, unknown>)[key] = resolved;
    }
    return root;
  }

  private resolve(value: unknown, node: Node, root: Node, key: string): unknown {
    if (!(value instanceof Reference)) return value;
    const found = value.resolve(node, root);
    if (found) return found;
    throw new Error(`Prefab "${this.name || root.name}": "${key}" of "${pathOf(node)}" refers to no ${value}`);
  }

  /** Paths would be ambiguous if two children had one name. */
  private check(description: Description, path: string): void {
    const names = new Set<unknown>();
    for (const child of description.children) {
      if (child.type !== 'node') continue;
      const { name } = child.settings;
      if (name && names.has(name)) {
        throw new Error(`Prefab "${this.name}": two children of "${path || '/'}" are named "${name}"`);
      }
      names.add(name);
      this.check(child, `${path}/${name ?? ''}`);
    }
  }
}

function build({ settings, children }: Description, open: OpenSetting[]): Node {
  const node = new Node();
  set(node, node, settings, open);
  for (const child of children) {
    if (child.type === 'node') node.add(build(child, open));
    else set(node, node.attach(child.type), child.settings, open);
  }
  return node;
}

function set(node: Node, target: Node | Component, settings: Description['settings'], open: OpenSetting[]): void {
  const members = target as unknown as Record<string, unknown>;
  for (const key in settings) {
    const value = settings[key];
    if (refers(value)) open.push({ node, target, key, value });
    else members[key] = value;
  }
}

const refers = (value: unknown): boolean =>
  value instanceof Reference || (Array.isArray(value) && value.some((item) => item instanceof Reference));

function pathOf(node: Node): string {
  return node.parent ? `${pathOf(node.parent)}/${node.name}` : node.name;
}

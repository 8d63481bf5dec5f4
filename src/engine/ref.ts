import type { Component } from './component';
import type { Node } from './node';

/** Stands in a description for a node or component of the instance. */
export interface Ref<T> {
  readonly path: string;
  readonly type?: abstract new () => T;
}

export class Reference implements Ref<Component> {
  constructor(
    readonly path: string,
    readonly type?: abstract new () => Component,
  ) {}

  /** Looks it up for a setting on `node` of the instance below `root`. */
  resolve(node: Node, root: Node): Node | Component | undefined {
    const isFromRoot = this.path.startsWith('/');
    const path = isFromRoot ? this.path.slice(1) : this.path;
    const start = isFromRoot ? root : node;
    const found = path ? start.find(path) : start;
    return this.type ? found?.get(this.type) : found;
  }

  toString(): string {
    return this.type ? `${this.type.name} at "${this.path}"` : `node at "${this.path}"`;
  }
}

/** Path below the node that carries the setting ('' is that node), or from the instance's root with a leading "/". */
export function ref(path: string): Ref<Node>;
export function ref<C extends Component>(path: string, type: abstract new () => C): Ref<C>;
export function ref(path: string, type?: abstract new () => Component): Ref<Node | Component> {
  return new Reference(path, type);
}

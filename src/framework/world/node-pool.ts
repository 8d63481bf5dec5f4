import type { Node } from '@engine/node';

/** Detached nodes of one kind, ready for their next use. A pool that once held a node never runs dry. */
export class NodePool {
  private nodes: Node[] = [];

  /** A node that comes back while there are more than `limit` is destroyed. */
  constructor(private readonly limit: number) {}

  get size(): number {
    return this.nodes.length;
  }

  take(): Node | undefined {
    const node = this.nodes.pop();
    // The next one is made now, and not when somebody waits for it.
    if (node?.prefab && this.nodes.length === 0) this.nodes.push(node.prefab.instantiate());
    return node;
  }

  put(node: Node): void {
    if (this.nodes.length > this.limit) {
      node.destroy();
      return;
    }
    node.detach();
    this.nodes.push(node);
  }

  clear(): void {
    for (const node of this.nodes) node.destroy();
    this.nodes = [];
  }
}

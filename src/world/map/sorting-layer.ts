/*
 * Reorders the children of its node whenever the game is about to draw, from its start until it is
 * destroyed, while the node is running.
 */
import { Component } from '@engine/component';
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { EntityType } from '@/game/common/vocabulary';

/** Sorts by drawing order, and by depth within one order. Not in use: rooms have `GameMapSortingLayer`. */
export class SortingLayer extends Component {
  static = false;

  override start() {
    game.on('beforedraw', this.sort, this);
  }

  override onDestroy() {
    game.off('beforedraw', this.sort, this);
  }

  private sort() {
    if (!this.node.running) return;
    const byDepth = [...this.node.children].sort((a, b) => depthOf(b) - depthOf(a));
    // The sort is stable, so children of equal `zOrder` keep their order by depth, the larger
    // depth first.
    this.node.arrange(byDepth.sort((a, b) => (a.zOrder ?? 0) - (b.zOrder ?? 0)));
  }
}

function depthOf(node: Node): number {
  // Puts farmland ahead of other children with the same `zOrder`.
  if (node.entityType === EntityType.FARMLAND) return Number.MAX_VALUE;
  if (node.entityType !== EntityType.FURNITURE) return node.y;
  const { y, height } = node.bounds(node.parent!);
  return y + height / 2;
}

import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { GameObject } from '@/framework/world/game-object';
import { EventType, RoomType } from '@/game/common/vocabulary';

const BEHIND_ALL = -3;
const IN_FRONT_OF_ALL = -2;
const BY_MIDDLE = -1;

/** Before each drawing, puts what stands lower on the screen in front. Works only while its room is shown. */
export class GameMapSortingLayer extends GameObject {
  gameMapType = RoomType.KITCHEN;

  override listEventInterests() {
    return [{ eventType: EventType.CLOUDS_OPEN, callback: this.onCloudsOpen }];
  }

  override onEnable() {
    game.on('beforedraw', this.sort, this);
  }

  override onDisable() {
    game.off('beforedraw', this.sort, this);
  }

  private onCloudsOpen(room: RoomType) {
    this.enabled = room === this.gameMapType;
  }

  private sort() {
    const { children } = this.node;
    if (isSorted(children)) return;
    const keys = new Map(children.map((child) => [child, depthOf(child)]));
    this.node.arrange([...children].sort((a, b) => keys.get(b)! - keys.get(a)!));
  }
}

function isSorted(nodes: readonly Node[]): boolean {
  let previous = Number.POSITIVE_INFINITY;
  for (const node of nodes) {
    const depth = depthOf(node);
    if (depth > previous) return false;
    previous = depth;
  }
  return true;
}

/** The larger, the farther back. */
function depthOf(node: Node): number {
  const order = node.sortingLayer ?? 0;
  if (order > 0) return order;
  if (order === BEHIND_ALL) return Number.MAX_SAFE_INTEGER;
  if (order === IN_FRONT_OF_ALL) return -Number.MAX_SAFE_INTEGER;
  return order === BY_MIDDLE ? middleOf(node) : node.y;
}

function middleOf(node: Node): number {
  const { y, height } = node.bounds(node.parent!);
  return y + height / 2;
}

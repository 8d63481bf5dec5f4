import { canvas } from '@engine/canvas';
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import type { IEventHandler } from '@/framework/event-manager';
import { GameObject } from '@/framework/world/game-object';
import { EventType, RoomType } from '@/game/common/vocabulary';

const BEHIND_ALL = -3;
const IN_FRONT_OF_ALL = -2;
const BY_MIDDLE = -1;

/** Before each drawing, puts what stands lower on the screen in front. Works only while its room is shown. */
export class GameMapSortingLayer extends GameObject {
  gameMapType = RoomType.KITCHEN;
  /** The depths of the children, kept to spare memory. */
  private readonly depths: number[] = [];

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.CLOUDS_OPEN, callback: this.onCloudsOpen }];
  }

  /** Without a renderer, there is nothing to sort. */
  override onEnable() {
    if (canvas.renderer) game.on('beforedraw', this.sort, this);
  }

  override onDisable() {
    game.off('beforedraw', this.sort, this);
  }

  private onCloudsOpen(room: RoomType) {
    this.enabled = room === this.gameMapType;
  }

  /** From frame to frame hardly anybody changes places, so inserting is the fastest way; equals stay as they are. */
  private sort() {
    const { children } = this.node;
    const { depths } = this;
    let order: Node[] | undefined;
    for (let i = 0; i < children.length; i++) {
      const child = children[i]!;
      const depth = depthOf(child);
      let place = i;
      for (; place > 0 && depths[place - 1]! < depth; place--) depths[place] = depths[place - 1]!;
      depths[place] = depth;
      if (place === i) continue;
      order ??= [...children];
      order.copyWithin(place + 1, place, i);
      order[place] = child;
    }
    if (order) this.node.arrange(order);
  }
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

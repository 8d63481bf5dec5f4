import type { Collider } from '@engine/collider';
import { Component } from '@engine/component';

/** Tags of the characters' colliders. Visitors meet staff and diners; nobody else meets. */
export enum CollisionTag {
  Staff = 1,
  Diner = 2,
  Npc = 3,
}

/** Base of what a character does when it touches another one. */
export class CollisionComponent extends Component {
  override start() {
    this.node.on('contactstart', this.onBeginContact, this);
    this.node.on('contactend', this.onEndContact, this);
  }

  onBeginContact(_own: Collider, _other: Collider) {}

  onEndContact(_own: Collider, _other: Collider) {}
}

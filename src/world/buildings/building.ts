import type { Node } from '@engine/node';
import { Sprite } from '@engine/sprite';
import type { IEventHandler } from '@/framework/event-manager';
import { GameObject } from '@/framework/world/game-object';
import { EventType, RoomType } from '@/game/common/vocabulary';
import { playBornEffect } from '@/world/effects/born-effect';

/** A thing of the world that is a component on its own prefab. */
export class Building extends GameObject {
  /** Carries the drawing; its child "Skin" shows the look. */
  renderer!: Node;
  id = 0;
  gameMapType = RoomType.NONE;
  /** The pictures wanted last, by the names of the children. */
  private readonly looks = new Map<string, string | null | undefined>();

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.BUILDING_CHANGE_SKIN, callback: this.onEventChangeSkin }];
  }

  /** Sets id, room and look from the data of its kind. Runs before any hook. */
  oInitalize(_data: unknown) {}

  playBornAnimation() {
    playBornEffect(this.node);
  }

  /** Without an address the child shows nothing. */
  setSkin(url: string | null | undefined, child = 'Skin') {
    const node = this.renderer.find(child);
    const sprite = node?.get(Sprite);
    if (!node || !sprite) return;
    this.looks.set(child, url);
    if (url) this.setSpriteFrameAsync(node, url, () => this.replaceLate(url, child));
    else sprite.picture = null;
  }

  onChangeSkin(_level: number) {}

  /** A picture that took long to load may come after another has been wanted. */
  private replaceLate(url: string, child: string) {
    const wanted = this.looks.get(child);
    if (wanted !== url) this.setSkin(wanted, child);
  }

  private onEventChangeSkin(id: number, level: number) {
    if (id === this.id) this.onChangeSkin(level);
  }
}

import { Component } from '@engine/component';
import { Node } from '@engine/node';
import type { Picture } from '@engine/picture';
import { Sprite } from '@engine/sprite';
import type { EventKey, IEventHandler, Listener } from '@/framework/event-manager';
import { GameSystem, type ISystem, type SystemClass } from '@/framework/game-system';

/** What a picture can be set on: a sprite, or a node that has one. */
export type SpriteTarget = Node | Sprite;

/** Base of the world's components: hears events while it lives, and keeps the pictures it has shown at hand. */
export class GameObject extends Component {
  private readonly pictures = new Map<string, Picture>();

  /** Size and place of the node. */
  get transform(): Node {
    return this.node;
  }

  override onLoad(): void {
    this.registerEvent();
  }

  override onDestroy(): void {
    this.pictures.clear();
    this.unregisterEvent();
  }

  /** The events heard from `onLoad` until the end; the callbacks are called on this component. */
  listEventInterests(): IEventHandler[] {
    return [];
  }

  registerEvent(): void {
    for (const { eventType, callback } of this.listEventInterests()) Zorv.eventManager.on(eventType, callback, this);
  }

  unregisterEvent(): void {
    for (const { eventType, callback } of this.listEventInterests()) Zorv.eventManager.off(eventType, callback, this);
  }

  getSystem<S extends ISystem>(type: SystemClass<S>): S {
    return GameSystem.get(type);
  }

  emit<Event extends EventKey>(event: Event, ...args: Parameters<Listener<Event>>): void {
    Zorv.eventManager.emit(event, ...args);
  }

  /** A new instance of the prefab, below the parent if that is still there. */
  async instantiateSync(url: string, parent?: Node): Promise<Node | null> {
    const node = await Zorv.resourceManager.instantiateSync(url);
    if (node && parent?.alive) parent.add(node);
    return node;
  }

  /** 1: a picture shown before is set at once. 0: it has to be loaded. −1: the target cannot show one. */
  setSpriteFrame(target: SpriteTarget, url: string): -1 | 0 | 1 {
    if (!target?.alive) {
      console.error('GameObject.setSpriteFrame: target is invalid');
      return -1;
    }
    const picture = this.pictures.get(url);
    if (!picture) return 0;
    const sprite = target instanceof Node ? target.get(Sprite) : target;
    if (!(sprite instanceof Sprite)) return -1;
    sprite.picture = picture;
    return 1;
  }

  async setSpriteFrameSync(target: SpriteTarget, url: string): Promise<void> {
    if (this.setSpriteFrame(target, url) !== 0) return;
    this.keep(url, await Zorv.resourceManager.setSpriteFrameSync(target, url));
  }

  /** `onDone` is not called when loading fails. */
  setSpriteFrameAsync(target: SpriteTarget, url: string, onDone?: () => void): void {
    if (this.setSpriteFrame(target, url) !== 0) {
      onDone?.();
      return;
    }
    Zorv.resourceManager.setSpriteFrameAsync(target, url, (picture) => {
      if (this.keep(url, picture)) onDone?.();
    });
  }

  private keep(url: string, picture: Picture | null | undefined): boolean {
    if (!picture || !this.alive) return false;
    this.pictures.set(url, picture);
    return true;
  }
}

import type { Node } from '@engine/node';
import { Picture } from '@engine/picture';
import { Sprite } from '@engine/sprite';

/** A place for one dish. The last wish counts, whichever picture arrives first. */
export class Plate {
  private wanted = '';

  constructor(readonly node: Node) {}

  shows(url: string): boolean {
    return this.wanted === url;
  }

  show(url: string, onShown?: () => void) {
    this.wanted = url;
    void Zorv.resourceManager.loadAsync(url, Picture, (picture) => {
      if (this.wanted !== url || !this.sprite) return;
      this.sprite.picture = picture;
      onShown?.();
    });
  }

  /** Takes over what lies on another one. */
  takeFrom(other: Plate) {
    if (other.wanted) this.show(other.wanted);
  }

  clear() {
    this.wanted = '';
    if (this.sprite) this.sprite.picture = null;
  }

  private get sprite(): Sprite | undefined {
    return this.node.get(Sprite);
  }
}

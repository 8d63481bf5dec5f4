import { Node } from '@engine/node';
import { Picture } from '@engine/picture';
import { Sprite } from '@engine/sprite';
import type { Address, Source } from './description';
import { UIObject } from './object';
import { findPicture } from './registry';

/** A picture. Made by the kit or with `new`; give it a width and a height. */
export class UILoader extends UIObject {
  private sprite: Sprite;
  private address: Address = '';
  /** The picture of the description. */
  private standIn: Picture | null = null;
  private isCover = false;
  private depth = 0;

  constructor() {
    super();
    this._isSolid = true;
    this.sprite = this.node.attach(Sprite);
  }

  /** '' shows nothing. While a picture is on its way, and if it never arrives, the one of the description shows. */
  get url(): Address {
    return this.address;
  }
  set url(value: Address) {
    this.address = value ?? '';
    const found = this.address ? findPicture(this.address) : null;
    if (!(found instanceof Promise)) {
      this.show(found === undefined ? this.standIn : found);
      return;
    }
    this.show(this.standIn);
    found.then(
      (picture) => {
        if (this.address === value && this.alive) this.show(picture);
      },
      (error: unknown) => console.warn(`No picture ${value}:`, error),
    );
  }

  // For the kit

  /** What the description says, for now or for this page. */
  set source(value: Source) {
    if (value instanceof Picture) {
      this.standIn = value;
      this.address = '';
      this.show(value);
      return;
    }
    this.url = value;
    const found = value ? findPicture(value) : null;
    if (found instanceof Picture) this.standIn = found;
  }

  /** Fills the whole rectangle and is cut off at its edges. */
  cover(): void {
    this.isCover = true;
    this.node.clip = true;
    this.moveInside();
  }

  /** How far below the rectangle pictures stand that need an edge. */
  set floor(depth: number) {
    this.depth = depth;
    this.moveInside();
  }

  /** The picture gets a rectangle of its own. */
  private moveInside(): void {
    this.sprite.destroy();
    const inner = new Node();
    this.node.add(inner);
    this.sprite = inner.attach(Sprite);
    this._resized();
  }

  protected override _resized(): void {
    if (this.isCover) this.fitCover();
    else if (this.depth) this.fitFloor();
  }

  /** For tests and tools: what shows now. */
  get picture(): Picture | null {
    return this.sprite.picture;
  }

  private show(picture: Picture | null): void {
    this.sprite.picture = picture;
    this._resized();
  }

  private fitCover(): void {
    const { picture, node } = this.sprite;
    const { width, height } = this;
    if (!picture) return;
    const scale = Math.max(width / picture.width, height / picture.height);
    node.width = picture.width * scale;
    node.height = picture.height * scale;
    node.position = { x: width / 2, y: -height / 2 };
  }
  /** Enlarges the picture as it moves down, so that the head stays in place. */
  private fitFloor(): void {
    const { picture, node } = this.sprite;
    const { width, height } = this;
    const depth = picture?.stands ? this.depth : 0;
    node.width = width + depth;
    node.height = height + depth;
    node.position = { x: width / 2, y: -node.height / 2 };
  }
}

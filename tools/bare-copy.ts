import { SheetTexture } from '@engine/sheet';
import { NodeView } from '@engine/view';
import { Container, Graphics, ImageSource, Mesh, MeshGeometry, NineSliceSprite, Sprite, Texture } from 'pixi.js';

/** Where a copy stands, in the numbers that a program without an engine would write. */
interface Place {
  copy: Container;
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;
  alpha: number;
  visible: boolean;
  texture: Texture | null;
  /** Place among its siblings. */
  order: number;
}

/**
 * The pictures of a tree in the same places, without anything that the engine or the UI kit knows about them. What has moved
 * there can be moved here by hand.
 */
export class BareCopy {
  readonly stage: Container;
  private readonly places = new Map<Container, Place>();

  constructor(private readonly original: Container) {
    this.stage = this.copy(original, 0);
  }

  /** New places of what has moved since the last call. Pictures that have come since then are left out. */
  moves(): readonly Place[] {
    const moved: Place[] = [];
    this.follow(this.original, 0, moved);
    return moved;
  }

  /** Texts that were written anew meanwhile have lost their old textures. */
  mend(): void {
    for (const [view, { copy }] of this.places) {
      if (copy instanceof Sprite && copy.texture.destroyed) copy.texture = bareTexture((view as Sprite).texture);
    }
  }

  private copy(view: Container, order: number): Container {
    const children = view.children.map((child, index) => this.copy(child as Container, index));
    const copy = bareView(view, children);
    if (view.mask instanceof Container) copy.mask = children[view.children.indexOf(view.mask)]!;
    const place = placeOf(view, copy, order);
    this.places.set(view, place);
    move(place);
    return copy;
  }

  private follow(view: Container, order: number, moved: Place[]): void {
    const last = this.places.get(view);
    if (!last) return;
    const place = placeOf(view, last.copy, order);
    if (!isSame(place, last)) {
      this.places.set(view, place);
      moved.push(place);
    }
    if (view.visible) view.children.forEach((child, index) => void this.follow(child as Container, index, moved));
  }
}

export function move(place: Place): void {
  const { copy, texture } = place;
  copy.position.set(place.x, place.y);
  copy.scale.set(place.scaleX, place.scaleY);
  copy.rotation = place.rotation;
  copy.alpha = place.alpha;
  copy.visible = place.visible;
  copy.zIndex = place.order;
  if (texture && !texture.destroyed) (copy as Sprite).texture = texture;
}

function placeOf(view: Container, copy: Container, order: number): Place {
  const { a, b, c, d, tx, ty } = view.localTransform;
  const texture = copy instanceof Sprite ? bareTexture((view as Sprite).texture) : null;
  const [zoomX, zoomY] = texture && view instanceof NodeView ? zoomOf(view) : [1, 1];
  const height = Math.hypot(c, d);
  return {
    copy,
    x: tx,
    y: ty,
    rotation: Math.atan2(-c, d),
    scaleX: height && ((a * d - b * c) / height) * zoomX,
    scaleY: height * zoomY,
    alpha: view.alpha,
    visible: view.visible,
    texture,
    order,
  };
}

const isSame = (a: Place, b: Place): boolean => (Object.keys(a) as (keyof Place)[]).every((key) => a[key] === b[key]);

/** A node with nothing but a picture is a sprite. */
function bareView(view: Container, children: Container[]): Container {
  if (view instanceof NodeView) {
    const picture = view.renderPipeId ? bareNode(view) : null;
    if (picture && !children.length) return picture;
    if (picture) picture.scale.set(...zoomOf(view));
    return new Container({ children: picture ? [picture, ...children] : children });
  }
  const { tint } = view;
  if (view instanceof Sprite) return new Sprite({ texture: bareTexture(view.texture), anchor: view.anchor, tint });
  if (view instanceof Graphics) return new Graphics(view.context);
  if (view instanceof Mesh) {
    const { positions, uvs, indices } = view.geometry as MeshGeometry;
    const geometry = new MeshGeometry({ positions: positions.slice(), uvs: uvs.slice(), indices: indices.slice() });
    return new Mesh({ geometry, texture: bareTexture(view.texture), tint });
  }
  if (!(view instanceof NineSliceSprite)) return new Container({ children });
  const { leftWidth, topHeight, rightWidth, bottomHeight, width, height } = view;
  const texture = bareTexture(view.texture);
  return new NineSliceSprite({ texture, leftWidth, topHeight, rightWidth, bottomHeight, width, height });
}

function bareNode({ texture, visualBounds: { minX, minY, maxX, maxY } }: NodeView): Sprite {
  return new Sprite({ texture: bareTexture(texture), anchor: { x: -minX / (maxX - minX), y: -minY / (maxY - minY) } });
}

/** How many of the node's units one of the texture's covers. */
function zoomOf({ texture, visualBounds: { minX, minY, maxX, maxY } }: NodeView): [x: number, y: number] {
  return [(maxX - minX) / texture.width, (maxY - minY) / texture.height];
}

const textures = new WeakMap<Texture, Texture>();

/** Every picture has a texture of its own, as PixiJS gives it. */
export function bareTexture(texture: Texture): Texture {
  if (!(texture instanceof SheetTexture)) return texture;
  let own = textures.get(texture);
  if (!own) {
    const resource = texture.drawing as HTMLImageElement;
    own = new Texture({ source: new ImageSource({ resource, resolution: resource.width / texture.width }) });
    textures.set(texture, own);
  }
  return own;
}

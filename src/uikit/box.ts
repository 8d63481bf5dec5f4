/*
 * Draws a box as a nine-slice sprite over a texture that boxes of the same look can share. The
 * setters hand each change to a component on the node, which merges it into the look and asks for
 * a redraw. The redraw fetches the texture for the present look, height and density and lays the
 * slices so that the corners keep their shape.
 */
import { canvas } from '@engine/canvas';
import { Component } from '@engine/component';
import { crisp, redrawLater } from '@engine/redraw';
import { NineSliceSprite, Texture } from 'pixi.js';
import { type BoxLook, boxTexture, isPlain, stretchedPart } from './box-painter';
import type { Fill, Shadow } from './description';
import { UIObject } from './object';

/** Texture height of a plain box. */
const plainHeight = 16;

/** Frames, grounds, and bodies of buttons. */
export class UIBox extends UIObject {
  private readonly painting: BoxPainting;

  constructor() {
    super();
    this._isSolid = true;
    this.painting = this.node.attach(BoxPainting);
  }

  set fill(fill: Fill) {
    this.painting.change({ fill });
  }
  set border(border: string) {
    this.painting.change({ border });
  }
  set borderWidth(borderWidth: number) {
    this.painting.change({ borderWidth });
  }
  set radius(radius: number | readonly [number, number]) {
    this.painting.change({ radius: typeof radius === 'number' ? [radius, radius] : radius });
  }
  set shadow(shadow: Shadow) {
    this.painting.change({ shadow });
  }
}

class BoxPainting extends Component {
  private look: BoxLook = { radius: [0, 0], borderWidth: 4 };
  private view: NineSliceSprite | null = null;

  get texture(): Texture | undefined {
    return this.view?.texture;
  }

  change(look: Partial<BoxLook>): void {
    this.look = { ...this.look, ...look };
    redrawLater(this);
  }

  override onEnable(): void {
    crisp.add(this);
    redrawLater(this);
  }

  override onDisable(): void {
    crisp.delete(this);
  }

  override onBoxChange(): void {
    redrawLater(this);
  }

  override onLookChange(): void {
    redrawLater(this);
  }

  redraw(): void {
    // Nothing is lost by leaving here before the node runs: the look is kept, and onEnable asks
    // for a redraw again.
    if (!canvas.renderer || !this.alive || !this.node.running) return;
    const { width, height, isGrey } = this.node;
    if (width < 1 || height < 1) {
      if (this.view) this.view.visible = false;
      return;
    }
    const isStretched = isPlain(this.look) && height > plainHeight;
    const drawnHeight = isStretched ? plainHeight : height;
    // Grey is part of the look and so of the texture's key; grey and coloured boxes never share a
    // texture.
    const { texture, margin, end } = boxTexture({ ...this.look, isGrey }, width, drawnHeight, canvas.density);
    this.view ??= this.makeView();
    this.view.visible = true;
    this.view.texture = texture;
    // With radius 10 and border width 4, end is 11 and margin 1, so 12 units on the left stay
    // unstretched. An end of 0 means a texture drawn for this very width, which is split into
    // halves.
    const left = end ? end + margin : texture.width / 2;
    this.view.leftWidth = left;
    this.view.rightWidth = end ? texture.width - left - stretchedPart : left;
    // A plain box 100 high uses a texture 16 high: 8 on top, 4 at the bottom, and the 4 between
    // are stretched.
    this.view.topHeight = isStretched ? texture.height / 2 : texture.height;
    this.view.bottomHeight = isStretched ? texture.height / 2 - stretchedPart : 0;
    this.view.position.set(-margin, -margin);
    this.view.setSize(
      end ? width + texture.width - end * 2 - stretchedPart : width + margin * 2,
      texture.height + height - drawnHeight,
    );
  }

  private makeView(): NineSliceSprite {
    const view = new NineSliceSprite(Texture.EMPTY);
    this.node.draw(view);
    return view;
  }
}

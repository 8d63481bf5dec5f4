import './navigator';
import { Sprite as View } from 'pixi.js';
import type { Font } from './asset';
import { canvas } from './canvas';
import { Component } from './component';
import { drawn } from './drawn';
import type { Point, Size } from './geometry';
import type { Picture } from './picture';
import { crisp, redrawCrisp, redrawLater } from './redraw';
import { type Layout, layOut, letterChanges, type Piece, type Run } from './text-layout';
import { readMarks } from './text-marks';
import { eachPiece, marginOf, paintText, shareOf } from './text-painter';
import type { NodeTouch } from './touch';

const UNSEEN = '#00000000';

/** Text in the middle of the node's height. The node's sides are right whenever they are read, also without a canvas. */
export class Label extends Component {
  private static _font: Font | null = null;
  /** The font of every text, those of the UI kit too. Null: the system's. */
  static get font(): Font | null {
    return Label._font;
  }
  static set font(font: Font | null) {
    if (font === Label._font) return;
    Label._font = font;
    redrawCrisp();
  }

  @drawn text = '';
  /** What is still to be written after the text: it has its place in the lines, unseen, so that no word jumps. */
  @drawn unwritten = '';
  /** Font size; with `grow` 'none', the largest one allowed. */
  @drawn size = 32;
  @drawn color = '#ffffff';
  /** Colour of the line around the letters; '' for none. */
  @drawn outline = '';
  /** How far it reaches beyond them. 0, the default, stands for a tenth of their size, whatever that has shrunk to. */
  @drawn outlineWidth = 0;
  @drawn align: 'left' | 'center' | 'right' = 'left';
  /** A text of a few lines does not end in a short one. */
  @drawn even = true;
  /** Letters come one by one: each line is filled before the next begins, so that none moves. */
  @drawn written = false;
  /** @internal Half as strong: the placeholder of an input. */
  @drawn _faint = false;

  private _grow: 'none' | 'height' | 'both' = 'none';
  private memory: { key: readonly unknown[]; layout: Layout } | null = null;
  private view: View | null = null;

  /**
   * 'none', the default: lines break at the node's width, and the letters shrink until all fits its box; a side of 0 sets no
   * limit. 'height': lines break there too, and the node's height follows the text. 'both': lines break only where the
   * text says so, and both sides follow.
   */
  get grow(): 'none' | 'height' | 'both' {
    return this._grow;
  }
  set grow(value: 'none' | 'height' | 'both') {
    this._grow = value;
    if (value === 'none') this.node.measure = null;
    else this.growWithText();
    redrawLater(this);
  }

  /** What the lines fill, from the upper left corner of the node's box, y down. */
  get lettersBox(): Point & Size {
    const { width, height } = this.layout();
    const { node } = this;
    return { x: (node.width - width) * shareOf(this.align), y: (node.height - height) / 2, width, height };
  }

  override onEnable(): void {
    crisp.add(this);
    redrawLater(this);
  }

  override onDisable(): void {
    crisp.delete(this);
    if (this.view) this.view.visible = false;
  }

  override onBoxChange(): void {
    redrawLater(this);
  }

  override onLookChange(): void {
    redrawLater(this);
  }

  override onDestroy(): void {
    this.view?.destroy({ texture: true, textureSource: true });
    if (this._grow !== 'none') this.node.measure = null;
  }

  /** @internal */
  redraw(): void {
    if (!canvas.renderer || !this._on) return;
    const layout = this.layout();
    if (!this.view) {
      // Letters are drawn for whole pixels; anywhere else they would blur.
      this.view = new View({ roundPixels: true });
      this.node.draw(this.view);
    } else if (this.view.texture.source) this.view.texture.destroy(true);

    const look = {
      font: Label.font?.family ?? '',
      color: this.color,
      outline: this.outline,
      outlineWidth: this.outlineWidth ? this.outlineWidth / layout.size : 0.1,
      align: this.align,
      isGrey: this.node.isGrey,
    };
    this.view.texture = paintText(layout, look, (piece) => this.drawingOf(piece));
    this.view.visible = true;
    this.view.alpha = this._faint ? 0.5 : 1;
    const { x, y } = this.corner(layout);
    const margin = marginOf(layout, look);
    this.view.position.set(x - margin, y - margin);
  }

  protected runs(): readonly Run[] {
    return [{ text: this.text }];
  }

  /** The lines as they are now. Reading it again costs nothing until something has changed. */
  protected layout(): Layout {
    const font = Label.font?.family ?? '';
    // Reading a side of a growing box would come back here.
    const { measure } = this.node;
    this.node.measure = null;
    const width = this._grow === 'both' ? 0 : this.node.width;
    const height = this._grow === 'none' ? this.node.height : 0;
    this.node.measure = measure;

    const growing = this.written;
    const key = [
      this.text,
      this.unwritten,
      this.size,
      font,
      width,
      height,
      this._grow,
      this.even,
      growing,
      letterChanges,
    ];
    if (!this.memory || key.some((value, index) => value !== this.memory!.key[index])) {
      const runs = [...this.runs(), { text: this.unwritten, color: UNSEEN }];
      const limits = { width, height, shrink: this._grow === 'none', even: this.even && !growing, growing };
      const layout = layOut(runs, this.size, font, limits);
      this.memory = { key, layout };
    }
    return this.memory.layout;
  }

  /** Upper left corner of the lines, from the node's origin, y down. */
  protected corner(layout: Layout): Point {
    const { width, height, anchorX, anchorY } = this.node;
    return {
      x: -anchorX * width + (width - layout.width) * shareOf(this.align),
      y: (anchorY - 0.5) * height - layout.height / 2,
    };
  }

  private growWithText(): void {
    const { node } = this;
    node.measure = () => {
      const layout = this.layout();
      const measure = node.measure;
      node.measure = null;
      if (this._grow === 'both') node.width = Math.ceil(layout.width);
      node.height = Math.ceil(layout.height);
      node.measure = measure;
    };
  }

  private drawingOf({ run, width }: Piece): CanvasImageSource | undefined {
    const picture = run.picture!;
    return picture.drawing(width, (width * picture.height) / picture.width, () => redrawLater(this));
  }
}

/**
 * A label whose text holds marks: [color=#rrggbb], [size=n], [u] and [link=name], each closed by [/color] and so on,
 * and [img]address[/img]. Other brackets are shown as they are. Tapping a link emits `link` on the node.
 */
export class RichText extends Label {
  /** Finds the picture of an [img] mark. */
  static pictureAt: (address: string) => Picture | undefined = () => undefined;

  override redraw(): void {
    // Texts without links leave touches alone.
    if (this.text.includes('[link=')) this.node.on('tap', this.onTap, this);
    else this.node.off('tap', this.onTap, this);
    super.redraw();
  }

  protected override runs(): readonly Run[] {
    return this.text.includes('[') ? readMarks(this.text, RichText.pictureAt) : super.runs();
  }

  private onTap({ finger }: NodeTouch): void {
    const link = this.linkAt(this.node.toLocal(finger.point));
    if (link !== undefined) this.node.emit('link', link);
  }

  private linkAt(point: Point): string | undefined {
    const layout = this.layout();
    const corner = this.corner(layout);
    const [x, y] = [point.x - corner.x, -point.y - corner.y];
    let link: string | undefined;
    eachPiece(layout, this.align, (piece, left, middle) => {
      const isHit = x >= left && x <= left + piece.width && Math.abs(y - middle) <= piece.size * 0.7;
      if (isHit) link = piece.run.link;
    });
    return link;
  }
}

/** Lets the player type the text of the label on the same node; one line. */
export class TextInput extends Component {
  private _text = '';
  private _placeholder = '';
  maxLength = 100;

  get text(): string {
    return this._text;
  }
  set text(value: string) {
    this._text = [...value].slice(0, this.maxLength).join('');
    this.show();
  }

  /** Shown while the text is empty. */
  get placeholder(): string {
    return this._placeholder;
  }
  set placeholder(value: string) {
    this._placeholder = value;
    this.show();
  }

  override onLoad(): void {
    this.show();
    this.node.on('tap', () => canvas.type?.(this), this);
  }

  /** The label may have been put on the node after this component. */
  private show(): void {
    const label = this.node.get(Label);
    if (!label) return;
    label.text = this._text || this._placeholder;
    label._faint = !this._text;
  }
}

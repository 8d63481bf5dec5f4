import { Node } from '@engine/node';
import { RichText } from '@engine/text';
import { UIObject, type UIRect } from './object';
import { Scroller } from './scroller';
import { fillTemplate } from './template';

/** The marks of the engine's `RichText` work in every text: [color=#50B448]…[/color], [img]address[/img] and so on. */
export class UIText extends UIObject {
  private readonly label: RichText;
  private source = '';
  private template = '';
  private values: Readonly<Record<string, string | number>> = {};

  /** `scrolls`: the letters keep their size, and what is longer than the rectangle scrolls under the finger. */
  constructor(private readonly scrolls = false) {
    super();
    this._pushes = true;
    this.label = scrolls ? this.makeScrolledLabel() : this.node.attach(RichText);
    this.label.grow = scrolls ? 'height' : 'both';
    this.label.even = !scrolls;
    this._isSolid = scrolls;
  }

  /**
   * What is shown, without its marks' effect. Writing shows that text and keeps the template of the description, which
   * comes back with the next `fill`.
   */
  get text(): string {
    return this.source;
  }
  set text(value: string) {
    const text = `${value ?? ''}`;
    if (text === this.source) return;
    this.source = text;
    this.reflow(() => {
      this.label.text = this.plain ? text : groupDigits(text);
    });
    if (this.scrolls) this.label.node.y = 0;
    else this._isSolid = text.includes('[link=');
  }

  /** What is still to be written after the text, which keeps its place in the lines. */
  set unwritten(value: string) {
    this.label.unwritten = value;
  }

  /** Shows the template `…{name=default}…` with these values. Values given earlier stay, the others show their defaults. */
  fill(values: Readonly<Record<string, string | number>>): void {
    this.values = { ...this.values, ...values };
    this.text = fillTemplate(this.template, this.values);
  }

  get color(): string {
    return this.label.color;
  }
  set color(value: string) {
    this.label.color = value;
  }

  get align(): 'left' | 'center' | 'right' {
    return this.label.align;
  }
  set align(value: 'left' | 'center' | 'right') {
    this.label.align = value;
  }

  /**
   * Gives both sides free: width and height follow the text, at once, and the side named by `align` stays in place. Writing
   * `width` then makes it break lines there; writing `height` too makes it shrink its letters until they fit.
   */
  autoSize(): void {
    if (this.scrolls) return;
    this.reflow(() => {
      this.label.grow = 'both';
    });
  }

  override get width(): number {
    return super.width;
  }
  override set width(value: number) {
    if (this.scrolls) this.label.node.width = value;
    else if (this.label.grow === 'both') this.label.grow = 'height';
    const { height } = this;
    this._resize(value, height);
    if (this.height !== height) this._tellSize(0, this.height - height);
  }

  /** Like `area`, but only around the letters. */
  get lettersArea(): UIRect {
    return this.scrolls ? this.area : this._areaOf(this.label.lettersBox);
  }

  /** That of the longest line: lines that are evened out leave some of `width` free. */
  get lettersWidth(): number {
    return this.label.lettersBox.width;
  }

  override get height(): number {
    return super.height;
  }
  override set height(value: number) {
    const { width } = this;
    if (!this.scrolls) this.label.grow = 'none';
    this._resize(width, value);
  }

  // For the kit

  /** Written before the text. */
  plain = false;

  /** What `fill` completes. */
  setTemplate(template: string): void {
    this.template = template;
    this.text = fillTemplate(template, this.values);
  }

  set size(value: number) {
    this.reflow(() => {
      this.label.size = value;
    });
  }

  set outline(value: string) {
    this.label.outline = value;
  }

  set written(value: boolean) {
    this.label.written = value;
  }

  /** After the change the sides are as the text wants them, and the one named by `align` is where it was. */
  private reflow(change: () => void): void {
    if (this.scrolls) {
      change();
      return;
    }
    const { width, height } = this;
    change();
    const wider = this.width - width;
    const higher = this.height - height;
    if (!wider && !higher) return;
    this.x -= wider * partBefore[this.align];
    this._tellSize(wider, higher);
  }

  private makeScrolledLabel(): RichText {
    const { node } = this;
    const letters = new Node('letters');
    letters.anchorX = 0;
    letters.anchorY = 1;
    letters.on('link', (link) => node.emit('link', link));
    node.add(letters);
    node.clip = true;
    new Scroller(node, 'y', {
      get position() {
        return letters.y;
      },
      set position(value) {
        letters.y = value;
      },
      get limit() {
        return Math.max(0, letters.height - node.height);
      },
    });
    return letters.attach(RichText);
  }
}

/** Four digits are read at a glance. Those of marks, fractions and words stay. */
const largeNumber = /(?<![\w#=.:]|[a-z]\/)(x?)(\d{5,})(?!\w)/g;
export const groupDigits = (text: string) =>
  text.replace(largeNumber, (_, sign: string, digits: string) => sign + digits.replace(/\B(?=(\d{3})+$)/g, ','));

const partBefore = { left: 0, center: 0.5, right: 1 };

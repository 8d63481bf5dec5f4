import type { Point } from '@engine/geometry';
import { type Tween, tween } from '@engine/tween';
import type { UIObject } from './object';
import { UIPanel } from './panel';
import { UIText } from './text';

/** Shows value ÷ max, held within 0 and 1; a max of 0 is a full bar. */
export class UIProgressBar extends UIPanel {
  #greatest = 100;
  #current = 0;
  #move: Tween<UIProgressBar> | null = null;
  #upward = false;
  #filling: UIObject | null = null;
  /** What the filling leaves free at its full length. */
  #free = 0;

  get max(): number {
    return this.#greatest;
  }
  set max(value: number) {
    this.#greatest = value;
    this.#show();
  }

  /** Writing ends a move that runs. */
  get value(): number {
    return this.#current;
  }
  set value(value: number) {
    this.#endMove();
    this.#current = value;
    this.#show();
  }

  /** Moves evenly to the value. */
  moveTo(value: number, seconds: number): void {
    this.#endMove();
    const from = this.#current;
    this.#move = tween(this as UIProgressBar).drive(seconds, (progress) => {
      if (progress === 1) this.#move = null;
      this.#current = from + (value - from) * progress;
      this.#show();
    });
  }

  /** The child 'title': value and max by itself; a text written here ends a move and stays until value or max is written. */
  get title(): string {
    return this.child<UIText>('title')?.text ?? '';
  }
  set title(value: string) {
    this.#endMove();
    const title = this.child('title');
    if (title instanceof UIText) title.text = value;
  }

  // For the kit

  /** Its children exist, and the filling is as long as at the full value. */
  _setUp({ value = 0, max = 100, upward = false }: { value?: number; max?: number; upward?: boolean }): void {
    this.#upward = upward;
    this.#filling = this.child('bar');
    const side = upward ? 'height' : 'width';
    this.#free = this.#filling ? this[side] - this.#filling[side] : 0;
    this.#greatest = max;
    this.#current = value;
    this.#show();
  }

  /** From 0 to 1. */
  protected get _share(): number {
    return this.#greatest > 0 ? Math.min(1, Math.max(0, this.#current / this.#greatest)) : 1;
  }

  protected get _fullLength(): number {
    return (this.#upward ? this.height : this.width) - this.#free;
  }

  /** The side of the filling that stays. */
  protected get _startOfFilling(): number {
    if (!this.#filling) return this.#upward ? this.height : 0;
    return this.#upward ? this.#filling.y + this.#filling.height : this.#filling.x;
  }

  protected get _isUpward(): boolean {
    return this.#upward;
  }

  protected override _resized(wider: number, higher: number): void {
    super._resized(wider, higher);
    this._showFilling();
  }

  protected _showFilling(): void {
    const filling = this.#filling;
    if (!filling) return;
    const length = this._fullLength * this._share;
    filling.visible = length > 0;
    if (this.#upward) {
      filling.y += filling.height - length;
      filling.height = length;
    } else filling.width = length;
  }

  #show(): void {
    this._showFilling();
    const title = this.child('title');
    // Rounded while it moves.
    const value = this.#move ? Math.round(this.#current) : this.#current;
    if (title instanceof UIText) title.fill({ value, max: this.#greatest });
  }

  #endMove(): void {
    this.#move?.stop();
    this.#move = null;
  }
}

/** Its child 'grip' lies on the end of the filling, and the player drags it. */
export class UISlider extends UIProgressBar {
  #grip: UIObject | null = null;

  override _setUp(settings: { value?: number; max?: number; upward?: boolean }): void {
    this.#grip = this.child('grip');
    super._setUp(settings);
    if (!this.#grip) return;
    this.#grip.draggable = true;
    this.#grip.on('dragmove', this.#follow, this);
  }

  protected override _showFilling(): void {
    super._showFilling();
    const grip = this.#grip;
    if (!grip) return;
    const start = this._startOfFilling;
    const length = this._fullLength * this._share;
    if (this._isUpward) grip.y = start - length - grip.height / 2;
    else grip.x = start + length - grip.width / 2;
  }

  #follow(point: Point): void {
    const { x, y } = this.toLocal(point);
    const way = this._isUpward ? this._startOfFilling - y : x - this._startOfFilling;
    const value = Math.min(1, Math.max(0, way / this._fullLength)) * this.max;
    if (value === this.value) return;
    this.value = value;
    this.emit('change');
  }
}

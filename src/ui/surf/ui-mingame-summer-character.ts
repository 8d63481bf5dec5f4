import { scheduler, type Timer } from '@engine/scheduler';
import { stopTweens, tween } from '@engine/tween';
import type { UIObject, UISkeleton } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';

/** Degrees. */
const LEAN = 9;
const SWING = 3;

/** The surfer of the run, who glides from lane to lane. */
export class UIMingameSummerCharacter extends UIBaseSubView {
  @uiChild('spine') private spine!: UISkeleton;

  /** What stands on the middle of each lane. */
  private _cells: readonly UIObject[] = [];
  private _currentPosIndex = 1;
  private _isMoveing = false;
  private readonly _moveSpeed = 600;
  private readonly _maxGodTime = 3;
  /** Server seconds; 0 while the surfer can be hurt. */
  private _startGodTime = 0;
  private godCheck: Timer | null = null;

  get isGod() {
    return this._startGodTime > 0;
  }

  takeLanes(cells: readonly UIObject[]) {
    this._cells = cells;
    this.x = this._targetX;
  }

  moveLeft() {
    this.moveTo(Math.max(0, this._currentPosIndex - 1));
  }

  moveRight() {
    this.moveTo(Math.min(this._cells.length - 1, this._currentPosIndex + 1));
  }

  fall() {
    this.spine.setAnimation('die');
  }

  /** Protects the surfer for a few seconds, even while the run is paused. */
  protect() {
    this.endProtection();
    this._startGodTime = Zorv.timeSync.getServerTime();
    this.spine.setAnimation('wudi', true);
    this.godCheck = scheduler.every(1, () => this.checkProtection(), this);
  }

  override onUpdate(seconds: number) {
    if (!this._isMoveing) return;
    const way = this._targetX - this.x;
    const step = this._moveSpeed * seconds;
    this._isMoveing = Math.abs(way) > step;
    this.x = this._isMoveing ? this.x + Math.sign(way) * step : this._targetX;
    if (!this._isMoveing) this.straighten(Math.sign(way));
  }

  private get _targetX() {
    return this._cells[this._currentPosIndex]!.x;
  }

  /** A tap during a move counts from the lane chosen already. */
  private moveTo(lane: number) {
    if (lane === this._currentPosIndex) return;
    const direction = Math.sign(lane - this._currentPosIndex);
    this._currentPosIndex = lane;
    this._isMoveing = true;
    stopTweens(this.spine);
    tween(this.spine).to(0.08, { angle: LEAN * direction });
  }

  private straighten(direction: number) {
    stopTweens(this.spine);
    tween(this.spine)
      .to(0.15, { angle: -SWING * direction })
      .to(0.1, { angle: 0 });
  }

  private checkProtection() {
    if (Zorv.timeSync.getServerTime() - this._startGodTime <= this._maxGodTime) return;
    this.endProtection();
    this.spine.setAnimation('zheng', true);
  }

  private endProtection() {
    this.godCheck?.cancel();
    this._startGodTime = 0;
  }
}

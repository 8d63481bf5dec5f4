/*
 * Shows a countdown in the label of its node and calls back when it has run out. `setLeftTime`
 * fixes the end on the clock and starts a tick every second; each tick reckons the rest from that
 * end. The last one stops the timer.
 */
import { Component } from '@engine/component';
import { host } from '@engine/host';
import { scheduler, type Timer } from '@engine/scheduler';
import { Label } from '@engine/text';
import { GeneralUtility } from './general-utility';

/** Counts whole seconds down in the label on its node, also those for which the phone shows something else. */
export class LabelTimer extends Component {
  private _label: Label | undefined;
  private _leftTime = 0;
  /** On the device's clock. */
  private _endsAt = 0;
  private _format = '';
  private _onComplete: (() => void) | undefined;
  private _ticking: Timer | null = null;

  setLeftTime(seconds: number, onComplete?: () => void, format = 'hh:mm:ss') {
    this._label ??= this.node.get(Label);
    this._leftTime = seconds;
    this._endsAt = host.clock.now() + seconds * 1000;
    this._format = format;
    this._onComplete = onComplete;
    this._ticking?.cancel();
    this._ticking = scheduler.every(1, () => this.tick(), this);
    if (seconds > 0) this.render();
  }

  private tick() {
    // With 100 left and 30 seconds without a tick, min(99, 70) gives 70. A clock that is set back
    // cannot make the count rise.
    this._leftTime = Math.min(this._leftTime - 1, Math.ceil((this._endsAt - host.clock.now()) / 1000));
    if (this._leftTime > 0) {
      this.render();
      return;
    }
    if (this._label) this._label.text = '00:00';
    // Cancelled before the callback, which may call `setLeftTime` and start a new timer.
    this._ticking?.cancel();
    this._onComplete?.();
  }

  private render() {
    if (this._label) this._label.text = GeneralUtility.secondFormat(this._leftTime, this._format);
  }
}

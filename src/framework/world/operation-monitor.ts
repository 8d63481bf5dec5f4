import { Component } from '@engine/component';
import { game } from '@engine/game';
import type { Prefab } from '@engine/prefab';
import { scheduler, type Timer } from '@engine/scheduler';
import { Skeleton } from '@engine/skeleton';
import type { Finger } from '@engine/touch';
import { NodePool } from './node-pool';

const SLEEP_WINDOW = 'UISleepWindow';
const MOST_SPARES = 10;

/**
 * Shows an effect at every touch, and the sleep window when nobody has touched the screen for long. Not in use: the
 * game has `GesturesMonitor`.
 */
export class OperationMonitor extends Component {
  /** Event that switches the click effects off, and on again. */
  static readonly CLICK_EFFECT_OFF = 20000000;

  /** Seconds without a touch until the sleep window shows. */
  timeout = 1500;
  clickEffect!: Prefab;

  private idleSeconds = 0;
  private paused = false;
  private effectsOff = false;
  private readonly effects = new NodePool(MOST_SPARES);
  private ticking: Timer | undefined;

  override start(): void {
    game.on('touchstart', this.onTouchStart, this);
    Zorv.eventManager.on(OperationMonitor.CLICK_EFFECT_OFF, this.onToggleEffects, this);
    this.ticking = scheduler.every(1, () => this.onIdleTick(), this);
    this.effects.put(this.clickEffect.instantiate());
  }

  override onDestroy(): void {
    game.offAll(this);
    Zorv.eventManager.off(OperationMonitor.CLICK_EFFECT_OFF, this.onToggleEffects, this);
    this.ticking?.cancel();
    this.effects.clear();
  }

  private onToggleEffects(): void {
    this.effectsOff = !this.effectsOff;
  }

  private onTouchStart(finger: Finger): void {
    this.idleSeconds = 0;
    if (this.effectsOff) return;
    const effect = this.effects.take() ?? this.clickEffect.instantiate();
    effect.position = this.node.toLocal(finger.point);
    this.node.add(effect);
    const skeleton = effect.search(Skeleton);
    if (!skeleton) {
      this.effects.put(effect);
      return;
    }
    skeleton.onComplete = () => this.effects.put(effect);
    skeleton.play('idle_1', false);
  }

  private onIdleTick(): void {
    if (this.paused) return;
    this.idleSeconds++;
    if (this.idleSeconds < this.timeout) return;
    this.paused = true;
    void Zorv.uiManager.show(SLEEP_WINDOW);
  }
}

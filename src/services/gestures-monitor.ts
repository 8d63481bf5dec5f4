/*
 * Listens to touches and keys for the whole game and counts the seconds of play since the last
 * one. A timer adds to that count every second and compares it with two limits from the game's
 * configuration, one for the hint and one for the sleep window. A touch resets the count, takes
 * back a hint and plays a ripple, whose node returns to a pool when its animation ends.
 */
import { Component } from '@engine/component';
import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import type { Prefab } from '@engine/prefab';
import { Rank } from '@engine/rank';
import { scheduler, type Timer } from '@engine/scheduler';
import { Skeleton } from '@engine/skeleton';
import type { Finger } from '@engine/touch';
import { NodePool } from '@/framework/world/node-pool';
import { ChannelManager } from '@/game/channel/channel-manager';
import { GameConfigUtil } from '@/game/common/game-config';
import { EventType, UIName } from '@/game/common/vocabulary';
import { PaymentUtility } from './payment-utility';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.CLICK_EFFECT_OFF]: [];
    [EventType.PREVENT_STAY]: [isIdle: boolean];
  }
}

const SPARE_EFFECTS = 10;

/** Answers every touch with a ripple, and notices when there are none: first with a hint, then by putting the game to sleep. */
export class GesturesMonitor extends Component {
  /**
   * Must be set when the component is attached: it is instantiated whenever the pool has no spare
   * ripple.
   */
  clickEffect!: Prefab;
  /** Seconds until the game sleeps; 0: never. */
  timeout = 0;
  /** Seconds until the hint; 0: never. */
  secondsTimeOut = 0;

  private readonly effects = new NodePool(SPARE_EFFECTS);
  private isEffectOff = false;
  private isHinting = false;
  /** Seconds of play without a touch: the device's clock may jump. */
  private idle = 0;
  private watch: Timer | null = null;

  override start() {
    this.node.rank = Rank.effects;
    this.node.touchable = false;
    // Both limits are read here, once, so values given to these fields before start are
    // overwritten.
    this.timeout = GameConfigUtil.sleepTime;
    this.secondsTimeOut = GameConfigUtil.guideTime;
    game.on('touchstart', this.onTouchStart, this);
    game.on('keydown', this.onKeyDown, this);
    Zorv.eventManager.on(EventType.CLICK_EFFECT_OFF, this.onClickEffectOff, this);
    this.watch = scheduler.every(1, (seconds) => this.checkIdle(seconds), this);
  }

  override onDestroy() {
    game.off('touchstart', this.onTouchStart, this);
    game.off('keydown', this.onKeyDown, this);
    Zorv.eventManager.off(EventType.CLICK_EFFECT_OFF, this.onClickEffectOff, this);
    this.effects.clear();
  }

  private onTouchStart({ point }: Finger) {
    this.idle = 0;
    if (!this.isEffectOff) this.playClickEffect(point);
    if (this.isHinting) this.hint(false);
    // While a purchase is under way on WeChat, a touch also makes the channel look for the payment
    // order.
    const isOnWeChat = ChannelManager.instance.isChannelEqual('wechat');
    if (PaymentUtility.inPurchase && isOnWeChat) ChannelManager.instance.findPaymentOrder();
  }

  private onKeyDown() {
    this.idle = 0;
  }

  /**
   * Sleep is checked first and so wins when both limits are reached. With a hint at 30 and sleep
   * at 60, the hint is sent once at 30, as isHinting blocks repeats; at 60 the timer is cancelled,
   * or the window would be asked for again every second.
   */
  private checkIdle(seconds: number) {
    this.idle += seconds;
    if (this.isIdleFor(this.timeout)) {
      this.watch?.cancel();
      void Zorv.uiManager.show(UIName.SLEEP);
    } else if (this.isIdleFor(this.secondsTimeOut) && !this.isHinting) this.hint(true);
  }

  private isIdleFor(seconds: number) {
    // The first condition is what makes 0 mean never; without it, an idle time of 0 would already
    // reach the limit.
    return seconds > 0 && this.idle >= seconds;
  }

  private hint(isShown: boolean) {
    this.isHinting = isShown;
    Zorv.eventManager.emit(EventType.PREVENT_STAY, isShown);
  }

  /** Toggles the ripples: one event serves for both. */
  private onClickEffectOff() {
    this.isEffectOff = !this.isEffectOff;
  }

  private playClickEffect(point: Readonly<Point>) {
    const effect = this.effects.take() ?? this.clickEffect.instantiate();
    this.node.add(effect);
    effect.position = this.node.toLocal(point);
    const skeleton = effect.search(Skeleton);
    if (!skeleton) return;
    // Set before play so that the end cannot be missed, and cleared before the node goes back to
    // the pool, so that a ripple is returned once per use.
    skeleton.onComplete = () => {
      skeleton.onComplete = null;
      this.effects.put(effect);
    };
    skeleton.play('idle_1', false);
  }
}

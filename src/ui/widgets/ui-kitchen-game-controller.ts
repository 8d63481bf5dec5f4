import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { Count } from '@/game/common/records';
import { EventType, type ItemId, type RedDotNames } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { tellIfLong } from '@/services/awaited-answer';

const SUBMIT_SECONDS = 10;

/**
 * What the two games of the kitchen have in common: moves that the server hears of later, and a stamina that comes back
 * point by point.
 */
export abstract class UIKitchenGameController extends UIViewModel {
  /** −1 until the server has told. */
  stamina = -1;
  /** Seconds until the next point; 0 while none is missing. */
  staminaRecoverElapsed = 0;

  protected maxStamina = 0;
  /** Seconds for a point. */
  protected staminaInterval = 0;
  /** When the point that is on its way began to grow, on the server's clock. */
  protected staminaSince = 0;
  private opening = 0;
  private listOpenRequests?: ReturnType<NetRequest['follow']>;
  private lastRequest: Promise<unknown> = Promise.resolve();

  protected abstract readonly staminaItem: ItemId;
  /** Tells that no stamina is missing. */
  protected abstract readonly staminaDot: RedDotNames;

  /** Reports all moves since the last time, while the player goes on. Unless it must, it may wait for a better moment. */
  protected abstract submit(must: boolean): Promise<void>;

  override onShow() {
    this.stamina = -1;
    this.staminaRecoverElapsed = 0;
    this.listOpenRequests = NetRequest.getInstance().follow();
    this.emit(EventType.CLICK_EFFECT_OFF);
    this.on(EventType.ADD_STAMINA_NUMS, this.onAddStaminaNums, this);
  }

  override onClose() {
    Zorv.timerManager.unschedule(this.onUpdateStaminaRecover, this);
    Zorv.timerManager.unschedule(this.onSubmitDue, this);
    if (this.stamina >= 0) {
      void this.submit(true);
      this.tellFullStamina();
    }
    this.opening++;
    this.emit(EventType.CLICK_EFFECT_OFF);
  }

  /**
   * Requests follow one another, so that the server hears of the moves in their order. Undefined when the window has closed
   * meanwhile: the reply then belongs to a game that is over.
   */
  protected async ask<T>(request: () => Promise<T | null>): Promise<T | null | undefined> {
    const { opening } = this;
    const reply = this.lastRequest.then(request, request);
    this.lastRequest = reply;
    const answer = await reply;
    return opening === this.opening ? answer : undefined;
  }

  /** For what the player waits for, also while the server still hears of earlier moves. */
  protected tellIfLong<T>(work: () => Promise<T>) {
    return tellIfLong(work, this.listOpenRequests);
  }

  protected startClocks() {
    Zorv.timerManager.schedule(this.onSubmitDue, SUBMIT_SECONDS, this);
    Zorv.timerManager.schedule(this.onUpdateStaminaRecover, 1, this);
  }

  protected tellFullStamina() {
    RedDotManager.getInstance().setStatus(this.staminaDot, this.stamina >= this.maxStamina);
  }

  private onSubmitDue() {
    void this.submit(false);
  }

  /** Counts as the server does, so that both have the same after a long sleep of the device. */
  private onUpdateStaminaRecover() {
    const now = Zorv.timeSync.getServerTime();
    const isFull = this.stamina >= this.maxStamina;
    if (isFull || this.staminaSince <= 0 || this.staminaSince > now) this.staminaSince = now;
    const points = Math.floor((now - this.staminaSince) / Math.max(1, this.staminaInterval));
    if (points > 0) {
      this.stamina = Math.min(this.maxStamina, this.stamina + points);
      this.staminaSince += points * this.staminaInterval;
    }
    const isMissing = this.stamina < this.maxStamina;
    this.staminaRecoverElapsed = isMissing ? this.staminaInterval - (now - this.staminaSince) : 0;
  }

  private onAddStaminaNums(rewards: readonly Count[] = []) {
    const gain = rewards.reduce((sum, { id, nums }) => sum + (id === this.staminaItem ? nums : 0), 0);
    if (!gain || this.stamina < 0) return;
    this.stamina += gain;
    void this.submit(true);
  }
}

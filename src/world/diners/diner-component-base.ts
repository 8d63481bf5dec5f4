import { RoomType } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { Behaviour } from '@/world/actors/behaviour';
import { isPlayerListening } from '@/world/bubbles/conversation';
import { secondsFor } from '@/world/stats/duration';
import { StatManager } from '@/world/stats/stat-manager';
import type { Diner } from './diner';

/** In base times. However patient a diner is, it does not wait longer for somebody to take its order. */
const LONGEST_ORDER_WAIT = 5;

/** Base of what diners do. */
export class DinerComponentBase extends Behaviour<Diner> {
  get statManager(): StatManager {
    return this.getSystem(StatManager);
  }

  protected override reckonSeconds(stat: StatType): number {
    const base = this.owner.dinerData.getBaseStatValue(stat);
    const seconds = secondsFor(stat, base, this.stat.getStatValue(stat));
    if (stat === StatType.WaitingQueueTime) return this.queueSeconds(seconds);
    if (stat === StatType.WaitingTime) return this.orderSeconds(Math.min(LONGEST_ORDER_WAIT * base, seconds));
    return seconds;
  }

  /** Of these seconds, those that count as waiting: none while somebody talks to the player, who can't help then. */
  protected waited(seconds: number): number {
    return isPlayerListening() ? 0 : seconds;
  }

  /** The general and the room's own modifiers each bring a full waiting time. */
  private queueSeconds(seconds: number): number {
    const inRoom = this.isInDiningCar ? StatType.DinerCarQueuingTime : StatType.BBQQueuingTime;
    const { statManager } = this;
    return orSecond(
      statManager.getStatValue(StatType.DinerQueuingTime, seconds) + statManager.getStatValue(inRoom, seconds),
    );
  }

  private orderSeconds(seconds: number): number {
    return orSecond(
      this.statManager.getStatValue(this.isInDiningCar ? StatType.DinerCarOrderTime : StatType.BBQOrderTime, seconds),
    );
  }

  private get isInDiningCar(): boolean {
    return this.gameMapType === RoomType.KITCHEN;
  }
}

const orSecond = (seconds: number) => (seconds > 0 ? seconds : 1);

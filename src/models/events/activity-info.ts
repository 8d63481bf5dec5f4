import type { ActivityId } from '@/game/common/vocabulary';

/** A seasonal event. Times are server seconds. */
export class ActivityInfo {
  constructor(
    readonly id: ActivityId,
    readonly startTime: number,
    readonly endTime: number,
  ) {}

  get isStart() {
    return Zorv.timeSync.getServerTime() >= this.startTime && !this.isOver;
  }

  get isOver() {
    return Zorv.timeSync.getServerTime() >= this.endTime;
  }
}

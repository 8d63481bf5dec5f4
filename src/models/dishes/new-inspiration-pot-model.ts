/*
 * Keeps the number of stored wishes beside a flag that says whether the pool is full, and emits an
 * event when an update flips that flag. Assigning potInfo sets both values; reset clears the flag
 * without emitting.
 */
import { BaseModel } from '@/framework/base-model';
import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { EventType } from '@/game/common/vocabulary';

const SECONDS_BETWEEN_CHECKS = 60;

/** How full the wish pool in the world is. */
export class NewInspirationPotModel extends BaseModel {
  @notify() currStorageNums = 0;
  isFull = false;

  set potInfo({ storageCnt, level }: { storageCnt: number; level: number }) {
    this.currStorageNums = storageCnt;
    // A level without a row or a MaxStorage has an infinite limit, so its pool doesn't count as
    // full. Reaching the limit exactly does.
    const isFull = storageCnt >= (Configs.get('InspirationLevel', level)?.MaxStorage ?? Number.POSITIVE_INFINITY);
    if (isFull === this.isFull) return;
    this.isFull = isFull;
    Zorv.eventManager.emit(EventType.INSPIRATION_BUBBLE, isFull);
    if (isFull) this.stopChecks();
  }

  checkInspirationInfo() {
    const { timerManager } = Zorv;
    if (timerManager.checkExists(this.askForInfo, this)) return;
    timerManager.schedule(this.askForInfo, SECONDS_BETWEEN_CHECKS, this);
  }

  reset() {
    if (!this.isFull) return;
    this.stopChecks();
    this.isFull = false;
  }

  /** The inspiration window counts for itself, so there is nothing to ask. */
  private askForInfo() {}

  private stopChecks() {
    Zorv.timerManager.unschedule(this.askForInfo, this);
  }
}

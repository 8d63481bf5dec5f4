import { GeneralUtility } from '@/framework/general-utility';
import type { LevelStage } from '@/models/events/activity-mingame-info';

/** What comes down side by side, by lane. */
export interface SurfLine {
  obstacles: readonly number[];
  shells: readonly number[];
}

export const LANES: readonly number[] = [0, 1, 2, 3];
/** Number of obstacles that leaves one gap, which moves by one lane from line to line. */
const SLALOM = 3;

/** Deals the lines of one run: obstacles at every interval, shells half-way between. */
export class SurfLines {
  private _obstacleElapsed = 0;
  private _itemElapsed = 0;
  private _itemSpawnCount = 0;
  private _lastEmptyPos = 0;

  /** The line that has become due in these seconds, if any has. */
  next(seconds: number, stage: LevelStage): SurfLine | null {
    const interval = stage.obstacleInterval / 1000;
    this._obstacleElapsed += seconds;
    this._itemElapsed += seconds;
    if (this._obstacleElapsed >= interval) {
      this._obstacleElapsed = 0;
      this.countLine();
      return stage.numberOfObstacle === SLALOM ? this.slalom(stage) : scattered(stage);
    }
    if (this._itemElapsed < interval / 2 || this._itemSpawnCount % 2) return null;
    this.countLine();
    return { obstacles: [], shells: shuffledLanes().slice(0, drawShells(stage)) };
  }

  private countLine() {
    this._itemElapsed = 0;
    this._itemSpawnCount++;
  }

  private slalom(stage: LevelStage): SurfLine {
    const step = GeneralUtility.getRandomBoolean() ? 1 : -1;
    const next = this._lastEmptyPos + step;
    this._lastEmptyPos = LANES.includes(next) ? next : this._lastEmptyPos - step;
    return {
      obstacles: LANES.filter((lane) => lane !== this._lastEmptyPos),
      shells: drawShells(stage) > 0 ? [this._lastEmptyPos] : [],
    };
  }
}

/** Scatters obstacles and shells. At least one lane has no shell, so that shells never reveal the way for sure. */
function scattered(stage: LevelStage): SurfLine {
  const lanes = shuffledLanes();
  const blocked = GeneralUtility.getRandomInt(1, Math.max(1, stage.numberOfObstacle));
  const most = Math.max(0, LANES.length - 1 - blocked);
  return {
    obstacles: lanes.slice(0, blocked),
    shells: lanes.slice(blocked, blocked + Math.min(most, drawShells(stage))),
  };
}

const shuffledLanes = () => GeneralUtility.shuffleArray([...LANES]);

const drawShells = ({ minNumberOfItem, maxNumberOfItem }: LevelStage) =>
  GeneralUtility.getRandomInt(minNumberOfItem, maxNumberOfItem);

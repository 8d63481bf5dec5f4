import { RoomType } from '@/game/common/vocabulary';
import { PerformModel } from '@/models/stage/perform-model';
import { type PerformSlotData, PerformSlotState } from '@/models/stage/perform-slot-data';
import { GameMapManager } from '@/world/map/game-map-manager';
import { StaffComponentBase } from './staff-component-base';
import { PerformerState } from './staff-states';

/** Seconds between two remarks to the audience, at least and at most. */
const TALK_PAUSE = [10, 20] as const;

/** Walks onto the stage of the barbecue, performs until its show is over, and walks off. */
export class PerformerComponent extends StaffComponentBase {
  private _slot: PerformSlotData | null = null;
  /** Seconds since the last remark, and from one to the next. */
  private talkCount = 0;
  private talkInterval = 0;

  override start() {
    const { Idle, GoToWork, Showtime, EndOfShow } = PerformerState;
    this.fsm.add(Idle, this.enterIdle.bind(this));
    this.fsm.add(GoToWork, () => this.walk(this.way.slice(1), () => this.changeState(Showtime)));
    this.fsm.add(Showtime, this.enterShowtime.bind(this), this.perform.bind(this));
    this.fsm.add(EndOfShow, this.enterEndOfShow.bind(this));
    this.changeState(Idle);
  }

  private enterIdle() {
    this._slot = this.getSystem(PerformModel).getSlotByStaffObjectId(this.owner.objectId);
    if (this._slot?.status === PerformSlotState.Showing) this.changeState(PerformerState.GoToWork);
  }

  private enterShowtime() {
    this._interval = 1;
    this.talkCount = 0;
    this.talkInterval = Zorv.Utility.getRandomInt(...TALK_PAUSE);
    this.owner.setAnimation('show_1', true);
  }

  private perform(seconds: number) {
    if (!this.isDue(seconds)) return;
    if (Zorv.timeSync.getServerTime() >= this._slot!.endTime) this.changeState(PerformerState.EndOfShow);
    else this.talkNowAndThen();
  }

  private talkNowAndThen() {
    this.talkCount++;
    if (this.talkCount < this.talkInterval) return;
    this.talkCount = 0;
    this.talkInterval = Zorv.Utility.getRandomInt(...TALK_PAUSE);
    this.owner.talkPerformer();
  }

  private enterEndOfShow() {
    this._slot!.status = PerformSlotState.EndOfShow;
    this.walk(this.way.slice(0, -1).reverse(), () => this.node.destroy());
  }

  /** Path from the wings to the middle of the stage. */
  private get way(): readonly (readonly [x: number, y: number])[] {
    return this.owner.staffData.slotCfg?.WorkPoints ?? [];
  }

  private walk(cells: PerformerComponent['way'], onArrived: () => void) {
    const map = this.getSystem(GameMapManager);
    const points = cells.map(([x, y]) => map.gridToWorld(RoomType.BBQ, { x, y }));
    this.owner.moveTowards(points, onArrived);
  }
}

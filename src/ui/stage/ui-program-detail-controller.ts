/*
 * Holds what the program window shows and decides what its buttons lead to. onShow stores the
 * slot, the actor and the program; without an actor the completed button opens the upgrade window.
 * With one, the choice is emitted at once, or, while a show is running, after the server has
 * accepted the actor. Both actor paths meet in choose.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, ItemGetWayId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { StaffData } from '@/models/staff/staff-data';
import { PerformModel } from '@/models/stage/perform-model';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { oneAtATime } from '@/services/one-at-a-time';
import { orderOf } from './slot-order';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.SELECT_PERFORM_ACTORS]: [slotId: number, actor: StaffData, program: PerformProgramData];
  }
}

/** One program closely. With an actor, it is to be confirmed for a slot of the stage; without one, it can be upgraded. */
export class UIProgramDetailController extends UIViewModel {
  selectActor: StaffData | null = null;
  // The window reads the actor when the program arrives: the program stands last.
  program: PerformProgramData | null = null;
  /**
   * Means something only together with selectActor; the upgrade path ignores it.
   */
  private _slotId = 0;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'btnGo_clicked', handler: () => void Utils.showItemGetWay(ItemGetWayId.PROGRAM_NOT_ENOUGH) },
      { eventType: 'btnCompleted_clicked', handler: this.onCompletedClicked },
    ];
  }

  override onShow(program: PerformProgramData, selectActor: StaffData | null = null, slotId = 0) {
    this._slotId = slotId;
    this.selectActor = selectActor;
    this.program = program;
  }

  override onClose() {
    this.program = null;
    this.selectActor = null;
    this._slotId = 0;
  }

  private onCompletedClicked() {
    // Copies the fields first, as onClose may empty them while joinShow still waits for its reply.
    const { program, selectActor, _slotId } = this;
    if (!program) return;
    if (!selectActor) void Zorv.uiManager.show(UIName.PERFORM_PROGRAM_UPGRADE, program);
    else if (this.getSystem(PerformModel).isPerforming()) {
      void this.once(() => this.joinShow(_slotId, selectActor, program));
    } else this.choose(_slotId, selectActor, program);
  }

  /** The stage keeps the choice until its show starts. */
  private choose(slotId: number, actor: StaffData, program: PerformProgramData, view = this.view) {
    this.emit(EventType.SELECT_PERFORM_ACTORS, slotId, actor, program);
    // The parameter holds the view from before the emit, or from before the request. If it has
    // been replaced since, the windows now open belong to something else and stay.
    if (view !== this.view) return;
    void Zorv.uiManager.close(UIName.PERFORM_PROGRAM_LIST);
    this.closeUI();
  }

  private async joinShow(slotId: number, staffData: StaffData, programData: PerformProgramData) {
    const { view } = this;
    const order = orderOf(slotId, staffData, programData);
    if (!(await NetRequest.getInstance().reqPerformAddWaitingActorsMidwayV3([order]))) return;
    // Looked up after the reply and asserted to exist, so the model must have the actor's slot by
    // then. A refused request ends above, with no event and the windows still open.
    const slotData = this.getSystem(PerformModel).getSlotByStaffObjectId(staffData.objectId)!;
    this.choose(slotId, staffData, programData, view);
    this.emit(EventType.ADD_PERFORM_ACTORS, { staffData, programData, slotData });
  }
}
